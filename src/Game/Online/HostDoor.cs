using System.Security.Cryptography;
using static Qvx.Game.ModelSteamErrorEnum;

namespace Qvx.Game;

/// <summary>Where strangers stand: what those who are in the room answer to them, and whom the host lets in.</summary>
sealed class HostDoor
{
    const double COMES_IN_WITHIN = 5000, PRESENT_WITHIN = 2500, STAYS_OUT_FOR = 60_000;

    readonly PacketReader reader = new();
    readonly PacketWriter writer = new();
    /// <summary>Let in by seat, and not yet here.</summary>
    readonly Dictionary<int, CircleMember> promised = [];
    readonly byte[] seal = new byte[32];
    readonly AddressTally answers = new(most: 20, windowMs: 1000), knocks = new(most: 20, windowMs: 1000);
    readonly AddressTally wrongPasswords = new(most: 5, windowMs: 60_000), wrongSecrets = new(most: 5, windowMs: 60_000);
    /// <summary>A question is asked again and again.</summary>
    (uint, int) lastWrongSecret;
    /// <summary>By seat.</summary>
    readonly LineAddress[] cameFrom = new LineAddress[RoomCircle.SEATS];
    /// <summary>Until when; of those who were thrown out.</summary>
    readonly Dictionary<uint, double> outcasts = [];
    readonly RoomCircle circle;
    readonly ILine line;
    int opened;

    public HostDoor(RoomCircle circle, ILine line)
    {
        (this.circle, this.line) = (circle, line);
        renewSeal();
    }

    CircleRoom room => circle.room;

    /// <summary>What was handed out before is void. Drawn anew each time, also for the room itself.</summary>
    public ReadOnlySpan<byte> renewSeal()
    {
        SHA256.HashData([.. line.Secret.Span, .. BitConverter.GetBytes(++opened)], seal);
        return seal;
    }

    public void forgetPromises() => promised.Clear();

    /// <summary>Also by another way than the one that was looked for: the code of a room holds one address, and a machine may have several.</summary>
    public void answer(LineAddress to, PacketReader question)
    {
        if (!isForThisRoom(to, question, out var wanted) || room.key is { IsCompleted: false }) return;
        writer.clear().writeInt32((int)RoomCircle.ANSWER);
        writer.writeUInt64(circle.version);
        writer.writeByte(circle.numPresent);
        // not every router leads back inside, to the friend whose code it is
        writer.writeBool(isKnownAs(wanted) || !wanted.IsNone && circle.members.Exists(member => member.outside == wanted));
        writer.writeUInt64(numberFor(to));
        room.write(writer);
        line.Ask(to, writer.written);
    }

    /// <summary>A code is written down, and the room may go on elsewhere. Whoever is asked for his own address knows where.</summary>
    public void pointToHost(LineAddress to, PacketReader question)
    {
        if (!isForThisRoom(to, question, out var wanted) || !isKnownAs(wanted)) return;
        writer.clear().writeInt32((int)RoomCircle.POINTER);
        writer.writeUInt64(room.id);
        CircleMember.writeAddress(writer, circle.host!.inside);
        CircleMember.writeAddress(writer, circle.host.outside);
        line.Ask(to, writer.written);
    }

    bool isForThisRoom(LineAddress from, PacketReader question, out LineAddress wanted)
    {
        // whoever has another version is told so
        _ = question.readUInt64();
        var id = question.readUInt64();
        wanted = CircleMember.readAddress(question);
        return (id == 0 ? mayAsk(from, question.readUInt16()) : id == room.id) && mayAnswer(from);
    }

    /// <summary>Nobody gets more than he can use.</summary>
    public bool mayAnswer(LineAddress from)
    {
        if (answers.isFull(from, line.Now)) return false;
        answers.add(from);
        return true;
    }

    /// <summary>
    /// Routers open a port to the whole world: from there one names the secret of the room, or its id, which only those know who were in it.
    /// Without an answer nobody can knock. Whoever is near a guest may be far from the host.
    /// </summary>
    bool mayAsk(LineAddress from, int secret)
    {
        if (circle.isHost && line.IsNear(from)) return true;
        // a call to everybody near by names none
        if (secret == 0 || wrongSecrets.isFull(from, line.Now)) return false;
        if (secret == room.secret) return true;
        if (lastWrongSecret != (from.Ip, secret)) wrongSecrets.add(from);
        lastWrongSecret = (from.Ip, secret);
        return false;
    }

    /// <summary>Whoever says it can be reached there. So nobody has to be remembered.</summary>
    public ulong numberFor(LineAddress address)
    {
        Span<byte> hash = stackalloc byte[32];
        HMACSHA256.HashData(seal, [.. BitConverter.GetBytes(address.Ip), .. BitConverter.GetBytes(address.Port)], hash);
        return BitConverter.ToUInt64(hash);
    }

