using System.Security.Cryptography;
using static Qvx.Game.ModelSteamErrorEnum;

namespace Qvx.Game;

/// <summary>Where strangers stand: what a host answers to those who ask, and whom it lets in.</summary>
sealed class HostDoor(RoomCircle circle, ILine line)
{
    const double COMES_IN_WITHIN = 5000;
    const int MOST_ANSWERS = 20, MOST_PASSWORDS = 5;

    readonly PacketReader reader = new();
    readonly PacketWriter writer = new();
    /// <summary>Let in by seat, and not yet here.</summary>
    readonly Dictionary<int, CircleMember> promised = [];
    readonly byte[] seal = new byte[32];
    int opened, answers, wrongPasswords;
    double answersFrom, passwordsFrom;

    CircleRoom room => circle.currentRoom;

    /// <summary>What was handed out before is void. Drawn anew each time, also for the room itself.</summary>
    public ReadOnlySpan<byte> renewSeal()
    {
        SHA256.HashData([.. line.Secret.Span, .. BitConverter.GetBytes(++opened)], seal);
        return seal;
    }

    public void forgetPromises() => promised.Clear();

    public void answer(LineAddress to)
    {
        if (line.Now - answersFrom > 1000) (answersFrom, answers) = (line.Now, 0);
        if (++answers > MOST_ANSWERS) return;
        writer.clear().writeInt32((int)RoomCircle.ANSWER);
        writer.writeUInt16(RoomCircle.NETCODE_VERSION);
        writer.writeByte(circle.numPresent);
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

    /// <summary>The seat of whoever may come in, or the reason why not, below 0.</summary>
    public int judge(LineAddress from, ReadOnlySpan<byte> ticket)
    {
        reader.open(ticket);
        if (reader.readUInt16() != RoomCircle.NETCODE_VERSION) return -ERROR_CODE_INVALID_NETCODE_VERSION;
        if (!circle.isHost || reader.readUInt64() != room.id) return -ERROR_CODE_ERROR_JOINING_LOBBY_DOESNT_EXIST;
        var cookie = reader.readUInt64();
        var secret = reader.readBytes(RoomCircle.SECRET).ToArray();
        var proof = reader.readBytes(CircleRoom.KEY).ToArray();
        var guest = new CircleMember { numPlayers = reader.readByte(), bp = (uint)reader.readInt32(), name = CircleMember.readName(reader) };
        guest.inside = CircleMember.readAddress(reader);
        guest.outside = from == guest.inside ? default : from;
        if (reader.isBroken || cookie != cookieFor(from) || guest.numPlayers is < 1 or > RoomCircle.SEATS) return -ERROR_CODE_ERROR_JOINING_LOBBY_UNEXPECTED;
        if (room.isLocked && !isRightPassword(cookie, proof, out var refusal)) return -refusal;
        guest.id = BitConverter.ToUInt64(SHA256.HashData(secret));
        if (circle.find(guest.id) is { } known && known != circle.me) guest.seat = known.seat;
        else if (circle.members.Sum(member => member.numPlayers) + guest.numPlayers > RoomCircle.SEATS || freeSeat(guest) is var seat && seat < 0)
            return -ERROR_CODE_ERROR_JOINING_LOBBY_FULL;
        else guest.seat = seat;
        guest.heardAt = line.Now;
        promised[guest.seat] = guest;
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
    public int freeSeat(CircleMember guest)
    {
        for (var seat = 0; seat < RoomCircle.SEATS; seat++)
            if (!circle.members.Exists(member => member.seat == seat) && !isPromised(seat, guest))
                return seat;
        return -1;
    }

    bool isPromised(int seat, CircleMember guest) =>
        promised.TryGetValue(seat, out var other) && other.id != guest.id && line.Now - other.heardAt < COMES_IN_WITHIN;

    /// <summary>Null when nobody was let in for that seat.</summary>
    public CircleMember? welcome(int seat) => promised.Remove(seat, out var guest) ? guest : null;
}
