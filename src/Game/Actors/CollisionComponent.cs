/*
 * Keeps the latest attacker and calls back on a hit; the attacker is stored first, so the callback
 * can already read it from hasCollidedWith.
 */
namespace Qvx.Game;

/// <summary>What can be hit: remembers by whom and tells.</summary>
public class CollisionComponent : ActorComponent
{
    public Callback? callbackOnCollision;
    public Actor? hasCollidedWith;

    public void onHitByTarget(Actor attacker)
    {
        hasCollidedWith = attacker;
        callbackOnCollision?.call();
    }

    public override void destroy()
    {
        base.destroy();
        hasCollidedWith = null;
        callbackOnCollision?.Destroy();
        callbackOnCollision = null;
    }
}
