/*
 * Four circles on simulated lines act out who gets into a room, who leads it next and who is
 * turned away. Lines and circles post letters into one list, and run hands them out in steps of 50
 * ms of simulated time, so a minute passes without any sleep. Tests shape the network before or
 * between runs: moveAway puts a machine into another town, IsClosed shuts its router, and crashed
 * silences its game. Machines are numbered from 1 and stand at index machine - 1 in both arrays;
 * machine 1 opens the room in the constructor.
 */
using Qvx.Studio;

namespace Qvx.Tests.Online;

/// <summary>Who comes into a room: friends next door, friends and strangers in another town, and some who pretend.</summary>
public sealed class DoorTests
{
    const double STEP_MS = 50;
    /// <summary>
    /// Steps in a simulated minute: 60,000 / 50 = 1200. The tests divide it, so MINUTE / 60 is 20
    /// steps or one second, and MINUTE / 6 is ten seconds.
    /// </summary>
    const int MINUTE = (int)(60_000 / STEP_MS);
    /// <summary>Of the letters of a line: their first byte. A question and its answer look alike.</summary>
    const int QUESTION = 0, TICKET = 1;
    /// <summary>Where a ticket holds what the host has given to whoever knocks.</summary>
    const int COOKIE = 16, TICKET_KEY = 30;

    /// <summary>
    /// Letters sent but not yet delivered. To is a machine number, or 0 for a call to everybody
    /// near.
    /// </summary>
    readonly List<(int From, int To, byte[] Bytes)> posted = [];
    readonly TestLine[] lines;
    readonly RoomCircle[] circles;
    /// <summary>Their games have ended without a word.</summary>
    readonly HashSet<int> crashed = [];
    /// <summary>
    /// Simulated time in milliseconds. It moves only in run, so anything that waits for a timeout
    /// needs steps.
    /// </summary>
    double now;

    public DoorTests()
    {
        lines = [.. Enumerable.Range(1, 4).Select(machine =>
            new TestLine(machine, 0, 0, (to, bytes, _) => posted.Add((machine, to, bytes))) { HasRouter = true })];
        circles = [.. lines.Select(line => new RoomCircle(line))];
        Assert.True(circles[0].open(new CircleRoom { name = "ROOM" }, "", new CircleMember { name = "1" }));
    }

    /// <summary>
    /// Far is kept on the hearing side, so both directions are written: the others no longer hear
    /// the calls of this machine, nor it theirs. Letters to a known machine still arrive. Two
    /// machines that have both moved away are strangers to each other as well.
    /// </summary>
    void moveAway(int machine)
    {
        foreach (var line in lines) line.Far.Add(machine);
        lines[machine - 1].Far.UnionWith([1, 2, 3, 4]);
    }

    /// <summary>
    /// Moves the whole network on by up to the given steps, and stops early once the condition
    /// holds. The condition is asked before a step, so one that is true already costs no time, and
    /// it sees the letters that are still on their way.
    /// </summary>
    void run(int steps, Func<bool>? until = null)
    {
        for (var i = 0; i < steps && until?.Invoke() != true; i++)
        {
            now += STEP_MS;
            foreach (var line in lines) line.Tick(now);
            // Taken out before delivery, because receiving can post new letters into the same
            // list. Those wait for the next step, which gives an answer 50 ms on its way.
            var letters = posted.ToArray();
            posted.Clear();
            foreach (var (from, to, bytes) in letters)
                for (var machine = 1; machine <= lines.Length; machine++)
                    // nobody hears a call from another town
                    if (machine != from && (to == machine || to == 0 && !lines[machine - 1].Far.Contains(from)) && !crashed.Contains(machine))
                        lines[machine - 1].Receive(bytes);
            // A crashed game gets no letters and no updates, though its line is still ticked.
            // Taken out of the set, it goes on from the state in which it stood.
            for (var machine = 1; machine <= lines.Length; machine++)
                if (!crashed.Contains(machine))
                    circles[machine - 1].update();
        }
    }

