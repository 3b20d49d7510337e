/*
 * Runs this machine's side of a challenge in a network room, from the lobby through the songs to
 * the next lobby or the main menu. The add overrides put multiplayer kinds into the inherited
 * component fields, and start adds the network components after base.start. Seed, songs played and
 * the song in play are read from multiplayerRoom.roomData, so machines agree through the room; in
 * OnRewind only the host writes there. Each update runs the base update before it polls the
 * network. A lost run or a sync error opens a new scene on the same room, while LeaveToMainMenu
 * disconnects from it.
 */
using static Qvx.Game.TextFactory;

namespace Qvx.Game;

/// <summary>
/// A challenge run that several machines share. Each plays the songs itself and judges its own heroes; what all must agree on
/// the host of the room decides.
/// </summary>
public class ActorMultiplayerLevelLogic : ActorChallengeLevelLogic
{
    const float CONTROLLER_CHECK_AFTER = 500;
    const int TO_BLACK = 60, FROM_BLACK = 30;

    public readonly int mode, diff;
    /// <summary>The last run of this room was lost, and nobody has begun another one.</summary>
    public bool isAfterLoss { get; set; }
    public readonly MultiplayerRoom multiplayerRoom;
    /// <summary>
    /// Filled by start, after base.start has returned. The null! only quiets the compiler, so code
    /// that runs earlier finds null in these fields.
    /// </summary>
    public LogicMultiplayerSendReliablePacket logicMultiplayerSendEventPackets = null!;
    public LogicMultiplayerSendUpdatePackets logicMultiplayerSendUpdatePackets = null!;
    public LogicMultiplayerReceiveReliablePacket logicMultiplayerReceiveEventPackets = null!;
    public LogicMultiplayerUpdateRoomState logicMultiplayerUpdateRoomState = null!;
    public LogicMultiplayerReceiveUpdatePlayers logicMultiplayerUpdatePlayers = null!;
    public LogicMultiplayerUpdateMusic logicMultiplayerUpdateMusic = null!;
    LogicMultiplayerCatchUp? logicMultiplayerCatchUp;
    /// <summary>None where only friends come in.</summary>
    public LogicMeetStrangers? logicMeetStrangers { get; private set; }
    public LogicUIMultiplayerPause logicUIMultiplayerPause = null!;
    public LogicMultiplayerLobby? logicMultiplayerLobby;
    public LogicMultiplayerHostPing LogicMultiplayerHostPing = null!;
    public LogicMultiplayerInactivity LogicMultiplayerInactivity = null!;
    public LogicMultiplayerControllerManager logicMultiplayerControllerManager = null!;
    public LogicMultiplayerHostMigration logicMultiplayerHostMigration = null!;
    public LogicMultiplayerLoadingSync logicMultiplayerLoadingSync = null!;
    public LogicDisplayHeroNames logicDisplayHeroNames = null!;
    public MetaBeatPointsResultForOneLevel? metaChallengeLevelResult;

    static MetaGameProgress progress => MetaGameProgress.instance;

    /// <summary>
    /// Writes the room's difficulty into the shared MetaGameProgress, not into this object. A
    /// number without a case is only logged, and the difficulty set before stays in force.
    /// </summary>
    public ActorMultiplayerLevelLogic(int mode, int diff, MultiplayerRoom room)
    {
        (this.mode, this.diff, multiplayerRoom) = (mode, diff, room);
        switch ((MultiplayerDiffEnum)diff)
        {
            case MultiplayerDiffEnum.Normal: progress.modelGameDifficulty = ModelGameDifficultyEnum.NORMAL; break;
            case MultiplayerDiffEnum.Hard: progress.modelGameDifficulty = ModelGameDifficultyEnum.HARD; break;
            default: Log.Error("Unsupported difficulty: " + (MultiplayerDiffEnum)diff); break;
        }
    }

