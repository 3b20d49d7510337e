/*
 * Checks that options reach the running game at once and survive saving. The tests change
 * MetaOptionsSettings and then look where the change acts: in the static JukeBox, in
 * TextFactory.CRNT_LANG, in the window, or in the table that encode returns and decode takes back.
 * The constructor resets the statics before it fetches options and settings from the current
 * progress. The window test also replaces the static storage and window, and has to put both back.
 */
namespace Qvx.Tests.Save;

/// <summary>Options apply as soon as they are read or changed.</summary>
public class OptionTests
{
    readonly MetaOptions options;
    readonly MetaOptionsSettings settings;

    public OptionTests()
    {
        GameStatics.reset();
        options = MetaGameProgress.instance.metaOptions;
        settings = options.metaOptionsSettings;
    }

    static Dictionary<string, object?> table(string text) => (Dictionary<string, object?>)Json.Read(text)!;

    /// <summary>
    /// A step is 0.05, so two steps from 0.5 give 0.6, while 0.98 and 0.02 stop at 1 and 0.
    /// </summary>
    [Theory]
    [InlineData(0.98f, 1, 1)]
    [InlineData(0.02f, -1, 0)]
    [InlineData(0.5f, 2, 0.6f)]
    public void Sliders_move_in_steps_and_stop_at_their_ends(float from, int steps, float to)
    {
        settings.setMusicVolume(from);
        settings.setHDRCalibration(from);
        settings.addMusicVolume(steps);
        settings.addHDRCalibration(steps);
        Assert.Equal(to, JukeBox.MUSIC_VOLUME, 5);
        // Paper white is 800 times the slider but not below 40: 0.6 gives 480, and 0 gives 40.
        Assert.Equal(MathF.Max(to * 800, 40), settings.getPaperWhite(), 2);
    }

    [Fact]
    public void Sliders_show_what_is_heard_and_only_a_touched_one_is_kept()
    {
        (float, float) heard() => (JukeBox.MUSIC_VOLUME, JukeBox.SFX_VOLUME);
        settings.setMusicVolume(0.8f);
        settings.setSfxVolume(0.9f);
        // The wish from the command line changes what is heard and what the sliders show, but
        // encode keeps 0.8 and 0.9, so it does not end up in the save.
        DirectStart.read(["--volume", "0.1"]);
        DirectStart.grantWishes();
        Assert.Equal((0.1f, 0.1f), heard());
        Assert.Equal((0.1f, 0.1f), (settings.valueOf(MetaSettingsDataType.MusicVolume), settings.valueOf(MetaSettingsDataType.SFXVolume)));
        Assert.Equal((0.8f, 0.9f), (settings.encode()["musicVolume"], settings.encode()["sfxVolume"]));
        // The two steps start from the heard 0.1, not from the kept 0.8, and make 0.2. From then
        // on the music is kept as 0.2, while the untouched effects stay at 0.9.
        settings.addMusicVolume(2);
        Assert.Equal((0.2f, 0.1f), heard());
        Assert.Equal((0.2f, 0.9f), (settings.encode()["musicVolume"], settings.encode()["sfxVolume"]));
    }

    /// <summary>As the game has written them so far: players keep their saves.</summary>
    [Fact]
    public void Settings_of_older_saves_are_all_read()
    {
        // The keys have to stand in the order in which encode writes them, since the whole text is
        // compared below. The fractions are exact in binary and come back with the same digits.
        const string SAVED = """
            {"sfxVolume":0.25,"musicVolume":0.5,"epilepsySafe":true,"colorBlind":true,"rumbleEnabled":false,"vSyncEnabled":false,
            "hdrCalibration":0.75,"photosensitiveMode":true,"useControllerSpeaker":false,"useChassisLighting":true,"forceChassisLightingOff":false,
            "assistModeEnabled":true,"stopAskingAssistMode":true,"askedPhotosensitiveMode":true,"hasSeenIntro":true,"hasSeenEnding":true,
            "oneHandMode":true,"modelLanguage":"fr","kbLayout":"azerty"}
            """;
        var usual = settings.encode();
        var saved = table(SAVED);
        settings.decode(saved);
        // Settings that the saved table does not name are left out, so a newer one does not
        // disturb the comparison.
        var read = settings.encode().Where(entry => saved.ContainsKey(entry.Key)).ToDictionary();
        Assert.Equal(SAVED.ReplaceLineEndings("").Trim(), Json.Write(read));
        // Each saved value has to differ from the usual one; otherwise a key that decode passes
        // over would go unnoticed.
        Assert.DoesNotContain(read, entry => Equals(entry.Value, usual[entry.Key]));
    }

