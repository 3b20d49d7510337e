/*
 * Changes the scale of a display object over time: a pop that eases back, a steady shrink and an
 * endless pulse. The pop comes from a pool: a factory takes or makes one and resets it, start
 * applies the first scale, update eases it, and destroy puts it back in the pool. The other two
 * are plain components that write a new scale on each update.
 */
namespace Qvx.Game;

/// <summary>The pop: a scale set at once that eases back to 1, or to another target.</summary>
public class EffectScaleBackTo1 : ActorComponent
{
    const float CLOSE_ENOUGH = 0.01f;

    static readonly ActorComponentPool<EffectScaleBackTo1> m_pool = new();

    /// <summary>
    /// While this is null, start and update leave the scales alone and the pop does not end by
    /// itself.
    /// </summary>
    public DisplayObject? displayObj;
    public float scaleX, scaleY;
    public float ease, threshold, scaleGotoX, scaleGotoY;
    public bool destroyActorOnEnd;

    EffectScaleBackTo1() => Init();

    public static int PoolSize() => m_pool.Size;

    public static EffectScaleBackTo1 addToActor(Actor actor, float scaleX, float scaleY) =>
        addToActorWithSpecificMc(actor, actor.renderComponent?.animView.anim, scaleX, scaleY);

    public static EffectScaleBackTo1 addToActorWithSpecificMc(Actor actor, DisplayObject? displayObject, float scaleX, float scaleY)
    {
        var pop = m_pool.Unpool() ?? new EffectScaleBackTo1();
        // A pooled pop still carries the settings of its last use, so it is reset before the new
        // values go in. Changes to ease or target belong after the factory call, or this would
        // undo them.
        pop.Init();
        (pop.displayObj, pop.scaleX, pop.scaleY) = (displayObject, scaleX, scaleY);
        return actor.addComponent(pop);
    }

    public void Init()
    {
        displayObj = null;
        scaleX = scaleY = 0;
        ease = 0.3f;
        threshold = 0.1f;
        scaleGotoX = scaleGotoY = 1;
        destroyActorOnEnd = false;
    }

    public override void start()
    {
        base.start();
        if (displayObj == null) return;
        displayObj.scaleX = scaleX;
        displayObj.scaleY = scaleY;
    }

    public override void update()
    {
        base.update();
        if (displayObj == null) return;
        // With an ease of 0.3, 0.7 of the gap is left each time: from 1.5 to 1 it falls below 0.01
        // after eleven updates.
        displayObj.scaleX += (scaleGotoX - displayObj.scaleX) * ease;
        displayObj.scaleY += (scaleGotoY - displayObj.scaleY) * ease;
        if (MathF.Abs(displayObj.scaleX - scaleGotoX) > CLOSE_ENOUGH || MathF.Abs(displayObj.scaleY - scaleGotoY) > threshold) return;
        if (destroyActorOnEnd) actor!.destroy();
        else destroyAndRemoveFromActor();
    }

    public override void destroy()
    {
        // A second call must not put the same object in the pool twice, or two actors could share
        // one pop.
        if (destroyed) return;
        base.destroy();
        if (displayObj != null)
        {
            // Ending early or late, the object is left at exactly the target scale.
            displayObj.scaleX = scaleGotoX;
            displayObj.scaleY = scaleGotoY;
        }
        displayObj = null;
        m_pool.Pool(this);
    }
}

/// <summary>Shrinks the actor's view and ends the actor with it.</summary>
public class EffectScaleGotoLinear : ActorComponent
{
    public float scale = 1;
    public float scaleMod = -0.01f;

    public override void update()
    {
        base.update();
        // From 1 at -0.01 the view is gone, and the actor with it, after about 100 updates. A
        // positive scaleMod grows the view without end.
        scale += scaleMod;
        actor!.renderComponent!.animView.setScale(scale);
        if (scale <= 0) actor.destroy();
    }
}

/// <summary>A slow pulse without end.</summary>
public class EffectBreathingInScale(MovieClip? pVisual) : ActorComponent
{
    public float rot;
    public float scaleStart = 1;
    public float scaleDiff = 0.1f;
    public float rotSpeed = 1;
    public MovieClip? visual = pVisual;
    /// <summary>Its current clip breathes, whatever it shows.</summary>
    public Actor? actorToMove;

    public void checkForActor()
    {
        // Read again on each update because the actor can change its clip; without a render
        // component the visual becomes null and the pulse pauses.
        if (actorToMove != null) visual = actorToMove.renderComponent?.animView.anim;
    }

    public override void update()
    {
        base.update();
        checkForActor();
        rot += rotSpeed;
        // Adding 1 to the sine keeps it from going below scaleStart: the defaults swing between 1
        // and 1.2.
        if (visual != null) visual.scaleX = visual.scaleY = scaleStart + (MyMath.mySin(rot) + 1) * scaleDiff;
    }
}
