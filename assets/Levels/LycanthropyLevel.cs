using Side = Qvx.Game.ModelSideEnum;
using Spawn = Qvx.Game.ModelSpawnEnum;

namespace Qvx.Assets;

/// <summary>
/// A wax ladle that has fallen into its own soup. It slides to and fro on the sea of wax, dives and throws things up. Then it drinks the whole sea, and
/// spits it back higher; grown up, it climbs to the ceiling, pours, and falls back in.
/// </summary>
static class LycanthropyLevel
{
    const string LADLE = "ladle", WATER = "sea";
    /// <summary>As it was, as high as it is spat back, and out of sight.</summary>
    const float SEA = 630, HIGHER = 475, SIPPED = 560, GONE = 735;

    public static LevelSheet Write(Score score, bool isHard)
    {
        var level = new LevelSheet(score);
        level.Sea(8, SEA, 7);
        level.Name(WATER);
        howl(level, isHard);
        slide(level, isHard);
        dive(level, isHard);
        drink(level, isHard);
        grow(level, isHard);
        leaps(level, isHard);
        pour(level, isHard);
        bow(level, isHard);
        level.Checkpoint(score.Bars * score.BeatsPerBar);
        return level;
    }

    /// <summary>It sinks, or rises, and everybody can walk faster.</summary>
    static void sea(LevelSheet level, float beat, float height, float takes)
    {
        const float below = 820;
        level.Slide(beat, WATER, LevelSheet.WIDTH / 2, below + height - SEA, takes, ModelEaseEnum.EASE_IN_OUT_SINE);
    }

    /// <summary>So high its waves will go.</summary>
    static void waves(LevelSheet level, float beat, float height = SEA) => level.Mark(beat, Side.RIGHT, height - 110, 130, 3);

    /// <summary>It comes up in the middle, and throws a wave to either side. A column tells where.</summary>
    static void surface(LevelSheet level, float beat, string word, float height = SEA)
    {
        level.Mark(beat, Side.UP, 640, 110, 2);
        waves(level, beat + 1, height);
        level.Tell(beat, LADLE, word);
    }

    static void enter(LevelSheet level, float beat, string word, float height = SEA)
    {
        level.Boss(beat - 0.5f, Spawn.BOSS_VOLCAN, LADLE, 660);
        surface(level, beat, word, height);
    }

    /// <summary>What still bounces about is gone, and the ladle comes anew. Whoever falls later finds the sea as it was.</summary>
    static void checkpoint(LevelSheet level, float beat, string word, float height = SEA)
    {
        level.Checkpoint(beat);
        level.Clear(beat + 0.5f);
        sea(level, beat + 1, height, 2);
        enter(level, beat + 4, word, height);
    }

    /// <summary>Three scratches side by side.</summary>
    static void claws(LevelSheet level, float beat, float x, bool isLeftward, float size = 110)
    {
        for (var claw = 0; claw < 3; claw++) level.Ray(beat, x + claw * 90 - 90, -30, isLeftward ? 112 : 68, size);
    }

    static void claws(LevelSheet level, Section section, string pattern, int fromBar = 0, int bars = int.MaxValue)
    {
        foreach (var (i, beat) in level.Hits(section, pattern, fromBar, bars)) claws(level, beat, new[] { 300, 980, 560, 760 }[i % 4], i % 2 == 1);
    }

    /// <summary>One falls into the sea, and stands there for a moment with its door open.</summary>
    static void fridge(LevelSheet level, float beat, float x, float hold = 1.5f, float warn = 5) =>
        level.Body(level.Heard(beat), Bodies.Fridge, x, 322, warn: warn, hold: hold);

    /// <summary>One after the other, as if they walked: safe is where one has just been.</summary>
    static void march(LevelSheet level, float beat, params ReadOnlySpan<float> places)
    {
        for (var i = 0; i < places.Length; i++) fridge(level, beat + i * 2, places[i], 0.75f, 3);
    }

    /// <summary>A small one drifts past on the waves.</summary>
    static void adrift(LevelSheet level, float beat, bool isMarked = true)
    {
        const float wide = 230, deep = 40;
        var y = SEA + deep - Bodies.Fridge.Height * wide / Bodies.Fridge.Width / 2;
        level.Body(level.Heard(beat), Bodies.Fridge, 20, y, wide, speed: 120, isMarked: isMarked);
    }

