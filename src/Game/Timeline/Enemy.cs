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
        renderComponent = RenderComponent.addToActor(this, CameraFlashContainers.instance.ammoVisual, ModelFlashAnimationEnum.NULL);
        circleColComponent = CollisionCircleComponent.addToActor(this);
        circleColComponent.callbackOnCollision = new Callback(onCollision);
        circleColComponent.setTargets(Hero.allCollisionEnemy);
        allCollision.push(circleColComponent);
        logicDestroyOutSideOfCamBounds = LogicDestroyOutsideOfCamBounds.addToActor(this);
    }

    /// <summary>Its circle hit a hero, or a shot hit its circle: hasCollidedWith of the circle tells which.</summary>
    public virtual void onCollision() { }

    /// <summary>For enemies that hurt by other means. The circle goes back to its pool, so it must leave the list, too.</summary>
    protected void removeCircle()
    {
        if (circleColComponent == null) return;
        allCollision.remove(circleColComponent);
        removeComponent(circleColComponent);
        circleColComponent = null;
    }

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
}
