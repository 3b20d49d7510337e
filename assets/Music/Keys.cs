namespace Qvx.Assets;

/// <summary>Names of notes: "c4" is the middle one, "f#3" and "bb5" its neighbours' sharps and flats.</summary>
public static class Keys
{
    static readonly string[] NAMES = ["c", "c#", "d", "eb", "e", "f", "f#", "g", "ab", "a", "bb", "b"];
    static readonly int[] LETTERS = [9, 11, 0, 2, 4, 5, 7];

    public static int Class(string name, out int length)
    {
        var letter = char.ToLowerInvariant(name.Length > 0 ? name[0] : ' ') - 'a';
        if (letter is < 0 or > 6) throw new FormatException($"\"{name}\" is no note");
        var key = LETTERS[letter];
        for (length = 1; length < name.Length && name[length] is '#' or 'b'; length++) key += name[length] == '#' ? 1 : -1;
        return (key + 12) % 12;
    }

    public static int Key(string name)
    {
        var key = Class(name, out var length);
        if (!int.TryParse(name[length..], out var octave)) throw new FormatException($"\"{name}\" has no octave");
        return key + 12 * (octave + 1);
    }

    /// <summary>Two notes half a step apart, also with octaves between them, or an octave less half a step.</summary>
    public static bool Rub(float one, float other) => MathF.Abs(one - other) is var apart && (apart % 12 == 1 || apart == 11);

    public static string Name(int key) => NAMES[key % 12] + (key / 12 - 1);
}
