using Qvx.Studio;

namespace Qvx.Tests.Online;

/// <summary>Four circles on lines that break between any two of them.</summary>
public sealed class BrokenRoomTests : IDisposable
{
    const double STEP_MS = 50;
    const int STORMS = 1000;
    const int SECOND = (int)(1000 / STEP_MS), MINUTE = 60 * SECOND;

    sealed record Letter(int From, int To, byte[] Bytes, double At);

    /// <summary>What must arrive does so in its order, and waits for that while a line is broken. Nobody waits for ever.</summary>
    const double GIVEN_UP_AFTER_MS = 5000;
    readonly Queue<Letter>[] ways = [.. Enumerable.Range(0, 25).Select(_ => new Queue<Letter>())];
    readonly List<Letter> loose = [];
    readonly TestLine[] lines;
    readonly RoomCircle[] circles;
    /// <summary>Steps that a game stands still.</summary>
    readonly int[] frozen = new int[4];
    readonly Random random = new(1);
    double now;
    int delay = 100, loss;
    /// <summary>"12 34": the first two hear each other, and so do the last two.</summary>
    string[] parts = ["1234"];

    /// <summary>0 in a lobby. Guests hear it from their host.</summary>
    readonly int[] runs = new int[4];
    readonly int twins;
    /// <summary>The last machine is in another town, behind a router that opens no port.</summary>
    readonly bool isLastClosed;
    /// <summary>All are in towns of their own. A letter for each of their routers: open, mild, strict; or "" when all are near by.</summary>
    readonly string routers;
    int starts;

    public BrokenRoomTests() : this(0) { }

    /// <summary>So many have the same address, each in a network of its own.</summary>
    BrokenRoomTests(int twins, bool isLastClosed = false, string routers = "")
    {
        (this.twins, this.isLastClosed, this.routers) = (twins, isLastClosed, routers);
        lines = [.. Enumerable.Range(1, 4).Select(layLine)];
        circles = [.. Enumerable.Range(0, 4).Select(k => enter(k, null))];
    }

    RoomCircle enter(int k, LastRoom? last) => new(lines[k], last) { getRun = () => runs[k] };

    TestLine layLine(int machine)
    {
        if (routers != "") return new TestLine(machine, starts++, now, (to, bytes, isSure) => post(machine, to, bytes, isSure)) { Town = routers[machine - 1] };
        var isClosed = isLastClosed && machine == 4;
        var line = new TestLine(machine, starts++, now, (to, bytes, isSure) => post(machine, to, bytes, isSure), isTwin: machine <= twins)
        {
            HasRouter = twins > 0 || isLastClosed, IsClosed = isClosed,
        };
        line.Far.UnionWith(Enumerable.Range(1, isClosed ? 3 : twins));
        if (isLastClosed && !isClosed) line.Far.Add(4);
        return line;
    }

    public void Dispose() => AssetManager.isSteady = false;

    void post(int from, int to, byte[] bytes, bool mustArrive)
    {
        for (var i = 1; i <= lines.Length; i++)
            if (i != from && (to == i || to == 0 && !lines[i - 1].Far.Contains(from)))
                send(from, i, bytes, mustArrive);
    }

    void send(int from, int to, byte[] bytes, bool mustArrive)
    {
        var at = now + delay;
        while (random.Next(100) < loss)
        {
            if (!mustArrive) return;
            at += 2 * delay;
        }
        var letter = new Letter(from, to, bytes, at);
        if (mustArrive) ways[from * 5 + to].Enqueue(letter);
        else loose.Add(letter);
    }

    bool isOpen(Letter letter) => parts.Any(part => part.Contains((char)('0' + letter.From)) && part.Contains((char)('0' + letter.To)));

    void deliver()
    {
        foreach (var way in ways)
            while (way.TryPeek(out var letter) && letter.At <= now && (isOpen(letter) || now > letter.At + GIVEN_UP_AFTER_MS))
            {
                way.Dequeue();
                if (isOpen(letter)) hand(letter);
            }
        foreach (var letter in loose.ToArray())
            if (letter.At <= now && isOpen(letter))
                hand(letter);
        loose.RemoveAll(letter => letter.At <= now);
    }

