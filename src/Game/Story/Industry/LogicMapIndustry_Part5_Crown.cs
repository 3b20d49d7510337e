/*
 * Runs the crown scene from the button to the way into the fight, or shows its outcome to whoever
 * comes back. startAnim holds the map and waits for the happy music; from there the clip follows
 * the song, and the cues in CROWN do the rest. At frame 1692 onTriangleHit cuts that tie: the
 * glitched song takes over and logicGoto moves the clip to ARMS, where it waits for the boss to
 * grow, and then to its last frame, where end releases the map. showEnd builds the same final
 * state in one go, so a change to the scene's outcome belongs in both.
 */
using static Qvx.Game.ModelFlashAnimationEnum;
using static Qvx.Game.ModelSoundEnum;

namespace Qvx.Game;

/// <summary>
/// The crown falls, they dance, the press comes home. Until a corner falls into its mouth the scene runs on the clock of the song; then the song is another,
/// plays backwards, and the scene runs by itself.
/// </summary>
public class LogicMapIndustry_Part5_Crown(LogicMapIndustry_Part5 map) : ActorComponent
{
    const int ARMS = 2757, FLASH = 5;
    /// <summary>
    /// At half speed backwards, the 91 seconds from FROM_MS to the start of the song last 182.
    /// </summary>
    const float BACKWARDS = -0.5f, FROM_MS = 91_000, SKIP_MS = 41_000, RISEN = -210;

    /// <summary>
    /// The steps that change the scene carry Cue.OrPast, while plain sounds do not. The cues up to
    /// 1692 run on the song's clock, those from 1693 to 2465 on the way to ARMS, and 2766 after the
    /// arms have grown.
    /// </summary>
    static readonly Cues<LogicMapIndustry_Part5_Crown> CROWN = new(MAP_INDUSTRY_PART5, "animCrown")
    {
        { 2, SFX_YUB_TOWER_CROWN_SMACK },
        { 338, SFX_YUB_TOWER_CROWN_WEAR },
        { 339, scene => scene.onCrownOnPlayer(), Cue.OrPast },
        { 1013, SFX_YUB_TOWER_TRIANGLE_LIGHT_RAYS },
        { 1255, scene => scene.glitch(scene.logicMap.logicMusic.happy.music, 1, 0.6f, 0.002f), Cue.OrPast },
        { 1472, scene => scene.onYell(), Cue.OrPast },
        { 1474, SFX_YUB_PARADISE_BOSS_LASER_FIRE },
        { 1692, scene => scene.onTriangleHit(), Cue.OrPast },
        { 1693, SFX_YUB_TOWER_TRIANGLE_BOSS_STAB },
        { 1693, SFX_YUB_TOWER_BOSS_RED_SPINNING_BACKGROUND },
        { 1817, SFX_YUB_TOWER_BOSS_EVIL_NOISE_01 },
        { 1817, scene => scene.logicMap.StartBossParticleSound() },
        { 1971, SFX_YUB_TOWER_BOSS_EYES_POP_01 },
        { 2071, SFX_YUB_TOWER_BOSS_EYES_POP_02 },
        { 2197, scene => scene.onEyesBurst(), Cue.OrPast },
        { 2284, SFX_YUB_TOWER_BOSS_EVIL_NOISE_02 },
        { 2284, scene => scene.logicMap.StartCreatureSound() },
        { 2465, scene => scene.goUp(), Cue.OrPast },
        { 2766, SFX_YUB_TOWER_FINAL_PATH },
    };

    readonly LogicMapIndustry_Part5 logicMap = map;
    readonly MovieClip clip = map.get("animCrown"), sky = map.get("skyMc");
    LogicGotoFrameSyncWithMusic? logicGotoSync;
    LogicGotoFrame logicGoto = null!;
    LogicCamFollowMovieClip logicCam = null!;
    GameEffect? fxBack;
    EffectShakeConstant? shake;

