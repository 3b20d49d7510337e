/*
 * Asks for a room's password and passes it to ViewCommunityRoom.StartGame, without closing after
 * sending. ViewCommunityRoom closes the panel when the game starts, on a timeout or on another
 * error, and calls OnRefused when the password was wrong. In between,
 * logicOnlineCommunity.isEntering blocks a second attempt and turns the back button into a way to
 * give up.
 */
namespace Qvx.Game;

/// <summary>Asks for the password of a room, and stays until the host has let one in.</summary>
public class ViewCommunityEnterPassword : ViewRoomPanel
{
    const int ACTIVE_FRAME = 37;

    readonly ViewCommunityRoom viewCommunityRoom;
    readonly CommunityInputText passwordInputTxt;
    CommunityRoomData? communityRoomData;

    public ViewCommunityEnterPassword(ViewCommunityRoom pViewCommunityRoom, DisplayObject? pVisual) : base(pViewCommunityRoom.ui, pVisual, ACTIVE_FRAME)
    {
        viewCommunityRoom = pViewCommunityRoom;
        passwordInputTxt = addField("mcPasswordTxt", true);
        addButtons(JoinRoom, "joinBtn");
        Reset();
    }

    public void Open(CommunityRoomData pCRD)
    {
        // Set before opening, because refresh takes the room's name for the header from here and
        // JoinRoom does nothing while it is null.
        communityRoomData = pCRD;
        open();
        select(0);
        refresh();
    }

    /// <summary>There is only one thing to do here.</summary>
    protected override void onOpen()
    {
        base.onOpen();
        passwordInputTxt.ListenToInput(true);
    }

    public override void refresh()
    {
        base.refresh();
        if (communityRoomData is { } room) write("headerMc>txt", TextFactory.JOIN_X_ROOM.getText().Replace("[x]", room.roomName));
    }

    public override void Reset()
    {
        base.Reset();
        tell("");
    }

    /// <summary>Below the field.</summary>
    void tell(string text) => write("answerMc>txt", text);

    protected override void onWritten() => JoinRoom();

    public void JoinRoom()
    {
        // Enter in the field and the button both lead here, so a second press while the first
        // attempt still runs must not start another.
        if (communityRoomData is not { } room || viewCommunityRoom.logicOnlineCommunity.isEntering) return;
        if (passwordInputTxt.currentText == "")
        {
            askAgain();
            return;
        }
        select(1);
        tell(TextFactory.WAITING_CONNECTING_TO_ROOM.getText());
        viewCommunityRoom.StartGame(room, passwordInputTxt.currentText);
    }

    /// <summary>Nobody has to wait for the answer.</summary>
    public override void OnClickBack()
    {
        // The first press while entering only ends the attempt and clears the waiting text; the
        // panel stays, and the next press goes to the base class.
        if (viewCommunityRoom.logicOnlineCommunity.isEntering)
        {
            viewCommunityRoom.logicOnlineCommunity.giveUp();
            tell("");
            select(0);
        }
        else base.OnClickBack();
    }

    /// <summary>The host has said no.</summary>
    public void OnRefused()
    {
        tell(TextFactory.REFUSED_PASSWORD.getText());
        askAgain();
    }

    /// <summary>
    /// Serves both an empty field and a refusal: the field is chosen, listens again and shows its
    /// error, so one can type at once.
    /// </summary>
    void askAgain()
    {
        select(0);
        passwordInputTxt.ListenToInput(true);
        passwordInputTxt.Error();
    }

    protected override void giveFocusBack() => viewCommunityRoom.focusOnList();
}
