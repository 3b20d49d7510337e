namespace Qvx.Engine;

/// <summary>An upright rectangle in stage units, y down.</summary>
public readonly record struct Box(float X, float Y, float Width, float Height)
{
    public float Right => X + Width;
    public float Bottom => Y + Height;
}
