namespace Qvx.Game;

/// <summary>A wheel of springs that turns on the beat. The hero jumps on as one comes by, rides along and springs off at the top.</summary>
public class JumpWheel : ActorComponent
{
    public enum SIDE { LEFT = 0, RIGHT = 1 }

    /// <summary>From this frame on the wheel waits for its beat, and nobody gets on or off.</summary>
    const int RESTS = 60;
    /// <summary>By then its clip has turned a quarter.</summary>
    public const int TURNED = 40;
    const float QUARTER = 90;

    public readonly LogicMap logicMap;
    public readonly MovieClip animJumpWheel;
    public readonly MetaMapNode entryNode, nextStepNode, dropNode;
    /// <summary>Where the wheel lies, seen from the entry.</summary>
    public readonly SIDE entrySide;
    public float distToValidateNode = 120;
    public float xMinEntry, xMaxDrop, yMinOut;
    public bool skipABeat;
    public readonly LogicGotoFrame logicGoto;
    readonly Point p = new();

    public JumpWheel(
        LogicMap logicMap, MovieClip animJumpWheel, MetaMapNode entryNode, MetaMapNode nextStepNode, MetaMapNode dropNode, SIDE entrySide)
    {
        (this.logicMap, this.animJumpWheel, this.entrySide) = (logicMap, animJumpWheel, entrySide);
        (this.entryNode, this.nextStepNode, this.dropNode) = (entryNode, nextStepNode, dropNode);
        logicMap.actor!.addComponent(this);
        logicMap.logicEnterNodes.addLogicEnternode(new LogicEnterNodeGeneric(entryNode, exit: JumpFromEntry));
        logicMap.logicEnterNodes.addLogicEnternode(new LogicEnterNodeGeneric(nextStepNode, reached: NextStepReached));
        logicGoto = logicMap.actor.addComponent(new LogicGotoFrame(animJumpWheel.totalFrames, animJumpWheel));
        logicGoto.quickGoto();
    }

    public MovieClip? mcWheel => animJumpWheel.getChildByName("mcWheel") as MovieClip;
    public MovieClip? childMc => mcWheel?.getChildByName("childMc") as MovieClip;

    /// <summary>The side on which one enters: 1 or -1.</summary>
    int side => entrySide == SIDE.RIGHT ? 1 : -1;

    /// <summary>The neighbour of the entry on the wheel's side.</summary>
    public MetaMapNode entrance
    {
        get => entrySide == SIDE.RIGHT ? entryNode.right : entryNode.left;
        set
        {
            if (entrySide == SIDE.RIGHT) entryNode.right = value;
            else entryNode.left = value;
        }
    }

    public override void update()
    {
        base.update();
        calcBounds();
    }

    public void calcBounds()
    {
        CameraFlashContainers.instance.placeInWorld(animJumpWheel, p);
        xMinEntry = p.x - side * distToValidateNode;
        xMaxDrop = p.x + side * distToValidateNode;
        yMinOut = p.y - distToValidateNode;
    }

    bool isTurning => animJumpWheel.currentFrame < RESTS;
    public bool isAnimNotRotating() => !isTurning;
    public bool canEnter(MetaMapNode node) => isTurning && side * node.x < side * xMinEntry;
    public bool canDrop(MetaMapNode node) => isTurning && side * node.x > side * xMaxDrop;
    public bool canJumpOut(MetaMapNode node) => isTurning && node.y < yMinOut;

    public virtual void onBeat()
    {
        if (!logicGoto.enabled) return;
        // a beat that is left out opens the wheel again, but must not show the last turn once more
        if (!skipABeat) rotate();
        animJumpWheel.gotoAndPlay(skipABeat ? TURNED : 1);
        skipABeat = false;
    }

    public void rotate()
    {
        if (childMc is { } clip) clip.rotation += side * QUARTER;
    }

    public void enableAnim(bool on)
    {
        logicGoto.enabled = on;
        if (on) animJumpWheel.play();
        else animJumpWheel.stop();
    }

    public virtual void onLandWheel() => enableAnim(true);
    public void NextStepReached() => enableAnim(true);

    /// <summary>It holds still for a hero in the air.</summary>
    public void onExitWheel()
    {
        enableAnim(false);
        skipABeat = true;
    }

    public void JumpFromEntry()
    {
        skipABeat = true;
        if (logicMap.logicNavigateInMap.gotoNode != entrance) return;
        enableAnim(false);
        JukeBox.playSound(ModelSoundEnum.SFX_YUB_PLAYER_JUMP_SIDES);
    }
}

/// <summary>One spring of a wheel: a node that goes round.</summary>
public class JumpWheelNode : ActorComponent
{
    public readonly LogicMap logicMap;
    public readonly JumpWheel jumpWheel;
    public readonly MovieClip springMc;
    public readonly MetaMapNode node;
    public readonly MetaMapLink entryLink, nextStepLink;
    public readonly NodeRider rider;
    public readonly LogicDropFromNode logicDropFromNode;

    public JumpWheelNode(LogicMap logicMap, JumpWheel jumpWheel, MovieClip springMc)
    {
        (this.logicMap, this.jumpWheel, this.springMc) = (logicMap, jumpWheel, springMc);
        logicMap.actor!.addComponent(this);
        var (graph, entry, nextStep) = (logicMap.metaMapGraph, jumpWheel.entryNode, jumpWheel.nextStepNode);
        // two wheels of a map may name their springs alike
        node = new MetaMapNode(springMc.name, graph.modelMap, logicMap.actorMapLogic);
        node.setVisualNode(springNode);
        graph.graph.addNode(node);
        entryLink = graph.CreateUniDirectionalLink(entry, node, false)!;
        logicMap.AddJumpsToMovingNode(entry, node);
        nextStepLink = graph.CreateUniDirectionalLink(node, nextStep, false)!;
        logicMap.addSpringToMovingNode(node, nextStep);
        entryLink.isEnabled = nextStepLink.isEnabled = false;
        node.up = nextStep;
        logicMap.at(node, reached: jumpWheel.onLandWheel, exit: jumpWheel.onExitWheel);
        rider = new NodeRider(logicMap, node, springNode);
        logicDropFromNode = new LogicDropFromNode(logicMap, jumpWheel.dropNode);
    }

    public MovieClip? springNode => springMc.getChildByName("springNode") as MovieClip;

    public bool canEnter() => jumpWheel.canEnter(node);
    public bool canJumpOut() => jumpWheel.canJumpOut(node);
    public bool canDrop() => jumpWheel.canDrop(node);

    public override void update()
    {
        base.update();
        rider.update();
        entryLink.isEnabled = canEnter();
        if (entryLink.isEnabled) jumpWheel.entrance = node;
        nextStepLink.isEnabled = canJumpOut();
        if (!rider.hasHero || !canDrop()) return;
        logicDropFromNode.Drop();
        rider.hasHero = false;
    }
}
