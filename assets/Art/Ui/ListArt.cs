/*
 * Registers three symbols, LIST_BAR, LIST_WARNING and LIST_GROUND, which are reached through the
 * book because Draw returns nothing. The ground takes its moving pieces from drawPieces, a clip of
 * its own, so they can be played while the ground stands still.
 */
using static Qvx.Assets.Palette;

namespace Qvx.Assets;

/// <summary>Bars from the left edge to choose from, and the ground behind them.</summary>
static class ListArt
{
    public static void Draw(Document book)
    {
        var bar = book.Symbol("LIST_BAR", 2);
        bar.Put(new Sketch().Card(Outline.Card(660, 56, 0, 28, 0, 0).At(290, 0), Layer2, Ink, 6)).During(1, 1);
        // Half the width less the offset is 40 in both frames (330 - 290, 358 - 318), so the left
        // edge stays put and only the right one grows, by 56.
        bar.Put(new Sketch().Card(Outline.Card(716, 56, 0, 28, 0, 0).At(318, 0), Cream, CreamEdge, 10)).During(2, 2);
        bar.Text("nameTxt", 30, 420, Cream).At(64, -20).Hold(2).At(92, -20).Colour(Ink);
        bar.Text("detailTxt", 18, 190, Mist, "r").At(410, -12).Hold(2).At(458, -12).Colour(Ink);

        // a word from the right edge that stays
        var warning = book.Symbol("LIST_WARNING");
        warning.Put(new Sketch().Card(Outline.Card(640, 52, 0, 0, 0, 24).At(-300, 14), Layer2, Ink, 6));
        warning.Text("nameTxt", 20, 560, Gold, "r").At(-584, 2);

        var ground = book.Symbol("LIST_GROUND");
        ground.Put(new Sketch(Outline.Bar(-40, -40, 1360, 800), Ground));
        ground.Put(new Sketch(Outline.Circle(430), Layer1).Fill(Outline.Circle(250), Layer2)).At(1120, 420);
        ground.Put(drawPieces(book), "piecesMc");
        ground.Put(book.Logo(66)).At(907, 96);
    }

    /// <summary>They hop when somebody plays the clip: on the beat.</summary>
    static Symbol drawPieces(Document book)
    {
        const int hop = 13;
        var pieces = book.Symbol("LIST_PIECES", hop).Stop(hop);
        (int Player, float X, float Y, float Turn)[] places = [(1, 1010, 300, 14), (2, 1166, 380, -18), (3, 1000, 500, 10), (4, 1140, 560, 0)];
        // Each piece ends on the height it began with, such as 300, 282, 300 for the first, so
        // playing the clip again shows no jump.
        foreach (var (player, x, y, turn) in places)
            pieces.Put(book.Player(player, 54, turn)).At(x, y)
                .To(4, EasingFloat.Ease.EaseOutQuad).At(x, y - 18).To(hop, EasingFloat.Ease.EaseInQuad).At(x, y);
        return pieces;
    }
}
