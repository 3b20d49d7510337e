/*
 * Keeps returned clips in one queue per table index and hands them out again before making new
 * ones. A clip carries its pool number in idInCache from creation, so giving it back needs no row.
 * Reused or new, it is loaded from the row's symbol before it leaves.
 */
namespace Qvx.Game;

/// <summary>Spare clips, a pool for each animation, oldest first.</summary>
public class FlashAnimationCache
{
    readonly List<Queue<FlashAnimation>?> _cache = [];

    public FlashAnimation GetFactoryObject(ModelFlashAnimation row)
    {
        if (row.index < 0) Log.Error("Index error for " + row.id);
        // A pool that was never filled is null, which is not true either, so a first request also
        // ends in a new clip.
        if (poolOf(row.index)?.TryDequeue(out var clip) != true) return createFlashInstance(row);
        // Loaded again on each reuse, because the document may have come back with new records
        // while the clip lay in the pool.
        clip!.LoadFromMeta(symbolOf(row));
        return clip;
    }

    public FlashAnimation createFlashInstance(ModelFlashAnimation row)
    {
        var clip = new FlashAnimation { idInCache = row.index };
        clip.LoadFromMeta(symbolOf(row));
        return clip;
    }

    // an attack without art still runs, so that the game goes on
    static MetaMovieClip symbolOf(ModelFlashAnimation row)
    {
        // Asked first, so the table's empty row gets the empty symbol without an error in the log.
        if (row.isEmpty()) return FlashDisplayObjectCache.metaDisplayObjectEmpty;
        if (row.getMetaDisplayObject() is { } symbol) return symbol;
        Log.Error($"{row.modelFla?.id} has no symbol {row.id}");
        return FlashDisplayObjectCache.metaDisplayObjectEmpty;
    }

    public int PoolSize() => _cache.Sum(pool => pool?.Count ?? 0);

    Queue<FlashAnimation>? poolOf(int index) => index >= 0 && index < _cache.Count ? _cache[index] : null;

    /// <summary>A clip that belongs to no row of the table is dropped.</summary>
    public void AddToCache(FlashAnimation clip)
    {
        if (clip.idInCache < 0) return;
        while (_cache.Count <= clip.idInCache) _cache.Add(null);
        (_cache[clip.idInCache] ??= new()).Enqueue(clip);
    }

    public int GetNbInCacheById(int index) => poolOf(index)?.Count ?? 0;

    public int GetNbInCache()
    {
        var count = 0;
        foreach (var pool in _cache) count += pool?.Count ?? 0;
        return count;
    }

    public void ClearCache()
    {
        // The queues are emptied but stay in the list, so that a place in it still equals the
        // row's index.
        foreach (var pool in _cache) pool?.Clear();
    }

    public void reportLangChanged()
    {
        foreach (var pool in _cache)
            if (pool != null)
                foreach (var clip in pool)
                    clip.ReportLanguageChanged();
    }
}
