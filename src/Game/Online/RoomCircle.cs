namespace Qvx.Game;

/// <summary>
/// The machines that play together: who is in and who is host, the clock that they share, and who may come in.
/// Below it is only the line, which knows nothing of rooms; above it everything speaks of members.
/// </summary>
public sealed partial class RoomCircle : ILineListener
{
    public const int SEATS = 4;
    /// <summary>Kinds of its own, above those of the game's packets.</summary>
    public const ushort FIRST_KIND = 100;
    enum Kind : ushort { ClockAsked = FIRST_KIND, ClockTold, Members, MyData, SongStarts, SongPlace, FriendHeard }

    /// <summary>Raised by hand whenever attacks behave in another way, or friends would not agree on ribbons, or on who leads next.</summary>
    public const ushort NETCODE_VERSION = 18;
    /// <summary>What those say who are not connected.</summary>
    internal const uint QUESTION = 0x3F585651, ANSWER = 0x21585651, POINTER = 0x3E585651;

    /// <summary>Reasons on the line: codes of <see cref="ModelSteamErrorEnum"/>, and these.</summary>
    internal const int GOODBYE = 100;
    const int STOOD_STILL = 101, NONSENSE = 102, GOES_ON_ELSEWHERE = 103;
    const double CLOCK_EVERY = 1000, HOST_SILENT = 8000, GUEST_SILENT = 10_000, COMES_BACK_WITHIN = 5000;
    const int MOST_UNSENT = 32;

    readonly ILine line;
    readonly LastRoom? last;
    readonly HostDoor door;
    readonly FriendCalls calls;
    readonly GuestWay way;
    readonly PacketReader reader = new();
    readonly PacketWriter writer = new();
    readonly SharedClock clock = new();
    double clockAskedAt, hostHeardAt, lastUpdate, complainAt;
    int wrongMessages;
    bool areMembersNew;
    readonly List<byte[]> unsent = [];

    /// <summary>As the host has lined them up: the first one left is the next host.</summary>
    public readonly List<CircleMember> members = [];
    public CircleMember? me { get; private set; }
    public CircleMember? host { get; private set; }
    public ulong ownId => passport.id;
    public bool isHost => host != null && host == me;
    /// <summary>Let in, or host.</summary>
    public bool isIn => me != null;
    /// <summary>In, and the host is gone.</summary>
    internal bool isLooking => isIn && way.isOpen;
    /// <summary>The last one, when this machine is in none.</summary>
    public CircleRoom room { get; private set; } = new();

    public Action<CircleMember>? onJoined, onLeft, onChanged, onHostChanged;
    /// <summary>It cannot go on: a code of <see cref="ModelSteamErrorEnum"/>.</summary>
    public Action<int>? onLost;
    /// <summary>Nobody said goodbye: perhaps it is the line of this machine that broke.</summary>
    public bool hasLostFriends => lost.Exists(friend => friend.isMissed);
    /// <summary>This machine did, and the others could not wait.</summary>
    public bool hasStoodStill { get; private set; }

    /// <summary>False when it was no sound packet.</summary>
    public Func<CircleMember, PacketReader, bool>? onHeard;

    /// <summary>Whoever comes back is the same to the others, and has the key.</summary>
    readonly ReadOnlyMemory<byte> identity;
    readonly Passport passport;

    /// <summary>Friends need the same: the number raised by hand, and behind it a sum over all levels.</summary>
    internal readonly ulong version;

    public RoomCircle(ILine line, LastRoom? last = null, uint levels = 0)
    {
        (this.line, this.last) = (line, last);
        version = (ulong)NETCODE_VERSION << 32 | levels;
        identity = last?.identity ?? line.Secret;
        passport = new(identity.Span);
        door = new(this, line);
        calls = new(this, line, door, passport);
        way = new(this, line, calls, last, passport);
    }

    /// <summary>To come back to it, should this game end now; null without friends, or without the key that a host may suddenly ask for.</summary>
    public LastRoom? describe() => members.Count < 2 || room.isLocked && room.key is not { IsCompletedSuccessfully: true }
        ? null : new LastRoom { identity = identity.ToArray(), room = room, friends = members.FindAll(member => member != me) };

    /// <summary>Milliseconds that all members agree on; they go on while a game stands still.</summary>
    public double now => line.Now + clock.offset;

