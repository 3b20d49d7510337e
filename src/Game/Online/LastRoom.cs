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
        if (attempt(() => Storage.Player.Read(NAME)) is not { Length: > 0 } data) return null;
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
        var data = writer.written.ToArray();
        attempt(() => keep(data));
    }

    public static void forget() => attempt(() => Storage.Player.Exists(NAME) && Storage.Player.Read(NAME) is { Length: > 0 } ? keep([]) : null);

    static byte[]? keep(byte[] data)
    {
        Storage.Player.Write(NAME, data);
        return data;
    }

    /// <summary>Without room on the disk one can still play.</summary>
    static byte[]? attempt(Func<byte[]?> deed)
    {
        try
        {
            return deed();
        }
        catch (Exception e) when (e is IOException or UnauthorizedAccessException)
        {
            Log.Debug("The last room cannot be kept: " + e.Message);
            return null;
        }
    }
}
