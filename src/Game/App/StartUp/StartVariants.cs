/*
 * Holds the named ways to start and picks one from the arguments. choose reads the wishes through
 * DirectStart and OnlineStart, finds the variant and hangs DirectStart.grantWishes on a copy of
 * it. The flags and volumes of that variant are set by fillBuildRecord before anything is loaded;
 * after the save is there QVX_Init calls prepare, then open, and everyStep after each step of the
 * game. The methods below the table are the shared pieces its entries are built from: sets of
 * switches, ready-made progress and the intro.
 */
using static Qvx.Game.ModelStoryCheckpointEnum;
using static Qvx.Game.VersionInfo;

namespace Qvx.Game;

/// <summary>The table of start-up variants. The release is the first; developers pick others with --start NAME.</summary>
public static class StartVariants
{
    /// <summary>
    /// Looked up at each use, so building the table does not touch the progress, and an entry works
    /// on the instance that is current when it runs.
    /// </summary>
    static MetaGameProgress progress => MetaGameProgress.instance;

    /// <summary>
    /// The songs that writeTestProgress gives a rank; a song missing here keeps the rank it has.
    /// EXTRA_10 is singled out there by name.
    /// </summary>
    static readonly ModelStoryCheckpoint[] TEST_PROGRESS =
    [
        TUTO_1, TUTO_2, TUTO_3, TUTO_BOSS, PARADISE_BOSS, VOLCAN_ENTRY_1, VOLCAN_ENTRY_2, VOLCAN_ENTRY_3, VOLCAN_ENTRY_4, VOLCAN_ENTRY_BARRACUDA,
        VOLCAN_PART1_1, VOLCAN_PART1_2, VOLCAN_PART2_1, VOLCAN_PART2_2, INDUSTRY_ENTRY_1, INDUSTRY_PART1_1, INDUSTRY_PART1_2, INDUSTRY_PART1_3,
        INDUSTRY_PART3_2, INDUSTRY_PART4_1, INDUSTRY_PART4_2, INDUSTRY_PART4_3, TOWER_BOSS_1, TOWER_BOSS_2,
        EXTRA_1, EXTRA_2, EXTRA_3, EXTRA_4, EXTRA_5, EXTRA_6, EXTRA_7, EXTRA_9, EXTRA_10,
        EXTRA_UPDATE_1_1_1, EXTRA_UPDATE_1_1_2, EXTRA_UPDATE_1_1_3, EXTRA_UPDATE_1_1_4, EXTRA_UPDATE_1_1_5,
    ];

