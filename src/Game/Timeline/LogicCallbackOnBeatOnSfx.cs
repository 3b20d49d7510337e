namespace Qvx.Game;

/// <summary>Calls on every beat of a sound or a piece of music, given the length of a beat.</summary>
public class LogicCallbackOnBeatOnSfx : ActorComponent
{
    readonly JukeboxSfxComponent? sfx;
    readonly JukeboxDynamicMusicComponent? dynamicSfx;

    /// <summary>Milliseconds.</summary>
    public float beat = 611;
    public double nextBeat, lastBeat, musicPosition;
    public Callback? callback;

    public LogicCallbackOnBeatOnSfx(JukeboxSfxComponent pSfx) => sfx = pSfx;
    public LogicCallbackOnBeatOnSfx(JukeboxDynamicMusicComponent pSfx) => dynamicSfx = pSfx;

    double position => sfx != null ? sfx.sfxView.position * 1000 : dynamicSfx!.sfxViewDynamic.position;

    public void resetBeatToMusicPosition()
    {
        lastBeat = position;
        nextBeat = lastBeat + beat;
    }

    public bool isBeatDetected() => musicPosition >= nextBeat || musicPosition < lastBeat;

    public void triggerBeat()
    {
        lastBeat = nextBeat;
        nextBeat += beat;
        callback?.call();
    }

    /// <summary>One beat a step at most: after a jump they catch up.</summary>
    public override void update()
    {
        base.update();
        musicPosition = position;
        if (isBeatDetected()) triggerBeat();
        if (musicPosition >= lastBeat) return;
        // the sound started again
        lastBeat = 0;
        nextBeat = beat;
    }
}
