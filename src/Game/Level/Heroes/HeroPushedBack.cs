namespace Qvx.Game;

/// <summary>Whoever moved goes back where it came from: there it was safe. Only who stood still is thrown off by the enemy.</summary>
public class HeroPushedBack : ActorComponent
{
    public const int SPEED = 10;

    /// <summary>Added to every push: a camera that scrolls takes its heroes along.</summary>
    public static readonly Point offsetPushBack = new();

    public bool forcePushLeft;
    public int speedPushed = SPEED;
    public readonly LogicRotate rotate = new() { rotateSpeed = 45, enabled = false };

    public override void start()
    {
        base.start();
        actor!.addComponent(rotate);
    }

    public void pushByEnemy(Actor h)
    {
        var physic = actor!.physicComponent!;
        if (h is Beam beam)
        {
            physic.vx = MyMath.mySin(beam.angle) * speedPushed;
            physic.vy = MyMath.myCos(beam.angle) * speedPushed;
        }
        else push(physic, h);
        physic.vx += offsetPushBack.x;
        physic.vy += offsetPushBack.y;
        rotate.enabled = true;
    }

    void push(PhysicComponent physic, Actor h)
    {
        if (physic.isMoving()) (physic.vx, physic.vy) = (-physic.vx, -physic.vy);
        else
        {
            physic.vx = actor!.px - h.px + (h.physicComponent?.vx ?? 0);
            physic.vy = actor.py - h.py + (h.physicComponent?.vy ?? 0);
        }
        if (forcePushLeft) (physic.vx, physic.vy) = (physic.vx < 0 ? -speedPushed : speedPushed, 0);
        else physic.normalize(speedPushed);
    }

    public void stopRotate() => setRotate(false);
    public void setRotate(bool b) => rotate.enabled = b;
    public bool isBeingPushedBack() => rotate.enabled;

    public override void destroy()
    {
        base.destroy();
        stopRotate();
    }
}
