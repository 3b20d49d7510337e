using Side = Qvx.Game.ModelSideEnum;

namespace Qvx.Assets;

/// <summary>
/// The first level: a clock. Its hands teach beams, its weights walls, its pendulum a strike that swings; everything comes first alone and slowly,
/// and then together. At the end it strikes twelve, and each stroke lights one more hour around the middle.
/// </summary>
static class ChronosLevel
{
    const float MID_X = LevelSheet.WIDTH / 2, MID_Y = LevelSheet.HEIGHT / 2;

    public static LevelSheet Write(Score score, bool isHard)
    {
        var level = new LevelSheet(score);
        ticks(level, isHard);
        windUp(level, isHard);
        ready(level, isHard);
        dance(level, isHard);
        whirl(level, isHard);
        pendulum(level, isHard);
        nearMidnight(level, isHard);
        onceMore(level, isHard);
        wholeTown(level, isHard);
        towers(level, isHard);
        twelve(level, isHard);

        foreach (var name in new[] { "dance", "pendulum", "once more", "all the towers" }) level.Checkpoint(level.Start(level[name]));
        level.Checkpoint(score.Bars * score.BeatsPerBar);
        return level;
    }

    /// <summary>Tick, tock: one beam a bar, far from the last one, with all the time in the world.</summary>
    static void ticks(LevelSheet level, bool isHard)
    {
        float[] places = [420, 860, 640, 250, 1030, 640];
        foreach (var (i, beat) in level.Hits(level["clock"], "x...............", fromBar: 2))
        {
            level.Beam(beat, Side.DOWN, places[i], 160, warn: 6);
            if (i >= 4 || isHard) level.Beam(beat, Side.DOWN, places[(i + 3) % 6], 160, warn: 6);
        }
    }

    /// <summary>Weights come off the chain while the beams lie down.</summary>
    static void windUp(LevelSheet level, bool isHard)
    {
        var part = level["wind up"];
        float[] heights = [160, 560, 360, 240, 480, 120, 600, 360];
        foreach (var (i, beat) in level.Hits(part, "x...............")) level.Beam(beat, i % 2 == 0 ? Side.RIGHT : Side.LEFT, heights[i], 200);
        foreach (var (i, beat) in level.Hits(part, isHard ? "....x.......x..." : "........x.......", fromBar: 2))
            level.Ball(beat, LevelSheet.WIDTH - 12, 120 + i * 211 % 480, 180, 3.2f, 30);
    }

    /// <summary>The walls of the clock case close in, a step a bar, and stop just in time.</summary>
    static void ready(LevelSheet level, bool isHard)
    {
        foreach (var (i, beat) in level.Hits(level["ready"], "x.......x.......", bars: 3))
        {
            var reach = 90 + i * (isHard ? 84 : 70);
            level.Beam(beat, Side.DOWN, reach, 240);
            level.Beam(beat, Side.UP, LevelSheet.WIDTH - reach, 240);
        }
    }

    /// <summary>The first drop: the room is cut in halves, above and below in turn, and the claps fall between.</summary>
    static void dance(LevelSheet level, bool isHard)
    {
        var part = level["dance"];
        float[] thirds = [120, 600, 360, 120, 600, 120, 360, 600];
        foreach (var (i, beat) in level.Hits(part, "x...............")) level.Wall(beat, i % 2 == 0 ? Side.RIGHT : Side.LEFT, thirds[i], 130, hold: 1.5f);
        foreach (var (i, beat) in level.Hits(part, isHard ? "....x.......x..." : "............x...", fromBar: 2))
            level.Beam(beat, i % 2 == 0 ? Side.DOWN : Side.UP, 200 + i * 350 % 880, 140, warn: 3);
    }

    /// <summary>The hands turn; whoever turns with them is never hit.</summary>
    static void whirl(LevelSheet level, bool isHard)
    {
        foreach (var (i, beat) in level.Hits(level["whirl"], "x.......x......."))
            level.Star(beat, MID_X, MID_Y, isHard ? 4 : 3, i * 20, warn: 3, hold: 1);
    }

    /// <summary>One heavy beam swings from the top, to and fro with the melody.</summary>
    static void pendulum(LevelSheet level, bool isHard)
    {
        float[] swing = [56, 74, 90, 106, 124, 106, 90, 74];
        foreach (var (i, beat) in level.Hits(level["pendulum"], "x.......x......."))
            level.Ray(beat, MID_X, 0, swing[i % swing.Length], isHard ? 620 : 460, warn: 3, hold: 1.25f);
        foreach (var (i, beat) in level.Hits(level["pendulum"], "............x...", fromBar: 4))
            level.Ball(beat, i % 2 == 0 ? 12 : LevelSheet.WIDTH - 12, 610, i % 2 == 0 ? 0 : 180, 3.4f, 34);
        // nobody waits at the edge until it is over
        foreach (var (i, beat) in level.Hits(level["pendulum"], "................|....x...........", fromBar: 1))
            level.Beam(beat, Side.UP, i % 2 == 0 ? 64 : LevelSheet.WIDTH - 64, 560);
    }

