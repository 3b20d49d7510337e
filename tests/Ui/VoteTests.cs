/*
 * Runs a three-player challenge up to its song vote and checks that where the heroes stand decides
 * the song. Each test first waits for a running vote, then places the heroes by height and steps
 * the game. One follows the winner through to the next song, the other checks the preview and the
 * timer across a pause.
 */
using Qvx.Tests.Levels;

namespace Qvx.Tests.Ui;

/// <summary>Heroes vote with their feet.</summary>
public sealed class VoteTests : IDisposable
{
    readonly LevelGame game = new(players: 3);

    public void Dispose() => game.Dispose();

    static LogicChallengeVote vote => ((ActorChallengeLevelLogic)LevelGame.Director).logicChallengeVote;
    static UI_VoteSongs screen => UIBase.manager.getFirst<UI_VoteSongs>()!;

    void begin()
    {
        MainGame.instance.StartChallenge();
        game.RunUntil(() => LevelGame.IsShown<UI_VoteSongs>() && screen.viewSongVoteTimer.isTimerRunning(), "the vote", 2000);
    }

    static void stand(params ReadOnlySpan<float> heights)
    {
        // Heights count from the camera view's own corner, so call this once the vote is up.
        var view = CameraFlash.mainCamera.boundsFOV;
        for (var i = 0; i < heights.Length; i++) LevelGame.Hero(i + 1).setPos(view.x + 300 + 200 * i, view.y + heights[i]);
    }

    /// <summary>
    /// Heights 120, 360 and 600 stand for songs 1, 2 and 3. In the third row the hero at 240 does
    /// not break the tie between 1 and 2, so either may win.
    /// </summary>
    [Theory]
    [InlineData(600, 120, 600, "3")]
    [InlineData(100, 130, 200, "1")]
    [InlineData(240, 120, 360, "1 2")]
    [InlineData(120, 360, 600, "1 2 3")]
    public void Most_heroes_decide_and_chance_between_equals(float first, float second, float third, string winners)
    {
        begin();
        stand(first, second, third);
        game.RunUntil(() => !vote.WinningSong.isNull, "the winner", 500);
        Assert.Contains(vote.GetSongIndex(vote.WinningSong).ToString(), winners.Split(' '));
        game.RunUntil(() => !LevelGame.IsShown<UI_VoteSongs>(), "the screen has gone", 300);
        Assert.Equal(vote.WinningSong, game.NextSong());
    }

    [Fact]
    public void What_most_want_is_heard_and_a_pause_costs_no_time()
    {
        begin();
        stand(600, 600, 120);
        game.Run(60);
        Assert.NotNull(vote.CurrentSongVote3.previewSound);
        // Read before pausing: the 400 steps spent paused may take at most 200 off this value.
        var left = screen.viewSongVoteTimer.simpleTimer.waitInMs;
        game.Press(1, PadButton.Start);
        game.Run(400);
        Assert.True(LevelGame.IsShown<UI_PauseNew>());
        game.Press(1, PadButton.East);
        game.RunUntil(() => !LevelGame.IsShown<UI_PauseNew>(), "on again", 100);
        Assert.InRange(screen.viewSongVoteTimer.simpleTimer.waitInMs, left - 200, left);
    }
}