    /// <summary>Passes on all that the first two say at doors, as if it were his own.</summary>
    int between;
    /// <summary>His router says that it has opened a port, and nobody gets in.</summary>
    int shut;

    void hand(Letter letter)
    {
        const int QUESTION = 0, TICKET = 1;
        if (letter.To == shut && letter.Bytes[0] == TICKET) return;
        if (letter.To != between || letter.Bytes[0] != QUESTION) lines[letter.To - 1].Receive(letter.Bytes);
        else if (letter.From <= 2) ((ILineListener)circles[2 - letter.From]).Asked(TestLine.AddressOf(between), letter.Bytes[TestLine.HEADER..]);
    }

    void run(int steps, Func<bool>? until = null)
    {
        for (var i = 0; i < steps && until?.Invoke() != true; i++)
        {
            now += STEP_MS;
            foreach (var line in lines) line.Tick(now);
            deliver();
            for (var k = 0; k < circles.Length; k++)
                if (--frozen[k] < 0)
                    circles[k].update();
            foreach (var host in circles.Where(circle => circle.isHost))
                for (var k = 0; k < circles.Length; k++)
                    if (host.members.Exists(guest => guest.id == circles[k].ownId) && circles[k].host?.id == host.ownId)
                        runs[k] = runs[Array.IndexOf(circles, host)];
        }
    }

    IEnumerable<RoomCircle> present => circles.Where(circle => circle.isIn);

    /// <summary>Whom each sees, and who leads.</summary>
    string describe() => string.Join(", ", circles.Select(circle =>
        string.Concat(circle.members.Select(member => member.name).Order()) + " led by " + circle.host?.name));

    bool isWhole(int friends) =>
        present.Count() == friends && present.All(circle => circle.members.Count == friends && circle.host?.id == present.First().host?.id);

    bool isWhole() => isWhole(circles.Length);

    void meet()
    {
        Assert.True(circles[0].open(new CircleRoom { name = "ROOM" }, "", new CircleMember { name = "1" }));
        for (var i = 1; i < circles.Length; i++) join(circles[i], $"{i + 1}", codeOf(1));
        run(MINUTE, isWhole);
        Assert.True(isWhole(), describe());
    }

    void meetAsTwo()
    {
        circles[0].open(new CircleRoom { name = "ROOM" }, "", new CircleMember { name = "1" });
        join(circles[1], "2", codeOf(1));
    }

    /// <summary>What its player would read out.</summary>
    Invitation codeOf(int machine) => RoomCode.Read(circles[machine - 1].code);

    void join(RoomCircle friend, string name, Invitation at, CircleRoom? known = null)
    {
        var entry = friend.join(known, at, "", new CircleMember { name = name });
        run(MINUTE, () => entry.IsCompleted);
    }

    [Theory]
    [InlineData("1 234")]
    [InlineData("12 34")]
    [InlineData("13 24")]
    [InlineData("14 23")]
    [InlineData("123 4")]
    [InlineData("1 2 34")]
    [InlineData("12 3 4")]
    [InlineData("1 2 3 4")]
    public void Parts_of_a_room_find_together_again(string broken)
    {
        meet();
        parts = broken.Split(' ');
        run(MINUTE);
        foreach (var part in parts)
            Assert.All(part, machine => Assert.Equal(part, string.Concat(circles[machine - '1'].members.Select(member => member.name).Order())));

        parts = ["1234"];
        run(MINUTE / 2, isWhole);
        Assert.True(isWhole(), describe());
        // and stay so
        var host = circles[0].host!.id;
        run(MINUTE);
        Assert.True(isWhole() && circles[0].host!.id == host, describe());
    }

    /// <summary>From the cable to a wireless network, or to another line of the provider, in a lobby or in a run.</summary>
    [Theory]
    [InlineData(1, 0, 0)]
    [InlineData(1, 0, 2)]
    [InlineData(1, 1, 0)]
    [InlineData(1, 1, 2)]
    [InlineData(3, 0, 2)]
    public void Whoever_comes_back_with_another_address_is_found(int who, int twins, int run)
    {
        using var room = new BrokenRoomTests(twins);
        room.meet();
        Array.Fill(room.runs, run);
        room.parts = [$"{who}", "1234".Replace($"{who}", "")];
        room.run(3 * SECOND);
        room.lines[who - 1].Move();
        room.parts = ["1234"];
        room.run(10 * SECOND);
        room.run(20 * SECOND, room.isWhole);
        Assert.True(room.isWhole(), room.describe());
    }

