namespace Qvx.Game;

public class MetaStoryProgress
{
    public readonly MetaSongGroupProgress metaSongGroup = new();
    public ModelStoryCheckpoint lastEnteredSong = ModelStoryCheckpointEnum.NULL;
    public bool hasCompletedStoryMode, hasCompletedYorvPelaxin;
    public MetaGameResult? metaResultLastGame;

    public bool isNewGame() => true;
    public bool isLastBossKilledButNotGameCompleted() => false;
}
