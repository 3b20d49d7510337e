/*
 * Collects rectangles from AddRectToDraw and draws each as a cross through its centre. Drawing
 * empties the list, so a lasting mark must be added again before each draw.
 */
using System.Numerics;

namespace Qvx.Game;

/// <summary>Marks places of the view for one picture.</summary>
public class GizmoManager
{
    public static GizmoManager instance = new();

    static readonly Tint COLOUR = Tint.Rgb(0x62FF9E);

    /// <summary>Upwards is more, as in drawings.</summary>
    readonly List<Box> rectGizmos = [];

    /// <summary>
    /// The y is negated here and again in line, so 100 reaches the canvas as 100.
    /// </summary>
    public void AddRectToDraw(float x, float y, float width, float height) => rectGizmos.Add(new Box(x, -y, width, height));

    internal void draw(Canvas canvas)
    {
        // Backwards, so that RemoveAt does not shift entries still to be drawn.
        for (var i = rectGizmos.Count - 1; i >= 0; i--)
        {
            var (x, y, width, height) = rectGizmos[i];
            line(x - width / 2, y, x + width / 2, y);
            line(x, y + height / 2, x, y - height / 2);
            rectGizmos.RemoveAt(i);
        }

        void line(float x1, float y1, float x2, float y2) => canvas.Line(new Vector2(x1, -y1), new Vector2(x2, -y2), 1, COLOUR);
    }
}
