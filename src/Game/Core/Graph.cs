namespace Qvx.Game;

/// <summary>A place in a graph.</summary>
public class GraphNode(float pX, float pY)
{
    public const int READY = 0, WAITING = 1, ANALYZED = 2;

    /// <summary>The mark of the search that ran last.</summary>
    public int state;
    public float x = pX, y = pY;

    public virtual void destroy() { }
}

/// <summary>A way from one node to another; most searches follow it in both directions.</summary>
public class GraphLink(GraphNode pNode1, GraphNode pNode2)
{
    public GraphNode? node1 = pNode1, node2 = pNode2;

    public bool containsNode(GraphNode n) => node1 == n || node2 == n;

    public virtual void destroy() => node1 = node2 = null;
}

/// <summary>Nodes and links with a search for the shortest path. It does not own its nodes: a removed node leaves its links behind.</summary>
public class Graph
{
    readonly VectorFlash<GraphNode> _nodes = new();
    readonly VectorFlash<GraphLink> _links = new();

    public int numNodes => _nodes.length;
    public int numLinks => _links.length;
    public GraphNode? getNodeAt(int i) => _nodes[i];
    public GraphLink? getLinkAt(int i) => _links[i];
    public VectorFlash<GraphNode> nodes() => _nodes;
    public VectorFlash<GraphLink> links() => _links;

    public void addNode(GraphNode node) => _nodes.push(node);
    public void addLink(GraphLink link) => _links.push(link);
    public void removeNode(GraphNode node) => _nodes.remove(node);
    public void removeLink(GraphLink link) => _links.remove(link);
    public bool contains(GraphNode node) => _nodes.contains(node);

    public void clear()
    {
        _nodes.clear();
        while (numLinks > 0) _links.pop().destroy();
    }

    public VectorFlash<GraphNode> getAdjacents(GraphNode node) => getAdjacents(node, true);

    public VectorFlash<GraphNode> getAdjacents(GraphNode node, bool bidirectionnal)
    {
        var adjacents = new VectorFlash<GraphNode>();
        foreach (var link in _links)
        {
            if (link.node1 == node) adjacents.push(link.node2!);
            if (bidirectionnal && link.node2 == node) adjacents.push(link.node1!);
        }
        return adjacents;
    }

    public GraphLink? getLink(GraphNode node1, GraphNode node2, bool bidirectionnal)
    {
        foreach (var link in _links)
            if (link.node1 == node1 && link.node2 == node2 || bidirectionnal && link.node1 == node2 && link.node2 == node1)
                return link;
        return null;
    }

    public VectorFlash<GraphLink> getLinksOf(GraphNode node, VectorFlash<GraphLink> output)
    {
        foreach (var link in _links)
            if (link.containsNode(node))
                output.push(link);
        return output;
    }

    public void initAllNodes()
    {
        foreach (var node in _nodes) node.state = GraphNode.READY;
    }

    /// <summary>
    /// The shortest path with both its ends; among equals, the one over the links that were added first.
    /// Without a way there is only one node in it, and not the start: callers take fewer than two nodes as no way.
    /// </summary>
    public VectorFlash<GraphNode> contagionResearch(GraphNode start, GraphNode end, bool bidirectionnal)
    {
        if (!contains(start)) Log.Error("Start Node is not in graph");
        else if (!contains(end)) Log.Error("End Node is not in graph");

        initAllNodes();
        var queue = new VectorFlash<GraphNode>();
        var parents = new VectorFlash<GraphNode?>();
        queue.push(start);
        start.state = GraphNode.WAITING;
        var node = start;
        var i = 0;
        for (; i < queue.length; i++)
        {
            node = queue[i];
            if (node == end) break;
            node.state = GraphNode.ANALYZED;
            foreach (var next in getAdjacents(node, bidirectionnal))
            {
                if (next.state != GraphNode.READY) continue;
                parents[queue.length] = node;
                queue.push(next);
                next.state = GraphNode.WAITING;
            }
        }

        var path = new VectorFlash<GraphNode>();
        path.push(node);
        // past the last place, where a failed search ends, there is no parent
        while (parents[i] is { } parent)
        {
            path.push(parent);
            i = queue.IndexOf(parent);
        }
        return path.reverse();
    }
}
