namespace Qvx.Game;

/// <summary>
/// Brings the game up: services and bundles first, then the game itself, its save and the common documents, and at last
/// the first screen of the start-up variant. Bundles and services step from the very first step on, the game only once all is there.
/// </summary>
public class QVX_Init
{
    static readonly string[] BUNDLES =
    [
        "language", "sfx/generic", "sfx/tuto", "sfx/paradise", "sfx/island", "sfx/volcano", "sfx/industry", "sfx/tower", "sfx/yorvpelaxin",
        // a lost song cannot wait for its last screen
        "song", "modelfla/qvx_interfaces_gameover",
    ];

    static readonly ModelFla[] COMMON_DOCUMENTS =
    [
        ModelFlaEnum.QVX_INTERFACES_02,
        ModelFlaEnum.QVX_INTERFACES_OPTIONS,
        ModelFlaEnum.QVX_INTERFACES_BACKGROUND,
        ModelFlaEnum.QVX_MAPFX,
        ModelFlaEnum.QVX_INGAMEVISUALS,
        ModelFlaEnum.QVX_INGAMEVISUALS_2,
        ModelFlaEnum.QVX_INGAMEVISUALS_BACKGROUNDS,
        ModelFlaEnum.QVX_INTERFACES_INGAME,
    ];

    internal static readonly MetaSaveDataInit SAVE = new() { mountName = "QVXSave", saveName = "SaveData" };

    readonly Host host;
    readonly StartVariant variant;
    readonly string[] arguments;
    readonly Queue<string> assetBundlesToPreload = new(BUNDLES);
    GameLoop? game;

    /// <summary>All is loaded, and the game steps.</summary>
    public bool m_Init { get; private set; }

    /// <summary>Without a platform's client save, achievements and name are those of the machine.</summary>
    public QVX_Init(Host host, StartVariant variant, ISteamClient? platform = null, LocalUser? user = null)
    {
        this.host = host;
        this.variant = variant;
        arguments = [.. host.Arguments];
        GameStatics.init();
        variant.fillBuildRecord();
        SteamManager.start(platform, arguments, user);
        InitializeExternalAPIs();
        host.Step = update;
        MainGame.quit = host.Quit;
        host.MayQuit = mayQuit;
        // whoever is on the way to friends often has another window in front
        host.MayStandStill = () => !SocketMatchmaker.Instance.isBusy && !MainGame.m_singlePlayerMode;
        host.PlaysBehind = () => ActorNormalLevelLogic.getNormalLevelLogic()?.getTypeOfGameplay().isPartyMode() == true;
        MetaScreenInfo.window = host.Window;
        MetaGameProgress.instance.metaOptions.metaOptionsSettings.metaScreenInfo.copyFromCurrentScreen();
        PreLoadAssetBundles();
    }

    static bool mayQuit()
    {
        // whoever closes the window keeps what was just set and done
        UIBase.manager.getFirst<OptionRows>()?.save();
        ActorNormalLevelLogic.getNormalLevelLogic()?.saveAtEnd();
        return !SaveGameManager.instance.m_IsBusy && Storage.IsIdle;
    }

    static void InitializeExternalAPIs()
    {
        if (SteamManager.Client is { } client)
        {
            ExternalAPIManager.richPresence2 = new SteamRichPresence(client);
            ExternalAPIManager.saveData = new SteamSaveData(client);
            ExternalAPIManager.achievement = new SteamAchievement(client);
        }
        else
        {
            ExternalAPIManager.saveData = new LocalSaveData(Storage.Player);
            ExternalAPIManager.achievement = new LocalAchievement(Storage.Player);
        }
        ExternalAPIManager.saveData.Initialize(SAVE);
    }

    void PreLoadAssetBundles()
    {
        if (assetBundlesToPreload.TryDequeue(out var path)) AssetManager.LoadAssetBundle(path, new Callback(PreLoadAssetBundles));
        else SyncInit();
    }

    void SyncInit()
    {
        TextFactory.tryToLoadDataFromBundles();
        game = new GameLoop(host);
        // the loop has taken the steps for itself, but services step beside it
        host.Step = update;
        game.mainGame.SetControllerTypeByPlatform();
        CommandLine.read(arguments);
        SocketMatchmaker.playerName = CommandLine.textAfter(arguments, CommandLine.NAME_ARG);
        InputManager.Init();
        PlayerManager.instance.Clear();
        SaveGameManager.instance.Load(new Callback(() => loadCommonFla(new Callback(OnSaveLoadComplete))), false);
    }

    /// <summary>What every screen and level draws from.</summary>
    public static void loadCommonFla(Callback onEnd) => LogicLoadAllAssetOfModelFla.loadAllBundleAsync(COMMON_DOCUMENTS, onEnd);

    void OnSaveLoadComplete()
    {
        m_Init = true;
        var missing = BUNDLES.Concat(COMMON_DOCUMENTS.Select(row => row.getAssetBundlePath())).Where(path => !AssetManager.isLoaded(path)).ToArray();
        if (missing.Length > 0) _ = new UI_FilesMissing(missing, host.Quit);
        else if (!UI_SaveError.createIfNeeded(InitFinished)) InitFinished();
    }

    void InitFinished()
    {
        variant.prepare?.Invoke();
        if (variant.takesInvitations && SteamManager.InvitedLobbyId != "") UI_SeizureWarning.createTo(new Callback(MainGame.JoinInvitedLobby));
        else
        {
            variant.open(game!.mainGame);
            if (variant.takesInvitations) LogicBackToFriends.beginIfNeeded();
        }
    }

    void update()
    {
        if (m_Init)
        {
            SocketMatchmaker.Instance.update();
            game!.step();
            variant.everyStep?.Invoke();
        }
        else
        {
            EngineTime.Advance();
            AssetManager.Update();
        }
        ExternalAPIManager.saveData.Update();
        ExternalAPIManager.richPresence.update();
        ExternalAPIManager.richPresence2.update();
    }
}
