/*
 * Opens a level's bundle, takes the timeline and the music out of it, and stores both in the row.
 * StartLoading leads to onBundle, and each asset's reply ends in onAsset, which counts down and
 * calls back at zero. StartLoadingSync uses the same handlers without waiting for replies.
 */
namespace Qvx.Game;

/// <summary>Loads the timeline and the music of a level; story music has no timeline. What is missing marks the row as failed.</summary>
public class LogicLoadMetaSongAudioOfModelSong(ModelStoryCheckpoint modelSong)
{
    Callback? onEndCallback;
    int assetsToLoad;

    string bundlePath => modelSong.GetAssetBundlePath();

    /// <summary>
    /// Worked out on each read. The hard file is taken only if the bundle has it, so a level
    /// without one falls back to the normal timeline.
    /// </summary>
    string timelineName =>
        MetaGameProgress.instance.modelGameDifficulty.isHard() && AssetManager.BundleContainsAsset(bundlePath, modelSong.hardLevelEditorFileUrl)
            ? modelSong.hardLevelEditorFileUrl
            : modelSong.levelEditorFileUrl;

    public void StartLoading(Callback? callbackOnEnd)
    {
        onEndCallback = callbackOnEnd;
        modelSong.hasLoadFailed = false;
        modelSong.isLoading = true;
        AssetManager.LoadAssetBundle(bundlePath, new Callback(onBundle));
    }

    void onBundle()
    {
        // Set before the requests, as a reply may come inside the call.
        assetsToLoad = modelSong.isStory ? 1 : 2;
        if (!modelSong.isStory) AssetManager.LoadAssetFromBundleOrResource(bundlePath, timelineName, OnMetaSongLoaded);
        AssetManager.LoadAssetFromBundleOrResource(bundlePath, modelSong.mp3Url, OnSongLoaded);
    }

    public void StartLoadingSync()
    {
        modelSong.hasLoadFailed = false;
        AssetManager.LoadAssetBundleSync(bundlePath);
        if (!modelSong.isStory) OnMetaSongLoaded(AssetManager.LoadAssetFromBundleOrResourceSync(bundlePath, timelineName));
        OnSongLoaded(AssetManager.LoadAssetFromBundleOrResourceSync(bundlePath, modelSong.mp3Url));
    }

    void OnMetaSongLoaded(object? asset)
    {
        modelSong.SetMetaSong(asset);
        onAsset(asset, modelSong.levelEditorFileUrl);
    }

    void OnSongLoaded(object? asset)
    {
        modelSong.SetAudioClip(asset);
        onAsset(asset, modelSong.mp3Url);
    }

    void onAsset(object? asset, string name)
    {
        // A missing asset still counts down, so a failure cannot keep the caller waiting.
        if (asset == null) modelSong.failToLoad(name);
        if (--assetsToLoad != 0) return;
        modelSong.isLoading = false;
        var callback = onEndCallback;
        // Cleared before the call, so that a load started inside the callback keeps its own.
        onEndCallback = null;
        callback?.call();
    }

    public void CancelLoading()
    {
        onEndCallback = null;
        modelSong.isLoading = false;
        AssetManager.UnloadAssetBundle(bundlePath, true);
    }
}
