namespace Qvx.Game;

/// <summary>Enters the room of a friend's invitation, waits until the host has said who sits where, and goes into the game.</summary>
public class LogicJoinInvitedLobby(string roomId, Callback errorCallback) : ActorComponent
{
    const float PATIENCE = 30_000;
    const int FADE = 60;

    public readonly string m_roomToJoinId = roomId;
    Callback? m_ErrorCallback = errorCallback;
    MetaExternalRequestMatchMaking? m_JoinRequest;
    MultiplayerRoom? myRoom;
    CallbackTimerEffect? m_timeoutTimer;

    static string generic => TextFactory.ERROR_MSG_GENERIC_ONLINE.getText();
    static string tryAgain => TextFactory.ERROR_MSG_ONLINE_TRY_AGAIN_GENERIC.getText();

    public override async void start()
    {
        base.start();
        if (!await MainGame.instance.GetMatchMaker().Initialize())
        {
            m_ErrorCallback?.call();
            return;
        }
        m_JoinRequest = new MetaExternalRequestMatchMaking { successCallback = new Callback(OnJoinSuccess), errorCallback = new Callback(OnJoinError) };
        m_JoinRequest.joinRoom(m_roomToJoinId);
    }

    void OnJoinSuccess()
    {
        Log.Info("OnJoinSuccess");
        PlayerManager.instance.AssignControllerAutomaticallyToFirstLocalPlayer();
        MainGame.m_singlePlayerMode = true;
        myRoom = m_JoinRequest!.joinedRoom!;
        m_JoinRequest.clear();
        m_JoinRequest = null;
        myRoom.InitializeConnection(isLocal: false);
        myRoom.RegisterOnRoomErrorCallback(OnRoomError);
        m_timeoutTimer = CallbackTimerEffect.addWaitCallFctToActor(MainGame.dummyActor, OnTimeout, PATIENCE, false);
    }

    public bool IsReadyToPlay() => myRoom is { roomState.hasTopology: true, roomData.mode: not MultiplayerModeEnum.None };

    public override void update()
    {
        if (destroyed) return;
        base.update();
        myRoom?.m_Network?.PollReceivePackets();
        if (!IsReadyToPlay()) return;
        var room = myRoom!;
        room.UnregisterOnRoomErrorCallback();
        MultiplayerLevelScene.StartOnlineMultiplayerGame(room, (int)room.roomData.mode, room.roomData.diff);
        destroyAndRemoveFromActor();
    }

    void OnJoinError()
    {
        Log.Info("OnJoinError");
        m_JoinRequest?.joinedRoom?.disconnect(true);
        m_JoinRequest?.clear();
        end();
    }

    void end()
    {
        var callback = m_ErrorCallback;
        destroyAndRemoveFromActor();
        callback?.call();
    }

    void OnTimeout()
    {
        m_timeoutTimer = null;
        EffectFlashColorFadeIn.create(0, FADE, new Callback(OnTimeoutFade));
        JukeBox.playSound(ModelSoundEnum.SFX_YUB_UI_CURSOR_BACK);
        MainGame.m_singlePlayerMode = false;
        myRoom?.UnregisterOnRoomErrorCallback();
        myRoom?.disconnect(true);
        myRoom = null;
    }

    void OnTimeoutFade()
    {
        destroyAndRemoveFromActor();
        EffectFlashColor.create(0, FADE);
        UI_MainMenu02.loadAndCreateSkipIntro();
        UI_PopUpNewOkOnly.createQuestionOkOnly(generic, TextFactory.ERROR_MSG_ONLINE_JOIN_TIMEOUT.getText(), tryAgain, null);
    }

    void OnRoomError(bool critical, int errorCode)
    {
        if (!critical) return;
        end();
        if (ModelSteamErrorEnum.getFromErrorCode(errorCode) is { isNull: false } row)
            UI_PopUpNewOkOnly.createQuestionOkOnly(generic, row.errorText.getText().Replace("[x]", errorCode.ToString(
                System.Globalization.CultureInfo.InvariantCulture)), tryAgain, null);
    }

    public override void destroy()
    {
        if (destroyed) return;
        base.destroy();
        myRoom = null;
        m_timeoutTimer?.destroyAndRemoveFromActor();
        m_timeoutTimer = null;
        m_ErrorCallback = null;
        m_JoinRequest = null;
    }
}