    int join(int machine, Invitation invitation)
    {
        var entry = circles[machine - 1].join(null, invitation, "", new CircleMember { name = $"{machine}" });
        // The entry moves only while the circles are run, so it has up to 1200 steps to come to a
        // result before that is read.
        run(MINUTE, () => entry.IsCompleted);
        return entry.Result;
    }

    /// <summary>
    /// Read anew at each use, from whatever circle 1 knows at that moment. A test that needs the
    /// code of earlier has to keep a copy.
    /// </summary>
    Invitation code => RoomCode.Read(circles[0].code);
    /// <summary>
    /// The remainder keeps the secret in range: with by = 1 the highest one, SECRETS - 1, becomes
    /// 0.
    /// </summary>
    Invitation wrongCode(int by) => code with { Secret = (code.Secret + by) % RoomCode.SECRETS };

    [Fact]
    public void From_another_town_nobody_comes_in_without_the_secret_of_the_room()
    {
        moveAway(2);
        Assert.Equal(ModelSteamErrorEnum.ERROR_CODE_ERROR_JOINING_LOBBY_DOESNT_EXIST, join(2, wrongCode(1)));
        // The same wrong code that fails from afar does no harm here, since this machine hears the
        // host without it.
        Assert.Equal(0, join(3, wrongCode(1)));
        Assert.Equal(0, join(2, code));
        // it stays when the host changes
        circles[0].leave();
        // Machine 3 came in before machine 2 and so leads next.
        run(MINUTE, () => circles[2].isHost);
        Assert.Equal(0, join(1, RoomCode.Read(circles[2].code)));
        Assert.Equal(code.Secret, RoomCode.Read(circles[1].code).Secret);
    }

    [Fact]
    public void Whoever_tries_one_secret_after_the_other_is_not_heard_for_a_while()
    {
        moveAway(2);
        moveAway(3);
        moveAway(4);
        // the same again and again is one
        for (var i = 0; i < 4; i++) join(2, wrongCode(1));
        Assert.Equal(0, join(2, code));
        // Five different secrets, 2 to 6 off the right one, are enough to be ignored, even with
        // the right one afterwards. Machine 3 still gets in, so the block falls on the one who
        // guesses and not on the room.
        for (var i = 2; i <= 6; i++) join(4, wrongCode(i));
        Assert.NotEqual(0, join(4, code));
        Assert.Equal(0, join(3, code));
        run(MINUTE);
        Assert.Equal(0, join(4, code));
    }

    [Theory]
    [InlineData(false)]
    [InlineData(true)]
    public void An_old_code_leads_to_the_host_of_today(bool isFar)
    {
        if (isFar) moveAway(4);
        join(2, code);
        join(3, code);
        // Names machine 1, which is about to lose the lead.
        var old = code;
        crashed.Add(1);
        run(MINUTE, () => circles[1].isHost && circles[1].members.Count == 2);
        crashed.Remove(1);
        // Back from its crash, the former host must give up its own room and come in as a guest of
        // machine 2.
        run(MINUTE, () => !circles[0].isHost && circles[1].members.Count == 3);
        run(MINUTE / 60);
        // The code leads to machine 1, a mere guest by now, and the entry has to end at machine 2
        // all the same.
        Assert.Equal(0, join(4, old));
        Assert.Equal(4, circles[1].members.Count);
    }

    [Fact]
    public void Whoever_was_in_the_room_finds_its_host_in_another_town_with_an_old_code()
    {
        moveAway(2);
        Assert.Equal(0, join(2, code));
        Assert.Equal(0, join(3, code));
        var old = code;
        // One second in which the three can hear about each other, before machine 3 leaves with
        // what it has learned.
        run(MINUTE / 60);
        circles[2].leave();
        crashed.Add(1);
        run(MINUTE, () => circles[1].isHost);
        // The host named in the code is silent and no call reaches machine 2, so only what machine
        // 3 knows from its first visit can lead there.
        Assert.Equal(0, join(3, old));
        Assert.Equal(circles[1].ownId, circles[2].host!.id);
    }

