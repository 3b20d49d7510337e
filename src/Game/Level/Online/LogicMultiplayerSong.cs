namespace Qvx.Game;

/// <summary>
/// Keeps the song where it is for everybody. Machines play alike; only one that stood still or came later is behind, and catches up.
/// What a sound device takes longer to begin is made up so slowly that nobody hears it.
/// The host says where the song stands, once it plays and again after each rewind.
/// </summary>
public class LogicMultiplayerUpdateMusic(ActorMultiplayerLevelLogic director, LogicMultiplayerCatchUp catchUp) : ActorComponent
{
    const double STEP = 1000.0 / EngineTime.STEPS_PER_SECOND, FARTHEST = 100;
    /// <summary>Whoever is so far behind has just come.</summary>
    const double NEW = 1000;
    /// <summary>Steps until a song that has just begun runs evenly.</summary>
    const int SETTLES_AFTER = 10;
    const double CLOSE = 3, APART = 9, SMOOTH = 0.05;
    const double HURRY = 0.05;

    int playedFor;
    double drift;
    float hurry = 1;
    /// <summary>One song throws its own music back, for all alike: nobody makes up for that.</summary>
    double bent;

    public override void update()
    {
        base.update();
        if (director is not { logicEnemyCreator: { enabled: true } scheduler, music.sfxViewDynamic: { isPlaying: true } music }
            || director.logicRewindMusic.isRewinding() || director.logicEndLevel.isGameOver)
        {
            (playedFor, bent) = (0, 0);
            catchUp.stop();
            return;
        }
        playedFor++;
        var isBending = takeTempo(music);
        // much of what strikes counts steps, and needs as many as friends had for the same music
        if (catchUp.isBehind && !isBending) music.playbackSpeed = hurry = 1;
        if (director.logicMultiplayerRewind.getCheckpointAhead(music.position) is { } checkpoint)
        {
            catchUp.begin(music.position, checkpoint - music.position);
            return;
        }
        if (director.logicMultiplayerRewind.goBackIfMissed()) bent = 0;
        var circle = ActorMultiplayerLevelLogic.circle;
        if (circle.getPlace(director.modelSong) is not { } place)
        {
            catchUp.arrive();
            if (director.IsHost() && playedFor >= SETTLES_AFTER && !isBending) circle.placeSong(director.modelSong, music.position - bent);
            return;
        }
        var late = place - (music.position - bent);
        if (catchUp.isBehind)
        {
            if (late >= STEP / 2) return;
            catchUp.arrive();
            (playedFor, drift) = (0, 0);
        }
        if (place < 0 || place > music.length * 1000f || isBending) return;
        if (playedFor < SETTLES_AFTER && late < NEW) return;
        if (late > FARTHEST) catchUp.begin(music.position, late);
        else if (late > -FARTHEST) smooth(music, late);
        // what is there already stays, and what comes next comes in time
        else if (late > -NEW) scheduler.putMusicToWithoutSkipping((float)(place + bent));
        else if (director.IsHost()) circle.forgetPlace();
        // somebody whose line was broken has played alone, and friends were wound back meanwhile
        else
        {
            director.logicMultiplayerRewind.goBackBefore(place);
            bent = 0;
        }
    }

    void smooth(DynamicMusic music, double late)
    {
        drift += (late - drift) * SMOOTH;
        if (Math.Abs(drift) < CLOSE) hurry = 1;
        else if (Math.Abs(drift) > APART) hurry = (float)(1 + Math.Clamp(drift / 1000, -HURRY, HURRY));
        music.playbackSpeed = hurry;
    }

    /// <summary>Whether the song itself changes its tempo just now.</summary>
    bool takeTempo(DynamicMusic music)
    {
        var speed = music.playbackSpeed;
        if (speed == hurry) return false;
        hurry = 1;
        bent += (speed - 1) * STEP;
        return speed != 1;
    }
}

/// <summary>The host alone decides on rewinds. How many are left tells the others whether one is still due here.</summary>
public class LogicMultiplayerRewind(ActorMultiplayerLevelLogic director) : LogicRewindMusic(director)
{
    const int SETTLES_AFTER = 100, JUMPS_AGAIN_AFTER = 180, GAME_OVER_AFTER = 120, TO_BLACK = 60, FROM_BLACK = 30;

    readonly SimpleTimer m_PostRewindTimer = new() { waitMax = SETTLES_AFTER };
    /// <summary>Each jump back is a flash, and nobody may be made to see one after the other.</summary>
    readonly SimpleTimer sinceJump = new() { waitMax = JUMPS_AGAIN_AFTER };
    /// <summary>So many are left after one that could not be followed yet, and there it goes back to.</summary>
    (int Left, int Checkpoint)? due;
    /// <summary>Before the song began here, friends went back to that checkpoint.</summary>
    int? missed;

    LogicMultiplayerCheckpoint checkpoints => director.logicMultiplayerCheckpoint;

    public bool IsPostRewindTimerComplete() => m_PostRewindTimer.isCompleted();

    bool canRewind => !isRewinding() && director is { logicEnemyCreator.enabled: true, music.sfxViewDynamic.isPlaying: true, logicEndLevel.isGameOver: false };

