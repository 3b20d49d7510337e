/*
 * Runs the screen on which one finds, joins or opens community rooms. Input comes in through
 * listen, move, confirm and goBack, and goes to the panel in front if there is one, otherwise to
 * the search field, the list or the create button, of which focus lights at most one.
 * LogicOnlineCommunity fetches the rooms and joins them; refresh copies its list into the view,
 * and its answers come back through OnRefused, OnTimeout and startGame. It is enabled only between
 * loadingCompleteAnim and close. Joining goes through StartGame, which remembers the room in
 * wanted in case the host asks for a password.
 */
namespace Qvx.Game;

/// <summary>The rooms near by, a field for the code of a friend far away, and a card for a room of one's own.</summary>
public class ViewCommunityRoom : ViewRoomSelector
{
    /// <summary>Friends open their rooms while one looks.</summary>
    const int SEARCH_EVERY = 2 * Host.STEPS_A_SECOND;
    const int KICK = 10;

    public readonly LogicOnlineCommunity logicOnlineCommunity;
    readonly ViewCommunityRoomScrollList communityRoomListView;
    readonly ViewCommunitySearch viewCommunitySearch;
    readonly ViewCommunityCreateRoom viewCommunityCreateRoom;
    readonly ViewCommunityEnterPassword viewCommunityEnterPassword;
    /// <summary>
    /// The room of the last StartGame. OnRefused gets only an error code, so this is how it knows
    /// which room to ask the password for.
    /// </summary>
    CommunityRoomData? wanted;
    string searchString = "";
    /// <summary>
    /// Calls of listen since the last request; it stands still while a panel is open, while waiting
    /// and while one types.
    /// </summary>
    int sinceSearch;

    public ViewCommunityRoom(UI_MainMenu02_Challenge pUi, DisplayObject? pVisual) : base(pUi, pVisual)
    {
        communityRoomListView = new ViewCommunityRoomScrollList(this, child("communityRoomListMc"));
        viewCommunitySearch = new ViewCommunitySearch(this, child("viewCommunitySearch"));
        viewCommunityCreateRoom = new ViewCommunityCreateRoom(this, child("mcCreateRoom"));
        viewCommunityEnterPassword = new ViewCommunityEnterPassword(this, child("mcEnterPassword"));
        // Assigned after the views, because refresh takes a logicOnlineCommunity that is not null
        // as the sign that they are all there. It starts disabled and is enabled in
        // loadingCompleteAnim.
        logicOnlineCommunity = ui.addComponent(new LogicOnlineCommunity(this, new Callback(OnCriticalNetworkError)) { enabled = false });
        registerClick(viewCommunitySearch.searchInputText.visual, OnClickSearch);
        enableClicks(false);
        refresh();
    }

    protected override LogicRoom logic => logicOnlineCommunity;

    /// <summary>
    /// The panel that has the focus, or null. Input, clicks on the list and creating a room all
    /// depend on it.
    /// </summary>
    ViewRoomPanel? panel => viewCommunityCreateRoom.IsInFocus() ? viewCommunityCreateRoom
        : viewCommunityEnterPassword.IsInFocus() ? viewCommunityEnterPassword : null;
    protected override CommunityInputText? lit => viewCommunitySearch.IsInFocus() && !isWaiting ? viewCommunitySearch.searchInputText : null;
    protected override void beginToWrite() => viewCommunitySearch.OK();
    public override bool takesInput => base.takesInput && panel == null;
    public bool CanClickOnList() => panel == null && !isWaiting;
    public bool CanListenToInput() => CanClickOnList() && typing == null;
    /// <summary>The password panel says by itself that it asks.</summary>
    protected override bool isWaiting => logicOnlineCommunity.IsInsideRoom() || logicOnlineCommunity.isEntering && !viewCommunityEnterPassword.IsInFocus();

    public override void open()
    {
        Reset();
        base.open();
    }

    /// <summary>The network is there. While the screen comes in, the first rooms answer.</summary>
    public override void loadingCompleteAnim()
    {
        base.loadingCompleteAnim();
        logicOnlineCommunity.enabled = true;
        lookAgain();
    }

    protected override void onIdle()
    {
        base.onIdle();
        var isAnybodyNear = communityRoomListView.roomList is { Count: > 0 };
        // With no list yet, or an empty one, the search field gets the focus, since there is no
        // row to choose.
        focus(onList: isAnybodyNear, onSearch: !isAnybodyNear);
    }

    void lookAgain()
    {
        // Starting the count anew also after a search by hand keeps the timed request from
        // following right behind it.
        sinceSearch = 0;
        logicOnlineCommunity.GetCommunityRooms(searchString);
    }

