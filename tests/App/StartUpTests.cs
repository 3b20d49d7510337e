/*
 * Checks how words on the command line become settings, messages, a start variant and a running
 * game. The parsing tests call CommandLine, StartVariants and SteamManager directly, while the
 * others build a Host and step it as far as they need. Results land in static state such as
 * MetaGameProgress, VersionInfo and SteamManager, so the constructor resets it before each case.
 * Tests that go through DirectStart have to read the arguments before they ask it for the variant.
 */
namespace Qvx.Tests.App;

public class StartUpTests
{
    public StartUpTests() => GameStatics.reset();

    /// <summary>
    /// A value that cannot be used leaves the default of 1920 by 1080 windowed, and the other
    /// options are still read. In "-w -h 800" the word after -w is an option, so the width stays
    /// 1920 and the height becomes 800. "Yes" with a capital does not count as yes.
    /// </summary>
    [Theory]
    [InlineData("-w 1920 -h 1080 -f yes", 1920, 1080, true)]
    [InlineData("-w 0 -h 4294967295", 1920, 1080, false)]
    [InlineData("-w -h 800", 1920, 800, false)]
    [InlineData("-f Yes -w wide", 1920, 1080, false)]
    [InlineData("-w", 1920, 1080, false)]
    public void sizes_are_taken_when_a_screen_could_have_them(string line, int width, int height, bool isFullscreen)
    {
        CommandLine.read(line.Split(' '));
        var screen = MetaGameProgress.instance.metaOptions.metaOptionsSettings.metaScreenInfo;
        Assert.Equal((width, height, isFullscreen), (screen.metaResolution.width, screen.metaResolution.height, screen.isFullscreen));
    }

    [Theory]
    [InlineData("-w 100", "-w needs a number from 320 to 16384, not \"100\"")]
    [InlineData("-h 1080 -w", "-w needs a number")]
    [InlineData("-f ja", "-f needs yes or no, not \"ja\"")]
    [InlineData("--volume loud", "--volume needs a number from 0 to 1")]
    [InlineData("--volume 50", "--volume needs a number from 0 to 1")]
    [InlineData("--volume 0.3 loud", "--volume needs a number from 0 to 1")]
    [InlineData("--name --room", "--name needs what friends shall read")]
    [InlineData("+connect_lobby", "+connect_lobby needs the letters")]
    [InlineData("--headless abc", "--headless needs a number of steps")]
    [InlineData("--headless 0", "--headless needs a number of steps")]
    [InlineData("--level FOXX", "--level needs the name of a level")]
    [InlineData("--chapter 1", "--chapter needs the name of a chapter")]
    [InlineData("--start nonsense", "--start needs one of Release, ")]
    [InlineData("-w 1920 -h 1080 -f no -ds --volume 0.3 .5 --name Mary Ann +connect_lobby R00 040 GNFJ --headless 60 --level CHRONOS --start demo", null)]
    public void what_cannot_be_understood_is_told(string line, string? answer)
    {
        var told = CommandLine.answer(line.Split(' '));
        // A null answer demands that nothing is told. Otherwise only the beginning has to match,
        // which lets a row leave out the rest of a long message. The text that was told is shown
        // when the check fails.
        Assert.True(answer == null ? told == null : told?.StartsWith(answer) == true, told);
    }

    /// <summary>
    /// Letter case counts, so -F is unknown although -f exists. Only words that look like options
    /// are named: the "yes" behind -F and the "1" behind +connect_lobby are passed over.
    /// </summary>
    [Fact]
    public void an_option_that_nobody_knows_is_named() =>
        Assert.Equal(["--roooom", "-F"], CommandLine.unknown("--calm --roooom -F yes --lives --name -ds --hp +connect_lobby 1".Split(' ')));

    /// <summary>
    /// The words of a code are joined without spaces, "R00 040 GNFJ" giving "R00040GNFJ", while
    /// those of a name keep theirs. Each value ends where the next option begins, so the order of
    /// the two does not matter, and letters keep their case.
    /// </summary>
    [Theory]
    [InlineData("+connect_lobby R00 040 GNFJ --name Mary Ann", "R00040GNFJ")]
    [InlineData("--name Mary Ann +connect_lobby r00040gnfj", "r00040gnfj")]
    [InlineData("--name Mary Ann +connect_lobby 109775241234567890", "109775241234567890")]
    public void codes_and_names_may_be_written_in_several_words(string line, string lobby)
    {
        string[] arguments = line.Split(' ');
        SteamManager.start(null, arguments);
        Assert.Equal((lobby, "Mary Ann"), (SteamManager.InvitedLobbyId, CommandLine.textAfter(arguments, "--name")));
        // SteamManager.start has written static state, which is cleared here for whatever runs
        // next.
        GameStatics.reset();
    }

