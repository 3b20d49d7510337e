namespace Qvx.Game;

/// <summary>What a COL_OBJECT_RECTANGLE covers where it is placed: in every document that symbol is 50 wide and high.</summary>
public class RectangleLines
{
    const float HALF = 25;

    public readonly Point mid = new(), topLeft = new(), bottomLeft = new(), topRight = new(), bottomRight = new();

    /// <summary>Clockwise from the top left: top, right, bottom, left.</summary>
    public readonly Line l1 = new(), l2 = new(), l3 = new(), l4 = new();

    public void calculate(in Affine matrix)
    {
        // the lines run clockwise in mirrored art, too: their inner side depends on it
        var right = matrix.m00 * matrix.m11 < matrix.m01 * matrix.m10 ? -HALF : HALF;
        put(mid, matrix, 0, 0);
        put(topLeft, matrix, -right, HALF);
        put(bottomLeft, matrix, -right, -HALF);
        put(topRight, matrix, right, HALF);
        put(bottomRight, matrix, right, -HALF);
        l1.setWithPoints(topLeft.x, topLeft.y, topRight.x, topRight.y);
        l2.setWithPoints(topRight.x, topRight.y, bottomRight.x, bottomRight.y);
        l3.setWithPoints(bottomRight.x, bottomRight.y, bottomLeft.x, bottomLeft.y);
        l4.setWithPoints(bottomLeft.x, bottomLeft.y, topLeft.x, topLeft.y);
    }

    static void put(Point point, in Affine matrix, float x, float y)
    {
        point.x = matrix.transformX(x, y);
        point.y = matrix.transformY(x, y);
    }

    public void offset(float dx, float dy)
    {
        l1.offset(dx, dy);
        l2.offset(dx, dy);
        l3.offset(dx, dy);
        l4.offset(dx, dy);
    }

    public void multiply(float sx, float sy)
    {
        l1.multiply(sx, sy);
        l2.multiply(sx, sy);
        l3.multiply(sx, sy);
        l4.multiply(sx, sy);
    }

    public bool contains(Circle circle) =>
        !l1.isPointOnPositiveSide(circle) && !l2.isPointOnPositiveSide(circle)
        && !l3.isPointOnPositiveSide(circle) && !l4.isPointOnPositiveSide(circle);

    public bool intersects(Circle circle) =>
        contains(circle) || l1.intersectWithCircle(circle) || l2.intersectWithCircle(circle)
        || l3.intersectWithCircle(circle) || l4.intersectWithCircle(circle);
}
