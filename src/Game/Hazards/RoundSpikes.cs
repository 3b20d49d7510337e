namespace Qvx.Game;

/// <summary>
/// The spiked ball: it bursts into view and flies until it has left it. Bosses throw it, too: they set its public fields, place and velocity
/// before it starts. It hurts by the collision circle in its art.
/// </summary>
public class RoundSpikes : Enemy
{
    const float SIZE_OF_ART = 25;
    const int FASTEST = 50, SMALLEST = 10;

    static readonly Messages<RoundSpikes> MESSAGES = new()
    {
        { "setRotateSpeed", (ball, speed) => ball.rotateSpeed = speed },
        { "setSpeed", (ball, speed) => ball.flyAt(speed) },
    };

    public float speed;
    public float size;
    public bool hasFxOnStart;
    public ModelFlashAnimation modelFlashAnim = null!;
    /// <summary>How much later than others it ends outside the view.</summary>
    public float outOfBoundsBuffer;
    /// <summary>So many steps it is dull and harmless.</summary>
    public int wakesAfter;
    /// <summary>Degrees a step.</summary>
    public float rotateSpeed;
    /// <summary>Where a song sends it, in degrees.</summary>
    public float direction;

    bool isThrown;

    public static Spawn create() => new RoundSpikes();

    /// <summary>One of hundreds, from a pool: whoever watches it needs a <see cref="Held"/>. It comes without a burst.</summary>
    public static RoundSpikes throwFrom(float x, float y, float size)
    {
        var ball = (RoundSpikes?)SpawnPoolManager.UnpoolSpawn(typeof(RoundSpikes)) ?? new RoundSpikes { isThrown = true };
        ball.hasFxOnStart = false;
        ball.size = size;
        ball.setPos(x, y);
        ball.physicComponent!.stopMovement();
        return ball;
    }

    public override void Init()
    {
        modelFlashAnim = ModelFlashAnimationEnum.ENEMY_ROUND_SPIKES_ANIM;
        speed = rotateSpeed = 5;
        size = 10;
        hasFxOnStart = true;
        outOfBoundsBuffer = direction = 0;
        wakesAfter = 0;
        base.Init();
        physicComponent = PhysicComponent.addToActorAgain(this);
        setRandomPos();
        refresh();
    }

    protected override bool hurtsByCircle => false;
    protected override RenderComponent createRender() =>
        RenderComponent.addToActorAgain(this, CameraFlashContainers.instance.enemyVisual, modelFlashAnim);

    /// <summary>Behind heroes and enemies.</summary>
    public static Spawn createUnder()
    {
        var ball = new RoundSpikes();
        ball.renderComponent!.animView.addChildOnNewParent(CameraFlashContainers.instance.backFxVisual);
        return ball;
    }

    public override void setRandomPos()
    {
        var view = CameraFlash.mainCamera.boundsFOV;
        px = view.right;
        py = view.y + view.height * draw(0);
        physicComponent!.vx = 0;
        physicComponent.vy = draw(1) * 10 - 5;
    }

    public override void applyParams(MetaSpawnParamGroup m)
    {
        base.applyParams(m);
        rotateSpeed = m.hasParam(ModelParamEnum.ROTATE_SPEED) ? m.getNumber(ModelParamEnum.ROTATE_SPEED) : 5;
        speed = Utils.minMax(m.getNumber(ModelParamEnum.SPEED), 0, FASTEST);
        size = MathF.Max(SMALLEST, m.getNumber(ModelParamEnum.SIZE));
        hasFxOnStart = m.getBool(ModelParamEnum.SHOW_APPEAR_FX);
        modelFlashAnim = m.getFlashAnimStr("visual", ModelFlashAnimationEnum.ENEMY_ROUND_SPIKES_ANIM);
        direction = m.getNumber(ModelParamEnum.DIRECTION);
        flyAt(speed);
        refresh();
    }

    void flyAt(float speed)
    {
        physicComponent!.vx = MyMath.myCos(direction) * speed;
        physicComponent.vy = MyMath.mySin(direction) * speed;
    }

    public override void start()
    {
        base.start();
        // a rewind may have ended it before it began, and its parts serve others by now
        if (destroyed) return;
        if (hasFxOnStart) createAppearFx();
        if (logicDestroyOutSideOfCamBounds != null) logicDestroyOutSideOfCamBounds.offset = outOfBoundsBuffer + 2 * size;
        refresh();
        if (wakesAfter > 0) EffectSpawn.wakeLater(this, wakesAfter);
    }

    public override void refresh()
    {
        if (destroyed) return;
        renderComponent!.setAnim(modelFlashAnim);
        renderComponent.animView.setScale(size / SIZE_OF_ART);
        base.refresh();
    }

    public override void update()
    {
        base.update();
        if (!destroyed) renderComponent!.animView.rotation += rotateSpeed * GameSpeed.speed;
    }

    /// <summary>Also for those who end a ball themselves.</summary>
    public GameEffect createAppearFx() => createBurst();

    public void setScale(float scale)
    {
        size = scale * SIZE_OF_ART;
        refresh();
    }

    public override void receiveMessage(string str) => MESSAGES.receive(this, str);

    public override void destroy()
    {
        if (destroyed) return;
        base.destroy();
        if (isThrown) SpawnPoolManager.PoolSpawn(typeof(RoundSpikes), this);
    }

    public static void foretell(Forecast ahead) => ahead.fly(ahead.m.getNumber(ModelParamEnum.DIRECTION), ahead.size * 0.8f);

    public override void foretell(Foretold danger, float from, float to) => danger.flying(this, size);
}
