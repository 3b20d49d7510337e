/*
 * Tracks the members of a room from what the matchmaker reports and gives them player slots. The
 * constructor takes the first member list; joins, leaves, data updates and host changes arrive as
 * callbacks afterwards. A newcomer is listed in allClients at once, but gets a slot in
 * PlayerManager, and is announced to listeners, only if isKnownFriend agrees. Dispose unhooks the
 * callbacks and empties the room.
 */
namespace Qvx.Game;

/// <summary>Who came or left, or that another machine is host now.</summary>
public readonly record struct RoomMembersChangeEventData(bool isHostMigration, ulong memberJoined, ulong memberLeft);

/// <summary>Who is in the room.</summary>
public class MultiplayerRoomState
{
    public readonly List<MultiplayerClient> allClients = [];
    public MultiplayerClient? myClient, hostClient;
    /// <summary>This machine knows who sits in which slot.</summary>
    public bool hasTopology;
    public Action? callbackOnRefresh;
    Action<RoomMembersChangeEventData>? callbackOnRoomMemberChange;
    Action<ModelPlayer>? callbackOnRoomMemberDataChange;
    IMatchMaker? matchmaker;

    static PlayerManager slots => PlayerManager.instance;

    public MultiplayerRoomState(IMatchMaker? matchmaker, Action? refresh)
    {
        if (matchmaker == null) return;
        this.matchmaker = matchmaker;
        matchmaker.GetRoomMembers(takeMembers);
        matchmaker.RegisterRoomMemberJoinedCallback(addClients);
        matchmaker.RegisterRoomMemberLeftCallback(OnRoomMemberLeft);
        matchmaker.RegisterHostMigrationCallback(OnHostMigration);
        matchmaker.RegisterRoomMemberDataUpdateCallback(OnRoomMemberDataUpdate);
        // Set last, so the members of the first list cause no refresh; MultiplayerRoom makes up
        // for it in InitializeConnection.
        callbackOnRefresh = refresh;
    }

    void takeMembers(List<MultiplayerClient> members)
    {
        // a friend may be in before this machine has looked at its own room
        hasTopology |= members.Exists(member => member is { isMe: true, isHost: true });
        foreach (var member in members)
        {
            allClients.Add(member);
            if (member.isMe)
            {
                myClient ??= member;
                slots.AddOnlineInfosToLocalPlayers(member.playerName, member.clientId);
            }
            if (member.isHost) hostClient = member;
            if (isKnownFriend(member)) slots.AddClientPlayer(member);
        }
    }

    /// <summary>
    /// A slot takes three things: the topology is known, the client is another machine, and this
    /// machine is host or the client is ready. A guest still waiting for its first topology
    /// therefore lists a friend without a slot, while a host does not wait for the friend to be
    /// ready.
    /// </summary>
    bool isKnownFriend(MultiplayerClient client) => hasTopology && !client.isMe && isHostOrReady(client);

    /// <summary>
    /// While hostClient is set, it alone decides; the list is searched only when it is null.
    /// </summary>
    public bool IsHost() => hostClient is { } host ? host is { isHost: true, isMe: true } : allClients.Exists(client => client is { isHost: true, isMe: true });
    public bool IsHostClientId(ulong clientId) => hostClient?.clientId == clientId;
    public bool isHostOrReady(MultiplayerClient client) => IsHost() || client.isReady;
    public MultiplayerClient? getClientFromId(ulong clientId) => MultiplayerClient.getClientFromList(clientId, allClients);

    public void RegisterRoomMemberChangeCallback(Action<RoomMembersChangeEventData> cb) => callbackOnRoomMemberChange += cb;
    public void UnregisterRoomMemberChangeCallback(Action<RoomMembersChangeEventData> cb) => callbackOnRoomMemberChange -= cb;
    public void RegisterRoomMemberDataChangeCallback(Action<ModelPlayer> cb) => callbackOnRoomMemberDataChange += cb;
    public void UnregisterRoomMemberDataChangeCallback(Action<ModelPlayer> cb) => callbackOnRoomMemberDataChange -= cb;