    /// <summary>
    /// The first entry is what a start without arguments gets, so the release has to stay on top.
    /// Names must differ in more than upper and lower case, as find returns the first match. flags
    /// sets only the switches it names and leaves the others as they were; volumes are set after it
    /// and win over any that flags sets. An entry is also what --start accepts and lists in its
    /// complaint. The room of OnlineStart is not among them and is reached only by its own options.
    /// </summary>
    public static readonly StartVariant[] ALL =
    [
        new("Release", VersionType.Normal, game => game.startRelease())
            { takesInvitations = true, flags = () => isFastSkip = isDebug = DEBUG_1000HP = false },
        new("Balancing", VersionType.Normal, game => game.startRelease())
            { takesInvitations = true, volumes = (1, 1), flags = () => isDebug = true },
        new("Media", VersionType.Normal, game => { DEBUG_UnlockAllSongs = true; game.startRelease(); })
            { takesInvitations = true, volumes = (1, 1), flags = () => useSave = false },
        new("PressQZ", VersionType.PressQZ, game => { setProgress(15_000); game.startRelease(); })
            { takesInvitations = true, flags = () => { isDebug = useSave = false; DEBUG_UnlockAllSongs = DEBUG_HIDE_UNLOCKED_SONGS_POPUP = true; } },
        new("PressZV", VersionType.PressZV, game => { setProgress(30_000, 250, 10_000, 100); game.startRelease(); })
            { flags = () => { isDebug = false; useSave = DEBUG_HIDE_UNLOCKED_SONGS_POPUP = true; } },
        new("Demo", VersionType.Demo, game => _ = new UI_SeizureWarning(new Callback(() => playIntro(game))))
            { flags = () => { isFastSkip = isDebug = false; useSave = true; } },
        new("ReleaseTest", VersionType.Normal, playIntro)
            { takesInvitations = true, flags = () => { isFastSkip = isDebug = DEBUG_1000HP = false; DEBUG_skipStoryLevelsCheat = true; } },
        new("Promo", VersionType.Promo, playIntro)
            { flags = () => { isFastSkip = isDebug = useSave = DEBUG_1000HP = false; DEBUG_skipStoryLevelsCheat = true; } },
        new("PromoJEQ18", VersionType.PromoJEQ18, playIntro)
            { flags = () => isFastSkip = isDebug = useSave = DEBUG_1000HP = DEBUG_skipStoryLevelsCheat = false },
        new("PromoZOQEast18", VersionType.PromoZOQEast18, game => game.startFromIntro())
            { flags = () => isFastSkip = isDebug = useSave = false },
        new("PromoQZ", VersionType.PromoQZ, game => game.startFromIntro())
            { flags = () => isFastSkip = isDebug = useSave = false },
        new("ZOQSouth", VersionType.Promo, game => game.startFromIntro())
            { flags = () => isFastSkip = isDebug = DEBUG_1000HP = false, everyStep = switchToAttractMode },
        new("Debug", VersionType.Normal, _ => { progress.metaPlayerProfile.bp = 1000; UI_MainMenu02.create(); })
            { takesInvitations = true, volumes = (0, 0), flags = quickDebug },
        DirectStart.variant,
        new("DebugBed", VersionType.Normal, game => { progress.DEBUG_CompleteAllAchievement(); game.startFromIntro(); })
        {
            // useSave stays on here although open completes all achievements. Adding -ds turns it
            // off, since CommandLine.read runs after these flags.
            takesInvitations = true, volumes = (0.25f, 0.25f),
            flags = () => { isFastSkip = isDebug = useSave = DEBUG_skipStoryLevelsCheat = DEBUG_tryToLoadFromResourceFirst = true; DEBUG_1000HP = false; },
        },
        new("DebugMapLoader", VersionType.Normal, game => game.DEBUG_StartMapLoadingSequence())
            { flags = () => isFastSkip = isDebug = useSave = DEBUG_1000HP = DEBUG_skipStoryLevelsCheat = false },
        new("DebugRibbons", VersionType.Normal, _ => UI_ChallengeResultBase.createResult(MetaBeatPointChallengeResult.DEBUG_createEveryRibbon()))
            { volumes = (0.25f, 0.25f), flags = () => { isDebug = DEBUG_DisableRumble = true; useSave = false; } },
        new("DebugSave", VersionType.Normal, _ => writeTestProgress())
            { flags = () => DEBUG_ForceMainSteamBranchSaveData = DEBUG_ForceNewSaveData = true },
        new("DebugQuorvy", VersionType.Normal, _ => NormalLevelScene.startFromModelSong(ModelSoundTrackEnum.CHRONOS))
        {
            takesInvitations = true, volumes = (0.25f, 0.25f),
            flags = () => { isFastSkip = isDebug = DEBUG_skipStoryLevelsCheat = DEBUG_tryToLoadFromResourceFirst = DEBUG_1000HP = true; useSave = false; },
        },
        new("DebugZolem", VersionType.Normal, _ =>
        {
            // Progress and difficulty are set before the level starts, so that it begins with both
            // in place.
            unlockEverything();
            progress.modelGameDifficulty = ModelGameDifficultyEnum.NORMAL;
            NormalLevelScene.StartFromCheckpoint(FAKE_SONG_CAVERN_ELEVATOR_OUT, true, false);
        })
        {
            // Without volumes here, fillBuildRecord leaves those of JukeBox alone; --volume can
            // still set them.
            takesInvitations = true,
            flags = () => { isDebug = DEBUG_skipStoryLevelsCheat = DEBUG_tryToLoadFromResourceFirst = DEBUG_1000HP = true; useSave = false; },
        },
        new("ForAudioGuys", VersionType.Normal, game => { controllerType = ControllerType.Switch; playIntro(game); })
            { takesInvitations = true, flags = () => { isFastSkip = DEBUG_1000HP = DEBUG_skipStoryLevelsCheat = useSave = false; isDebug = true; } },
        new("MapDev", VersionType.Normal, _ => NormalLevelScene.StartFromCheckpoint(CAVERN_3, true, false))
            { volumes = (0.2f, 0.2f), flags = () => isFastSkip = isDebug = DEBUG_1000HP = useSave = true },
        new("TestBeatPoints", VersionType.Normal, game => game.DEBUG_testBeatPoints()) { flags = quickDebug },
        new("TestDangerZone", VersionType.Normal, game => game.DEBUG_testDangerZone()) { flags = quickDebug },
        new("TestScene", VersionType.Normal, game => game.DEBUG_startTestScene()) { flags = quickDebug },
        new("UnitTestIntro", VersionType.Normal, game => game.UnitTestIntro())
            { takesInvitations = true, flags = () => isFastSkip = isDebug = DEBUG_1000HP = false },
        new("UnitTestLevel", VersionType.Normal, game => game.DEBUG_startUnitTestPlaylist())
            { takesInvitations = true, volumes = (0.1f, 0.1f),
                flags = () => { isFastSkip = isDebug = DEBUG_tryToLoadFromResourceFirst = true; useSave = false; } },
        new("UnitTestOnline", VersionType.Normal, game => game.DEBUG_startUnitTestChallengeOnline())
            { volumes = (0.1f, 0.1f), flags = soakTest },
        new("UnitTestPartyMode", VersionType.Normal, game => game.DEBUG_startUnitTestPartyMode())
            { volumes = (0.1f, 0.1f), flags = soakTest },
    ];

