/*
 * Checks that collisions follow the art on screen. LogicAutoCollision does its work when the Flash
 * manager updates, which draw triggers, while LogicDoCollisionWithRenderChild also needs an update
 * of its own actor. A test therefore sets up the art and the heroes first, then draws, then asks
 * the heroes what hit them.
 */
namespace Qvx.Tests.Hazards;

public class ArtCollisionTests : HazardStage
{
    static void draw() => KarvoskFlashManager.instance!.update();

    /// <summary>
    /// Puts one shape into the layer of the enemies. The symbol serves both as class name and as
    /// choice of the collision: square gives a rectangle, anything else a circle.
    /// </summary>
    static Actor showing(string symbol, float x, float y, float scale)
    {
        var actor = new Actor();
        actor.setPos(x, y);
        var render = actor.renderComponent = RenderComponent.addToActor(actor, CameraFlashContainers.instance.enemyVisual, ModelFlashAnimationEnum.EMPTY);
        render.animView.anim!.addChild(new ShapeObject { className = symbol, colType = symbol == "square" ? CollisionKind.Rectangle : CollisionKind.Circle });
        render.animView.setScale(scale);
        render.refresh();
        return actor;
    }

    [Theory]
    [InlineData(0, 0, 1)]
    [InlineData(200, -50, 1)]
    [InlineData(100, 0, 2)]
    [InlineData(0, 90, 0.5f)]
    public void Art_hurts_where_it_is_drawn(float cameraX, float shake, float zoom)
    {
        new Actor().addComponent(new LogicAutoCollision());
        var camera = CameraFlash.mainCamera;
        camera.setPos(cameraX, 30);
        camera.actorForTransform.setPos(shake, 0);
        camera.actorForTransform.refresh();
        camera.zoom(zoom);
        showing("circle", 100, 40, 2);
        showing("square", -100, 40, 2);
        // The same places must count under each camera, shake and zoom. The third hero stands near
        // a corner of the square, 40 off on both axes; the fourth is 59 straight below its middle.
        TestHero inCircle = hero(149, 40), besideCircle = hero(159, 40), inSquare = hero(-140, 80), besideSquare = hero(-100, 99);
        draw();
        Assert.Equal((true, false, true, false), (inCircle.isHit(), besideCircle.isHit(), inSquare.isHit(), besideSquare.isHit()));
    }

    [Fact]
    public void A_level_that_ends_late_leaves_the_next_one_its_collisions()
    {
        Actor last = new(), next = new();
        last.addComponent(new LogicAutoCollision());
        next.addComponent(new LogicAutoCollision());
        showing("circle", 0, 0, 1);
        var hit = hero(0, 0);
        last.destroy();
        draw();
        // Both components are added before the first is destroyed, so one hit means that the
        // remaining one works and that the two did not count double.
        Assert.Equal(1, hit.hits);
        next.destroy();
        draw();
        Assert.Equal(1, hit.hits);
    }

    [Theory]
    [InlineData(1, 1, true, true)]
    [InlineData(-1, 1, true, true)]
    [InlineData(1, 0.99f, true, false)]
    [InlineData(1, 1, false, false)]
    [InlineData(10.01f, 1, true, false)]
    public void Parts_of_a_clip_that_are_shown_in_full_hurt(float scale, float alpha, bool visible, bool isHit)
    {
        var boss = new Actor();
        boss.renderComponent = RenderComponent.addToActor(boss, CameraFlashContainers.instance.enemyVisual, ModelFlashAnimationEnum.EMPTY);
        // A mirrored part still hurts, but an alpha of 0.99 or a scale of 10.01 is enough to rule
        // it out.
        boss.renderComponent.animView.anim!.addChild(new Part { x = 50, scaleX = scale, alpha = alpha, visible = visible });
        LogicDoCollisionWithRenderChild.addToActor(boss);
        TestHero near = hero(90, 0), far = hero(950, 0);
        draw();
        boss.update();
        Assert.Equal((isHit, false), (near.isHit(), far.isHit()));
    }

    sealed class Part : MovieClip
    {
        /// <summary>
        /// Gives the clip a size without any art. It stays 100 whatever scaleX says.
        /// </summary>
        public override float width => 100;
    }
}
