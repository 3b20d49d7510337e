/*
 * Walks the hero over the tutorial map and checks its music, the plate that describes a level and
 * the hint on how to enter one. Each test opens its own game in a using local. The hero is first
 * put on a neighbouring node without walking, then sent on with selectNode, because the plate and
 * the music are checked after a real arrival.
 */
namespace Qvx.Tests.Story;

public class TutorialMapTests
{
    [Fact]
    public void TheIsleIsNeverSilentAndKeepsQuietWhereALevelIsHeard()
    {
        using var game = new MapGame(ModelMapEnum.MAP_TUTORIAL);
        // The music hangs on the dummy actor and not on the map. The reference is kept, so its end
        // can still be seen once the hero is in the level.
        var music = MainGame.dummyActor.components.OfType<LogicMap_Music>().Single();
        MetaMapNode way = MapGame.Node("nodeIntro1"), level = MapGame.Node("nodeIntro2");
        MapGame.Navigation.quickPlaceHeroOnNode(way);
        game.RunUntil(() => music.getVolume() > 0.5f, "music on the way");

        walkTo(level);
        // Exactly zero is asked for, so the fade has to reach its end within 120 steps.
        game.RunUntil(() => music.getVolume() == 0, "only the level", 120);
        walkTo(way);
        game.RunUntil(() => music.getVolume() > 0.5f, "music again", 120);
        walkTo(level);
        game.Press(Key.Enter);
        game.RunUntil(() => music.destroyed, "nothing of it in the level", 300);

        void walkTo(MetaMapNode node)
        {
            MapGame.Navigation.selectNode(node);
            game.RunUntil(() => MapGame.IsOn(node), "the hero arrives", 200);
        }
    }

    [Fact]
    public void ThePlateOfTheLastDrumStandsInThePictureAndPointsAtIt()
    {
        const float halfPlate = 220;
        using var game = new MapGame(ModelMapEnum.MAP_TUTORIAL);
        MapGame.Navigation.quickPlaceHeroOnNode(MapGame.Node("nodeIntro3"));
        var last = MapGame.Node("nodeIntro4");
        MapGame.Navigation.selectNode(last);
        game.RunUntil(() => MapGame.IsOn(last), "the hero arrives", 200);
        var plate = MapGame.Map.logicMapLevelDetails.mapFxLevelDetails;
        // The plate's right edge has to lie between the node and the right border of the camera's
        // view.
        Assert.InRange(plate.px + halfPlate, last.x, CameraFlash.mainCamera.boundsFOV.right);
        // The tip's x is relative to the plate. With the node at 1000 and the plate at 900, the
        // tip must be at 100.
        Assert.Equal(last.x, plate.px + plate.viewLevelDetails.visual!.getChildByPath("panel>tipMc")!.x);
    }

    /// <summary>
    /// The hint goes only when both hold: the level was the last one entered, and it has at least
    /// one try. Three tries alone, or the entry alone, still leave it visible.
    /// </summary>
    [Theory]
    [InlineData(0, false, true)]
    [InlineData(3, false, true)]
    [InlineData(0, true, true)]
    [InlineData(1, true, false)]
    public void TheFirstLevelSaysHowToEnterItUntilSomebodyHasComeBackFromIt(int tries, bool hasStoodThere, bool isSaid)
    {
        using var game = new MapGame(ModelMapEnum.MAP_TUTORIAL);
        var (story, level) = (MetaGameProgress.instance.metaStoryProgress, MapGame.Node("nodeIntro2"));
        // also in a challenge
        level.metaSongProgress.numTries = tries;
        if (hasStoodThere) story.lastEnteredSong = ModelStoryCheckpointEnum.TUTO_1;
        MapGame.Navigation.quickPlaceHeroOnNode(MapGame.Node("nodeIntro1"));
        MapGame.Navigation.selectNode(level);
        game.RunUntil(() => MapGame.IsOn(level), "the hero arrives", 200);
        Assert.Equal(isSaid, MapGame.Map.logicMapLevelDetails.mapFxLevelDetails.viewLevelDetails.visual!.getChildByPath("keyMc")!.visible);
    }
}
