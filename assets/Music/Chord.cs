namespace Qvx.Assets;

/// <summary>A chord by its usual name: "Am7", "F#sus4", "Bbmaj9", "C/E".</summary>
public readonly struct Chord
{
    static readonly (string Name, int[] Steps)[] KINDS =
    [
        ("", [0, 4, 7]), ("m", [0, 3, 7]), ("5", [0, 7]), ("6", [0, 4, 7, 9]), ("m6", [0, 3, 7, 9]), ("7", [0, 4, 7, 10]), ("m7", [0, 3, 7, 10]),
        ("maj7", [0, 4, 7, 11]), ("9", [0, 4, 7, 10, 14]), ("m9", [0, 3, 7, 10, 14]), ("maj9", [0, 4, 7, 11, 14]), ("add9", [0, 4, 7, 14]),
        ("madd9", [0, 3, 7, 14]), ("sus2", [0, 2, 7]), ("sus4", [0, 5, 7]), ("7sus4", [0, 5, 7, 10]), ("dim", [0, 3, 6]),
            ("dim7", [0, 3, 6, 9]), ("aug", [0, 4, 8]),
        ("m7b5", [0, 3, 6, 10]), ("7b9", [0, 4, 7, 10, 13]),
    ];

    readonly int root, bass;
    readonly int[] steps;

    public Chord(string name)
    {
        var slash = name.IndexOf('/');
        var upper = slash < 0 ? name : name[..slash];
        root = Keys.Class(upper, out var length);
        bass = slash < 0 ? root : Keys.Class(name[(slash + 1)..], out _);
        steps = Array.Find(KINDS, kind => kind.Name == upper[length..]).Steps ?? throw new FormatException($"Unknown chord {name}");
    }

    /// <summary>Every tone once, in the octave that begins at the given key: neighbouring chords then move by small steps.</summary>
    public IEnumerable<int> Close(int low)
    {
        var from = root;
        return steps.Select(step => low + ((from + step - low) % 12 + 12) % 12).Order();
    }

    /// <summary>Four tones and more stand open: the second from the top goes down an octave, and so does whatever is half a step above its neighbour.</summary>
    public IEnumerable<int> Open(int low)
    {
        var tones = Close(low).ToArray();
        if (tones.Length < 4) return tones;
        return tones.Select((tone, i) => i == tones.Length - 2 || i > 0 && tone - tones[i - 1] == 1 ? tone - 12 : tone);
    }

    /// <summary>A tone by its number: 1 the bass, 3, 5 and 7 of the chord, 8 the bass an octave up, 9 and 0 (the tenth) above it, 2 the twelfth.</summary>
    public int Tone(char number, int low)
    {
        int under = low + ((bass - low) % 12 + 12) % 12, over = under + ((root - bass) % 12 + 12) % 12;
        return number switch
        {
            '1' => under,
            '3' => over + steps[Math.Min(1, steps.Length - 2)],
            '5' => over + steps[steps.Length == 2 ? 1 : 2],
            '7' => over + (steps.Length > 3 ? steps[3] % 12 : 12),
            '8' => under + 12,
            '9' => over + 14,
            '0' => over + 12 + steps[steps.Length == 2 ? 0 : 1],
            '2' => over + 12 + steps[steps.Length == 2 ? 1 : 2],
            _ => throw new FormatException($"A chord has no tone {number}"),
        };
    }
}
