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

/// <summary>What the members of a room know of each other.</summary>
public class MultiplayerRoomState
{
    public event Action<ModelPlayer>? MemberDataChanged;

    public void tellMemberDataChanged(ModelPlayer player) => MemberDataChanged?.Invoke(player);
}

/// <summary>Lists the players of an online level.</summary>
public class UI_OnlinePlayersInfo : UIBase
{
    public void refreshPlayer(ModelPlayer player) => refresh();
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
