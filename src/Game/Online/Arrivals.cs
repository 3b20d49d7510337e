namespace Qvx.Game;

/// <summary>
/// In which order everybody came into a room, also those who are gone for now. What was once said of somebody holds: nobody gets in front of others
/// by saying so later.
/// </summary>
sealed class Arrivals
{
    const int MOST = 200;

    readonly Dictionary<ulong, int> known = [];

    public void clear() => known.Clear();

    /// <summary>Whoever is new comes after all others.</summary>
    public int of(ulong id) => learn(id, known.Count == 0 ? 0 : Math.Min(known.Values.Max() + 1, ushort.MaxValue));

    public int learn(ulong id, int told)
    {
        if (known.TryGetValue(id, out var before)) return before;
        if (known.Count < MOST) known[id] = told;
        return told;
    }
}
