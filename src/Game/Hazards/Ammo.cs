namespace Qvx.Game;

/// <summary>The base of all projectiles. A hit does not use it up; it ends outside the view.</summary>
public class Ammo : VisualColActor
{
    /// <summary>The circles of those projectiles that can be hit themselves.</summary>
    public static readonly VectorFlash<CollisionCircleComponent> enemyAmmo = new();

    public CollisionCircleComponent? circleColComponent;

    public Ammo()
    {
        GameScene.instance.enemyManager.add(this);
        renderComponent = RenderComponent.addToActor(this, CameraFlashContainers.instance.ammoVisual, ModelFlashAnimationEnum.NULL);
        if (hurtsByCircle) circleColComponent = CollisionCircleComponent.addToActor(this);
        LogicDestroyOutsideOfCamBounds.addToActor(this);
    }

    /// <summary>Off for projectiles that hurt by the collision shapes of their art.</summary>
    protected virtual bool hurtsByCircle => true;

    public override void destroy()
    {
        if (destroyed) return;
        if (circleColComponent != null) enemyAmmo.remove(circleColComponent);
        base.destroy();
        circleColComponent = null;
    }
}

/// <summary>A projectile that spins and sways on its way.</summary>
public abstract class SpinningAmmo : Ammo
{
    const int RADIUS = 15;

    protected SpinningAmmo(ModelFlashAnimation look, float scale = 1)
    {
        renderComponent!.setAnim(look);
        renderComponent.animView.setScale(scale);
        physicComponent = PhysicComponent.addToActor(this);
        LogicRotate.addToActor(this).rotateSpeed = 1;
        EffectRotate.addToActorAdvanced(this, 3, 3, 10, 10);
        if (circleColComponent == null) return;
        circleColComponent.circleCol.radius = RADIUS;
        enemyAmmo.push(circleColComponent);
    }

    public override void start()
    {
        base.start();
        circleColComponent?.setTargets(Hero.allCollisionEnemy);
    }
}

/// <summary>The common red bullet.</summary>
public class RedAmmo() : SpinningAmmo(ModelFlashAnimationEnum.ENEMY_REDAMMO_ANIM)
{
    protected override bool hurtsByCircle => false;
}

/// <summary>What squares shoot.</summary>
public class SquareCornerAmmo() : SpinningAmmo(ModelFlashAnimationEnum.ENEMY_SQUARE_ANIM, 1.5f);

/// <summary>The same for squares of the second look.</summary>
public class SquareWave2Ammo() : SpinningAmmo(ModelFlashAnimationEnum.ENEMY_ROUND_SPIKES_3_ANIM);
