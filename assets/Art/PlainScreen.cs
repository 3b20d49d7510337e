using static Qvx.Assets.Palette;

namespace Qvx.Assets;

/// <summary>A screen without art: its texts and buttons in columns, so that it can be read and clicked.</summary>
sealed class PlainScreen(Document document)
{
    const float LEFT = 64, TOP = 48, WIDTH = 1152, HEIGHT = 600, GAP = 8, LINE = 36, BAR = 52;

    readonly Dictionary<Contract, (float Width, float Height)> sizes = [];
    readonly Dictionary<Contract, Symbol> drawn = [];

    public void Draw(Symbol screen, Contract contract)
    {
        Placeholder.AddLabels(screen, contract);
        var (width, height) = sizeOf(contract);
        var scale = MathF.Min(1, MathF.Min(WIDTH / width, HEIGHT / height));
        fill(screen, contract, scale, LEFT, TOP);
    }

    (float Width, float Height) sizeOf(Contract.Child child) =>
        child.IsText ? (280, LINE) : child.Clip.Children.Count > 0 ? sizeOf(child.Clip) : child.IsButton || child.Clip.Frames == 9 ? (280, BAR) : (BAR, LINE);

    (float Width, float Height) sizeOf(Contract contract)
    {
        if (sizes.TryGetValue(contract, out var known)) return known;
        float width = 0, height = 0;
        foreach (var (_, x, y, size) in places(contract)) (width, height) = (MathF.Max(width, x + size.Width), MathF.Max(height, y + size.Height));
        return sizes[contract] = (MathF.Max(width, BAR), MathF.Max(height, LINE));
    }

    /// <summary>Columns as high as makes the whole about as wide as a screen.</summary>
    IEnumerable<(Contract.Child Child, float X, float Y, (float Width, float Height) Size)> places(Contract contract)
    {
        var all = contract.Children.Select(child => (Child: child, Size: sizeOf(child))).ToArray();
        var area = all.Sum(one => (one.Size.Width + GAP) * (one.Size.Height + GAP));
        var most = MathF.Sqrt(area * HEIGHT / WIDTH);
        float x = 0, y = 0, column = 0;
        foreach (var (child, size) in all)
        {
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

    void fill(Symbol symbol, Contract contract, float scale = 1, float left = 0, float top = 0)
    {
        foreach (var (child, x, y, size) in places(contract))
        {
            if (child.IsText) symbol.Text(child.Name, 24, size.Width, Cream).At(left + x * scale, top + y * scale).Scale(scale);
            else symbol.Put(draw($"{symbol.Id}>{child.Name}", child, size), child.Name).At(left + x * scale, top + y * scale).Scale(scale);
        }
    }

    Symbol draw(string id, Contract.Child child, (float Width, float Height) size)
    {
        if (drawn.TryGetValue(child.Clip, out var known)) return known;
        var isButton = child.IsButton || child.Clip.Frames == 9;
        var symbol = drawn[child.Clip] = document.Symbol(id, child.IsButton ? Symbol.BUTTON_FRAMES : child.Clip.Frames);
        if (child.IsButton) symbol.Button();
        Placeholder.AddLabels(symbol, child.Clip);
        if (isButton || child.Clip.Children.Count == 0)
        {
            var card = symbol.Put(new Sketch().Card(Outline.Card(size.Width, size.Height - 6, 12).At(size.Width / 2, size.Height / 2 - 3), Layer2, Ink, 6));
            if (isButton) card.Hold(3).Colour(0x226372).Hold(7).At(0, 6);
        }
        fill(symbol, child.Clip);
        return symbol;
    }
}
