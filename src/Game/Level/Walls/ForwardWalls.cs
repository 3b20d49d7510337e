/*
 * Builds walls whose tiles are set off around explodeFrom as a circle grows. TileWall.start lays
 * the tiles, tinted from the scenery behind them or, without scenery, in the wall's colour;
 * addExplosion then hands them to LogicConstructionExplode together with the wall's two speeds.
 * Spike walls skip the tinting, lie behind the map and fit their grid to the camera.
 */
using static Qvx.Game.ModelFlashAnimationEnum;

namespace Qvx.Game;

/// <summary>Stands over the level and bursts away from a point.</summary>
public abstract class ForwardWall(TileWallLook look, float pX, float pY, uint pColor, Action? onWallAnimOver)
    : TileWall(look, pX, pY, pColor, GameScene.instance.fxManager)
{
    public LogicConstructionExplode? logicExplode;
    /// <summary>
    /// Copied into the explosion when the wall starts; a later change here no longer reaches it.
    /// </summary>
    public float radiusSpeed = 15, radiusSpeedSpeed = 0.05f;
    /// <summary>
    /// Called when the circle has grown to Canvas.WIDTH, not when the explosion is destroyed before
    /// that.
    /// </summary>
    public readonly Action? onWallAnimOver = onWallAnimOver;

    protected static TileWallLook shape(ModelFlashAnimation tile, bool roundsUp) => new(tile, 50, 0.5f, 1680, 1620, 200) { RoundsUp = roundsUp };

    protected override Actor createEffect(float x, float y) =>
        GameEffectPlayOnce.createStaticFx(CameraFlashContainers.instance.foreFxVisual, look.Tile, x, y);

    protected override PixelImage? takePicture() => TilePicture.take(look, color);

    protected override void addExplosion() => logicExplode = addComponent(
        new LogicConstructionExplode(allSquares, explodeFrom, onWallAnimOver) { radiusSpeed = radiusSpeed, radiusSpeedSpeed = radiusSpeedSpeed });

    public override void setForEndLevel()
    {
        (radiusSpeed, radiusSpeedSpeed) = (15, 0.5f);
        // Before the start the fields above carry the new speeds; afterwards only the running
        // explosion can take them, so both are set.
        logicExplode?.setForEndLevel();
    }
}

public class FxConstructionSquareWallAnim(float pX, float pY, uint pColor, Action? onWallAnimOver)
    : ForwardWall(shape(FX_SQUARE_CONSTRUCTION_ANIM_ANIM, false), pX, pY, pColor, onWallAnimOver);

public class FxConstructionTriangleWallAnim(float pX, float pY, uint pColor, Action? onWallAnimOver, ModelFlashAnimation? tile = null)
    : ForwardWall(shape(tile ?? FX_TRIANGLE_CONSTRUCTION_ANIM_ANIM, true), pX, pY, pColor, onWallAnimOver);

public class FxConstructionPentagonWallAnim(float pX, float pY, uint pColor, Action? onWallAnimOver)
    : ForwardWall(shape(FX_PENTAGON_CONSTRUCTION_ANIM_ANIM, false), pX, pY, pColor, onWallAnimOver);

public class FxConstructionCircleWallAnim(float pX, float pY, uint pColor, Action? onWallAnimOver)
    : ForwardWall(shape(FX_CIRCLE_CONSTRUCTION_ANIM_ANIM, true), pX, pY, pColor, onWallAnimOver);

/// <summary>Spikes behind everything, in their own colours.</summary>
public class FxConstructionSpikeWallAnim : ForwardWall
{
    public FxConstructionSpikeWallAnim(float pX, float pY, uint pColor) : base(spikes(FX_SPIKE_CONSTRUCTION_ANIM), pX, pY, pColor, null) =>
        (radiusSpeed, radiusSpeedSpeed) = (20, 0.03f);

    internal static TileWallLook spikes(ModelFlashAnimation tile)
    {
        var view = CameraFlash.mainCamera.boundsFOV;
        // The margin of 200 is taken off at the left and top, so the extra 400 leaves 200 on the
        // right and the extra 900 leaves 700 below. A view 1280 wide gives 1680 / 140 = 12
        // columns.
        return new TileWallLook(tile, 140, 1, (int)view.width + 400, (int)view.height + 900, 200) { RoundsUp = true, IsTinted = false };
    }

    protected override Actor createEffect(float x, float y)
    {
        var tile = GameEffectPlayOnce.createStaticFx(CameraFlashContainers.instance.mapBackVisual, look.Tile, x, y);
        tile.renderComponent!.animView.sendToBack();
        return tile;
    }
}
