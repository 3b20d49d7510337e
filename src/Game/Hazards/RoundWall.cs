/*
 * Sweeps a circle from the round end of a wall out past the edge of the view. The constructor
 * registers the actor and adds its components, applyParams settles the side, and refresh copies
 * the subclass's facing to the view. Each update asks canAttack first and then strikes for that
 * step, while foretell announces the same stretch as a band.
 */
namespace Qvx.Game;

/// <summary>What hurts reaches from the round end to far outside of the view.</summary>
public abstract class RoundWall : Spawn
{
    const int REACH_X = 2000, REACH_Y = 1000;

    public float scale = 1;
    public ModelSide modelSide = ModelSideEnum.LEFT;
    public readonly LogicSyncRenderWithTimeline logicSync;

    /// <summary>
    /// The abstract animId is read here, before the body of a subclass constructor has run, so an
    /// override must not depend on anything set in that body.
    /// </summary>
    protected RoundWall()
    {
        GameScene.instance.enemyManager.add(this);
        renderComponent = RenderComponent.addToActor(this, CameraFlashContainers.instance.enemyVisual, animId);
        physicComponent = PhysicComponent.addToActor(this);
        LogicDestroyOutsideOfCamBounds.addToActor(this);
        setRandomPos();
        logicSync = LogicSyncRenderWithTimeline.addToActor(this, AttackFrames.ROUND_WALL);
        LogicWaitBehind.addToActor(this);
    }

    /// <summary>The look.</summary>
    public abstract ModelFlashAnimation animId { get; }
    protected abstract float radius { get; }
    /// <summary>In degrees; it hurts on the opposite side.</summary>
    protected abstract float facing { get; }
    public abstract bool canAttack();

    protected FlashAnimationView view => renderComponent!.animView;

    public override void setRandomPos() => placeInView(200, 100, 0, 100);

    public override void applyParams(MetaSpawnParamGroup m)
    {
        base.applyParams(m);
        modelSide = m.getSide();
        // An open side is replaced by a drawn one, so modelSide is definite from here on.
        if (modelSide.hasToPickRandomSide()) modelSide = ModelSideEnum.pickRandomSide(draw(0));
    }

    public override void refresh()
    {
        if (destroyed) return;
        view.setAnim(animId);
        view.rotation = facing;
        base.refresh();
    }

    public override void update()
    {
        base.update();
        // At facing 0 the sweep is (-2000, 0), at facing 90 it is (0, -1000).
        if (!destroyed && canAttack())
            CollisionCircleComponent.attackTargets(
                this, Hero.allCollisionEnemy, px, py, radius, -MyMath.myCos(facing) * REACH_X, -MyMath.mySin(facing) * REACH_Y);
    }

    public override void foretell(Foretold danger, float from, float to) =>
        danger.band(px, py, renderComponent!.animView.rotation + 180, 16, from, Foretold.FOREVER);
}
