namespace Qvx.Game;

/// <summary>Which circles of one target were hit.</summary>
public class CollisionInfo(CollisionComponent? component)
{
    /// <summary>What every miss returns. Nobody changes it.</summary>
    public static readonly CollisionInfo NULL_COLLISION = new(null);

    public readonly CollisionComponent? collisionComponent = component;
    // the hit may destroy the target and empty its component
    readonly Actor? actor = component?.actor;
    public readonly VectorFlash<Circle> collidedWith = new();
    public bool isNull => collisionComponent == null;

    /// <summary>The first hit makes the record.</summary>
    public static void add(ref CollisionInfo info, CollisionComponent component, Circle circle)
    {
        if (info.isNull) info = new CollisionInfo(component);
        info.collidedWith.push(circle);
    }

    /// <summary>Tells the attacking component of each target that it hit, as long as it lives.</summary>
    public static VectorFlash<CollisionInfo> tellAttacker(CollisionComponent attacker, VectorFlash<CollisionInfo> hits)
    {
        for (var i = 0; i < hits.length && !attacker.destroyed; i++) attacker.onHitByTarget(hits[i].actor!);
        return hits;
    }
}
