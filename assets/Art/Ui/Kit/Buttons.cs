using static Qvx.Assets.Palette;
using Ease = Qvx.Game.EasingFloat.Ease;

namespace Qvx.Assets;

/// <summary>
/// Buttons with all their states. The origin is at the left, halfway down: there the game puts the players' cursors.
/// Off they are dark; the chosen one is cream, slides out, and sinks onto its edge when it is pressed.
/// </summary>
static class Buttons
{
    /// <summary>Of a chosen bar.</summary>
    public const float SLIDE = 56;
    /// <summary>How far bars reach beyond the left edge of the screen.</summary>
    const float BEYOND = 120, PEG = 36, LONG = 420;

    /// <summary>A bar of the xylophone: it comes from the left edge, and pegs hold it.</summary>
    public static Symbol Bar(this Document book, float length, float height, Stock stock) =>
        book.Once($"BAR_{length}x{height}_{stock}", bar =>
        {
            var isBright = stock.Face == Cream;
            var peg = book.Once($"PEG_{isBright}", symbol => symbol.Put(new Sketch(Outline.Circle(6), isBright ? Ink : Ground)));
            bar.Put(book.Card(length + BEYOND, height, stock)).At(-BEYOND, -height / 2);
            // a bright one is drawn as it lies when it has slid out
            bar.Put(peg).At(isBright ? PEG - SLIDE : PEG, 0);
            // short ones need the room for words
            if (length >= LONG) bar.Put(peg).At(length - PEG, 0);
        });

    /// <summary>A button out of a bar. Write on it with <see cref="Label"/>.</summary>
    public static Symbol BarButton(this Document book, string id, float length, float height = 68)
    {
        var button = book.Symbol(id, Symbol.BUTTON_FRAMES).Button();
        button.Put(book.Bar(length, height, Stock.Dark)).Reacts().Idle();
        button.Put(book.Card(length + BEYOND, height, Stock.Bright.Below)).At(-BEYOND, Stock.Bright.Thickness - height / 2).Reacts(edge: 0).Chosen();
        button.Put(book.Bar(length, height, Stock.Bright.Bare)).Reacts().Chosen();
        return button;
    }

    /// <summary>A button that stays where it is, and only sinks.</summary>
    public static Symbol PlateButton(this Document book, string id, float width, float height = 64) =>
        plate(book, id, 0, width, height, Corner.TopRight, 26, Stock.Bright with { Thickness = 8 }, Stock.Dark);

    /// <summary>A row of a list, whose origin is where its words begin: bare until it is chosen, then a cream card lies under it.</summary>
    public static Symbol RowButton(this Document book, string id, float left, float width, float height, float middle = 0) =>
        plate(book, id, left, width, height, Corner.TopLeft, 16, Stock.Bright with { Thickness = 5 }, null, middle);

    static Symbol plate(Document book, string id, float x, float width, float height, Corner corner, float radius, Stock chosen, Stock? idle, float y = 0)
    {
        var button = book.Symbol(id, Symbol.BUTTON_FRAMES).Button();
        if (idle is { } stock) button.Put(book.Card(width, height, stock, corner, radius)).At(x, y - height / 2).Idle();
        button.Put(book.Card(width, height, chosen.Below, corner, radius)).At(x, y + chosen.Thickness - height / 2).Chosen();
        button.Put(book.Card(width, height, chosen.Bare, corner, radius)).At(x, y - height / 2).Reacts(0, chosen.Thickness).Chosen();
        return button;
    }

    /// <summary>
    /// Words on a button: cream, and ink as soon as the card below them is bright. They keep their place, so that a list reads as a list.
    /// </summary>
    public static Piece Label(this Symbol button, string name, float x, float size, float width, float edge = 10, float y = 0, uint colour = Cream) =>
        button.Words(name, x, y, size, width, colour).Reacts(0, edge, Ink);

    /// <summary>
    /// The same in a holder of its own, where the game finds it. It writes into a second holder, too, for art that changes with the choice;
    /// ours needs none.
    /// </summary>
    public static Piece Holder(
        this Symbol button, string name, float x, float size, float width, float edge = 10, string says = "", string field = "txt",
        string align = "l", string? second = null)
    {
        var words = button.Document.Symbol($"{button.Id}_{name}");
        words.Words(says.StartsWith("AUTO_", StringComparison.Ordinal) ? says : field, 0, 0, size, width, 0, align, text: says);
        if (second != null) button.Put(words, second).Alpha(0);
        return button.Put(words, name).At(x, 0).Colour(Cream).Reacts(0, edge, Ink);
    }

    /// <summary>Part of a button: slides out when chosen, sinks by its edge when pressed. Its colour can change with it.</summary>
    public static Piece Reacts(this Piece piece, float slide = SLIDE, float edge = 10, uint? chosen = null)
    {
        var over = slide == 0 ? 0 : MathF.CopySign(Moves.OVERSHOOT, slide);
        var idle = piece.Keys[^1];
        piece.Hold(Symbol.OUT).By(slide, 0).To(Symbol.OUT + 8, Ease.EaseOutQuad).By(-slide, 0);
        piece.Hold(Symbol.DOWN).By(slide, 0);
        if (chosen is { } colour) piece.Colour(colour);
        piece.To(Symbol.DOWN + 3, Ease.EaseOutQuad).By(0, edge).To(Symbol.DOWN + 8).By(0, -edge);
        piece.Hold(Symbol.OVER).By(-slide, 0).To(Symbol.OVER + 8, Ease.EaseOutQuad).By(slide + over, 0).To(Symbol.OVER + 12).By(-over, 0);
        // chosen at once, and a little too far: the same from rest and after a press
        return piece.Hold(Symbol.SELECTED).To(Symbol.SELECTED + 4, Ease.EaseOutQuad).By(over, 0).To(Symbol.BUTTON_FRAMES).At(idle.X + slide, idle.Y);
    }

    /// <summary>Part of a button that shows only while it is not chosen.</summary>
    public static Piece Idle(this Piece piece) => piece.Until(Symbol.DOWN - 1);
    /// <summary>Part of a button that shows only while it is chosen or pressed.</summary>
    public static Piece Chosen(this Piece piece) => piece.During(Symbol.DOWN, Symbol.BUTTON_FRAMES);
}
