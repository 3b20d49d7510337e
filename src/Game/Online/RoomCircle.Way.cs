using static Qvx.Game.ModelSteamErrorEnum;

namespace Qvx.Game;

// How this machine finds its way into a room; and how all find together again when the host is gone.
public sealed partial class RoomCircle
{
    /// <summary>Raised by hand whenever attacks behave in another way.</summary>
    public const ushort NETCODE_VERSION = 12;

    internal const uint QUESTION = 0x3F585651, ANSWER = 0x21585651;
    /// <summary>Questions are as long as the longest answer: nobody can be flooded through a room.</summary>
    const int QUESTION_LENGTH = 80;
    internal const int SECRET = 16;
    const double ASK_EVERY = 250, ANSWER_WITHIN = 5000, FOLLOW_WITHIN = 3000, LOST_ASKED_EVERY = 2000, GUESTS_HEAR_WITHIN = 500;
    const int MOST_LOST = 8, MOST_FOUND = 100;

    CircleRoom room = new();
    /// <summary>What answered since the last search began.</summary>
    public readonly List<CircleRoom> found = [];

    /// <summary>To a room that it wants to enter, or in one to another host. Knocking lasts until the host says who is in.</summary>
    enum Way { None, Asking, Knocking, LetIn }

    Way way;
    /// <summary>It is in, and its host is gone.</summary>
    bool isLooking => isIn && way != Way.None;
    readonly HostDoor door;

    TaskCompletionSource<int>? entry;
    CircleRoom? wanted;
    LineAddress wantedAt;
    string password = "";
    double askAt, until, answersUntil;
    /// <summary>They may play on in another part of this room, and both parts may have a host.</summary>
    readonly List<CircleMember> lost = [];
    double? handsOverAt;

    public CircleRoom currentRoom => room;
    public bool isEntering => entry != null;

    /// <summary>A room of its own; false when this machine has no port for it.</summary>
    public bool open(CircleRoom newRoom, string withPassword, CircleMember self)
    {
        leave();
        if (!line.Open(isForHost: true)) return false;
        line.OpenToOutside();
        room = newRoom;
        var fresh = door.renewSeal();
        room.id = BitConverter.ToUInt64(fresh);
        fresh.Slice(sizeof(ulong), room.salt.Length).CopyTo(room.salt);
        room.isLocked = withPassword != "";
        if (room.isLocked) room.setPassword(withPassword);
        (self.id, self.seat, self.inside, self.outside) = (ownId, 0, line.Inside, line.Outside);
        me = host = self;
        members.Add(self);
        return true;
    }

    /// <summary>Asks everybody near by; the rooms come into <see cref="found"/>.</summary>
    public void search()
    {
        found.Clear();
        if (line.Open(isForHost: false)) ask(default, 0);
    }

    /// <summary>Asks those who were there for the room of the last start.</summary>
    public void searchLast()
    {
        if (last == null || !line.Open(isForHost: false)) return;
        foreach (var friend in last.friends) askMember(friend, last.room.id);
        // they may have other addresses by now
        ask(default, last.room.id);
    }

    /// <summary>Not every question arrives.</summary>
    public void searchOn() => ask(default, 0);

    /// <summary>0 once it is in, or why not: a code of <see cref="ModelSteamErrorEnum"/>.</summary>
    public Task<int> join(CircleRoom? known, LineAddress address, string withPassword, CircleMember self)
    {
        leave();
        if (!line.Open(isForHost: false)) return Task.FromResult(ERROR_CODE_ERROR_CREATING_LOBBY);
        (wanted, wantedAt, password, applicant) = (known, known?.address ?? address, withPassword, self);
        (way, askAt, until) = (Way.Asking, 0, line.Now + ANSWER_WITHIN);
        entry = new TaskCompletionSource<int>();
        return entry.Task;
    }

    CircleMember applicant = new();

    void ask(LineAddress to, ulong id)
    {
        answersUntil = line.Now + ANSWER_WITHIN;
        writer.clear().writeInt32((int)QUESTION);
        writer.writeUInt64(version);
        writer.writeUInt64(id);
        CircleMember.writeAddress(writer, wantedAt);
        while (writer.length < QUESTION_LENGTH) writer.writeByte(0);
        line.Ask(to, writer.written);
    }

