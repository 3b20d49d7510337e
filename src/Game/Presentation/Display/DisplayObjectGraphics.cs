namespace Qvx.Game;

/// <summary>The pen of a node. It leaves no mark: shapes come from documents.</summary>
public sealed class DisplayObjectGraphics
{
    public static readonly DisplayObjectGraphics NONE = new();

    public void clear() { }
    public void lineStyle(float thickness, uint color = 0, float alpha = 1) { }
    public void moveTo(float x, float y) { }
    public void lineTo(float x, float y) { }
    public void beginFill(uint color, float alpha = 1) { }
    public void drawCircle(float x, float y, float radius) { }
    public void drawRect(float x, float y, float width, float height) { }
    public void endFill() { }
}
