namespace Qvx.Tests.Levels;

/// <summary>Whoever starts a song steers in it, from the first touch on.</summary>
public class SeatTests
{
    static void press(LevelGame game, Key key, int steps = 1)
    {
        Input.Send(key, true);
        game.Run(steps);
        Input.Send(key, false);
        game.Run(1);
    }

    static float moved(LevelGame game, Action<bool> push)
    {
        var from = LevelGame.Hero(1).px;
        push(true);
        game.Run(20);
        push(false);
        return LevelGame.Hero(1).px - from;
    }

    [Theory]
    [InlineData(0, true)]
    [InlineData(0, false)]
    // a pad that lies there must not take the song from the keys that chose it
    [InlineData(1, true)]
    public void The_keyboard_steers_at_once(int pads, bool hasConfirmed)
    {
        using var game = new LevelGame(pads, level =>
        {
            if (hasConfirmed) press(level, Key.Enter);
        });
        Assert.InRange(moved(game, isDown => Input.Send(Key.Right, isDown)), 50, 110);
    }

    [Fact]
    public void So_does_the_pad_that_confirmed_after_a_song_on_the_keyboard()
    {
        using var game = new LevelGame(1, level =>
        {
            PlayerManager.instance.getFirstPlayer().setKeyboard();
            level.Press(1, PadButton.South);
        });
        Assert.InRange(moved(game, isDown => game.Push(1, isDown ? 1 : 0, 0)), 50, 110);
    }

    [Fact]
    public void Friends_keep_their_pads_whoever_confirms()
    {
        using var game = new LevelGame(2, level => level.Press(2, PadButton.South));
        Assert.Equal(game.Pads.Select(pad => pad.Id), PlayerManager.instance.metaPlayers.toArray().Take(2).Select(slot => slot.getControllerId()));
    }

    [Theory]
    [InlineData(Key.Escape)]
    [InlineData(Key.P)]
    public void The_key_that_opens_the_pause_closes_it(Key key)
    {
        using var game = new LevelGame(0, level => press(level, Key.Enter));
        for (var i = 0; i < 2; i++)
        {
            press(game, key, 40);
            Assert.True(LevelGame.IsShown<UI_PauseNew>());
            press(game, key, 40);
            Assert.False(LevelGame.IsShown<UI_PauseNew>());
        }
    }
}
