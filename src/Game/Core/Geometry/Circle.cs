namespace Qvx.Game;

public class Circle(float x = 0, float y = 0, float radius = 0)
{
    /// <summary>One shared circle to pass values with: fill it, use it, forget it.</summary>
    public static readonly Circle circleTemp = new();

    public float x = x, y = y, radius = radius;

    public static Circle toCircleTemp(float x, float y, float radius)
    {
        circleTemp.x = x;
        circleTemp.y = y;
        circleTemp.radius = radius;
        return circleTemp;
    }
}
