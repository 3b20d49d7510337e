/*
 * Plays the scenes of the wax lake on the volcano map, each as a MapClip whose Cues table calls
 * back into its owner at fixed frames. The raft brings the hero in on arrival and leaves him on
 * the first node. A newly completed VOLCAN_PART2_1 topples the pillar, and its cue at frame 154
 * drops the lift through map.elevatorFall and opens the link. On later visits refresh puts pillar
 * and lift straight into their end state. The soup scene starts with StartFall and ends by calling
 * LavaUp on the map.
 */
using static Qvx.Game.ModelFlashAnimationEnum;
using static Qvx.Game.ModelSoundEnum;
using static Qvx.Game.ModelStoryCheckpointEnum;

namespace Qvx.Game;

/// <summary>Four who doze on a raft. It floats as the wax does, and cracks exactly between them.</summary>
public class LogicMapVolcan_Part2_PlayerOnRock : ActorComponent
{
    const float APART = 50, TILT = -0.5f, FOLLOWS = 0.1f, ABOVE_WAX = 10;

    static readonly Cues<LogicMapVolcan_Part2_PlayerOnRock> RAFT = new(MAP_VOLCAN_PART2, "anim_PlayerJumpOnRock")
    {
        { 30, scene => scene.hidePlayer() },
        { 459, scene => scene.yOverRock = false },
        { 460, SFX_YUB_VOLCANO_GROUND_CRACK },
        { 509, scene => scene.ShowPlayer() },
    };

    readonly LogicMapVolcan_Part2 map;
    readonly MapClip raft;
    readonly MovieClip platformMc, childMc;
    /// <summary>
    /// True from checkArrival until frame 459, one frame before the crack; after that update leaves
    /// the raft as it lies.
    /// </summary>
    bool yOverRock;

    public LogicMapVolcan_Part2_PlayerOnRock(LogicMapVolcan_Part2 map)
    {
        (this.map, raft) = (map, new(map, RAFT, this));
        platformMc = (MovieClip)raft.clip.getChildByName("platformMc")!;
        childMc = (MovieClip)platformMc.getChildByName("childMc")!;
    }

    /// <summary>
    /// The ride is skipped if the level behind it is completed or was the last one entered, or if
    /// the arrival after the fake song has been seen.
    /// </summary>
    static bool isDone =>
        LogicMapVolcan_Part2.levelOf(VOLCAN_PART2_1).isCompleted() || LogicMapVolcan_Part2.isLastEntered(VOLCAN_PART2_1)
        || LogicMap.hasSeenArrivalAfter(FAKE_SONG_VOLCAN_PART_2);

    public void checkArrival()
    {
        if (isDone) return;
        yOverRock = true;
        hidePlayer();
        raft.play();
    }

    /// <summary>
    /// Runs twice in a ride, at once from checkArrival and again at frame 30. The hero waits on
    /// nodeOut until ShowPlayer moves him at frame 509.
    /// </summary>
    void hidePlayer()
    {
        map.showHero(false);
        map.logicNavigateInMap.quickPlaceHeroOnNode(map.nodeOut);
    }

    void ShowPlayer()
    {
        map.showHero();
        map.logicNavigateInMap.quickPlaceHeroOnNode(map.nodePart1.getFirst()!);
    }

    /// <summary>The raft feels each big beat.</summary>
    public void bump() => childMc.gotoAndPlay(1);

    public override void update()
    {
        base.update();
        if (!yOverRock) return;
        var x = raft.clip.x + platformMc.x;
        float here = map.fxWater.getYat(x), behind = map.fxWater.getYat(x - APART);
        // no wax, no waves
        if (here == float.MinValue || behind == float.MinValue) return;
        // Tilts the raft along the wax between x and 50 to its left. With wax at 110 here and 100
        // behind, (100 - 110) * -0.5 gives a rotation of 5.
        childMc.rotation = (behind - here) * TILT;
        // Goes a tenth of the remaining way in each update, so it lags softly behind the waves.
        // With the clip at 300 and wax at 340 the goal is 40 - 10 = 30: from 0 it moves to 3, then
        // to 5.7.
        childMc.y += (MathF.Abs(raft.clip.y - here) - ABOVE_WAX - childMc.y) * FOLLOWS;
    }
}

/// <summary>A triangle knocks over the pillar that holds a lift. Where it stood one can walk.</summary>
public class LogicMapVolcan_Part2_BreakElevatorRock : LogicCompleteNode
{
    const int FLASH = 15;

    static readonly Cues<LogicMapVolcan_Part2_BreakElevatorRock> PILLAR = new(MAP_VOLCAN_PART2, "anim_TriangleUnlockElevator")
    {
        { 108, SFX_YUB_VOLCANO_ZOLEM_ELEVATOR_BREAK },
        { 154, scene => scene.BreakRock() },
    };

    readonly LogicMapVolcan_Part2 map;
    readonly MapClip pillar;
    readonly MetaMapLink linkToActivate;

    static MetaSongProgress level => LogicMapVolcan_Part2.levelOf(VOLCAN_PART2_1);

    public LogicMapVolcan_Part2_BreakElevatorRock(LogicMapVolcan_Part2 map, MetaMapLink linkToActivate) =>
        (this.map, pillar, this.linkToActivate) = (map, new(map, PILLAR, this), linkToActivate);

    public override void refresh()
    {
        base.refresh();
        // A level completed just now does not count yet: the pillar must still stand, so that
        // checkNewlyComplete can knock it over in view.
        linkToActivate.isEnabled = level.isCompletedButNotNew();
        if (!linkToActivate.isEnabled)
        {
            pillar.wait(true);
            return;
        }
        // it has fallen on an earlier visit
        pillar.finish(true);
        map.elevatorFall.hasFallen();
    }

