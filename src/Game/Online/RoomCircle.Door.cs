using System.Security.Cryptography;
using static Qvx.Game.ModelSteamErrorEnum;

namespace Qvx.Game;

// How one gets in: by asking, knocking, and being let in or not; and how all find together again when the host is gone.
public sealed partial class RoomCircle
{
    public const ushort NETCODE_VERSION = 12;

    const uint QUESTION = 0x3F585651, ANSWER = 0x21585651;
    /// <summary>Questions are as long as answers: nobody can be flooded through a room.</summary>
    const int QUESTION_LENGTH = 64, PROOF = 32, SECRET = 16;
    const double ASK_EVERY = 250, ANSWER_WITHIN = 5000, FOLLOW_WITHIN = 3000, LOST_ASKED_EVERY = 2000, GUESTS_HEAR_WITHIN = 500;
    const int MOST_ANSWERS = 20, MOST_PASSWORDS = 5, MOST_LOST = 8;

    CircleRoom room = new();
    /// <summary>What answered since the last search began.</summary>
    public readonly List<CircleRoom> found = [];

    TaskCompletionSource<int>? entry;
    CircleRoom? wanted;
    LineAddress wantedAt;
    string password = "";
    bool isKnocking, isExpected, isLooking;
    double askAt, until;
    /// <summary>They may play on in another part of this room, and both parts may have a host.</summary>
    readonly List<CircleMember> lost = [];
    double? handsOverAt;
    readonly Dictionary<int, CircleMember> atTheDoor = [];
    readonly byte[] seal = SHA256.HashData(BitConverter.GetBytes(0));
    double answersFrom, passwordsFrom;
    int answers, wrongPasswords;

    public CircleRoom currentRoom => room;
    public bool isEntering => entry != null;

    /// <summary>A room of its own; false when this machine has no port for it.</summary>
    public bool open(CircleRoom newRoom, string withPassword, CircleMember self)
    {
        leave();
        if (!line.Open(isForHost: true)) return false;
        line.OpenToOutside();
        room = newRoom;
        SHA256.HashData([.. line.Secret.Span, .. BitConverter.GetBytes(++opened)], seal);
        room.id = BitConverter.ToUInt64(seal);
        seal.AsSpan(8, room.salt.Length).CopyTo(room.salt);
        room.isLocked = withPassword != "";
        if (room.isLocked) room.setPassword(withPassword);
        (self.id, self.seat, self.inside, self.outside) = (ownId, 0, line.Inside, line.Outside);
        me = host = self;
        members.Add(self);
        return true;
    }

