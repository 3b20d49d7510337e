/*
 * Shows a crown and a scepter that float in the background, and a scepter that is thrown. The
 * first two share TelvoRegalia, whose tween holds their motion at nothing until the "move" message
 * raises its goal to 1. Each update of a subclass reads that tween as amplitude and scales its own
 * turning by it before calling the base. Telvo_ScepterThrow takes no part in this: its parameters
 * fix a straight course, and it is removed once it is far enough outside the view.
 */
namespace Qvx.Game;

/// <summary>What the tyrant has left lying about. It floats behind everything, and goes round when the song tells it to.</summary>
public abstract class TelvoRegalia : Prop
{
    const int APPEARS = 60, FADES = 60, WHITE_ON_MOVE = 30, RATTLE = 15;

    static readonly Messages<TelvoRegalia> MESSAGES = new() { { "move", piece => piece.move() } };

    public readonly EffectRotateWithTween effectRotate;

    protected TelvoRegalia(ModelFlashAnimation look, float wide, float high, float speedX, float speedY, float grows)
    {
        show(layers.backFxVisual, look);
        view.gotoAndStop(1);
        view.sendToBack();
        whiten(APPEARS);
        // The tween's goal is set to 0 below, so the path is laid out here but not yet travelled.
        // The last constructor argument, grows, is how quickly the motion builds up later.
        effectRotate = addComponent(new EffectRotateWithTween { xDistance = wide, yDistance = high, speedRotX = speedX, speedRotY = speedY });
        (effectRotate.tween.gotoValue, effectRotate.tween.ease) = (0, grows);
    }

    /// <summary>From 0 to 1 once it moves.</summary>
    protected float amplitude => effectRotate.tween.value;

    void move()
    {
        // Only the goal jumps; amplitude follows by the tween's ease. A further message leaves the
        // goal at 1 and just repeats the whitening and the rattle.
        effectRotate.tween.gotoValue = 1;
        whiten(WHITE_ON_MOVE);
        EffectShakeRotateUI.addToActor(this, clip!, RATTLE);
    }

    public override void onOutroTimeComplete() => fadeAway(FADES);

    public override void receiveMessage(string str) => MESSAGES.receiveWhole(this, str);

    public override void foretell(Foretold danger, float from, float to)
    {
        // A piece without physics is foretold as standing still.
        var physics = physicComponent;
        danger.add(new(px, py, physics?.vx ?? 0, physics?.vy ?? 0, this is Telvo_Crown ? 90 : 150, 0, from, from + 2 * Foretold.SURE, 0));
    }
}

public class Telvo_Crown : TelvoRegalia
{
    const int ROCKS = 5, ROCK_SPEED = 3, RIPPLE = 2;

    public readonly LogicRotateDance logicDance;

    public Telvo_Crown() : base(ModelFlashAnimationEnum.FX_TELVO_CROWN, 50, -250, 0.5f, 1, BossMoves.onHard(0.003f, 0.006f))
    {
        logicDance = addComponent(new LogicRotateDance(clip) { angle = ROCKS, rotSpeed = 0 });
        GameEffectPlayOnce.createStaticFx(layers.backFxVisual, ModelFlashAnimationEnum.FX_RIPPLE_SINGLE_PINK_ANIM, 0, 0)
            .renderComponent!.animView.setScale(RIPPLE);
    }

    public static Spawn create() => new Telvo_Crown();

    public override void update()
    {
        // Set ahead of the base update, so the rocking is given the latest amplitude: at 0.5 the
        // speed is 1.5.
        logicDance.rotSpeed = amplitude * ROCK_SPEED;
        base.update();
    }
}

public class Telvo_Scepter : TelvoRegalia
{
    const int LEANS = 21, TURN_SPEED = 7, ASIDE = 160;

    public readonly LogicRotate logicRotate;

    public Telvo_Scepter() : base(ModelFlashAnimationEnum.FX_TELVO_SCEPTER, 450, 250, 1, 1, BossMoves.onHard(0.002f, 0.005f))
    {
        view.rotation = LEANS;
        logicRotate = LogicRotate.addToActor(this);
    }

    public static Spawn create() => new Telvo_Scepter();

    public override void update()
    {
        logicRotate.rotateSpeed = amplitude * TURN_SPEED;
        // The scepter is drawn 160 to the side while at rest, 80 at half amplitude and 0 at full,
        // so it slides onto its path as the motion grows. This shifts the picture and leaves px
        // alone.
        renderComponent!.xVisualOffset = (1 - amplitude) * ASIDE;
        base.update();
    }
}

/// <summary>Thrown straight across the view.</summary>
public class Telvo_ScepterThrow : Prop
{
    const float SIZE = 0.75f;
    const int FAR_OUTSIDE = 500;

    public float speed = 5;
    /// <summary>Degrees.</summary>
    public float rotation;
    public readonly LogicRotate logicRotate;

    public Telvo_ScepterThrow()
    {
        show(layers.enemyVisual, ModelFlashAnimationEnum.FX_TELVO_SCEPTER);
        view.setScale(SIZE);
        physicComponent = PhysicComponent.addToActor(this);
        logicRotate = LogicRotate.addToActor(this);
        // The wide margin lets the scepter start well outside the view, and fly well out of it,
        // before it is removed.
        LogicDestroyOutsideOfCamBounds.addToActor(this).offset = FAR_OUTSIDE;
    }

    public static Spawn create() => new Telvo_ScepterThrow();

    public override void applyParams(MetaSpawnParamGroup m)
    {
        base.applyParams(m);
        // Replaces the default of 5 with the song's value, which sets both the flight and the
        // spin.
        speed = m.getNumber(ModelParamEnum.SPEED);
        rotation = m.getNumber(ModelParamEnum.ROTATION_OFFSET);
        (physicComponent!.vx, physicComponent.vy) = (MyMath.myCos(rotation) * speed, MyMath.mySin(rotation) * speed);
        // The spin follows the heading: at 0 degrees the scepter flies right and turns by +speed,
        // at 180 it flies left and turns by -speed. Headings from 180 up count as leftward here,
        // straight up (270) included.
        logicRotate.rotateSpeed = rotation >= 180 ? -speed : speed;
    }

    public override void start()
    {
        base.start();
        puff(layers.backFxVisual, px, py, 2);
    }

    public override void foretell(Foretold danger, float from, float to)
    {
        var physics = physicComponent;
        danger.add(new(px, py, physics?.vx ?? 0, physics?.vy ?? 0, 150, 0, from, from + 2 * Foretold.SURE, 0));
    }
}
