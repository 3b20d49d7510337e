using Ease = Qvx.Game.EasingFloat.Ease;

namespace Qvx.Assets;

/// <summary>The change of screen: two halves of card shut along a slanted cut, and slide apart again.</summary>
static class CurtainArt
{
    public const int FRAMES = 24;
    const float SLANT = 16, APART = 1100, WIDTH = 1100, HEIGHT = 1500;

    /// <summary>Around the middle of the screen, where the origin usually is. Without a frame to shut on they are shut from the start.</summary>
    public static void Curtain(this Symbol symbol, uint colour, float x = 0, float y = 0, int shuts = 0, int opens = int.MaxValue)
    {
        // turned boxes need no room in the atlas; they overlap by a little, so that no seam shows
        var (sin, cos) = MathF.SinCos(SLANT * MathF.PI / 180);
        foreach (var side in new[] { -1, 1 })
        {
            var reach = side * (WIDTH / 2 - 1);
            var half = symbol.Put(new Sketch(Outline.Box(WIDTH, HEIGHT), colour)).Turn(SLANT).At(x + reach * cos, y + reach * sin);
            if (shuts > 0) half.From(shuts).By(side * APART, 0).To(shuts + FRAMES, Ease.EaseInCubic).By(-side * APART, 0);
            if (opens < symbol.Frames) half.Until(opens + FRAMES).Hold(opens).To(opens + FRAMES, Ease.EaseInCubic).By(side * APART, 0);
        }
    }
}