    public override void checkNewlyComplete()
    {
        if (!level.isNewlyCompleted()) return;
        JukeBox.playSound(SFX_YUB_PLAYER_TRANSITION_FINISH);
        pillar.play();
    }

    /// <summary>
    /// refresh left the link off for a new completion, so within this visit it opens here, when the
    /// rock breaks.
    /// </summary>
    void BreakRock()
    {
        EffectFlashColor.create(0xFFFFFF, FLASH);
        map.elevatorFall.Fall();
        linkToActivate.isEnabled = true;
    }
}

/// <summary>It comes down faster than lifts do.</summary>
public class LogicMapVolcan_Part2_ElevatorFall : ActorComponent
{
    /// <summary>From the clip to the lift, and to where its wheel lands.</summary>
    const float LIFT = 296.75f, WHEEL = 650;

    static readonly Cues<LogicMapVolcan_Part2_ElevatorFall> LIFT_FALLS = new(MAP_VOLCAN_PART2, "anim_ElevatorFall")
    {
        { 108, scene => scene.splash1() },
        { 136, scene => scene.map.splash(scene.lift.clip.x + WHEEL, 1, 15, 0.75f) },
    };

    readonly LogicMapVolcan_Part2 map;
    readonly MapClip lift;

    public LogicMapVolcan_Part2_ElevatorFall(LogicMapVolcan_Part2 map)
    {
        (this.map, lift) = (map, new(map, LIFT_FALLS, this));
        lift.wait(true);
    }

    /// <summary>
    /// Fall plays the scene with its splashes, while hasFallen is for a lift that came down on an
    /// earlier visit.
    /// </summary>
    public void Fall() => lift.play();
    public void hasFallen() => lift.finish(true);
    /// <summary>Another scene plays on it.</summary>
    public void hide() => lift.finish(false);

    void splash1()
    {
        map.shakeCam(25);
        JukeBox.playSound(SFX_YUB_VOLCANO_LAVA_SIZZLE_BIG);
        map.splash(lift.clip.x + LIFT, 2, 20, 1);
    }
}

/// <summary>The wax ladle steps on: too heavy. It holds on to the wall, to the air, and falls into its own soup.</summary>
public class LogicMapVolcan_Part2_PlantFallInLava : ActorComponent
{
    const int PAIRS = 20;

    /// <summary>
    /// The camera shakes from frame 59 to 190 and again from 489 to 679. The splash positions are
    /// offsets from the clip's own x, and LavaUp comes last, once both late splashes are over.
    /// </summary>
    static readonly Cues<LogicMapVolcan_Part2_PlantFallInLava> SOUP = new(MAP_VOLCAN_PART2, "anim_PlantFall")
    {
        { 59, scene => scene.startEarthquake() },
        { 146, SFX_YUB_VOLCANO_ZOLEM_MUSIC_PLANT_PANIC },
        { 174, SFX_YUB_VOLCANO_ZOLEM_PLANT_WHOA },
        { 190, scene => scene.setShake(false) },
        { 316, SFX_YUB_VOLCANO_ZOLEM_PLANT_SCREAM },
        { 389, SFX_YUB_VOLCANO_ZOLEM_PLANT_IN_LAVA },
        { 394, scene => scene.bumpWater() },
        { 489, SFX_YUB_VOLCANO_ZOLEM_LAVA_WAIT },
        { 489, scene => scene.setShake(true) },
        { 676, scene => scene.splash(-557.4f, 1) },
        { 679, SFX_YUB_VOLCANO_ZOLEM_PLANT_PUSH_PLATFORM },
        { 679, scene => scene.setShake(false) },
        { 793, scene => scene.splash(-430, 1) },
        { 799, scene => scene.map.LavaUp() },
    };

    readonly LogicMapVolcan_Part2 map;
    readonly MapClip soup;
    EffectShakeConstant? effectShakeCam;

    public LogicMapVolcan_Part2_PlantFallInLava(LogicMapVolcan_Part2 map) => (this.map, soup) = (map, new(map, SOUP, this));

    public void StartFall()
    {
        JukeBox.playSound(SFX_YUB_VOLCANO_ZOLEM_LAND_ON_ELEVATOR);
        // there is no way back from here
        soup.play(() => { });
    }

    void setShake(bool b)
    {
        // The old shake goes first, so two never add up and the field holds the one that runs.
        // Switching off twice does no harm.
        effectShakeCam?.destroyAndRemoveFromActor();
        effectShakeCam = b ? EffectShakeConstant.addToActorConstant(CameraFlash.mainCamera.actorForTransform, 30, 0) : null;
    }

    void startEarthquake()
    {
        setShake(true);
        JukeBox.playSound(SFX_YUB_VOLCANO_ZOLEM_EARTHQUAKE);
        EffectFlashColor.create2(0xFFFFFF, 30, 0.75f);
        map.logicMusicSelect.stopMusic();
    }

    void bumpWater()
    {
        EffectFlashColor.create2(0xFF2071, 60, 0.75f);
        JukeBox.playSound(SFX_YUB_VOLCANO_PANICS);
        splash(-149.4f, 2);
    }

    void splash(float x, float wave) => map.splash(soup.clip.x + x, wave, PAIRS);

    public override void destroy()
    {
        if (destroyed) return;
        base.destroy();
        // The shake sits on the main camera's actor and not on this one, so it would go on after
        // the scene is gone.
        setShake(false);
    }
}
