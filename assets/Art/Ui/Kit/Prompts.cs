using static Qvx.Assets.Palette;

namespace Qvx.Assets;

/// <summary>Buttons by their place on the pad, as every family has them. Menu and start are the same one there, but not on a keyboard.</summary>
enum Press { Accept, Dash, Back, Third, Fourth, Left, Right, Menu, View, Start }

/// <summary>
/// Keys and pad buttons, with a frame for each of nine families of devices. The place among four dots tells which one is meant,
/// the sign is that of the family: frames 1, 7 and 9 have shapes, 2, 3, 5 and 8 letters, 6 places alone, and 4 is the keyboard.
/// A last one is for whoever holds only one half of a pad.
/// </summary>
static class Prompts
{
    const int FAMILIES = 9, KEYBOARD = 4;
    const float SIZE = 17, FROM_MIDDLE = 11, REST = 20, KEY = 52, TEXT = 26;

    // south, east, west, north
    static readonly (float X, float Y)[] PLACES = [(0, 1), (1, 0), (-1, 0), (0, -1)];
    static readonly string[] SIGNS = ["", "xosv", "ABXY", "ABXY", "", "BAYX", "....", "xosv", "ABXY", "xosv"];

    /// <summary>Where the game writes the label of a key, name its clip and field: "cKeyMc/cKeyTxt".</summary>
    public static Symbol Glyph(this Document book, Press button, string named = "") => book.States($"GLYPH_{button}{named}", ViewButtonTuto.ONE_HAND, glyph =>
    {
        for (var family = 1; family <= FAMILIES; family++)
            if (family != KEYBOARD) glyph.Put(button >= Press.Left ? shoulder(button) : face(button, family), $"family{family}Mc").During(family, family);
        glyph.Put(oneHand(button), "oneHandMc").During(ViewButtonTuto.ONE_HAND, ViewButtonTuto.ONE_HAND);
        if (named == "") glyph.Put(book.Key(button)).During(KEYBOARD, KEYBOARD);
        // the game looks for it whatever is shown
        else glyph.Put(book.NamedKey(named.Split('/')[1]), named.Split('/')[0]).Scale(0).Hold(KEYBOARD).Scale(1).Hold(KEYBOARD + 1).Scale(0);
    });

    public static Symbol Key(this Document book, Press button) => book.Once($"KEY_{button}", key =>
    {
        if (button is not (Press.Accept or Press.Dash or Press.Start))
        {
            key.Put(Cap(KEY));
            key.Words("keyTxt", 0, -3, 20, KEY, Ink, "c", text: button switch
            {
                Press.Back => "esc",
                Press.Third => "Q",
                Press.Fourth => "O",
                Press.Left => "Q",
                Press.Right => "E",
                _ => "P",
            });
            return;
        }
        VectorPath down = new VectorPath().MoveTo(11, -11).LineTo(11, 0).LineTo(-11, 0), head = new VectorPath().MoveTo(-4, -7).LineTo(-11, 0).LineTo(-4, 7);
        key.Put(Cap(KEY + 8).Line(down, Ink, 4.5f, false).Line(head, Ink, 4.5f, false));
    });

    /// <summary>A key whose label the game writes.</summary>
    public static Symbol NamedKey(this Document book, string field) => book.Once("KEY_" + field, key =>
    {
        key.Put(Cap(KEY));
        key.Words(field, 0, -3, 20, KEY, Ink, "c");
    });

    /// <summary>A key cap around the origin.</summary>
    public static Sketch Cap(float width) => new Sketch().Card(Outline.Box(width, 38).Soft(8).At(0, -3), Cream, CreamEdge, 7);

    static Sketch face(Press button, int family)
    {
        // three families accept on the right
        var isSwapped = family is 5 or 6 or 7;
        var place = button switch { Press.Accept or Press.Dash => isSwapped ? 1 : 0, Press.Back => isSwapped ? 0 : 1, Press.Third => 2, _ => 3 };
        var sketch = new Sketch();
        for (var other = 0; other < PLACES.Length; other++)
            if (other != place) sketch.Fill(Outline.Circle(6.5f).At(PLACES[other].X * REST, PLACES[other].Y * REST), Mist);
        float x = PLACES[place].X * FROM_MIDDLE, y = PLACES[place].Y * FROM_MIDDLE - 2;
        return sign(sketch.Card(Outline.Circle(SIZE).At(x, y), Cream, CreamEdge, 5), SIGNS[family][place], x, y);
    }

    /// <summary>A click of the stick, or what lies at the left shoulder, above and below.</summary>
    static Sketch oneHand(Press button) => button switch
    {
        Press.Accept or Press.Fourth => Stick(true),
        Press.Back => LeftSide(true),
        Press.Third => LeftSide(false),
        Press.Dash => shoulder(Press.Left),
        Press.Menu or Press.Start => shoulder(Press.View),
        _ => shoulder(button),
    };