    /// <summary>How far the runs on both sides are, and where all are in the end. Nobody leaves friends in a run, and nobody a run for a lobby.</summary>
    [Theory]
    [InlineData("1 234", 0, 2, "2")]
    [InlineData("1 234", 2, 2, "2")]
    [InlineData("1 234", 5, 1, "2")]
    [InlineData("1 234", 1, 0, "1")]
    [InlineData("1 234", 0, 0, "2")]
    [InlineData("12 34", 1, 4, "1")]
    [InlineData("12 34", 0, 1, "3")]
    [InlineData("123 4", 0, 1, "4")]
    [InlineData("123 4", 1, 4, "1")]
    public void Friends_meet_where_a_run_goes_on(string broken, int left, int right, string host)
    {
        meet();
        parts = broken.Split(' ');
        run(MINUTE / 2);
        for (var k = 0; k < runs.Length; k++) runs[k] = parts[0].Contains((char)('1' + k)) ? left : right;
        parts = ["1234"];
        run(MINUTE / 2, isWhole);
        Assert.Equal($"1234 led by {host}", describe().Split(',')[0]);
        Assert.True(isWhole(), describe());
    }

    [Theory]
    [InlineData(0, 0, "1")]
    [InlineData(2, 1, "1")]
    [InlineData(1, 2, "2")]
    [InlineData(0, 1, "2")]
    public void Of_two_friends_the_one_whose_run_has_come_farther_stays(int first, int second, string host)
    {
        meetAsTwo();
        parts = ["1", "2"];
        run(MINUTE / 2);
        (runs[0], runs[1]) = (first, second);
        parts = ["12"];
        run(MINUTE / 2, () => isWhole(2));
        Assert.Equal($"12 led by {host}, 12 led by {host}", string.Join(", ", describe().Split(", ")[..2]));
    }

    [Theory]
    [InlineData(2, 1)]
    [InlineData(4, 3)]
    public void Who_comes_while_the_room_is_broken_does_not_keep_its_parts_apart(int who, int toWhom)
    {
        meet();
        circles[who - 1].leave();
        run(MINUTE, () => isWhole(3));
        parts = ["12", "34"];
        run(MINUTE);
        join(circles[who - 1], $"{who}", TestLine.AddressOf(toWhom));
        Assert.Equal("12 led by 1, 12 led by 1, 34 led by 3, 34 led by 3", describe());
        parts = ["1234"];
        run(MINUTE / 2, isWhole);
        Assert.True(isWhole(), describe());
    }

    [Fact]
    public void Who_boasts_of_many_friends_is_not_given_the_room()
    {
        meet();
        parts = ["123", "4"];
        run(MINUTE);
        (circles[3].me!.numPlayers, circles[3].me!.arrival) = (200, -1);
        parts = ["1234"];
        run(MINUTE);
        Assert.Equal("123 led by 1, 123 led by 1, 123 led by 1, 4 led by 4", describe());
    }

    [Fact]
    public void Who_breaks_his_line_is_not_given_the_room_for_what_he_claims()
    {
        circles[0].open(new CircleRoom { name = "ROOM" }, "", new CircleMember { name = "1" });
        var entry = circles[1].join(null, TestLine.AddressOf(1), "", new CircleMember { name = "2", numPlayers = 3 });
        run(MINUTE, () => entry.IsCompleted);
        parts = ["1", "2"];
        run(MINUTE);
        circles[1].me!.arrival = -1;
        parts = ["1234"];
        run(MINUTE);
        Assert.Equal("1 led by 1, 2 led by 2", string.Join(", ", present.Select(circle => circle.me!.name + " led by " + circle.host!.name)));
    }

