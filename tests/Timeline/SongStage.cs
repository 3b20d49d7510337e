/*
 * Gives the timeline tests a running game whose music moves when they say so. The constructor
 * resets the statics before it builds the game, then loads a scene and starts silent music. A test
 * makes a scheduler with `play` or adds a `Witness` directly, moves on with `step`, and reads the
 * result from `count` or the witness's log.
 */
namespace Qvx.Tests.Timeline;

/// <summary>An empty scene without a window, music whose position the test sets, and a scheduler on it.</summary>
public abstract class SongStage
{
    protected readonly MainGame game;
    protected readonly DynamicMusic music;

    protected SongStage()
    {
        GameStatics.reset();
        game = new MainGame(new KarvoskFlashManager(new Host(new HostOptions { HasWindow = false })));
        game.init();
        MainGame.stage.addChild(game);
        game.gameSceneManager.loadScene(new GameScene());
        FlashUtils.lastDeltaTime = EngineTime.STEP;
        music = JukeBox.loadDynamicMusic(SoundClip.Silent(1000, 10 * 60 * 1000)).sfxViewDynamic;
        music.play();
    }

    protected static GameScene scene => GameScene.instance;

    protected void step(float musicPosition)
    {
        // The position is set before the update, so that whatever runs in this step sees the new
        // time. Step time moves by 1/60 s however far the music jumps, also when it goes back.
        music.position = musicPosition;
        EngineTime.Advance();
        game.update();
    }

    /// <summary>
    /// Puts the entries into the first layer and sorts them, so a test may pass them in any order.
    /// A second call adds another scheduler beside the first.
    /// </summary>
    protected LogicSpawnCreator play(params MetaSpawn[] entries)
    {
        var song = new MetaSong();
        foreach (var entry in entries) song.metaLayerGroup!.getAt(0)!.addSpawn(entry);
        song.refreshAllSpawnInOrder();
        var director = new Actor();
        scene.logicManager.add(director);
        return director.addComponent(new LogicSpawnCreator(song) { sfxView = music });
    }

    /// <summary>
    /// `time` is the moment of the strike: the warning lies before it and the outro mark that long
    /// after it. With 2000, 1000 and 500 the marks are 1000, 2000 and 2500.
    /// </summary>
    protected static MetaSpawn entry(ModelSpawn type, float time, float warning = 0, float outro = 0, string name = "")
    {
        var entry = MetaSpawn.createInTime(type, time);
        entry.getTimeline().setWarning(warning);
        entry.getTimeline().setOutro(outro);
        entry.getTimeline().name = name;
        return entry;
    }

    protected static MetaSpawn message(float time, string text, string target)
    {
        var message = entry(ModelSpawnEnum.SPAWN_MSG, time);
        message.metaParams.setStringToKey(ModelParamEnum.TEXT, text);
        message.metaParams.setStringToKey(ModelParamEnum.TARGET, target);
        return message;
    }

    /// <summary>
    /// Counts subclasses too, and leaves out spawns that are destroyed but still in the list.
    /// </summary>
    protected static int count<T>() where T : Actor => scene.enemyManager.actorList.Count(actor => actor is T { destroyed: false });

    /// <summary>Writes down what happens to it.</summary>
    protected class Witness : Spawn
    {
        public string log = "";
        public Action? onStrike, onMessage;

        public Witness(MetaSpawn m)
        {
            scene.enemyManager.add(this);
            initWithMetaspawn(m);
        }

        /// <summary>
        /// Empties the log, so the next call returns just what happened since.
        /// </summary>
        public string read()
        {
            var text = log.Trim();
            log = "";
            return text;
        }

        public override void setRandomPos() { }
        public override void receiveMessage(string str)
        {
            log += $" {str}";
            onMessage?.Invoke();
        }

        public override void onOutroTimeComplete() => log += " outro";

        public override void onWarningTimeComplete()
        {
            // Logged before the callback runs, so a callback that destroys the spawn still leaves
            // the strike on record.
            log += " strike";
            onStrike?.Invoke();
        }
    }
}
