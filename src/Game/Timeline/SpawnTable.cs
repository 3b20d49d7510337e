using System.Collections;

namespace Qvx.Game;

/// <summary>From the ids of spawn types to what makes their actors. Each room keeps one at its door.</summary>
public sealed class SpawnTable : IEnumerable<KeyValuePair<string, Func<Spawn>>>
{
    readonly Dictionary<string, Func<Spawn>> rows = [];

    public void Add(string id, Func<Spawn> create) => rows.Add(id, create);

    public IEnumerator<KeyValuePair<string, Func<Spawn>>> GetEnumerator() => rows.GetEnumerator();
    IEnumerator IEnumerable.GetEnumerator() => GetEnumerator();
}
