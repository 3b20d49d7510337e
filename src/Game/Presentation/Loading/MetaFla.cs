namespace Qvx.Game;

/// <summary>One document at run time: its record, and its pictures on the atlas pages.</summary>
public class MetaFla(ModelFla modelFla, AtlasPages pages)
{
    public readonly ModelFla modelFla = modelFla;
    readonly CallbackGroup callbackOnEnd = new();
    ModelFlaAsset? modelFlaAssetLib;
    bool isPending;
    bool isMissing;

    string assetName => modelFla.id + ".asset";
    public bool isAtlasLoaded => modelFlaAssetLib?.atlas is { IsReady: true };
    /// <summary>Also true for a document that does not exist: nobody should wait for it.</summary>
    public bool isAllAssetsLoaded() => isMissing || isAtlasLoaded;

    /// <summary>Loaded on the spot when nobody did before; null when there is no such document.</summary>
    public ModelFlaAsset? modelFlaAsset
    {
        get
        {
            load();
            return modelFlaAssetLib;
        }
    }

    public void load()
    {
        if (modelFlaAssetLib != null || isMissing) return;
        take(AssetManager.LoadAssetFromBundleOrResourceSync(modelFla.getAssetBundlePath(), assetName));
        Log.Info("Load Lib " + modelFla.id);
    }

    /// <summary>For a document that comes from elsewhere than a bundle.</summary>
    public void use(ModelFlaAsset record) => take(record);

    void take(object? asset)
    {
        if (asset is ModelFlaAsset record)
        {
            modelFlaAssetLib = record;
            record.atlas ??= pages.Add(record.pictures);
        }
        isMissing = modelFlaAssetLib == null;
    }

    /// <summary>Calls back when all is there, or when it turns out that it never will be.</summary>
    public void preloadAll(Callback? onEnd)
    {
        callbackOnEnd.addCallback(onEnd);
        if (isPending) return;
        isPending = true;
        if (modelFlaAssetLib != null) waitForAtlas();
        else AssetManager.LoadAssetBundle(modelFla.getAssetBundlePath(), new Callback(onBundle));
    }

    void onBundle()
    {
        if (isPending) AssetManager.LoadAssetFromBundleOrResource(modelFla.getAssetBundlePath(), assetName, onRecord);
    }

    void onRecord(object? asset)
    {
        if (!isPending) return;
        take(asset);
        waitForAtlas();
    }

    void waitForAtlas()
    {
        // with and without pictures a document takes the same steps
        if (AssetManager.isSteady) pages.Finish();
        AssetManager.callWhen(() => !isPending || isAllAssetsLoaded(), onAtlas);
    }

    void onAtlas()
    {
        if (!isPending) return;
        isPending = false;
        var waiting = TempList<Callback>.take(callbackOnEnd.callbacks);
        callbackOnEnd.clear();
        foreach (var callback in waiting) callback.call();
        TempList<Callback>.giveBack(waiting);
    }

    /// <summary>One caller no longer waits. Only when it was the last one, and the document was not there before, is the loading given up.</summary>
    public void cancelPreload(Callback onEnd)
    {
        callbackOnEnd.removeCallback(onEnd);
        if (!isPending || callbackOnEnd.callbacks.Count > 0) return;
        isPending = false;
        if (modelFlaAssetLib == null) AssetManager.UnloadAssetBundle(modelFla.getAssetBundlePath(), true);
    }

    /// <summary>Lets go of the pictures, the record and the bundle, unless somebody waits for them. The next use loads them again.</summary>
    public void unloadAtlas()
    {
        if (isPending) return;
        AssetManager.UnloadAssetBundle(modelFla.getAssetBundlePath(), true);
        modelFlaAssetLib?.atlas?.Dispose();
        if (modelFlaAssetLib != null) modelFlaAssetLib.atlas = null;
        modelFlaAssetLib = null;
        isMissing = false;
    }
}
