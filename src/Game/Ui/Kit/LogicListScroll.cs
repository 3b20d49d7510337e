/*
 * Turns the four UI directions into callbacks, once on the press and then repeatedly while held.
 * An update first drops all input if a blocking screen is open, then handles presses, which set
 * the shared timer to zero, and then held directions, which add to it until a repeat is due.
 */
namespace Qvx.Game;

/// <summary>Calls back for the directions that players press, and again and again while they hold them, at any speed of the game.</summary>
public class LogicListScroll : ActorComponent
{
    public const float TIME_TO_START_SCROLLING = 0.5f, TIME_BETWEEN_SCROLLS = 0.1f;

    /// <summary>All directions share it.</summary>
    public float timeDirectionHeld;
    public bool disabledByPopups;
    public bool disabledByOverlappingMenusOrPopup = true;
    public Callback? selectUpCallback, selectDownCallback, selectLeftCallback, selectRightCallback;

    public override void update()
    {
        base.update();
        if (disabledByOverlappingMenusOrPopup && UIBase.hasAPopupOrMenuUI() || disabledByPopups && UIBase.hasAPopupUI()) return;
        if (InputManager.inputUiUp()) press(selectUpCallback);
        if (InputManager.inputUiDown()) press(selectDownCallback);
        if (InputManager.inputUiLeft()) press(selectLeftCallback);
        if (InputManager.inputUiRight()) press(selectRightCallback);
        if (InputManager.inputUiUpHeld()) IncrementTimeHeld(selectUpCallback);
        if (InputManager.inputUiDownHeld()) IncrementTimeHeld(selectDownCallback);
        if (InputManager.inputUiLeftHeld()) IncrementTimeHeld(selectLeftCallback);
        if (InputManager.inputUiRightHeld()) IncrementTimeHeld(selectRightCallback);
    }

    void press(Callback? callback)
    {
        timeDirectionHeld = 0;
        callback?.call();
    }

    public void IncrementTimeHeld(Callback? callback)
    {
        timeDirectionHeld += FlashUtils.lastDeltaTime;
        // The first repeat needs more than 0.6 in all, 0.5 and one interval. The timer then goes
        // back to 0.5, not to zero, so later ones need just over 0.1 more. What runs over is
        // dropped, so a long frame gives one call, not several.
        if (timeDirectionHeld - TIME_TO_START_SCROLLING <= TIME_BETWEEN_SCROLLS) return;
        timeDirectionHeld = TIME_TO_START_SCROLLING;
        callback?.call();
    }
}