    /// <summary>For friends; empty as long as the host has no address.</summary>
    public string code
    {
        get
        {
            Invitation current = new(host == null ? default : host.isOpen ? host.outside : host.inside, room.secret);
            // screens ask every step
            if (current != invitation) (invitation, letters) = (current, RoomCode.Write(current));
            return letters;
        }
    }

    Invitation invitation;
    string letters = "";

    /// <summary>Otherwise the code is for friends in the same network.</summary>
    public bool isOpenToOutside => host is { isOpen: true };

    public void update()
    {
        followAfterStandstill(line.Now);
        line.Poll(this);
        var time = line.Now;
        updateLead(time);
        way.update(time);
        if (isHost) updateAsHost(time);
        else if (isIn && !isLooking) updateAsGuest(time);
        lastUpdate = time;
    }

    void updateAsHost(double time)
    {
        locate();
        for (var i = members.Count - 1; i >= 0; i--)
        {
            var guest = members[i];
            if (guest == me || time - guest.heardAt < (guest.isAway ? COMES_BACK_WITHIN : GUEST_SILENT)) continue;
            line.Drop(guest.seat, STOOD_STILL);
            remember(guest);
            remove(guest);
        }
        if (areMembersNew) tellMembers(ILine.EVERYBODY);
        areMembersNew = false;
        makeWay();
    }

    /// <summary>A host alone knows where his door is.</summary>
    void locate()
    {
        var isOpen = !line.Outside.IsNone;
        if ((me!.inside, me.outside, me.isOpen) == (line.Inside, line.Outside, isOpen)) return;
        (me.inside, me.outside, me.isOpen, areMembersNew) = (line.Inside, line.Outside, isOpen, true);
    }

    void updateAsGuest(double time)
    {
        openToOutside();
        if (time - clockAskedAt >= CLOCK_EVERY)
        {
            clockAskedAt = time;
            begin(Kind.ClockAsked).writeDouble(time);
            line.Send(ILine.HOST, writer.written, false);
        }
        if (time - hostHeardAt < HOST_SILENT) return;
        // its line may answer for a game that hangs, but friends cannot wait for that
        line.Drop(ILine.HOST, STOOD_STILL);
        remember(host!);
        loseHost();
    }

    /// <summary>
    /// Whoever is to be the next host of friends from elsewhere needs a port of his own: where the host sees him his router may let in nobody else.
    /// </summary>
    void openToOutside()
    {
        if (members.TrueForAll(member => member.outside.IsNone)) return;
        line.OpenToOutside();
        var isOpen = !line.Outside.IsNone;
        var outside = isOpen ? line.Outside : me!.outside;
        if ((me!.isOpen, me.outside) == (isOpen, outside)) return;
        (me.isOpen, me.outside) = (isOpen, outside);
        tellMyData();
    }

    PacketWriter begin(Kind kind)
    {
        writer.clear().writeUInt16((int)kind);
        return writer;
    }

    /// <summary>A packet of the game, to all others.</summary>
    public void send(ReadOnlySpan<byte> packet, bool isReliable)
    {
        if (!isIn) return;
        if (!isLooking) line.Send(ILine.EVERYBODY, packet, isReliable);
        // what must arrive waits until there is a host again
        else if (isReliable && unsent.Count < MOST_UNSENT) unsent.Add(packet.ToArray());
    }

    /// <summary>To one member, by its host.</summary>
    public void sendTo(ulong id, ReadOnlySpan<byte> packet)
    {
        if (isHost && find(id) is { } guest && guest != me) line.Send(guest.seat, packet, true);
    }

    // asked for every packet, so without anything to collect afterwards
    CircleMember? getAt(int seat)
    {
        foreach (var member in members)
            if (member.seat == seat)
                return member;
        return null;
    }

    public CircleMember? find(ulong id) => members.Find(member => member.id == id);

    /// <summary>What friends see of this machine.</summary>
    public void tell(Action<CircleMember> change)
    {
        if (me == null) return;
        change(me);
        if (isHost) areMembersNew = true;
        else tellMyData();
    }

    void tellMyData()
    {
        me!.write(begin(Kind.MyData));
        if (!isLooking) line.Send(ILine.HOST, writer.written, true);
    }

