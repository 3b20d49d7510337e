/*
 * Tests a rectangle against a list of circle targets and gathers the hits. The instance method
 * attack runs the static attackTargets on its own targets, then passes the result through
 * tellAttacker, which notifies this component until it is destroyed. Code that calls a static
 * overload directly gets the same kind of hit list, but no component is told. Both overloads first
 * announce the rectangle, then test each target.
 */
namespace Qvx.Game;

/// <summary>Attacks with a rectangle when its owner asks for it.</summary>
public class CollisionRectangleComponent : CollisionComponent
{
    public VectorFlash<CollisionCircleComponent> targets = new();

    public static CollisionRectangleComponent addToActor(Actor actor) => actor.addComponent(new CollisionRectangleComponent());

    public VectorFlash<CollisionInfo> attack(float x, float y, float scaleX, float scaleY, float rot) =>
        CollisionInfo.tellAttacker(this, attackTargets(actor!, targets, x, y, scaleX, scaleY, rot));

    public static VectorFlash<CollisionInfo> attackTargets(
        Actor attacker, VectorFlash<CollisionCircleComponent> targets, float x, float y, float scaleX, float scaleY, float rot)
    {
        show(attacker, targets, x, y, scaleX, scaleY, rot);
        // Starts as the shared empty list; report takes it by ref, so it can put another list in
        // its place.
        var hits = CollisionCircleComponent.EMPTY_LIST;
        for (var i = 0; i < targets.length; i++)
            if (canBeHit(targets[i]))
                CollisionCircleComponent.report(ref hits, targets[i].isCollidingWithRectangle(x, y, scaleX, scaleY, rot), attacker);
        return hits;
    }

    /// <summary>For whoever watches what hurts.</summary>
    internal static void show(Actor attacker, VectorFlash<CollisionCircleComponent> targets, float x, float y, float scaleX, float scaleY, float rot)
    {
        if (CollisionLines.isOn) CollisionLines.addRectangle(x, y, scaleX, scaleY, rot);
        // The witness hears of an attack even when it hits nothing, but only if the list is
        // Hero.allCollisionEnemy.
        if (targets == Hero.allCollisionEnemy) CollisionCircleComponent.witness?.rectangle(attacker, x, y, scaleX, scaleY, rot);
    }

    public static VectorFlash<CollisionInfo> attackTargets(Actor attacker, VectorFlash<CollisionCircleComponent> targets, RectangleLines rectLines)
    {
        if (CollisionLines.isOn) CollisionLines.addRectangle(rectLines);
        if (targets == Hero.allCollisionEnemy) CollisionCircleComponent.witness?.rectangle(attacker, rectLines);
        var hits = CollisionCircleComponent.EMPTY_LIST;
        for (var i = 0; i < targets.length; i++)
            if (canBeHit(targets[i]))
                CollisionCircleComponent.report(ref hits, targets[i].isCollidingWithRectangle(rectLines), attacker);
        return hits;
    }

    /// <summary>
    /// Asked anew for each target, so one disabled or destroyed by an earlier hit is skipped, as is
    /// one without an actor.
    /// </summary>
    static bool canBeHit(CollisionCircleComponent target) => target.enabled && target.actor is { destroyed: false };
}
