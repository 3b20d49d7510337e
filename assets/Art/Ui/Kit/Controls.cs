using static Qvx.Assets.Palette;

namespace Qvx.Assets;

/// <summary>What players set. Off is a hole, on is the piece that fits it; whatever has an amount is counted in beats.</summary>
static class Controls
{
    /// <summary>Twenty beats that grow louder, a frame for each number of them, from none. Its origin is at the left, halfway down.</summary>
    public static Symbol Slider(this Document book, float width, float height) => book.States($"SLIDER_{width}", 21, slider =>
    {
        const int beats = 20;
        slider.Put(new Sketch(Outline.Bar(-8, -height / 2 - 3, width + 16, height + 6), Ink));
        for (var i = 0; i < beats; i++)
        {
            float step = width / beats, tall = 5 + (height - 5) * i / (beats - 1);
            var beat = Outline.Bar(i * step, height / 2 - tall, step - 4, tall);
            slider.Put(new Sketch(beat, Layer2));
            slider.Put(new Sketch(beat, Cream)).From(i + 2);
        }
    });

    /// <summary>A hole, and on frame 2 the piece that fits it, with a tick on it.</summary>
    public static Symbol Tick(this Document book, float size = 28) => book.States($"TICK_{size}", 2, tick =>
    {
        tick.Put(Unticked(size));
        tick.Put(Ticked(size)).From(2);
    });

    public static Sketch Unticked(float size) => Cards.Hole(box(size), 5, Ink, Layer2);

    public static Sketch Ticked(float size)
    {
        var mark = Outline.Polygon(-10, -1, -3.5f, 6, 9, -9, 13, -5, -3.5f, 13, -14, 3).At(0, -4, 0, size / 32, size / 32);
        return new Sketch().Card(box(size).At(0, -3), Stock.Mint.Face, Stock.Mint.Edge, Stock.Mint.Thickness).Fill(mark, Ink);
    }

    static VectorPath box(float size) => Outline.Square(size).Soft(size * 0.16f);

    /// <summary>A window for one of many values, and an arrow on either side.</summary>
    public static Symbol Choice(this Document book, float width, float height = 28) => book.Once($"CHOICE_{width}", choice =>
    {
        choice.Put(new Sketch(Outline.Bar(-width / 2 + 18, -height / 2, width - 36, height), Ink));
        foreach (var side in new[] { -1, 1 })
            choice.Put(new Sketch(Outline.Box(30, height), Ink).Fill(Outline.Polygon(-5, -8, 8, 0, -5, 8), Stock.Mint.Face))
                .At(side * (width / 2 - 7), 0).Scale(side, 1);
    });
}
