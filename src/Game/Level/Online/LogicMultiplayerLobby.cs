/*
 * Holds the players between two runs while m_InLobby is set, and ends in ExitLobby. InitLobby
 * opens the screen and the host's StartNewRun resets the room's run data. From then on update
 * either runs the host's clock down (global matchmaking) or counts how long the start key is held.
 * ExitLobby closes the screen, lets the host announce the start and hands over to InitializeRun.
 * The room callbacks taken in the constructor are given back in destroy.
 */
namespace Qvx.Game;

/// <summary>Between two runs: everybody meets, and the host says when it begins.</summary>
public class LogicMultiplayerLobby : ActorComponent
{
    public const float LOBBY_WAIT_TIME = 15;
    /// <summary>The key that starts the run is a dash as well, and on a pad it asks whether to quit: only a long press starts.</summary>
    public const int HOLD_TO_START = 40;
    /// <summary>
    /// The tick runs from 0 to LAST_TICK and wraps, and the time is sent at 0, 30 and 60.
    /// </summary>
    const int SEND_EVERY = 30, LAST_TICK = 60;

    public readonly ActorMultiplayerLevelLogic levelLogic;
    bool m_InLobby;
    float m_waitTimeLeft;
    int m_hostSendTick, heldFor;
    public UI_Lobby? lobbyUI { get; private set; }

    public LogicMultiplayerLobby(ActorMultiplayerLevelLogic director)
    {
        levelLogic = director;
        room.roomState?.RegisterRoomMemberChangeCallback(OnRoomMemberChange);
        room.roomState?.RegisterRoomMemberDataChangeCallback(OnRoomMemberDataChange);
    }

    MultiplayerRoom room => levelLogic.multiplayerRoom;
    bool isPublic => levelLogic.mode == (int)MultiplayerModeEnum.OnlineGlobalMatchmaking;
    LogicMultiplayerSendReliablePacket sender => levelLogic.logicMultiplayerSendEventPackets;

    public bool InLobby => m_InLobby;
    public bool IsInLobbyIdle => lobbyUI?.IsInLobbyIdle() == true;
    public bool IsQuitPopupDisplayed() => levelLogic.logicUIMultiplayerPause.IsQuitPopupDisplayed;
    public void SetWaitTime(float seconds) => m_waitTimeLeft = seconds;
    public static int GenerateSeed() => MetaExternalRequestMatchMaking.GenerateSeed();

    /// <summary>How far a long press has come, 0 to 1.</summary>
    public float startPressed => Math.Min(1, heldFor / (float)HOLD_TO_START);

    /// <summary>
    /// The flag must be up before StartNewRun, which returns at once outside the lobby, and the
    /// screen must exist before the first countDown, which uses it unchecked.
    /// </summary>
    public void InitLobby()
    {
        Log.Info("initLobby");
        m_InLobby = true;
        m_waitTimeLeft = LOBBY_WAIT_TIME;
        lobbyUI = new UI_Lobby(levelLogic);
        if (levelLogic.IsHost()) StartNewRun();
        levelLogic.publishProgress();
        QVXRichPresence.UpdatePresence();
    }

    public void StartNewRun()
    {
        if (!levelLogic.IsHost() || !m_InLobby) return;
        room.SetGameStarted(false);
        room.SetCurrentSongRoomData(ModelStoryCheckpointEnum.NULL);
        room.SetNumSongPlayedRoomData(0);
        room.SetSongsPlayedRoomData([]);
        sender.sendStartNewRun();
    }

    public override void update()
    {
        base.update();
        if (!m_InLobby) return;
        if (isPublic) countDown();
        else listen();
    }

