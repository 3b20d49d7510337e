/*
 * Runs the closing film of the story on the map clip itself and then returns to the title. start
 * builds the helpers and holds the film; placeHeroOnStartingPoint sets it running and starts the
 * FILM cues, which call the private methods by frame label. At "paradise" the film brings in
 * LogicMapParadise_Entry_End_ParadiseAppear, which plays a nested clip with cues of its own and
 * reaches back to the map for music and fireworks. When the film is over, leave stores the
 * progress and closes the map.
 */
using static Qvx.Game.ModelFlashAnimationEnum;
using static Qvx.Game.ModelSoundEnum;

namespace Qvx.Game;

/// <summary>The end of everything: the map itself is the film. A hug with points, silence, and the feast again; then the title.</summary>
public class LogicMapParadise_Entry_End : LogicMapFilm
{
    const int FADE = 60, FADE_MUSIC = 120;
    const float WATER_HEIGHT = 25;
    /// <summary>No part of the picture, or it would cover the fireworks.</summary>
    const uint SKY = 0x27A79C;

    static readonly string[] BACKGROUNDS =
    [
        "FX_PARADISE_MOUNTAIN_FOREST_01", "FX_PARADISE_MOUNTAIN_FOREST_02", "FX_PARADISE_MOUNTAIN_FOREST_03", "FX_PARADISE_MOUNTAIN_FOREST_04",
        "FX_PARADISE_MOUNTAIN_FOREST_05", "FX_PARADISE_MOUNTAIN_FOREST_06", "FX_PARADISE_MOUNTAIN_FORESTTREE",
    ];

    /// <summary>
    /// leave is the callback for the end of the clip. The last entry counts back from that end:
    /// ^(60 + 1) lies 61 before it, so the fade to black of 60 has run its course when leave is
    /// called.
    /// </summary>
    static readonly Cues<LogicMapParadise_Entry_End> FILM = new(MAP_PARADISE_ENTRY_END, end => end.leave())
    {
        { "open", end => end.implode() },
        { "shake", end => end.explode() },
        { "spiral", end => end.setShake(true) },
        { "waterDestroy", end => end.fallSilent() },
        { "musicEnd", SFX_MUSIC_PORTAL_END_2 },
        { "paradise", end => end.openParadise() },
        { "gazoo", SFX_ZOLEM_GAZOO },
        { "rayon1", SFX_SMALL_TRIANGLE_BREAK_ROCK_CAVE_V01 },
        { "rayon2", SFX_SMALL_TRIANGLE_BREAK_ROCK_CAVE_V01 },
        { "rayon3", SFX_SMALL_TRIANGLE_BREAK_ROCK_CAVE_V01 },
        { "rayon4", SFX_SMALL_TRIANGLE_BREAK_ROCK_CAVE_V01 },
        { ^(FADE + 1), _ => EffectFlashColorFadeIn.create(0, FADE, null) },
    };

    public LogicMapParadise_Entry_End_ParadiseAppear paradiseAppear = null!;
    public LogicMapParadise_Music logicMusic = null!;
    public LogicMapParadise_Firework logicFirework = null!;
    /// <summary>
    /// Null once fallSilent has destroyed it, hence the null checks.
    /// </summary>
    public FxWaterMapParadise? fxWater;
    public LogicMap_Music logicMusicPortal = null!;
    LogicMapCavernCamBreath logicCamBreath = null!;
    LogicGotoFrame film = null!;
    FlashAnimationView TriangleSwirlView = null!;
    JukeboxSfxComponent? ambience;
    EffectShakeConstant? shake;

