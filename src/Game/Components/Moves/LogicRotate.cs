/*
 * Sets the rotation or scale of what an actor shows, anew on each update. Some components turn by
 * a steady or swinging angle; others read the physic component and follow its direction or speed.
 * They differ in what they write to: the view of the actor, the clip inside it, or a display
 * object handed to the constructor.
 */
namespace Qvx.Game;

/// <summary>Spins the actor's view.</summary>
public class LogicRotate : ActorComponent
{
    public float rotateSpeed = 15;

    public static LogicRotate addToActor(Actor actor) => actor.addComponent(new LogicRotate());

    public void rotate(float n) => actor!.renderComponent!.animView.rotation += n;

    public override void update()
    {
        base.update();
        rotate(rotateSpeed * GameSpeed.speed);
    }
}

/// <summary>Spins a display object, and can run down.</summary>
public class LogicRotateUI(DisplayObject? pVisual) : ActorComponent
{
    public float rotateSpeed = 15;
    public float rotateSpeedEaseOfDestroy = 0.9f;
    public bool isSlowingDown;
    public DisplayObject? visual = pVisual;

    public static LogicRotateUI addToActor(Actor actor, DisplayObject d) => actor.addComponent(new LogicRotateUI(d));

    /// <summary>
    /// Only raises the flag; update then lowers the speed and removes the component once it is slow
    /// enough.
    /// </summary>
    public void slowDownToDestroy() => isSlowingDown = true;

    public override void update()
    {
        base.update();
        if (visual == null) return;
        // The remainder keeps the angle within one turn, so it does not grow over a long run.
        visual.rotation = (visual.rotation + rotateSpeed * GameSpeed.speed) % 360;
        if (!isSlowingDown) return;
        // From 15 with a factor of 0.9 it takes 48 updates to fall below 0.1.
        rotateSpeed *= rotateSpeedEaseOfDestroy;
        if (rotateSpeed < 0.1f) destroyAndRemoveFromActor();
    }
}

/// <summary>Swings to and fro.</summary>
public class LogicRotateDance(DisplayObject? visual) : ActorComponent
{
    public float rot;
    public float angle = 45;
    public float rotSpeed = 10;
    public DisplayObject? visual = visual;

    public override void update()
    {
        base.update();
        if (visual == null) return;
        rot += rotSpeed;
        // Written as an absolute angle, from -45 to 45 by default, so a rotation set elsewhere is
        // overwritten.
        visual.rotation = MyMath.mySin(rot) * angle;
    }
}

/// <summary>Faces the way it moves.</summary>
public class LogicRotateBasedOnPhysic : ActorComponent
{
    public override void update()
    {
        base.update();
        // Needs both a physic and a render component on the actor.
        var physic = actor!.physicComponent!;
        actor.renderComponent!.animView.rotation = MyMath.GetRotationFromVelocity(physic.vx, physic.vy);
    }
}

/// <summary>Turns the clip the way the actor moves, plus an offset.</summary>
public class LogicRotateBasedOnVelocity : ActorComponent
{
    public float offset;

    public static void setRotation(Actor? a, float offset)
    {
        // The pattern checks the whole chain, so a missing or destroyed actor, or one without
        // physics or a clip, is passed over. That makes the method usable from outside with any
        // actor.
        if (a is { destroyed: false, physicComponent: { } physic, renderComponent.animView.anim: { } clip }) clip.rotation = physic.getAngle() + offset;
    }

    public override void start()
    {
        base.start();
        // Turns the clip before the first update, so it does not show a wrong angle at first.
        setRotation(actor, offset);
    }

    public override void update()
    {
        base.update();
        setRotation(actor, offset);
    }
}

/// <summary>Stretches the view by the speed.</summary>
public class LogicSquashBasedOnPhysic : ActorComponent
{
    public override void update()
    {
        base.update();
        // A speed of 5 gives 0.3, so the view is 1.3 wide and 0.7 high; at rest both are 1. The
        // scale is set, not added to, so nothing builds up.
        var k = 0.06f * actor!.physicComponent!.getVelocitySpeed();
        var view = actor.renderComponent!.animView;
        view.scaleX = 1 + k;
        view.scaleY = 1 - k;
    }
}
