/*
 * Ties an animation view to an actor: the static methods make or revive a component, give it an
 * animation and add it to the actor. From then on update and refresh copy the actor's position
 * plus the visual offset to the view before the view does its own work. After destroy the object
 * can be used again, and addToActorAgain brings it back through Init.
 */
namespace Qvx.Game;

/// <summary>Shows an actor by one animation at its position.</summary>
public class RenderComponent(DisplayObjectContainer parentVisual) : ActorComponent
{
    static readonly ActorComponentPool<RenderComponent> m_Pool = new();

    public readonly FlashAnimationView animView = new(parentVisual);
    public float xVisualOffset, yVisualOffset;

    public static int GetPoolSize() => m_Pool.Size;

    public static RenderComponent addToActor(Actor actor, DisplayObjectContainer parentVisual, ModelFlashAnimation modelAnim)
    {
        var render = new RenderComponent(parentVisual);
        render.setAnim(modelAnim);
        return actor.addComponent(render);
    }

    /// <summary>As <see cref="addToActor"/>, with the component that an actor from a pool had in its last life.</summary>
    public static RenderComponent addToActorAgain(Actor actor, DisplayObjectContainer parentVisual, ModelFlashAnimation modelAnim)
    {
        // Only a destroyed component may be revived; with none, or one still in use, a new one is
        // made.
        if (actor.renderComponent is not { destroyed: true } render) return addToActor(actor, parentVisual, modelAnim);
        // The view was destroyed with the component, so it has to be set up again before it takes
        // an animation.
        render.Init(parentVisual);
        render.setAnim(modelAnim);
        return actor.addComponent(render);
    }

    /// <summary>Makes a destroyed component new.</summary>
    protected virtual void Init(DisplayObjectContainer parentVisual)
    {
        enabled = true;
        started = destroyed = false;
        animView.Init(parentVisual);
    }

    public static RenderComponent addToActorAndRemoveOnEnd(Actor actor, DisplayObjectContainer parentVisual, ModelFlashAnimation modelAnim)
    {
        var render = addToActor(actor, parentVisual, modelAnim);
        // The component takes itself off the actor when the animation ends; the actor stays.
        render.animView.addEndCallback(new Callback(render.destroyAndRemoveFromActor));
        return render;
    }

    /// <summary>An animation that is shown already goes on.</summary>
    public virtual void setAnim(ModelFlashAnimation modelAnim)
    {
        animView.setAnim(modelAnim);
        debugInfo = modelAnim.id ?? "";
    }

    public void setAnimFromBeginning(ModelFlashAnimation modelFlash)
    {
        setAnim(modelFlash);
        // Needed because setAnim lets an animation that is already shown run on from its current
        // frame.
        animView.gotoAndPlay(1);
    }

    /// <summary>Plays the first and then the second.</summary>
    public void setAnimToAnim(ModelFlashAnimation modelAnim1, ModelFlashAnimation modelAnim2)
    {
        setAnim(modelAnim1);
        // Goes through the virtual setAnim, so debugInfo and any override follow the switch as
        // well.
        animView.addEndCallback(new Callback<ModelFlashAnimation>(setAnim, modelAnim2));
    }

    public bool isPlayingAnim(ModelFlashAnimation? modelAnim) => animView.modelAnim.isEquals(modelAnim);

    public override void update()
    {
        base.update();
        placeView();
        animView.update();
    }

    public override void refresh()
    {
        base.refresh();
        placeView();
        animView.refresh();
    }

    void placeView()
    {
        animView.x = xVisualOffset + actor!.px;
        animView.y = yVisualOffset + actor.py;
    }

    public override void destroy()
    {
        // A second call ends here, so the view is destroyed and Pool called once per life.
        if (destroyed) return;
        base.destroy();
        // Init does not touch the offsets; without this a revived component would start with those
        // of its last life.
        xVisualOffset = yVisualOffset = 0;
        animView.destroy();
        Pool();
    }

    public virtual void Pool() { }

    /// <summary>
    /// Distance from the left edge of the view in world units, without zoom: an actor at 500 with
    /// offset 10 and a view starting at 200 gives 310.
    /// </summary>
    public float getXRelativeToScreen() => actor!.px + xVisualOffset - CameraFlash.mainCamera.boundsFOV.x;
    public float getYRelativeToScreen() => actor!.py + yVisualOffset - CameraFlash.mainCamera.boundsFOV.y;
}
