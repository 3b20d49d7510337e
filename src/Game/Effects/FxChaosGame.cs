namespace Qvx.Game;

/// <summary>
/// A point jumps again and again a part of the way to a corner of a polygon, any of them, and leaves a small square wherever it comes down.
/// With three corners and half of the way they draw triangles within triangles. All of them hurt.
/// </summary>
public class FxChaosGame : EffectSpawn
{
    const int A_STEP = 5, FEWEST = 3;
    const float SHORTEST = 0.01f, LITTLE = 0.1f, FARTHEST = 2;

    public int numPoints = FEWEST;
    public float size = 325;
    /// <summary>The part of the way to a corner.</summary>
    public float moveScalePrct = 0.5f;
    /// <summary>Where the first corner is, in degrees.</summary>
    public float rotationOffset;
    public readonly List<Point> randomPoints = [];
    public readonly List<FxChaosGameDot> allDots = [];
    readonly Point nextPoint = new();
    int drawn;

    public static Spawn create() => new FxChaosGame();

    public override void initWithMetaspawn(MetaSpawn m)
    {
        base.initWithMetaspawn(m);
        var values = m.metaParams;
        size = values.getNumber(ModelParamEnum.SIZE);
        rotationOffset = values.getNumber(ModelParamEnum.ROTATION_OFFSET);
        numPoints = Math.Max(FEWEST, (int)MathFlash.round(values.getNumber(ModelParamEnum.NUM_POINTS)));
        moveScalePrct = values.getNumber(ModelParamEnum.MOVE_SCALE);
        moveScalePrct = moveScalePrct < SHORTEST ? LITTLE : MathF.Min(moveScalePrct, FARTHEST);
    }

    public override void start()
    {
        base.start();
        restart();
    }

    public void restart()
    {
        removeDots();
        randomPoints.Clear();
        for (var i = 0; i < numPoints; i++)
        {
            var angle = 360f / numPoints * i + rotationOffset;
            var corner = new Point(px + size * MyMath.myCos(angle), py + size * MyMath.mySin(angle));
            randomPoints.Add(corner);
            createDotAt(corner.x, corner.y);
        }
        nextPoint.setTo(px, py);
    }

    public void createDotAt(float x, float y) => allDots.Add(FxChaosGameDot.create(x, y, isAwake: !isAsleep));

    public override void onWarningTimeComplete()
    {
        foreach (var dot in allDots) dot.setAwake(true);
    }

    public override void update()
    {
        base.update();
        for (var i = 0; i < A_STEP; i++)
        {
            var corner = randomPoints[(int)(draw(drawn++) * randomPoints.Count)];
            nextPoint.x += (corner.x - nextPoint.x) * moveScalePrct;
            nextPoint.y += (corner.y - nextPoint.y) * moveScalePrct;
            createDotAt(nextPoint.x, nextPoint.y);
        }
        if (timeline.isIdleTimeComplete()) destroy();
    }

    void removeDots()
    {
        for (var i = allDots.Count - 1; i >= 0; i--) allDots[i].destroy();
        allDots.Clear();
    }

    public override void destroy()
    {
        if (destroyed) return;
        base.destroy();
        removeDots();
    }

    public override void foretell(Foretold danger, float from, float to)
    {
        danger.disc(px, py, size * 0.55f, 0, to);
        foreach (var corner in randomPoints) danger.band(px, py, MyMath.GetRotation(corner.x, px, corner.y, py), 70, 0, to, length: size);
    }
}

/// <summary>A small square that stays where it is and hurts; from a pool.</summary>
public class FxChaosGameDot : Actor
{
    const float SCALE = 0.25f;

    static readonly ActorPool<FxChaosGameDot> m_pool = new();

    bool isAwake;

    FxChaosGameDot() => Init();

    public static int PoolSize() => m_pool.Size;

    public static FxChaosGameDot create(float x, float y, bool isAwake)
    {
        var dot = m_pool.Unpool() ?? new FxChaosGameDot();
        dot.setPos(x, y);
        dot.setAwake(isAwake);
        dot.refresh();
        return dot;
    }

    void Init()
    {
        GameScene.instance.enemyManager.add(this);
        renderComponent = RenderComponent.addToActorAgain(this, CameraFlashContainers.instance.backFxVisual, ModelFlashAnimationEnum.ENEMY_SQUARE_ANIM);
        renderComponent.animView.setScale(SCALE);
    }

    public void setAwake(bool b)
    {
        isAwake = b;
        var clip = renderComponent!.animView.anim;
        EffectSpawn.setAwake(clip, b);
        // the hits are worked out here, not by the shapes of the clip
        clip?.SetVisualColEnabledRecur(false);
    }

    public override void update()
    {
        base.update();
        if (isAwake)
            CollisionRectangleComponent.attackTargets(this, Hero.allCollisionEnemy, px, py, SCALE, SCALE, renderComponent!.animView.rotation);
    }

    public override void destroy()
    {
        if (destroyed) return;
        base.destroy();
        m_pool.Pool(this);
    }

    public override void OnPool()
    {
        base.OnPool();
        GameScene.letGo(this);
    }

    public override void OnUnPool()
    {
        base.OnUnPool();
        Init();
    }
}
