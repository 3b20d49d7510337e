namespace Qvx.Game;

/// <summary>
/// Keeps the song where it is for everybody. Machines play alike; only one that stood still for a moment is behind, and jumps.
/// What a sound device takes longer to begin is made up so slowly that nobody hears it.
/// The host says where the song stands, once it plays and again after each rewind.
/// </summary>
public class LogicMultiplayerUpdateMusic(ActorMultiplayerLevelLogic director) : ActorComponent
{
    const double FARTHEST = 100, SKIPS_FROM = 5000;
    /// <summary>Steps until a song that has just begun runs evenly.</summary>
    const int SETTLES_AFTER = 10;
    const double CLOSE = 3, APART = 9, SMOOTH = 0.05;
    const double HURRY = 0.05;

    int playedFor;
    double drift;

    public override void update()
    {
        base.update();
        if (director is not { logicEnemyCreator: { enabled: true } scheduler, music.sfxViewDynamic: { isPlaying: true } music }
            || director.logicRewindMusic.isRewinding() || director.logicEndLevel.isGameOver)
        {
            playedFor = 0;
            return;
        }
        if (++playedFor < SETTLES_AFTER) return;
        var circle = ActorMultiplayerLevelLogic.circle;
        if (circle.getPlace(director.modelSong) is not { } place)
        {
            if (director.IsHost()) circle.placeSong(director.modelSong, music.position);
            return;
        }
        var late = place - music.position;
        if (place < 0 || place > music.length * 1000f) return;
        if (Math.Abs(late) < FARTHEST)
        {
            drift += (late - drift) * SMOOTH;
            if (Math.Abs(drift) < CLOSE) music.playbackSpeed = 1;
            else if (Math.Abs(drift) > APART) music.playbackSpeed = (float)(1 + Math.Clamp(drift / 1000, -HURRY, HURRY));
            return;
        }
        drift = 0;
        playedFor = 0;
        music.playbackSpeed = 1;
        // what has long been over must not come all at once
        if (late is > 0 and < SKIPS_FROM) scheduler.putMusicToWithoutSkipping((float)place);
        else scheduler.putMusicTo((float)place);
    }
}

/// <summary>The host alone decides on rewinds. How many are left tells the others whether one is still due here.</summary>
public class LogicMultiplayerRewind(ActorMultiplayerLevelLogic director) : LogicRewindMusic(director)
{
    const int SETTLES_AFTER = 100, GAME_OVER_AFTER = 120, TO_BLACK = 60, FROM_BLACK = 30;

    readonly SimpleTimer m_PostRewindTimer = new() { waitMax = SETTLES_AFTER };
    int? due;

    public bool IsPostRewindTimerComplete() => m_PostRewindTimer.isCompleted();

    bool canRewind => !isRewinding() && director is { logicEnemyCreator.enabled: true, music.sfxViewDynamic.isPlaying: true, logicEndLevel.isGameOver: false };

    public override void update()
    {
        base.update();
        m_PostRewindTimer.update();
        if (due is { } left && canRewind) follow(left);
    }

    public override void rewindMusic()
    {
        if (isRewinding()) return;
        base.rewindMusic();
        if (director.IsHost())
        {
            director.logicMultiplayerSendEventPackets.sendCheckPoint(director.logicCheckPoint.lastCheckPoint);
            director.logicMultiplayerSendEventPackets.sendRewind(Math.Max(0, rewindLeft));
        }
        else director.logicMultiplayerPlayers.KillAllOnlineHeroes();
    }

    /// <summary>The host has that many left. It may say so as often as it likes.</summary>
    public void follow(int left)
    {
        due = null;
        if (left >= rewindLeft) return;
        if (!canRewind)
        {
            due = left;
            return;
        }
        director.logicMultiplayerCheckpoint.goBackWithHost();
        rewindLeft = left + 1;
        rewindMusic();
    }

    public override void afterRewind()
    {
        base.afterRewind();
        m_PostRewindTimer.reset();
    }

    public override void onGameOver()
    {
        director.metaBeatChallengeResult.pendingLvl!.hasGameOvered = true;
        SlowDownMusicToGameOver.addToActor(director, director.music);
        director.ui?.viewProgress.animOutro();
        CallbackWaitEffect.addWaitCallFctToActorRelatedToGameSpeed(director, FadeToLobby, GAME_OVER_AFTER, false);
    }

    public void FadeToLobby() => EffectFlashColorFadeIn.create(0, TO_BLACK, new Callback(OnFadeComplete));

