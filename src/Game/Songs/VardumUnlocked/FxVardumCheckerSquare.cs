/*
 * Lays checkerboards of warning squares in time with the song. In CheckerSpawn, initWithMetaspawn
 * reads size, tempo and side, start lays the first squares at once and sets a music timer, and
 * onBeat calls nextSquare, where a subclass creates squares, tests hasLeft and steps on.
 * FxVardumCheckerSquare walks a lane two squares wide, and FxVardumCheckerSquareWall lays rows
 * that widen. FxVardumMidBoss makes four walls at a time and keeps some in allWalls, through which
 * its beat pushes them on and deleteAll ends them.
 */
namespace Qvx.Game;

/// <summary>Walks across the view, a step a beat, and leaves the squares of a checkerboard behind. It can turn.</summary>
public abstract class CheckerSpawn : EffectSpawn
{
    protected const float LARGE = 40;
    const int SMALLEST = 10;
    const float MINUTE = 60_000, SLOW = 1000;

    public int numSquare;
    /// <summary>The way it goes, and the way it went at first.</summary>
    public ModelSide modelSide = ModelSideEnum.UP, modelSideStart = ModelSideEnum.UP;
    public float size = LARGE, startingX, startingY;
    /// <summary>Milliseconds from one step to the next.</summary>
    public float delay = SLOW;
    protected TimerBasedOnMusic? timer;

    // on the diagonal of the view
    public override void setRandomPos() => placeInView(0, 0, 0, 0);

    public override void initWithMetaspawn(MetaSpawn m)
    {
        base.initWithMetaspawn(m);
        var values = m.metaParams;
        size = MathF.Max(SMALLEST, values.getNumber(ModelParamEnum.SIZE));
        var bpm = values.getNumber(ModelParamEnum.BPM);
        // At 120 beats a minute a step takes 60,000 / 120 = 500 ms; without a tempo it takes 1000.
        // A huge tempo is held at 10 ms.
        delay = MathF.Max(SMALLEST, bpm > 0 ? MINUTE / bpm : SLOW);
        modelSide = values.getSide();
        var isRandom = modelSide.hasToPickRandomSide();
        if (isRandom) modelSide = ModelSideEnum.pickRandomSide(draw(0));
        if (isRandom || values.getBool(ModelParamEnum.START_FROM_EDGE)) placeOnEdge();
        // Snaps down to a grid of its own size, so that boards of one size line up: with size 40,
        // 95 becomes 80 and -5 becomes -40.
        setPos(MathFlash.floor(px / size) * size, MathFlash.floor(py / size) * size);
        modelSideStart = modelSide;
        refresh();
    }

    /// <summary>
    /// The snap that follows in initWithMetaspawn can only lower a coordinate, which for left and
    /// up leads into the view. So a square is added first: at size 40 an edge at 410 would snap to
    /// 400, but 450 snaps to 440.
    /// </summary>
    void placeOnEdge()
    {
        modelSide.getOpposite().setToCamEdge(this);
        if (modelSide.isLeft()) px += size;
        else if (modelSide.isUp()) py += size;
    }

    public override void start()
    {
        base.start();
        (startingX, startingY) = (px, py);
        // Taken again because the side may have been set by hand after initWithMetaspawn, as
        // sendWalls does, and the turn message compares against it.
        modelSideStart = modelSide;
        timer = TimerBasedOnMusic.addWaitCallFctToActor(this, onBeat, delay);
        timer.destroyItselfWhenFinished = false;
        // This may shift px and py, but startingX and startingY were taken before it and stay the
        // middle of the lane.
        startWalk();
        nextSquare();
    }

    protected virtual void startWalk() { }

    // from beat to beat, not from step to step
    void onBeat()
    {
        // Moves the start on by exactly one delay, so that late frames do not add up: with 500 ms,
        // a call at 1512 still counts on from 1500.
        timer!.timeAtStart += delay;
        nextSquare();
    }

    public abstract void nextSquare();

    protected FxSquareAppearPreParadise createSquare(MetaSpawn entry, float x, float y)
    {
        var square = FxSquareAppearPreParadise.create();
        square.initWithMetaspawn(entry);
        square.setPos(x, y);
        square.size = size;
        square.refresh();
        return square;
    }