    [Fact]
    public void The_volumes_of_the_settings_win_and_the_jukebox_knows_what_is_muted()
    {
        // The effects show how far the rule goes: the jukebox says 0.3 and the settings name
        // nothing, yet their usual 1 wins. Muting comes through from the jukebox.
        options.decode(table("""{"jukebox":{"MUSIC_VOLUME":0.2,"SFX_VOLUME":0.3,"SFX_MUTED":true},"metaOptionsSettings":{"musicVolume":0.7}}"""));
        Assert.Equal((0.7f, 1f, true, false), (JukeBox.MUSIC_VOLUME, JukeBox.SFX_VOLUME, JukeBox.SFX_MUTED, JukeBox.MUSIC_MUTED));
    }

    [Fact]
    public void The_language_of_the_save_is_spoken_unless_it_is_none()
    {
        using var host = new Host(new HostOptions { HasWindow = false });
        _ = new GameLoop(host);
        settings.nextLanguage(1);
        var chosen = TextFactory.CRNT_LANG;
        var saved = settings.encode();
        GameStatics.reset();
        Assert.NotSame(chosen, TextFactory.CRNT_LANG);
        // Goes through instance, because the settings field was fetched before the reset.
        MetaGameProgress.instance.metaOptions.metaOptionsSettings.decode(saved);
        Assert.Same(chosen, TextFactory.CRNT_LANG);
        foreach (var none in new[] { "", "no such language" })
        {
            // A name that no language has leaves the current language in place instead of going
            // back to the usual one.
            MetaGameProgress.instance.metaOptions.metaOptionsSettings.decode(new() { ["modelLanguage"] = none });
            Assert.Same(chosen, TextFactory.CRNT_LANG);
        }
    }

    [Fact]
    public void Players_choose_among_languages_that_they_can_read()
    {
        using var host = new Host(new HostOptions { HasWindow = false });
        _ = new GameLoop(host);
        // One step back from ENGLISH, getNext gives PSEUDO; the setting passes over it to RUSSIAN,
        // and on the way forward it does so again.
        settings.nextLanguage(-1);
        Assert.Same(ModelLanguageEnum.RUSSIAN, TextFactory.CRNT_LANG);
        settings.nextLanguage(1);
        Assert.Same(ModelLanguageEnum.ENGLISH, TextFactory.CRNT_LANG);
    }

    [Fact]
    public void The_settings_page_has_its_elements_in_order()
    {
        const string order = "CategoryHeader Slider:MusicVolume Slider:SFXVolume Spacer CategoryHeader Checkbox:Fullscreen Checkbox:VSyncEnabled "
            + "Dropdown:VideoResolution Dropdown:Monitor Button:ApplyChanges Spacer Dropdown:Language Spacer CategoryHeader "
            + "Checkbox:RumbleEnabled Checkbox:PhotosensitiveMode Button:ResetStoryProgress";
        // An element without a setting shows its type alone, the others add their data type after
        // a colon. Whoever adds or moves an element has to change the expected order too.
        Assert.Equal(order, string.Join(' ', MetaSettings.GetMetaSettingsElements().Select(element =>
            element.dataType == MetaSettingsDataType.None ? $"{element.type}" : $"{element.type}:{element.dataType}")));
    }

