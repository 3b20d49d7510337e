using HarfBuzzSharp;
using SkiaSharp;

namespace Qvx.Engine;

/// <summary>One face of a typeface: which letters it has, how they follow each other, and their outlines.</summary>
sealed class FontFace
{
    const int UNITS = 1 << 14;

    readonly Font shaper;
    readonly HarfBuzzSharp.Buffer buffer = new();
    readonly SKFont outlines;

    public FontFace(SKTypeface typeface, bool isFallback)
    {
        IsFallback = isFallback;
        outlines = new SKFont(typeface, UNITS) { Hinting = SKFontHinting.None, LinearMetrics = true };
        // table by table: the files of East Asian faces are large
        var face = new Face((_, tag) => table(typeface, tag)) { UnitsPerEm = typeface.UnitsPerEm };
        shaper = new Font(face);
        shaper.SetScale(UNITS, UNITS);
        shaper.SetFunctionsOpenType();
        var metrics = outlines.Metrics;
        Ascent = -metrics.Ascent / UNITS;
        Descent = metrics.Descent / UNITS;
    }

    static unsafe Blob table(SKTypeface typeface, Tag tag)
    {
        if (!typeface.TryGetTableData(tag, out var data)) return Blob.Empty;
        // copied, since the shaper reads it long after the array is gone
        fixed (byte* start = data) return new Blob((nint)start, data.Length, MemoryMode.Duplicate);
    }

    /// <summary>Takes over where the game's own typeface lacks a letter.</summary>
    public bool IsFallback { get; }
    /// <summary>Both as parts of the size, from the baseline.</summary>
    public float Ascent { get; }
    public float Descent { get; }

    public bool Has(int codepoint) => shaper.TryGetNominalGlyph(codepoint, out _);

    /// <summary>Adds the glyphs of a part of a text, with kerning, in parts of the size.</summary>
    public void Shape(string text, int start, int length, string language, List<ShapedGlyph> glyphs)
    {
        buffer.ClearContents();
        buffer.AddUtf16(text, start, length);
        buffer.GuessSegmentProperties();
        buffer.Direction = Direction.LeftToRight;
        if (language.Length > 0) buffer.Language = new Language(language);
        shaper.Shape(buffer);
        var infos = buffer.GetGlyphInfoSpan();
        var positions = buffer.GetGlyphPositionSpan();
        for (var i = 0; i < infos.Length; i++)
            glyphs.Add(new ShapedGlyph(this, (ushort)infos[i].Codepoint, (int)infos[i].Cluster,
                positions[i].XAdvance / (float)UNITS, positions[i].XOffset / (float)UNITS, -positions[i].YOffset / (float)UNITS));
    }

    /// <summary>Null for a glyph without ink.</summary>
    public SKPath? Outline(ushort glyph, float size)
    {
        var path = outlines.GetGlyphPath(glyph);
        if (path == null || path.IsEmpty) return null;
        path.Transform(SKMatrix.CreateScale(size / UNITS, size / UNITS));
        return path;
    }
}

/// <summary>A glyph in a row: where in the text it comes from, how far to the next, and how far it stands off. Sizes are parts of the text's size.</summary>
readonly record struct ShapedGlyph(FontFace Face, ushort Id, int Cluster, float Advance, float OffsetX, float OffsetY);
