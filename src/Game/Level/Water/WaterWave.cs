/*
 * Runs humps along a surface, upsets a whole sea for a moment and keeps clips afloat, each as a
 * component of an actor. In each step a WaterWave shifts its middle, hands the slices under the
 * hump to push, then eases its height; its subclasses decide what a push does. LogicWaterCrash
 * changes the sea's own wave values instead and gives them back at its end, while
 * LogicStayOnTopOfWater only reads the surface's height.
 */
namespace Qvx.Game;

/// <summary>A hump that runs along a surface until it has left the view.</summary>
public abstract class WaterWave(WaterSurface surface) : ActorComponent
{
    const float OUTSIDE = 100;

    public float xMiddleWave = CameraFlash.mainCamera.startingPos.x;
    /// <summary>
    /// waveWidth reaches to either side, so 150 makes a hump 300 across. waveEase multiplies the
    /// height in each step: 1 keeps it, 0.95 halves it in about 14.
    /// </summary>
    public float speed = 10, waveWidth = 150, waveHeight = 3, waveEase = 1, offHeight = 3;
    /// <summary>It pushes from its second step on.</summary>
    public SimpleTimer timer = null!;

    static Rectangle view => CameraFlash.mainCamera.boundsFOV;

    /// <summary>Two waves that run apart.</summary>
    internal static void Pair(
        WaterWave right, WaterWave left, float px, float apart, float height, float width, float ease, float speed, float speedBack, float offHeight = 3)
    {
        (right.xMiddleWave, left.xMiddleWave, right.speed, left.speed) = (px + apart, px - apart, speed, speedBack);
        foreach (var wave in (ReadOnlySpan<WaterWave>)[right, left])
            (wave.waveHeight, wave.waveWidth, wave.waveEase, wave.offHeight) = (height, width, ease, offHeight);
    }

    public override void start()
    {
        base.start();
        timer = SimpleTimer.addToActor(1, actor!);
    }

    /// <param name="share">1 under the middle, 0 at the ends.</param>
    protected abstract void push(FxWaterSlice slice, float share);

    public override void update()
    {
        base.update();
        xMiddleWave += speed;
        foreach (var slice in surface.waterSlices)
        {
            var distance = slice.px - xMiddleWave;
            // The angle runs from 0 at one end through 90 under the middle to 180 at the other;
            // halfway out the share is about 0.71. Beyond the ends the sine would turn negative
            // and push the wrong way, hence the limit.
            if (MathF.Abs(distance) <= waveWidth) push(slice, MyMath.mySin(distance / waveWidth * 90 + 90));
        }
        waveHeight *= waveEase;
        if (view.left > xMiddleWave + OUTSIDE || view.right < xMiddleWave - OUTSIDE) destroyAndRemoveFromActor();
    }

    public override void destroy()
    {
        if (destroyed) return;
        base.destroy();
        // The timer is a component of its own on the actor and would outlive the wave. It is still
        // null if the wave goes before its start.
        if (timer is { destroyed: false }) timer.destroyAndRemoveFromActor();
    }
}

public class LogicFxWaterMapWave(FxWaterMap fxWater) : WaterWave(fxWater)
{
    public readonly FxWaterMap fxWater = fxWater;

    /// <summary>
    /// y counts downward, so taking away velocity lifts the slice, and a negative waveHeight makes
    /// a dip. At full share a height of 2.5 gives 5 a step.
    /// </summary>
    protected override void push(FxWaterSlice slice, float share) => slice.posOnWaveMapVy -= share * waveHeight * 2 * timer.getPrctCompleted();
}

/// <summary>Lifts what it passes, too.</summary>
public class LogicFxWaterWave(FxSubstepWater fxWater) : WaterWave(fxWater)
{
    public readonly FxSubstepWater fxWater = fxWater;

    protected override void push(FxWaterSlice slice, float share)
    {
        slice.physicComponent!.vy -= share * waveHeight * timer.getPrctCompleted();
        // This lift works from the first step and does not fade: neither the timer nor waveEase
        // touches offHeight.
        slice.py -= share * offHeight;
    }
}

/// <summary>For a moment the sea boils.</summary>
public class LogicWaterCrash : ActorComponent
{
    const float LASTS = 800;

    readonly record struct Sea(float Width, float Height, float WaveSpeed, float WaterSpeed);

    static readonly Sea startV = new(40, 30, 50, 30);

    readonly SimpleTimerTimeBased timer = new() { waitInMs = LASTS, waitMaxInMs = LASTS };
    FxWaterMap? water;
    Sea normal;

    public override void start()
    {
        base.start();
        water = actor as FxWaterMap;
        if (water == null)
        {
            destroyAndRemoveFromActor();
            return;
        }
        // These must be read before startV is set, or the crash would end by restoring itself.
        normal = new Sea(water.revolutionWidth, water.revolutionHeight, water.waveRotate.speedRotY, water.waterRotate.speedRotY);
        set(startV);
    }

    void set(Sea sea)
    {
        (water!.revolutionWidth, water.revolutionHeight) = ((int)sea.Width, (int)sea.Height);
        (water.waveRotate.speedRotY, water.waterRotate.speedRotY) = (sea.WaveSpeed, sea.WaterSpeed);
    }

    public override void update()
    {
        base.update();
        if (destroyed || water == null) return;
        timer.update();
        if (timer.isCompleted())
        {
            set(normal);
            destroyAndRemoveFromActor();
            return;
        }
        // Squared, so the sea stays wild at first and calms faster later: at half time part is
        // 0.25, and a usual width of 5 stands at 40 - 0.25 * 35 = 31.25, cut to 31.
        var part = timer.getPrctCompleted() * timer.getPrctCompleted();
        float between(float crash, float usual) => crash - part * (crash - usual);
        set(new Sea(
            between(startV.Width, normal.Width), between(startV.Height, normal.Height),
            between(startV.WaveSpeed, normal.WaveSpeed), between(startV.WaterSpeed, normal.WaterSpeed)));
    }
}

/// <summary>A clip that floats: it sinks a little, and is lifted again.</summary>
public class LogicStayOnTopOfWater(DisplayObject clip, FxWaterMap? surface) : ActorComponent
{
    const float PULL = 0.9f, SINKS = 3;

    /// <summary>
    /// Without a surface nothing counts as lower, so the clip just sinks by 3 a step. getHeightAt
    /// leaves out bumps and passing waves, so those do not lift it.
    /// </summary>
    public bool isPointLowerThanWater(float x, float y) => surface != null && surface.getHeightAt(x) < y;

    public override void update()
    {
        base.update();
        var place = clip.localToGlobal(new Point());
        if (isPointLowerThanWater(place.x, place.y)) clip.y += (surface!.getHeightAt(clip.x) - clip.y) * PULL;
        clip.y += SINKS;
    }
}
