namespace Qvx.Game;

/// <summary>
/// Plays one of the game's three films behind all layers, to the end of its picture or, without music, for a fixed time, and then calls back, once.
/// Nobody can skip the first or the last one until it has been seen to its end.
/// </summary>
public class FullScreenVideo : Actor
{
    /// <summary>The first film moves with the theme: four clicks, and with the cut the music begins.</summary>
    public const int INTRO_BEAT = 29, SNIP = 240;

    const int INTRO_MS = 10_000, ENDING_MS = 116_000, CAVERN_MS = 25_000;
    const int FIRST_LOOK = 90, TIDY = 240;

    public static readonly ModelFlashAnimation
        INTRO = new("VIDEO_INTRO", ModelFlaEnum.QVX_INGAMEVISUALS_BACKGROUNDS),
        ENDING = new("VIDEO_ENDING", ModelFlaEnum.QVX_FILM_ENDING),
        /// <summary>Its lights come up slowly.</summary>
        ENDING_CALM = new("VIDEO_ENDING_PS", ModelFlaEnum.QVX_FILM_ENDING),
        CAVERN = new("VIDEO_CAVERN", ModelFlaEnum.QVX_FILM_CAVERN);

    public static int clickOf(int player) => SNIP - (5 - player) * INTRO_BEAT;

    static readonly Cues<FullScreenVideo> INTRO_SOUNDS = new(INTRO)
    {
        { [clickOf(1), clickOf(2), clickOf(3), clickOf(4)], ModelSoundEnum.SFX_YUB_VOLCANO_LAMP_CLICK, 1, Cue.OrPast },
        { SNIP, ModelSoundEnum.SFX_BIRDCAGE_SNAP_V01, Cue.OrPast },
    };

    readonly ModelFlashAnimation sequence;
    readonly ModelStoryCheckpoint song;
    readonly int videoLength;
    Callback? endPlaybackCallback;
    DisplayObjectContainer? picture;
    JukeboxDynamicMusicComponent? music;
    int steps;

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

    bool isIntro => sequence == INTRO;
    bool isEnding => sequence == ENDING;
    static MetaOptionsSettings settings => MetaGameProgress.instance.metaOptions.metaOptionsSettings;

    /// <summary>Loaded ahead, a film begins at once.</summary>
    public static void preloadEnding() => load(ENDING, ModelStoryCheckpointEnum.MUSIC_QVXTHEME_GUITAR, _ => { });

    static void load(ModelFlashAnimation sequence, ModelStoryCheckpoint song, Action<SoundClip?> onLoaded)
    {
        void loadSong() => AssetManager.LoadAssetBundle(song.GetAssetBundlePath(), new Callback(() =>
            AssetManager.LoadAssetFromBundleOrResource(song.GetAssetBundlePath(), song.mp3Url, clip => onLoaded(clip as SoundClip))));
        if (sequence == INTRO) loadSong();
        else LogicLoadAllAssetOfModelFla.loadAllBundleAsync([sequence.modelFla!], new Callback(loadSong));
    }

    public override void start()
    {
        // the others begin with their music, and follow it
        if (isIntro)
        {
            show();
            endByClock();
        }
        load(sequence, song, onLoaded);
        base.start();
    }

    void onLoaded(SoundClip? clip)
    {
        if (destroyed) return;
        if (!isIntro) show();
        music = clip == null ? null : JukeBox.loadDynamicMusic(clip);
        var film = picture as MovieClip;
        if (isIntro && music != null && film != null) LogicCallbackOnFrame.addCallbackOnFrameOrGreater(this, new Callback(music.play), SNIP, film);
        else music?.play();
        if (isIntro) return;
        // sound that stutters takes longer, and the picture waits for it: nobody loses the last shots
        if (music != null && film != null) LogicGotoFrameSyncWithMusic.play(this, film, music.sfxViewDynamic, OnVideoSeen);
        else endByClock();
        // the party that follows it
        if (isEnding) LogicLoadAllAssetOfModelFla.loadAllBundleAsync([ModelFlaEnum.QVX_INTERFACES_CREDITSPARTY], null);
    }

    void show()
    {
        var row = isEnding && settings.photosensitiveMode ? ENDING_CALM : sequence;
        picture = row.getMetaDisplayObject() is { } symbol ? play(symbol) : titleCard();
        MainGame.instance.addChildAt(picture, 0);
        if (picture is MovieClip { metaMovieClip: not null } film) soundsOf(sequence).watchClip(film, this, this);
    }

    void endByClock() => CallbackTimerEffect.addWaitCallFctToActor(this, OnVideoSeen, videoLength, false);

    static Cues<FullScreenVideo> soundsOf(ModelFlashAnimation film) => film == INTRO ? INTRO_SOUNDS : film == ENDING ? EndingFilm.SOUNDS : CavernFilm.SOUNDS;

    public override void update()
    {
        base.update();
        // shots that are over need no fine pixels any more
        if (++steps % TIDY == 0) KarvoskFlashManager.getInstance().metaFlaGroup.tidyOnTheWay();
        if (mayBeSkipped && InputManager.isAnythingPressed()) OnVideoEnd();
    }

    bool hasBeenSeen => isIntro && settings.hasSeenIntro || isEnding && settings.hasSeenEnding;
    /// <summary>Whoever has just won still dashes, and does not mean the film.</summary>
    bool mayBeSkipped => hasBeenSeen && (isIntro || picture is MovieClip { currentFrame: > FIRST_LOOK });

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
        if (!hasBeenSeen && (isIntro || isEnding))
        {
            if (isIntro) settings.hasSeenIntro = true;
            else settings.hasSeenEnding = true;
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
        if (!isIntro) KarvoskFlashManager.getInstance().metaFlaGroup.unloadFla(sequence.modelFla!);
    }
}
