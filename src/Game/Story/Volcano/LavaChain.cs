namespace Qvx.Game;

/// <summary>
/// Six lids in a queue over hot wax. On each small beat all of them move to another of three heights. One hops level or down; whoever hops up falls short.
/// </summary>
public class LavaChain : ActorComponent
{
    const int LIDS = 6;

    public readonly LogicMap logicMap;
    public readonly VectorFlash<LavaChainNode> allLavaChainNode = new();
    /// <summary>Nothing moves: somebody is in the air, or all are on their way.</summary>
    public bool stopped = true;
    /// <summary>How many have arrived.</summary>
    public int platformMoving { get; private set; }
    bool hasMissedBeat;

    /// <param name="jumpSide">0: the way goes on to the left, 1: to the right.</param>
    public LavaChain(
        LogicMap logicMap, MetaMapNode entry, MetaMapNode exit, int entryPosition, int exitPosition, int jumpSide, Action? endFailCallback = null)
    {
        this.logicMap = logicMap;
        logicMap.actor!.addComponent(this);
        allLavaChainNode.push(new LavaChainNode(this, entry, entryPosition, jumpSide, endFailCallback));
        for (var i = 1; i <= LIDS; i++)
        {
            var lid = new LavaChainMovingNode(
                this, logicMap.get($"Lava_Chain_0{i}_Node"), logicMap.get($"Lava_Chain_0{i}"), $"platformChain0{i}", jumpSide, endFailCallback);
            lid.failNodeFollow = i < LIDS;
            allLavaChainNode.push(lid);
        }
        allLavaChainNode.push(new LavaChainNode(this, exit, exitPosition, jumpSide, endFailCallback));

        for (var i = 0; i <= LIDS; i++)
        {
            allLavaChainNode[i].SetNextChain(allLavaChainNode[i + 1]);
            var fail = i == 0 ? "Lava_Chain_01_InitialFailNode" : $"Lava_Chain_0{i}_FailNode";
            if (logicMap.getLvlNodeVisual(fail) is { } visual) allLavaChainNode[i].SetFailNode(visual);
        }
    }

    /// <summary>Called when the map has opened.</summary>
    public void Init()
    {
        stopped = false;
        platformMoving = 0;
        checkWays();
    }

    void checkWays()
    {
        foreach (var node in allLavaChainNode) node.CheckEnable();
    }

    public void MoveAllPlatform()
    {
        hasMissedBeat = stopped;
        if (stopped) return;
        stopped = true;
        platformMoving = 0;
        foreach (var node in allLavaChainNode) node.StartMoving(EndMove);
        JukeBox.playSoundUpAccordingToPlayerDist(logicMap.get("Lava_Chain_03"), ModelSoundEnum.SFX_YUB_VOLCANO_LAVA_ELEVATOR_DOWN);
    }

    void EndMove()
    {
        if (++platformMoving < LIDS) return;
        stopped = false;
        checkWays();
    }

    /// <summary>Somebody has fallen in: nothing moves until it is out again.</summary>
    public void hold() => stopped = true;

    /// <summary>Whoever always jumps at once would keep the lids as they are for ever. So they make up for the beat.</summary>
    public void goOn()
    {
        stopped = false;
        if (hasMissedBeat) MoveAllPlatform();
    }

    public void RemoveHeroFollow()
    {
        foreach (var node in allLavaChainNode) node.heroFollowNode = false;
    }
}

/// <summary>A place in the queue, and the way on from there. Both ends stand still.</summary>
public class LavaChainNode : ActorComponent
{
    public readonly LavaChain lavaChain;
    public readonly LogicMap logicMap;
    public readonly MetaMapNode node;
    /// <summary>From 1, the lowest, to 3.</summary>
    public int Position;
    public LavaChainNode? nextChain { get; private set; }
    public MetaMapLink? SuccessLink { get; private set; }
    public MetaMapLink? FailLink { get; private set; }
    public MetaMapNode? FailNode { get; private set; }
    readonly int jumpSide;
    readonly Action? endFailCallback;

