/*
 * Plays short evenings in three modes and compares what they print: the same seed must give the
 * same text to the last character.
 */
using Qvx.Studio;

namespace Qvx.Tests.Studio;

public class PlayedEveningTests
{
    [Theory]
    [InlineData("challenge")]
    [InlineData("playlist")]
    [InlineData("party")]
    public void An_evening_is_the_same_every_time_and_another_with_another_seed(string mode)
    {
        var first = tell(mode, 1);
        Assert.Contains("checksum", first);
        Assert.Contains("player 2   ", first);
        Assert.Equal(first, tell(mode, 1));
        // With another seed the very first line has to differ, not just something further down.
        Assert.NotEqual(first.Split('\n')[0], tell(mode, 2).Split('\n')[0]);
    }

    static string tell(string mode, int seed)
    {
        var output = new StringWriter();
        Assert.Equal(0, PlayedEvening.run(["--songs", "1", "--players", "2", "--seed", $"{seed}"], mode, output));
        return output.ToString();
    }
}
