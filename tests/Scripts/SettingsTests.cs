/*
 * Changes the options by keys and compares snapshots of the encoded settings from before, after
 * and beyond a restart. One Driver lives through all three, and the snapshots come from the
 * class-wide MetaGameProgress.instance. Keys are positions in the menus, so a moved entry there
 * means new keys here.
 */
using Qvx.Studio;

namespace Qvx.Tests.Scripts;

/// <summary>Every setting that a player can reach, changed by keys alone, and looked for after a restart.</summary>
public class SettingsTests
{
    const string TO_OPTIONS = "confirm until screen UI_MainMenu02, wait 110, o, until screen UI_OptionsNew, wait 60";
    // volumes, vsync, language, vibration, photosensitive; layout and one hand; casual
    const string CHANGE_ALL = "confirm, wait 20, left 3, down, left 2, down 2, confirm, down 4, right, wait 10, down, confirm, down, confirm, back, wait 20, "
        + "down, wait 10, confirm, wait 20, down, right, down, confirm, back, wait 20, down, wait 10, confirm, wait 20, confirm, wait 10, back, wait 10, "
        + "back, until not screen UI_OptionsNew, wait 60";

    [Fact]
    public void All_are_kept()
    {
        string[] changed = [
            "sfxVolume", "musicVolume", "rumbleEnabled", "vSyncEnabled", "photosensitiveMode", "assistModeEnabled", "oneHandMode", "modelLanguage", "kbLayout",
        ];
        using var driver = new Driver(new([], StartVariants.choose([]), null, 1, null, 0, 1280, 720));
        void act(string keys)
        {
            foreach (var phrase in keys.Split(',', StringSplitOptions.TrimEntries)) driver.Do(phrase);
        }
        // A function and not a value, since each call must read the instance of that moment.
        static Dictionary<string, object?> settings() => MetaGameProgress.instance.metaOptions.metaOptionsSettings.encode();

        act(TO_OPTIONS);
        var before = settings();
        act(CHANGE_ALL);
        var after = settings();
        // Order counts: the names must stand in changed as encode lists them. Other keys that
        // differ are dropped.
        Assert.Equal(changed, before.Keys.Where(key => !Equals(before[key], after[key])).Where(changed.Contains));
        act("quit, start, " + TO_OPTIONS);
        // Here the whole dictionary must match, unlisted settings too.
        Assert.Equal(after, settings());
    }
}
