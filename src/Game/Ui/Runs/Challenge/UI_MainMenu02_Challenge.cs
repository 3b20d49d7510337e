/*
 * Runs the menu for challenge runs, from the choice of players to the start of the run or the wait
 * for a room. A click passes through choose, then, depending on the way, through the player's name
 * and the difficulty popup, and ends in leaveFor, which starts a transition and then the run or
 * the matchmaking. The community way opens a room over the menu instead. While a panel is open the
 * button selector is closed and input is off; comeBack reopens the selector, whose last frame
 * turns input on again.
 */
using Texts = Qvx.Game.TextFactory;

namespace Qvx.Game;

/// <summary>Four ways into a challenge run, and the bank that the last one fills. Rooms to play in with others lie over it.</summary>
public class UI_MainMenu02_Challenge : UI_MainMenuBase
{
    public const int IDLE_FRAME = 55;
    const int LEAVE_FRAME = 105, FADE = 60;

    public readonly ViewContentRoom viewContentRoom;
    public readonly ViewCommunityRoom viewCommunityRoom;
    readonly ViewEnterName viewEnterName;
    public readonly ViewChallengeBtnSelector viewBtnSelector;
    public readonly ViewChallengeBankInUI viewChallengeBank;
    public readonly ViewBeatPointsBank viewBank;
    public readonly LogicMap_Music logicMusic;
    public UI_Challenge_DiffPopup? m_diffPopup { get; private set; }

    static MetaGameProgress progress => MetaGameProgress.instance;

    UI_MainMenu02_Challenge() : base(ModelFlashAnimationEnum.UI_MAINMENU_CHALLENGE, IDLE_FRAME)
    {
        logicMusic = LogicMap_Music.create(getMusicToPlay(), new Callback(onBeat));
        logicMusic.fadeIn();
        viewContentRoom = new ViewContentRoom(this, child("contentRoomMc"));
        viewCommunityRoom = new ViewCommunityRoom(this, child("menuCommunityMc"));
        viewEnterName = new ViewEnterName(this, child("nameMc"));
        viewBtnSelector = new ViewChallengeBtnSelector(this, child("btnContainerMc"));
        viewBank = new ViewBeatPointsBank(this, child("bpBankMc"));
        viewChallengeBank = new ViewChallengeBankInUI(this, viewBank, child("bankAnimMc"));
        // Each way is wrapped in choose, so the demo and the state of the panel are checked in one
        // place.
        menu.Add(viewBtnSelector.localCouchBtn, () => choose(viewBtnSelector.localCouchBtn, OnLocalCouch));
        menu.Add(viewBtnSelector.globalMatchMakingBtn, () => choose(viewBtnSelector.globalMatchMakingBtn, onOnline));
        menu.Add(viewBtnSelector.friendsBtn, () => choose(viewBtnSelector.friendsBtn, onFriends));
        menu.Add(viewBtnSelector.localWirelessBtn, () => choose(viewBtnSelector.localWirelessBtn, OnLocalWireless));
        // a panel may lie over them
        foreach (var click in metaCallbacks)
            if (click.visual is ButtonSelect button && buttonGroup.contains(button)) click.canAnswer = takesInput;
        // The spoiler warning goes only when both the story mode and yorvPelaxin are completed.
        var story = progress.metaStoryProgress;
        if (story.hasCompletedStoryMode && story.hasCompletedYorvPelaxin && child("spoilerTxt") is { } warning) warning.visible = false;
        UI_Background.show();
        refresh();
        // No way has been chosen yet, so the type is cleared before the presence is updated.
        progress.modelTypeOfGame = ModelTypeOfGameEnum.NULL;
        QVXRichPresence.UpdatePresence();
    }

    public static UI_MainMenu02_Challenge create() => new();

    /// <summary>
    /// Comes up at the idle frame without playing the entrance.
    /// </summary>
    public static UI_MainMenu02_Challenge createSkipIntro()
    {
        var menu = create();
        menu.skipToIdle();
        return menu;
    }

    public static void loadAndCreateSkipIntro() => UI_LoadingWithTips.loadMainMenuAssets(new Callback(() => createSkipIntro()));

    void onBeat()
    {
        if (!destroyed) UI_Background.dance();
    }

    /// <summary>
    /// A view that the constructor hasn't made yet counts as not shown, so this can be asked early.
    /// </summary>
    bool isTypedIn => viewCommunityRoom?.isShown == true || viewContentRoom?.isShown == true || viewEnterName?.IsInFocus() == true;