    /// <summary>
    /// These casts hold because the add overrides below put exactly these types into the inherited
    /// fields. Whoever changes an override must keep the type or a subclass of it, or the cast
    /// throws.
    /// </summary>
    public LogicMultiplayerPlayers logicMultiplayerPlayers => (LogicMultiplayerPlayers)logicPlayers;
    public LogicMultiplayerChallengeStartLevel logicMultiplayerStartLevel => (LogicMultiplayerChallengeStartLevel)logicStartLevel;
    public LogicMultiplayerEndLevel logicMultiplayerEndLevel => (LogicMultiplayerEndLevel)logicEndLevel;
    public LogicMultiplayerCheckpoint logicMultiplayerCheckpoint => (LogicMultiplayerCheckpoint)logicCheckPoint;
    public LogicMultiplayerRewind logicMultiplayerRewind => (LogicMultiplayerRewind)logicRewindMusic;
    public LogicMultiplayerVote logicMultiplayerVote => (LogicMultiplayerVote)logicChallengeVote;
    public MetaMultiplayerHeroGroup onlineHeros => logicMultiplayerPlayers.onlineHeros;

    public bool IsHost() => multiplayerRoom.IsHost();
    public bool isBehind => logicMultiplayerCatchUp is { isBehind: true };
    public bool isInLobby => logicMultiplayerLobby?.InLobby == true;
    internal static RoomCircle circle => SocketMatchmaker.Instance.circle;
    static IMatchMaker matchmaker => MainGame.instance.GetMatchMaker();

    protected override void addLogicPlayers() => logicPlayers = addComponent(new LogicMultiplayerPlayers(this));
    protected override void addLogicStartLevel() => logicStartLevel = addComponent(new LogicMultiplayerChallengeStartLevel(this));
    protected override void addLogicEndLevel() => logicEndLevel = addComponent(new LogicMultiplayerEndLevel(this));
    protected override void addLogicCheckpoint() => logicCheckPoint = addComponent(new LogicMultiplayerCheckpoint(this));
    protected override void addLogicRewind() => logicRewindMusic = addComponent(new LogicMultiplayerRewind(this));
    protected override void AddLogicVote() => logicChallengeVote = addComponent(new LogicMultiplayerVote(this));
    protected override void addCheckForNewPlayer() { }

    /// <summary>
    /// A mode without a case gives NULL and no error. readRunFromRoom passes the result to
    /// startRunNew, so a new mode needs its own line here.
    /// </summary>
    public override ModelArcadeGamePlayType getTypeOfGameplay() => (MultiplayerModeEnum)mode switch
    {
        MultiplayerModeEnum.OnlineGlobalMatchmaking => ModelArcadeGamePlayTypeEnum.CHALLENGE_ONLINE,
        MultiplayerModeEnum.OnlineWithFriends => ModelArcadeGamePlayTypeEnum.CHALLENGE_FRIENDS_PRIVATE,
        MultiplayerModeEnum.OnlineWithCommunity => ModelArcadeGamePlayTypeEnum.CHALLENGE_COMMUNITY,
        MultiplayerModeEnum.LocalWireless => ModelArcadeGamePlayTypeEnum.CHALLENGE_LOCAL_WIRELESS,
        _ => ModelArcadeGamePlayTypeEnum.NULL,
    };

    public override int GetInitialChallengeSeed() => multiplayerRoom.roomData.seed;
    /// <summary>
    /// Built from room data alone, so machines that see the same room get the same number. With
    /// seed 500 and 3 levels played it is 503, and the next level makes it 504.
    /// </summary>
    public override int GetChallengeSeed() => multiplayerRoom.roomData.seed + multiplayerRoom.roomData.numLevelPlayed;

