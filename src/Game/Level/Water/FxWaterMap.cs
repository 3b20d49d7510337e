/*
 * Keeps a map's sea as a row of slices across its bounds and can recolour it in a sweep. start
 * builds the row; checkSlices, called from update, joins the sine wave, the bump and each slice's
 * own swing into its height, then smooths the row. Waves and crashes are components that change
 * the slices' velocity or the sea's wave values, which checkSlices reads. The subclasses let it
 * place the slices first, then choose animations by px, until Finished ends the sweep.
 */
using static Qvx.Game.ModelFlashAnimationEnum;

namespace Qvx.Game;

/// <summary>The sea of a map: as wide as its bounds, and whatever moves in it makes waves.</summary>
public class FxWaterMap : WaterSurface
{
    const float FOLLOWS = 0.9f, SMALL_BUMP = 15, BOAT = 5;

    /// <summary>
    /// Until other bounds are set the sea runs from -1000 to 1000, which makes 2000 / 16 = 125
    /// slices. At 5 degrees a slice, 72 of them, or 1152 pixels, hold a full wave.
    /// </summary>
    public FxWaterMap(DisplayObjectContainer? container, bool sendBack, float waveHeight, float waterHeight)
        : base(container, sendBack, waveHeight, waterHeight, 16, 5) => bounds = new Rectangle(-1000, 0, 2000, 0);

    public override void start()
    {
        base.start();
        recreateAllSlicePosition();
    }

    /// <summary>After its bounds have changed.</summary>
    public void recreateAllSlicePosition()
    {
        foreach (var slice in waterSlices) slice.destroy();
        waterSlices.Clear();
        for (var x = getXMin(); x < getXMax(); x += distBetweenSlice)
        {
            var slice = getWaterSlice(waterSlices.Count);
            slice.px = x;
            // only those near the view move
            slice.enabled = false;
        }
    }

    public override void update()
    {
        checkSlices();
        base.update();
    }

    public override void checkSlices()
    {
        // Counting the phase from the left bound ties the wave to the world: at -1000 it is rotY
        // plus -1000 / 16 * 5 = -312.5 degrees.
        var phase = (waveRotate.rotY + getXMin() / distBetweenSlice * revolutionWidth) % 360;
        var x = getXMin();
        foreach (var slice in waterSlices)
        {
            slice.px = x;
            slice.showIfInsideOfCam();
            var isNear = slice.isInsideOfCamBoundMore();
            // Slices are not enabled, so they are updated by hand, and before posOnWaveMap is read
            // below. Further out a swing stands still until the view comes near.
            if (isNear) slice.update();
            phase = wrapOnce(phase + revolutionWidth);
            var target = py + MyMath.mySin(phase) * revolutionHeight - bumpOffset / 2 + slice.posOnWaveMap;
            slice.py += (target - slice.py) * FOLLOWS;
            if (isNear) slice.refresh();
            x += distBetweenSlice;
        }
        // Only after the loop has every slice this step's py; smoothing inside it would mix in
        // right-hand neighbours from the step before.
        smooth(waterSlices.Count);
        calmDown();
    }

    public void bumpSmall(float prct) => bumpOffset = SMALL_BUMP * prct;

    /// <summary>A vehicle fell into it. Once is enough.</summary>
    public void crashPlayer()
    {
        // LogicWaterCrash remembers the sea's values when it starts. A second one beside it would
        // take the upset values for the usual ones and leave them behind.
        if (getComponent<LogicWaterCrash>() == null) addComponent(new LogicWaterCrash());
    }

    // what moves in it sends a wave to either side

    public LogicFxWaterMapWave createWaveLogic() => addComponent(new LogicFxWaterMapWave(this));

    void fakeWave(float px, float apart, float height, float width, float ease, float speed, float speedBack) =>
        WaterWave.Pair(createWaveLogic(), createWaveLogic(), px, apart, height, width, ease, speed, speedBack);

