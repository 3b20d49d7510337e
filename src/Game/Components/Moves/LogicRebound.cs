/*
 * Keeps something moving inside a rectangle by turning a velocity round at the edges. The first
 * component moves a point of its own with a fixed step and leaves the actor alone. The second only
 * watches the actor's position and flips the velocity of its physic component, which does the
 * moving.
 */
namespace Qvx.Game;

/// <summary>A point that wanders between the edges of the view; its owner reads it.</summary>
public class LogicMoveLeftRight : ActorComponent
{
    const float WIDTH = 1180, HEIGHT = 520;

    public readonly Point gotoPos = new();
    public readonly Point v = new(15, 10);
    public Rectangle bounds = new();

    public override void start()
    {
        base.start();
        backAtCenter();
        // Built around gotoPos, so the point has to be at the center first.
        bounds = new Rectangle(gotoPos.x - WIDTH / 2, gotoPos.y - HEIGHT / 2, WIDTH, HEIGHT);
    }

    public void backAtCenter() => gotoPos.copyFrom(CameraFlash.mainCamera.startingPos);

    public override void update()
    {
        base.update();
        gotoPos.x += v.x;
        gotoPos.y += v.y;
        // Only the edge ahead is tested, so a point past it turns once and is not turned again on
        // its way back. With steps of 15 and an edge 590 away it turns after 40 steps, at 600.
        if (v.x > 0 ? gotoPos.x >= bounds.right : gotoPos.x <= bounds.left) v.x = -v.x;
        if (v.y > 0 ? gotoPos.y >= bounds.bottom : gotoPos.y <= bounds.top) v.y = -v.y;
    }
}

/// <summary>Turns the velocity round at the edges of the view.</summary>
public class LogicReboundOnWalls : ActorComponent
{
    /// <summary>
    /// Copied when the component is created, so the main camera must exist by then and its later
    /// changes have no effect here.
    /// </summary>
    public readonly Rectangle bounds = CameraFlash.mainCamera.boundsFOV.clone();
    public Callback? callbackOnBounce;
    public ModelSide lastSideBouncedOff = ModelSideEnum.NULL;

    public override void update()
    {
        base.update();
        if (actor!.physicComponent is not { } physic) return;
        // An actor still outside after a bounce already moves inward, and testing by direction
        // keeps it from being flipped again.
        if (physic.vx > 0)
        {
            if (actor.px > bounds.right) bounceOffSide(ModelSideEnum.RIGHT);
        }
        else if (actor.px < bounds.left) bounceOffSide(ModelSideEnum.LEFT);
        if (physic.vy > 0)
        {
            if (actor.py > bounds.bottom) bounceOffSide(ModelSideEnum.DOWN);
        }
        else if (actor.py < bounds.top) bounceOffSide(ModelSideEnum.UP);
    }

    public void bounceOffSide(ModelSide m)
    {
        // Set before the callback, which can then read it. In a corner the callback runs twice,
        // for the horizontal side first.
        lastSideBouncedOff = m;
        var physic = actor!.physicComponent!;
        if (m.isEquals(ModelSideEnum.LEFT) || m.isEquals(ModelSideEnum.RIGHT)) physic.vx = -physic.vx;
        else physic.vy = -physic.vy;
        callbackOnBounce?.call();
    }
}
