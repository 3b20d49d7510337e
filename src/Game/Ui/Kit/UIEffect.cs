/*
 * Plays a clip at a given point among the screens and destroys itself at the clip's end, unless
 * autoDestroyOnEnd is off; onDestroyCallback runs once, whatever ends it.
 */
namespace Qvx.Game;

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
        // The flag is read here only, so it has to be set before the actor starts.
        if (autoDestroyOnEnd) renderComponent!.animView.addEndCallback(new Callback(() => destroy()));
    }

    public override void destroy()
    {
        if (destroyed) return;
        base.destroy();
        onDestroyCallback?.call();
    }
}
