/*
 * Plays songs without players and hands over to the title screen when somebody touches a device.
 * The two startInsteadOf methods fade to black, then load a scene with the next song from
 * DemoSceneSongSelector. Its director attaches demo versions of the start, checkpoint and end
 * logic; at the last checkpoint LogicDemoEndLevel calls startInsteadOf again, which keeps the
 * songs going. Meanwhile LogicDemoMode watches for input in each step. Both ways out wait for a
 * fade, so their callbacks first check that what they belong to still exists.
 */
namespace Qvx.Game;

/// <summary>While nobody plays, songs play by themselves, one after the other, until somebody touches anything.</summary>
public class DemoLevelScene(ModelStoryCheckpoint level) : NormalLevelScene(level)
{
    const int FADE = 60;

    public override ActorNormalLevelLogic getLevelLogicActor() => new ActorDemoLevelLogic(modelSong);

    /// <summary>A screen that nobody looks at gives way.</summary>
    public static void startInsteadOf(UIBase screen)
    {
        // Switched off before the fade begins, or the screen could still be operated while it
        // darkens.
        screen.enableInput(false);
        LogicMap_Music.fadeAllInstanceToDestroy();
        EffectFlashColorFadeIn.create(0, FADE, new Callback(() =>
        {
            screen.destroy();
            UI_Background.hide();
            startRandomDemoLevel();
        }));
    }

    /// <summary>So does a level that has ended, or that everybody has left.</summary>
    public static void startInsteadOf(ActorNormalLevelLogic director, int toBlack = FADE)
    {
        JukeBox.fadeAllMusicToDestroy(toBlack);
        EffectFlashColorFadeIn.create(0, toBlack, new Callback(() =>
        {
            // The level may have been left by another way during the fade; then no demo must take
            // the place of what came instead.
            if (director.destroyed) return;
            LogicUnloadAllAssetsForModelSong.UnloadAllAssetsSync(director.modelSong);
            startRandomDemoLevel();
        }));
    }

    public static void startRandomDemoLevel()
    {
        MainGame.instance.gameSceneManager.loadScene(new DemoLevelScene(DemoSceneSongSelector.pickNextSong()));
        EffectFlashColor.create(0, FADE);
    }
}

/// <summary>The songs come in turn, in an order that is drawn once.</summary>
public static class DemoSceneSongSelector
{
    static MetaPlayList? songs;

    /// <summary>
    /// The next pickNextSong asks for the demo songs again and draws a new order.
    /// </summary>
    internal static void reset() => songs = null;

    public static ModelStoryCheckpoint pickNextSong()
    {
        if (songs == null)
        {
            songs = new MetaPlayList([.. ModelStoryCheckpointEnum.getSongForDemo()]);
            songs.randomizeOrder();
        }
        // Read before the index moves on, so the first call gives the first song of the drawn
        // order.
        var song = songs.getSongOfIndex();
        songs.setIndexToNext();
        return song;
    }
}

public class ActorDemoLevelLogic(ModelStoryCheckpoint level) : ActorNormalLevelLogic(level)
{
    public LogicDemoMode logicDemoMode = null!;

    protected override void addLogicStartLevel() => logicStartLevel = addComponent(new LogicDemoStartLevel(this));
    protected override void addLogicEndLevel() => logicEndLevel = addComponent(new LogicDemoEndLevel(this));
    protected override void addLogicCheckpoint() => logicCheckPoint = addComponent(new LogicDemoCheckPoint(this));

    public override void start()
    {
        base.start();
        logicDemoMode = addComponent(new LogicDemoMode(this));
        // Has to follow base.start, which creates both components. They stay attached but idle:
        // nobody joins or pauses a demo.
        logicCheckForNewPlayers!.enabled = logicUIPause.enabled = false;
    }
}

public class LogicDemoCheckPoint(ActorNormalLevelLogic director) : LogicCheckPointCheck(director)
{
    /// <summary>
    /// Left empty on purpose of the override: a new checkpoint sets off nothing in a demo.
    /// </summary>
    public override void onNewCheckPoint() { }
}

public class LogicDemoStartLevel(ActorDemoLevelLogic director) : LogicStartLevel(director)
{
    public override void initLevel(ModelStoryCheckpoint level)
    {
        base.initLevel(level);
        director.ui!.Show(false);
        hasToShowIngameUI = false;
    }

    public override void playLevelIntro()
    {
        // Takes the place of the usual intro. Both timers start now, so the credits come after 2
        // seconds and the level starts one second later.
        CallbackTimerEffect.addWaitCallFctToActor(director, showCredits, 2000, true);
        CallbackTimerEffect.addWaitCallFctToActor(director, startLevel, 3000, true);
    }
}

public class LogicDemoEndLevel(ActorDemoLevelLogic director) : LogicEndLevel(director)
{
    const int TO_BLACK = 120;

    public override void onCompleteLastCheckpoint()
    {
        if (isGameOver) return;
        isGameOver = true;
        // The fade takes a while, and a touch during it would otherwise begin a second one towards
        // the title screen.
        director.logicDemoMode.enabled = false;
        DemoLevelScene.startInsteadOf(director, TO_BLACK);
    }
}

/// <summary>Invites to play, and gives way to whoever touches anything.</summary>
public class LogicDemoMode : ActorComponent
{
    const int TO_BLACK = 60;

    public static bool isDemoMode { get; private set; }

    readonly ActorNormalLevelLogic actorNormalLevel;
    FxDemoPressToPlay? fxDemo;
    bool quitCalled;

    public LogicDemoMode(ActorNormalLevelLogic director)
    {
        actorNormalLevel = director;
        // Set as soon as the component is made, before its start, and cleared in destroy.
        // Checkpoints read it to leave out their label.
        isDemoMode = true;
    }

    public override void start()
    {
        base.start();
        fxDemo = new FxDemoPressToPlay();
    }

    public override void update()
    {
        base.update();
        // With promoAI set it leaves without waiting for a touch.
        if (VersionInfo.promoAI || !LogicInactivity.isNobodyPlaying()) goBackToTitleScreen();
    }

    void goBackToTitleScreen()
    {
        // what still loads cannot be let go
        if (quitCalled || actorNormalLevel.music == null) return;
        // The update goes on during the fade and would begin another in each step.
        quitCalled = true;
        JukeBox.fadeAllMusicToDestroy(TO_BLACK);
        EffectFlashColorFadeIn.create(0, TO_BLACK, new Callback(onFadeComplete));
    }

    void onFadeComplete()
    {
        if (destroyed) return;
        // Needs the song of the director, so it comes before the scene is left.
        LogicUnloadAllAssetsForModelSong.UnloadAllAssetsSync(actorNormalLevel.modelSong);
        actorNormalLevel.LeaveToTitleScreen();
    }

    public override void destroy()
    {
        base.destroy();
        fxDemo?.destroy();
        isDemoMode = false;
    }
}
