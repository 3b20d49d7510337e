/*
 * Holds a segment that can be moved and scaled in place, tells on which side of it a point lies,
 * and tests it against a circle. The side tests treat it as an endless line whose direction from
 * first to second point matters; the circle test respects the ends.
 */
namespace Qvx.Game;

public class Line(float x1 = 0, float y1 = 0, float x2 = 0, float y2 = 0)
{
    const float DEGENERATE = 0.0000001f;

    /// <summary>One shared line to pass values with: fill it, use it, forget it.</summary>
    public static readonly Line lineTemp = new();

    public float x1 = x1, y1 = y1, x2 = x2, y2 = y2;

    public static Line toLineTemp(float x1, float y1, float x2, float y2)
    {
        lineTemp.setWithPoints(x1, y1, x2, y2);
        return lineTemp;
    }

    public void setWithPoints(float x1, float y1, float x2, float y2)
    {
        this.x1 = x1;
        this.y1 = y1;
        this.x2 = x2;
        this.y2 = y2;
    }

    public void offset(float dx, float dy)
    {
        x1 += dx;
        y1 += dy;
        x2 += dx;
        y2 += dy;
    }

    /// <summary>
    /// Scales about the origin, not about the segment's middle. A negative factor on just one axis
    /// mirrors it and swaps its two sides.
    /// </summary>
    public void multiply(float sx, float sy)
    {
        x1 *= sx;
        y1 *= sy;
        x2 *= sx;
        y2 *= sy;
    }

    /// <summary>
    /// From (0, 0) to (10, 0), the point (3, 2) gives 3 * 0 - 2 * 10 = -20: the distance times the
    /// length, with the side as its sign. Points on the line give 0 and belong to neither side.
    /// </summary>
    public static float getSide(Line line, float x, float y) =>
        (x - line.x1) * (line.y2 - line.y1) - (y - line.y1) * (line.x2 - line.x1);

    public bool isPointOnPositiveSide(float x, float y) => getSide(this, x, y) > 0;
    public bool isPointOnPositiveSide(Circle circle) => isPointOnPositiveSide(circle.x, circle.y);
    public bool isPointOnNegativeSide(float x, float y) => getSide(this, x, y) < 0;
    public bool isPointOnNegativeSide(Circle circle) => isPointOnNegativeSide(circle.x, circle.y);

    public bool intersectWithCircle(Circle circle) => intersect(x1, y1, x2, y2, circle.x, circle.y, circle.radius);

    /// <summary>True also for a segment that lies wholly inside the circle.</summary>
    public static bool intersect(float x1, float y1, float x2, float y2, float cx, float cy, float radius)
    {
        float dx = x2 - x1, dy = y2 - y1;
        var a = dx * dx + dy * dy;
        // Guards the division by a below; such a tiny segment misses even inside the circle.
        if (a <= DEGENERATE) return false;
        var b = 2 * (dx * (x1 - cx) + dy * (y1 - cy));
        var c = (x1 - cx) * (x1 - cx) + (y1 - cy) * (y1 - cy) - radius * radius;
        var d = b * b - 4 * a * c;
        if (d < 0) return false;
        var root = MathF.Sqrt(d);
        float t1 = (-b + root) / (2 * a), t2 = (-b - root) / (2 * a);
        if (t1 is >= 0 and <= 1 || t2 is >= 0 and <= 1) return true;
        // Both crossings lie off the segment here. From (-1, 0) to (1, 0) in a circle of radius 5
        // around the origin, t1 is 3 and t2 is -2: one beyond each end, so the segment is inside.
        return !(t1 < 0 && t2 < 0) && !(t1 > 1 && t2 > 1);
    }
}
