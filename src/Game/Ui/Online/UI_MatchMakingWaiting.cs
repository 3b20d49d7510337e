/*
 * Waits for a room and leads on to the game or back to a menu. start sets a timer, connects the
 * matchmaker and lets the room begin; update then watches until the room is ready and the opening
 * has played. Back and errors go through goBack, a timeout through OnTimeout, and these ways end
 * in showMenu. isLeaving marks that a way out has been taken, and the later steps check it so that
 * two do not overlap.
 */
namespace Qvx.Game;

public enum UI_Matchmaking_Mode { Global, Friends }

/// <summary>Four pieces hop until there is a room, jump into their holes, and the game begins. Back leads to a menu, and so does whatever goes wrong.</summary>
public class UI_MatchMakingWaiting : UIBase
{
    const int IDLE_FRAME = 80, FADE = 60, HEROES = 4, BACK_SPEED = 4;

    public readonly LogicGotoFrame logicGoto;
    readonly LogicRoom room;
    readonly Action openMenu;
    CallbackTimerEffect? m_timeoutTimer;
    bool isLeaving;

    public UI_MatchMakingWaiting(UI_Matchmaking_Mode mode)
        : this(mode == UI_Matchmaking_Mode.Friends ? new LogicOnlineWithFriends(null, null) : new LogicMatchMaking(null), openChallengeMenu) { }

    public UI_MatchMakingWaiting(LogicRoom room, Action openMenu) : base(ModelFlashAnimationEnum.UI_LOBBYSTART)
    {
        (this.room, this.openMenu) = (addComponent(room), openMenu);
        room.m_criticalErrorCallback = new Callback(backToMenu);
        // Holds while this screen waits; ClearOnlineLibraries takes it back.
        MainGame.m_singlePlayerMode = true;
        PlayerManager.instance.DisconnectAllLocalPlayersButFirst();
        renderComponent!.animView.stop();
        renderComponent.animView.addChildOnNewParent(DefaultMainGame.UI_CONTAINER_ABOVE);
        logicGoto = addComponent(new LogicGotoFrame(IDLE_FRAME, visual));
        var prompts = new ViewButtonTutoPopup(this, child("buttonTutoMc"));
        registerPrompt(prompts.backGroupMc, OnBack);
        UI_Background.show();
        // hero0 gets icon frame 1, hero3 gets frame 4.
        for (var i = 0; i < HEROES; i++) initHeroDance(child($"hero{i}"), i + 1);
        refresh();
    }

    static void openChallengeMenu()
    {
        var menu = UI_MainMenu02_Challenge.createSkipIntro();
        if (menu.viewBtnSelector.globalMatchMakingBtn is { } button) menu.menu.show(button);
    }

    /// <summary>Each in its own time.</summary>
    static void initHeroDance(MovieClip? hero, int frame)
    {
        (hero?.getChildByName("playerIconMc") as MovieClip)?.gotoAndStop(frame);
        // A random start keeps the heroes out of step: with 40 frames this gives 1 to 39.
        hero?.gotoAndPlay(MathFlash.floorInt(MathFlash.random() * (hero.totalFrames - 1)) + 1);
    }

    public override void refresh()
    {
        base.refresh();
        write("headerMc>WAITING_CONNECTING_TO_SERVER", TextFactory.WAITING_CONNECTING_TO_SERVER.getText());
    }

    public override void start()
    {
        base.start();
        ProceedToOnline();
    }

    /// <summary>For those who have waited before.</summary>
    public void skipToIdle() => logicGoto.quickGoto();

    async void ProceedToOnline()
    {
        // The timer starts before the connection, so a slow Initialize uses up the same patience.
        wait(room.patience);
        var isThere = await MainGame.instance.GetMatchMaker().Initialize();
        // The player may have gone back, or the screen may be gone, while this waited.
        if (destroyed || isLeaving) return;
        if (isThere) room.begin();
        else backToMenu();
    }

