/*
 * Plays the cutscene on the rim as a chain in which each step begins at the end of the one before:
 * the first clip, the dunk, the boat's pitch, the hero's flight, and then the next checkpoint.
 * StartAnimation sets it going, and the cues of the dunk run beside the second clip to change
 * quake, rain and sound. The quake has to be started on its own with startEarthQuakeSound, before
 * the cues want to change its force. The map is taken with carry when the pitch begins and given
 * back with release when the hero lands.
 */
using static Qvx.Game.ModelFlashAnimationEnum;
using static Qvx.Game.ModelSoundEnum;

namespace Qvx.Game;

/// <summary>
/// On the rim sits the press, alone at a table of its own, and dunks what it has stolen into the wax. Then the boat apologises, and throws the players
/// at the mountain.
/// </summary>
public class LogicMapVolcan_Entry_TopVolcanBoss : ActorComponent
{
    const uint PINK = 0xFF2071;
    const int FADE = 120, THROWS = 359, PROMO_MS = 2500, PROMO_FADE = 60, PROMO_MUSIC = 100, INTENSE_ENDS = 180;
    const float HAND_X = -31, HAND_Y = -120, ARC = 100;

    /// <summary>
    /// One table for all instances; the scene it acts on is handed over by watch in playDunk. The
    /// rain is seen from 225 on, but heard only from 450.
    /// </summary>
    static readonly Cues<LogicMapVolcan_Entry_TopVolcanBoss> DUNK = new(MAP_VOLCAN_ENTRY, "anim_bossDunk")
    {
        { 185, SFX_YUB_ISLAND_ENTRY_DUNK },
        { 225, scene => scene.onDunk() },
        { 226, scene => scene.checkIfPromoBuild() },
        { 450, scene => scene.onCalmDown() },
    };

    readonly LogicMapVolcan_Entry map;
    readonly LogicGotoFrame logicFrame, logicFrameAnimDunk;
    readonly LogicCamFollowMovieClip logicCam;
    /// <summary>
    /// Null until startEarthQuakeSound has run; quake does nothing as long as it is.
    /// </summary>
    EffectShakeConstant? effcetShakeConstant;
    JukeboxSfxComponent? sfxEarthquakeLoop;

    Boat boat => map.boat;
    Hero hero => map.actorMapLogic.heroCursor;

    public LogicMapVolcan_Entry_TopVolcanBoss(LogicMapVolcan_Entry map, MovieClip i_Anim)
    {
        this.map = map;
        logicFrame = map.actor!.addComponent(new LogicGotoFrame(1, i_Anim) { invisibleOnLastFrame = true });
        logicFrameAnimDunk = map.actor.addComponent(new LogicGotoFrame(1, map.get("anim_bossDunk")) { invisibleOnLastFrame = true });
        // One camera follower serves both clips: play points it at whichever clip is running, and
        // followHero turns it off.
        logicCam = map.actor.addComponent(new LogicCamFollowMovieClip(i_Anim) { enabled = false });
    }

    public override void refresh()
    {
        base.refresh();
        // Both clips stay out of sight until play starts them, and vanish again on their last
        // frame.
        logicFrame.hideAtStart();
        logicFrameAnimDunk.hideAtStart();
    }

    public void startEarthQuakeSound()
    {
        sfxEarthquakeLoop = JukeBox.playSoundLoop(SFX_YUB_EARTHQUAKE_LOOP, true);
        effcetShakeConstant = EffectShakeConstant.addToActorConstant(CameraFlash.mainCamera.actorForTransform, 10, 0);
        map.shakeCam(50);
    }

    void quake(float force)
    {
        if (effcetShakeConstant != null) effcetShakeConstant.shakeForceX = effcetShakeConstant.shakeForceY = force;
    }

    public void StartAnimation()
    {
        map.camera.follow.offsetY = 0;
        play(logicFrame, playDunk);
    }

    void play(LogicGotoFrame scene, Action onEnd)
    {
        scene.playFromStart();
        // This is what links the chain: the clip's end calls the next step, playDunk after the
        // first clip and EndBoss after the second.
        scene.callbackOnReach = new Callback(onEnd);
        map.follow(logicCam, scene.visualMc!);
    }

