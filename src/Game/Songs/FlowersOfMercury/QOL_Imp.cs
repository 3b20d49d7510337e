/*
 * Shows a hovering helper that the song steers by messages. The words "left" and "right" reach
 * turn, which sets a new goal for BehaviorGoto and flips the body, while "wtf" adds a second
 * picture that plays once. The hover is a separate EffectRotate, so it goes on whether or not the
 * goal changes.
 */
namespace Qvx.Game;

/// <summary>The cook's helper: it hovers, and goes to the left and to the right when it is called.</summary>
public class QOL_Imp : Prop
{
    const int BESIDE = 100, HOVERS = 20, HOVER_SPEED = 3;

    static readonly Messages<QOL_Imp> MESSAGES = new()
    {
        { "wtf", imp => imp.wtf() },
        { "left", imp => imp.turn(1) },
        { "right", imp => imp.turn(-1) },
    };

    /// <summary>What it is puzzled by.</summary>
    public RenderComponent? renderComponent2;
    public readonly BehaviorGoto behavior;

    public QOL_Imp()
    {
        show(layers.enemyVisual, ModelFlashAnimationEnum.FX_QOL_IMP);
        physicComponent = PhysicComponent.addToActor(this);
        behavior = addComponent(new BehaviorGoto());
        EffectRotate.addToActorAdvanced(this, 0, HOVERS, 0, HOVER_SPEED);
    }

    public static Spawn create() => new QOL_Imp();

    DisplayObject? childMc => clip?.getChildByName("childMc");

    public override void applyParams(MetaSpawnParamGroup m)
    {
        base.applyParams(m);
        // The first goal is the imp's own place, so it has nowhere to go until a message calls it.
        behavior.gotoPos.setTo(px, py);
    }

    void wtf()
    {
        renderComponent2 = RenderComponent.addToActor(this, layers.backFxVisual, ModelFlashAnimationEnum.FX_IMP_WTF);
        renderComponent2.animView.isLooping = false;
    }

    /// <summary>1 is to the left.</summary>
    void turn(int side)
    {
        // The goal is taken from the camera at the moment of the call, and does not follow it
        // afterwards.
        behavior.gotoPos.x = CameraFlash.mainCamera.px - BESIDE * side;
        if (childMc is not { } body) return;
        // Negative only when the body faces the other way: a scaleX of 1 with side -1 squashes,
        // while a repeated call to the same side does not.
        if (body.scaleX * side < 0)
        {
            var squash = EffectSquash.addToActor(this);
            (squash.numRevolution, squash.xScaleMax, squash.yScaleMax) = (2, 0.1f, -0.1f);
        }
        body.scaleX = side;
    }

    public override void onOutroTimeComplete()
    {
        puff(layers.foreFxVisual, px, py);
        destroy();
    }

    public override void receiveMessage(string str) => MESSAGES.receiveWhole(this, str);

    public override void foretell(Foretold danger, float from, float to) => danger.disc(px, py, 80, from, Foretold.FOREVER);
}