    public override void start()
    {
        base.start();
        logicMusicPortal = LogicMap_Music.create(ModelStoryCheckpointEnum.MUSIC_STORY_AMBIANCE_YORVPELAXIN_PORTAL);
        logicMusicPortal.fadeIn();
        TriangleSwirlView = new FlashAnimationView(get("warpZone"));
        TriangleSwirlView.setAnim(FX_WARP_ZONE);
        TriangleSwirlView.play();
        paradiseAppear = add(new LogicMapParadise_Entry_End_ParadiseAppear(this));
        // Disabled at first; the FEAST cues turn it on at 1025 and off at 1400.
        logicFirework = add(new LogicMapParadise_Firework { enabled = false });
        logicMusic = add(new LogicMapParadise_Music(null));
        fxWater = addSea("waterContainer", FX_MAP_WATER_SLICE_BLACK_ANIM, new FxWaterMapParadise(
            CameraFlashContainers.instance.fake3dVisual, false, WATER_HEIGHT, WATER_HEIGHT));
        film = add(new LogicGotoFrame(1, clip));
        // The film stands still until placeHeroOnStartingPoint gives it a target.
        film.quickGoto();
        lookWith(add(new LogicCamFollowMovieClip(get("camFollowMc"))));
        logicCamBreath = add(new LogicMapCavernCamBreath());
        logicCamBreath.setForPortalOpen();
    }

    public override void CreateMissingBG()
    {
        addPictures(clip, BACKGROUNDS);
        addPictures(get("anim_OpenParadise>animSunWakeUpTree>animSunIdle"), ["FX_PARADISE_SUN"], isWhole: true);
    }

    /// <summary>
    /// Reads the portal music that start creates, so start must have run.
    /// </summary>
    public override bool isAllAssetsLoaded() => logicMusicPortal.isAssetLoaded;

    /// <summary>The curtain opens.</summary>
    public override void placeHeroOnStartingPoint()
    {
        base.placeHeroOnStartingPoint();
        // A second call would stack another watcher, shake and sound loop; the target frame tells
        // that the film is already running.
        if (film.isSetToLast()) return;
        film.setFrameToLast();
        FILM.watch(clip, actor!, this);
        setShake(true);
        ambience = JukeBox.playSoundLoop(SFX_PORTAL_LOOP_WITH_SUB_V02, true);
    }

    /// <summary>
    /// The old shake is taken off before a new one is made, so this map keeps at most one on the
    /// camera. It is turned on at the opening and at "spiral", and off in explode and fallSilent.
    /// </summary>
    void setShake(bool b)
    {
        shake?.destroyAndRemoveFromActor();
        shake = b ? EffectShakeConstant.addToActorConstant(CameraFlash.mainCamera.actorForTransform, 5, 5) : null;
    }

    void implode()
    {
        JukeBox.playSound(SFX_TRIANGLEVOID_IMPLODE_RISER_V02);
        ambience?.fadeToDestroy(FADE);
        // Forgotten once the fade is ordered, so destroy does not cut off a sound that is still
        // fading.
        ambience = null;
    }

    void explode()
    {
        setShake(false);
        shakeCam(75);
        logicCamBreath.setForInsane();
        fxWater?.fakeWaveBig(CameraFlash.mainCamera.px, 2);
        JukeBox.playSound(SFX_TRIANGLEVOID_IMPLODE_EXPLODE_SEQUENCE_V01);
        logicMusicPortal.fadeToDestroy(FADE_MUSIC);
    }

    void fallSilent()
    {
        setShake(false);
        fxWater?.destroy();
        fxWater = null;
    }

    void openParadise()
    {
        FxBackground.setBackGroundColor(SKY);
        paradiseAppear.CheckInitialAnimation();
        logicCamBreath.stopBreath();
        JukeBox.playSound(SFX_YUB_PARADISE_ZOLEM_BOSS_PROUT);
    }

    /// <summary>Back to where it all began.</summary>
    static void leaveStory()
    {
        // Completed before Save, so that the save holds it.
        progressOf(ModelStoryCheckpointEnum.PARADISE_ENTRY_END).completeNoNew(0);
        SaveGameManager.instance.Save();
        UI_Map.current?.destroy();
        JukeBox.fadeAllMusicToDestroy(1);
        // The wait hangs on the dummy actor, since the screen with this map has just been
        // destroyed.
        CallbackWaitEffect.addWaitCallFctToActor(MainGame.dummyActor, () => EffectFlashColor.create(0, FADE), FADE);
        UI_MainMenu_Intro.loadAndCreateIntro();
    }

    void leave()
    {
        // A map closed early must not count the ending as seen.
        if (!destroyed) leaveStory();
    }

