/*
 * Keeps one machine's copy of a shared game in step with the host's. The constructor hooks up the
 * matchmaker, which feeds MultiplayerRoomState, and InitializeConnection then brings in the
 * network; until that call, sends are silently dropped. On the host the setters mark roomData as
 * changed and Update sends it, while roster changes and a timer send the topology. On the other
 * machines OnNetworkPacketReceived takes both in. disconnect ends this for good, so another game
 * needs a new room.
 */
namespace Qvx.Game;

/// <summary>
/// This machine's view of the game that it shares: who is in, what the host says of it, and the two services behind both.
/// There is one at a time.
/// </summary>
public class MultiplayerRoom
{
    /// <summary>Milliseconds.</summary>
    public const float TOPOLOGY_SEND_DELAY = 12_000;

    /// <summary>
    /// Set by the constructor and cleared by disconnect only while it still names that room, so
    /// closing an old room late leaves a newer one in place.
    /// </summary>
    public static MultiplayerRoom? Instance;

    public MultiplayerRoomState? roomState;
    public MultiplayerRoomData roomData;
    public IMatchMaker? m_Matchmaker;
    public INetwork? m_Network;
    Action<bool, int>? OnRoomError;
    bool m_disposed, m_RoomDataDirty = true;
    readonly CallbackTimerEffect m_TopologyTimer;
    readonly PacketWriter writer = new();

    public MultiplayerRoom(MultiplayerRoomData data, IMatchMaker matchmaker)
    {
        Instance = this;
        m_Matchmaker = matchmaker;
        matchmaker.RegisterErrorCallback(OnMatchmakingError);
        roomState = new MultiplayerRoomState(matchmaker, OnRoomStateUpdate);
        roomData = data;
        m_TopologyTimer = CallbackTimerEffect.addWaitCallFctToActor(MainGame.dummyActor, OnRoomTopoTimer, TOPOLOGY_SEND_DELAY, false);
        m_TopologyTimer.isLoop = true;
    }

    public bool IsHost() => roomState?.IsHost() == true;

    /// <summary>Handlers of packets that were registered before are gone after this.</summary>
    public void InitializeConnection(bool isLocal)
    {
        m_Network = SocketNetwork.Instance;
        m_Network.InitializeConnection(this);
        m_Network.RegisterReceivePacketCallback(OnNetworkPacketReceived);
        // nobody could be told before
        OnRoomStateUpdate();
    }

    public void RegisterOnRoomErrorCallback(Action<bool, int> cb) => OnRoomError = cb;
    public void UnregisterOnRoomErrorCallback() => OnRoomError = null;
    public void RegisterOnRoomTopologyChangedCallback(Action<RoomMembersChangeEventData> cb) => roomState?.RegisterRoomMemberChangeCallback(cb);
    public void UnregisterOnRoomTopologyChangedCallback(Action<RoomMembersChangeEventData> cb) => roomState?.UnregisterRoomMemberChangeCallback(cb);

    /// <summary>
    /// The assignment is the argument, so it is done by the time change sets the mark. The mark is
    /// set even if the value stays the same.
    /// </summary>
    public void SetGameStarted(bool isStarted) => change(roomData.isGameStarted = isStarted);
    public void SetCurrentSongRoomData(ModelStoryCheckpoint level) => change(roomData.modelSongPlaying = level.nId);
    /// <summary>
    /// Keeps the caller's list, not a copy: adding to it later changes roomData without setting the
    /// mark.
    /// </summary>
    public void SetSongsPlayedRoomData(List<ushort> list) => change(roomData.songsPlayedInRun = list);
    public void SetRoomSeed(int seed) => change(roomData.seed = seed);
    public void SetNumSongPlayedRoomData(int count) => change(roomData.numLevelPlayed = (ushort)count);

    void change<T>(T _) => m_RoomDataDirty = true;