    /// <summary>The door of their host is closed. Whoever came after him gains nothing by saying that his own is open.</summary>
    [Theory]
    [InlineData(1, "234", false)]
    [InlineData(4, "123", true)]
    public void Friends_in_a_run_do_not_leave_it_for_what_one_claims(int who, string friends, bool saysOpen)
    {
        meet();
        parts = [$"{who}", friends];
        run(MINUTE / 2);
        Array.Fill(runs, 1);
        var (liar, companion) = (circles[who - 1], new CircleMember { id = 1, seat = 3 });
        liar.getRun = () =>
        {
            // he has none, but says so
            if (!liar.members.Contains(companion)) liar.members.Add(companion);
            if (saysOpen) (liar.me!.outside, liar.me.arrival) = (TestLine.AddressOf(who), -1);
            return 9;
        };
        parts = ["1234"];
        run(MINUTE);
        Assert.All(friends, friend => Assert.Equal($"{friends} led by {friends[0]}", describe().Split(", ")[friend - '1']));
    }

    /// <summary>His guest says where they really are.</summary>
    [Fact]
    public void Friends_in_a_run_do_not_leave_it_for_a_lobby_whose_host_claims_one()
    {
        meet();
        parts = ["13", "24"];
        run(MINUTE / 2);
        (runs[1], runs[3]) = (1, 1);
        circles[0].getRun = () => 9;
        parts = ["1234"];
        run(MINUTE, () => circles[1].host?.name != "2");
        Assert.Equal("13 led by 1, 24 led by 2, 13 led by 1, 24 led by 2", describe());
    }

    [Fact]
    public void A_stranger_who_knows_the_room_draws_nobody_away()
    {
        meetAsTwo();
        parts = ["13", "2"];
        run(MINUTE / 2);
        circles[2].open(new CircleRoom { name = "ROOM" }, "", new CircleMember { name = "3" });
        (circles[2].room.id, circles[2].room.secret) = (circles[0].room.id, circles[0].room.secret);
        runs[2] = 9;
        run(MINUTE, () => circles[0].host?.name != "1");
        Assert.StartsWith("1 led by 1", describe());
    }

    /// <summary>Of those who wait in other towns not everybody could follow to a door that no router has opened.</summary>
    [Fact]
    public void Whoever_was_alone_comes_to_friends_whose_routers_open_no_port()
    {
        meet();
        moveApart();
        parts = ["1", "234"];
        run(12 * SECOND);
        parts = ["1234"];
        run(MINUTE / 2, isWhole);
        Assert.True(isWhole(), describe());
    }

    /// <summary>Nobody hears a call to everybody near by any more.</summary>
    void moveApart()
    {
        foreach (var line in lines) line.Far.UnionWith([1, 2, 3, 4]);
    }

    /// <summary>
    /// The friend whose router had opened a port has left. After two minutes of silence other routers let in nobody any more who is not called.
    /// </summary>
    [Fact]
    public void Friends_whose_routers_open_no_port_meet_again_after_a_long_silence()
    {
        using var room = new BrokenRoomTests(0, routers: "ommm");
        room.meet();
        room.circles[0].leave();
        room.run(MINUTE);
        Assert.True(room.isWhole(3), room.describe());
        room.parts = ["2", "34"];
        room.run(150 * SECOND);
        room.parts = ["234"];
        room.run(MINUTE / 2, () => room.isWhole(3));
        Assert.True(room.isWhole(3), room.describe());
    }

    /// <summary>
    /// Only the router of whoever opened the room lets friends in, and her line breaks for a while. Meanwhile one whose router is strict is alone.
    /// </summary>
    [Theory]
    [InlineData("omms", 0)]
    [InlineData("omms", 2)]
    [InlineData("omss", 2)]
    [InlineData("omos", 2)]
    public void A_closed_door_makes_way_for_the_open_one_that_was_there_before(string routers, int run)
    {
        using var room = new BrokenRoomTests(0, routers: routers);
        room.meet();
        Array.Fill(room.runs, run);
        foreach (var circle in room.circles) circle.tell(me => (me.isReady, me.isInRun) = (true, run > 0));
        room.run(SECOND);
        room.parts = ["1", "234"];
        room.run(12 * SECOND);
        room.parts = ["1234"];
        room.run(10 * SECOND, room.isWhole);
        Assert.True(room.isWhole(), room.describe());
        Assert.Contains(room.circles[0].host!.name, routers == "omos" ? "13" : "1");
    }

