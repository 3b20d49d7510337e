using Side = Qvx.Game.ModelSideEnum;

namespace Qvx.Assets;

/// <summary>What keeps a motif company in builds and between the drops. Each follows the bass or the tune through its section.</summary>
static class Ideas
{
    const float WIDTH = LevelSheet.WIDTH, HEIGHT = LevelSheet.HEIGHT, MID_X = WIDTH / 2, MID_Y = HEIGHT / 2, EDGE = 12;

    /// <summary>There and back again, in so many steps.</summary>
    static float swing(int index, int steps) => (index / steps % 2 == 0 ? index % steps : steps - 1 - index % steps) / (steps - 1f);

    /// <summary>A slab takes one third of the room after another: the one where the bass is.</summary>
    public static void Slabs(LevelSheet level, Passage passage)
    {
        var last = -1;
        foreach (var s in passage.Strokes(Role.Bass, 3))
        {
            var third = (int)(s.Pitch * 2.99f);
            if (third == last) third = (third + 1 + s.Index % 2) % 3;
            last = third;
            // from its middle one walks out of it in time
            level.Flood(s.Beat, s.IsEven ? Side.RIGHT : Side.LEFT, HEIGHT - (third + 0.5f) * HEIGHT / 3, 205, s.Warn + 1, 1);
        }
    }

    /// <summary>Two searchlights turn in opposite corners.</summary>
    public static void Searchlights(LevelSheet level, Passage passage)
    {
        foreach (var s in passage.Strokes(Role.Bass, 2))
        {
            var degrees = 4 + swing(s.Index, 7) * 80;
            level.Ray(s.Beat, 0, 0, degrees, s.Size(170), s.Warn);
            level.Ray(s.Beat, WIDTH, HEIGHT, 180 + degrees, s.Size(170), s.Warn);
        }
    }

    /// <summary>Small squares in ranks with a gap that goes with the bass.</summary>
    public static void Ranks(LevelSheet level, Passage passage)
    {
        const int places = 9;
        var side = passage.Pick([Side.LEFT, Side.RIGHT, Side.DOWN]);
        var length = side.isHorizontal() ? HEIGHT : WIDTH;
        foreach (var s in passage.Strokes(Role.Bass, 3))
        {
            var gap = (int)((s.Pitch + s.Elsewhere) / 2 * (places - 2.01f));
            for (var place = 0; place < places; place++)
                if (place < gap || place > gap + 2)
                    level.Square(s.Beat, side, length * (place + 0.5f) / places, 3.6f + s.Heat);
        }
    }

    /// <summary>Two beams come together from the edges, and part again.</summary>
    public static void Jaws(LevelSheet level, Passage passage)
    {
        var isUpright = passage.Pick([true, false]);
        var length = isUpright ? WIDTH : HEIGHT;
        foreach (var s in passage.Strokes(Role.Bass, 2))
        {
            var reach = length * (0.04f + swing(s.Index, 5) * 0.36f);
            level.Beam(s.Beat, isUpright ? Side.DOWN : Side.RIGHT, reach, s.Size(200), s.Warn);
            level.Beam(s.Beat, isUpright ? Side.UP : Side.LEFT, length - reach, s.Size(200), s.Warn);
        }
    }

    /// <summary>Every other column, then the ones between.</summary>
    public static void Columns(LevelSheet level, Passage passage)
    {
        const int columns = 8;
        foreach (var s in passage.Strokes(Role.Bass, 4))
            for (var column = s.Index % 2; column < columns; column += 2)
                level.Flood(s.Beat, s.IsEven ? Side.DOWN : Side.UP, (column + 0.5f) * WIDTH / columns, 122, s.Warn, 0.75f);
    }

    /// <summary>An upright beam and a lying one meet where the tune is.</summary>
    public static void Crossing(LevelSheet level, Passage passage)
    {
        foreach (var s in passage.Strokes(Role.Lead, 2))
        {
            level.Beam(s.Beat, s.IsEven ? Side.DOWN : Side.UP, s.AnyX, s.Size(190), s.Warn);
            level.Beam(s.Beat, s.IsEven ? Side.RIGHT : Side.LEFT, s.Y, s.Size(190), s.Warn);
        }
    }