    public override void close()
    {
        base.close();
        logicOnlineCommunity.enabled = false;
        logicOnlineCommunity.Dispose();
        communityRoomListView.Reset();
    }

    public void Reset()
    {
        viewCommunitySearch.Reset();
        viewCommunityCreateRoom.Hide();
        viewCommunityEnterPassword.Hide();
        searchString = "";
    }

    /// <summary>Whoever has a code types it at once, though a room near by is chosen. So W, A, S and D are letters here, and arrows walk.</summary>
    bool isCodeTyped => CanListenToInput() && !viewCommunitySearch.IsInFocus() && !Input.Down(Key.Backspace)
        && viewCommunitySearch.searchInputText.isWrittenTo();

    protected override void listen()
    {
        // This comes before base.listen, so that lit already returns the search field when the
        // base class listens in the same step.
        if (isCodeTyped) FocusOnCommunitySearch();
        base.listen();
        if (!CanListenToInput()) return;
        // A negative wheel value moves one row forward, a positive one moves one row back.
        if (Input.MouseWheel != 0) communityRoomListView.move(Input.MouseWheel < 0 ? 1 : -1);
        // The request goes out on the first call past the limit: with 60 steps a second the limit
        // is 120, and call 121 asks again.
        if (++sinceSearch > SEARCH_EVERY) lookAgain();
    }

    public override void OnClickBack()
    {
        if (panel is { } front) front.OnClickBack();
        else base.OnClickBack();
    }

    protected override void goBack()
    {
        // Back undoes one thing at a time: first the attempt to enter, then the typing, and only
        // when neither is going on does the screen close.
        if (logicOnlineCommunity.isEntering) logicOnlineCommunity.giveUp();
        else if (typing != null) viewCommunitySearch.Cancel();
        else ui.closeCommunityRoomSelector(false);
    }

    protected override void confirm()
    {
        if (panel is { } front) front.OK();
        else if (viewCommunitySearch.IsInFocus()) viewCommunitySearch.OK();
        else if (communityRoomListView.m_InFocus) joinRoom();
        else displayDiffPopupToCreateRoom();
    }

    protected override void move(int x, int y)
    {
        // While a code is being typed, the same keys must not also move the focus.
        if (isWaiting || isCodeTyped) return;
        if (x > 0) focusOnCreateARoom();
        else if (x < 0)
        {
            // Left leads somewhere only from the create button; in the list or the search field it
            // does nothing.
            if (createBtn?.isSelected == true) focusOnList();
        }
        else if (communityRoomListView.m_InFocus)
        {
            // The list tries the step first. Only when it reports that it did not move, and the
            // step was upward, does the focus go on to the search field.
            if (!communityRoomListView.move(y) && y < 0) FocusOnCommunitySearch();
        }
        else if (y > 0 && viewCommunitySearch.IsInFocus() && communityRoomListView.roomList is { Count: > 0 }) focusOnList();
    }

    /// <summary>
    /// Lights the named part and puts out the others; without arguments it puts out all three.
    /// Parts already in the wanted state are left alone, so a search field that keeps the focus
    /// does not go through SetFocus again.
    /// </summary>
    void focus(bool onList = false, bool onSearch = false, bool onCreate = false)
    {
        if (communityRoomListView.m_InFocus != onList) communityRoomListView.SetFocus(onList);
        if (viewCommunitySearch.IsInFocus() != onSearch) viewCommunitySearch.SetFocus(onSearch);
        if (onCreate && createBtn?.isSelected == false) createBtn.select();
        else if (!onCreate && createBtn?.isSelected == true) createBtn.deselect();
    }

    void kick(DisplayObject? part, int x, int y)
    {
        ModelSoundEnum.playRandomUIMove();
        if (part != null) EffectKickBackUI.addToActor(ui, part, x, y);
    }

    public override void focusOnCreateARoom()
    {
        // Tested before focus changes the selection, so the button is kicked only when the focus
        // really arrives there.
        if (createBtn?.isSelected != true) kick(createBtn, KICK, 0);
        focus(onCreate: true);
    }

    /// <summary>Without a room there is only the field for a code.</summary>
    public void focusOnList()
    {
        // Covers a null list as well as an empty one; the panels come back through here too when
        // they close.
        if (communityRoomListView.roomList is not { Count: > 0 }) FocusOnCommunitySearch();
        else if (!communityRoomListView.m_InFocus)
        {
            kick(communityRoomListView.visual, -KICK, 0);
            focus(onList: true);
        }
    }

