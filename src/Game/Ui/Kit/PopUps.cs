/*
 * Builds the modal boxes that ask or tell something: a yes/no question, a notice with OK, and a
 * wait for a new pad. The base class writes the three texts and, on updates where the clip rests
 * on its idle frame and the box takes input, calls listen, in which each subclass reads its own
 * keys. Keys and clicks on the prompts end in the same handlers, which close the box and leave the
 * callback to the end of the clip. The factories here set the callbacks after construction.
 */
using Texts = Qvx.Game.TextFactory;

namespace Qvx.Game;

/// <summary>Says something over all that is open, and goes with the answer. What the answer starts begins when it has gone.</summary>
public abstract class PopUp : UIOpenClose
{
    /// <summary>
    /// Set these and call refresh to change the texts of an open popup; setting alone shows
    /// nothing.
    /// </summary>
    public string headerStr, msg1Str, msg2Str;
    readonly (string Header, string First, string Second) fields;

    public override Modality modality => Modality.Popup;

    protected PopUp(ModelFlashAnimation anim, string header, string msg1, string msg2, string headerMc = "headerMc>", string contentMc = "contentMc>")
        : base(anim, 30, 35)
    {
        (headerStr, msg1Str, msg2Str) = (header, msg1, msg2);
        // The prefixes name the clip that holds the fields, so the default gives
        // "contentMc>msg1Txt"; an empty prefix looks for the field on the popup's own clip.
        fields = (headerMc + "headerTxt", contentMc + "msg1Txt", contentMc + "msg2Txt");
        renderComponent!.animView.addChildOnNewParent(DefaultMainGame.UI_CONTAINER_ABOVE);
        refresh();
    }

    public override void refresh()
    {
        base.refresh();
        // Before the constructor has filled fields, its entries are null; a refresh that comes so
        // early writes nothing.
        if (fields.Header == null) return;
        write(fields.Header, headerStr);
        write(fields.First, msg1Str);
        write(fields.Second, msg2Str);
    }

    public override void update()
    {
        base.update();
        // Keys pressed while the clip still opens or already closes are not read.
        if (isOnIdleFrame() && takesInput()) listen();
    }

    protected abstract void listen();
}

/// <summary>Yes or no. What lies behind is blurred.</summary>
public class UI_PopUpNew : PopUp
{
    /// <summary>A question that comes in the middle of a fight takes no answer for so long: the next dash is none.</summary>
    const int UNREAD = 40;

    public Callback? yesCallback, noCallback;
    public readonly EffectObject blurBgd = new();

    public UI_PopUpNew(string header, string msg1, string msg2) : base(ModelFlashAnimationEnum.UI_POPUPNEW_ANIM, header, msg1, msg2)
    {
        var prompts = new ViewButtonTutoPopup(this, child("buttonTutoMc"));
        // options and the pause lie in the same layer
        visual!.parent!.addChildAt(blurBgd, visual.parent.getChildIndex(visual));
        registerPrompt(prompts.acceptGroupMc, onYes);
        registerPrompt(prompts.backGroupMc, onNo);
    }

    public static UI_PopUpNew createQuestionYesNo(string header, string msg1, string msg2, Callback? yes, Callback? no) =>
        new(header, msg1, msg2) { yesCallback = yes, noCallback = no };

    /// <summary>
    /// The texts are read here, once; a later refresh only writes the stored strings.
    /// </summary>
    static UI_PopUpNew ask(TextInstance header, TextInstance msg1, TextInstance msg2, Callback? yes, Callback? no) =>
        createQuestionYesNo(header.getText(), msg1.getText(), msg2.getText(), yes, no);

    public static UI_PopUpNew createBackToMap(Callback? yes, Callback? no) =>
        ask(Texts.BACK_TO_MAP_HEADER, Texts.BACK_TO_MAP_MSG1, Texts.YOU_SURE_QUESTION, yes, no);
    public static UI_PopUpNew createRestartLevel(Callback? yes, Callback? no) =>
        ask(Texts.RESTART_TRACK_HEADER, Texts.RESTART_TRACK_MSG1, Texts.YOU_SURE_QUESTION, yes, no);
    public static UI_PopUpNew createLeaveChallenge(Callback? yes, Callback? no) =>
        ask(Texts.LEAVE_CHALLENGE_HEADER, Texts.ALL_BP_WILL_BE_LOST, Texts.YOU_SURE_QUESTION, yes, no);
    public static UI_PopUpNew createLeavePartyMode(Callback? yes, Callback? no) =>
        ask(Texts.LEAVE_PARTY_MODE_HEADER, Texts.LEAVE_PARTY_MODE_MSG1, Texts.YOU_SURE_QUESTION, yes, no);
    public static UI_PopUpNew createLeaveStage(Callback? yes, Callback? no) =>
        ask(Texts.LEAVE_STAGE_HEADER, Texts.LEAVE_STAGE_MSG1, Texts.YOU_SURE_QUESTION, yes, no);
    public static UI_PopUpNew createQuitToTitle(Callback? yes, Callback? no) =>
        ask(Texts.BACK_TO_TITLE_HEADER, Texts.BACK_TO_TITLE_MSG1, Texts.YOU_SURE_QUESTION, yes, no);
    public static UI_PopUpNew createLeavePlaylist(Callback? yes, Callback? no) =>
        ask(Texts.LEAVE_PLAYLIST_HEADER, Texts.ALL_BP_WILL_BE_LOST, Texts.YOU_SURE_QUESTION, yes, no);
    public static UI_PopUpNew createResetStoryProgress(Callback? yes, Callback? no) =>
        ask(Texts.RESET_STORY_PROGRESS_HEADER, Texts.RESET_STORY_PROGRESS_MSG1, Texts.RESET_STORY_PROGRESS_MSG2, yes, no);

