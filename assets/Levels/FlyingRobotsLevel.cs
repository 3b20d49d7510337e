using Side = Qvx.Game.ModelSideEnum;

namespace Qvx.Assets;

/// <summary>
/// Small machines in step, and pigeons of tin. They march in file, fly like geese, and sweep the room row by row. In the swarm they pour out of their hive
/// in the middle like the petals of a flower, and the player walks round with it.
/// </summary>
static class FlyingRobotsLevel
{
    const int ROWS = 5;
    const float MID_X = LevelSheet.WIDTH / 2, MID_Y = LevelSheet.HEIGHT / 2;

    public static LevelSheet Write(Score score, bool isHard)
    {
        var level = new LevelSheet(score);
        boot(level, isHard);
        march(level, isHard);
        countdown(level, level["countdown"], isHard);
        flight(level, isHard);
        stamp(level, level["formation"], isHard);
        dream(level, isHard);
        alarm(level, isHard);
        swarm(level, isHard);
        homeward(level, isHard);
        landing(level, isHard);

        foreach (var name in new[] { "countdown", "dream", "swarm" }) level.Checkpoint(level.Start(level[name]));
        level.Checkpoint(score.Bars * score.BeatsPerBar);
        return level;
    }

    /// <summary>One after the other they wake up.</summary>
    static void boot(LevelSheet level, bool isHard)
    {
        foreach (var (i, beat) in level.Hits(level["boot"], isHard ? "x.....x...x....." : "x...............", fromBar: 2))
            level.Square(beat, Side.LEFT, 160 + i * 190 % 460, 5);
    }

    /// <summary>Files of four on two lanes, and the snare draws a line now and then.</summary>
    static void march(LevelSheet level, bool isHard)
    {
        var part = level["march"];
        foreach (var (i, beat) in level.Hits(part, isHard ? "x...x...x...x..." : "x...x...x...x...|................"))
        {
            var file = i / 4;
            level.Square(beat, file % 2 == 0 ? Side.LEFT : Side.RIGHT, 110 + file * 230 % 520, 6);
            level.Square(beat, file % 2 == 0 ? Side.LEFT : Side.RIGHT, 170 + file * 230 % 520, 6);
        }
        foreach (var (i, beat) in level.Hits(part, "................|....x.......x...", fromBar: 2))
            level.Beam(beat, i % 2 == 0 ? Side.DOWN : Side.UP, 200 + i * 410 % 900, isHard ? 520 : 200);
    }

    /// <summary>Three, two, one: the frame shrinks with every second beat.</summary>
    static void countdown(LevelSheet level, Section part, bool isHard)
    {
        foreach (var (i, beat) in level.Hits(part, "x...............", bars: 6))
        {
            var step = i % 6;
            level.Beam(beat, Side.RIGHT, 40 + step * 36, 170);
            level.Beam(beat, Side.LEFT, LevelSheet.HEIGHT - 40 - step * 36, 170);
            level.Beam(beat, Side.DOWN, 60 + step * 62, 170);
            level.Beam(beat, Side.UP, LevelSheet.WIDTH - 60 - step * 62, 170);
            // and one that is already late
            if (isHard) level.Ball(beat + 2.5f, i % 2 == 0 ? 12 : LevelSheet.WIDTH - 12, MID_Y + (i % 3 - 1) * 90, i % 2 == 0 ? 0 : 180, 5, 24);
        }
    }

    /// <summary>They fly like geese: first all of them, then small flocks from both sides in turn, while beams fall on the snare.</summary>
    static void flight(LevelSheet level, bool isHard)
    {
        var part = level["flight"];
        Entrances.Flock(Bodies.Pigeon, 250, 150)(level, new Stroke(0, level.Start(part), 0.5f, 1, 8, 1) { Elsewhere = 0.5f });
        foreach (var (i, beat) in level.Hits(part, "x...............|................", fromBar: 2))
        {
            float y = 180 + i * 170 % 400;
            var wings = isHard ? 3 : 2;
            for (var bird = -wings; bird <= wings; bird++)
            {
                // the wings start later than the head, and one is missing
                var x = 10 - Math.Abs(bird) * 62;
                if (bird != i % (2 * wings) - wings + 1)
                    level.Body(
                        beat, Bodies.Pigeon, i % 2 == 0 ? x : LevelSheet.WIDTH - x, y + bird * 62, 100, i % 2 == 0 ? 0 : 180, 125, isMarked: false);
            }
        }
        foreach (var (i, beat) in level.Hits(part, isHard ? "....x.....x.x..." : "....x.......x...|............x...", fromBar: 2))
            level.Beam(beat, i % 2 == 0 ? Side.DOWN : Side.UP, 150 + i * 390 % 1000, isHard ? 480 : 180, warn: 5);
    }

