using static Qvx.Assets.Palette;
using static Qvx.Game.ModelFlashAnimationEnum;

namespace Qvx.Assets;

/// <summary>The credits roll over the panel of the options: lines of three kinds, and pictures between them.</summary>
static class CreditsArt
{
    const float MIDDLE = (OptionsArt.ROW_X + 1280) / 2, WIDTH = 720;

    public static void Draw(Document book)
    {
        book.Symbol(UI_OPTIONS_CREDITS_ANIM).Put(book.Place(), "emptyMc").At(MIDDLE, 0);
        book.Symbol(FX_CREDITS_HEADER_TEXT).Words("text_tf", 0, 0, 24, WIDTH, Stock.Mint.Face, "c");
        book.Symbol(FX_CREDITS_TEXT_TEXT).Words("text_tf", 0, 0, 22, WIDTH, Cream, "c");
        book.Symbol(FX_CREDITS_SUBTEXT_TEXT).Words("text_tf", 0, 0, 18, WIDTH, Mist, "c");

        // the studio, two who gave money and music, two hearts, the workshop, two more who gave music
        var image = book.Symbol(FX_CREDITS_IMAGE, 8).Stop(1);
        image.Put(book.Logo(60)).During(1, 1).At(-95, 0);
        foreach (var (frame, piece) in new[] { (2, 5), (3, 2), (7, 3), (8, 4) }) image.Put(drawRecord(piece)).During(frame, frame);
        image.Put(Heart(40)).During(4, 4);
        image.Put(Heart(20)).During(5, 5);
        image.Put(book.Player(6, 34)).During(6, 6);
    }

    static Sketch drawRecord(int piece) => new Sketch(Outline.Circle(44), Ink).Fill(Outline.Circle(24), Stock.Mint.Face).Fill(Outline.Player(piece, 12), Ink);

    /// <summary>Two circles and what a square leaves of itself between them.</summary>
    public static Sketch Heart(float size)
    {
        var sketch = new Sketch();
        foreach (var (y, colour) in new[] { (size * 0.2f, CreamEdge), (0f, Cream) })
            sketch.Fill(Outline.Circle(size * 0.5f).At(-size * 0.354f, y - size * 0.354f), colour)
                .Fill(Outline.Circle(size * 0.5f).At(size * 0.354f, y - size * 0.354f), colour).Fill(Outline.Square(size).At(0, y, 45), colour);
        return sketch;
    }
}
