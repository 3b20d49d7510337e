using System.Text;

namespace Qvx.Assets;

/// <summary>Invents melodies that one can hum: one short idea that moves with the chords, an answer to it, and a long note to end on.</summary>
public sealed class Tune(Scale scale, Dice dice)
{
    const int LOWEST = 64, HIGHEST = 86;
    const string FORM = "abacabad";
    static readonly int[] HILL = [0, 0, 1, 0, 2, 1, 3, 0];
    static readonly int[] MOVES = [1, 1, 1, -1, -1, -1, 2, 2, -2, -2, 0, 3, -3, 4];

    sealed record Idea(string Rhythm, int[] Moves);

    /// <summary>Eight bars over the chords, one string a bar, in the words of <see cref="Part.Line(string, ReadOnlySpan{Section})"/>.</summary>
    public string Write(string[] chords, string[] rhythms, int centre)
    {
        var first = idea(dice.Pick(rhythms));
        var ideas = new Dictionary<char,
            Idea>
        {
            ['a'] = first, ['b'] = idea(dice.Pick(rhythms)), ['c'] = first with { Moves = idea(first.Rhythm).Moves },
            ['d'] = idea(ending(first.Rhythm.Length))
        };
        return string.Join(
            " | ",
            FORM.Select((letter, bar) => sing(ideas[letter], new Chord(chords[bar % chords.Length].Split(',')[0]), centre + HILL[bar] * 2, letter == 'd')));
    }

    /// <summary>A second voice below a melody: the nearest note of the chord that leaves room.</summary>
    public static string Below(string melody, string[] chords)
    {
        var bars = melody.Split('|');
        return string.Join(" | ", bars.Select((bar, i) =>
        {
            var tones = new Chord(chords[i % chords.Length].Split(',')[0]).Close(0).Select(tone => tone % 12).ToArray();
            return string.Join(' ', bar.Split((char[]?)null, StringSplitOptions.RemoveEmptyEntries).Select(word =>
            {
                if (word is "." or "-") return word;
                var key = Keys.Key(word) - 3;
                while (!tones.Contains(key % 12)) key--;
                return Keys.Name(key);
            }));
        }));
    }

    Idea idea(string rhythm)
    {
        var moves = new int[rhythm.Count(sign => sign == 'x')];
        for (var i = 1; i < moves.Length; i++)
        {
            moves[i] = moves[i - 1] + dice.Pick(MOVES);
            if (Math.Abs(moves[i]) > 5) moves[i] = moves[i - 1] - Math.Sign(moves[i - 1]);
        }
        return new Idea(rhythm, moves);
    }

    static string ending(int signs) => signs % 8 == 0 ? "x--x----" : "x-----";

    string sing(Idea idea, Chord chord, int centre, bool last)
    {
        var notes = scale.Over(chord, LOWEST, HIGHEST);
        var tones = chord.Close(0).Select(tone => tone % 12).ToHashSet();
        var anchor = nearest(notes, centre, tones);
        var line = new StringBuilder();
        var count = 0;
        for (var i = 0; i < idea.Rhythm.Length; i++)
        {
            if (idea.Rhythm[i] != 'x')
            {
                line.Append(idea.Rhythm[i]).Append(' ');
                continue;
            }
            var at = Math.Clamp(Array.IndexOf(notes, anchor) + idea.Moves[count++], 0, notes.Length - 1);
            // Short notes may pass by the chord; long ones belong to it, or at least do not rub against it.
            var held = idea.Rhythm[i..].Skip(1).TakeWhile(sign => sign == '-').Count();
            var strong = i % (idea.Rhythm.Length / 2) == 0 || held > 1 || last || held == 1 && tones.Any(tone => (tone - notes[at] % 12 + 12) % 12 is 1 or 11);
            line.Append(Keys.Name(strong ? nearest(notes, notes[at], tones) : notes[at])).Append(' ');
        }
        return line.ToString();
    }

    static int nearest(int[] notes, int key, HashSet<int> tones) => notes.Where(note => tones.Contains(note % 12)).MinBy(note => Math.Abs(note - key));
}
