namespace Qvx.Game;

/// <summary>Loads the documents of a story map, and then the music that sounds there.</summary>
public class LogicLoadAllAssetOfMap(ModelMap modelMap, Callback? callbackOnEnd)
{
    int songsToLoad;

    public static LogicLoadAllAssetOfMap loadAllBundleAsync(ModelMap modelMap, Callback? callbackOnEnd)
    {
        var request = new LogicLoadAllAssetOfMap(modelMap, callbackOnEnd);
        request.startLoading();
        return request;
    }

    public void startLoading() => LogicLoadAllAssetOfModelFla.loadAllBundleAsync(modelMap, new Callback(onDocuments));

    void onDocuments()
    {
        var songs = modelMap.getSongsToLoad();
        songsToLoad = songs.Count + 1;
        foreach (var song in songs) new LogicLoadMetaSongAudioOfModelSong(song).StartLoading(new Callback(onSong));
        onSong();
    }

    void onSong()
    {
        if (--songsToLoad == 0) callbackOnEnd?.call();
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
