namespace Qvx.Game;

/// <summary>A spawn that hurts by a circle around it and can be hit by the heroes' shots. Far outside the view it ends.</summary>
public class Enemy : Spawn
{
    /// <summary>What the heroes' shots attack.</summary>
    public static readonly VectorFlash<CollisionCircleComponent> allCollision = new();

    public CollisionCircleComponent? circleColComponent;
    public LogicDestroyOutsideOfCamBounds? logicDestroyOutSideOfCamBounds;

    public override void Init()
    {
        base.Init();
        GameScene.instance.enemyManager.add(this);
        renderComponent = createRender();
        if (hurtsByCircle) addCircle();
        logicDestroyOutSideOfCamBounds = LogicDestroyOutsideOfCamBounds.addToActor(this);
    }

    /// <summary>Off for enemies that hurt by their art; shots do not hit them either.</summary>
    protected virtual bool hurtsByCircle => true;

    protected virtual RenderComponent createRender() =>
        RenderComponent.addToActor(this, CameraFlashContainers.instance.ammoVisual, ModelFlashAnimationEnum.NULL);

    void addCircle()
    {
        circleColComponent = CollisionCircleComponent.addToActor(this);
        circleColComponent.callbackOnCollision = new Callback(onCollision);
        circleColComponent.setTargets(Hero.allCollisionEnemy);
        allCollision.push(circleColComponent);
    }

    /// <summary>Its circle hit a hero, or a shot hit its circle: hasCollidedWith of the circle tells which.</summary>
    public virtual void onCollision() { }

    /// <summary>A short burst that drifts with the enemy.</summary>
    protected GameEffectPlayOnce createBurst()
    {
        var burst = GameEffectPlayOnce.createStaticFx(CameraFlashContainers.instance.enemyVisual, ModelFlashAnimationEnum.ENEMY_APPEAR_ANIM, px, py);
        EffectShakeConstant.addToActorConstant(burst, 2, 2);
        burst.physicComponent = PhysicComponent.addToActor(burst);
        burst.physicComponent.vx = physicComponent!.vx;
        burst.physicComponent.vy = physicComponent.vy;
        return burst;
    }

    public override void destroy()
    {
        if (destroyed) return;
        if (circleColComponent != null) allCollision.remove(circleColComponent);
        base.destroy();
        circleColComponent = null;
        logicDestroyOutSideOfCamBounds = null;
    }

    // those that have a pool are set up anew whenever they leave it
    public override void OnPool()
    {
        base.OnPool();
        GameScene.letGo(this);
    }

    public override void OnUnPool()
    {
        base.OnUnPool();
        Init();
    }
}
