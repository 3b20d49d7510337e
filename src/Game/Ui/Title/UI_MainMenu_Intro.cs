/*
 * Runs the title from its opening to the menu or to a promo run. The clip waits on frame 1 until
 * the song is loaded, and from then on tables of frames trigger sounds, beats and shakes. update
 * seats players and remembers a press, and checkForInputNext acts on it when the logo stands.
 * Leaving means either destroying this screen and creating the menu, or fading out first and
 * starting the run.
 */
using static Qvx.Game.VersionInfo;

namespace Qvx.Game;

/// <summary>
/// The name of the game falls into place on the beat, and the shears cut it open. Whoever presses something joins;
/// once the theme plays, a press opens the menu.
/// </summary>
public class UI_MainMenu_Intro : UIBase
{
    const int LOGO = 212, MUSIC = 300, WHITE_STEPS = 10, FADE = 60;

    /// <summary>
    /// Static and shared by successive titles, so each action receives the title it is to work on.
    /// The small beats from 96 to 241 lie 29 frames apart, and 212 is also the frame from which a
    /// press counts.
    /// </summary>
    static readonly Cues<UI_MainMenu_Intro> SCENE = new(ModelFlashAnimationEnum.UI_INTRO_02_ZOLEM)
    {
        { 70, title => title.startIntroLoop(), Cue.OrPast },
        { [96, 125, 154, 183, 212, 241], title => title.onBeatSmall() },
        { MUSIC, title => title.startBigMusic(), Cue.OrPast },
        { 305, title => title.stopIntroLoop(), Cue.OrPast },
    };

    /// <summary>A fair has a title of its own, with a second name that strikes below the first.</summary>
    static readonly Cues<UI_MainMenu_Intro> FAIR = new(ModelFlashAnimationEnum.UI_INTRO_02_QZ)
    {
        { 380, title => title.onQZ_Prepare() },
        { 415, ModelSoundEnum.SFX_QZ_VICTORY },
        { [442, 477, 514, 549], title => title.onQZ_ShakeImpact() },
    };

    /// <summary>There has been a title since the program began.</summary>
    public static bool seenIntoOnce { get; private set; }

    readonly LogicMap_Music logicMusic;
    readonly ViewLogoDance viewLogo;
    readonly ViewLogoDance? qzViewLogo;
    JukeboxSfxComponent? sfxLoop;
    bool isAsked;

    FlashAnimationView view => renderComponent!.animView;

    UI_MainMenu_Intro() : base(isVersionType(VersionType.PromoQZ) ? ModelFlashAnimationEnum.UI_INTRO_02_QZ : ModelFlashAnimationEnum.UI_INTRO_02_ZOLEM)
    {
        seenIntoOnce = true;
        // Empties the seats, so that players join anew by pressing something here.
        PlayerManager.instance.Reset();
        logicMusic = LogicMap_Music.create(UI_MainMenuBase.getMusicToPlay(), new Callback(onBeat));
        viewLogo = new ViewLogoDance(this, child("logoMc"), child("triangleBackMc"));
        view.isLooping = false;
        // Held on the first frame until update finds the song loaded, so that the clip and its
        // music do not drift apart.
        view.gotoAndStop(1);
        SCENE.watch(visual!, this, this);
        // Must be the same test as the one that picks the clip, since the frames in FAIR belong to
        // that clip. Both tables then watch it.
        if (isVersionType(VersionType.PromoQZ))
        {
            qzViewLogo = new ViewLogoDance(this, child("qzLogoMc"));
            FAIR.watch(visual!, this, this);
        }
        UI_Background.show();
        _ = new ViewStartText(this, child("startTextMc>startMc"));
        var branch = SteamManager.Client?.BetaBranch ?? "";
        // The branch appears in brackets only if there is one; no client or an empty name leaves
        // the bare version.
        write("versionMc>versionTxt", $"v. {MainGame.VERSION}{(branch == "" ? "" : $" ({branch})")}");
        if (isFair()) addComponent(new LogicInactivity(new Callback(() => DemoLevelScene.startInsteadOf(this))) { destroyOnCall = true });
    }

    static bool isFair() => isVersionType(VersionType.PromoZOQEast18) || isVersionType(VersionType.PromoQZ);

    /// <summary>
    /// The &amp;&amp; binds first: a fair is a promo in any case, the press edition only until
    /// CAVERN_1 has been completed.
    /// </summary>
    static bool isPromo() => isFair() || isVersionType(VersionType.PressZV)
        && !MetaGameProgress.instance.metaStoryProgress.metaSongGroup.getMetaLevelFromOnModel(ModelStoryCheckpointEnum.CAVERN_1).isCompleted();

