using static Qvx.Game.ModelSideEnum;

namespace Qvx.Game;

/// <summary>Turns the players' directions into walks from node to node, and tells the nodes of every step.</summary>
public class LogicNavigateInMap(ActorMapLogic pActorGameLogic) : ActorComponent
{
    public readonly VectorFlash<ViewMapNode> views = new();
    /// <summary>The node that was left last.</summary>
    public MetaMapNode? lastNode;
    /// <summary>Where the hero stands, or the next node on its way.</summary>
    public MetaMapNode? currentNode;
    /// <summary>Where the way ends.</summary>
    public MetaMapNode? gotoNode;
    public MetaMapGraph metaMapGraph = null!;
    public readonly ActorMapLogic actorGameLogic = pActorGameLogic;
    /// <summary>Off: only scripts walk the hero.</summary>
    public bool canInput = true;
    /// <summary>Called at every node, before the node hears of it.</summary>
    public Callback? callbackArriveToNode;
    public bool HasDestination;
    public bool autoPlaySound = true;
    /// <summary>Before that step no click is heard: the second half of a double click was meant for what has just closed.</summary>
    public long deafUntil;
    const int EARLY = 20;
    /// <summary>As near lie a node itself, and the button over it, which may hang a little higher.</summary>
    const float NODE_X = 60, NODE_Y = 45, BUTTON_X = 190, BUTTON_Y = 140, HIGHER = 40;
    /// <summary>As far from the hero begins what lies beside it, and as wide is what always counts at the edge of the picture.</summary>
    const float BESIDE = 40;
    static readonly ModelSide[] SIDES = [DOWN, RIGHT, LEFT, UP];
    ModelSide? asked;
    MetaMapNode? origin;
    int askedFor;
    bool isOnWay;

    HeroControlFromMap control => actorGameLogic.controlFromMap;
    LogicMap map => actorGameLogic.fxMap.logicMap!;
    LogicEnterNodes enterNodes => map.logicEnterNodes;

    public override void start()
    {
        base.start();
        createNodes();
    }

    void createNodes()
    {
        foreach (var node in metaMapGraph.graph.nodes())
            if (node is MetaMapNode { visual: { } visual } graphNode)
                views.push(new ViewMapNode(visual) { graphNode = graphNode });
    }

    public override void update()
    {
        base.update();
        navigateBasedOnInput();
    }

    void navigateBasedOnInput()
    {
        if (!canChoose())
        {
            remember();
            return;
        }
        goOn();
        if (canChoose() && InputManager.inputUiDown()) press(DOWN);
        if (canChoose() && InputManager.inputUiRight()) press(RIGHT);
        if (canChoose() && InputManager.inputUiLeft()) press(LEFT);
        if (canChoose() && InputManager.inputUiUp()) press(UP);
        if (canChoose() && isClicked()) click();
        if (canChoose() && InputManager.inputOk()) enterHere();
    }

    // the chapter select hears clicks by itself
    public bool isClicked() => KeyManager.IsMousePressed() && EngineTime.Steps >= deafUntil
        && !InputManager.inputDisabled && !UIBase.manager.hasInstanceOf<UI_MainMenu_StorySelect>();

    public bool isClicked(MetaMapNode node) => isClicked() && isPointedAt(node, NODE_X, NODE_Y);

    /// <summary>The hero goes to the next node, and enters what belongs to its own.</summary>
    void click()
    {
        var here = currentNode!;
        if (map.logicMapLevelDetails.mapFxLevelDetails.viewLevelDetails.isPointedAt()) enterHere();
        else if (!isPointedAt(here, NODE_X, NODE_Y) && Array.Find(SIDES, side => isPointedAt(here.neighbour(side), NODE_X, NODE_Y)) is { } side) press(side);
        else if (Array.Find(SIDES, side => isWithoutPicture(side) && isPointedTo(side)) is { } way) press(way);
        else
        {
            if (isPointedAt(here, BUTTON_X, BUTTON_Y) || isPointedAt(here, NODE_X, BUTTON_Y, HIGHER)) enterHere();
            // unless that did something
            if (enabled && canChoose() && Array.Find(SIDES, side => isUnmarked(side) && isPointedTo(side)) is { } open) press(open);
        }
    }

