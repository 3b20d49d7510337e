/*
 * Covers the screen with tiles that a shrinking circle then sets in motion; in the challenge wall
 * the tiles slide into place instead. TileWall.start calls createEffect for each tile and
 * addExplosion once after the last, so logicExplode and logicChallenge are null until the wall has
 * started. The wall and its explosion work on one shared list, allSquares, from which tiles drop
 * out as they start. Subclasses differ in tile art, grid, layer and in whether the wall is
 * destroyed along with its explosion.
 */
using static Qvx.Game.ModelFlashAnimationEnum;

namespace Qvx.Game;

/// <summary>Hides a change of scene and flies away from its edges inwards.</summary>
public abstract class BackwardWall(TileWallLook look, float pX, float pY, uint pColor, ActorObjectManager? manager = null)
    : TileWall(look, pX, pY, pColor, manager ?? GameScene.instance.fxManager)
{
    public LogicConstructionExplodeBackwards? logicExplode;

    /// <summary>
    /// A width of 1680 at a pitch of 50 gives 33 columns, or 34 when roundsUp adds one for the
    /// remainder.
    /// </summary>
    protected static TileWallLook shape(ModelFlashAnimation tile, int height, int margin, bool roundsUp = false) =>
        new(tile, 50, 0.5f, 1680, height, margin) { RoundsUp = roundsUp };

    protected override Actor createEffect(float x, float y) => UIEffect.createStaticUiFx(look.Tile, x, y);

    protected override void addExplosion() => logicExplode = addComponent(new LogicConstructionExplodeBackwards(allSquares, explodeFrom));
    /// <summary>
    /// Needs logicExplode, so it must follow base.addExplosion. The explosion calls onEnd only
    /// after it has dealt with the tiles still standing; destroying the wall sooner would clear
    /// their shared list.
    /// </summary>
    protected void destroyAtEnd() => logicExplode!.onEnd.addCallback(new Callback(() => destroy()));
}

public class FxConstructionSquareWallBackwardsAnim(float pX, float pY, uint pColor)
    : BackwardWall(shape(FX_SQUARE_CONSTRUCTION_ANIM_ANIM, 1620, 200), pX, pY, pColor)
{
    protected override void addExplosion()
    {
        base.addExplosion();
        destroyAtEnd();
    }
}

public class FxConstructionTriangleWallBackwardsAnim(float pX, float pY, uint pColor)
    : BackwardWall(shape(FX_TRIANGLE_CONSTRUCTION_ANIM_ANIM, 1120, 400, true), pX, pY, pColor)
{
    protected override Actor createEffect(float x, float y)
    {
        var tile = base.createEffect(x, y);
        tile.renderComponent!.animView.rotation = MathFlash.random() * 360;
        return tile;
    }
}

public class FxConstructionPentagonWallBackwardsAnim(float pX, float pY, uint pColor)
    : BackwardWall(shape(FX_PENTAGON_CONSTRUCTION_ANIM_ANIM, 1120, 400), pX, pY, pColor);

public class FxConstructionCircleWallBackwardsAnim(float pX, float pY, uint pColor)
    : BackwardWall(shape(FX_CIRCLE_CONSTRUCTION_ANIM_ANIM, 1120, 400), pX, pY, pColor);

public class FxConstructionSpikeWallAnimBackward(float pX, float pY, uint pColor)
    : BackwardWall(FxConstructionSpikeWallAnim.spikes(FX_SPIKE_CONSTRUCTION_ANIM_2), pX, pY, pColor, UIBase.manager)
{
    protected override Actor createEffect(float x, float y)
    {
        var tile = base.createEffect(x, y);
        tile.renderComponent!.animView.addChildOnNewParent(CameraFlashContainers.instance.mapBackVisual);
        tile.renderComponent.animView.sendToBack();
        return tile;
    }

    protected override void addExplosion()
    {
        base.addExplosion();
        (logicExplode!.radiusSpeed, logicExplode.radiusSpeedSpeed) = (20, 0.03f);
        destroyAtEnd();
    }
}

/// <summary>Assembles itself at the end of a run, and falls apart when asked to.</summary>
public class FxConstructionSquareWallChallengeAnim(float pX, float pY, uint pColor, ModelFlashAnimation pModelAnim)
    : BackwardWall(new TileWallLook(pModelAnim, 100, 1, 1680, 1120, 200), pX, pY, pColor)
{
    public LogicConstructionExplodeChallenge? logicChallenge;

    protected override Actor createEffect(float x, float y)
    {
        var tile = UIEffect.createStaticUiFx(look.Tile, x, y);
        // The tile must outlast its own animation, since playGravOut drops it later; it stays
        // hidden until the challenge logic slides it in.
        tile.autoDestroyOnEnd = false;
        tile.renderComponent!.animView.anim!.visible = false;
        return tile;
    }

    /// <summary>
    /// Does not call the base method, so logicExplode stays null here.
    /// </summary>
    protected override void addExplosion() => logicChallenge = addComponent(new LogicConstructionExplodeChallenge(allSquares, explodeFrom));
}