    [Fact]
    public void Friends_in_another_town_know_the_way_to_whoever_is_at_home_with_the_host()
    {
        Assert.Equal(0, join(2, code));
        moveAway(3);
        Assert.Equal(0, join(3, code));
        run(MINUTE / 60);
        Assert.Equal(lines[1].Outside, circles[2].find(circles[1].ownId)!.outside);
        // Without this, two empty addresses would pass as equal above.
        Assert.False(lines[1].Outside.IsNone);
    }

    [Theory]
    [InlineData(2, 3)]
    [InlineData(3, 2)]
    public void Two_stay_together_although_the_router_of_one_opens_no_port(int first, int second)
    {
        moveAway(2);
        lines[1].IsClosed = true;
        Assert.Equal(0, join(first, code));
        Assert.Equal(0, join(second, code));
        run(MINUTE / 60);
        circles[0].leave();
        // Both must count two members and name the same host. Either of them may lead, but two
        // rooms of one would fail.
        bool areTogether() => circles[1].members.Count == 2 && circles[2].members.Count == 2 && circles[1].host!.id == circles[2].host!.id;
        run(MINUTE / 6);
        Assert.True(areTogether());
        run(MINUTE);
        // Asked again a minute later, so that a pair that parts after a timeout is caught.
        Assert.True(areTogether());
    }

    /// <summary>Who waits in the lobby, who still loads the song that the host plays, and whose routers open no port.</summary>
    [Theory]
    [InlineData("", "", "", 2)]
    [InlineData("", "2", "", 3)]
    [InlineData("", "", "2", 3)]
    [InlineData("", "3", "2", 4)]
    [InlineData("", "34", "2", 2)]
    [InlineData("", "234", "", 2)]
    [InlineData("2", "", "34", 3)]
    [InlineData("2", "34", "3", 4)]
    // the results are shown: nobody has a level any more
    [InlineData("2", "1234", "34", 3)]
    [InlineData("1234", "1234", "2", 3)]
    public void Next_is_who_plays_then_whose_router_is_open_then_who_came_first(string waiting, string loading, string closed, int next)
    {
        // The strings list machines by digit. With 3 loading and 2 closed, machine 4 leads: it
        // plays like 2, but its router is open. With 3 and 4 loading, 2 leads although closed,
        // because playing counts before the router. The friends join in the order 2, 3, 4, which
        // settles what is left.
        for (var machine = 1; machine <= 4; machine++)
        {
            bool isOneOf(string some) => some.Contains((char)('0' + machine));
            lines[machine - 1].IsClosed = isOneOf(closed);
            if (machine > 1) Assert.Equal(0, join(machine, code));
            // Whoever loads is in the run without a level, and whoever waits is not in the run at
            // all, which makes three ranks out of two flags.
            circles[machine - 1].tell(me => (me.isReady, me.isInRun, me.isLevelLoaded) = (true, !isOneOf(waiting), !isOneOf(waiting + loading)));
        }
        run(MINUTE / 60);
        circles[0].leave();
        run(MINUTE / 6);
        Assert.All(circles[1..], friend => Assert.Equal((3, circles[next - 1].ownId), (friend.members.Count, friend.host!.id)));
    }

    /// <summary>Phone networks have such routers: they let in nobody but those who have been called, and call from another port each time.</summary>
    [Fact]
    public void Friends_behind_strict_routers_stay_in_where_another_router_is_open()
    {
        for (var machine = 1; machine <= 4; machine++) moveAway(machine);
        lines[1].IsClosed = lines[3].IsClosed = true;
        for (var machine = 2; machine <= 4; machine++) Assert.Equal(0, join(machine, code));
        run(MINUTE / 60);
        circles[0].leave();
        run(MINUTE / 6);
        Assert.All(circles[1..], friend => Assert.Equal((3, circles[2].ownId), (friend.members.Count, friend.host!.id)));
        // The code of machine 4 must work although its own router is closed and the host is
        // somebody else.
        Assert.Equal(0, join(1, RoomCode.Read(circles[3].code)));
    }

