/*
 * Drives the controls options with key presses alone, over art drawn for the test. The constructor
 * draws the buttons first, because the panel is built on them, then enables it and selects the
 * first button. The cases then move between the player rows and the key map and compare the
 * selected button or the editing state.
 */
namespace Qvx.Tests.Ui;

/// <summary>Rows of players above the keys of one of them.</summary>
public class ControlsPanelTests : ScreenStage
{
    readonly UI_Options_Controls panel;

    public ControlsPanelTests()
    {
        string[] types = ["noneBtn", "keyBtn", "controllerBtn", "remapBtn"],
            actions = ["moveUpBtn", "moveDownBtn", "moveRightBtn", "moveLeftBtn", "moveDashBtn"];
        // Four rows of four buttons, and for each of the two maps five actions with two keys plus
        // one button for the defaults.
        var children = from player in Enumerable.Range(1, 4) from type in types select $"player{player}Mc>[{type}]";
        foreach (var map in new[] { "keyMapMc", "controllerMapMc" })
            children = children.Concat(actions.SelectMany(action => new[] { 1, 2 }.Select(key => $"controlMapMc>{map}>{action}>[key{key}Btn]")))
                .Append($"controlMapMc>{map}>[restoreDefaultsBtn]");
        draw((ModelFlashAnimationEnum.UI_OPTIONS_CONTROLS_ANIM, 1, string.Join(' ', children)));
        panel = new UI_Options_Controls(new ViewOptionContent(new UIBase(ModelFlashAnimationEnum.EMPTY), null));
        panel.enableInput(true);
        // its owner lets it run
        panel.enabled = true;
        run(4);
        panel.buttonSelectGroup.selectButtonFromIndex(0);
    }

    string selected => panel.getSelectedButton()!.name;

    [Fact]
    public void From_the_rows_to_the_keys_and_back()
    {
        // Three presses reach the last button of the row. The other two show that the selection
        // stops there: going round would end on the second.
        for (var i = 0; i < 5; i++) press(Key.Right);
        press(Key.Enter);
        run(3);
        Assert.Equal("key1Btn", selected);
        press(Key.Right);
        // Five presses lead past the five actions to the button below them.
        for (var i = 0; i < 5; i++) press(Key.Down);
        Assert.Equal("restoreDefaultsBtn", selected);
        press(Key.Up);
        press(Key.Up);
        press(Key.Escape);
        Assert.Equal("remapBtn", selected);
    }

    [Fact]
    public void The_first_player_keeps_a_device_and_a_key_waits_for_its_press()
    {
        // The selected button is the one for no device, which the first player is refused.
        press(Key.Enter);
        Assert.True(PlayerManager.instance.getFirstPlayer().hasKeyboard());
        for (var i = 0; i < 3; i++) press(Key.Right);
        press(Key.Enter);
        run(3);
        // Enter on a key starts the wait, and the next key pressed ends it.
        press(Key.Enter);
        Assert.True(panel.isEditing());
        press(Key.K);
        Assert.False(panel.isEditing());
    }
}
