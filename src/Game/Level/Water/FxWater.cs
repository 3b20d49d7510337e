/*
 * Sets slices directly on a sine wave across the camera's view, and keeps actors up on it. Slices
 * released by GetSlicesAt still get their px and posOnWave, but their height is left to whoever
 * asked for them. getHeightAt works out the wave anew from the same rotation, without bumps, and
 * LogicHigherThanWater steers its actor by that height.
 */
namespace Qvx.Game;

/// <summary>Water that is there wherever one looks. It counts in whole degrees and whole units, so its waves have small steps.</summary>
public class FxWater(DisplayObjectContainer? container, bool sendBack, float waveHeight, float waterHeight)
    : WaterSurface(container, sendBack, waveHeight, waterHeight, 16, 10)
{
    /// <summary>
    /// Large enough to count as no bound, yet still within int for the casts in checkSlices.
    /// </summary>
    const int ENDLESS = 999_999_999, NEIGHBOURS = 3;
    const float SMALL_BUMP = 15;

    public void bumpSmall(float prct) => bumpOffset = SMALL_BUMP * prct;

    public override float getHeightAt(float px)
    {
        var phase = MathF.Truncate(waveRotate.rotY + MathF.Floor(px / distBetweenSlice) * revolutionWidth);
        return MathF.Truncate(py + MyMath.mySin(phase) * revolutionHeight);
    }

    public override float getXMin() => bounds == null ? -ENDLESS : MathF.Truncate(bounds.left);
    public override float getXMax() => bounds == null ? ENDLESS : MathF.Truncate(bounds.right);

    /// <summary>A few slices around a place, which leave the wave from now on.</summary>
    public List<FxWaterSlice> GetSlicesAt(float px)
    {
        var middle = GetSliceIndexAt(px);
        List<FxWaterSlice> found = [];
        // A negative middle gives an empty list; otherwise at most 7 slices are found, the middle
        // one and 3 on each side.
        for (var i = middle - NEIGHBOURS; middle >= 0 && i <= middle + NEIGHBOURS; i++)
            if (getWaterSliceDirect(i) is { } slice)
            {
                slice.canFollowWave = false;
                found.Add(slice);
            }
        return found;
    }

    public override void update()
    {
        base.update();
        // The base update may have destroyed the water, and then no slices may be placed.
        if (!destroyed) checkSlices();
    }

    public override void checkSlices()
    {
        var last = (int)MathF.Min(MathF.Truncate(camera.boundsFOV.right + BEYOND_VIEW), getXMax());
        // towards zero, on both sides of it
        var first = (int)MathF.Max(MathF.Truncate(camera.boundsFOV.left - BEYOND_VIEW), getXMin()) / distBetweenSlice;
        var phase = (int)waveRotate.rotY + first * revolutionWidth;
        var placed = 0;
        for (var x = first * distBetweenSlice; x <= last; x += distBetweenSlice)
        {
            var slice = getWaterSlice(placed++);
            phase = (phase + revolutionWidth) % 360;
            slice.px = x;
            // A bump heightens the wave and lifts it by half its size: with py 600,
            // revolutionHeight 20 and a bump of 15, the crest goes from 580 to 557.5 and the
            // trough from 620 to 627.5.
            slice.posOnWave = py - bumpOffset / 2 + MyMath.mySin(phase) * (bumpOffset + revolutionHeight);
            if (slice.canFollowWave) slice.py = slice.posOnWave;
            slice.showIfInsideOfCam();
            slice.refresh();
        }
        smooth(placed);
        calmDown();
        hideFrom(placed);
    }
}

/// <summary>Keeps its actor from sinking.</summary>
public class LogicHigherThanWater : ActorComponent
{
    const float PULL = 0.2f;

    public FxWater? water;

    public override void start()
    {
        base.start();
        water = GameScene.instance.fxManager.getFirst<FxWater>();
    }

    /// <summary>
    /// A greater y is lower. Without water the answer is false, which is why update may use water
    /// after this check.
    /// </summary>
    public bool isPointLowerThanWater(float x, float y) => water != null && water.getHeightAt((int)x) < (int)y;

    public override void update()
    {
        base.update();
        if (actor!.physicComponent is not { } physic || !isPointLowerThanWater(actor.px, actor.py)) return;
        // Closes a fifth of the difference between vy and the gap to the surface: 10 below it with
        // a vy of 5, the change is (-10 - 5) * 0.2 = -3, which leaves 2.
        physic.vy += (MathF.Truncate(water!.getHeightAt((int)actor.px) - actor.py) - physic.vy) * PULL;
    }
}