    static bool isPointedAt(MetaMapNode node, float x, float y, float higher = 0)
    {
        var pointer = CameraFlash.mainCamera.getMouseInWorld();
        return !node.isNull && Math.Abs(pointer.x - node.x) < x && Math.Abs(pointer.y - node.y + higher) < y;
    }

    /// <summary>An arrow leads on there, but the picture has no node to point at.</summary>
    bool isWithoutPicture(ModelSide side)
    {
        var next = currentNode!.neighbour(side);
        return next.isNull ? enterNodes.isHeard(currentNode, side) : !isNodeBlocked(next) && !CameraFlash.mainCamera.boundsFOV.contains(next.x, next.y);
    }

    /// <summary>One walks on there, but sees nothing to point at. Whoever leaps has to aim.</summary>
    bool isUnmarked(ModelSide side)
    {
        var next = currentNode!.neighbour(side);
        return !isNodeBlocked(next) && next.visual is not { visible: true } && !isLeap(next);
    }

    /// <summary>Between the hero and that edge of the picture.</summary>
    bool isPointedTo(ModelSide side)
    {
        var (here, view, pointer) = (currentNode!, CameraFlash.mainCamera.boundsFOV, CameraFlash.mainCamera.getMouseInWorld());
        float x = pointer.x - here.x, y = pointer.y - here.y;
        var (ahead, aside, room) = side == LEFT ? (-x, y, here.x - view.left) : side == RIGHT ? (x, y, view.right - here.x)
            : side == UP ? (-y, x, here.y - view.top) : (y, x, view.bottom - here.y);
        return ahead > Math.Min(BESIDE, room - BESIDE) && Math.Abs(aside) < Math.Max(ahead, BUTTON_Y);
    }

    void enterHere()
    {
        if (!control.isMoving()) enterNode(currentNode!);
    }

    // a press shortly before the end of a way counts there, and so does an arrow that is still held
    void remember()
    {
        isOnWay = HasDestination && control.enabled && canInput;
        if (pressedSide() is { } pressed) (asked, askedFor) = (pressed, EARLY);
        else if (askedFor-- <= 0 || !isOnWay) asked = null;
    }

    // whoever is thrown back has to ask anew, and a held arrow stops where one has to leap: there may be nothing to land on
    void goOn()
    {
        if (isOnWay && currentNode != origin && (asked ?? heldSide()) is { } side && !isNodeBlocked(currentNode!.neighbour(side))
            && (asked != null || !isLeap(currentNode.neighbour(side))))
            press(side);
        (asked, isOnWay) = (null, false);
    }

    bool isLeap(MetaMapNode target)
    {
        foreach (var logic in enterNodes.enterNodes)
            if (logic is LogicThrowFromNode leap && leap.isMyNode(currentNode) && leap.targetNode == target)
                return true;
        return false;
    }

    static ModelSide? pressedSide() =>
        InputManager.inputUiDown() ? DOWN : InputManager.inputUiRight() ? RIGHT : InputManager.inputUiLeft() ? LEFT : InputManager.inputUiUp() ? UP : null;

    static ModelSide? heldSide() =>
        InputManager.inputUiDownHeld() ? DOWN : InputManager.inputUiRightHeld() ? RIGHT
            : InputManager.inputUiLeftHeld() ? LEFT : InputManager.inputUiUpHeld() ? UP : null;

    bool canChoose() => control.enabled && canInput && currentNode != null && !HasDestination;

