/*
 * Steers a screen of rooms by the target frame of logicGoto: 1 is closed, LOADING_FRAME waits for
 * the list, IDLE_FRAME is ready for input. open leads to the second, loadingCompleteAnim to the
 * third, and close back to the first. Each update also shows or hides the waiting sign and begins
 * the game as soon as logic has a room that is ready. Derived classes supply the logic, the
 * waiting state and what create, confirm and back do.
 */
namespace Qvx.Game;

/// <summary>Lies over the challenge menu: rooms to enter, and a card for one's own. When a room is ready, the game begins in it.</summary>
public abstract class ViewRoomSelector : ViewWithKeys
{
    public const int LOADING_FRAME = 56, IDLE_FRAME = 92;
    /// <summary>From this frame on everything stands in its place.</summary>
    const int SETTLED_FRAME = 38;
    const int FADE = 60, CLOSING_SPEED = 2;

    public readonly UI_MainMenu02_Challenge ui;
    protected readonly ButtonSelect? createBtn;
    readonly LogicGotoFrame logicGoto, logicGotoLoading, logicGotoLoadingWithBack;
    UI_Challenge_DiffPopup? m_diffPopup;
    /// <summary>The curtain is on its way. If the room is lost now, that is told behind it.</summary>
    public bool isStartingGame { get; private set; }

    protected ViewRoomSelector(UI_MainMenu02_Challenge pUi, DisplayObject? pVisual) : base(pUi, pVisual)
    {
        ui = pUi;
        createBtn = child("createBtn") as ButtonSelect;
        logicGoto = hidden(visualMc);
        logicGotoLoading = hidden(child("loadingMc"));
        logicGotoLoadingWithBack = hidden(child("loadingWithBackMc"));
        registerClick(createBtn, displayDiffPopupToCreateRoom);
    }

    LogicGotoFrame hidden(MovieClip? clip)
    {
        // With target 1 each clip rests at its start until open, loadingCompleteAnim or update
        // sets another frame.
        var driver = ui.addComponent(new LogicGotoFrame(1, clip));
        driver.hideAtStart();
        return driver;
    }

    protected abstract LogicRoom logic { get; }
    /// <summary>A room is on its way; there is nothing to choose.</summary>
    protected abstract bool isWaiting { get; }
    /// <summary>With the difficulty that was chosen for it.</summary>
    protected abstract void createRoom();
    protected abstract void goBack();
    protected abstract void confirm();

    /// <summary>
    /// True at either resting place once it is reached, so Back already works while the list is
    /// loading.
    /// </summary>
    public bool isOpen() => logicGoto.frame is LOADING_FRAME or IDLE_FRAME && logicGoto.isOnFrame();
    public bool isPlayingAnim() => !logicGoto.isOnFrame();
    /// <summary>There, or on its way.</summary>
    public bool isShown => logicGoto.frame != 1;

    public virtual void open()
    {
        // close leaves the faster speed behind, so it is set back here.
        logicGoto.spd = 1;
        logicGoto.quickGoto(1);
        logicGoto.frame = LOADING_FRAME;
        logicGotoLoading.setFrameToLast();
    }

    public virtual void loadingCompleteAnim()
    {
        logicGotoLoading.frame = 1;
        logicGoto.frame = IDLE_FRAME;
        // Clicks and input wait for the arrival; close takes this callback away if it comes first.
        logicGoto.callbackOnReach = new Callback(onIdle);
    }

    protected virtual void onIdle()
    {
        enableClicks(true);
        ui.enableInput(true);
    }

    public virtual void close()
    {
        enableClicks(false);
        // Skips the frames in which nothing moves: closing from 92 starts at 38, while closing
        // from 20 stays at 20.
        logicGoto.quickGoto(Math.Min(SETTLED_FRAME, visualMc!.currentFrame));
        // Set after the jump, so the card still has its way back to 1 to play. Clearing the
        // callbacks keeps a pending onIdle from turning the clicks on again.
        foreach (var driver in new[] { logicGoto, logicGotoLoading, logicGotoLoadingWithBack }) (driver.frame, driver.callbackOnReach) = (1, null);
        logicGoto.spd = CLOSING_SPEED;
    }

