namespace Qvx.Game;

/// <summary>Makes the collision symbols in all art on screen hurt the heroes, where they are drawn. One works at a time: the newest.</summary>
public class LogicAutoCollision : ActorComponent
{
    /// <summary>From the middle of the view to where nobody is any more. Stages are larger than the view.</summary>
    const float FAR_X = ResolutionManager.FLASH_WIDTH / 2f + 100, FAR_Y = ResolutionManager.FLASH_HEIGHT / 2f + 100;

    readonly DisplayObjectRenderer renderer = KarvoskFlashManager.instance!.karvoskStage.displayRenderer;
    readonly Action<float, float, float> circleCol;
    readonly Action<RectangleLines> rectCol;

    public LogicAutoCollision()
    {
        renderer.CircleCol = circleCol = CollisionCircle;
        renderer.RectCol = rectCol = CollisionRectangle;
    }

    static CameraFlash camera => CameraFlash.mainCamera;

    /// <summary>In coordinates around the middle of the view, which shakes with the picture.</summary>
    public void CollisionCircle(float x, float y, float radius)
    {
        if (MathF.Abs(x) - radius > FAR_X || MathF.Abs(y) - radius > FAR_Y) return;
        var shaken = camera.actorForTransform;
        var zoom = camera.zoomScale;
        CollisionCircleComponent.attackTargets(actor!, Hero.allCollisionEnemy,
            camera.px + (x - shaken.px) / zoom, camera.py + (y - shaken.py) / zoom, radius / zoom, 0, 0);
    }

    /// <summary>Moves the given lines into the world.</summary>
    public void CollisionRectangle(RectangleLines rectLines)
    {
        if (isFar(rectLines)) return;
        rectLines.offset(-camera.actorForTransform.px, -camera.actorForTransform.py);
        rectLines.multiply(1 / camera.zoomScale, 1 / camera.zoomScale);
        rectLines.offset(camera.px, camera.py);
        CollisionRectangleComponent.attackTargets(actor!, Hero.allCollisionEnemy, rectLines);
    }

    static bool isFar(RectangleLines lines)
    {
        // opposite corners
        float x1 = lines.l1.x1, y1 = lines.l1.y1, x2 = lines.l2.x2, y2 = lines.l2.y2;
        float reach = (MathF.Abs(x2 - x1) + MathF.Abs(y2 - y1)) / 2;
        return MathF.Abs(x1 + x2) / 2 - reach > FAR_X || MathF.Abs(y1 + y2) / 2 - reach > FAR_Y;
    }

    public override void destroy()
    {
        base.destroy();
        // the next level may have its own by now
        if (renderer.CircleCol == circleCol) renderer.CircleCol = null;
        if (renderer.RectCol == rectCol) renderer.RectCol = null;
    }
}