    void updateDoor(double time)
    {
        if (isHost && lost.Count > 0) askForLostFriends(time);
        // friends have gone on without a host that stood still; it goes after them
        if (isHost && members.Count > 1 && time - lastUpdate > HOST_SILENT)
        {
            hasStoodStill = true;
            stepDown();
        }
        else if (isHost && time >= handsOverAt) stepDown();
        if (way == Way.None) return;
        if (time >= until)
        {
            if (isLooking) follow();
            else enter(ERROR_CODE_ERROR_JOINING_LOBBY_DOESNT_EXIST);
        }
        else if (way == Way.Asking && time >= askAt)
        {
            askAt = time + ASK_EVERY;
            var id = isLooking ? room.id : wanted?.id ?? 0;
            if (isLooking) askMember(host!);
            else ask(wantedAt, id);
            // routers do not lead back inside, and a VPN not to the next room
            ask(default, id);
        }
    }

    void askMember(CircleMember member) => askMember(member, room.id);

    void askMember(CircleMember member, ulong id)
    {
        ask(member.inside, id);
        if (!member.outside.IsNone && member.outside != member.inside) ask(member.outside, id);
    }

    void enter(int result)
    {
        var waiting = entry;
        entry = null;
        way = Way.None;
        if (result != 0) line.Drop(ILine.HOST, GOODBYE);
        waiting?.SetResult(result);
    }

    void giveUpLooking()
    {
        way = Way.None;
        hasStoodStill = hasLostFriends = false;
        handsOverAt = null;
        lost.Clear();
        door.forgetPromises();
        var waiting = entry;
        entry = null;
        waiting?.SetResult(ERROR_CODE_ERROR_JOINING_LOBBY);
    }

    void ILineListener.Asked(LineAddress from, ReadOnlySpan<byte> question)
    {
        reader.open(question);
        switch ((uint)reader.readInt32())
        {
            case QUESTION when isHost && question.Length >= QUESTION_LENGTH && isForThisRoom(): door.answer(from, CircleMember.readAddress(reader)); break;
            case ANSWER when line.Now < answersUntil: takeAnswer(from); break;
        }
    }

    internal int numPresent => members.Sum(member => member.isAway ? 0 : member.numPlayers);
    internal int numFriends => members.Sum(member => member.isAway || member.isNewcomer ? 0 : member.numPlayers);

    bool isForThisRoom()
    {
        _ = reader.readUInt64();
        var id = reader.readUInt64();
        return (id == 0 || id == room.id) && room.key is not { IsCompleted: false } && handsOverAt == null;
    }

    void takeAnswer(LineAddress from)
    {
        var answering = new CircleRoom { address = from, version = reader.readUInt64(), numPlayers = reader.readByte(), numFriends = reader.readByte() };
        (answering.isWanted, answering.cookie) = (reader.readBool(), reader.readUInt64());
        answering.read(reader);
        // in a room nobody has to be told why it is not the right one
        if (reader.isBroken || isIn && answering.version != version) return;
        if (isHost && answering.id == room.id) comeBackTo(answering);
        else if (way != Way.None && (isLooking ? answering.id == room.id : isWanted(answering))) knock(answering);
        else if (answering.version == version && isNew(answering)) found.Add(answering);
    }

    // one machine has no more rooms than ports
    bool isNew(CircleRoom answering) => found.Count < MOST_FOUND && !found.Exists(known => known.id == answering.id)
        && found.Count(known => known.address.Ip == answering.address.Ip) < LineAddress.PORTS;

    // a room answers two or three times, and perhaps from another address than the one in its code
    bool isWanted(CircleRoom answering) =>
        wanted != null ? wanted.id == answering.id : answering.isWanted || answering.address == wantedAt;

