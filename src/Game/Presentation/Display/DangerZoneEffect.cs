namespace Qvx.Game;

/// <summary>Marks up to 8 rectangles of the view that are about to be hit.</summary>
public class DangerZoneEffect : DisplayObject
{
    public const int MAX_RECTS = Canvas.MAX_DANGER;

    public readonly Box[] rects = new Box[MAX_RECTS];
    public int numRects { get; private set; }
    public bool flashingWarning = true;

    public DangerZoneEffect() : base(DisplayKind.DangerZone) => name = "DangerZoneEffect";

    /// <summary>Ignored once all places are taken.</summary>
    public void drawRect(float x, float y, float width, float height)
    {
        if (numRects < MAX_RECTS) rects[numRects++] = new Box(x, y, width, height);
    }

    public void clear() => numRects = 0;
    public void Destroy() => parent?.removeChild(this);
}
