using Level = Qvx.Game.ModelStoryCheckpointEnum;

namespace Qvx.Game;

/// <summary>The scene of a story level, and the ways into it.</summary>
public class NormalLevelScene(ModelStoryCheckpoint pModelSong) : GameplayScene
{
    public ActorNormalLevelLogic? actorNormalLevel;
    public readonly ModelStoryCheckpoint modelSong = pModelSong;

    static MetaStoryProgress story => MetaGameProgress.instance.metaStoryProgress;

    /// <summary>Beside the last triangle nobody joins any more, and in the last song nobody at all. After a fall one waits.</summary>
    public override int? handsOverAfter =>
        actorNormalLevel is { logicCheckForNewPlayers.enabled: false, logicRewindMusic: { } rewind } && !rewind.isRewinding() ? 0 : null;

    public override void start()
    {
        base.start();
        actorNormalLevel = getLevelLogicActor();
    }

    public virtual ActorNormalLevelLogic getLevelLogicActor() => new(modelSong);

    /// <summary>As if the story had led there.</summary>
    public static void enter(ModelStoryCheckpoint song)
    {
        MetaGameProgress.instance.modelTypeOfGame = ModelTypeOfGameEnum.STORY;
        if (!song.map.isNull) story.lastEnteredSong = song;
        startFromModelSong(song);
    }

    public static void startFromModelSong(ModelStoryCheckpoint song) => MainGame.instance.gameSceneManager.loadScene(new NormalLevelScene(song));

    public static void startFromModelSong(ModelSoundTrack track)
    {
        if (track.isEquals(ModelSoundTrackEnum.TILL_ITS_OVER)) TillItsOverScene.startLevel();
        else startFromModelSong(Level.getFromSoundtrack(track));
    }

    public static void startFromModelSongProgress(MetaSongProgress progress) => startFromModelSong(progress.modelSong);
    public static void StartFromChapter(ModelChapter modelChapter) => StartFromCheckpoint(modelChapter.modelSong, true, false);

    /// <summary>Sets the story to just before a level and goes on from there.</summary>
    public static void StartFromCheckpoint(ModelStoryCheckpoint modelCheckpoint, bool withCutscene, bool wasGameOver)
    {
        story.metaSongGroup.clear();
        story.feastNode = 0;
        if (modelCheckpoint.isTutorial()) EffectFlashColor.create(0, 30);
        else story.completeUpToSong(modelCheckpoint, withCutscene);
        if (!withCutscene) story.lastEnteredSong = modelCheckpoint;
        if (wasGameOver) story.setLastResult(MetaGameResult.createGameOver(modelCheckpoint, MetaGameProgress.instance));
        if (modelCheckpoint.isEquals(Level.FAKE_SONG_VOLCAN_CHAPTER_BARRACUDA)) story.lastEnteredSong = Level.VOLCAN_ENTRY_BARRACUDA;
        continueMainGame();
    }

    public static void continueMainGame() => MainGame.instance.StartStoryMode();
}