    public static UI_PopUpNew createQuitMultiplayer(Callback? yes, Callback? no, bool skipIntro)
    {
        var popup = ask(Texts.QUIT_GAME_HEADER, Texts.QUIT_GAME_MSG1, Texts.QUIT_GAME_MSG2, yes, no);
        if (!skipIntro) return popup;
        // Jumps to the resting frame, where update would read keys at once, so input is shut in
        // the next step until the wait is over.
        popup.onIdle();
        // Shuts keys and clicks alike, since takesInput and the click registrations both follow
        // it.
        popup.enableInput(false);
        CallbackWaitEffect.addWaitCallFctToActorRelatedToGameSpeed(popup, () => popup.enableInput(true), UNREAD, false);
        return popup;
    }

    protected override void listen()
    {
        // Confirm wins if both come in the same update.
        if (InputManager.inputOk()) onYes();
        else if (InputManager.inputBack()) onNo();
    }

    /// <summary>Said, though it has not gone yet.</summary>
    public bool isYes { get; private set; }

    public void onYes()
    {
        isYes = true;
        // Closing shuts input first, so a second press cannot answer again; a null callback just
        // closes.
        closeWithCallbackOnEnd(yesCallback);
    }

    public void onNo() => closeWithCallbackOnEnd(noCallback);

    public override void destroy()
    {
        if (destroyed) return;
        base.destroy();
        // The blur was added to the container around the popup, not to its clip, so it has to be
        // removed by itself.
        blurBgd.Destroy();
    }
}

/// <summary>A notice that is closed with OK.</summary>
public class UI_PopUpNewOkOnly : PopUp
{
    public Callback? okCallback;

    public UI_PopUpNewOkOnly(ModelFlashAnimation animation, string header, string msg1, string msg2) : base(animation, header, msg1, msg2)
    {
        _ = new ViewButtonTutoAnykey(this, child("buttonTutoMc"));
        registerPrompt(child("buttonTutoMc"), onOk);
    }

    public static UI_PopUpNewOkOnly createQuestionOkOnly(string header, string msg1Txt, string msg2Txt, Callback? onOk) =>
        new(ModelFlashAnimationEnum.UI_POPUPOKONLY_ANIM, header, msg1Txt, msg2Txt) { okCallback = onOk };

    public static UI_PopUpNewOkOnly createQuestionOkOnlyWithAnim(string header, string msg1Txt, string msg2Txt, Callback? onOk) =>
        new(ModelFlashAnimationEnum.UI_POPUPOKONLYNETWORK, header, msg1Txt, msg2Txt) { okCallback = onOk };

    protected override void listen()
    {
        if (InputManager.inputOk() || InputManager.inputBack()) onOk();
    }

    public void onOk() => closeWithCallbackOnEnd(okCallback);
}

/// <summary>Waits for a button on the pad that somebody wants to use.</summary>
public class UI_PopUpNewController : PopUp
{
    const int NONE = -1;

    public Callback? yesCallback, noCallback;
    /// <summary>The device that answered.</summary>
    public int controllerId = NONE;

    /// <summary>
    /// The empty prefixes say that this clip holds its text fields itself, with no headerMc or
    /// contentMc around them.
    /// </summary>
    public UI_PopUpNewController(string header, string msg1, string msg2)
        : base(ModelFlashAnimationEnum.UI_POPUPNEWCONTROLLER_ANIM, header, msg1, msg2, "", "")
    {
        _ = new ViewButtonTutoPopupNewController(this, child("buttonTutoMc"));
        // A click brings no device id, so the prompt can only refuse.
        registerPrompt(child("buttonTutoMc"), onNo);
    }

    public static UI_PopUpNewController createPressOnNewController(Callback? yes, Callback? no) =>
        new(Texts.ASSIGN_NEW_CONTROLLER_HEADER.getText(), Texts.ASSIGN_NEW_CONTROLLER_MSG1.getText(), Texts.ASSIGN_NEW_CONTROLLER_MSG2.getText())
        {
            yesCallback = yes,
            noCallback = no,
        };

    protected override void listen()
    {
        // Back comes first, so that a back press refuses and is not taken as the any button that
        // joins.
        if (InputManager.inputBack()) onNo();
        else if (InputManager.getAnyPlayerWantsToJoinWithAnyButton() is var device and not NONE)
        {
            // Stored before closing, so that yesCallback can read which device answered.
            controllerId = device;
            onYes();
        }
    }

    public void onYes() => closeWithCallbackOnEnd(yesCallback);
    public void onNo() => closeWithCallbackOnEnd(noCallback);
}