    public override bool takesInput => isOpen() && !isStartingGame;

    public override void update()
    {
        base.update();
        // Takes effect on the way to IDLE_FRAME, not on the way to LOADING_FRAME.
        skipRest(logicGoto, SETTLED_FRAME, IDLE_FRAME);
        // The sign runs to its end while a room is awaited and back to 1 afterwards, also when the
        // game begins.
        logicGotoLoadingWithBack.frame = isWaiting && !isStartingGame ? logicGotoLoadingWithBack.visualMc!.totalFrames : 1;
        // somebody may have opened the options while he waited
        if (isOpen() && !isStartingGame && logic.IsReadyToPlay() && !UIBase.hasAPopupOrMenuUI()) startGame();
    }

    protected override void listen()
    {
        base.listen();
        // Asked again after base.listen, which may just have begun typing or put something in
        // front.
        if (!isWaiting && typing == null && screen!.isInFront() && InputManager.inputOptions()) ui.OnClickOptions();
    }

    /// <summary>One step back, wherever one is.</summary>
    public override void OnClickBack()
    {
        // Unlike OK this does not ask isWaiting, so one can step back from a room that is on its
        // way.
        if (!isOpen() || isStartingGame) return;
        Menu.playBack();
        goBack();
    }

    public override void OK()
    {
        if (isOpen() && !isStartingGame && !isWaiting) confirm();
    }

    public virtual void focusOnCreateARoom() => createBtn?.select();

    protected virtual bool canCreate => isOpen() && !isWaiting;

    protected void displayDiffPopupToCreateRoom()
    {
        if (!canCreate) return;
        focusOnCreateARoom();
        ModelSoundEnum.playUIOkSound();
        m_diffPopup = new UI_Challenge_DiffPopup(ui, true) { callbackOnSelect = new Callback(OnDifficultySelected) };
    }

    void OnDifficultySelected()
    {
        // Must be set before createRoom, which makes the room with this difficulty.
        MetaGameProgress.instance.modelGameDifficulty = m_diffPopup!.isHardSelected() ? ModelGameDifficultyEnum.HARD : ModelGameDifficultyEnum.NORMAL;
        m_diffPopup = null;
        ui.enableInput(true);
        createRoom();
    }

    protected virtual void startGame()
    {
        // Set first: update asks in every step and would otherwise begin a second transition. It
        // also shuts off input, OK and Back.
        isStartingGame = true;
        // Held here, so the callback gets this room even if logic has let go of it by then.
        var room = logic.myRoom!;
        _ = new UI_MainMenu_Transition(ui, new Callback(() => enterLobby(room)), TextFactory.AUTO_CHALLENGE_RUN.getText());
    }

    static void enterLobby(MultiplayerRoom room)
    {
        EffectFlashColor.create(0, FADE);
        // the line can break while the curtain is shut
        if (room.roomState != null) MultiplayerLevelScene.StartOnlineMultiplayerGame(room, (int)room.roomData.mode, room.roomData.diff);
        else
        {
            // The menu has to be there before the notice is told.
            UI_MainMenu02.loadAndCreateSkipIntro();
            RoomNotice.tell(ModelSteamErrorEnum.ERROR_CODE_LOST_CONNECTION_WITH_HOST);
        }
    }

    public override void refresh()
    {
        base.refresh();
        write("loadingWithBackMc>headerTxt", TextFactory.WAITING_CONNECTING_TO_ROOM.getText());
    }

    public override void destroy()
    {
        if (destroyed) return;
        base.destroy();
        m_diffPopup?.destroy();
    }
}
