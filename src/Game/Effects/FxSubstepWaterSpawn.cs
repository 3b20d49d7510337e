/*
 * Brings a water surface up from below the view, with two spawns sharing RisingWater for the
 * climb. In both, initWithMetaspawn builds it once the base has placed the spawn, start makes the
 * surface, and update lifts it with the warning. The first kind destroys its predecessor and
 * stays; the second lets its surface fall when the outro ends and destroys itself far below the
 * view. The surface is separate from the spawn, so each destroys its own.
 */
namespace Qvx.Game;

/// <summary>Brings water into a song: it rises during its warning and stays, until newer water takes its place.</summary>
public class FxSubstepWaterSpawn : Spawn
{
    public RisingWater? water;

    public FxSubstepWater? fxWater => water?.surface;

    public FxSubstepWaterSpawn()
    {
        doNotDestroyFlag = true;
        var effects = GameScene.instance.fxManager;
        // The older water must go before this one is added, or getFirst might find this one.
        effects.getFirst<FxSubstepWaterSpawn>()?.destroy();
        effects.add(this);
        renderComponent = RenderComponent.addToActor(this, CameraFlashContainers.instance.enemyVisual, ModelFlashAnimationEnum.EMPTY);
    }

    public static Spawn create() => new FxSubstepWaterSpawn();
    public static FxSubstepWaterSpawn? getWater() => GameScene.instance.fxManager.getFirst<FxSubstepWaterSpawn>();

    public override void setRandomPos() => py = RisingWater.USUAL_HEIGHT;

    public override void initWithMetaspawn(MetaSpawn m)
    {
        base.initWithMetaspawn(m);
        water = new RisingWater(this);
    }

    public override void start()
    {
        base.start();
        // Built only if initWithMetaspawn did not run. A second one would take the lowered py for
        // the height to reach.
        water ??= new RisingWater(this);
        water.appear().respectGameSpeed = false;
    }

    public override void update()
    {
        base.update();
        if (!destroyed) water!.rise();
    }

    public override void destroy()
    {
        if (destroyed) return;
        base.destroy();
        fxWater?.destroy();
    }
}

/// <summary>The same water, which runs off when its time is over.</summary>
public class FxQOLWaterSpawn : Spawn
{
    const float GONE = 1000;

    public RisingWater? water;

    public FxQOLWaterSpawn()
    {
        GameScene.instance.enemyManager.add(this);
        renderComponent = RenderComponent.addToActor(this, CameraFlashContainers.instance.enemyVisual, ModelFlashAnimationEnum.EMPTY);
        physicComponent = PhysicComponent.addToActor(this);
        physicComponent.gravY = 1;
        // Off until the outro ends, so that gravity does not pull during the climb; update also
        // uses this switch to tell rising from falling.
        physicComponent.enabled = false;
        refresh();
    }

    public static Spawn create() => new FxQOLWaterSpawn();

    public override void setRandomPos() => py = RisingWater.USUAL_HEIGHT;

    public override void initWithMetaspawn(MetaSpawn m)
    {
        base.initWithMetaspawn(m);
        water = new RisingWater(this);
    }

    public override void applyParams(MetaSpawnParamGroup m)
    {
        base.applyParams(m);
        physicComponent!.gravY = m.getNumber(ModelParamEnum.SPEED);
    }

    public override void start()
    {
        base.start();
        water ??= new RisingWater(this);
        water.appear();
    }

    public override void onOutroTimeComplete() => physicComponent!.enabled = true;

    public override void update()
    {
        base.update();
        if (destroyed) return;
        if (!physicComponent!.enabled) water!.rise();
        else if ((water!.surface!.py += physicComponent.vy) > CameraFlash.mainCamera.boundsFOV.bottom + GONE) destroy();
    }

    public override void destroy()
    {
        if (destroyed) return;
        base.destroy();
        water?.surface?.destroy();
    }
}

/// <summary>From below the view to where its song wants it.</summary>
public sealed class RisingWater
{
    const float BELOW = 100, USUAL = 200;

    readonly Spawn owner;
    /// <summary>
    /// With the view's bottom at 500, startY is 600, and the usual gotoY is 300. The surface stands
    /// at 600 when the warning begins, at 450 halfway and at 300 when it ends, as long as the owner
    /// is not moved.
    /// </summary>
    public readonly float gotoY, startY;
    public FxSubstepWater? surface { get; private set; }

    static Rectangle view => CameraFlash.mainCamera.boundsFOV;
    public static float USUAL_HEIGHT => view.bottom - USUAL;

    public RisingWater(Spawn owner)
    {
        this.owner = owner;
        (gotoY, startY) = (owner.py, view.bottom + BELOW);
        // The owner's py is read as the goal just above and then lowered, so this has to run after
        // the owner is placed, and once for each owner.
        owner.py = startY;
    }

    public FxSubstepWater appear()
    {
        surface = new FxSubstepWater(null, true, 100, 50)
        {
            py = view.bottom, waterSliceId = ModelFlashAnimationEnum.FX_SUBSTEP_WATER_PINK_ANIM, revolutionHeight = 20,
        };
        surface.waveRotate.speedRotY = 0.5f;
        return surface;
    }

    /// <summary>Whoever moves its owner lifts or lowers it.</summary>
    public void rise() => surface!.py = owner.py + (1 - owner.timeline.getTimeLeftWarningPrct()) * (gotoY - startY);
}
