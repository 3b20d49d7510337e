/*
 * Runs one screen for two kinds of rooms, those of friends and those on the local wireless
 * network. modelGameType decides between them: isLocal reads it, and logic, the refreshing,
 * joining and the list shown all follow. The chosen logic is enabled in onIdle, when the screen
 * has come in, and close shuts both down. refresh copies the rooms of the current kind into
 * roomListView, and the focus is either on that list or on the create button.
 */
namespace Qvx.Game;

/// <summary>Rooms of one kind without codes or passwords: those of friends, or of machines near by.</summary>
public class ViewContentRoom : ViewRoomSelector
{
    const int KICK = 10;

    /// <summary>
    /// Read anew at each use, so it has to be set before onIdle enables the logic of that kind.
    /// </summary>
    public ModelArcadeGamePlayType modelGameType = ModelArcadeGamePlayTypeEnum.CHALLENGE_FRIENDS_PRIVATE;
    readonly ViewRoomScrollList roomListView;
    readonly LogicOnlineWithFriends logicOnlineWithFriends;
    readonly LogicLocalWireless logicLocalWireless;

    public ViewContentRoom(UI_MainMenu02_Challenge pUi, DisplayObject? pVisual) : base(pUi, pVisual)
    {
        roomListView = new ViewRoomScrollList(this, child("roomListMc"));
        var onError = new Callback(OnCriticalNetworkError);
        logicOnlineWithFriends = ui.addComponent(new LogicOnlineWithFriends(this, onError) { enabled = false });
        logicLocalWireless = ui.addComponent(new LogicLocalWireless(this, onError) { enabled = false });
        enableClicks(false);
        refresh();
    }

    bool isLocal => modelGameType == ModelArcadeGamePlayTypeEnum.CHALLENGE_LOCAL_WIRELESS;
    protected override LogicRoom logic => isLocal ? logicLocalWireless : logicOnlineWithFriends;
    /// <summary>
    /// While this holds, move does nothing, so the focus cannot wander during a connection.
    /// </summary>
    protected override bool isWaiting => logic.IsBusy() || logic.IsInsideRoom();

    protected override void onIdle()
    {
        base.onIdle();
        logic.enabled = true;
        if (isLocal) logicLocalWireless.RefreshRoomList();
        else logicOnlineWithFriends.RefreshFriendList();
        focusOnCreateARoom();
    }

    public override void close()
    {
        base.close();
        // Both are closed whatever modelGameType says now, so a change of kind leaves no logic
        // running.
        foreach (var room in new LogicRoom[] { logicOnlineWithFriends, logicLocalWireless })
        {
            room.enabled = false;
            room.Dispose();
        }
        roomListView.Reset();
    }

    protected override void goBack()
    {
        // Inside a room, back only leaves the room; the next press closes the screen.
        if (logic.IsInsideRoom()) logic.disconnect();
        else ui.closeRoomSelector(false);
    }

    protected override void confirm()
    {
        if (roomListView.m_InFocus) joinRoom();
        else displayDiffPopupToCreateRoom();
    }

    protected override CommunityInputText? lit => null;

    protected override void move(int x, int y)
    {
        if (isWaiting) return;
        // Up and down win over left and right, and move within the list even when the create
        // button has the focus.
        if (y != 0) roomListView.move(y);
        else if (x < 0) focusOnList();
        else focusOnCreateARoom();
    }

    public override void focusOnCreateARoom()
    {
        base.focusOnCreateARoom();
        roomListView.SetFocus(false);
    }

    public void focusOnList()
    {
        // The early return keeps a repeated press to the left from kicking the list again.
        if (roomListView.m_InFocus) return;
        createBtn?.deselect();
        roomListView.SetFocus(true);
        if (roomListView.visual is { } list) EffectKickBackUI.addToActor(ui, list, -KICK, 0);
    }

    protected override void createRoom()
    {
        if (isLocal) logicLocalWireless.CreateLocalWirelessRoom();
    }

    public void joinRoom()
    {
        // The index counts rows that refresh filled from m_RoomList, so the view must keep the
        // order of that list.
        if (isLocal) logicLocalWireless.JoinLocalRoomByIndex(roomListView.GetIndex());
    }

    void OnCriticalNetworkError() => ui.closeRoomSelector(false);

    public override void refresh()
    {
        base.refresh();
        // The base constructor may refresh before the fields are set. logicLocalWireless is
        // assigned last, so once it is there the list and the other logic are too.
        if (logicLocalWireless == null || destroyed) return;
        var rooms = isLocal ? logicLocalWireless.m_RoomList : logicOnlineWithFriends.getAsFakeRoomData();
        roomListView.setRooms(rooms);
        write("roomListHeaderMc>numRoomTxt", $"({rooms?.Count ?? 0})");
    }
}

/// <summary>Eight names. A list that is not there yet is empty, one without rooms shows dots.</summary>
public class ViewRoomScrollList(ViewContentRoom viewContentRoom, DisplayObject? visual)
    : ViewRoomRows<BaseRoomData>(viewContentRoom, visual, NUM_ITEMS, viewContentRoom.focusOnList, viewContentRoom.joinRoom)
{
    public const int NUM_ITEMS = 8;

    protected override void show(ButtonSelect row, BaseRoomData? room)
    {
        base.show(row, room);
        // Without a room the text depends on the list: null gives an empty row, a list that is too
        // short gives NONE.
        row.write("contentMc>roomNameTxt", room?.roomName ?? (roomList == null ? "" : NONE));
    }
}
