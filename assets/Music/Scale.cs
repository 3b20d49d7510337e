namespace Qvx.Assets;

/// <summary>A key such as "D minor": its notes, and its chords by number ("1m 6 3 7").</summary>
public sealed class Scale
{
    static readonly int[] MAJOR = [0, 2, 4, 5, 7, 9, 11], MINOR = [0, 2, 3, 5, 7, 8, 10];
    static readonly string[] NAMES = ["C", "C#", "D", "Eb", "E", "F", "F#", "G", "Ab", "A", "Bb", "B"];

    readonly int root;

    public Scale(string name)
    {
        var words = name.Split(' ');
        root = Keys.Class(words[0], out _);
        Minor = words[1] == "minor";
    }

    public bool Minor { get; }

    int[] steps => Minor ? MINOR : MAJOR;

    /// <summary>"4m7" in C major is "Fm7".</summary>
    public string Chord(string number) => NAMES[(root + steps[number[0] - '1']) % 12] + number[1..];

    /// <summary>The notes to sing over a chord from low to high: those of the scale, bent where the chord asks for it.</summary>
    public int[] Over(Chord chord, int from, int to)
    {
        var tones = chord.Close(0).Select(key => key % 12).ToHashSet();
        var notes = steps.Select(step => (root + step) % 12).ToHashSet();
        foreach (var tone in tones.Where(tone => !notes.Contains(tone)))
        {
            notes.RemoveWhere(note => !tones.Contains(note) && (note - tone + 12) % 12 is 1 or 11);
            notes.Add(tone);
        }
        return Enumerable.Range(from, to - from).Where(key => notes.Contains(key % 12)).ToArray();
    }
}