    /// <summary>One drifts past on the waves, and another comes towards it under the ceiling: over the first, under the second.</summary>
    static void meet(LevelSheet level, float beat)
    {
        const float wide = 200, hidden = 30;
        adrift(level, beat, isMarked: false);
        level.Body(
            level.Heard(beat + 2), Bodies.Fridge, LevelSheet.WIDTH - 20, Bodies.Fridge.Height * wide / Bodies.Fridge.Width / 2 - hidden, wide, 180, 140);
    }

    /// <summary>A whole kitchen of them hangs from the ceiling.</summary>
    static void kitchen(LevelSheet level, float beat, float bottom)
    {
        const int fridges = 4;
        const float wide = LevelSheet.WIDTH / fridges;
        var high = Bodies.Fridge.Height * wide / Bodies.Fridge.Width;
        for (var i = 0; i < fridges; i++) level.Body(beat, Bodies.Fridge, (i + 0.5f) * wide, bottom - high / 2, wide, warn: 5);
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
        fridge(level, level.Start(verse) + 2, 1060);
        fridge(level, level.Start(verse) + 18, 220);
        if (isHard)
        {
            march(level, level.Start(verse) + 4, 640, 220);
            meet(level, level.Start(verse) + 8);
            fridge(level, level.Start(verse) + 22, 1060, 0.75f);
            march(level, level.End(verse) + 2, 1060, 640, 220, 640, 1060);
            level.HotLid(level.Heard(level.Start(verse) + 26), 900, 180);
        }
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
        waves(level, start + 1);
        for (var bar = 1; bar < 5; bar += 2) level.Leap(start + bar * 4, bar == 1 ? 60 : 320, SEA, bar == 1);
        level.HotLid(level.Heard(start + 14), 950, 230);
        // the seal has bounced and dripped for long enough
        level.Clear(start + 17);
        enter(level, start + 20, "intro");
        level.Tell(start + (isHard ? 25 : 23), LADLE, "wiggle");
        level.Tell(start + 23, LADLE, isHard ? "move_9" : "move_5");
        level.Tell(start + (isHard ? 26 : 28), LADLE, "idleBoss");
        foreach (var (i, beat) in level.Hits(drop, "........x.......|................")) fridge(level, beat, i % 2 == 0 ? 1060 : 220);
        if (isHard) march(level, start + 24, 640, 220, 640, 1060);
    }

    /// <summary>It drinks the whole sea, and grows. A breath on dry ground; then it spits everything back, higher.</summary>
    static void drink(LevelSheet level, bool isHard)
    {
        var start = level.Start(level["break 1"]);
        checkpoint(level, start, "intro");
        // from now on it has weight
        level.Tell(start + 7, LADLE, "wiggle");
        level.Tell(start + 7.25f, LADLE, "idleBoss");
        sea(level, start + 8, GONE, 10);
        level.Tell(start + 18, LADLE, "wiggleBoss");
        level.Tell(start + 20, LADLE, "idleBoss");
        (float X, float Y)[] places = [(330, 260), (950, 320), (640, 180)];
        for (var i = 0; i < (isHard ? 3 : 1); i++) level.HotLid(level.Heard(start + 24 + i * 6), places[i].X, places[i].Y);
        // what else has the sea left?
        fridge(level, start + 28, 1000, 6);
        level.Tell(start + 37, LADLE, "spawnLava");
        sea(level, start + 38, SIPPED, 9);
    }

    /// <summary>A second howl, and something larger.</summary>
    static void grow(LevelSheet level, bool isHard)
    {
        var drop = level["drop 2"];
        var start = level.Start(drop);
        surface(level, start, "mid", SIPPED);
        sea(level, start + 6, HIGHER, 10);
        level.Tell(start + 3, LADLE, "wiggleBoss");
        level.Tell(start + 3, LADLE, isHard ? "move_8" : "move_5");
        level.Act(drop, LADLE, "1 bumpBoss", fromBar: 1, bars: isHard ? 5 : 2);
        if (isHard) claws(level, drop, "x...............", 1, 5);
        level.Tell(start + 24, LADLE, "idleBoss");
        if (!isHard) level.HotLid(level.Heard(start + 16), 1000, 200);
        level.HotLid(level.Heard(start + 26), 280, 170);
        if (!isHard) return;
        march(level, start + 15, 1060, 640, 220);
        march(level, start + 28, 220, 640, 1060);
    }

