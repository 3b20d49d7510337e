namespace Qvx.Game;

/// <summary>Plays the preview of a level in a menu and calls for its small, medium and big beats.</summary>
public class LogicSpawnCreatorPreview : LogicFollowSong
{
    public PreviewSfx? previewSfx;
    public Callback? callbackOnSmall;
    public Callback? callbackOnMedium;
    public Callback? callbackOnBig;
    public float maxVolume = 1;
    ModelStoryCheckpoint? asked;

    public ModelStoryCheckpoint getCurrentSong() => previewSfx?.modelSong ?? ModelStoryCheckpointEnum.NULL;

    public virtual void play(ModelStoryCheckpoint modelSong)
    {
        stopInstant();
        previewSfx = new PreviewSfx(this, modelSong);
        previewSfx.play();
        lastPosition = previewSfx.getPosition();
    }

    /// <summary>As soon as it has been read. Whoever asks for another one, or for silence, does not hear it any more.</summary>
    public void playWhenRead(ModelStoryCheckpoint modelSong)
    {
        stopInstant();
        asked = modelSong;
        modelSong.readPreview(() =>
        {
            if (asked != modelSong) return;
            asked = null;
            play(modelSong);
        });
    }

    void forget()
    {
        asked?.forgetPreview();
        asked = null;
    }

    public virtual void stopInstant()
    {
        forget();
        destroyCurrentPreview();
    }

    public void destroyCurrentPreview()
    {
        var preview = previewSfx;
        previewSfx = null;
        preview?.destroy();
    }

    /// <summary>The preview that fades out by itself from now on, if any.</summary>
    public PreviewSfx? fadeToStop(int frames)
    {
        var preview = previewSfx;
        previewSfx = null;
        preview?.fadeToDestroy(frames);
        return preview;
    }

    public void stop() => previewSfx?.stop();

    public override void update()
    {
        base.update();
        if (previewSfx is not { } preview) return;
        follow(preview);
        preview.update();
    }

    protected override void triggerCallback(MetaSpawn entry)
    {
        if (entry.modelSpawn.isEquals(ModelSpawnEnum.PREVIEW_BEAT_SMALL)) callbackOnSmall?.call();
        else if (entry.modelSpawn.isEquals(ModelSpawnEnum.PREVIEW_BEAT_MEDIUM)) callbackOnMedium?.call();
        else if (entry.modelSpawn.isEquals(ModelSpawnEnum.PREVIEW_BEAT_BIG)) callbackOnBig?.call();
    }

    public override void destroy()
    {
        base.destroy();
        forget();
        destroyCurrentPreview();
    }
}
