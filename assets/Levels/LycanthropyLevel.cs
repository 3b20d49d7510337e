using Side = Qvx.Game.ModelSideEnum;
using Spawn = Qvx.Game.ModelSpawnEnum;

namespace Qvx.Assets;

/// <summary>
/// A wax ladle that has fallen into its own soup. It rises with the sea of wax, slides to and fro on it, dives and throws things up; grown up, it climbs to the
/// ceiling, pours, and falls back in.
/// </summary>
static class LycanthropyLevel
{
    const string LADLE = "ladle", SEAL = "seal";
    const float SEA = 630;

    /// <summary>On normal and on hard, upright or lying.</summary>
    static readonly (float Beat, bool IsUpright, float Place)[] DRIPS =
    [
        (121, false, 95), (127, false, 365), (140, false, 335), (154, false, 275), (167, false, 95), (170, false, 365), (177, false, 95),
        (194, false, 155), (207, false, 125), (213, false, 125), (223, false, 125), (271, false, 365),
        (117, true, 320), (126, true, 320),
    ], MORE_DRIPS =
    [
        (117, false, 425), (119, true, 95), (124, true, 95), (183, false, 95),
        (117, false, 425), (121, false, 95), (141, false, 95), (145, false, 275), (150, false, 125), (193, false, 125), (203, false, 185),
        (207, false, 275), (217, false, 305), (222, false, 125), (253, false, 125), (270, false, 335),
    ];

    public static LevelSheet Write(Score score, bool isHard)
    {
        var level = new LevelSheet(score);
        level.Sea(8, SEA, 7);
        howl(level, isHard);
        slide(level, isHard);
        dive(level, isHard);
        lids(level, isHard);
        grow(level, isHard);
        leaps(level, isHard);
        pour(level, isHard);
        bow(level, isHard);
        level.Checkpoint(score.Bars * score.BeatsPerBar);
        // its wax runs along the ceiling, too
        level.Slabs(230, isHard ? MORE_DRIPS : DRIPS);
        return level;
    }

    /// <summary>It comes up in the middle, and throws a wave to either side. A column tells where.</summary>
    static void surface(LevelSheet level, float beat, string word)
    {
        level.Mark(beat, Side.UP, 640, 110, 2);
        level.Tell(beat, LADLE, word);
    }

    static void enter(LevelSheet level, float beat, string word)
    {
        level.Boss(beat - 0.5f, Spawn.BOSS_VOLCAN, LADLE, 660);
        surface(level, beat, word);
    }

    /// <summary>What still bounces about is gone, and the ladle comes anew.</summary>
    static void checkpoint(LevelSheet level, float beat, string word)
    {
        level.Checkpoint(beat);
        level.Clear(beat + 0.5f);
        enter(level, beat + 4, word);
    }

    /// <summary>Three scratches side by side.</summary>
    static void claws(LevelSheet level, float beat, float x, bool isLeftward, float size = 110)
    {
        for (var claw = 0; claw < 3; claw++) level.Ray(beat + claw * 0.125f, x + claw * 90 - 90, -30, isLeftward ? 112 : 68, size);
    }

    static void claws(LevelSheet level, Section section, string pattern, int fromBar = 0, int bars = int.MaxValue)
    {
        foreach (var (i, beat) in level.Hits(section, pattern, fromBar, bars)) claws(level, beat, new[] { 300, 980, 560, 760 }[i % 4], i % 2 == 1);
    }

    /// <summary>A howl, and something breaks the surface.</summary>
    static void howl(LevelSheet level, bool isHard)
    {
        var intro = level["intro 1"];
        if (isHard) claws(level, intro, "x...............", 3, 3);
        enter(level, level.Start(intro) + 26, "intro");
    }

    /// <summary>To and fro. It sheds its wax for a bar, and throws lids in the next.</summary>
    static void slide(LevelSheet level, bool isHard)
    {
        var verse = level["verse 1"];
        for (var bar = 0; bar < verse.Bars; bar += 2)
        {
            var start = level.Start(verse) + bar * 4;
            level.Tell(start, LADLE, "wiggle");
            level.Tell(start, LADLE, isHard ? "move_8" : "move_5");
            level.Tell(start + 2, LADLE, "bump");
            level.Tell(start + 3, LADLE, "spawnLava");
            level.Lid(start + 5, new[] { 240, 1040, 440, 840 }[bar / 2]);
            if (isHard) level.Lid(start + 6, new[] { 900, 380, 1100, 180 }[bar / 2]);
        }
    }

    /// <summary>It dives, and the wax throws out a seal that bounces, and strings that leap.</summary>
    static void dive(LevelSheet level, bool isHard)
    {
        var drop = level["drop 1"];
        var start = level.Start(drop);
        level.Tell(start - 3.46f, LADLE, "goInWater");
        for (var bar = 1; bar < 5; bar += 2) level.Leap(start + bar * 4, bar == 1 ? 60 : 320, SEA, bar == 1);
        // the seal has bounced and dripped for long enough
        level.Clear(start + 17);
        enter(level, start + 20, "intro");
        level.Tell(start + (isHard ? 25 : 23), LADLE, "wiggle");
        level.Tell(start + 23, LADLE, isHard ? "move_9" : "move_5");
        level.Tell(start + (isHard ? 26 : 28), LADLE, "idleBoss");
        foreach (var (i, beat) in level.Hits(drop, "........x.......|................"))
            level.Beam(beat, i % 2 == 0 ? Side.RIGHT : Side.LEFT, new[] { 90, 360, 230, 430, 150 }[i % 5], 300);
    }

