using SkiaSharp;

namespace Qvx.Engine;

/// <summary>The game's typeface, and the faces of the system for what it lacks.</summary>
static class Fonts
{
    static readonly FontFace?[] own = new FontFace?[Enum.GetValues<TextWeight>().Length];
    static readonly Dictionary<string, FontFace?> fallbacks = [];

    public static FontFace Get(TextWeight weight) => own[(int)weight] ??= load(weight);

    static bool isToldMissing;

    /// <summary>The first face that has the letter; the game's own, which shows a box, when none does.</summary>
    public static FontFace For(int codepoint, TextWeight weight, string language)
    {
        var face = Get(weight);
        if (codepoint < 0x250 || face.Has(codepoint)) return face;
        var script = scriptOf(codepoint, language);
        if (!fallbacks.TryGetValue(script, out var fallback))
        {
            var typeface = SystemFonts.Find(script, codepoint);
            fallback = typeface == null ? null : new FontFace(typeface, true);
            fallbacks.Add(script, fallback);
            if (fallback == null && !isToldMissing)
                Log.Tell($"No font here can write \"{script}\". On Linux the package fonts-noto-cjk has the letters of Japanese, Korean and Chinese.");
            isToldMissing |= fallback == null;
        }
        return fallback?.Has(codepoint) == true ? fallback : face;
    }

    /// <summary>Chinese, Japanese and Korean share characters, but each draws them in its own way.</summary>
    static string scriptOf(int codepoint, string language) => codepoint switch
    {
        >= 0x3040 and <= 0x30FF => "ja",
        >= 0x1100 and <= 0x11FF or >= 0x3130 and <= 0x318F or >= 0xAC00 and <= 0xD7AF => "ko",
        >= 0x2E80 and <= 0x9FFF or >= 0xF900 and <= 0xFAFF or >= 0xFF00 and <= 0xFFEF or >= 0x20000 and <= 0x3FFFF =>
            SystemFonts.IsEastAsian(language) ? language : "zh-Hans",
        _ => $"U+{codepoint >> 8:X2}xx",
    };

    static FontFace load(TextWeight weight)
    {
        using var stream = typeof(Fonts).Assembly.GetManifestResourceStream(weight + ".ttf")!;
        // a face made from the stream itself would go on reading from it
        var bytes = new byte[stream.Length];
        stream.ReadExactly(bytes);
        return new FontFace(SKTypeface.FromData(SKData.CreateCopy(bytes)), false);
    }
}
