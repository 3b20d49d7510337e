/*
 * Moves an actor by the offsets that Orbit works out: an update takes the last one back, adds the
 * next and then turns the phases. EffectRotateWithTween moves nothing by itself. It puts an inner
 * EffectRotate and a tween on the same actor, and in its update hands the inner orbit its speeds,
 * and its distances times the tween's value.
 */
namespace Qvx.Game;

/// <summary>Moves its actor on an orbit.</summary>
public class EffectRotate : Orbit
{
    /// <summary>Off: the offsets pile up, and the actor drifts along the curve.</summary>
    public bool autoCancelPreviousChanges = true;

    public static EffectRotate addToActor(Actor actor) => actor.addComponent(new EffectRotate());

    /// <summary>
    /// The phases begin at 0, so start() puts the actor distX to the side at once: cosine 1 for x,
    /// sine 0 for y.
    /// </summary>
    public static EffectRotate addToActorAdvanced(Actor actor, float distX, float distY, float speedRotX, float speedRotY) =>
        actor.addComponent(new EffectRotate { xDistance = distX, yDistance = distY, speedRotX = speedRotX, speedRotY = speedRotY });

    protected override void move(float x, float y) => actor?.moveBy(x, y);

    public override void update()
    {
        base.update();
        if (autoCancelPreviousChanges) cancelPreviousChanges();
        applyChanges();
        turn();
    }
}

/// <summary>An orbit that grows from nothing; an inner orbit does the moving.</summary>
public class EffectRotateWithTween : EffectRotate
{
    /// <summary>
    /// Distances of 0 keep its own start() from throwing the actor out by the full width.
    /// </summary>
    public readonly EffectRotate effectRotate = new() { xDistance = 0, yDistance = 0 };
    /// <summary>
    /// Going from 0 to 1 by 0.005 takes about 200 updates; at 0.5 a distance of 100 counts as 50.
    /// </summary>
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
        base.start();
        actor!.addComponent(effectRotate);
        actor.addComponent(tween);
    }

    public override void update()
    {
        base.update();
        // Copied in each update, so change the fields of this component: values set on the inner
        // orbit are overwritten.
        effectRotate.xDistance = xDistance * tween.value;
        effectRotate.yDistance = yDistance * tween.value;
        effectRotate.speedRotX = speedRotX;
        effectRotate.speedRotY = speedRotY;
    }

    /// <summary>
    /// Empty, like its counterpart below, so that the inherited start(), update() and destroy() do
    /// not lay a second orbit over the inner one.
    /// </summary>
    public override void applyChanges() { }
    public override void cancelPreviousChanges() { }

    public void setEnabled(bool b) => enabled = effectRotate.enabled = tween.enabled = b;

    /// <summary>
    /// The inherited destroy() reaches neither of the two, so an owner that drops this component
    /// calls this as well.
    /// </summary>
    public void cleanAddedComponents()
    {
        effectRotate.destroyAndRemoveFromActor();
        tween.destroyAndRemoveFromActor();
    }
}
