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

    /// <summary>"4m7" in C major is "Fm7", "b2" is "Db". A song may lie some semitones higher for a while.</summary>
    public string Chord(string number, int shift = 0)
    {
        var flat = number[0] == 'b' ? 1 : 0;
        if (number.Length <= flat || number[flat] is < '1' or > '7') throw new FormatException($"\"{number}\" is no chord of a key");
        return NAMES[(root + steps[number[flat] - '1'] - flat + shift + 12) % 12] + number[(flat + 1)..];
    }
}
