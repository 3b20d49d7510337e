/*
 * Drives the whole program with phrases of keys and conditions, and checks how each run ends. Most
 * tests pass a command line to DriveCommand.Drive, which answers 0 when the keys were played to
 * their end, and show what it wrote if they fail. Tests that must look inside between phrases hold
 * a Driver, give it one phrase at a time with Do, and read class-wide state such as
 * MetaGameProgress.instance. That state belongs to the process, so two of these tests must not
 * overlap.
 */
using Qvx.Studio;

namespace Qvx.Tests.Scripts;

/// <summary>Every text file beside this one is played: the whole program, by keys and buttons alone.</summary>
public class ScriptTests
{
    static string folder => Path.Combine(ContentBooks.Root!, "tests", "Scripts");

    /// <summary>
    /// A new text file is a new test, with nothing to add here: bridge.txt becomes "bridge", and
    /// the test puts folder and ending back. Order() is needed because GetFiles promises no order.
    /// </summary>
    public static TheoryData<string> all => new(Directory.GetFiles(folder, "*.txt").Select(file => Path.GetFileNameWithoutExtension(file)).Order());

    [Theory, MemberData(nameof(all))]
    public void A_script_runs_to_its_end(string name)
    {
        var output = new StringWriter();
        // Arguments are evaluated from left to right, so the message is read after the run and
        // holds all that it wrote.
        Assert.True(DriveCommand.Drive(["--script", Path.Combine(folder, name + ".txt")], output) == 0, output.ToString());
    }

    /// <summary>Many scenes follow a song, and a song does not wait for a slow machine.</summary>
    [Theory]
    [InlineData("bridge"), InlineData("circle"), InlineData("claw"), InlineData("closing"), InlineData("crown"), InlineData("departure")]
    [InlineData("hiccup"), InlineData("lake"), InlineData("paradise"), InlineData("rim"), InlineData("soup")]
    public void A_scene_outlives_a_song_that_is_twice_as_fast(string name)
    {
        var output = new StringWriter();
        Assert.True(DriveCommand.Drive(["--script", Path.Combine(folder, name + ".txt"), "--lag", "2"], output) == 0, output.ToString());
    }

    /// <summary>There the first attack is ordered while the dividers still arrive.</summary>
    [Fact]
    public void The_fight_in_the_bird_lift_begins_on_a_very_slow_machine()
    {
        var output = new StringWriter();
        const string KEYS = "until map MAP_CAVERN_ELEVATOR, until node elevatorNode2, left, until node elevatorNode1, play until map MAP_PARADISE_ENTRY";
        string[] args = ["--map", "MAP_CAVERN_ELEVATOR", "--after", "FAKE_SONG_CAVERN_ELEVATOR", "--lag", "3", "--keys", KEYS];
        Assert.True(DriveCommand.Drive(args, output) == 0, output.ToString());
    }

    [Fact]
    public void The_last_film_waits_for_sound_that_stutters()
    {
        // The film is looked at once in this many steps, so the last frame seen may lie that far
        // before its end.
        const int STEPS = 10;
        using var driver = new Driver(DriveCommand.OptionsOf(["--level", "Ending"]));
        driver.Do("wait 30");
        // Fetched while the film plays and kept, because its frame count is still needed when the
        // video is gone.
        var film = UIBase.manager.getFirstComponent<LogicGotoFrameSyncWithMusic>()!;
        // Sound at nine tenths of its speed falls behind the picture, so a film that did not wait
        // would be cut off before its last frames.
        film.music!.playbackSpeed = 0.9f;
        var last = 0;
        // If no video is there after the first wait, the loop is skipped and last stays 0, which
        // the range below refuses for a film longer than STEPS.
        while (UIBase.manager.hasInstanceOf<FullScreenVideo>())
        {
            last = film.visual.currentFrame;
            driver.Do($"wait {STEPS}");
        }
        // A film of 500 frames passes with 490 to 500.
        Assert.InRange(last, film.visual.totalFrames - STEPS, film.visual.totalFrames);
    }

    /// <summary>The level that leads to the map, where the hero may walk first, and where it is found by whoever stops there.</summary>
    [Theory]
    [InlineData("FAKE_SONG_PARADISE_CREDITS", "nodeParadiseNewGame1", "nodeParadiseNewGame2")]
    [InlineData("PARADISE_BOSS", "nodeIsland1", "nodeIsland1")]
    [InlineData("FAKE_SONG_VOLCAN_PART_2", "nodePart1_0", "nodePart1_1")]
    [InlineData("FAKE_SONG_VOLCAN_ELEVATOR_OUT", "nodePart2_0", "nodePart2_0")]
    [InlineData("FAKE_SONG_INDUSTRY_TRIANGLE_ANIM", "node0", "node0")]
    [InlineData("TOWER_BOSS_1", "node0", "node0")]
    [InlineData("TOWER_BOSS_3", "InitialBossNode0", "InitialBossNode0")]
    [InlineData("FAKE_SONG_CAVERN_ELEVATOR_OUT", "node_ParadiseEntry_0", "node_ParadiseEntry_0")]
    public void An_arrival_that_was_seen_to_its_end_does_not_come_again(string after, string first, string again)
    {
        var output = new StringWriter();
        // Quit and start come between the two nodes, so the second is found by a program that has
        // begun anew and not by one that still stands on the map.
        var keys = $"until node {first}, quit, start, until screen UI_Map, wait 400, expect node {again}, expect errors 0";
        Assert.True(DriveCommand.Drive(["--after", after, "--keys", keys], output) == 0, output.ToString());
    }

