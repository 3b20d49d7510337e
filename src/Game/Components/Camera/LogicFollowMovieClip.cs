namespace Qvx.Game;

/// <summary>Keeps its actor where a clip stands in the world.</summary>
public class LogicFollowMovieClip(MovieClip pVisual) : ActorComponent
{
    public readonly MovieClip visual = pVisual;
    readonly Point p = new();

    public Point localToGlobal(Point p) => FlashUtils.localToGlobal(visual, p);

    public override void update()
    {
        base.update();
        p.x = p.y = 0;
        localToGlobal(p);
        actor!.setPos(p.x, p.y);
    }
}

/// <summary>The camera follows a clip of a scene, and zooms as the clip is scaled.</summary>
public class LogicCamFollowMovieClip(MovieClip pVisual) : ActorComponent
{
    public MovieClip visual = pVisual;
    public float lerpFactor = 1;
    readonly Point p = new();

    public Point localToGlobal(Point p) => FlashUtils.localToGlobal(visual, p);

    public override void update()
    {
        base.update();
        p.x = p.y = 0;
        localToGlobal(p);
        var camera = CameraFlash.mainCamera;
        camera.px += (p.x - camera.px) * lerpFactor;
        camera.py += (p.y - camera.py) * lerpFactor;
        if (visual.scaleX != 0) camera.zoom(1 / visual.scaleX);
    }
}
