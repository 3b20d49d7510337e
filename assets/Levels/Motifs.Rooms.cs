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

    /// <summary>One below, and the other one above before it is gone.</summary>
    public static void Trains(LevelSheet level, Stroke s)
    {
        const float thick = 215;
        var isBelow = s.Index % 3 != 1;
        level.Flood(s.Beat, isBelow ? Side.RIGHT : Side.LEFT, isBelow ? HEIGHT - thick / 2 - s.Pitch * 60 : thick / 2 + s.Pitch * 60, thick, s.Warn, 4.5f);
    }
}
