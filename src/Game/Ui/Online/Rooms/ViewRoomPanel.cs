/*
 * Runs a sliding card along one timeline. open rewinds to frame 1 and heads for activeFrame, where
 * onOpen turns the clicks on; Close runs to the last frame, where onClosed empties the card and
 * hands the focus back. m_InFocus holds from open until the card has gone, isActive from arrival
 * until Close, and takesInput needs both. Derived panels fill choices through addField and
 * addButtons, and keys and clicks both end in select and OK.
 */
namespace Qvx.Game;

/// <summary>A card that slides over the rooms, with a column of fields and buttons. While it is there, it alone is heard.</summary>
public abstract class ViewRoomPanel : ViewWithKeys
{
    /// <summary>One thing to choose: a field to write in, or buttons.</summary>
    protected sealed class Choice(CommunityInputText? text, Action? press, Func<bool> isThere, params ButtonSelect?[] buttons)
    {
        public readonly CommunityInputText? text = text;
        public readonly Action? press = press;
        public readonly Func<bool> isThere = isThere;

        public void light(bool on)
        {
            // Typing ends before the light goes out; a field that was not written in gets no
            // ListenToInput call.
            if (!on && text?.isListeningToInput() == true) text.ListenToInput(false);
            text?.Focus(on);
            foreach (var button in buttons)
                if (on) button?.select();
                else button?.deselect();
        }
    }

    /// <summary>From this frame on everything stands in its place.</summary>
    const int SETTLED_FRAME = 18;

    readonly int activeFrame;
    readonly LogicGotoFrame logicGoto;
    /// <summary>
    /// In the order of the addField and addButtons calls, which is also the order of Up and Down
    /// and the numbering for select(int).
    /// </summary>
    readonly List<Choice> choices = [];
    readonly UIBase ui;
    protected Choice? chosen { get; private set; }
    bool m_InFocus, isActive;

    protected ViewRoomPanel(UIBase ui, DisplayObject? visual, int activeFrame) : base(ui, visual)
    {
        (this.ui, this.activeFrame) = (ui, activeFrame);
        logicGoto = ui.addComponent(new LogicGotoFrame(1, visualMc));
        logicGoto.hideAtStart();
        logicGoto.invisibleOnLastFrame = true;
    }

    protected CommunityInputText addField(string path, bool isPassword = false, Func<bool>? isThere = null)
    {
        var text = new CommunityInputText(ui, child(path), isPassword);
        var choice = new Choice(text, null, isThere ?? always);
        choices.Add(choice);
        registerClick(text.visual, () => click(choice));
        return text;
    }

    static bool always() => true;

    protected void addButtons(Action press, params string[] paths)
    {
        // A path that is missing or no ButtonSelect becomes null here, and light passes over it.
        ButtonSelect?[] buttons = [.. paths.Select(path => child(path) as ButtonSelect)];
        var choice = new Choice(null, press, always, buttons);
        choices.Add(choice);
        foreach (var button in buttons) registerClick(button, () => click(choice));
    }

    public bool IsInFocus() => m_InFocus;
    public override bool takesInput => m_InFocus && isActive;
    protected override CommunityInputText? lit => chosen?.text;
    public bool IsListeningToInput() => typing != null;

    public override void update()
    {
        base.update();
        // While the card heads for activeFrame it jumps there once past SETTLED_FRAME. Close
        // changes the target, so closing is not cut short.
        if (!isActive) skipRest(logicGoto, SETTLED_FRAME, activeFrame);
    }

    protected void open()
    {
        Reset();
        m_InFocus = true;
        logicGoto.quickGoto(1);
        logicGoto.frame = activeFrame;
        logicGoto.callbackOnReach = new Callback(onOpen);
    }

    protected virtual void onOpen()
    {
        isActive = true;
        enableClicks(true);
    }

    public void Close()
    {
        // Also works while the card is still coming in: the new callback replaces onOpen, so the
        // card does not become active on its way out.
        if (!m_InFocus) return;
        enableClicks(false);
        isActive = false;
        UnSelectAll();
        logicGoto.setFrameToLast();
        logicGoto.callbackOnReach = new Callback(onClosed);
    }

    void onClosed()
    {
        Reset();
        m_InFocus = false;
        giveFocusBack();
    }

    /// <summary>At once, and nobody takes over: all around it closes, too.</summary>
    public void Hide()
    {
        Reset();
        m_InFocus = false;
        // Drops a waiting onOpen or onClosed, so no focus is given back after hiding.
        logicGoto.callbackOnReach = null;
        logicGoto.quickGoto(1);
    }

    protected abstract void giveFocusBack();

    /// <summary>Empty, and nothing chosen.</summary>
    public virtual void Reset()
    {
        enableClicks(false);
        isActive = false;
        UnSelectAll();
        foreach (var choice in choices) choice.text?.Reset();
    }

    protected void UnSelectAll()
    {
        // Cleared first, so lit and typing are already null while the lights go out.
        chosen = null;
        foreach (var choice in choices) choice.light(false);
    }

    protected void select(int choice) => select(choices[choice]);

    void select(Choice choice)
    {
        UnSelectAll();
        chosen = choice;
        choice.light(true);
    }

    public void Down() => move(0, 1);
    public void Up() => move(0, -1);

    protected override void move(int x, int by)
    {
        // Left and right come with by == 0 and do nothing here.
        if (chosen == null || by == 0) return;
        var to = choices.IndexOf(chosen);
        // Adding the count keeps the index from going negative: with 4 choices, up from 0 gives (0
        // - 1 + 4) % 4 = 3. Hidden choices are stepped over, so at least one must be there for the
        // loop to end.
        do to = (to + by + choices.Count) % choices.Count;
        while (!choices[to].isThere());
        select(to);
        ModelSoundEnum.playRandomUIMove();
    }

    void click(Choice choice)
    {
        if (!takesInput || !choice.isThere()) return;
        // select ends typing in all fields, so a click on the field being written in starts it
        // afresh through OK and does not confirm it.
        select(choice);
        OK();
    }

    public override void OK()
    {
        if (!takesInput) return;
        if (chosen?.text is not { } text)
        {
            chosen?.press?.Invoke();
            return;
        }
        ModelSoundEnum.playUIOkSound();
        // Read before the switch, because ListenToInput changes the answer. The first OK on a
        // field opens it for writing, the second ends that and calls onWritten.
        var hasEnded = text.isListeningToInput();
        text.ListenToInput(!hasEnded);
        if (hasEnded) onWritten();
    }

    /// <summary>On to the next; an empty field wants to be filled.</summary>
    protected virtual void onWritten()
    {
        Down();
        if (chosen?.text is { currentText: "" } next) next.ListenToInput(true);
    }

    /// <summary>First out of the field, then out of the panel.</summary>
    public override void OnClickBack()
    {
        if (!takesInput) return;
        Menu.playBack();
        if (typing is { } text)
        {
            text.CancelChanges();
            text.ListenToInput(false);
        }
        else Close();
    }

    protected static bool isRefused(string text, TextInstance complaint)
    {
        // True means the text was found profane and the popup is already up; the caller has only
        // to stop.
        if (!ProfanityCheck.CheckForProfanity(text)) return false;
        UI_PopUpNewOkOnly.createQuestionOkOnly(
            TextFactory.PROFANITY_CHECK_POPUP_HEADER.getText(), complaint.getText(), TextFactory.PROFANITY_CHECK_POPUP_DESC_2.getText(), null);
        return true;
    }
}
