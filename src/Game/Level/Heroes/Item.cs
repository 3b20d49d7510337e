/*
 * Registers a pickup with the scene's item manager and gives it a collision circle aimed at the
 * heroes' circles. A hit runs the overridable onCollision, which by default destroys the item.
 */
namespace Qvx.Game;

/// <summary>Something that heroes collect by touching it.</summary>
public class Item : Actor
{
    public static readonly VectorFlash<CollisionCircleComponent> allCollision = new();

    public CollisionCircleComponent? circleColComponent;

    public Item()
    {
        GameScene.instance.itemManager.add(this);
        renderComponent = RenderComponent.addToActor(this, CameraFlashContainers.instance.ammoVisual, ModelFlashAnimationEnum.NULL);
        circleColComponent = CollisionCircleComponent.addToActor(this);
        circleColComponent.callbackOnCollision = new Callback(() => onCollision());
        allCollision.push(circleColComponent);
        circleColComponent.setTargets(Hero.allCollisionItem);
    }

    /// <summary>A hero touched it.</summary>
    public virtual void onCollision() => destroy();

    public void removeCollisionEnemy()
    {
        if (circleColComponent == null) return;
        circleColComponent.enabled = false;
        allCollision.remove(circleColComponent);
    }

    public override void destroy()
    {
        if (destroyed) return;
        // Has to come before the field is cleared below: once circleColComponent is null,
        // removeCollisionEnemy returns at once and the circle would stay in the shared list.
        removeCollisionEnemy();
        base.destroy();
        circleColComponent = null;
    }
}
