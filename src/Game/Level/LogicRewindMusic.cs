/*
 * Winds the song back when all heroes are down, or ends the game. rewindMusic stops play and hands
 * afterRewind to SlowDownMusic; afterRewind clears the enemies and lets startLevelAfterRewind
 * restart the scheduler at the last checkpoint and create the heroes. On the last life it goes
 * through onGameOver, createGameOverSong and toGameOver instead. rewindMusicToRestart takes the
 * first path with the checkpoint reset and no rewind spent. _isRewinding is set when either begins
 * and holds off another until startLevelAfterRewind clears it.
 */
namespace Qvx.Game;

/// <summary>When every hero is down the song is wound back to the last checkpoint, until no rewind is left.</summary>
public class LogicRewindMusic(ActorNormalLevelLogic pActorNormalGame) : ActorComponent
{
    const uint WIPE_COLOUR = 0xD70153;
    /// <summary>Milliseconds. What hurts for less is a blow, not a body.</summary>
    const float BODY = 600;

    public readonly ActorNormalLevelLogic actorNormalGame = pActorNormalGame;
    public readonly CallbackGroup callbackOnRewind = new(), callbackAfterRewind = new();
    public Callback? GameOverCallback;
    /// <summary>The last one is the game over.</summary>
    public int rewindLeft;
    public bool infiniteRewind;
    /// <summary>
    /// When false, somebody else must call startLevelAfterRewind, or _isRewinding stays set and no
    /// later rewind can begin.
    /// </summary>
    public bool m_startLevelAfterRewind = true;
    public JukeboxDynamicMusicComponent? musicGameOver;
    bool _isRewinding;

    /// <summary>Where the last rewind went back to, in milliseconds.</summary>
    public int lastRewindCheckpoint { get; private set; }
    public bool isRewinding() => _isRewinding;

    public virtual void rewindMusic()
    {
        if (_isRewinding) return;
        stopPlay();
        // With rewindLeft at 3, the first two calls rewind and leave 2 and 1; the third finds 1
        // and is the game over.
        if (rewindLeft > 1 || infiniteRewind || VersionInfo.DEBUG_InfiniteLives)
        {
            // Gets rewindLeft as it was before the decrement below.
            SlowDownMusic.addToActor(actorNormalGame, new Callback(() => afterRewind()), rewindLeft, actorNormalGame.music).showLives = !infiniteRewind;
            RegisterManager.instance.numRewind++;
        }
        else onGameOver();
        flash();
        actorNormalGame.metaGameResult.deaths++;
        _isRewinding = true;
        // Falls with infinite rewinds as well and may go below zero, where the test above lets
        // infiniteRewind decide.
        rewindLeft--;
        callbackOnRewind.call();
    }

    /// <summary>Back to the beginning, at no cost.</summary>
    public virtual void rewindMusicToRestart()
    {
        if (_isRewinding) return;
        stopPlay();
        SlowDownMusic.addToActor(actorNormalGame, new Callback(afterRewindToRestart), rewindLeft, actorNormalGame.music).isRestarting = true;
        flash();
        _isRewinding = true;
        callbackOnRewind.call();
    }

    void stopPlay()
    {
        // Ghosts are kept among the items, so they go as well and cannot be collected during the
        // rewind.
        GameScene.instance.itemManager.destroy();
        setListening(false);
        if (actorNormalGame.logicEnemyCreator is { } scheduler) scheduler.enabled = false;
    }

    void setListening(bool b)
    {
        // While the song winds back, no checkpoint is to be taken and nobody is to join.
        actorNormalGame.logicCheckPoint.enabled = b;
        if (actorNormalGame.logicCheckForNewPlayers is { } joining) joining.enabled = b;
    }

    /// <summary>The wipe of colour when everybody is down.</summary>
    public static void flash() => EffectFlashColor.create(WIPE_COLOUR, 60).useGameSpeed = false;

    public virtual void afterRewind()
    {
        LogicSpawnCreator.destroyAllEnemies(actorNormalGame.logicCheckPoint.lastCheckPoint > 0);
        if (m_startLevelAfterRewind) startLevelAfterRewind();
        // The heroes exist by now if the level was started above; callbacks that refresh their
        // lives depend on that.
        callbackAfterRewind.call();
        actorNormalGame.logicCloneOnRewind.onRewindFinished();
    }

