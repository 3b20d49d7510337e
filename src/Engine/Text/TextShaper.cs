using System.Text;

namespace Qvx.Engine;

/// <summary>Turns a line of text into glyphs, each stretch with the face that has its letters.</summary>
static class TextShaper
{
    public static void Shape(string text, int start, int end, TextWeight weight, string language, List<ShapedGlyph> glyphs)
    {
        language = languageOf(text, start, end, language);
        while (start < end)
        {
            var face = faceAt(text, start, weight, language, out var length);
            var next = start + length;
            while (next < end && faceAt(text, next, weight, language, out length) == face) next += length;
            face.Shape(text, start, next - start, language, glyphs);
            start = next;
        }
    }

    static FontFace faceAt(string text, int index, TextWeight weight, string language, out int length)
    {
        if (Rune.TryGetRuneAt(text, index, out var rune))
        {
            length = rune.Utf16SequenceLength;
            return Fonts.For(rune.Value, weight, language);
        }
        length = 1;
        return Fonts.Get(weight);
    }

    /// <summary>A name can be Japanese or Korean in a game that is set to English.</summary>
    static string languageOf(string text, int start, int end, string language)
    {
        if (SystemFonts.IsEastAsian(language)) return language;
        for (var i = start; i < end; i++)
            if (text[i] is >= '\u3040' and <= '\u30FF') return "ja";
            else if (text[i] is >= '\uAC00' and <= '\uD7AF') return "ko";
        return language;
    }
}
