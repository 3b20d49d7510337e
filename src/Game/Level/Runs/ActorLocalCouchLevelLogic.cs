/*
 * Plays the songs of a playlist one after the other in a single scene. The director's start calls
 * playSong, and the start logic loads the song, shows its credits and starts the level. After the
 * last checkpoint the end logic clears the level, waits, lets the song go, moves the playlist on
 * and calls playSong again, which closes the circle.
 */
namespace Qvx.Game;

/// <summary>Friends on one couch: the songs of a playlist for ever, without results, rewards or an end. Whoever makes one gives it a scene.</summary>
public class ActorLocalCouchLevelLogic : ActorRunLevelLogic
{
    public readonly MetaPlayList metaPlayList;

    public ActorLocalCouchLevelLogic(MetaPlayList playlist)
    {
        metaPlayList = playlist;
        playlist.initPlaylistForIngame();
    }

    public override ModelArcadeGamePlayType getTypeOfGameplay() => ModelArcadeGamePlayTypeEnum.PARTY_MODE;
    protected override void addLogicStartLevel() => logicStartLevel = addComponent(new LogicLocalCouchStartLevel(this));
    protected override void addLogicEndLevel() => logicEndLevel = addComponent(new LogicLocalCouchEndLevel(this));
    public override void ActivateRibbons() { }

    public override void start()
    {
        base.start();
        logicRewindMusic.infiniteRewind = true;
        playSong();
    }

    /// <summary>
    /// The cast holds because addLogicStartLevel puts a LogicLocalCouchStartLevel there.
    /// </summary>
    public void playSong() => ((LogicLocalCouchStartLevel)logicStartLevel).play(metaPlayList.getSongOfIndex());
}

public class LogicLocalCouchStartLevel(ActorLocalCouchLevelLogic director) : LogicRunStartLevel(director)
{
    bool isFirstLevel = true;

    public override void playLevelIntro()
    {
        // Credits lead the level by one second both times: 2000 and 3000 for the first song, 0 and
        // 1000 later. The flag is read twice, so it is cleared last.
        if (isFirstLevel) wait(showCredits, 2000);
        else showCredits();
        wait(startLevel, isFirstLevel ? 3000 : 1000);
        director.logicPlayers.createHeroesAccordingToPlayers(false, false, false);
        isFirstLevel = false;
    }

    void wait(Action action, float ms) => CallbackTimerEffect.addWaitCallFctToActor(director, action, ms, true);
}

public class LogicLocalCouchEndLevel(ActorLocalCouchLevelLogic director) : LogicRunEndLevel(director)
{
    const float NEXT_AFTER = 3000;

    public override void onCompleteLastCheckpoint()
    {
        // endSong sets this flag, so a second call for the same song stops here until initLevel
        // clears it.
        if (isGameOver) return;
        endSong();
        CallbackTimerEffect.addWaitCallFctToActor(director, onTriangleEnded, NEXT_AFTER, true);
    }

    protected override void onTriangleEnded()
    {
        director.leaveSong();
        director.metaPlayList.setIndexToNext();
        director.playSong();
    }
}
