namespace Qvx.Game;

/// <summary>
/// Takes packets from the circle, checks them once, and keeps them for the next poll. Of what players tell many times a second only the newest
/// counts: whoever stood still need not catch up with all of it.
/// </summary>
public sealed class SocketNetwork : INetwork
{
    const int MOST_WAITING = 512, UPDATES = 24;

    public static readonly SocketNetwork Instance = new();

    readonly List<MetaMultiplayerPacket> waiting = [], polled = [];
    /// <summary>Used in turn: receivers keep the last few of them.</summary>
    readonly Dictionary<ulong, (MetaMultiplayerPacketUpdateGroup[] Groups, int Next)> updates = [];
    readonly List<Action<MetaMultiplayerPacket>> handlers = [];
    MultiplayerRoom? room;

    static RoomCircle circle => SocketMatchmaker.Instance.circle;

    public void InitializeConnection(MultiplayerRoom multiplayerRoom)
    {
        handlers.Clear();
        room = multiplayerRoom;
    }

    public void Dispose()
    {
        handlers.Clear();
        waiting.Clear();
        updates.Clear();
        room = null;
    }

    public void RegisterReceivePacketCallback(Action<MetaMultiplayerPacket> callback) => handlers.Add(callback);
    public void UnregisterReceivePacketCallback(Action<MetaMultiplayerPacket> callback) => handlers.Remove(callback);

    public void SendPacket(ReadOnlySpan<byte> packetData, bool reliable)
    {
        if (room != null) circle.send(packetData, reliable);
    }

    public void SendPacketTo(ulong clientId, ReadOnlySpan<byte> packetData)
    {
        if (room != null) circle.sendTo(clientId, packetData);
    }

    public void PollReceivePackets()
    {
        // a handler may end the room, or poll for another one
        polled.Clear();
        polled.AddRange(waiting);
        waiting.Clear();
        for (var i = 0; i < polled.Count; i++)
            for (var k = 0; k < handlers.Count; k++)
                handlers[k](polled[i]);
    }

    internal bool receive(CircleMember from, PacketReader reader)
    {
        var kind = reader.peekKind();
        if (kind == ModelPacketEnum.ID_UPDATE_PLAYERS) return receiveUpdate(from, reader);
        if (kind >= ModelPacketEnum.ALL.Count || ModelPacketEnum.getFromPacketId(kind) is not { record: { } create } row) return false;
        if (row.isFromHostAlone && from != circle.host) return false;
        var packet = create();
        if (!packet.fromByteArray(reader)) return false;
        // the header speaks for the sender, but for one kind, which names a friend
        if (kind != ModelPacketEnum.ID_PLAYER_RESURRECT) packet.clientId = from.id;
        if (waiting.Count < MOST_WAITING) waiting.Add(packet);
        return true;
    }

    bool receiveUpdate(CircleMember from, PacketReader reader)
    {
        if (!updates.TryGetValue(from.id, out var own))
        {
            // whoever comes and goes is somebody else each time
            foreach (var gone in updates.Keys.Where(id => circle.find(id) == null).ToArray()) updates.Remove(gone);
            own = ([.. Enumerable.Range(0, UPDATES).Select(_ => new MetaMultiplayerPacketUpdateGroup())], 0);
        }
        var group = own.Groups[own.Next];
        if (!group.fromByteArray(reader)) return false;
        group.clientId = from.id;
        foreach (var update in group.updatePackets) update.clientId = from.id;
        updates[from.id] = (own.Groups, (own.Next + 1) % UPDATES);
        for (var i = 0; i < waiting.Count; i++)
            if (waiting[i] is MetaMultiplayerPacketUpdateGroup older && older.clientId == from.id)
            {
                waiting[i] = group;
                return true;
            }
        if (waiting.Count < MOST_WAITING) waiting.Add(group);
        return true;
    }
}
