using Side = Qvx.Game.ModelSideEnum;

namespace Qvx.Assets;

/// <summary>
/// Small machines in step. They march in file, fly in formation, and stamp the floor in turns: left foot, right foot. In the swarm they pour out of
/// their hive in the middle like the petals of a flower, and the player walks round with it.
/// </summary>
static class FlyingRobotsLevel
{
    const int COLUMNS = 6;
    const float COLUMN = Stage.WIDTH / COLUMNS, MID_X = Stage.WIDTH / 2, MID_Y = Stage.HEIGHT / 2;

    public static Stage Normal(Score score)
    {
        var stage = new Stage(score);
        boot(stage);
        march(stage);
        countdown(stage, stage["countdown"], false);
        flight(stage);
        stamp(stage, stage["formation"], "x...............", 8);
        dream(stage);
        alarm(stage);
        swarm(stage);
        homeward(stage);
        landing(stage);

        foreach (var name in new[] { "countdown", "dream", "swarm" }) stage.Checkpoint(stage.Start(stage[name]));
        stage.Checkpoint(score.Bars * score.BeatsPerBar);
        return stage;
    }

    /// <summary>One after the other they wake up.</summary>
    static void boot(Stage stage)
    {
        foreach (var (i, beat) in stage.Hits(stage["boot"], "x...............", fromBar: 2)) stage.Square(beat, Side.LEFT, 160 + i * 190 % 460, 5);
    }

    /// <summary>Files of four on two lanes, and the snare draws a line now and then.</summary>
    static void march(Stage stage)
    {
        var part = stage["march"];
        foreach (var (i, beat) in stage.Hits(part, "x...x...x...x...|................"))
        {
            var file = i / 4;
            stage.Square(beat, file % 2 == 0 ? Side.LEFT : Side.RIGHT, 110 + file * 230 % 520, 6);
            stage.Square(beat, file % 2 == 0 ? Side.LEFT : Side.RIGHT, 170 + file * 230 % 520, 6);
        }
        foreach (var (i, beat) in stage.Hits(part, "................|....x.......x...", fromBar: 2)) stage.Beam(beat, i % 2 == 0 ? Side.DOWN : Side.UP, 200 + i * 410 % 900, 200);
    }

    /// <summary>Three, two, one: the frame shrinks with every second beat.</summary>
    static void countdown(Stage stage, Section part, bool isFast)
    {
        foreach (var (i, beat) in stage.Hits(part, isFast ? "x.......x......." : "x...............", bars: 6))
        {
            var step = i % 6;
            stage.Beam(beat, Side.RIGHT, 40 + step * 36, 170);
            stage.Beam(beat, Side.LEFT, Stage.HEIGHT - 40 - step * 36, 170);
            stage.Beam(beat, Side.DOWN, 60 + step * 62, 170);
            stage.Beam(beat, Side.UP, Stage.WIDTH - 60 - step * 62, 170);
        }
    }

    /// <summary>They fly like geese, from both sides in turn, while beams fall on the snare.</summary>
    static void flight(Stage stage)
    {
        var part = stage["flight"];
        foreach (var (i, beat) in stage.Hits(part, "x...............|................"))
        {
            float y = 180 + i * 170 % 400;
            for (var bird = -2; bird <= 2; bird++)
            {
                // the wings start later than the head
                var late = Math.Abs(bird) * 0.5f;
                stage.Ball(beat + late, i % 2 == 0 ? 12 : Stage.WIDTH - 12, y + bird * 52, i % 2 == 0 ? 0 : 180, 6, 20);
            }
        }
        foreach (var (i, beat) in stage.Hits(part, "....x.......x...|............x...", fromBar: 2)) stage.Beam(beat, i % 2 == 0 ? Side.DOWN : Side.UP, 150 + i * 390 % 1000, 180, warn: 5);
    }

    /// <summary>Left foot, right foot: every other column, then the ones between.</summary>
    static void stamp(Stage stage, Section part, string pattern, int bars)
    {
        foreach (var (i, beat) in stage.Hits(part, pattern, bars: bars))
            for (var column = i % 2; column < COLUMNS; column += 2)
                stage.Flood(beat, i % 2 == 0 ? Side.DOWN : Side.UP, (column + 0.5f) * COLUMN, COLUMN * 0.88f, warn: 3.5f, hold: 0.75f);
    }

    /// <summary>Do robots dream? Slowly, it seems, and of round things.</summary>
    static void dream(Stage stage)
    {
        var part = stage["dream"];
        foreach (var (i, beat) in stage.Hits(part, "x...............|................"))
        {
            var (sin, cos) = MathF.SinCos(i * 2.4f);
            stage.Hole(beat, MID_X + cos * 400, MID_Y + sin * 200, 230, 0.6f, warn: 6, hold: 8);
        }
        foreach (var (i, beat) in stage.Hits(part, "................|........x.......", fromBar: 2)) stage.Ball(beat, 160 + i * 310 % 960, 10, 90, 2.6f, 36);
    }

    /// <summary>Searchlights from the corners, then the countdown again and twice as fast.</summary>
    static void alarm(Stage stage)
    {
        var part = stage["alarm"];
        foreach (var (i, beat) in stage.Hits(part, "x.......x.......", bars: 7))
        {
            stage.Ray(beat, -20, -20, 12 + i % 7 * 10, 200);
            stage.Ray(beat, Stage.WIDTH + 20, Stage.HEIGHT + 20, 192 + i % 7 * 10, 200);
        }
    }

    /// <summary>The hive wakes up in the middle, and four petals of robots turn around it.</summary>
    static void swarm(Stage stage)
    {
        const int petals = 4;
        var part = stage["swarm"];
        var length = part.Bars * stage.Score.BeatsPerBar;
        stage.Hole(stage.Start(part), MID_X, MID_Y, 150, 0, warn: 6, hold: length - 2);
        foreach (var (i, beat) in stage.Hits(part, "x.....x.....x...", bars: part.Bars - 1))
            for (var petal = 0; petal < petals; petal++)
            {
                var angle = i * 11f + petal * 360f / petals;
                var (sin, cos) = MathF.SinCos(angle * MathF.PI / 180);
                stage.Ball(beat, MID_X + cos * 60, MID_Y + sin * 60, angle, 4.2f, 17);
            }
    }

    /// <summary>Home in close order: stamping in the columns, a slab above or below.</summary>
    static void homeward(Stage stage)
    {
        var part = stage["homeward"];
        foreach (var (i, beat) in stage.Hits(part, "x...............|................")) stage.Wall(beat, i % 2 == 0 ? Side.RIGHT : Side.LEFT, i % 2 == 0 ? 130 : 590, 150, hold: 3);
        foreach (var (i, beat) in stage.Hits(part, "................|x.......x.......")) stage.Beam(beat, i % 2 == 0 ? Side.DOWN : Side.UP, 220 + i * 300 % 900, 300);
    }

    /// <summary>The last ones switch off.</summary>
    static void landing(Stage stage)
    {
        foreach (var (i, beat) in stage.Hits(stage["landing"], "x...............", bars: 5)) stage.Square(beat, Side.DOWN, 240 + i * 270 % 860, 4);
    }
}
