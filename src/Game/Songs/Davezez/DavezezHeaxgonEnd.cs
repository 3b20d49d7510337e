/*
 * Grows a part of a clip at the camera's place from a hundredth of its size to one and a half
 * times, then destroys itself. update reads the scale back from the part itself, so the clip holds
 * the progress; at 0.002 a step this takes 745 updates.
 */
namespace Qvx.Game;

/// <summary>The last cell opens in the middle and grows until it has passed everybody. It is open on one of its six sides.</summary>
public class DavezezHeaxgonEnd : Prop
{
    const float SMALL = 0.01f, GROWS = 0.002f, GONE = 1.5f;
    const int SIDE = 60;

    /// <summary>Degrees.</summary>
    public float rotOffet;

    public DavezezHeaxgonEnd()
    {
        show(layers.foreFxVisual, ModelFlashAnimationEnum.FX_DAVEZEZ_HEXAGON_END_ANIM);
        view.gotoAndStop(1);
        setSize(SMALL);
        setPos(CameraFlash.mainCamera.px, CameraFlash.mainCamera.py);
    }

    public static Spawn create() => new DavezezHeaxgonEnd();

    public DisplayObject? hexPartMc => clip?.getChildByName("hexPartMc");

    void setSize(float scale)
    {
        if (hexPartMc is { } part) part.scaleX = part.scaleY = scale;
    }

    public override void applyParams(MetaSpawnParamGroup m)
    {
        base.applyParams(m);
        // Gives a whole number of sides, often past a full turn: a draw of 0.52 gives 31 * 60 =
        // 1860, which looks like 60.
        rotOffet = MathFlash.floorInt(draw(0) * SIDE) * SIDE;
        refresh();
    }

    public override void refresh()
    {
        if (destroyed) return;
        view.rotation = rotOffet;
        base.refresh();
    }

    public override void update()
    {
        base.update();
        if (destroyed) return;
        // Without the part the size counts as GONE, so the actor ends at once instead of staying
        // for good.
        var size = (hexPartMc?.scaleX ?? GONE) + GROWS;
        setSize(size);
        if (size >= GONE) destroy();
    }
}