    /// <summary>Rooms have keys of their own, and share the prompts.</summary>
    public override bool takesInput() => !isTypedIn && base.takesInput();

    /// <summary>The key of the options is a letter there.</summary>
    public override void update()
    {
        base.update();
        if (!destroyed) optionsButtonTuto.showOptions(!isTypedIn);
    }

    /// <summary>
    /// Stricter than takesInput: the menu must have reached its target frame and the selector must
    /// stand still.
    /// </summary>
    public override bool canInput() => takesInput() && logicGoto.isOnFrame() && !viewBtnSelector.isAnimating();

    /// <summary>
    /// The cursor is set up at frame 54, one before the idle frame.
    /// </summary>
    protected override void initCursorWait() => LogicCallbackOnFrame.addCallbackOnFrameOrGreater(this, new Callback(initCursor), IDLE_FRAME - 1, visual!);

    /// <summary>
    /// When the bank has coins to play, the buttons are locked and their details hidden until the
    /// bank calls onBack.
    /// </summary>
    protected override void onIdle()
    {
        base.onIdle();
        menu.selected?.gotoAndPlay("over");
        if (!viewChallengeBank.hasToPlay()) return;
        enableInput(false);
        viewBtnSelector.showDetails(false);
        viewChallengeBank.playAnim(new Callback(onBack));
    }

    /// <summary>The coins of the last run have arrived.</summary>
    void onBack()
    {
        enableInput(true);
        viewBtnSelector.showDetails(true);
    }

    /// <summary>
    /// In the demo a button only shakes its refusal. Otherwise a click counts when the selector is
    /// open and the menu can take input, and is dropped without a sign if not.
    /// </summary>
    void choose(ButtonSelect? button, Action deed)
    {
        if (VersionInfo.isDemo()) animBtnShakeError(button);
        else if (viewBtnSelector.isOpen() && canInput())
        {
            animBtnShakeLeft(button);
            deed();
        }
    }

    void OnLocalCouch() => askHowHard(OnDifficultySelected);
    /// <summary>
    /// The name comes before the difficulty, because the popup's answer leaves the menu at once.
    /// </summary>
    void onOnline() => askWho(() => askHowHard(OnOnlineDifficultySelected));

    void onFriends()
    {
        ModelSoundEnum.playUIOkSoundLoud();
        askWho(() => askHowHard(OnOnlineFriendsDifficultySelected));
    }

    /// <summary>
    /// Despite its name it opens the community room, and it asks for no difficulty. The single
    /// player rule is set inside the callback, so the local players stay connected until the name
    /// is settled.
    /// </summary>
    void OnLocalWireless()
    {
        ModelSoundEnum.playUIOkSoundLoud();
        askWho(() =>
        {
            ForceSinglePlayer();
            openCommunityRoomToIdle();
        });
    }

    /// <summary>
    /// Next runs at once when no name is needed. Otherwise it is left to the name view, and may
    /// come later.
    /// </summary>
    void askWho(Action next)
    {
        if (ViewEnterName.isNeeded) viewEnterName.Open(next);
        else next();
    }

    /// <summary>
    /// Input stays off from here on. The popup is kept in m_diffPopup because the answer is read
    /// from it after the callback.
    /// </summary>
    void askHowHard(Action onSelect)
    {
        enableInput(false);
        m_diffPopup = new UI_Challenge_DiffPopup(this, true) { callbackOnSelect = new Callback(onSelect) };
    }

    /// <summary>
    /// Needs an open popup, and works once for each, since it lets go of the popup after reading
    /// it.
    /// </summary>
    public void SetDifficultyFromDiffPopup()
    {
        progress.modelGameDifficulty = m_diffPopup!.isHardSelected() ? ModelGameDifficultyEnum.HARD : ModelGameDifficultyEnum.NORMAL;
        m_diffPopup = null;
    }

    void OnDifficultySelected() => leaveFor(onLocal);

    void OnOnlineDifficultySelected()
    {
        ForceSinglePlayer();
        leaveFor(() => waitForRoom(UI_Matchmaking_Mode.Global));
    }

    void OnOnlineFriendsDifficultySelected()
    {
        ForceSinglePlayer();
        leaveFor(() => waitForRoom(UI_Matchmaking_Mode.Friends));
    }

    /// <summary>
    /// The difficulty is stored before the transition starts, so it is in place when next runs.
    /// </summary>
    void leaveFor(Action next)
    {
        enableInput(false);
        SetDifficultyFromDiffPopup();
        _ = new UI_MainMenu_Transition(this, new Callback(next), Texts.AUTO_CHALLENGE_RUN.getText());
    }

