/*
 * Stores a corner and a size, and works out the right and bottom edges from them.
 */
namespace Qvx.Game;

public class Rectangle(float x = 0, float y = 0, float width = 0, float height = 0)
{
    public float x = x, y = y, width = width, height = height;

    /// <summary>
    /// Setting left or top moves the whole box, while setting right or bottom resizes it. With x 10
    /// and width 20, left = 15 puts right at 35; right = 25 instead makes the width 15.
    /// </summary>
    public float left { get => x; set => x = value; }
    public float top { get => y; set => y = value; }
    public float right { get => x + width; set => width = value - x; }
    public float bottom { get => y + height; set => height = value - y; }
    public float xMax { get => right; set => right = value; }
    public float yMax { get => bottom; set => bottom = value; }

    /// <summary>The edges belong to it.</summary>
    public bool contains(float px, float py) => px >= left && px <= right && py >= top && py <= bottom;

    public void copyFrom(Rectangle r)
    {
        x = r.x;
        y = r.y;
        width = r.width;
        height = r.height;
    }

    public Rectangle clone() => new(x, y, width, height);
}
