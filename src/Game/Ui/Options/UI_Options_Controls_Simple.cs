/*
 * Draws the controls for the device used last, and lets the player change the keyboard layout and
 * one-hand mode or open the screen that hands out devices. The constructor builds the views, ties
 * the buttons to menu and calls refresh. A change goes to settings first, then raises
 * anySettingChanged, then calls refresh, which copies settings back into the views. The device is
 * asked of InputManager at each refresh, so a change of device shows only once refresh runs.
 */
namespace Qvx.Game;

/// <summary>What each key or button does on the device that was used last, and who has which device.</summary>
public class UI_Options_Controls_Simple : OptionRows
{
    const int KEYBOARD_FRAME = 9;

    static readonly (string Cap, int Key)[] CAPS =
    [
        ("wKeyMc", Keyboard.W), ("aKeyMc", Keyboard.A), ("sKeyMc", Keyboard.S), ("dKeyMc", Keyboard.D), ("oKeyMc", Keyboard.O), ("cKeyMc", Keyboard.C),
    ];

    /// <summary>Parts of a pad that do the same for either hand, and what they do.</summary>
    static readonly string[] ONE_HAND =
    [
        "oneHandModeMc>lStickMc", "oneHandModeMc>rStickMc", "oneHandModeMc>lTriggerMc", "oneHandModeMc>rTriggerMc",
        "oneHandModeMc>lStickClickMc", "oneHandModeMc>rStickClickMc", "oneHandModeMc>wordsMc",
    ];

    readonly ViewOptionCheckBox oneHandModeCheckboxView;
    readonly ViewOptionDropDown keyboardLayoutDropdown;

    ButtonSelect? layoutBtn => child("controlMc>layoutBtn") as ButtonSelect;

    public UI_Options_Controls_Simple(ViewOptionContent host) : base(ModelFlashAnimationEnum.UI_OPTIONS_CONTROLS_SIMPLE_ANIM, host)
    {
        oneHandModeCheckboxView = new ViewOptionCheckBox(this, child("oneHandModeMc>oneHandModeBtn"));
        oneHandModeCheckboxView.labelTextInstance = TextFactory.ID_OPTION_ONE_HAND_MODE;
        keyboardLayoutDropdown = new ViewOptionDropDown(this, layoutBtn) { labelTextInstance = TextFactory.ID_OPTION_KEYBOARD_LAYOUT };
        menu.Add("changeGripBtn", () => _ = new UI_ReassignControllers());
        // A key press passes 0, which toggleKBLayout ignores, so with keys the layout changes only
        // by left and right. A click passes the arrow under the pointer.
        menu.Add("controlMc>layoutBtn", () => toggleKBLayout(KeyManager.lastInputWasMouse ? arrowUnderPointer : 0));
        menu.Add("oneHandModeMc>oneHandModeBtn", toggleOneHandMode);
        // pads have no layout
        menu.canSelect = button => button != layoutBtn || InputManager.hasUsedKeyboardLast;
        menu.setSides(() => change(-1), () => change(1));
        foreach (var name in ONE_HAND)
            if (child(name) is { } glyph) _ = new ViewButtonTuto(this, glyph);
        refresh();
    }

    void change(int mod)
    {
        if (menu.selected == layoutBtn) toggleKBLayout(mod);
    }

    void toggleKBLayout(int mod)
    {
        if (mod == 0) return;
        settings.nextKeyboardLayout(mod);
        anySettingChanged = true;
        refresh();
    }

    void toggleOneHandMode()
    {
        settings.oneHandMode = !settings.oneHandMode;
        anySettingChanged = true;
        refresh();
    }

    public override void refresh()
    {
        // The base constructor runs before this field is set, so a refresh that comes from there
        // finds null and must stop here.
        if (keyboardLayoutDropdown == null) return;
        keyboardLayoutDropdown.modelBase = settings.currentKBLayout;
        oneHandModeCheckboxView.isOn = settings.oneHandMode;
        base.refresh();
        if (child("disclaimerMc") is { } hidden) hidden.visible = false;
        child("controlMc")?.gotoAndStop(getFrame());
        foreach (var name in ONE_HAND)
            if (child(name) is { } glyph) glyph.visible = !InputManager.hasUsedKeyboardLast;
        // A key without a printed name keeps the text it has.
        foreach (var (cap, key) in CAPS)
            if (InputManager.GetKeyForCurrentLayout(key) is { Length: > 0 } printed) write($"controlMc>{cap}>keyTxt", printed);
        // Whoever takes up a pad while the layout button is chosen would be left on a button that
        // canSelect now refuses, so the choice moves to the first one.
        if (isListeningToInput && menu.selected is { } chosen && !menu.canSelect(chosen)) menu.show(menu.buttons.getButton(0)!);
    }

    /// <summary>
    /// Until a pad has been used there is no last type, and the controller type of VersionInfo
    /// picks the frame.
    /// </summary>
    static int getFrame() => InputManager.hasUsedKeyboardLast ? KEYBOARD_FRAME : InputManager.getFrameOfControllerPlatform(
        InputManager.lastControllerTypeUsed is { } pad ? VersionInfo.GetControllerTypeByJoystick(pad) : VersionInfo.controllerType);
}
