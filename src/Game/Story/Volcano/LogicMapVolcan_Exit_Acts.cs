/*
 * Directs the two acts of the way out. In the first, the clip on the summit keeps time with its
 * song, and its only cue starts the fall and the burst. In the second, a table of cues on the
 * falling clip switches rain, stars, wakes, music, camera and shaking, while update keeps sea,
 * plants, boat and riders in step with that clip. Several cues rely on earlier ones, so their
 * order has to be kept. When the fall is over there is a wait under thunder, and then the map is
 * left for the next one.
 */
using static Qvx.Game.ModelFlashAnimationEnum;
using static Qvx.Game.ModelSoundEnum;

namespace Qvx.Game;

/// <summary>The corner rings, on the beats of its song, and the mountain gets the hiccups. It plays on every visit.</summary>
public class LogicMapVolcan_Exit_TopVolcan : LogicCompleteNode
{
    const int WAIT = 15, NEAR_END = 1600;

    /// <summary>
    /// The clip is moved by the song, so it can jump over 1685. OrPast lets the cue count even
    /// then; without it the second act might never begin.
    /// </summary>
    static readonly Cues<LogicMapVolcan_Exit_TopVolcan> HICCUP = new(MAP_VOLCAN_EXIT, "anim_Volcan_Top_End")
    {
        // pictures may be left out
        { 1685, scene => scene.playerJump(), Cue.OrPast },
    };

    readonly LogicMapVolcan_Exit map;
    public readonly MovieClip clip;

    LogicMap_HappyMusic happy => map.logicMusic.happy;

    public LogicMapVolcan_Exit_TopVolcan(LogicMapVolcan_Exit map)
    {
        (this.map, clip) = (map, map.get(HICCUP.path));
        // Held on its first picture until the song has started and the short wait is over.
        clip.gotoAndStop(1);
        map.lookWith(map.add(new LogicCamFollowMovieClip((MovieClip)clip.getChildByName("camFollowMc")!)));
    }

    /// <summary>
    /// The wait is counted from the callback of the song, not from the call, so a song that is late
    /// takes the clip with it.
    /// </summary>
    public override void checkNewlyComplete() =>
        happy.play(() => CallbackWaitEffect.addWaitCallFctToActorRelatedToGameSpeed(map.actor!, startAnim, WAIT, true));

    void startAnim()
    {
        happy.follow(clip);
        HICCUP.watch(map.clip, map.actor!, this);
        // Jumps to 1600, which leaves 85 frames before the cue at 1685.
        if (LogicMapVolcan_Exit.DEBUG_FAST) happy.music.pushMusicByFrame(NEAR_END);
    }

    void playerJump()
    {
        // The shaking and debris of the burst go on into the fall and are ended there by the cue
        // at 1260.
        map.playerFall.PlayerFall();
        map.onVolcanoBurst();
    }
}

/// <summary>Through blue rain into the boat. A star falls, the sea turns to water, and far off there is a tower.</summary>
public class LogicMapVolcan_Exit_PlayerFall : ActorComponent
{
    const int SWIMS = 120, STORM = 360, FADE = 180;

    /// <summary>
    /// Mind the pairs when moving a cue: rain goes on at 180 and off at 1260, the friend's wake
    /// lasts from 1115 to 1625, the boat's from 1680 to 1811. The guitar at 1865 also makes
    /// logicCamBreath, which the cues at 1950, 2100 and 2300 use, so it must stay before them. A
    /// list of frames, as in 260 and 360, runs the same action at each.
    /// </summary>
    static readonly Cues<LogicMapVolcan_Exit_PlayerFall> FALL = new(MAP_VOLCAN_EXIT, "playerFallFromVolcan")
    {
        { 180, scene => scene.map.logicRain.enabled = true },
        { [260, 360], scene => scene.throwMeteorNoTransitionToBlue() },
        { 440, scene => scene.map.putMinOnRain() },
        { 500, scene => scene.BoatCatchPlayer() },
        { 580, scene => scene.throwMeteor() },
        { 1115, scene => scene.startFriend() },
        { 1260, scene => scene.stopShakingAndRaining() },
        { 1600, scene => scene.map.logicMusic.fadeOutHappy() },
        { 1625, scene => stop(ref scene.logicFriendParticle) },
        { 1680, scene => scene.logicBoat = scene.push(scene.boatMc) },
        { 1811, scene => stop(ref scene.logicBoat) },
        { 1865, scene => scene.startGuitar() },
        { 1950, scene => scene.logicCamBreath.setForIndustryCloseToMe() },
        { 2016, SFX_YUB_GENERIC_ZOLEM_TOWER_FAST },
        { 2060, scene => scene.setShake(5) },
        { 2100, scene => scene.startStorm() },
        { 2150, scene => scene.setShake(10) },
        { 2200, scene => scene.setShake(5) },
        { 2250, scene => scene.setShake(2) },
        { 2275, scene => scene.setShake(1) },
        { 2300, scene => scene.logicCamBreath.setForNormal() },
        { 2325, scene => scene.setShake(0) },
    };

    readonly LogicMapVolcan_Exit map;
    readonly MapClip fall;
    readonly MovieClip boatMc, ridersMc, friendMc;
    readonly DisplayObject waterTransition;
    readonly LogicGotoFrame[] plants;
    LogicMapCavernCamBreath logicCamBreath = null!;
    EffectShakeConstant? effectShake;
    BoatPushedWaterWithMovieClip? logicBoat, logicFriendParticle;

