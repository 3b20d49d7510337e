using Side = Qvx.Game.ModelSideEnum;

namespace Qvx.Assets;

/// <summary>
/// Up, up, down, down, left, right, left, right: toast comes in that order, and whoever knows the code is never surprised. In between an old game is played:
/// a snake, and what it eats. At last the code is entered for the whole room.
/// </summary>
static class CheatCodesLevel
{
    const float MID_X = LevelSheet.WIDTH / 2, MID_Y = LevelSheet.HEIGHT / 2, SQUARE = 62;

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
        all(level, parts[11], isHard, 0);
        all(level, parts[12], isHard, CODE.Length / 2);
        enter(level, parts[12]);
        // start
        level.Burst(level.End(parts[13]) - 4, MID_X, MID_Y, isHard ? 14 : 8, 0, Side.UP, warn: 8);

        foreach (var i in new[] { 3, 6, 10 }) level.Checkpoint(level.Start(parts[i]));
        level.Checkpoint(score.Bars * score.BeatsPerBar);
        return level;
    }

    /// <summary>A slice of toast for each key, a bar apart. Its arrow says the same, and its lane lights up first.</summary>
    static void code(LevelSheet level, Section part, int squares)
    {
        foreach (var (i, beat) in level.Hits(part, "x..............."))
        {
            var side = CODE[i % CODE.Length];
            var length = side.isHorizontal() ? LevelSheet.HEIGHT : LevelSheet.WIDTH;
            key(level, beat, side, (i * 0.37f + part.FirstBar * 0.21f) % 1 * (length - squares * SQUARE - 60) + 60, squares);
        }
    }

    static void key(LevelSheet level, float beat, ModelSide side, float from, int squares)
    {
        float place = from + (squares - 1) * SQUARE / 2, turn = side.isLeft() ? 90 : side.getAngle() + 90;
        var (x, y) = side.isHorizontal() ? (side.isLeft() ? LevelSheet.WIDTH : 0, place) : (place, side.isUp() ? LevelSheet.HEIGHT : 0);
        level.Body(beat, Bodies.Toast, x, y, squares * SQUARE, side.getAngle(), 150, warn: 3, turn: turn);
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

    /// <summary>The last key goes down through the middle, from top to bottom.</summary>
    static void enter(LevelSheet level, Section part) => level.Flood(level.End(part) - 2, Side.DOWN, MID_X, 240, 5);

    /// <summary>The code for the whole room: what lies behind the arrow of each key is gone. On normal it is typed once, slowly.</summary>
    static void all(LevelSheet level, Section part, bool isHard, int typed)
    {
        foreach (var (i, beat) in level.Hits(part, isHard ? "x..............." : "x...............|................"))
        {
            var side = CODE[(i + typed) % CODE.Length];
            var isSide = side.isHorizontal();
            // up: the lower half, and so on
            float length = isSide ? LevelSheet.WIDTH : LevelSheet.HEIGHT, thick = length * (isHard ? 0.42f : 0.37f);
            var place = side.isUp() || side.isLeft() ? length - thick / 2 : thick / 2;
            var comes = isSide ? side.isLeft() ? Side.DOWN : Side.UP : side.isUp() ? Side.LEFT : Side.RIGHT;
            level.Flood(beat, comes, place, thick, isHard ? 3.9f : 6, isHard ? 1 : 2);
            level.Jerk(beat, side.getOpposite(), 14);
            // nobody types with a thumb on the middle
            if (i % 2 == 1) key(level, beat + (isHard ? 2 : 4), side, (isSide ? MID_Y : MID_X) - 2 * SQUARE + i * 29 % SQUARE, 3);
        }
    }
}
