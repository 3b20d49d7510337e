namespace Qvx.Game;

/// <summary>Squash and stretch of one display object.</summary>
public class EffectSquashUI : ActorComponent
{
    public float rot;
    public float speedRot = 30;
    public float xScaleMax = 0.2f, yScaleMax = -0.2f;
    /// <summary>Turns left; -1 is without end.</summary>
    public int numRevolution = -1;
    public DisplayObject displayObj = null!;
    public float scaleXApplied, scaleYApplied;

    public static EffectSquashUI addToActor(Actor actor) => addToActorWithSpecificDisplayObj(actor, actor.renderComponent!.animView.anim!);
    public static EffectSquashUI addToActorWithSpecificDisplayObj(Actor actor, DisplayObject d) => addToActorWithSpecificDisplayObjAndRevolution(actor, d, -1);

    public static EffectSquashUI addToActorWithSpecificDisplayObjAndRevolution(Actor actor, DisplayObject d, int numRevolution) =>
        actor.addComponent(new EffectSquashUI { displayObj = d, numRevolution = numRevolution });

    public static void squashAllChild(Actor actor, MovieClip mc)
    {
        for (var child = mc.firstChild; child != null; child = child.nextSibling)
        {
            var squash = addToActorWithSpecificDisplayObjAndRevolution(actor, child, 2);
            (squash.xScaleMax, squash.yScaleMax, squash.speedRot) = (0.1f, -0.1f, 60);
        }
    }

    public override void start()
    {
        base.start();
        apply();
    }

    void apply()
    {
        displayObj.scaleX += scaleXApplied = MyMath.mySin(rot) * xScaleMax;
        displayObj.scaleY += scaleYApplied = MyMath.mySin(rot) * yScaleMax;
    }

    void takeBack()
    {
        displayObj.scaleX -= scaleXApplied;
        displayObj.scaleY -= scaleYApplied;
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
        if (numRevolution != -1 && --numRevolution <= 0) destroyAndRemoveFromActor();
    }

    public override void destroy()
    {
        base.destroy();
        takeBack();
    }
}