    /// <summary>Tiles of a floor come up where the bass is, and stay for a while.</summary>
    public static void Tiles(LevelSheet level, Passage passage)
    {
        const float tile = 160;
        foreach (var s in passage.Strokes(Role.Bass, 1.5f))
        {
            float column = MathF.Floor(s.Elsewhere * 7.99f), row = MathF.Floor((s.Pitch + s.Index * 0.29f) % 1 * 3.99f);
            level.Bar(s.Beat, column * tile + 6, HEIGHT - (row + 0.5f) * 180, 0, tile - 12, 580, s.Warn, 2.5f);
        }
    }

    /// <summary>Something opens in the middle and throws petals of balls.</summary>
    public static void Petals(LevelSheet level, Passage passage)
    {
        const float reach = 60;
        const int petals = 3;
        float x = passage.Pick([480f, 640f, 800f]), turn = passage.Pick([17f, -17f]), opens = passage.Start + level.BeatsFor(1.1f);
        level.Hole(opens, x, MID_Y, 2 * reach + 40, 0, level.BeatsFor(1.1f), passage.End - opens - 1);
        foreach (var s in passage.Strokes(Role.Bass, 2))
            for (var petal = 0; s.Beat > opens + 0.5f && petal < petals; petal++)
            {
                var angle = s.Index * turn + petal * 360f / petals;
                var (sin, cos) = MathF.SinCos(angle * MathF.PI / 180);
                level.Ball(s.Beat, x + cos * reach, MID_Y + sin * reach, angle, 2.7f + s.Heat, 18);
            }
    }

    /// <summary>A frame of beams closes in, stays a moment, and opens.</summary>
    public static void Frame(LevelSheet level, Passage passage)
    {
        foreach (var s in passage.Strokes(Role.Bass, 3))
        {
            float closed = swing(s.Index, 5), x = 60 + closed * (250 + s.Pitch * 110), y = 40 + closed * (120 + s.Pitch * 70);
            level.Beam(s.Beat, Side.DOWN, x, s.Size(170), s.Warn);
            level.Beam(s.Beat, Side.UP, WIDTH - x, s.Size(170), s.Warn);
            level.Beam(s.Beat, Side.RIGHT, y, s.Size(170), s.Warn);
            level.Beam(s.Beat, Side.LEFT, HEIGHT - y, s.Size(170), s.Warn);
        }
    }

    /// <summary>A star turns in the middle like the hands of a clock.</summary>
    public static void Hands(LevelSheet level, Passage passage)
    {
        var step = passage.Pick([21, -21]);
        foreach (var s in passage.Strokes(Role.Bass, 2)) level.Star(s.Beat, MID_X, MID_Y, 3, s.Index * step, s.Warn);
    }

    /// <summary>A broom sweeps above, the next one below; between them one changes the floor.</summary>
    public static void Brooms(LevelSheet level, Passage passage)
    {
        foreach (var s in passage.Strokes(Role.Bass, level.BeatsFor(3.2f)))
        {
            // a beam that moves reaches to the left of its way
            var speed = 4.2f + s.Heat;
            void sweep() => level.Sweep(s.Beat, 60, MID_Y - 15, 0, speed, s.Size(170), s.Warn);
            if (s.IsEven) sweep();
            else level.MirrorY(() => level.MirrorX(sweep));
        }
    }

    /// <summary>Poles stand up from the floor and hang from the ceiling in turn, and fall over: the way leads past their knobs.</summary>
    public static void Poles(LevelSheet level, Passage passage)
    {
        foreach (var s in passage.Strokes(Role.Bass, level.BeatsFor(2.2f)))
            level.Pole(s.Beat, s.IsEven, 90 + s.Elsewhere * 1100, s.IsEven ? 340 : 380, s.Elsewhere < 0.5f, false, s.Warn + 1);
    }

    /// <summary>A square wakes up near one corner after another, turns, and shoots: for the quiet parts.</summary>
    public static void Turrets(LevelSheet level, Passage passage)
    {
        foreach (var s in passage.Strokes(Role.Lead, 8))
        {
            var corner = s.Index % 4;
            level.Corner(s.Beat, corner is 0 or 3 ? 250 : WIDTH - 250, corner < 2 ? 190 : HEIGHT - 190, 45, corner % 2 == 0 ? 7 : -7, s.Warn + 1, 1.25f);
        }
    }
}
