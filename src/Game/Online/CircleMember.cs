using System.Globalization;

namespace Qvx.Game;

/// <summary>One machine of a circle.</summary>
public sealed class CircleMember
{
    const int LONGEST_NAME = 16;

    /// <summary>0 to 3, for as long as it is in.</summary>
    public int seat;
    public ulong id;
    public string name = "";
    public int numPlayers = 1;
    public uint bp;
    public bool isReady, isLevelLoaded;
    /// <summary>Not in a lobby: perhaps friends play on, and it waits for them there.</summary>
    public bool isInRun;
    public LineAddress inside, outside;
    /// <summary>Its router has opened a port, so that friends from everywhere can come in. Where it is seen from outside says nothing of that.</summary>
    public bool isOpen;
    /// <summary>How many had come into the room before, ever: whoever is gone for a while keeps it.</summary>
    public int arrival;

    /// <summary>Of the host: when its game was last heard and when it came, and whether its line stands.</summary>
    internal double heardAt, cameAt;
    internal bool isAway;
    /// <summary>Gone without a goodbye.</summary>
    internal bool isMissed;
    /// <summary>Nobody looks for him again before that.</summary>
    internal double notBefore;
    /// <summary>Whose guest he is in another part of the room, and when he said so.</summary>
    internal ulong hostNamed;
    internal double namedAt;
    internal readonly Toll toll = new();

    public void write(PacketWriter writer)
    {
        writer.writeByte(seat);
        writer.writeUInt64(id);
        writer.writeText(name);
        writer.writeByte(numPlayers);
        writer.writeInt32((int)bp);
        writer.writeByte((isReady ? 1 : 0) | (isLevelLoaded ? 2 : 0) | (isOpen ? 4 : 0) | (isInRun ? 8 : 0));
        writeAddress(writer, inside);
        writeAddress(writer, outside);
        writer.writeUInt16(arrival);
    }

    internal static CircleMember read(PacketReader reader)
    {
        var member = new CircleMember { seat = reader.readByte(), id = reader.readUInt64(), name = readName(reader), numPlayers = reader.readByte() };
        member.bp = (uint)reader.readInt32();
        var flags = reader.readByte();
        (member.isReady, member.isLevelLoaded, member.isOpen, member.isInRun) = ((flags & 1) != 0, (flags & 2) != 0, (flags & 4) != 0, (flags & 8) != 0);
        (member.inside, member.outside, member.arrival) = (readAddress(reader), readAddress(reader), reader.readUInt16());
        if (member.seat >= RoomCircle.SEATS || member.numPlayers is < 1 or > RoomCircle.SEATS) reader.fail();
        return member;
    }

    internal static void writeAddress(PacketWriter writer, LineAddress address)
    {
        writer.writeInt32((int)address.Ip);
        writer.writeUInt16(address.Port);
    }

    internal static LineAddress readAddress(PacketReader reader) => new((uint)reader.readInt32(), reader.readUInt16());

    /// <summary>Any script, but nothing that would draw outside of its line. No word filter: many a first name has a rude word inside.</summary>
    internal static string readName(PacketReader reader) => clean(reader.readText(LONGEST_NAME));

    internal static string clean(string name, string otherwise = "Player")
    {
        var text = string.Concat(name.Where(letter => !char.IsControl(letter) && char.GetUnicodeCategory(letter) != UnicodeCategory.Format));
        if (text.Length > LONGEST_NAME) text = text[..LONGEST_NAME];
        return text.Trim() == "" ? otherwise : text;
    }

    /// <summary>What the host says. Of its own part a machine knows better.</summary>
    internal void learn(CircleMember news, bool isOwn)
    {
        (seat, name, numPlayers, inside, outside) = (news.seat, news.name, news.numPlayers, news.inside, news.outside);
        if (isOwn) return;
        (bp, isReady, isLevelLoaded, isOpen, isInRun) = (news.bp, news.isReady, news.isLevelLoaded, news.isOpen, news.isInRun);
    }

    internal bool tellsTheSame(CircleMember other) =>
        (name, numPlayers, bp, isReady, isLevelLoaded) == (other.name, other.numPlayers, other.bp, other.isReady, other.isLevelLoaded);
}

/// <summary>Counts what a guest sends. A line that hung for a moment delivers all at once, so the limits are generous.</summary>
sealed class Toll
{
    const int MOST_MESSAGES = 300, MOST_BYTES = 128 * 1024, MOST_WRONG = 20;
    const double WINDOW_MS = 1000, WRONG_WINDOW_MS = 60_000;

    double from, wrongFrom;
    int messages, bytes, wrong;

    /// <summary>False when it is too much.</summary>
    public bool pay(double now, int length)
    {
        if (now - from > WINDOW_MS) (from, messages, bytes) = (now, 0, 0);
        bytes += length;
        return ++messages <= MOST_MESSAGES && bytes <= MOST_BYTES;
    }

    public bool payForWrong(double now)
    {
        if (now - wrongFrom > WRONG_WINDOW_MS) (wrongFrom, wrong) = (now, 0);
        return ++wrong < MOST_WRONG;
    }
}
