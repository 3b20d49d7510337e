namespace Qvx.Game;

/// <summary>For scenes that show hundreds of pictures at once.</summary>
public sealed class SpriteCache
{
    static readonly SpriteCache instance = new();

    public static SpriteCache getInstance() => instance;

    /// <summary>Loads the document and has so many spare nodes for its pictures, so that nothing is made while they appear.</summary>
    public void preloadBunch(int num, ModelFla modelFla, int idInCollection)
    {
        KarvoskFlashManager.getInstance().metaFlaGroup.getMetaFlaFromModel(modelFla)?.load();
        FlashDisplayObjectCache.preloadShapes(num);
    }
}
