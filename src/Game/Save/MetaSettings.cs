/*
 * Describes the rows of the settings page as plain data, without values or behaviour. Each row is
 * a small record behind one interface: its type tells which kind of control it is, its data type
 * which setting it stands for. MetaSettings puts the rows together once, in the order of display,
 * and hands out that same list from then on.
 */
namespace Qvx.Game;

public enum MetaSettingsType { CategoryHeader, Slider, Checkbox, Dropdown, Spacer, Button }

/// <summary>
/// Headers and spacers carry None, as no setting stands behind them.
/// </summary>
public enum MetaSettingsDataType
{
    None, MusicVolume, SFXVolume, Fullscreen, VideoResolution, VSyncEnabled, HDRCalibration, Language, RumbleEnabled, PhotosensitiveMode,
    ResetStoryProgress, ApplyChanges, UseControllerSpeaker, UseChassisLighting, OneHandMode, KeyboardLayout, Monitor,
}

public interface IMetaSettingsElement
{
    MetaSettingsType type { get; }
    MetaSettingsDataType dataType { get; }
}

public record MetaSettingsCategoryHeaderElement(TextInstance text) : IMetaSettingsElement
{
    public MetaSettingsType type => MetaSettingsType.CategoryHeader;
    public MetaSettingsDataType dataType => MetaSettingsDataType.None;
}

public record MetaSettingsSliderElement(TextInstance text, MetaSettingsDataType dataType) : IMetaSettingsElement
{
    public MetaSettingsType type => MetaSettingsType.Slider;
}

public record MetaSettingsCheckboxElement(TextInstance text, MetaSettingsDataType dataType) : IMetaSettingsElement
{
    public MetaSettingsType type => MetaSettingsType.Checkbox;
}

public record MetaSettingsDropdownElement(TextInstance text, MetaSettingsDataType dataType) : IMetaSettingsElement
{
    public MetaSettingsType type => MetaSettingsType.Dropdown;
}

/// <summary>
/// Records compare by value, so all spacers are equal to one another: looking one up in the list by
/// equality finds the first, whichever was meant.
/// </summary>
public record MetaSettingsSpacerElement : IMetaSettingsElement
{
    public MetaSettingsType type => MetaSettingsType.Spacer;
    public MetaSettingsDataType dataType => MetaSettingsDataType.None;
}

/// <summary>
/// A button that names no tint gets 0xFFFFFF. Among the rows below, the reset of the story alone
/// passes its own.
/// </summary>
public record MetaSettingsButtonElement(TextInstance text, MetaSettingsDataType dataType, uint colorTint = 0xFFFFFF) : IMetaSettingsElement
{
    public MetaSettingsType type => MetaSettingsType.Button;
}

/// <summary>What the settings page shows, from top to bottom.</summary>
public static class MetaSettings
{
    static List<IMetaSettingsElement>? m_settingsElements;

    /// <summary>
    /// The first call builds the list, later ones return the same object. Whoever adds or removes
    /// rows in it changes them for every later caller.
    /// </summary>
    public static List<IMetaSettingsElement> GetMetaSettingsElements() => m_settingsElements ??= BuildSettings();

    /// <summary>
    /// Makes new rows at each call and leaves the kept list alone. The order here is the order of
    /// the page, so a new setting belongs under its header, before the next spacer.
    /// </summary>
    public static List<IMetaSettingsElement> BuildSettings() =>
    [
        new MetaSettingsCategoryHeaderElement(TextFactory.AUTO_AUDIO_0),
        new MetaSettingsSliderElement(TextFactory.ID_OPTION_MUSIC, MetaSettingsDataType.MusicVolume),
        new MetaSettingsSliderElement(TextFactory.ID_OPTION_SFX, MetaSettingsDataType.SFXVolume),
        new MetaSettingsSpacerElement(),
        new MetaSettingsCategoryHeaderElement(TextFactory.AUTO_VIDEO_0),
        new MetaSettingsCheckboxElement(TextFactory.ID_OPTION_FULLSCREEN, MetaSettingsDataType.Fullscreen),
        new MetaSettingsCheckboxElement(TextFactory.ID_OPTION_VSYNC, MetaSettingsDataType.VSyncEnabled),
        new MetaSettingsDropdownElement(TextFactory.ID_OPTION_RESOLUTION, MetaSettingsDataType.VideoResolution),
        new MetaSettingsDropdownElement(TextFactory.ID_OPTION_MONITOR, MetaSettingsDataType.Monitor),
        new MetaSettingsButtonElement(TextFactory.AUTO_APPLY_0, MetaSettingsDataType.ApplyChanges),
        new MetaSettingsSpacerElement(),
        new MetaSettingsDropdownElement(TextFactory.ID_OPTION_LANGUAGE, MetaSettingsDataType.Language),
        new MetaSettingsSpacerElement(),
        new MetaSettingsCategoryHeaderElement(TextFactory.AUTO_OTHERS_0),
        new MetaSettingsCheckboxElement(TextFactory.ID_OPTION_RUMBLE_ENABLED, MetaSettingsDataType.RumbleEnabled),
        new MetaSettingsCheckboxElement(TextFactory.ID_OPTION_SCREEN_WHITE_FLASH, MetaSettingsDataType.PhotosensitiveMode),
        new MetaSettingsButtonElement(TextFactory.AUTO_RESETSTORY_0, MetaSettingsDataType.ResetStoryProgress, 0xFF0000),
    ];
}