    public override void update()
    {
        base.update();
        m_PostRewindTimer.update();
        // only what somebody sees counts
        if (!director.isBehind) sinceJump.update();
        if (due is var (left, checkpoint) && canRewind && checkpoints.lastCheckPoint >= checkpoint) follow(left, checkpoint);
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

    /// <summary>The host has that many left. It may say so as often as it likes, right after the checkpoint that it goes back to.</summary>
    public void hear(int left)
    {
        var checkpoint = checkpoints.hostCheckpoint ?? checkpoints.lastCheckPoint;
        if (!isRewinding() && director.logicEnemyCreator is not { enabled: true })
        {
            rewindLeft = left;
            missed = left < LogicStartLevel.INITIAL_REWIND_COUNT ? checkpoint : null;
        }
        else if (left < rewindLeft) due = (left, checkpoint);
        // whoever lost one alone, with a broken line, has it back
        else if (rewindLeft > 0) rewindLeft = left;
    }

    void follow(int left, int checkpoint)
    {
        due = null;
        if (left >= rewindLeft) return;
        checkpoints.goBackTo(checkpoint);
        rewindLeft = left + 1;
        rewindMusic();
    }

    /// <summary>Where friends have been, and this machine must come before it can go back with them.</summary>
    public int? getCheckpointAhead(float position) =>
        missed > position ? missed : due?.Checkpoint > checkpoints.lastCheckPoint ? due?.Checkpoint : null;

    /// <summary>Nobody sees a rewind that was over before this machine came: the stage is cleared as it was then.</summary>
    public bool goBackIfMissed()
    {
        if (missed is not { } checkpoint) return false;
        missed = null;
        RegisterManager.instance.numRewind = LogicStartLevel.INITIAL_REWIND_COUNT - rewindLeft;
        if (checkpoint == 0) return false;
        goBackAtOnce(checkpoint);
        return true;
    }

    /// <summary>To the last checkpoint from which the song comes to that place.</summary>
    public void goBackBefore(double place)
    {
        if (sinceJump.isCompleted()) goBackAtOnce(checkpoints.getLastBefore(place));
    }

    void goBackAtOnce(int checkpoint)
    {
        sinceJump.reset();
        checkpoints.goBackTo(checkpoint);
        callbackOnRewind.call();
        checkpoints.onResetFromCheckpoint();
        CameraFlash.mainCamera.physicComponent?.stopMovement();
        afterRewind();
    }

    /// <summary>A new song begins with all of them.</summary>
    internal void forget() => (due, missed) = (null, null);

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
    /// <summary>A rewind goes back to so much before it, in milliseconds.</summary>
    const float RUN_UP = 1000;

    /// <summary>Where the view was when the song stood where it goes on after a rewind. Friends pass the line at other moments, and must go on alike.</summary>
    readonly Dictionary<int, (float X, float Y)> views = [];

    /// <summary>The last one of the host, which may be an earlier one.</summary>
    public int? hostCheckpoint;

    /// <summary>From which a rewind goes on no later than there; 0 is the beginning.</summary>
    public int getLastBefore(double place) => views.Keys.Where(checkpoint => checkpoint - RUN_UP <= place).DefaultIfEmpty().Max();

    public bool isBehindHost => hostCheckpoint > lastCheckPoint;

    /// <summary>The song is over.</summary>
    internal void forget()
    {
        hostCheckpoint = null;
        views.Clear();
    }

    public override void update()
    {
        base.update();
        var next = CheckPoint.getCheckPoint();
        var position = director.music?.sfxViewDynamic.position ?? 0;
        var checkpoint = next?.posInMusic ?? lastCheckPoint;
        if (position < checkpoint - RUN_UP) views[checkpoint] = (CameraFlash.mainCamera.px, CameraFlash.mainCamera.py);
        if (views.TryGetValue(lastCheckPoint, out var view)) cameraAtLastCheckpoint.setTo(view.X, view.Y);
        // what the host has behind it needs nobody to pass it here
        if (isBehindHost && next?.posInMusic <= hostCheckpoint) next.completeCheckPoint(false);
    }

    protected override Hero? getFirst(CheckPoint c)
    {
        foreach (var record in director.onlineHeros.metas)
            if (record.metaClient.isMe && LogicPlayersNormalLevel.getPlayer(record.modelPlayer) is { } hero && hasHeroReachedCheckpoint(c, hero))
                return hero;
        return null;
    }

    public override void onNewCheckPoint()
    {
        director.ribbonManager?.pass((ulong)lastCheckPoint);
        base.onNewCheckPoint();
    }

    /// <summary>Everybody goes on from the same one.</summary>
    public void goBackTo(int checkpoint)
    {
        if (checkpoint == lastCheckPoint) return;
        lastCheckPoint = checkpoint;
        var (x, y) = checkpoint == 0 ? default : views.GetValueOrDefault(checkpoint, (cameraAtLastCheckpoint.x, cameraAtLastCheckpoint.y));
        cameraAtLastCheckpoint.setTo(x, y);
        // what is seen far behind changes with each of them
        director.scenery.showFor(director.modelSong.modelSoundTrack);
        foreach (var entry in director.modelSong.metaSong!.getAllCheckPoint())
            if (entry.getTimeline().time() <= checkpoint) director.scenery.showNext();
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
        actorMultiplayerLogic.ribbonManager?.pass(StoryJudge.END);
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