    /// <summary>Every other row, and then the ones between.</summary>
    static void stamp(LevelSheet level, Section part, bool isHard)
    {
        // small ones run between them
        if (isHard)
            foreach (var (i, beat) in level.Hits(part, "......x.......x.", fromBar: 1))
                level.Square(beat, i % 2 == 0 ? Side.LEFT : Side.RIGHT, 90 + i * 230 % 560, 5);
        foreach (var (i, beat) in level.Hits(part, "x..............."))
            for (var row = i % 2; row < ROWS; row += 2)
                level.Body(
                    beat, Bodies.Pigeon, i % 2 == 0 ? 20 : LevelSheet.WIDTH - 20, (row + 0.5f) * LevelSheet.HEIGHT / ROWS, 220, i % 2 == 0 ? 0 : 180, 330,
                    3.5f);
    }

    /// <summary>Do robots dream? Slowly, it seems, and of round things.</summary>
    static void dream(LevelSheet level, bool isHard)
    {
        var part = level["dream"];
        foreach (var (i, beat) in level.Hits(part, isHard ? "x..............." : "x...............|................"))
        {
            var (sin, cos) = MathF.SinCos(i * 2.4f);
            level.Hole(beat, MID_X + cos * 400, MID_Y + sin * 200, 170, 0.3f, warn: 6, hold: isHard ? 4 : 6);
        }
        foreach (var (i, beat) in level.Hits(part, isHard ? "......x.......x." : "................|........x.......", fromBar: 2))
            level.Ball(beat, 160 + i * 310 % 960, 10, 90, 2.6f, 36);
    }

    /// <summary>Searchlights from the corners, then the countdown again and twice as fast.</summary>
    static void alarm(LevelSheet level, bool isHard)
    {
        var part = level["alarm"];
        foreach (var (i, beat) in level.Hits(part, isHard ? "x.......x......." : "x...............", bars: 7))
        {
            level.Ray(beat, 0, 0, 12 + i % 7 * 10, isHard ? 480 : 200);
            level.Ray(beat, LevelSheet.WIDTH, LevelSheet.HEIGHT, 192 + i % 7 * 10, isHard ? 480 : 200);
        }
    }

    /// <summary>The hive wakes up in the middle, and four petals of robots turn around it.</summary>
    static void swarm(LevelSheet level, bool isHard)
    {
        var petals = isHard ? 6 : 4;
        var part = level["swarm"];
        var length = part.Bars * level.Score.BeatsPerBar;
        level.Hole(level.Start(part), MID_X, MID_Y, 150, 0, warn: 6, hold: length - 2);
        foreach (var (i, beat) in level.Hits(part, "x.....x.....x...", bars: part.Bars - 1))
            for (var petal = 0; petal < petals; petal++)
            {
                var angle = i * 11f + petal * 360f / petals;
                var (sin, cos) = MathF.SinCos(angle * MathF.PI / 180);
                level.Ball(beat, MID_X + cos * 60, MID_Y + sin * 60, angle, 4.2f, 17);
            }
    }

    /// <summary>Home in close order: beams in the columns, and the largest above or below.</summary>
    static void homeward(LevelSheet level, bool isHard)
    {
        var part = level["homeward"];
        foreach (var (i, beat) in level.Hits(part, "x...............|................"))
            level.Body(
                beat, Bodies.Pigeon, i % 2 == 0 ? 40 : LevelSheet.WIDTH - 40, i % 2 == 0 ? 130 : 590, isHard ? 560 : 460, i % 2 == 0 ? 0 : 180, 260);
        foreach (var (i, beat) in level.Hits(part, isHard ? "....x.....x....." : "................|x.......x......."))
            level.Beam(beat, i % 2 == 0 ? Side.DOWN : Side.UP, 220 + i * 300 % 900, isHard ? 560 : 300);
    }

    /// <summary>The last ones switch off, and the view leaves them behind.</summary>
    static void landing(LevelSheet level, bool isHard)
    {
        level.Drift(level.Start(level["landing"]), 0, -0.2f);
        foreach (var (i, beat) in level.Hits(level["landing"], isHard ? "x.....x...x....." : "x...............", bars: 5))
            level.Square(beat, Side.DOWN, 240 + i * 270 % 860, 4);
    }
}
