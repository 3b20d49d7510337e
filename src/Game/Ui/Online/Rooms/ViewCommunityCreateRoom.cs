/*
 * Builds the card for opening one's own room and hands the result to LogicOnlineCommunity. The
 * constructor registers fields and buttons in a fixed order, and Reset fills in a random room name
 * and clears the tick. hasPassword is the shared state: it picks the frame of the password part,
 * decides which of the two check-box buttons shows, and tells CreateNewRoom whether to look at the
 * password fields. CreateNewRoom closes the panel after the request has gone out; a failed check
 * leaves it open.
 */
namespace Qvx.Game;

/// <summary>A room of one's own: its name is there already, so one press opens it. With a tick it gets a password.</summary>
public class ViewCommunityCreateRoom : ViewRoomPanel
{
    /// <summary>
    /// CHECK_BOX and CREATE are places for select, counted from 0 in the order of the add calls in
    /// the constructor: name 0, the two check-box buttons together 1, password 2, confirmation 3,
    /// create 4. Moving a call there moves these numbers too.
    /// </summary>
    const int ACTIVE_FRAME = 43, HIGHEST_NUMBER = 99_998, CHECK_BOX = 1, CREATE = 4;

    readonly ViewCommunityRoom viewCommunityRoom;
    readonly CommunityInputText roomNameInput, passwordInput, confirmPasswordInput;
    bool hasPassword;

    public ViewCommunityCreateRoom(ViewCommunityRoom pViewCommunityRoom, DisplayObject? pVisual) : base(pViewCommunityRoom.ui, pVisual, ACTIVE_FRAME)
    {
        viewCommunityRoom = pViewCommunityRoom;
        roomNameInput = addField("mcRoomNameTxt");
        addButtons(ToggleHasPassword, "checkBoxMc>btn_CheckOff", "checkBoxMc>btn_CheckOn");
        passwordInput = addField("passwordMc>mcPasswordTxt", true, () => hasPassword);
        confirmPasswordInput = addField("passwordMc>mcConfirmPasswordTxt", true, () => hasPassword);
        addButtons(CreateNewRoom, "btn_CreateRoom");
        Reset();
    }

    public void Open()
    {
        open();
        select(CREATE);
    }

    public override void Reset()
    {
        base.Reset();
        hasPassword = false;
        // A random value of 0.5 gives 1 + 49999, so "ROOM 50000"; the 1 keeps the number from
        // being 0.
        roomNameInput.SetText("ROOM " + (1 + (int)(MathFlash.random() * HIGHEST_NUMBER)).ToString(System.Globalization.CultureInfo.InvariantCulture));
        refreshCheckBox();
    }

    void refreshCheckBox()
    {
        child("passwordMc")?.gotoAndStop(hasPassword ? 2 : 1);
        if (child("checkBoxMc>btn_CheckOff") is { } off) off.visible = !hasPassword;
        if (child("checkBoxMc>btn_CheckOn") is { } on) on.visible = hasPassword;
    }

    protected override void giveFocusBack() => viewCommunityRoom.focusOnCreateARoom();

    public void ToggleHasPassword()
    {
        hasPassword = !hasPassword;
        ModelSoundEnum.playUIOkSound();
        refreshCheckBox();
        select(CHECK_BOX);
    }

    public void CreateNewRoom()
    {
        select(CREATE);
        // The first failed check marks its own field and ends the attempt. The name is trimmed
        // before the test, the password is not, so spaces count as a password.
        if (roomNameInput.currentText.Trim() == "") roomNameInput.Error();
        else if (hasPassword && passwordInput.currentText == "") passwordInput.Error();
        else if (hasPassword && confirmPasswordInput.currentText != passwordInput.currentText) confirmPasswordInput.Error();
        else if (!isRefused(roomNameInput.currentText, TextFactory.PROFANITY_CHECK_POPUP_DESC_NAME)
            && !(hasPassword && isRefused(passwordInput.currentText, TextFactory.PROFANITY_CHECK_POPUP_DESC_PASS)))
        {
            ModelSoundEnum.playUIOkSoundLoud();
            viewCommunityRoom.logicOnlineCommunity.CreateRoom(
                roomNameInput.currentText.Trim(), hasPassword ? passwordInput.currentText : "", MetaGameProgress.instance.modelGameDifficulty);
            Close();
        }
    }
}
