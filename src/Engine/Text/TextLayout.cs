using System.Runtime.InteropServices;

namespace Qvx.Engine;

public enum TextAlign { Left, Centre, Right }

public enum TextWeight { Light, Regular, Medium, SemiBold, Bold }

/// <summary>
/// A text ready to draw. Keep it and change it: it is laid out again only when something really changed.
/// Its origin is the top of the first line, at the left end, middle or right end after <see cref="Align"/>.
/// </summary>
public sealed class TextLayout
{
    readonly record struct Placed(FontFace Face, ushort Id, float X, float Y);

    readonly List<Placed> placed = [];
    GlyphQuad[] quads = [];
    /// <summary>What the quads were made for.</summary>
    (int Generation, float Size) drawn;
    bool isDirty = true;
    float width;
    int lineCount;

    public string Text { get; set => change(ref field, value); } = "";
    /// <summary>Height of the em square in stage units.</summary>
    public float Size { get; set => change(ref field, value); } = 24;
    public TextWeight Weight { get; set => change(ref field, value); } = TextWeight.Bold;
    public TextAlign Align { get; set => change(ref field, value); }
    /// <summary>Added after each letter, as a part of the size: -0.03 is 3 % tighter. East Asian letters never move closer.</summary>
    public float LetterSpacing { get; set => change(ref field, value); }
    /// <summary>From one baseline to the next, as a multiple of the size.</summary>
    public float LineHeight { get; set => change(ref field, value); } = 1.2f;
    /// <summary>Lines break at this width; 0 breaks only at line feeds.</summary>
    public float WrapWidth { get; set => change(ref field, value); }
    /// <summary>Which East Asian forms to prefer where languages share characters: "ja", "ko", "zh-Hans", "zh-Hant".</summary>
    public string Language { get; set => change(ref field, value); } = "";

    /// <summary>The widest line.</summary>
    public float Width { get { layOut(); return width; } }
    public float Height { get { layOut(); return lineCount * LineHeight * Size; } }
    public int LineCount { get { layOut(); return lineCount; } }

    /// <summary>Whether any face has the letter. All lines run from left to right, so scripts from the right would stand in the wrong order.</summary>
    public static bool CanShow(char letter, string language) =>
        letter is not (>= '\u0590' and <= '\u08FF' or >= '\uFB1D' and <= '\uFDFF' or >= '\uFE70' and <= '\uFEFF')
        && Fonts.For(letter, TextWeight.Bold, language).Has(letter);

    void change<T>(ref T field, T value)
    {
        if (EqualityComparer<T>.Default.Equals(field, value)) return;
        field = value;
        isDirty = true;
    }

    /// <summary>The quads around the text's origin, in stage units, for a text seen with so many pixels for its size.</summary>
    internal ReadOnlySpan<GlyphQuad> Glyphs(GlyphPages pages, float pixels)
    {
        layOut();
        if (drawn != (pages.Generation, pixels))
        {
            drawn = (pages.Generation, pixels);
            if (quads.Length != placed.Count) quads = new GlyphQuad[placed.Count];
            for (var i = 0; i < quads.Length; i++)
            {
                var glyph = placed[i];
                quads[i] = pages.Get(glyph.Face, glyph.Id, pixels).At(glyph.X, glyph.Y, Size / pixels);
            }
        }
        return quads;
    }

    void layOut()
    {
        if (!isDirty) return;
        isDirty = false;
        drawn = default;
        placed.Clear();
        width = lineCount = 0;
        var glyphs = new List<ShapedGlyph>();
        for (var start = 0; start <= Text.Length;)
        {
            var end = Text.IndexOf('\n', start);
            if (end < 0) end = Text.Length;
            glyphs.Clear();
            TextShaper.Shape(Text, start, end, Weight, Language, glyphs);
            breakLines(CollectionsMarshal.AsSpan(glyphs));
            start = end + 1;
        }
    }

    void breakLines(ReadOnlySpan<ShapedGlyph> glyphs)
    {
        int first = 0, lastChance = 0;
        var x = 0f;
        for (var i = 0; i < glyphs.Length; i++)
        {
            if (i > first && LineBreaks.CanBreakBefore(Text, glyphs[i].Cluster)) lastChance = i;
            var isSpace = Text[glyphs[i].Cluster] == ' ';
            if (WrapWidth > 0 && i > first && !isSpace && x + glyphs[i].Advance * Size > WrapWidth)
            {
                // a word longer than the line breaks where it must
                var next = lastChance > first ? lastChance : i;
                addLine(glyphs[first..next]);
                first = next;
                i = next;
                x = 0;
            }
            x += advance(glyphs[i]);
        }
        addLine(glyphs[first..]);
    }

    float advance(in ShapedGlyph glyph) =>
        (glyph.Advance + (glyph.Face.IsFallback ? Math.Max(0, LetterSpacing) : LetterSpacing)) * Size;

    void addLine(ReadOnlySpan<ShapedGlyph> glyphs)
    {
        while (glyphs.Length > 0 && Text[glyphs[^1].Cluster] == ' ') glyphs = glyphs[..^1];
        var length = 0f;
        foreach (ref readonly var glyph in glyphs) length += advance(glyph);
        if (glyphs.Length > 0) length -= advance(glyphs[^1]) - glyphs[^1].Advance * Size;

        var face = Fonts.Get(Weight);
        var baseline = (lineCount + 0.5f) * LineHeight * Size + (face.Ascent - face.Descent) / 2 * Size;
        var x = Align switch { TextAlign.Centre => -length / 2, TextAlign.Right => -length, _ => 0 };
        foreach (ref readonly var glyph in glyphs)
        {
            placed.Add(new Placed(glyph.Face, glyph.Id, x + glyph.OffsetX * Size, baseline + glyph.OffsetY * Size));
            x += advance(glyph);
        }
        width = Math.Max(width, length);
        lineCount++;
    }
}
