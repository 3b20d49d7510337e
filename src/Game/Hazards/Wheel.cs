/*
 * Spreads pieces evenly over an ellipse around its own position and turns them at each update.
 * start creates them at once or books them one by one; each new piece joins allSquares, and its
 * index there fixes its angle. When the full number has been made and none is alive any more, the
 * wheel destroys itself.
 */
namespace Qvx.Game;

/// <summary>Pieces on an ellipse that turns. They appear one after another, and each strikes when its own warning is over.</summary>
public class Wheel : Spawn
{
    const int FEWEST = 2, CENTER_OFFSET = -2;

    static readonly Messages<Wheel> MESSAGES = new() { { "pulse", (wheel, n) => wheel.pulse(n), 0 } };

    public ModelFlashAnimation modelAnim = ModelFlashAnimationEnum.ENEMY_APPEAR_ROUND_SPIKES_1;
    /// <summary>Degrees; different speeds make the wheel tumble.</summary>
    public float rotationX, rotationY, rotationSpeedX, rotationSpeedY;
    public float size;
    public float distFromCenterX = 200, distFromCenterY = 200;
    public int num = 5;
    /// <summary>Milliseconds from one piece to the next.</summary>
    public float delay;
    public bool withCenter;
    /// <summary>What a pulse adds to the distance.</summary>
    public readonly TweenEaseOutNumberComponent tweenDist;
    /// <summary>
    /// Nothing here takes out a piece that is gone: its entry keeps the angles of the others and
    /// counts towards the number made.
    /// </summary>
    public readonly List<Held> allSquares = [];
    Held fxSquareCenter;

    public Wheel()
    {
        GameScene.instance.enemyManager.add(this);
        physicComponent = PhysicComponent.addToActor(this);
        tweenDist = TweenEaseOutNumberComponent.addToActor(this);
        tweenDist.ease = 0.1f;
    }

    public static Spawn create() => new Wheel();

    /// <summary>
    /// Left empty so that the wheel gets no random place.
    /// </summary>
    public override void setRandomPos() { }

    public override void applyParams(MetaSpawnParamGroup m)
    {
        base.applyParams(m);
        var look = m.getFlashAnimStr("customChoice");
        // Without a choice the look stays as it was.
        if (!look.isNull) modelAnim = look;
        rotationX = rotationY = m.getNumber(ModelParamEnum.ROTATION_OFFSET);
        size = m.getNumber(ModelParamEnum.SIZE);
        // A number of 0 or 1 still gives two pieces.
        num = Math.Max(FEWEST, (int)m.getNumber(ModelParamEnum.NUM));
        rotationSpeedX = m.getNumber(ModelParamEnum.ROTATION_SPEED_X);
        rotationSpeedY = m.getNumber(ModelParamEnum.ROTATION_SPEED_Y);
        delay = m.getNumber(ModelParamEnum.DELAY);
        distFromCenterX = m.getNumber(ModelParamEnum.DIST_FROM_CENTER_X);
        distFromCenterY = m.getNumber(ModelParamEnum.DIST_FROM_CENTER_Y);
        withCenter = m.getBool(ModelParamEnum.WITH_CENTER);
        refresh();
    }

    public override void start()
    {
        base.start();
        createAllSquares();
        if (!withCenter) return;
        // Kept out of allSquares, so the centre piece alone does not keep the wheel alive.
        fxSquareCenter = new Held(createPiece());
        updateCenter();
    }

    public void createAllSquares()
    {
        // Counts from 1, so even the first piece waits: with a delay of 200 and five pieces they
        // come at 200 to 1000 milliseconds.
        for (var i = 1; i <= num; i++)
            if (delay <= 0) createSquare();
            else CallbackTimerEffect.addWaitCallFctToActor(this, createSquare, i * delay, true);
    }

    public void createSquare()
    {
        allSquares.Add(new Held(createPiece()));
        // A piece is made at the centre and has to be put on the ellipse at once.
        updatePosition();
    }

    FxSquareAppearOptimized createPiece() => FxSquareAppearOptimized.create(this, modelAnim, px, py, size);

    /// <summary>
    /// Divides by the planned number, not by the pieces present, so places do not shift as more
    /// appear. With five pieces, index 2 lies 144 degrees on.
    /// </summary>
    public float getRotationForIndexX(int i) => rotationX + 360f / num * i;
    public float getRotationForIndexY(int i) => rotationY + 360f / num * i;

    public override void update()
    {
        base.update();
        rotationX += rotationSpeedX;
        rotationY += rotationSpeedY;
        updatePosition();
        updateCenter();
        checkToDestroy();
    }

    public void updatePosition()
    {
        // The pulse is added to both distances: 200 becomes 250 at a value of 50. Pieces without a
        // target are passed over.
        for (var i = 0; i < allSquares.Count; i++)
            allSquares[i].target?.setPos(
                px + MyMath.myCos(getRotationForIndexX(i)) * (distFromCenterX + tweenDist.value),
                py + MyMath.mySin(getRotationForIndexY(i)) * (distFromCenterY + tweenDist.value));
    }

    public void updateCenter() => fxSquareCenter.target?.setPos(px + CENTER_OFFSET, py + CENTER_OFFSET);

    public void checkToDestroy()
    {
        // The first test is needed while pieces are still booked: an empty list has nothing alive,
        // and the wheel would end before its first piece.
        if (hasFinishedCreatingSquare() && !allSquares.anyAlive()) destroy();
    }

    public bool hasFinishedCreatingSquare() => allSquares.Count >= num;

    public override void receiveMessage(string str) => MESSAGES.receive(this, str);

    /// <summary>
    /// Replaces what is left of an earlier pulse; pulses do not add up.
    /// </summary>
    public void pulse(float n) => tweenDist.value = n;
}
