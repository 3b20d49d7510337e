namespace Qvx.Game;

/// <summary>Ends its actor once it has left the view by more than a margin.</summary>
public class LogicDestroyOutsideOfCamBounds : ActorComponent
{
    const float DEFAULT_OFFSET = 100;

    static readonly ActorComponentPool<LogicDestroyOutsideOfCamBounds> m_pool = new();

    public float offset = DEFAULT_OFFSET;
    public Callback? callbackOnOutsideOfScreen;

    public static int PoolSize() => m_pool.Size;

    public static LogicDestroyOutsideOfCamBounds addToActor(Actor actor)
    {
        var component = m_pool.Unpool() ?? new LogicDestroyOutsideOfCamBounds();
        // its last owner may have written to it after its end
        component.offset = DEFAULT_OFFSET;
        component.callbackOnOutsideOfScreen = null;
        return actor.addComponent(component);
    }

    public static bool isOutsideOfScreen(Actor actor, float offsetX, float offsetY) => isOutsideOfScreen(actor.px, actor.py, offsetX, offsetY);
    public static bool isOutsideOfScreen(Point p, float offsetX, float offsetY) => isOutsideOfScreen(p.x, p.y, offsetX, offsetY);

    public static bool isOutsideOfScreen(float x, float y, float offsetX, float offsetY)
    {
        var view = CameraFlash.mainCamera.boundsFOV;
        return x < view.left - offsetX || x > view.right + offsetX || y < view.top - offsetY || y > view.bottom + offsetY;
    }

    public override void update()
    {
        base.update();
        var owner = actor!;
        if (!isOutsideOfScreen(owner, offset, offset)) return;
        // the callback may end the owner, and then this component may serve another
        callbackOnOutsideOfScreen?.call();
        if (!owner.destroyed) owner.destroy();
    }

    public override void destroy()
    {
        if (destroyed) return;
        base.destroy();
        m_pool.Pool(this);
    }
}
