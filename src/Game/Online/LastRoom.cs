namespace Qvx.Game;

/// <summary>
/// What it takes to come back after a crash, or when the window was closed too early: the room, its key, who was there, who one was to them,
/// and how the songs went that are done.
/// </summary>
public sealed class LastRoom
{
    const string NAME = "friends";
    const int VERSION = 2;
    public const int IDENTITY = 16;

    public byte[] identity = [];
    public CircleRoom room = new();
    public List<CircleMember> friends = [];
    public FinishedSongs finished = new();

    /// <summary>Null when there is none, or it was left on purpose.</summary>
    public static LastRoom? read()
    {
        if (bytes() is not { Length: > 0 } data) return null;
        var reader = new PacketReader(data);
        if (reader.readByte() != VERSION) return null;
        var last = new LastRoom { identity = reader.readBytes(IDENTITY).ToArray() };
        last.room.read(reader);
        if (last.room.isLocked) last.room.key = Task.FromResult(reader.readBytes(CircleRoom.KEY).ToArray());
        for (var left = reader.readByte(); left > 0 && !reader.isBroken; left--) last.friends.Add(CircleMember.read(reader));
        last.finished.read(reader);
        return reader.isBroken || last.friends.Count == 0 ? null : last;
    }

    public void write()
    {
        var writer = new PacketWriter();
        writer.writeByte(VERSION);
        writer.writeBytes(identity);
        room.write(writer);
        if (room.isLocked) writer.writeBytes(room.key!.Result);
        writer.writeByte(friends.Count);
        foreach (var friend in friends) friend.write(writer);
        finished.write(writer);
        Storage.Player.WriteSoon(NAME, writer.written.ToArray());
    }

    public static void forget()
    {
        if (bytes() is { Length: > 0 }) Storage.Player.WriteSoon(NAME, []);
    }

    static byte[]? bytes()
    {
        try
        {
            return Storage.Player.Read(NAME);
        }
        catch (Exception e) when (e is IOException or UnauthorizedAccessException)
        {
            Log.Debug("The last room cannot be read: " + e.Message);
            return null;
        }
    }
}
