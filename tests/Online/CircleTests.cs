/*
 * Plays rooms over real loopback sockets: one circle opens a room, another searches for it or
 * joins by code, and the tests compare what both sides know afterwards. Entries finish only while
 * the circles are updated, so until drives host and guest in turn on the thread of the test. A
 * third circle or a bare line is unknown to until, and the test that makes one must drive it too.
 * Static game state is shared by the whole process, which is why it is reset before and after a
 * test.
 */
namespace Qvx.Tests.Online;

/// <summary>Two circles in one program, with real sockets between them that never leave this machine.</summary>
public sealed class CircleTests : IDisposable
{
    /// <summary>
    /// Passes before a wait is given up. With 2 ms of sleep in each, that is 4 seconds or more of
    /// real time.
    /// </summary>
    const int PATIENCE = 2000;

    readonly RoomCircle host = new(new SocketLine(isLoopback: true)), guest = new(new SocketLine(isLoopback: true));

    public CircleTests() => GameStatics.reset();

    public void Dispose()
    {
        guest.destroy();
        host.destroy();
        GameStatics.reset();
    }

    /// <summary>
    /// Drives both circles until the condition holds, and fails the test if it still does not after
    /// the last pass. The condition is asked before each pass and once more at the end, so one that
    /// counts or updates something runs again after it has first been true, and must stay true.
    /// </summary>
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
        // The code is read at the moment of the call, so the host must have opened its room
        // before.
        var result = guest.join(null, RoomCode.Read(host.code), password, new CircleMember { name = "Bob" });
        // The entry needs answers from both sides, and these come only from the updates in until.
        // The task is finished when it is returned, so awaiting it never waits.
        until(() => result.IsCompleted);
        return result;
    }

    [Fact]
    public async Task A_locked_room_opens_to_its_password_alone()
    {
        Assert.True(host.open(new CircleRoom { name = "ROOM" }, "SESAME", new CircleMember { name = "Ann" }));
        // One letter short is refused with its own error, and the same guest circle can try again
        // at once.
        Assert.Equal(ModelSteamErrorEnum.ERROR_CODE_ERROR_JOINING_LOBBY_NOT_ALLOWED, await join("SESAM"));
        Assert.False(guest.isIn);
        Assert.Equal(0, await join("SESAME"));
        Assert.Equal(["Ann", "Bob"], guest.members.Select(member => member.name));
        Assert.Equal(host.room.id, guest.room.id);
    }

    [Theory]
    [InlineData(MultiplayerModeEnum.OnlineWithFriends, "Hassan")]
    [InlineData(MultiplayerModeEnum.OnlineWithCommunity, "...")]
    public async Task A_rude_word_inside_a_first_name_is_none(MultiplayerModeEnum mode, string room)
    {
        // Both names hold a rude word in the middle. Among friends the name of the room arrives as
        // it was typed, while in the community mode the guest sees dots instead; the name of the
        // host arrives whole in both.
        host.open(new CircleRoom { name = "Hassan", mode = mode }, "", new CircleMember { name = "Cassandra" });
        Assert.Equal(0, await join(""));
        Assert.Equal((room, "Cassandra"), (guest.room.name, guest.host?.name));
    }

    [Fact]
    public async Task Another_version_of_the_levels_is_not_listed_and_tells_why_nobody_gets_in()
    {
        using var line = new SocketLine(isLoopback: true);
        // The sum of levels differs from the default that host and guest have, and that alone
        // makes this room one of another version.
        var older = new RoomCircle(line, levels: 1);
        older.open(new CircleRoom { name = "OLD" }, "", new CircleMember { name = "Old" });
        host.open(new CircleRoom { name = "ROOM" }, "", new CircleMember { name = "Ann" });
        guest.search();
        var steps = 0;
        // Gives both rooms 100 passes to answer instead of stopping at the first, since the test
        // is also about what must not appear in the list. The condition turns true at 101 and
        // stays true at 102, when until asks again.
        until(() =>
        {
            older.update();
            return ++steps > 100;
        });
        Assert.Equal(["ROOM"], guest.found.Select(room => room.name));
        Assert.Equal(["OLD"], guest.foundOfOtherVersion.Select(room => room.name));
        // A code goes straight to the older host, past the list, so the refusal has to name the
        // version as its reason.
        var entry = guest.join(null, RoomCode.Read(older.code), "", new CircleMember { name = "Bob" });
        until(() =>
        {
            older.update();
            return entry.IsCompleted;
        });
        Assert.Equal(ModelSteamErrorEnum.ERROR_CODE_INVALID_NETCODE_VERSION, await entry);
    }

    /// <summary>Of a version that says less about its room than this one.</summary>
    sealed class TerseHost(SocketLine line) : ILineListener
    {
        const int ANSWER = 0x21585651;

        void ILineListener.Asked(LineAddress from, ReadOnlySpan<byte> question)
        {
            var writer = new PacketWriter();
            writer.writeInt32(ANSWER);
            writer.writeUInt64(7);
            writer.writeByte(2);
            // The answer goes out as a question of its own, because the line has one kind of
            // letter for both.
            line.Ask(from, writer.written);
        }

        /// <summary>
        /// A negative seat turns down whoever knocks.
        /// </summary>
        int ILineListener.Knocked(LineAddress from, ReadOnlySpan<byte> ticket) => -1;
        void ILineListener.Came(int seat) { }
        void ILineListener.Went(int seat, int reason) { }
        void ILineListener.Heard(int seat, ReadOnlySpan<byte> message) { }
    }

    [Fact]
    public void That_there_is_another_version_is_known_whatever_it_says()
    {
        using var line = new SocketLine(isLoopback: true);
        // No circle owns this line, so the test opens it itself and later hands what arrives to
        // the terse host through Poll.
        Assert.True(line.Open(isForHost: true));
        var terse = new TerseHost(line);
        guest.search();
        until(() =>
        {
            line.Poll(terse);
            return guest.foundOfOtherVersion.Count > 0;
        });
        // The 2 is the last byte of the short answer. The room must show up with that count among
        // those of other versions, and not among the ones that can be joined.
        Assert.Equal((2, 0), (Assert.Single(guest.foundOfOtherVersion).numPlayers, guest.found.Count));
    }

    [Fact]
    public async Task Who_comes_back_after_a_crash_is_the_same_and_has_the_key()
    {
        var before = Storage.Player;
        // The store is static and shared, so the test writes into an empty directory and puts the
        // former store back in the finally block, even when an assertion fails.
        Storage.Player = new Storage(Directory.CreateTempSubdirectory("qvx").FullName);
        try
        {
            Assert.Null(LastRoom.read());
            host.open(new CircleRoom { name = "ROOM" }, "SESAME", new CircleMember { name = "Ann" });
            await join("SESAME");
            guest.describe()!.write();

            using var line = new SocketLine(isLoopback: true);
            var again = new RoomCircle(line, LastRoom.read());
            Assert.Equal(guest.ownId, again.ownId);
            // Read before destroy, while the guest still has its place.
            var seat = guest.me!.seat;
            guest.destroy();
            again.searchLast();
            // until would update the destroyed guest and leave out the new circle, so the loops
            // here drive host and newcomer themselves.
            for (var i = 0; i < PATIENCE && again.found.Count == 0; i++)
            {
                host.update();
                again.update();
                Thread.Sleep(2);
            }
            // Neither code nor password is given, although the room is locked: what was read from
            // the file has to be enough.
            var entry = again.join(Assert.Single(again.found), default, "", new CircleMember { name = "Bob" });
            for (var i = 0; i < PATIENCE && !entry.IsCompleted; i++)
            {
                host.update();
                again.update();
                Thread.Sleep(2);
            }
            // An entry that has not finished counts as -1, so a timeout fails here instead of
            // waiting for ever.
            Assert.Equal((0, seat), (entry.IsCompleted ? await entry : -1, again.me?.seat ?? -1));

            // half a file is none
            Storage.Player.WriteSoon("friends", Storage.Player.Read("friends")![..60]);
            Assert.Null(LastRoom.read());
            again.leave();
        }
        finally
        {
            Storage.Player = before;
        }
    }

    [Fact]
    public void Friends_who_come_at_the_same_moment_all_get_in()
    {
        host.open(new CircleRoom(), "", new CircleMember { name = "Ann" });
        RoomCircle[] friends = [guest, new(new SocketLine(isLoopback: true)), new(new SocketLine(isLoopback: true))];
        var results = friends.Select((friend, i) => friend.join(null, RoomCode.Read(host.code), "", new CircleMember { name = "friend" + i })).ToArray();
        // they have all knocked before the host looks
        for (var i = 0; i < PATIENCE && !results.All(result => result.IsCompleted); i++)
        {
            foreach (var friend in friends) friend.update();
            Thread.Sleep(2);
            // The friends run in each pass, the host only in passes 0, 20, 40 and so on, roughly
            // 40 ms or more apart, so several knocks lie waiting when it looks.
            if (i % 20 == 0) host.update();
        }
        Assert.All(results, result => Assert.Equal(0, result.IsCompleted ? result.Result : -1));
        // The host and three friends make four members, and no two may share a seat.
        Assert.Equal(4, host.members.Select(member => member.seat).Distinct().Count());
        // The first friend is the guest, which Dispose destroys.
        foreach (var friend in friends.Skip(1)) friend.destroy();
    }

    [Fact]
    public async Task The_longest_story_of_a_song_gets_through()
    {
        host.open(new CircleRoom(), "", new CircleMember { name = "Ann" });
        await join("");
        var packet = new MetaMultiplayerPacketRibbonsAwarded();
        for (var death = 0; death < 1000; death++)
            foreach (var deed in new[] { Deed.Dies, Deed.Rescues, Deed.Returns, Deed.IsSaved }) packet.story.add(death, deed, 0);
        // Checkpoints count from 1, because the last assertion recognises them by a number above
        // 0.
        for (ulong checkpoint = 1; checkpoint <= 20; checkpoint++) packet.story.add(1000, Deed.Passes, 0, checkpoint);
        for (byte player = 1; player <= 4; player++) packet.awardedRibbons[player] = [.. ModelRibbonEnum.ALL.toArray().Select(ribbon => ribbon.ribbonId)];
        var heard = new MetaMultiplayerPacketRibbonsAwarded();
        guest.onHeard = (_, reader) => heard.fromByteArray(reader);
        host.send(packet.toByteArray(), true);
        until(() => heard.awardedRibbons.Count > 0);
        Assert.Equal(packet.story.all, heard.story.all);
        // Of 1000 deaths only more than 75 have to be in the story, but none of the 20 checkpoints
        // may be missing.
        Assert.Equal((true, 20), (heard.story.all.Count(told => told.What.Deed == Deed.Dies) > 75, heard.story.all.Count(told => told.What.About > 0)));
    }

    [Fact]
    public async Task Steady_play_leaves_nothing_to_collect()
    {
        const int ROUNDS = 8, PACKETS = 250;
        host.open(new CircleRoom(), "", new CircleMember { name = "Ann" });
        await join("");
        var heard = 0;
        // One group is filled again and again, so that the test itself makes no new object for
        // each packet it hears.
        var group = new MetaMultiplayerPacketUpdateGroup();
        guest.onHeard = (_, reader) =>
        {
            heard++;
            return group.fromByteArray(reader);
        };
        var packet = new MetaMultiplayerPacketUpdateGroup();
        packet.addUpdatePacket(new MetaMultiplayerPacketUpdate());
        var bytes = packet.toByteArray();
        // now and then the clock is asked, and on a busy machine more often; a packet that leaves something does so in every round
        var left = new long[ROUNDS];
        for (var round = 0; round < ROUNDS; round++)
        {
            // The counter belongs to the current thread. It covers sender and receiver because
            // both are updated here, and nothing is awaited inside the loop that could move it to
            // another thread.
            var before = GC.GetAllocatedBytesForCurrentThread();
            for (var i = 0; i < PACKETS; i++)
            {
                host.send(bytes, false);
                host.update();
                guest.update();
                Thread.Sleep(i % 4 == 0 ? 1 : 0);
            }
            left[round] = GC.GetAllocatedBytesForCurrentThread() - before;
        }
        // The packets go out unreliably, so some may be lost. Without more than 1000 of the 2000
        // heard, a low count of bytes would prove nothing.
        Assert.True(heard > ROUNDS * PACKETS / 2, $"{heard} heard");
        // Fewer than 250 bytes for 250 packets is less than one byte each. The best round decides,
        // as a packet that allocates would show in that one too.
        Assert.True(left.Min() < PACKETS, $"{string.Join(", ", left)} bytes");
    }
}