    public override void start()
    {
        base.start();
        publishProgress();
        // a new scene has missed whatever was said since the last one
        circle.tell(me => (me.isReady, me.isInRun) = (false, false));
        // LogicMultiplayerLoadingSync waits for clients whose level is not loaded, so a flag left
        // over from the last song must not count for the next one.
        matchmaker.SetLevelIsLoaded(false);
        matchmaker.SetPlayerReady();
        if (IsHost()) multiplayerRoom.SetGameStarted(false);
        MyMath.setRoomSeed(multiplayerRoom.roomData.seed);
        multiplayerRoom.InitializeConnection(false);
        multiplayerRoom.RegisterOnRoomErrorCallback(OnRoomError);
        logicMultiplayerLobby = addComponent(new LogicMultiplayerLobby(this));
        logicMultiplayerSendEventPackets = addComponent(new LogicMultiplayerSendReliablePacket(this));
        logicMultiplayerSendUpdatePackets = addComponent(new LogicMultiplayerSendUpdatePackets(this) { enabled = false });
        logicMultiplayerReceiveEventPackets = addComponent(new LogicMultiplayerReceiveReliablePacket(this));
        logicMultiplayerUpdateRoomState = addComponent(new LogicMultiplayerUpdateRoomState(this));
        logicMultiplayerUpdatePlayers = addComponent(new LogicMultiplayerReceiveUpdatePlayers(this));
        logicMultiplayerCatchUp = addComponent(new LogicMultiplayerCatchUp(this));
        logicMultiplayerUpdateMusic = addComponent(new LogicMultiplayerUpdateMusic(this, logicMultiplayerCatchUp));
        logicUIMultiplayerPause = addComponent(new LogicUIMultiplayerPause(this));
        LogicMultiplayerHostPing = addComponent(new LogicMultiplayerHostPing(this));
        // Begins switched off, so time spent in the lobby is not counted; initLevel switches it on
        // when a song begins.
        LogicMultiplayerInactivity = addComponent(new LogicMultiplayerInactivity(this, new Callback(OnInputInactivity)) { enabled = false });
        logicMultiplayerHostMigration = addComponent(new LogicMultiplayerHostMigration(this));
        logicMultiplayerLoadingSync = addComponent(new LogicMultiplayerLoadingSync(this));
        logicDisplayHeroNames = addComponent(new LogicDisplayHeroNames(this));
        logicMultiplayerControllerManager = addComponent(new LogicMultiplayerControllerManager(this));
        addComponent(new LogicMultiplayerTellAgain(this));
        addComponent(new LogicDiscordAskToJoin(this));
        if (mode == (int)MultiplayerModeEnum.OnlineGlobalMatchmaking) logicMeetStrangers = addComponent(new LogicMeetStrangers(this));
        logicUIPause.enabled = false;
        listenForRewinds();
        CallbackTimerEffect.addWaitCallFctToActor(this, CheckLocalPlayerController, CONTROLLER_CHECK_AFTER, false);
    }

    /// <summary>Each song begins with empty lists.</summary>
    internal void listenForRewinds()
    {
        logicRewindMusic.callbackOnRewind.clear();
        logicRewindMusic.callbackOnRewind.addCallback(new Callback(OnRewind));
        logicRewindMusic.callbackOnRewind.addCallback(new Callback(logicMultiplayerUpdatePlayers.onRewind));
        logicRewindMusic.callbackAfterRewind.addCallback(new Callback(OnAfterRewind));
        logicRewindMusic.callbackAfterRewind.addCallback(new Callback(logicMultiplayerUpdatePlayers.onAfterRewind));
    }

    internal void publishProgress() => matchmaker.SetPlayerBP(progress.metaPlayerProfile.bp);

    public override void update()
    {
        base.update();
        // Either step before may end in leaving the room: a component in base.update, or a packet
        // handled by the poll. Hence destroyed is asked twice, and a room that has been left is
        // not touched again.
        if (!destroyed) multiplayerRoom.m_Network?.PollReceivePackets();
        if (!destroyed) multiplayerRoom.Update();
    }

    /// <summary>Nothing stands still for one player of several.</summary>
    public override void pause(bool b) { }

    public void StopInactivityCheck() => LogicMultiplayerInactivity.enabled = false;
    /// <summary>
    /// The |= can only switch the check on; with the debug flag set it leaves enabled as it was.
    /// Reset is not called, so unlike StartAndResetInactivityCheck this resumes a check rather than
    /// beginning one.
    /// </summary>
    public void StartInactivityCheck() => LogicMultiplayerInactivity.enabled |= !VersionInfo.DEBUG_DisableInactivityCheckOnline;

    public void StartAndResetInactivityCheck()
    {
        if (VersionInfo.DEBUG_DisableInactivityCheckOnline) return;
        LogicMultiplayerInactivity.Reset();
        LogicMultiplayerInactivity.enabled = true;
    }

