namespace Qvx.Game;

/// <summary>Does what it is given.</summary>
public class LogicEnterNodeGeneric(
    MetaMapNode node, Action? reached = null, Action? action = null, Action? exit = null, Action? left = null, Action? right = null,
    Action? up = null, Action? down = null)
    : LogicEnterNode(node)
{
    public Action? actionOnReach = reached, actionOnAction = action, actionOnExit = exit;
    public Action? actionOnLeft = left, actionOnRight = right, actionOnUp = up, actionOnDown = down;

    public override void onReached() => actionOnReach?.Invoke();
    public override void onAction() => actionOnAction?.Invoke();
    public override void onExit() => actionOnExit?.Invoke();
    public override void OnLeft() => actionOnLeft?.Invoke();
    public override void OnRight() => actionOnRight?.Invoke();
    public override void OnUp() => actionOnUp?.Invoke();
    public override void OnDown() => actionOnDown?.Invoke();

    public override bool hears(ModelSide side) =>
        (side.isLeft() ? actionOnLeft : side.isRight() ? actionOnRight : side.isUp() ? actionOnUp : actionOnDown) != null;
}

/// <summary>Tells when the hero leaves for a certain node, not when it only passes there.</summary>
public class LogicExitNode(MetaMapNode node, MetaMapNode targetNode, Callback? onExit) : LogicEnterNodeGeneric(node)
{
    public readonly MetaMapNode targetNode = targetNode;
    public readonly Callback? callbackOnLeaving = onExit;

    public override void onExit()
    {
        base.onExit();
        if (getLogicMap().logicNavigateInMap.gotoNode == targetNode) callbackOnLeaving?.call();
    }
}

/// <summary>As if confirm had been pressed, a moment after the hero has come.</summary>
public class LogicEnterAutoEnterAfter2Sec(MetaMapNode node) : LogicEnterNode(node)
{
    const int WAIT = 45;

    public override void onReached() =>
        CallbackWaitEffect.addWaitCallFctToActor(getActorMapLogic(), () => getLogicMap().logicNavigateInMap.enterNode(node), WAIT);
}

/// <summary>Whoever came slowly from another map walks on at the normal speed.</summary>
public class LogicEnterNodeSetSpeedOfHeroToNormal(MetaMapNode node) : LogicEnterNode(node)
{
    public override void onReached()
    {
        getActorMapLogic().controlFromMap.setSpeedToNormal();
        getLogicMap().logicEnterNodes.removeLogicEnternode(this);
    }
}

/// <summary>A clip of the map plays forwards once the hero has come.</summary>
public class LogicAnimPlayOnReachNode : LogicEnterNode
{
    public readonly LogicOnOffNextFrame logicOnOff;
    public readonly ActorMapLogic gameLogic;

    public LogicAnimPlayOnReachNode(ActorMapLogic gameLogic, MetaMapNode node, MovieClip clip) : base(node)
    {
        this.gameLogic = gameLogic;
        logicOnOff = gameLogic.addComponent(new LogicOnOffNextFrame(clip));
    }

    public override void onReached() => logicOnOff.setOnOff(true);
}

/// <summary>It plays once for each visit, two frames a step.</summary>
public class LogicAnimPlayLoopOnReachNode : LogicAnimPlayOnReachNode
{
    public LogicAnimPlayLoopOnReachNode(ActorMapLogic gameLogic, MetaMapNode node, MovieClip clip) : base(gameLogic, node, clip)
    {
        gameLogic.addComponent(logicOnOff);
        LogicCallbackOnFrameEnd.addEndCallback(gameLogic, new Callback(rewind), clip).destroyOnTrigger = false;
    }

    void rewind()
    {
        logicOnOff.setOnOff(false);
        logicOnOff.gotoFirstFrame();
    }
}
