/*
 * Creates the languages as rows of one catalogue and finds them by id, Steam code, system
 * preference or position. getFromSteamAPICode and getFromSystem answer a failed search with the
 * NULL row, so callers test isNull and not null. allCopyFromEnglish gives the other languages the
 * English texts, and therefore needs ENGLISH to be filled first.
 */
using System.Text;

namespace Qvx.Game;

public static class ModelLanguageEnum
{
    public const string languageAssetFolder = "Language";
    const string TRANSLATED_BY_US = "THE HOUSE";

    public static readonly ModelLanguage NULL = new("", "", "");
    /// <summary>
    /// Static fields are set from top to bottom, and create adds to this catalogue: NULL and ALL
    /// must stay above the languages, or create would meet a null ALL.
    /// </summary>
    public static readonly Catalogue<ModelLanguage> ALL = new(NULL);

    public static readonly ModelLanguage
        ENGLISH = create("en", "english", "english"),
        FRANCAIS = create("fr", "français", "french"),
        GERMAN = create("de", "Deutsch", "german"),
        SPANISH = create("es", "español", "spanish"),
        ITALIAN = create("it", "italiano", "italian"),
        POLISH = create("pl", "polski", "polish", ModelFontEnum.NOTO_PL),
        PORTUGUESE = create("pt", "português", "portuguese"),
        BRAZ_PORTUGUESE = create("pt-BR", "português brasileiro", "brazilian"),
        JAPANESE = create("ja", "日本語", "japanese", ModelFontEnum.NOTO_JP),
        KOREAN = create("ko", "한국어", "koreana", ModelFontEnum.NOTO_KR),
        CHINESE_SIMPLIFIED = create("zh-Hans", "简体中文", "schinese", ModelFontEnum.NOTO_ZH),
        CHINESE_TRADITIONAL = create("zh-Hant", "繁體中文", "tchinese", ModelFontEnum.NOTO_ZH),
        RUSSIAN = create("ru", "Русский", "russian", ModelFontEnum.NOTO_RU),
        PSEUDO = create("pseudo", "Pseudo", "");

    public static ModelLanguage create(string id, string fullName, string steamAPICode, ModelFont? useSpecificFont = null) =>
        ALL.add(new ModelLanguage(id, fullName, steamAPICode, useSpecificFont));

    public static ModelLanguage getFromId(string? id) => ALL.getFromId(id);

    public static ModelLanguage getFromSteamAPICode(string code)
    {
        foreach (var language in ALL)
            if (language.steamAPICode == code)
                return language;
        return NULL;
    }

    /// <summary>The first that the game speaks and that can be written here; null row when there is none.</summary>
    public static ModelLanguage getFromSystem(IEnumerable<(string Language, string Country)> preferred, Func<ModelLanguage, bool> canBeWritten)
    {
        foreach (var (language, country) in preferred)
        {
            // The country matters only for two languages: pt with BR gives pt-BR, pt with PT stays
            // pt; zh with HK gives zh-Hant, zh with CN gives zh-Hans. Other codes are looked up as
            // they are.
            var row = getFromId(language switch
            {
                "pt" when country == "BR" => "pt-BR",
                "zh" => country is "TW" or "HK" or "MO" ? "zh-Hant" : "zh-Hans",
                _ => language,
            });
            // A language that is unknown here or cannot be written does not end the search; the
            // next preference gets its turn.
            if (!row.isNull && !row.isPseudo() && canBeWritten(row)) return row;
        }
        return NULL;
    }

    public static ModelLanguage getFromIndex(int index) => ALL.getFromIndex(index);
    public static int getIdOfModel(ModelLanguage m) => ALL.IndexOf(m);
    public static int getNum() => ALL.length;

    /// <summary>The row <paramref name="mod"/> steps away, round and round.</summary>
    public static ModelLanguage getNext(ModelLanguage m, int mod)
    {
        // A step of 0 returns the given row, visible or not.
        while (mod != 0)
        {
            // The remainder keeps its sign in C#: with 10 rows, index 0 and a step of -1 give -1,
            // which the next line turns into 9.
            var i = (getIdOfModel(m) + mod) % getNum();
            var next = getFromIndex(i < 0 ? i + getNum() : i);
            // Rows without an id are stepped over by the same distance again. Landing on the row
            // just left, as when the step is a multiple of the row count, ends the loop, which
            // would otherwise stand still.
            if (next == m || next.isVisible()) return next;
            m = next;
        }
        return m;
    }

    public static void allCopyFromEnglish()
    {
        foreach (var language in ALL)
            if (!language.isEquals(ENGLISH))
                language.copyFrom(ENGLISH);
    }

    public static List<string> GetRealLangCodeList()
    {
        List<string> codes = [];
        foreach (var language in ALL)
            if (!language.isPseudo())
                codes.Add(language.id!);
        return codes;
    }

    public static string getSpecialThanksText()
    {
        // Set before the loop, since a language with an empty translationBy is left out; whatever
        // ENGLISH had there is overwritten at each call.
        ENGLISH.translationBy = TRANSLATED_BY_US;
        var text = new StringBuilder();
        foreach (var language in ALL)
            if (language.hasToBeAddedToSpecialThanks())
                text.Append("\n\n").Append(language.getSpecialThanksText());
        return text.ToString();
    }
}
