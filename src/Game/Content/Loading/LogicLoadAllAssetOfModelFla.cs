/*
 * Loads lists of documents by handing each list to a new LogicLoadAllAssetOfModelFlaSimul, which
 * counts the replies, and can tell whether a list is in.
 */
namespace Qvx.Game;

/// <summary>Loads lists of documents.</summary>
public static class LogicLoadAllAssetOfModelFla
{
    public static void loadAllBundleAsync(ModelFla[]? loadingQueue, Callback? callbackOnEnd) =>
        new LogicLoadAllAssetOfModelFlaSimul(loadingQueue ?? []).startLoading(callbackOnEnd);

    public static void loadAllBundleAsync(ModelMap modelMap, Callback? callbackOnEnd) => loadAllBundleAsync(modelMap.flasToLoad, callbackOnEnd);

    public static bool isAllAssetLoaded(ModelFla[]? flas)
    {
        // A row without an entry gives null, which is not false, so it holds nobody up.
        foreach (var row in flas ?? [])
            if (KarvoskFlashManager.getInstance().metaFlaGroup.getMetaFlaFromModel(row)?.isAllAssetsLoaded() == false)
                return false;
        return true;
    }
}