    /// <summary>The seat of whoever may come in, or the reason why not, below 0.</summary>
    public int judge(LineAddress from, ReadOnlySpan<byte> ticket)
    {
        reader.open(ticket);
        if (reader.readUInt64() != circle.version) return -ERROR_CODE_INVALID_NETCODE_VERSION;
        if (!circle.isHost || reader.readUInt64() != room.id) return -ERROR_CODE_ERROR_JOINING_LOBBY_DOESNT_EXIST;
        var cookie = reader.readUInt64();
        // whoever is nowhere costs nothing more
        if (cookie != numberFor(from)) return -ERROR_CODE_ERROR_JOINING_LOBBY_UNEXPECTED;
        var knockedAt = CircleMember.readAddress(reader);
        var key = reader.readBytes(Passport.KEY).ToArray();
        var signature = reader.readBytes(Passport.SIGNATURE).ToArray();
        var proof = reader.readBytes(CircleRoom.KEY).ToArray();
        var guest = new CircleMember { numPlayers = reader.readByte(), bp = (uint)reader.readInt32(), name = CircleMember.readName(reader) };
        guest.inside = CircleMember.readAddress(reader);
        guest.outside = from == guest.inside ? default : from;
        if (reader.isBroken || guest.numPlayers is < 1 or > RoomCircle.SEATS) return -ERROR_CODE_ERROR_JOINING_LOBBY_UNEXPECTED;
        if (isOutcast(from) || knocks.isFull(from, line.Now)) return -ERROR_CODE_ERROR_JOINING_LOBBY_TOO_MANY_ATTEMPTS;
        knocks.add(from);
        var words = room.wordsFor(cookie, knockedAt);
        if (room.isLocked && whyNot(from, words, proof) is var refusal && refusal != 0) return -refusal;
        if (!isThisDoor(knockedAt) || !Passport.isSigned(words, key, signature)) return -ERROR_CODE_ERROR_JOINING_LOBBY_UNEXPECTED;
        guest.id = Passport.idOf(key);
        // two copies of the game with one save; whoever comes back was silent before
        if (guest.id == circle.ownId || circle.find(guest.id) is { isAway: false } present && line.Now - present.heardAt < PRESENT_WITHIN)
            return -ERROR_CODE_ERROR_ALREADY_IN_LOBBY;
        if (circle.find(guest.id) is { } known) guest.seat = known.seat;
        else if (othersThan(guest).Sum(other => other.numPlayers) + guest.numPlayers > RoomCircle.SEATS || freeSeat(guest) is var seat && seat < 0)
            return -ERROR_CODE_ERROR_JOINING_LOBBY_FULL;
        else guest.seat = seat;
        guest.heardAt = line.Now;
        promised[guest.seat] = guest;
        cameFrom[guest.seat] = from;
        return guest.seat;
    }

    /// <summary>
    /// Otherwise somebody near by has let a friend knock at his own door, and passes on what he heard. Of a port that was forwarded by hand
    /// nobody knows the address.
    /// </summary>
    public bool isThisDoor(LineAddress knockedAt) => isKnownAs(knockedAt) || line.Outside.IsNone && !line.IsNear(knockedAt);

    bool isKnownAs(LineAddress address) => line.IsOwn(address) || !address.IsNone && address == seenAt;

    /// <summary>Where a host has seen this machine: its friends come by that way, and so may whoever has an old code.</summary>
    public LineAddress seenAt;

    public void keepOut(CircleMember guest) => outcasts[cameFrom[guest.seat].Ip] = line.Now + STAYS_OUT_FOR;

    bool isOutcast(LineAddress from) => outcasts.TryGetValue(from.Ip, out var until) && line.Now < until;

    int whyNot(LineAddress from, byte[] words, byte[] proof)
    {
        if (wrongPasswords.isFull(from, line.Now)) return ERROR_CODE_ERROR_JOINING_LOBBY_TOO_MANY_ATTEMPTS;
        if (CryptographicOperations.FixedTimeEquals(room.prove(words), proof)) return 0;
        wrongPasswords.add(from);
        return ERROR_CODE_ERROR_JOINING_LOBBY_NOT_ALLOWED;
    }

    /// <summary>Who is in, or just coming through the door.</summary>
    IEnumerable<CircleMember> othersThan(CircleMember guest) => circle.members.Concat(promised.Values.Where(coming =>
        coming.id != guest.id && circle.find(coming.id) == null && line.Now - coming.heardAt < COMES_IN_WITHIN));

    public int freeSeat(CircleMember guest)
    {
        for (var seat = 0; seat < RoomCircle.SEATS; seat++)
            if (othersThan(guest).All(other => other.seat != seat))
                return seat;
        return -1;
    }

    /// <summary>Null when nobody was let in for that seat.</summary>
    public CircleMember? welcome(int seat) => promised.Remove(seat, out var guest) ? guest : null;
}

/// <summary>How often each address has done something within a while: a stranger's count must not keep friends out.</summary>
sealed class AddressTally(int most, double windowMs)
{
    const int MOST_ADDRESSES = 100;

    readonly Dictionary<uint, int> counts = [];
    double from;

    // whoever comes with ever new addresses has one count for all of them
    uint keyOf(LineAddress address) => counts.Count < MOST_ADDRESSES || counts.ContainsKey(address.Ip) ? address.Ip : 0;

    public bool isFull(LineAddress address, double now)
    {
        if (now - from > windowMs)
        {
            from = now;
            counts.Clear();
        }
        return counts.GetValueOrDefault(keyOf(address)) >= most;
    }

    public void add(LineAddress address)
    {
        var key = keyOf(address);
        counts[key] = counts.GetValueOrDefault(key) + 1;
    }
}
