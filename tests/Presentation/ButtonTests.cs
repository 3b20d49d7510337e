/*
 * Tests how buttons animate, how a ButtonSelectGroup moves its selection and how mouse bindings
 * are switched. One symbol with named frames serves all buttons, and play() steps a button and
 * notes the name of the frame shown after each step. The constructor fills the group, so each test
 * begins with the order a, b, c and nothing selected.
 */
namespace Qvx.Tests.Presentation;

public class ButtonTests
{
    readonly MetaMovieClip symbol;
    readonly ButtonSelectGroup group = new();
    readonly ButtonSelect a, b, c;

    public ButtonTests()
    {
        symbol = new TestDocument().add("BUTTON", "up", "down1", "down2", "over", "out", "selected1", "selected2");
        symbol.isButton = true;
        symbol.frameLabels.AddRange(["up", "down", "over", "out", "selected"]);
        // These frame numbers count from 1, while stopOnEnter below counts from 0: "over" is 4
        // here and index 3 there.
        symbol.frameLabelsId.AddRange([1, 2, 4, 5, 6]);
        // idle, over, out and selected hold; what a press plays runs through
        for (var i = 0; i < symbol.numFrames; i++) symbol.stopOnEnter[i] = i is 0 or 3 or 4 or 6;
        (a, b, c) = (make(), make(), make());
        group.addButton(a);
        group.addButton(c);
        // Goes in at index 1, between the two already there. Adding a once more makes no second
        // entry, so c stays last at index 2.
        group.addButton(b, 1);
        group.addButton(a);
    }

    ButtonSelect make()
    {
        var button = new ButtonSelect();
        button.LoadFromMeta(symbol);
        return button;
    }

    static string play(Button button, int steps)
    {
        var shown = new List<string>();
        for (var i = 0; i < steps; i++)
        {
            button.onEnterFrame(1);
            shown.Add(button.firstChild!.name);
        }
        return string.Join(' ', shown);
    }

    [Fact]
    public void A_press_plays_up_to_the_frame_before_over()
    {
        // The press starts on down1, so the first step already shows down2. The next frame would
        // be "over", so the button returns to up and holds there.
        a.gotoDown();
        Assert.Equal("down2 up up", play(a, 3));
        // With selected as its goal the same run ends on selected1, and a pointer that comes over
        // no longer moves it.
        a.downToSelected();
        Assert.Equal("down2 selected1 selected1", play(a, 3));
        a.onMouseOver(new MouseEvent());
        Assert.Equal("selected1", play(a, 1));
    }

    [Fact]
    public void Stepping_wraps_around()
    {
        // Without a selection there is no place to step from, so nothing gets selected.
        group.selectNext();
        Assert.Null(group.selectedButton);
        group.selectButton(c);
        Assert.True(group.isLastBtnSelected());
        group.selectNext();
        Assert.Equal((a, false, true), (group.selectedButton, c.isSelected, a.isSelected));
        group.selectPrev();
        Assert.Equal((c, 2), (group.selectedButton, group.getSelectedButtonIndex()));
        // A button outside the group is ignored and the selection stays with c.
        group.selectButton(make());
        Assert.Same(c, group.selectedButton);
        // Emptying the group keeps the selected button but not its place, so the index is -1.
        // Stepping through zero buttons has to leave the selection alone.
        group.clear();
        group.selectPrev();
        Assert.Equal((c, 0, -1), (group.selectedButton, group.Length, group.getSelectedButtonIndex()));
    }

    [Fact]
    public void A_disabled_button_can_be_selected_but_looks_idle()
    {
        group.selectButton(b);
        // Disabling halves alpha and blocks canGoto but keeps the selection; enabling again
        // restores both.
        b.Disable(true);
        Assert.Equal((true, 0.5f, false), (b.isSelected, b.alpha, b.canGoto));
        group.selectButton(b);
        Assert.Equal("down1", play(b, 1));
        b.Disable(false);
        Assert.Equal((true, 1, true), (b.isSelected, b.alpha, b.canGoto));
        group.deselect();
        Assert.Equal((false, null), (b.isSelected, group.selectedButton));
    }

    [Fact]
    public void A_binding_can_be_switched_off_and_still_be_triggered()
    {
        var clicks = 0;
        var binding = new MetaCallbackOnClickUI(a, MouseEvent.MOUSE_DOWN, new Callback(() => clicks++));
        binding.register();
        Assert.Single(a.GetEventCallbackArray(MouseEvent.MOUSE_DOWN)!);
        // Switching off takes hasMouseEvent away, yet trigger() still runs the callback. Together
        // with the event invoked after switching on, that makes two clicks.
        binding.enable(false);
        Assert.False(a.hasMouseEvent);
        binding.trigger();
        binding.enable(true);
        a.GetEventCallbackArray(MouseEvent.MOUSE_DOWN)![0].invoke(new MouseEvent());
        Assert.Equal(2, clicks);
    }
}
