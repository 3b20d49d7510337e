/*
 * Builds closed vector paths that the rest of the drawing code fills, strokes or cuts. The simple
 * shapes lead to a few general ones: Square and Bar go through Box to Polygon, Circle goes through
 * Ellipse, and Regular is a Star without inner corners. Nothing is shared between calls. Soft and
 * At read a finished path and return a new one, so they can be chained without changing their
 * input. Points is a flat list of x and y in turn, which Ring, Soft and At rely on.
 */
namespace Qvx.Assets;

/// <summary>Outlines around the origin, y down. Say where with <see cref="At"/>.</summary>
static class Outline
{
    /// <summary>
    /// Length of a cubic's handle, as a share of the radius, at which a quarter curve comes closest
    /// to a circle: radius 100 gives handles of about 55.2.
    /// </summary>
    const float ROUND = 0.5522848f;

    public static VectorPath Box(float width, float height) =>
        Polygon(-width / 2, -height / 2, width / 2, -height / 2, width / 2, height / 2, -width / 2, height / 2);
    public static VectorPath Square(float side) => Box(side, side);

    /// <summary>From one corner, for pieces that begin at their origin.</summary>
    public static VectorPath Bar(float x, float y, float width, float height) => Box(width, height).At(x + width / 2, y + height / 2);

    public static VectorPath Polygon(params ReadOnlySpan<float> points)
    {
        // Takes x and y in turn, so it needs at least one pair and an even count; anything else
        // runs past the end of the span.
        var path = new VectorPath().MoveTo(points[0], points[1]);
        for (var i = 2; i < points.Length; i += 2) path.LineTo(points[i], points[i + 1]);
        return path.Close();
    }

    public static VectorPath Circle(float radius) => Ellipse(radius, radius);

    public static VectorPath Ellipse(float rx, float ry)
    {
        float cx = rx * ROUND, cy = ry * ROUND;
        // Four quarter curves from the right over the bottom, left and top: clockwise on screen,
        // because y points down. Ring depends on this direction.
        return new VectorPath().MoveTo(rx, 0)
            .CubicTo(rx, cy, cx, ry, 0, ry).CubicTo(-cx, ry, -rx, cy, -rx, 0)
            .CubicTo(-rx, -cy, -cx, -ry, 0, -ry).CubicTo(cx, -ry, rx, -cy, rx, 0).Close();
    }

    public static VectorPath Ring(float outer, float inner)
    {
        var path = Circle(outer);
        // the other way round: a hole
        var hole = Circle(inner).At(0, 0, 0, 1, -1);
        // The hole starts with its own MoveTo and so stays a separate contour. Verbs and points
        // must both be appended, in the same order, or the verbs would read the wrong points.
        path.Verbs.AddRange(hole.Verbs);
        path.Points.AddRange(hole.Points);
        return path;
    }

    public static VectorPath Regular(int corners, float radius, float turn = -90) => Star(corners, radius, null, turn);

    public static VectorPath Star(int points, float radius, float? inner, float turn = -90)
    {
        var path = new VectorPath();
        // With an inner radius the corners alternate: Star(5, 100, 50) has ten, 36 degrees apart,
        // the even ones at 100 and the odd ones at 50. The turn of -90 puts the first at the top,
        // (0, -100).
        var count = inner == null ? points : points * 2;
        for (var i = 0; i < count; i++)
        {
            var angle = (turn + 360f * i / count) * MathF.PI / 180;
            var reach = inner is { } low && i % 2 == 1 ? low : radius;
            float x = reach * MathF.Cos(angle), y = reach * MathF.Sin(angle);
            if (i == 0) path.MoveTo(x, y);
            else path.LineTo(x, y);
        }
        return path.Close();
    }

    /// <summary>A card has one large round corner and three square ones.</summary>
    public static VectorPath Card(float width, float height, float corner) => Card(width, height, 0, corner, 0, 0);

    public static VectorPath Card(float width, float height, float topLeft, float topRight, float bottomRight, float bottomLeft)
    {
        float x = width / 2, y = height / 2;
        // Each corner is a curve whose control point is the square corner itself; with a radius of
        // 0 it shrinks to that point. Two radii on one side must not add up to more than that
        // side, or the line between them runs backwards.
        return new VectorPath().MoveTo(-x + topLeft, -y)
            .LineTo(x - topRight, -y).QuadTo(x, -y, x, -y + topRight)
            .LineTo(x, y - bottomRight).QuadTo(x, y, x - bottomRight, y)
            .LineTo(-x + bottomLeft, y).QuadTo(-x, y, -x, y - bottomLeft)
            .LineTo(-x, -y + topLeft).QuadTo(-x, -y, -x + topLeft, -y).Close();
    }