    public void startLevelAfterRewind()
    {
        DangerZone.refreshDangerZone();
        lastRewindCheckpoint = actorNormalGame.logicCheckPoint.lastCheckPoint;
        var scheduler = actorNormalGame.logicEnemyCreator!;
        scheduler.enabled = true;
        // Begins one second early: a checkpoint at 30000 starts the music at 29000, and one at 0
        // gives -1000.
        scheduler.putMusicTo(lastRewindCheckpoint - 1000);
        // Reads the scheduler's indexOfNext, so it comes after putMusicTo.
        bringBackWhoIsAnnounced(scheduler);
        actorNormalGame.moveUp();
        // No respawn invincibility, but the animation and the invincibility that belongs to a
        // rewind.
        actorNormalGame.logicPlayers.createHeroesAccordingToPlayers(false, true, true);
        actorNormalGame.logicPlayers.playResurrectSound();
        setListening(true);
        actorNormalGame.logicEndLevel.isGameOver = false;
        _isRewinding = false;
        // a pad may have been lost while nobody could pause
        actorNormalGame.logicUIPause.PerformControllerCheck();
    }

    // who should have begun to warn already would never come: bodies, and the lines without the last of which no level ends
    void bringBackWhoIsAnnounced(LogicSpawnCreator scheduler)
    {
        if (scheduler.metaSong?.allSpawnsInOrder is not { } entries) return;
        // Entries before indexOfNext are those the scheduler has already gone past.
        for (var i = 0; i < scheduler.indexOfNext; i++)
        {
            var entry = entries[i];
            var timeline = entry.getTimeline();
            if (entry.modelSpawn.isCheckPoint)
            {
                // The checkpoint that was rewound to is not made again, as its time is equal and
                // not greater.
                if (timeline.time() > lastRewindCheckpoint) (entry.createSpawn() as CheckPoint)?.correctPosition();
            }
            else if (timeline.time() >= lastRewindCheckpoint && timeline.timeAfterOutro() >= lastRewindCheckpoint + BODY
                && scheduler.canCreateSpawn(entry) && !isThere(entry))
                entry.createSpawn();
        }
    }

    /// <summary>Some outlast a rewind.</summary>
    static bool isThere(MetaSpawn entry)
    {
        return isIn(GameScene.instance.enemyManager) || isIn(GameScene.instance.fxManager);

        bool isIn(ActorObjectManager manager) => manager.actorList.Exists(actor => actor is Spawn { destroyed: false } spawn && spawn.metaSpawn == entry);
    }

    public void afterRewindToRestart()
    {
        // Must come before afterRewind, which reads lastCheckPoint to place the music.
        actorNormalGame.logicCheckPoint.reset();
        LogicSpawnCreator.destroyAllEnemies(false);
        afterRewind();
    }

    public virtual void onGameOver()
    {
        SlowDownMusicToGameOver.addToActor(actorNormalGame, actorNormalGame.music);
        // The game over song begins 120 steps later, after the old music has had time to slow
        // down.
        CallbackWaitEffect.addWaitCallFctToActorRelatedToGameSpeed(actorNormalGame, createGameOverSong, 120, false);
        actorNormalGame.ui?.viewProgress.animOutro();
    }

    public void createGameOverSong()
    {
        var clip = AssetManager.LoadAssetFromBundleOrResourceSync("song", ModelStoryCheckpointEnum.MUSIC_GAMEOVER.mp3Url) as SoundClip;
        musicGameOver = JukeBox.loadDynamicMusic(clip);
        musicGameOver.fadeTo(1, 120);
        // Silent before play, so that the song is heard only as the fade raises it.
        musicGameOver.sfxViewDynamic.volume = 0;
        musicGameOver.play();
        EffectFlashColorFadeIn.create(0, 60, new Callback(toGameOver));
    }

    public void toGameOver()
    {
        actorNormalGame.metaGameResult.hasGameOver = true;
        EffectFlashColor.create(0, 30);
        // The screen receives the running music and the callback. Outside a challenge the result
        // is stored first, so that it is in the story progress when the screen is made.
        if (actorNormalGame is ActorChallengeLevelLogic) _ = new UI_Challenge_GameOver(musicGameOver, GameOverCallback);
        else
        {
            MetaGameProgress.instance.metaStoryProgress.setLastResult(actorNormalGame.metaGameResult);
            _ = new UI_GameOver(musicGameOver, GameOverCallback);
        }
    }

    public override void destroy()
    {
        base.destroy();
        GameOverCallback = null;
        callbackOnRewind.clear();
        callbackAfterRewind.clear();
    }
}
