namespace Qvx.Game;

/// <summary>A part of a screen that hears keys and pads by itself, as long as it lies in front. While one types in it, only enter confirms.</summary>
public abstract class ViewWithKeys : ViewWithClicks
{
    /// <summary>Lead out of a field; all other keys are for letters.</summary>
    static readonly Key[] ARROWS = [Key.Left, Key.Right, Key.Up, Key.Down];

    readonly LogicListScroll scroll = new() { disabledByOverlappingMenusOrPopup = false, enabled = false };
    bool isListening;

    protected ViewWithKeys(UIBase ui, DisplayObject? visual) : base(ui, visual)
    {
        scroll.selectUpCallback = new Callback(() => press(0, -1));
        scroll.selectDownCallback = new Callback(() => press(0, 1));
        scroll.selectLeftCallback = new Callback(() => press(-1, 0));
        scroll.selectRightCallback = new Callback(() => press(1, 0));
        ui.addComponent(scroll);
    }

    public abstract bool takesInput { get; }
    /// <summary>The field that is lit.</summary>
    protected abstract CommunityInputText? lit { get; }
    /// <summary>The field that is written in.</summary>
    protected CommunityInputText? typing => lit is { } text && text.isListeningToInput() ? text : null;
    protected abstract void move(int x, int y);
    public abstract void OK();
    public abstract void OnClickBack();

    void press(int x, int y)
    {
        if (typing is { } text && !Array.Exists(ARROWS, key => Input.Held(key) || Input.Down(key))) text.turn(x, -y);
        else move(x, y);
    }

    public override void update()
    {
        base.update();
        // the press that brought it to the front is not for it
        var isNew = !isListening;
        isListening = takesInput && screen!.isInFront();
        scroll.enabled = isListening && !isNew;
        if (scroll.enabled) listen();
    }

    /// <summary>Where nothing moves any more, nobody has to wait for the last frame.</summary>
    protected static void skipRest(LogicGotoFrame opening, int settledFrame, int openFrame)
    {
        if (opening.frame == openFrame && opening.visualMc!.currentFrame > settledFrame) opening.quickGoto();
    }

    protected virtual void beginToWrite() => lit!.ListenToInput(true);

    protected virtual void listen()
    {
        if (typing == null && lit is { } text && text.isWrittenTo())
        {
            beginToWrite();
            text.makeRoom();
        }
        // on a slow machine the last letter and enter come in one step
        typing?.write();
        if (typing != null ? CommunityInputText.isConfirmed() : InputManager.inputOk()) OK();
        else if (typing != null ? CommunityInputText.isCancelled() : InputManager.inputBack()) OnClickBack();
    }
}
