namespace Qvx.Game;

/// <summary>Another way than a walk from one node to the next. While it lasts, neither players nor nodes have a say.</summary>
public abstract class LogicThrowFromNode(MetaMapNode node, MetaMapNode targetNode) : LogicEnterNode(node)
{
    protected const float STEP = 0.03f, HIGHER = 75;

    public readonly MetaMapNode targetNode = targetNode;

    protected Hero hero => getActorMapLogic().heroCursor;

    /// <summary>The hero may be leaving for another node, or only pass here.</summary>
    public bool isGoingToTarget() => getLogicMap().logicNavigateInMap.gotoNode == targetNode;

    public override void onExit()
    {
        base.onExit();
        if (isGoingToTarget()) leave();
    }

    protected abstract void leave();

    /// <summary>An arc to where the target is now.</summary>
    protected LogicArcMove jump(Action onLand)
    {
        getLogicMap().carry(this);
        var arc = LogicArcMove.create(hero.px, hero.py, targetNode.x, targetNode.y, HIGHER);
        arc.prctEase = STEP;
        arc.callbackOnEnd = new Callback(onLand);
        return hero.addComponent(arc);
    }
}

/// <summary>Jumps over a gap.</summary>
public class LogicJumpFromNodes(MetaMapNode node, MetaMapNode targetNode, MetaMapLink? linkToRemove = null) : LogicThrowFromNode(node, targetNode)
{
    const float EXACTLY = 0.01f;

    /// <summary>Closed behind the hero, once it has really arrived.</summary>
    public readonly MetaMapLink? linkToRemove = linkToRemove;
    public LogicArcMove? newLogicArcMove;
    public Callback? callbackOnLand;
    public bool autoPlaySound = true;

    protected override void leave()
    {
        newLogicArcMove = jump(onLand);
        if (autoPlaySound) JukeBox.playSound(ModelSoundEnum.SFX_YUB_PLAYER_JUMP_SIDES);
    }

    public virtual void onLand()
    {
        if (linkToRemove != null && hasReachedTarget()) linkToRemove.isEnabled = false;
        getLogicMap().release(this);
        getLogicMap().logicNavigateInMap.UpdateGotoPoint(false);
        newLogicArcMove = null;
        callbackOnLand?.call();
    }

    public bool hasReachedTarget() => MathF.Abs(hero.px - targetNode.x) < EXACTLY && MathF.Abs(hero.py - targetNode.y) < EXACTLY;

    /// <summary>For a node that moves while the hero is in the air.</summary>
    public void setPosOfJumpLand(MetaMapNode node)
    {
        if (node != targetNode || newLogicArcMove is not { } arc) return;
        (arc.landX, arc.landY) = (node.x, node.y);
        arc.maxY = MathF.Min(arc.startY, arc.landY) - HIGHER;
    }
}

/// <summary>Jumps onto something that never rests.</summary>
public class LogicJumpFromMovingNodes(MetaMapNode node, MetaMapNode targetNode) : LogicThrowFromNode(node, targetNode)
{
    public LogicArcMove? logicArcMove;

    protected override void leave()
    {
        logicArcMove = jump(onLand);
        logicArcMove.updateCallback = new Callback(RefreshLandPos);
    }

    public void RefreshLandPos() => (logicArcMove!.landX, logicArcMove.landY) = (targetNode.x, targetNode.y);
    void onLand() => getLogicMap().landHeroOn(targetNode, this);
}

/// <summary>Lets the hero fall onto a node below.</summary>
public class LogicDropFromNode(LogicMap logicMap, MetaMapNode targetNode)
{
    public readonly MetaMapNode targetNode = targetNode;
    public readonly LogicMap logicMap = logicMap;
    public LogicDropMove? logicDropMove;

    public void Drop()
    {
        logicMap.carry(this, false);
        var hero = logicMap.actorMapLogic.heroCursor;
        logicDropMove = hero.addComponent(new LogicDropMove
        {
            startX = hero.px,
            startY = hero.py,
            landX = targetNode.x,
            landY = targetNode.y,
            callbackOnEnd = new Callback(onLand),
        });
    }

    public void onLand()
    {
        logicMap.landHeroOn(targetNode, this);
        logicMap.logicNavigateInMap.quickPlaceHeroOnNode(targetNode);
    }
}
