using Side = Qvx.Game.ModelSideEnum;

namespace Qvx.Assets;

/// <summary>Attacks that make sense together: each fills a section with one idea that a player can read. Heavier sections have more of it.</summary>
static class Ideas
{
    /// <summary>How many of the eight sixteenth steps of a pattern are used.</summary>
    static string pulse(float energy) => energy < 0.35f ? "x..............." : energy < 0.7f ? "x.......x......." : "x...x...x...x...";

    /// <summary>Beams climb like stairs; whoever climbs along is safe.</summary>
    public static void Stairs(LevelSheet level, Section section, float energy, Dice dice)
    {
        var isUpright = dice.Next(2) == 0;
        float length = isUpright ? LevelSheet.WIDTH : LevelSheet.HEIGHT, step = length / (5 + dice.Next(3));
        var size = 120 + energy * 160;
        foreach (var (i, beat) in level.Hits(section, pulse(energy)))
        {
            var place = step / 2 + i * step % length;
            level.Beam(beat, isUpright ? i % 2 == 0 ? Side.DOWN : Side.UP : i % 2 == 0 ? Side.RIGHT : Side.LEFT, place, size);
        }
    }

    /// <summary>Two beams come together from the edges, and part again.</summary>
    public static void Jaws(LevelSheet level, Section section, float energy, Dice dice)
    {
        const int steps = 4;
        var isUpright = dice.Next(2) == 0;
        var length = isUpright ? LevelSheet.WIDTH : LevelSheet.HEIGHT;
        foreach (var (i, beat) in level.Hits(section, pulse(energy)))
        {
            var closed = i / steps % 2 == 0 ? i % steps : steps - 1 - i % steps;
            // the middle stays open
            var reach = length * (0.08f + closed * 0.085f);
            foreach (var place in new[] { reach, length - reach })
                level.Beam(beat, isUpright ? Side.DOWN : place == reach ? Side.RIGHT : Side.LEFT, place, 140 + energy * 100);
        }
    }

    /// <summary>A slab takes one third of the room after another.</summary>
    public static void Thirds(LevelSheet level, Section section, float energy, Dice dice)
    {
        var isUpright = dice.Next(3) == 0;
        var third = (isUpright ? LevelSheet.WIDTH : LevelSheet.HEIGHT) / 3;
        var last = -1;
        foreach (var (i, beat) in level.Hits(section, energy < 0.7f ? "x..............." : "x.......x......."))
        {
            var place = dice.Next(3);
            if (place == last) place = (place + 1) % 3;
            last = place;
            level.Wall(beat, isUpright ? i % 2 == 0 ? Side.DOWN : Side.UP : i % 2 == 0 ? Side.RIGHT : Side.LEFT, third * (place + 0.5f), isUpright ? 140 : 118);
        }
    }

    /// <summary>Spiked balls cross in a wave.</summary>
    public static void Shoal(LevelSheet level, Section section, float energy, Dice dice)
    {
        var fromLeft = dice.Next(2) == 0;
        var speed = 3 + energy * 2.5f;
        foreach (var (i, beat) in level.Hits(section, energy < 0.4f ? "x.......x......." : "x...x...x...x..."))
        {
            var y = LevelSheet.HEIGHT * (0.5f + 0.42f * MathF.Sin(i * 0.7f + dice.Next(3) * 0.1f));
            level.Ball(beat, fromLeft ? 10 : LevelSheet.WIDTH - 10, y, fromLeft ? 0 : 180, speed, 20 + i % 4 * 6);
        }
    }

    /// <summary>Holes open in turn around the middle.</summary>
    public static void Pools(LevelSheet level, Section section, float energy, Dice dice)
    {
        var turn = dice.Next(6) * 60f;
        foreach (var (i, beat) in level.Hits(section, energy < 0.5f ? "x..............." : "x.......x......."))
        {
            var (sin, cos) = MathF.SinCos((turn + i * 144) * MathF.PI / 180);
            level.Hole(beat, LevelSheet.WIDTH / 2 + cos * 420, LevelSheet.HEIGHT / 2 + sin * 220, 200 + energy * 90, 0.4f, 4, 2.5f);
        }
    }

    /// <summary>A star turns in the middle like the hands of a clock.</summary>
    public static void Hands(LevelSheet level, Section section, float energy, Dice dice)
    {
        var rays = energy < 0.5f ? 2 : energy < 0.8f ? 3 : 4;
        var step = dice.Next(2) == 0 ? 18 : -18;
        foreach (var (i, beat) in level.Hits(section, energy < 0.5f ? "x..............." : "x.......x......."))
            level.Star(beat, LevelSheet.WIDTH / 2, LevelSheet.HEIGHT / 2, rays, i * step);
    }

    /// <summary>Small squares in ranks with a gap that wanders.</summary>
    public static void Ranks(LevelSheet level, Section section, float energy, Dice dice)
    {
        const int places = 8;
        var side = new[] { Side.LEFT, Side.RIGHT, Side.DOWN }[dice.Next(3)];
        var length = side.isHorizontal() ? LevelSheet.HEIGHT : LevelSheet.WIDTH;
        foreach (var (i, beat) in level.Hits(section, energy < 0.6f ? "x..............." : "x.......x......."))
        {
            var gap = 1 + (i * 3 + dice.Next(2)) % (places - 3);
            for (var place = 0; place < places; place++)
                if (place < gap || place > gap + 2)
                    level.Square(beat, side, length * (place + 0.5f) / places, 4 + energy);
        }
    }

