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
}