    void playDunk()
    {
        play(logicFrameAnimDunk, EndBoss);
        DUNK.watch(map.clip, map.actor!, this);
        // Only the rumble fades here. The camera goes on shaking, with 15 at the dunk and 5 after
        // it, until throwPlayer sets it to 0.
        sfxEarthquakeLoop?.fadeToDestroy(FADE);
        map.logicMusicAmbiance.startIntense();
        map.shakeCam(50);
        map.logicCamBreath.setForIntenseMoment();
        JukeBox.playSound(SFX_YUB_ISLAND_VOLCAN_CUTSCENE);
    }

    /// <summary>What splashes up there comes down here.</summary>
    void onDunk()
    {
        quake(15);
        map.logicRain.enabled = true;
    }

    void onCalmDown()
    {
        quake(5);
        map.logicRainFade.startRain();
    }

    void EndBoss()
    {
        // Held until onEndArc calls release with the same owner, so a path that skips the landing
        // has to release it too.
        map.carry(this);
        var view = boat.boatRenderer.animView;
        view.setAnim(FX_BOAT_PITCH_PLAYER);
        view.play();
        view.addEndCallback(new Callback(AfterPitchPlayer));
        // Same frame or greater, so that the hero is still thrown if the animation jumps over 359.
        // The end callback only puts the boat back to idle.
        view.addCallbackOnFrameSameFrameOrGreater(new Callback(throwPlayer), THROWS);
        // The boat's own rotation is switched off before the view is levelled, or it could tilt
        // the view again during the pitch.
        boat.boatRotation.enabled = false;
        view.rotation = 0;
    }

    void AfterPitchPlayer() => boat.boatRenderer.idle();

    void throwPlayer()
    {
        quake(0);
        map.logicMusicAmbiance.logicMusicIntense.fadeTo(0, INTENSE_ENDS);
        map.showHero(true);
        // The hero has to be in the boat's hand before the flight is made, as the arc starts from
        // his position. With the boat at 1000, 100 he starts at 969, -20.
        hero.setPos(boat.px + HAND_X, boat.py + HAND_Y);
        hero.refresh();
        var shore = map.mountain(0);
        var flight = hero.addComponent(LogicArcMove.create(hero.px, hero.py, shore.x, shore.y, ARC));
        flight.callbackOnEnd = new Callback(onEndArc);
        followHero();
    }

    /// <summary>From now on without spots and without a floor.</summary>
    void followHero()
    {
        var camera = map.camera;
        camera.enabled = camera.follow.enabled = true;
        camera.followHero();
        (camera.follow.offsetY, camera.follow.maxY) = (0, 99_999);
        camera.zoomAt(1.1f);
        // So small an ease makes the zoom creep to 1.1 during the flight instead of jumping there.
        camera.zoomEase.ease = 0.001f;
        // The clip's camera follower must be off, or it would pull against the one that now
        // follows the hero.
        logicCam.enabled = false;
    }

    void onEndArc()
    {
        map.release(this);
        // The arc ends where this node was when he was thrown; placing him on it makes the map's
        // navigation know where he stands.
        map.logicNavigateInMap.quickPlaceHeroOnNode(map.mountain(0));
        hero.refresh();
        LogicMap.goOnBefore(ModelStoryCheckpointEnum.VOLCAN_ENTRY_BARRACUDA);
    }

    /// <summary>Whoever leaves in the middle does not hear the quake for ever.</summary>
    public override void destroy()
    {
        if (destroyed) return;
        base.destroy();
        sfxEarthquakeLoop?.destroyAndRemoveFromActor();
    }

    // at events it ends in a song

    static bool isPromoBuild() => VersionInfo.isPromoVersionType() && MetaGameProgress.instance.modelTypeOfGame.isStoryMode();

    void checkIfPromoBuild()
    {
        // Only a promo build in story mode takes this way out. The timer hangs on the map's actor,
        // and the scene goes on underneath until it is up.
        if (isPromoBuild()) CallbackTimerEffect.addWaitCallFctToActor(map.actor!, OnPromoTimer, PROMO_MS, false);
    }

    void OnPromoTimer()
    {
        // The scene is changed only when the colour has fully come in, and switchToPromoBoss
        // flashes the same colour, so that the cut is hidden between the two.
        EffectFlashColorFadeIn.create(PINK, PROMO_FADE, new Callback(switchToPromoBoss));
        map.logicMusicAmbiance.logicMusicIntense.fadeTo(0, PROMO_MUSIC);
    }

    static void switchToPromoBoss()
    {
        EffectFlashColor.create(PINK, PROMO_FADE);
        UI_Map.current?.destroy();
        NormalLevelScene.startFromModelSong(ModelSoundTrackEnum.FIRST_BLOOM);
    }
}
