namespace Qvx.Game;

/// <summary>Shown while the save is written, and a little longer, so that it can be seen.</summary>
public class AutoSaveIcon : Actor
{
    const float GOODBYE_MS = 1500;

    CallbackTimerEffect? goodbye;

    public bool m_IsSelfDestructing => goodbye != null;

    public AutoSaveIcon()
    {
        UIBase.manager.add(this);
        if (DefaultMainGame.UI_CONTAINER_ABOVE_NO_CLICK is { } layer)
            renderComponent = RenderComponent.addToActor(this, layer, ModelFlashAnimationEnum.UI_AUTOSAVEICON_ANIM);
    }

    public void SelfDestruct() => goodbye ??= CallbackTimerEffect.addWaitCallFctToActor(this, destroy, GOODBYE_MS, false);

    /// <summary>Another write has begun.</summary>
    public void stay()
    {
        goodbye?.destroyAndRemoveFromActor();
        goodbye = null;
    }
}
