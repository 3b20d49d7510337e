/*
 * Lets players give up their devices and take them again, on a screen with four places. The
 * constructor opens the animation, fills slots, subscribes to the device events and then draws the
 * first state through OnControllerChange. After that update reads the presses: back closes, a
 * confirm by a player takes all devices away, and otherwise PlayerManager may seat whoever joins.
 * Each of these is followed by a spell without input. The screen ends when its closing animation
 * has reached the last frame and calls destroy.
 */
namespace Qvx.Game;

/// <summary>All put their devices down; then each player presses a button on the one they want, the first player first.</summary>
public class UI_ReassignControllers : UIBase
{
    /// <summary>
    /// OPEN is the frame at which the opened screen rests. The other two count updates and steps,
    /// not milliseconds.
    /// </summary>
    const int OPEN = 25, TO_READ = 60, CHANGES_HANDS = 2;
    const float GLYPHS_MS = 1500;

    readonly LogicGotoFrame logicGoto;
    readonly ViewUICursorDynamicGroup viewUICursor;
    readonly ViewPlayerReassign[] slots = new ViewPlayerReassign[4];
    int steps;

    public override Modality modality => Modality.Reassign;

    public UI_ReassignControllers() : base(ModelFlashAnimationEnum.UI_OPTIONS_REASSIGN_CONTROLLERS)
    {
        renderComponent!.animView.addChildOnNewParent(DefaultMainGame.UI_CONTAINER_ABOVE);
        renderComponent.animView.stop();
        logicGoto = addComponent(new LogicGotoFrame(OPEN, visual));
        registerPrompt(child("reassignAllBtn"), OnReassignAll);
        registerPrompt(new ViewButtonTutoOptions(this, child("controlsMc>optionsTutoMc>optionsTutoMc")).backGroupMc, QuitMenu);
        viewUICursor = new ViewUICursorDynamicGroup(this, visual!) { otherPlayerGotFast = true };
        if (child("reassignAllBtn") is ButtonSelect button)
        {
            button.select();
            viewUICursor.gotoX(button.x - 5);
            viewUICursor.gotoY(button.y + 18);
        }
        viewUICursor.animFromOutsideScreen();
        viewUICursor.setEaseFromSelection();
        // All places must be filled before the events below are subscribed, since
        // OnControllerChange goes through every slot.
        for (var i = 0; i < slots.Length; i++)
        {
            slots[i] = new ViewPlayerReassign(this, child($"p{i + 1}CtrlMc"), ModelPlayerEnum.ALL[i]);
            child($"p{i + 1}heroMc>playerIconMc")?.gotoAndStop(i + 1);
        }
        PlayerManager.instance.PlayerListChanged += OnControllerChange;
        InputManager.ControllerAssignedToSystem += OnControllerChange;
        InputManager.ControllerDisconnected += OnControllerChange;
        CallbackTimerEffect.addWaitCallFctToActor(this, OnLoopTimer, GLYPHS_MS, false).isLoop = true;
        beDeaf(CHANGES_HANDS);
        OnControllerChange();
    }

    /// <summary>
    /// The parameter hides the field steps; the count of updates goes on while input is off.
    /// </summary>
    void beDeaf(int steps)
    {
        enableInput(false);
        CallbackWaitEffect.addWaitCallFctToActorRelatedToGameSpeed(this, () => enableInput(true), steps, false);
    }

    void OnLoopTimer()
    {
        foreach (var slot in slots) slot.prompt.DisplayNext();
    }

    void OnControllerChange()
    {
        // Asked once per change, so that all places show prompts for the same set of controller
        // types.
        var types = InputManager.GetSystemPlayerControllerTypes();
        foreach (var slot in slots) ViewMultiplayerJoin.show(slot.prompt, types);
        refresh();
    }

    public override void update()
    {
        base.update();
        steps++;
        if (!takesInput()) return;
        // Back works from the start; only the presses below wait until there was time to read.
        if (InputManager.inputBack()) QuitMenu();
        // whoever presses twice does not mean to take all devices away
        if (steps < TO_READ || !takesInput()) return;
        // Confirm goes first: in an update where a seated player confirms, nobody is seated.
        if (PlayerManager.instance.isActionDoneByAnyPlayer(ModelControlActionEnum.UI_CONFIRM)) OnReassignAll();
        else if (PlayerManager.instance.seatWhoeverJoins() != null)
        {
            ModelSoundEnum.playUIOkSoundLoud();
            beDeaf(CHANGES_HANDS);
        }
    }

    // a finger that is still down is new to whoever has the device now
    void OnReassignAll()
    {
        beDeaf(CHANGES_HANDS);
        PlayerManager.instance.Reset();
        ModelSoundEnum.playRandomCloseUI();
    }

    /// <summary>Also when nobody has a device: whoever presses next is player 1.</summary>
    void QuitMenu()
    {
        // A second press during the closing animation finds the input off and does nothing.
        if (!isListeningToInput) return;
        Menu.playBack();
        enableInput(false);
        logicGoto.setFrameToLast();
        // The screen has to live until the animation is over, so destroy is left to the callback.
        logicGoto.callbackOnReach = new Callback(destroy);
    }

    public override void destroy()
    {
        // Runs once only. The events belong to objects that outlive the screen, so without
        // unsubscribing they would keep it in memory and call it after its end.
        if (destroyed) return;
        base.destroy();
        PlayerManager.instance.PlayerListChanged -= OnControllerChange;
        InputManager.ControllerAssignedToSystem -= OnControllerChange;
        InputManager.ControllerDisconnected -= OnControllerChange;
    }
}

/// <summary>A player's place: a button to press, or the device that they have.</summary>
public class ViewPlayerReassign : ViewBase
{
    /// <summary>
    /// Looked up once; what the player holds is read from it at each refresh.
    /// </summary>
    readonly MetaPlayer m_MetaPlayer;
    readonly LogicGotoFrame logicGoto;
    public readonly ViewButtonLooping prompt;

    public ViewPlayerReassign(UIBase screen, DisplayObject? visual, ModelPlayer player) : base(screen, visual)
    {
        logicGoto = screen.addComponent(new LogicGotoFrame(1, visualMc));
        m_MetaPlayer = PlayerManager.instance.getFromModel(player)!;
        prompt = new ViewButtonLooping(screen, child("okMc"));
    }

    public override void refresh()
    {
        base.refresh();
        // The constructor sets prompt last, so null means that refresh was called from the base
        // constructor, before the other fields were ready. Keep it last.
        if (prompt == null || visualMc == null) return;
        // the first player is always there, but is asked like the others while they have no device
        logicGoto.frame = m_MetaPlayer.isActive() ? visualMc.totalFrames : 1;
        // Frame 2 is the keyboard, 3 a controller and 1 neither. The keyboard is asked first and
        // wins if both are true.
        child("controllerMc")?.gotoAndStop(m_MetaPlayer.hasKeyboard() ? 2 : m_MetaPlayer.hasAController() ? 3 : 1);
    }
}