    [Fact]
    public void A_door_that_does_not_open_is_tried_only_once()
    {
        using var room = new BrokenRoomTests(0, routers: "ommm");
        room.meet();
        room.play();
        room.parts = ["1", "234"];
        room.run(12 * SECOND);
        var tries = 0;
        room.circles[0].onHostChanged = next => tries += next.name == "1" ? 1 : 0;
        room.shut = 1;
        room.parts = ["1234"];
        room.run(3 * MINUTE);
        Assert.True(room.isWhole(), room.describe());
        Assert.Equal(1, tries);
    }

    /// <summary>He opened the room, and says that his door is open, while that of the host is closed.</summary>
    [Fact]
    public void Whoever_was_thrown_out_leads_no_more_when_he_is_back()
    {
        meet();
        frozen[0] = 12 * SECOND;
        run(MINUTE / 2);
        Assert.True(isWhole() && circles[1].isHost, describe());
        for (var i = 0; i < 30; i++) lines[0].Send(ILine.EVERYBODY, [103, 0], isReliable: true);
        run(MINUTE + 5 * SECOND);
        Assert.False(circles[0].isIn);
        join(circles[0], "1", codeOf(2));
        play();
        circles[0].tell(me => me.isOpen = true);
        run(MINUTE / 2);
        Assert.True(isWhole() && circles[1].isHost, describe());
    }

    /// <summary>All are in the same run.</summary>
    void play()
    {
        Array.Fill(runs, 1);
        foreach (var circle in circles) circle.tell(me => (me.isReady, me.isInRun, me.isLevelLoaded) = (true, true, true));
        run(SECOND);
    }

    /// <summary>One after the other he is a guest of both, and tells each that the other has moved.</summary>
    [Fact]
    public void Friends_find_each_other_whatever_somebody_else_says_of_them()
    {
        circles[0].open(new CircleRoom { name = "ROOM" }, "", new CircleMember { name = "1" });
        join(circles[2], "3", codeOf(1));
        join(circles[3], "4", codeOf(1));
        run(SECOND);
        moveApart();
        var liar = circles[3];
        liar.getRun = () =>
        {
            if (!liar.isHost) liar.host!.inside = liar.host.outside = TestLine.AddressOf(9);
            return 0;
        };
        parts = ["14", "34"];
        run(MINUTE / 4);
        Assert.Equal("14 led by 1", describe().Split(", ")[0]);
        parts = ["34"];
        run(MINUTE / 4);
        parts = ["14", "34"];
        run(MINUTE / 4);
        Assert.Equal("1 led by 1", describe().Split(", ")[0]);
        liar.leave();
        parts = ["13"];
        run(MINUTE / 2, () => isWhole(2));
        Assert.True(isWhole(2), describe());
    }

    [Fact]
    public void Whoever_was_thrown_out_draws_nobody_away()
    {
        meet();
        var (id, secret) = (circles[0].room.id, circles[0].room.secret);
        for (var i = 0; i < 30; i++) lines[2].Send(ILine.EVERYBODY, [103, 0], isReliable: true);
        run(MINUTE / 4, () => !circles[2].isIn);
        run(SECOND);
        circles[2].open(new CircleRoom { name = "ROOM" }, "", new CircleMember { name = "3" });
        (circles[2].room.id, circles[2].room.secret) = (id, secret);
        runs[2] = 9;
        parts = ["14", "23"];
        run(MINUTE / 2, () => circles[1].host?.name == "3");
        Assert.Equal("14 led by 1, 2 led by 2, 3 led by 3, 14 led by 1", describe());
    }

    [Fact]
    public void Whoever_stands_between_two_friends_passes_for_neither()
    {
        meetAsTwo();
        parts = ["13", "23"];
        between = 3;
        run(MINUTE / 2);
        runs[1] = 1;
        run(MINUTE, () => circles[0].host?.name != "1");
        Assert.StartsWith("1 led by 1, 2 led by 2", describe());
    }

