/*
 * Runs two scripted scenes on the rim of the volcano, each a cue list over one clip of the map. In
 * the first, checkArrival hides the hero and plays the lift's climb, update ties the lava to the
 * clip meanwhile, and endAnim puts the hero on the first node of nodePart2. The second belongs to
 * the boss level's node: entering it calls EnterBossLevel, which plays the bow, and a cue near the
 * end hands over to the level. A camera shake lives between two of those cues and must also end
 * when the scene is destroyed.
 */
using static Qvx.Game.ModelFlashAnimationEnum;
using static Qvx.Game.ModelSoundEnum;
using static Qvx.Game.ModelStoryCheckpointEnum;

namespace Qvx.Game;

/// <summary>The lift meets the ceiling, apologises, and lands on the ladle's toe. The wax comes up with it.</summary>
public class LogicMapVolcan_Part2_ElevatorTopVolcan : ActorComponent
{
    const int PAIRS = 20;
    const float BESIDE = 150, SPLASH = 1.5f;

    static readonly Cues<LogicMapVolcan_Part2_ElevatorTopVolcan> CLIMB = new(MAP_VOLCAN_PART2, "anim_ElevatorTopVolcan")
    {
        { 625, SFX_YUB_VOLCANO_ZOLEM_ELEVATOR_HIT_CEILING },
        { 714, scene => scene.map.shakeCam(50) },
        { 822, SFX_YUB_GENERIC_ZOLEM_FLIP_2 },
        { 883, SFX_YUB_VOLCANO_ZOLEM_LAND_ON_ELEVATOR },
        { 899, SFX_YUB_VOLCANO_ZOLEM_ELEVATOR_FALL_LAVA },
        { 917, scene => scene.bumpWater() },
        { [925, 930, 940], scene => scene.map.shakeCam(50) },
    };

    readonly LogicMapVolcan_Part2 map;
    readonly MapClip climb;
    /// <summary>
    /// A child of the climb clip, so its place counts from the clip's own and the two are added
    /// wherever it is used.
    /// </summary>
    readonly DisplayObject lavaFollow;
    bool goingUp;

    public LogicMapVolcan_Part2_ElevatorTopVolcan(LogicMapVolcan_Part2 map)
    {
        (this.map, climb) = (map, new(map, CLIMB, this));
        lavaFollow = climb.clip.getChildByName("lavaFollow")!;
    }

    static bool isFromLift =>
        (LogicMapVolcan_Part2.isLastEntered(FAKE_SONG_VOLCAN_ELEVATOR_OUT) || LogicMapVolcan_Part2.isLastEntered(FAKE_SONG_VOLCAN_ELEVATOR))
        && LogicMapVolcan_Part2.levelOf(VOLCAN_PART2_1).isCompleted();

    public void checkArrival()
    {
        // The goingUp test keeps a second call from starting the climb again while it plays.
        if (!isFromLift || goingUp || LogicMap.hasSeenArrivalAfter(FAKE_SONG_VOLCAN_ELEVATOR_OUT)) return;
        goingUp = true;
        map.showHero(false);
        map.eatTrail.show(false);
        climb.play(endAnim);
    }

    /// <summary>Where the climb has left it.</summary>
    public void liftLava()
    {
        // The clip is put at its end and its frame constructed before lavaFollow is read;
        // otherwise the lava could take its height from an earlier frame.
        climb.finish(false);
        climb.clip.ConstructFrame();
        followLava();
    }

    void followLava() => map.fxWater.py = climb.clip.y + lavaFollow.y;

    public override void update()
    {
        base.update();
        // Only the running climb moves the lava here. Once endAnim clears goingUp, the water keeps
        // the last height it was given.
        if (goingUp) followLava();
    }

    void bumpWater()
    {
        var x = climb.clip.x + lavaFollow.x;
        map.splash(x, 2, PAIRS, SPLASH);
        // One splash rises at the lift, then one 150 to the left after a wait of 10 and one 150 to
        // the right after 12.
        foreach (var (side, wait) in new[] { (-BESIDE, 10), (BESIDE, 12) })
            CallbackWaitEffect.addWaitCallFctToActor(map.actor!, () => map.splash(x + side, 0, PAIRS, SPLASH), wait);
    }

    void endAnim()
    {
        // Cleared first, so that update no longer reads the clip once it has been given back.
        goingUp = false;
        climb.finish(false);
        climb.giveBack();
        map.eatTrail.show(true);
        map.showHero();
        map.placeHeroAndCamOnNode(map.nodePart2.getFirst());
    }
}

/// <summary>On top the ladle takes a bow, slips, and means it. The triangle is in the level first.</summary>
public class LogicMapVolcan_Part2_TopVolcan : ActorComponent
{
    static readonly Cues<LogicMapVolcan_Part2_TopVolcan> BOW = new(MAP_VOLCAN_PART2, "anim_Volcan_Top_Plant")
    {
        { 17, SFX_YUB_MAP_TRIANGLE_CREATE_NODE },
        { 48, SFX_YUB_GENERIC_ZOLEM_FLIP_2 },
        { 103, SFX_YUB_VOLCANO_ZOLEM_PLANT_SHOW_UP_TOP },
        { 105, scene => scene.setShake(true) },
        { 165, scene => scene.setShake(false) },
        { 281, SFX_YUB_GENERIC_ZOLEM_FLIP_2 },
        { 309, SFX_YUB_MAP_TUTO_TRIANGLE_ENTER_NODE },
        { 378, SFX_YUB_VOLCANO_ZOLEM_PLANT_JUMP_IN_LEVEL },
        { ^31, scene => scene.bossEnterLevel.afterAnim() },
    };

    readonly LogicMapVolcan_Part2 map;
    readonly MapClip bow;
    readonly LogicEnterSong bossEnterLevel;
    EffectShakeConstant? effectShakeConstant;

    public LogicMapVolcan_Part2_TopVolcan(LogicMapVolcan_Part2 map)
    {
        (this.map, bow) = (map, new(map, BOW, this));
        bossEnterLevel = map.injectSongInNode(map.nodePart3.getLast()!, VOLCAN_PART2_2, false, new Callback(EnterBossLevel));
        // this scene is a part of the way in, and comes each time
        map.at(bossEnterLevel.node, reached: () => LogicMap.goOnBefore(VOLCAN_PART2_2));
    }

    /// <summary>Whoever was in there has seen it.</summary>
    public override void refresh()
    {
        base.refresh();
        // The bow waits on the map only while the level is neither completed nor left before.
        bow.wait(LogicMapVolcan_Part2.levelOf(VOLCAN_PART2_2) is var level && !level.isCompleted() && !level.wasLeft());
    }

    void EnterBossLevel()
    {
        map.fadeLavaLoop();
        // Nothing is left to do at the end, because the cue at ^31, counted from the end, has
        // already called afterAnim.
        bow.play(() => { });
    }

    void setShake(bool b)
    {
        // The old shake goes before a new one comes, so two never add up, and switching off twice
        // does no harm.
        effectShakeConstant?.destroyAndRemoveFromActor();
        effectShakeConstant = b ? EffectShakeConstant.addToActorConstant(CameraFlash.mainCamera.actorForTransform, 15, 0) : null;
    }

    public override void destroy()
    {
        if (destroyed) return;
        base.destroy();
        // The shake sits on the camera's actor, not on this one. Leaving between cues 105 and 165
        // would otherwise let it go on.
        setShake(false);
    }
}
