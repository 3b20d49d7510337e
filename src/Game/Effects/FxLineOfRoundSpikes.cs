/*
 * Lays a straight row of pieces and then moves it as one turning rod. In FxLineOfRoundSpikes,
 * start plans the places, createPiece fills allSquares as LogicLayPieces calls for them, and
 * update sets each living piece anew from the rod's centre, angle and sway, so only px, py and
 * rotation need to move. FxLineDragon builds two such rods from copies of its own parameters and
 * then destroys itself. The foretell methods describe the same rod as a danger, either from
 * parameters alone or from the living pieces.
 */
namespace Qvx.Game;

/// <summary>A rod of pieces that turns around its first one. It may drift, and its pieces may sway across it.</summary>
public class FxLineOfRoundSpikes : EffectSpawn
{
    const int SMALLEST = 10, USUAL_NUMBER = 5;
    const float FAR_AWAY = -1000;

    public ModelFlashAnimation modelAnim = ModelFlashAnimationEnum.ENEMY_APPEAR_SQUARE_PRE_PARADISE_1_ANIM;
    public readonly List<Held> allSquares = [];
    /// <summary>Degrees, and degrees a step: of the rod, and of each piece.</summary>
    public float rotation, rotationSpeed, rotItself;
    public float size = 40, distBetween = 40;
    public float limit = USUAL_NUMBER;
    /// <summary>Milliseconds from one piece to the next.</summary>
    public float delay;
    public float direction, speed;
    public bool firstIsVisible = true;
    /// <summary>The pieces point along the rod.</summary>
    public bool autoRotateEach;
    public bool autoStopCreatingOutSideOfCam = true;
    public bool placeOnGrid;
    /// <summary>How far the pieces sway, the phase, its speed, and the step of the phase from one piece to the next.</summary>
    public float wiggle, wiggleRotation, wiggleSpeed, wiggleRotBetween;

    public FxLineOfRoundSpikes() => physicComponent = PhysicComponent.addToActor(this);

    public static Spawn create() => new FxLineOfRoundSpikes();

    /// <summary>One draw for both: on the diagonal of the view.</summary>
    public override void setRandomPos() => placeInView(0, 0, keyX: 0, keyY: 0);

    public override void applyParams(MetaSpawnParamGroup m)
    {
        base.applyParams(m);
        // The lower bound also keeps the grid below from dividing by 0, so the size has to be read
        // before the place is snapped.
        size = MathF.Max(SMALLEST, m.getNumber(ModelParamEnum.SIZE));
        rotation = m.getNumber(ModelParamEnum.ROTATION_OFFSET);
        rotationSpeed = m.getNumber(ModelParamEnum.ROTATION_SPEED);
        limit = m.getNumber(ModelParamEnum.NUM);
        if (limit <= 0) limit = USUAL_NUMBER;
        modelAnim = m.getFlashAnimStr("customChoice", modelAnim);
        delay = m.getNumber(ModelParamEnum.DELAY_INTRO);
        distBetween = m.getNumber(ModelParamEnum.DIST_BETWEEN);
        rotItself = m.getNumber(ModelParamEnum.ROT_ITSELF);
        autoRotateEach = m.getBool(ModelParamEnum.AUTO_ROTATE_EACH);
        placeOnGrid = m.getBool(ModelParamEnum.PLACE_ON_GRID);
        // Snaps down to a multiple of the size: with a size of 40, a px of 95 becomes 80.
        if (placeOnGrid) setPos(MathFlash.floor(px / size) * size, MathFlash.floor(py / size) * size);
        wiggle = m.getNumber(ModelParamEnum.WIGGLE);
        wiggleSpeed = m.getNumber(ModelParamEnum.WIGGLE_SPEED);
        wiggleRotBetween = m.getNumber(ModelParamEnum.WIGGLE_ROT_BETWEEN);
        autoStopCreatingOutSideOfCam = m.getBool(ModelParamEnum.ATUO_STOP_CREATING_OUTSIDE_CAM);
        speed = m.getNumber(ModelParamEnum.SPEED);
        direction = m.getNumber(ModelParamEnum.DIRECTION);
        physicComponent!.vx = speed * MyMath.myCos(direction);
        physicComponent.vy = speed * MyMath.mySin(direction);
        refresh();
    }

    public override void start()
    {
        base.start();
        var pieces = addComponent(new LogicLayPieces(delay, createPiece));
        float x = px, y = py;
        do
        {
            // These places only serve for the birth of a piece; once it is in allSquares,
            // placePieces decides where it is.
            pieces.add(x, y, rotation);
            x += distBetween * MyMath.myCos(rotation);
            // At least one piece is planned, however small the limit, and a limit of 4.5 gives 5.
            y += distBetween * MyMath.mySin(rotation);
        }
        while (pieces.count < limit && !(autoStopCreatingOutSideOfCam && LogicDestroyOutsideOfCamBounds.isOutsideOfScreen(x, y, 2 * size, 2 * size)));
    }

    void createPiece(float x, float y, float angle)
    {
        var piece = FxSquareAppearOptimized.create(this, modelAnim, x, y, size, angle);
        if (modelAnim == ModelFlashAnimationEnum.ENEMY_APPEAR_ROUND_SPIKES_14) piece.renderComponent!.animView.addChildOnNewParent(layers.backFxVisual);
        allSquares.Add(new Held(piece));
    }

    public override void update()
    {
        base.update();
        if (destroyed) return;
        placePieces();
        rotation += rotationSpeed;
        if (rotation >= 360) rotation -= 360;
        // An empty list means that no piece has been made yet, not that all are gone, so the rod
        // must not end then.
        if (allSquares.Count > 0 && !allSquares.anyAlive()) destroy();
    }

