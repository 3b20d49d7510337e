namespace Qvx.Game;

/// <summary>A screen: an actor with a clip, outside of any scene. Making it opens it.</summary>
public class UIBase : Actor
{
    static readonly Type[]
        POPUPS = [typeof(UI_PopUpNewOkOnly)],
        MENUS = [typeof(UI_PauseNew)];

    public static ActorObjectManager manager = new() { debugName = "Screens" };
    public static ActorObjectManager uiFxManager = new();
    public static DisplayObjectContainer defaultUIContainer = null!;

    public readonly MovieClip? visual;
    public VectorFlash<MetaCallbackOnClickUI> metaCallbacks = new();
    public bool isListeningToInput = true;

    public UIBase(ModelFlashAnimation? modelAnim = null)
    {
        manager.add(this);
        if (modelAnim == null) return;
        renderComponent = RenderComponent.addToActor(this, defaultUIContainer, modelAnim);
        visual = renderComponent.animView.anim;
    }

    internal static void reset()
    {
        manager = new ActorObjectManager { debugName = "Screens" };
        uiFxManager = new ActorObjectManager();
    }

    protected MovieClip? child(string name) => visual?.getChildByName(name) as MovieClip;

    public void Show(bool b)
    {
        if (visual != null) visual.visible = b;
    }

    public virtual void enableInput(bool b)
    {
        isListeningToInput = b;
        foreach (var registration in metaCallbacks) registration.enable(b);
    }

    public void removeAllEvents()
    {
        foreach (var registration in metaCallbacks) registration.enable(false);
        metaCallbacks = new VectorFlash<MetaCallbackOnClickUI>();
    }

    public MetaCallbackOnClickUI registerClick(DisplayObject? visual, Action action) => registerClickWithCallback(visual, new Callback(action));

    public MetaCallbackOnClickUI registerClickWithCallback(DisplayObject? visual, Callback callback) =>
        registerEventWithCallback(visual, MouseEvent.MOUSE_DOWN, callback);

    public MetaCallbackOnClickUI registerEventWithCallback(DisplayObject? visual, MetaFlashEvent eventType, Callback callback)
    {
        var registration = new MetaCallbackOnClickUI(visual, eventType, callback);
        metaCallbacks.push(registration);
        return registration;
    }

    /// <summary>As a click would, also when the mouse is not listened to.</summary>
    public void triggerClickOn(DisplayObject visual)
    {
        foreach (var registration in metaCallbacks.clone())
            if (registration.visual == visual)
                registration.trigger();
    }

    public static bool hasAPopupUI() => Array.Exists(POPUPS, manager.hasInstanceOf);
    public static bool hasAPopupOrMenuUI() => Array.Exists(MENUS, manager.hasInstanceOf) || hasAPopupUI();

    public override void destroy()
    {
        if (destroyed) return;
        base.destroy();
        enableInput(false);
        removeAllEvents();
    }
}

/// <summary>A screen that opens, holds, and leaves when its clip has played to the end.</summary>
public class UIOpenClose : UIBase
{
    public readonly int idleFrame, closeStartFrame;
    public Callback? callbackOnClose;

    FlashAnimationView view => renderComponent!.animView;

    public UIOpenClose(ModelFlashAnimation visualId, int idleFrame, int closeStartFrame) : base(visualId)
    {
        (this.idleFrame, this.closeStartFrame) = (idleFrame, closeStartFrame);
        view.addCallbackOnFrameRepeat(new Callback(() => onIdle()), idleFrame, true);
    }

    public virtual void onIdle() => view.gotoAndStop(idleFrame);
    public bool isOnIdleFrame() => view.getCurrentFrame() == idleFrame;

    public virtual void close()
    {
        enableInput(false);
        view.gotoAndPlay(closeStartFrame);
    }

    public void closeWithCallbackOnEnd(Callback? callback)
    {
        close();
        if (callback != null) view.addEndCallback(callback);
    }

    public override void update()
    {
        base.update();
        if (destroyed || view.loops <= 0) return;
        callbackOnClose?.call();
        destroy();
    }
}

/// <summary>An animation in front of everything, played once.</summary>
public class UIEffect : Actor
{
    public Callback? onDestroyCallback;
    public bool autoDestroyOnEnd = true;

    public UIEffect() => UIBase.manager.add(this);

    public static UIEffect createStaticUiFx(ModelFlashAnimation modelAnim, float x, float y)
    {
        var effect = new UIEffect();
        effect.renderComponent = RenderComponent.addToActor(effect, UIBase.defaultUIContainer, modelAnim);
        effect.setPos(x, y);
        effect.refresh();
        return effect;
    }

    public override void start()
    {
        base.start();
        if (autoDestroyOnEnd) renderComponent!.animView.addEndCallback(new Callback(() => destroy()));
    }

    public override void destroy()
    {
        if (destroyed) return;
        base.destroy();
        onDestroyCallback?.call();
    }
}
