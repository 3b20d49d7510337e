/*
 * Binds an actor's component to one display object, offers that object cast to the type a caller
 * needs, and finds or writes children by path; a wrong type or missing child gives null.
 */
namespace Qvx.Game;

/// <summary>A part of a screen, bound to one child of its clip.</summary>
public class ViewBase : ActorComponent
{
    public readonly UIBase? screen;
    public DisplayObject? visualRaw { get; private set; }

    public DisplayObjectContainer? visual => visualRaw as DisplayObjectContainer;
    public MovieClip? visualMc => visualRaw as MovieClip;
    public TextField? visualTxt => visualRaw as TextField;
    public ButtonSelect? visualBtn => visualRaw as ButtonSelect;

    public ViewBase(Actor actor, DisplayObject? visual)
    {
        if (visual == null) Log.Error("Visual must not be null");
        screen = actor as UIBase;
        // Virtual and called from the constructor: an override runs before the body of its own
        // constructor, so fields assigned there are still null.
        setVisual(visual);
        actor.addComponent(this);
    }

    public virtual void setVisual(DisplayObject? d) => visualRaw = d;

    public MovieClip? child(string path) => visual?.getChildByPath(path) as MovieClip;
    public void write(string path, string text) => visual?.write(path, text);
}
