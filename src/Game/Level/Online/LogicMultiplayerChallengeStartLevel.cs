/*
 * Brings the machines of a room from the lobby into the same song at the same moment. The host
 * leads the votes and the boss sequence; the others park the same method in the host migration
 * component, to run it if they become host. startSong and StartBossLevel pass through prepare, and
 * once a song is loaded waitForOthers hands it to LogicMultiplayerLoadingSync. That component
 * polls the shared circle each update until a start time is known and reached, and then begins the
 * song.
 */
namespace Qvx.Game;

/// <summary>Leads from the lobby to the votes and on. The host does it; the others wait for its word, and do it themselves when they become host.</summary>
public class LogicMultiplayerChallengeStartLevel(ActorMultiplayerLevelLogic director) : LogicChallengeStartLevel(director)
{
    readonly ActorMultiplayerLevelLogic multiplayerLevelLogic = director;
    /// <summary>
    /// Holds for one song: with an override of 1, prepare gives that song 1 rewind and clears the
    /// flag, and the next song gets INITIAL_REWIND_COUNT again.
    /// </summary>
    bool m_OverridingRewindsLeft;
    int m_OverrideRewindsLeftValue;

    /// <summary>Loading, about to begin, or in play.</summary>
    public ModelStoryCheckpoint m_songToPlay { get; private set; } = ModelStoryCheckpointEnum.NULL;

    MultiplayerRoom room => multiplayerLevelLogic.multiplayerRoom;
    LogicMultiplayerHostMigration waiting => multiplayerLevelLogic.logicMultiplayerHostMigration;
    static IMatchMaker matchmaker => MainGame.instance.GetMatchMaker();

    public override void start()
    {
        base.start();
        // the lobby is made after this component
        multiplayerLevelLogic.logicMultiplayerLobby!.InitLobby();
    }

    /// <summary>For the next song: friends have used some already.</summary>
    public void SetOverrideRewindsLeftValue(int n) => (m_OverridingRewindsLeft, m_OverrideRewindsLeftValue) = (true, n);

    /// <summary>They are there since the song was chosen, and friends may have used some meanwhile.</summary>
    public override void SetInitialRewinds() { }

    public override void InitializeRun(ModelStoryCheckpoint? level)
    {
        multiplayerLevelLogic.InitializeChallenge();
        multiplayerLevelLogic.numSongsPlayed = room.roomData.numLevelPlayed;
        multiplayerLevelLogic.readRunFromRoom();
        if (level != null) startSong(level);
        else if (multiplayerLevelLogic.IsHost()) DelayedStart();
        else waiting.StartHostMigrationHandling(DelayedStart);
    }

    public override void DelayedStart()
    {
        m_ChallengeStartUI = null;
        var playing = ModelStoryCheckpointEnum.getFromNId(room.roomData.modelSongPlaying);
        // A song that the room already names is started instead of going the base way, for
        // instance when this machine has just become host. A boss that is due goes before it.
        if (!multiplayerLevelLogic.logicChallengeEndLevel.isNextABossBattle() && !playing.isNull && multiplayerLevelLogic.IsHost()) startSong(playing);
        else base.DelayedStart();
    }

    /// <summary>
    /// A guest passes this very method as the callback; when it runs after a migration, IsHost is
    /// true and the base vote begins. A vote already under way is left alone.
    /// </summary>
    public override void startVote()
    {
        if (multiplayerLevelLogic.IsHost()) base.startVote();
        else if (!multiplayerLevelLogic.logicChallengeVote.m_IsVoting) waiting.StartHostMigrationHandling(startVote);
    }

    public override void StartBossSequence()
    {
        if (multiplayerLevelLogic.IsHost())
        {
            multiplayerLevelLogic.logicMultiplayerSendEventPackets.sendStartBoss(multiplayerLevelLogic.challengeBossSong);
            StartBossAnimation();
        }
        else if (!UIBase.manager.hasInstanceOf<UI_ChallengeBossWarning>() && m_songToPlay.isNull) waiting.StartHostMigrationHandling(StartBossSequence);
    }

    public void StartBossAnimation() => base.StartBossSequence();

    public override void startSong(ModelStoryCheckpoint level)
    {
        prepare(level);
        base.startSong(level);
    }

