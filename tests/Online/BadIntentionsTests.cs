/*
 * Sends forged, random and endless messages to a running room over loopback sockets and checks
 * that host and guest keep their members and still hear each other. The host's room is open from
 * the constructor on; Bob and Eve enter with join(), while the stranger has only a bare socket.
 * Eve's circle sits on wire, so a test can send raw bytes as her over the same line. The circles
 * move on only when updated, which until() does for all of them on this one thread, so what was
 * sent shows its effect in a later until(). GameStatics is shared and is reset before and after.
 */
namespace Qvx.Tests.Online;

/// <summary>A stranger, and a guest who was let in, say whatever they like to a running room, over real sockets.</summary>
public sealed class BadIntentionsTests : IDisposable
{
    /// <summary>
    /// PATIENCE counts the passes of until(), each with a sleep of 2 ms, so it gives up after four
    /// seconds at the earliest. FLOOD is a number of messages.
    /// </summary>
    const int PATIENCE = 2000, FLOOD = 3000;

    /// <summary>Hears everything, answers nothing.</summary>
    sealed class Spy : ILineListener
    {
        public readonly List<(LineAddress From, byte[] Bytes)> Heard = [];

        /// <summary>
        /// A span cannot be kept in a list, so its bytes are copied.
        /// </summary>
        public void Asked(LineAddress from, ReadOnlySpan<byte> question) => Heard.Add((from, question.ToArray()));
        int ILineListener.Knocked(LineAddress from, ReadOnlySpan<byte> ticket) => -1;
        void ILineListener.Came(int seat) { }
        void ILineListener.Went(int seat, int reason) { }
        void ILineListener.Heard(int seat, ReadOnlySpan<byte> message) { }
    }

    readonly SocketLine stranger = new(isLoopback: true), wire = new(isLoopback: true);
    readonly RoomCircle host = new(new SocketLine(isLoopback: true)), friend = new(new SocketLine(isLoopback: true)), wicked;
    readonly Spy spy = new();
    readonly Random random = new(1);

    public BadIntentionsTests()
    {
        GameStatics.reset();
        // Built here because a field initializer cannot use another field of the same object, and
        // wire is needed by name to send past the circle.
        wicked = new(wire);
        // ten letters that take the most room on the line
        host.open(new CircleRoom { name = new string('\u6f22', 10) }, "", new CircleMember { name = "Ann" });
        stranger.Open(isForHost: false);
    }

    public void Dispose()
    {
        foreach (var circle in new[] { wicked, friend, host }) circle.destroy();
        stranger.Dispose();
        GameStatics.reset();
    }

    /// <summary>
    /// The condition is asked before each pass and once more at the end, so it must bear being
    /// asked twice.
    /// </summary>
    void until(Func<bool> isReached)
    {
        for (var i = 0; i < PATIENCE && !isReached(); i++)
        {
            host.update();
            friend.update();
            wicked.update();
            stranger.Poll(spy);
            Thread.Sleep(2);
        }
        Assert.True(isReached());
    }

    void join(RoomCircle guest, string name)
    {
        // Result is read only after IsCompleted: waiting on it earlier would block the very thread
        // that moves host and guest on.
        var entry = guest.join(null, RoomCode.Read(host.code), "", new CircleMember { name = name });
        until(() => entry.IsCompleted && host.members.Exists(member => member.name == name));
        Assert.Equal(0, entry.Result);
    }

    /// <summary>As the host writes it, but for what is changed.</summary>
    byte[] listOfMembers(int hostSeat, params CircleMember[] members)
    {
        // The fields follow in the order in which they are read, so keep it. Room and secret are
        // the host's real ones; only the seat of the host and the members are the caller's choice,
        // so the sender is what gives a lie away.
        var writer = new PacketWriter();
        writer.writeUInt16(102);
        host.room.write(writer);
        writer.writeUInt16(host.room.secret);
        writer.writeByte(hostSeat);
        writer.writeByte(members.Length);
        foreach (var member in members) member.write(writer);
        // nobody is missing, and nobody was thrown out
        writer.writeByte(0);
        writer.writeByte(0);
        return writer.written.ToArray();
    }

    [Fact]
    public void A_guest_is_not_believed_to_be_the_host()
    {
        join(friend, "Bob");
        join(wicked, "Eve");
        until(() => friend.members.Count == 3);
        var (bob, eve) = (friend.me!, wicked.me!);
        // Eve as host, a seat 3 that goes with Bob alone in the list, Bob as his own host, and Eve
        // listed twice.
        byte[][] lies = [listOfMembers(eve.seat, eve, bob), listOfMembers(3, bob), listOfMembers(bob.seat, bob), listOfMembers(eve.seat, eve, eve, bob)];
        foreach (var lie in lies) wire.Send(ILine.EVERYBODY, lie, isReliable: true);
        var heard = 0;
        friend.onHeard = (_, _) => ++heard > 0;
        // Sent last on the same line: once it is heard, the lies before it have been dealt with,
        // and the assertion does not come too early.
        wire.Send(ILine.EVERYBODY, [0, 0], isReliable: true);
        until(() => heard > 0);
        Assert.Equal((host.ownId, 3), (friend.host!.id, friend.members.Count));
    }