    public override void start()
    {
        base.start();
        // Switched off at first, since two drivers would fight over the clip: until onTriangleHit
        // it belongs to the song.
        logicGoto = logicMap.actor!.addComponent(new LogicGotoFrame(1, clip) { enabled = false });
        logicCam = logicMap.actor.addComponent(new LogicCamFollowMovieClip((MovieClip)clip.getChildByName("camFollowMc")!) { enabled = false });
        clip.gotoAndStop(1);
        // what flies about is before the sky, and behind all else
        CameraFlashContainers.instance.container!.addChildAt(sky, 0);
        sky.gotoAndStop(1);
        clip.getChildByName("rageMc")!.visible = false;
        if (!LogicMapIndustry_Part5.isStartingFromIntro()) showEnd();
    }

    /// <summary>Somebody came back from the fight.</summary>
    void showEnd()
    {
        logicGoto.enabled = true;
        logicGoto.quickGoto(clip.totalFrames);
        bringForward();
        logicMap.lookWith(logicCam);
        logicMap.logicThrowCaterPillar.enabled = true;
        logicMap.logicThrowDebris.y = RISEN;
        closeWayBack();
        var music = logicMap.logicMusic.logicMusicGlitched;
        (music.playbackSpeedAtStart, music.positionAtStart) = (BACKWARDS, FROM_MS);
        music.fadeIn();
        // The backdrop's animation has already been seen, so it stands on its last frame.
        showBackdrop().gotoAndStop(fxBack!.renderComponent!.animView.anim!.totalFrames);
        logicMap.logicCamBreath.setForIndustryCloseToMe();
        logicMap.logicWobble.quickGotoEnd();
        onCrownOnPlayer();
    }

    /// <summary>
    /// The scene proper waits for the callback, since it needs the running song to follow. The hold
    /// lasts until end.
    /// </summary>
    public void startAnim()
    {
        logicMap.hold(this);
        logicMap.logicThrowDebris.enabled = false;
        logicMap.logicMusic.setHappyMusic(startIntro);
    }

    void startIntro()
    {
        logicGotoSync = logicMap.logicMusic.happy.follow(clip);
        CROWN.watchClip(clip, actor!, this);
        logicMap.lookWith(logicCam);
        logicMap.showHero(false);
        // The hidden hero already moves to the first node of the other trail; end selects the
        // second.
        logicMap.logicNavigateInMap.setPosOfHeroOnNode(logicMap.nodeEnd.getFirst()!);
        bringForward();
        (logicMap.logicThrowDebris.x, logicMap.logicThrowDebris.y) = (0, 0);
        if (LogicMapIndustry_Part5.DEBUG_SkipCrown) logicMap.logicMusic.happy.music.musicComponent!.sfxViewDynamic.position = SKIP_MS;
    }

    /// <summary>The caterpillars do not cover it.</summary>
    void bringForward()
    {
        // Taken in this order, the map effect lies lowest, then the shadow, then the hero above
        // its own shadow.
        var layer = CameraFlashContainers.instance.enemy2Visual;
        var hero = logicMap.actorMapLogic.heroCursor.heroRenderer;
        foreach (var view in (FlashAnimationView[])[logicMap.actorMapLogic.fxMap.renderComponent!.animView, hero.animShadowView, hero.animView])
            view.addChildOnNewParent(layer);
    }

    public void onCrownOnPlayer()
    {
        logicMap.logicIntro?.hideTrail();
        logicMap.showVisualOfNode(logicMap.node.nodes, false);
    }

    /// <summary>
    /// Lets the song's speed slide from one value to another: 1 to 0.6 before the yell, 2 to 0.6 at
    /// the yell, -10 to -0.5 at the hit. Without a running track there is nothing to do.
    /// </summary>
    void glitch(LogicMap_Music music, float from, float to, float ease)
    {
        if (music.musicComponent is not { } track) return;
        var glitch = new LogicGlitchMusic(track) { speedStart = from };
        (glitch.tween.gotoValue, glitch.tween.ease) = (to, ease);
        actor!.addComponent(glitch);
    }

    /// <summary>
    /// One constant shake at a time: the old one goes before the new one comes.
    /// </summary>
    void tremble(int x, int y)
    {
        shake?.destroyAndRemoveFromActor();
        shake = EffectShakeConstant.addToActorConstant(CameraFlash.mainCamera.actorForTransform, x, y);
    }

    void onYell()
    {
        sky.play();
        glitch(logicMap.logicMusic.happy.music, 2, 0.6f, 0.02f);
        tremble(10, 10);
        CameraFlash.mainCamera.kickback(135, 150);
    }

