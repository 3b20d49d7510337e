namespace Qvx.Game;

/// <summary>Each scene is a stretch of four bars; the next one begins on a beat of the last.</summary>
public class LogicMusicTutorial(ActorTutorialLevelLogic pActorTutorialLevelLogic) : ActorComponent
{
    public const int LOOP = 6932;
    /// <summary>From here on the last scene keeps its players by loops, too.</summary>
    const int LAST_PART = 126_000;
    const float BEFORE_MUSIC = 2000, SHORTEST = 500;
    /// <summary>The burst in the picture of a collected triangle, and in its sound.</summary>
    const float PICTURE_CLIMAX = 2250, SOUND_CLIMAX = 4100;

    /// <summary>Where the scenes begin in the song, in milliseconds.</summary>
    static readonly int[] startLoops = [768, 7726, 14606, 28452, 35379, 42307, 56171, 70000, 111568];

    public static int LAST_SCENE => startLoops.Length - 1;

    public readonly ActorTutorialLevelLogic actorTutorialLevelLogic = pActorTutorialLevelLogic;
    public LogicLoopMusic? logicLoopMusic;

    LogicSpawnCreator logicEnemyCreator => actorTutorialLevelLogic.logicEnemyCreator!;

    public static int getLoopStart(int n) => startLoops[n];

    public void startMusic()
    {
        actorTutorialLevelLogic.music!.play();
        var loop = new LogicLoopMusic(logicEnemyCreator, startLoops[0], startLoops[0] + LOOP) { onTurn = bringBackTheFallen };
        logicLoopMusic = actorTutorialLevelLogic.addComponent(loop);
        logicEnemyCreator.logicLoop = logicLoopMusic;
        logicEnemyCreator.enabled = true;
        logicEnemyCreator.play();
    }

    public void setMusicTo(int n)
    {
        if (logicLoopMusic is not { } loop || n >= startLoops.Length) return;
        // the beat goes on: what was played beyond the joint is not played again
        var half = loop.getHalfBeatMs();
        var late = loop.distFromBeginning() - MathF.Round(loop.distFromBeginning() / half) * half;
        loop.startLoop = startLoops[n];
        loop.endLoop = startLoops[n] + LOOP;
        logicEnemyCreator.putMusicTo(loop.startLoop + (late is > 0 and < 50 ? late : 0));
        if (n < LAST_SCENE) return;
        loop.destroyAndRemoveFromActor();
        logicLoopMusic = logicEnemyCreator.logicLoop = null;
    }

    /// <summary>Picture, sound and the change of scene meet on the next half of the loop.</summary>
    public void onCollectTriangle(GameEffect effect, Callback callback)
    {
        var wait = getWait();
        effect.renderComponent!.animView.fps = PICTURE_CLIMAX / wait * EngineTime.STEPS_PER_SECOND;
        if (JukeBox.playSound(ModelSoundEnum.SFX_YUB_LEVEL_COMPLETE_TUTO, 0) is { } sound)
        {
            sound.fadeTo(1, (int)(wait / 1000 * EngineTime.STEPS_PER_SECOND));
            sound.stop();
            sound.sfxView.startTime = SOUND_CLIMAX - wait;
            sound.play();
        }
        CallbackTimerEffect.addWaitCallbackToActor(actorTutorialLevelLogic, callback, wait, true);
    }

    float getWait()
    {
        if (logicLoopMusic is not { } loop) return BEFORE_MUSIC;
        var wait = loop.getDistUntilNextHalfBeat();
        return wait < SHORTEST ? wait + loop.getHalfBeatMs() : wait;
    }

    /// <summary>In other songs checkpoints do so. Whoever stands still here is hit by nothing, and would keep a friend waiting for ever.</summary>
    void bringBackTheFallen()
    {
        var players = actorTutorialLevelLogic.logicPlayers;
        // when all are down, the song slows down first
        if (actorTutorialLevelLogic.logicRewindMusic.isRewinding() || players.getNumNotDestroyed() == PlayerManager.instance.getNumLocalPlayers()) return;
        players.resurrectAllFromCheckPoint();
        players.playResurrectSound();
    }

    public override void update()
    {
        base.update();
        if (actorTutorialLevelLogic.music is not { } music || actorTutorialLevelLogic.logicRewindMusic.isRewinding()) return;
        var checkpoints = actorTutorialLevelLogic.logicCheckPoint;
        var position = music.sfxViewDynamic.position;
        if (checkpoints.lastCheckPoint == startLoops[LAST_SCENE])
        {
            if (position < LAST_PART) return;
            checkpoints.lastCheckPoint = LAST_PART;
            bringBackTheFallen();
        }
        else if (checkpoints.lastCheckPoint >= LAST_PART && position >= checkpoints.lastCheckPoint + LOOP) checkpoints.lastCheckPoint += LOOP;
    }
}
