using Side = Qvx.Game.ModelSideEnum;

namespace Qvx.Assets;

/// <summary>What takes a part of the room away: water, keys, walls, tiles.</summary>
static partial class Motifs
{
    /// <summary>A small block lights up and stays for a while.</summary>
    public static void Pixel(LevelSheet level, Stroke s)
    {
        for (var i = 0; i < 2; i++)
            level.Block(s.Beat, (MathF.Floor((s.Elsewhere + i * 0.45f) % 1 * 10) + 0.5f) * 128, 660 - (MathF.Floor(s.Pitch * 5.99f) + i * 3) % 6 * 120, 96, 5);
    }

    /// <summary>Water stands as high as the note.</summary>
    public static void Water(LevelSheet level, Stroke s)
    {
        var high = 110 + s.Pitch * 300;
        level.Flood(s.Beat, Side.RIGHT, s.IsEven ? HEIGHT - high / 2 : high / 2, high, longWarning(level, high), 1.5f);
    }

    /// <summary>Long enough to walk out of it, and a moment more.</summary>
    static float longWarning(LevelSheet level, float way) => level.BeatsFor(Math.Max(1.1f, way / 300 + 0.4f));

    /// <summary>One of ten keys goes down for as long as the note sounds.</summary>
    public static void Key(LevelSheet level, Stroke s)
    {
        var key = MathF.Floor(s.Pitch * 9.99f);
        level.Beam(s.Beat, Side.DOWN, (key + 0.5f) * 128, 470, s.Warn, Math.Clamp(s.Length, 0.5f, 2));
        level.Beam(s.Beat, Side.DOWN, ((key + 3 + s.Index % 4) % 10 + 0.5f) * 128, 470, s.Warn, 0.5f);
    }

    /// <summary>The room shrinks to a lane at the height of the note.</summary>
    public static void Lane(LevelSheet level, Stroke s)
    {
        const float half = 125;
        float y = Math.Clamp(s.Y, half, HEIGHT - half), above = y - half, below = HEIGHT - y - half, warn = longWarning(level, Math.Max(above, below));
        if (above > 20) level.Flood(s.Beat, Side.RIGHT, above / 2, above, warn, 1.25f);
        if (below > 20) level.Flood(s.Beat, Side.LEFT, HEIGHT - below / 2, below, warn, 1.25f);
    }

    /// <summary>Up, up, down, down, left, right, left, right.</summary>
    public static void Cheat(LevelSheet level, Stroke s)
    {
        ModelSide[] keys = [Side.UP, Side.UP, Side.DOWN, Side.DOWN, Side.LEFT, Side.RIGHT, Side.LEFT, Side.RIGHT];
        var key = keys[s.Index % keys.Length];
        // a row of arrows that point there
        if (key.isHorizontal())
            for (var i = 0; i < 3; i++) level.Bar(s.Beat, key.isRight() ? 640 : -20, 110 + s.Pitch * 70 + i * 215, 0, 660, s.Size(250), s.Warn);
        else
            for (var i = 0; i < 5; i++) level.Bar(s.Beat, 70 + s.Pitch * 110 + i * 250, key.isDown() ? 340 : -20, 90, 400, s.Size(250), s.Warn);
    }

    /// <summary>Two keys of a board with three rows.</summary>
    public static void Keys(LevelSheet level, Stroke s)
    {
        for (var finger = 0; finger < 2; finger++)
        {
            int row = (s.Index + finger) % 3, column = (int)(s.Pitch * 6.99f + finger * 4 + row) % 7;
            level.Bar(s.Beat, 40 + column * 174 + row * 12, 120 + row * 240, 0, 150, 760, s.Warn, 1);
        }
    }

    /// <summary>A column, then a floor of the house.</summary>
    public static void House(LevelSheet level, Stroke s)
    {
        if (s.IsEven) level.Flood(s.Beat, s.Pitch > 0.5f ? Side.DOWN : Side.UP, (MathF.Floor(s.Elsewhere * 5) + 0.5f) * 256, 240, s.Warn, 1.5f);
        else level.Flood(s.Beat, Side.RIGHT, (MathF.Floor((1 - s.Pitch) * 3.99f) + 0.5f) * 180, 170, s.Warn, 1.5f);
    }

    /// <summary>One below, and the other one above before it is gone.</summary>
    public static void Trains(LevelSheet level, Stroke s)
    {
        const float thick = 215;
        var isBelow = s.Index % 3 != 1;
        level.Flood(s.Beat, isBelow ? Side.RIGHT : Side.LEFT, isBelow ? HEIGHT - thick / 2 - s.Pitch * 60 : thick / 2 + s.Pitch * 60, thick, s.Warn, 4.5f);
    }

    /// <summary>A large tile comes up, and the joint beside it.</summary>
    public static void Tile(LevelSheet level, Stroke s)
    {
        float column = MathF.Floor(s.Elsewhere * 5), x = column * 256, y = 660 - MathF.Floor(s.Pitch * 2.99f) * 240;
        level.Bar(s.Beat, x + 18, y - 60, 0, 220, 820, s.Warn, 1.5f);
        level.Beam(s.Beat + 0.5f, s.IsEven ? Side.DOWN : Side.UP, column == 4 ? x : x + 256, s.Size(80), s.Warn);
    }

    /// <summary>Spiked poles from above and below snap shut, one after the other, and swim off.</summary>
    public static void Bite(LevelSheet level, Stroke s) =>
        level.Pole(s.Beat, s.IsEven, s.AnyX, s.IsEven ? 330 + (1 - s.Pitch) * 170 : 390 - s.Pitch * 170, s.AnyX > MID_X, true, s.Warn + 1, 1);

    /// <summary>It pops up and sails away.</summary>
    public static void Sail(LevelSheet level, Stroke s)
    {
        var x = s.IsEven ? 110 + s.Pitch * 420 : 1170 - s.Pitch * 420;
        level.Oar(s.Beat, x, 330 + s.Elsewhere * 210, 90, s.IsEven ? 180 : 0, s.Warn, 1.5f);
        level.Ball(s.Beat + 0.5f, WIDTH - x, HEIGHT - 12, 270, 4 + s.Heat, 26);
        // and the wind that it sails with
        level.Beam(s.Beat + 1, s.IsEven ? Side.LEFT : Side.RIGHT, s.Y, s.Size(240), s.Warn);
    }
}
