/*
 * Collects the outlines of attacking shapes as plain lines in world coordinates, which draw turns
 * into screen coordinates, paints and then forgets. The add methods do not look at isOn
 * themselves, and what they add stays in the list until the next draw.
 */
using System.Numerics;

namespace Qvx.Game;

/// <summary>Shows the shapes that attacked in the last step, while the switch for it is on.</summary>
public static class CollisionLines
{
    static readonly Tint CIRCLE = Tint.Rgb(0xFFFF00), RECTANGLE = Tint.Rgb(0x0000FF);

    static readonly List<(float X1, float Y1, float X2, float Y2, Tint Colour)> lines = [];

    public static bool isOn => VersionInfo.isDebug && VersionInfo.DEBUG_FORCE_ALL_COLLISIONS_VISIBLE;

    /// <summary>Two squares and a line tell enough, and cost little.</summary>
    public static void addCircle(float x, float y, float radius, float vx, float vy)
    {
        addSquare(x, y, radius, radius, 0, CIRCLE);
        // A shape at rest needs one square; a moving one gets a second where the step ends and a
        // line joining both centres.
        if (vx == 0 && vy == 0) return;
        addSquare(x + vx, y + vy, radius, radius, 0, CIRCLE);
        lines.Add((x, y, x + vx, y + vy, CIRCLE));
    }

    /// <summary>
    /// The 25 is half a side, so scale 1 gives a square 50 wide.
    /// </summary>
    public static void addRectangle(float x, float y, float scaleX, float scaleY, float rot) => addSquare(x, y, 25 * scaleX, 25 * scaleY, rot, RECTANGLE);

    public static void addRectangle(RectangleLines rectangle)
    {
        foreach (var line in (ReadOnlySpan<Line>)[rectangle.l1, rectangle.l2, rectangle.l3, rectangle.l4])
            lines.Add((line.x1, line.y1, line.x2, line.y2, RECTANGLE));
    }

    static void addSquare(float x, float y, float halfX, float halfY, float rot, Tint colour)
    {
        float cos = MyMath.myCos(rot), sin = MyMath.mySin(rot);
        // (ax, ay) is the turned half width and (bx, by) the turned half height; each corner is
        // the centre plus or minus both. Halves of 50 and 25 turned by 90 degrees give a = (0, 50)
        // and b = (-25, 0).
        float ax = halfX * cos, ay = halfX * sin, bx = -halfY * sin, by = halfY * cos;
        lines.Add((x - ax - bx, y - ay - by, x + ax - bx, y + ay - by, colour));
        lines.Add((x + ax - bx, y + ay - by, x + ax + bx, y + ay + by, colour));
        lines.Add((x + ax + bx, y + ay + by, x - ax + bx, y - ay + by, colour));
        lines.Add((x - ax + bx, y - ay + by, x - ax - bx, y - ay - by, colour));
    }

    public static void draw(Canvas canvas)
    {
        if (lines.Count == 0) return;
        var view = CameraFlash.mainCamera.boundsFOV;
        var zoom = CameraFlash.mainCamera.zoomScale;
        foreach (var (x1, y1, x2, y2, colour) in lines) canvas.Line(onScreen(x1, y1), onScreen(x2, y2), 1, colour);
        lines.Clear();

        // With the view starting at 100 and zoom 2, a world x of 110 lands at 20.
        Vector2 onScreen(float x, float y) => new((x - view.x) * zoom, (y - view.y) * zoom);
    }
}