    /// <summary>Once a step, after the packets.</summary>
    public void Update()
    {
        // The mark starts out set, so the host's first Update sends without any setter having run.
        // On other machines it stays set, so one that becomes host sends at its next Update.
        // Several setters within one step cost one packet.
        if (!m_RoomDataDirty || !IsHost()) return;
        m_RoomDataDirty = false;
        SendRoomData();
    }

    public void SendRoomData() => sendPacketReliable(new MetaMultiplayerPacketRoomData { roomData = roomData });

    public void SendRoomTopology()
    {
        if (!m_disposed) sendPacketReliable(new MetaMultiplayerPacketRoomTopo { roomData = roomData });
    }

    public void sendPacketReliable(MetaMultiplayerPacket packet) => send(packet, true);
    public void sendPacketUnreliable(MetaMultiplayerPacket packet) => send(packet, false);

    void send(MetaMultiplayerPacket packet, bool isReliable)
    {
        if (m_Network == null) return;
        packet.write(writer.clear());
        m_Network.SendPacket(writer.written, isReliable);
    }

    /// <summary>To one member alone, who has missed it.</summary>
    public void tell(ulong clientId, MetaMultiplayerPacket packet)
    {
        if (m_Network == null) return;
        packet.write(writer.clear());
        m_Network.SendPacketTo(clientId, writer.written);
    }

    void OnNetworkPacketReceived(MetaMultiplayerPacket packet)
    {
        if (IsHost() || roomState == null) return;
        switch (packet)
        {
            case MetaMultiplayerPacketRoomData room: OnRoomDataUpdate(room.roomData); break;
            // A topology that leaves this machine out is passed over, as is one that comes before
            // myClient is known. The host repeats it every 12 seconds, so a later one can still be
            // taken.
            case MetaMultiplayerPacketRoomTopo topology when topology.memberList.Exists(member => member.clientId == roomState.myClient?.clientId):
                OnRoomDataUpdate(topology.roomData);
                roomState.hasTopology = true;
                PlayerManager.instance.UpdateFromMemberList(topology.memberList, roomState.allClients);
                break;
        }
    }

    public void OnRoomDataUpdate(MultiplayerRoomData data)
    {
        if (data.id != roomData.id) return;
        roomData.CopyFrom(data);
        // The topology brings the same seed again every 12 seconds; the comparison keeps
        // setRoomSeed from being called each time.
        if (MyMath.roomSeed != data.seed) MyMath.setRoomSeed(data.seed);
    }

    void OnRoomStateUpdate()
    {
        if (IsHost()) SendRoomTopology();
    }

    void OnRoomTopoTimer()
    {
        if (!m_disposed && IsHost()) SendRoomTopology();
    }

    void OnMatchmakingError(bool critical, int errorCode)
    {
        // Taken before the teardown, so the handler is still told if closing the room unregisters
        // it. After a critical error it runs when Instance no longer names this room.
        var onError = OnRoomError;
        if (critical) disconnect(true);
        onError?.Invoke(critical, errorCode);
    }

    public void disconnect(bool mustDisposeMatchmaker)
    {
        if (m_disposed) return;
        // Set before anything is torn down, so that a call which comes back in from LeaveRoom or a
        // Dispose ends at the check above.
        m_disposed = true;
        m_TopologyTimer.destroyAndRemoveFromActor();
        if (Instance == this) Instance = null;
        // Has to come while the matchmaker is still usable, because roomState unregisters its
        // callbacks there. The error callback goes before LeaveRoom too, so a failure while
        // leaving is not reported as one of this room.
        roomState?.Dispose();
        roomState = null;
        m_Matchmaker?.UnregisterErrorCallback(OnMatchmakingError);
        m_Matchmaker?.LeaveRoom();
        if (mustDisposeMatchmaker) m_Matchmaker?.Dispose();
        m_Matchmaker = null;
        m_Network?.Dispose();
        m_Network = null;
        var slots = PlayerManager.instance;
        slots.ClearOnlineInformation();
        slots.FillGapsInPlayerList();
        slots.ResetInputPlayers();
    }
}
