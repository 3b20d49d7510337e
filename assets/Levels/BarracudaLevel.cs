using Side = Qvx.Game.ModelSideEnum;
using Spawn = Qvx.Game.ModelSpawnEnum;

namespace Qvx.Assets;

/// <summary>
/// The second boss: a knife that swims. It comes in from the right and bites across, leaps from below, and turns in the waves; its head whirls
/// between rows of bars; at last it drills through the page.
/// </summary>
static class BarracudaLevel
{
    const string FISH = "boss2";
    const float MID_Y = LevelSheet.HEIGHT / 2;

    public static LevelSheet Write(Score score, bool isHard)
    {
        var level = new LevelSheet(score);
        fin(level);
        bites(level, isHard);
        leaps(level, isHard);
        jaws(level);
        head(level);
        drill(level, isHard);
        waves(level);
        shoal(level, isHard);
        rain(level);
        level.Hedge("verse 1", "drop 1", "drop 2", "break 1", "verse 2", "build 1", "drop 3", "drop 4");
        foreach (var name in new[] { "drop 2", "verse 2", "drop 3" }) level.Checkpoint(level.Start(level[name]));
        level.Checkpoint(score.Bars * score.BeatsPerBar);
        return level;
    }

    static void enter(LevelSheet level, float beat) => level.Boss(beat, Spawn.BOSS_BARRACUDA, FISH);

    /// <summary>Whatever it does is told by its mouth, and by a mark along its way.</summary>
    static void act(LevelSheet level, float beat, string word, float warn = 0)
    {
        level.Tell(beat, FISH, word);
        if (warn > 0) level.Mark(beat + warn, Side.RIGHT, MID_Y, 90, warn);
    }

    /// <summary>From an edge, on the beat.</summary>
    static void snap(LevelSheet level, float beat, ModelSide from)
    {
        level.Mark(beat, from, MID_Y, 90, 2);
        level.Tell(beat, FISH, "atk3Beat");
    }

    /// <summary>Small teeth first; then something large looks in.</summary>
    static void fin(LevelSheet level)
    {
        var verse = level["verse 1"];
        foreach (var (i, beat) in level.Hits(verse, "x...............", bars: 4)) level.Square(beat, Side.LEFT, 90 + i * 190 % 560, 6);
        enter(level, level.Start(verse) + 12);
        foreach (var (i, beat) in level.Hits(verse, "x...............", fromBar: 4)) level.Beam(beat, Side.DOWN, new[] { 240, 520, 120, 400 }[i % 4], 240);
    }

    /// <summary>A bite every two bars, and waves of beams that leave one height free.</summary>
    static void bites(LevelSheet level, bool isHard)
    {
        var drop = level["drop 1"];
        for (var bar = 0; bar < drop.Bars; bar += 2) act(level, level.Start(drop) + bar * 4, "atk1", 2);
        act(level, level.Start(drop) + 21, "animFlipReverse");
        act(level, level.Start(drop) + 22.5f, "animFlipNormal");
        foreach (var (i, beat) in level.Hits(drop, isHard ? "........x...x..." : "........x.......", fromBar: 1))
            level.Beam(beat, i % 2 == 0 ? Side.RIGHT : Side.LEFT, new[] { 90, 360, 630, 360 }[i % 4], 700);
    }

    /// <summary>It leaps where the sea is, and falls back.</summary>
    static void leaps(LevelSheet level, bool isHard)
    {
        var drop = level["drop 2"];
        var start = level.Start(drop);
        enter(level, start + 0.5f);
        for (var bar = 1; bar < drop.Bars - 1; bar += isHard ? 2 : 3) act(level, start + bar * 4, "atk2");
        foreach (var (i, beat) in level.Hits(drop, "x...............", fromBar: 1)) level.Flood(beat, Side.RIGHT, i % 2 == 0 ? 70 : 650, 200);
        foreach (var (i, beat) in level.Hits(drop, "........x.......", fromBar: 2)) level.Ball(beat, 20, 120 + i * 170 % 480, 0, 5, 30);
    }

    /// <summary>Jaws at the edges, one side after the other. Their blobs fan out.</summary>
    static void jaws(LevelSheet level)
    {
        var pause = level["break 1"];
        level.Tell(level.Start(pause), FISH, "atk7");
        var verse = level["verse 2"];
        enter(level, level.Start(verse) + 0.5f);
        ModelSide[] sides = [Side.LEFT, Side.UP, Side.RIGHT, Side.DOWN];
        for (var bar = 1; bar < verse.Bars; bar += 2) level.Jaw(level.Start(verse) + bar * 4, sides[bar / 2 % 4]);
        act(level, level.Start(verse) + 8, "atk4Rise");
        level.Act(verse, FISH, "1 smallBeat, 3 smallBeat", fromBar: 3);
        var build = level.Start(level["build 1"]);
        act(level, build, "atk4", 4);
        act(level, build + 8, "atk3");
        act(level, build + 9, "atk3NoWarning");
        snap(level, build + 10, Side.RIGHT);
        act(level, build + 11.5f, "atk3FlipReverse");
        snap(level, build + 13.5f, Side.LEFT);
        act(level, build + 15, "atk3FlipNormal");
        // spiked masts from below and above, which fall to the nearer side
        foreach (var (i, beat) in level.Hits(level["build 1"], "x..............."))
        {
            var x = 200 + i * 370 % 880;
            level.Pole(beat, i % 2 == 0, x, i % 2 == 0 ? 400 : 320, x > LevelSheet.WIDTH / 2, true, 5);
        }
    }

