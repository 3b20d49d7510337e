/*
 * Draws an actor's animation twice: the inherited view in its own container, and a
 * half-transparent copy in the back effects container. setAnim gives both views the same
 * animation, and update then copies position, scale, rotation and frame from the main view to the
 * shadow. The base call comes first in each of these methods, so the shadow follows what the main
 * view has just become.
 */
namespace Qvx.Game;

/// <summary>Shows its animation a second time, as a shadow on the ground.</summary>
public class ShadowRenderComponent(DisplayObjectContainer parentVisual) : RenderComponent(parentVisual)
{
    public readonly FlashAnimationView animShadowView = new(CameraFlashContainers.instance.backFxVisual);
    public readonly Point shadowOffset = new(4, 4);
    /// <summary>
    /// When false, update leaves the shadow's scale and rotation alone, so they can be set from
    /// outside; refresh copies them regardless.
    /// </summary>
    public bool autoUpdateScaleAndRotation = true;

    public static ShadowRenderComponent addToActorShadow(Actor actor, DisplayObjectContainer parentVisual, ModelFlashAnimation modelAnim)
    {
        var render = new ShadowRenderComponent(parentVisual);
        render.setAnim(modelAnim);
        return actor.addComponent(render);
    }

    /// <summary>With the component that an actor from a pool had in its last life.</summary>
    public static ShadowRenderComponent addToActorShadowAgain(Actor actor, DisplayObjectContainer parentVisual, ModelFlashAnimation modelAnim) =>
        actor.renderComponent is ShadowRenderComponent { destroyed: true }
            ? (ShadowRenderComponent)addToActorAgain(actor, parentVisual, modelAnim)
            : addToActorShadow(actor, parentVisual, modelAnim);

    protected override void Init(DisplayObjectContainer parentVisual)
    {
        base.Init(parentVisual);
        // The shadow ignores parentVisual and goes to the back effects container, whatever layer
        // the actor itself is drawn in.
        animShadowView.Init(CameraFlashContainers.instance.backFxVisual);
    }

    public override void setAnim(ModelFlashAnimation modelAnim)
    {
        base.setAnim(modelAnim);
        setShadowFromAnim(modelAnim);
    }

    public void setShadowFromAnim(ModelFlashAnimation modelAnim)
    {
        animShadowView.setAnim(modelAnim);
        // Colour and alpha are set on the clip and not on the view, so this has to follow setAnim,
        // and without a clip there is nothing to tint.
        if (animShadowView.anim is not { } clip) return;
        Utils.setColorOknar(clip, 0, 0, 0, 1);
        clip.alpha = 0.5f;
        clip.SetVisualColEnabledRecur(false);
    }

    public void setShadowVisible(bool b)
    {
        if (animShadowView.anim is { } clip) clip.visible = b;
    }

    public override void start()
    {
        base.start();
        (animShadowView.x, animShadowView.y) = (actor!.px, actor.py);
        animShadowView.update();
    }

    public override void update()
    {
        base.update();
        // With the main view at (100, 50) and the offset of (4, 4), the shadow lies at (104, 54).
        animShadowView.x = animView.x + shadowOffset.x;
        animShadowView.y = animView.y + shadowOffset.y;
        if (autoUpdateScaleAndRotation) updateScaleAndRotation();
        // The shadow does not run by itself but is put on the main view's current frame, which
        // keeps both in step; a single frame needs no such care.
        if (animShadowView.getNbFrames() > 1) animShadowView.gotoAndStop(animView.getCurrentFrame());
        animShadowView.update();
    }

    public void updateScaleAndRotation()
    {
        animShadowView.scaleX = animView.scaleX;
        animShadowView.scaleY = animView.scaleY;
        animShadowView.rotation = animView.rotation;
    }

    public override void refresh()
    {
        base.refresh();
        animShadowView.x = actor!.px + xVisualOffset;
        animShadowView.y = actor.py + yVisualOffset;
        updateScaleAndRotation();
        animShadowView.refresh();
    }

    public override void destroy()
    {
        if (destroyed) return;
        base.destroy();
        animShadowView.destroy();
    }
}
