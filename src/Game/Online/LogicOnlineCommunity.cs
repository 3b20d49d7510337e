namespace Qvx.Game;

/// <summary>Lists the rooms near by for a screen, and opens or enters one of them.</summary>
public class LogicOnlineCommunity(ViewCommunityRoom view, Callback criticalErrorCallback) : LogicRoom(criticalErrorCallback)
{
    /// <summary>The host says at once who sits where; steps until nobody believes in it any more.</summary>
    const int PATIENCE = 30 * Host.STEPS_A_SECOND;

    List<CommunityRoomData>? m_RoomList;
    bool isSearching;
    int waited;

    /// <summary>None before the first answer.</summary>
    public List<CommunityRoomData>? GetRoomList() => m_RoomList;
    /// <summary>On the way into a room, or in one whose host has not said enough yet.</summary>
    public bool isEntering => IsInsideRoom() || IsBusy() && !isSearching;

    public void GetCommunityRooms(string searchString)
    {
        if (IsBusy() || IsInsideRoom()) return;
        isSearching = true;
        ask(request => request.GetCommunityRoomList(searchString), endSearch, OnSuccessSearchRoom);
    }

    void OnSuccessSearchRoom()
    {
        m_RoomList = currentRequest!.m_CommunityRoomList;
        endSearch();
        view.refresh();
    }

    void endSearch()
    {
        isSearching = false;
        forgetRequest();
    }

    public void CreateRoom(string roomName, string password, ModelGameDifficulty diff) =>
        enter(request => request.createCommunityRoom(roomName, password, diff));

    /// <summary>The password is for the host to judge.</summary>
    public void JoinRoom(string roomId, string password = "") => enter(request => request.joinRoom(roomId, password));

    void enter(Action<MetaExternalRequestMatchMaking> wish)
    {
        // whoever has found what he wants need not wait for the rest
        if (isSearching) endSearch();
        waited = 0;
        ask(wish, OnErrorJoinRoom);
    }

    void OnErrorJoinRoom()
    {
        var code = currentRequest!.lastErrorCode;
        forgetRequest();
        view.OnRefused(code);
    }

    /// <summary>Somebody does not want to wait any longer.</summary>
    public void giveUp()
    {
        forgetRequest();
        disconnect();
        matchmaker.LeaveRoom();
    }

    public override void update()
    {
        base.update();
        if (!IsInsideRoom() || IsReadyToPlay() || ++waited < PATIENCE) return;
        giveUp();
        view.OnTimeout();
    }

    protected override void OnRoomError(bool critical, int errorCode)
    {
        // the screen closes, and disables this
        var isHeard = critical && enabled && !view.isStartingGame;
        base.OnRoomError(critical, errorCode);
        if (isHeard) RoomNotice.tell(errorCode);
    }

    public override void Dispose()
    {
        isSearching = false;
        base.Dispose();
    }
}
