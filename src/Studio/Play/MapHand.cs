namespace Qvx.Studio;

/// <summary>
/// Walks the hero of a map to the nearest node without a mark, and waits there. It can be as late as a person, and flee to a mark that it took for its
/// neighbour's.
/// </summary>
/// <param name="late">Steps until a mark is noticed.</param>
/// <param name="errs">Part of all marks that it takes for their neighbour's.</param>
sealed class MapHand(int late = 0, float errs = 0, int seed = 0)
{
    readonly Random chance = new(seed);
    // for each marked node since when, and where the hand believes the mark to be
    readonly Dictionary<MetaMapNode, (int Since, MetaMapNode Seen)> marks = [];
    int step;

    /// <summary>From node to node.</summary>
    public int Steps { get; private set; }

    static LogicMap? map => UI_Map.current?.logicMap;

    /// <summary>After each step: the key to press now, or null.</summary>
    public string? Look()
    {
        step++;
        if (map is not { } shown) return null;
        foreach (var thing in shown.metaMapGraph.graph.nodes())
        {
            var node = (MetaMapNode)thing;
            if (!shown.isMarked(node)) marks.Remove(node);
            else if (!marks.ContainsKey(node)) marks[node] = (step, chance.NextDouble() < errs ? neighbours(node).FirstOrDefault().Node ?? node : node);
        }
        if (shown.logicNavigateInMap is not { enabled: true, HasDestination: false, currentNode: { } here }) return null;
        // under its own feet nobody errs
        if (!marks.TryGetValue(here, out var mark) || step - mark.Since < late) return null;
        var way = wayFrom(here);
        if (way != null) Steps++;
        return way;
    }

    bool isFeared(MetaMapNode node) => marks.Values.Any(mark => mark.Seen == node && step - mark.Since >= late);

    string? wayFrom(MetaMapNode here)
    {
        var (reached, ways) = (new HashSet<MetaMapNode> { here }, new Queue<(MetaMapNode Node, string? First)>([(here, null)]));
        while (ways.TryDequeue(out var way))
        {
            if (way.First != null && !isFeared(way.Node)) return way.First;
            foreach (var (node, key) in neighbours(way.Node))
                if (reached.Add(node))
                    ways.Enqueue((node, way.First ?? key));
        }
        return null;
    }

    static IEnumerable<(MetaMapNode Node, string Key)> neighbours(MetaMapNode node) =>
        new[] { (node.left, "left"), (node.right, "right"), (node.up, "up"), (node.down, "down") }
            .Where(way => !way.Item1.isNull && map!.metaMapGraph.hasLinkEnabledBetween(way.Item1, node));
}
