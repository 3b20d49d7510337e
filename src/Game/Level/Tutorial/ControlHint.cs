namespace Qvx.Game;

/// <summary>Shows without words what to press, as it is on the device in the player's hand, until somebody has done it.</summary>
public class ControlHint : GameEffect
{
    const float FROM_BELOW = 120;
    const int LINGERS = 30;
    /// <summary>The frame after that of pads, for either half of one.</summary>
    const int HALVES = 3;

    readonly Predicate<Hero> isDone;
    bool isLeaving;

    public ControlHint(ModelFlashAnimation art, Predicate<Hero> isDone)
    {
        this.isDone = isDone;
        renderComponent = RenderComponent.addToActor(this, CameraFlashContainers.instance.backFxVisual, art);
        setPos(CameraFlash.mainCamera.px, CameraFlash.mainCamera.boundsFOV.bottom - FROM_BELOW);
        refresh();
    }

    public override void refresh()
    {
        renderComponent?.animView.gotoAndStop(
            InputManager.oneHandMode && !InputManager.hasUsedKeyboardLast ? HALVES : InputManager.getFrameOfIsKeyboardOrController());
        base.refresh();
    }

    public override void update()
    {
        base.update();
        if (destroyed) return;
        refresh();
        if (isLeaving || !hasBeenDone()) return;
        isLeaving = true;
        LogicFadeInAlphaToDestroy.addToActor(this).wait = LINGERS;
    }

    bool hasBeenDone()
    {
        foreach (var actor in GameScene.instance.heroManager.actorList)
            if (actor is Hero { destroyed: false } hero && isDone(hero))
                return true;
        return false;
    }
}