    /// <summary>The sea calms down, and it watches how its strings leap over it.</summary>
    static void leaps(LevelSheet level, bool isHard)
    {
        var verse = level["verse 2"];
        var start = level.Start(verse);
        sea(level, start + 1, SEA, 8);
        level.HotLid(level.Heard(start + 11), 950, 200);
        checkpoint(level, start + 16, "mid");
        level.Tell(start + 23, LADLE, "idleBoss");
        if (isHard) level.Leap(start + 24, 60, SEA);
        fridge(level, start + 3, 220, 3);
        level.HotLid(level.Heard(start + 27), 330, 200);
        if (isHard) meet(level, start + 21);
        else adrift(level, start + 21);
    }

    /// <summary>Along the ceiling, to one side and back over everybody. Then it pours, and falls after it.</summary>
    static void hang(LevelSheet level, float beat, float first, bool isHard)
    {
        const float y = 100, wide = 490;
        level.Mark(beat + 0.5f, Side.DOWN, 640, 130, 3);
        level.Tell(beat, LADLE, "laser");
        level.Slide(beat + 2, LADLE, 640 + first * wide, y, 4);
        level.Slide(beat + 6.5f, LADLE, 640 - first * wide, y, 8);
        level.Slide(beat + 15, LADLE, 640, y, 4);
        foreach (var (after, bottom) in new[] { (5, 318), (12, 402), (19, 402) }) kitchen(level, beat + after, bottom);
        level.Tell(beat + 19, LADLE, "fall");
        level.Mark(beat + 19.5f, Side.DOWN, 640, 130, 4);
        // so far it swings
        level.Mark(beat + 23.5f, Side.DOWN, 640, 300, 4);
        waves(level, beat + 27.5f);
        if (!isHard) return;
        if (first > 0) meet(level, beat + 5);
        march(level, beat + 7, 640 - first * 420, 640);
        march(level, beat + 14, 640 + first * 420, 640);
    }

    /// <summary>The sea comes back, and the ladle goes up to the ceiling.</summary>
    static void pour(LevelSheet level, bool isHard)
    {
        var start = level.Start(level["build 3"]);
        foreach (var x in isHard ? new[] { 200, 1060 } : [200]) fridge(level, start + 1, x);
        surface(level, start + 4, "goInWaterBoss2");
        level.Mark(start + 7, Side.UP, 640, 170, 6);
        waves(level, start + 8.5f);
        hang(level, start + 13, 1, isHard);
        // and after it comes all that it has drunk
        sea(level, start + 42, HIGHER, 8);
        var drop = level["drop 3"];
        start = level.Start(drop);
        level.Tell(start + 27, LADLE, "wiggleBoss");
        level.Tell(start + 27, LADLE, isHard ? "move_9" : "move_5");
        if (isHard) march(level, start + 23, 1060, 640, 220, 640, 1060);
    }

    /// <summary>Everything once more; then it falls in.</summary>
    static void bow(LevelSheet level, bool isHard)
    {
        var start = level.Start(level["drop 4"]);
        level.Act(level["drop 4"], LADLE, "1 bumpBoss", bars: 1);
        level.Tell(start + 2, LADLE, isHard ? "wiggleBossFast" : "wiggleBoss");
        foreach (var (beat, x) in new[] { (-3, 200), (3, 1060) }) fridge(level, start + beat, x);
        if (isHard) march(level, start + 5, 640, 220);
        level.HotLid(level.Heard(start + (isHard ? 17 : 10)), 330, 200);
        level.Tell(start + 10, LADLE, "goInWaterBoss");
        sea(level, start + 8, SEA, 7);
        waves(level, start + 14.5f);
        fridge(level, start + 14, 1060);
        hang(level, start + 16, -1, isHard);
    }
}
