/*
 * Runs the list of local rooms against two hosts in the same process, over loopback sockets. Two
 * RoomCircle objects hold the rooms ANN and BOB, while the LogicLocalWireless under test goes
 * through the static SocketMatchmaker.Instance. Nothing moves by itself: until() turns the game
 * loop, the matchmaker and both circles by one step per pass, so a test has to do its waiting
 * there. Static state is reset before and after each test.
 */
namespace Qvx.Tests.Online;

/// <summary>The rooms of a list, over real sockets that never leave this machine.</summary>
public sealed class NearbyRoomTests : IDisposable
{
    const int PATIENCE = 3000;

    readonly Host host = new(new HostOptions { HasWindow = false });
    readonly RoomCircle friend = create(), other = create();
    readonly LogicLocalWireless rooms;

    static RoomCircle create() => new(new SocketLine(isLoopback: true), levels: SocketMatchmaker.sumOfLevels());

    public NearbyRoomTests()
    {
        GameStatics.reset();
        _ = new GameLoop(host);
        SocketMatchmaker.openLine = () => new SocketLine(isLoopback: true);
        friend.open(new CircleRoom { name = "ANN" }, "", new CircleMember { name = "Ann" });
        other.open(new CircleRoom { name = "BOB" }, "", new CircleMember { name = "Bob" });
        rooms = new UIBase().addComponent(new LogicLocalWireless(null, null));
    }

    public void Dispose()
    {
        friend.destroy();
        other.destroy();
        host.Dispose();
        GameStatics.reset();
    }

    /// <summary>
    /// Makes at most PATIENCE passes with a sleep of 2 ms in each, so a condition that stays false
    /// fails after six seconds or more. The assertion asks the condition once more, so it has to
    /// remain true once reached.
    /// </summary>
    void until(Func<bool> isReached)
    {
        for (var i = 0; i < PATIENCE && !isReached(); i++)
        {
            host.RunSteps(1);
            SocketMatchmaker.Instance.update();
            friend.update();
            other.update();
            Thread.Sleep(2);
        }
        Assert.True(isReached());
    }

    [Fact]
    public void Whoever_plays_with_a_copied_save_is_told_so_and_comes_in_as_somebody_else()
    {
        var before = Storage.Player;
        Storage.Player = new Storage(Directory.CreateTempSubdirectory("qvx").FullName);
        try
        {
            var entry = other.join(null, RoomCode.Read(friend.code), "", new CircleMember { name = "Bob" });
            until(() => entry.IsCompleted && friend.members.Count == 2);
            // Writes what the other circle knows of its room into the save that the matchmaker
            // uses too, as if the save had been copied. The first join is therefore refused and
            // the count stays at 2; the second brings it to 3 while the other circle remains in.
            other.describe()!.write();
            var refusal = 0;
            SocketMatchmaker.Instance.RegisterErrorCallback((_, code) => refusal = code);
            var first = SocketMatchmaker.Instance.JoinRoom(friend.code, "");
            until(() => first.IsCompleted);
            Assert.Equal((ModelSteamErrorEnum.ERROR_CODE_ERROR_ALREADY_IN_LOBBY, 2), (refusal, friend.members.Count));
            var second = SocketMatchmaker.Instance.JoinRoom(friend.code, "");
            until(() => second.IsCompleted && friend.members.Count == 3);
            Assert.True(other.isIn);
        }
        finally
        {
            SocketMatchmaker.Instance.close();
            Storage.Player = before;
        }
    }

    /// <summary>
    /// Gives -1 both for a missing list and for an absent name, so list() can simply wait for 0 or
    /// more.
    /// </summary>
    int placeOf(string name) => rooms.m_RoomList?.FindIndex(room => room.roomName == name) ?? -1;

    void list()
    {
        rooms.RefreshRoomList();
        until(() => placeOf("ANN") >= 0 && placeOf("BOB") >= 0);
    }

    [Fact]
    public void One_room_is_left_before_the_next_is_entered()
    {
        list();
        rooms.JoinLocalRoomByIndex(placeOf("ANN"));
        until(() => rooms.IsInsideRoom());
        Assert.Equal(2, friend.members.Count);
        rooms.JoinLocalRoomByIndex(placeOf("BOB"));
        until(() => rooms.IsInsideRoom());
        // Ann's side notices the departure only through its own updates, so this is waited for and
        // not asserted at once.
        until(() => friend.members.Count == 1);
        Assert.Equal(2, other.members.Count);
        Assert.Equal(other.room.id.ToString(), rooms.myRoom!.roomData.id);
    }

    [Fact]
    public void Whoever_goes_back_while_it_connects_is_in_no_room()
    {
        list();
        rooms.JoinLocalRoomByIndex(placeOf("ANN"));
        Assert.True(rooms.IsBusy());
        rooms.disconnect();
        var steps = 0;
        // The counter makes until() run 300 full passes before the condition holds at call 301,
        // which gives a late connection time to show itself if going back did not stop it.
        until(() => ++steps > 300);
        Assert.Equal((false, false, 1, 1), (rooms.IsBusy(), rooms.IsInsideRoom(), friend.members.Count, other.members.Count));
    }
}
