/*
 * Yields a script for joining late, song by song: the first machine opens a room and plays, the
 * others start once it has reached a drawn moment, and then the stages are compared. The phrases
 * are made only as they are taken, so a caller may stop in the middle of a song.
 */
namespace Qvx.Studio;

/// <summary>One plays songs, and friends come in the middle of each; in some of them they fall asleep.</summary>
static class Latecomers
{
    /// <summary>Of a song, in hundredths.</summary>
    const int EARLIEST = 8, LATEST = 65;
    const int NAP = 20 * Host.STEPS_A_SECOND, AFTER = 2 * Host.STEPS_A_SECOND;

    public static IEnumerable<string> Phrases(IEnumerable<ModelStoryCheckpoint> songs, int machines, Random chance)
    {
        foreach (var song in songs)
        {
            // Next leaves out its upper bound, so this is 8 to 64.
            var moment = $"progress > {chance.Next(EARLIEST, LATEST)}";
            yield return "machine1 start --room";
            yield return "machine1 until screen UI_Lobby";
            yield return "machine1 song " + LevelNames.Of(song);
            yield return "machine1 invincible on";
            yield return "machine1 hold enter 60";
            yield return "machine1 until " + moment;
            for (var i = 2; i <= machines; i++)
            {
                yield return $"machine{i} start +connect_lobby machine1";
                yield return $"machine{i} invincible on";
            }
            yield return "all until " + moment;
            yield return "all wait " + AFTER;
            yield return "expect same stage";
            // Two songs in three end here on average; in the others the last machine freezes and
            // the stages are compared again.
            if (chance.Next(3) > 0) continue;
            yield return $"machine{machines} freeze {NAP}";
            yield return "all wait " + AFTER;
            yield return "expect same stage";
        }
    }
}
