/*
 * Plays four songs for 40 seconds each, forwards and then backwards, and compares their checksums,
 * so that anything one game leaves behind for the next shows up.
 */
using Qvx.Studio;
using static Qvx.Game.ModelStoryCheckpointEnum;

namespace Qvx.Tests.Studio;

public class PlayedLevelTests
{
    const int SECONDS = 40;

    [Fact]
    public void A_song_plays_the_same_whatever_was_played_before_it()
    {
        ModelStoryCheckpoint[] songs = [PlayCommand.find("BARRACUDA")!, TUTO_1, VOLCAN_ENTRY_1, PlayCommand.find("FINAL_BOSS")!];
        var first = songs.Select(checksumOf).ToArray();
        // Turned round, each song follows another one than before: TUTO_1 comes after
        // VOLCAN_ENTRY_1 instead of BARRACUDA.
        Assert.Equal(first.Reverse(), songs.Reverse().Select(checksumOf));
    }

    static object? checksumOf(ModelStoryCheckpoint song)
    {
        using var host = new Host(new HostOptions { HasWindow = false });
        var level = new PlayedLevel(host, song, ModelGameDifficultyEnum.NORMAL, players: 2, seed: 1, isIdle: false);
        for (var i = 0; i < SECONDS * Host.STEPS_A_SECOND; i++) level.Step();
        return level.Report()["checksum"];
    }
}
