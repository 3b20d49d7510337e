namespace Qvx.Game;

/// <summary>The whole game, from the start of the program to its end: screens, the scene in play, and the ways into every mode.</summary>
public partial class MainGame : DefaultMainGame
{
    public const string VERSION = "1.6.30";

    public static Stage stage = null!;
    public static MainGame instance = null!;
    /// <summary>Carries what outlives screens and scenes.</summary>
    public static Actor dummyActor = new();
    public static DebugShortcut? debugShortcut;
    /// <summary>Ends the program as soon as the save is written.</summary>
    public static Action quit = () => { };
    /// <summary>While online play may take only one player of this machine.</summary>
    public static bool m_singlePlayerMode;

    public readonly GameSceneManager gameSceneManager = new();
    public readonly KarvoskFlashManager vqzMgr;

    public MainGame(KarvoskFlashManager pVqzMgr)
    {
        vqzMgr = pVqzMgr;
        stage = pVqzMgr.karvoskStage.stage;
    }

    internal static void reset()
    {
        instance = null!;
        dummyActor = new Actor();
        debugShortcut = null;
        DebugDisplays.reset();
        m_singlePlayerMode = false;
    }

    public override void init()
    {
        base.init();
        instance = this;
        name = "MainGame";
        SteamManager.RegisterInviteLobbyCallback(new Callback(OnLobbyInviteAccepted));
        UIBase.manager.add(dummyActor);
        dummyActor.addComponent(new LogicAutoHideCursor());
        dummyActor.addComponent(new LogicFullScreenKey());
        if (!VersionInfo.isDebug) return;
        debugShortcut = dummyActor.addComponent(new DebugShortcut());
        DebugDisplays.create();
    }

    public override void update()
    {
        base.update();
        gameSceneManager.update();
        // last, so that every screen and actor has asked for the input of this step
        InputManager.update();
    }

    /// <summary>Whose buttons the prompts show.</summary>
    public void SetControllerTypeByPlatform() =>
        VersionInfo.controllerType = PlayerManager.instance.GetFirstLocalPlayer()?.hasKeyboard() == true
            ? VersionInfo.ControllerType.Keyboard
            : VersionInfo.ControllerType.xbox360;

    public IMatchMaker GetMatchMaker() => SocketMatchmaker.Instance;

    public void OnLobbyInviteAccepted()
    {
        hardKillGame();
        JoinInvitedLobby();
    }

    public static void JoinInvitedLobby() =>
        _ = new UI_MatchMakingWaiting(new LogicJoinInvitedLobby(SteamManager.InvitedLobbyId), UI_MainMenu02.createSkipIntro);

    /// <summary>Ends all that is in play, for an invitation or a new start.</summary>
    public void hardKillGame()
    {
        gameSceneManager.destroyScene();
        MultiplayerRoom.Instance?.disconnect(true);
        dummyActor.doNotDestroyFlag = true;
        UIBase.manager.destroyExceptFlagged();
        UIBase.uiFxManager.destroyExceptFlagged();
        dummyActor.doNotDestroyFlag = false;
        JukeBox.fadeAllSoundToDestroy(1);
        JukeBox.fadeAllMusicToDestroy(1);
        LogicMap_Music.destroyMusic();
    }

    /// <summary>Waits until nothing loads and no curtain moves.</summary>
    public static void hardKillGameOnNextStableMoment(Callback? afterKill) =>
        dummyActor.addComponent(new LogicWaitForStableMoment { onAfterKill = afterKill });
}
