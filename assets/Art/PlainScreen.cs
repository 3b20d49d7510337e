/*
 * Lays out a contract's children in columns and shrinks the whole to fit the screen. Draw measures
 * first and fills afterwards; both steps take their positions from places, so what was measured is
 * what is drawn. Sizes go up from the innermost clips through sizeOf, while fill and draw call
 * each other on the way down. Sizes and symbols are both kept by contract, so a clip used twice is
 * measured and built once.
 */
using static Qvx.Assets.Palette;

namespace Qvx.Assets;

/// <summary>A screen without art: its texts and buttons in columns, so that it can be read and clicked.</summary>
sealed class PlainScreen(Document document)
{
    const float LEFT = 64, TOP = 48, WIDTH = 1152, HEIGHT = 600, GAP = 8, LINE = 36, BAR = 52, EDGE = 8;

    readonly Dictionary<Contract, (float Width, float Height)> sizes = [];
    readonly Dictionary<Contract, Symbol> drawn = [];

    public void Draw(Symbol screen, Contract contract)
    {
        Placeholder.AddLabels(screen, contract);
        var (width, height) = sizeOf(contract);
        // Only ever shrinks: a layout of 2304 by 600 gets 0.5, a small one stays at 1. sizeOf
        // gives at least BAR by LINE, so neither division meets a zero.
        var scale = MathF.Min(1, MathF.Min(WIDTH / width, HEIGHT / height));
        fill(screen, contract, scale, LEFT, TOP);
    }

    (float Width, float Height) sizeOf(Contract.Child child) =>
        child.IsText ? (280, LINE) : child.Clip.Children.Count > 0 ? sizeOf(child.Clip) : child.IsButton || child.Clip.Frames == 9 ? (280, BAR) : (130, LINE);

    (float Width, float Height) sizeOf(Contract contract)
    {
        if (sizes.TryGetValue(contract, out var known)) return known;
        float width = 0, height = 0;
        foreach (var (_, x, y, size) in places(contract)) (width, height) = (MathF.Max(width, x + size.Width), MathF.Max(height, y + size.Height));
        // Stored only after all children are measured, so a contract must not hold itself, however
        // deep.
        return sizes[contract] = (MathF.Max(width, BAR), MathF.Max(height, LINE));
    }

    /// <summary>Columns as high as makes the whole about as wide as a screen.</summary>
    IEnumerable<(Contract.Child Child, float X, float Y, (float Width, float Height) Size)> places(Contract contract)
    {
        var all = contract.Children.Select(child => (Child: child, Size: sizeOf(child))).ToArray();
        var area = all.Sum(one => (one.Size.Width + GAP) * (one.Size.Height + GAP));
        // Four texts of 280 by 36 take 50688 with their gaps, which gives a height of about 162:
        // three fit in the first column, and the fourth starts another at x 288.
        var most = MathF.Sqrt(area * HEIGHT / WIDTH);
        float x = 0, y = 0, column = 0;
        foreach (var (child, size) in all)
        {
            // A child taller than the limit still goes in at the top of a column; without y > 0 it
            // would leave an empty column before it.
            if (y > 0 && y + size.Height > most)
            {
                x += column + GAP;
                (y, column) = (0, 0);
            }
            yield return (child, x, y, size);
            y += size.Height + GAP;
            column = MathF.Max(column, size.Width);
        }
    }

    void fill(Symbol symbol, Contract contract, float scale = 1, float left = 0, float top = 0, bool isButton = false)
    {
        foreach (var (child, x, y, size) in places(contract))
        {
            if (child.IsText)
            {
                var words = symbol.Text(child.Name, 24, size.Width, Cream).At(left + x * scale, top + y * scale).Scale(scale);
                if (isButton) words.Reacts(0, EDGE, Ink);
            }
            else
                // the origin of a button is in the middle of its left side
                symbol.Put(draw($"{symbol.Id}>{child.Name}", child, size), child.Name)
                    .At(left + x * scale, top + (y + (child.IsButton ? size.Height / 2 : 0)) * scale).Scale(scale);
        }
    }

    Symbol draw(string id, Contract.Child child, (float Width, float Height) size)
    {
        if (drawn.TryGetValue(child.Clip, out var known)) return known;
        // The size includes EDGE, which the plate leaves free: a button 52 high gets a plate of
        // 44.
        var symbol = drawn[child.Clip] = child.IsButton ? document.PlateButton(id, size.Width, size.Height - EDGE) : document.Symbol(id, child.Clip.Frames);
        Placeholder.AddLabels(symbol, child.Clip);
        if (child.Clip.Children.Count == 0)
        {
            if (!child.IsButton) symbol.Put(document.Card(size.Width, size.Height - EDGE, Stock.Low, radius: 12));
            // A button's origin is the middle of its left side, any other clip's its top left
            // corner, hence the two heights.
            var words = symbol.Text("says", 18, size.Width - 20, Cream, text: saying(child.Name)).At(12, child.IsButton ? -12 : 4);
            if (child.IsButton) words.Reacts(0, EDGE, Ink);
        }
        // Moves a button's children up by half its height, since places counts from the top.
        // Without children this does nothing.
        fill(symbol, child.Clip, 1, child.IsButton ? 12 : 0, child.IsButton ? -size.Height / 2 : 0, child.IsButton);
        return symbol;
    }

    /// <summary>"friendsBtn" says "friends".</summary>
    static string saying(string name)
    {
        // Each ending is tried once, in this order: "listMcBtn" loses both and becomes "list".
        foreach (var end in new[] { "Btn", "Mc", "Txt" }) name = name.EndsWith(end, StringComparison.Ordinal) ? name[..^end.Length] : name;
        // "playAgain_nowBtn" becomes "play again now"; Trim takes away the space that a leading
        // capital brings.
        return string.Concat(name.Select(letter => char.IsUpper(letter) ? " " + char.ToLowerInvariant(letter) : letter.ToString())).Replace('_', ' ').Trim();
    }
}
