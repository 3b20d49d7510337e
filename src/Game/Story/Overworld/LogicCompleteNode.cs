namespace Qvx.Game;

/// <summary>
/// What levels unlock on a map. A refresh shows what was unlocked on earlier visits, at once and in silence; what is new plays when the map has opened.
/// </summary>
public class LogicCompleteNode : ActorComponent
{
    public readonly VectorFlash<MetaMapNode> nodes = new();

    public void addNode(MetaMapNode node) => nodes.push(node);
    public bool contains(MetaMapNode node) => nodes.contains(node);
    public int getNumCompleted() => count(level => level.isCompleted());
    public int getNumCompletedButNotNew() => count(level => level.isCompletedButNotNew());
    public bool isAllNodesCompleted() => getNumCompleted() == nodes.length;
    public bool isAllNodesCompletedAndNotNew() => getNumCompletedButNotNew() == nodes.length;

    int count(Predicate<MetaSongProgress> isSo)
    {
        var found = 0;
        foreach (var node in nodes)
            if (isSo(node.metaSongProgress))
                found++;
        return found;
    }

    public MetaMapNode? getNewlyCompleted()
    {
        foreach (var node in nodes)
            if (node.metaSongProgress.isNewlyCompleted())
                return node;
        return null;
    }

    /// <summary>The map has just opened.</summary>
    public virtual void checkNewlyComplete() { }
}

/// <summary>All that levels unlock on one map.</summary>
public class LogicCompleteNodes(LogicMap logicMap)
{
    public readonly VectorFlash<LogicCompleteNode> completeNodes = new();
    public readonly LogicMap logicMap = logicMap;

    public T addCompleteNodeLogic<T>(T logic) where T : LogicCompleteNode
    {
        completeNodes.push(logic);
        logicMap.actor!.addComponent(logic);
        logic.refresh();
        return logic;
    }

    public void checkForNew()
    {
        for (var i = 0; i < completeNodes.length; i++) completeNodes[i].checkNewlyComplete();
    }

    public void refresh()
    {
        foreach (var logic in completeNodes) logic.refresh();
    }
}

/// <summary>A node looks different once its level is completed.</summary>
public class LogicCompleteNodeView : LogicCompleteNode
{
    const int OPEN = 1, COMPLETED = 2;

    public readonly MetaMapNode myNode;

    public LogicCompleteNodeView(MetaMapNode node) => addNode(myNode = node);

    public override void refresh()
    {
        base.refresh();
        myNode.visual?.gotoAndStop(myNode.metaSongProgress.isCompleted() ? COMPLETED : OPEN);
    }
}