    /// <summary>
    /// The waiting screen is made before this menu is destroyed.
    /// </summary>
    void waitForRoom(UI_Matchmaking_Mode mode)
    {
        EffectFlashColor.create(0, FADE);
        _ = new UI_MatchMakingWaiting(mode);
        destroy();
    }

    /// <summary>One machine is one player in a room.</summary>
    public void ForceSinglePlayer()
    {
        // The flag outlives this menu. Coming back from a room clears it, but the players who were
        // disconnected are not brought back here.
        MainGame.m_singlePlayerMode = true;
        PlayerManager.instance.DisconnectAllLocalPlayersButFirst();
        refresh();
    }

    public void openCommunityRoomToLoading()
    {
        // A room already shown is left alone, so the selector isn't closed a second time.
        if (viewCommunityRoom.isShown) return;
        makeRoom();
        viewCommunityRoom.open();
    }

    public async void openCommunityRoomToIdle()
    {
        openCommunityRoomToLoading();
        // The menu may be destroyed while the matchmaker starts, hence the test that follows. If
        // the start fails, the room is closed by force, without asking whether it had finished
        // opening.
        var isThere = await MainGame.instance.GetMatchMaker().Initialize();
        if (destroyed) return;
        if (isThere) viewCommunityRoom.loadingCompleteAnim();
        else closeCommunityRoomSelector(true);
    }

    /// <summary>
    /// Without force, a room that isn't fully open yet stays, so a press during its entrance
    /// doesn't close it.
    /// </summary>
    public void closeCommunityRoomSelector(bool force)
    {
        if (!force && !viewCommunityRoom.isOpen()) return;
        viewCommunityRoom.close();
        comeBack();
    }

    public void openRoomSelectorToLoading()
    {
        if (viewContentRoom.isShown) return;
        makeRoom();
        viewContentRoom.open();
    }

    /// <summary>
    /// Shows the list straight away, with nothing to wait for, unlike the community room.
    /// </summary>
    public void openRoomSelectorToIdle()
    {
        openRoomSelectorToLoading();
        viewContentRoom.loadingCompleteAnim();
    }

    public void closeRoomSelector(bool force)
    {
        if (!force && !viewContentRoom.isOpen()) return;
        viewContentRoom.close();
        comeBack();
    }

    /// <summary>
    /// Common first step of both rooms, undone by comeBack.
    /// </summary>
    void makeRoom()
    {
        viewBtnSelector.close();
        enableInput(false);
    }

    /// <summary>
    /// Input stays off while the selector opens. AfterOpenBtnSelector gives it back at the last
    /// frame, so a button can't be chosen halfway.
    /// </summary>
    void comeBack()
    {
        MainGame.m_singlePlayerMode = false;
        MainGame.instance.GetMatchMaker().Dispose();
        enableInput(false);
        viewBtnSelector.open(AfterOpenBtnSelector);
    }

    /// <summary>
    /// The community room is reset only now, when the selector has fully covered its place again.
    /// </summary>
    public void AfterOpenBtnSelector()
    {
        viewCommunityRoom.Reset();
        enableInput(true);
        refresh();
    }

    /// <summary>
    /// The result of the run is started afresh as a local challenge before the game begins to play
    /// it.
    /// </summary>
    void onLocal()
    {
        progress.metaBeatPointResult.startRunNew(ModelArcadeGamePlayTypeEnum.CHALLENGE_LOCAL);
        MainGame.instance.StartChallenge();
        destroy();
    }

    /// <summary>
    /// The name field goes first, then the community room, then the content room. The menu's own
    /// button is pressed only when none of them is there. OnBack asks in the same order.
    /// </summary>
    protected override void OnAccept()
    {
        if (viewEnterName.IsInFocus()) viewEnterName.OK();
        else if (viewCommunityRoom.isShown) viewCommunityRoom.OK();
        else if (viewContentRoom.isShown) viewContentRoom.OK();
        else base.OnAccept();
    }

    protected override void OnBack()
    {
        if (viewEnterName.IsInFocus()) viewEnterName.OnClickBack();
        else if (viewCommunityRoom.isShown) viewCommunityRoom.OnClickBack();
        else if (viewContentRoom.isShown) viewContentRoom.OnClickBack();
        if (!canInput()) return;
        // Input goes off before the leaving animation, which plays from frame 105 to the end. Only
        // then is the menu destroyed.
        enableInput(false);
        playFromTo(LEAVE_FRAME, visual!.totalFrames, toMainMenuFirstQuick);
        Menu.playBack();
    }

