/*
 * Holds an options panel made of nothing but its animation, and a view that puts one checkbox
 * button into its caller's ButtonSelectGroup and later answers from that group's selection.
 */
namespace Qvx.Game;

/// <summary>A panel that nobody opens.</summary>
public class UI_Options_Advanced() : UIOption_Panel(ModelFlashAnimationEnum.UI_OPTIONS_ADVANCED_ANIM);

/// <summary>A tick that does nothing, among buttons that do nothing. No screen has it.</summary>
public class ViewHackTheMainframe : ViewBase
{
    const int FIRST_FAKE = 8;

    public readonly VectorFlash<TextInstance> allFakeBtn = new();
    public readonly ViewOptionCheckBox viewOptionHackTheMainFrame;
    public readonly ButtonSelectGroup buttonSelectGroup;

    ButtonSelect? hackTheFrameBtn => child(nameof(hackTheFrameBtn)) as ButtonSelect;

    public ViewHackTheMainframe(UIBase actor, DisplayObject? visual, ButtonSelectGroup group) : base(actor, visual)
    {
        viewOptionHackTheMainFrame = new ViewOptionCheckBox(actor, hackTheFrameBtn) { labelTextInstance = TextFactory.ID_OPTION_HACK_THE_MAINFRAME };
        viewOptionHackTheMainFrame.refresh();
        buttonSelectGroup = group;
    }

    public void addFakeBtns()
    {
        if (hackTheFrameBtn is { } button) buttonSelectGroup.addButton(button);
    }

    /// <summary>
    /// The selection is tested for null first; otherwise no selection and a missing clip would
    /// compare as equal.
    /// </summary>
    public bool isHackTheMainFrameSelected() => buttonSelectGroup.selectedButton is { } selected && selected == hackTheFrameBtn;
    /// <summary>
    /// With FIRST_FAKE at 8, index 7 is no fake button and index 8 is one, unless it is the tick
    /// itself.
    /// </summary>
    public bool isFakeBtnSelected() => !isHackTheMainFrameSelected() && buttonSelectGroup.getSelectedButtonIndex() >= FIRST_FAKE;
    public ButtonSelect? getFakeBtnVisual(int i) => child("nothingBtn" + i) as ButtonSelect;
}
