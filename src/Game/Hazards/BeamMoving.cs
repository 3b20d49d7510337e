namespace Qvx.Game;

/// <summary>A beam that slides sideways, and may slow down and shrink to nothing. It ends outside the view.</summary>
public class BeamMoving : Beam
{
    public float speed;
    /// <summary>What each step takes off the size.</summary>
    public float reduceSize;
    /// <summary>What each step multiplies the speed by.</summary>
    public float reduceSpeed;
    public bool reverseSpeed;

    public BeamMoving()
    {
        physicComponent = PhysicComponent.addToActor(this);
        logicRenderBasedOnWarning.destroyActorIfFarFromBeginning = logicRenderBasedOnWarning.destroyActorOnEnd = false;
        LogicDestroyOutsideOfCamBounds.addToActor(this);
    }

    public static Spawn create() => new BeamMoving();

    public override void initWithMetaspawn(MetaSpawn m)
    {
        base.initWithMetaspawn(m);
        // a rewind brings it back in the middle of its way
        for (var missed = (int)(timeline.getDeltaFromWarning() * EngineTime.STEPS_PER_SECOND / 1000); missed > 0 && !destroyed; missed--)
        {
            moveBy(physicComponent!.vx, physicComponent.vy);
            checkForSize();
        }
    }

    public override void applyParams(MetaSpawnParamGroup m)
    {
        base.applyParams(m);
        speed = m.getNumber(ModelParamEnum.SPEED);
        angle -= 90;
        reduceSize = m.getNumber(ModelParamEnum.REDUCE_SIZE) * 0.01f;
        reduceSpeed = MathF.Min(1, m.getNumber(ModelParamEnum.REDUCE_SPEED_EASE) * 0.01f);
        reverseSpeed = m.getBool(ModelParamEnum.REVERSE_SPEED);
        refresh();
    }

    protected override void showLook()
    {
        base.showLook();
        if (beamMc is { } beam) beam.scaleX = scale;
        if (physicComponent == null) return;
        var forward = reverseSpeed ? -speed : speed;
        physicComponent.vx = MyMath.myCos(angle + 90) * forward;
        physicComponent.vy = MyMath.mySin(angle + 90) * forward;
    }

    public override void update()
    {
        base.update();
        checkForSize();
    }

    public void checkForSize()
    {
        if (destroyed || timeline.isBeforeWarning()) return;
        scale -= reduceSize;
        speed *= reduceSpeed;
        if (scale <= 0) destroy();
        else refresh();
    }

    public new static void foretell(Forecast ahead)
    {
        // it moves from its warning on, at a right angle to its line
        var speed = ahead.m.getNumber(ModelParamEnum.SPEED) * (ahead.m.getBool(ModelParamEnum.REVERSE_SPEED) ? -1 : 1);
        var (sin, cos) = StableMathF.SinCos(ahead.turn * MathF.PI / 180);
        float x = ahead.x + cos * speed * ahead.warned, y = ahead.y + sin * speed * ahead.warned;
        ahead.danger.add(new(x, y, sin, -cos, BASE_BEAM_RADIUS * ahead.scale, 2000, 0, Foretold.FOREVER, 0) { Slides = speed });
    }
}
