/*
 * Opens map scripts through a ModelMap built on the spot, since they have no entry of their own in
 * the list of maps. Each test passes open() a factory for the script, a picture and the documents
 * it needs, and MapGame runs the result like any other map. Volcanoes supplies the clips its base
 * class works with, so that script can run on a borrowed picture. The tests then check starting
 * nodes, links and where the hero can walk.
 */
using Map = Qvx.Game.ModelMapEnum;

namespace Qvx.Tests.Story;

/// <summary>Maps that no row names, each in a row of its own.</summary>
public class ExampleMapTests
{
    /// <summary>
    /// Borrowed from the tutorial map, because a ModelMap needs animations for opening, closing,
    /// entering and losing at a node.
    /// </summary>
    static readonly MapNodeAnims NODES = new(
        Map.MAP_TUTORIAL.openNodeAnim, Map.MAP_TUTORIAL.closeNodeAnim, Map.MAP_TUTORIAL.enterNodeAnim, Map.MAP_TUTORIAL.gameOverNodeAnim);

    /// <summary>
    /// The script comes as a function, so it is created only when the map is opened and can set up
    /// progress just before.
    /// </summary>
    static MapGame open(Func<LogicMap> script, ModelFlashAnimation picture, params ModelFla[] documents) =>
        new(new ModelMap("test", picture, script, NODES, documents, [], 1));

    [Theory]
    [InlineData(false, "towerNode_0")]
    [InlineData(true, "towerNode_1")]
    public void The_stairs_to_the_tower_build_themselves_once(bool wasThere, string node)
    {
        using var game = open(
            () =>
            {
                var story = MetaGameProgress.instance.metaStoryProgress;
                // Completed without being marked as new, so the tower finds stairs that were there
                // before.
                if (wasThere) story.metaSongGroup.getMetaLevelFromOnModel(ModelStoryCheckpointEnum.TOWER_BOSS_2).completeNoNew(0);
                return new LogicMapTower();
            }, ModelFlashAnimationEnum.MAP_TOWER, ModelFlaEnum.QVX_MAPTOWER);
        Assert.True(MapGame.IsOn(MapGame.Node(node)));
        // The last frame means that the stairs are finished, whichever node the hero begins on.
        Assert.Equal(MapGame.Map.clip.totalFrames, MapGame.Map.clip.currentFrame);
        Assert.True(MapGame.Hero.heroRenderer.animView.anim!.visible);
        if (!wasThere) game.Press(Key.Up);
        // If the stairs were there before, the hero already stands at the gate and this ends at
        // once.
        game.RunUntil(() => MapGame.IsOn(MapGame.Node("towerNode_1")), "it stands at the gate", 100);
        Assert.Equal((0, 0), (CameraFlash.mainCamera.px, CameraFlash.mainCamera.py));
    }

    sealed class Volcanoes : LogicMapAfterParadise
    {
        public override void start()
        {
            // Clips are named by prefix and number and stand 200 apart: the left row has x from 0
            // to 800, the right one goes on at 1000, 1200 and 1400.
            put("nodeVolcanoLeft", 5, 0, 0);
            put("nodeVolcanoRight", 3, 1000, 0);
            put("nodeVolcanoPeakRight", 2, 1000, -400);
            clip.addChild(new MovieClip { name = "nodeVolcanoPeakLeft", x = 400, y = -400 });
            clip.addChild(new MovieClip { name = "boatAnimMc" });
            // Comes last, because the base class builds its way from clips that must already be
            // children of the map.
            base.start();
        }

        void put(string name, int count, float x, float y)
        {
            for (var i = 0; i < count; i++) clip.addChild(new MovieClip { name = name + i, x = x + i * 200, y = y });
        }
    }

    [Fact]
    public void Two_volcanoes_are_one_way()
    {
        using var game = open(() => new Volcanoes(), ModelFlashAnimationEnum.FX_MAP_PROMO_EVENT_SANDBOX_ANIM, ModelFlaEnum.QVX_MAPPROMOEVENTSANDBOX);
        Assert.True(MapGame.IsOn(MapGame.Node("nodeVolcanoLeft0")));
        foreach (var end in new[] { "nodeVolcanoRight2", "nodeVolcanoPeakLeft", "nodeVolcanoPeakRight0" })
            Assert.True(MapGame.Map.metaMapGraph.hasLinkEnabledBetween(MapGame.Node("nodeVolcanoLeft0"), MapGame.Node(end)), end);
        // From one end to the other, so the hero has to cross both rows in a single walk.
        MapGame.Navigation.selectNode(MapGame.Node("nodeVolcanoRight2"));
        game.RunUntil(() => MapGame.IsOn(MapGame.Node("nodeVolcanoRight2")), "it walks over to the boat", 600);
    }

    [Fact]
    public void The_world_has_two_ports_and_a_way_to_one()
    {
        using var game = open(
            () => new LogicMapWorld(), ModelFlashAnimationEnum.FX_MAP_PROMO_EVENT_SANDBOX_ANIM,
            ModelFlaEnum.QVX_MAPPROMOEVENTSANDBOX, ModelFlaEnum.QVX_MAPFRIENDS);
        var graph = MapGame.Map.metaMapGraph;
        // One link for three nodes: it joins lvl0 and lvl_heliport0, and the third node has no way
        // to it.
        Assert.Equal((3, 1), (graph.graph.nodes().length, graph.graph.links().length));
        Assert.True(graph.hasLinkEnabledBetween(MapGame.Node("lvl0"), MapGame.Node("lvl_heliport0")));
    }
}
