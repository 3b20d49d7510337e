/*
 * Plays the end of the map once its last level is won. The break clip runs first; from its cue at
 * frame 480 update lets the rock inside it drift left on the first lake. When the rock is far
 * enough out, the drop clip takes over, and its end leaves for the next map.
 */
using static Qvx.Game.ModelFlashAnimationEnum;
using static Qvx.Game.ModelSoundEnum;
using static Qvx.Game.ModelStoryCheckpointEnum;

namespace Qvx.Game;

/// <summary>The floor breaks off under the last level and swims away with everybody. A mushroom jumps after them, and misses.</summary>
public class LogicMapVolcan_Part1_BreakRock : LogicCompleteNode
{
    const float FASTEST = 200, GONE = -650;

    static readonly Cues<LogicMapVolcan_Part1_BreakRock> BREAK = new(MAP_VOLCAN_PART1, "anim_EndLevel_BreakRock")
    {
        { 92, SFX_YUB_VOLCANO_ZOLEM_LVL2_BREAK },
        { 144, scene => scene.map.shakeCam(30) },
        { 480, scene => scene.EndBreakRock() },
    };

    static readonly Cues<LogicMapVolcan_Part1_BreakRock> DROP = new(MAP_VOLCAN_PART1, "anim_Champi_Drop")
    {
        { 80, SFX_YUB_VOLCANO_CORRUPTING_BLOOP },
    };

    readonly LogicMapVolcan_Part1 map;
    readonly MapClip breaks, drops;
    readonly TweenNumberComponent drift;
    bool isSwimming;

    MovieClip? PlayerOnRock => breaks.clip.getChildByName("playerOnRock") as MovieClip;

    public LogicMapVolcan_Part1_BreakRock(LogicMapVolcan_Part1 map)
    {
        this.map = map;
        (breaks, drops) = (new MapClip(map, BREAK, this), new MapClip(map, DROP, this));
        // Disabled until the rock swims, so that the drift only begins to work towards its top
        // speed then.
        drift = map.actor!.addComponent(new TweenNumberComponent { gotoValue = FASTEST, ease = 1, enabled = false });
    }

    /// <summary>On later visits the floor is whole again.</summary>
    public override void refresh()
    {
        base.refresh();
        breaks.wait(true);
        drops.wait(true);
    }

    public override void checkNewlyComplete()
    {
        // also for whoever wins it once more: there is no other way on
        if (LogicMapVolcan_Part1.levelOf(VOLCAN_PART1_2) is var level && !(level.isCompleted() && level.isLastEntered())) return;
        JukeBox.playSound(SFX_YUB_PLAYER_TRANSITION_FINISH);
        map.nodePart5.getAt(3)!.show(false);
        map.showHero(false);
        map.logicCamBreath.stopBreath();
        map.lookDeeper();
        map.logicMusic.currentMusic?.fadeVolumeForCutscene();
        breaks.play(EndBreakRock);
    }

    /// <summary>
    /// Called by the cue at frame 480 and passed to play as well; each call sets the same two
    /// flags.
    /// </summary>
    void EndBreakRock() => isSwimming = drift.enabled = true;

    public override void update()
    {
        base.update();
        if (!isSwimming || PlayerOnRock is not { } rock) return;
        var surface = map.fxWater01.getYat(breaks.clip.x + rock.x);
        // getYat gives float.MinValue where the lake has no surface; the rock then keeps its
        // height.
        if (surface != float.MinValue)
        {
            var gap = surface - breaks.clip.y - rock.y;
            // The rock follows the wax by one unit an update and rests within one unit of it, so
            // it does not tremble. With a gap of 10 it moves by 1.
            if (MathF.Abs(gap) > 1) rock.y += MathF.Sign(gap);
        }
        rock.x -= drift.value * GameSpeed.getDeltaTime() / 1000;
        if (rock.x > GONE) return;
        // Cleared before the clips change over, so the drop starts only once.
        isSwimming = false;
        // the other clip has all that is seen of it from now on
        breaks.finish(false);
        drops.play(FadeIn);
    }

    void FadeIn()
    {
        map.logicMusic.currentMusic?.fadeVolumeBackToNormal();
        map.leaveFor(ModelMapEnum.MAP_VOLCAN_PART2, FAKE_SONG_VOLCAN_PART_2);
    }
}
