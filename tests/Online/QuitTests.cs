/*
 * Drives an online scene without a window through the pause question, and starts the next scene
 * while the answer is still taking effect. answer() opens the question and presses one key; the
 * tests then see from MultiplayerRoom.Instance whether the room was left. Time is counted in steps
 * of the host, so nothing depends on the speed of the machine.
 */
namespace Qvx.Tests.Online;

/// <summary>Whoever has said yes to leaving a room leaves it, whatever begins there meanwhile.</summary>
public sealed class QuitTests : IDisposable
{
    /// <summary>
    /// The first is the number of steps before a key is sent to the question, the second the number
    /// within which leaving has to be complete.
    /// </summary>
    const int CAN_ANSWER = 45, LEAVES = 300;

    readonly Host host = new(new HostOptions { HasWindow = false });
    readonly MultiplayerRoom room;

    public QuitTests()
    {
        GameStatics.reset();
        AssetManager.isSteady = true;
        _ = new GameLoop(host);
        PlayerManager.instance.getFirstPlayer().setKeyboard();
        room = new MultiplayerRoom(new(), SocketMatchmaker.Instance);
        MultiplayerLevelScene.StartOnlineMultiplayerGame(room, 2, 1);
        host.RunSteps(2);
    }

    public void Dispose()
    {
        host.Dispose();
        GameStatics.reset();
    }

    static ActorMultiplayerLevelLogic director => (ActorMultiplayerLevelLogic)ActorNormalLevelLogic.getNormalLevelLogic()!;

    void answer(Key key)
    {
        director.logicUIMultiplayerPause.pause();
        host.RunSteps(CAN_ANSWER);
        // The key stays down for exactly one step, since only a running step can notice it.
        Input.Send(key, true);
        host.RunSteps(1);
        Input.Send(key, false);
    }

    /// <summary>While the question closes, and while the picture turns black.</summary>
    [Theory]
    [InlineData(2)]
    [InlineData(30)]
    public void Yes_counts_also_when_the_next_scene_begins(int stepsLater)
    {
        answer(Key.Enter);
        host.RunSteps(stepsLater);
        // Yes has been said but the room still stands, so the new scene begins in the middle of
        // leaving.
        Assert.Same(room, MultiplayerRoom.Instance);
        director.StartNewMultiplayerScene();
        host.RunSteps(LEAVES);
        Assert.Null(MultiplayerRoom.Instance);
        Assert.True(UIBase.manager.hasInstanceOf<UI_MainMenu02>());
    }

    /// <summary>
    /// The same course with Escape shows that the room is lost through the yes and not through the
    /// change of scene.
    /// </summary>
    [Fact]
    public void No_leaves_everybody_where_they_are()
    {
        answer(Key.Escape);
        host.RunSteps(2);
        director.StartNewMultiplayerScene();
        host.RunSteps(LEAVES);
        Assert.Same(room, MultiplayerRoom.Instance);
    }
}