    void OnInputInactivity() => leaveWith(ERROR_MSG_ONLINE_INACTIVITY_DESC.getText(), ERROR_MSG_ONLINE_INACTIVITY_DESC_2.getText());

    internal void leaveWith(string message, string help)
    {
        LeaveToMainMenu();
        UI_PopUpNewOkOnly.createQuestionOkOnly(ERROR_MSG_GENERIC_ONLINE.getText(), message, help, null);
    }

    /// <summary>What friends say does not fit what happens here. The room itself is fine: its lobby leads back into the run.</summary>
    public void ThrowMajorSyncingError()
    {
        Log.Warn("MAJOR SYNCING ERROR");
        TransitionBackToLobby();
    }

    public override void SendRibbonPackets()
    {
        if (metaChallengeLevelResult is { ownStory: { } story } level)
            logicMultiplayerSendEventPackets.sendRibbonsAwarded(level.getAsDictByteForPacket(), level.getRanksAsDictByteForPacket(), story);
    }

    /// <summary>
    /// What happens depends on rewindLeft and on whether this machine is host. With 2 left at the
    /// beginning of the level, the host sends a level start that carries the 2; with 2 left at a
    /// later checkpoint it sends nothing here. With 0 left every machine reports that it has left
    /// the run, and the host empties the room data for the next one.
    /// </summary>
    void OnRewind()
    {
        StopInactivityCheck();
        if (logicRewindMusic.rewindLeft <= 0) leaveRun();
        if (!IsHost()) return;
        circle.forgetPlace();
        if (logicRewindMusic.rewindLeft <= 0)
        {
            // friends who still play are not kept from it by the way back to the lobby
            multiplayerRoom.SetGameStarted(false);
            // DelayedStart begins whatever song the room names, so the lost one has to go or the
            // host would start it again.
            multiplayerRoom.SetCurrentSongRoomData(ModelStoryCheckpointEnum.NULL);
            multiplayerRoom.SetSongsPlayedRoomData([]);
            drawNewSeed();
        }
        else if (logicCheckPoint.isLastCheckpointBeginningOfLevel())
            logicMultiplayerSendEventPackets.sendLevelStart(modelSong, logicRewindMusic.rewindLeft);
    }

    /// <summary>On the way to the lobby, nobody is to lead friends who play on.</summary>
    static void leaveRun() => circle.tell(me => me.isInRun = false);

    void OnAfterRewind() => StartInactivityCheck();

    internal void drawNewSeed() => multiplayerRoom.SetRoomSeed(MetaExternalRequestMatchMaking.GenerateSeed());

    /// <summary>The songs that are done are those that the room knows, whatever this machine has missed.</summary>
    internal void readRunFromRoom()
    {
        // Compares the room's songs, in order, with those held here. If the room has A, B, C and
        // this machine only A, the lists are rebuilt with three entries, and results 1 and 2 are
        // brought back from SocketMatchmaker, as result 0 was already known. Equal lists need no
        // work.
        var played = multiplayerRoom.roomData.songsPlayedInRun.ConvertAll(ModelStoryCheckpointEnum.getFromNId);
        if (played.SequenceEqual(ChallengeSongCompleted)) return;
        // More songs here than in the room means that the room has begun another run, so the
        // results begin anew before the lists are refilled.
        if (ChallengeSongCompleted.Count > played.Count) metaBeatChallengeResult.startRunNew(getTypeOfGameplay());
        ChallengeSongCompleted.Clear();
        ChallengeRibbonCompleted.Clear();
        foreach (var song in played)
        {
            ChallengeSongCompleted.Add(song);
            // The list read from the room holds songs but no ribbons, so each song gets the
            // current challengeRibbon; both lists keep the same length.
            ChallengeRibbonCompleted.Add(challengeRibbon);
            RemoveSongFromSelection(song);
        }
        var done = metaBeatChallengeResult.list;
        // Counted before updateSongPlayed, which may lengthen this very list; the loop then fills
        // only the new entries.
        var known = done.Count;
        metaBeatChallengeResult.updateSongPlayed(played.Count);
        for (var i = known; i < done.Count; i++) SocketMatchmaker.Instance.finished.bringBack(multiplayerRoom.roomData.seed, played[i], done[i]);
    }

