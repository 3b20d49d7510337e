namespace Qvx.Game;

/// <summary>
/// Plays one of the game's three long sequences behind all layers, for a fixed time, and then calls back, once.
/// It cannot be skipped; one that is missing ends at once.
/// </summary>
public class FullScreenVideo : Actor
{
    const int INTRO_MS = 10_000, ENDING_MS = 116_000, CAVERN_MS = 25_000;

    public static readonly ModelFlashAnimation
        INTRO = new("VIDEO_INTRO", ModelFlaEnum.QVX_INTERFACES_02),
        ENDING = new("VIDEO_ENDING", ModelFlaEnum.QVX_INTERFACES_02),
        CAVERN = new("VIDEO_CAVERN", ModelFlaEnum.QVX_INTERFACES_02);

    readonly ModelFlashAnimation sequence;
    readonly int videoLength;
    Callback? endPlaybackCallback;
    MovieClip? clip;

    public FullScreenVideo(Callback? pEndPlaybackCallback, ModelFlashAnimation sequence, int videoLength)
    {
        endPlaybackCallback = pEndPlaybackCallback;
        this.sequence = sequence;
        this.videoLength = videoLength;
        UIBase.manager.add(this);
    }

    public static FullScreenVideo createKarvoskVideo(Callback? cb) => new(cb, INTRO, INTRO_MS);
    public static void createKarvoskVideoToIntro() => createKarvoskVideo(new Callback(() => MainGame.instance.startFromIntro()));
    public static void createKarvoskVideoToRestartIntro() => createKarvoskVideo(new Callback(() => MainGame.instance.UnitTestIntro()));

    public static FullScreenVideo createEndingVideo() => createEndingVideo(new Callback(CreditsPartyScene.createParty));
    public static FullScreenVideo createEndingVideo(Callback? cb) => new(cb, ENDING, ENDING_MS);

    public static FullScreenVideo createYorvPelaxinIntroVideo() => createYorvPelaxinIntroVideo(new Callback(toCavern));
    public static FullScreenVideo createYorvPelaxinIntroVideo(Callback? cb) => new(cb, CAVERN, CAVERN_MS);

    static void toCavern() => NormalLevelScene.StartFromChapter(ModelChapterEnum.CHAPTER_CAVERN_0);

    public override void start()
    {
        if (sequence.getMetaDisplayObject() is { } symbol)
        {
            clip = new MovieClip();
            clip.LoadFromMeta(symbol);
            clip.isLooping = false;
            MainGame.instance.addChildAt(clip, 0);
            CallbackTimerEffect.addWaitCallFctToActor(this, OnVideoEnd, videoLength, false);
        }
        base.start();
        if (clip != null) return;
        Log.Error($"No sequence {sequence.id}");
        OnVideoEnd();
    }

    public void OnVideoEnd()
    {
        destroy();
        var callback = endPlaybackCallback;
        endPlaybackCallback = null;
        callback?.call();
    }

    public override void destroy()
    {
        if (destroyed) return;
        base.destroy();
        clip?.removeFromParent();
    }
}