    [Theory]
    [InlineData("until screen UI_SeizureWarning, expect hits 1", "\"expect hits 1\" is not so")]
    [InlineData("until screen UI_Nowhere", "Nobody can answer \"until screen UI_Nowhere\"")]
    [InlineData("quit, wait 1", "The program has been closed; \"start\" starts it again")]
    [InlineData("dwon 3", "There is no key or word \"dwon\" in \"dwon 3\"")]
    public void What_cannot_go_on_is_told_in_a_sentence(string keys, string sentence)
    {
        var output = new StringWriter();
        Assert.Equal(1, DriveCommand.Drive(["--keys", keys], output));
        // Only the beginning is compared; more may follow the sentence.
        Assert.StartsWith(sentence, output.ToString());
    }

    [Fact]
    public void A_run_ends_only_when_its_last_save_is_written()
    {
        var slow = new Storage(Directory.CreateTempSubdirectory("qvx").FullName);
        // Each rename takes 200 ms longer, so that the save is likely still being written when the
        // driver is disposed.
        slow.Rename += (_, _) => Thread.Sleep(200);
        using (var driver = new Driver(DriveCommand.OptionsOf([])))
        {
            driver.Do("wait 1");
            _ = new LocalSaveData(slow).Save([1]);
        }
        // IsIdle is static and so speaks for this storage too, though the driver was never given
        // it. It is asked right after the disposal, which therefore has to do the waiting.
        Assert.True(Storage.IsIdle);
        Directory.Delete(slow.Folder, recursive: true);
    }

    /// <summary>
    /// The dash comes only after progress has passed 0, so that it falls within the song. Callers
    /// append their own phrases after a comma.
    /// </summary>
    const string DASH_IN_A_SONG = "confirm until screen UI_MainMenu02, wait 110, down, confirm until screen UI_MainMenu02_Challenge, wait 85, "
        + "confirm until screen UI_Challenge_DiffPopup, wait 60, right, confirm until screen UI_ChallengeStart, until progress > 0, dash";

    /// <summary>Dashes open songs, also for whoever never wins.</summary>
    [Theory]
    [InlineData("wait 60")]
    [InlineData("until screen UI_Challenge_GameOver, wait 10")]
    [InlineData("pause, wait 60, down, confirm, wait 60, confirm, until screen UI_MainMenu02_Challenge")]
    public void A_dash_counts_however_the_challenge_ends(string end)
    {
        using var driver = new Driver(DriveCommand.OptionsOf([]));
        foreach (var phrase in DriveCommand.PhrasesOf($"{DASH_IN_A_SONG}, {end}")) driver.Do(phrase);
        var dashes = MetaGameProgress.instance.metaPlayerProfile.numChallengeDash;
        // Without this, a dash that was never counted would pass below as 0 equal to 0.
        Assert.True(dashes > 0);
        foreach (var phrase in DriveCommand.PhrasesOf("quit, start, until screen UI_SeizureWarning")) driver.Do(phrase);
        Assert.Equal(dashes, MetaGameProgress.instance.metaPlayerProfile.numChallengeDash);
    }

    [Fact]
    public void A_script_that_ends_in_a_song_leaves_what_was_done_there()
    {
        var save = Path.GetTempFileName();
        // GetTempFileName creates an empty file. It is removed so that the first run finds no save
        // at all, and only the name is used.
        File.Delete(save);
        // The keys end one step after the dash with no quit, so closing the run must itself keep
        // the count.
        Assert.Equal(0, DriveCommand.Drive(["--save", save, "--keys", DASH_IN_A_SONG + ", wait 1"], new StringWriter()));
        using (var driver = new Driver(DriveCommand.OptionsOf(["--save", save])))
        {
            driver.Do("until screen UI_SeizureWarning");
            Assert.True(MetaGameProgress.instance.metaPlayerProfile.numChallengeDash > 0);
        }
        File.Delete(save);
    }

    [Fact]
    public void A_save_outlives_the_program_and_every_run_is_the_same()
    {
        const string PLAYED = "expect completed TUTO_1";
        const string TO_THE_SONGS = "confirm until screen UI_MainMenu02, wait 110, down 2, confirm, until screen UI_Practice";
        string[] args = [
            "--keys",
            $"{TO_THE_SONGS}, wait 80, confirm, q, wait 60, confirm, play until screen UI_PlaylistResultEnd, {PLAYED}, "
                + $"quit, start, until screen UI_SeizureWarning, {PLAYED}"];
        StringWriter first = new(), second = new();
        Assert.True(DriveCommand.Drive(args, first) == 0, first.ToString());
        DriveCommand.Drive(args, second);
        // What Drive writes must hold nothing that differs between runs, such as the time of day.
        Assert.Equal(first.ToString(), second.ToString());
    }
}
