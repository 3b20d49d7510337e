/*
 * Simulates water whose slices are pulled towards a moving sine instead of being set on it, and
 * attacks along the column under each slice. An update places the slices in view, then strikes,
 * then runs the base update. Slices are taken by number, counted from the left edge of the view,
 * and those past the count are hidden. Each fakeWave method adds two LogicFxWaterWave components
 * and differs from the others in the numbers it gives them.
 */
namespace Qvx.Game;

/// <summary>
/// The water of songs. Its slices are drawn towards the wave instead of being put there, so that whatever strikes the water throws it up; everything
/// below the surface hurts.
/// </summary>
public class FxSubstepWater : WaterSurface
{
    const float PULL = 1, FASTEST = 10, DAMPING = 0.9f, RADIUS = 6.5f, DEPTH = 500;
    /// <summary>However many waves meet, one can get over them.</summary>
    const float HIGHEST = 250;

    /// <summary>Off: new slices move to their place even while time stands still.</summary>
    public bool respectGameSpeed = true;

    public FxSubstepWater(DisplayObjectContainer? container, bool sendBack, float waveHeight, float waterHeight)
        : base(container, sendBack, waveHeight, waterHeight, 14, 5) => doNotDestroyFlag = rotateActor.doNotDestroyFlag = true;

    protected override FxWaterSlice createSlice()
    {
        var slice = base.createSlice();
        slice.doNotDestroyFlag = true;
        slice.physicComponent!.respectGameSpeed = respectGameSpeed;
        return slice;
    }

    public override void update()
    {
        checkSlices();
        // Follows checkSlices so that the strikes use the places just set.
        checkWaterCol();
        base.update();
    }

    public override void checkSlices()
    {
        // Rounded down to a whole slice, and the phase is counted from the same number, so crests
        // keep their place in the level while the camera moves.
        var first = MathF.Floor(MathF.Max(camera.boundsFOV.left - BEYOND_VIEW, getXMin()) / distBetweenSlice);
        var last = MathF.Min(camera.boundsFOV.right + BEYOND_VIEW, getXMax());
        var phase = (waveRotate.rotY + first * revolutionWidth) % 360;
        var placed = 0;
        for (var x = first * distBetweenSlice; x <= last; x += distBetweenSlice)
        {
            phase = wrapOnce(phase + revolutionWidth);
            place(getWaterSlice(placed++), x, py + MyMath.mySin(phase) * revolutionHeight - bumpOffset / 2);
        }
        smooth(placed);
        calmDown();
        hideFrom(placed);
    }

    static void place(FxWaterSlice slice, float x, float target)
    {
        slice.px = x;
        var physic = slice.physicComponent!;
        physic.respectGameSpeed = false;
        var difference = target - slice.py;
        // The pull is at most 1 however far the target is: from rest, a slice far above it gets
        // 0.9, then 1.71, and nears 9, where pull and damping balance.
        physic.vy = Math.Clamp(physic.vy + Math.Clamp(difference, -PULL, PULL), -FASTEST, FASTEST) * DAMPING;
        slice.showIfInsideOfCam();
        // Only the position snaps; the velocity stays, so a fast slice swings on past its target.
        // Upwards the gap is held to 250: with a target of 600, a slice at 300 is put at 350.
        if (MathF.Abs(difference) < 1) slice.py = target;
        else if (difference > HIGHEST) slice.py = target - HIGHEST;
        if (VersionInfo.isDebug && VersionInfo.DEBUG_InvisibleSliceOWater && slice.renderComponent!.animView.anim is { } clip) clip.alpha = 0.1f;
        slice.refresh();
    }

    /// <summary>From the surface down to the depths.</summary>
    public void checkWaterCol()
    {
        foreach (var slice in waterSlices)
            CollisionCircleComponent.attackTargets(this, Hero.allCollisionEnemy, slice.px, slice.py, RADIUS, 0, DEPTH);
    }

    public LogicFxWaterWave createWaveLogic() => addComponent(new LogicFxWaterWave(this));

    /// <summary>
    /// Pair takes lifts last, after the speeds, unlike the order here.
    /// </summary>
    void fakeWave(float px, float apart, float height, float lifts, float width, float ease, float speed, float speedBack) =>
        WaterWave.Pair(createWaveLogic(), createWaveLogic(), px, apart, height, width, ease, speed, speedBack, lifts);

    /// <summary>
    /// The speed scales both waves alike: 0.5 gives them 5 and -5.
    /// </summary>
    public void fakeWaveMedium(float px, float speed) => fakeWave(px, 75, 1.5f, 3, 150, 0.99f, 10 * speed, -10 * speed);
    public void fakeWaveBig(float px, float speed) => fakeWave(px, 75, 2.5f, 3, 150, 1, 10 * speed, -10 * speed);
    public void fakeWaveBigBoat(float px, float speed) => fakeWave(px, 75, 5.5f, 10, 150, 0.95f, 10 * speed, -10 * speed);
    public void fakeWaveSmall(float px, float speed) => fakeWave(px, 0, -1, 1, 50, 0.95f, 10 * speed, -10 * speed);
    public void fakeWaveTiny(float px) => fakeWave(px, 0, 3, -3, 10, 0, 10, 10);
    /// <summary>Behind somebody who moves through it.</summary>
    public void fakeWaveBossVolcan(float px, float vx) => fakeWave(px - 20 * vx, 0, 1, 1, 50, 0.95f, 5, -5);
}

/// <summary>Makes waves where there is water, and nothing elsewhere.</summary>
public class LogicMoveSubStepWaterIfPresent
{
    /// <summary>
    /// Looked up once, when this object is made; water added later is not noticed.
    /// </summary>
    public readonly FxSubstepWater? fxWater = GameScene.instance.fxManager.getFirst<FxSubstepWater>();

    public void fakeWaveMedium(float px) => fxWater?.fakeWaveMedium(px, 1);
}
