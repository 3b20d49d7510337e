/*
 * Carries the hero along an arc with a spin, either to a node on another side or to the middle of
 * the view. Both ways meet in jumpTo and finish in onEndJump, which clears the state that
 * isJumping reads and then reports back through callbackOnEndJump.
 */
namespace Qvx.Game;

/// <summary>Throws the hero of the chapters from one side of the world to the next, or to the middle of the view.</summary>
public class LogicStorySelectJumpTo(LogicMapStorySelect pLogicMap)
{
    const float MID_X = 640, MID_Y = 360, NODES_Y = 570, HEIGHT = 150, FAST = 0.03f, SLOW = 0.015f, SPIN = -25;
    const int RUN_UP = 12;

    readonly LogicMapStorySelect logicMap = pLogicMap;
    LogicRotate? rotate;
    MetaMapNode? targetNode;

    public Callback? callbackOnEndJump;

    Hero hero => logicMap.actorMapLogic.heroCursor;
    /// <summary>
    /// targetNode covers the wait before take-off, when there is no spin yet; rotate covers the
    /// jump to the middle, which has no target node.
    /// </summary>
    public bool isJumping() => targetNode != null || rotate != null;

    public void jump(MetaMapNode? metaMapNode, Callback nodeJumpEndCallback)
    {
        if (isJumping() || metaMapNode == null) return;
        (targetNode, callbackOnEndJump) = (metaMapNode, nodeJumpEndCallback);
        CallbackWaitEffect.addWaitCallFctToActor(logicMap.actor!, jumpToNode, RUN_UP);
    }

    void jumpToNode()
    {
        // A node at (-100, -200) in its row gives a landing at (540, 370).
        JukeBox.playSound(ModelSoundEnum.SFX_YUB_PLAYER_JUMP_SIDES);
        // where the node will be when the world has turned
        jumpTo(targetNode!.visual!.x + MID_X, targetNode.visual.y + NODES_Y, FAST);
    }

    public void jumpToCenter()
    {
        if (!isJumping()) jumpTo(MID_X, MID_Y, SLOW);
    }

    void jumpTo(float x, float y, float prctEase)
    {
        hero.heroRenderer.canUpdateDirection = false;
        var arc = LogicArcMove.create(hero.px, hero.py, x, y, HEIGHT);
        arc.prctEase = prctEase;
        arc.callbackOnEnd = new Callback(onEndJump);
        hero.addComponent(arc);
        rotate = hero.addComponent(new LogicRotate { rotateSpeed = SPIN });
    }

    protected virtual void onEndJump()
    {
        rotate?.destroyAndRemoveFromActor();
        rotate = null;
        if (targetNode != null) logicMap.logicNavigateInMap.setPosOfHeroOnNode(targetNode);
        targetNode = null;
        hero.renderComponent!.animView.rotation = 0;
        hero.heroRenderer.canUpdateDirection = true;
        // Comes last, when isJumping is false again and the hero stands upright on his node, so
        // the callback finds a finished jump.
        Callback.callOnce(ref callbackOnEndJump);
    }
}
