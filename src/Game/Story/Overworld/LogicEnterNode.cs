namespace Qvx.Game;

/// <summary>What a node does: it hears of seven things that happen on it. Others may listen, too, and hear it after the node itself.</summary>
public class LogicEnterNode
{
    public readonly MetaMapNode node;
    public readonly CallbackGroup callbackOnReached = new(), callbackOnExit = new(), callbackOnAction = new();
    public readonly CallbackGroup callbackOnLeft = new(), callbackOnRight = new(), callbackOnUp = new(), callbackOnDown = new();

    public LogicEnterNode(MetaMapNode node)
    {
        this.node = node;
        callbackOnReached.addCallback(new Callback(onReached));
        callbackOnExit.addCallback(new Callback(onExit));
        callbackOnAction.addCallback(new Callback(onAction));
        callbackOnLeft.addCallback(new Callback(OnLeft));
        callbackOnRight.addCallback(new Callback(OnRight));
        callbackOnUp.addCallback(new Callback(OnUp));
        callbackOnDown.addCallback(new Callback(OnDown));
    }

    /// <summary>Confirm was pressed on it.</summary>
    public virtual void onAction() { }
    public virtual void onReached() { }
    public virtual void onExit() { }
    /// <summary>Left was pressed on it, whether or not a way leads there. The others likewise.</summary>
    public virtual void OnLeft() { }
    public virtual void OnRight() { }
    public virtual void OnUp() { }
    public virtual void OnDown() { }
    /// <summary>An arrow does something here, though there may be no node on that side.</summary>
    public virtual bool hears(ModelSide side) => false;
    public virtual bool isMyNodeFromSongProgress(MetaSongProgress progress) => false;

    public bool isMyNode(MetaMapNode? node) => this.node == node;
    public ActorMapLogic getActorMapLogic() => node.actorMapLogic!;
    public LogicMap getLogicMap() => getActorMapLogic().fxMap.logicMap!;
}

/// <summary>All that the nodes of a map do, in the order in which it was added. It may change while somebody is told.</summary>
public class LogicEnterNodes
{
    public readonly VectorFlash<LogicEnterNode> enterNodes = new();
    public ActorMapLogic? actorGameLogic;

    public T addLogicEnternode<T>(T logic) where T : LogicEnterNode
    {
        enterNodes.push(logic);
        return logic;
    }

    public void removeLogicEnternode(LogicEnterNode logic) => enterNodes.remove(logic);

    public LogicEnterNode? getLogicFromNode(MetaMapNode node)
    {
        foreach (var logic in enterNodes)
            if (logic.isMyNode(node))
                return logic;
        return null;
    }

    public bool isHeard(MetaMapNode node, ModelSide side)
    {
        foreach (var logic in enterNodes)
            if (logic.isMyNode(node) && logic.hears(side))
                return true;
        return false;
    }

    public void triggerActionNode(MetaMapNode node) => trigger(node, logic => logic.callbackOnAction);
    public void triggerReachNode(MetaMapNode node) => trigger(node, logic => logic.callbackOnReached);
    public void triggerExitNode(MetaMapNode node) => trigger(node, logic => logic.callbackOnExit);
    public void triggerLeftNode(MetaMapNode node) => trigger(node, logic => logic.callbackOnLeft);
    public void triggerRightNode(MetaMapNode node) => trigger(node, logic => logic.callbackOnRight);
    public void triggerUpNode(MetaMapNode node) => trigger(node, logic => logic.callbackOnUp);
    public void triggerDownNode(MetaMapNode node) => trigger(node, logic => logic.callbackOnDown);

    // one that removes itself hides the next from this event: scripts that swap what a node does rely on it
    void trigger(MetaMapNode node, Func<LogicEnterNode, CallbackGroup> what)
    {
        for (var i = 0; i < enterNodes.length; i++)
            if (enterNodes[i].isMyNode(node))
                what(enterNodes[i]).call();
    }
}