    void wait(float ms)
    {
        // The old timer goes first, so there is one at a time.
        m_timeoutTimer?.destroyAndRemoveFromActor();
        m_timeoutTimer = CallbackTimerEffect.addWaitCallFctToActor(this, OnTimeout, ms, false);
    }

    public override void update()
    {
        base.update();
        if (destroyed || isLeaving) return;
        // A room that is found early waits here until the opening has reached its frame.
        if (room.IsReadyToPlay() && logicGoto.isOnFrame()) animToPlay();
        else if (takesInput() && InputManager.inputBack()) OnBack();
    }

    void leave()
    {
        isLeaving = true;
        m_timeoutTimer?.destroyAndRemoveFromActor();
        m_timeoutTimer = null;
        enableInput(false);
    }

    void animToPlay()
    {
        leave();
        for (var i = 0; i < HEROES; i++)
            if (child($"hero{i}") is { } hero)
            {
                hero.stop();
                // Each stopped hero runs back to its own frame 1 while the screen plays to its
                // end.
                addComponent(new LogicGotoFrame(1, hero));
            }
        logicGoto.setFrameToLast();
        logicGoto.callbackOnReach = new Callback(toMatchMakingGame);
    }

    void toMatchMakingGame()
    {
        // the line may have broken on the last steps
        if (room.myRoom is not { } joined) return;
        // joined is taken before this. destroy keeps the connection if the room is still ready,
        // and the game goes on with it.
        destroy();
        UI_Background.hide();
        EffectFlashColor.create(0, FADE);
        MultiplayerLevelScene.StartOnlineMultiplayerGame(joined, (int)joined.roomData.mode, joined.roomData.diff);
    }

    void OnBack()
    {
        if (isLeaving) return;
        Menu.playBack();
        goBack(null);
    }

    /// <summary>Nobody found a room for this machine, and says why.</summary>
    void backToMenu() => goBack(() => RoomNotice.tell(room.failure));

    void goBack(Action? tell)
    {
        // An error can still turn back a screen that is leaving for the game, as its target is
        // then the last frame. Once the target is 1, a second call is dropped.
        if (destroyed || isLeaving && logicGoto.frame == 1) return;
        leave();
        ClearOnlineLibraries();
        logicGoto.spd = BACK_SPEED;
        logicGoto.frame = 1;
        // Also replaces toMatchMakingGame, if that was waiting for the last frame.
        logicGoto.callbackOnReach = new Callback(() => showMenu(tell));
    }

    void showMenu(Action? tell)
    {
        destroy();
        // The menu opens when its assets are loaded, and the notice comes after it.
        UI_LoadingWithTips.loadMainMenuAssets(new Callback(() =>
        {
            openMenu();
            tell?.Invoke();
        }));
    }

    void OnTimeout()
    {
        // This timer has fired; forgetting it keeps wait from removing it again.
        m_timeoutTimer = null;
        // A number above 0 means the room tries another way and wants that many milliseconds more;
        // otherwise the waiting ends.
        if (room.beginOtherwise() is > 0 and var more)
        {
            wait(more);
            return;
        }
        leave();
        ClearOnlineLibraries();
        Menu.playBack();
        EffectFlashColorFadeIn.create(0, FADE, new Callback(OnTimeoutFade));
    }

    void OnTimeoutFade()
    {
        EffectFlashColor.create(0, FADE);
        // the curtain outlives the screen, which may have gone for an invitation
        if (!destroyed) showMenu(RoomNotice.tellTimeout);
    }

    void ClearOnlineLibraries()
    {
        // Can run twice on one way out, in goBack and again in destroy, so each step here has to
        // bear being repeated.
        MainGame.m_singlePlayerMode = false;
        room.disconnect();
        MainGame.instance.GetMatchMaker().Dispose();
    }

    /// <summary>A room in which the game begins stays; any other is left.</summary>
    public override void destroy()
    {
        if (destroyed) return;
        // Asked before base.destroy, because the room is a component of this screen.
        if (!room.IsReadyToPlay()) ClearOnlineLibraries();
        base.destroy();
    }
}
