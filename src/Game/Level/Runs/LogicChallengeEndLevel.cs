namespace Qvx.Game;

/// <summary>Counts the levels of the run and leads on: to the next vote, to the boss, or to a new run.</summary>
public class LogicChallengeEndLevel(ActorChallengeLevelLogic director) : LogicRunEndLevel(director)
{
    const float WITHOUT_TRIANGLE_FROM = 2000, WITHOUT_TRIANGLE = 2100;

    CallbackTimerEffect? ending;

    int progression => director.GetChallengeProgression();

    public bool isNextABossBattle() => progression >= ActorChallengeLevelLogic.NUMBER_LEVEL_BEFORE_BOSS;

    public override void onCompleteLastCheckpoint()
    {
        if (isGameOver) return;
        endSong();
        director.SendRibbonPackets();
        director.ProgressChallenge(director.modelSong);
        StartEndLevelSequence();
        QVXRichPresence.UpdatePresence();
    }

    public virtual void StartEndLevelSequence() => createTriangle();

    /// <summary>Where players of several computers cannot race for a triangle.</summary>
    public void createEndNoTriangle()
    {
        fxConstruction = FxConstructionWallAnim.createWallFxEndChallenge(ModelPlayerEnum.PLAYER_1, Canvas.WIDTH / 2f, Canvas.HEIGHT / 2f, 0xFFFFFF);
        playLevelComplete(ModelSoundEnum.SFX_YUB_LEVEL_COMPLETE_CHALLENGE, WITHOUT_TRIANGLE_FROM);
        ending = CallbackTimerEffect.addWaitCallFctToActor(director, onSongEnded, WITHOUT_TRIANGLE, false);
    }

    protected override void onTriangleEnded()
    {
        onSongEnded();
        if (!director.isMultiplayerOnline()) director.logicUIPause.enabled = true;
    }

    public void onSongEnded()
    {
        var isEndOfEvent = VersionInfo.isPromoVersionType() && progression > MetaBeatPointChallengeResult.SONGS_OF_A_CHALLENGE;
        if (!isEndOfEvent) director.ribbonManager?.CheckGroupRibbons();
        director.leaveSong();
        director.modelSong = ModelStoryCheckpointEnum.NULL;
        AnimationManager.clearCache();
        if (isEndOfEvent) director.LeaveToTitleScreen();
        else showResults(AfterResult);
    }

    /// <summary>Friends go on.</summary>
    public void HideResultsUI()
    {
        var isEnding = ending is { destroyed: false };
        if (isEnding)
        {
            ending!.destroyAndRemoveFromActor();
            onSongEnded();
        }
        var results = m_EndResultsUI;
        results?.triggerCallbackAndClose();
        if (!isEnding) return;
        // whoever slept has only just ended the song: it counts, but there is no time left to read about it
        results?.destroy();
        director.logicChallengeMusicLoop.playChallengeLoop();
    }

    public virtual void AfterResult()
    {
        m_EndResultsUI = null;
        isGameOver = false;
        director.refresh();
        var start = director.logicChallengeStartLevel;
        var isBossDone = progression > ActorChallengeLevelLogic.NUMBER_LEVEL_BEFORE_BOSS;
        if (isBossDone && VersionInfo.isPromoVersionType()) start.startSong(ModelStoryCheckpointEnum.PROMO_4);
        // without a boss two songs are a run
        else if (isBossDone || isNextABossBattle() && director.challengeBossSong.isNull) director.StartNewChallengeRun();
        else if (isNextABossBattle()) start.StartBossSequence();
        else start.startVote();
    }
}
