/*
 * Two enemies that each make one RoundSpikes ball in every update until they are destroyed. Their
 * constructors set usable defaults, and initWithMetaspawn replaces them with the values of the
 * level. The random values of a ball come from draw with numParticle as a running index, which
 * createParticle moves on by as many indices as it has used. The balls are actors of their own and
 * keep flying when their source is gone.
 */
namespace Qvx.Game;

/// <summary>Spiked balls stream across a band, one a step.</summary>
public class FxAvalanche : Enemy
{
    /// <summary>
    /// Degrees in all, so the direction strays at most 15 to either side of rotation.
    /// </summary>
    const float SPREAD = 30;

    public float speed = 15, width = 720, rotation;
    public int numParticle;
    public readonly LogicStickToCam logicStickToCam;

    public FxAvalanche()
    {
        logicStickToCam = addComponent(new LogicStickToCam { enabled = false });
        setRandomPos();
    }

    public static Spawn create() => new FxAvalanche();

    public override void setRandomPos()
    {
        rotation = 45;
        px = CameraFlash.mainCamera.boundsFOV.left;
    }

    public override void initWithMetaspawn(MetaSpawn m)
    {
        base.initWithMetaspawn(m);
        var values = m.metaParams;
        speed = values.getNumber(ModelParamEnum.SPEED);
        rotation = values.getNumber(ModelParamEnum.ROTATION_OFFSET);
        width = values.getNumber(ModelParamEnum.WIDTH);
        var place = values.getPosition()!;
        // The place is given from the corner of the canvas; taking off half its size makes it an
        // offset from the middle. It is stored even when following the camera is switched off.
        logicStickToCam.pos.setTo(place.xAsNumber() - Canvas.WIDTH / 2f, place.yAsNumber() - Canvas.HEIGHT / 2f);
        logicStickToCam.enabled = values.getBool(ModelParamEnum.FOLLOW_CAM);
    }

    public override void update()
    {
        base.update();
        if (destroyed) return;
        createParticle();
        // Checked after createParticle, so the last step still yields a ball.
        if (timeline.isIdleTimeComplete()) destroy();
    }

    void createParticle()
    {
        var angle = rotation + draw(0) * SPREAD - SPREAD / 2;
        // The band lies at right angles to the flight. At 45 degrees and width 720 both parts are
        // about 509 long, and since x and y are drawn separately, the balls start up to 255 from
        // px and py on each axis.
        float bandX = MyMath.myCos(angle + 90) * width, bandY = MyMath.mySin(angle + 90) * width;
        var ball = new RoundSpikes();
        ball.physicComponent!.vx = MyMath.myCos(angle) * speed;
        ball.physicComponent.vy = MyMath.mySin(angle) * speed;
        ball.physicComponent.gravY = draw(numParticle) * 0.1f + 0.1f;
        ball.setPos(px + (draw(numParticle) - 0.5f) * bandX, py + (draw(numParticle + 1) - 0.5f) * bandY);
        ball.size = draw(numParticle + 2) * 15 + 15;
        ball.refresh();
        // Three indices were used above, numParticle to numParticle + 2; a further draw needs a
        // larger step, or neighbouring balls share values.
        numParticle += 3;
    }
}

/// <summary>A large spinning ball that sheds small ones on its way.</summary>
public class FxShootingStar : Enemy
{
    /// <summary>
    /// SPREAD is in degrees. The negative factor sends what is shed backwards at a tenth of the
    /// speed.
    /// </summary>
    const float SCALE = 4, SPREAD = 60, FALLS_BACK = -0.1f;
    /// <summary>After so many steps what it has shed fades away, and hurts nobody any more.</summary>
    const int PALE = 62;

    public float speed = 15, rotation;
    public int numParticle;

    public FxShootingStar()
    {
        renderComponent!.animView.setScale(SCALE);
        physicComponent = PhysicComponent.addToActor(this);
        LogicRotate.addToActor(this).rotateSpeed = 7;
        setRandomPos();
        refresh();
    }

    public static Spawn create() => new FxShootingStar();

    protected override RenderComponent createRender() =>
        RenderComponent.addToActor(this, CameraFlashContainers.instance.foreFxVisual, ModelFlashAnimationEnum.ENEMY_ROUND_SPIKES_ANIM);

    public override void setRandomPos()
    {
        rotation = 45;
        px = CameraFlash.mainCamera.getRandomXInBounds(draw(0));
        py = CameraFlash.mainCamera.boundsFOV.top;
    }

    /// <summary>
    /// The velocity is set only here, so a later change of speed or rotation alters the shed balls
    /// but not the path of the star.
    /// </summary>
    public override void initWithMetaspawn(MetaSpawn m)
    {
        base.initWithMetaspawn(m);
        rotation = m.metaParams.getNumber(ModelParamEnum.ROTATION_OFFSET);
        speed = m.metaParams.getNumber(ModelParamEnum.SPEED);
        physicComponent!.vx = MyMath.myCos(rotation) * speed;
        physicComponent.vy = MyMath.mySin(rotation) * speed;
    }

    public override void update()
    {
        base.update();
        if (destroyed) return;
        // shown where it is now: the small ones come out of it
        refresh();
        createParticle();
    }

    void createParticle()
    {
        var angle = rotation + draw(numParticle) * SPREAD - SPREAD / 2;
        // Gravity is taken from this velocity, a tenth of it, so a ball speeds up along its own
        // line: at speed 15 it leaves with 1.5 and gains 0.15 a step.
        float vx = MyMath.myCos(angle) * speed * FALLS_BACK, vy = MyMath.mySin(angle) * speed * FALLS_BACK;
        var ball = new RoundSpikes();
        var physic = ball.physicComponent!;
        (physic.vx, physic.vy, physic.gravX, physic.gravY) = (vx, vy, vx * 0.1f, vy * 0.1f);
        ball.setPos(px + draw(numParticle + 1) * 30 - 15, py + draw(numParticle + 2) * 30 - 15);
        ball.size = draw(numParticle + 3) * 15 + 15;
        ball.refresh();
        LogicFadeInAlphaToDestroy.addToActor(ball);
        // The ball may have lost its view or clip by then, so each is checked for null on the way.
        CallbackWaitEffect.addWaitCallFctToActor(ball, () => ball.renderComponent?.animView.anim?.SetVisualColEnabledRecur(false), PALE);
        numParticle += 4;
    }

    public override void foretell(Foretold danger, float from, float to) => danger.flying(this, 100);
}
