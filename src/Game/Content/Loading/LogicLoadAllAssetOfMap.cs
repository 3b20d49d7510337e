namespace Qvx.Game;

/// <summary>
/// Loads the documents of a story map, and then the music that sounds there. Who waits too long may start it again;
/// the answer comes once, when all is there.
/// </summary>
public class LogicLoadAllAssetOfMap(ModelMap modelMap, Callback? callbackOnEnd)
{
    Callback? callbackOnEnd = callbackOnEnd;
    int songsToLoad, attempt;

    public static LogicLoadAllAssetOfMap loadAllBundleAsync(ModelMap modelMap, Callback? callbackOnEnd)
    {
        var request = new LogicLoadAllAssetOfMap(modelMap, callbackOnEnd);
        request.startLoading();
        return request;
    }

    public void startLoading()
    {
        var own = ++attempt;
        LogicLoadAllAssetOfModelFla.loadAllBundleAsync(modelMap, new Callback(() => onDocuments(own)));
    }

    void onDocuments(int own)
    {
        if (own != attempt) return;
        var songs = modelMap.getSongsToLoad();
        songsToLoad = songs.Count + 1;
        foreach (var song in songs) new LogicLoadMetaSongAudioOfModelSong(song).StartLoading(new Callback(() => onSong(own)));
        onSong(own);
    }

    void onSong(int own)
    {
        if (own != attempt || --songsToLoad > 0) return;
        var callback = callbackOnEnd;
        callbackOnEnd = null;
        callback?.call();
    }

    /// <summary>What turned out to be missing counts as loaded: nobody should wait for it.</summary>
    public bool isAllAssetLoaded()
    {
        if (!LogicLoadAllAssetOfModelFla.isAllAssetLoaded(modelMap.flasToLoad)) return false;
        foreach (var song in modelMap.getSongsToLoad())
            if (!song.isAssetsLoaded() && !song.hasLoadFailed)
                return false;
        return true;
    }
}
