/*
 * Starts three loads with one shared callback, counts them down in onPart(), and after the last
 * one clears up and calls the owner's callback.
 */
namespace Qvx.Game;

/// <summary>Loads the documents of the main menu and its two themes, all at once.</summary>
public class LogicLoadAllAssetOfMainMenu
{
    readonly Callback cOnEnd;
    /// <summary>
    /// Must equal the number of loads started in the constructor. It is set before they start, so
    /// one that reports back at once is counted too.
    /// </summary>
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
        // Clearing up waits for the last part and comes before cOnEnd, so the owner goes on only
        // when it is done.
        ModelSound.forgetAll();
        KarvoskFlashManager.getInstance().metaFlaGroup.tidy();
        cOnEnd.call();
    }
}