    void OnFadeComplete()
    {
        if (destroyed) return;
        EffectFlashColor.create(0, FROM_BLACK);
        GameSpeed.speed = 1;
        GameOverCallback?.call();
    }
}

/// <summary>Only heroes of this machine reach checkpoints here; of the others one hears.</summary>
public class LogicMultiplayerCheckpoint(ActorMultiplayerLevelLogic director) : LogicCheckPointCheck(director)
{
    /// <summary>Where the view was at each checkpoint.</summary>
    readonly Dictionary<int, (float X, float Y)> views = [];

    /// <summary>The last one of the host, which may be an earlier one.</summary>
    public int? hostCheckpoint;

    public override void start()
    {
        base.start();
        callbackOnNewCheckpoint.addCallback(new Callback(() => views[lastCheckPoint] = (cameraAtLastCheckpoint.x, cameraAtLastCheckpoint.y)));
    }

    public override bool hasAnyHeroReachCheckpoint(CheckPoint c)
    {
        foreach (var record in director.onlineHeros.metas)
            if (record.metaClient.isMe && record.hero is { destroyed: false } hero && hasHeroReachedCheckpoint(c, hero))
                return true;
        return false;
    }

    /// <summary>Everybody goes on from the same one.</summary>
    public void goBackWithHost()
    {
        if (hostCheckpoint is not { } wanted || wanted == lastCheckPoint) return;
        lastCheckPoint = wanted;
        var (x, y) = wanted == 0 ? default : views.GetValueOrDefault(wanted, (cameraAtLastCheckpoint.x, cameraAtLastCheckpoint.y));
        cameraAtLastCheckpoint.setTo(x, y);
    }
}

/// <summary>The end of a song, for all at once and without a race for a triangle.</summary>
public class LogicMultiplayerEndLevel : LogicChallengeEndLevel
{
    const float NEAR_END = 5000;

    readonly ActorMultiplayerLevelLogic actorMultiplayerLogic;

    public LogicMultiplayerEndLevel(ActorMultiplayerLevelLogic director) : base(director)
    {
        actorMultiplayerLogic = director;
        director.logicCheckPoint.callbackOnLocalPlayerCheckpoint.addCallback(new Callback(onNewCheckpoint));
    }

    static IMatchMaker matchmaker => MainGame.instance.GetMatchMaker();
    LogicMultiplayerSendReliablePacket sender => actorMultiplayerLogic.logicMultiplayerSendEventPackets;

    void onNewCheckpoint() => sender.sendCheckPoint(actorMultiplayerLogic.logicCheckPoint.lastCheckPoint);

    /// <summary>A friend may be a little ahead, but nobody ends a song from its middle.</summary>
    public bool isNearEnd()
    {
        if (isGameOver || actorMultiplayerLogic is not { modelSong.metaSong: { } song, music.sfxViewDynamic: { isPlaying: true } music }) return false;
        var last = 0f;
        foreach (var entry in song.getAllCheckPoint()) last = Math.Max(last, entry.getTimeline().time());
        return music.position >= last - NEAR_END;
    }

    public override void onCompleteLastCheckpoint()
    {
        if (isGameOver) return;
        var song = actorMultiplayerLogic.modelSong;
        actorMultiplayerLogic.StopInactivityCheck();
        sender.sendEndLevel();
        sender.sendCheckPoint(actorMultiplayerLogic.logicCheckPoint.lastCheckPoint);
        base.onCompleteLastCheckpoint();
        actorMultiplayerLogic.publishProgress();
        matchmaker.SetLevelIsLoaded(false);
        if (actorMultiplayerLogic.IsHost()) writeDown(song);
    }

    void writeDown(ModelStoryCheckpoint song)
    {
        var room = actorMultiplayerLogic.multiplayerRoom;
        room.SetCurrentSongRoomData(ModelStoryCheckpointEnum.NULL);
        room.SetNumSongPlayedRoomData(room.roomData.numLevelPlayed + 1);
        if (song.isBossBattle())
        {
            room.SetSongsPlayedRoomData([]);
            actorMultiplayerLogic.drawNewSeed();
        }
        else room.SetSongsPlayedRoomData([.. room.roomData.songsPlayedInRun, song.nId]);
    }

    public override void StartEndLevelSequence() => createEndNoTriangle();

    public override void AfterResult()
    {
        actorMultiplayerLogic.logicMultiplayerStartLevel.forgetSong();
        base.AfterResult();
    }
}
