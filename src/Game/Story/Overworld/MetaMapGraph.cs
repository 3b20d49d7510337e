/*
 * Keeps the nodes and links of one map in a general graph, beside the left, right, up and down
 * neighbours that the nodes store themselves. Making a link with autoSetup fills in the
 * neighbours, and the removing methods empty them as they take links out. Nodes come first: a link
 * to a missing node is logged and gives null. Closing a link changes just its isEnabled flag, so
 * the neighbours stay.
 */
namespace Qvx.Game;

/// <summary>The ways of a map. The script of the map builds it and changes it while the hero walks.</summary>
public class MetaMapGraph(ActorMapLogic? pActorMapLogic, ModelMap pModelMap)
{
    const float DEGREES = 57.29578f;

    public readonly Graph graph = new();
    public readonly VectorFlash<MetaMapNode> allHeliports = new(), allBoatPorts = new();
    /// <summary>Where the hero stands when the map opens, if nothing else is known.</summary>
    public MetaMapNode? startingNode;
    public readonly ActorMapLogic? actorMapLogic = pActorMapLogic;
    public readonly ModelMap modelMap = pModelMap;

    public MetaMapNode createAndAddNode(string name)
    {
        // A name in use is logged, but the node is added all the same; a search by name returns
        // whichever match graph.nodes() yields first.
        if (getMapNodeByName(name) != null) Log.Error("Node already exist");
        var node = new MetaMapNode(name, modelMap, actorMapLogic);
        graph.addNode(node);
        return node;
    }

    MetaMapNode? find(Predicate<MetaMapNode> isMeant)
    {
        foreach (var node in graph.nodes())
            if (isMeant((MetaMapNode)node))
                return (MetaMapNode)node;
        return null;
    }

    public MetaMapNode? getMapNodeAt(int i) => (MetaMapNode?)graph.getNodeAt(i);
    public MetaMapLink? getMapLinkAt(int i) => (MetaMapLink?)graph.getLinkAt(i);
    public MetaMapNode? getMapNodeByName(string name) => find(node => node.name == name);
    public MetaMapNode? getMapNodeFromVisual(DisplayObject visual) => find(node => node.visual == visual);
    public MetaMapNode? getNodeOfSong(ModelStoryCheckpoint m) => find(node => node.metaSongProgress.modelSong.isEquals(m));

    /// <summary>
    /// The threshold is a square and is itself excluded: 100 finds a node less than 10 away.
    /// </summary>
    public MetaMapNode? getNodeFromPosition(int x, int y, int distThresholdSquared) =>
        find(node => MyMath.distSquared(node.x, node.y, x, y) < distThresholdSquared);

    public MetaMapNode? getFirstAdjacent(MetaMapNode node) => (MetaMapNode?)graph.getAdjacents(node)[0];
    public MetaMapLink? getLink(MetaMapNode node1, MetaMapNode node2) => (MetaMapLink?)graph.getLink(node1, node2, true);

    /// <summary>Up to 45 degrees they are neighbours to the left and right, else above and below.</summary>
    public MetaMapLink? createAndAddLink2(MetaMapNode? node1, MetaMapNode? node2) => link(node1, node2, true, false);

    /// <summary>Only the first node leads to the second one.</summary>
    public MetaMapLink? CreateUniDirectionalLink(MetaMapNode? node1, MetaMapNode? node2, bool autoSetup) => link(node1, node2, autoSetup, true);

    MetaMapLink? link(MetaMapNode? node1, MetaMapNode? node2, bool autoSetup, bool uniDirectional)
    {
        if (!areThere(node1, node2)) return null;
        // Without the sign, up and down are treated alike: 100 right and 50 down is about 27
        // degrees, horizontal; 50 right and 100 up is about 63, vertical; 100 left is 180,
        // horizontal again.
        var angle = MathF.Abs(angleBetween(node1!, node2!));
        return add(new MetaMapLink(node1!, node2!, angle is <= 45 or >= 135, autoSetup, uniDirectional));
    }

    /// <summary>By names and an older rule: whatever lies above is to the side.</summary>
    public MetaMapLink? createAndAddLink_DEPRECATED(string name1, string name2)
    {
        var (node1, node2) = (getMapNodeByName(name1), getMapNodeByName(name2));
        // Here the sign stays: straight above is -90 and counts as horizontal, straight below is
        // 90 and does not.
        return areThere(node1, node2) ? add(new MetaMapLink(node1!, node2!, angleBetween(node1!, node2!) < 45, true, false)) : null;
    }

    static float angleBetween(MetaMapNode from, MetaMapNode to) => MathFlash.atan2(to.y - from.y, to.x - from.x) * DEGREES;

    static bool areThere(MetaMapNode? node1, MetaMapNode? node2)
    {
        if (node1 == null) Log.Error("Node1 is null");
        if (node2 == null) Log.Error("Node2 is null");
        return node1 != null && node2 != null;
    }

    MetaMapLink add(MetaMapLink link)
    {
        graph.addLink(link);
        return link;
    }

    public void enableLinkBetweenNode(MetaMapNode node1, MetaMapNode node2, bool pEnabled)
    {
        if (getLink(node1, node2) is { } link) link.isEnabled = pEnabled;
    }

    /// <summary>Only the shortest way counts: a detour does not help if it is closed.</summary>
    public bool hasLinkEnabledBetween(MetaMapNode node1, MetaMapNode node2)
    {
        var path = graph.contagionResearch(node1, node2, true);
        for (var i = 1; i < path.length; i++)
            if (getLink((MetaMapNode)path[i - 1], (MetaMapNode)path[i]) is not { isEnabled: true })
                return false;
        // A path of fewer than two nodes has no step to walk, so the answer is false although the
        // loop met nothing closed.
        return path.length > 1;
    }

    public void removeLinkBetweenNode(MetaMapNode node1, MetaMapNode node2)
    {
        // Both sides forget each other even if no link exists. The loop then runs until getLink
        // finds none, as two nodes may be joined more than once.
        node1.clearLinkWith(node2);
        node2.clearLinkWith(node1);
        while (getLink(node1, node2) is { } link) graph.removeLink(link);
    }

    public void removeAllLinksOfNode(MetaMapNode node)
    {
        foreach (var link in graph.getLinksOf(node, new VectorFlash<GraphLink>()))
        {
            ((MetaMapLink)link).clear();
            graph.removeLink(link);
        }
    }

    public void removeNode(MetaMapNode node)
    {
        allBoatPorts.remove(node);
        allHeliports.remove(node);
        // Links go before the node, or its neighbours would keep pointing at a place that has left
        // the graph.
        removeAllLinksOfNode(node);
        graph.removeNode(node);
        node.show(false);
    }
}
