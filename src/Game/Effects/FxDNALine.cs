/*
 * Lays a curved row of pieces that swing across it and strike one by one. initWithMetaspawn reads
 * the shape, and start walks the whole path at once, handing each place to LogicLayPieces, which
 * calls createParticle for it. The strand destroys itself with the last planned piece, while the
 * pieces go on by their own timing. Each FxDNALineParticle comes from a shared pool, does damage
 * only between its strike and its outro, and has to be reset before it is used again.
 */
namespace Qvx.Game;

/// <summary>A twisted strand: pieces that swing across their line, each a little behind the one before.</summary>
public class FxDNALine : EffectSpawn
{
    const int SMALLEST = 10, MOST = 100;
    const float GAP = 1.1f, PHASE = 10;

    public int numSquare;
    int planned;
    public readonly List<Held> allSquares = [];
    /// <summary>The way of the next piece, and how much it turns from one to the next. Degrees.</summary>
    public float rotation, rotationSpeed;
    public float size = 40, distBetweenDot = 40;
    /// <summary>Milliseconds from one piece to the next.</summary>
    public float delay;
    public ModelFlashAnimation modelAnim = ModelFlashAnimationEnum.ENEMY_APPEAR_SQUARE_PRE_PARADISE_1_ANIM;
    public int limit = MOST;
    /// <summary>How fast and how far the pieces swing.</summary>
    public float widthSpeed = 20, width = 20;
    public bool reversed;
    /// <summary>It belongs to the heroes, and hurts nobody by itself.</summary>
    public bool isFullPowerParticle;

    public static Spawn create() => new FxDNALine();

    public override void setRandomPos() => placeInView(0, 0, keyX: 0, keyY: 0);

    public override void initWithMetaspawn(MetaSpawn m)
    {
        base.initWithMetaspawn(m);
        var values = m.metaParams;
        size = MathF.Max(SMALLEST, values.getNumber(ModelParamEnum.SIZE));
        distBetweenDot = values.getNumber(ModelParamEnum.DIST_BETWEEN_DOT);
        rotation = values.getNumber(ModelParamEnum.ROTATION_OFFSET);
        rotationSpeed = values.getNumber(ModelParamEnum.WIGGLE_SPEED);
        limit = (int)MathFlash.round(values.getNumber(ModelParamEnum.LIMIT));
        // MOST only stands in for a missing limit or one below 1; a larger limit from the song is
        // kept.
        if (limit < 1) limit = MOST;
        delay = values.getNumber(ModelParamEnum.DELAY_BETWEEN_DOT);
        width = values.getNumber(ModelParamEnum.WIDTH);
        widthSpeed = values.getNumber(ModelParamEnum.WIDTH_SPEED);
        modelAnim = values.getFlashAnimStr("customChoice", modelAnim);
        refresh();
    }

    public override void start()
    {
        base.start();
        var pieces = addComponent(new LogicLayPieces(delay, createParticle));
        float x = px, y = py, way = rotation;
        // The first piece is laid even when it is out of view. After that the path ends at the
        // limit or at the first place off the screen, and the margin of twice the size lets big
        // pieces go fully out. A distance of 40 makes steps of 44.
        do
        {
            pieces.add(x, y, way);
            x += distBetweenDot * GAP * MyMath.myCos(way);
            y += distBetweenDot * GAP * MyMath.mySin(way);
            way = FxSquareLine.wrap(way + rotationSpeed);
        }
        while (pieces.count < limit && !LogicDestroyOutsideOfCamBounds.isOutsideOfScreen(x, y, 2 * size, 2 * size));
        // createParticle compares against this number, so no piece may be made before the loop is
        // over: with planned still at 0, the first one would destroy the strand.
        planned = pieces.count;
    }

    void createParticle(float x, float y, float way)
    {
        var particle = FxDNALineParticle.create(this, modelAnim, x, y, size, way);
        particle.isFullPowerParticle = isFullPowerParticle;
        // Counts the piece and shifts its swing against the one before: at a widthSpeed of 20 the
        // phases are 0, 200, 400 degrees and so on.
        var phase = widthSpeed * PHASE * numSquare++;
        // The swing is at a right angle to the path: for a way of 0 and a width of 20 the
        // distances are 0 and -20.
        var swing = EffectRotate.addToActorAdvanced(particle, MyMath.myCos(way - 90) * width, MyMath.mySin(way - 90) * width, widthSpeed, widthSpeed);
        swing.rotX = phase + (reversed ? 180 : 0);
        swing.rotY = phase + 90;
        allSquares.Add(new Held(particle));
        if (numSquare >= planned) destroy();
    }
}

/// <summary>A piece of a strand. It hurts by a circle of its own.</summary>
public class FxDNALineParticle : AppearingPiece
{
    static readonly ActorPool<FxDNALineParticle> m_pool = new();

    public bool canDamage, isFullPowerParticle;
    public float colRadius;

    public static int PoolSize() => m_pool.Size;
    public static FxDNALineParticle create() => m_pool.Unpool() ?? new FxDNALineParticle();

    public static FxDNALineParticle create(Spawn owner, ModelFlashAnimation look, float x, float y, float size, float rotation)
    {
        var particle = create();
        particle.appear(owner, look, x, y, size, rotation, stays: true);
        // Set after appear, as Init puts the radius back to 0. A size of 40 gives a radius of 20.
        particle.colRadius = size * 0.5f;
        return particle;
    }

    protected override void Init()
    {
        base.Init();
        // A pooled piece still carries the values of its last use, which must not leak into the
        // next strand.
        canDamage = isFullPowerParticle = false;
        colRadius = 0;
    }

    protected override void onStrike()
    {
        base.onStrike();
        canDamage = true;
    }

    protected override void onWaitIdle()
    {
        // Without an outro time there is nothing to wait for, so the piece crumbles at once.
        if (outroTime > 0) base.onWaitIdle();
        else startOutro();
    }

    /// <summary>What crumbles is harmless.</summary>
    protected override void startOutro()
    {
        base.startOutro();
        canDamage = false;
    }

    public override void update()
    {
        base.update();
        // Checked after the base step, so a strike or an outro that begins in this step counts
        // already.
        if (canDamage && !isFullPowerParticle) CollisionCircleComponent.attackTargets(this, Hero.allCollisionEnemy, px, py, colRadius, 0, 0);
    }

    protected override void goToPool()
    {
        canDamage = false;
        m_pool.Pool(this);
    }
}