    /// <summary>The release, unless the arguments name a variant, a level or a chapter. What else they wish holds in all of them.</summary>
    public static StartVariant choose(string[] arguments) => find(arguments) with { prepare = DirectStart.grantWishes };

    /// <summary>
    /// A room goes before everything, then a known --start name, then a level or chapter, then the
    /// release. So --level CHRONOS gives DebugInitFx, while --start Debug --level CHRONOS gives
    /// Debug, which opens the main menu and does not look at the level.
    /// </summary>
    static StartVariant find(string[] arguments)
    {
        // Read before any return, even if another variant wins: grantWishes needs the fields in
        // all of them.
        var isDirect = DirectStart.read(arguments);
        if (OnlineStart.read(arguments)) return OnlineStart.variant;
        // A name that is not in the table counts as none given, and the choice falls to the next
        // in line.
        return CommandLine.textAfter(arguments, "--start") is { } name && find(name) is { } variant ? variant : isDirect ? DirectStart.variant : ALL[0];
    }

    /// <summary>
    /// Case is ignored, so "pressqz" finds PressQZ, but the whole name has to match: "Press" finds
    /// nothing. Null is the sign for CommandLine to refuse the name.
    /// </summary>
    public static StartVariant? find(string name) => Array.Find(ALL, variant => variant.name.Equals(name, StringComparison.OrdinalIgnoreCase));

    /// <summary>
    /// startFromIntro is handed over as the callback of the video instead of being called here.
    /// </summary>
    static void playIntro(MainGame game) => game.StartIntroVideo(new Callback(game.startFromIntro));