    void tellMembers(int to)
    {
        lineUp();
        begin(Kind.Members);
        room.write(writer);
        writer.writeUInt16(room.secret);
        writer.writeByte(me!.seat);
        writeAll(members);
        // whoever is new has to find them, too, should he lead one day
        writeAll(lost);
        writer.writeByte(outcasts.Count);
        outcasts.ForEach(writer.writeUInt64);
        line.Send(to, writer.written, true);
    }

    void writeAll(List<CircleMember> some)
    {
        writer.writeByte(some.Count);
        foreach (var member in some) member.write(writer);
    }

    List<CircleMember> readAll()
    {
        var some = new List<CircleMember>();
        for (var i = reader.readByte(); i > 0 && !reader.isBroken; i--) some.Add(CircleMember.read(reader));
        return some;
    }

    void ILineListener.Heard(int seat, ReadOnlySpan<byte> message)
    {
        if (!isIn && !way.isLetIn) return;
        var isFromHost = seat == ILine.HOST;
        var speaker = isFromHost ? host : getAt(seat);
        if (isHost && speaker != null)
        {
            speaker.heardAt = line.Now;
            if (!speaker.toll.pay(line.Now, message.Length))
            {
                throwOut(speaker);
                return;
            }
        }
        if (isFromHost) hostHeardAt = line.Now;
        reader.open(message);
        var kind = reader.readUInt16();
        // until the host has said who is in, nobody can be told from anybody else
        var isSound = kind >= FIRST_KIND ? take((Kind)kind, speaker, isFromHost)
            : speaker == null || way.isOpen || onHeard?.Invoke(speaker, reader) != false;
        if (reader.isBroken || !isSound) complain(speaker, kind);
    }

    /// <summary>One line a minute: whoever sends nonsense must not fill the log as well.</summary>
    void complain(CircleMember? speaker, int kind)
    {
        const double EVERY = 60_000;
        wrongMessages++;
        if (line.Now >= complainAt)
        {
            complainAt = line.Now + EVERY;
            Log.Warn($"Packets of {speaker?.name ?? "a stranger"} are dropped, the last of kind {kind}; {wrongMessages} so far");
        }
        // the host has more to say than all guests together, and nobody else to say it
        if (isHost && speaker != null && !speaker.toll.payForWrong(line.Now)) throwOut(speaker);
    }

    void throwOut(CircleMember guest)
    {
        line.Drop(guest.seat, NONSENSE);
        door.keepOut(guest);
        disown(guest.id);
        remove(guest);
    }

    /// <summary>The circle's own words go between the host and one guest; what friends tell everybody is about the game alone.</summary>
    bool take(Kind kind, CircleMember? speaker, bool isFromHost)
    {
        switch (kind)
        {
            case Kind.ClockAsked when isHost && speaker != null:
                var asked = reader.readTime();
                begin(Kind.ClockTold).writeDouble(asked);
                writer.writeDouble(now);
                line.Send(speaker.seat, writer.written, false);
                break;
            case Kind.MyData when isHost && speaker != null: takeData(speaker); break;
            case Kind.FriendHeard when isHost && speaker != null: hearOfFriend(); break;
            case Kind.ClockTold when isFromHost: clock.learn(reader.readTime(), reader.readTime(), line.Now); break;
            case Kind.Members when isFromHost: takeMembers(); break;
            case Kind.SongStarts when isFromHost: (startOf, startAt) = (reader.readUInt16(), reader.readTime()); break;
            case Kind.SongPlace when isFromHost: (placeOf, zeroAt) = (reader.readUInt16(), reader.readTime()); break;
            default: return false;
        }
        return !reader.isBroken;
    }

    void takeData(CircleMember speaker)
    {
        var told = CircleMember.read(reader);
        if (reader.isBroken) return;
        // of friends from elsewhere the host sees it, but not which port their router has opened
        if (!told.outside.IsNone && speaker.outside != told.outside
            && (speaker.outside.IsNone || told.outside.Ip == me!.outside.Ip || told.isOpen && told.outside.Ip == speaker.outside.Ip))
            (speaker.outside, areMembersNew) = (told.outside, true);
        if ((speaker.isOpen, speaker.isInRun) != (told.isOpen, told.isInRun))
            (speaker.isOpen, speaker.isInRun, areMembersNew) = (told.isOpen, told.isInRun, true);
        if ((speaker.bp, speaker.isReady, speaker.isLevelLoaded) == (told.bp, told.isReady, told.isLevelLoaded)) return;
        (speaker.bp, speaker.isReady, speaker.isLevelLoaded) = (told.bp, told.isReady, told.isLevelLoaded);
        areMembersNew = true;
        onChanged?.Invoke(speaker);
    }

