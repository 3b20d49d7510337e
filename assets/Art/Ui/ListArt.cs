using static Qvx.Assets.Palette;

namespace Qvx.Assets;

/// <summary>Bars from the left edge to choose from, and the ground behind them.</summary>
static class ListArt
{
    public static void Draw(Document book)
    {
        var bar = book.Symbol("LIST_BAR", 2);
        bar.Put(new Sketch().Card(Outline.Card(660, 56, 0, 28, 0, 0).At(290, 0), Layer2, Ink, 6)).During(1, 1);
        bar.Put(new Sketch().Card(Outline.Card(716, 56, 0, 28, 0, 0).At(318, 0), Cream, CreamEdge, 10)).During(2, 2);
        bar.Text("nameTxt", 30, 420, Cream).At(64, -20).Hold(2).At(92, -20).Colour(Ink);
        bar.Text("detailTxt", 18, 190, Mist, "r").At(410, -12).Hold(2).At(458, -12).Colour(Ink);

        var ground = book.Symbol("LIST_GROUND");
        ground.Put(new Sketch(Outline.Bar(-40, -40, 1360, 800), Ground));
        ground.Put(new Sketch(Outline.Circle(430), Layer1).Fill(Outline.Circle(250), Layer2)).At(1120, 420);
        ground.Put(drawPieces(book), "piecesMc");
        logo(ground, 940, 96, 0.22f);
    }

    /// <summary>They hop when somebody plays the clip: on the beat.</summary>
    static Symbol drawPieces(Document book)
    {
        const int hop = 13;
        var pieces = book.Symbol("LIST_PIECES", hop).Stop(hop);
        (int Player, float X, float Y, float Turn)[] places = [(1, 1010, 300, 14), (2, 1166, 380, -18), (3, 1000, 500, 10), (4, 1140, 560, 0)];
        foreach (var (player, x, y, turn) in places)
            pieces.Put(new Sketch().Card(Outline.Player(player, 54).At(0, 0, turn), Player[player], PlayerEdge[player], 13)).At(x, y)
                .To(4, EasingFloat.Ease.EaseOutQuad).At(x, y - 18).To(hop, EasingFloat.Ease.EaseInQuad).At(x, y);
        return pieces;
    }

    /// <summary>Letters of card. The pieces that are missing in them are the players.</summary>
    static void logo(Symbol on, float x, float y, float size)
    {
        var q = new Sketch().Card(Outline.Circle(150), Cream, CreamEdge, 16).Cut(Outline.Circle(62).At(-14, -14)).Cut(Outline.Regular(5, 74, -70).At(104, 112));
        var v = new Sketch().Card(Outline.Polygon(-170, -150, 170, -150, 0, 150), Cream, CreamEdge, 16).Cut(Outline.Polygon(-62, -152, 62, -152, 0, -42));
        var cross = new Sketch().Card(Outline.Box(292, 300), Cream, CreamEdge, 16).Cut(Outline.Square(62));
        foreach (var turn in new[] { 0, 90, 180, 270 }) cross.Cut(Outline.Polygon(-80, -170, 80, -170, 0, -66).At(0, 0, turn));
        on.Put(q).At(x, y).Scale(size);
        on.Put(v).At(x + 320 * size, y).Scale(size);
        on.Put(cross).At(x + 652 * size, y).Scale(size);
    }
}
