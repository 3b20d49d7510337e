/*
 * Steers a spinning pair of shears by messages from its song. The parameters of the entry set its
 * turning, its angle and whether it rattles at the start. "rotateSpeed" sends it round an ellipse,
 * "goDown" gives it a speed downwards, and "stopToDestroy" halts it and fades it out.
 */
namespace Qvx.Game;

/// <summary>A pair of shears that spins on the spot, goes round the view when it is told to, and drops out of it in the end.</summary>
public class PlenuScythe : Prop
{
    const float SIZE = 0.75f;
    const int FAR_OUTSIDE = 200, INTRO_RATTLE = 15, END_RATTLE = 30, FADES = 60, FALLS_TURNING = 25;

    static readonly Messages<PlenuScythe> MESSAGES = new()
    {
        { "rotateSpeed", (scythe, speed) => scythe.goRound(speed) },
        { "goDown", scythe => scythe.goDown() },
        { "stopToDestroy", scythe => scythe.stopToDestroy() },
    };

    public readonly LogicRotate logicRotate;
    public bool doIntroShake;
    /// <summary>Of an actor once it has been told to go round.</summary>
    public readonly EffectRotateWithTween effectRotate;

    public PlenuScythe()
    {
        show(layers.enemyVisual, ModelFlashAnimationEnum.FX_PLENU_SCYTHE);
        view.setScale(SIZE);
        physicComponent = PhysicComponent.addToActor(this);
        logicRotate = LogicRotate.addToActor(this);
        // Its wide path can lead it past the edge, so it only counts as gone 200 units outside.
        LogicDestroyOutsideOfCamBounds.addToActor(this).offset = FAR_OUTSIDE;
        effectRotate = new()
        {
            xDistance = BossMoves.onHard(640, 540), yDistance = BossMoves.onHard(50, 250), speedRotX = 1, speedRotY = BossMoves.onHard(3, 1.5f),
        };
        effectRotate.tween.ease = BossMoves.onHard(0.01f, 0.02f);
    }

    public static Spawn create() => new PlenuScythe();

    public override void applyParams(MetaSpawnParamGroup m)
    {
        base.applyParams(m);
        logicRotate.rotateSpeed = m.getNumberStr("rotateSpeed");
        view.rotation = m.getNumber(ModelParamEnum.ROTATION_OFFSET);
        // Read by start, so the parameters have to be applied before that.
        doIntroShake = m.getBoolStr("doIntroShake");
        refresh();
    }

    public override void start()
    {
        base.start();
        if (doIntroShake) rattle(INTRO_RATTLE);
    }

    void rattle(float force) => EffectShakeRotateUI.addToActor(this, clip!, force);

    void goRound(float speed)
    {
        logicRotate.rotateSpeed = speed;
        // Attached on the first message only. A later one just changes the speed and switches the
        // path on again, for instance after stopToDestroy.
        if (effectRotate.actor == null) addComponent(effectRotate);
        else effectRotate.setEnabled(true);
    }

    void goDown()
    {
        physicComponent!.vy = BossMoves.onHard(5, 8);
        logicRotate.rotateSpeed = FALLS_TURNING;
    }

    void stopToDestroy()
    {
        logicRotate.rotateSpeed = 0;
        effectRotate.setEnabled(false);
        rattle(END_RATTLE);
        fadeAway(FADES);
    }

    public override void receiveMessage(string str) => MESSAGES.receive(this, str);

    public override void foretell(Foretold danger, float from, float to)
    {
        var physics = physicComponent;
        // The speed goes along, so the forecast follows it down after goDown; without physics it
        // counts as standing still.
        danger.add(new(px, py, physics?.vx ?? 0, physics?.vy ?? 0, 150, 0, from, from + 2 * Foretold.SURE, 0));
    }
}
