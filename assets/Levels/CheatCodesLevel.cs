using Side = Qvx.Game.ModelSideEnum;

namespace Qvx.Assets;

/// <summary>
/// Up, up, down, down, left, right, left, right: squares march in that order, and whoever knows the code is never surprised. In between an old game is played:
/// a snake, and what it eats. At last the code is entered for the whole room.
/// </summary>
static class CheatCodesLevel
{
    const float MID_X = LevelSheet.WIDTH / 2, MID_Y = LevelSheet.HEIGHT / 2;

    static readonly ModelSide[] CODE = [Side.UP, Side.UP, Side.DOWN, Side.DOWN, Side.LEFT, Side.RIGHT, Side.LEFT, Side.RIGHT];

    public static LevelSheet Write(Score score, bool isHard)
    {
        var level = new LevelSheet(score);
        var parts = score.Sections;
        code(level, parts[1], isHard ? 5 : 3);
        code(level, parts[2], isHard ? 5 : 4);
        snakes(level, parts[3], isHard);
        code(level, parts[5], isHard ? 6 : 4);
        pills(level, parts[6], isHard);
        code(level, parts[8], isHard ? 6 : 4);
        snakes(level, parts[8], false);
        breakfast(level, parts[9], isHard);
        coins(level, parts[10], isHard);
        all(level, parts[11], isHard);
        all(level, parts[12], isHard);
        // start
        level.Burst(level.End(parts[13]) - 4, MID_X, MID_Y, isHard ? 20 : 12, 0, Side.UP, warn: 8);

        foreach (var i in new[] { 3, 6, 10 }) level.Checkpoint(level.Start(parts[i]));
        level.Checkpoint(score.Bars * score.BeatsPerBar);
        return level;
    }

    /// <summary>A rank for each key, a bar apart, with one free place.</summary>
    static void code(LevelSheet level, Section part, int squares)
    {
        foreach (var (i, beat) in level.Hits(part, "x..............."))
        {
            var side = CODE[i % CODE.Length];
            var length = side.isHorizontal() ? LevelSheet.HEIGHT : LevelSheet.WIDTH;
            var from = (i * 0.37f + part.FirstBar * 0.21f) % 1 * (length - squares * 72 - 60) + 60;
            for (var square = 0; square < squares; square++) level.Square(beat, side, from + square * 72, 5.5f);
        }
    }

    /// <summary>It swims along the walls of its old screen.</summary>
    static void snakes(LevelSheet level, Section part, bool isHard)
    {
        foreach (var (i, beat) in level.Hits(part, isHard ? "x...............|................" : "x...............|................|................"))
        {
            float y = 150 + i * 210 % 460;
            void swim() => level.Snake(beat, 6, y, 0, isHard ? 6 : 5, 55);
            if (i % 2 == 0) swim();
            else level.MirrorX(swim);
        }
    }

    /// <summary>They tumble through on three floors, a step every second beat.</summary>
    static void pills(LevelSheet level, Section part, bool isHard)
    {
        float[] floors = [600, 140, 370];
        foreach (var (i, beat) in level.Hits(
            part, isHard ? "x...............|................" : "x...............|................|................", bars: part.Bars - 2))
        {
            var y = floors[i % 3];
            void tumble() => level.Pill(beat, beat + 12, 0, y, 0, isHard ? 130 : 110);
            if (i % 2 == 0) tumble();
            else level.MirrorX(tumble);
        }
        foreach (var (i, beat) in level.Hits(part, "................|........x.......")) level.Beam(beat, Side.DOWN, 200 + i * 370 % 900, 200, warn: 5);
    }

    /// <summary>A snake, its breakfast, and time to look at it.</summary>
    static void breakfast(LevelSheet level, Section part, bool isHard)
    {
        var start = level.Start(part) + 4;
        foreach (var again in isHard ? new[] { 0, 14 } : [0])
        {
            level.Pill(start + again, start + again + 12, 0, MID_Y, 0, 80);
            level.Snake(start + again + 4, 6, MID_Y, 0, 5, 50);
        }
    }

    /// <summary>What cheats are for: coins hang in the air, turn at the press of a key, circle, and get their weight back.</summary>
    static void coins(LevelSheet level, Section part, bool isHard)
    {
        const string name = "coins";
        const float radius = 210;
        float start = level.Start(part), count = isHard ? 9 : 6;
        for (var coin = 0; coin < count; coin++)
        {
            var (sin, cos) = MathF.SinCos(coin / count * MathF.Tau);
            level.Ball(start + coin * 0.25f, MID_X + radius * cos, MID_Y + radius * sin, 0, 0, 30);
            level.Name(name);
        }
        level.Front(start + 3, name);
        foreach (var beat in new[] { 4, 6 }) level.Swing(start + beat, name, MID_X, MID_Y, 90, hold: 1);
        level.Orbit(start + 8, name, MID_X, MID_Y, 1.5f, hold: 4);
        level.Throw(start + 12.25f, name, 0, -5);
        level.Weigh(start + 12.25f, name, Side.DOWN, 3);
    }

    /// <summary>The code for the whole room: what lies behind the arrow of each key is gone. Two bars of up and down, then the sides.</summary>
    static void all(LevelSheet level, Section part, bool isHard)
    {
        foreach (var (i, beat) in level.Hits(part, "x..............."))
        {
            var key = CODE[i % CODE.Length];
            var isSide = key.isHorizontal();
            // up: the lower half, and so on
            float length = isSide ? LevelSheet.WIDTH : LevelSheet.HEIGHT, thick = length * (isSide && !isHard && i % CODE.Length < 6 ? 0.4f : 0.5f);
            var place = key.isUp() || key.isLeft() ? length - thick / 2 : thick / 2;
            level.Flood(beat, isSide ? key.isLeft() ? Side.DOWN : Side.UP : key.isUp() ? Side.LEFT : Side.RIGHT, place, thick, warn: 3.9f, hold: 1);
            level.Jerk(beat, key.getOpposite(), 14);
            if (isHard && i % 2 == 1) level.Square(beat + 2, key, 80 + i * 170 % (isSide ? 560 : 1100), 5);
        }
    }
}
