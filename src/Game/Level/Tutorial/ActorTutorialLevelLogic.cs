/*
 * Directs the tutorial from its intro through the numbered scenes. LogicTutoStartLevel calls
 * playIntro, whose cues bring in the heroes and finally add the triangle, music and bird
 * components. A collected triangle leads, after a wait, to playScene, which resets the stage and
 * moves the song; onSceneTransitionFinished then hands control back. After a rewind the same scene
 * is prepared again. The scene number lives in the triangle component and is shared by the others.
 */
using static Qvx.Game.ModelFlashAnimationEnum;

namespace Qvx.Game;

/// <summary>
/// Teaches by scenes instead of words: a stretch of the song goes round and round with its attacks until somebody has fetched the triangle
/// behind them. The last scene plays on to the end of the song.
/// </summary>
public class ActorTutorialLevelLogic() : ActorNormalLevelLogic(ModelStoryCheckpointEnum.TUTORIAL)
{
    const int RESPAWN = 60, FLASH = 90;

    /// <summary>
    /// Shared by all instances, so the cues receive the level as an argument instead of holding
    /// one.
    /// </summary>
    static readonly Cues<ActorTutorialLevelLogic> INTRO = new(FX_TUTO_ANIM_INTRO, level => level.onIntroEnd())
    {
        { 30, ModelSoundEnum.SFX_YUB_LEVEL_TRANSITION_OUT_FAST },
        { 130, level => level.showPlayers(), Cue.OrPast },
    };

    /// <summary>
    /// These three stay null until the intro has ended, so playScene and DEBUG_SKIPTO must not be
    /// called earlier.
    /// </summary>
    public LogicTriangleToCollectTutorial? logicTriangleCollect;
    public LogicMusicTutorial? logicMusicTutorial;
    public LogicBirdsTuto? logicBirds;
    /// <summary>
    /// The same object as logicPlayers, under its own type; set in addLogicPlayers.
    /// </summary>
    public LogicTutoPlayers logicTutoPlayers = null!;
    public GameEffect? fxIntro;
    public ControlHint? hint;

    static CameraFlash camera => CameraFlash.mainCamera;

    public static ActorTutorialLevelLogic? getInstance() => GameScene.instance.logicManager.getFirst<ActorTutorialLevelLogic>();

    /// <summary>-1 until the first triangle.</summary>
    public int getSceneIndex() => logicTriangleCollect?.numTriangleCollected ?? -1;

    protected override void addLogicPlayers() => logicPlayers = logicTutoPlayers = addComponent(new LogicTutoPlayers(this));
    protected override void addLogicStartLevel() => logicStartLevel = addComponent(new LogicTutoStartLevel(this) { enabled = false });

    public override void start()
    {
        base.start();
        fxBackground.hide();
    }

    public void playIntro()
    {
        fxIntro = GameEffect.createFx(CameraFlashContainers.instance.foreFxVisual, FX_TUTO_ANIM_INTRO, (int)camera.px, 0);
        INTRO.play(fxIntro.renderComponent!.animView, this);
    }

    void showPlayers()
    {
        JukeBox.playSound(ModelSoundEnum.ID_SFX_APPEAR_IN_MAP1);
        var wall = new FxConstructionSquareWallAnim(0, 0, 0xFFFFFF, null) { radiusSpeed = 5, radiusSpeedSpeed = 0.01f };
        wall.setPos(camera.boundsFOV.x, camera.boundsFOV.y);
        EffectFlashColor.create(0xFFFFFF, FLASH);
        logicPlayers.resurrectPlayer(ModelPlayerEnum.PLAYER_1).px = camera.px;
        logicPlayers.setCooldownAfterRespawn(RESPAWN);
        logicPlayers.createHeroesAccordingToPlayers(false, false, false);
        // The heroes can be seen during the rest of the intro, but obey only from onIntroEnd on.
        logicPlayers.enableControl(false);
    }