    void toMainMenuFirstQuick()
    {
        destroy();
        UI_MainMenu02.create().backFromChallenge();
    }
}

/// <summary>The panel of the choices. It makes room for lists of rooms.</summary>
public class ViewChallengeBtnSelector : ViewBase
{
    /// <summary>
    /// The clip holds two stretches: it closes from frame 1 to 75 and opens from 75 to the last.
    /// </summary>
    const int CLOSED_FRAME = 75;

    public readonly LogicGotoFrame logicGoto;
    Action? afterOpenCallback;

    public ButtonSelect? localCouchBtn => child("localCouchBtn") as ButtonSelect;
    public ButtonSelect? globalMatchMakingBtn => child("globalMatchMakingBtn") as ButtonSelect;
    public ButtonSelect? friendsBtn => child("friendsBtn") as ButtonSelect;
    public ButtonSelect? localWirelessBtn => child("localWirelessBtn") as ButtonSelect;
    /// <summary>
    /// The buttons are looked up by name at each use, and one that isn't on the current frame is
    /// null and gets skipped.
    /// </summary>
    ButtonSelect?[] buttons => [localCouchBtn, globalMatchMakingBtn, friendsBtn, localWirelessBtn];

    /// <summary>
    /// Starts out open: the target is the last frame and the clip jumps there.
    /// </summary>
    public ViewChallengeBtnSelector(Actor actor, DisplayObject? visual) : base(actor, visual)
    {
        logicGoto = actor.addComponent(new LogicGotoFrame(1, visualMc));
        logicGoto.setFrameToLast();
        logicGoto.quickGoto();
        refresh();
    }

    public override void refresh()
    {
        base.refresh();
        // A refresh can come before the constructor has set logicGoto, and is then passed over.
        // The constructor refreshes again at its end.
        if (logicGoto == null || destroyed) return;
        name(friendsBtn, Texts.ONLINE_WITH_FRIENDS, Texts.AUTO_JOIN_CREATE_FRIENDS);
        name(localWirelessBtn, Texts.ONLINE_WITH_COMMUNITY, Texts.AUTO_COMMUNITY_DESC);
        globalMatchMakingBtn?.write("detailsMc>txt", Texts.AUTO_GLOBAL_MATCHMAKING_DESC.getText());
        localCouchBtn?.write("detailsMc>txt", Texts.AUTO_LOCAL_COUCH_DESC.getText());
    }

    static void name(ButtonSelect? button, TextInstance title, TextInstance details)
    {
        // The title stands in two text fields, and both must be written or they would differ.
        foreach (var holder in new[] { "mcTxt1", "mcTxt2" }) button?.write(holder + ">txt", title.getText());
        button?.write("detailsMc>txt", details.getText());
    }

    /// <summary>
    /// Tells where the clip is heading, not where it is: true from the moment open is called.
    /// Whoever needs an arrived panel must ask isAnimating too.
    /// </summary>
    public bool isOpen() => logicGoto.isSetToLast();
    public bool isAnimating() => !logicGoto.isOnFrame();

    public void showDetails(bool b)
    {
        foreach (var button in buttons)
            if (button?.getChildByName("detailsMc") is { } details) details.visible = b;
    }

    void setMouseEnableOnAllBtn(bool b)
    {
        foreach (var button in buttons)
            if (button != null) button.mouseEnabled = b;
    }

    public void close()
    {
        // Back to frame 1 first, since closing is the first stretch of the clip and the open panel
        // stands on the last frame.
        visualMc!.gotoAndStop(1);
        logicGoto.frame = CLOSED_FRAME;
        showDetails(false);
        setMouseEnableOnAllBtn(false);
    }

    /// <summary>
    /// The mouse works at once, but the details and the callback wait for the last frame. A null
    /// callback is allowed.
    /// </summary>
    public void open(Action? callback)
    {
        afterOpenCallback = callback;
        visualMc!.gotoAndStop(CLOSED_FRAME);
        logicGoto.setFrameToLast();
        logicGoto.callbackOnReach = new Callback(onLastFrame);
        setMouseEnableOnAllBtn(true);
    }

    void onLastFrame()
    {
        showDetails(true);
        afterOpenCallback?.Invoke();
        afterOpenCallback = null;
    }
}