    public override void destroy()
    {
        if (destroyed) return;
        base.destroy();
        // The swirl view is no component and the shake sits on the camera's actor, so neither goes
        // with the map's actor and both are cleared by hand.
        TriangleSwirlView.destroy();
        setShake(false);
        ambience?.destroyAndRemoveFromActor();
        paradiseAppear.destroyAndRemoveFromActor();
        logicMusic.destroyAndRemoveFromActor();
        logicMusicPortal.fadeToDestroy(FADE_MUSIC);
    }
}

/// <summary>The harp tree stands again, the sun wakes to two taps and four, and the table is one place longer.</summary>
public class LogicMapParadise_Entry_End_ParadiseAppear : ActorComponent
{
    /// <summary>
    /// A &gt; leads from a clip to one nested in it; SUN is found inside OPENING.
    /// </summary>
    const string OPENING = "anim_OpenParadise", SUN = OPENING + ">animSunWakeUpTree";

    static readonly Cues<LogicMapParadise_Entry_End_ParadiseAppear> FEAST = new(MAP_PARADISE_ENTRY_END, OPENING)
    {
        { 85, SFX_YUB_PARADISE_TREE_APPEAR, Cue.OrPast },
        { 90, _ => LogicMapParadise_ParadiseAppear.PlaySoundSquareShaking(), Cue.OrPast },
        { 240, scene => scene.StartMusic(), Cue.OrPast },
        { 250, _ => LogicMapParadise_ParadiseAppear.bigWave(), Cue.OrPast },
        { 596, scene => scene.startSun(), Cue.OrPast },
        { 625, SFX_YUB_PARADISE_SUN_APPEAR, Cue.OrPast },
        { 880, SFX_YUB_PARADISE_BUILDING_PLAYER_EJECT, Cue.OrPast },
        { 1025, scene => scene.map.logicFirework.enabled = true, Cue.OrPast },
        { 1400, scene => scene.map.logicFirework.enabled = false, Cue.OrPast },
        { 1875, scene => scene.map.logicMusic.musicParadise?.fadeTo(0, 360), Cue.OrPast },
        { ^2, scene => scene.sunIdle.gotoAndPlay(1), Cue.OrPast },
    };

    /// <summary>
    /// Frames count from the sun's own first frame. The sun starts at 596 of FEAST, so if both
    /// clips run at the same pace, the two taps at 146 fall near 742 and the four at 251 near 847.
    /// </summary>
    static readonly Cues<LogicMapParadise_Entry_End_ParadiseAppear> WAKING = new(MAP_PARADISE_ENTRY_END, SUN)
    {
        { 30, _ => LogicMapParadise_ParadiseAppear.startSunFade(), Cue.OrPast },
        { 146, SFX_ZOLEM_TREE_TAP_X2, Cue.OrPast },
        { 251, SFX_ZOLEM_TREE_TAP_X4, Cue.OrPast },
    };

    readonly LogicMapParadise_Entry_End map;
    readonly LogicGotoFrame logicFrame, logicFrameSun;
    readonly MovieClip sunIdle;

    public LogicMapParadise_Entry_End_ParadiseAppear(LogicMapParadise_Entry_End map)
    {
        this.map = map;
        logicFrame = map.add(new LogicGotoFrame(1, map.get(OPENING)));
        logicFrameSun = map.add(new LogicGotoFrame(1, map.get(SUN)));
        sunIdle = map.get(SUN + ">animSunIdle");
        logicFrame.quickGoto();
        FlashAnimationView.recurStop(logicFrameSun.visualMc!);
    }

    /// <summary>
    /// Called at the film's "paradise" cue. The opening runs at once, while the sun is put back to
    /// frame 1 and held, with the clips nested in it, until startSun.
    /// </summary>
    public void CheckInitialAnimation()
    {
        logicFrame.playFromStart();
        logicFrameSun.quickGoto(1);
        FlashAnimationView.recurStop(logicFrameSun.visualMc!);
        FEAST.watch(map.clip, map.actor!, this);
    }

    void StartMusic()
    {
        map.logicMusic.startMusic();
        JukeBox.playSound(SFX_YUB_VOLCANO_LIGHTS_ON);
        EffectShake.addToActor(CameraFlash.mainCamera.actorForTransform, 50, 50, 0.95f);
    }

    void startSun()
    {
        logicFrameSun.playFromStart();
        WAKING.watch(map.clip, map.actor!, this);
    }
}
