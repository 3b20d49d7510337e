/*
 * A changeable pair of coordinates, shared by reference, at 0, 0 by default.
 */
namespace Qvx.Game;

public class Point(float x, float y)
{
    public float x = x, y = y;

    public Point() : this(0, 0) { }
}
