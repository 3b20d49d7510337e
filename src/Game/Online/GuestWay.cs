using static Qvx.Game.ModelSteamErrorEnum;

namespace Qvx.Game;

/// <summary>
/// How a machine gets to a host: it asks where the room is, knocks, and is let in. The same way leads to the next host when one is gone.
/// </summary>
sealed class GuestWay(RoomCircle circle, ILine line, FriendCalls calls, LastRoom? last, Passport passport)
{
    /// <summary>Questions are as long as the longest answer: nobody can be flooded through a room.</summary>
    public const int QUESTION_LENGTH = 80;
    const double ASK_EVERY = 250, ANSWER_WITHIN = 5000, FOLLOW_WITHIN = 3000;
    const int MOST_FOUND = 100;

    enum Step { None, Asking, Knocking, LetIn }

    readonly PacketWriter writer = new();
    /// <summary>What answered since the last search began.</summary>
    public readonly List<CircleRoom> found = [];
    /// <summary>Likewise, but of another version of the game: nobody gets in there.</summary>
    public readonly List<CircleRoom> others = [];
    Step step;
    double askAt, until, answersUntil;
    /// <summary>Ends with 0 in a new room, or with the reason why not. Null for whoever follows its own room to another host.</summary>
    TaskCompletionSource<int>? entry;
    CircleRoom? wanted;
    Invitation wantedAt;
    string password = "";
    CircleMember applicant = new();
    /// <summary>Whom this machine follows when its own room has another host, or the one to which a code leads.</summary>
    CircleMember? nextHost;
    /// <summary>Told when nothing better comes until the end.</summary>
    int lastRefusal;

    /// <summary>Where the last host was found.</summary>
    public LineAddress reached { get; private set; }

    public bool isOpen => step != Step.None;
    public bool isLetIn => step == Step.LetIn;
    public bool isEntering => entry != null;

    public void search()
    {
        found.Clear();
        others.Clear();
        if (line.Open(isForHost: false)) askAll(0);
    }

    public void searchLast()
    {
        if (last == null || !line.Open(isForHost: false)) return;
        foreach (var friend in last.friends) askMember(friend, last.room.id);
        // they may have other addresses by now
        askAll(last.room.id);
    }

    public Task<int> enter(CircleRoom? known, Invitation invitation, string withPassword, CircleMember self)
    {
        (wanted, wantedAt, password, applicant) = (known, known?.address ?? invitation, withPassword, self);
        lastRefusal = ERROR_CODE_ERROR_JOINING_LOBBY_DOESNT_EXIST;
        begin(null, ANSWER_WITHIN);
        entry = new();
        return entry.Task;
    }

    public void follow(CircleMember host) => begin(host, FOLLOW_WITHIN);

    void begin(CircleMember? host, double patience) => (nextHost, step, askAt, until) = (host, Step.Asking, 0, line.Now + patience);

    /// <summary>Whoever waits for the room hears how it ended: 0 when it is in.</summary>
    public void end(int result)
    {
        step = Step.None;
        var waiting = entry;
        entry = null;
        waiting?.SetResult(result);
    }

    void refuse(int reason)
    {
        line.Drop(ILine.HOST, RoomCircle.GOODBYE);
        end(reason);
    }

    public void update(double time)
    {
        endTurn();
        if (step == Step.None) return;
        if (time >= until)
        {
            if (isEntering) refuse(lastRefusal);
            else circle.passOver();
        }
        else if (step == Step.Asking && time >= askAt)
        {
            askAt = time + ASK_EVERY;
            var id = isEntering ? wanted?.id ?? 0 : circle.room.id;
            if (!isEntering) calls.call(nextHost!);
            else if (nextHost == null)
            {
                ask(wantedAt.Address, id);
                // the code may be old, and those who were there know the room by its id
                if (isLastRoom) circle.lost.ForEach(friend => askMember(friend, circle.room.id));
            }
            else askMember(nextHost, id);
            // routers do not lead back inside, and a VPN not to the next room
            askAll(id);
        }
    }

    /// <summary>The code is that of the room in which this machine was before.</summary>
    bool isLastRoom => wanted == null && wantedAt.Secret == circle.room.secret;

    /// <summary>Near by; 0 stands for any room.</summary>
    public void askAll(ulong id) => ask(default, id);

    void ask(LineAddress to, ulong id)
    {
        answersUntil = line.Now + ANSWER_WITHIN;
        writer.clear().writeInt32((int)RoomCircle.QUESTION);
        writer.writeUInt64(circle.version);
        writer.writeUInt64(id);
        // the code of the room before this one is nobody's business
        var invitation = isEntering ? wantedAt : default;
        CircleMember.writeAddress(writer, invitation.Address);
        // near by nobody asks for it, and all would hear it
        writer.writeUInt16(to.IsNone ? 0 : invitation.Secret);
        while (writer.length < QUESTION_LENGTH) writer.writeByte(0);
        line.Ask(to, writer.written);
    }

