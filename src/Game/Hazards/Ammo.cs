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
