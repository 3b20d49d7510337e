using Level = Qvx.Game.ModelStoryCheckpointEnum;

namespace Qvx.Game;

/// <summary>Draws the songs of a run from its seed, so that everybody with the same seed plays the same run.</summary>
public class ActorChallengeLevelLogic : ActorRunLevelLogic
{
    public const int NUMBER_LEVEL_BEFORE_BOSS = 2;
    const int SONGS_ON_OFFER = 8, SEEDS = 99_999;

    public LogicChallengeVote logicChallengeVote = null!;
    /// <summary>Since the scene began: a run may have begun before.</summary>
    public int numSongsPlayed;
    /// <summary>Of this run, and what each of them asked for.</summary>
    public readonly List<ModelStoryCheckpoint> ChallengeSongCompleted = [];
    public readonly List<ModelRibbon> ChallengeRibbonCompleted = [];
    /// <summary>What is still on offer in this run.</summary>
    public readonly List<ModelStoryCheckpoint> allChallengesSongs = [];
    public ModelStoryCheckpoint challengeBossSong = Level.NULL;
    public ModelRibbon challengeRibbon = ModelRibbonEnum.NULL;
    /// <summary>No boss comes twice before all have come.</summary>
    readonly List<ModelStoryCheckpoint> possibleBossSong = [];
    readonly RandomGenerator challengeRandomGenerator = new();

    public LogicChallengeStartLevel logicChallengeStartLevel => (LogicChallengeStartLevel)logicStartLevel;
    public LogicChallengeEndLevel logicChallengeEndLevel => (LogicChallengeEndLevel)logicEndLevel;

    public override int levelStartShortDelay => VersionInfo.DEBUG_CollectTriangelChallenge ? 1 : 240;
    public override int levelStartLongDelay => 950;
    public override bool isAssistModeOn() => false;
    public override ModelArcadeGamePlayType getTypeOfGameplay() => ModelArcadeGamePlayTypeEnum.CHALLENGE_LOCAL;
    public virtual int GetInitialChallengeSeed() => MathFlash.floorInt(MathFlash.random() * SEEDS);
    public virtual int GetChallengeSeed() => MathFlash.floorInt(MathFlash.random() * SEEDS) + GetChallengeProgression();
    /// <summary>For the other computers of a room.</summary>
    public virtual void SendRibbonPackets() { }
    protected virtual void AddLogicVote() => logicChallengeVote = addComponent(new LogicChallengeVote(this));
    protected override void addLogicStartLevel() => logicStartLevel = addComponent(new LogicChallengeStartLevel(this));
    protected override void addLogicEndLevel() => logicEndLevel = addComponent(new LogicChallengeEndLevel(this));

    public override void start()
    {
        base.start();
        metaBeatChallengeResult.startRunCopyLast(getTypeOfGameplay());
        logicChallengeMusicLoop.playChallengeLoopAtMid();
        AddLogicVote();
        logicRewindMusic.infiniteRewind = false;
    }

    /// <summary>Levels of this run that are done: 0 to 3.</summary>
    public int GetChallengeProgression() => ChallengeSongCompleted.Count;
    public bool isMultiplayerOnline() => this is ActorMultiplayerLevelLogic;

    /// <summary>The order of the draws is part of the seed's meaning: first the boss, then the songs.</summary>
    public void InitializeChallenge()
    {
        seed(GetInitialChallengeSeed());
        drawBoss();
        allChallengesSongs.Clear();
        drawSongs(SONGS_ON_OFFER);
    }

    // 0 would draw the same for ever
    void seed(int value) => challengeRandomGenerator.seed = (uint)Math.Max(value, 1);

    void drawBoss()
    {
        challengeBossSong = Level.NULL;
        if (possibleBossSong.Count == 0) possibleBossSong.AddRange(getLevels(isBoss: true));
        if (possibleBossSong.Count == 0)
        {
            Log.Error("Challenge Boss songs List is empty!");
            return;
        }
        challengeBossSong = take(possibleBossSong);
    }

    /// <summary>When there are too few some come again.</summary>
    public void drawSongs(int upTo)
    {
        List<ModelStoryCheckpoint> left = [];
        while (allChallengesSongs.Count < upTo)
        {
            if (left.Count == 0) left.AddRange(getLevels(isBoss: false));
            if (left.Count == 0) return;
            allChallengesSongs.Add(take(left, isDrawn: true));
        }
    }

    static IEnumerable<ModelStoryCheckpoint> getLevels(bool isBoss) => Level.ALL_MULTI.toArray().Where(level =>
        level.isBossBattle() == isBoss && !level.modelSoundTrack.isGreyedOutInPractice()
        && (isBoss || !VersionInfo.isPromoVersionType() || !level.modelSoundTrack.isEquals(ModelSoundTrackEnum.HIDDEN_ARENA)));

    /// <summary>A single one needs no draw, unless the draw itself counts.</summary>
    ModelStoryCheckpoint take(List<ModelStoryCheckpoint> from, bool isDrawn = false)
    {
        var i = isDrawn || from.Count > 1 ? GetRandomIndex(from.Count) : 0;
        var level = from[i];
        from.RemoveAt(i);
        return level;
    }

    /// <summary>Rounded, not cut off: the first comes half as often, the last more often. Every computer of a room relies on it.</summary>
    public int GetRandomIndex(int maxValue) =>
        Math.Clamp((int)MathF.Round((float)challengeRandomGenerator.nextDouble() * maxValue), 0, maxValue - 1);

    public void ResetChallengeSeed() => seed(GetChallengeSeed());

    public void ProgressChallenge(ModelStoryCheckpoint level)
    {
        ChallengeSongCompleted.Add(level);
        ChallengeRibbonCompleted.Add(challengeRibbon);
        numSongsPlayed++;
        ResetChallengeSeed();
    }

    public void StartNewChallengeRun()
    {
        numSongsPlayed++;
        ChallengeSongCompleted.Clear();
        ChallengeRibbonCompleted.Clear();
        metaBeatChallengeResult.startRunNew(getTypeOfGameplay());
        InitializeChallenge();
        logicChallengeStartLevel.ShowChallengeStart();
    }

    public void RemoveSongFromSelection(ModelStoryCheckpoint level) => allChallengesSongs.RemoveAll(level.isEquals);

    public override void CreateGameResult(ModelStoryCheckpoint level)
    {
        base.CreateGameResult(level);
        challengeRibbon = ModelRibbonEnum.GetRandomRibbon(numSongsPlayed);
    }

    public override void AfterGameOver()
    {
        metaBeatChallengeResult.pendingLvl!.hasGameOvered = true;
        LogicUnloadAllAssetsForModelSong.UnloadAllAssetsSync(modelSong);
        MainGame.instance.StartChallenge();
    }

    /// <summary>Whatever plays or is about to play is over.</summary>
    public void StopCurrentLevelInstant()
    {
        logicChallengeStartLevel.CancelLevelLoading();
        logicStartLevel.ClearTimers();
        ui?.Show(false);
        if (modelSong.isNull) return;
        JukeBox.destroyAllMusic();
        LogicSpawnCreator.destroyAllEnemies(false);
        if (logicEnemyCreator is { } scheduler) scheduler.enabled = false;
        logicPlayers.resurrectAllPlayers(false);
        logicPlayers.stopInvincibleAll();
        logicPlayers.makeAllPlayersInvincible(true);
        leaveSong();
        modelSong = Level.NULL;
    }
}