    void onIntroEnd()
    {
        fxIntro?.destroy();
        fxIntro = null;
        logicTriangleCollect = addComponent(new LogicTriangleToCollectTutorial(this));
        logicMusicTutorial = addComponent(new LogicMusicTutorial(this));
        logicBirds = addComponent(new LogicBirdsTuto());
        logicRewindMusic.callbackAfterRewind.addCallback(new Callback(onRewind));
        logicRewindMusic.infiniteRewind = true;
        logicPlayers.enableControl(true);
        logicPlayers.enableDash(true);
        UI_Background.hide();
        hint = new ControlHint(FX_TUTO_MOVE_ANIM, hero => hero.controlComponent.isMoving());
    }

    /// <summary>
    /// Takes a number from 0 to LAST_SCENE; getLoopStart throws outside that range.
    /// </summary>
    public void playScene(int numTriangleCollected)
    {
        // The loop must exist before setMusicTo, which returns without doing anything when there
        // is none.
        if (logicMusicTutorial!.logicLoopMusic == null) logicMusicTutorial.startMusic();
        GameScene.instance.enemyManager.destroy();
        // Six backgrounds take turns: scene 5 uses index 5, scene 6 starts again at 0.
        fxBackground.setBackground(ModelBackGroundEnum.getFromIndex(numTriangleCollected % 6));
        GameScene.instance.logicManager.getFirst<Scenery>()?.showNext();
        logicMusicTutorial.setMusicTo(numTriangleCollected);
        // A rule for LogicMusicTutorial too: its update recognises the last scene by this value
        // being equal to that scene's start.
        logicCheckPoint.lastCheckPoint = LogicMusicTutorial.getLoopStart(numTriangleCollected);
        logicPlayers.resurrectAllPlayers(false);
        logicPlayers.stopInvincibleAll();
        logicPlayers.placeAllHeroToOriginalPosition();
        // Stays off until the wall effect calls onSceneTransitionFinished.
        logicPlayers.enableControl(false);
        prepareHeroes();
    }

    // in one scene the wind blows to the left, and birds pass while somebody still wonders
    void prepareHeroes()
    {
        // True in scene 5 only. Push, birds and hint are set or cleared on each call, so nothing
        // of the stuck scene remains in the next one.
        var isStuck = logicTriangleCollect!.isStuckedScene();
        logicPlayers.enableDash(true);
        logicPlayers.forcePushLeft(isStuck);
        logicBirds!.destroyAllBirds();
        hint?.destroy();
        hint = null;
        if (!isStuck) return;
        logicBirds.addBirdsOverTime();
        hint = new ControlHint(FX_TUTO_DASH_ANIM, hero => hero.dashComponent.isDashing);
    }

    public void onSceneTransitionFinished()
    {
        // Collisions were switched off when the triangle was touched, so nobody is hit between two
        // scenes.
        logicPlayers.setColisionEnabled(true);
        logicPlayers.enableControl(true);
    }

    public void onRewind()
    {
        logicPlayers.setCooldownAfterRespawn(RESPAWN);
        // The scene number has not changed, so in the stuck scene the birds' timers and the dash
        // hint begin anew.
        prepareHeroes();
    }

    public void DEBUG_SKIPTO(int partId) => logicTriangleCollect!.DEBUG_SKIPTO(partId);

    public override void update()
    {
        base.update();
        if (VersionInfo.isDebug && KeyManager.IsKeyDown(Keyboard.Q) && KeyManager.IsKeyDown(Keyboard.P)) logicEndLevel.DebugFinish();
    }

    public override void destroy()
    {
        if (destroyed) return;
        base.destroy();
        // Still set only if the level goes away during the intro; onIntroEnd clears it.
        fxIntro?.destroy();
    }
}

/// <summary>No credits and no music yet: heroes appear out of the intro.</summary>
public class LogicTutoStartLevel(ActorTutorialLevelLogic director) : LogicStartLevel(director)
{
    public override void playLevelIntro() => director.playIntro();
}
