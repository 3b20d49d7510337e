/*
 * Lets each player pick a device and shows the keys that go with it. Device buttons and key
 * buttons all join the panel's one ButtonSelectGroup, so its selected button alone tells where the
 * focus is. Selecting a button in a player's row makes refresh hand that player to
 * ViewOptionControlMap, whose shown picks the keyboard or the pad view. On each update the rows
 * and the shown keys look for OK first, then the panel handles back and the arrows, unless a key
 * is being edited.
 */
using static Qvx.Game.ModelControlActionEnum;
using static Qvx.Game.TextFactory;

namespace Qvx.Game;

/// <summary>
/// Who plays with what, and with which keys: a row for each player, and below it the keys of the chosen one. No screen shows it; the simple controls
/// took its place.
/// </summary>
public class UI_Options_Controls : UIOption_Panel
{
    const int KEYS_AFTER = 2, DEAF = 3, RESTORE_OFFSET = -340;

    public readonly ViewOptionControlMap viewOptionControlMap;
    public readonly ButtonSelectGroup buttonSelectGroup = new();
    public readonly List<ViewOptionControlTypePlayer> viewsControlPlayer = [];
    public float scrollSpeed = 1;
    readonly EffectGotoEaseOutUI logicGoto;

    public UI_Options_Controls(ViewOptionContent pOptionContent) : base(ModelFlashAnimationEnum.UI_OPTIONS_CONTROLS_ANIM)
    {
        optionContent = pOptionContent;
        // Eases the whole panel to gotoPos; refresh sets its y to scroll to the selected key.
        logicGoto = addComponent(new EffectGotoEaseOutUI { display = visual });
        // Clips count from 1 and players from 0, so player1Mc belongs to ALL[0].
        for (var i = 0; i < 4; i++) viewsControlPlayer.Add(new ViewOptionControlTypePlayer(this, child($"player{i + 1}Mc"), ModelPlayerEnum.ALL[i]));
        viewOptionControlMap = new ViewOptionControlMap(this, child("controlMapMc"));
        buttonSelectGroup.deselect();
        // Deselects once more after the wait, which drops a selection made in the meantime.
        CallbackWaitEffect.addWaitCallFctToActorRelatedToGameSpeed(this, buttonSelectGroup.deselect, DEAF, false);
    }

    public override ButtonSelect? getSelectedButton() => buttonSelectGroup.selectedButton;
    public bool isEditing() => viewOptionControlMap.shown?.isEditing() ?? false;

    // whoever shows this panel moves it on, too
    public override void enableInput(bool b)
    {
        base.enableInput(b);
        buttonSelectGroup.selectButtonFromIndex(0);
        enabled = false;
    }

    public void focusOnControlRemap1Onesec() => CallbackWaitEffect.addWaitCallFctToActorRelatedToGameSpeed(this, focusOnControlRemap, KEYS_AFTER, false);

    void focusOnControlRemap()
    {
        // Goes to the first key of the first action. With neither keyboard nor pad there is no
        // shown view, and null is passed on.
        buttonSelectGroup.selectButton(viewOptionControlMap.shown?.rows[0].keys[0].button);
        ModelSoundEnum.playUIOkSoundSmall();
        refresh();
    }

    public void focusBackToControlType()
    {
        // The last button of a row is remapBtn, the one that leads to the keys, so back returns to
        // where the player came from.
        buttonSelectGroup.selectButton(rowOf(viewOptionControlMap.metaPlayer.modelPlayer)?.buttons[^1]);
        ModelSoundEnum.playUIBackSound();
        refresh();
    }

    ViewOptionControlTypePlayer? rowOf(ModelPlayer player) => viewsControlPlayer.Find(row => row.modelPlayer == player);

    /// <summary>
    /// Back works in two steps: from the keys to the player's row, and from a row out to the
    /// column.
    /// </summary>
    public override void onBack()
    {
        if (viewOptionControlMap.shown?.contains(getSelectedButton()) == true)
        {
            focusBackToControlType();
            return;
        }
        // Listening ends before the callback, because that callback places the cursors by who has
        // the focus.
        isListeningToInput = false;
        buttonSelectGroup.deselect();
        ModelSoundEnum.playUIBackSound();
        optionContent?.CloseContentCallback?.call();
    }

