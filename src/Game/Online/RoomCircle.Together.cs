using static Qvx.Game.ModelSteamErrorEnum;

namespace Qvx.Game;

// How friends come and go, and how all find together again when the host or a line is gone.
public sealed partial class RoomCircle
{
    const double LOST_ASKED_EVERY = 2000, GUESTS_HEAR_WITHIN = 500;
    const int MOST_LOST = 8;

    /// <summary>
    /// They may play on in another part of this room, and both parts may have a host. So may whoever has left: he may have come back to the other part.
    /// </summary>
    readonly List<CircleMember> lost = [];
    readonly Arrivals arrivals = new();
    double? handsOverAt;
    double lostAskedAt;

    /// <summary>A room of its own; false when this machine has no port for it.</summary>
    public bool open(CircleRoom newRoom, string withPassword, CircleMember self)
    {
        leave();
        if (!line.Open(isForHost: true)) return false;
        line.OpenToOutside();
        turnTo(newRoom);
        door.formerlyOutside = default;
        var fresh = door.renewSeal();
        room.id = BitConverter.ToUInt64(fresh);
        fresh.Slice(sizeof(ulong), room.salt.Length).CopyTo(room.salt);
        room.secret = Math.Max(1, BitConverter.ToUInt16(fresh[^sizeof(ushort)..]) % RoomCode.SECRETS);
        room.isLocked = withPassword != "";
        if (room.isLocked) room.setPassword(withPassword);
        (self.id, self.seat, self.inside, self.outside, self.arrival) = (ownId, 0, line.Inside, line.Outside, arrivals.of(ownId));
        me = host = self;
        members.Add(self);
        return true;
    }

    /// <summary>0 once it is in, or why not: a code of <see cref="ModelSteamErrorEnum"/>.</summary>
    public Task<int> join(CircleRoom? known, Invitation invitation, string withPassword, CircleMember self)
    {
        leave();
        return line.Open(isForHost: false) ? way.enter(known, invitation, withPassword, self) : Task.FromResult(ERROR_CODE_ERROR_CREATING_LOBBY);
    }

    /// <summary>Whoever is missed is missed in one room.</summary>
    internal void turnTo(CircleRoom next)
    {
        if (next.id != room.id)
        {
            lost.Clear();
            arrivals.clear();
            if (next.id == last?.room.id) last.friends.ForEach(remember);
        }
        room = next;
    }

    public bool isEntering => way.isEntering;

    /// <summary>Asks everybody near by; the rooms come into <see cref="found"/>.</summary>
    public void search() => way.search();
    /// <summary>Asks once more, since not every question arrives.</summary>
    public void searchOn() => way.askAll(0);
    /// <summary>Asks those who were there for the room of the last start.</summary>
    public void searchLast() => way.searchLast();
    public List<CircleRoom> found => way.found;
    public List<CircleRoom> foundOfOtherVersion => way.others;

    void updateParts(double time)
    {
        if (isHost && lost.Count > 0) askForLostFriends(time);
        if (isHost && time >= handsOverAt) stepDown();
    }

    /// <summary>Friends have gone on without a host that stood still. It goes after them, before it hears one by one that they have left.</summary>
    void followAfterStandstill(double time)
    {
        if (!isHost || members.Count < 2 || time - lastUpdate <= HOST_SILENT) return;
        hasStoodStill = true;
        stepDown();
    }

    void ILineListener.Asked(LineAddress from, ReadOnlySpan<byte> question)
    {
        reader.open(question);
        switch ((uint)reader.readInt32())
        {
            case QUESTION when isHost && handsOverAt == null && question.Length >= GuestWay.QUESTION_LENGTH: door.answer(from, reader); break;
            case QUESTION when isIn && !isHost && !isLooking && question.Length >= GuestWay.QUESTION_LENGTH: door.pointToHost(from, reader); break;
            case POINTER: way.goOn(reader); break;
            case ANSWER when way.readAnswer(from, reader) is { } answering:
                if (isHost && answering.id == room.id) comeBackTo(answering);
                else way.hear(answering);
                break;
        }
    }

    internal int numPresent => members.Sum(member => member.isAway ? 0 : member.numPlayers);

    int ILineListener.Knocked(LineAddress from, ReadOnlySpan<byte> ticket) => door.judge(from, ticket);

    void ILineListener.Came(int seat)
    {
        if (seat == ILine.HOST)
        {
            way.letIn();
            hostHeardAt = line.Now;
            return;
        }
        if (door.welcome(seat) is not { } guest) return;
        lost.RemoveAll(member => member.id == guest.id);
        if (find(guest.id) is { } known)
        {
            (known.isAway, known.heardAt, known.inside, known.outside) = (false, line.Now, guest.inside, guest.outside);
            // it says so again at once, and then it is told what it has missed
            known.isReady = false;
            onChanged?.Invoke(known);
            tellMembers(seat);
        }
        else
        {
            guest.arrival = arrivals.of(guest.id);
            // behind the host, whoever came first is the next one
            var later = members.FindIndex(1, member => member.arrival > guest.arrival);
            members.Insert(later < 0 ? members.Count : later, guest);
            tellMembers(ILine.EVERYBODY);
            onJoined?.Invoke(guest);
        }
        areMembersNew = true;
        tellSong(seat);
    }