    void askMember(CircleMember member, ulong id)
    {
        ask(member.inside, id);
        if (!member.outside.IsNone && member.outside != member.inside) ask(member.outside, id);
    }

    /// <summary>Null when nobody has asked, or when it makes no sense.</summary>
    public CircleRoom? readAnswer(LineAddress from, PacketReader reader)
    {
        if (line.Now >= answersUntil) return null;
        var answering = new CircleRoom { address = from, version = reader.readUInt64(), numPlayers = reader.readByte() };
        if (reader.isBroken) return null;
        (answering.isWanted, answering.cookie) = (reader.readBool(), reader.readUInt64());
        answering.read(reader);
        if (!reader.isBroken) return answering;
        // other versions may say more about their rooms, or less: then nothing but that there is one can be told
        return answering.version == circle.version ? null : new CircleRoom
        {
            address = from, version = answering.version, id = (ulong)from.Ip << 16 | (uint)from.Port,
            numPlayers = Math.Min(answering.numPlayers, RoomCircle.SEATS),
        };
    }

    /// <summary>Whoever opened the room to which the code leads is a guest there now, and says who is host.</summary>
    public void goOn(PacketReader reader)
    {
        var id = reader.readUInt64();
        var host = new CircleMember { inside = CircleMember.readAddress(reader), outside = CircleMember.readAddress(reader) };
        if (reader.isBroken || !isEntering || step != Step.Asking || wanted != null) return;
        (wanted, nextHost, askAt) = (new CircleRoom { id = id }, host, 0);
    }

    public void hear(CircleRoom answering)
    {
        if (isEntering && isGoal(answering)) knock(answering);
        else if ((answering.version == circle.version ? found : others) is var rooms && isNew(answering, rooms)) rooms.Add(answering);
    }

    // a room answers two or three times, and perhaps from another address than the one in its code
    bool isGoal(CircleRoom answering) => wanted != null ? answering.id == wanted.id
        : answering.isWanted || answering.address == wantedAt.Address || isLastRoom && answering.id == circle.room.id;

    // one machine has no more rooms than ports
    static bool isNew(CircleRoom answering, List<CircleRoom> rooms) => rooms.Count < MOST_FOUND && !rooms.Exists(known => known.id == answering.id)
        && rooms.Count(known => known.address.Ip == answering.address.Ip) < LineAddress.PORTS;

    /// <summary>At the door of a friend who leads this room now.</summary>
    public void knock(FriendAnswer friend)
    {
        var room = circle.room;
        (room.address, room.cookie) = (friend.From, friend.Number);
        knock(room);
    }

    async void knock(CircleRoom at)
    {
        if (step != Step.Asking) return;
        step = Step.Knocking;
        if (isEntering)
        {
            // whoever did not know that there is a password has not guessed wrong
            var isKnown = password == "" && last?.room.id == at.id;
            var refusal = at.version != circle.version ? ERROR_CODE_INVALID_NETCODE_VERSION
                : at.isLocked && password == "" && !isKnown ? ERROR_CODE_ERROR_JOINING_LOBBY_NOT_ALLOWED : 0;
            if (refusal != 0)
            {
                refuse(refusal);
                return;
            }
            if (isKnown) at.key = last!.room.key;
            else if (at.isLocked) at.setPassword(password);
            var mine = entry;
            // the answer comes back into a step of the game
            while (at.key is { IsCompleted: false }) await nextUpdate();
            if (entry != mine) return;
            circle.turnTo(at);
        }
        var self = isEntering ? applicant : circle.me!;
        writer.clear().writeUInt64(circle.version);
        writer.writeUInt64(at.id);
        writer.writeUInt64(at.cookie);
        CircleMember.writeAddress(writer, at.address);
        var words = at.wordsFor(at.cookie, at.address);
        writer.writeBytes(passport.publicKey);
        writer.writeBytes(passport.sign(words));
        writer.writeBytes(at.prove(words));
        writer.writeByte(self.numPlayers);
        writer.writeInt32((int)self.bp);
        writer.writeText(self.name);
        CircleMember.writeAddress(writer, line.Inside);
        reached = at.address;
        line.Knock(reached, writer.written);
    }

    TaskCompletionSource? turn;

    Task nextUpdate() => (turn ??= new TaskCompletionSource()).Task;

    void endTurn()
    {
        var waiting = turn;
        turn = null;
        waiting?.SetResult();
    }

    /// <summary>The host has opened, and will say who is in. Perhaps this machine has given up meanwhile.</summary>
    public void letIn()
    {
        if (step == Step.Knocking) step = Step.LetIn;
    }

    /// <summary>The line to the host has ended before it said who is in.</summary>
    public void shutOut(int reason)
    {
        // the line on which one was in before may still pass for a good one
        if (reason == ERROR_CODE_ERROR_ALREADY_IN_LOBBY || !isEntering) (step, lastRefusal) = (Step.Asking, reason);
        else refuse(reason is 0 or >= RoomCircle.GOODBYE ? ERROR_CODE_ERROR_JOINING_LOBBY_DOESNT_EXIST : reason);
    }
}
