namespace Qvx.Game;

/// <summary>The collision symbols met on a walk.</summary>
class CollisionReports
{
    const float RADIUS = 25;

    readonly List<(CollisionKind Kind, Affine Matrix)> reports = [];
    readonly RectangleLines rectLines = new();

    public void add(DisplayObject node) => reports.Add((node.colType, node.transform.concatenatedMatrix));

    public void report(Action<float, float, float>? circleCol, Action<RectangleLines>? rectCol)
    {
        for (var i = 0; i < reports.Count; i++)
        {
            var (kind, matrix) = reports[i];
            if (kind == CollisionKind.Circle)
                circleCol?.Invoke(matrix.m03, 0 - matrix.m13, RADIUS * MathF.Sqrt(matrix.m00 * matrix.m00 + matrix.m10 * matrix.m10));
            else if (rectCol != null)
            {
                rectLines.calculate(matrix);
                rectLines.multiply(1, -1);
                rectCol(rectLines);
            }
        }
        reports.Clear();
    }
}
