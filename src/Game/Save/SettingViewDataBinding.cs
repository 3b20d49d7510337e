/*
 * Shows a setting in its widget and passes a player's change on. RefreshBinding chooses by the
 * element's dataType what to read, then writes it to the widget, mostly through fill, tick or
 * choose. ApplySettingChange goes the other way: it only calls changeCallback, and neither stores
 * the setting nor refreshes the widget itself.
 */
namespace Qvx.Game;

/// <summary>Ties a widget of the settings page to its setting.</summary>
public class SettingViewDataBinding(ViewBase view, IMetaSettingsElement element, Action<IMetaSettingsElement, int>? changeCallback)
{
    /// <summary>
    /// Taken once, when the binding is made; a later exchange of metaOptions would not be noticed.
    /// </summary>
    readonly MetaOptionsSettings metaGameSettings = MetaGameProgress.instance.metaOptions.metaOptionsSettings;

    public ViewBase View => view;
    public IMetaSettingsElement Element => element;

    /// <summary>
    /// Null when the widget is of another kind; RefreshBinding then leaves it as it is.
    /// </summary>
    public ViewOptionSlider? GetViewAsSlider() => view as ViewOptionSlider;
    public ViewOptionCheckBox? GetViewAsCheckbox() => view as ViewOptionCheckBox;
    public ViewOptionDropDownResolutions? GetViewAsDropdownRes() => view as ViewOptionDropDownResolutions;
    public ViewOptionDropDown? GetViewAsDropdown() => view as ViewOptionDropDown;
    public ViewOptionButton? GetViewAsButton() => view as ViewOptionButton;

    /// <summary>0 for a press, -1 and 1 for left and right.</summary>
    public void ApplySettingChange(int step) => changeCallback?.Invoke(element, step);

    public void RefreshBinding()
    {
        var settings = metaGameSettings;
        switch (element.dataType)
        {
            case MetaSettingsDataType.Fullscreen: tick(settings.metaScreenInfo.isFullscreen); break;
            case MetaSettingsDataType.Language: choose(TextFactory.CRNT_LANG); break;
            case MetaSettingsDataType.KeyboardLayout: choose(settings.currentKBLayout); break;
            case MetaSettingsDataType.VideoResolution:
                if (GetViewAsDropdownRes() is { } sizes) sizes.metaResolution = settings.metaScreenInfo.metaResolution;
                break;
            case MetaSettingsDataType.Monitor:
                if (GetViewAsDropdown() is { } monitors) monitors.value = settings.metaScreenInfo.monitorIndex.ToString();
                break;
            case MetaSettingsDataType.ApplyChanges:
                // The button is disabled while the chosen screen settings equal the current ones,
                // as there is nothing to apply.
                GetViewAsButton()?.Disable(settings.metaScreenInfo.isEqualsToCurrentScreenSettings(settings.vSyncEnabled));
                break;
            default:
                // The type of the value picks the widget: a float fills a slider, a bool ticks a
                // box, and anything else, null included, changes nothing.
                if (settings.valueOf(element.dataType) is float share) fill(share);
                else if (settings.valueOf(element.dataType) is bool isOn) tick(isOn);
                break;
        }
    }

    void fill(float prct)
    {
        if (GetViewAsSlider() is { } slider) slider.prct = prct;
    }

    void tick(bool isOn)
    {
        if (GetViewAsCheckbox() is { } box) box.isOn = isOn;
    }

    void choose(ModelBase row)
    {
        if (GetViewAsDropdown() is { } list) list.modelBase = row;
    }
}
