/*
 * Turns a stored stage position into world coordinates and writes them to an actor or a point. The
 * set methods share one path: the stored number plus its random part, then the camera's
 * conversion, then place, which writes only the axes marked as used and leaves the other as the
 * target had it. Callers pass the random factor themselves, except for setPosToSpawn, which draws
 * it from the spawn's entry.
 */
namespace Qvx.Game;

/// <summary>Where an entry appears, in coordinates of the 1280 × 720 stage, each with an optional random spread.</summary>
public class MetaSpawnParamPosition(ModelParam row) : MetaParam(row)
{
    public readonly MetaValue xRelativeToScreen = new();
    public readonly MetaValue yRelativeToScreen = new();
    public float xRandomMargin, yRandomMargin;
    public bool xUsed, yUsed;

    public float xAsNumber() => xRelativeToScreen.getSimpleValueAsNumber();
    public float yAsNumber() => yRelativeToScreen.getSimpleValueAsNumber();
    /// <summary>
    /// The margin scales r and is added to the stored number: x 640, margin 100 and r 0.5 give 690.
    /// A margin of 0 or less adds nothing.
    /// </summary>
    public float getRandomX(float r) => xAsNumber() + (hasRandomX() ? r * xRandomMargin : 0);
    public float getRandomY(float r) => yAsNumber() + (hasRandomY() ? r * yRandomMargin : 0);

    public bool hasRandomX() => xRandomMargin > 0;
    public bool hasRandomY() => yRandomMargin > 0;
    public bool isBothUsed() => xUsed && yUsed;
    public bool isAtLeastOneUsed() => xUsed || yUsed;
    public bool isAtLeastOneRandom() => hasRandomX() || hasRandomY();
    public string getTextLbl() => label(xUsed, yUsed);
    public string getRandomTextLbl() => label(hasRandomX(), hasRandomY());

    static string label(bool x, bool y) => x && y ? "x and y" : x ? "x only" : y ? "y only" : "Unused";

    /// <summary>
    /// Read anew at each use, so a change of main camera is picked up.
    /// </summary>
    static CameraFlash camera => CameraFlash.mainCamera;

    public void setPosToActor(Actor actor, float r) => place(actor, getRandomX(r), getRandomY(r));

    /// <summary>Both numbers are drawn even when nothing is random, so that later draws of the entry stay the same.</summary>
    public void setPosToSpawn(Spawn spawn)
    {
        var rx = MyMath.randomFromMetaSpawn(spawn.metaSpawn, -1);
        var ry = MyMath.randomFromMetaSpawn(spawn.metaSpawn, -2);
        place(spawn, getRandomX(rx), getRandomY(ry));
    }

    void place(Actor actor, float x, float y)
    {
        // The conversion needs both coordinates, even if only one axis is written afterwards.
        var world = camera.getCoordInWorldWithoutFX(x, y);
        if (xUsed) actor.px = world.x;
        if (yUsed) actor.py = world.y;
    }

    public void setPosToPoint(Point output, float r) => setPosToPoint2(output, r, r);
    /// <summary>
    /// Leaves the camera's effects out, unlike the setPosToPoint overload that also takes two
    /// factors.
    /// </summary>
    public void setPosToPoint2(Point output, float r1, float r2) => place(output, camera.getCoordInWorldWithoutFX(getRandomX(r1), getRandomY(r2)));

    /// <summary>Goes with the shakes of the camera.</summary>
    public void setPosToPoint(Point output, float rx, float ry) => place(output, camera.getCoordInWorld(getRandomX(rx), getRandomY(ry)));

    void place(Point output, Point world)
    {
        if (xUsed) output.x = world.x;
        if (yUsed) output.y = world.y;
    }

    /// <summary>
    /// Only x of the result is read, so 0 serves for the other axis. With no camera the stage
    /// number itself comes back.
    /// </summary>
    public float xInWorldWithoutRandom() => camera == null ? xAsNumber() : camera.getCoordInWorldWithoutFX(xAsNumber(), 0).x;
    public float yInWorldWithoutRandom() => camera == null ? yAsNumber() : camera.getCoordInWorldWithoutFX(0, yAsNumber()).y;

    public override Dictionary<string, object?> encode() => new()
    {
        ["x"] = xRelativeToScreen.getSimpleValue(),
        ["y"] = yRelativeToScreen.getSimpleValue(),
        ["xRandomMargin"] = xRandomMargin,
        ["yRandomMargin"] = yRandomMargin,
        ["xUsed"] = xUsed,
        ["yUsed"] = yUsed,
    };

    public override void decode(Dictionary<string, object?>? dictionary)
    {
        if (dictionary == null) return;
        // A missing coordinate becomes an empty text, which reads as 0.
        xRelativeToScreen.setValueAndBakeIfNeeded(dictionary.text("x"));
        yRelativeToScreen.setValueAndBakeIfNeeded(dictionary.text("y"));
        xRandomMargin = margin(dictionary.text("xRandomMargin"));
        yRandomMargin = margin(dictionary.text("yRandomMargin"));
        // A missing flag counts as used, so an entry stored without flags is still placed on both
        // axes.
        xUsed = isUsed(dictionary.text("xUsed"));
        yUsed = isUsed(dictionary.text("yUsed"));
    }

    static float margin(string? text) => text == null ? 0 : FlashUtils.myParseFloat(text);
    static bool isUsed(string? text) => text == null || FlashUtils.myParseBool(text);
}