    public override void update()
    {
        base.update();
        // These run ahead of the return below, as a key being edited still needs its input while
        // back and the arrows are held off.
        foreach (var row in viewsControlPlayer) row.checkInput();
        viewOptionControlMap.shown?.checkInput();
        if (!isListeningToInput || isEditing()) return;
        if (InputManager.inputBack()) onBack();
        else if (InputManager.inputUiUp()) move(0, -1);
        else if (InputManager.inputUiDown()) move(0, 1);
        else if (InputManager.inputUiLeft()) move(-1, 0);
        else if (InputManager.inputUiRight()) move(1, 0);
    }

    /// <summary>
    /// Among the keys the shown view names the neighbour; among the players the panel works it out
    /// by row and column. With nothing selected the selection stays as it is.
    /// </summary>
    void move(int x, int y)
    {
        if (viewOptionControlMap.shown is { } map && map.contains(getSelectedButton()))
            buttonSelectGroup.selectButton(map.neighbour(getSelectedButton()!, x, y));
        else if (viewsControlPlayer.FindIndex(row => row.contains(getSelectedButton())) is var row and >= 0)
        {
            // Row and column stop at the edges instead of wrapping. Down from keyBtn of the first
            // player, column 1 of row 0, leads to keyBtn of the second; right from column 3 stays
            // at 3.
            var column = Math.Clamp(Array.IndexOf(viewsControlPlayer[row].buttons, getSelectedButton()) + x, 0, 3);
            buttonSelectGroup.selectButton(viewsControlPlayer[Math.Clamp(row + y, 0, viewsControlPlayer.Count - 1)].buttons[column]);
        }
        ModelSoundEnum.playRandomUIMove();
        refresh();
    }

    public override void refresh()
    {
        // The map is made late in the constructor, so an earlier refresh has nothing to work on.
        if (viewOptionControlMap == null) return;
        var selected = getSelectedButton();
        // While a key is selected no row contains it, so the map keeps the player chosen last. The
        // player is set before base.refresh, so that what is redrawn there already shows the new
        // one.
        if (viewsControlPlayer.Find(row => row.contains(selected)) is { } chosen)
            viewOptionControlMap.metaPlayer = PlayerManager.instance.getFromModel(chosen.modelPlayer)!;
        base.refresh();
        // A selected key moves the panel by the offset of its row, for example -300 for the dash
        // keys at scrollSpeed 1; anywhere else it returns to 0.
        logicGoto.gotoPos.y = viewOptionControlMap.shown?.contains(selected) == true
            ? viewOptionControlMap.shown.offsetOf(selected!, RESTORE_OFFSET) * scrollSpeed : 0;
    }
}

/// <summary>Nothing, keyboard or pad for one player, and a button to its keys.</summary>
public class ViewOptionControlTypePlayer : ViewBase
{
    const int SHAKE = 15, BLINK = 10;
    const uint RED = 0xFF0000;

    readonly UI_Options_Controls panel;
    readonly ViewOptionControlType[] types;

    public readonly ModelPlayer modelPlayer;
    public readonly ButtonSelect[] buttons;

    MetaPlayer metaPlayer => PlayerManager.instance.getFromModel(modelPlayer)!;

    public ViewOptionControlTypePlayer(UI_Options_Controls panel, DisplayObject? visual, ModelPlayer player) : base(panel, visual)
    {
        (this.panel, modelPlayer) = (panel, player);
        // The order is relied on: checkInput switches on the index, focusBackToControlType takes
        // the last one, and the first three pair up with the control types below.
        buttons = [.. new[] { "noneBtn", "keyBtn", "controllerBtn", "remapBtn" }.Select(name => (ButtonSelect)child(name)!)];
        foreach (var button in buttons) panel.buttonSelectGroup.addButton(button);
        ModelPlayerControlType[] rows = [ModelPlayerControlTypeEnum.NONE, ModelPlayerControlTypeEnum.KEY, ModelPlayerControlTypeEnum.CONTROLLER];
        types = [.. rows.Select((row, i) => new ViewOptionControlType(panel, buttons[i], row))];
    }

