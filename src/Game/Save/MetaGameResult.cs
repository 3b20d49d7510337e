/*
 * Carries the outcome of one try at a story level: the song's record, the deaths and whether it
 * ended in game over. createGameOver looks the record up from a checkpoint, while triggerComplete
 * writes a success into the shared progress.
 */
namespace Qvx.Game;

/// <summary>How one try at a story level went.</summary>
public class MetaGameResult
{
    public MetaSongProgress? metaLevelProgress;
    public int deaths;
    public ModelPlayer playerWhoCollectedTriangle = ModelPlayerEnum.PLAYER_1;
    public bool hasGameOver;

    public static MetaGameResult createGameOver(ModelStoryCheckpoint row, MetaGameProgress progress) =>
        new() { metaLevelProgress = progress.metaStoryProgress.metaSongGroup.getMetaLevelFromOnModel(row), hasGameOver = true };

    public bool isNull() => metaLevelProgress == null;
    public bool isTutorial() => metaLevelProgress is { } entry && entry.modelSong.isTutorial();
    public bool isBossTuto() => metaLevelProgress is { } entry && entry.modelSong.isEquals(ModelStoryCheckpointEnum.TUTO_BOSS);

    public void triggerComplete()
    {
        var progress = MetaGameProgress.instance;
        // Needs a record: without one this throws, so isNull has to be false.
        metaLevelProgress!.complete(deaths);
        progress.metaStoryProgress.setLastResult(this);
        progress.metaArcadeProgress.getSongFromCurrentDifficulty(metaLevelProgress.modelSong).setUnlockedByStory();
        // Comes last, so that the completion and the arcade unlock are in place when the progress
        // is written.
        SaveGameManager.instance.Save();
    }
}
