/*
 * Runs a short series of levels for visitors at a stand. The static start methods set the type of
 * game and open a level or the map. ActorPromoEventLevelLogic then puts in its own start, end and
 * rewind logic. A finished level goes by timers from onCompleteLastCheckpoint over transitionToMap
 * to the map, or to UI_EndDemo after PROMO_4. A lost one goes through LogicPromoEventRewind to
 * fadeToEndDemo, which ends the run as well.
 */
using static Qvx.Game.VersionInfo;
using Level = Qvx.Game.ModelStoryCheckpointEnum;

namespace Qvx.Game;

/// <summary>A level at a stand, where visitors play a short run.</summary>
public class PromoEventLevelScene(ModelStoryCheckpoint level) : NormalLevelScene(level)
{
    const int TILES = 1100;

    static MetaGameProgress progress => MetaGameProgress.instance;

    public override ActorNormalLevelLogic getLevelLogicActor() => new ActorPromoEventLevelLogic(modelSong);

    public override void start()
    {
        base.start();
        // Done when the scene starts, so that these animations are ready before the level asks for
        // them.
        AnimationManager.preloadAnimationBunch(ModelFlashAnimationEnum.FX_SQUARE_CONSTRUCTION_ANIM_ANIM, TILES);
    }

    public static void startPromoEventLevel(ModelStoryCheckpoint level)
    {
        // Set before the scene is built, because checkpoints ask for it when they choose a
        // background.
        progress.modelTypeOfGame = ModelTypeOfGameEnum.PROMO;
        MainGame.instance.gameSceneManager.loadScene(new PromoEventLevelScene(level));
    }

    public static new void startFromModelSongProgress(MetaSongProgress entry) => startPromoEventLevel(entry.modelSong);

    public static void startPromoEventModeFromBeginning()
    {
        // Cleared first, so that a new visitor does not begin with the progress of the last one.
        progress.metaStoryProgress.clear();
        startPromoEventLevel(Level.PROMO_1);
    }

    public static void startPromoEventQZModeFromBeginning()
    {
        progress.modelTypeOfGame = ModelTypeOfGameEnum.PROMO;
        progress.metaStoryProgress.clear();
        // Half the draws give 0 and half give 1. It is settled before the map is created.
        LogicMapPromoQZEvent.m_randSecondTrack = MathFlash.random() < 0.5f ? 0 : 1;
        _ = new UI_Map(ModelMapEnum.MAP_PROMO_QZ_EVENT);
    }
}

/// <summary>Nobody can pause, hardly anybody can lose, and whoever walks away is not waited for.</summary>
public class ActorPromoEventLevelLogic(ModelStoryCheckpoint level) : ActorNormalLevelLogic(level)
{
    protected override bool isLeftWhenInactive => true;

    protected override void addLogicStartLevel() => logicStartLevel = addComponent(new LogicPromoEventStartLevel(this));
    protected override void addLogicEndLevel() => logicEndLevel = addComponent(new LogicPromoEventEndLevel(this));
    protected override void addLogicRewind() => logicRewindMusic = addComponent(new LogicPromoEventRewind(this));

    public override void start()
    {
        base.start();
        // The component exists only after base.start, so it cannot be switched off earlier.
        logicUIPause.enabled = false;
    }

    /// <summary>For whoever runs the stand.</summary>
    public void DisconnectAllPlayersAndGoToDemo()
    {
        // The component is there because isLeftWhenInactive is true here and base.start attaches
        // it on that condition. The demo starts at the first row after which no local player is
        // left; further rows only send their heroes away.
        foreach (var player in ModelPlayerEnum.ALL) getComponent<LogicGoToDemoWhenInactive>()!.OnPlayerInactive(player);
    }
}

public class LogicPromoEventStartLevel(ActorPromoEventLevelLogic director) : LogicStartLevel(director)
{
    const float TUTORIAL_AFTER = 2000, START_AFTER = 1000;

    /// <summary>
    /// The opening level depends on the version, and the tutorial is shown in that level alone.
    /// </summary>
    static ModelStoryCheckpoint first => isVersionType(VersionType.PromoQZ) ? Level.PROMO_QZ_1 : Level.PROMO_1;

    bool hasToShowTutorial() => !isFastSkip && director.modelSong.isEquals(first);
    public override bool hasToExplainBossIntro() => !isFastSkip && base.hasToExplainBossIntro();

