/*
 * Watches over what can break an online level: the host going away or falling silent, idle players
 * and a lost controller. The host's pings, and other packets with its id, set back the time that
 * LogicMultiplayerHostPing measures; LogicMultiplayerHostMigration reads that time to give up on a
 * silent host. The other two count updates and act when their limit is reached. What is registered
 * with the room, the network or the input manager is taken back in destroy.
 */
using static Qvx.Game.TextFactory;

namespace Qvx.Game;

/// <summary>While the host is asked for something: does it itself when it becomes host. Nobody waits for a host that is silent.</summary>
public class LogicMultiplayerHostMigration(ActorMultiplayerLevelLogic director) : ActorComponent
{
    const float LIMIT = 10_000;

    Action? m_HostMigrationCallback;
    float silentFor;

    MultiplayerRoom room => director.multiplayerRoom;

    public override void start()
    {
        base.start();
        room.roomState?.RegisterRoomMemberChangeCallback(OnRoomMemberChange);
    }

    /// <summary>
    /// Takes the place of any work still waiting, and the silence is counted from zero again.
    /// </summary>
    public void StartHostMigrationHandling(Action work) => (m_HostMigrationCallback, silentFor) = (work, 0);
    public void StopHostMigrationHandling() => m_HostMigrationCallback = null;

    public override void update()
    {
        base.update();
        if (m_HostMigrationCallback == null) return;
        // Pings come every 4 seconds, so with a living host this falls back to 0 after each one
        // and stays far below the limit. After the last packet it begins to grow at 1 second, and
        // reaches 10,000 ms about 11 seconds after it.
        silentFor = director.LogicMultiplayerHostPing.m_timeWithoutPing < 1 ? 0 : silentFor + GameSpeed.getDeltaTime();
        if (silentFor < LIMIT) return;
        // Cleared before leaving, so that the next update does not ask for the lobby again.
        StopHostMigrationHandling();
        director.TransitionBackToLobby();
    }

    public void OnRoomMemberChange(RoomMembersChangeEventData change)
    {
        if (!change.isHostMigration) return;
        silentFor = 0;
        if (!director.IsHost()) return;
        // The room's data is brought up to date first, because the work that follows runs as host.
        keepRun();
        var work = m_HostMigrationCallback;
        // Emptied before the call, so that the work may itself call StartHostMigrationHandling
        // without losing what it sets.
        m_HostMigrationCallback = null;
        work?.Invoke();
    }

    /// <summary>The last host may have gone before it could say what was finished.</summary>
    void keepRun()
    {
        var played = director.ChallengeSongCompleted.ConvertAll(song => song.nId);
        if (director.isInLobby) return;
        // Writes only when this machine knows of more finished songs than the room: with 3 here
        // and 2 there the room gets all 3. A list longer than the limit before the boss is left
        // out.
        if (played.Count is <= ActorChallengeLevelLogic.NUMBER_LEVEL_BEFORE_BOSS and var count && count > room.roomData.songsPlayedInRun.Count)
        {
            room.SetSongsPlayedRoomData(played);
            room.SetNumSongPlayedRoomData(Math.Max(room.roomData.numLevelPlayed, director.numSongsPlayed));
        }
        room.SetGameStarted(!director.isRunLost);
        // After the end of a song none is current; otherwise the room keeps the one being played
        // here.
        room.SetCurrentSongRoomData(director.logicEndLevel.isGameOver ? ModelStoryCheckpointEnum.NULL : director.logicMultiplayerStartLevel.m_songToPlay);
    }

    public override void destroy()
    {
        if (destroyed) return;
        base.destroy();
        StopHostMigrationHandling();
        room.roomState?.UnregisterRoomMemberChangeCallback(OnRoomMemberChange);
    }
}

/// <summary>The host's sign of life, and how long none has come.</summary>
public class LogicMultiplayerHostPing : ActorComponent
{
    const float EVERY = 4000;

    readonly ActorMultiplayerLevelLogic m_MultiplayerLevelLogic;
    readonly MetaMultiplayerPacketPing m_PingPacket = new();
    CallbackTimerEffect? m_pingTimer;

    /// <summary>Seconds, for guests.</summary>
    public float m_timeWithoutPing { get; private set; }

    public LogicMultiplayerHostPing(ActorMultiplayerLevelLogic director)
    {
        m_MultiplayerLevelLogic = director;
        // Taken once, so the room should know its own client before this is constructed; otherwise
        // the pings carry 0.
        m_PingPacket.clientId = room.roomState?.myClient?.clientId ?? 0;
        room.m_Network?.RegisterReceivePacketCallback(OnPacketReceived);
    }

    MultiplayerRoom room => m_MultiplayerLevelLogic.multiplayerRoom;

    public override void start()
    {
        base.start();
        SendPing();
        // Runs on guests too, as SendPing asks each time who is host: a guest that becomes host
        // pings from the next round on. The timer hangs on the dummy actor and not on the
        // director, so destroy has to remove it.
        m_pingTimer = CallbackTimerEffect.addWaitCallFctToActor(MainGame.dummyActor, SendPing, EVERY, false);
        m_pingTimer.isLoop = true;
    }

    public void SendPing()
    {
        if (m_MultiplayerLevelLogic.IsHost()) room.sendPacketUnreliable(m_PingPacket);
    }

