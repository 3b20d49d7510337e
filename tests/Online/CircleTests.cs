namespace Qvx.Tests.Online;

/// <summary>Two circles in one program, with real sockets between them that never leave this machine.</summary>
public sealed class CircleTests : IDisposable
{
    const int PATIENCE = 2000;

    readonly RoomCircle host = new(new SocketLine(isLoopback: true)), guest = new(new SocketLine(isLoopback: true));

    public CircleTests() => GameStatics.reset();

    public void Dispose()
    {
        guest.destroy();
        host.destroy();
        GameStatics.reset();
    }

    void until(Func<bool> isReached)
    {
        for (var i = 0; i < PATIENCE && !isReached(); i++)
        {
            host.update();
            guest.update();
            Thread.Sleep(2);
        }
        Assert.True(isReached());
    }

    Task<int> join(string password)
    {
        var result = guest.join(null, RoomCode.Read(host.code), password, new CircleMember { name = "Bob" });
        until(() => result.IsCompleted);
        return result;
    }

    [Fact]
    public async Task A_locked_room_opens_to_its_password_alone()
    {
        Assert.True(host.open(new CircleRoom { name = "ROOM" }, "SESAME", new CircleMember { name = "Ann" }));
        Assert.Equal(ModelSteamErrorEnum.ERROR_CODE_ERROR_JOINING_LOBBY_NOT_ALLOWED, await join("SESAM"));
        Assert.False(guest.isIn);
        Assert.Equal(0, await join("SESAME"));
        Assert.Equal(["Ann", "Bob"], guest.members.Select(member => member.name));
        Assert.Equal(host.currentRoom.id, guest.currentRoom.id);
    }

    [Fact]
    public async Task Steady_play_leaves_nothing_to_collect()
    {
        const int PACKETS = 2000;
        host.open(new CircleRoom(), "", new CircleMember { name = "Ann" });
        await join("");
        var heard = 0;
        var group = new MetaMultiplayerPacketUpdateGroup();
        guest.onHeard = (_, reader) =>
        {
            heard++;
            return group.fromByteArray(reader);
        };
        var packet = new MetaMultiplayerPacketUpdateGroup();
        packet.addUpdatePacket(new MetaMultiplayerPacketUpdate());
        var bytes = packet.toByteArray();
        long allocated = 0;
        for (var i = 0; i < PACKETS; i++)
        {
            if (i == PACKETS / 2) allocated = GC.GetAllocatedBytesForCurrentThread();
            host.send(bytes, false);
            host.update();
            guest.update();
            Thread.Sleep(i % 4 == 0 ? 1 : 0);
        }
        var left = GC.GetAllocatedBytesForCurrentThread() - allocated;
        Assert.True(heard > PACKETS / 2, $"{heard} heard");
        // the clock is asked once a second
        Assert.True(left < 4000, $"{left} bytes");
    }
}
