/*
 * Maps a player's id to the wall class or tile art of that shape, and makes special walls with
 * their own place and speed. In all of them pX and pY are the point the explosion works from,
 * while the wall's position says where the tiles are laid. Because start lays the tiles and copies
 * the wall's speeds, position and wall speeds must be set before it.
 */
using static Qvx.Game.ModelFlashAnimationEnum;

namespace Qvx.Game;

/// <summary>Chooses the wall in a player's shape.</summary>
public static class FxConstructionWallAnim
{
    static (float x, float y) corner => (CameraFlash.mainCamera.boundsFOV.x, CameraFlash.mainCamera.boundsFOV.y);

    /// <summary>
    /// Ids 2, 3 and 4 have their own shapes; a null player or another id falls through to squares.
    /// </summary>
    public static ForwardWall createWallFx(ModelPlayer? modelPlayer, float pX, float pY, uint color, Action? onWallAnimOver) => modelPlayer?.playerId switch
    {
        2 => new FxConstructionTriangleWallAnim(pX, pY, color, onWallAnimOver),
        3 => new FxConstructionPentagonWallAnim(pX, pY, color, onWallAnimOver),
        4 => new FxConstructionCircleWallAnim(pX, pY, color, onWallAnimOver),
        _ => new FxConstructionSquareWallAnim(pX, pY, color, onWallAnimOver),
    };

    public static BackwardWall createWallFxBackward(ModelPlayer? modelPlayer, float pX, float pY, uint color) => modelPlayer?.playerId switch
    {
        2 => new FxConstructionTriangleWallBackwardsAnim(pX, pY, color),
        3 => new FxConstructionPentagonWallBackwardsAnim(pX, pY, color),
        4 => new FxConstructionCircleWallBackwardsAnim(pX, pY, color),
        _ => new FxConstructionSquareWallBackwardsAnim(pX, pY, color),
    };

    public static FxConstructionSquareWallChallengeAnim createWallFxEndChallenge(ModelPlayer? modelPlayer, float pX, float pY, uint color) =>
        new(pX, pY, color, modelPlayer?.playerId switch
        {
            2 => FX_TRIANGLE_CONSTRUCTION_CHALLENGE_ANIM,
            3 => FX_PENTAGON_CONSTRUCTION_CHALLENGE_ANIM,
            4 => FX_CIRCLE_CONSTRUCTION_CHALLENGE_ANIM,
            _ => FX_SQUARE_CONSTRUCTION_CHALLENGE_ANIM,
        });

    public static FxConstructionSquareWallAnim createWallFullPowerFx(float pX, float pY, uint color)
    {
        var wall = new FxConstructionSquareWallAnim(pX, pY, color, null);
        // With the margin of 200 and half a pitch of 25, the first row's centre lies at corner.y +
        // 154 - 200 + 25, which is 21 above the view.
        wall.setPos(corner.x, corner.y + 154);
        // Started here because logicExplode exists only afterwards; its speeds are then set
        // directly.
        wall.start();
        (wall.logicExplode!.radiusSpeed, wall.logicExplode.radiusSpeedSpeed) = (15, 0.2f);
        return wall;
    }

    /// <summary>
    /// Spike walls are not tinted, so this colour does not show on their tiles.
    /// </summary>
    public static FxConstructionSpikeWallAnim createSpikeWallFx(float pX, float pY) => atCorner(new FxConstructionSpikeWallAnim(pX, pY, 0xFF2071));

    public static FxConstructionSpikeWallAnim createSpikeWallFxSuperSlow(float pX, float pY)
    {
        var wall = createSpikeWallFx(pX, pY);
        (wall.radiusSpeed, wall.radiusSpeedSpeed) = (15, 0.02f);
        return wall;
    }

    public static FxConstructionSpikeWallAnimBackward createSpikeWallFxBackwards(float pX, float pY) =>
        atCorner(new FxConstructionSpikeWallAnimBackward(pX, pY, 0));

    static T atCorner<T>(T wall) where T : Actor
    {
        wall.setPos(corner.x, corner.y);
        return wall;
    }
}