    public bool contains(ButtonSelect? button) => button != null && buttons.Contains(button);

    /// <summary>
    /// Acts only on OK, with the panel listening and one of this row's own buttons selected.
    /// </summary>
    public void checkInput()
    {
        if (!panel.isListeningToInput || !contains(panel.getSelectedButton()) || !InputManager.inputOk()) return;
        switch (Array.IndexOf(buttons, panel.getSelectedButton()))
        {
            // Has to stand before the plain case 0, so that the first player cannot switch to
            // nothing.
            case 0 when modelPlayer == ModelPlayerEnum.PLAYER_1: refuse(); break;
            case 0: metaPlayer.ClearPlayer(); break;
            case 1: metaPlayer.setControlType(ModelPlayerControlTypeEnum.KEY); break;
            case 2:
                // The panel is deaf while the popup waits for a pad; the callback makes it listen
                // again.
                panel.isListeningToInput = false;
                UI_PopUpNewController.createPressOnNewController(null, new Callback(() => panel.isListeningToInput = true));
                break;
            // Without canRemap the press falls through the switch and only the refresh below
            // happens.
            case 3 when metaPlayer.canRemap(): panel.focusOnControlRemap1Onesec(); break;
        }
        UIBase.manager.refresh();
    }

    // somebody has to be able to choose something else
    void refuse()
    {
        EffectShakeUI.addToActor(panel, buttons[0], SHAKE, 0);
        EffectBlinking.addToActorWithSpecificMc(panel, buttons[0], BLINK, RED);
        ModelSoundEnum.playRandomHit();
    }

    public override void refresh()
    {
        base.refresh();
        // Still null while the base constructor runs.
        if (types == null) return;
        foreach (var type in types) type.isActive = metaPlayer.modelPlayerControlType == type.modelPlayerControlType;
        buttons[^1].visible = metaPlayer.canRemap();
    }
}

public class ViewOptionControlType(UIBase screen, DisplayObject? visual, ModelPlayerControlType row) : ViewBase(screen, visual)
{
    public readonly ModelPlayerControlType modelPlayerControlType = row;
    /// <summary>
    /// Written by the refresh of the player's row; it becomes visible when this view refreshes
    /// itself.
    /// </summary>
    public bool isActive;

    public override void refresh()
    {
        base.refresh();
        child("panelMc")?.gotoAndStop(isActive ? 1 : 2);
        write("panelMc>labelMc>txt", modelPlayerControlType?.name.getText() ?? "");
    }
}

/// <summary>The keys of one player, or the buttons of their pad.</summary>
public class ViewOptionControlMap : ViewBase
{
    const int KEYBOARD = 1, PAD = 2, NOTHING = 4;

    public readonly ViewOptionControlRemap viewOptionControlRemapKeyboard, viewOptionControlRemapController;
    /// <summary>
    /// Starts with the first player and changes when the panel's refresh finds another row
    /// selected.
    /// </summary>
    public MetaPlayer metaPlayer = PlayerManager.instance.getFirstPlayer();

    /// <summary>
    /// The keyboard wins if a player has both, and null means neither, so callers have to allow for
    /// it. The frames in refresh are chosen in the same order.
    /// </summary>
    public ViewOptionControlRemap? shown =>
        metaPlayer.hasKeyboard() ? viewOptionControlRemapKeyboard : metaPlayer.hasAController() ? viewOptionControlRemapController : null;

    public ViewOptionControlMap(UI_Options_Controls panel, DisplayObject? visual) : base(panel, visual)
    {
        child("controlMc")?.gotoAndStop(InputManager.getFrameOfControllerPlatform(VersionInfo.controllerType));
        // Both views exist from the start and add their buttons to the group, but input and moves
        // go only to the shown one.
        viewOptionControlRemapKeyboard = new(panel, child("keyMapMc"), this, true);
        viewOptionControlRemapController = new(panel, child("controllerMapMc"), this, false);
    }

