namespace Qvx.Game;

/// <summary>A black hole that grows up to a size, and no further.</summary>
public class BlackHoleDavezez : BlackHole
{
    /// <summary>The widest diameter, and the scale that gives it.</summary>
    public float sizeMax, scaleXMax;

    public static new Spawn create() => new BlackHoleDavezez();

    public override void onWarningTimeComplete()
    {
        showWarning(false);
        // it may have warned larger than it is
        updateSize();
    }

    public override void applyParams(MetaSpawnParamGroup m)
    {
        base.applyParams(m);
        sizeMax = m.getNumber(ModelParamEnum.SIZE_MAX);
        scaleXMax = sizeMax / (2 * RADIUS);
    }

    public override void updateSize()
    {
        base.updateSize();
        view.setScale(Utils.minMax(view.scaleX, 0, scaleXMax));
    }
}
