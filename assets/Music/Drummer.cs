namespace Qvx.Assets;

/// <summary>Makes phrases of four bars from one: it says it, answers, says it again, and turns. Patterns are those of <see cref="Part.Beat"/>.</summary>
sealed class Drummer(Dice dice, int beats)
{
    static readonly string[] GHOSTS = [".......,.,......", "..,....,..,....,", ".......,..,,....", "...,...,.,...,..", ",......,.,.....,", "......,,..,....."];
    static readonly string[] WALTZ_GHOSTS = ["...,.,", ".,.,..", "...,,."];

    /// <summary>The answer has one stroke more, the turn another and one late.</summary>
    public string Phrase(string bar)
    {
        var one = bar.Split('|')[0];
        var late = one.Length - 1 - dice.Next(2);
        // Four even strokes stay even until the turn: people walk to them.
        var answer = one.StartsWith("x...x...") ? one : add(one, dice.Next(2) == 0 ? one.Length * 5 / 8 : one.Length * 7 / 16);
        return $"{one}|{answer}|{one}|{add(answer, late)}";
    }

    /// <summary>Strokes that one misses only when they are gone.</summary>
    public string Ghosts()
    {
        var list = beats == 3 ? WALTZ_GHOSTS : GHOSTS;
        var first = dice.Next(list.Length);
        string one = list[first], other = list[(first + 1 + dice.Next(list.Length - 1)) % list.Length];
        return $"{one}|{one}|{one}|{other}";
    }

    /// <summary>A roll that runs faster and grows.</summary>
    public string Roll(int bars)
    {
        var steps = beats * 4;
        return string.Join('|', Enumerable.Range(1, bars).Select(bar =>
        {
            var part = bar / (float)bars;
            var apart = part <= 0.5f ? 4 : part <= 0.75f ? 2 : 1;
            var sign = part <= 0.5f ? 'o' : part <= 0.75f ? 'x' : 'X';
            return string.Concat(Enumerable.Range(0, steps).Select(step => step % apart == 0 ? sign : '.'));
        }));
    }

    static string add(string bar, int step) => bar[step] == '.' ? $"{bar[..step]}o{bar[(step + 1)..]}" : bar;
}
