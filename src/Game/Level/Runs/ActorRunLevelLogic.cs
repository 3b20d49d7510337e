namespace Qvx.Game;

/// <summary>Plays several songs in one scene: each is loaded, played and let go while the heroes and the music between the songs go on.</summary>
public abstract class ActorRunLevelLogic() : ActorNormalLevelLogic(ModelStoryCheckpointEnum.NULL)
{
    public readonly MetaBeatPointChallengeResult metaBeatChallengeResult = MetaGameProgress.instance.metaBeatPointResult;
    public LogicChallengePreviewEffect logicChallengeMusicLoop = null!;
    public ChallengeRibbonManager? ribbonManager;

    public override void start()
    {
        logicChallengeMusicLoop = new LogicChallengePreviewEffect();
        base.start();
        addComponent(logicChallengeMusicLoop);
    }

    /// <summary>The rewards of the song that starts are open.</summary>
    public virtual void ActivateRibbons()
    {
        ribbonManager ??= new ChallengeRibbonManager(this, metaBeatChallengeResult);
        RegisterManager.instance.Clear();
        ribbonManager.CreateRibbons();
        ribbonManager.ActivateCallbacks();
    }

    /// <summary>Whoever moves up takes along what he has done.</summary>
    public override void moveUp()
    {
        if (PlayerManager.instance.moveUp() is not { } left) return;
        metaBeatChallengeResult.exchange(left, ModelPlayerEnum.PLAYER_1);
        ribbonManager?.exchange(left, ModelPlayerEnum.PLAYER_1);
    }

    public override void ManageResult() =>
        MetaGameProgress.instance.metaArcadeProgress.getFromDiff(metaBeatChallengeResult.modelGameDiff)?
            .getSongProgressFromOnModel(modelSong).complete(metaBeatChallengeResult.pendingLvl!.getBestRankLocal());

    /// <summary>Forgets the song that has ended; the next may come.</summary>
    public void leaveSong()
    {
        LogicUnloadAllAssetsForModelSong.UnloadAllAssetsSync(modelSong);
        if (logicEnemyCreator is { } scheduler) (scheduler.metaSong, scheduler.sfxView) = (null, null);
        ResetCameraAndHeroes();
    }
}