    /// <summary>Only the head and three slices: they sway, bars grow on both sides, and the head spits on the beat.</summary>
    static void head(LevelSheet level)
    {
        var drop = level["drop 3"];
        var start = level.Start(drop);
        enter(level, start + 0.5f);
        act(level, start + 4, "atk4Lazer");
        act(level, start + 6, "atk4SpinHead");
        act(level, start + 18, "atk4SpectrumGoToLeft");
        level.Act(drop, FISH, "1 atk4LazerShoot, 3 atk4LazerShoot", fromBar: 2, bars: 4);
        level.Act(drop, FISH, "2.5 atk4SpectrumPulseLow", fromBar: 2, bars: 2);
        level.Act(drop, FISH, "2.5 atk4SpectrumPulse", fromBar: 4, bars: 2);
        foreach (var beat in new[] { 14, 22 }) level.Flood(start + beat, Side.DOWN, 190, 380);
        act(level, start + 24, "atk4SpectrumStopSpectrum");
        act(level, start + 25, "atk4SpectrumGoToCenter");
        act(level, start + 28, "atk4SpectrumGoDown");
    }

    /// <summary>Through the page. Snakes come out of it, in three directions, and holes stay.</summary>
    static void drill(LevelSheet level, bool isHard)
    {
        var drop = level["drop 4"];
        var start = level.Start(drop);
        act(level, start + 2, "atk6");
        foreach (var (i, beat) in level.Hits(drop, isHard ? "x...x...x...x..." : "x.......x.......", fromBar: 5, bars: 2))
            level.Beam(beat, i % 2 == 0 ? Side.RIGHT : Side.LEFT, 90 + i * 210 % 560, 300);
        act(level, start + 24, "atk4GoRight", 2);
        level.Mark(level.End(drop) - 1.5f, Side.DOWN, 1180, 130, 3);
        act(level, level.End(drop) - 2, "atk3Fall");
    }

    /// <summary>And through the middle, where the fish is not.</summary>
    static void waves(LevelSheet level)
    {
        (ModelSide Towards, float Place, float Thickness)[] places = [(Side.RIGHT, 360, 300), (Side.DOWN, 495, 430), (Side.UP, 795, 410)];
        var i = 0;
        foreach (var name in new[] { "verse 1", "drop 1", "drop 2", "break 1", "verse 2", "build 1", "drop 3", "drop 4" })
            foreach (var (_, beat) in level.Hits(level[name], "x...............|................", fromBar: 1))
            {
                var (towards, place, thickness) = places[i++ % places.Length];
                level.Flood(beat, towards, place, thickness);
            }
    }

    /// <summary>What lives around it: squids and triangles while it rests, a crab with a burner, a whirlpool that wanders, and the tide.</summary>
    static void shoal(LevelSheet level, bool isHard)
    {
        float verse = level.Start(level["verse 1"]), pause = level.Start(level["break 1"]), last = level.Start(level["drop 4"]);
        for (var i = 0; i < (isHard ? 3 : 2); i++) level.Squid(verse + 2 + i * 4, i % 2 == 0 ? Side.LEFT : Side.RIGHT, 220 + i * 170);
        level.Triangle(pause + 6, 1120, isHard ? 360 : 180);
        level.Burner(level.Start(level["verse 2"]) + 18);
        level.Hole(pause + 8, 300, 200, 150, hold: 6);
        level.Name("whirlpool");
        level.Slide(pause + 9, "whirlpool", 300, 540, 4);
        level.Border(last + 26, Side.DOWN);
        foreach (var name in new[] { "drop 1", "drop 2", "verse 2", "drop 3" }) level.Flood(level.Start(level[name]) + 18, Side.UP, 770, 240);
        level.Jerk(last + 27, Side.DOWN);
    }

    /// <summary>It is through the page, and the sea falls back in drops. They end the song before its last checkpoint does.</summary>
    static void rain(LevelSheet level)
    {
        const string drops = "rain";
        var outro = level["outro 1"];
        var start = level.Start(outro);
        level.Rain(start, drops);
        level.Act(outro, drops, "1 beat1, 3 beat2", bars: 3);
        level.Tell(start + 8, drops, "bossOutroCreateBack");
        level.Tell(start + 12, drops, "beat3");
        level.Tell(start + 16, drops, "beat3");
    }
}
