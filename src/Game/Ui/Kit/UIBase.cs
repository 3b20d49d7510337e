namespace Qvx.Game;

/// <summary>What a screen does to those behind it. The later ones lie in front.</summary>
public enum Modality { None, Menu, Reassign, Popup }

/// <summary>A screen: an actor with a clip, outside of any scene. Making it opens it.</summary>
public class UIBase : Actor
{
    const float HOVER_TINT = 0.2f;

    public static ActorObjectManager manager = new() { debugName = "Screens" };
    public static ActorObjectManager uiFxManager = new();
    public static DisplayObjectContainer defaultUIContainer = null!;

    public readonly MovieClip? visual;
    public VectorFlash<MetaCallbackOnClickUI> metaCallbacks = new();
    public bool isListeningToInput = true;

    /// <summary>A popup or a menu keeps the screens behind it still.</summary>
    public virtual Modality modality => Modality.None;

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
        UI_Background.instance = null;
        ViewTipsRotation.reset();
    }

    /// <summary>"contentMc&gt;yesBtn": a part of the screen by its names.</summary>
    public MovieClip? child(string path) => visual?.getChildByPath(path) as MovieClip;
    public void write(string path, string text) => visual?.write(path, text);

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

    /// <summary>What lies behind an open window hears no clicks.</summary>
    public MetaCallbackOnClickUI registerClickWithCallback(DisplayObject? visual, Callback callback)
    {
        var registration = registerEventWithCallback(visual, MouseEvent.MOUSE_DOWN, callback);
        registration.canAnswer = isInFront;
        return registration;
    }

    public MetaCallbackOnClickUI registerEventWithCallback(DisplayObject? visual, MetaFlashEvent eventType, Callback callback)
    {
        var registration = new MetaCallbackOnClickUI(visual, eventType, callback);
        metaCallbacks.push(registration);
        return registration;
    }

    public void removeEventFromVisual(DisplayObject visual)
    {
        for (var i = metaCallbacks.length - 1; i >= 0; i--)
        {
            if (metaCallbacks[i].visual != visual) continue;
            metaCallbacks[i].enable(false);
            metaCallbacks.remove(metaCallbacks[i]);
        }
    }

    /// <summary>As a click would, also when the mouse is not listened to.</summary>
    public void triggerClickOn(DisplayObject? visual)
    {
        if (visual == null) return;
        foreach (var registration in metaCallbacks.clone())
            if (registration.visual == visual)
                registration.trigger();
    }

    /// <summary>A prompt that can be clicked, too, with the word beside it and what lies between, and shows it under the pointer.</summary>
    public void registerPrompt(DisplayObject? prompt, Action action)
    {
        if (prompt == null) return;
        listen(prompt);
        if (prompt.nextSibling is not TextField word) return;
        listen(word);
        word.hitBeside = prompt;

        void listen(DisplayObject part)
        {
            registerClick(part, action);
            lightUp(prompt, part);
        }
    }

    /// <summary>While the pointer lies on it, or on another part that belongs to it.</summary>
    public void lightUp(DisplayObject prompt, DisplayObject part)
    {
        part.addEventListener(MouseEvent.MOUSE_OVER, _ =>
        {
            if (isInFront()) Utils.setColorOknar(prompt, 1, 1, 1, HOVER_TINT);
        });
        // what is dim stays dim
        part.addEventListener(MouseEvent.MOUSE_OUT, _ => Utils.setColorOknar(prompt, 0, 0, 0, 0));
    }

    static bool has(Modality modality)
    {
        foreach (var actor in manager.actorList)
            if (actor is UIBase screen && screen.modality == modality)
                return true;
        return false;
    }

    public static bool hasAPopupUI() => has(Modality.Popup);
    public static bool hasAMenuUI() => has(Modality.Menu);
    public static bool hasAPopupOrMenuUI() => hasAMenuUI() || hasAPopupUI();
    public static bool hasReassignControllersUI() => has(Modality.Reassign);

    public virtual bool takesInput() => isInFront();

    /// <summary>It listens, and nothing lies in front of it.</summary>
    public bool isInFront() => isListeningToInput && !destroyed && !InputManager.inputDisabled && !isCovered();

    /// <summary>Of two popups only the newer one answers.</summary>
    public virtual bool isCovered()
    {
        var isNewer = false;
        foreach (var actor in manager.actorList)
            if (actor == this) isNewer = true;
            else if (actor is UIBase other && other.modality != Modality.None
                && (other.modality > modality || other.modality == modality && isNewer)) return true;
        return false;
    }

    public override void destroy()
    {
        if (destroyed) return;
        base.destroy();
        enableInput(false);
        removeAllEvents();
    }
}