    async void knock(CircleRoom at)
    {
        if (way != Way.Asking) return;
        way = Way.Knocking;
        if (at.version != version)
        {
            enter(ERROR_CODE_INVALID_NETCODE_VERSION);
            return;
        }
        if (isLooking) at.key = room.key;
        else if (password == "" && last?.room.id == at.id) at.key = last.room.key;
        else if (at.isLocked && password == "")
        {
            // whoever did not know that there is one has not guessed wrong
            enter(ERROR_CODE_ERROR_JOINING_LOBBY_NOT_ALLOWED);
            return;
        }
        else if (at.isLocked)
        {
            at.setPassword(password);
            var mine = entry;
            // the answer comes back into a step of the game
            while (!at.key!.IsCompleted) await nextUpdate();
            if (entry != mine) return;
        }
        if (!isLooking) room = at;
        var self = isLooking ? me! : applicant;
        writer.clear().writeUInt64(version);
        writer.writeUInt64(at.id);
        writer.writeUInt64(at.cookie);
        writer.writeBytes(identity.Span);
        writer.writeBytes(at.prove(at.cookie));
        writer.writeByte(self.numPlayers);
        writer.writeInt32((int)self.bp);
        writer.writeText(self.name);
        CircleMember.writeAddress(writer, line.Inside);
        line.Knock(at.address, writer.written);
    }

    TaskCompletionSource? turn;

    Task nextUpdate() => (turn ??= new TaskCompletionSource()).Task;

    void endTurn()
    {
        var waiting = turn;
        turn = null;
        waiting?.SetResult();
    }

    int ILineListener.Knocked(LineAddress from, ReadOnlySpan<byte> ticket) => door.judge(from, ticket);

    void ILineListener.Came(int seat)
    {
        if (seat == ILine.HOST)
        {
            // perhaps it has given up meanwhile
            if (way == Way.Knocking) (way, hostHeardAt) = (Way.LetIn, line.Now);
            return;
        }
        if (door.welcome(seat) is not { } guest) return;
        guest.isNewcomer = lost.RemoveAll(member => member.id == guest.id) == 0 && lost.Count > 0;
        hasLostFriends &= lost.Count > 0;
        if (lost.Count == 0) members.ForEach(member => member.isNewcomer = false);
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
            if (reason != GOODBYE) miss(guest);
            remove(guest);
        }
        else if (entry != null) enter(reason is 0 or GOODBYE ? ERROR_CODE_ERROR_JOINING_LOBBY_DOESNT_EXIST : reason);
        else if (isLooking)
        {
            way = Way.Asking;
            if (reason == ERROR_CODE_ERROR_JOINING_LOBBY_FULL) giveUpSeat();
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
            if (reason != GOODBYE) miss(host!);
            loseHost();
        }
    }

    /// <summary>Gone without a goodbye.</summary>
    void miss(CircleMember friend)
    {
        hasLostFriends = true;
        remember(friend);
    }

    void remember(CircleMember friend)
    {
        lost.RemoveAll(member => member.id == friend.id);
        if (lost.Count == MOST_LOST) lost.RemoveAt(0);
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
    void follow()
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
        follow();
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
        (way, askAt, until) = (Way.Asking, 0, line.Now + FOLLOW_WITHIN);
    }

    void takeOver()
    {
        way = Way.None;
        line.Drop(ILine.HOST, GOES_ON_ELSEWHERE);
        host = me;
        clock.forgetAnswers();
        door.renewSeal();
        line.Open(isForHost: true);
        line.OpenToOutside();
        foreach (var guest in members)
        {
            if (guest == me) continue;
            (guest.isAway, guest.heardAt) = (true, line.Now);
            // their routers let in only whom they have heard of, and mine does the same
            askMember(guest);
        }
        areMembersNew = true;
        // a new host decides anew
        unsent.Clear();
        Log.Info($"The room goes on here: {code}");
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
        if (time < askAt) return;
        askAt = time + LOST_ASKED_EVERY;
        foreach (var friend in lost) askMember(friend);
    }

    /// <summary>
    /// A line was broken, and each side went on with a host of its own. The smaller part goes to the other one; of two equal ones both must
    /// choose the same, or they would change places for ever.
    /// </summary>
    void comeBackTo(CircleRoom answering)
    {
        // a new host waits until it knows who has followed
        if (handsOverAt != null || members.Exists(member => member.isAway)) return;
        if (lost.Find(friend => friend.inside == answering.address || friend.outside == answering.address) is not { } friend) return;
        // whoever tells tales gets no room for it
        var others = Math.Min(answering.numFriends, lost.Sum(missing => missing.numPlayers));
        if ((others, friend.id).CompareTo((numFriends, ownId)) < 0) return;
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
        knock(answering);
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
        if (way == Way.None) return;
        way = Way.None;
        hasStoodStill = hasLostFriends = false;
        if (entry != null) enter(0);
        else tellMyData();
        sendUnsent();
    }
}
