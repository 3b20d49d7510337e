namespace Qvx.Assets;

/// <summary>Big letters out of card, each of which has lost the pieces of players: the name of the game, and the ranks.</summary>
static class CutLetters
{
    /// <summary>Of the outlines below, which lie around the origin.</summary>
    const float HEIGHT = 300;
    const float LOGO_EDGE = 16;

    static readonly Dictionary<char, (VectorPath Body, VectorPath[] Holes)> LETTERS = new()
    {
        ['Q'] = (Outline.Circle(150), [Outline.Circle(62).At(-14, -14), Outline.Regular(5, 74, -70).At(104, 112)]),
        ['V'] = (Outline.Polygon(-170, -150, 170, -150, 0, 150), [Outline.Polygon(-80, -184, 80, -184, 0, -42)]),
        ['X'] = (Outline.Box(292, 300),
            [Outline.Square(62), .. new[] { 0, 90, 180, 270 }.Select(turn => Outline.Polygon(-84, -176, 84, -176, 0, -66).At(0, 0, turn))]),
        ['Z'] = (Outline.Box(284, 300), [Outline.Polygon(-170, -62, 26, -62, -142, 70, -170, 70), Outline.Polygon(170, 62, -26, 62, 142, -70, 170, -70)]),
        // two pentagons, one from either side
        ['S'] = (Outline.Card(268, 300, 120, 40, 120, 40),
            [Outline.Polygon(-46, -64, 0, -98, 160, -98, 160, -30, 0, -30), Outline.Polygon(46, 64, 0, 98, -160, 98, -160, 30, 0, 30)]),
        ['A'] = (Outline.Polygon(-56, -150, 56, -150, 158, 150, -158, 150),
            [Outline.Player(2, 50).At(0, 2), Outline.Polygon(-40, 160, -30, 96, 30, 96, 40, 160)]),
        ['B'] = (
            new VectorPath().MoveTo(-128, -150).LineTo(30, -150).CubicTo(128, -150, 134, -34, 72, -8)
                .CubicTo(156, 14, 152, 150, 36, 150).LineTo(-128, 150).Close(),
            [Outline.Player(1, 33).At(-16, -74), Outline.Player(1, 40).At(-10, 68)]),
        // the circle, and it took the way out with it
        ['C'] = (Outline.Circle(150), [Outline.Player(4, 66), Outline.Polygon(10, -40, 170, -84, 170, 84, 10, 40)]),
    };

    static readonly (char Letter, float X)[] LOGO = [('Q', 150), ('V', 470), ('X', 802)];

    /// <summary>From 1, as results count them.</summary>
    public static char OfRank(int rank) => "CBAS"[rank - 1];

    public static Symbol Letter(this Document book, char letter, Stock stock, float height = HEIGHT) => book.Once($"LETTER_{letter}_{stock}_{height}", symbol =>
    {
        var (body, holes) = LETTERS[letter];
        var size = height / HEIGHT;
        VectorPath sized(VectorPath path, float y = 0) => path.At(0, y, 0, size, size);
        if (stock.Thickness > 0)
        {
            var below = new Sketch();
            for (var y = stock.Thickness; y > 0; y -= 2) below.Fill(sized(body, y), stock.Edge);
            // the edge shows at the top of a hole, too
            foreach (var hole in holes) below.Add(new VectorShape(sized(hole, stock.Thickness)) { Cut = true, Within = sized(hole) });
            symbol.Put(below);
        }
        var face = new Sketch(sized(body), stock.Face);
        foreach (var hole in holes) face.Cut(sized(hole));
        symbol.Put(face);
    });

    /// <summary>What is printed on a letter, in its own colours.</summary>
    public static Sketch Print(char letter, VectorShape print, float height = HEIGHT)
    {
        var (body, holes) = LETTERS[letter];
        var size = height / HEIGHT;
        var sketch = new Sketch().Add(print with { Within = body.At(0, 0, 0, size, size) });
        foreach (var hole in holes) sketch.Cut(hole.At(0, 0, 0, size, size));
        return sketch;
    }

    /// <summary>The name of the game, its left end at the origin.</summary>
    public static Symbol Logo(this Document book, float height) => book.Once($"LOGO_{height}", logo =>
    {
        var size = height / HEIGHT;
        var stock = Stock.Bright with { Thickness = height > 100 ? LOGO_EDGE * size : 0 };
        foreach (var (letter, x) in LOGO) logo.Put(book.Letter(letter, stock, height)).At(x * size, 0);
    });
}
