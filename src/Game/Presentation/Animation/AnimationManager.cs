namespace Qvx.Game;

/// <summary>Hands out clips for animations and takes them back.</summary>
public static class AnimationManager
{
    public static readonly FlashAnimationCache factoryCache = new();

    public static FlashAnimation createAnimation(ModelFlashAnimation row)
    {
        var clip = factoryCache.GetFactoryObject(row);
        clip.name = row.id!;
        return clip;
    }

    /// <summary>Taking it off its container is the caller's. What code did to the nodes below is undone.</summary>
    public static void destroy(FlashAnimation clip)
    {
        clip.visualColEnabled = true;
        clip.forgetCode();
        factoryCache.AddToCache(clip);
    }

    /// <summary>Makes clips ahead until so many are ready.</summary>
    public static void preloadAnimationBunch(ModelFlashAnimation row, int count)
    {
        for (var i = factoryCache.GetNbInCacheById(row.index); i < count; i++) destroy(factoryCache.createFlashInstance(row));
    }

    public static void clearCache() => factoryCache.ClearCache();
    public static void reportLangChanged() => factoryCache.reportLangChanged();
}