    public override void ActivateRibbons()
    {
        base.ActivateRibbons();
        // The flag is used up here, so one loss gives one game over ribbon and not one for each
        // song of the next run.
        if (!isAfterLoss) return;
        isAfterLoss = false;
        // when the scene began nobody had a place in the results yet
        metaBeatChallengeResult.pendingLvl!.setModelAccordingToPlayerManager(metaBeatChallengeResult);
        metaBeatChallengeResult.pendingLvl.addGameOverRibbon();
    }

    public override void ManageResult()
    {
        base.ManageResult();
        // Filed under room seed and song, the pair by which readRunFromRoom asks for it again. It
        // comes after the base call, so that what that call does to the pending result is
        // included.
        SocketMatchmaker.Instance.finish(multiplayerRoom.roomData.seed, modelSong, metaBeatChallengeResult.pendingLvl!);
    }

    void OnRoomError(bool critical, int errorCode)
    {
        if (!critical) return;
        LeaveToMainMenu();
        RoomNotice.tell(errorCode);
    }

    void CheckLocalPlayerController()
    {
        if (PlayerManager.instance.GetFirstLocalPlayer() is { waitsForPad: true } own)
            logicMultiplayerControllerManager.DisplayReconnectPopup(own.modelPlayer.playerId);
    }

    public override void AfterGameOver() => StartNewMultiplayerScene();

    public void StartNewMultiplayerScene()
    {
        if (modelSong is { isNull: false, metaSong: not null }) LogicUnloadAllAssetsForModelSong.UnloadAllAssetsSync(modelSong);
        MultiplayerLevelScene.StartOnlineMultiplayerGame(multiplayerRoom, mode, diff, isRunLost);
    }

    /// <summary>All are about to meet in the lobby.</summary>
    internal bool isRunLost => metaBeatChallengeResult.pendingLvl?.hasGameOvered == true;

    /// <summary>
    /// Set once and not reset, as the scene is replaced after the fade. A second sync error during
    /// the fade would otherwise start a second one.
    /// </summary>
    bool isLeaving;

    /// <summary>The room stays: the same friends meet there.</summary>
    public void TransitionBackToLobby()
    {
        if (isLeaving) return;
        isLeaving = true;
        leaveRun();
        EffectFlashColorFadeIn.create(0, TO_BLACK, new Callback(OnFadeToLobbyComplete));
    }

    void OnFadeToLobbyComplete()
    {
        // The scene may have gone while the picture faded, for example through a room error that
        // led to the main menu; a new lobby must not open then.
        if (destroyed) return;
        EffectFlashColor.create(0, FROM_BLACK);
        GameSpeed.speed = 1;
        JukeBox.fadeAllMusicToDestroy(1);
        StartNewMultiplayerScene();
    }

    /// <summary>Their room takes the place of this one.</summary>
    internal void GoToStrangers()
    {
        // As in LeaveToMainMenu, the callback goes before the disconnect, so an error raised by
        // that disconnect cannot lead back into OnRoomError and a second way out.
        multiplayerRoom.UnregisterOnRoomErrorCallback();
        multiplayerRoom.disconnect(false);
        MainGame.instance.gameSceneManager.destroyScene();
        JukeBox.fadeAllMusicToDestroy(1);
        new UI_MatchMakingWaiting(UI_Matchmaking_Mode.Global).skipToIdle();
    }

    public override void LeaveToMainMenu()
    {
        // Taken before leaving, so the unloading at the end does not depend on what modelSong
        // holds by then. Null stands for nothing to unload, and the assets go last, when the scene
        // has been left.
        var song = modelSong.metaSong == null ? null : modelSong;
        multiplayerRoom.UnregisterOnRoomErrorCallback();
        multiplayerRoom.disconnect(true);
        base.LeaveToMainMenu();
        if (song is { isNull: false }) LogicUnloadAllAssetsForModelSong.UnloadAllAssetsSync(song);
    }
}
