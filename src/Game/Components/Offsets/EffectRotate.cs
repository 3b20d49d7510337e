namespace Qvx.Game;

/// <summary>An orbit around wherever the actor is.</summary>
public class EffectRotate : ActorComponent
{
    public float rotX, rotY;
    public float speedRotX = 1, speedRotY = 1;
    public float xDistance = 30, yDistance = 15;
    public float vxApplied, vyApplied;
    /// <summary>Off: the offsets pile up, and the actor drifts along the curve.</summary>
    public bool autoCancelPreviousChanges = true;

    public static EffectRotate addToActor(Actor actor) => actor.addComponent(new EffectRotate());

    public static EffectRotate addToActorAdvanced(Actor actor, float distX, float distY, float speedRotX, float speedRotY) =>
        actor.addComponent(new EffectRotate { xDistance = distX, yDistance = distY, speedRotX = speedRotX, speedRotY = speedRotY });

    public override void start()
    {
        base.start();
        applyChanges();
    }

    public override void update()
    {
        base.update();
        if (autoCancelPreviousChanges) cancelPreviousChanges();
        applyChanges();
        rotX = wrap(rotX + speedRotX * GameSpeed.speed);
        rotY = wrap(rotY + speedRotY * GameSpeed.speed);
    }

    internal static float wrap(float angle) => angle > 360 ? angle - 360 : angle < 0 ? angle + 360 : angle;

    public virtual void applyChanges()
    {
        actor!.px += vxApplied = MyMath.myCos(rotX) * xDistance;
        actor.py += vyApplied = MyMath.mySin(rotY) * yDistance;
    }

    public virtual void cancelPreviousChanges()
    {
        if (actor == null) return;
        actor.px -= vxApplied;
        actor.py -= vyApplied;
        resetChanges();
    }

    /// <summary>For an owner that has just placed the actor anew.</summary>
    public void resetChanges() => vxApplied = vyApplied = 0;

    public override void destroy()
    {
        base.destroy();
        cancelPreviousChanges();
    }
}

/// <summary>An orbit that grows from nothing; an inner orbit does the moving.</summary>
public class EffectRotateWithTween : EffectRotate
{
    public readonly EffectRotate effectRotate = new();
    public readonly TweenNumberComponent tween = new() { value = 0, gotoValue = 1, ease = 0.005f };

    public EffectRotateWithTween()
    {
        xDistance = 100;
        yDistance = 0;
        speedRotX = 1;
        speedRotY = 0;
    }

    public override void start()
    {
        started = true;
        actor!.addComponent(effectRotate);
        actor.addComponent(tween);
    }

    public override void update()
    {
        base.update();
        effectRotate.xDistance = xDistance * tween.value;
        effectRotate.yDistance = yDistance * tween.value;
        effectRotate.speedRotX = speedRotX;
        effectRotate.speedRotY = speedRotY;
    }

    public override void applyChanges() { }
    public override void cancelPreviousChanges() { }

    public void setEnabled(bool b) => enabled = effectRotate.enabled = tween.enabled = b;

    public void cleanAddedComponents()
    {
        effectRotate.destroyAndRemoveFromActor();
        tween.destroyAndRemoveFromActor();
    }
}
