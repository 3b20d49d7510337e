/*
 * Shows the assistModeEnabled setting as a tick; toggle flips it and sets anySettingChanged, which
 * makes OptionRows save when the focus goes back or the panel is destroyed.
 */
namespace Qvx.Game;

/// <summary>One tick: more health in the story.</summary>
public class UI_Options_CasualMode : OptionRows
{
    readonly ViewOptionCheckBox viewOptionCasualModeOn;

    public UI_Options_CasualMode(ViewOptionContent host) : base(ModelFlashAnimationEnum.UI_OPTIONS_CASUALMODE, host)
    {
        viewOptionCasualModeOn = new ViewOptionCheckBox(this, child("assistModeBtn")) { labelTextInstance = TextFactory.AUTO_OPTION_CASUAL_MODE_MENU_OPTION };
        menu.Add("assistModeBtn", toggle);
        if (visual?.getChildByName("AUTO_CASUAL_MODE_DESC") is TextField text)
        {
            // Russian gets no extra spacing, other languages 15 between lines and 5 between
            // characters.
            var isRussian = TextFactory.CRNT_LANG == ModelLanguageEnum.RUSSIAN;
            (text.lineSpacing, text.characterSpacing, text.PATCH_forceSingleLine) = (isRussian ? 0 : 15, isRussian ? 0 : 5, false);
        }
        refresh();
    }

    void toggle()
    {
        settings.assistModeEnabled = !settings.assistModeEnabled;
        anySettingChanged = true;
        refresh();
    }

    public override void refresh()
    {
        // The box is null while the base constructors run, so a refresh from there has to skip it.
        if (viewOptionCasualModeOn != null) viewOptionCasualModeOn.isOn = settings.assistModeEnabled;
        base.refresh();
    }
}
