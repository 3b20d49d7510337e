/*
 * A changeable pair of coordinates: add and clone make new points, while normalize, setTo and
 * copyFrom overwrite this one.
 */
namespace Qvx.Game;

public class Point(float x = 0, float y = 0)
{
    public float x = x, y = y;

    public float length => MathF.Sqrt(x * x + y * y);
    public float Length => length;

    /// <summary>Scales to a length; a point without direction becomes (0, 0).</summary>
    public void normalize(float thickness)
    {
        var factor = thickness / length;
        x *= factor;
        y *= factor;
        // At length 0 the factor is infinite or NaN, and times 0 that gives NaN, which must not
        // spread.
        if (!float.IsFinite(x) || !float.IsFinite(y)) x = y = 0;
    }

    public Point add(Point p) => new(x + p.x, y + p.y);
    public Point clone() => new(x, y);

    public void setTo(float x, float y) => (this.x, this.y) = (x, y);

    public void copyFrom(Point p)
    {
        x = p.x;
        y = p.y;
    }
}
