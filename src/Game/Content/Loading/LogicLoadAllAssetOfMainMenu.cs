namespace Qvx.Game;

/// <summary>Loads the documents of the main menu and its two themes, all at once.</summary>
public class LogicLoadAllAssetOfMainMenu
{
    readonly Callback cOnEnd;
    int toLoad = 3;

    public LogicLoadAllAssetOfMainMenu(Callback callbackOnEnd)
    {
        cOnEnd = callbackOnEnd;
        var onLoaded = new Callback(onPart);
        LogicLoadAllAssetOfModelFla.loadAllBundleAsync(ModelFlaEnum.LIST_MAINMENU, onLoaded);
        LogicLoadAllAssetOfModelSong.LoadAllAssetAsync(ModelStoryCheckpointEnum.MUSIC_QVXTHEME, onLoaded);
        LogicLoadAllAssetOfModelSong.LoadAllAssetAsync(ModelStoryCheckpointEnum.MUSIC_QVXTHEME_GUITAR, onLoaded);
    }

    void onPart()
    {
        if (--toLoad > 0) return;
        var documents = KarvoskFlashManager.getInstance().metaFlaGroup;
        documents.tidy();
        // without its look a menu would be an empty page for ever
        var missing = Array.FindAll(ModelFlaEnum.LIST_MAINMENU, row => !documents.isAtlasLoaded(row));
        if (missing.Length == 0) cOnEnd.call();
        else _ = new UI_FilesMissing([.. missing.Select(row => row.getAssetBundlePath())], MainGame.quit);
    }
}
