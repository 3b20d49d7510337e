/*
 * Checks that loaders call back once when their documents and songs are settled, including when
 * these are missing or the loading is cancelled. Loading moves on only when poll calls
 * AssetManager.Update, so a test can look at the state before and after. The callback count raises
 * calls, which is compared after each stage.
 */
namespace Qvx.Tests.Presentation;

public class LoaderTests
{
    static readonly ModelFla FIRST = new(0, "FIRST", true), SECOND = new(1, "SECOND", true);

    readonly KarvoskFlashManager game;
    int calls;

    public LoaderTests()
    {
        GameStatics.reset();
        // The temporary folder holds none of the wanted documents, so each request ends as a
        // missing one.
        AssetManager.baseFolder = Path.GetTempPath();
        AssetManager.isSteady = true;
        game = TestGame.start();
    }

    Callback count => new(() => calls++);

    static void poll(int times = 4)
    {
        for (var i = 0; i < times; i++) AssetManager.Update();
    }

    [Fact]
    public void Nothing_to_load_is_loaded_at_once()
    {
        LogicLoadAllAssetOfModelFla.loadAllBundleAsync([], count);
        new LogicLoadAllAssetOfModelFlaSimul([]).startLoading(count);
        Assert.Equal(2, calls);
    }

    [Fact]
    public void Missing_documents_keep_nobody_waiting()
    {
        Assert.False(LogicLoadAllAssetOfModelFla.isAllAssetLoaded([FIRST, SECOND]));
        LogicLoadAllAssetOfModelFla.loadAllBundleAsync([FIRST, SECOND], count);
        Assert.Equal(0, calls);
        poll();
        Assert.Equal(1, calls);
        // A document that could not be found counts as settled; otherwise whoever waits for it
        // would never go on.
        Assert.True(LogicLoadAllAssetOfModelFla.isAllAssetLoaded([FIRST, SECOND]));
    }

    [Fact]
    public void Cancelling_one_wish_leaves_the_others_and_what_is_loaded()
    {
        game.metaFlaGroup.getMetaFlaFromModel(SECOND)!.use(new TestDocument().record);
        var cancelled = new LogicLoadAllAssetOfModelFlaSimul([FIRST, SECOND]);
        cancelled.startLoading(count);
        var kept = new LogicLoadAllAssetOfModelFlaSimul([FIRST]);
        kept.startLoading(count);
        // Both loaders wait for FIRST, so cancelling must silence only this one's callback and
        // leave the shared request running. SECOND was present from the start and has to stay.
        cancelled.CancelLoading();
        poll();
        Assert.Equal((1, true), (calls, kept.isLoadingComplete()));
        Assert.NotNull(game.metaFlaGroup.getMetaFlaFromModel(SECOND)!.modelFlaAsset);

        // the document is asked for again after its loading was given up
        game.metaFlaGroup.unloadAll();
        cancelled.startLoading(count);
        cancelled.CancelLoading();
        cancelled.startLoading(count);
        poll();
        // The start that was cancelled adds nothing, so calls rises only from 1 to 2.
        Assert.Equal(2, calls);
    }

    [Fact]
    public void A_map_that_is_asked_for_again_answers_once_and_when_all_is_there()
    {
        // A map with songs has more than documents to wait for.
        var map = ModelMapEnum.ALL.toArray().First(map => map.getSongsToLoad().Count > 0);
        var loader = new LogicLoadAllAssetOfMap(map, new Callback(() =>
        {
            calls++;
            // Asks a fresh loader, so the answer comes from the shared assets and not from the
            // state of the one calling back.
            Assert.True(loaderOf(map).isAllAssetLoaded());
        }));
        loader.startLoading();
        for (var i = 0; i < 3; i++)
        {
            AssetManager.Update();
            loader.startLoading();
        }
        poll(12);
        Assert.Equal(1, calls);
    }

    static LogicLoadAllAssetOfMap loaderOf(ModelMap map) => new(map, null);

    [Fact]
    public void A_level_without_its_song_says_so()
    {
        var level = ModelStoryCheckpointEnum.MUSIC_QVXTHEME;
        LogicLoadAllAssetOfModelSong.LoadAllAssetAsync(level, count);
        Assert.False(level.hasLoadFailed);
        poll();
        // The callback comes even on failure, so the caller has to read hasLoadFailed to tell the
        // two apart.
        Assert.Equal((1, true, false), (calls, level.hasLoadFailed, level.isAssetsLoaded()));

        LogicLoadAllAssetOfModelSong.LoadAllAssetAsync(level, count).CancelLoading();
        poll();
        // Starting again cleared the failure, and the cancelled load neither calls back nor sets
        // it anew.
        Assert.Equal((1, false), (calls, level.hasLoadFailed));
        _ = new LogicLoadAllAssetOfMainMenu(count);
        poll();
        Assert.Equal(2, calls);
    }
}