    void prepare(ModelStoryCheckpoint level)
    {
        // A song is on its way, so neither a parked callback nor an older sync may start something
        // else.
        waiting.StopHostMigrationHandling();
        multiplayerLevelLogic.logicMultiplayerLoadingSync.StopSync();
        m_songToPlay = level;
        multiplayerLevelLogic.logicRewindMusic.rewindLeft = m_OverridingRewindsLeft ? m_OverrideRewindsLeftValue : INITIAL_REWIND_COUNT;
        m_OverridingRewindsLeft = false;
        matchmaker.SetLevelIsLoaded(false);
    }

    public override void OnPostJoiningLevelLoaded(ModelStoryCheckpoint level) => waitForOthers(level);

    void waitForOthers(ModelStoryCheckpoint level)
    {
        // Only now may the host stop waiting for this machine; prepare had set the flag to false.
        matchmaker.SetLevelIsLoaded(true);
        multiplayerLevelLogic.logicMultiplayerLoadingSync.StartSyncing(level, () => begin(level));
    }

    public override void StartBossLevel()
    {
        var boss = multiplayerLevelLogic.challengeBossSong;
        prepare(boss);
        base.StartBossLevel();
        if (!multiplayerLevelLogic.IsHost()) return;
        room.SetCurrentSongRoomData(boss);
        multiplayerLevelLogic.logicMultiplayerSendEventPackets.sendLevelStart(boss, INITIAL_REWIND_COUNT);
    }

    public override void OnBossLevelLoaded() => waitForOthers(multiplayerLevelLogic.challengeBossSong);

    public override void initLevel(ModelStoryCheckpoint level)
    {
        base.initLevel(level);
        if (level.isNull) return;
        multiplayerLevelLogic.listenForRewinds();
        multiplayerLevelLogic.publishProgress();
        multiplayerLevelLogic.metaChallengeLevelResult = multiplayerLevelLogic.metaBeatChallengeResult.pendingLvl;
        multiplayerLevelLogic.StartAndResetInactivityCheck();
        // Packets received before this point belong to what came before and must not be applied to
        // the new song.
        multiplayerLevelLogic.logicMultiplayerUpdatePlayers.clearReceivedPackets();
    }

    public override void startLevel()
    {
        base.startLevel();
        // where friends are far ahead nobody hears its first notes
        multiplayerLevelLogic.logicMultiplayerUpdateMusic.update();
    }

    /// <summary>No song is on its way any more.</summary>
    internal void forgetSong()
    {
        m_songToPlay = ModelStoryCheckpointEnum.NULL;
        multiplayerLevelLogic.logicMultiplayerRewind.forget();
        multiplayerLevelLogic.logicMultiplayerCheckpoint.forget();
    }
}

/// <summary>Holds a song until all have loaded it; then it begins everywhere at the moment that the host has named.</summary>
public class LogicMultiplayerLoadingSync(ActorMultiplayerLevelLogic director) : ActorComponent
{
    const float PATIENCE = 20_000;

    Action? m_SyncCompleteCallback;
    ModelStoryCheckpoint song = ModelStoryCheckpointEnum.NULL;
    float waited;

    public bool m_IsSyncing { get; private set; }

    public void StartSyncing(ModelStoryCheckpoint level, Action callback)
    {
        // A sync that is running wins over a second call, so StopSync has to come first, as
        // prepare does.
        if (m_IsSyncing) return;
        (m_IsSyncing, m_SyncCompleteCallback, song, waited) = (true, callback, level, 0);
    }

    public void StopSync() => (m_IsSyncing, m_SyncCompleteCallback) = (false, null);

    public override void update()
    {
        base.update();
        if (!m_IsSyncing) return;
        var circle = ActorMultiplayerLevelLogic.circle;
        waited += GameSpeed.getDeltaTime();
        if (circle.getStart(song) is not { } at)
        {
            // Only the host names the time: when no friend is still loading, or when the wait has
            // grown past PATIENCE, so one stuck machine cannot hold up the rest for good. The
            // others return here until the time is known.
            if (director.IsHost() && (waited > PATIENCE || !director.onlineHeros.metas.Exists(isLoading))) circle.agreeOnStart(song);
            return;
        }
        if (circle.now < at) return;
        // Kept in a local, since StopSync clears the field; stopping first also lets the callback
        // begin another sync.
        var onComplete = m_SyncCompleteCallback;
        StopSync();
        onComplete?.Invoke();
    }

    /// <summary>
    /// This machine is left out because it syncs only after loading; those in the lobby or not
    /// ready are not waited for either.
    /// </summary>
    static bool isLoading(MetaMultiplayerHero record) => !record.isInLobby && record.metaClient is { isMe: false, isReady: true, isLevelLoaded: false };

    public override void destroy()
    {
        base.destroy();
        StopSync();
    }
}