    /// <summary>Balls rain from above along the melody.</summary>
    public static void Rain(LevelSheet level, Section section, float energy, Dice dice)
    {
        var drift = dice.Next(2) == 0 ? 90 : 75;
        foreach (var (i, beat) in level.Hits(section, energy < 0.5f ? "x.......x......." : "x...x...x...x..."))
            level.Ball(beat, 60 + i * 383 % 1160, 8, drift, 2.6f + energy * 2, 16 + i % 3 * 8);
    }

    /// <summary>A frame of beams closes in, stays a moment, and opens.</summary>
    public static void Keyhole(LevelSheet level, Section section, float energy, Dice dice)
    {
        const int steps = 5;
        float left = 130 + dice.Next(3) * 90, top = 70 + dice.Next(3) * 40;
        foreach (var (i, beat) in level.Hits(section, energy < 0.7f ? "x..............." : "x.......x......."))
        {
            var closed = (i / steps % 2 == 0 ? i % steps : steps - 1 - i % steps) / (steps - 1f);
            level.Beam(beat, Side.DOWN, left * (0.3f + closed), 150);
            level.Beam(beat, Side.UP, LevelSheet.WIDTH - (460 - left) * (0.3f + closed), 150);
            level.Beam(beat, Side.RIGHT, top * (0.3f + closed), 130);
            level.Beam(beat, Side.LEFT, LevelSheet.HEIGHT - (260 - top) * (0.3f + closed), 130);
        }
    }

    /// <summary>Every other column, then the ones between.</summary>
    public static void Columns(LevelSheet level, Section section, float energy, Dice dice)
    {
        var columns = 4 + dice.Next(3);
        var width = LevelSheet.WIDTH / columns;
        foreach (var (i, beat) in level.Hits(section, energy < 0.75f ? "x..............." : "x.......x......."))
            for (var column = i % 2; column < columns; column += 2)
                level.Flood(beat, i % 2 == 0 ? Side.DOWN : Side.UP, (column + 0.5f) * width, width * 0.84f, warn: 3.5f, hold: 0.75f);
    }

    /// <summary>Two searchlights turn in opposite corners.</summary>
    public static void Lighthouses(LevelSheet level, Section section, float energy, Dice dice)
    {
        const int steps = 8;
        var isMirrored = dice.Next(2) == 0;
        void write()
        {
            foreach (var (i, beat) in level.Hits(section, energy < 0.5f ? "x..............." : "x.......x......."))
            {
                float step = i / steps % 2 == 0 ? i % steps : steps - 1 - i % steps, degrees = 8 + step * 10;
                level.Ray(beat, 0, 0, degrees, 140 + energy * 100);
                level.Ray(beat, LevelSheet.WIDTH, LevelSheet.HEIGHT, 180 + degrees, 140 + energy * 100);
            }
        }
        if (isMirrored) level.MirrorX(write);
        else write();
    }

    /// <summary>An upright beam and a lying one meet in a point that walks around the room.</summary>
    public static void Crossing(LevelSheet level, Section section, float energy, Dice dice)
    {
        var turn = dice.Next(8) * 45f;
        foreach (var (i, beat) in level.Hits(section, pulse(energy * 0.9f)))
        {
            var (sin, cos) = MathF.SinCos((turn + i * 50) * MathF.PI / 180);
            level.Beam(beat, i % 2 == 0 ? Side.DOWN : Side.UP, LevelSheet.WIDTH / 2 + cos * 430, 130 + energy * 90);
            level.Beam(beat, i % 2 == 0 ? Side.RIGHT : Side.LEFT, LevelSheet.HEIGHT / 2 + sin * 230, 130 + energy * 90);
        }
    }

    /// <summary>Something opens in the middle and throws petals of balls.</summary>
    public static void Bloom(LevelSheet level, Section section, float energy, Dice dice)
    {
        float x = LevelSheet.WIDTH * (0.4f + dice.Next(3) * 0.1f), y = LevelSheet.HEIGHT / 2, turn = dice.Next(2) == 0 ? 13 : -13;
        var petals = energy < 0.6f ? 3 : 4;
        level.Hole(level.Start(section) + 2, x, y, 130, 0, warn: 4, hold: section.Bars * level.Score.BeatsPerBar - 4);
        foreach (var (i, beat) in level.Hits(section, energy < 0.5f ? "........x......." : "....x.......x...", bars: section.Bars - 1))
            for (var petal = 0; petal < petals; petal++)
            {
                var angle = i * turn + petal * 360f / petals;
                var (sin, cos) = MathF.SinCos(angle * MathF.PI / 180);
                level.Ball(beat, x + cos * 55, y + sin * 55, angle, 3 + energy * 1.5f, 18);
            }
    }

    /// <summary>A square wakes up near one corner after another, turns, and shoots.</summary>
    public static void Turrets(LevelSheet level, Section section, float energy, Dice dice)
    {
        var first = dice.Next(4);
        foreach (var (i, beat) in level.Hits(section, "x...............|................"))
        {
            var corner = (i + first) % 4;
            level.Corner(
                beat, corner is 0 or 3 ? 250 : LevelSheet.WIDTH - 250, corner < 2 ? 190 : LevelSheet.HEIGHT - 190, 45,
                corner % 2 == 0 ? 5 + energy * 4 : -5 - energy * 4, hold: 1.5f);
        }
    }
}