    [Fact]
    public void The_part_of_whoever_was_there_first_keeps_the_room()
    {
        meet();
        // the first one stands still, and is only a guest afterwards
        frozen[0] = 12 * SECOND;
        run(MINUTE);
        Assert.True(isWhole() && circles[0].host!.name == "2", describe());
        parts = ["14", "23"];
        run(MINUTE);
        parts = ["1234"];
        run(MINUTE);
        Assert.True(isWhole() && circles[0].isHost, describe());
    }

    [Fact]
    public void Two_couples_who_knock_at_once_do_not_both_come_in()
    {
        circles[0].open(new CircleRoom { name = "ROOM" }, "", new CircleMember { name = "1" });
        int[] guests = [1, 2];
        var entries = guests.Select(i => circles[i].join(null, TestLine.AddressOf(1), "", new CircleMember { name = $"{i + 1}", numPlayers = 2 })).ToArray();
        run(MINUTE, () => entries.All(entry => entry.IsCompleted));
        Assert.Equal([0, ModelSteamErrorEnum.ERROR_CODE_ERROR_JOINING_LOBBY_FULL], entries.Select(entry => entry.Result).Order());
    }

    [Fact]
    public void Whoever_guesses_passwords_locks_out_nobody_else()
    {
        AssetManager.isSteady = true;
        circles[0].open(new CircleRoom { name = "ROOM" }, "SESAME", new CircleMember { name = "1" });
        int enter(int who, string password)
        {
            var entry = circles[who].join(null, TestLine.AddressOf(1), password, new CircleMember { name = "x" });
            run(MINUTE, () => entry.IsCompleted);
            return entry.Result;
        }
        for (var i = 0; i < 5; i++) Assert.Equal(ModelSteamErrorEnum.ERROR_CODE_ERROR_JOINING_LOBBY_NOT_ALLOWED, enter(1, "GUESS" + i));
        Assert.Equal(ModelSteamErrorEnum.ERROR_CODE_ERROR_JOINING_LOBBY_TOO_MANY_ATTEMPTS, enter(1, "SESAME"));
        Assert.Equal(0, enter(2, "SESAME"));
        run(MINUTE);
        Assert.Equal(0, enter(1, "SESAME"));
    }