    public void FocusOnCommunitySearch()
    {
        if (!viewCommunitySearch.IsInFocus()) kick(viewCommunitySearch.visual, 0, -KICK);
        focus(onSearch: true);
    }

    void OnClickSearch()
    {
        if (!CanListenToInput()) return;
        FocusOnCommunitySearch();
        viewCommunitySearch.OK();
    }

    /// <summary>Ten signs are a code, unless somebody near by is called like that; all else is a part of a name.</summary>
    internal void search(string text)
    {
        // The length is taken before trimming. A text of code length that equals a listed name
        // filters the list; otherwise it must be readable as a code, or the field shows an error.
        // A code makes a room with only an id and a name, so a needed password comes to light when
        // the host refuses and OnRefused opens the panel.
        if (text.Length != RoomCode.LENGTH || communityRoomListView.roomList?.Exists(room => room.roomName == text) == true)
        {
            searchString = text.Trim();
            lookAgain();
        }
        else if (RoomCode.Read(text).IsNone) viewCommunitySearch.Error();
        else joinRoom(new CommunityRoomData { roomId = text, roomName = text });
    }

    protected override bool canCreate => base.canCreate && panel == null;
    protected override void createRoom() => viewCommunityCreateRoom.Open();

    public void joinRoom()
    {
        if (CanClickOnList() && communityRoomListView.selected is { } room) joinRoom(room);
    }

    void joinRoom(CommunityRoomData room)
    {
        ModelSoundEnum.playUIOkSoundLoud();
        // The version is tested before the lock, so nobody types a password for a room that cannot
        // be joined anyway.
        if (room.isOtherVersion) RoomNotice.tell(ModelSteamErrorEnum.ERROR_CODE_INVALID_NETCODE_VERSION);
        else if (room.isLocked) askForPassword(room);
        else StartGame(room);
    }

    void askForPassword(CommunityRoomData room)
    {
        // Puts out list, field and button while the panel is in front; closing it gives the focus
        // back through focusOnList.
        focus();
        viewCommunityEnterPassword.Open(room);
    }

    public void StartGame(CommunityRoomData pCRD, string password = "")
    {
        wanted = pCRD;
        logicOnlineCommunity.JoinRoom(pCRD.roomId, password);
    }

    /// <summary>A wrong password is told where it was written; a code does not tell that it needs one.</summary>
    public void OnRefused(int errorCode)
    {
        // Any other error closes the password panel and shows a notice. "Not allowed" is taken as
        // a password matter: an open panel asks again, otherwise one opens for wanted, which
        // StartGame has set before any answer can come.
        if (errorCode != ModelSteamErrorEnum.ERROR_CODE_ERROR_JOINING_LOBBY_NOT_ALLOWED)
        {
            viewCommunityEnterPassword.Close();
            RoomNotice.tell(errorCode);
        }
        else if (viewCommunityEnterPassword.IsInFocus()) viewCommunityEnterPassword.OnRefused();
        else askForPassword(wanted!);
    }

    public void OnTimeout()
    {
        viewCommunityEnterPassword.Close();
        RoomNotice.tellTimeout();
    }

    protected override void startGame()
    {
        viewCommunityEnterPassword.Close();
        base.startGame();
    }

    void OnCriticalNetworkError()
    {
        // Once the game is starting, a network error no longer closes this screen from here.
        if (!isStartingGame) ui.closeCommunityRoomSelector(false);
    }

    public override void refresh()
    {
        base.refresh();
        // the menu refreshes all its parts, this one perhaps before the rest is there
        if (logicOnlineCommunity == null || destroyed) return;
        var rooms = logicOnlineCommunity.GetRoomList();
        communityRoomListView.setRooms(rooms);
        write("communityRoomListHeaderMc>numRoomTxt", $"({rooms?.Count ?? 0})");
        // A null list is not empty: the header says (0), but the message stays hidden and the list
        // visible. Only a list that is there with no rooms in it shows the message.
        var isEmpty = rooms is { Count: 0 };
        write("emptyMc>txt", TextFactory.ERROR_MSG_ONLINE_NO_ROOM_FOUND.getText());
        if (child("emptyMc") is { } nobody) nobody.visible = isEmpty;
        if (communityRoomListView.visual is { } list) list.visible = !isEmpty;
        // The list has just been hidden, so the focus may not stay on it.
        if (isEmpty && communityRoomListView.m_InFocus) FocusOnCommunitySearch();
    }

    public override void destroy()
    {
        if (destroyed) return;
        base.destroy();
    }
}