    /// <summary>It strikes one warning of the checker from now.</summary>
    protected MetaSpawn timeEntry(MetaSpawn? again = null)
    {
        // Time, warning, outro and look are written anew, so an entry from the pool keeps none of
        // them from its last square. With the song at 10,000 ms and a warning of 800, the square
        // strikes at 10,800.
        var own = metaSpawn.getTimeline();
        var entry = again ?? new MetaSpawn(ModelSpawnEnum.FX_SQUARE_APPEAR_STAY_PREPARADISE);
        entry.getTimeline().setTime(timeline.getJukeboxPosition() + own.warningAsNumber());
        entry.getTimeline().setWarning(own.warningAsNumber());
        entry.getTimeline().setOutro(own.outroAsNumber());
        // calm players get its calm twin
        var look = size >= LARGE
            ? ModelFlashAnimationEnum.ENEMY_APPEAR_SQUARE_PRE_PARADISE_2_ANIM : ModelFlashAnimationEnum.ENEMY_APPEAR_SQUARE_PRE_PARADISE_1_ANIM;
        entry.metaParams.setStringToKeyStr("customChoice", look.id!);
        return entry;
    }

    /// <summary>Two squares outside of the view it is over; the squares stay.</summary>
    protected bool hasLeft()
    {
        // True means that the walker is already destroyed, so the caller must not step on.
        if (!LogicDestroyOutsideOfCamBounds.isOutsideOfScreen(px, py, 2 * size, 2 * size)) return false;
        destroy();
        return true;
    }

    protected void step()
    {
        if (modelSide.isVertical()) py += size * MyMath.mySin(modelSide.getAngle());
        else px += size * MyMath.myCos(modelSide.getAngle());
    }

    public override void receiveMessage(string str)
    {
        if (str != "turn") return;
        // Turns swap between two sides and do not go round: up, right, then up again. The middle
        // of the lane moves to where the walker is now.
        modelSide = modelSide.isEquals(modelSideStart) ? modelSideStart.getNextClockWise() : modelSideStart;
        (startingX, startingY) = (px, py);
    }
}

/// <summary>A line of two squares side by side in turn.</summary>
public class FxVardumCheckerSquare : CheckerSpawn
{
    /// <summary>Entries that the squares use again.</summary>
    public static readonly Queue<MetaSpawn> m_SquareMetaSpawnPool = new();

    readonly Callback<FxSquareAppearPreParadise> onSquareDestroyed;

    public FxVardumCheckerSquare() => onSquareDestroyed = new Callback<FxSquareAppearPreParadise>(OnSquareDestroyed);

    public static Spawn create() => new FxVardumCheckerSquare();

    protected override void startWalk()
    {
        px = MathFlash.floor(px + size / 2);
        py = modelSide.isLeft() ? MathF.Ceiling(py - size / 2) : MathFlash.floor(py + size / 2);
    }

    public override void nextSquare()
    {
        // All walkers of this kind share the pool. When it is empty, again is null and timeEntry
        // makes a new entry.
        m_SquareMetaSpawnPool.TryDequeue(out var again);
        var square = createSquare(timeEntry(again), px, py);
        square.m_DestroyCallback = onSquareDestroyed;
        square.renderComponent!.animView.sendToBack();
        // The square gets a whole size, 37 for 37.5, while the walk goes on with the exact one.
        // createSquare has refreshed it with the exact size, hence the second refresh.
        square.size = (int)size;
        square.refresh();
        numSquare++;
        if (hasLeft()) return;
        // numSquare counts the square just laid, and its parity picks the side of the next. Going
        // down at size 40, the second square lies at startingX - 20 and the third at startingX +
        // 20. Reckoning from the start and not from px keeps the lane from drifting.
        var aside = size / 2 * (numSquare % 2 == (modelSide.isDown() || modelSide.isLeft() ? 1 : 0) ? -1 : 1);
        if (modelSide.isVertical()) px = startingX + aside;
        else py = startingY + aside;
        step();
    }

    void OnSquareDestroyed(FxSquareAppearPreParadise square)
    {
        // Squares can outlive their walker, and entries that come back after its end are dropped.
        if (!destroyed) m_SquareMetaSpawnPool.Enqueue(square.metaSpawn);
    }

    public static void foretell(Forecast ahead) => ahead.lane(ahead.size / 2);
}

/// <summary>Rows across its way, each longer than the last by a square on either side.</summary>
public class FxVardumCheckerSquareWall : CheckerSpawn
{
    public readonly List<Held> allSquares = [];

    public static Spawn create() => new FxVardumCheckerSquareWall();

    public override void nextSquare()
    {
        // Row n has a middle square and n - 1 pairs, 2n - 1 in all, so the third row has 5. They
        // share one entry and therefore strike together.
        numSquare++;
        var entry = timeEntry();
        allSquares.Add(new Held(createSquare(entry, px, py)));
        for (var i = 1; i < numSquare; i++)
            foreach (var aside in (ReadOnlySpan<float>)[size * i, -size * i])
                allSquares.Add(new Held(modelSide.isVertical() ? createSquare(entry, px + aside, py) : createSquare(entry, px, py + aside)));
        if (!hasLeft()) step();
    }

