/*
 * Flies a drop along its angle until it meets the water, where it leaves a splash and is
 * destroyed. Init places it at the left or top edge of the view and starts it, update compares its
 * height with the surface, and destroy hands it back through m_destroyCallback. destroy also sets
 * m_angle to 0, so a drop used again needs its angle before Init, or it flies level to the right.
 */
namespace Qvx.Game;

/// <summary>Falls across the view and splashes on the water of the map. Whoever makes rain uses its drops again.</summary>
public class FxVolcanoRainDrop : GameEffect
{
    const float SPEED = 30, HIGHER = 100, BELOW_VIEW = 100, SUNK = 50;

    public FxWaterMap? fxWater;
    /// <summary>Degrees: 0 flies to the right, 90 falls straight down.</summary>
    public float m_angle;
    public ModelFlashAnimation m_modelAnim = ModelFlashAnimationEnum.FX_VOLCANO_RAINDROP_ANIM;
    public ModelFlashAnimation modelAnimSplash = ModelFlashAnimationEnum.FX_VOLCANO_RAINDROP_SPLASH_ANIM;
    /// <summary>Gets the drop back, once.</summary>
    public Action<FxVolcanoRainDrop>? m_destroyCallback;
    /// <summary>Left of the minimum it falls through the water.</summary>
    public bool hasMinimum;
    public float min;

    static CameraFlash camera => CameraFlash.mainCamera;

    /// <summary>
    /// Field initialisers run before the base constructor, so an Init called from there sees the
    /// default clip and angle 0. Clip and speed are therefore set again here.
    /// </summary>
    public FxVolcanoRainDrop(FxWaterMap? pFxWater, float angle, ModelFlashAnimation modelAnim)
    {
        (fxWater, m_angle, m_modelAnim) = (pFxWater, angle, modelAnim);
        renderComponent!.setAnim(modelAnim);
        fall();
    }

    public override void Init()
    {
        base.Init();
        renderComponent = RenderComponent.addToActorAgain(this, CameraFlashContainers.instance.backFxVisual, m_modelAnim);
        physicComponent = PhysicComponent.addToActorAgain(this);
        LogicDestroyOutsideOfCamBounds.addToActor(this);
        placeRandomPos();
        fall();
    }

    void fall()
    {
        (physicComponent!.vx, physicComponent.vy) = (SPEED * MyMath.myCos(m_angle), SPEED * MyMath.mySin(m_angle));
        renderComponent!.animView.rotation = m_angle + 90;
        refresh();
    }

    public void placeRandomPos()
    {
        if (MathFlash.random() < 0.5f) placeLeft();
        else placeUp();
    }

    public void placeLeft() => setPos(camera.boundsFOV.left, camera.getRandomYInBounds(MathFlash.random()) - HIGHER);
    public void placeUp() => setPos(camera.getRandomXInBounds(MathFlash.random()), camera.boundsFOV.top);

    public float getHeightToDestroy() => fxWater?.getHeightAt(px) ?? camera.boundsFOV.bottom;

    public override void update()
    {
        base.update();
        if (destroyed) return;
        if (hasMinimum && px < min)
        {
            if (py > camera.boundsFOV.bottom + BELOW_VIEW) destroy();
            return;
        }
        // With the surface at 500, a drop splashes from just below it down to 550. That band is
        // deeper than the speed of 30.
        var surface = getHeightToDestroy();
        // far below, it has come from the side and never met the surface
        if (py <= surface || py > surface + SUNK) return;
        if (camera.IsPosInFieldOfView(px, py, 0, 0))
            GameEffectPlayOnce.createStaticFx(CameraFlashContainers.instance.foreFxVisual, modelAnimSplash, px, surface);
        destroy();
    }

    public override void destroy()
    {
        if (destroyed) return;
        base.destroy();
        // Copied and cleared before the call, so the receiver can start the drop again with a new
        // callback and not lose it.
        var giveBack = m_destroyCallback;
        (fxWater, m_angle, m_destroyCallback) = (null, 0, null);
        giveBack?.Invoke(this);
    }

    public override void OnPool()
    {
        base.OnPool();
        MainGame.instance.gameSceneManager.gameScene?.fxManager.remove(this);
    }
}
