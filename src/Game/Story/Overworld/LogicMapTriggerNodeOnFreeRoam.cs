/*
 * Compares the hero's movement with that of the update before, to tell the nearby node that it was
 * reached or left. A stop also puts the hero exactly on that node, and while it stands there the
 * OK button triggers the node's action.
 */
namespace Qvx.Game;

/// <summary>For developers: the hero walks where it likes, and the nodes that it stops at notice.</summary>
public class LogicMapTriggerNodeOnFreeRoam(ActorMapLogic actorMapLogic) : ActorComponent
{
    const int NEAR_SQUARED = 50 * 50;

    HeroControl? controlComponent;
    readonly ActorMapLogic actorMapLogic = actorMapLogic;
    bool wasMoving;

    public LogicMap? getLogicMap() => actorMapLogic.fxMap.logicMap;
    public bool isMoving() => controlComponent?.isMoving() == true;
    public MetaMapNode? getNodeFromPosition() => getLogicMap()!.metaMapGraph.getNodeFromPosition((int)actor!.px, (int)actor.py, NEAR_SQUARED);

    public override void start()
    {
        base.start();
        controlComponent = actor!.getComponent<HeroControl>();
    }

    public override void update()
    {
        base.update();
        if (getLogicMap() is not { } map) return;
        // A stop or start away from any node triggers nothing, and is not made up for later.
        if (isMoving() != wasMoving && getNodeFromPosition() is { } node)
            if (wasMoving)
            {
                map.logicNavigateInMap.quickPlaceHeroOnNode(node);
                map.logicEnterNodes.triggerReachNode(node);
            }
            else map.logicEnterNodes.triggerExitNode(node);
        if (!isMoving() && InputManager.inputOk() && getNodeFromPosition() is { } here) map.logicEnterNodes.triggerActionNode(here);
        // Kept for the next comparison, so it has to come last.
        wasMoving = isMoving();
    }
}