    public static void loadAndCreateIntro() => UI_LoadingWithTips.loadMainMenuAssets(new Callback(createIntro));
    public static void createIntro() => createIntroNoLoading();
    public static UI_MainMenu_Intro createIntroNoLoading() => new();

    public void skipToEnd() => view.gotoAndStopLastFrame();
    public void skipToMuisc() => view.gotoAndPlay(MUSIC);
    /// <summary>The name stands there. An earlier press counts from then on.</summary>
    public bool isIntroDone() => view.getCurrentFrame() >= LOGO;

    public void skipToMainMenu()
    {
        destroy();
        UI_MainMenu02.create();
    }

    public override void update()
    {
        base.update();
        if (destroyed) return;
        // a song that cannot be loaded counts as loaded, and is silent
        if (view.getCurrentFrame() <= 1 && logicMusic.isAssetLoaded) view.gotoAndPlay(2);
        if (!takesInput()) return;
        // Seats all who join in this step, not just the first; null says that nobody is left.
        while (PlayerManager.instance.seatWhoeverJoins() != null) { }
        // a click goes on, too, and seats nobody
        isAsked |= InputManager.AnyButtonPressedOnAnyController();
        // isAsked stays true, so this is tried in each update. A press at frame 100 therefore
        // takes effect at frame 212 without another.
        if (isAsked) checkForInputNext();
    }

    void checkForInputNext()
    {
        if (!isIntroDone())
        {
            // Only a debug build jumps ahead, to frame 300. Elsewhere an early press waits.
            if (isDebug) skipToMuisc();
        }
        else if (isPromo()) fadeOut(onAfterPromoFade);
        else
        {
            // Between frames 212 and 300 the cue for the theme has not come yet, so it is started
            // here. If it plays already, it goes on undisturbed.
            logicMusic.playIfStopped();
            skipToMainMenu();
            PlayerManager.instance.SetSelectVibrationToAllPlayers();
        }
    }

    void fadeOut(Action after)
    {
        // isAsked remains set, so input must go off here, or the next update would begin the fade
        // again.
        enableInput(false);
        logicMusic.fadeToDestroy();
        EffectFlashColorFadeIn.create(0, FADE, new Callback(after));
    }

    void onAfterPromoFade()
    {
        destroy();
        if (isVersionType(VersionType.PromoQZ)) MainGame.instance.StartPromoRunQZ();
        else if (isVersionType(VersionType.PressZV)) MainGame.instance.StartPromoRunZV();
        else MainGame.instance.StartPromoRun();
    }

    // the clip and the music

    void startIntroLoop()
    {
        // The handle is kept because the loop does not end with the clip: the cue at 305 or
        // destroy has to stop it.
        sfxLoop = JukeBox.playSound(ModelSoundEnum.SFX_INTRO_LOOP);
        onBeatSmall();
    }

    void onBeatSmall()
    {
        // Either piece may be absent from the clip and is then left out.
        foreach (var name in new[] { "noteBlueMc", "triangleRoseMc" })
            if (child(name)?.firstChild is { } piece) EffectShakeUI.addToActor(this, piece, 5, 5);
        viewLogo.beat();
        qzViewLogo?.beat();
    }

    void startBigMusic()
    {
        logicMusic.playIfStopped();
        EffectFlashColor.create(0xFFFFFF, WHITE_STEPS);
    }

    void stopIntroLoop() => destroyIntroLoop();

    public void destroyIntroLoop()
    {
        // The sound may have ended by itself, so it is only removed while it lives. Setting null
        // makes a second call harmless, and two do come: from the cue at 305 and from destroy.
        if (sfxLoop is { destroyed: false }) sfxLoop.destroyAndRemoveFromActor();
        sfxLoop = null;
    }

    void onBeat()
    {
        if (destroyed) return;
        UI_Background.dance();
        onBeatSmall();
    }

    void onQZ_Prepare()
    {
        // Stops the theme at frame 380, before the victory sound at 415 and the four impacts from
        // 442 on.
        RecordScratch.stopTape(this, logicMusic);
        EffectFlashColor.createWithAlpha(0xFFFFFF, 0.5f, FADE);
    }

    void onQZ_ShakeImpact()
    {
        EffectKickBackUI.addToActor(this, visual!, 0, 50);
        EffectShakeUI.addToActor(this, visual!, 15, 15);
        EffectFlashColor.createWithAlpha(0xFFFFFF, 0.5f, 5);
    }

    public override void destroy()
    {
        if (destroyed) return;
        base.destroy();
        // Whoever leaves before frame 305 would otherwise take the intro loop along into the next
        // screen.
        destroyIntroLoop();
    }
}