    [Fact]
    public void A_widget_shows_its_setting_and_one_of_another_kind_shows_nothing()
    {
        settings.setSfxVolume(0.4f);
        var slider = new ViewOptionSlider(new Actor(), new MovieClip());
        var element = new MetaSettingsSliderElement(TextFactory.ID_OPTION_SFX, MetaSettingsDataType.SFXVolume);
        var steps = new List<int>();
        var binding = new SettingViewDataBinding(slider, element, (_, step) => steps.Add(step));
        binding.RefreshBinding();
        // The binding only hands the step to the callback. The slider stays at 0.4, as the
        // callback here changes no setting.
        binding.ApplySettingChange(-1);
        Assert.Equal((0.4f, -1), (slider.prct, Assert.Single(steps)));

        // There is nothing to assert: a plain view in the place of a checkbox, for each data type
        // and without a callback, must just not throw.
        foreach (var dataType in Enum.GetValues<MetaSettingsDataType>())
            new SettingViewDataBinding(
                new ViewBase(new Actor(), new MovieClip()), new MetaSettingsCheckboxElement(TextFactory.EMPTY, dataType),
                null).RefreshBinding();
    }

    [Fact]
    public void A_window_takes_the_size_that_was_chosen()
    {
        using var host = new Host(new HostOptions { IsOffscreen = true });
        MetaScreenInfo.window = host.Window;
        var before = Storage.Player;
        // A temporary folder keeps what is stored here away from the player's own preferences.
        Storage.Player = new Storage(Directory.CreateTempSubdirectory("qvx").FullName);
        Preferences.Reset();
        try
        {
            var screen = settings.metaScreenInfo;
            screen.copyFromCurrentScreen();
            var sizes = screen.metaResolution.getResArray();
            // One step on from the last size wraps to index 0, and one step back from there wraps
            // to the last again.
            screen.metaResolution.copyFromResolution(sizes[^1]);
            screen.metaResolution.setNextResolution();
            Assert.Equal(0, screen.metaResolution.getIndexOfResolutionInScreensArray());
            screen.metaResolution.setPrevResolution();
            Assert.Equal(sizes.Count - 1, screen.metaResolution.getIndexOfResolutionInScreensArray());

            // any size will do, and a save from another machine does not change it
            (screen.metaResolution.width, screen.metaResolution.height) = (800, 601);
            // Applying resizes the window to 800 by 601. The 1920 by 1080 that is decoded
            // afterwards changes neither the setting nor the window.
            settings.applyVideoSettings();
            settings.decode((Dictionary<string, object?>?)Json.Read("""{"metaScreenInfo":{"metaResolution":{"width":1920,"height":1080}}}"""));
            Assert.Equal((800, 601, 800, 601), (screen.metaResolution.width, screen.metaResolution.height, host.Window!.Width, host.Window.Height));

            // a full screen takes the monitor's own size, as any other is blurred
            screen.toggleFullscreen();
            Assert.Equal((sizes[^1].Width, sizes[^1].Height), (screen.metaResolution.width, screen.metaResolution.height));
            // The size from before the full screen is remembered and comes back.
            screen.toggleFullscreen();
            Assert.Equal((800, 601), (screen.metaResolution.width, screen.metaResolution.height));

            // nothing is left to apply when the driver refuses to wait for the monitor, or somebody pulls at the window
            settings.vSyncEnabled = true;
            settings.applyVideoSettings();
            Assert.True(screen.isEqualsToCurrentScreenSettings(settings.vSyncEnabled));
            host.Window.SetMode(900, 602, false);
            Assert.False(screen.isEqualsToCurrentScreenSettings(settings.vSyncEnabled));
            // The window was resized past the settings, so they differ. followWindow takes over
            // 900 by 602 and returns true, and the two agree again.
            Assert.True(screen.followWindow());
            Assert.True(screen.isEqualsToCurrentScreenSettings(settings.vSyncEnabled));
        }
        finally
        {
            MetaScreenInfo.window = null;
            // The folder is found through Storage.Player, so it has to be deleted before the old
            // storage returns. Preferences are reset after that, so that none from the temporary
            // folder are left.
            Directory.Delete(Storage.Player.Folder, recursive: true);
            Storage.Player = before;
            Preferences.Reset();
        }
    }
}
