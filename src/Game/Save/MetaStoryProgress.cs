namespace Qvx.Game;

public class MetaStoryProgress
{
    public readonly MetaSongGroupProgress metaSongGroup = new();
    public ModelStoryCheckpoint lastEnteredSong = ModelStoryCheckpointEnum.TUTORIAL;

    public bool isNewGame() => true;
    public bool isLastBossKilledButNotGameCompleted() => false;
}