    public override void refresh()
    {
        base.refresh();
        if (metaPlayer != null) visualMc?.gotoAndStop(metaPlayer.hasKeyboard() ? KEYBOARD : metaPlayer.hasAController() ? PAD : NOTHING);
    }
}

/// <summary>Five actions with two keys each, and a way back to how it was.</summary>
public class ViewOptionControlRemap : ViewBase
{
    /// <summary>
    /// Offset is how far the panel scrolls for that row. The rows are built in this order, so a
    /// row's index also finds its entry here.
    /// </summary>
    static readonly (string Button, ModelControlAction Action, int Offset)[] ACTIONS =
        [("moveUpBtn", UP, -120), ("moveDownBtn", DOWN, -160), ("moveRightBtn", RIGHT, -200), ("moveLeftBtn", LEFT, -240), ("moveDashBtn", DASH, -300)];

    readonly UI_Options_Controls panel;
    readonly ViewOptionControlMap map;
    readonly ButtonSelect restoreDefaultsBtn;
    readonly bool isKeyboard;

    public readonly List<ViewOptionControlKey> rows = [];

    public ViewOptionControlRemap(UI_Options_Controls panel, DisplayObject? visual, ViewOptionControlMap map, bool isKeyboard) : base(panel, visual)
    {
        (this.panel, this.map, this.isKeyboard) = (panel, map, isKeyboard);
        foreach (var (button, action, _) in ACTIONS) rows.Add(new ViewOptionControlKey(panel, child(button), map, action, isKeyboard));
        restoreDefaultsBtn = (ButtonSelect)child("restoreDefaultsBtn")!;
        panel.buttonSelectGroup.addButton(restoreDefaultsBtn);
    }

    public bool contains(ButtonSelect? button) => button != null && (button == restoreDefaultsBtn || rowOf(button) >= 0);
    public bool isEditing() => rows.Exists(row => row.keys.Any(key => key.isEditing));
    int rowOf(ButtonSelect? button) => rows.FindIndex(row => row.keys.Any(key => key.button == button));
    /// <summary>
    /// Call it only for a button that contains accepts: for another one rowOf gives -1, and the
    /// index throws.
    /// </summary>
    public float offsetOf(ButtonSelect button, int restore) => button == restoreDefaultsBtn ? restore : ACTIONS[rowOf(button)].Offset;

    public ButtonSelect neighbour(ButtonSelect from, int x, int y)
    {
        // The restore button lies below all rows: up leads to the first key of the last action,
        // any other direction stays.
        if (from == restoreDefaultsBtn) return y < 0 ? rows[^1].keys[0].button : from;
        var row = rowOf(from);
        // Slot 0 plus 1 gives 1, and slot 1 plus 1 is held at 1. For up and down x is 0, so the
        // slot is kept.
        var slot = Math.Clamp((rows[row].keys[0].button == from ? 0 : 1) + x, 0, 1);
        // Down from the last of the five rows gives 4 + 1 = 5, the count, and so the restore
        // button; up from row 0 gives -1, held at 0.
        return row + y == rows.Count ? restoreDefaultsBtn : rows[Math.Max(row + y, 0)].keys[slot].button;
    }

    public void checkInput()
    {
        foreach (var row in rows)
            foreach (var key in row.keys)
                key.checkInput();
        // The keys are checked first; from here on it is only about OK on the restore button.
        if (panel.getSelectedButton() != restoreDefaultsBtn || !panel.isListeningToInput || !InputManager.inputOk()) return;
        ModelSoundEnum.playUIOkSoundSmall();
        if (isKeyboard) map.metaPlayer.metaActions.setKeyBoardToDefauts();
        else map.metaPlayer.metaActions.setControllerDefault();
        // Refreshes the panel instead of this view alone, so that the keys are redrawn with their
        // defaults.
        panel.refresh();
    }

