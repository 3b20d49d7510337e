/*
 * Asks for the player's name, saves it in the profile and then goes on with the action given to
 * Open. Enter and the button both end in confirm, which sets isGiven before closing; giveFocusBack
 * runs the action only then, so leaving by the back button drops it.
 */
namespace Qvx.Game;

/// <summary>Asks what friends shall read, and proposes what they read the last time. Whoever does not care gets a number.</summary>
public class ViewEnterName : ViewRoomPanel
{
    const int ACTIVE_FRAME = 37, FIRST_NUMBER = 10, NUMBERS = 90;
    const string ANYBODY = "PLAYER ";

    readonly CommunityInputText nameInput;
    Action? next;
    bool isGiven;

    static MetaPlayerProfile profile => MetaGameProgress.instance.metaPlayerProfile;
    /// <summary>
    /// No question when SocketMatchmaker already has a name, or when the profile has one that is
    /// both confirmed and not empty.
    /// </summary>
    public static bool isNeeded => SocketMatchmaker.playerName == null && !(profile.isNameConfirmed && profile.name != "");

    public ViewEnterName(UIBase ui, DisplayObject? visual) : base(ui, visual, ACTIVE_FRAME)
    {
        nameInput = addField("mcNameTxt");
        nameInput.takesAllLetters = true;
        addButtons(confirm, "okBtn");
        Reset();
    }

    public void Open(Action next)
    {
        this.next = next;
        // Cleared at each opening, or an earlier answer would let the action run after a mere
        // back.
        isGiven = false;
        open();
        // nobody wants to wipe out a number first
        nameInput.SetText(profile.name.StartsWith(ANYBODY, StringComparison.Ordinal) ? "" : profile.name);
        select(0);
    }

    protected override void onOpen()
    {
        base.onOpen();
        nameInput.ListenToInput(true);
    }

    protected override void onWritten() => confirm();

    void confirm()
    {
        var name = nameInput.currentText.Trim();
        // Always two digits, 10 to 99: a random value of 0.5 gives 10 + 45, so "PLAYER 55".
        if (name == "") name = ANYBODY + (FIRST_NUMBER + (int)(MathFlash.random() * NUMBERS)).ToString(System.Globalization.CultureInfo.InvariantCulture);
        profile.name = name;
        profile.isNameConfirmed = true;
        // Saved before the panel closes, so the name is stored when the next action starts.
        SaveGameManager.instance.Save();
        isGiven = true;
        Close();
    }

    protected override void giveFocusBack()
    {
        if (isGiven) next?.Invoke();
    }
}
