namespace Qvx.Game;

/// <summary>
/// Gets a room for a screen and keeps it alive until the game begins in it. One wish at a time; the room before is left first. Each kind of room
/// says what it asks for, and what it does when that fails.
/// </summary>
public abstract class LogicRoom : ActorComponent
{
    public MetaExternalRequestMatchMaking? currentRequest { get; private set; }
    public MultiplayerRoom? myRoom { get; private set; }
    protected readonly IMatchMaker matchmaker = MainGame.instance.GetMatchMaker();
    public Callback? m_criticalErrorCallback;
    /// <summary>Why there is no room: a code of <see cref="ModelSteamErrorEnum"/>.</summary>
    public int failure { get; private set; } = ModelSteamErrorEnum.NULL.errorCode;

    protected LogicRoom(Callback? criticalErrorCallback) => m_criticalErrorCallback = criticalErrorCallback;

    /// <summary>What a screen that only waits for the room asks for, and for how many milliseconds.</summary>
    public virtual void begin() { }
    public virtual float patience => 60_000;
    /// <summary>Something else to try after that, and the time for it; 0 for nothing.</summary>
    public virtual float beginOtherwise() => 0;

    public bool IsBusy() => currentRequest != null;
    public bool IsInsideRoom() => myRoom != null;
    /// <summary>The host has said who sits where.</summary>
    public virtual bool IsReadyToPlay() => myRoom is { roomState.hasTopology: true };

    /// <summary>Nothing while another wish is open.</summary>
    protected bool ask(Action<MetaExternalRequestMatchMaking> wish, Action? onError = null, Action? onSuccess = null)
    {
        if (IsBusy()) return false;
        disconnect();
        // it may be answered at once
        currentRequest = new MetaExternalRequestMatchMaking(matchmaker)
        {
            successCallback = new Callback(onSuccess ?? OnSuccessJoinRoom), errorCallback = new Callback(onError ?? OnErrorCreateRoom),
        };
        wish(currentRequest);
        return true;
    }

    protected void forgetRequest()
    {
        if (currentRequest is not { } request) return;
        currentRequest = null;
        request.stop();
        request.clear();
        matchmaker.LeaveRoom();
    }

    protected virtual void OnSuccessJoinRoom()
    {
        myRoom = currentRequest!.joinedRoom!;
        currentRequest.clear();
        currentRequest = null;
        myRoom.InitializeConnection(isLocal: false);
        myRoom.RegisterOnRoomErrorCallback(OnRoomError);
        myRoom.RegisterOnRoomTopologyChangedCallback(OnRoomTopologyChanged);
        actor?.refresh();
    }

    protected virtual void OnErrorCreateRoom()
    {
        failure = currentRequest!.lastErrorCode;
        Log.Warn($"{GetType().Name}: {currentRequest.errorMsg} ({failure})");
        forgetRequest();
        m_criticalErrorCallback?.call();
    }

    void OnRoomTopologyChanged(RoomMembersChangeEventData change) => actor?.refresh();

    /// <summary>The room has left itself by then.</summary>
    protected virtual void OnRoomError(bool critical, int errorCode)
    {
        if (!critical || !enabled) return;
        failure = errorCode;
        myRoom = null;
        m_criticalErrorCallback?.call();
    }

    public override void update()
    {
        base.update();
        myRoom?.m_Network?.PollReceivePackets();
    }

    void letGo()
    {
        myRoom?.UnregisterOnRoomErrorCallback();
        myRoom?.UnregisterOnRoomTopologyChangedCallback(OnRoomTopologyChanged);
    }

    /// <summary>Leaves the room, or gives up one that has not answered yet.</summary>
    public void disconnect()
    {
        forgetRequest();
        letGo();
        myRoom?.disconnect(false);
        myRoom = null;
    }

    /// <summary>The room stays: a game may have begun in it.</summary>
    public virtual void Dispose()
    {
        letGo();
        forgetRequest();
    }

    public override void destroy()
    {
        if (destroyed) return;
        base.destroy();
        Dispose();
        m_criticalErrorCallback = null;
    }
}