    /// <summary>Its router answers when an open host has left already, and one without a port leads.</summary>
    [Fact]
    public void Whose_router_has_opened_a_port_late_is_next_all_the_same()
    {
        moveAway(4);
        lines[1].IsClosed = lines[2].IsClosed = true;
        Assert.Equal(0, join(2, code));
        Assert.Equal(0, join(3, code));
        lines[3].Move();
        Assert.Equal(0, join(4, code));
        // All are equally ready, so that only routers and the order of arrival can decide.
        foreach (var circle in circles) circle.tell(me => me.isReady = true);
        circles[0].leave();
        run(MINUTE / 6);
        // nobody makes way for whoever came later
        Assert.Equal((true, 3), (circles[1].isHost, circles[1].members.Count));
        circles[1].leave();
        run(MINUTE / 6);
        // Machine 3 came before machine 4, but its router is closed, so the lead goes past it.
        Assert.All(circles[2..], friend => Assert.Equal((2, circles[3].ownId), (friend.members.Count, friend.host!.id)));
    }

    [Theory]
    [InlineData(2, 3)]
    [InlineData(3, 2)]
    public void Two_stay_together_although_one_notices_later_that_the_host_has_crashed(int closed, int next)
    {
        moveAway(closed);
        lines[closed - 1].IsClosed = true;
        Assert.Equal(0, join(2, code));
        Assert.Equal(0, join(3, code));
        run(MINUTE / 60);
        crashed.Add(1);
        // Tells machine 2 and then machine 3 directly that the host is gone, 5 steps or 250 ms
        // apart, instead of leaving it to their lines to notice.
        foreach (var friend in circles[1..3])
        {
            ((ILineListener)friend).Went(ILine.HOST, 0);
            run(MINUTE / 240);
        }
        run(MINUTE / 20);
        Assert.All(circles[1..3], friend => Assert.Equal((2, circles[next - 1].ownId), (friend.members.Count, friend.host!.id)));
    }

    /// <summary>The former host has seen him, but his router lets in nobody else by that way.</summary>
    [Fact]
    public void Whoever_is_at_home_with_the_next_host_opens_a_port_of_his_own()
    {
        // The host is alone in one town, while machines 2 and 3 are near each other in another.
        lines[0].Far.UnionWith([2, 3]);
        lines[1].Far.Add(1);
        lines[2].Far.Add(1);
        Assert.Equal(0, join(2, code));
        Assert.Equal(0, join(3, code));
        run(MINUTE / 60);
        circles[0].leave();
        run(MINUTE / 6);
        Assert.True(circles[1].isHost && circles[1].members.Count == 2);
        // Index 0 is the host itself, so this is machine 3. The address kept for it must be its
        // own one outside, although the two met at home.
        Assert.Equal(lines[2].Outside, circles[1].members[1].outside);
        Assert.False(lines[2].Outside.IsNone);
    }

    [Fact]
    public void The_next_host_whose_game_stands_still_for_a_moment_is_not_left_alone()
    {
        Assert.Equal(0, join(2, code));
        Assert.Equal(0, join(3, code));
        run(MINUTE / 60);
        crashed.Add(2);
        circles[0].leave();
        // 80 steps, four seconds, in which machine 3 finds nobody at the place of the next host.
        run(MINUTE / 15);
        crashed.Clear();
        // Who leads in the end is left open; the two only have to agree.
        run(MINUTE / 6, () => circles[1].members.Count == 2 && circles[1].host!.id == circles[2].host!.id);
        Assert.Equal((2, circles[2].host!.id), (circles[1].members.Count, circles[1].host!.id));
    }

