/*
 * Keeps the click registrations of one part of a screen, so that they can be switched together and
 * are dropped when the part is destroyed.
 */
namespace Qvx.Game;

/// <summary>A part of a screen with clicks of its own.</summary>
public class ViewWithClicks(Actor actor, DisplayObject? visual) : ViewBase(actor, visual)
{
    public VectorFlash<MetaCallbackOnClickUI> metaCallbacks = new();

    public MetaCallbackOnClickUI registerClick(DisplayObject? visual, Action action) => registerClickWithCallback(visual, new Callback(action));

    public MetaCallbackOnClickUI registerClickWithCallback(DisplayObject? visual, Callback callback)
    {
        // isInFront is handed over as a method, not as its result, so it can be asked at click
        // time; without a screen there is no such condition.
        var registration = new MetaCallbackOnClickUI(visual, MouseEvent.MOUSE_DOWN, callback) { canAnswer = screen == null ? null : screen.isInFront };
        metaCallbacks.push(registration);
        return registration;
    }

    public virtual void enableClicks(bool b)
    {
        foreach (var registration in metaCallbacks) registration.enable(b);
    }

    public void removeAllEvents()
    {
        // Switch off first: once the list is replaced, this view can no longer reach the old
        // registrations.
        enableClicks(false);
        metaCallbacks = new VectorFlash<MetaCallbackOnClickUI>();
    }

    public override void destroy()
    {
        base.destroy();
        removeAllEvents();
    }
}
