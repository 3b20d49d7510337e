namespace Qvx.Game;

/// <summary>Rain over the water of a map, at an angle that swings with the wind. It never makes more drops than are in the air at once.</summary>
public class LogicMapVolcan_Entry_Rain(FxWaterMap pFxWater) : ActorComponent
{
    const int EVERY = 2;
    const float USUAL = 45, SWING = 15;

    readonly ActorPool<FxVolcanoRainDrop> m_rainDropPool = new();
    readonly SimpleTimer simpleTimer = new() { waitMax = EVERY };
    Action<FxVolcanoRainDrop>? giveBack;
    public readonly FxWaterMap fxWater = pFxWater;
    public float angle = USUAL, rot;
    /// <summary>Left of the minimum nothing lands.</summary>
    public bool hasMinimum;
    public float min;
    public ModelFlashAnimation modelAnim = ModelFlashAnimationEnum.FX_VOLCANO_RAINDROP_ANIM;
    public ModelFlashAnimation modelAnimSplash = ModelFlashAnimationEnum.FX_VOLCANO_RAINDROP_SPLASH_ANIM;

    public override void update()
    {
        base.update();
        simpleTimer.update();
        if (!simpleTimer.isCompleted()) return;
        simpleTimer.reset();
        createRainDrop();
        rot++;
        angle = USUAL + SWING * MyMath.mySin(rot);
    }

    public void createRainDrop()
    {
        var drop = m_rainDropPool.Unpool();
        if (drop == null) drop = new FxVolcanoRainDrop(fxWater, angle, modelAnim);
        else
        {
            (drop.fxWater, drop.m_angle, drop.m_modelAnim) = (fxWater, angle, modelAnim);
            drop.Init();
        }
        drop.m_destroyCallback = giveBack ??= PoolRaindrop;
        (drop.hasMinimum, drop.min, drop.modelAnimSplash) = (hasMinimum, min, modelAnimSplash);
        drop.placeRandomPos();
        drop.refresh();
    }

    /// <summary>Those that land after the rain are let go.</summary>
    public void PoolRaindrop(FxVolcanoRainDrop fxRainDrop)
    {
        if (!destroyed) m_rainDropPool.Pool(fxRainDrop);
    }

    public override void destroy()
    {
        if (destroyed) return;
        base.destroy();
        m_rainDropPool.Dispose();
    }
}
