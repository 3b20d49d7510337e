namespace Qvx.Game;

/// <summary>Moves its actor by a velocity with a constant pull, in units a step. A push-back takes over an axis until it has died down.</summary>
public class PhysicComponent : ActorComponent
{
    const float PUSH_BACK_DECAY = 0.75f;
    const float PUSH_BACK_END = 0.5f;

    static readonly ActorComponentPool<PhysicComponent> m_Pool = new();

    public float vx, vy;
    public float gravY, gravX;
    public float pushBackX, pushBackY;
    public bool respectGameSpeed = true;

    public static PhysicComponent addToActor(Actor actor) => actor.addComponent(new PhysicComponent());
    /// <summary>With the component that an actor from a pool had in its last life.</summary>
    public static PhysicComponent addToActorAgain(Actor actor)
    {
        if (actor.physicComponent is not { destroyed: true } physic) return addToActor(actor);
        physic.enabled = true;
        physic.started = physic.destroyed = false;
        physic.Init();
        return actor.addComponent(physic);
    }

    public static int GetPoolSize() => m_Pool.Size;

    /// <summary>Before whatever shows its actor: else one sees what is fast a step behind where it hits.</summary>
    public PhysicComponent moveFirst()
    {
        actor!.components.Remove(this);
        actor.components.Insert(0, this);
        return this;
    }

    public override void update()
    {
        base.update();
        var speed = getSpeed();
        if (pushBackX != 0) push(ref actor!.px, ref pushBackX);
        else
        {
            vx += speed * gravX;
            actor!.px += speed * vx;
        }
        if (pushBackY != 0) push(ref actor.py, ref pushBackY);
        else
        {
            vy += speed * gravY;
            actor.py += speed * vy;
        }
    }

    static void push(ref float position, ref float pushBack)
    {
        position += pushBack;
        pushBack *= PUSH_BACK_DECAY;
        if (pushBack is >= -PUSH_BACK_END and <= PUSH_BACK_END) pushBack = 0;
    }

    public void PushBack(float i_PushBackX, float i_PushBackY, float Force)
    {
        if (i_PushBackX != 0) vx = 0;
        if (i_PushBackY != 0) vy = 0;
        pushBackX = i_PushBackX * Force;
        pushBackY = i_PushBackY * Force;
    }

    public virtual float getSpeed() => respectGameSpeed ? GameSpeed.speed : 1;

    /// <summary>Moves by so much in the next step. While the game runs backwards that would lead away from any goal, so it waits.</summary>
    public void headFor(float dx, float dy) => (vx, vy) = getSpeed() < 0 ? (0, 0) : (dx, dy);

    public bool isMoving() => vx != 0 || vy != 0;
    public void stopMovement() => vx = vy = 0;
    public float getVelocitySpeed() => MathFlash.sqrt(vx * vx + vy * vy);
    public float distSquared(float x1, float y1, float x2, float y2) => MyMath.distSquared(x1, y1, x2, y2);

    /// <summary>Keeps the direction and sets the speed; what stands still stays.</summary>
    public void normalize(float speed) => normalize(ref vx, ref vy, speed);

    internal static void normalize(ref float vx, ref float vy, float speed)
    {
        if (vx == 0 && vy == 0) return;
        var factor = speed / MathFlash.sqrt(vx * vx + vy * vy);
        vx *= factor;
        vy *= factor;
        if (!float.IsFinite(vx) || !float.IsFinite(vy)) vx = vy = 0;
    }

    public float getAngle() => MyMath.GetRotationFromVelocity(vx, vy);
    /// <summary>Where the velocity comes from.</summary>
    public float getRotation() => MyMath.GetRotation(0, vx, 0, vy);

    public void Init()
    {
        vx = vy = gravX = gravY = pushBackX = pushBackY = 0;
        respectGameSpeed = true;
    }

    public override void destroy()
    {
        if (destroyed) return;
        base.destroy();
        Pool();
    }

    public virtual void Pool() { }
}
