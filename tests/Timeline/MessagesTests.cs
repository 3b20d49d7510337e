/*
 * Checks how a text from a song becomes a call on a boss. The table maps a name to an action, and
 * receive splits the text at underscores into the name and its arguments.
 */
namespace Qvx.Tests.Timeline;

public class MessagesTests
{
    class Boss
    {
        public string log = "";
        public void play(int frame) => log += $" play {frame}";
        public void turn(float speed) => log += $" turn {speed}";
    }

    static readonly Messages<Boss> MESSAGES = new()
    {
        { "Idle", boss => boss.log += " idle" },
        { "Play", (boss, frame) => boss.play(frame) },
        { "Turn", (boss, speed) => boss.turn(speed) },
        { "Pulse", (boss, speed) => boss.turn(speed), 0 },
        { "Triangle", (boss, rest) => boss.log += $" {rest.Length} {string.Join('+', rest)}" },
    };

    [Theory]
    [InlineData("Idle", " idle")]
    [InlineData("Play_270", " play 270")]
    [InlineData("Turn_-1.5", " turn -1.5")]
    [InlineData("Turn_2_more", " turn 2")]
    [InlineData("Pulse", " turn 0")]
    [InlineData("Triangle_3_small", " 2 3+small")]
    [InlineData("idle", "")]
    [InlineData("Play", "")]
    [InlineData("Play_1.5", "")]
    [InlineData("Turn_fast", "")]
    public void A_boss_does_what_its_song_says(string text, string expected)
    {
        var boss = new Boss();
        Log.Clear();
        // The result says whether the name is known, in exact case, not whether the action ran:
        // "Play_1.5" is no whole number and does nothing, yet gives true.
        Assert.Equal(text != "idle", MESSAGES.receive(boss, text));
        MESSAGES.receive(boss, text);
        Assert.Equal(expected + expected, boss.log);
        // The same text is received twice, but a complaint about it may be logged just once.
        Assert.True(Log.Recent.Length <= 1);
    }
}
