using Side = Qvx.Game.ModelSideEnum;

namespace Qvx.Assets;

/// <summary>What takes a part of the room away: lanes and blocks.</summary>
static partial class Motifs
{
    /// <summary>A small block lights up and stays for a while.</summary>
    public static void Pixel(LevelSheet level, Stroke s)
    {
        for (var i = 0; i < 2; i++)
            level.Block(s.Beat, (MathF.Floor((s.Elsewhere + i * 0.45f) % 1 * 10) + 0.5f) * 128, 660 - (MathF.Floor(s.Pitch * 5.99f) + i * 3) % 6 * 120, 96, 5);
    }

    /// <summary>Long enough to walk out of it, and a moment more.</summary>
    static float longWarning(LevelSheet level, float way) => level.BeatsFor(Math.Max(1.1f, way / 300 + 0.4f));

    /// <summary>The room shrinks to a lane at the height of the note.</summary>
    public static void Lane(LevelSheet level, Stroke s)
    {
        const float half = 125;
        float y = Math.Clamp(s.Y, half, HEIGHT - half), above = y - half, below = HEIGHT - y - half, warn = longWarning(level, Math.Max(above, below));
        if (above > 20) level.Flood(s.Beat, Side.RIGHT, above / 2, above, warn, 1.25f);
        if (below > 20) level.Flood(s.Beat, Side.LEFT, HEIGHT - below / 2, below, warn, 1.25f);
    }
}
