namespace Qvx.Assets;

/// <summary>Melodies in the words of <see cref="Part.Line(string, ReadOnlySpan{Section})"/>, bar by bar.</summary>
public static class Tune
{
    public static string[] Bars(string melody) => [.. melody.Split('|').Select(bar => string.Join(' ', words(bar)))];

    /// <summary>The part of a bar that its pick-up takes: what stands after its last rest, if that is no more than half of it.</summary>
    public static float PickUp(string bar)
    {
        var signs = words(bar);
        var first = Array.LastIndexOf(signs, ".") + 1;
        return first > 0 && first * 2 >= signs.Length ? (signs.Length - first) / (float)signs.Length : 0;
    }

    public static string WithoutPickUp(string bar) => replace(bar, inPickUp: true);

    public static string OnlyPickUp(string bar) => replace(bar, inPickUp: false);

    static string replace(string bar, bool inPickUp)
    {
        var signs = words(bar);
        var first = (int)MathF.Round(signs.Length * (1 - PickUp(bar)));
        return string.Join(' ', signs.Select((sign, i) => i >= first == inPickUp ? "." : sign));
    }

    /// <summary>A second voice below a melody: tones of the chord that leave room, and are near the one before.</summary>
    public static string Below(string melody, string[] chords)
    {
        const int NEAR = 3, FAR = 9;
        var before = 0;
        return string.Join(" | ", Bars(melody).Select((bar, i) =>
        {
            var tones = new Chord(chords[i % chords.Length].Split(',')[0]).Close(0).Select(tone => tone % 12).ToArray();
            return string.Join(' ', words(bar).Select(word =>
            {
                if (word is "." or "-") return word;
                var key = Keys.Key(word.TrimEnd('!', '?'));
                before = Enumerable.Range(key - FAR, FAR - NEAR + 1).Where(tone => tones.Contains(tone % 12))
                    .MinBy(tone => Math.Abs(tone - (before > 0 ? before : key - NEAR)));
                return Keys.Name(before);
            }));
        }));
    }

    static string[] words(string bar) => bar.Split((char[]?)null, StringSplitOptions.RemoveEmptyEntries);
}