    void countDown()
    {
        if (levelLogic.IsHost())
        {
            // The wait is kept in seconds and the step comes in milliseconds: a step of 20 takes
            // 0.02 off the 15.
            m_waitTimeLeft -= GameSpeed.getDeltaTime() / 1000;
            if (m_waitTimeLeft <= 0)
            {
                ExitLobby(null);
                // ExitLobby has set lobbyUI to null, so going on to the lines below would fail.
                return;
            }
            if (m_hostSendTick % SEND_EVERY == 0) sender.sendLobbyUpdate(m_waitTimeLeft);
            if (++m_hostSendTick > LAST_TICK) m_hostSendTick = 0;
        }
        // Guests don't count themselves: they show what SetWaitTime last got from the host's
        // packet.
        lobbyUI!.m_waitTimeLeft = m_waitTimeLeft;
        lobbyUI.refreshAllButBanks();
    }

    void listen()
    {
        if (IsQuitPopupDisplayed() || !IsInLobbyIdle)
        {
            heldFor = 0;
            return;
        }
        var players = PlayerManager.instance;
        // One step without the key, or not being host, puts the count back to 0, so it takes 40
        // updates in a row.
        heldFor = levelLogic.IsHost() && players.isActionDownByAnyPlayer(ModelControlActionEnum.UI_START_ONLINE_GAME) ? heldFor + 1 : 0;
        if (heldFor >= HOLD_TO_START) ExitLobby(null);
        else if (CanInviteFriends() && players.isActionDoneByAnyPlayer(ModelControlActionEnum.UI_INVITE_FRIENDS)) invite();
    }

    /// <summary>
    /// Starts without the long press, but under the same conditions of host, friends' mode and no
    /// quit question.
    /// </summary>
    public void CheckStartGame()
    {
        if (m_InLobby && !isPublic && levelLogic.IsHost() && !IsQuitPopupDisplayed()) ExitLobby(null);
    }

    public void CheckInviteFriends()
    {
        if (m_InLobby && !isPublic && CanInviteFriends() && !IsQuitPopupDisplayed()) invite();
    }

    void invite()
    {
        OpenInviteFriends();
        lobbyUI?.sayCopied();
    }

    public bool CanInviteFriends() =>
        levelLogic.mode == (int)MultiplayerModeEnum.OnlineWithFriends && HasFreeSeat() && ActorMultiplayerLevelLogic.circle.code != "";
    public static bool HasFreeSeat() => PlayerManager.instance.getNumActivePlayers() < ModelPlayerEnum.getPlayerMaxPerGame();

    public static void OpenInviteFriends() => MainGame.instance.GetMatchMaker().OpenFriendsInviteUI();

    /// <summary>With a song for whoever comes while one is played.</summary>
    public void ExitLobby(ModelStoryCheckpoint? songToPlay)
    {
        // Callers needn't ask where they are: outside the lobby this does nothing, and with the
        // flag lowered first a second call can't start the run twice.
        if (!m_InLobby) return;
        m_InLobby = false;
        lobbyUI?.Close();
        lobbyUI = null;
        ActorMultiplayerLevelLogic.circle.tell(me => me.isInRun = true);
        if (levelLogic.IsHost())
        {
            room.SetGameStarted(true);
            sender.sendGameStarted();
        }
        levelLogic.logicMultiplayerStartLevel.InitializeRun(songToPlay);
    }

    void OnRoomMemberChange(RoomMembersChangeEventData change)
    {
        if (!m_InLobby || !change.isHostMigration || !levelLogic.IsHost()) return;
        // Has to be read before StartNewRun sets the room back to not started. If the old host had
        // already begun, the clock starts again at 15; otherwise it goes on from the time last
        // heard.
        if (room.roomData.isGameStarted) m_waitTimeLeft = LOBBY_WAIT_TIME;
        room.SetRoomSeed(GenerateSeed());
        StartNewRun();
    }

    void OnRoomMemberDataChange(ModelPlayer player) => lobbyUI?.RefreshPlayerView(player);

    public override void refresh()
    {
        base.refresh();
        lobbyUI?.refresh();
    }

    public override void destroy()
    {
        if (destroyed) return;
        base.destroy();
        lobbyUI?.destroy();
        lobbyUI = null;
        room.roomState?.UnregisterRoomMemberChangeCallback(OnRoomMemberChange);
        room.roomState?.UnregisterRoomMemberDataChangeCallback(OnRoomMemberDataChange);
    }
}