    /// <summary>
    /// For the online and party tests. Unlike quickDebug it leaves DEBUG_FastTransition,
    /// DEBUG_DisableInactivityCheckOnline and DEBUG_tryToLoadFromResourceFirst as they are.
    /// </summary>
    static void soakTest()
    {
        isFastSkip = isDebug = DEBUG_DisableRumble = true;
        useSave = false;
    }

    /// <summary>
    /// Shared with DirectStart, whose variant sets DEBUG_1000HP itself afterwards. That switch is
    /// not touched here, so an entry that needs a certain value must set it on its own.
    /// </summary>
    internal static void quickDebug()
    {
        isFastSkip = isDebug = DEBUG_DisableRumble = DEBUG_FastTransition = DEBUG_DisableInactivityCheckOnline = DEBUG_tryToLoadFromResourceFirst = true;
        useSave = false;
    }

    /// <summary>
    /// Overwrites bp, even with less than there was, and marks the story as completed in every
    /// case.
    /// </summary>
    static void setProgress(uint bp, int rescued = 0, int dashes = 0, int challenges = 0)
    {
        var profile = progress.metaPlayerProfile;
        profile.bp = bp;
        // The number of challenges decides for all three counters. setProgress(15_000) leaves them
        // alone; with (30_000, 250, 10_000, 100) they become 250 rescued, 10,000 dashes and 100
        // challenges. Rescued or dashes without challenges would be dropped.
        if (challenges > 0) (profile.numChallengeFriendsRescued, profile.numChallengeDash, profile.numChallengeCompleted) = (rescued, dashes, challenges);
        progress.metaStoryProgress.hasCompletedStoryMode = true;
    }

    /// <summary>
    /// Changes the progress in memory and does not save. Called for --unlocked, where grantWishes
    /// has turned useSave off before, and by DebugZolem, whose flags do the same.
    /// </summary>
    internal static void unlockEverything()
    {
        progress.DEBUG_CompleteAllAchievement();
        progress.metaRewardAnimation.lastPartyLevel = 8;
        progress.metaStoryProgress.hasCompletedStoryMode = progress.metaStoryProgress.hasCompletedYorvPelaxin = true;
        // Last, so that it works on progress in which the rest is already unlocked.
        progress.DEBUG_markEverythingSeen();
    }

    // two keys held together turn a build for fairs into one that plays by itself
    static void switchToAttractMode()
    {
        // Asked after each step of the game, but it only turns things on: one step with both keys
        // down is enough, and letting go changes nothing. It reverses the three switches that the
        // flags of ZOQSouth had turned off and adds promoAI.
        if (KeyManager.IsKeyDown(Keyboard.Q) && KeyManager.IsKeyDown(Keyboard.P)) promoAI = isFastSkip = isDebug = DEBUG_1000HP = true;
    }

    /// <summary>
    /// Fills the progress, saves it and only then shows the menu, so the order of the parts
    /// matters.
    /// </summary>
    static void writeTestProgress()
    {
        // 100 challenges is above zero, so the counters for rescued friends and dashes are written
        // as well.
        setProgress(14_000, 250, 10_000, 100);
        var profile = progress.metaPlayerProfile;
        profile.hasMadePlaylistBossRun = profile.hasMadePlaylist10Songs = profile.hasFinishedRankSWithoutDash =
            profile.hasCompleted1TrackWithoutDashing = profile.hasFinishedChallengeWithRankA = true;
        // Ranks are given for the normal difficulty only; the other difficulties stay as they are.
        var songs = progress.metaArcadeProgress.getFromDiff(ModelGameDifficultyEnum.NORMAL)!;
        foreach (var song in TEST_PROGRESS)
            songs.getSongProgressFromOnModel(song).modelRank = song == EXTRA_10 ? ModelRankEnum.RANK_A : ModelRankEnum.RANK_S;
        // After all ranks and marks are set, as whatever is changed later would not be part of
        // this save.
        SaveGameManager.instance.Save();
        UI_MainMenu02.create();
    }
}
