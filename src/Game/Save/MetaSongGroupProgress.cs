namespace Qvx.Game;

public class MetaSongGroupProgress
{
    readonly Dictionary<string, MetaSongProgress> metaLevels = [];

    public MetaSongProgress getMetaLevelFromOnModel(ModelStoryCheckpoint song)
    {
        if (!metaLevels.TryGetValue(song.id!, out var entry)) metaLevels.Add(song.id!, entry = new MetaSongProgress());
        return entry;
    }
}

public class MetaSongProgress
{
    public int nbDeaths = -1;

    public bool isCompleted() => nbDeaths != -1;
    public void complete(int numDeath) => nbDeaths = numDeath;
}
