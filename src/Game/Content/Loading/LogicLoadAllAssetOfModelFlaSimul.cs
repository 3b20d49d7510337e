namespace Qvx.Game;

/// <summary>Loads documents side by side and calls back once, when the last of them is in.</summary>
public class LogicLoadAllAssetOfModelFlaSimul(ModelFla[] loadingQueue)
{
    readonly List<(MetaFla Entry, Callback OnEnd)> requestList = [];
    Callback? callbackOnEnd;
    int bundleToLoad;

    public LogicLoadAllAssetOfModelFlaSimul(ModelMap modelMap) : this(modelMap.flasToLoad) { }

    public bool isLoadingComplete() => bundleToLoad == 0;

    public void startLoading(Callback? onEnd)
    {
        callbackOnEnd = onEnd;
        foreach (var row in loadingQueue)
            if (KarvoskFlashManager.getInstance().metaFlaGroup.getMetaFlaFromModel(row) is { } entry)
                requestList.Add((entry, new Callback(onBundleLoaded)));
        // one more, so that replies inside this loop do not end it early
        bundleToLoad = requestList.Count + 1;
        foreach (var (entry, onLoaded) in requestList) entry.preloadAll(onLoaded);
        onBundleLoaded();
    }

    void onBundleLoaded()
    {
        if (--bundleToLoad > 0) return;
        requestList.Clear();
        var callback = callbackOnEnd;
        callbackOnEnd = null;
        callback?.call();
    }

    /// <summary>What others wait for, or have already, stays loaded.</summary>
    public void CancelLoading()
    {
        callbackOnEnd = null;
        bundleToLoad = 0;
        foreach (var (entry, onLoaded) in requestList) entry.cancelPreload(onLoaded);
        requestList.Clear();
    }
}