    public override void update()
    {
        base.update();
        m_timeWithoutPing = m_MultiplayerLevelLogic.IsHost() ? 0 : m_timeWithoutPing + GameSpeed.getDeltaTime() / 1000;
    }

    void OnPacketReceived(MetaMultiplayerPacket packet)
    {
        // Any packet that carries the host's id is a sign of life, not only a ping.
        if (room.roomState?.IsHostClientId(packet.clientId) == true) m_timeWithoutPing = 0;
    }

    public override void destroy()
    {
        if (destroyed) return;
        base.destroy();
        m_pingTimer?.destroyAndRemoveFromActor();
        m_pingTimer = null;
        room.m_Network?.UnregisterReceivePacketCallback(OnPacketReceived);
    }
}

/// <summary>Whoever does not play for a minute makes room for others.</summary>
public class LogicMultiplayerInactivity(ActorMultiplayerLevelLogic director, Callback callback) : ActorComponent
{
    Callback? callback = callback;

    public int wait { get; private set; }
    public int waitTotal = 3600;
    public bool destroyOnCall;

    public void Reset() => wait = 0;
    public static bool isNobodyPlaying() => InputManager.isAllControllerInactive();

    /// <summary>
    /// False as soon as one local player with a hero in the level has an idle controller, even if
    /// another one plays. Without any local hero it is true, and nobody is counted as idle.
    /// </summary>
    public static bool IsAnyActivePlayersPlaying()
    {
        foreach (var slot in PlayerManager.instance.metaPlayers)
            if (slot.modelPlayerType.isLocal() && LogicPlayersNormalLevel.getPlayer(slot.modelPlayer) != null && !slot.isControllerActive())
                return false;
        return true;
    }

    public override void update()
    {
        base.update();
        if (IsAnyActivePlayersPlaying() || director.destroyed)
        {
            wait = 0;
            return;
        }
        // Compared for equality, so the callback comes once, at update 3600 by default, and not
        // again until wait has gone back to 0.
        if (++wait != waitTotal) return;
        callback?.call();
        if (destroyOnCall) destroyAndRemoveFromActor();
    }

    public override void destroy()
    {
        base.destroy();
        callback = null;
    }
}

/// <summary>Asks for the controller of this machine's first player when it is gone.</summary>
public class LogicMultiplayerControllerManager(ActorMultiplayerLevelLogic director) : ActorComponent
{
    /// <summary>
    /// Compared with greater-than, so the 3600th update without a controller is the one that ends
    /// the game here.
    /// </summary>
    const int PATIENCE = 3599;

    UI_PopUpNewOkOnly? m_ReconnectPopup;
    int m_ReconnectTimeout;

    public override void start()
    {
        base.start();
        InputManager.PlayerControllerDisconnected += InputManagerOnPlayerControllerDisconnected;
    }

    void InputManagerOnPlayerControllerDisconnected(int playerId)
    {
        // Other local players may lose theirs without a popup.
        if (PlayerManager.instance.GetFirstLocalPlayer()?.modelPlayer.playerId == playerId) DisplayReconnectPopup(playerId);
    }

    public void DisplayReconnectPopup(int playerId)
    {
        // A second loss while the popup is open neither opens another nor starts the count again.
        if (m_ReconnectPopup != null) return;
        m_ReconnectPopup = UI_PopUpNewOkOnly.createQuestionOkOnly(
            ERROR_MSG_DISCONNECTED_CONTROLLER_HEADER.getText(),
            ERROR_MSG_DISCONNECTED_CONTROLLER_MSG1.getText().Replace("[x]", playerId.ToString(System.Globalization.CultureInfo.InvariantCulture)),
            ERROR_MSG_DISCONNECTED_CONTROLLER_MSG2.getText(),
            null);
        m_ReconnectPopup.enableInput(false);
        if (m_ReconnectPopup.child("buttonTutoMc") is { } prompt) prompt.visible = false;
        m_ReconnectTimeout = 0;
    }

    public override void update()
    {
        base.update();
        if (m_ReconnectPopup == null) return;
        // A keyboard will do as well as a controller. If there is no first local player at all,
        // the count goes on.
        if (PlayerManager.instance.GetFirstLocalPlayer() is { } own && (own.hasAController() || own.hasKeyboard())) HideReconnectPopup();
        else if (++m_ReconnectTimeout > PATIENCE) KickToMainMenu();
    }

    public void HideReconnectPopup()
    {
        m_ReconnectPopup?.onOk();
        m_ReconnectPopup = null;
        m_ReconnectTimeout = 0;
    }

    void KickToMainMenu()
    {
        // Closes the popup first, which also ends the counting, so leaving happens once.
        HideReconnectPopup();
        director.leaveWith(ERROR_MSG_ONLINE_CONTROLLER_DISCONNECT_MSG1.getText(), ERROR_MSG_ONLINE_CONTROLLER_DISCONNECT_MSG2.getText());
    }

    public override void destroy()
    {
        if (destroyed) return;
        base.destroy();
        // The event belongs to the class and not to an instance, so it would keep this object
        // alive and calling after the level is gone.
        InputManager.PlayerControllerDisconnected -= InputManagerOnPlayerControllerDisconnected;
        m_ReconnectPopup = null;
    }
}
