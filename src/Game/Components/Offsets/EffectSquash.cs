namespace Qvx.Game;

/// <summary>Squash and stretch: adds a wave to a scale and takes it back before it adds the next.</summary>
public abstract class Squash : ActorComponent
{
    /// <summary>Phase in degrees.</summary>
    public float rot;
    public float speedRot = 30;
    public float xScaleMax, yScaleMax;
    /// <summary>Turns left; -1 is without end.</summary>
    public int numRevolution = -1;
    /// <summary>The offset in the scale now.</summary>
    public float scaleXApplied, scaleYApplied;

    protected abstract void stretch(float x, float y);
    protected virtual float getSide() => 1;
    protected virtual void onRevolution() { }

    public override void start()
    {
        base.start();
        apply();
    }

    void apply()
    {
        var wave = MyMath.mySin(rot);
        stretch(scaleXApplied = wave * xScaleMax * getSide(), scaleYApplied = wave * yScaleMax);
    }

    void takeBack()
    {
        stretch(-scaleXApplied, -scaleYApplied);
        scaleXApplied = scaleYApplied = 0;
    }

    public override void update()
    {
        base.update();
        takeBack();
        apply();
        rot += speedRot;
        checkToDestroyAfterRevolution();
    }

    public void checkToDestroyAfterRevolution()
    {
        if (rot < 0) rot += 360;
        if (rot <= 360) return;
        rot -= 360;
        if (numRevolution == -1) return;
        numRevolution--;
        onRevolution();
        if (numRevolution <= 0) destroyAndRemoveFromActor();
    }

    public override void destroy()
    {
        base.destroy();
        takeBack();
    }
}

/// <summary>Squashes the view of its actor, less with each turn. A mirrored view keeps its mirror.</summary>
public class EffectSquash : Squash
{
    public float xScalePrctAfterRevolution = 0.5f, yScalePrctAfterRevolution = 0.5f;

    FlashAnimationView? view => actor?.renderComponent?.animView;

    public EffectSquash() => (xScaleMax, yScaleMax) = (0.4f, -0.4f);

    public static EffectSquash addToActor(Actor actor) => actor.addComponent(new EffectSquash());

    protected override float getSide() => view is { scaleX: <= 0 } ? -1 : 1;

    protected override void stretch(float x, float y)
    {
        if (view == null) return;
        view.scaleX += x;
        view.scaleY += y;
    }

    protected override void onRevolution()
    {
        xScaleMax *= xScalePrctAfterRevolution;
        yScaleMax *= yScalePrctAfterRevolution;
    }
}