    /// <summary>It carries the hero. Only lids do.</summary>
    public virtual bool heroFollowNode { get; set; }

    public LavaChainNode(LavaChain lavaChain, MetaMapNode node, int position, int jumpSide, Action? endFailCallback)
    {
        (this.lavaChain, logicMap, this.node, Position, this.jumpSide, this.endFailCallback) =
            (lavaChain, lavaChain.logicMap, node, position, jumpSide, endFailCallback);
        lavaChain.actor!.addComponent(this);
    }

    public void SetNextChain(LavaChainNode next)
    {
        nextChain = next;
        SuccessLink = link(next.node);
        logicMap.at(node, exit: LeaveNode);
        logicMap.at(next.node, reached: NextChainReached);
        logicMap.addJumps(node, next.node);
    }

    public void SetFailNode(MovieClip visual)
    {
        FailNode = logicMap.createHidden(visual.name, visual);
        FailLink = link(FailNode);
        logicMap.at(FailNode, reached: FailNodeReached);
        logicMap.addJumps(node, FailNode);
    }

    MetaMapLink link(MetaMapNode to)
    {
        var way = new MetaMapLink(node, to, true, true, false);
        logicMap.metaMapGraph.graph.addLink(way);
        return way;
    }

    /// <summary>The way on leads to the next lid, or short of it.</summary>
    public void CheckEnable()
    {
        if (nextChain == null) return;
        var isTooHigh = Position < nextChain.Position;
        if ((isTooHigh ? FailLink : SuccessLink) is { } way) way.isEnabled = true;
        var ahead = (isTooHigh ? FailNode : nextChain.node) ?? MetaMapNode.NULL_NODE;
        if (jumpSide == 0) node.left = ahead;
        else node.right = ahead;
    }

    public void DisableLinks()
    {
        if (SuccessLink != null) SuccessLink.isEnabled = false;
        if (FailLink != null) FailLink.isEnabled = false;
    }

    public virtual void StartMoving(Action onArrive) => DisableLinks();

    void LeaveNode()
    {
        var target = logicMap.logicNavigateInMap.gotoNode;
        if (target == nextChain!.node || target == FailNode) lavaChain.stopped = true;
    }

    void NextChainReached() => lavaChain.stopped = false;

    void FailNodeReached()
    {
        lavaChain.hold();
        new LogicPlayerCrashFromLava(logicMap, node, EndFail).CrashPlayer();
    }

    void EndFail()
    {
        lavaChain.goOn();
        heroFollowNode = true;
        endFailCallback?.Invoke();
    }
}

/// <summary>One of the lids.</summary>
public class LavaChainMovingNode : LavaChainNode
{
    const int HEIGHTS = 3, APART = 20;

    readonly LavaLid lid;
    /// <summary>Whoever misses the next lid falls from as high as this one is.</summary>
    public bool failNodeFollow = true;

    public override bool heroFollowNode { get => lid.hasHero; set => lid.hasHero = value; }

    public LavaChainMovingNode(LavaChain lavaChain, MovieClip nodeVisual, MovieClip visual, string platformName, int jumpSide, Action? endFailCallback)
        : base(lavaChain, lavaChain.logicMap.createHidden(nodeVisual.name, nodeVisual), 0, jumpSide, endFailCallback)
    {
        lid = new LavaLid(logicMap, visual, platformName, node);
        Position = 1 + (int)(MathFlash.random() * HEIGHTS);
        lid.driver.quickGoto(frameOf(Position));
    }

    static int frameOf(int position) => Math.Max(1, APART * (position - 1));

    /// <summary>Always somewhere else than now.</summary>
    public override void StartMoving(Action onArrive)
    {
        base.StartMoving(onArrive);
        Position = (Position + (MathFlash.random() < 0.5f ? 0 : 1)) % HEIGHTS + 1;
        lid.goTo(frameOf(Position), onArrive);
    }

    public override void update()
    {
        base.update();
        if (failNodeFollow && FailNode != null) FailNode.y = node.y;
    }
}
