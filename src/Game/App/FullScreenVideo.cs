namespace Qvx.Game;

/// <summary>
/// Plays one of the game's three long sequences behind all layers, for a fixed time whatever the clip's own length, and then calls back, once.
/// Nobody can skip it, except the first film once it has been seen to its end.
/// </summary>
public class FullScreenVideo : Actor
{
    /// <summary>The first film moves with the theme: four clicks, and with the cut the music begins.</summary>
    public const int INTRO_BEAT = 29, SNIP = 240;

    const int INTRO_MS = 10_000, ENDING_MS = 116_000, CAVERN_MS = 25_000;

    public static readonly ModelFlashAnimation
        INTRO = new("VIDEO_INTRO", ModelFlaEnum.QVX_INGAMEVISUALS_BACKGROUNDS),
        ENDING = new("VIDEO_ENDING", ModelFlaEnum.QVX_INGAMEVISUALS_BACKGROUNDS),
        CAVERN = new("VIDEO_CAVERN", ModelFlaEnum.QVX_INGAMEVISUALS_BACKGROUNDS);

    public static int clickOf(int player) => SNIP - (5 - player) * INTRO_BEAT;

    readonly ModelFlashAnimation sequence;
    readonly ModelStoryCheckpoint song;
    readonly int videoLength;
    Callback? endPlaybackCallback;
    DisplayObjectContainer? picture;
    JukeboxDynamicMusicComponent? music;

    public FullScreenVideo(Callback? pEndPlaybackCallback, ModelFlashAnimation sequence, ModelStoryCheckpoint song, int videoLength)
    {
        endPlaybackCallback = pEndPlaybackCallback;
        this.sequence = sequence;
        this.song = song;
        this.videoLength = videoLength;
        UIBase.manager.add(this);
    }

    public static FullScreenVideo createKarvoskVideo(Callback? cb) => new(cb, INTRO, ModelStoryCheckpointEnum.MUSIC_QVXTHEME, INTRO_MS);
    public static void createKarvoskVideoToIntro() => createKarvoskVideo(new Callback(() => MainGame.instance.startFromIntro()));
    public static void createKarvoskVideoToRestartIntro() => createKarvoskVideo(new Callback(() => MainGame.instance.UnitTestIntro()));

    public static FullScreenVideo createEndingVideo() => createEndingVideo(new Callback(CreditsPartyScene.createParty));
    public static FullScreenVideo createEndingVideo(Callback? cb) => new(cb, ENDING, ModelStoryCheckpointEnum.MUSIC_QVXTHEME_GUITAR, ENDING_MS);

    public static FullScreenVideo createYorvPelaxinIntroVideo() => createYorvPelaxinIntroVideo(new Callback(toCavern));
    public static FullScreenVideo createYorvPelaxinIntroVideo(Callback? cb) => new(cb, CAVERN, ModelStoryCheckpointEnum.MUSIC_STORY_AMBIANCE_CAVERN, CAVERN_MS);

    static void toCavern() => NormalLevelScene.StartFromChapter(ModelChapterEnum.CHAPTER_CAVERN_0);

    public override void start()
    {
        picture = sequence.getMetaDisplayObject() is { } symbol ? play(symbol) : titleCard();
        MainGame.instance.addChildAt(picture, 0);
        AssetManager.LoadAssetBundle(
            song.GetAssetBundlePath(),
            new Callback(() => AssetManager.LoadAssetFromBundleOrResource(song.GetAssetBundlePath(), song.mp3Url, startMusic)));
        CallbackTimerEffect.addWaitCallFctToActor(this, OnVideoSeen, videoLength, false);
        if (isIntro && picture is MovieClip film)
        {
            for (var player = 1; player <= 4; player++)
                LogicCallbackOnFrame.addSoundCallback(this, ModelSoundEnum.SFX_YUB_VOLCANO_LAMP_CLICK, clickOf(player), film);
            LogicCallbackOnFrame.addSoundCallback(this, ModelSoundEnum.SFX_BIRDCAGE_SNAP_V01, SNIP, film);
        }
        base.start();
    }

    bool isIntro => sequence == INTRO;
    static MetaOptionsSettings settings => MetaGameProgress.instance.metaOptions.metaOptionsSettings;

    public override void update()
    {
        base.update();
        if (isIntro && settings.hasSeenIntro && isAnythingPressed()) OnVideoEnd();
    }

    static bool isAnythingPressed() =>
        KeyManager.IsMousePressed() || InputManager.isAnyButtonPressedOnKeyBoard() || InputManager.isAnyButtonPressedOnAnyController();

    void startMusic(object? clip)
    {
        if (destroyed || clip is not SoundClip sound) return;
        music = JukeBox.loadDynamicMusic(sound);
        if (isIntro && picture is MovieClip film) LogicCallbackOnFrame.addCallbackOnFrameOrGreater(this, new Callback(music.play), SNIP, film);
        else music.play();
    }

    static MovieClip play(MetaMovieClip symbol)
    {
        var clip = new MovieClip();
        clip.LoadFromMeta(symbol);
        clip.isLooping = false;
        return clip;
    }

    // stands for a sequence that nobody has drawn yet
    static FlashSprite titleCard()
    {
        var card = new FlashSprite();
        var title = new TextField { text = "QVX", size = 120, align = "c", width = ResolutionManager.FLASH_WIDTH, height = ResolutionManager.FLASH_HEIGHT };
        Utils.setColorOknar(title, 0xFFFFFF);
        card.addChild(title);
        return card;
    }

    void OnVideoSeen()
    {
        if (isIntro && !settings.hasSeenIntro)
        {
            settings.hasSeenIntro = true;
            SaveGameManager.instance.Save();
        }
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
        Utils.LazyRemoveFromParent(picture);
        music?.fadeToDestroy(60);
    }
}
