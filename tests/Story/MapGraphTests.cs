/*
 * Checks the graph of map nodes by itself, with no game started: the sides on which linked nodes
 * become neighbours, which links count as enabled, and what is cleared when a node is removed.
 * xUnit creates the class anew for every case, so nodes and links do not carry over. The last test
 * uses the graph just as a source of nodes and checks how LogicEnterNodes tells its listeners.
 */
using Map = Qvx.Game.ModelMapEnum;

namespace Qvx.Tests.Story;

public class MapGraphTests
{
    readonly MetaMapGraph graph = new(null, Map.MAP_TUTORIAL);

    MetaMapNode node(string name, float x, float y)
    {
        var node = graph.createAndAddNode(name);
        node.SetPosition(x, y);
        return node;
    }

    /// <summary>
    /// The larger distance decides, and y grows downwards: (50, -100) is up. With equal distances
    /// the horizontal side wins, as (100, -100) is right, and two nodes at the same point give
    /// left.
    /// </summary>
    [Theory]
    [InlineData(100, -100, "right")]
    [InlineData(10, 100, "down")]
    [InlineData(-100, 10, "left")]
    [InlineData(-100, -100, "left")]
    [InlineData(50, -100, "up")]
    [InlineData(0, 0, "left")]
    public void A_link_makes_neighbours_on_the_sides_that_face_each_other(float x, float y, string side)
    {
        var (a, b) = (node("a", 0, 0), node("b", x, y));
        graph.createAndAddLink2(a, b);
        // The order must match names below, because one index serves both: for "up" i is 2, so b
        // is expected at a.up, and a at b.down, which is index 3.
        MetaMapNode[] sides(MetaMapNode node) => [node.left, node.right, node.up, node.down];
        string[] names = ["left", "right", "up", "down"], opposites = ["right", "left", "down", "up"];
        var i = Array.IndexOf(names, side);
        Assert.Same(b, sides(a)[i]);
        Assert.Same(a, sides(b)[Array.IndexOf(names, opposites[i])]);
        // An empty side holds a node whose isNull is true.
        Assert.Equal(3, sides(a).Count(neighbour => neighbour.isNull));
    }

    [Fact]
    public void Only_the_shortest_way_counts_and_one_way_links_count_both_ways()
    {
        var (a, b, c) = (node("a", 0, 0), node("b", 100, 0), node("c", 200, 0));
        graph.createAndAddLink2(a, b);
        graph.createAndAddLink2(b, c);
        Assert.True(graph.hasLinkEnabledBetween(a, c));
        graph.CreateUniDirectionalLink(a, c, false);
        Assert.True(graph.hasLinkEnabledBetween(c, a));
        // The way over b is still open, yet the answer becomes false: the direct link is shorter,
        // and it is disabled. It is switched off as c to a and asked for as a to c, so the
        // direction does not matter.
        graph.enableLinkBetweenNode(c, a, false);
        Assert.False(graph.hasLinkEnabledBetween(a, c));
        Assert.False(graph.hasLinkEnabledBetween(a, a));
        Assert.False(graph.hasLinkEnabledBetween(a, node("far", 900, 0)));
        Assert.Null(graph.createAndAddLink2(a, null));
    }

    [Fact]
    public void A_node_that_is_removed_leaves_nothing_behind()
    {
        var (a, b, c) = (node("a", 0, 0), node("b", 100, 0), node("c", 200, 0));
        graph.createAndAddLink2(a, b);
        graph.createAndAddLink2(b, c);
        graph.allBoatPorts.push(b);
        b.setVisualNode(new MovieClip { x = 300, y = 200 });
        // The node takes its place from the picture, less one in each direction: 300 and 200
        // become 299 and 199.
        Assert.Equal((299, 199), (b.x, b.y));
        graph.removeNode(b);
        Assert.True(a.right.isNull && c.left.isNull);
        Assert.False(b.visual!.visible);
        // b was part of both links, so none is left, and two of the three nodes remain.
        Assert.Equal((0, 0, 2), (graph.allBoatPorts.length, graph.graph.numLinks, graph.graph.numNodes));
    }

    [Fact]
    public void What_a_node_does_may_remove_itself_while_everybody_is_told()
    {
        var (a, b) = (node("a", 0, 0), node("b", 100, 0));
        var told = "";
        var nodes = new LogicEnterNodes();
        // Declared ahead of its value because the callback refers to the listener it belongs to.
        LogicEnterNode? once = null;
        nodes.addLogicEnternode(new LogicEnterNodeGeneric(a, reached: () => told += 1));
        once = nodes.addLogicEnternode(new LogicEnterNodeGeneric(a, reached: () =>
        {
            told += 2;
            nodes.removeLogicEnternode(once!);
        }));
        nodes.addLogicEnternode(new LogicEnterNodeGeneric(a, reached: () => told += 3));
        nodes.addLogicEnternode(new LogicEnterNodeGeneric(b, reached: () => told += 4));
        nodes.addLogicEnternode(new LogicEnterNodeGeneric(a, reached: () => told += 5));
        nodes.triggerReachNode(a);
        nodes.triggerExitNode(a);
        nodes.triggerReachNode(a);
        // The first round tells 1, 2 and 5: as 2 removes itself, 3 moves into its place and is
        // passed over that once. The second round tells 1, 3 and 5. 4 belongs to b, which is not
        // reached.
        Assert.Equal("125135", told);
    }
}
