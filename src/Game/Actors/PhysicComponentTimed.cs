namespace Qvx.Game;

/// <summary>Moves its actor by a velocity in units a sixtieth of a second, whatever the speed of the game.</summary>
public class PhysicComponentTimed : ActorComponent
{
    public float vx, vy;
    public float speed = 1;

    public static PhysicComponentTimed addToActor(Actor actor) => actor.addComponent(new PhysicComponentTimed());

    public override void update()
    {
        base.update();
        speed = GameSpeed.getDeltaTimeInFrame();
        actor!.px += speed * vx;
        actor.py += speed * vy;
    }

    public virtual float getSpeed() => speed;
    public bool isMoving() => vx != 0 || vy != 0;
    public void stopMovement() => vx = vy = 0;
    public float getVelocitySpeed() => MathFlash.sqrt(vx * vx + vy * vy);
    public float distSquared(float x1, float y1, float x2, float y2) => MyMath.distSquared(x1, y1, x2, y2);
    public void normalize(float speed) => PhysicComponent.normalize(ref vx, ref vy, speed);
    public float getRotation() => MyMath.GetRotation(0, vx, 0, vy);
}
