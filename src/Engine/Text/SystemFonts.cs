/*
 * Picks a system typeface for text that needs a fallback. A language listed in FAMILIES is looked
 * up by family name, on Linux by opening font files and elsewhere through the font manager; any
 * other string leaves the choice to the font manager by codepoint. The order of the families is
 * the order of preference, and the result is null when nothing fits.
 */
using SkiaSharp;

namespace Qvx.Engine;

/// <summary>Finds a bold sans serif of the system by language.</summary>
static class SystemFonts
{
    /// <summary>Best first, then whatever else such a system may have.</summary>
    static readonly Dictionary<string, string[]> FAMILIES = new()
    {
        ["ja"] = [
            "Noto Sans CJK JP", "Noto Sans JP", "Source Han Sans", "Yu Gothic UI", "Meiryo UI", "Hiragino Sans", "IPAexGothic",
            "TakaoGothic", "VL Gothic"],
        ["ko"] = ["Noto Sans CJK KR", "Noto Sans KR", "Source Han Sans K", "Malgun Gothic", "Apple SD Gothic Neo", "NanumGothic", "UnDotum"],
        ["zh-Hans"] = [
            "Noto Sans CJK SC", "Noto Sans SC", "Source Han Sans SC", "Microsoft YaHei UI", "PingFang SC", "WenQuanYi Micro Hei",
            "WenQuanYi Zen Hei", "Droid Sans Fallback"],
        ["zh-Hant"] = [
            "Noto Sans CJK TC", "Noto Sans TC", "Source Han Sans TC", "Microsoft JhengHei UI", "PingFang TC", "WenQuanYi Micro Hei",
            "AR PL UMing TW"],
    };

    /// <summary>Beginnings of the names of font files that can hold one of them, where the system cannot be asked by name.</summary>
    static readonly string[] FILES = [
        "NotoSansCJK", "NotoSansJP", "NotoSansKR", "NotoSansSC", "NotoSansTC", "SourceHanSans", "ipaexg", "TakaoGothic", "VL-Gothic",
        "Nanum", "UnDotum", "wqy", "DroidSansFallback", "uming"];

    /// <summary>
    /// The tilde is replaced by the home folder in fontFiles, as the file functions do not expand
    /// it.
    /// </summary>
    static readonly string[] FOLDERS = ["/usr/share/fonts", "/usr/local/share/fonts", "~/.local/share/fonts", "~/.fonts"];

    /// <summary>
    /// Only the exact keys count: "ja" does, "ja-JP" does not.
    /// </summary>
    public static bool IsEastAsian(string language) => FAMILIES.ContainsKey(language);

    public static SKTypeface? Find(string language, int codepoint)
    {
        if (!FAMILIES.TryGetValue(language, out var families)) return SKFontManager.Default.MatchCharacter(null, SKFontStyle.Bold, null, codepoint);
        // Here the codepoint plays no part, and without a matching file the result is null.
        if (OperatingSystem.IsLinux()) return findFile(families);
        // The name is compared because the font manager may answer with a substitute family.
        foreach (var family in families)
            if (SKFontManager.Default.MatchFamily(family, SKFontStyle.Bold) is { } face && face.FamilyName == family) return face;
        return SKFontManager.Default.MatchCharacter(null, SKFontStyle.Bold, [language], codepoint);
    }

    /// <summary>
    /// Ranks by family first, then by distance from bold. The first family at weight 400 ranks 300
    /// and beats the second in bold, which ranks 1000.
    /// </summary>
    static SKTypeface? findFile(string[] families)
    {
        SKTypeface? best = null;
        var bestRank = int.MaxValue;
        // A collection file holds several faces, so the index climbs until no face comes back.
        foreach (var path in fontFiles())
            for (var i = 0; SKTypeface.FromFile(path, i) is { } face; i++)
            {
                var family = Array.IndexOf(families, face.FamilyName);
                var rank = family * 1000 + Math.Abs(face.FontWeight - (int)SKFontStyleWeight.Bold);
                // An unknown family has index -1 and would get a negative rank, better than any
                // real one, so it is ruled out separately. On equal ranks the earlier face stays.
                if (family < 0 || rank >= bestRank)
                {
                    face.Dispose();
                    continue;
                }
                // The beaten face is released, so only the returned one stays open.
                best?.Dispose();
                (best, bestRank) = (face, rank);
            }
        return best;
    }

    static IEnumerable<string> fontFiles()
    {
        var home = Environment.GetFolderPath(Environment.SpecialFolder.UserProfile);
        // Folders that may not be read are passed over instead of ending the search with an
        // exception.
        var options = new EnumerationOptions { RecurseSubdirectories = true, IgnoreInaccessible = true };
        // Missing folders are dropped first, since listing them would throw. Names are checked
        // before findFile opens anything, which spares it loading every installed font.
        return FOLDERS.Select(folder => folder.Replace("~", home)).Where(Directory.Exists)
            .SelectMany(folder => Directory.EnumerateFiles(folder, "*", options))
            .Where(path => FILES.Any(Path.GetFileName(path).StartsWith) && Path.GetExtension(path) is ".ttf" or ".ttc" or ".otf");
    }
}
