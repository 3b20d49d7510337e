/*
 * Decides what a challenge run shows next and starts its songs. A new run goes from the start
 * screen through DelayedStart to the vote or, once enough levels are done, to the boss song. Voted
 * songs, the song of a joined run and the boss all pass through load and begin of the base class.
 * The preview loop plays on until startLevel stops it.
 */
namespace Qvx.Game;

/// <summary>Leads from the start of a run to its votes, and from the votes to the boss.</summary>
public class LogicChallengeStartLevel(ActorChallengeLevelLogic director) : LogicRunStartLevel(director)
{
    const float BETWEEN = 500;

    public UI_ChallengeStart? m_ChallengeStartUI;

    public override void start()
    {
        base.start();
        if (MetaGameProgress.instance.modelTypeOfGame.isChallengeMode()) InitializeRun(null);
    }

    /// <summary>
    /// The run has its own boss warning in StartBossSequence.
    /// </summary>
    public override bool hasToExplainBossIntro() => false;

    /// <summary>With a level for whoever joins a run that is under way.</summary>
    public virtual void InitializeRun(ModelStoryCheckpoint? level)
    {
        // The order matters: a given level wins over the progress of the run, and a run already
        // under way skips InitializeChallenge, which is for a progress of 0.
        if (VersionInfo.DEBUG_ChallengeFastComplete) StartBossSequence();
        else if (level != null) startSong(level);
        else if (director.GetChallengeProgression() > 0) DelayedStart();
        else
        {
            director.InitializeChallenge();
            ShowChallengeStart();
        }
    }

    public virtual void ShowChallengeStart()
    {
        // With no songs there is nothing to vote on, so the run is given up before a screen opens.
        if (director.allChallengesSongs.Count == 0)
        {
            director.giveUp(ModelStoryCheckpointEnum.NULL);
            return;
        }
        if (VersionInfo.DEBUG_CollectTriangelChallenge)
        {
            var first = director.allChallengesSongs[0];
            director.RemoveSongFromSelection(first);
            startSong(first);
        }
        else wait(() => m_ChallengeStartUI = new UI_ChallengeStart(director, new Callback(() => DelayedStart())));
    }

    void wait(Action action) => CallbackTimerEffect.addWaitCallFctToActor(director, action, BETWEEN, true);

    public virtual void DelayedStart()
    {
        // The screen has closed by itself when its callback leads here; forgetting it keeps
        // closeIntroduction from destroying it again.
        m_ChallengeStartUI = null;
        wait(() =>
        {
            // Asked after the wait, so the progress at that moment decides between boss and vote.
            if (director.logicChallengeEndLevel.isNextABossBattle()) StartBossLevel();
            else startVote();
        });
    }

    public virtual void startVote() => director.logicChallengeVote.startVote();
    public virtual void StartBossSequence() => _ = new UI_ChallengeBossWarning(director, new Callback(() => DelayedStart()));
    public virtual void startSong(ModelStoryCheckpoint level) => load(level, () => OnPostJoiningLevelLoaded(level));
    public virtual void OnPostJoiningLevelLoaded(ModelStoryCheckpoint level) => begin(level);
    /// <summary>
    /// The boss song is read once for loading and again when loading is over, so it must not change
    /// in between.
    /// </summary>
    public virtual void StartBossLevel() => load(director.challengeBossSong, () => OnBossLevelLoaded());
    public virtual void OnBossLevelLoaded() => begin(director.challengeBossSong);

    /// <summary>Somebody else has decided to go on.</summary>
    public void closeIntroduction()
    {
        m_ChallengeStartUI?.destroy();
        m_ChallengeStartUI = null;
    }

    public override void initLevel(ModelStoryCheckpoint level)
    {
        base.initLevel(level);
        // Comes after the base call, which sets the song and moves the players up. The base skips
        // a null level, and so does this.
        if (!level.isNull) director.ResetCameraAndHeroes();
    }

    public override void startLevel()
    {
        base.startLevel();
        director.logicChallengeMusicLoop.stopInstant();
    }

    public override void destroy()
    {
        if (destroyed) return;
        base.destroy();
        closeIntroduction();
    }
}
