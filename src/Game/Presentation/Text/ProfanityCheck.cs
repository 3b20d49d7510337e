namespace Qvx.Game;

/// <summary>Refuses names and passwords of rooms that others would not want to read. A banned word counts inside a longer one, too.</summary>
public static class ProfanityCheck
{
    static readonly List<string> badWords = [];

    public static bool CheckForProfanity(string? stringToCheck)
    {
        if (string.IsNullOrEmpty(stringToCheck)) return false;
        if (badWords.Count == 0) BuildBadWordsList();
        var text = stringToCheck.ToLowerInvariant();
        return badWords.Exists(word => text.Contains(word, StringComparison.Ordinal));
    }

    public static void BuildBadWordsList()
    {
        using var reader = new StreamReader(typeof(ProfanityCheck).Assembly.GetManifestResourceStream("banned-words.txt")!);
        while (reader.ReadLine() is { } word) badWords.Add(word);
    }
}
