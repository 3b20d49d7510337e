namespace Qvx.Tests.App;

public class StartUpTests
{
    public StartUpTests() => GameStatics.reset();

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

    [Fact]
    public void every_variant_has_a_name_of_its_own() =>
        Assert.Equal(26, StartVariants.ALL.Select(variant => variant.name).Distinct().Count());

    [Theory]
    [InlineData("CHRONOS")]
    [InlineData("TUTO_1")]
    public void levels_are_found_by_their_name_or_by_their_track(string name) => Assert.False(DirectStart.findLevel(name)!.isNull);

    [Fact]
    public void a_chapter_behind_the_last_boss_begins_on_its_map()
    {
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
        Assert.False(start.m_Init);
        for (var i = 0; i < 600 && !start.m_Init; i++)
        {
            host.RunSteps(1);
            Thread.Sleep(1);
        }
        host.RunSteps(10);
        Assert.Equal(1, opened);
        Assert.False(VersionInfo.useSave);
    }
}
