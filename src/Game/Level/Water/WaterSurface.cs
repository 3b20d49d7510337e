namespace Qvx.Game;

/// <summary>
/// A row of slices on a sine wave that travels along it, while the whole level rises and sinks. What belongs to all water stands here; how the
/// slices get to the wave is each surface's own matter, and so is how they round.
/// </summary>
public abstract class WaterSurface : Actor
{
    protected const float BEYOND_VIEW = 100;
    const float FAR_BELOW = 8500, BUMP = 25, BUMP_DECAY = 0.1f;

    public readonly List<FxWaterSlice> waterSlices = [];
    public readonly int distBetweenSlice;
    /// <summary>Degrees from one slice to the next, and the height of the wave.</summary>
    public int revolutionWidth, revolutionHeight = 30;
    /// <summary>Its phase is that of the wave; where it swings to, nobody sees.</summary>
    public readonly EffectRotate waveRotate;
    public readonly EffectRotate waterRotate;
    public readonly Actor rotateActor = new();
    public ModelFlashAnimation waterSliceId = ModelFlashAnimationEnum.FX_MAP_WATER_SLICE_ANIM;
    /// <summary>Without them it is as wide as the view.</summary>
    public Rectangle? bounds;
    public float bumpOffset;
    public readonly DisplayObjectContainer waterContainer;
    public readonly bool sendBackOfContainer;

    protected static CameraFlash camera => CameraFlash.mainCamera;

    protected WaterSurface(
        DisplayObjectContainer? container, bool sendBack, float waveHeight, float waterHeight, int distBetweenSlice, int revolutionWidth)
    {
        GameScene.instance.fxManager.add(this);
        GameScene.instance.fxManager.add(rotateActor);
        (this.distBetweenSlice, this.revolutionWidth) = (distBetweenSlice, revolutionWidth);
        waterContainer = container ?? CameraFlashContainers.instance.foreFxVisual;
        sendBackOfContainer = sendBack;
        py = FAR_BELOW;
        waveRotate = EffectRotate.addToActorAdvanced(rotateActor, 0, waveHeight, 0, 1.5f);
        waterRotate = EffectRotate.addToActorAdvanced(this, 0, waterHeight, 0, 0.5f);
    }

    /// <summary>Puts every slice where it belongs in this step.</summary>
    public abstract void checkSlices();

    public void bump() => bumpOffset = BUMP;

    protected void calmDown()
    {
        bumpOffset -= bumpOffset * BUMP_DECAY;
        waveRotate.rotY += bumpOffset * 0.5f;
    }

    protected virtual FxWaterSlice createSlice() => new(waterContainer, waterSliceId, sendBackOfContainer, py);

    /// <summary>Makes all that are missing up to it.</summary>
    public FxWaterSlice getWaterSlice(int i)
    {
        while (waterSlices.Count <= i) waterSlices.Add(createSlice());
        return waterSlices[i];
    }

    public FxWaterSlice? getWaterSliceDirect(int i) => i >= 0 && i < waterSlices.Count ? waterSlices[i] : null;

    public int GetSliceIndexAt(float px)
    {
        for (var i = 0; i < waterSlices.Count; i++)
            if (MathF.Abs(px - waterSlices[i].px) <= distBetweenSlice / 2f)
                return i;
        return -1;
    }

    public FxWaterSlice? getSliceAt(float px) => getWaterSliceDirect(GetSliceIndexAt(px));

    /// <summary>Where there is no water it is lower than anything.</summary>
    public float getYat(float px) => getSliceAt(px)?.py ?? float.MinValue;

    /// <summary>The wave without anything that was thrown into it.</summary>
    public virtual float getHeightAt(float px) =>
        py + MyMath.mySin(waveRotate.rotY + MathF.Floor(px / distBetweenSlice) * revolutionWidth) * revolutionHeight;

    public virtual float getXMin() => bounds?.left ?? -1e9f;
    public virtual float getXMax() => bounds?.right ?? 1e9f;

    public float getYOfWaterSlice(int i)
    {
        var first = MathF.Floor(MathF.Max(camera.boundsFOV.left - BEYOND_VIEW, getXMin()) / distBetweenSlice);
        return py + MyMath.mySin(waveRotate.rotY + (first + i + 1) * revolutionWidth) * revolutionHeight;
    }

    public static bool isPxInFOV(float px) => px > camera.boundsFOV.left && px < camera.boundsFOV.right;

    public void setAnimdId(ModelFlashAnimation anim)
    {
        waterSliceId = anim;
        foreach (var slice in waterSlices) slice.switchAnim(anim);
    }

    public void sendBehindMap()
    {
        foreach (var slice in waterSlices) slice.renderComponent!.animView.sendToBack();
    }

    /// <summary>What is seen of a wave is round, however its slices dance: each leans and settles between its neighbours.</summary>
    protected void smooth(int placed)
    {
        for (var i = 2; i < placed - 2; i++)
        {
            if (!waterSlices[i].isInsideOfCamBound()) continue;
            float far = waterSlices[i - 2].py, near = waterSlices[i - 1].py, next = waterSlices[i + 1].py, last = waterSlices[i + 2].py;
            waterSlices[i].draw((far + last + 4 * (near + next) + 6 * waterSlices[i].py) / 16, (last - far + 2 * (next - near)) / (8 * distBetweenSlice));
        }
    }

    protected void hideFrom(int index)
    {
        for (; index < waterSlices.Count; index++) waterSlices[index].show(false);
    }

    protected static float wrapOnce(float degrees) => degrees >= 360 ? degrees - 360 : degrees;

    public override void destroy()
    {
        if (destroyed) return;
        base.destroy();
        rotateActor.destroy();
        foreach (var slice in waterSlices) slice.destroy();
    }
}
