/*
 * Describes the sides of the view by an angle in degrees, and places or moves actors by them.
 * ModelSideEnum holds the sides in a catalogue and finds them by id, index or angle; ModelSide
 * calls back into it for its tests and its neighbours. Edges come from the main camera's boundsFOV
 * at the moment of the call, so an actor does not follow when the camera moves later. ANY and NULL
 * are neither vertical nor horizontal, so the methods that branch on those two leave coordinates
 * alone for them.
 */
namespace Qvx.Game;

/// <summary>A side of the screen, and the geometry of its edge. The stage's y grows downwards, so 90 degrees point down.</summary>
public class ModelSide(string id, int index, float angle) : ModelBase(id)
{
    public readonly string nameStr = id;
    public readonly int index = index;
    public readonly string indexAsStr = index.ToString();

    /// <summary>
    /// True for a missing side as well as for "any", so callers can treat both as a wish for a
    /// draw.
    /// </summary>
    public bool hasToPickRandomSide() => isNull || isAny();
    public bool isAny() => isEquals(ModelSideEnum.ANY);
    public bool isLeft() => isEquals(ModelSideEnum.LEFT);
    public bool isRight() => isEquals(ModelSideEnum.RIGHT);
    public bool isUp() => isEquals(ModelSideEnum.UP);
    public bool isDown() => isEquals(ModelSideEnum.DOWN);
    public bool isVertical() => isUp() || isDown();
    public bool isHorizontal() => isLeft() || isRight();

    public override string toString() => nameStr;
    public float getAngle() => angle;

    public ModelSide getOpposite()
    {
        if (isLeft()) return ModelSideEnum.RIGHT;
        if (isRight()) return ModelSideEnum.LEFT;
        if (isUp()) return ModelSideEnum.DOWN;
        // ANY has no opposite and ends here as NULL, like NULL itself.
        return isDown() ? ModelSideEnum.UP : ModelSideEnum.NULL;
    }

    /// <summary>
    /// Adding degrees turns clockwise because y grows downwards: right is 0, and 0 + 90 gives down.
    /// getFromAngle wraps the sum.
    /// </summary>
    public ModelSide getNextClockWise() => ModelSideEnum.getFromAngle(angle + 90);
    /// <summary>
    /// From right, 0 - 90 is -90, which wraps to 270, up.
    /// </summary>
    public ModelSide getNextCounterClockWise() => ModelSideEnum.getFromAngle(angle - 90);

    static CameraFlash camera => CameraFlash.mainCamera;

    public void setToCamEdge(Actor actor) => setToCamEdgeWithOffset(actor, 0);

    public void setToCamEdgePoint(Point point)
    {
        var view = camera.boundsFOV;
        // One coordinate is written and the other kept, so the point slides straight onto the
        // edge.
        if (isHorizontal()) point.x = isLeft() ? view.x : view.right;
        else if (isVertical()) point.y = isUp() ? view.y : view.bottom;
    }

    /// <summary>The offset is added on every side: to the right, or down.</summary>
    public void setToCamEdgeWithOffset(Actor actor, float offset)
    {
        var view = camera.boundsFOV;
        if (isHorizontal()) actor.px = (isLeft() ? view.x : view.right) + offset;
        else if (isVertical()) actor.py = (isUp() ? view.y : view.bottom) + offset;
    }

    /// <summary>The offset points out of the view.</summary>
    public void setToCamEdgeWithOffset2(Actor actor, float offset) => setToCamEdgeWithOffset(actor, isLeft() || isUp() ? -offset : offset);

    public void setToCenterOfEdge(Actor actor)
    {
        if (isHorizontal()) actor.py = camera.py;
        else if (isVertical()) actor.px = camera.px;
        // The lines above centre the actor along the edge; this sets the remaining coordinate,
        // across it.
        setToCamEdge(actor);
    }

    public void setPosOfActor(Actor actor)
    {
        if (isNull) return;
        // Goes from the camera's centre by half the view: left has a cosine of -1, so px becomes
        // camera.px minus half the width. Unlike setToCamEdge, this writes both coordinates.
        actor.px = camera.px + MyMath.myCos(angle) * camera.boundsFOV.width / 2;
        actor.py = camera.py + MyMath.mySin(angle) * camera.boundsFOV.height / 2;
    }

    /// <summary>Anywhere along the edge; spawns draw the place that all players share.</summary>
    public void setPosOfActorRandomAwayFromBound(Actor actor, int border)
    {
        // The local draw is replaced for a spawn by the number from its metaSpawn. Only the
        // coordinate along the edge is set, so the one across it needs setToCamEdge or a sibling.
        var r = MathFlash.random();
        if (actor is Spawn spawn) r = MyMath.randomFromMetaSpawn(spawn.metaSpawn, 0);
        if (isVertical()) actor.px = camera.getRandomXInBoundsAwayFromBorder(r, border);
        else if (isHorizontal()) actor.py = camera.getRandomYInBoundsAwayFromBorder(r, border);
    }

    public void setVelocity(PhysicComponent physics, float speed)
    {
        // Overwrites both parts of the velocity. At speed 5, left gives a vx of -5 and down a vy
        // of 5.
        physics.vx = MyMath.myCos(angle) * speed;
        physics.vy = MyMath.mySin(angle) * speed;
    }
}

public static class ModelSideEnum
{
    /// <summary>
    /// Static fields are set in the order they are written: ALL needs NULL, and create needs ALL.
    /// Moving the sides above ALL would make create fail on null.
    /// </summary>
    public static readonly ModelSide NULL = new("", -1, 0);
    public static readonly Catalogue<ModelSide> ALL = new(NULL);

    public static readonly ModelSide
        ANY = create("any", 0),
        LEFT = create("left", 180),
        RIGHT = create("right", 0),
        UP = create("up", 270),
        DOWN = create("down", 90);

    /// <summary>
    /// The index is the catalogue's length before the side is added, so the order of the create
    /// calls fixes the indices that songs may use.
    /// </summary>
    static ModelSide create(string id, float angle) => ALL.add(new ModelSide(id, ALL.length, angle));

    /// <summary>Songs name a side by its id or by its index.</summary>
    public static ModelSide getFromId(string? text)
    {
        if (string.IsNullOrEmpty(text)) return NULL;
        // Id and index are compared as text, so "left" and LEFT's index written as digits find the
        // same side.
        foreach (var side in ALL)
            if (text == side.id || text == side.indexAsStr)
                return side;
        Log.Info($"WARNING ModelSideEnum.getFromId not found, going in weird int convertion : ({text})");
        return getFromIndex(FlashUtils.myParseInt(text));
    }

    public static ModelSide getFromIndex(int index) => ALL.getFromIndex(index);
    public static int getNum() => ALL.length;

    /// <summary>Angle 0 gives "any", which stands before "right".</summary>
    public static ModelSide getFromAngle(float angle)
    {
        // The remainder keeps its sign in C#, hence the step below: -90 stays -90 and then becomes
        // 270. The comparison is exact, so an angle between the sides, such as 45, gives NULL.
        angle %= 360;
        if (angle < 0) angle += 360;
        foreach (var side in ALL)
            if (side.getAngle() == angle)
                return side;
        return NULL;
    }

    /// <summary>
    /// Four equal quarters of 0 to 1. A limit belongs to the next side: 0.25 gives RIGHT. ANY is
    /// not among the results.
    /// </summary>
    public static ModelSide pickRandomSide(float r) => r < 0.25f ? LEFT : r < 0.5f ? RIGHT : r < 0.75f ? UP : DOWN;
}
