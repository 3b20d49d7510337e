/*
 * Runs a growing blade across the view and strikes where the blade is drawn, not where its actor
 * stands. setVelocityBasedOnSide stores the side, sets the velocity and refreshes, and refresh
 * turns the art and pushes it ahead by an offset. Each update places the view first, reads
 * position and scale back from it for the strike, and only then lets it grow.
 */
namespace Qvx.Game;

/// <summary>A blade that runs across the view and grows on its way.</summary>
public class Shockwave : Spawn
{
    const int AHEAD = 100;
    /// <summary>At scale 1.</summary>
    const float RADIUS = 15, HALF_HEIGHT = 25;

    public float scaleSpeed = 0.2f;
    public float speed = 40;
    public readonly LogicSetOnSides logicSides;

    public Shockwave()
    {
        GameScene.instance.enemyManager.add(this);
        renderComponent = RenderComponent.addToActor(this, CameraFlashContainers.instance.backFxVisual, ModelFlashAnimationEnum.ENEMY_SHOCKWAVE_ANIM);
        setRandomPos();
        physicComponent = PhysicComponent.addToActor(this);
        LogicDestroyOutsideOfCamBounds.addToActor(this);
        logicSides = LogicSetOnSides.addToActor(this);
        // Needs the physics and side components, so it follows them. Until another side is set,
        // the blade runs to the right.
        setVelocityBasedOnSide(ModelSideEnum.RIGHT);
    }

    public static Spawn create() => new Shockwave();

    public override void setRandomPos() => py = CameraFlash.mainCamera.getRandomYInBoundsAwayFromBorder(draw(0), 100);

    public void setVelocityBasedOnSide(ModelSide side)
    {
        // The side is stored before the refresh, which reads it through way.
        logicSides.setFromModel(side);
        side.setVelocity(physicComponent!, (int)speed);
        refresh();
    }

    float way => logicSides.modelSide.getAngle();

    /// <summary>The blade is shown where it hurts, ahead of its actor.</summary>
    public override void refresh()
    {
        if (destroyed) return;
        renderComponent!.animView.rotation = way;
        renderComponent.xVisualOffset = MyMath.myCos(way) * AHEAD;
        renderComponent.yVisualOffset = MyMath.mySin(way) * AHEAD;
        base.refresh();
    }

    public override void update()
    {
        base.update();
        if (destroyed) return;
        // it is too fast to be shown a step late
        renderComponent!.refresh();
        var view = renderComponent.animView;
        var scale = view.scaleX;
        // Half the blade, at right angles to its way. At angle 0 and scale 1 it is (0, 25), so the
        // circle sweeps 50 from one tip to the other.
        float acrossX = -MyMath.mySin(way) * HALF_HEIGHT * scale, acrossY = MyMath.myCos(way) * HALF_HEIGHT * scale;
        CollisionCircleComponent.attackTargets(
            this, Hero.allCollisionEnemy, view.x + acrossX, view.y + acrossY, RADIUS * scale, -2 * acrossX, -2 * acrossY);
        view.setScale(scale + scaleSpeed);
    }

    /// <summary>
    /// The 40 is the half height of 25 plus the radius of 15, grown by the scale of the moment.
    /// </summary>
    public override void foretell(Foretold danger, float from, float to) => danger.flying(this, 40 * renderComponent!.animView.scaleX);
}
