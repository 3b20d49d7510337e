/*
 * Checks the ways out of the waiting screen: patience running out, an error, or the player going
 * back. `LateRoom` stands in for the network, and `wait` opens the screen on it and records in
 * `opened` when the menu is asked for. Each way out has to open the menu exactly once, and the
 * cases that check it also find single-player mode ended.
 */
namespace Qvx.Tests.Ui;

/// <summary>The screen that waits for a room, with rooms that come when the test says so.</summary>
public class ConnectingTests : ScreenStage
{
    /// <summary>Asked for once, and once more if it may try otherwise.</summary>
    sealed class LateRoom(bool hasOtherWay = false) : LogicRoom(null)
    {
        public int Asked;
        public bool IsReady;

        public override float patience => 2000;
        public override void begin() => Asked++;
        public override bool IsReadyToPlay() => IsReady;
        /// <summary>
        /// The result is the extra patience in ms, and 0 means there is nothing else to try.
        /// `Asked` goes up here only if there is another way, so a second attempt shows as 2.
        /// </summary>
        public override float beginOtherwise() => hasOtherWay && ++Asked == 2 ? 1000 : 0;
        public void Fail(int code) => OnRoomError(true, code);
    }

    readonly List<string> opened = [];

    UI_MatchMakingWaiting wait(LogicRoom room)
    {
        GameSpeed.speed = 1;
        AssetManager.isSteady = true;
        var screen = new UI_MatchMakingWaiting(room, () => opened.Add("menu"));
        run(1);
        Assert.True(MainGame.m_singlePlayerMode);
        return screen;
    }

    static string? told => UIBase.manager.getFirst<UI_PopUpNewOkOnly>()?.headerStr;

    /// <summary>
    /// Patience is in ms and 60 steps make a second: 2000 is 120 steps, and the second way adds
    /// 1000 ms. Ten steps before the end the screen still waits in silence, and 120 steps later it
    /// has closed with the error.
    /// </summary>
    [Theory]
    [InlineData(false, 2000, 1)]
    [InlineData(true, 3000, 2)]
    public void Nobody_waits_for_ever(bool hasOtherWay, int patience, int asked)
    {
        var room = new LateRoom(hasOtherWay);
        var screen = wait(room);
        run(patience * 60 / 1000 - 10);
        Assert.Equal((false, asked, null), (screen.destroyed, room.Asked, told));
        run(120);
        Assert.Equal((true, false, TextFactory.ERROR_MSG_GENERIC_ONLINE.getText()), (screen.destroyed, MainGame.m_singlePlayerMode, told));
        Assert.Equal(["menu"], opened);
    }

    /// <summary>
    /// The second local player is there on a pad before the wait starts, and entering the waiting
    /// screen brings the count back to one.
    /// </summary>
    [Fact]
    public void A_friend_on_the_same_sofa_takes_no_seat()
    {
        PlayerManager.instance.getFromModel(ModelPlayerEnum.PLAYER_2)!.setController(Input.ConnectScriptedPad().Id);
        Assert.Equal(2, PlayerManager.instance.getNumLocalPlayers());
        wait(new LateRoom());
        Assert.Equal(1, PlayerManager.instance.getNumLocalPlayers());
    }

    [Fact]
    public void Back_leads_out_at_any_time_and_says_nothing()
    {
        var screen = wait(new LateRoom());
        run(20);
        // The second press must not open the menu again.
        press(Key.Escape);
        press(Key.Escape);
        run(60);
        Assert.Equal((true, false, null), (screen.destroyed, MainGame.m_singlePlayerMode, told));
        Assert.Equal(["menu"], opened);
    }

    [Fact]
    public void Whatever_fails_twice_is_told_once()
    {
        var room = new LateRoom();
        var screen = wait(room);
        run(30);
        room.Fail(ModelSteamErrorEnum.ERROR_CODE_ERROR_CREATING_LOBBY);
        room.Fail(ModelSteamErrorEnum.ERROR_CODE_ERROR_CREATING_LOBBY);
        run(60);
        Assert.Equal((true, "This machine cannot open a room."), (screen.destroyed, told));
        Assert.Equal(["menu"], opened);
    }

    /// <summary>
    /// The room is ready from the start, but Escape still wins. The screen does not close at once,
    /// so the menu is checked a second later.
    /// </summary>
    [Fact]
    public void A_room_that_is_there_during_the_opening_can_still_be_left()
    {
        var room = new LateRoom { IsReady = true };
        var screen = wait(room);
        run(70);
        press(Key.Escape);
        Assert.False(screen.destroyed);
        run(60);
        Assert.Equal(["menu"], opened);
    }
}
