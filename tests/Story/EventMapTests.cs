/*
 * Checks the maps made for single events, which behave by the build set in
 * VersionInfo.versionType. A test opens a game first, sets the build, and only then opens the
 * event map, because the map reads build and drawn levels as it is set up. The drawn levels are
 * static fields, filled in beforehand so that chance plays no part. The last test covers the map
 * that hands over to a demo song when no key comes.
 */
using static Qvx.Game.ModelStoryCheckpointEnum;
using Map = Qvx.Game.ModelMapEnum;

namespace Qvx.Tests.Story;

/// <summary>The maps of stands: who comes back from a level is led to the next one.</summary>
public class EventMapTests
{
    static MetaStoryProgress story => MetaGameProgress.instance.metaStoryProgress;

    [Fact]
    public void One_build_draws_its_levels_and_the_others_have_theirs()
    {
        (LogicMapPromoEvent.m_randomSecondSong, LogicMapPromoEvent.m_randomBoss) = (PROMO_2C, PROMO_3B);
        // The two draws are static and would outlive the test, so they are cleared even when an
        // assertion fails.
        try
        {
            using var game = new MapGame(Map.MAP_PROMO_EVENT);
            ModelStoryCheckpoint[] row() =>
                [.. new[] { "nodeDemo0", "nodeDemo1", "nodeDemo2", "nodeSecret0" }.Select(name => MapGame.Node(name).metaSongProgress.modelSong)];
            // The draws are already set here, yet this build keeps its fixed row; only the build
            // chosen next puts PROMO_2C and PROMO_3B in the middle.
            Assert.Equal([PROMO_1, PROMO_2, PROMO_3, PROMO_4], row());
            VersionInfo.versionType = VersionInfo.VersionType.PromoZOQEast18;
            MainGame.instance.StartMap(Map.MAP_PROMO_EVENT);
            game.RunUntil(() => UI_Map.current?.logicMap is { logicNavigateInMap.enabled: true }, "the map opens");
            Assert.Equal([PROMO_1, PROMO_2C, PROMO_3B, PROMO_4], row());
        }
        finally
        {
            LogicMapPromoEvent.m_randomSecondSong = LogicMapPromoEvent.m_randomBoss = null;
        }
    }

    [Theory]
    [InlineData(0, 2)]
    [InlineData(1, 4)]
    public void A_picture_tells_which_of_two_levels_comes_second(int drawn, int picture)
    {
        using var game = new MapGame(Map.MAP_TUTORIAL);
        VersionInfo.versionType = VersionInfo.VersionType.PromoQZ;
        LogicMapPromoQZEvent.m_randSecondTrack = drawn;
        // A fresh completion of the first level is what makes the hero walk on to nodeDemo1
        // without a key.
        story.DEBUG_NewlyComplete(PROMO_QZ_1);
        _ = new UI_Map(Map.MAP_PROMO_QZ_EVENT);
        game.RunUntil(() => UI_Map.current?.logicMap is LogicMapPromoQZEvent { logicNavigateInMap.enabled: true }, "the map opens");
        var map = (LogicMapPromoQZEvent)MapGame.Map;
        // Draw 0 shows frame 2 and leads to PROMO_QZ_2, draw 1 shows frame 4 and leads to
        // PROMO_QZ_3; the background is at frame 10 for both.
        Assert.Equal((picture, 10), (map.imgMc!.currentFrame, map.bgImgMc!.currentFrame));
        var next = MapGame.Node("nodeDemo1");
        game.RunUntil(() => MapGame.IsOn(next), "it walks on", 300);
        Assert.Equal(drawn == 1 ? PROMO_QZ_3 : PROMO_QZ_2, next.metaSongProgress.modelSong);
    }

    [Fact]
    public void A_map_that_nobody_looks_at_gives_way_to_songs()
    {
        using var game = new MapGame(Map.MAP_TUTORIAL);
        VersionInfo.versionType = VersionInfo.VersionType.PromoJEQ18;
        MainGame.instance.StartMap(Map.MAP_TUTORIAL);
        game.Run(LogicInactivity.STEPS - 100);
        game.Press(Key.Right);
        // Together the two runs last far longer than STEPS, so the map is still there only because
        // the key began the count again. Ten steps are left, and the song must come within 100.
        game.Run(LogicInactivity.STEPS - 10);
        Assert.NotNull(UI_Map.current);
        game.RunUntil(() => GameScene.instance is DemoLevelScene, "a song plays", 100);
        game.Run(2);
        Assert.Null(UI_Map.current);
    }
}