    void ILineListener.Went(int seat, int reason)
    {
        if (seat != ILine.HOST)
        {
            if (!isHost || members.Find(member => member.seat == seat) is not { } guest || guest == me) return;
            if (reason == GOODBYE) remember(guest);
            else miss(guest);
            remove(guest);
        }
        else if (way.isOpen)
        {
            way.shutOut(reason);
            if (isIn && reason == ERROR_CODE_ERROR_JOINING_LOBBY_FULL) giveUpSeat();
        }
        else if (!isIn) { }
        else if (reason == NONSENSE) lose(ERROR_CODE_LOST_CONNECTION_WITH_HOST);
        // the others went on; the host is still there
        else if (reason == STOOD_STILL)
        {
            hasStoodStill = true;
            look(host!);
        }
        else
        {
            if (reason == GOODBYE) remember(host!);
            else miss(host!);
            loseHost();
        }
    }

    void miss(CircleMember friend)
    {
        remember(friend);
        friend.isMissed = true;
    }

    void missNobody() => lost.ForEach(friend => friend.isMissed = false);

    void remember(CircleMember friend)
    {
        lost.RemoveAll(member => member.id == friend.id);
        if (lost.Count == MOST_LOST) lost.RemoveAt(Math.Max(0, lost.FindIndex(other => !other.isMissed)));
        friend.arrival = arrivals.learn(friend.id, friend.arrival);
        friend.isMissed = false;
        lost.Add(friend);
    }

    void lose(int code)
    {
        leave();
        onLost?.Invoke(code);
    }

    void loseHost()
    {
        var gone = host!;
        host = null;
        remove(gone);
        goTo(members[0]);
    }

    /// <summary>Whoever should be host now does not answer either.</summary>
    internal void passOver()
    {
        var silent = host!;
        miss(silent);
        host = null;
        remove(silent);
        goTo(members[0]);
    }

    /// <summary>Others have taken it meanwhile: asking again and again would not help.</summary>
    void giveUpSeat()
    {
        var full = host!;
        passOver();
        lost.Remove(full);
    }

    void goTo(CircleMember next)
    {
        if (next == me) takeOver();
        else
        {
            look(next);
            onHostChanged?.Invoke(next);
        }
    }

    void look(CircleMember at)
    {
        host = at;
        way.follow(at);
    }

    void takeOver()
    {
        way.end(0);
        line.Drop(ILine.HOST, GOES_ON_ELSEWHERE);
        host = me;
        door.formerlyOutside = me!.outside;
        clock.forgetAnswers();
        door.renewSeal();
        line.Open(isForHost: true);
        line.OpenToOutside();
        foreach (var guest in members)
        {
            if (guest == me) continue;
            (guest.isAway, guest.heardAt) = (true, line.Now);
            // their routers let in only whom they have heard of, and mine does the same
            way.askMember(guest, room.id);
        }
        areMembersNew = true;
        // a new host decides anew
        unsent.Clear();
        Log.Tell($"The room goes on here: {code}");
        onHostChanged?.Invoke(me!);
    }

    void stepDown()
    {
        handsOverAt = null;
        line.Drop(ILine.EVERYBODY, GOES_ON_ELSEWHERE);
        members.Remove(me!);
        members.Add(me!);
        goTo(members[0]);
    }

    void askForLostFriends(double time)
    {
        if (time < lostAskedAt) return;
        lostAskedAt = time + LOST_ASKED_EVERY;
        foreach (var friend in lost) way.askMember(friend, room.id);
    }

    /// <summary>
    /// A line was broken, and each side went on with a host of its own. All go to the host who was in the room first: each side knows that by itself,
    /// so both choose the same, and whoever tells tales gets no room for it.
    /// </summary>
    void comeBackTo(CircleRoom answering)
    {
        // a new host waits until it knows who has followed
        if (handsOverAt != null || members.Exists(member => member.isAway)) return;
        // friends in other networks may have the same address there as this machine has here
        if (line.IsOwn(answering.address) || answering.version != version) return;
        var friend = lost.Where(missing => missing.inside == answering.address || missing.outside == answering.address).MaxBy(missing => missing.arrival);
        if (friend == null || (friend.arrival, friend.id).CompareTo((me!.arrival, ownId)) > 0) return;
        if (members.Count > 1)
        {
            handOverTo(friend);
            return;
        }
        members.Insert(0, friend);
        lost.Remove(friend);
        look(friend);
        onJoined?.Invoke(friend);
        onHostChanged?.Invoke(friend);
        way.knock(answering);
    }

    /// <summary>Guests follow whoever is first in their list, so that is what they are told before this host goes.</summary>
    void handOverTo(CircleMember friend)
    {
        // taken by somebody who is silent, and will soon be free
        if (door.freeSeat(friend) is var seat && seat < 0) return;
        (friend.seat, friend.isAway, friend.heardAt) = (seat, true, line.Now);
        members.Insert(0, friend);
        lost.Remove(friend);
        handsOverAt = line.Now + GUESTS_HEAR_WITHIN;
        areMembersNew = true;
        onJoined?.Invoke(friend);
    }

    void sendUnsent()
    {
        foreach (var packet in unsent) send(packet, true);
        unsent.Clear();
    }

    void arrive()
    {
        if (!way.isOpen) return;
        hasStoodStill = false;
        missNobody();
        var isNew = way.isEntering;
        way.end(0);
        if (!isNew) tellMyData();
        sendUnsent();
    }
}
