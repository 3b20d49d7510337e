/*
 * Passes command lines to ResultCommand.Judge and checks its exit code and the text it prints, for
 * a run that can be judged and for three that cannot.
 */
using Qvx.Studio;

namespace Qvx.Tests.Studio;

public class ResultCommandTests
{
    static string judge(string line, int expected = 0)
    {
        var output = new StringWriter { NewLine = "\n" };
        Assert.Equal(expected, ResultCommand.Judge(line.Split(' '), output));
        return output.ToString();
    }

    [Fact]
    public void A_run_is_judged_song_by_song()
    {
        var lines = judge("S,NoDash,SlowPoke C,NoDash,Rescue2 then A B --difficulty hard --rewinds 1").Split('\n');
        string[] points = ["20", "40", "4", "2", "20", "10"];
        // The points are the first word of each line that is indented by four spaces.
        Assert.Equal(points, lines.Where(line => line.StartsWith("    ", StringComparison.Ordinal)).Select(line => line.Trim().Split(' ')[0]));
        Assert.Contains(lines, line => line.Contains("rank A, 60 + 20", StringComparison.Ordinal));
        // 20 + 40 + 4 + 2 + 20 + 10 = 96, and the coins give the same: 3 * 25 + 4 * 5 + 1.
        Assert.Contains("together 96 beat points, in coins: 25 25 25 5 5 5 5 1", lines);
    }

    [Theory]
    [InlineData("S then", 2)]
    [InlineData("A A A A A", 2)]
    [InlineData("S,Flying", 1)]
    public void What_cannot_be_judged_is_told(string line, int code) => Assert.NotEmpty(judge(line, code));
}
