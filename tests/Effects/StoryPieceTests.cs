/*
 * Checks two kinds of map effects by updating them by hand: junk that brings nodes and links into
 * a map graph, and throwers that fill the scene with debris. The junk test needs its art loaded
 * through use before the junk is made, since its nodes come from that art. The debris test hangs a
 * thrower on the camera's actor and counts the effects in the scene after each step.
 */
using Qvx.Tests.Hazards;
using static Qvx.Game.ModelFlashAnimationEnum;

namespace Qvx.Tests.Effects;

/// <summary>Effects that belong to maps and their scenes.</summary>
public class StoryPieceTests : DrawnStage
{
    /// <summary>
    /// Draws the document and hands it to its entry in the Flash manager, so the manager's instance
    /// and that entry must exist already.
    /// </summary>
    static void use(ModelFla document) =>
        KarvoskFlashManager.instance!.metaFlaGroup.getMetaFlaFromModel(document)!.use(Qvx.Assets.ArtBook.Draw(document, out _));

    [Fact]
    public void Junk_carries_its_nodes_and_takes_them_along_when_it_goes()
    {
        use(ModelFlaEnum.QVX_MAPINDUSTRY_PART2);
        var map = new LogicMapIndustry_Part2 { metaMapGraph = new MetaMapGraph(null, ModelMapEnum.NULL) };
        (map.mcTrailRef.x, map.mcTrailRef.y) = (100, 20);
        var next = map.metaMapGraph.createAndAddNode("next");
        var junk = new FxIndustryJunk(map, FX_INDUSTRY_PART2_NODE_STRUCT_1, 300, 40);
        junk.addNodesAccordingToFx(7);
        var nodes = junk.metaMapTrail!.nodes;
        Assert.Equal(["nodeFx7_0", "nodeFx7_1"], nodes.toArray().Select(node => node.name));
        var x = nodes[0].x;
        Assert.InRange(x, 400, 900);

        junk.lastLink = map.metaMapGraph.createAndAddLink2(nodes[1], next)!;
        // The link works only while the next node lies left of the junk's right end: at exactly
        // maxX it is off, one less turns it on.
        next.x = junk.maxX;
        junk.update();
        Assert.False(junk.lastLink.isEnabled);
        next.x--;
        junk.update();
        Assert.True(junk.lastLink.isEnabled);

        // Moving by 50 goes to the left, and nodes and junk shift by the same amount.
        junk.move(50);
        Assert.Equal((x - 50, 250f), (nodes[0].x, junk.px));
        // This takes the junk far out to the left; the update after it destroys the junk and
        // removes its nodes from the graph, so only the foreign node is left.
        junk.move(3000);
        junk.update();
        Assert.True(junk.destroyed);
        Assert.Equal([next], map.metaMapGraph.graph.nodes().toArray());
    }

    [Theory]
    [InlineData(typeof(LogicThrowDebrisAllOver), 1, 1)]
    [InlineData(typeof(LogicThrowDebrisTrailer), 3, 1)]
    [InlineData(typeof(LogicThrowDebrisAllOverIndustryFriendSaved), 1, 3)]
    public void Debris_comes_at_once_and_then_at_its_rate(Type type, int pieces, int every)
    {
        var thrower = (LogicThrowDebris)Activator.CreateInstance(type)!;
        // The second timer is switched off, so the count depends on the main rate alone.
        thrower.timer2.enabled = false;
        CameraFlash.mainCamera.actorForTransform.addComponent(thrower);
        int count() => scene.fxManager.actorList.Count(actor => actor is GameEffect and not GameEffectPlayOnce);
        for (var step = 0; step < 7; step++)
        {
            thrower.update();
            // Whole division gives the throws so far, and the first comes at step 0. With one
            // piece every 3 steps the counts are 1, 1, 1, 2, 2, 2, 3.
            Assert.Equal((step / every + 1) * pieces, count());
        }
    }
}