    public void fakeWaveMedium(float px, float speed) => fakeWave(px, 75, 1.5f, 150, 0.99f, 10 * speed, -10 * speed);
    public void fakeWaveBig(float px, float speed) => fakeWave(px, 75, 2.5f, 150, 1, 10 * speed, -10 * speed);
    public void fakeWaveBigBoat(float px, float speed) => fakeWave(px, 75, 3.5f, 150, 0.95f, 10 * speed, -10 * speed);
    public void fakeWaveSmall(float px, float speed) => fakeWave(px, 0, -1, 50, 0.95f, 10 * speed, -10 * speed);
    public void fakeWaveSmallUp(float px, float speed) => fakeWave(px, 0, 1, 50, 0.95f, 10 * speed, -10 * speed);
    public void fakeWaveLavaPlant(float px) => fakeWave(px, 75, 1, 150, 0.99f, 10, -10);
    public void fakeWaveTiny(float px) => fakeWave(px, 0, 3, 10, 0, 10, 10);

    public void fakeWaveBoatIndustry(float px)
    {
        // The guard keeps this push from going beyond -10: a slice at -3 goes to -8, and further
        // calls do nothing until it has slowed to -5. Where there is no slice, nothing happens.
        if (getSliceAt(px) is { posOnWaveMapVy: >= -BOAT } slice) slice.posOnWaveMapVy -= BOAT;
    }
}

/// <summary>Turns pink from the right to the left.</summary>
public class FxWaterMapParadise(DisplayObjectContainer? container, bool sendBack, float waveHeight, float waterHeight)
    : FxWaterMap(container, sendBack, waveHeight, waterHeight)
{
    const float FRONT_SPEED = 300;

    public bool activated;
    public float offSetX = 200;

    public override void checkSlices()
    {
        base.checkSlices();
        if (!activated) return;
        // The front is measured from the camera: with that at 1000 and offSetX at 200 it stands at
        // 1200, and a second later at 900.
        offSetX -= GameSpeed.getDeltaTime() / 1000 * FRONT_SPEED;
        foreach (var slice in waterSlices)
            if (slice.px < camera.px + offSetX)
            {
                // A camera moving right carries the front along, so a slice can be left of it
                // again and must be able to play its transition once more.
                slice.transitionned = false;
                slice.SetAnimation(FX_MAP_WATER_SLICE_PARADISE);
            }
            else if (!slice.transitionned) slice.TransitionTo(FX_MAP_WATER_SLICE_PARADISE_TO_PINK, FX_MAP_WATER_SLICE_PINK);
            else slice.SetAnimation(FX_MAP_WATER_SLICE_PINK);
    }

    public void Finished() => this.endSweep(ref activated, FX_MAP_WATER_SLICE_PINK);
}

/// <summary>Lava cools from the left to where the story has come.</summary>
public class FxWaterVolcanExit(DisplayObjectContainer? container, bool sendBack, float waveHeight, float waterHeight)
    : FxWaterMap(container, sendBack, waveHeight, waterHeight)
{
    public bool activated;
    public float xTransition;
    public MovieClip? waterTransitionMc;

    public override void checkSlices()
    {
        base.checkSlices();
        if (!activated) return;
        foreach (var slice in waterSlices)
            if (slice.px > xTransition)
            {
                if (!slice.transitionned) slice.SetAnimation(FX_MAP_WATER_SLICE_VOLCAN);
            }
            else if (!slice.transitionned) slice.TransitionTo(FX_MAP_WATER_SLICE_VOLCAN_TO_BLUE, FX_MAP_WATER_SLICE_VOLCAN_BLUE);
            else slice.SetAnimation(FX_MAP_WATER_SLICE_VOLCAN_BLUE);
    }

    public void Finished() => this.endSweep(ref activated, FX_MAP_WATER_SLICE_VOLCAN_BLUE);
}

static class Sweeps
{
    public static void endSweep(this FxWaterMap water, ref bool activated, ModelFlashAnimation last)
    {
        activated = false;
        foreach (var slice in water.waterSlices) slice.transitionned = slice.InTransition = false;
        // This also reaches slices in mid-transition and those made later. last is the sweep's own
        // afterAnim, so an end callback that still comes changes nothing.
        water.setAnimdId(last);
    }
}
