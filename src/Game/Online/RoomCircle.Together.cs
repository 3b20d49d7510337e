using static Qvx.Game.ModelSteamErrorEnum;

namespace Qvx.Game;

// How friends come and go.
public sealed partial class RoomCircle
{
    const int MOST_LOST = 8;

    /// <summary>
    /// They may play on in another part of this room, and both parts may have a host. So may whoever has left: he may have come back to the other part.
    /// </summary>
    internal readonly List<CircleMember> lost = [];
    /// <summary>Thrown out by a host, and not let in again since: they pass for friends with nobody any more.</summary>
    readonly List<ulong> outcasts = [];
    readonly Arrivals arrivals = new();

    /// <summary>A room of its own; false when this machine has no port for it.</summary>
    public bool open(CircleRoom newRoom, string withPassword, CircleMember self)
    {
        leave();
        if (!line.Open(isForHost: true)) return false;
        line.OpenToOutside();
        turnTo(newRoom);
        door.seenAt = default;
        var fresh = door.renewSeal();
        room.id = BitConverter.ToUInt64(fresh);
        fresh.Slice(sizeof(ulong), room.salt.Length).CopyTo(room.salt);
        room.secret = Math.Max(1, BitConverter.ToUInt16(fresh[^sizeof(ushort)..]) % RoomCode.SECRETS);
        room.isLocked = withPassword != "";
        if (room.isLocked) room.setPassword(withPassword);
        (self.id, self.seat, self.arrival) = (ownId, 0, arrivals.of(ownId));
        me = host = self;
        members.Add(self);
        locate();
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
            outcasts.Clear();
            arrivals.clear();
            passedBy.Clear();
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

    void ILineListener.Asked(LineAddress from, ReadOnlySpan<byte> question)
    {
        reader.open(question);
        switch ((uint)reader.readInt32())
        {
            case QUESTION when isHost && handsOverAt == null && question.Length >= GuestWay.QUESTION_LENGTH: door.answer(from, reader); break;
            case QUESTION when isIn && !isHost && !isLooking && question.Length >= GuestWay.QUESTION_LENGTH: door.pointToHost(from, reader); break;
            case POINTER: way.goOn(reader); break;
            case ANSWER when way.readAnswer(from, reader) is { } answering:
                if (isIn && answering.id == room.id) calls.tryAt(from);
                else way.hear(answering);
                break;
            case FriendCalls.CALL when isIn && handsOverAt == null: calls.hearCall(from, question); break;
            case FriendCalls.ANSWER when isIn && calls.readAnswer(from, question) is { } word: hearFriend(word); break;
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
        // of a guest who is near by it is not seen
        if (guest.outside.IsNone && findAnywhere(guest.id) is { } before) guest.outside = before.outside;
        welcomeBack(guest.id);
        if (find(guest.id) is { } known)
        {
            (known.isAway, known.heardAt, known.cameAt, known.inside, known.outside) = (false, line.Now, line.Now, guest.inside, guest.outside);
            // it says so again at once, and then it is told what it has missed
            known.isReady = false;
            onChanged?.Invoke(known);
            tellMembers(seat);
        }
        else
        {
            (guest.arrival, guest.cameAt) = (arrivals.of(guest.id), line.Now);
            members.Add(guest);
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
            lookFor(host!);
        }
        else if (reason == GOES_ON_ELSEWHERE)
        {
            // and comes along
            followNextAfter(host!);
            notAgain(host!);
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

    void disown(ulong id)
    {
        lost.RemoveAll(friend => friend.id == id);
        if (outcasts.Contains(id)) return;
        if (outcasts.Count == MOST_LOST) outcasts.RemoveAt(0);
        outcasts.Add(id);
    }

    void welcomeBack(ulong id)
    {
        lost.RemoveAll(friend => friend.id == id);
        if (outcasts.Remove(id)) passedBy.Add(id);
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

    void sendUnsent()
    {
        foreach (var packet in unsent) send(packet, true);
        unsent.Clear();
    }

    void arrive()
    {
        if (!way.isOpen) return;
        hasStoodStill = false;
        host!.notBefore = 0;
        passedBy.Remove(host.id);
        missNobody();
        var isNew = way.isEntering;
        way.end(0);
        if (!isNew) tellMyData();
        sendUnsent();
    }
}
