/*
 * Lists rooms, joins one by its index or opens a new one. The listing has a request of its own,
 * apart from the room request of LogicRoom, so both may be open at once. Each list that arrives
 * replaces m_RoomList, sets the timer for the next listing and then carries out a join that was
 * waiting for it.
 */
namespace Qvx.Game;

/// <summary>Rooms near by, listed again every few seconds.</summary>
public class LogicLocalWireless(ViewBase? view, Callback? criticalErrorCallback) : LogicRoom(criticalErrorCallback)
{
    const float REFRESH_EVERY = 5000;
    const int NONE = -1;

    public List<BaseRoomData>? m_RoomList;
    MetaExternalRequestMatchMaking? getRoomRequest;
    CallbackTimerEffect? refreshRoomListTimer;
    int m_roomIndexToJoin = NONE;

    public void RefreshRoomList()
    {
        if (getRoomRequest != null) return;
        getRoomRequest = new MetaExternalRequestMatchMaking(matchmaker)
        {
            successCallback = new Callback(OnSuccessGetRoomList), errorCallback = new Callback(forgetList),
        };
        getRoomRequest.GetRoomList();
    }

    void forgetList()
    {
        // Clearing takes the callbacks away, so a list that comes later reaches nobody here.
        getRoomRequest?.stop();
        getRoomRequest?.clear();
        getRoomRequest = null;
    }

    void OnSuccessGetRoomList()
    {
        // Has to be read before forgetList drops the request.
        m_RoomList = getRoomRequest!.m_RoomList;
        forgetList();
        refreshRoomListTimer = CallbackTimerEffect.addWaitCallFctToActor(actor!, RefreshRoomList, REFRESH_EVERY, false);
        view?.refresh();
        var wanted = m_roomIndexToJoin;
        // Reset before the join, so a kept index is used once. Index 3 is dropped by the range
        // check when the new list has 2 rooms.
        m_roomIndexToJoin = NONE;
        if (wanted != NONE) JoinLocalRoomByIndex(wanted);
    }

    public void CreateLocalWirelessRoom() =>
        ask(request => request.createRoom(MultiplayerModeEnum.LocalWireless, MetaGameProgress.instance.modelGameDifficulty, false));

    /// <summary>While a new list is on its way the index means that one.</summary>
    public void JoinLocalRoomByIndex(int roomIndex)
    {
        if (IsBusy() || m_RoomList == null || roomIndex < 0 || roomIndex >= m_RoomList.Count) return;
        if (getRoomRequest != null) m_roomIndexToJoin = roomIndex;
        else ask(request => request.joinRoom(m_RoomList[roomIndex].roomId));
    }

    public override void Dispose()
    {
        base.Dispose();
        forgetList();
        refreshRoomListTimer?.destroyAndRemoveFromActor();
        refreshRoomListTimer = null;
    }
}
