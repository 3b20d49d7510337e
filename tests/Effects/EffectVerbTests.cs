/*
 * Drives named ways of writing on a LevelSheet through one shared test, which checks that a hero
 * at a given point is hurt around beat 8 and not before. VERBS maps a name to the action that
 * writes on the sheet; the test looks the action up, plays the spawns that the sheet yields and
 * steps through time. A new verb needs an entry in VERBS and a data row with the same name, since
 * the lookup throws on an unknown one.
 */
using Qvx.Assets;
using Qvx.Tests.Hazards;
using static Qvx.Game.ModelFlashAnimationEnum;

namespace Qvx.Tests.Effects;

/// <summary>What is written in a level hits where and when it is said to.</summary>
public class EffectVerbTests : DrawnStage
{
    /// <summary>
    /// Milliseconds in a beat at the 120 BPM of the test's score: 60000 / 120 = 500. The two must
    /// change together, or the strike leaves the tested time.
    /// </summary>
    const float BEAT = 500;

    /// <summary>
    /// The line begins on beat 7 because it grows by a square a beat: its second 80 px square,
    /// where the hero waits at 730, is the one that comes on beat 8.
    /// </summary>
    static readonly Dictionary<string, Action<LevelSheet>> VERBS = new()
    {
        ["piece"] = level => level.Piece(8, 640, 360, ENEMY_APPEAR_ROUND_SPIKES_1, 100),
        ["body"] = level => level.Body(8, Bodies.Meteor, 640),
        ["line"] = level => level.Line(7, 640, 360, 0, ENEMY_APPEAR_SQUARE_PRE_PARADISE_1_ANIM, size: 80),
        ["mirrored line"] = level => level.MirrorX(() => level.Line(7, 640, 360, 0, ENEMY_APPEAR_SQUARE_PRE_PARADISE_1_ANIM, size: 80)),
        ["curve"] = level => level.Curve(8, 640, 360, 0, ENEMY_APPEAR_ROUND_SPIKES_1, bends: 0),
        ["rod"] = level => level.Rod(8, 640, 360, 90, 5, ENEMY_APPEAR_ROUND_SPIKES_1),
        ["propeller"] = level => level.Propeller(8, 640, 360, 0, 4, ENEMY_APPEAR_ROUND_SPIKES_1),
        ["strand"] = level => level.Strand(8, 640, 360, 0, width: 0),
        ["hexagons"] = level => level.Hexagons(8, 640, 360, 90),
        ["piston"] = level => level.Piston(4, 12, 640, 360, 0, 100, 1, 8),
        ["whale"] = level => level.Whale(8, 640, 360, FX_LUNARWHALE_SHAPE1_ANIM),
        ["girder"] = level => level.Girder(8, 640, 360),
        ["frame"] = level => level.Frame(8),
        ["spike bar"] = level => level.SpikeBar(8, 640, 360, 180),
        ["checkers"] = level => level.Checkers(8, ModelSideEnum.RIGHT, 0, 360, 80),
        ["wedge"] = level => level.Wedge(8, ModelSideEnum.DOWN, 640, 360, 80, isFromEdge: false),
        ["dart"] = level => level.Dart(8, 640, 360, 0, 200, 0),
        ["diamond"] = level => level.Diamond(8, 640, 360, 0, 0, 1, 1, 200),
    };

    [Theory]
    [InlineData("piece", 640, 360)]
    [InlineData("body", 740, 120)]
    [InlineData("body", 510, 600)]
    [InlineData("line", 730, 360)]
    [InlineData("mirrored line", 550, 360)]
    [InlineData("curve", 640, 360)]
    [InlineData("rod", 640, 540)]
    [InlineData("propeller", 460, 360)]
    [InlineData("strand", 640, 360)]
    [InlineData("hexagons", 640, 100)]
    [InlineData("piston", 900, 360)]
    [InlineData("whale", 560, 360)]
    [InlineData("girder", 100, 360)]
    [InlineData("frame", 20, 300)]
    [InlineData("diamond", 640, 360)]
    [InlineData("spike bar", 300, 360)]
    [InlineData("checkers", 40, 400)]
    [InlineData("wedge", 640, 360)]
    [InlineData("dart", 640, 360)]
    public void A_strike_comes_on_its_beat(string verb, float x, float y)
    {
        var level = new LevelSheet(new Score { Name = "TEST", Bpm = 120, Sections = [new Section("all", SectionKind.Verse, 0, 8, 0.5f)] });
        VERBS[verb](level);
        play([.. level.Write().allSpawnsInOrder!]);
        // Level places count from the top left corner and heroes from the middle of the view, so
        // 730 becomes 90.
        var someone = hero(x - 640, y - 360);
        // The strike is due at 8 * 500 = 4000 ms: nothing may hurt up to 3940, and a hit must come
        // between 3957 and 4100.
        showAll(0, 8 * BEAT - 60);
        Assert.False(someone.isHit());
        showAll(8 * BEAT - 43, 8 * BEAT + 100);
        Assert.True(someone.isHit());
    }
}
