/*
 * Checks which controller steers which hero when a song begins, and how a seat is passed on or
 * given up. Pads, keyboard and seats are prepared in the callback given to LevelGame; afterwards
 * the tests read PlayerManager or measure how far the first hero moves. A way of 50 to 110 units
 * to the right in 20 steps proves that the input reaches him.
 */
namespace Qvx.Tests.Levels;

/// <summary>Whoever starts a song steers in it, from the first touch on, whatever else is plugged in or pressed meanwhile.</summary>
public class SeatTests
{
    /// <summary>
    /// The step after the release lets the game see the key up; without it, two presses in a row
    /// could pass for one long one.
    /// </summary>
    static void press(LevelGame game, Key key, int steps = 1)
    {
        Input.Send(key, true);
        game.Run(steps);
        Input.Send(key, false);
        game.Run(1);
    }

    /// <summary>
    /// Signed, to the right is positive. No step is run here after the release, so the way is that
    /// of the 20 steps.
    /// </summary>
    static float moved(LevelGame game, Action<bool> push)
    {
        var from = LevelGame.Hero(1).px;
        push(true);
        game.Run(20);
        push(false);
        return LevelGame.Hero(1).px - from;
    }

    [Theory]
    [InlineData(false, false)]
    [InlineData(true, false)]
    // a friend cannot wait
    [InlineData(true, true)]
    public void The_keyboard_steers_beside_a_free_pad(bool hasBegun, bool isPadPressed)
    {
        using var game = new LevelGame(0, level =>
        {
            level.Pads.Add(Input.ConnectScriptedPad());
            if (hasBegun) PlayerManager.instance.getFirstPlayer().setKeyboard();
            if (isPadPressed) level.Press(1, PadButton.South);
        });
        Assert.InRange(moved(game, isDown => Input.Send(Key.Right, isDown)), 50, 110);
        Assert.Equal(1, PlayerManager.instance.getNumActivePlayers());
    }

    [Fact]
    public void So_does_a_free_pad_when_nobody_has_begun()
    {
        using var game = new LevelGame(0, level => level.Pads.Add(Input.ConnectScriptedPad()));
        Assert.InRange(moved(game, isDown => game.Push(1, isDown ? 1 : 0, 0)), 50, 110);
    }

    [Fact]
    public void Whoever_is_left_moves_up()
    {
        using var game = new LevelGame(2, level => PlayerManager.instance.getFirstPlayer().unassignController(false));
        Assert.Equal((1, 1), (PlayerManager.instance.getNumActivePlayers(), LevelGame.Director.logicPlayers.getNumNotDestroyed()));
        // Pad 2 is pushed and hero 1 moves: the friend has the first seat now and still his own
        // pad.
        Assert.InRange(moved(game, isDown => game.Push(2, isDown ? 1 : 0, 0)), 50, 110);
    }

    [Fact]
    public void Friends_keep_their_pads_whoever_confirms()
    {
        using var game = new LevelGame(2, level => level.Press(2, PadButton.South));
        Assert.Equal(game.Pads.Select(pad => pad.Id), PlayerManager.instance.metaPlayers.toArray().Take(2).Select(slot => slot.getControllerId()));
    }

    [Fact]
    public void Whoever_is_down_may_leave_and_takes_the_ghost_along()
    {
        using var game = new LevelGame(2);
        game.Kill(2);
        game.Press(2, PadButton.Back, 50);
        // Held for 50 steps, Back changes nothing; the 62 below free the seat and remove the
        // ghost.
        Assert.Equal((2, false), (PlayerManager.instance.getNumActivePlayers(), HeroGhost.getHeroFromModelPlayer(ModelPlayerEnum.PLAYER_2)!.destroyed));
        game.Press(2, PadButton.Back, 62);
        Assert.Equal((1, null), (PlayerManager.instance.getNumActivePlayers(), HeroGhost.getHeroFromModelPlayer(ModelPlayerEnum.PLAYER_2)));
    }

    [Theory]
    [InlineData(Key.Escape)]
    [InlineData(Key.P)]
    public void The_key_that_opens_the_pause_closes_it(Key key)
    {
        using var game = new LevelGame(0, level => press(level, Key.Enter));
        for (var i = 0; i < 2; i++)
        {
            // The key stays down for 40 steps, so a pause that opened and closed again while it is
            // held would fail at once. The second round shows that closing leaves the key ready to
            // open again.
            press(game, key, 40);
            Assert.True(LevelGame.IsShown<UI_PauseNew>());
            press(game, key, 40);
            Assert.False(LevelGame.IsShown<UI_PauseNew>());
        }
    }
}
