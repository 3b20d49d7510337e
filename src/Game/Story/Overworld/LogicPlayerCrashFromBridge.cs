/*
 * CrashPlayer starts an arc and a spin on the hero together, and the end of the arc calls
 * FinishCrash, which undoes the spin and then runs OnEnd. Jump height and ease are read when the
 * flight begins, so they have to be set before CrashPlayer.
 */
namespace Qvx.Game;

/// <summary>Throws the hero of a map, spinning, in a high arc onto a node where it is safe.</summary>
public class LogicPlayerCrashFromBridge(LogicMap i_logicMap, MetaMapNode pTargetNode, Action i_OnEnd)
{
    const float SPIN = -25;

    public readonly MetaMapNode targetNode = pTargetNode;
    public readonly LogicMap logicMap = i_logicMap;
    public readonly Action OnEnd = i_OnEnd;
    public LogicRotate? rotate;
    public float jumpHeight = 450;
    public float prctEase = 0.008f;

    protected Hero hero => logicMap.actorMapLogic.heroCursor;

    public virtual void CrashPlayer()
    {
        hero.heroRenderer.canUpdateDirection = false;
        var flight = hero.addComponent(LogicArcMove.create(hero.px, hero.py, targetNode.x, targetNode.y, jumpHeight));
        flight.prctEase = prctEase;
        flight.callbackOnEnd = new Callback(() => FinishCrash());
        rotate = LogicRotate.addToActor(hero);
        rotate.rotateSpeed = SPIN;
    }

    public virtual void FinishCrash()
    {
        rotate?.destroyAndRemoveFromActor();
        // The spin stops at whatever angle it has reached, so the picture is set upright before
        // OnEnd runs.
        hero.renderComponent!.animView.rotation = 0;
        hero.heroRenderer.canUpdateDirection = true;
        OnEnd();
    }
}