    /// <summary>Rounds every corner of a polygon.</summary>
    public static VectorPath Soft(this VectorPath polygon, float radius)
    {
        // Takes each point for a corner and ignores the verbs, so it suits only a single contour
        // of straight lines; control points of curves would be taken for corners.
        var points = polygon.Points;
        var count = points.Count / 2;
        var path = new VectorPath();
        for (var i = 0; i < count; i++)
        {
            (float X, float Y) at(int n) => (points[(n + count) % count * 2], points[(n + count) % count * 2 + 1]);
            var corner = at(i);
            (float X, float Y) towards((float X, float Y) other)
            {
                // A cut goes no further than the middle of its edge, so the cuts of two neighbours
                // cannot cross: on an edge of 10, a radius of 8 becomes 5. Neighbouring corners
                // must differ, as the length divides.
                float dx = other.X - corner.X, dy = other.Y - corner.Y, length = MathF.Sqrt(dx * dx + dy * dy), share = MathF.Min(radius, length / 2) / length;
                return (corner.X + dx * share, corner.Y + dy * share);
            }
            var (before, after) = (towards(at(i - 1)), towards(at(i + 1)));
            if (i == 0) path.MoveTo(before.X, before.Y);
            else path.LineTo(before.X, before.Y);
            path.QuadTo(corner.X, corner.Y, after.X, after.Y);
        }
        // Closing draws the last straight edge, from the end of the last curve back to the start
        // of the first.
        return path.Close();
    }

    /// <summary>Square, triangle, pentagon and circle for the four players, then star and cross.</summary>
    public static VectorPath Player(int player, float radius) => player switch
    {
        1 => Square(1.72f * radius).Soft(0.2f * radius),
        2 => Polygon(0, -1.12f * radius, 1.1f * radius, 0.8f * radius, -1.1f * radius, 0.8f * radius).Soft(0.36f * radius),
        3 => Regular(5, 1.08f * radius).Soft(0.3f * radius),
        4 => Circle(0.98f * radius),
        5 => Star(5, 1.25f * radius, 0.68f * radius).Soft(0.2f * radius),
        _ => Star(4, 1.3f * radius, 0.62f * radius, -45).Soft(0.2f * radius),
    };

    /// <summary>A moved, turned and scaled copy.</summary>
    public static VectorPath At(this VectorPath path, float x, float y, float turn = 0, float scaleX = 1, float scaleY = 1)
    {
        var copy = new VectorPath();
        copy.Verbs.AddRange(path.Verbs);
        float sin = MathF.Sin(turn * MathF.PI / 180), cos = MathF.Cos(turn * MathF.PI / 180);
        for (var i = 0; i < path.Points.Count; i += 2)
        {
            // Scales first, then turns, then moves; another order would give another place. A
            // positive turn is clockwise on screen: (10, 0) turned by 90 and moved by (5, 5) lands
            // on (5, 15).
            float px = path.Points[i] * scaleX, py = path.Points[i + 1] * scaleY;
            copy.Points.Add(px * cos - py * sin + x);
            copy.Points.Add(px * sin + py * cos + y);
        }
        return copy;
    }

    /// <summary>Teeth along a straight edge from top to bottom, pointing left; the back is a straight line at <paramref name="depth"/>.</summary>
    public static VectorPath Saw(float height, float tooth, float reach, float depth)
    {
        // The tooth is only a wish: a whole number of teeth has to fill the height. Height 100
        // with tooth 30 gives 3 teeth of 33.3, and there is at least one.
        var count = Math.Max(1, (int)MathF.Round(height / tooth));
        var step = height / count;
        var path = new VectorPath().MoveTo(depth, -height / 2).LineTo(0, -height / 2);
        for (var i = 0; i < count; i++) path.LineTo(-reach, -height / 2 + step * (i + 0.5f)).LineTo(0, -height / 2 + step * (i + 1));
        return path.LineTo(depth, height / 2).Close();
    }
}