    /// <summary>Lines get bad and break, games stand still or crash, anybody leaves and comes back to any part of the room; then the sky clears.</summary>
    string? storm(int seed)
    {
        // with no open router left friends behind strict ones cannot find each other
        var isFirstNeeded = routers.Contains('s');
        var fate = new Random(seed);
        var story = new List<string>();
        T pick<T>(IEnumerable<T> some) => some.ElementAt(fate.Next(some.Count()));
        meet();
        for (var i = fate.Next(2, 12); i > 0; i--)
        {
            switch (fate.Next(9))
            {
                case 0:
                    var ends = fate.Next(1, 5);
                    parts = [.. Enumerable.Range(1, 4).GroupBy(_ => fate.Next(ends)).Select(part => string.Concat(part))];
                    story.Add(string.Join(' ', parts));
                    break;
                case 1: (delay, loss) = (fate.Next(20, 400), fate.Next(60)); story.Add($"delay {delay} loss {loss}"); break;
                case 2:
                    var who = fate.Next(4);
                    frozen[who] = fate.Next(15 * SECOND);
                    story.Add($"{who + 1} freezes {frozen[who] * STEP_MS}");
                    break;
                case 3 when present.Count() > 1:
                    var gone = pick(present);
                    if (isFirstNeeded && gone == circles[0]) break;
                    story.Add(gone.me!.name + " leaves");
                    gone.leave();
                    break;
                case 4 when present.Count() < 4 && present.Any(circle => circle.isHost):
                    var (guest, host) = (pick(Enumerable.Range(0, 4).Where(k => !circles[k].isIn)), pick(present.Where(circle => circle.isHost)).me!.name);
                    join(circles[guest], $"{guest + 1}", codeOf(host[0] - '0'));
                    story.Add($"{guest + 1} comes to {host}: {circles[guest].isIn}");
                    break;
                case 5 when present.FirstOrDefault(circle => circle.members.Count > 1) is { } crashed:
                    if (isFirstNeeded && crashed == circles[0]) break;
                    var (name, last) = (crashed.me!.name, crashed.describe());
                    var at = Array.IndexOf(circles, crashed);
                    lines[at] = layLine(at + 1);
                    circles[at] = enter(at, last);
                    runs[at] = 0;
                    run(fate.Next(10 * SECOND));
                    circles[at].searchLast();
                    run(2 * SECOND);
                    if (circles[at].found.Find(room => room.id == last!.room.id) is { } open) join(circles[at], name, default, open);
                    story.Add($"{name} crashes and comes back: {circles[at].isIn}");
                    break;
                case 6 when present.Any(circle => circle.isHost):
                    var leader = Array.IndexOf(circles, pick(present.Where(circle => circle.isHost)));
                    runs[leader] = fate.Next(3) > 0 ? runs[leader] + 1 : 0;
                    story.Add($"{leader + 1} is in run {runs[leader]}");
                    break;
                case 7 when !isLastClosed && routers == "":
                    // those near by all find each other; of two in other towns who move at once nobody knows anything any more
                    var mover = seed % 2 == 0 && twins > 0 ? 0 : fate.Next(twins, 4);
                    lines[mover].Move();
                    story.Add($"{mover + 1} moves");
                    break;
                case 8 when present.Count() > 1:
                    // songs load, and who is next changes with that; perhaps the host goes before everybody has heard of it
                    foreach (var player in present.ToArray())
                        if (fate.Next(2) == 0)
                            player.tell(me => (me.isReady, me.isInRun, me.isLevelLoaded) = (fate.Next(3) > 0, fate.Next(3) > 0, fate.Next(2) == 0));
                    var wait = fate.Next(6);
                    run(wait);
                    story.Add($"others are next, {wait * STEP_MS}");
                    if (fate.Next(2) == 0 || !present.Any(circle => circle.isHost)) break;
                    var hurried = pick(present.Where(circle => circle.isHost));
                    if (isFirstNeeded && hurried == circles[0]) break;
                    story.Add(hurried.me!.name + " leaves at once");
                    hurried.leave();
                    break;
            }
            var steps = fate.Next(20 * SECOND);
            // routers forget
            if (routers != "" && fate.Next(8) == 0) steps += 2 * MINUTE;
            story.Add($"{steps * STEP_MS}");
            run(steps);
        }
        (delay, loss, parts) = (100, 0, ["1234"]);
        // a group does not follow somebody whom not all of them can find, but he does not play alone for ever
        if (isLastClosed) runs[3] = 0;
        if (routers != "")
        {
            // all in lobbies, or in songs
            Array.Fill(runs, seed % 2);
            foreach (var player in present.ToArray()) player.tell(me => (me.isReady, me.isInRun, me.isLevelLoaded) = (true, seed % 2 > 0, seed % 2 > 0));
        }
        // what has happened before is not always noticed at once
        run(MINUTE / 6);
        run(2 * MINUTE, () => isWhole(present.Count()));
        if (!isWhole(present.Count())) return string.Join(", ", story) + ": " + describe();
        run(MINUTE / 2);
        return isWhole(present.Count()) ? null : string.Join(", ", story) + ", and again: " + describe();
    }

    static readonly string[] TOWNS = ["ommm", "omms", "omss", "osss", "osms"];

    [Fact]
    public void After_any_storm_all_are_together_again()
    {
        // the list of bad words is read at the first name, and the game has one thread
        ProfanityCheck.CheckForProfanity("x");
        var ends = Enumerable.Range(1, STORMS).AsParallel().Select(seed => (seed, story: roomFor(seed).storm(seed)));
        var apart = ends.Where(end => end.story != null).OrderBy(end => end.story!.Length).ToArray();
        Assert.True(apart.Length == 0, $"{apart.Length} of {STORMS}\n" + string.Join('\n', apart.Take(5)));

        static BrokenRoomTests roomFor(int seed) =>
            seed % 7 == 0 ? new(0, routers: TOWNS[seed / 7 % TOWNS.Length]) : new(seed % 3, seed % 5 == 0);
    }
}