    public static int getNumPlayers() => slots.getNumActivePlayers();
    public static int getNumOnlinePlayers() => slots.getNumOnlinePlayers();
    public static int getLocalPlayers() => slots.getNumLocalPlayers();
    public static int getTotalPlayerNeeded() => ModelPlayerEnum.getPlayerMaxPerGame();
    public static int getMissingPlayers() => getTotalPlayerNeeded() - getNumPlayers();

    public void addClients(MultiplayerClient client)
    {
        if (getClientFromId(client.clientId) != null) return;
        allClients.Add(client);
        if (!isKnownFriend(client)) return;
        slots.AddClientPlayer(client);
        // 0 fills the side that does not apply: client 7 joining gives (false, 7, 0), its leaving
        // (false, 0, 7), and a change of host (true, 0, 0).
        callbackOnRoomMemberChange?.Invoke(new(false, client.clientId, 0));
        callbackOnRefresh?.Invoke();
    }

    public void OnRoomMemberLeft(ulong clientId)
    {
        // Comes before the lookup, so the host is forgotten even if it is not in the list.
        // hostClient then stays null until OnHostMigration names a listed client.
        if (IsHostClientId(clientId)) forgetHost();
        if (getClientFromId(clientId) is not { } client) return;
        slots.RemoveClientPlayers(client);
        allClients.Remove(client);
        callbackOnRoomMemberChange?.Invoke(new(false, 0, clientId));
        callbackOnRefresh?.Invoke();
    }

    void forgetHost()
    {
        // The flag has to go as well, since IsHost falls back on the flags in allClients once
        // hostClient is null.
        if (hostClient != null) hostClient.isHost = false;
        hostClient = null;
    }

    public void OnHostMigration(ulong newHostId)
    {
        forgetHost();
        if (getClientFromId(newHostId) is { } client)
        {
            hostClient = client;
            client.isHost = true;
        }
        // The host is the one that sends the topology, so a machine that becomes host has none to
        // wait for. The |= keeps a topology that was already known.
        hasTopology |= IsHost();
        callbackOnRoomMemberChange?.Invoke(new(true, 0, 0));
    }

    public void OnRoomMemberDataUpdate(MultiplayerClient client)
    {
        // The update may bring a new object for the same clientId. The list, myClient and
        // hostClient all move on to it, because isHost is written through hostClient but may be
        // read through the list.
        var i = allClients.FindIndex(client.isEquals);
        if (i >= 0) allClients[i] = client;
        if (client.isEquals(myClient)) myClient = client;
        if (client.isEquals(hostClient)) hostClient = client;
        if (!isKnownFriend(client)) return;
        slots.AddClientPlayer(client);
        // Listeners hear of the client's player 0, and only if that player has a slot; the refresh
        // follows either way.
        if (slots.getFromClientIdAndPlayerId(client.clientId, 0) is { } slot) callbackOnRoomMemberDataChange?.Invoke(slot.modelPlayer);
        callbackOnRefresh?.Invoke();
    }

    public void Dispose()
    {
        // Delegates are equal when target and method are, so naming the methods again removes what
        // the constructor registered. A second Dispose finds no matchmaker and skips this.
        matchmaker?.UnregisterRoomMemberJoinedCallback(addClients);
        matchmaker?.UnregisterRoomMemberLeftCallback(OnRoomMemberLeft);
        matchmaker?.UnregisterHostMigrationCallback(OnHostMigration);
        matchmaker?.UnregisterRoomMemberDataUpdateCallback(OnRoomMemberDataUpdate);
        matchmaker = null;
        allClients.Clear();
        callbackOnRefresh = null;
        myClient = hostClient = null;
        callbackOnRoomMemberChange = null;
        callbackOnRoomMemberDataChange = null;
    }
}
