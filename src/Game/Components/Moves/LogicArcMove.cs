/*
 * Carries an actor from a start to a landing point while prct grows from 0 to 1, either along an
 * arc or in a straight line. Each update advances prct and places the actor from it. The update
 * after prct has reached 1 puts the actor exactly on the landing point, calls the end callback and
 * removes the component.
 */
namespace Qvx.Game;

/// <summary>A jump: up to the top of an arc and down to the landing point.</summary>
public class LogicArcMove : ActorComponent
{
    public float prctEase = 0.02f;
    public float startX, startY, maxY, landX, landY;
    public float prct;
    public Callback? callbackOnMidJump, callbackOnEnd, updateCallback;
    /// <summary>Drives the velocity of an actor that has one, in place of its position.</summary>
    public bool modifyPhysicIfNotNull = true;
    public float speedMult = 1;

    /// <summary>
    /// Smaller y is higher, so the top lies arcHeight above the higher of the two ends: from 300 to
    /// 200 with a height of 50 it is at 150.
    /// </summary>
    public static LogicArcMove create(float fromX, float fromY, float toX, float toY, float arcHeight) => new()
    {
        startX = fromX,
        startY = fromY,
        landX = toX,
        landY = toY,
        maxY = MathF.Min(fromY - arcHeight, toY - arcHeight),
    };

    public override void update()
    {
        base.update();
        if (actor == null) return;
        updateCallback?.call();
        if (prct >= 1)
        {
            // The last step can pass 1, so prct is cut back to make getY return landY.
            prct = 1;
            actor.setPos(landX, getY());
            callbackOnEnd?.call();
            destroyAndRemoveFromActor();
            return;
        }
        prct += prctEase * speedMult;
        if (prct >= 0.5f) Callback.callOnce(ref callbackOnMidJump);
        // The callback in the middle may have taken this component off its actor.
        if (actor == null) return;
        // The velocity is aimed at the gap between the actor and its place on the curve, so a
        // deviation is made up for in the next update.
        if (modifyPhysicIfNotNull && actor.physicComponent is { } physic) physic.headFor(getX() - actor.px, getY() - actor.py);
        else actor.setPos(getX(), getY());
    }

    public float getX() => startX + (landX - startX) * prct;
    public float getY() => prct < 0.5f ? getYFirstPart() : getYLastPart();
    /// <summary>
    /// Each half stretches its part of prct to 0 to 1. The rise slows toward maxY and the fall
    /// starts slowly from it, so both halves meet at the top without a jump.
    /// </summary>
    public float getYFirstPart() => easeOut(prct * 2, startY, maxY - startY, 1);
    public float getYLastPart() => easeIn((prct - 0.5f) * 2, maxY, landY - maxY, 1);
    public static float easeOut(float t, float b, float c, float d) => -c * (t /= d) * (t - 2) + b;
    public static float easeIn(float t, float b, float c, float d) => c * (t /= d) * t + b;
}

/// <summary>A straight drop with a spin.</summary>
public class LogicDropMove : ActorComponent
{
    public float prctEase = 0.035f;
    public float startX, startY, landX, landY;
    public float prct;
    public Callback? callbackOnEnd;

    public float getX() => startX + (landX - startX) * prct;
    public float getY() => startY + (landY - startY) * prct;

    public override void update()
    {
        base.update();
        var view = actor!.renderComponent?.animView;
        if (prct < 1)
        {
            prct += prctEase;
            // The added angle grows with prct, so the spin gets faster until the landing sets the
            // rotation to 0.
            if (view != null) view.rotation += prct * 50;
            actor.setPos(getX(), getY());
            return;
        }
        // At 0.035 an update, 29 steps bring prct to 1.015, a little past the point; the 30th
        // update corrects that.
        prct = 1;
        actor.setPos(landX, landY);
        if (actor.physicComponent != null) actor.physicComponent.vy = 0;
        if (view != null) view.rotation = 0;
        callbackOnEnd?.call();
        destroyAndRemoveFromActor();
    }
}
