namespace Qvx.Game;

/// <summary>Squash and stretch of the actor's view; a mirrored view keeps its mirror.</summary>
public class EffectSquash : ActorComponent
{
    public float rot;
    public float speedRot = 30;
    public float xScaleMax = 0.4f, yScaleMax = -0.4f;
    public float xScalePrctAfterRevolution = 0.5f, yScalePrctAfterRevolution = 0.5f;
    /// <summary>Turns left; -1 is without end.</summary>
    public int numRevolution = -1;
    public float scaleXApplied, scaleYApplied;

    FlashAnimationView view => actor!.renderComponent!.animView;

    public static EffectSquash addToActor(Actor actor) => actor.addComponent(new EffectSquash());

    public override void start()
    {
        base.start();
        applyChanges();
    }

    void applyChanges()
    {
        scaleXApplied = MyMath.mySin(rot) * xScaleMax;
        scaleYApplied = MyMath.mySin(rot) * yScaleMax;
        view.scaleX += view.scaleX > 0 ? scaleXApplied : -scaleXApplied;
        view.scaleY += scaleYApplied;
    }

    void cancelPreviousChanges()
    {
        if (actor?.renderComponent == null) return;
        view.scaleX -= view.scaleX > 0 ? scaleXApplied : -scaleXApplied;
        view.scaleY -= scaleYApplied;
        scaleXApplied = scaleYApplied = 0;
    }

    public override void update()
    {
        base.update();
        cancelPreviousChanges();
        applyChanges();
        rot += speedRot;
        if (rot > 360)
        {
            rot -= 360;
            if (numRevolution == -1) return;
            numRevolution--;
            xScaleMax *= xScalePrctAfterRevolution;
            yScaleMax *= yScalePrctAfterRevolution;
            if (numRevolution <= 0) destroyAndRemoveFromActor();
        }
        else if (rot < 0) rot += 360;
    }

    public override void destroy()
    {
        base.destroy();
        cancelPreviousChanges();
    }
}
