namespace Qvx.Game;

public class MetaSongGroupProgress
{
    public MetaSongProgress getMetaLevelFromOnModel(ModelStoryCheckpoint song) => new();
}

public class MetaSongProgress
{
    public bool isCompleted() => false;
}
