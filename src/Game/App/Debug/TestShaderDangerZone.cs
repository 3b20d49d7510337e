namespace Qvx.Game;

/// <summary>Marks up to eight rectangles of the game as about to be hit, over the finished picture: the marks themselves can be looked at here.</summary>
public class TestShaderDangerZone : DebugDisplay
{
    public static TestShaderDangerZone? instance;

    readonly Box[] rawRects = new Box[Canvas.MAX_DANGER], rects = new Box[Canvas.MAX_DANGER];
    public int numRects { get; private set; }

    public TestShaderDangerZone() : base(20, 20) => instance = this;

    public void clear() => numRects = 0;

    /// <summary>After the eighth there is no room.</summary>
    public void drawRect(Box rect)
    {
        if (numRects < rawRects.Length) rawRects[numRects++] = rect;
    }

    protected override string write() => $"{numRects} of {rawRects.Length} rectangles";

    public override void draw(Canvas canvas)
    {
        base.draw(canvas);
        if (numRects == 0) return;
        for (var i = 0; i < numRects; i++) rects[i] = inView(rawRects[i]);
        canvas.Danger(rects.AsSpan(0, numRects), GameSpeed.speed, AppearLooks.isCalm);
    }

    // the view moves past the world, which shakes
    static Box inView(Box rect)
    {
        var view = CameraFlash.mainCamera;
        var (start, shaken) = (view.startingPos, view.actorForTransform);
        return rect with { X = rect.X - (view.px - start.x) + shaken.px, Y = rect.Y - (view.py - start.y) + shaken.py };
    }
}
