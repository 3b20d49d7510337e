/*
 * Keeps one pool for each type that callers name, made when the first spawn of that type is handed
 * in. Spawns are taken out again by the same type.
 */
namespace Qvx.Game;

/// <summary>Spare spawns of the classes that appear by the hundred, oldest first.</summary>
public static class SpawnPoolManager
{
    static readonly Dictionary<Type, ActorPool<Spawn>> m_poolTable = [];

    public static void PoolSpawn(Type spawnType, Spawn spawn)
    {
        if (!m_poolTable.TryGetValue(spawnType, out var pool)) m_poolTable.Add(spawnType, pool = new ActorPool<Spawn>());
        pool.Pool(spawn);
    }

    /// <summary>
    /// Null while nothing of this type was ever pooled, so the caller has to be ready to make a new
    /// one.
    /// </summary>
    public static Spawn? UnpoolSpawn(Type spawnType) => m_poolTable.GetValueOrDefault(spawnType)?.Unpool();

    public static void ClearPools()
    {
        foreach (var pool in m_poolTable.Values) pool.Dispose();
        m_poolTable.Clear();
        ClearSpawnSpecificPools();
    }

    public static void ClearSpawnSpecificPools() => FxVardumCheckerSquare.m_SquareMetaSpawnPool.Clear();

    public static int PoolManagerSize()
    {
        var size = 0;
        foreach (var pool in m_poolTable.Values) size += pool.Size;
        return size;
    }
}
