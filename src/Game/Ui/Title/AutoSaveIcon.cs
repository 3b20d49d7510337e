namespace Qvx.Game;

/// <summary>Shown while the save is written.</summary>
public class AutoSaveIcon : Actor
{
    const float GOODBYE_MS = 1500;

    public AutoSaveIcon()
    {
        UIBase.manager.add(this);
        if (DefaultMainGame.UI_CONTAINER_ABOVE_NO_CLICK is { } layer)
            renderComponent = RenderComponent.addToActor(this, layer, ModelFlashAnimationEnum.UI_AUTOSAVEICON_ANIM);
    }

    public void SelfDestruct() => CallbackTimerEffect.addWaitCallFctToActor(this, destroy, GOODBYE_MS, false);
}
