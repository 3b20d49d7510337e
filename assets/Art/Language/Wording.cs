using static Qvx.Assets.Palette;

namespace Qvx.Assets;

/// <summary>Texts with room for the longest language.</summary>
static class Wording
{
    // fields shrink a long text to 80 %; a little of that is left for what the game writes
    const float SMALLEST = 18, SHRINKS = 0.9f;
    static readonly Lazy<(string Language, string[] Texts)[]> TRANSLATIONS =
        new(() => [.. TextBook.Languages.Select(language => (language, TextBook.Write(language).texts))]);

    /// <summary>
    /// A text around its middle line; x is its left end, middle or right end after <paramref name="align"/>.
    /// Without a colour it takes that of the clip it is in.
    /// An entry of the text table gets the largest size, up to the wish, at which every language fits into the width and the lines.
    /// </summary>
    public static Piece Words(
        this Symbol symbol, string name, float x, float y, float size, float width, uint colour = Cream, string align = "l", int lines = 1,
        string text = "", string font = "bold")
    {
        var words = symbol.Text(name, Fitting(name, size, width, lines), width, colour, align, text, font, lines).By(x, y);
        return colour == 0 ? words.Colour(0, 0) : words;
    }

    /// <summary>For words that stand together: the smallest of their sizes is the size of all.</summary>
    public static float Fitting(string name, float size, float width, int lines = 1)
    {
        if (TextFactory.getTextInstance(name) is not { } entry) return size;
        // documents are drawn side by side, and fonts are shared
        lock (TRANSLATIONS)
            while (size > SMALLEST && !fitsAll()) size -= 2;
        return size;

        bool fitsAll() => fits("en", entry.getText()) && Array.TrueForAll(TRANSLATIONS.Value, table => fits(table.Language, table.Texts[entry.id]));

        bool fits(string language, string text)
        {
            var layout = new TextLayout { Text = text, Size = size * SHRINKS, Language = language, LetterSpacing = -0.02f };
            if (layout.Width > width) layout.WrapWidth = width;
            return layout.LineCount <= Math.Max(lines, text.Count(letter => letter == '\n') + 1);
        }
    }
}