    /// <summary>
    /// An unknown name after --start falls back to Release, and --level leads to DebugInitFx
    /// without any --start.
    /// </summary>
    [Theory]
    [InlineData("", "Release")]
    [InlineData("--start demo", "Demo")]
    [InlineData("--start nonsense", "Release")]
    [InlineData("--level CHRONOS --hard", "DebugInitFx")]
    public void developers_pick_a_variant(string line, string name) => Assert.Equal(name, StartVariants.choose(line.Split(' ')).name);

    [Theory]
    [InlineData("--room")]
    [InlineData("--public")]
    [InlineData("+connect_lobby K7QM2R9XTB")]
    [InlineData("--level MainMenu")]
    public void wishes_hold_on_every_way_into_the_game(string way)
    {
        // The same wishes are appended to every way in, so a way that skips the common set-up
        // fails here. The two numbers after --volume are music first, then effects.
        string[] arguments = [.. way.Split(' '), "--loopback", "--calm", "--invincible", "--unlocked", "--volume", "0.2", "0.4"];
        using var host = new Host(new HostOptions { HasWindow = false, Arguments = arguments });
        using var game = new SteadyGame(host, StartVariants.choose(arguments)).startUp();
        var progress = MetaGameProgress.instance;
        Assert.True(progress.metaOptions.metaOptionsSettings.photosensitiveMode);
        Assert.True(VersionInfo.DEBUG_NoHitHero);
        Assert.True(progress.metaStoryProgress.hasCompletedStoryMode);
        Assert.Equal((0.2f, 0.4f), (JukeBox.MUSIC_VOLUME, JukeBox.SFX_VOLUME));
        // what nobody has earned stays out of the save
        Assert.False(VersionInfo.useSave);
    }

    /// <summary>
    /// Counts distinct names, so the number has to be raised along with the list when a variant is
    /// added.
    /// </summary>
    [Fact]
    public void every_variant_has_a_name_of_its_own() =>
        Assert.Equal(29, StartVariants.ALL.Select(variant => variant.name).Distinct().Count());

    [Theory]
    [InlineData("CHRONOS")]
    [InlineData("TUTO_1")]
    public void levels_are_found_by_their_name_or_by_their_track(string name) => Assert.False(DirectStart.findLevel(name)!.isNull);

    [Fact]
    public void a_chapter_behind_the_last_boss_begins_on_its_map()
    {
        // The variant is taken from DirectStart below, so this read must come first.
        DirectStart.read(["--chapter", "CHAPTER_CAVERN_0"]);
        using var host = new Host(new HostOptions { HasWindow = false });
        using var game = new SteadyGame(host, DirectStart.variant).startUp();
        host.RunSteps(60);
        Assert.True(UIBase.manager.hasInstanceOf<UI_Map>());
    }

    [Fact]
    public void the_machine_tells_who_plays_in_which_language_and_who_has_invited_them()
    {
        using var host = new Host(new HostOptions { HasWindow = false, Arguments = ["+connect_lobby", "77"] });
        // The user's language pair ("pt", "BR") selects Brazilian Portuguese while no language is
        // stored in the options.
        _ = new QVX_Init(host, new StartVariant("Test", VersionInfo.VersionType.Normal, _ => { }), user: new LocalUser("Ada", [("pt", "BR")]));
        Assert.Equal(("77", "Ada", ModelLanguageEnum.BRAZ_PORTUGUESE), (SteamManager.InvitedLobbyId, SteamManager.UserName, TextFactory.CRNT_LANG));
        // until somebody chooses another one
        MetaGameProgress.instance.metaOptions.metaOptionsSettings.decode(new Dictionary<string, object?> { ["modelLanguage"] = "pl" });
        Assert.Same(ModelLanguageEnum.POLISH, TextFactory.CRNT_LANG);
        GameStatics.reset();
    }

    [Fact]
    public void the_game_starts_once_all_is_loaded()
    {
        using var host = new Host(new HostOptions { HasWindow = false, Arguments = ["-ds"] });
        var opened = 0;
        var start = new QVX_Init(host, new StartVariant("Test", VersionInfo.VersionType.Normal, _ => opened++));
        // Loading is not finished when the constructor returns; it needs steps and real time.
        Assert.False(start.m_Init);
        // Gives up after 600 rounds. The sleep leaves other threads time to load, since the steps
        // alone could be over before they are done.
        for (var i = 0; i < 600 && !start.m_Init; i++)
        {
            host.RunSteps(1);
            Thread.Sleep(1);
        }
        // Ten further steps would show a variant that is opened a second time.
        host.RunSteps(10);
        Assert.Equal(1, opened);
        Assert.False(VersionInfo.useSave);
    }
}
