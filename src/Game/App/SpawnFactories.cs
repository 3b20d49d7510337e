namespace Qvx.Game;

/// <summary>The tables of all rooms as one: from the id of a spawn type to what makes its actor.</summary>
public static class SpawnFactories
{
    static readonly HashSet<string> missing = [];

    static readonly Dictionary<string, Func<Spawn>> table =
        ((SpawnTable[])[TimelineSpawns.TABLE, LevelSpawns.TABLE, HazardSpawns.TABLE, EffectSpawns.TABLE, BossSpawns.TABLE, SetPieceSpawns.TABLE])
            .SelectMany(rows => rows).ToDictionary();

    /// <summary>Whether anything makes this type.</summary>
    public static bool has(string id) => table.ContainsKey(id);

    /// <summary>A song with a type that has no class plays on without it.</summary>
    public static Spawn? create(string id)
    {
        if (table.TryGetValue(id, out var factory)) return factory();
        if (missing.Add(id)) Log.Warn($"Nothing makes a \"{id}\" yet");
        return null;
    }
}