    void onTriangleHit()
    {
        // Passes only while the clip still follows the song. The next line ends that, so the hit
        // cannot be played twice.
        if (logicGotoSync is not { enabled: true }) return;
        logicGotoSync.enabled = false;
        var music = logicMap.logicMusic.setGlitchedMusic();
        glitch(music, -10, BACKWARDS, 0.1f);
        // The song is about to run backwards, so it needs stretch behind it: it starts 91 seconds
        // in.
        if (music.musicComponent is { } track) track.sfxViewDynamic.position = FROM_MS;
        logicGoto.enabled = true;
        logicGoto.frame = ARMS;
        logicGoto.callbackOnReach = new Callback(showArms);
        shake?.destroyAndRemoveFromActor();
        EffectShake.addToActor(CameraFlash.mainCamera.actorForTransform, 50, 50);
        logicMap.logicCamBreath.setForIndustryCloseToMe();
        // The white flash is left out in photosensitive mode; the shake and the rest stay.
        if (!MetaGameProgress.instance.metaOptions.metaOptionsSettings.photosensitiveMode) EffectFlashColor.create(0xFFFFFF, FLASH);
        logicMap.logicThrowDebris.enabled = true;
    }

    /// <summary>It stays where it is, wherever the view goes.</summary>
    FlashAnimationView showBackdrop()
    {
        sky.visible = false;
        fxBack = GameEffect.createFx(MainGame.instance, FX_INDUSTRY_PART5_BG_ANIM, ResolutionManager.FLASH_WIDTH / 2, ResolutionManager.FLASH_HEIGHT / 2);
        var view = fxBack.renderComponent!.animView;
        view.isLooping = false;
        view.sendToBack();
        return view;
    }

    /// <summary>
    /// The debris pauses while the charging kind takes its place; goUp swaps them back, with the
    /// source 210 higher. This faint sideways shake lasts until destroy.
    /// </summary>
    void onEyesBurst()
    {
        showBackdrop();
        tremble(2, 0);
        logicMap.logicThrowDebris.enabled = false;
        logicMap.logicThrowDebrisCharging.enabled = logicMap.logicThrowCaterPillar.enabled = true;
    }

    void goUp()
    {
        logicMap.logicThrowDebrisCharging.enabled = false;
        logicMap.logicThrowDebris.enabled = true;
        logicMap.logicThrowDebris.y = RISEN;
    }

    /// <summary>
    /// The clip rests at ARMS until the boss reports back, 400 frames later. Then it goes on to its
    /// last frame, and end replaces showArms as what happens on arrival.
    /// </summary>
    void showArms() => logicMap.logicWobble.animStart(new Callback(() =>
    {
        logicGoto.setFrameToLast();
        logicGoto.callbackOnReach = new Callback(end);
    }));

    /// <summary>The view stays as it is: all that there is to see is in it.</summary>
    void end()
    {
        logicMap.release(this);
        logicMap.logicNavigateInMap.selectNode(logicMap.nodeEnd.getAt(1)!);
        closeWayBack();
        logicMap.showHero();
        LogicMap.goOnBefore(ModelStoryCheckpointEnum.TOWER_BOSS_2);
    }

    /// <summary>
    /// Shuts the link from the second node to the first, so the hero cannot walk back to where the
    /// scene took place. Where there is no such link, nothing happens.
    /// </summary>
    void closeWayBack()
    {
        if (logicMap.metaMapGraph.getLink(logicMap.nodeEnd.getAt(1)!, logicMap.nodeEnd.getFirst()!) is { } link) link.isEnabled = false;
    }

    /// <summary>Backwards a song has an end, too, and whoever has not gone on by then hears it again.</summary>
    public override void update()
    {
        base.update();
        // Acts only on a track that plays backwards and has reached 0. With no track, or one that
        // is stopped or runs forwards, the pattern fails and nothing is touched.
        if (logicMap.logicMusic.logicMusicGlitched.musicComponent?.sfxViewDynamic is { isPlaying: true, playbackSpeed: < 0, position: <= 0 } track)
            track.position = FROM_MS;
    }

    public override void destroy()
    {
        if (destroyed) return;
        base.destroy();
        // The shake sits on the camera's actor and would outlast this component.
        shake?.destroyAndRemoveFromActor();
    }
}