    /// <summary>As if right or left had been pressed.</summary>
    public void NavigateInStorySelect(bool i_GoRight)
    {
        if (enabled && canChoose()) press(i_GoRight ? RIGHT : LEFT);
    }

    void press(ModelSide side)
    {
        var node = origin = currentNode!;
        if (side == DOWN) enterNodes.triggerDownNode(node);
        else if (side == RIGHT) enterNodes.triggerRightNode(node);
        else if (side == LEFT) enterNodes.triggerLeftNode(node);
        else enterNodes.triggerUpNode(node);
        checkToGoToNodeFromInput(currentNode!.neighbour(side), side);
    }

    void checkToGoToNodeFromInput(MetaMapNode node, ModelSide modelSide)
    {
        if (!isNodeBlocked(node)) selectNode(node);
        else if (!actorGameLogic.heroCursor.physicComponent!.isMoving()) actorGameLogic.heroCursor.heroRenderer.animBlocked(modelSide);
    }

    bool isNodeBlocked(MetaMapNode node) => node.isNull || !metaMapGraph.hasLinkEnabledBetween(node, currentNode!);

    /// <summary>Walks there, if there is an open way and the hero is not on another one.</summary>
    public void selectNode(MetaMapNode newNode)
    {
        if (gotoNode == null || newNode == gotoNode || gotoNode != currentNode || !metaMapGraph.hasLinkEnabledBetween(newNode, gotoNode)) return;
        gotoNode = newNode;
        if (!control.isMoving()) setNextNode();
    }

    void setNextNode()
    {
        if (autoPlaySound) JukeBox.playSound(ModelSoundEnum.SFX_YUB_PLAYER_MOVE_BETWEEN_NODES);
        control.callbackOnArrive = new Callback(hasArrivedToNode);
        enterNodes.triggerExitNode(currentNode!);
        lastNode = currentNode;
        var path = metaMapGraph.graph.contagionResearch(currentNode!, gotoNode!, true);
        // a way may close behind the hero's back: then it stays
        if (path.length > 1) currentNode = (MetaMapNode)path[1];
        else gotoNode = currentNode;
        UpdateGotoPoint(false);
        HasDestination = true;
        refresh();
    }

    void hasArrivedToNode()
    {
        callbackArriveToNode?.call();
        var (reached, target) = (currentNode!, gotoNode);
        enterNodes.triggerReachNode(reached);
        if (reached != target) setNextNode();
        // what the node does may have sent the hero on
        else if (control.callbackOnArrive == null)
        {
            HasDestination = false;
            control.stopOnGotoPoint();
        }
    }

    public void enterNode(MetaMapNode newNode) => enterNodes.triggerActionNode(newNode);

    public void setPosOfHeroOnNode(MetaMapNode? node)
    {
        if (node == null) return;
        control.gotoPoint.setTo(node.x, node.y);
        actorGameLogic.heroCursor.setPos(node.x, node.y);
        lastNode = currentNode = gotoNode = node;
    }

    /// <summary>At once, and standing.</summary>
    public void quickPlaceHeroOnNode(MetaMapNode node)
    {
        lastNode = currentNode = gotoNode = node;
        control.instantPlaceOnPosition(node.x, node.y);
        refresh();
    }

    /// <summary>For nodes that move.</summary>
    public void UpdateGotoPoint(bool i_QuickGoto)
    {
        if (currentNode == null) return;
        control.gotoPoint.setTo(currentNode.x, currentNode.y);
        if (i_QuickGoto) control.quickGoto();
    }

    public void selectFirstAdjacent()
    {
        if (currentNode != null && metaMapGraph.getFirstAdjacent(currentNode) is { } node) selectNode(node);
    }

    public ViewMapNode? getViewFromNode(MetaMapNode? graphNode)
    {
        foreach (var view in views)
            if (view.graphNode == graphNode)
                return view;
        return null;
    }

    public ViewMapNode? getViewSelected() => getViewFromNode(gotoNode);
}