    /// <summary>Quiet. Lids come up out of the wax, and burst; then two seals that listen.</summary>
    static void lids(LevelSheet level, bool isHard)
    {
        var start = level.Start(level["break 1"]);
        checkpoint(level, start, "intro");
        level.Tell(start + 8, LADLE, "idleBoss");
        (float X, float Y)[] places = [(300, 260), (980, 330), (640, 180), (240, 400), (1040, 200)];
        for (var i = 0; i < 4; i++) level.HotLid(start + 9 + i * (isHard ? 5 : 6), places[i].X, places[i].Y);
        var end = level.End(level["build 2"]);
        for (var i = 0; i < 2; i++)
        {
            var comes = end - (isHard ? 9 : 14) + i * 2;
            // somewhere out of the sea
            level.Mark(comes + 0.25f, Side.RIGHT, SEA, 130, 3);
            level.Seal(comes, SEAL + i);
            level.Tell(end - 4, SEAL + i, "stop");
            level.Tell(end - 2 + i, SEAL + i, "drop");
        }
    }

    /// <summary>A second howl, and something larger.</summary>
    static void grow(LevelSheet level, bool isHard)
    {
        var drop = level["drop 2"];
        var start = level.Start(drop);
        surface(level, start, "mid");
        level.Tell(start + 3, LADLE, "wiggleBoss");
        level.Tell(start + 3, LADLE, isHard ? "move_8" : "move_5");
        level.Act(drop, LADLE, "1 bumpBoss", fromBar: 1, bars: 5);
        if (isHard) claws(level, drop, "x...............", 1, 5);
        level.Tell(start + 24, LADLE, "goInWaterBoss");
    }

    /// <summary>It watches how its strings leap over it.</summary>
    static void leaps(LevelSheet level, bool isHard)
    {
        var verse = level["verse 2"];
        var start = level.Start(verse);
        level.Clear(start + 0.5f);
        enter(level, start + 4, "mid");
        level.Tell(start + 7, LADLE, "idleBoss");
        for (var bar = 2; bar < verse.Bars; bar += isHard ? 1 : 2) level.Leap(start + bar * 4, bar % 4 == 2 ? 60 : 320, SEA);
        foreach (var (i, beat) in level.Hits(verse, isHard ? "........x......." : "........x.......|................", fromBar: 2, bars: 5))
            level.Beam(beat, i % 2 == 0 ? Side.RIGHT : Side.LEFT, new[] { 120, 380, 240 }[i % 3], 260);
    }

    /// <summary>Up to the ceiling. What it pours swings to and fro, and then it falls after it.</summary>
    static void pour(LevelSheet level, bool isHard)
    {
        var start = level.Start(level["build 3"]);
        level.Tell(start, LADLE, "goInWaterBoss2");
        level.Tell(start + 12, LADLE, "laser");
        for (var i = 0; i < 3; i++) level.Lid(start + 6 + i * 2, new[] { 200, 1080, 340 }[i]);
        var drop = level["drop 3"];
        start = level.Start(drop);
        level.Tell(start, LADLE, "fall");
        foreach (var (i, beat) in level.Hits(drop, isHard ? "x.......x......." : "........x.......", bars: 2))
            level.Beam(beat, i % 2 == 0 ? Side.DOWN : Side.UP, i % 2 == 0 ? 100 : 1180, 300);
        level.Tell(start + (isHard ? 16 : 12), LADLE, "wiggleBossFast");
        level.Tell(start + 12, LADLE, isHard ? "move_9" : "move_5");
        level.Tell(start + 18, LADLE, "wiggleBoss");
        level.Act(drop, LADLE, "1 bumpBoss", fromBar: 4, bars: 3);
        if (isHard) claws(level, drop, "x...............", 4, 3);
    }

    /// <summary>Everything once more; then it takes a bow, and falls in.</summary>
    static void bow(LevelSheet level, bool isHard)
    {
        var start = level.Start(level["drop 4"]);
        checkpoint(level, start, "mid");
        level.Tell(start + 7, LADLE, "wiggleBossFast");
        level.Tell(start + 7, LADLE, isHard ? "move_9" : "move_5");
        level.Tell(start + 12, LADLE, "wiggleBoss");
        level.HotLid(start + 12, 300, 240);
        level.HotLid(start + 14, 980, 240);
        if (isHard) level.Leap(start + 16, 60, SEA);
        level.Tell(start + 18, LADLE, "laser");
        level.Tell(start + 21, LADLE, "fall");
        level.Tell(start + 32, LADLE, "goInWaterBoss");
    }
}
