using Side = Qvx.Game.ModelSideEnum;

namespace Qvx.Assets;

/// <summary>
/// The first level: a clock, and the tin fish that lives in it. Small ones teach to look where something comes from; then they grow, swim to and fro like a
/// pendulum and round the room like a hand. Everything comes first alone and slowly, and then together. At the end it strikes twelve around the fish, and each
/// stroke lights one more hour.
/// </summary>
static class ChronosLevel
{
    const float WIDTH = LevelSheet.WIDTH, HEIGHT = LevelSheet.HEIGHT, MID_X = WIDTH / 2, MID_Y = HEIGHT / 2;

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

        // whoever comes back must still see who opens a drop
        foreach (var (name, before) in new[] { ("dance", 3), ("pendulum", 0), ("the whole town", 3), ("all the towers", 0) })
            level.Checkpoint(level.Start(level[name]) - before * score.BeatsPerBar);
        level.Checkpoint(score.Bars * score.BeatsPerBar);
        return level;
    }

    /// <summary>It looks in until it swims through; its lane is marked unless it is small.</summary>
    static void swim(LevelSheet level, float beat, bool fromLeft, float y, float width, float speed, float warn = 4)
    {
        const float small = 160;
        var x = width * 0.1f;
        level.Body(beat, Bodies.Minnow, fromLeft ? x : WIDTH - x, y, width, fromLeft ? 0 : 180, speed, warn, isMarked: width > small);
    }

    /// <summary>Tick, tock: one a bar, far from the last one, with all the time in the world.</summary>
    static void ticks(LevelSheet level, bool isHard)
    {
        // the first ones pass by, and show what will come
        float[] heights = [170, 560, 230, 360, 600, 130];
        foreach (var (i, beat) in level.Hits(level["clock"], "x...............", fromBar: 2))
        {
            swim(level, beat, i % 2 == 0, heights[i], 210, 120, 6);
            if (i >= 4 || isHard) swim(level, beat, i % 2 != 0, heights[(i + 3) % heights.Length], 210, 120, 6);
        }
    }

    /// <summary>Somebody turns the key: they grow, and small ones come after them.</summary>
    static void windUp(LevelSheet level, bool isHard)
    {
        var part = level["wind up"];
        float[] heights = [160, 560, 360, 240, 480, 120, 600, 360];
        foreach (var (i, beat) in level.Hits(part, "x...............")) swim(level, beat, i % 2 != 0, heights[i], 240 + i * 10, 140);
        foreach (var (i, beat) in level.Hits(part, isHard ? "....x.......x..." : "........x.......|................", fromBar: 2))
            swim(level, beat, i % 2 == 0, 90 + i * 211 % 540, 130, 110);
    }

    /// <summary>The walls of the clock case close in, and somebody large looks round the corner.</summary>
    static void ready(LevelSheet level, bool isHard)
    {
        foreach (var (i, beat) in level.Hits(level["ready"], "x.......x.......", bars: 2))
        {
            var reach = 90 + i * (isHard ? 84 : 70);
            level.Beam(beat, Side.DOWN, reach, 240);
            level.Beam(beat, Side.UP, WIDTH - reach, 240);
        }
    }

    /// <summary>The first drop: it takes half of the room, above and below in turn.</summary>
    static void dance(LevelSheet level, bool isHard)
    {
        var part = level["dance"];
        foreach (var (i, beat) in level.Hits(part, "x...............|................"))
            swim(level, beat, true, i % 2 == 0 ? 205 : HEIGHT - 205, 560, 170, i == 0 ? 8 : 5);
        foreach (var (i, beat) in level.Hits(part, isHard ? "....x...x...x..." : "....x...........", fromBar: 1, bars: 6))
            swim(level, beat, i % 2 == 0, 70 + i * 250 % 580, 130, 130);
    }

    /// <summary>One turns in the middle, and others go round it as the hands do.</summary>
    static void whirl(LevelSheet level, bool isHard)
    {
        const float wide = 300, lane = 115;
        var speed = isHard ? 230 : 170;
        var part = level["whirl"];
        level.Body(level.Start(part), Bodies.Minnow, MID_X, MID_Y, isHard ? 460 : 380, warn: 6, hold: 30, turns: 15);
        foreach (var (i, beat) in level.Hits(part, "x...............", bars: 7))
            for (var hand = 0; hand < 2; hand++)
            {
                var quarter = (i + hand * 2) % 4;
                var (x, y) = quarter switch { 0 => (30, lane), 1 => (WIDTH - lane, 30), 2 => (WIDTH - 30, HEIGHT - lane), _ => (lane, HEIGHT - 30) };
                level.Body(beat, Bodies.Minnow, x, y, wide, quarter * 90, speed, turn: quarter % 2 * quarter * 90);
            }
        // and some are late
        foreach (var (i, beat) in level.Hits(part, isHard ? "x...x...x...x..." : "........x.......", fromBar: 1, bars: 6))
            swim(level, beat, i % 2 != 0, i % 4 < 2 ? 240 : HEIGHT - 240, isHard ? 160 : 130, 170);
    }

    /// <summary>To and fro with the melody: it swims in, thinks better of it, and goes home backwards.</summary>
    static void pendulum(LevelSheet level, bool isHard)
    {
        var part = level["pendulum"];
        float[] heights = [200, 520, 360, 160, 560, 360, 240, 480];
        foreach (var (i, beat) in level.Hits(part, "x...............|........x......."))
            // on hard a smaller one swings against it
            for (var weight = 0; weight < (isHard ? 2 : 1); weight++)
            {
                var isLeft = (i + weight) % 2 == 0;
                level.Body(
                    beat, Bodies.Minnow, isLeft ? 40 : WIDTH - 40, heights[(i + weight * 3) % heights.Length], 390 - weight * 150, isLeft ? 0 : 180, 150,
                    hold: 8, comesBack: true);
            }
        foreach (var (i, beat) in level.Hits(part, "............x...", fromBar: 2)) swim(level, beat, i % 2 != 0, 610 - i * 170 % 520, 130, 110);
    }

    /// <summary>The clock holds its breath. Holes open slowly where the music box plays, and one is still awake.</summary>
    static void nearMidnight(LevelSheet level, bool isHard)
    {
        (float X, float Y)[] places = [(300, 230), (980, 490), (640, 360), (210, 360), (1070, 360)];
        foreach (var (i, beat) in level.Hits(level["near midnight"], "x...............|................"))
            level.Hole(beat, places[i].X, places[i].Y, isHard ? 300 : 230, 0.45f, warn: 5, hold: 3.4f);
        foreach (var (i, beat) in level.Hits(level["near midnight"], "................|x..............."))
            swim(level, beat, i % 2 == 0, 150 + i * 270 % 480, 300, 100, 6);
    }

    /// <summary>The case closes in again, from above and below, while small ones slip through the gap.</summary>
    static void onceMore(LevelSheet level, bool isHard)
    {
        var part = level["once more"];
        foreach (var (i, beat) in level.Hits(part, "x.......x.......", bars: 5))
        {
            var reach = 50 + (i < 5 ? i : 9 - i) * (isHard ? 50 : 34);
            level.Beam(beat, Side.RIGHT, reach, 190, warn: 3);
            level.Beam(beat, Side.LEFT, HEIGHT - reach, 190, warn: 3);
        }
        foreach (var (i, beat) in level.Hits(part, "....x...........", fromBar: 1, bars: 5)) swim(level, beat, i % 2 == 0, 300 + i % 3 * 60, 150, 140);
    }

    /// <summary>Everybody is in the street: large ones from both sides, and a shoal between them.</summary>
    static void wholeTown(LevelSheet level, bool isHard)
    {
        const float third = HEIGHT / 3;
        var part = level["the whole town"];
        swim(level, level.Start(part), true, 205, 560, 170, 8);
        // and they leave before the towers announce themselves
        foreach (var (i, beat) in level.Hits(part, "x.......x.......", fromBar: 2, bars: part.Bars - 3))
            swim(level, beat, i % 2 == 0, (i * 2 % 3 + 0.5f) * third, isHard ? 380 : 300, isHard ? 220 : 190);
        foreach (var (i, beat) in level.Hits(part, isHard ? "....x...x...x..." : "............x...", fromBar: 1))
            swim(level, beat, i % 2 != 0, MID_Y + 270 * MathF.Sin(i * 0.9f), 130, 130);
    }

    /// <summary>All towers at once: two large ones pass each other, and the hands turn behind them.</summary>
    static void towers(LevelSheet level, bool isHard)
    {
        var part = level["all the towers"];
        foreach (var (i, beat) in level.Hits(part, "x...............|................"))
        {
            var (wide, warn) = isHard ? (400, 4) : (350, 6);
            swim(level, beat, i % 2 == 0, 125, wide, 190, warn);
            swim(level, beat, i % 2 != 0, HEIGHT - 125, wide, 190, warn);
        }
        foreach (var (i, beat) in level.Hits(part, "................|x.......x.......", bars: 7))
            level.Star(beat, MID_X, MID_Y, isHard ? 5 : 3, -i * 16, warn: isHard ? 3 : 4, hold: 1);
        foreach (var (i, beat) in level.Hits(part, isHard ? "....x.......x..." : "........x.......|................", fromBar: 1, bars: 6))
            swim(level, beat, i % 2 != 0, 240 + i * 90 % 270, 130, 150);
    }

    /// <summary>Twelve strokes, twelve hours: the face fills up around the fish, and the last hour is the way out.</summary>
    static void twelve(LevelSheet level, bool isHard)
    {
        const int hours = 12;
        var part = level["twelve"];
        float start = level.Start(part), last = start + (hours - 1) * 2;
        level.Body(start, Bodies.Minnow, MID_X, MID_Y, 300, warn: 6, hold: last - start);
        foreach (var (hour, beat) in level.Hits(part, "x.......x.......", bars: 6))
        {
            if (hour == hours - 1)
            {
                level.Body(beat, Bodies.Minnow, MID_X, MID_Y, isHard ? 620 : 520, hold: 3);
                continue;
            }
            // each stays until the last stroke
            level.Ray(beat, MID_X, MID_Y, hour * 30 - 60, 70, warn: isHard ? 4 : 5, hold: last - beat + 0.5f);
        }
    }
}
