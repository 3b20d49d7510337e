/*
 * Plans a path of squares at the start and has them made one by one. initWithMetaspawn reads the
 * parameters and snaps the origin to a grid of the square's size; start walks the path and gives
 * each place to LogicLayPieces, which gets createSquare and the delay. The line destroys itself as
 * soon as the last planned square is made, without waiting for the squares to end. The rounded
 * kind differs only in how it snaps.
 */
namespace Qvx.Game;

/// <summary>A line of squares on a grid, one a beat. It may bend. All of it is planned when it starts.</summary>
public class FxSquareLine : EffectSpawn
{
    const int SMALLEST = 10, MOST = 100;
    const float GAP = 1.1f, MINUTE = 60_000, SLOW = 1000;
    const int FIRST_OF_CORE = 3;

    static readonly Messages<FxSquareLine> MESSAGES = new()
    {
        { "turnRight", line => line.turn(90) },
        { "turnLeft", line => line.turn(90) },
        { "turnRot", (line, degrees) => line.turn(degrees) },
    };

    public int numSquare, squaresToCreate;
    public int limit = MOST;
    /// <summary>The way of the next square, and how much it turns from one to the next. Degrees.</summary>
    public float rotation, rotationSpeed;
    public float size = SMALLEST;
    /// <summary>Milliseconds from one square to the next.</summary>
    public float delay = SLOW;
    public ModelFlashAnimation modelAnim = ModelFlashAnimationEnum.ENEMY_APPEAR_SQUARE_PRE_PARADISE_1_ANIM;
    public readonly List<Held> allSquares = [];

    public static Spawn create() => new FxSquareLine();

    public override void setRandomPos() => placeInView(0, 0);

    public override void initWithMetaspawn(MetaSpawn m)
    {
        base.initWithMetaspawn(m);
        var values = m.metaParams;
        if (m.idInSong <= FIRST_OF_CORE && isSong(ModelSoundTrackEnum.CORE)) setPos(0, 0);
        // Size has to be settled before the snap below, which divides by it; the minimum keeps it
        // above zero.
        size = MathF.Max(SMALLEST, MathFlash.round(values.getNumber(ModelParamEnum.SIZE)));
        rotationSpeed = values.getNumber(ModelParamEnum.WIGGLE_SPEED);
        limit = (int)MathFlash.round(values.getNumber(ModelParamEnum.LIMIT));
        if (limit < 1) limit = MOST;
        modelAnim = values.getFlashAnimStr("customChoice", modelAnim);
        var bpm = values.getNumber(ModelParamEnum.BPM);
        // 120 beats a minute give 500 milliseconds; without a usable tempo it is one second.
        delay = bpm > 0 ? MINUTE / bpm : SLOW;
        rotation = values.getNumber(ModelParamEnum.ROTATION_OFFSET);
        // With size 20, a px of 57 is cell 2.85: the plain line goes to 40, the rounded one to 60.
        setPos(snap(px / size) * size, snap(py / size) * size);
        refresh();
    }

    protected virtual float snap(float cell) => MathFlash.floor(cell);

    void turn(float degrees) => rotation = wrap(rotation + degrees);
    /// <summary>
    /// The remainder of a negative number is negative, hence the added turn: -90 becomes 270, 450
    /// becomes 90.
    /// </summary>
    public static float wrap(float degrees) => (degrees % 360 + 360) % 360;

    public override void start()
    {
        base.start();
        var pieces = addComponent(new LogicLayPieces(delay, createSquare));
        float x = px, y = py, way = rotation;
        // The first place is planned even if it is out of view. After that the path ends at the
        // limit or at the first place beyond the screen and its margin of two sizes.
        do
        {
            pieces.add(x, y, way);
            x += size * GAP * MyMath.myCos(way);
            y += size * GAP * MyMath.mySin(way);
            way = wrap(way + rotationSpeed);
        }
        while (pieces.count < limit && !LogicDestroyOutsideOfCamBounds.isOutsideOfScreen(x, y, 2 * size, 2 * size));
        // createSquare compares against this count, so it must be set before the first square is
        // made.
        squaresToCreate = pieces.count;
    }

    void createSquare(float x, float y, float way)
    {
        allSquares.Add(new Held(FxSquareAppearOptimized.create(this, modelAnim, x, y, size, way, stays: false)));
        if (++numSquare >= squaresToCreate) destroy();
    }

    public override void receiveMessage(string str) => MESSAGES.receive(this, str);

    public static void foretell(Forecast ahead)
    {
        var (sin, cos) = StableMathF.SinCos(ahead.turn * MathF.PI / 180);
        for (var i = 0; i < ahead.m.getNumber(ModelParamEnum.LIMIT); i++)
        {
            var along = i * ahead.size * 1.1f;
            // Foretold as a straight line along the turn, each disc 1.1 sizes after the last and
            // lasting at least 1.
            ahead.danger.disc(ahead.x + along * cos, ahead.y + along * sin, ahead.size * 0.35f, 0, MathF.Max(ahead.lasts, 1));
        }
    }
}

/// <summary>The same on the nearest place of the grid.</summary>
public class FxSquareLineRounded : FxSquareLine
{
    public static new Spawn create() => new FxSquareLineRounded();

    protected override float snap(float cell) => MathFlash.round(cell);
}
