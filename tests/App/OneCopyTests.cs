/*
 * Checks that one data folder is held by one running game at a time. Some tests start real
 * programs, others take a FolderClaim within the test process; both use the same temporary
 * storage. isTaken tells whether somebody holds the folder, and untilTaken waits for a started
 * program to do so.
 */
using System.Diagnostics;

namespace Qvx.Tests.App;

/// <summary>The game is opened with a double click too many: real programs with one data folder.</summary>
public sealed class OneCopyTests : IDisposable
{
    const int LIMIT_MS = 60_000;

    readonly Storage storage = new(Directory.CreateTempSubdirectory("qvx").FullName);
    readonly List<Process> programs = [];

    /// <summary>
    /// The programs have to be gone before the folder is deleted, because they still work in it.
    /// </summary>
    public void Dispose()
    {
        foreach (var program in programs)
        {
            if (!program.HasExited) program.Kill();
            program.WaitForExit();
            program.Dispose();
        }
        Directory.Delete(storage.Folder, recursive: true);
    }

    Process start(string arguments = "")
    {
        var program = Process.Start(new ProcessStartInfo("dotnet", $"\"{Path.Combine(AppContext.BaseDirectory, "QVX.dll")}\" {arguments}")
        {
            RedirectStandardError = true,
            // a box would wait for somebody to read it
            Environment =
            {
                ["QVX_DATA"] = storage.Folder,
                ["SDL_VIDEO_DRIVER"] = "offscreen",
                ["SDL_AUDIO_DRIVER"] = "dummy",
                ["DISPLAY"] = null,
                ["WAYLAND_DISPLAY"] = null,
            },
        })!;
        // Registered at once, so that Dispose ends the program even if the test fails right after.
        programs.Add(program);
        return program;
    }

    bool isTaken()
    {
        // Tries without waiting and lets go at once; a null claim means that somebody else holds
        // the folder.
        using var claim = FolderClaim.Take(storage, TimeSpan.Zero);
        return claim == null;
    }

    /// <summary>
    /// Also stops when the program has exited, so a failed start shows at once instead of after the
    /// time limit.
    /// </summary>
    void untilTaken(Process by) => Assert.True(SpinWait.SpinUntil(() => by.HasExited || isTaken(), LIMIT_MS) && !by.HasExited);

    void save(string language)
    {
        GameStatics.reset();
        // The language goes into the save in the shared folder, which is how the second program
        // comes to give its message in German.
        MetaGameProgress.instance.metaOptions.metaOptionsSettings.selectedLanguage = ModelLanguageEnum.getFromId(language);
        storage.Write("QVXSave_SaveData", SaveFile.write(MetaGameProgress.instance.Save()));
    }

    [Fact]
    public void The_second_copy_says_that_the_game_is_open_and_a_killed_one_hinders_nobody()
    {
        if (!OperatingSystem.IsLinux()) Assert.Skip("Elsewhere a window would open");
        // who cannot draw cannot open it at all
        new Host(new HostOptions { IsOffscreen = true }).Dispose();
        save("de");
        var first = start();
        untilTaken(first);
        var second = start();
        // Reading to the end lasts until the second program closes its error stream, so its exit
        // is waited for only afterwards.
        Assert.Contains("Das Spiel ist schon offen.", second.StandardError.ReadToEnd());
        Assert.True(second.WaitForExit(LIMIT_MS));
        Assert.Equal((1, false), (second.ExitCode, first.HasExited));

        first.Kill();
        // A killed program cannot release anything itself, yet the next one has to get the folder.
        untilTaken(start());
    }

    [Fact]
    public void Whoever_is_closing_is_waited_for()
    {
        var closing = FolderClaim.Take(storage, TimeSpan.Zero);
        // Fires once after 200 ms and releases the first claim while the Take below is already
        // waiting for it.
        using var end = new Timer(_ => closing!.Dispose(), null, 200, Timeout.Infinite);
        using var next = FolderClaim.Take(storage, TimeSpan.FromMilliseconds(LIMIT_MS));
        Assert.NotNull(next);
        Assert.True(isTaken());
    }

    [Theory]
    [InlineData("--level CHRONOS")]
    [InlineData("--unlocked")]
    [InlineData("-ds")]
    public void Without_a_save_there_may_be_many(string line)
    {
        // Storage.Player is static, so the finally block puts it back for the tests that follow.
        var usual = Storage.Player;
        Storage.Player = storage;
        try
        {
            string[] arguments = line.Split(' ');
            // The ordinary start holds the folder; the start with arguments gets null beside it,
            // as it takes no claim.
            using var other = OneCopy.begin(StartVariants.choose([]), []);
            Assert.NotNull(other);
            Assert.Null(OneCopy.begin(StartVariants.choose(arguments), arguments));
        }
        finally
        {
            Storage.Player = usual;
            DirectStart.read([]);
            GameStatics.reset();
        }
    }

    [Fact]
    public void Where_nothing_can_be_held_nobody_is_kept_out()
    {
        // in place of the folder there is a file
        storage.Write("file", [1]);
        // No folder can exist at the path of a file, so nothing can be locked there. Take still
        // returns a claim both times, since null would mean that another program is open.
        var broken = new Storage(storage.PathOf("file"));
        using var one = FolderClaim.Take(broken, TimeSpan.Zero);
        using var two = FolderClaim.Take(broken, TimeSpan.Zero);
        Assert.True(one != null && two != null);
    }
}
