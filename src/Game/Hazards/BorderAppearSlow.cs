namespace Qvx.Game;

/// <summary>
/// A border that creeps in from an edge of the view while it warns, stays, and breathes in and out. How far it has come is told by the place
/// of a clip in its art.
/// </summary>
public class BorderAppearSlow : Spawn
{
    const int BREATH = 15;
    /// <summary>Of the slab that hurts, in the units of its test.</summary>
    const float DEPTH = 10, LENGTH = 25;
    const float HALF_DEPTH = 250;

    public ModelSide side = ModelSideEnum.DOWN;
    public readonly EffectRotate logicRotate;
    public readonly MovieClip? borderCol;

    public BorderAppearSlow()
    {
        GameScene.instance.enemyManager.add(this);
        LogicSyncRenderWithTimeline.addToActor(this, AttackFrames.BORDER);
        renderComponent = RenderComponent.addToActor(this, CameraFlashContainers.instance.enemyVisual, ModelFlashAnimationEnum.FX_BORDER_APPEAR_ANIM);
        borderCol = renderComponent.animView.anim?.getChildByName("col") as MovieClip;
        logicRotate = EffectRotate.addToActorAdvanced(this, 0, 0, 1, 1);
        refresh();
    }

    public static Spawn create() => new BorderAppearSlow();

    public override void setRandomPos() { }

    public override void applyParams(MetaSpawnParamGroup m)
    {
        base.applyParams(m);
        side = m.getSide();
        if (side.hasToPickRandomSide()) side = ModelSideEnum.pickRandomSide(draw(0));
        side.setToCenterOfEdge(this);
        refresh();
    }

    public override void refresh()
    {
        if (destroyed) return;
        base.refresh();
        side.setToCamEdge(this);
        logicRotate.xDistance = MyMath.myCos(side.getAngle()) * BREATH;
        logicRotate.yDistance = MyMath.mySin(side.getAngle()) * BREATH;
        logicRotate.applyChanges();
        renderComponent!.animView.rotation = side.getOpposite().getAngle();
        renderComponent.refresh();
    }

    public override void update()
    {
        base.update();
        if (destroyed) return;
        refresh();
        if (borderCol == null) return;
        var inwards = side.getOpposite().getAngle();
        var middle = borderCol.x - HALF_DEPTH;
        CollisionRectangleComponent.attackTargets(this, Hero.allCollisionEnemy,
            px + MyMath.myCos(inwards) * middle, py + MyMath.mySin(inwards) * middle,
            side.isHorizontal() ? DEPTH : LENGTH, side.isHorizontal() ? LENGTH : DEPTH, 0);
    }

    public override void foretell(Foretold danger, float from, float to)
    {
        if (to <= 0) return;
        danger.band(px, py, renderComponent!.animView.rotation + 90, 180, 0, to);
        danger.band(px, py, renderComponent!.animView.rotation - 90, 180, 0, to);
    }
}
