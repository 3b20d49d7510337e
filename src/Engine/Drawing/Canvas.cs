using System.Numerics;

namespace Qvx.Engine;

/// <summary>
/// Takes down one picture of the 1280 x 720 view, in painter's order, y down. The window shows the last picture taken down.
/// Without a window the same calls are only counted.
/// </summary>
public sealed class Canvas
{
    public const int WIDTH = 1280, HEIGHT = 720;
    public const int MAX_DANGER = 8;

    /// <summary>0xRRGGBB.</summary>
    public uint Background { get; set; }

    /// <summary>A plain colour over everything; alpha 0 shows nothing.</summary>
    public Tint Cover { get; set; }

    public int SpriteCount { get; private set; }
    public int TextCount { get; private set; }

    /// <summary>Starts the next picture.</summary>
    public void Clear() => SpriteCount = TextCount = 0;

    /// <summary>The matrix takes stage units around the sprite's registration point to the view.</summary>
    public void Draw(Sprite sprite, in Matrix3x2 matrix, Tint tint) => SpriteCount++;

    /// <summary>The corners are those of the sprite's bounds, anywhere in the view.</summary>
    public void Draw(Sprite sprite, Vector2 topLeft, Vector2 topRight, Vector2 bottomLeft, Vector2 bottomRight, Tint tint) => SpriteCount++;

    public void Draw(TextLayout text, in Matrix3x2 matrix, Tint colour) => TextCount++;

    public void Line(Vector2 from, Vector2 to, float width, Tint colour) { }

    /// <summary>Three corners a triangle.</summary>
    public void Triangles(ReadOnlySpan<Vector2> corners, Tint colour) { }

    /// <summary>Blurs all that was drawn so far.</summary>
    public void Blur(float radius = 12) { }

    /// <summary>Marks up to 8 rectangles of the view as about to be hit. At speed 0 the marks stand still.</summary>
    public void Danger(ReadOnlySpan<Box> areas, float speed) { }
}
