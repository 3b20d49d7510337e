/*
 * Moves an enemy over the view in strokes timed by the music. applyParams puts the actor on an
 * edge and hands its logic component the interval and the first heading; start then makes the
 * first burst. Each burst sets the velocity and books two calls: the choice of the next heading at
 * half the interval, and the next burst at the end. In between, update damps the velocity and
 * turns the art towards the heading that the next burst will take.
 */
namespace Qvx.Game;

/// <summary>It swims in bursts on the music, and turns between them, always by the same angle. It hurts by its art.</summary>
public class TriangleSquid : Enemy
{
    const int BORDER = 200, SPREAD = 30;

    public readonly LogicTriangleSquid logicSquid;

    public TriangleSquid()
    {
        physicComponent = PhysicComponent.addToActor(this);
        setRandomPos();
        logicSquid = addComponent(new LogicTriangleSquid(this));
        refresh();
    }

    public static Spawn create() => new TriangleSquid();

    protected override bool hurtsByCircle => false;

    protected override RenderComponent createRender() =>
        RenderComponent.addToActor(this, CameraFlashContainers.instance.enemyVisual, ModelFlashAnimationEnum.ENEMY_TRIANGLE_SQUID_ANIM);

    public override void setRandomPos()
    {
        px = CameraFlash.mainCamera.boundsFOV.right;
        py = CameraFlash.mainCamera.getRandomYInBoundsAwayFromBorder(draw(0), BORDER);
    }

    public override void applyParams(MetaSpawnParamGroup m)
    {
        base.applyParams(m);
        var side = m.getSide();
        if (side.hasToPickRandomSide()) side = ModelSideEnum.pickRandomSide(draw(1));
        side.setToCamEdge(this);
        side.setPosOfActorRandomAwayFromBound(this, BORDER);
        // Applied after the side, so a place set by the position parameter wins over the place on
        // the edge.
        m.getPosition()!.setPosToActor(this, draw(-1));
        logicSquid.timeBetweenBurst = m.getNumber(ModelParamEnum.SPEED);
        // Straight across the view, give or take SPREAD: a draw of 0.5 adds nothing, 0.75 adds 15
        // degrees.
        logicSquid.nextRot = side.getOpposite().getAngle() + SPREAD * (2 * draw(2) - 1);
        refresh();
    }
}

/// <summary>The strokes of a squid.</summary>
public class LogicTriangleSquid(TriangleSquid spawn) : ActorComponent
{
    const uint FLASH = 0x0FFFFF;
    const float SHORTEST = 100;

    public DisplayObject? squidContainer;
    /// <summary>Units a step at a burst.</summary>
    public float speed = 7;
    /// <summary>Milliseconds of the music.</summary>
    public float timeBetweenBurst = 1000;
    /// <summary>Degrees.</summary>
    public float nextRot = 150 + 60 * MyMath.randomFromMetaSpawn(spawn.metaSpawn, 0);
    public float angleError = 90;

    /// <summary>
    /// The interval is raised to SHORTEST only here, so it must be set before this runs. The
    /// negated comparison also catches NaN, which a plain less-than test would let through.
    /// </summary>
    public override void start()
    {
        base.start();
        // no time at all would be a burst without end
        if (!(timeBetweenBurst >= SHORTEST)) timeBetweenBurst = SHORTEST;
        spawn.addComponent(new LogicSquashBasedOnPhysic());
        squidContainer = spawn.renderComponent!.animView.anim?.getChildByName("SquidContainer");
        if (squidContainer != null) squidContainer.rotation = nextRot;
        burst();
    }

    public void burst()
    {
        burstInDirection(nextRot);
        TimerBasedOnMusic.addWaitCallFctToActor(spawn, chooseNextRot, timeBetweenBurst * 0.5f);
        TimerBasedOnMusic.addWaitCallFctToActor(spawn, burst, timeBetweenBurst);
    }

    public void burstInDirection(float rot)
    {
        // The cast drops the fraction of a degree, so 150.9 flies as 150.
        spawn.physicComponent!.vx = speed * MyMath.myCos((int)rot);
        spawn.physicComponent.vy = speed * MyMath.mySin((int)rot);
    }

    public void chooseNextRot()
    {
        nextRot += angleError * (2 * MyMath.randomFromMetaSpawn(spawn.metaSpawn, 1) - 1);
        slowDown(0.3f);
        EffectSquash.addToActor(spawn).numRevolution = 2;
        EffectFadeOut.addToActor(spawn, 5, FLASH);
    }

    void slowDown(float share)
    {
        spawn.physicComponent!.vx *= share;
        spawn.physicComponent.vy *= share;
    }

    public override void update()
    {
        base.update();
        // Compounds at each update: after about 35 of them half the speed is left.
        slowDown(0.98f);
        // The remainder takes the short way round. From 350 to 10 the difference of -340 becomes
        // 20, and a twentieth of it, 1 degree, is turned now.
        if (squidContainer != null) squidContainer.rotation += MathF.IEEERemainder(nextRot - squidContainer.rotation, 360) * 0.05f;
    }
}
