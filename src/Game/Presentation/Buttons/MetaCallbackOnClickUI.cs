namespace Qvx.Game;

/// <summary>Ties a callback to one kind of event of one node, to be switched off and on.</summary>
public class MetaCallbackOnClickUI
{
    /// <summary>Called after every event that any binding delivers.</summary>
    public static Callback? callbackOnClickForAllInstance;

    public readonly Callback callback;
    public readonly DisplayObject? visual;
    public readonly MetaFlashEvent eventType;
    readonly Action<FlashEvent> handler;
    /// <summary>Asked before an event counts.</summary>
    public Func<bool>? canAnswer;

    public bool isEnabled { get; private set; }

    public MetaCallbackOnClickUI(DisplayObject? visual, MetaFlashEvent eventType, Callback callback)
    {
        if (visual == null) Log.Error("Visual is null");
        this.visual = visual;
        this.eventType = eventType;
        this.callback = callback;
        handler = onEvent;
        register();
    }

    public void register()
    {
        if (isEnabled) return;
        visual?.addEventListener(eventType, handler);
        isEnabled = true;
    }

    public void unregister()
    {
        if (!isEnabled) return;
        visual?.removeEventListener(eventType, handler);
        isEnabled = false;
    }

    public void enable(bool on)
    {
        if (on) register();
        else unregister();
    }

    public void onEvent(FlashEvent? e)
    {
        if (e != null && canAnswer?.Invoke() == false) return;
        callback.call();
        callbackOnClickForAllInstance?.call();
    }

    /// <summary>Code may press, too, even while the binding is off.</summary>
    public void trigger() => onEvent(null);
}
