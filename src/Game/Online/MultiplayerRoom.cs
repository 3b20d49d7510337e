namespace Qvx.Game;

public class MultiplayerRoom
{
    public static MultiplayerRoom? Instance;
    public readonly RoomData roomData = new();

    public void disconnect(bool mustDisposeMatchmaker) { }
}

public class RoomData
{
    public string id = "";
}

/// <summary>One peer of a room.</summary>
public class MultiplayerClient
{
    public ulong clientId;
    /// <summary>-1 until known.</summary>
    public int numPlayers = -1;
    public string playerName = "";
    public bool isMe;
    public uint bp;
    public bool isLevelLoaded;
}

/// <summary>Which player of which peer sits in which slot.</summary>
public readonly record struct RoomMemberTopoData(string modelPlayerId, ulong clientId, int onlinePlayerId);