    /// <summary>So many rows and steps without squares.</summary>
    public void iterateNoCreate(int n)
    {
        // The count grows along with the distance: after 4 steps from the start, the next row is
        // the fifth and has 9 squares.
        for (var i = 0; i < n; i++)
        {
            numSquare++;
            step();
        }
    }

    /// <summary>The next row now, and the one after it a full wait later.</summary>
    public void iterateQuick()
    {
        timer?.reset();
        nextSquare();
    }
}

/// <summary>A figure in the middle that beats with the song and sends walls of a checkerboard into all four directions.</summary>
public class FxVardumMidBoss : EffectSpawn
{
    static readonly ModelSide[] SIDES = [ModelSideEnum.LEFT, ModelSideEnum.RIGHT, ModelSideEnum.UP, ModelSideEnum.DOWN];

    static readonly Dictionary<string, Action<FxVardumMidBoss>> MESSAGES = new()
    {
        ["beat"] = boss => boss.beat(),
        ["turns"] = boss => boss.view.setAnim(ModelFlashAnimationEnum.ENEMY_MIDBOSS_VARDUM_UNLOCKED_TURNS_ANIM),
        ["out"] = boss => boss.view.setAnim(ModelFlashAnimationEnum.ENEMY_MIDBOSS_VARDUM_UNLOCKED_OUT_ANIM),
        ["squares1"] = boss => boss.squares1(),
        ["squares2"] = boss => boss.sendWalls(40, 2000, 467, 3, false),
        ["squares3"] = boss => boss.sendWalls(20, 10, 0, 8, true, isKept: false),
        ["deleteAll"] = boss => boss.deleteAll(),
    };

    /// <summary>
    /// Walls that have left the view stay in here until deleteAll, which is why beat checks
    /// destroyed.
    /// </summary>
    public readonly List<FxVardumCheckerSquareWall> allWalls = [];

    public FxVardumMidBoss()
    {
        show(layers.enemyVisual, ModelFlashAnimationEnum.ENEMY_MIDBOSS_VARDUM_UNLOCKED_2_ANIM);
        view.isLooping = false;
    }

    public static Spawn create() => new FxVardumMidBoss();

    public override void setRandomPos() => setPos(CameraFlash.mainCamera.startingPos.x, CameraFlash.mainCamera.startingPos.y);

    public override void start()
    {
        base.start();
        pulse(1.5f);
        squares1();
    }

    void pulse(float size)
    {
        EffectScaleBackTo1.addToActor(this, size, size);
        if (!AppearLooks.isCalm) EffectFadeOut.addToActorWithPrct(this, 5, 0xFFFFFF, 0.5f);
        CameraFlash.mainCamera.kickback(90, 10);
    }

    void beat()
    {
        view.setAnim(renderComponent!.isPlayingAnim(ModelFlashAnimationEnum.ENEMY_MIDBOSS_VARDUM_UNLOCKED_1_ANIM)
            ? ModelFlashAnimationEnum.ENEMY_MIDBOSS_VARDUM_UNLOCKED_2_ANIM : ModelFlashAnimationEnum.ENEMY_MIDBOSS_VARDUM_UNLOCKED_1_ANIM);
        pulse(1.25f);
        foreach (var wall in allWalls)
            if (!wall.destroyed)
                wall.iterateQuick();
    }

    void squares1() => sendWalls(40, 2000, 467, 4, true);

    void sendWalls(float size, float delay, float outro, int rowsBefore, bool isOnItsWay, bool isKept = true)
    {
        foreach (var side in SIDES)
        {
            var entry = MetaSpawn.createInTime(ModelSpawnEnum.FX_VARDUM_CHECKER_WALL, timeline.getJukeboxPosition());
            entry.getTimeline().setWarning(0);
            entry.getTimeline().setOutro(outro);
            var wall = (FxVardumCheckerSquareWall)FxVardumCheckerSquareWall.create();
            wall.initWithMetaspawn(entry);
            (wall.modelSide, wall.size, wall.delay) = (side, size, delay);
            wall.setPos(px, py);
            // On its way, a wall begins rowsBefore steps out. Otherwise it begins in the middle,
            // yet as wide as if those rows had been laid: after 3, its first row has 7 squares.
            if (isOnItsWay) wall.iterateNoCreate(rowsBefore);
            else wall.numSquare = rowsBefore;
            // A wall that is not kept gets neither beats nor deleteAll from here, and goes on by
            // its own timer until it has left the view.
            if (isKept) allWalls.Add(wall);
        }
    }

    void deleteAll()
    {
        foreach (var wall in allWalls) wall.destroy();
        allWalls.Clear();
    }

    public override void receiveMessage(string str)
    {
        if (!destroyed && MESSAGES.TryGetValue(str, out var deed)) deed(this);
    }

    public override int hasAnnounced(Actor newcomer) => newcomer is FxSquareAppearPreParadise ? ALWAYS : 0;
}
