using static Qvx.Assets.Palette;

namespace Qvx.Assets;

/// <summary>
/// The invitation: a card with a hole for each who was printed on it. It ends in a tear, and what was torn off turns up at the very end: with a fifth hole.
/// </summary>
static class FeastCard
{
    public const float WIDTH = 760, HEIGHT = 300, HOLE = 55;
    const float STEP = 170, LAST_X = 482, END = 600, CORNER = 60;

    /// <summary>How far the paper reaches at the tear, from above to below.</summary>
    static readonly float[] TEAR = [384, 366, 391, 372, 396, 370, 388, 364, 381];

    /// <summary>Where a player's hole is, from the middle of the card.</summary>
    public static float Place(int player) => (player - 2.5f) * STEP;

    /// <summary>Whole, or with its holes.</summary>
    public static Sketch Sheet(bool isCut)
    {
        // torn paper is white inside
        var sheet = new Sketch().Card(torn(-WIDTH / 2, 9), 0xFFFFFFFF, CreamEdge, 12).Fill(torn(-WIDTH / 2, 0), Cream);
        for (var player = 1; isCut && player <= 4; player++) sheet.Cut(Outline.Player(player, HOLE).At(Place(player), 0));
        return sheet;
    }

    /// <summary>What was torn off, as it lies beside the rest.</summary>
    public static Symbol TornOff(Document book) => book.Once("FEAST_TORN", piece => piece.Put(new Sketch().Card(torn(END, 0), Cream, CreamEdge, 12)
        .Cut(LastGuest.Cut.At(LAST_X, 77, 0, 0.6f, 0.6f))));

    /// <summary>From the tear to a straight end, which has a round corner if it is the end of the whole card.</summary>
    static VectorPath torn(float end, float further)
    {
        const float top = -HEIGHT / 2;
        var path = new VectorPath().MoveTo(TEAR[0] + further, top);
        for (var i = 1; i < TEAR.Length; i++) path.LineTo(TEAR[i] + further, top + i * HEIGHT / (TEAR.Length - 1));
        path.LineTo(end, -top);
        return (end < 0 ? path.LineTo(end, top) : path.LineTo(end, top + CORNER).QuadTo(end, top, end - CORNER, top)).Close();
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
