namespace Qvx.Game;

/// <summary>Rooms: opening, finding, entering and leaving them, and what their members know of each other. Tasks end within a step.</summary>
public interface IMatchMaker
{
    Task<bool> Initialize();
    bool IsInitialized();
    /// <summary>Nobody plays online any more. Whoever has registered below takes that back for itself.</summary>
    void Dispose();
    /// <summary>Critical or not, and a code of <see cref="ModelSteamErrorEnum"/>.</summary>
    void RegisterErrorCallback(Action<bool, int> errorCallback);
    void UnregisterErrorCallback(Action<bool, int> errorCallback);
    void RegisterRoomMemberDataUpdateCallback(Action<MultiplayerClient> roomMemberDataUpdateCallback);
    void UnregisterRoomMemberDataUpdateCallback(Action<MultiplayerClient> roomMemberDataUpdateCallback);
    void RegisterRoomMemberJoinedCallback(Action<MultiplayerClient> roomMemberJoinedCallback);
    void UnregisterRoomMemberJoinedCallback(Action<MultiplayerClient> roomMemberJoinedCallback);
    void RegisterRoomMemberLeftCallback(Action<ulong> roomMemberLeftCallback);
    void UnregisterRoomMemberLeftCallback(Action<ulong> roomMemberLeftCallback);
    void RegisterHostMigrationCallback(Action<ulong> hostMigrationCallback);
    void UnregisterHostMigrationCallback(Action<ulong> hostMigrationCallback);
    Task<BaseRoomData?> CreateRoom(int numActivePlayers, ModelGameDifficulty diff, bool privateRoom);
    Task<CommunityRoomData?> CreateCommunityRoom(int numActivePlayers, string roomName, string password, ModelGameDifficulty diff);
    /// <summary>By the id of a list, or by the code that a friend reads out.</summary>
    Task<BaseRoomData?> JoinRoom(string roomId, string password);
    Task<BaseRoomData?> JoinRandomRoom(int numActivePlayers, ModelGameDifficulty diff);
    /// <summary>Whether the one who is alone in a room open to all should go to others who wait.</summary>
    Task<bool> IsSomebodyWaiting();
    void GetRoomList(ModelGameDifficulty diff, Action<List<BaseRoomData>?> successCallback);
    Task<List<CommunityRoomData>> GetCommunityRoomList(string searchString);
    void LeaveRoom();
    void GetRoomMembers(Action<List<MultiplayerClient>> callback);
    void SetPlayerBP(uint xp);
    void SetLevelIsLoaded(bool isLoaded);
    void SetPlayerReady();
    void OpenFriendsInviteUI();
}

/// <summary>Packets between the members of a room. Each is decoded and checked once, however many handlers there are.</summary>
public interface INetwork
{
    /// <summary>Drops every handler that was registered before.</summary>
    void InitializeConnection(MultiplayerRoom multiplayerRoom);
    void Dispose();
    void RegisterReceivePacketCallback(Action<MetaMultiplayerPacket> callback);
    void UnregisterReceivePacketCallback(Action<MetaMultiplayerPacket> callback);
    void SendPacket(ReadOnlySpan<byte> packetData, bool reliable);
    void SendPacketTo(ulong clientId, ReadOnlySpan<byte> packetData);
    /// <summary>Hands on all that has arrived, in that order.</summary>
    void PollReceivePackets();
}
