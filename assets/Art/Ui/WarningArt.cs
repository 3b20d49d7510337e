using static Qvx.Assets.Palette;

namespace Qvx.Assets;

/// <summary>A word from the right edge that stays.</summary>
static class WarningArt
{
    public static void Draw(Document book)
    {
        var warning = book.Symbol("LIST_WARNING");
        warning.Put(new Sketch().Card(Outline.Card(640, 52, 0, 0, 0, 24).At(-300, 14), Layer2, Ink, 6));
        warning.Text("nameTxt", 20, 560, Gold, "r").At(-584, 2);
    }
}