    public static Sketch Stick(bool isPressed)
    {
        var sketch = new Sketch(Outline.Circle(26), Mist).Card(Outline.Circle(17).At(0, -3), Cream, CreamEdge, 5);
        return isPressed ? sketch.Fill(Outline.Polygon(-7, -8, 7, -8, 0, 3), Ink) : sketch;
    }

    /// <summary>The shoulder, or the trigger below it.</summary>
    public static Sketch LeftSide(bool isTrigger, uint face = Cream)
    {
        var y = isTrigger ? 6 : -9;
        var other = Outline.Card(40, 9, isTrigger ? 9 : 0, 0, 0, isTrigger ? 0 : 9).At(0, isTrigger ? -20 : 21);
        return sign(new Sketch(other, Mist).Card(Outline.Card(40, 32, isTrigger ? 5 : 17, 5, 5, isTrigger ? 17 : 5).At(0, y), face, CreamEdge, 6), 'L', 0, y);
    }

    static Sketch sign(Sketch sketch, char sign, float x, float y)
    {
        Sketch lines(params float[][] all)
        {
            foreach (var points in all)
            {
                var path = new VectorPath().MoveTo(points[0], points[1]);
                for (var i = 2; i < points.Length; i += 2) path.LineTo(points[i], points[i + 1]);
                sketch.Line(path.At(x, y), Ink, 4, false);
            }
            return sketch;
        }
        return sign switch
        {
            'x' or 'X' => lines([-6, -7, 6, 7], [6, -7, -6, 7]),
            'o' => sketch.Fill(Outline.Ring(10, 6).At(x, y), Ink),
            's' => sketch.Line(Outline.Square(18).At(x, y), Ink, 4),
            'v' => sketch.Line(Outline.Regular(3, 12).At(x, y + 2), Ink, 4),
            'A' => lines([-7, 8, 0, -8, 7, 8], [-4, 3, 4, 3]),
            'B' => lines([-5, -8, 2, -8, 5, -5, 5, -3, 2, 0, -5, 0, 3, 0, 6, 3, 6, 5, 3, 8, -5, 8, -5, -8]),
            'L' => lines([-5, -8, -5, 8, 6, 8]),
            'R' => lines([-5, 9, -5, -8, 2, -8, 5, -5, 5, -3, 2, 0, -5, 0], [0, 0, 6, 9]),
            'Y' => lines([-7, -8, 0, 1, 7, -8], [0, 1, 0, 8]),
            _ => sketch.Fill(Outline.Circle(5).At(x, y), Ink),
        };
    }

    /// <summary>The two shoulders of a pad, the one that is meant as a key; or the three lines of its menu button.</summary>
    static Sketch shoulder(Press button)
    {
        if (button == Press.View) return Cap(44).Line(Outline.Box(16, 11).At(-5, -8), Ink, 4).Line(Outline.Box(16, 11).At(5, -2), Ink, 4);
        if (button is Press.Menu or Press.Start)
            return Cap(44).Fill(Outline.Bar(-11, -13, 22, 4), Ink).Fill(Outline.Bar(-11, -5, 22, 4), Ink).Fill(Outline.Bar(-11, 3, 22, 4), Ink);
        var side = button == Press.Left ? -1 : 1;
        var other = Outline.Card(18, 20, side > 0 ? 9 : 0, side > 0 ? 0 : 9, 0, 0).At(side * -22, 2);
        var meant = Outline.Card(40, 34, side < 0 ? 17 : 5, side < 0 ? 5 : 17, 5, 5).At(side * 10, -3);
        return sign(new Sketch(other, Mist).Card(meant, Cream, CreamEdge, 6), side < 0 ? 'L' : 'R', side * 10, -3);
    }

    /// <summary>
    /// A button and, right after it, what it does: the mouse finds both. A path like "backGroupMc/backMc" puts both into a group of their own, which is
    /// clicked as a whole: give it a card to lie on, or its words are all that the mouse finds.
    /// </summary>
    public static Piece Prompt(this Symbol on, float x, float y, string path, Press button, string says, float width, Symbol? card = null)
    {
        if (path.Split('/') is [var name, var inner])
        {
            var group = on.Document.Symbol($"{on.Id}_{name}");
            if (card != null) group.Put(card).At(-52, -52);
            group.Prompt(0, 0, inner, button, says, width);
            return on.Put(group, name).At(x, y);
        }
        var key = on.Put(on.Document.Glyph(button), path).At(x, y);
        on.Words(says, x + 40, y - 1, TEXT, width);
        return key;
    }

    /// <summary>What most screens end with. Frame 1 is for keyboards, 2 for pads.</summary>
    public static Symbol PromptRow(this Document book, string id, float step, string accept = "acceptGroupMc/okMc")
    {
        var row = book.Symbol(id, 2).Stop(1);
        row.Prompt(0, 0, accept, Press.Accept, "AUTO_ACCEPT_0", step - 70);
        row.Prompt(step, 0, "backGroupMc/backMc", Press.Back, "AUTO_BACK_0", step - 70);
        return row;
    }
}
