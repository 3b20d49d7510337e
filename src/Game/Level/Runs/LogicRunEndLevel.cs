/*
 * Brings a song of a run to its end. A subclass calls endSong once the last checkpoint is done,
 * and may then call createTriangle. The hero who touches the triangle sets off wall, sound and
 * burst, and when the wall has closed the subclass's onTriangleEnded goes on, for instance to
 * showResults. isGameOver stays set from endSong until it is cleared for the next song.
 */
namespace Qvx.Game;

/// <summary>Ends a song of a run: everybody is safe, what they have won is judged, and a triangle leads to the results.</summary>
public abstract class LogicRunEndLevel(ActorRunLevelLogic director) : LogicEndLevel(director)
{
    protected const int FADE = 120;
    const int WALL_FALLS_AFTER = 13;
    /// <summary>Where the sound of the collected triangle begins, and when its wall has closed.</summary>
    const float SOUND_FROM = 2116.6665f, WALL_CLOSED = 1983.3334f;

    public Hero? heroTriangleCollect;
    public FxConstructionSquareWallChallengeAnim? fxConstruction;
    public UI_ChallengeResultBase? m_EndResultsUI;

    /// <summary>The wall has closed over the level.</summary>
    protected abstract void onTriangleEnded();

    protected void endSong()
    {
        // Marks the song as over for the subclasses, whose onCompleteLastCheckpoint returns when
        // it is set.
        isGameOver = true;
        JukeBox.fadeAllMusicToDestroy(FADE);
        LogicSpawnCreator.destroyAllEnemies(false);
        var players = director.logicPlayers;
        // The dead come back before the invincibility is given, so that it covers them too. Any
        // running invincibility is stopped first; initLevel takes this one away again.
        players.resurrectAllPlayers(false);
        players.stopInvincibleAll();
        if (director.logicEnemyCreator is { } scheduler) scheduler.enabled = false;
        players.makeAllPlayersInvincible(true);
        director.ui?.viewProgress.show(false);
        // The check runs before the callbacks are switched off.
        director.ribbonManager?.CheckUnlockedRibbons();
        director.ribbonManager?.DisableCallbacks();
    }

    public void createTriangle() => createTriangle(onCollectTriangleChallenge);

    public void onCollectTriangleChallenge()
    {
        // Anything but a hero that touches the triangle is ignored.
        if (triangle?.circleColComponent?.hasCollidedWith is not Hero hero) return;
        heroTriangleCollect = hero;
        // No pause while the wall closes. Turning it on again is left to onTriangleEnded of the
        // subclass.
        director.logicUIPause.enabled = false;
        var view = CameraFlash.mainCamera.boundsFOV;
        // The wall is placed relative to the view, so the camera's corner is taken off; the burst
        // is placed at the hero's own position.
        fxConstruction = FxConstructionWallAnim.createWallFxEndChallenge(hero.modelPlayer, hero.px - view.x, hero.py - view.y, 0xFFFFFF);
        hero.controlComponent.enabled = false;
        hero.physicComponent!.stopMovement();
        playLevelComplete(ModelSoundEnum.SFX_YUB_LEVEL_COMPLETE_CHALLENGE, SOUND_FROM);
        var burst = createBurst(hero);
        CallbackTimerEffect.addWaitCallFctToActor(director, () => onEndTriangleChallenge(burst), WALL_CLOSED, true);
    }

    // outlives the effects of the level
    static UIEffect createBurst(Hero hero)
    {
        var burst = new UIEffect();
        burst.renderComponent = RenderComponent.addToActor(
            burst, CameraFlashContainers.instance.backFxVisual, ModelFlashAnimationEnum.FX_TUTORIAL_TRIANGLE_COLLECTED_ANIM);
        burst.renderComponent.animView.fps = 60;
        ActorNormalLevelLogic.ColorTriangleCollected(burst.renderComponent.animView.anim, hero.modelPlayer);
        burst.setPos(hero.px, hero.py);
        burst.refresh();
        return burst;
    }

    void onEndTriangleChallenge(UIEffect burst)
    {
        // Runs first, so the hero stays without control until the subclass has let the song go.
        onTriangleEnded();
        heroTriangleCollect!.controlComponent.enabled = true;
        if (!burst.destroyed) burst.renderComponent!.animView.fps = 30;
    }

    protected void showResults(Action afterResult)
    {
        var run = director.metaBeatChallengeResult;
        // The experience is booked before the results screen is made from the same run.
        run.applyXpToProgress();
        m_EndResultsUI = UI_ChallengeResultBase.createResult(run);
        m_EndResultsUI.afterResultCallback = new Callback(afterResult);
        m_EndResultsUI.setChallengeLoopMusicToStartAfterDelay(director.logicChallengeMusicLoop);
        CallbackWaitEffect.addWaitCallFctToActor(director, animConstructionBreak, WALL_FALLS_AFTER);
        CheckLevelsAchievements();
    }

    /// <summary>
    /// Does nothing if no wall was built.
    /// </summary>
    void animConstructionBreak() => fxConstruction?.logicChallenge?.playGravOut();

    public override void destroy()
    {
        if (destroyed) return;
        base.destroy();
        m_EndResultsUI?.destroy();
        m_EndResultsUI = null;
    }
}
