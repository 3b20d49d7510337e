namespace Qvx.Game;

/// <summary>The music and the beats of a level while it is only looked at. A level without preview music is silent.</summary>
public class PreviewSfx(LogicSpawnCreatorPreview pLogic, ModelStoryCheckpoint modelSong) : SongCursor(modelSong)
{
    const float FADE_MS = 500;
    const int FADE_STEPS = 60;

    public readonly LogicSpawnCreatorPreview logic = pLogic;
    public JukeboxSfxComponent? sfx;
    public bool autoUpdateVolume = true;

    public void preload()
    {
        if (sfx != null) return;
        var sound = modelSong.getPreviewSound();
        metaSong = modelSong.metaSongPreview;
        if (sound?.clip != null) sfx = JukeBox.startPreview(sound);
    }

    public void play()
    {
        playAt(0);
        putIndexAtStart();
    }

    public void playAt(float position)
    {
        preload();
        if (sfx == null) return;
        sfx.sfxView.position = position;
        sfx.play();
        setIndexBasedOnPosition();
    }

    public void update()
    {
        if (autoUpdateVolume && sfx != null) sfx.sfxView.volume = getTotalVolume();
    }

    /// <summary>Before the first entry while nothing plays.</summary>
    public override float getPosition() => sfx == null ? -1 : sfx.sfxView.position * 1000;

    public float getTotalVolume() => getVolumeBasedOnPosition() * logic.maxVolume;

    /// <summary>In and out at the ends, so that the loop has no seam.</summary>
    public float getVolumeBasedOnPosition()
    {
        if (sfx == null) return 0;
        float position = getPosition(), fadeOutAt = sfx.sfxView.getLength() - FADE_MS;
        return position < FADE_MS ? position / FADE_MS : position > fadeOutAt ? 1 - (position - fadeOutAt) / FADE_MS : 1;
    }

    public void fadeTo() => sfx?.fadeTo(0, FADE_STEPS);

    /// <summary>Goes on by itself until it is silent.</summary>
    public void fadeToDestroy(int frame)
    {
        if (sfx == null)
        {
            onDestroyed();
            return;
        }
        sfx.callbackOnDestroy = new Callback(onDestroyed);
        sfx.fadeToDestroy(frame);
    }

    // the same level may play again by now
    void onDestroyed()
    {
        if (!logic.getCurrentSong().isEquals(modelSong)) modelSong.unloadPreviewAssets();
    }

    public void stop() => sfx?.stop();
    public void stopInstant() => destroy();

    public void destroy()
    {
        sfx?.stop();
        sfx?.destroyAndRemoveFromActor();
        sfx = null;
        modelSong.unloadPreviewAssets();
    }
}