    public override void refresh()
    {
        base.refresh();
        // The map is null while the base constructor runs, before this view has its fields.
        if (map?.metaPlayer is not { } player) return;
        var title = isKeyboard ? KEYBOARD_CONTROL_FOR_PLAYER : CONTROLLER_CONTROL_FOR_PLAYER;
        write("labelTxt", title.getText().Replace("[x]", player.modelPlayer.playerId.ToString(System.Globalization.CultureInfo.InvariantCulture)));
    }
}

/// <summary>An action and its two keys.</summary>
public class ViewOptionControlKey : ViewBase
{
    readonly ModelControlAction modelControlAction;

    public readonly ViewControlKey[] keys;

    public ViewOptionControlKey(UI_Options_Controls panel, DisplayObject? visual, ViewOptionControlMap map, ModelControlAction action, bool isKeyboard)
        : base(panel, visual)
    {
        modelControlAction = action;
        // Slots count from 0 and clips from 1: slot 0 is key1Btn, slot 1 is key2Btn.
        keys = [.. Enumerable.Range(0, 2).Select(slot => new ViewControlKey(panel, (ButtonSelect)child($"key{slot + 1}Btn")!, map, action, slot, isKeyboard))];
    }

    public override void refresh()
    {
        base.refresh();
        if (modelControlAction != null) write("labelTxt", TextFactory.small(modelControlAction.getActionName()));
    }
}

/// <summary>One key or button. Editing ends with the next key; it is not kept yet.</summary>
public class ViewControlKey : ViewBase
{
    readonly UI_Options_Controls panel;
    readonly ViewOptionControlMap map;
    readonly ModelControlAction action;
    readonly bool isKeyboard;

    public readonly ButtonSelect button;
    public readonly int slot;
    public bool isEditing;

    /// <summary>
    /// Looked up through the map each time, so the same button shows another player's key once the
    /// map changes its player.
    /// </summary>
    MetaControlAction? metaControlAction => map.metaPlayer.metaActions.getMetaFromModel(action);

    public ViewControlKey(UI_Options_Controls panel, ButtonSelect visual, ViewOptionControlMap map, ModelControlAction action, int slot, bool isKeyboard)
        : base(panel, visual)
    {
        (this.panel, this.map, this.action, this.slot, this.isKeyboard, button) = (panel, map, action, slot, isKeyboard, visual);
        panel.buttonSelectGroup.addButton(visual);
    }

    /// <summary>
    /// OK on the selected button starts the editing, and a key pressed in a later call ends it. One
    /// call takes only one of the two branches, so the press that starts it does not end it at
    /// once.
    /// </summary>
    public void checkInput()
    {
        // Pad buttons do not take this way; for them setButton ends the editing.
        if (!isKeyboard) return;
        if (isEditing)
        {
            if (!Input.AnyKeyDown) return;
            isEditing = false;
        }
        else
        {
            if (panel.getSelectedButton() != button || !panel.isListeningToInput || !InputManager.inputOk()) return;
            isEditing = true;
            ModelSoundEnum.playUIOkSoundSmall();
        }
        refresh();
    }

    public void setButton(ModelControllerButton newBtn)
    {
        // Without a binding for the action nothing is written, but the editing ends all the same.
        metaControlAction?.setControllerKey(newBtn, slot);
        isEditing = false;
        refresh();
    }

    public override void refresh()
    {
        base.refresh();
        // The map is tested first because metaControlAction reads through it, and it is null while
        // the base constructor runs.
        if (map == null || metaControlAction is not { } binding) return;
        // The label's frame fits the bound key, and for a pad it is 1. During editing it stays,
        // and only the text below changes to the request for a key or button.
        if (!isEditing) child("labelMc")?.gotoAndStop(isKeyboard ? binding.getKeyboardKeyFrame(slot) : 1);
        write("labelMc>keyTxt", isEditing ? (isKeyboard ? ID_PRESS_KEY : ID_PRESS_BUTTON).getText().ToUpperInvariant()
            : isKeyboard ? binding.getKeyboardText(slot) : binding.getControllerText(slot));
    }
}