    public LogicMapVolcan_Exit_PlayerFall(LogicMapVolcan_Exit map)
    {
        (this.map, fall) = (map, new(map, FALL, this));
        // The field names are also the names of the children in the clip. Renaming a field alone
        // makes the search fail.
        boatMc = find(fall.clip, nameof(boatMc));
        ridersMc = find(boatMc, nameof(ridersMc));
        friendMc = find(fall.clip, nameof(friendMc));
        waterTransition = find(fall.clip, nameof(waterTransition));
        plants = Array.ConvertAll(["plantChange1", "plantChange2", "plantChange3"], name => map.add(new LogicGotoFrame(1, map.get(name))));
    }

    /// <summary>
    /// A missing child is not reported here; it comes back as null and fails where it is first
    /// used.
    /// </summary>
    static MovieClip find(MovieClip parent, string name) => (MovieClip)parent.getChildByName(name)!;

    public void PlayerFall() => fall.play(onAnimEnd);

    public override void update()
    {
        base.update();
        // The marker's x counts from the clip, so the clip's own x is added: a clip at 1000 with
        // the marker at 250 puts the edge at 1250.
        var edge = fall.clip.x + waterTransition.x;
        map.fxWater.xTransition = edge;
        // also what nobody has looked at
        if (map.fxWater.activated && edge > map.fxWater.getXMax()) map.fxWater.Finished();
        foreach (var plant in plants)
            if (plant.visualMc!.x <= edge)
                plant.setFrameToLast();
        // the boat goes where the scene sails, and who sits in it rocks with it
        var boat = map.boat;
        // The riders sit in boatMc, and that in the falling clip, so both heights are taken off
        // the boat's. Seen at 66, with the clip at 20 and boatMc at 10, the riders get 36.
        boat.px = fall.clip.x + boatMc.x;
        (ridersMc.y, ridersMc.rotation) = (map.boatY - fall.clip.y - boatMc.y, boat.boatRenderer.animView.rotation);
    }

    // falling

    static float camera => CameraFlash.mainCamera.px;

    void throwMeteorNoTransitionToBlue()
    {
        var meteor = map.logicMeteor.createMeteor();
        // This star falls before the sea is activated and must not start the change. It is placed
        // up to 100 to the left of the camera's middle.
        meteor.canTransitiontoBlue = false;
        meteor.px = camera - 100 + 100 * MathFlash.random();
    }

    void BoatCatchPlayer()
    {
        map.BoatCatchPlayer();
        map.fxWater.activated = true;
        map.fxWater.fakeWaveMedium(map.boat.px, 2);
    }

    void throwMeteor()
    {
        // Made directly and not through logicMeteor, with an angle of its own, right at the
        // camera. Its impact sets off the panic on the boat.
        var meteor = new FxVolcanoBlueMeteor(map.fxWater, 60) { px = camera, callOnImpact = new Callback(map.animPanic) };
        meteor.setScale(1.25f);
    }

    // swimming

    BoatPushedWaterWithMovieClip push(MovieClip swimmer) =>
        map.add(new BoatPushedWaterWithMovieClip(swimmer, map.fxWater) { autoPlaySound = false, autoParticle = false });

    /// <summary>
    /// Takes the field by reference so that it can empty it, and does nothing when there is no
    /// wake.
    /// </summary>
    static void stop(ref BoatPushedWaterWithMovieClip? wake)
    {
        wake?.destroyAndRemoveFromActor();
        wake = null;
    }

    void startFriend()
    {
        find(friendMc, "friendAnimMc").gotoAndPlay(SWIMS);
        logicFriendParticle = push(friendMc);
    }

    void stopShakingAndRaining()
    {
        map.logicRain.enabled = false;
        map.stopShaking();
    }

    // evening

    void startGuitar()
    {
        map.logicMusic.fadeInLastBoss();
        // Until this has run logicCamBreath is null, and the cues that follow do not check for it.
        logicCamBreath = map.add(new LogicMapCavernCamBreath());
    }

    void startStorm()
    {
        logicCamBreath.setForLastBoss2Intro();
        logicCamBreath.fastToNormal();
        setShake(7);
    }

    void setShake(float force)
    {
        // Zero removes the effect, and any other force makes it when needed and sets both
        // directions. It is separate from the shaking of the burst, which the map holds itself.
        if (force == 0)
        {
            effectShake?.destroyAndRemoveFromActor();
            effectShake = null;
            return;
        }
        effectShake ??= EffectShakeConstant.addToActorConstant(CameraFlash.mainCamera.actorForTransform, 0, 0);
        effectShake.shakeForceX = effectShake.shakeForceY = force;
    }

    void onAnimEnd()
    {
        FxThunderLoop.createForVolcano();
        // The wait of 360 hangs on the map's actor; the fade of 180 belongs to the leaving and
        // comes after it.
        CallbackWaitEffect.addWaitCallFctToActorRelatedToGameSpeed(
            map.actor!, () => map.leaveFor(ModelMapEnum.MAP_INDUSTRY_ENTRY, ModelStoryCheckpointEnum.FAKE_SONG_VOLCAN_EXIT_TRIANGLE, FADE), STORM, true);
    }

    public override void destroy()
    {
        if (destroyed) return;
        base.destroy();
        setShake(0);
    }
}
