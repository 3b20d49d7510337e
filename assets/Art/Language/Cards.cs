using static Qvx.Assets.Palette;

namespace Qvx.Assets;

/// <summary>What a card is made of: its face, and the edge below it.</summary>
readonly record struct Stock(uint Face, uint Edge, float Thickness)
{
    /// <summary>What is chosen or must be read.</summary>
    public static readonly Stock Bright = new(Cream, CreamEdge, 10);
    /// <summary>What can be chosen.</summary>
    public static readonly Stock Dark = new(Layer2, Ink, 6);
    /// <summary>What other cards lie on.</summary>
    public static readonly Stock Low = new(Layer1, Ink, 8);
    /// <summary>What is set, and small marks.</summary>
    public static readonly Stock Mint = new(0xFF9FE3C8, 0xFF4E9E86, 4);
    /// <summary>What was earned, and nothing else.</summary>
    public static readonly Stock Prize = new(Gold, GoldEdge, 8);

    /// <summary>The face alone, and what it sinks onto.</summary>
    public Stock Bare => this with { Thickness = 0 };
    public Stock Below => new(Edge, Edge, 0);

    public static Stock Of(int player) => new(Palette.Player[player], PlayerEdge[player], 8);

    // part of the names of shared symbols
    public override string ToString() => $"{Face:X}{Edge:X}{Thickness}";
}

enum Corner { None, TopLeft, TopRight, BottomRight, BottomLeft }

/// <summary>
/// Cards as clips, from their top left corner. Larger ones are put together from plain boxes and one small corner, so that a card
/// as large as the screen takes no more room in the atlas than a button.
/// </summary>
static class Cards
{
    /// <summary>Up to this area a card is one picture, so that it can fade.</summary>
    const float SMALL = 32000;

    /// <summary>A symbol that many share: drawn when it is first asked for.</summary>
    public static Symbol Once(this Document book, string id, Action<Symbol> draw, int frames = 1)
    {
        if (book.Has(id)) return book.Get(id);
        var symbol = book.Symbol(id, frames);
        draw(symbol);
        return symbol;
    }

    /// <summary>A shared symbol with a look a frame. It stands still until the game picks one.</summary>
    public static Symbol States(this Document book, string id, int frames, Action<Symbol> draw) =>
        book.Once(id, symbol => draw(symbol.Stop(1)), frames);

    public static Symbol Card(this Document book, float width, float height, Stock stock, Corner round = Corner.TopRight, float radius = 34) =>
        book.Once($"CARD_{width}x{height}_{stock}_{round}{radius}", card =>
        {
            if (width * height < SMALL)
            {
                var outline = Outline.Card(width, height, at(Corner.TopLeft), at(Corner.TopRight), at(Corner.BottomRight), at(Corner.BottomLeft));
                card.Put(new Sketch().Card(outline.At(width / 2, height / 2), stock.Face, stock.Edge, stock.Thickness));
                return;
            }
            // the edge shows only below; at the top it would shine through the round corner
            var isLow = round is Corner.BottomLeft or Corner.BottomRight;
            var top = isLow ? height / 2 : height - 1;
            if (stock.Thickness > 0) lay(card, top, width, height + stock.Thickness - top, stock.Edge, isLow ? round : Corner.None, radius);
            lay(card, 0, width, height, stock.Face, round, radius);
            float at(Corner corner) => corner == round ? radius : 0;
        });

    static void lay(Symbol card, float y, float width, float height, uint colour, Corner round, float radius)
    {
        void box(float x, float top, float w, float h) => card.Put(new Sketch(Outline.Bar(x, top, w, h), colour));
        if (round == Corner.None)
        {
            box(0, y, width, height);
            return;
        }
        bool isLeft = round is Corner.TopLeft or Corner.BottomLeft, isTop = round is Corner.TopLeft or Corner.TopRight;
        // parts lie a little over each other, so that no seam shows
        const float over = 2;
        box(isLeft ? radius : 0, y, width - radius, height);
        box(isLeft ? 0 : width - radius - over, isTop ? y + radius : y, radius + over, height - radius);
        var corner = card.Document.Once($"CORNER_{colour:X}_{radius}", symbol => symbol.Put(new Sketch(
            new VectorPath().MoveTo(-over, 0).LineTo(0, 0).QuadTo(radius, 0, radius, radius).LineTo(radius, radius + over).LineTo(-over, radius + over).Close(),
            colour)));
        card.Put(corner).At(isLeft ? radius : width - radius, isTop ? y : y + height).Scale(isLeft ? -1 : 1, isTop ? 1 : -1);
    }

    /// <summary>A player's piece as a thick card. Turn it here, not as a clip: an edge is always below.</summary>
    public static Symbol Player(this Document book, int player, float radius, float turn = 0) =>
        book.Once($"PLAYER_{player}_{radius}_{turn}", piece => piece.Put(new Sketch().Card(
            Outline.Player(player, radius).At(0, 0, turn), Palette.Player[player], PlayerEdge[player], MathF.Round(radius * 0.26f))));

    /// <summary>What a piece has left in a card: the edge shows at its top, and the ground below.</summary>
    public static Sketch Hole(VectorPath outline, float depth = 8, uint edge = CreamEdge, uint ground = Ground) =>
        new Sketch(outline, edge).Add(new VectorShape(outline.At(0, depth)) { Fill = ground, Within = outline });

    /// <summary>Where a piece is still to be cut.</summary>
    public static Sketch Missing(VectorPath outline) =>
        new Sketch().Add(new VectorShape(outline) { Stroke = Mist, StrokeWidth = 3, DashOn = 8, DashOff = 6 });

    /// <summary>A tear line: holes from top to bottom, as on a checkpoint.</summary>
    public static void Perforate(this Symbol symbol, float x, float y, float height, uint ground)
    {
        const float step = 24;
        var hole = symbol.Document.Once($"PERFORATION_{ground:X}", bite => bite.Put(new Sketch(Outline.Circle(7), ground)));
        var count = (int)(height / step);
        for (var i = 0; i < count; i++) symbol.Put(hole).At(x, y + (height - (count - 1) * step) / 2 + i * step);
    }

    /// <summary>Empty children that the game fills.</summary>
    public static void Places(this Symbol symbol, params ReadOnlySpan<string> names)
    {
        foreach (var name in names) symbol.Put(symbol.Document.Place(), name);
    }

    public static Symbol Place(this Document book) => book.Once("PLACE", _ => { });
}
