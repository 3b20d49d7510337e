using System.Collections;

namespace Qvx.Game;

/// <summary>What makes an attack, and what tells where an entry will hurt before it is made; null for what hits nobody, or chooses its place itself.</summary>
public readonly record struct SpawnRow(Func<Spawn> Create, Action<Forecast>? Foretell);

/// <summary>From the ids of spawn types to what makes their actors. Each room keeps one at its door.</summary>
public sealed class SpawnTable : IEnumerable<KeyValuePair<string, SpawnRow>>
{
    readonly Dictionary<string, SpawnRow> rows = [];

    public void Add(string id, Func<Spawn> create, Action<Forecast>? foretell = null) => rows.Add(id, new(create, foretell));

    public IEnumerator<KeyValuePair<string, SpawnRow>> GetEnumerator() => rows.GetEnumerator();
    IEnumerator IEnumerable.GetEnumerator() => GetEnumerator();
}
