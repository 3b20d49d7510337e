/*
 * Loads a song, prepares the director for it and starts it. load fetches the assets and calls
 * back, begin then runs initLevel and playLevelIntro, and the intro leads to startLevel. The
 * loading in progress is kept in one field, so a new load replaces the one before.
 */
namespace Qvx.Game;

/// <summary>Loads and starts the songs of a run.</summary>
public abstract class LogicRunStartLevel(ActorRunLevelLogic director) : LogicStartLevel(director)
{
    LoadAllAssetsOfModelSongSimul? m_levelLoading;

    public bool isLoading => m_levelLoading != null;

    public override void start()
    {
        base.start();
        director.logicPlayers.createHeroesAccordingToPlayers(false, false, false);
    }

    protected void load(ModelStoryCheckpoint level, Action onLoaded)
    {
        CancelLevelLoading();
        m_levelLoading = LogicLoadAllAssetOfModelSong.LoadAllAssetAsync(level, new Callback(() =>
        {
            m_levelLoading = null;
            // The assets may arrive after the level is gone; then nothing may be started. A song
            // that still has no metaSong after loading makes the director give up.
            if (destroyed) return;
            if (level.metaSong == null) director.giveUp(level);
            else onLoaded();
        }));
    }

    public void play(ModelStoryCheckpoint level) => load(level, () => begin(level));

    protected void begin(ModelStoryCheckpoint level)
    {
        initLevel(level);
        playLevelIntro();
    }

    public void CancelLevelLoading()
    {
        m_levelLoading?.CancelLoading();
        m_levelLoading = null;
    }

    public override void initLevel(ModelStoryCheckpoint level)
    {
        if (level.isNull) return;
        director.moveUp();
        // Set here, after loading, because leaveSong unloads whatever modelSong names.
        director.modelSong = level;
        var afterRewind = director.logicRewindMusic.callbackAfterRewind;
        // The rewind logic outlives the song. Without clearing, the third song would reset camera
        // and heroes three times after one rewind.
        afterRewind.clear();
        afterRewind.addCallback(new Callback(director.ResetCameraAndHeroesIfStartOfSong));
        director.CreateGameResult(level);
        director.CreateSpawnCreator();
        base.initLevel(level);
        director.scenery.showFor(level.modelSoundTrack);
        // Takes back what endSong did: players can be hurt again, and the next last checkpoint
        // counts.
        director.logicPlayers.makeAllPlayersInvincible(false);
        director.logicEndLevel.isGameOver = false;
        director.logicCheckPoint.reset();
    }

    public override void startLevel()
    {
        base.startLevel();
        director.ActivateRibbons();
        director.logicUIPause.PerformControllerCheck();
    }

    public override void destroy()
    {
        if (destroyed) return;
        base.destroy();
        CancelLevelLoading();
    }
}
