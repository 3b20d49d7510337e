/*
 * Writes levels with the verbs of LevelSheet, plays the spawns that come out and checks that they
 * hit on the beats asked for. A test builds a sheet from a score at 120 beats per minute, calls a
 * verb, hands the written spawns to play and then shows the song in time order. Places in the
 * level are counted from the corner of the screen and heroes from its middle, so 640 and 360 are
 * taken off between the two.
 */
using Qvx.Assets;
using static Qvx.Game.ModelSideEnum;

namespace Qvx.Tests.Hazards;

/// <summary>What is written in a level hits where and when it is said to.</summary>
public class VerbTests : DrawnStage
{
    /// <summary>
    /// Milliseconds: 60,000 divided by the 120 beats per minute of the scores below.
    /// </summary>
    const float BEAT = 500;

    static readonly Dictionary<string, Action<LevelSheet>> VERBS = new()
    {
        ["pillar"] = level => level.Pillar(8, 640, 200),
        ["surge"] = level => level.Surge(8, 640, 360, DOWN),
        ["mirrored surge"] = level => level.MirrorX(() => level.Surge(8, 640, 360, LEFT)),
        ["ring"] = level => level.Ring(8, 640, 360, 2),
        ["island"] = level => level.Island(8, 640, 360),
        ["cross"] = level => level.Cross(8, 640, 360, 45),
        ["hand"] = level => level.Hand(8, 640, 360, 90, 0),
        ["wheel"] = level => level.Wheel(8, 640, 360, 4, 150, 50, 0),
        ["guns"] = level =>
        {
            // Guns are set up four beats ahead under a name, and Fire finds them by that name, so
            // the two names have to match.
            level.Guns(4, "guns", 340, 360);
            level.Fire(8, "guns", RIGHT, hold: 2);
        },
        ["spikes"] = level => level.Spikes(8, DOWN, 640, 50),
        ["mirrored spikes"] = level => level.MirrorX(() => level.MirrorY(() => level.Spikes(8, LEFT, 200))),
    };

    [Theory]
    [InlineData("pillar", 640, 600)]
    [InlineData("surge", 940, 600)]
    [InlineData("mirrored surge", 900, 330)]
    [InlineData("ring", 640, 200)]
    [InlineData("island", 100, 100)]
    [InlineData("cross", 840, 560)]
    [InlineData("hand", 640, 100)]
    [InlineData("wheel", 790, 360)]
    [InlineData("guns", 460, 360)]
    [InlineData("spikes", 640, 400)]
    [InlineData("mirrored spikes", 600, 520)]
    public void A_strike_comes_on_its_beat(string verb, float x, float y)
    {
        var level = new LevelSheet(new Score { Name = "TEST", Bpm = 120, Sections = [new Section("all", SectionKind.Verse, 0, 8, 0.5f)] });
        VERBS[verb](level);
        play([.. level.Write().allSpawnsInOrder!]);
        var someone = hero(x - 640, y - 360);
        // Beat 8 is at 4000 ms. Nothing may hit up to 3900, and the hit has to come by 4400; the
        // second run goes on 17 ms later, about one frame.
        showAll(0, 8 * BEAT - 100);
        Assert.False(someone.isHit());
        showAll(8 * BEAT - 83, 8 * BEAT + 400);
        Assert.True(someone.isHit());
    }

    [Fact]
    public void A_capsule_lands_on_every_second_beat()
    {
        var level = new LevelSheet(new Score { Name = "TEST", Bpm = 120, Sections = [new Section("all", SectionKind.Verse, 0, 8, 0.5f)] });
        level.Pill(4, 13, 0, 360, 0);
        play([.. level.Write().allSpawnsInOrder!]);
        var landings = new List<float>();
        var last = -640f;
        for (var position = 0f; position < 14 * BEAT; position += 1000 / 60f)
        {
            show(position);
            // A capsule lands when its px differs from the last one noted, so a frame without a
            // capsule, or with one that has not moved, adds nothing.
            if (scene.enemyManager.getFirst(typeof(Pills)) is not { } pill || pill.px == last) continue;
            last = pill.px;
            landings.Add(position / BEAT);
        }
        Assert.Equal([4, 6, 8, 10, 12], landings.Select(beat => MathF.Round(beat)));
        // A landing may be off by 0.15 of a beat, which is 75 ms.
        Assert.All(landings, beat => Assert.InRange(beat - MathF.Round(beat), -0.15f, 0.15f));
    }

    [Fact]
    public void A_saw_slides_in_time_until_it_is_told_to_fade()
    {
        var level = new LevelSheet(new Score { Name = "TEST", Bpm = 120, Sections = [new Section("all", SectionKind.Verse, 0, 8, 0.5f)] });
        level.Saw(4, 12, 640, 360, degrees: 0, reach: 200, beats: 4);
        play([.. level.Write().allSpawnsInOrder!]);
        TestHero left = hero(-200, 0), right = hero(200, 0);
        var hits = "";
        for (var beat = 4; beat < 16; beat++)
        {
            showAll(beat * BEAT, beat * BEAT + BEAT - 17);
            // One letter is noted at the end of each beat from 4 to 15, twelve in all. A swing of
            // 4 beats gives two to the right and two to the left, and from beat 12 on the dots
            // show that the saw no longer hits.
            hits += left.isHit() ? "l" : right.isHit() ? "r" : ".";
        }
        Assert.Equal("rrllrrll....", hits);
    }
}
