namespace Qvx.Game;

/// <summary>A font that documents and languages can name.</summary>
public class ModelFont(int index, string id, string shortcutId) : ModelBase(id)
{
    public readonly int index = index;
    public readonly string fontToUseId = id;
    /// <summary>A document means this font when its font's name holds this.</summary>
    public readonly string shortcutId = shortcutId;
}

public static class ModelFontEnum
{
    public static readonly ModelFont NULL = new(-1, "", "");

    public static readonly ModelFont ROUND_BOLD = new(0, "RoundBold", "bold");
    public static readonly ModelFont ROUND_LIGHT = new(1, "RoundLight", "light");
    public static readonly ModelFont NOTO_JP = new(2, "NotoJP", "notojp");
    public static readonly ModelFont NOTO_KR = new(3, "NotoKR", "notokr");
    public static readonly ModelFont NOTO_ZH = new(4, "NotoZH", "notozh");
    public static readonly ModelFont NOTO_RU = new(5, "NotoRU", "notoru");
    public static readonly ModelFont NOTO_PL = new(6, "NotoPL", "notopl");

    public static readonly ModelFont[] ALL = [ROUND_BOLD, ROUND_LIGHT, NOTO_JP, NOTO_KR, NOTO_ZH, NOTO_RU, NOTO_PL];

    /// <summary>The first row whose shortcut the name holds.</summary>
    public static ModelFont getFromFontName(string fontName)
    {
        foreach (var font in ALL)
            if (fontName.Contains(font.shortcutId, StringComparison.OrdinalIgnoreCase))
                return font;
        return ROUND_LIGHT;
    }
}
