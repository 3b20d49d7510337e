namespace Qvx.Game;

/// <summary>The music between the songs of a run. The screens of the run dance to its big beats.</summary>
public class LogicChallengePreviewEffect : LogicSpawnCreatorPreview
{
    /// <summary>Milliseconds into the loop: its first drop.</summary>
    const float MIDDLE = 12_100;
    const int FADE_IN = 120, FADE_OUT = 60;

    public Callback? callbackOnBeat;

    public LogicChallengePreviewEffect()
    {
        callbackOnBig = new Callback(() => callbackOnBeat?.call());
        previewSfx = new PreviewSfx(this, ModelStoryCheckpointEnum.MUSIC_CHALLENGE_LOOP) { autoUpdateVolume = false };
        previewSfx.preload();
    }

    JukeboxSfxComponent? loop => previewSfx?.sfx;

    public void playChallengeLoop() => play(0, 1, 1);
    public void playChallengeLoopAtMid() => play(MIDDLE, 0, FADE_IN);

    void play(float from, float volume, int fadeIn)
    {
        lastPosition = 0;
        previewSfx!.playAt(from);
        if (loop == null) return;
        loop.sfxView.volume = volume;
        loop.fadeTo(1, fadeIn);
    }

    /// <summary>It can be played again.</summary>
    public override void stopInstant() => previewSfx?.stop();
    public void pause() => loop?.pause();
    public void unpause() => loop?.unpause();
    public void fadeToStopNoDestroy() => loop?.fadeTo(0, FADE_OUT);
}