    [Theory]
    [InlineData(0)]
    [InlineData(2)]
    [InlineData(3)]
    public void Friends_in_other_towns_find_a_host_who_has_moved(int closed)
    {
        for (var machine = 1; machine <= 3; machine++) moveAway(machine);
        // 0 leaves all routers open.
        if (closed > 0) lines[closed - 1].IsClosed = true;
        Assert.Equal(0, join(2, code));
        Assert.Equal(0, join(3, code));
        run(MINUTE / 60);
        lines[0].Move();
        // at first all three play on alone
        run(MINUTE / 6);
        // Asked only after ten seconds, because right after the move nobody has noticed yet and
        // the three would still count as complete.
        run(MINUTE / 3, () => circles.Take(3).All(circle => circle.members.Count == 3));
        Assert.All(circles.Take(3), circle => Assert.True(circle.members.Count == 3 && circle.host!.id == circles[0].host!.id));
    }

    [Theory]
    [InlineData(0)]
    [InlineData(1)]
    public void A_guest_shows_nobody_near_him_the_way_to_a_room_in_another_town(int by)
    {
        moveAway(1);
        Assert.Equal(0, join(2, code));
        // The address is that of the guest, with either 0 or a secret that is one off.
        var guess = new Invitation(TestLine.AddressOf(2), by == 0 ? 0 : wrongCode(by).Secret);
        Assert.Equal(ModelSteamErrorEnum.ERROR_CODE_ERROR_JOINING_LOBBY_DOESNT_EXIST, join(4, guess));
        // With the right secret the same guest does show the way, so the refusal before was about
        // the secret and not about the address.
        Assert.Equal(0, join(3, code with { Address = guess.Address }));
    }

    /// <summary>Whoever has met a friend on another evening can name him, but has never heard of this room.</summary>
    [Fact]
    public void A_stranger_who_passes_for_a_friend_is_not_told_of_the_room()
    {
        const int KEY_AT = 50, FRIEND_ANSWER = 0x2B585651;
        moveAway(4);
        // Only asks, as the ticket has to be caught on its way; a full join would be over before
        // it could be read.
        ask(2);
        var ticket = wait(from: 2, TICKET)[TestLine.HEADER..];
        run(MINUTE / 60);
        Assert.Equal(2, circles[0].members.Count);
        // The 4 bytes of the kind and the filler after them bring the key to byte 50, with room
        // for a signature behind it. Only the key is filled in, since that is what a stranger can
        // have seen.
        byte[] forged = [.. BitConverter.GetBytes(FRIEND_ANSWER), .. new byte[KEY_AT - sizeof(uint) + Passport.KEY + Passport.SIGNATURE]];
        ticket.AsSpan(TICKET_KEY, Passport.KEY).CopyTo(forged.AsSpan(KEY_AT));
        ((ILineListener)circles[0]).Asked(TestLine.AddressOf(4), forged);
        // Checked without another step, so an answer would still be lying in the list.
        Assert.DoesNotContain(posted, letter => letter.To == 4);
    }

    /// <summary>The next one on its way: a question or its answer, or a ticket.</summary>
    byte[] wait(int from, int kind)
    {
        byte[]? bytes = null;
        // Find gives an empty tuple when nothing fits, so its Bytes are null and the run goes on.
        // The run stops before the step that would deliver the letter.
        run(MINUTE, () => (bytes = posted.Find(letter => letter.From == from && letter.Bytes[0] == kind).Bytes) != null);
        return bytes!;
    }

    /// <summary>
    /// Starts an entry without running a step, which leaves the test in charge of when the letters
    /// travel.
    /// </summary>
    void ask(int machine) => _ = circles[machine - 1].join(null, code, "", new CircleMember { name = $"{machine}" });

    [Fact]
    public void What_a_friend_has_said_at_the_door_is_worth_nothing_from_anybody_else()
    {
        ask(2);
        var ticket = wait(from: 2, TICKET)[TestLine.HEADER..];
        ask(3);
        var other = wait(from: 3, TICKET)[TestLine.HEADER..];
        run(MINUTE, () => circles[0].members.Count == 3);
        ILineListener host = circles[0];
        // The ticket is genuine and has just let machine 2 in, but it comes from the address of
        // machine 3.
        Assert.True(host.Knocked(TestLine.AddressOf(3), ticket) < 0);
        // with what the host has given to him
        other.AsSpan(COOKIE, sizeof(ulong)).CopyTo(ticket.AsSpan(COOKIE));
        // Even with the 8 bytes that the host gave to machine 3 itself, the rest of the ticket
        // still belongs to another.
        Assert.True(host.Knocked(TestLine.AddressOf(3), ticket) < 0);
    }

