using Level = Qvx.Game.ModelStoryCheckpointEnum;

namespace Qvx.Game;

/// <summary>The last song of the story, as it follows from the fight before.</summary>
public class TillItsOverScene() : NormalLevelScene(Level.TOWER_BOSS_3)
{
    public static TillItsOverScene startLevel()
    {
        var scene = new TillItsOverScene();
        MainGame.instance.gameSceneManager.loadScene(scene);
        return scene;
    }

    /// <summary>For those who have stopped in it: they have seen how everybody came.</summary>
    public static void goOn() => ((ActorTillItsOverLevelLogic)startLevel().actorNormalLevel!).isGoingOn = true;

    public override ActorNormalLevelLogic getLevelLogicActor() => new ActorTillItsOverLevelLogic();
}

public class ActorTillItsOverLevelLogic() : ActorNormalLevelLogic(Level.TOWER_BOSS_3)
{
    /// <summary>The friends stand around the heroes, and the first jolt is near.</summary>
    const float GATHERED_MS = 50_000;

    public LogicItllItsOverEndLevel logicTillsItsOverEndLevel = null!;
    public bool isGoingOn;

    protected override void addLogicEndLevel() => logicEndLevel = logicTillsItsOverEndLevel = addComponent(new LogicItllItsOverEndLevel(this));

    /// <summary>Whoever stops in it goes on in it.</summary>
    public override void StartLevel()
    {
        base.StartLevel();
        if (isGoingOn) logicEnemyCreator!.putMusicToWithoutSkipping(GATHERED_MS);
        SaveGameManager.instance.Save();
    }
}

/// <summary>No triangle and no map: everything turns white, and the story is told to its end.</summary>
public class LogicItllItsOverEndLevel(ActorTillItsOverLevelLogic pActor) : LogicEndLevel(pActor)
{
    const int FADE = 240, FLASH = 60;
    const float UNTIL_VIDEO = 2000;

    public readonly ActorTillItsOverLevelLogic actorTillItsOverLevelLogic = pActor;

    public override void onCompleteLastCheckpoint()
    {
        actorTillItsOverLevelLogic.logicUIPause.enabled = false;
        FullScreenVideo.preloadEnding();
        AchievementManager.UnlockForAllLocalPlayers(ModelAchievementEnum.ACH_STORY_6);
        EffectFlashColorFadeIn.create(0xFFFFFF, FADE, new Callback(completeStory));
    }

    void completeStory()
    {
        // somebody may have left meanwhile
        if (actorTillItsOverLevelLogic.destroyed) return;
        var progress = MetaGameProgress.instance;
        progress.metaStoryProgress.hasCompletedStoryMode = progress.metaMainMenuProgress.hasUnlockedPartyMainMenu = true;
        actorTillItsOverLevelLogic.metaGameResult.triggerComplete();
        quickComplete(ModelPlayerEnum.PLAYER_1);
        CallbackTimerEffect.addWaitCallFctToActor(MainGame.dummyActor, showEnding, UNTIL_VIDEO, true);
    }

    static void showEnding()
    {
        EffectFlashColor.create(0xFFFFFF, FLASH);
        FullScreenVideo.createEndingVideo();
    }
}

/// <summary>The same song from its place on the map: nothing but the fight.</summary>
public class LastBossLevelScene(ModelStoryCheckpoint modelSong) : NormalLevelScene(modelSong)
{
    public static new void startFromModelSong(ModelStoryCheckpoint row) => MainGame.instance.gameSceneManager.loadScene(new LastBossLevelScene(row));
    public static new void startFromModelSongProgress(MetaSongProgress progress) => startFromModelSong(progress.modelSong);

    public override ActorNormalLevelLogic getLevelLogicActor() => new LastBossLevelLogic(modelSong);
}

public class LastBossLevelLogic(ModelStoryCheckpoint pModelSong) : ActorNormalLevelLogic(pModelSong)
{
    protected override void addLogicStartLevel() => logicStartLevel = addComponent(new LogicLastBossStartLevel(this));

    public override void start()
    {
        base.start();
        if (ui?.visual is { } shown) shown.visible = false;
        GameScene.instance.heroManager.destroy();
        fxBackground.destroyFakeParallax();
    }
}

/// <summary>The boss's own intro brings the heroes.</summary>
public class LogicLastBossStartLevel(LastBossLevelLogic pActor) : LogicStartLevel(pActor)
{
    public override void playLevelIntro()
    {
        SetInitialRewinds();
        checkForSpecificLevelIntro();
        CheckPoint.showCheckpointTuto = MetaGameProgress.instance.IsEmpty();
        countTry();
    }

    public override void showCredits() { }
}