    /// <summary>The clock holds its breath. Holes open slowly where the music box plays.</summary>
    static void nearMidnight(LevelSheet level, bool isHard)
    {
        (float X, float Y)[] places = [(300, 230), (980, 490), (960, 210), (320, 500), (640, 360), (210, 360), (1070, 360), (640, 360)];
        foreach (var (i, beat) in level.Hits(level["near midnight"], "x..............."))
            level.Hole(beat, places[i].X, places[i].Y, isHard ? 300 : 230, 0.45f, warn: 5, hold: 3.4f);
    }

    /// <summary>The case closes in again, from above and below, while weights roll through the gap.</summary>
    static void onceMore(LevelSheet level, bool isHard)
    {
        var part = level["once more"];
        foreach (var (i, beat) in level.Hits(part, "x.......x.......", bars: 7))
        {
            var reach = 50 + (i < 7 ? i : 13 - i) * (isHard ? 34 : 28);
            level.Beam(beat, Side.RIGHT, reach, 190, warn: 3);
            level.Beam(beat, Side.LEFT, LevelSheet.HEIGHT - reach, 190, warn: 3);
        }
        foreach (var (i, beat) in level.Hits(part, "....x...........", fromBar: 1, bars: 6)) level.Ball(beat, 12, 300 + i % 3 * 60, 0, 4, 24);
    }

    /// <summary>Everything that was learnt, in one street: halves, claps, and a shoal that dances through.</summary>
    static void wholeTown(LevelSheet level, bool isHard)
    {
        var part = level["the whole town"];
        foreach (var (i, beat) in level.Hits(part, "x..............."))
        {
            if (i % 2 == 0) level.Wall(beat, Side.RIGHT, i % 4 == 0 ? 130 : 590, 150, hold: 2);
            else level.Wall(beat, Side.DOWN, i % 4 == 1 ? 190 : LevelSheet.WIDTH - 190, 240, hold: 2);
        }
        foreach (var (i, beat) in level.Hits(part, isHard ? "....x...x...x..." : "........x......."))
            level.Ball(beat, LevelSheet.WIDTH - 12, MID_Y + 250 * MathF.Sin(i * 0.9f), 180, 4.4f, 22 + i % 3 * 5);
    }

    /// <summary>All towers at once: the hands turn the other way, and sparks fly off them.</summary>
    static void towers(LevelSheet level, bool isHard)
    {
        var part = level["all the towers"];
        foreach (var (i, beat) in level.Hits(part, "x.......x.......", bars: 7))
            level.Star(beat, MID_X, MID_Y, isHard ? 5 : 4, -i * 16, warn: isHard ? 3 : 4, hold: 1);
        // the doors bang, left and right in turn
        foreach (var (i, beat) in level.Hits(part, "........x.......", bars: 7))
            level.Flood(beat, i % 2 == 0 ? Side.DOWN : Side.UP, i % 2 == 0 ? 110 : LevelSheet.WIDTH - 110, 240);
        foreach (var (i, beat) in level.Hits(part, isHard ? "....x.......x..." : "....x...........", fromBar: 1, bars: 6))
        {
            level.Square(beat, Side.RIGHT, 60 + i % 3 * 40);
            level.Square(beat, Side.LEFT, LevelSheet.HEIGHT - 60 - i % 3 * 40);
        }
    }

    /// <summary>Twelve strokes, twelve hours: the face fills up, and the last hour is the way out.</summary>
    static void twelve(LevelSheet level, bool isHard)
    {
        const int hours = 12;
        var part = level["twelve"];
        float last = level.Start(part) + (hours - 1) * 2;
        foreach (var (hour, beat) in level.Hits(part, "x.......x.......", bars: 6))
        {
            if (hour == hours - 1)
            {
                level.Hole(beat, MID_X, MID_Y, isHard ? 260 : 200, 1.4f, warn: 4, hold: 4);
                continue;
            }
            // each stays until the last stroke
            level.Ray(beat, MID_X, MID_Y, hour * 30 - 60, 70, warn: isHard ? 4 : 5, hold: last - beat + 0.5f);
        }
    }
}
