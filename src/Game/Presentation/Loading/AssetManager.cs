namespace Qvx.Game;

/// <summary>
/// Loads bundles and the assets in them. Reading goes on in the background, but callers hear of it only inside <see cref="Update"/>,
/// once a step, or at once when the bundle is there already. What is missing is logged and answered with nothing.
/// </summary>
public static class AssetManager
{
    static readonly Dictionary<string, AssetBundle> assetBundleDict = [];
    static readonly List<BundleLoadingRequest> bundleLoadingRequestList = [];
    static readonly List<AssetLoadingRequest> assetRequestList = [];
    static readonly HashSet<string> loadedOnTheSpot = [];
    static readonly List<(Func<bool> IsReady, Action OnReady)> waiting = [];

    /// <summary>Where the bundles lie; null is the folder beside the program.</summary>
    public static string? baseFolder;

    /// <summary>Each step waits for what was asked before it, so that every run takes the same steps. For games without a window.</summary>
    public static bool isSteady;

    internal static void reset()
    {
        loadedOnTheSpot.Clear();
        assetBundleDict.Clear();
        bundleLoadingRequestList.Clear();
        assetRequestList.Clear();
        waiting.Clear();
        baseFolder = null;
        isSteady = false;
    }

    /// <summary>Somebody could not wait for them, and the game stood still for a moment.</summary>
    public static IReadOnlyCollection<string> LoadedOnTheSpot => loadedOnTheSpot;

    public static string GetBaseAssetBundlePath() => baseFolder ??= findFolder();
    public static bool hasRequestPending() => bundleLoadingRequestList.Count + assetRequestList.Count + waiting.Count > 0;
    public static bool isLoaded(string bundlePath) => assetBundleDict.ContainsKey(keyOf(bundlePath));
    public static IReadOnlyCollection<AssetBundle> GetBundleList() => assetBundleDict.Values;

    public static void LoadAssetBundle(string bundlePath, Callback? loadCompleteCallback)
    {
        var key = keyOf(bundlePath);
        if (assetBundleDict.ContainsKey(key))
        {
            loadCompleteCallback?.call();
            return;
        }
        var request = pendingFor(key);
        if (request == null) bundleLoadingRequestList.Add(request = new BundleLoadingRequest(key, Task.Run(() => read(key))));
        request.join(loadCompleteCallback);
    }

    public static AssetBundle? LoadAssetBundleSync(string bundlePath)
    {
        var key = keyOf(bundlePath);
        if (assetBundleDict.TryGetValue(key, out var bundle)) return bundle;
        if (loadedOnTheSpot.Add(key)) Log.Warn($"Loading bundle sync: {key}, please pre-load it accordingly");
        return store(key, read(key));
    }

    /// <summary>Drops a bundle, or the wish for it, and with it all that was asked of it. Nobody is called back.</summary>
    public static void UnloadAssetBundle(string bundlePath, bool destroyAllRefObj)
    {
        var key = keyOf(bundlePath);
        if (pendingFor(key) is { } pending) pending.cancel();
        else if (assetBundleDict.Remove(key, out var bundle))
        {
            assetRequestList.RemoveAll(request => request.bundle == bundle);
            if (destroyAllRefObj) bundle.destroyAssets();
        }
    }

    /// <summary>The bundle is loaded before: ask from its callback.</summary>
    public static void LoadAssetFromBundleOrResource(string bundlePath, string assetPath, Action<object?> callback)
    {
        var bundle = assetBundleDict.GetValueOrDefault(keyOf(bundlePath));
        assetRequestList.Add(new AssetLoadingRequest(bundle, Task.Run(() => load(bundle, bundlePath, assetPath)), callback));
    }

    public static object? LoadAssetFromBundleOrResourceSync(string bundlePath, string assetPath) =>
        load(LoadAssetBundleSync(bundlePath), bundlePath, assetPath);

    public static void ForgetAsset(string bundlePath, string assetPath) => assetBundleDict.GetValueOrDefault(keyOf(bundlePath))?.Forget(assetPath);

    public static bool BundleContainsAsset(string bundlePath, string assetName) =>
        assetBundleDict.GetValueOrDefault(keyOf(bundlePath))?.Contains(assetName) == true;

    /// <summary>For what others make ready in the background. The answer comes in a poll, too.</summary>
    public static void callWhen(Func<bool> isReady, Action onReady) => waiting.Add((isReady, onReady));

    public static void Update()
    {
        for (var i = bundleLoadingRequestList.Count - 1; i >= 0; i--)
        {
            if (i >= bundleLoadingRequestList.Count || !isDone(bundleLoadingRequestList[i].reading)) continue;
            var request = bundleLoadingRequestList[i];
            bundleLoadingRequestList.RemoveAt(i);
            if (request.cancelled) continue;
            store(request.path, request.reading.Result);
            request.callbackGroup.call();
        }
        for (var i = assetRequestList.Count - 1; i >= 0; i--)
        {
            if (i >= assetRequestList.Count || !isDone(assetRequestList[i].loading)) continue;
            var request = assetRequestList[i];
            assetRequestList.RemoveAt(i);
            request.callbackComplete(request.loading.Result);
        }
        for (var i = waiting.Count - 1; i >= 0; i--)
        {
            if (i >= waiting.Count || !waiting[i].IsReady()) continue;
            var onReady = waiting[i].OnReady;
            waiting.RemoveAt(i);
            onReady();
        }
    }

    /// <summary>Beside the program, or above it while it lies where it was built.</summary>
    static string findFolder()
    {
        const string name = "AssetBundles";
        for (var folder = new DirectoryInfo(AppContext.BaseDirectory); folder != null; folder = folder.Parent)
            if (Directory.Exists(Path.Combine(folder.FullName, name)))
                return Path.Combine(folder.FullName, name);
        return Path.Combine(AppContext.BaseDirectory, name);
    }

    internal static bool isDone(Task task)
    {
        // a failure is for whoever asks for the result
        if (isSteady) Task.WaitAny(task);
        return task.IsCompleted;
    }

    static string keyOf(string bundlePath) => bundlePath.ToLowerInvariant();
    static BundleLoadingRequest? pendingFor(string key) => bundleLoadingRequestList.Find(request => request.path == key);

    static AssetBundle? store(string key, AssetBundle? bundle)
    {
        if (bundle == null) return null;
        bundle.name = key;
        return assetBundleDict[key] = bundle;
    }

    static AssetBundle? read(string key) => attempt(key, () => AssetBundle.Read(Path.Combine(GetBaseAssetBundlePath(), key)));

    /// <summary>Another one whenever an asset of this kind in the bundle has changed. It stays unloaded.</summary>
    public static byte[] sumOf(string bundlePath, string kind) => read(keyOf(bundlePath))?.SumOf(kind) ?? [];

    static object? load(AssetBundle? bundle, string bundlePath, string assetPath) =>
        attempt(
            $"{bundlePath}/{assetPath}",
            () => bundle?.Load(assetPath) ?? throw new FileNotFoundException(bundle == null ? "bundle not loaded" : "not in its bundle"));

    // a broken file may make its reader fail in any way
    static T? attempt<T>(string what, Func<T> action) where T : class
    {
        try
        {
            return action();
        }
        catch (Exception e)
        {
            Log.Error($"Asset missing or unreadable: {what} ({e.Message})");
            return null;
        }
    }
}
