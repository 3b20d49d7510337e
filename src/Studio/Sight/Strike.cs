namespace Qvx.Studio;

/// <summary>
/// One attack that begins to hurt. Steps of the recording say when it begins, when it is looked at, and when its mark must lie there: -1 if it needs none.
/// </summary>
/// <param name="Shapes">When it is looked at.</param>
sealed record Strike(int Figure, string Kind, int Begins, int Looked, int Marked, HurtingShape[] Shapes, HurtingArea Area);

/// <summary>What can be wrong with what one sees.</summary>
enum Sight { Unseen, Beside, Unmarked, Harmless }

/// <param name="Measure">How much of it was seen, or where.</param>
sealed record Fault(float Ms, string Kind, Sight What, string Measure)
{
    public static readonly Dictionary<Sight, string> Sentences = new()
    {
        [Sight.Unseen] = "hits, and is hardly seen",
        [Sight.Beside] = "hits whoever stands beside it and touches nothing",
        [Sight.Unmarked] = "strikes without a mark half a second before",
        [Sight.Harmless] = "hurts nobody",
    };
}
