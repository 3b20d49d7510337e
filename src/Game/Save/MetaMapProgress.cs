/*
 * Records which nodes of the maps were reached and activated, in three layers: the group holds one
 * record per map, a map holds a list of nodes, and a node holds two flags. Encoding and decoding
 * go down the same layers, with map ids and node ids as keys. Nodes come into being on lookup, so
 * a map lists just those that were asked for or loaded.
 */
namespace Qvx.Game;

/// <summary>Whether one node of a map was reached and used.</summary>
public class MetaMapNodeProgress(string id, ModelMap modelMap)
{
    public readonly string id = id;
    public readonly ModelMap modelMap = modelMap;
    public bool hasBeenReached, hasBeenActivated;

    public void clear() => hasBeenReached = hasBeenActivated = false;
    public Dictionary<string, object?> encode() => new() { ["hasBeenReached"] = hasBeenReached, ["hasBeenActivated"] = hasBeenActivated };

    public void decode(Dictionary<string, object?>? table)
    {
        if (table == null) return;
        // A missing flag reads as false here and does not keep its present value.
        hasBeenReached = table.flag("hasBeenReached", false);
        hasBeenActivated = table.flag("hasBeenActivated", false);
    }
}

/// <summary>The nodes of one map, made when first asked for.</summary>
public class MetaMapProgress(ModelMap modelMap)
{
    public readonly ModelMap modelMap = modelMap;
    public readonly List<MetaMapNodeProgress> allNodes = [];

    public MetaMapNodeProgress getMapNodeFromId(string id)
    {
        // Even a mere question adds the node, which is then saved too. Going through this lookup
        // keeps ids unique, which encode relies on: ToDictionary throws on a repeated key.
        var node = allNodes.Find(node => node.id == id);
        if (node == null) allNodes.Add(node = new MetaMapNodeProgress(id, modelMap));
        return node;
    }

    /// <summary>
    /// The nodes stay in the list and only lose their flags, so references to them remain valid.
    /// </summary>
    public void clear() => allNodes.ForEach(node => node.clear());
    public Dictionary<string, object?> encode() => allNodes.ToDictionary(node => node.id, object? (node) => node.encode());

    public void decode(Dictionary<string, object?>? table)
    {
        if (table == null) return;
        // Nodes that the table does not name are left as they are.
        foreach (var id in table.Keys) getMapNodeFromId(id).decode(table.node(id));
    }
}

/// <summary>A record of every map. The story itself does without it: it follows from the levels completed.</summary>
public class MetaMapGroupProgress
{
    public MetaMapProgress[] allMaps = create();

    static MetaMapProgress[] create() => [.. ModelMapEnum.ALL.toArray().Select(row => new MetaMapProgress(row))];

    public MetaMapProgress? getFromModel(ModelMap map) => Array.Find(allMaps, record => record.modelMap.isEquals(map));
    /// <summary>
    /// Null means that the map has no record; an unknown name on a known map makes a new node.
    /// </summary>
    public MetaMapNodeProgress? getProgressOfNode(ModelMap map, string name) => getFromModel(map)?.getMapNodeFromId(name);
    public void clear() => Array.ForEach(allMaps, record => record.clear());
    public Dictionary<string, object?> encode() => allMaps.ToDictionary(record => record.modelMap.id!, object? (record) => record.encode());

    public void decode(Dictionary<string, object?>? table)
    {
        if (table == null) return;
        // Starting from new records drops nodes that the save does not have. References to the
        // former records no longer lead to this progress.
        allMaps = create();
        foreach (var record in allMaps) record.decode(table.node(record.modelMap.id!));
    }
}
