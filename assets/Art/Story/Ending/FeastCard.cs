using static Qvx.Assets.Palette;

namespace Qvx.Assets;

/// <summary>The invitation: a card with a hole for each who was printed on it. The press has a shape, too, which many things are cut to.</summary>
static class FeastCard
{
    public const float WIDTH = 760, HEIGHT = 300, HOLE = 55;
    const float STEP = 170;

    /// <summary>Where a player's hole is, from the middle of the card.</summary>
    public static float Place(int player) => (player - 2.5f) * STEP;

    /// <summary>Whole, or with its holes.</summary>
    public static Sketch Sheet(bool isCut)
    {
        var sheet = new Sketch().Card(Outline.Card(WIDTH, HEIGHT, 0, 60, 0, 0), Cream, CreamEdge, 12);
        for (var player = 1; isCut && player <= 4; player++) sheet.Cut(Outline.Player(player, HOLE).At(Place(player), 0));
        return sheet;
    }

    public static Symbol Holes(Document book) => book.Once("FEAST_CARD", card => card.Put(Sheet(true)));

    /// <summary>A player who sits in its hole.</summary>
    public static Symbol Seated(Document book, int player) => book.Once("FEAST_SEATED" + player, piece =>
        piece.Put(new Sketch { Detail = 1.5f }.Card(Outline.Player(player, HOLE - 2), Player[player], PlayerEdge[player], 5)));

    /// <summary>The card with who sits in it.</summary>
    public static Symbol With(Document book, params ReadOnlySpan<int> players)
    {
        var seated = players.ToArray();
        return book.Once("FEAST_CARD_" + string.Join("", seated), card =>
        {
            card.Put(Holes(book));
            foreach (var player in seated) card.Put(Seated(book, player)).At(Place(player), 0);
        });
    }
}