    int opened;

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
        (askAt, until) = (0, line.Now + ANSWER_WITHIN);
        entry = new TaskCompletionSource<int>();
        return entry.Task;
    }

    CircleMember applicant = new();

    void ask(LineAddress to, ulong id)
    {
        writer.clear().writeInt32((int)QUESTION);
        writer.writeUInt16(NETCODE_VERSION);
        writer.writeUInt64(id);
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
        if (entry == null && !isLooking) return;
        if (time >= until)
        {
            if (isLooking) follow();
            else enter(ERROR_CODE_ERROR_JOINING_LOBBY_DOESNT_EXIST);
        }
        else if (!isKnocking && !isExpected && time >= askAt)
        {
            askAt = time + ASK_EVERY;
            if (isLooking) askMember(host!);
            else
            {
                ask(wantedAt, wanted?.id ?? 0);
                // routers do not lead back inside
                ask(default, wanted?.id ?? 0);
            }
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
        isKnocking = isExpected = false;
        if (result != 0) line.Drop(ILine.HOST, GOODBYE);
        waiting?.SetResult(result);
    }

    void giveUpLooking()
    {
        isLooking = isKnocking = isExpected = hasStoodStill = hasLostFriends = false;
        handsOverAt = null;
        lost.Clear();
        atTheDoor.Clear();
        var waiting = entry;
        entry = null;
        waiting?.SetResult(ERROR_CODE_ERROR_JOINING_LOBBY);
    }

    void ILineListener.Asked(LineAddress from, ReadOnlySpan<byte> question)
    {
        reader.open(question);
        switch ((uint)reader.readInt32())
        {
            case QUESTION when isHost && question.Length >= QUESTION_LENGTH: answer(from); break;
            case ANSWER: takeAnswer(from); break;
        }
    }

    int numPresent => members.Sum(member => member.isAway ? 0 : member.numPlayers);

    void answer(LineAddress to)
    {
        _ = reader.readUInt16();
        var id = reader.readUInt64();
        if (id != 0 && id != room.id || room.key is { IsCompleted: false } || handsOverAt != null) return;
        if (line.Now - answersFrom > 1000) (answersFrom, answers) = (line.Now, 0);
        if (++answers > MOST_ANSWERS) return;
        writer.clear().writeInt32((int)ANSWER);
        writer.writeUInt16(NETCODE_VERSION);
        writer.writeByte(numPresent);
        writer.writeUInt64(cookieFor(to));
        CircleMember.writeAddress(writer, line.Outside);
        room.write(writer);
        line.Ask(to, writer.written);
    }

    /// <summary>Proves that somebody can be reached where he says, without remembering him.</summary>
    ulong cookieFor(LineAddress address)
    {
        Span<byte> hash = stackalloc byte[32];
        HMACSHA256.HashData(seal, [.. BitConverter.GetBytes(address.Ip), .. BitConverter.GetBytes(address.Port)], hash);
        return BitConverter.ToUInt64(hash);
    }

    void takeAnswer(LineAddress from)
    {
        var answering = new CircleRoom { version = reader.readUInt16(), numPlayers = reader.readByte(), cookie = reader.readUInt64(), address = from };
        answering.outside = CircleMember.readAddress(reader);
        answering.read(reader);
        if (reader.isBroken) return;
        if (isHost && answering.id == room.id) comeBackTo(answering);
        else if (isLooking && answering.id == room.id) knock(answering);
        else if (entry != null && isWanted(answering)) knock(answering);
        else if (answering.version == NETCODE_VERSION && !found.Exists(known => known.id == answering.id)) found.Add(answering);
    }

    // a room answers two or three times, and perhaps from another address than the one in its code
    bool isWanted(CircleRoom answering) =>
        wanted != null ? wanted.id == answering.id : answering.address == wantedAt || !answering.outside.IsNone && answering.outside == wantedAt;

    async void knock(CircleRoom at)
    {
        if (isKnocking) return;
        isKnocking = true;
        if (at.version != NETCODE_VERSION)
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
        writer.clear().writeUInt16(NETCODE_VERSION);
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

    int ILineListener.Knocked(LineAddress from, ReadOnlySpan<byte> ticket)
    {
        reader.open(ticket);
        if (reader.readUInt16() != NETCODE_VERSION) return -ERROR_CODE_INVALID_NETCODE_VERSION;
        if (!isHost || reader.readUInt64() != room.id) return -ERROR_CODE_ERROR_JOINING_LOBBY_DOESNT_EXIST;
        var cookie = reader.readUInt64();
        var secret = reader.readBytes(SECRET).ToArray();
        var proof = reader.readBytes(PROOF).ToArray();
        var guest = new CircleMember { numPlayers = reader.readByte(), bp = (uint)reader.readInt32(), name = CircleMember.readName(reader) };
        guest.inside = CircleMember.readAddress(reader);
        guest.outside = from == guest.inside ? default : from;
        if (reader.isBroken || cookie != cookieFor(from) || guest.numPlayers is < 1 or > SEATS) return -ERROR_CODE_ERROR_JOINING_LOBBY_UNEXPECTED;
        if (room.isLocked && !isRightPassword(cookie, proof, out var refusal)) return -refusal;
        guest.id = BitConverter.ToUInt64(SHA256.HashData(secret));
        if (find(guest.id) is { } known && known != me) guest.seat = known.seat;
        else if (members.Sum(member => member.numPlayers) + guest.numPlayers > SEATS || freeSeat(guest) is var seat && seat < 0)
            return -ERROR_CODE_ERROR_JOINING_LOBBY_FULL;
        else guest.seat = seat;
        guest.heardAt = line.Now;
        atTheDoor[guest.seat] = guest;
        return guest.seat;
    }

    bool isRightPassword(ulong cookie, byte[] proof, out int refusal)
    {
        if (line.Now - passwordsFrom > 60_000) (passwordsFrom, wrongPasswords) = (line.Now, 0);
        refusal = wrongPasswords >= MOST_PASSWORDS ? ERROR_CODE_ERROR_JOINING_LOBBY_TOO_MANY_ATTEMPTS : ERROR_CODE_ERROR_JOINING_LOBBY_NOT_ALLOWED;
        if (wrongPasswords < MOST_PASSWORDS && CryptographicOperations.FixedTimeEquals(room.prove(cookie), proof)) return true;
        wrongPasswords++;
        return false;
    }

    /// <summary>Not the one of somebody who is just coming through the door.</summary>
    int freeSeat(CircleMember guest)
    {
        for (var seat = 0; seat < SEATS; seat++)
            if (!members.Exists(member => member.seat == seat) && !isPromised(seat, guest))
                return seat;
        return -1;
    }

    bool isPromised(int seat, CircleMember guest) =>
        atTheDoor.TryGetValue(seat, out var other) && other.id != guest.id && line.Now - other.heardAt < ANSWER_WITHIN;

    void ILineListener.Came(int seat)
    {
        if (seat == ILine.HOST)
        {
            isExpected = true;
            hostHeardAt = line.Now;
            return;
        }
        if (!atTheDoor.Remove(seat, out var guest)) return;
        lost.RemoveAll(member => member.id == guest.id);
        hasLostFriends &= lost.Count > 0;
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
            if (reason is 0 or STOOD_STILL) miss(guest);
            remove(guest);
        }
        else if (entry != null) enter(reason is 0 or GOODBYE ? ERROR_CODE_ERROR_JOINING_LOBBY_DOESNT_EXIST : reason);
        else if (isLooking)
        {
            isKnocking = isExpected = false;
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
            if (reason == 0) miss(host!);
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
        isLooking = true;
        isKnocking = isExpected = false;
        (askAt, until) = (0, line.Now + FOLLOW_WITHIN);
    }

    void takeOver()
    {
        isLooking = isKnocking = isExpected = false;
        line.Drop(ILine.HOST, GOODBYE);
        host = me;
        clock.forgetAnswers();
        SHA256.HashData([.. line.Secret.Span, .. BitConverter.GetBytes(++opened)], seal);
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
        line.Drop(ILine.EVERYBODY, GOODBYE);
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
        if ((answering.numPlayers, friend.id).CompareTo((numPresent, ownId)) < 0) return;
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
        if (freeSeat(friend) is var seat && seat < 0) return;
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
        if (!isLooking && !isExpected && entry == null) return;
        isLooking = isKnocking = isExpected = hasStoodStill = hasLostFriends = false;
        if (entry != null) enter(0);
        else tellMyData();
        sendUnsent();
    }
}
