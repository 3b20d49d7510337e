/*
 * Places actors relative to the camera as if it were not shaking. Both components go through the
 * main camera's components at each update and take out the offsets that shakes and kicks have
 * applied. One puts its actor at a fixed distance from the steadied centre; the other keeps its
 * actor inside the steadied view, less a margin.
 */
namespace Qvx.Game;

/// <summary>Keeps its actor at a place in the view that no shake moves.</summary>
public class LogicStickToCam : ActorComponent
{
    /// <summary>
    /// Measured from the centre of the view, where it is 0, 0.
    /// </summary>
    public readonly Point pos = new();
    readonly Point temp = new();

    /// <summary>
    /// What p held before is overwritten. With the camera at 105, of which a shake makes up 5, the
    /// result is 100; several shakes are all subtracted.
    /// </summary>
    public static Point getPosWithoutShake(Point p)
    {
        var camera = CameraFlash.mainCamera;
        (p.x, p.y) = (camera.px, camera.py);
        var components = camera.components;
        for (var i = 0; i < components.Count; i++)
            switch (components[i])
            {
                case EffectShake shake:
                    p.x -= shake.shakeAppliedX;
                    p.y -= shake.shakeAppliedY;
                    break;
                case EffectKickBack kick:
                    p.x -= kick.kickbackAppliedX;
                    p.y -= kick.kickbackAppliedY;
                    break;
            }
        return p;
    }

    public override void update()
    {
        base.update();
        getPosWithoutShake(temp);
        actor!.setPos(pos.x + temp.x, pos.y + temp.y);
        actor.refresh();
    }
}

/// <summary>Shakes and kicks of the camera are left out: they would push whoever stands at an edge.</summary>
public class LogicLockToCamBounds : ActorComponent
{
    const float MARGIN = 20;

    readonly Point m_shakeOffset = new();

    public static LogicLockToCamBounds addToActor(Actor actor) => actor.addComponent(new LogicLockToCamBounds());

    /// <summary>
    /// The same point is filled and returned on every call, so its values hold only until the next
    /// one.
    /// </summary>
    public Point GetShakeOffset()
    {
        m_shakeOffset.x = m_shakeOffset.y = 0;
        var components = CameraFlash.mainCamera.components;
        for (var i = 0; i < components.Count; i++)
            switch (components[i])
            {
                case EffectShake shake: add(shake.shakeAppliedX, shake.shakeAppliedY); break;
                case EffectKickBack kick: add(kick.kickbackAppliedX, kick.kickbackAppliedY); break;
                case EffectKickBackElastic kick: add(kick.kickbackAppliedX, kick.kickbackAppliedY); break;
            }
        return m_shakeOffset;
    }

    void add(float x, float y)
    {
        m_shakeOffset.x += x;
        m_shakeOffset.y += y;
    }

    public override void update()
    {
        base.update();
        var offset = GetShakeOffset();
        var view = CameraFlash.mainCamera.boundsFOV;
        // A shake of 10 moves a view of 0 to 1280 to 10 to 1290; taking it out leaves 20 to 1260
        // for the actor, as at rest. The right edge is applied last and wins in a view too narrow
        // for both margins.
        actor!.px = MathF.Min(MathF.Max(actor.px, view.left + MARGIN - offset.x), view.right - MARGIN - offset.x);
        actor.py = MathF.Min(MathF.Max(actor.py, view.top + MARGIN - offset.y), view.bottom - MARGIN - offset.y);
    }
}