    public override void initLevel(ModelStoryCheckpoint level)
    {
        if (level.isNull) return;
        // A boss gets a counted number of rewinds, other levels endless ones. This is settled
        // before base.initLevel runs; the null row returns above without touching anything.
        if (level.isBossBattle()) SetInitialRewinds();
        else director.logicRewindMusic.infiniteRewind = true;
        base.initLevel(level);
        director.logicPlayers.makeAllPlayersInvincible(false);
        director.logicCheckPoint.reset();
    }

    public override void playLevelIntro()
    {
        // The tutorial opens after 2000 ms, and when it calls back, credits and start follow 1000
        // ms apart. Without it the usual intro check decides. The heroes are made at once in both
        // cases.
        if (hasToShowTutorial()) wait(() => UI_Tutorial.showTuto(new Callback(showCreditAndStartlevel)), TUTORIAL_AFTER);
        else checkForSpecificLevelIntro();
        createHeroes();
    }

    void showCreditAndStartlevel()
    {
        // The tutorial can call back after the level has been left.
        if (destroyed) return;
        showCredits();
        wait(startLevel, START_AFTER);
    }

    void wait(Action action, float ms) => CallbackTimerEffect.addWaitCallFctToActor(director, action, ms, true);

    public override void destroy()
    {
        if (destroyed) return;
        base.destroy();
        // The tutorial belongs to the interface manager, not to this component, so it has to be
        // closed by hand.
        UIBase.manager.getFirst<UI_Tutorial>()?.destroy();
    }
}

/// <summary>The level ends by itself, and the map follows; after the last one, the end of the run.</summary>
public class LogicPromoEventEndLevel(ActorPromoEventLevelLogic director) : LogicEndLevel(director)
{
    const int FADE = 60;

    public override void onCompleteLastCheckpoint()
    {
        if (isGameOver) return;
        base.onCompleteLastCheckpoint();
        // Used straight after the base call, which must have made the triangle. With it gone
        // nobody has to collect anything, and the timer leads on.
        triangle!.destroy();
        CallbackTimerEffect.addWaitCallFctToActor(director, transitionToMap, 2000, true);
    }

    void transitionToMap()
    {
        // Comes 2000 ms after the last checkpoint, and the level breaks up another 3000 ms later,
        // 5000 in all. Since no one collected the triangle, PLAYER_1 is named for both colour and
        // break.
        director.ResetCameraAndHeroes();
        playLevelComplete(ModelSoundEnum.SFX_YUB_LEVEL_COMPLETE_TUTO, 1100);
        var burst = GameEffectPlayOnce.createStaticFx(
            CameraFlashContainers.instance.foreFxVisual, ModelFlashAnimationEnum.FX_TUTORIAL_TRIANGLE_COLLECTED_ANIM, 0, 0);
        ActorNormalLevelLogic.ColorTriangleCollected(burst.renderComponent!.animView.anim, ModelPlayerEnum.PLAYER_1);
        burst.renderComponent.animView.fps = 45;
        CallbackTimerEffect.addWaitCallFctToActor(director, () => breakLevel(ModelPlayerEnum.PLAYER_1, 0, 0), 3000, true);
    }

    public override void toMap()
    {
        // Called before the way divides, so it runs whether the map or the end of the run follows;
        // fadeToEndDemo does the same.
        quickComplete(modelPlayerWinner);
        if (director.modelSong.isEquals(Level.PROMO_4))
        {
            _ = UI_EndDemo.create();
            return;
        }
        _ = new UI_Map(isVersionType(VersionType.PromoQZ) ? ModelMapEnum.MAP_PROMO_QZ_EVENT : ModelMapEnum.MAP_PROMO_EVENT);
        EffectFlashColor.create(0xFFFFFF, FADE);
    }

    public void fadeToEndDemo()
    {
        // The music takes 120 to fade and the picture 60, so it can still be heard when the screen
        // is already black.
        JukeBox.fadeAllMusicToDestroy(2 * FADE);
        EffectFlashColorFadeIn.create(0, FADE, new Callback(() =>
        {
            if (destroyed) return;
            quickComplete(modelPlayerWinner);
            _ = UI_EndDemo.create();
        }));
    }
}

public class LogicPromoEventRewind(ActorPromoEventLevelLogic director) : LogicRewindMusic(director)
{
    public override void onGameOver()
    {
        // The base method is not called: a lost level is not started again here but ends the run.
        // The music slows down, the progress view leaves, and after 120 the end fades in. The cast
        // holds because addLogicEndLevel of this director attaches that very type.
        SlowDownMusicToGameOver.addToActor(director, director.music);
        director.ui?.viewProgress.animOutro();
        CallbackWaitEffect.addWaitCallFctToActorRelatedToGameSpeed(director, ((LogicPromoEventEndLevel)director.logicEndLevel).fadeToEndDemo, 120, false);
    }
}
