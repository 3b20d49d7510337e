namespace Qvx.Assets;

/// <summary>
/// The translations: a file for each language beside this one, a line for each English text, with a tab between the two.
/// Names are the same everywhere: they have a list of their own.
/// </summary>
public static class TextBook
{
    /// <summary>Codes of the languages that are translated.</summary>
    public static IEnumerable<string> Languages =>
        ModelLanguageEnum.ALL.toArray().Where(language => !language.isPseudo() && !language.isEquals(ModelLanguageEnum.ENGLISH))
            .Select(language => language.id!);

    const string NAMES = "names";

    static IEnumerable<string> linesOf(string name)
    {
        using var file = typeof(TextBook).Assembly.GetManifestResourceStream(name + ".txt") ?? throw new FileNotFoundException("No texts for " + name);
        using var reader = new StreamReader(file);
        while (reader.ReadLine() is { } line) yield return line;
    }

    static Dictionary<string, string> read(string language)
    {
        var texts = new Dictionary<string, string>();
        foreach (var line in linesOf(language))
            if (line.Split('\t') is [var english, var translated])
                texts[plain(english)] = plain(translated);
        return texts;
    }

    static string plain(string text) => text.Replace("\\n", "\n");

    public static MetaLanguageAsset Write(string language)
    {
        var table = new MetaLanguageAsset(ModelLanguageEnum.ENGLISH);
        var texts = read(language);
        table.texts = Array.ConvertAll(table.texts, english => texts.GetValueOrDefault(english, english));
        return table;
    }

    /// <summary>Lines that are missing in a language, belong to no text any more, or lost a part that code fills in.</summary>
    public static IEnumerable<string> Check()
    {
        var all = Languages.ToDictionary(language => language, read);
        var known = new HashSet<string>(ModelLanguageEnum.ENGLISH.texts.toArray());
        var names = linesOf(NAMES).Select(plain).ToHashSet();
        var translated = all.Values.SelectMany(texts => texts.Keys).ToHashSet();
        foreach (var english in known)
            if (!translated.Contains(english) && !names.Contains(english) && english.Any(char.IsLetter))
                yield return $"\"{english}\" has no translation; names belong into {NAMES}.txt";
        foreach (var (language, texts) in all)
            foreach (var english in translated)
            {
                if (!known.Contains(english)) yield return $"{language}: nothing says \"{english}\" any more";
                else if (!texts.TryGetValue(english, out var text)) yield return $"{language}: \"{english}\" is not translated";
                else if (Array.Exists(["[x]", "[y]", "\n"], part => english.Split(part).Length != text.Split(part).Length))
                    yield return $"{language}: \"{text}\" has other parts to fill in than \"{english}\"";
            }
    }
}
