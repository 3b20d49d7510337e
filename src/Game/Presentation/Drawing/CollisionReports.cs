namespace Qvx.Game;

/// <summary>The collision symbols met on a walk.</summary>
public class CollisionReports
{
    const float RADIUS = 25;

    readonly List<(CollisionKind Kind, Affine Matrix, DisplayObject Node)> reports = [];
    readonly RectangleLines rectLines = new();

    /// <summary>The symbol that is told of right now: whoever hears of it can find out whose art hurts.</summary>
    public DisplayObject? clip { get; private set; }

    public void add(DisplayObject node) => reports.Add((node.colType, node.transform.concatenatedMatrix, node));

    public void report(Action<float, float, float>? circleCol, Action<RectangleLines>? rectCol)
    {
        for (var i = 0; i < reports.Count; i++)
        {
            (var kind, var matrix, clip) = reports[i];
            if (kind == CollisionKind.Circle)
                circleCol?.Invoke(matrix.m03, 0 - matrix.m13, RADIUS * MathF.Sqrt(matrix.m00 * matrix.m00 + matrix.m10 * matrix.m10));
            else if (rectCol != null)
            {
                rectLines.calculate(matrix);
                rectLines.multiply(1, -1);
                rectCol(rectLines);
            }
        }
        clip = null;
        reports.Clear();
    }
}
