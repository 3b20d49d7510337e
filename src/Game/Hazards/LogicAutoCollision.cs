namespace Qvx.Game;

/// <summary>Makes the collision symbols in all art on screen hurt the heroes, where they are drawn. One works at a time: the newest.</summary>
public class LogicAutoCollision : ActorComponent
{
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
        var shaken = camera.actorForTransform;
        var zoom = camera.zoomScale;
        CollisionCircleComponent.attackTargets(actor!, Hero.allCollisionEnemy,
            camera.px + (x - shaken.px) / zoom, camera.py + (y - shaken.py) / zoom, radius / zoom, 0, 0);
    }

    /// <summary>Moves the given lines into the world.</summary>
    public void CollisionRectangle(RectangleLines rectLines)
    {
        rectLines.offset(-camera.actorForTransform.px, -camera.actorForTransform.py);
        rectLines.multiply(1 / camera.zoomScale, 1 / camera.zoomScale);
        rectLines.offset(camera.px, camera.py);
        CollisionRectangleComponent.attackTargets(actor!, Hero.allCollisionEnemy, rectLines);
    }

    public override void destroy()
    {
        base.destroy();
        // the next level may have its own by now
        if (renderer.CircleCol == circleCol) renderer.CircleCol = null;
        if (renderer.RectCol == rectCol) renderer.RectCol = null;
    }
}
