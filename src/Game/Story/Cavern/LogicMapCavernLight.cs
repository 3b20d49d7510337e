/*
 * Keeps a halo centred on the main camera and scales it by a tween. The setters either jump to a
 * size or give the tween a new goal, and update() carries the result to the picture.
 */
namespace Qvx.Game;

/// <summary>A halo around the middle of the view; what lies outside stays dark.</summary>
public class LogicMapCavernLight : GameEffect
{
    const float STEP = 0.01f, WIDE = 1.25f;

    readonly TweenNumberComponent tween = new() { value = 1, gotoValue = 1, ease = STEP };

    public LogicMapCavernLight() =>
        renderComponent = RenderComponent.addToActor(this, CameraFlashContainers.instance.fore2FxVisual, ModelFlashAnimationEnum.FX_CAVERN_LIGHT);

    public override void start()
    {
        base.start();
        addComponent(tween);
    }

    public override void update()
    {
        base.update();
        setPos(CameraFlash.mainCamera.px, CameraFlash.mainCamera.py);
        renderComponent!.animView.setScale(tween.value);
    }

    public void setForCavern() => setScale(WIDE);
    public void setForTriangleAnim() => setScale(WIDE);
    public void setForIndustry() => setScale(1);
    /// <summary>
    /// Moves the goal alone, so the halo drifts there from its present size.
    /// </summary>
    public void setScaleWithEase(float n) => tween.gotoValue = n;
    public void show(bool b) => renderComponent!.animView.anim!.visible = b;

    void setScale(float scale)
    {
        // Value and goal are set together; with the old goal left in place, the tween would pull
        // the halo away again.
        tween.value = tween.gotoValue = scale;
        renderComponent!.animView.setScale(scale);
    }
}