    [Fact]
    public void A_host_that_asks_for_a_key_too_late_is_only_forgotten()
    {
        join(friend, "Bob");
        Assert.NotNull(friend.describe());
        host.room.isLocked = true;
        // The line above changes only the host's own object. Telling a new bp makes the host
        // speak, and the friend learns of the lock with it.
        host.tell(me => me.bp++);
        until(() => friend.room.isLocked);
        Assert.Null(friend.describe());
    }

    [Fact]
    public void Who_talks_all_the_time_silences_nobody_else()
    {
        join(friend, "Bob");
        join(wicked, "Eve");
        var heard = 0;
        // True for every speaker, but only Bob's messages are counted, as the right side is
        // reached for him alone.
        host.onHeard = (speaker, _) => speaker.name != "Bob" || ++heard > 0;
        for (var i = 0; i < FLOOD; i++) wire.Send(ILine.HOST, [0, 0], isReliable: true);
        // Only Eve is updated here, so the flood waits unread at the host when Bob speaks after
        // it.
        for (var i = 0; i < 100; i++)
        {
            wicked.update();
            Thread.Sleep(2);
        }
        friend.send([0, 0], isReliable: true);
        Thread.Sleep(50);
        // Host and Bob remain: Eve has lost her seat, and Bob's one message has still come
        // through.
        until(() => host.members.Count == 2);
        Assert.Equal(1, heard);
    }

    [Fact]
    public void Noise_of_a_guest_ends_with_him()
    {
        join(friend, "Bob");
        join(wicked, "Eve");
        for (var i = 0; i < FLOOD; i++)
        {
            // At least two bytes, since both are written below. The first becomes 99 to 106, as
            // Next leaves out 107, which includes the 102 of a list of members.
            var noise = new byte[random.Next(2, 200)];
            random.NextBytes(noise);
            (noise[0], noise[1]) = ((byte)random.Next(99, 107), 0);
            wire.Send(random.Next(2) == 0 ? ILine.EVERYBODY : ILine.HOST, noise, isReliable: true);
        }
        until(() => host.members.Count == 2 && friend.members.Count == 2);
        Assert.Equal(host.ownId, friend.host!.id);
        // and he is not back at once
        var again = wicked.join(null, RoomCode.Read(host.code), "", new CircleMember { name = "Eve" });
        until(() => again.IsCompleted);
        Assert.Equal(ModelSteamErrorEnum.ERROR_CODE_ERROR_JOINING_LOBBY_TOO_MANY_ATTEMPTS, again.Result);
    }

    [Fact]
    public void A_stranger_fills_no_list_and_keeps_nobody_out()
    {
        // he has heard how others ask, and what a room answers
        friend.search();
        until(() => spy.Heard.Count > 0);
        var address = RoomCode.Read(host.code).Address;
        var (seeker, question) = spy.Heard[0];
        spy.Heard.Clear();
        stranger.Ask(address, question);
        until(() => spy.Heard.Count > 0);
        var answer = spy.Heard[0].Bytes;
        // A room never answers here with more bytes than it was asked with, so a question sent in
        // another's name cannot bring him more than it cost.
        Assert.InRange(answer.Length, 1, question.Length);

        // Finds the room's id in the answer by its bytes. Overwriting these eight makes each copy
        // look like another room, without knowing the rest of the layout.
        var id = answer.AsSpan().IndexOf(BitConverter.GetBytes(host.room.id));
        for (var i = 0; i < FLOOD; i++)
        {
            random.NextBytes(answer.AsSpan(id, sizeof(ulong)));
            stranger.Ask(seeker, answer);
            stranger.Ask(address, question);
            if (i % 10 == 0) stranger.Knock(address, question);
            if (i % 100 == 0) until(() => true);
        }
        join(friend, "Bob");
        // Thousands of different ids were sent, yet the list stays within the number of ports.
        Assert.InRange(friend.found.Count, 1, LineAddress.PORTS);
    }

    [Fact]
    public void What_strangers_say_to_a_game_that_stands_still_does_not_pile_up()
    {
        using var still = new SocketLine(isLoopback: true);
        still.Open(isForHost: true);
        for (var i = 0; i < FLOOD; i++)
        {
            stranger.Ask(still.Inside, [1, 2, 3]);
            if (i % 50 == 0) Thread.Sleep(1);
        }
        // The first poll since the flood: of 3000 questions at most 300 may have waited. At least
        // one must be there, so that a dead line does not pass.
        still.Poll(spy);
        Assert.InRange(spy.Heard.Count, 1, FLOOD / 10);
    }
}
