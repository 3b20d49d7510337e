namespace Qvx.Game;

/// <summary>
/// The spinning square that flies across the view, from a pool. Bosses throw it, too: they set its place, its velocity and the public fields
/// before it starts. It hurts by the collision shapes in its art.
/// </summary>
public class Square : Enemy
{
    public const float RADIUS = 16;
    const float SPEED = 5;

    public float speed;
    /// <summary>Degrees a step.</summary>
    public float rotSpeed;
    /// <summary>How likely a square for any side turns towards a hero when it starts.</summary>
    public float prctChanceToAim;
    public bool showAppearFx;
    /// <summary>Where it flies to; none for squares that no song made.</summary>
    public ModelSide? modelSide;

    public static Square create() => (Square?)SpawnPoolManager.UnpoolSpawn(typeof(Square)) ?? new Square();

    public ShadowRenderComponent shadowRender => (ShadowRenderComponent)renderComponent!;

    protected override bool hurtsByCircle => false;

    protected override RenderComponent createRender()
    {
        var layers = CameraFlashContainers.instance;
        var render = ShadowRenderComponent.addToActorShadowAgain(this, layers.foreFxVisual, ModelFlashAnimationEnum.ENEMY_SQUARE_ANIM);
        render.shadowOffset.x = render.shadowOffset.y = 2;
        render.animShadowView.addChildOnNewParent(layers.enemyVisual);
        return render;
    }

    public override void Init()
    {
        base.Init();
        modelSide = null;
        prctChanceToAim = 0.2f;
        showAppearFx = true;
        speed = SPEED;
        rotSpeed = 15;
        physicComponent = PhysicComponent.addToActorAgain(this);
        setRandomPos();
        refresh();
    }

    /// <summary>From the right edge towards the place where the camera started, more or less.</summary>
    public override void setRandomPos()
    {
        var camera = CameraFlash.mainCamera;
        px = camera.boundsFOV.right;
        py = camera.getRandomYInBounds(draw(0));
        flyTowards(camera.startingPos.x, camera.startingPos.y);
        physicComponent!.vy += draw(1) * 10 - 5;
    }

    void flyTowards(float x, float y)
    {
        physicComponent!.vx = x - px;
        physicComponent.vy = y - py;
        physicComponent.normalize(speed);
    }

    public override void applyParams(MetaSpawnParamGroup m)
    {
        base.applyParams(m);
        speed = m.getNumber(ModelParamEnum.SPEED);
        if (speed <= 0) speed = SPEED;
        showAppearFx = m.getBool(ModelParamEnum.SHOW_APPEAR_FX);
        modelSide = m.getSide();
        if (!modelSide.hasToPickRandomSide()) modelSide.setVelocity(physicComponent!, speed);
        refresh();
    }

    public override void start()
    {
        base.start();
        createShowAppearFx();
        checkToGotTowardsPlayer();
    }

    public void createShowAppearFx()
    {
        if (!showAppearFx) return;
        var burst = createBurst();
        burst.physicComponent!.gravX = physicComponent!.gravX;
        burst.physicComponent.gravY = physicComponent.gravY;
    }

    public void checkToGotTowardsPlayer()
    {
        if (modelSide?.isAny() != true || draw(2) > prctChanceToAim) return;
        if (GameScene.instance.getRandomHero() is { } hero) flyTowards(hero.px, hero.py);
    }

    public override void update()
    {
        base.update();
        if (!destroyed) renderComponent!.animView.rotation += rotSpeed * GameSpeed.speed;
    }

    public override void destroy()
    {
        if (destroyed) return;
        base.destroy();
        SpawnPoolManager.PoolSpawn(typeof(Square), this);
    }

    public static void foretell(Forecast ahead) => ahead.fly(ahead.m.getSide().getAngle(), RADIUS);

    public override void foretell(Foretold danger, float from, float to) => danger.flying(this, RADIUS);
}
