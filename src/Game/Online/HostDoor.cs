using System.Security.Cryptography;
using static Qvx.Game.ModelSteamErrorEnum;

namespace Qvx.Game;

/// <summary>Where strangers stand: what a host answers to those who ask, and whom it lets in.</summary>
sealed class HostDoor(RoomCircle circle, ILine line)
{
    const double COMES_IN_WITHIN = 5000;

    readonly PacketReader reader = new();
    readonly PacketWriter writer = new();
    /// <summary>Let in by seat, and not yet here.</summary>
    readonly Dictionary<int, CircleMember> promised = [];
    readonly byte[] seal = new byte[32];
    readonly AddressTally answers = new(most: 20, windowMs: 1000), wrongPasswords = new(most: 5, windowMs: 60_000);
    int opened;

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
        // whoever has another version is told so
        _ = question.readUInt64();
        var id = question.readUInt64();
        var wanted = CircleMember.readAddress(question);
        if (id != 0 && id != room.id || room.key is { IsCompleted: false }) return;
        if (answers.isFull(to, line.Now)) return;
        answers.add(to);
        writer.clear().writeInt32((int)RoomCircle.ANSWER);
        writer.writeUInt64(circle.version);
        writer.writeByte(circle.numPresent);
        writer.writeBool(line.IsOwn(wanted));
        writer.writeUInt64(cookieFor(to));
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

    /// <summary>The seat of whoever may come in, or the reason why not, below 0.</summary>
    public int judge(LineAddress from, ReadOnlySpan<byte> ticket)
    {
        reader.open(ticket);
        if (reader.readUInt64() != circle.version) return -ERROR_CODE_INVALID_NETCODE_VERSION;
        if (!circle.isHost || reader.readUInt64() != room.id) return -ERROR_CODE_ERROR_JOINING_LOBBY_DOESNT_EXIST;
        var cookie = reader.readUInt64();
        var secret = reader.readBytes(LastRoom.IDENTITY).ToArray();
        var proof = reader.readBytes(CircleRoom.KEY).ToArray();
        var guest = new CircleMember { numPlayers = reader.readByte(), bp = (uint)reader.readInt32(), name = CircleMember.readName(reader) };
        guest.inside = CircleMember.readAddress(reader);
        guest.outside = from == guest.inside ? default : from;
        if (reader.isBroken || cookie != cookieFor(from) || guest.numPlayers is < 1 or > RoomCircle.SEATS) return -ERROR_CODE_ERROR_JOINING_LOBBY_UNEXPECTED;
        if (room.isLocked && whyNot(from, cookie, proof) is var refusal && refusal != 0) return -refusal;
        guest.id = BitConverter.ToUInt64(SHA256.HashData(secret));
        // two copies of the game with one save
        if (guest.id == circle.ownId) return -ERROR_CODE_ERROR_ALREADY_IN_LOBBY;
        if (circle.find(guest.id) is { } known) guest.seat = known.seat;
        else if (othersThan(guest).Sum(other => other.numPlayers) + guest.numPlayers > RoomCircle.SEATS || freeSeat(guest) is var seat && seat < 0)
            return -ERROR_CODE_ERROR_JOINING_LOBBY_FULL;
        else guest.seat = seat;
        guest.heardAt = line.Now;
        promised[guest.seat] = guest;
        return guest.seat;
    }

    int whyNot(LineAddress from, ulong cookie, byte[] proof)
    {
        if (wrongPasswords.isFull(from, line.Now)) return ERROR_CODE_ERROR_JOINING_LOBBY_TOO_MANY_ATTEMPTS;
        if (CryptographicOperations.FixedTimeEquals(room.prove(cookie), proof)) return 0;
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
