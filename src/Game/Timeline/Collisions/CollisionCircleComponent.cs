namespace Qvx.Game;

/// <summary>
/// Circles around an actor that can be hit, and that attack a list of others every second step.
/// The attacker finds the hits; a target hears of each at once.
/// </summary>
public class CollisionCircleComponent : CollisionComponent
{
    const float MOVING = 0.1f;

    static readonly ActorComponentPool<CollisionCircleComponent> m_pool = new();

    /// <summary>What an attack without a hit returns. Nobody changes it.</summary>
    public static readonly VectorFlash<CollisionInfo> EMPTY_LIST = new();

    /// <summary>Their places count from the actor's.</summary>
    public readonly VectorFlash<Circle> circles = new();
    public Circle circleCol = null!;
    public VectorFlash<CollisionCircleComponent>? targets;
    public bool hasTarget;
    public bool actorHasPhysics;
    public int waitBetweenHitTest = 1;
    public float wait;

    /// <summary>Hears of every attack on the heroes, whether it hits or not; null while a game is only played.</summary>
    public static IAttackWitness? witness;

    public static int PoolSize() => m_pool.Size;

    public static CollisionCircleComponent addToActor(Actor actor)
    {
        var component = m_pool.Unpool() ?? new CollisionCircleComponent();
        component.Init();
        return actor.addComponent(component);
    }

    public void Init() => circleCol = addCircleCollision(0, 0, 1);

    public Circle addCircleCollision(float x, float y, int radius)
    {
        var circle = new Circle(x, y, radius);
        circles.push(circle);
        return circle;
    }

    public void setTargets(VectorFlash<CollisionCircleComponent>? pTargets)
    {
        targets = pTargets;
        hasTarget = pTargets != null;
        actorHasPhysics = actor!.physicComponent != null;
    }

    public override void update()
    {
        base.update();
        if (!hasTarget) return;
        if (wait > 0)
        {
            wait -= GameSpeed.forward;
            return;
        }
        var physics = actorHasPhysics ? actor!.physicComponent : null;
        wait = waitBetweenHitTest;
        attack(actor!.px, actor.py, circleCol.radius, physics?.vx ?? 0, physics?.vy ?? 0);
    }

    public VectorFlash<CollisionInfo> attack(float x, float y, float radius, float vx, float vy) =>
        CollisionInfo.tellAttacker(this, attackTargets(actor!, targets!, x, y, radius, vx, vy));

    /// <summary>Tests a circle, and the way it makes in this step, against each target in turn.</summary>
    public static VectorFlash<CollisionInfo> attackTargets(
        Actor attacker, VectorFlash<CollisionCircleComponent> targets, float x, float y, float radius, float vx, float vy)
    {
        if (CollisionLines.isOn) CollisionLines.addCircle(x, y, radius, vx, vy);
        if (targets == Hero.allCollisionEnemy) witness?.circle(attacker, x, y, radius, vx, vy);
        var hits = EMPTY_LIST;
        for (var i = 0; i < targets.length; i++)
        {
            var target = targets[i];
            if (!target.destroyed && target.enabled) report(ref hits, target.isCollidingWithCircle(x, y, radius, vx, vy), attacker);
        }
        return hits;
    }

    internal static void report(ref VectorFlash<CollisionInfo> hits, CollisionInfo hit, Actor attacker)
    {
        if (hit.isNull) return;
        if (hits.length == 0) hits = new VectorFlash<CollisionInfo>();
        hits.push(hit);
        hit.collisionComponent!.onHitByTarget(attacker);
    }

    public CollisionInfo isCollidingWithCircle(float x, float y, float radius, float vx, float vy)
    {
        var info = CollisionInfo.NULL_COLLISION;
        var isMoving = MathF.Abs(vx) >= MOVING || MathF.Abs(vy) >= MOVING;
        float px = actor!.px, py = actor.py;
        foreach (var circle in circles)
        {
            float cx = px + circle.x, cy = py + circle.y;
            // the squares are summed, not the radii: circles may overlap a little before it counts
            var isHit = MyMath.distSquared(x, y, cx, cy) < radius * radius + circle.radius * circle.radius
                || (isMoving && Line.intersect(x, y, x + vx, y + vy, cx, cy, radius + circle.radius));
            if (isHit) CollisionInfo.add(ref info, this, circle);
        }
        return info;
    }

    /// <summary>Against a square of side 50 around (x, y), scaled and then turned as art is turned.</summary>
    public CollisionInfo isCollidingWithRectangle(float x, float y, float scaleX, float scaleY, float rot)
    {
        var info = CollisionInfo.NULL_COLLISION;
        float angle = rot * (MathFlash.PI / 180), cos = MathFlash.cos(angle), sin = MathFlash.sin(angle);
        float halfX = 25 * scaleX, halfY = 25 * scaleY;
        for (var i = 0; i < circles.length; i++)
        {
            var circle = circles[i];
            float dx = actor!.px + circle.x - x, dy = actor.py + circle.y - y;
            float u = cos * dx + sin * dy, v = cos * dy - sin * dx;
            float restX = u - Utils.minMax(u, -halfX, halfX), restY = v - Utils.minMax(v, -halfY, halfY);
            if (circle.radius * circle.radius > restX * restX + restY * restY) CollisionInfo.add(ref info, this, circle);
        }
        return info;
    }

    public CollisionInfo isCollidingWithRectangle(RectangleLines rectLines)
    {
        var info = CollisionInfo.NULL_COLLISION;
        for (var i = 0; i < circles.length; i++)
        {
            var circle = circles[i];
            if (rectLines.intersects(Circle.toCircleTemp(actor!.px + circle.x, actor.py + circle.y, circle.radius)))
                CollisionInfo.add(ref info, this, circle);
        }
        return info;
    }

    public override void destroy()
    {
        if (destroyed) return;
        base.destroy();
        circles.clear();
        circleCol = null!;
        targets = null;
        hasTarget = actorHasPhysics = false;
        waitBetweenHitTest = 1;
        wait = 0;
        m_pool.Pool(this);
    }
}