    [Fact]
    public void Nobody_comes_in_with_what_a_friend_has_said_at_another_door()
    {
        // Eve gets the answer of the host, and gives it to Bob as her own
        ask(4);
        var answer = wait(from: 1, QUESTION);
        circles[3].leave();
        // Lets the letters of the first entry run out, so that the ticket caught next is the one
        // of Bob.
        run(MINUTE / 60);
        ask(2);
        run(1);
        ((ILineListener)circles[1]).Asked(TestLine.AddressOf(4), answer[TestLine.HEADER..]);
        var ticket = wait(from: 2, TICKET)[TestLine.HEADER..];
        // Bob made this ticket while Eve posed as the host, and it must not let her in at the real
        // one.
        Assert.True(((ILineListener)circles[0]).Knocked(TestLine.AddressOf(4), ticket) < 0);
    }

    [Fact]
    public void Nobody_keeps_a_friend_out_by_speaking_of_his_address()
    {
        // The port is split into its two bytes, the low one first, as the message holds them.
        const byte FRIEND_HEARD = 106, IP = 10, PORT = LineAddress.FIRST_PORT & 255, PORT_HIGH = LineAddress.FIRST_PORT >> 8;
        Assert.Equal(0, join(3, code));
        byte[] address = [2, 0, 0, IP, PORT, PORT_HIGH];
        var entry = circles[1].join(null, code, "", new CircleMember { name = "2" });
        run(MINUTE / 60, () =>
        {
            // Sent from inside the condition, which is asked before a step: ten false reports
            // reach the line in each step while machine 2 is still coming in.
            for (var i = 0; i < 10; i++) lines[2].Send(ILine.HOST, [FRIEND_HEARD, 0, .. address, .. address], isReliable: true);
            return entry.IsCompleted;
        });
        Assert.True(entry.IsCompleted && circles[0].members.Count == 3);
    }

    [Fact]
    public void Whoever_was_thrown_out_stays_outside_for_a_minute()
    {
        Assert.Equal(0, join(2, code));
        // Thirty messages at once are more than the host puts up with, and it drops machine 2.
        for (var i = 0; i < 30; i++) lines[1].Send(ILine.EVERYBODY, [103, 0], isReliable: true);
        run(MINUTE, () => circles[0].members.Count == 1);
        run(MINUTE / 2);
        Assert.Equal(ModelSteamErrorEnum.ERROR_CODE_ERROR_JOINING_LOBBY_TOO_MANY_ATTEMPTS, join(2, code));
        Assert.Equal(0, join(3, code));
        // The two halves and the steps of the entries between them add up to at least a full
        // minute since machine 2 was thrown out.
        run(MINUTE / 2);
        Assert.Equal(0, join(2, code));
    }

    [Fact]
    public void Of_two_with_one_save_the_first_one_stays_and_whoever_has_crashed_gets_his_place_back()
    {
        Assert.Equal(0, join(2, code));
        Assert.Equal(0, join(3, code));
        var seat = circles[1].me!.seat;
        circles[3] = new RoomCircle(lines[3], circles[1].describe());
        var left = 0;
        circles[0].onLeft = _ => left++;
        Assert.Equal(ModelSteamErrorEnum.ERROR_CODE_ERROR_ALREADY_IN_LOBBY, join(4, code));
        run(MINUTE / 6);
        // Ten seconds later nobody has been counted as leaving, so the refused double did not push
        // out the first one.
        Assert.Equal((0, 3, true), (left, circles[0].members.Count, circles[1].isIn));
        crashed.Add(2);
        // The entry runs first and the seat is read after it, so this is the place given just now:
        // the one that machine 2 had.
        Assert.Equal((0, seat), (join(4, code), circles[3].me?.seat ?? -1));
    }
}