    void takeMembers()
    {
        var told = new CircleRoom();
        told.read(reader);
        told.secret = reader.readUInt16();
        var hostSeat = reader.readByte();
        var (list, missing) = (readAll(), readAll());
        var thrownOut = new List<ulong>();
        for (var i = reader.readByte(); i > 0 && !reader.isBroken; i--) thrownOut.Add(reader.readUInt64());
        // said to the others while the host had not seen yet who is at its door
        if (!isIn && !list.Exists(member => member.id == ownId)) return;
        var isWhole = list.Exists(member => member.id == ownId) && list.Exists(member => member.seat == hostSeat && member.id != ownId);
        if (!isWhole || list.DistinctBy(member => member.seat).Count() < list.Count || list.DistinctBy(member => member.id).Count() < list.Count) reader.fail();
        if (reader.isBroken) return;
        told.key = room.key;
        room = told;
        bringUpToDate(list, hostSeat, missing, thrownOut);
    }

    /// <summary>As the host sees its room.</summary>
    void bringUpToDate(List<CircleMember> list, int hostSeat, List<CircleMember> missing, List<ulong> thrownOut)
    {
        var (isFirst, formerHost) = (!isIn, host?.id);
        // no router has opened a port for him, so he does not know himself where he is seen
        if (list.Find(member => member.seat == hostSeat) is { outside.IsNone: true } leader && !line.IsNear(way.reached)) leader.outside = way.reached;
        foreach (var gone in members.Where(member => !list.Exists(other => other.id == member.id)).ToArray())
        {
            // only the host knows why, and says so below
            remember(gone);
            remove(gone);
        }
        missing.ForEach(learnOfMissing);
        thrownOut.ForEach(disown);
        foreach (var member in list) welcomeBack(member.id);
        foreach (var (i, news) in list.Index()) learnOfMember(news, i, isFirst);
        if (!me!.outside.IsNone) door.seenAt = me.outside;
        host = members.Find(member => member.seat == hostSeat);
        hostHeardAt = line.Now;
        if (!isFirst && host!.id != formerHost) onHostChanged?.Invoke(host);
        arrive();
    }

    void learnOfMissing(CircleMember friend)
    {
        if (lost.Find(known => known.id == friend.id) is { } known)
            (known.inside, known.outside) = (friend.inside, friend.outside.IsNone ? known.outside : friend.outside);
        else remember(friend);
    }

    /// <summary>The order of the host counts, so each one has a place.</summary>
    void learnOfMember(CircleMember news, int place, bool isFirst)
    {
        news.arrival = arrivals.learn(news.id, news.arrival);
        if (find(news.id) is { } known)
        {
            var isSame = known.tellsTheSame(news);
            known.learn(news, isOwn: known == me);
            members.Remove(known);
            members.Insert(Math.Min(place, members.Count), known);
            if (!isSame && known != me) onChanged?.Invoke(known);
            return;
        }
        members.Insert(Math.Min(place, members.Count), news);
        if (news.id == ownId) me = news;
        else if (!isFirst) onJoined?.Invoke(news);
    }

    void remove(CircleMember member)
    {
        members.Remove(member);
        areMembersNew = true;
        onLeft?.Invoke(member);
    }

    public void leave()
    {
        line.Drop(ILine.EVERYBODY, GOODBYE);
        hasStoodStill = false;
        handsOverAt = null;
        // whoever comes back to the same room knows whom it has seen there
        foreach (var member in members)
            if (member != me) remember(member);
        missNobody();
        door.forgetPromises();
        way.end(ModelSteamErrorEnum.ERROR_CODE_ERROR_JOINING_LOBBY);
        members.Clear();
        unsent.Clear();
        me = host = null;
        clock.reset();
        (startOf, placeOf) = (0, 0);
    }

    public void destroy()
    {
        leave();
        line.Dispose();
    }
}
