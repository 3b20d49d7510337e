namespace Qvx.Studio;

/// <summary>Levels by the names of their music: HYPE, FOX.</summary>
static class LevelNames
{
    static readonly (ModelStoryCheckpoint Level, string Track)[] ALL = [.. LevelBundles.Levels()];

    /// <summary>All that somebody can play, in the order of the story; what unlocks later comes last.</summary>
    public static IEnumerable<ModelStoryCheckpoint> Playable()
    {
        var tracks = ModelStoryCheckpointEnum.ALL_MULTI.toArray().Select(level => level.modelSoundTrack).Concat(Qvx.Assets.LevelBook.STORY_ONLY).ToHashSet();
        return ModelStoryCheckpointEnum.ALL.toArray().Where(level => tracks.Contains(level.modelSoundTrack)
            && level.map != ModelMapEnum.MAP_PROMO_EVENT && level.map != ModelMapEnum.MAP_PROMO_QZ_EVENT).DistinctBy(level => level.modelSoundTrack);
    }

    public static string Of(ModelStoryCheckpoint level) => Array.Find(ALL, known => known.Level.modelSoundTrack == level.modelSoundTrack).Track ?? level.id!;

    /// <summary>The named ones, or all. Whoever misspells one learns it: a check of nothing finds nothing.</summary>
    public static ModelStoryCheckpoint[] Pick(string[] names)
    {
        var known = Playable().ToLookup(Of, StringComparer.OrdinalIgnoreCase);
        if (Array.Find(names, name => !known.Contains(name)) is { } unknown) throw new InvalidDataException("There is no song " + unknown);
        return [.. known.Where(song => names.Length == 0 || names.Contains(song.Key, StringComparer.OrdinalIgnoreCase)).SelectMany(song => song)];
    }
}
