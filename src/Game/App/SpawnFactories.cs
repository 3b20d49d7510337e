namespace Qvx.Game;

/// <summary>The tables of all rooms as one: from the id of a spawn type to what makes its actor.</summary>
public static class SpawnFactories
{
    static readonly HashSet<string> missing = [];

    static readonly Dictionary<string, SpawnRow> table =
        ((SpawnTable[])[TimelineSpawns.TABLE, LevelSpawns.TABLE, HazardSpawns.TABLE, EffectSpawns.TABLE, BossSpawns.TABLE, SetPieceSpawns.TABLE])
            .SelectMany(rows => rows).ToDictionary();

    /// <summary>The types that can tell in advance where they will hurt.</summary>
    public static IEnumerable<string> foretelling => table.Where(row => row.Value.Foretell != null).Select(row => row.Key);

    /// <summary>Whether anything makes this type.</summary>
    public static bool has(string id) => table.ContainsKey(id);

    /// <summary>A song with a type that has no class plays on without it.</summary>
    public static Spawn? create(string id)
    {
        if (table.TryGetValue(id, out var row)) return row.Create();
        if (missing.Add(id)) Log.Warn($"Nothing makes a \"{id}\" yet");
        return null;
    }
    /// <summary>Where an entry will hurt, told before anybody has made it.</summary>
    public static void foretell(MetaSpawn entry, Foretold danger)
    {
        if (table.TryGetValue(entry.modelSpawn.id!, out var row)) row.Foretell?.Invoke(new Forecast(entry, danger));
    }
}
