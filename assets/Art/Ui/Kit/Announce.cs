using static Qvx.Assets.Palette;
using Ease = Qvx.Game.EasingFloat.Ease;

namespace Qvx.Assets;

/// <summary>Big words that strike on the beat. Their origin is the middle of the screen.</summary>
static class Announce
{
    /// <summary>The frame on which the words strike, and the game shakes the screen.</summary>
    const int PUNCH = 19;
    const float SLANT = -5, HEIGHT = 230, AWAY = 1500;

    /// <summary>A slanted band shoots across, the words fall on it, and it tears away to both sides.</summary>
    public static void Shout(this Document book, ModelFlashAnimation row, string says = "", int frames = 90) =>
        book.Band(row.id!, says, Stock.Bright, frames);

    public static Symbol Band(this Document book, string id, string says, Stock stock, int frames)
    {
        var fall = -AWAY * MathF.Tan(SLANT * MathF.PI / 180);
        var band = book.Symbol(id, frames);
        foreach (var (colour, y) in new[] { (stock.Edge, 16f), (stock.Face, 0f) })
            band.Put(new Sketch(Outline.Box(AWAY, HEIGHT), colour)).At(-AWAY, fall + y).Turn(SLANT)
                .Hold(4).To(PUNCH - 3, Ease.EaseOutCubic).At(0, y)
                .Hold(frames - 16).To(frames, Ease.EaseInCubic).At(AWAY, y - fall);
        var words = book.Symbol(id + "_WORDS");
        words.Words(says == "" ? "txt" : says, 0, 0, 180, 1080, Ink, "c");
        band.Put(words, "txtMc").Turn(SLANT).Scale(2.6f).Alpha(0)
            .Hold(PUNCH - 5).Alpha(1).To(PUNCH, Ease.EaseInQuad).Scale(0.94f).To(PUNCH + 6).Scale(1)
            .Hold(frames - 16).To(frames, Ease.EaseInCubic).At(AWAY, -fall);
        return band;
    }
}