    void placePieces()
    {
        wiggleRotation = (wiggleRotation + wiggleSpeed) % 360;
        float cos = MyMath.myCos(rotation), sin = MyMath.mySin(rotation);
        for (var i = 0; i < allSquares.Count; i++)
        {
            // A lost piece keeps its slot in the list. The place comes from the index, so removing
            // the entry would pull the outer pieces inwards.
            if (allSquares[i].target is not { } piece) continue;
            var sway = wiggle == 0 ? 0 : MyMath.myCos(wiggleRotation + wiggleRotBetween * i) * wiggle;
            // The sway is at a right angle to the rod. At a rotation of 90 without sway, the piece
            // with index 2 and a distance of 40 lies 80 below the centre.
            piece.setPos(px + distBetween * i * cos - sway * sin, py + distBetween * i * sin + sway * cos);
            // Moved away instead of left out, so that index 1 still lies one distance from the
            // centre.
            if (i == 0 && !firstIsVisible) piece.setPos(FAR_AWAY, FAR_AWAY);
            if (autoRotateEach) piece.renderComponent!.animView.rotation = rotation;
            else piece.renderComponent!.animView.rotation += rotItself;
        }
    }

    public static void foretell(Forecast ahead) => foretell(ahead, 0, ModelParamEnum.NUM);

    internal static void foretell(Forecast ahead, float degrees, ModelParam number)
    {
        float turns = ahead.m.getNumber(ModelParamEnum.ROTATION_SPEED), apart = ahead.m.getNumber(ModelParamEnum.DIST_BETWEEN);
        // The angle that the rod will have when the warning ends: a turn of 30 at 2 degrees a step
        // over 45 steps gives 120, here in radians.
        var (sin, cos) = StableMathF.SinCos((ahead.turn + degrees + turns * ahead.warned) * MathF.PI / 180);
        ahead.danger.add(new(
            ahead.x, ahead.y, cos, sin, ahead.size * 0.45f, MathF.Max(1, (ahead.m.getNumber(number) - 1) * apart), 0, ahead.lasts, 0)
        {
            Turns = turns * MathF.PI / 180, Apart = apart,
        });
    }

    public override void foretell(Foretold danger, float from, float to)
    {
        // The newest piece gives the time of the strike for the whole band, so nothing is foretold
        // before a piece exists or when that one is gone.
        if (allSquares.Count == 0 || allSquares[^1].target is not AppearingPiece last) return;
        danger.band(px, py, rotation, size * 0.6f + MathF.Abs(wiggle), last.stepsToStrike, Foretold.FOREVER, rotationSpeed, allSquares.Count * distBetween);
    }
}

/// <summary>Two rods from one centre in opposite directions. It only makes them.</summary>
public class FxLineDragon : EffectSpawn
{
    /// <summary>
    /// Both rods have a piece in the centre, so the left one hides its own.
    /// </summary>
    public readonly FxLineOfRoundSpikes left = new() { firstIsVisible = false }, right = new();

    public static Spawn create() => new FxLineDragon();

    public override void setRandomPos() => placeInView(0, 0, keyX: 0, keyY: 0);

    public override void initWithMetaspawn(MetaSpawn m)
    {
        base.initWithMetaspawn(m);
        var angle = m.metaParams.getNumber(ModelParamEnum.ROTATION_OFFSET);
        // The opposite direction, kept from 0 to 360: 30 becomes 210 and 200 becomes 20.
        equip(left, m.metaParams, ModelParamEnum.LEFT_NUM, angle >= 180 ? angle - 180 : angle + 180);
        equip(right, m.metaParams, ModelParamEnum.RIGHT_NUM, angle);
        // An empty left arm would still be given its one hidden piece, and would live on for that.
        if (m.metaParams.getNumber(ModelParamEnum.LEFT_NUM) <= 0) left.destroy();
    }

    /// <summary>An arm is no entry of the song: it gets all that it must know as a group of its own.</summary>
    void equip(FxLineOfRoundSpikes arm, MetaSpawnParamGroup from, ModelParam number, float angle)
    {
        var own = new MetaSpawnParamGroup(ModelSpawnEnum.FX_LINE_ROUND_SPIKES);
        // Goes through the encoded text to get a group of its own; the changes below differ for
        // each arm and must not reach the dragon's parameters.
        own.decode(own.modelSpawn, from.encode());
        // The arm reads its place from its parameters, which hold screen coordinates, so the
        // dragon's place in the world is converted first.
        var screen = CameraFlash.mainCamera.getWorldCoordInScreenOutPut(new Point(px, py));
        var place = own.getPosition()!;
        place.xRelativeToScreen.setValueAsNumber(screen.x);
        place.yRelativeToScreen.setValueAsNumber(screen.y);
        place.xUsed = place.yUsed = true;
        // it has been drawn already
        place.xRandomMargin = place.yRandomMargin = 0;
        // One more for the piece in the centre: 3 on each side makes two rods of 4, of which 7
        // pieces are seen.
        own.setNumberToParam(ModelParamEnum.NUM, (int)from.getNumber(number) + 1);
        own.setNumberToParam(ModelParamEnum.ROTATION_OFFSET, angle);
        arm.applyParams(own);
        // Has to follow applyParams, which sets the flag from the group. A turning arm can sweep
        // pieces into view that start outside it, so none may be left out.
        arm.autoStopCreatingOutSideOfCam = false;
    }

    public override void start()
    {
        base.start();
        // The arms are actors of their own and go on without the dragon.
        destroy();
    }

    public static void foretell(Forecast ahead)
    {
        FxLineOfRoundSpikes.foretell(ahead, 0, ModelParamEnum.RIGHT_NUM);
        FxLineOfRoundSpikes.foretell(ahead, 180, ModelParamEnum.LEFT_NUM);
    }
}
