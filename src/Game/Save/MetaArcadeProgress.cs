/*
 * Keeps the best rank and the story unlock of each song at three difficulties, and converts them
 * to nested tables for the save and back. MetaArcadeProgress has one group per difficulty, and a
 * group has one entry per row of ALL_MULTI, so a lookup goes by difficulty and then by song id. A
 * search for a song's entry that finds none gives the shared NULL entry, so callers can go on
 * without a null check.
 */
namespace Qvx.Game;

/// <summary>The best rank of one song at one difficulty.</summary>
public class MetaArcadeSongProgress(ModelStoryCheckpoint modelSong)
{
    /// <summary>
    /// Shared by all failed lookups, so complete and setUnlockedByStory refuse to write to it;
    /// otherwise one unknown song would mark the others.
    /// </summary>
    public static readonly MetaArcadeSongProgress NULL = new(ModelStoryCheckpointEnum.NULL);

    public readonly ModelStoryCheckpoint modelSong = modelSong;
    public ModelRank modelRank = ModelRankEnum.NULL;
    /// <summary>The story has completed this level.</summary>
    public bool unlockedByStory;

    public bool isNull() => modelSong.isNull;
    public bool isCompleted() => !modelRank.isNull;

    public void complete(ModelRank rank)
    {
        // A lower rank never replaces a better one, so complete may be called after each playing.
        if (!isNull() && rank.isHigherOrEqual(modelRank)) modelRank = rank;
    }

    public void setUnlockedByStory()
    {
        if (!isNull()) unlockedByStory = true;
    }

    /// <summary>
    /// Either source is enough: the flag stored with this entry, or the story progress of the
    /// current game.
    /// </summary>
    public bool hasFinishedInStoryMode() => unlockedByStory || MetaGameProgress.instance.metaStoryProgress.hasFinishedSong(modelSong);

    /// <summary>
    /// The order decides: in a demo only isDemoSong counts, even against the debug switches and the
    /// tutorials. After that come the songs open from the start, then extras by their requirement
    /// and the others by the story.
    /// </summary>
    public bool isUnlocked()
    {
        if (VersionInfo.isDemo()) return modelSong.modelSoundTrack.isDemoSong();
        if (isOpenFromTheStart() || VersionInfo.DEBUG_LastBoss0Life || VersionInfo.DEBUG_UnlockAllSongs) return true;
        return modelSong.isExtra() ? isrequirementSatisfied() : hasFinishedInStoryMode();
    }

    bool isOpenFromTheStart() =>
        modelSong.isTutorial() || modelSong.isEquals(ModelStoryCheckpointEnum.TUTO_1)
        || modelSong.isEquals(ModelStoryCheckpointEnum.TUTO_2) || modelSong.isEquals(ModelStoryCheckpointEnum.TUTO_3);

    public bool isrequirementSatisfied() => modelSong.modelRequirement.isSatisfied();
    public string getRequirementStr() => modelSong.isExtra() ? modelSong.modelRequirement.getRequirementStr() : TextFactory.COMPLETE_IN_STORY_MODE.getText();

    public void clear()
    {
        modelRank = ModelRankEnum.NULL;
        unlockedByStory = false;
    }

    public Dictionary<string, object?> encode() => new() { ["modelCompletion"] = modelRank.id, ["unlockedByStory"] = unlockedByStory };

    public void decode(Dictionary<string, object?>? table)
    {
        // Without a table the entry keeps its present values; call clear first where nothing old
        // may remain.
        if (table == null) return;
        modelRank = ModelRankEnum.getFromId(table.text("modelCompletion", modelRank.id!));
        // The key is checked first because bool.Parse throws on an empty text; a save without it
        // leaves the flag as it was.
        if (table.ContainsKey("unlockedByStory")) unlockedByStory = bool.Parse(table.text("unlockedByStory", ""));
    }
}

/// <summary>The songs of one difficulty.</summary>
public class MetaArcadeGroupSongProgress
{
    /// <summary>
    /// Field initialisers run before the constructor's body, which relies on this array to fill
    /// byId.
    /// </summary>
    public readonly MetaArcadeSongProgress[] songProgress = [.. ModelStoryCheckpointEnum.ALL_MULTI.toArray().Select(row => new MetaArcadeSongProgress(row))];
    public readonly ModelGameDifficulty modelDiff;
    readonly Dictionary<string, MetaArcadeSongProgress> byId = [];

    public MetaArcadeGroupSongProgress(ModelGameDifficulty difficulty)
    {
        modelDiff = difficulty;
        // TryAdd keeps the first entry when a song id occurs twice, where Add would throw.
        foreach (var entry in songProgress) byId.TryAdd(entry.modelSong.id!, entry);
    }

    /// <summary>
    /// A null row, a row without an id and a song outside this group all give the NULL entry.
    /// </summary>
    public MetaArcadeSongProgress getSongProgressFromOnModel(ModelStoryCheckpoint? row) =>
        row?.id != null && byId.TryGetValue(row.id, out var entry) ? entry : MetaArcadeSongProgress.NULL;

    public int getNumRankEqualOrHigher(ModelRank rank) => songProgress.Count(entry => entry.modelRank.isHigherOrEqual(rank));
    public void clear() => Array.ForEach(songProgress, entry => entry.clear());

    public Dictionary<string, object?> encode()
    {
        var table = new Dictionary<string, object?>(songProgress.Length);
        // Keyed by song id, so a new order of the songs does not move saved ranks, but a changed
        // id loses its rank.
        foreach (var entry in songProgress) table[entry.modelSong.id!] = entry.encode();
        return table;
    }

    /// <summary>Old saves number the entries.</summary>
    public void decode(Dictionary<string, object?>? table)
    {
        if (table == null) return;
        // The key songProgress0 marks the numbered form, where entry 3 is read from songProgress3.
        // Those numbers are matched to the present order of ALL_MULTI, so reordering it would hand
        // old ranks to other songs.
        var isNumbered = table.ContainsKey("songProgress0");
        for (var i = 0; i < songProgress.Length; i++) songProgress[i].decode(table.node(isNumbered ? "songProgress" + i : songProgress[i].modelSong.id!));
    }
}

/// <summary>What was reached outside the story.</summary>
public class MetaArcadeProgress
{
    public readonly MetaArcadeGroupSongProgress
        metaArcadeNormal = new(ModelGameDifficultyEnum.NORMAL),
        metaArcadeHard = new(ModelGameDifficultyEnum.HARD),
        metaArcadeExpert = new(ModelGameDifficultyEnum.EXPERT);
    public readonly MetaArcadeGroupSongProgress[] list;

    /// <summary>
    /// Must run from the easiest to the hardest, since getHighestDiffCompletedForSong takes the
    /// last match as the highest.
    /// </summary>
    public MetaArcadeProgress() => list = [metaArcadeNormal, metaArcadeHard, metaArcadeExpert];

    public MetaArcadeGroupSongProgress? getFromDiff(ModelGameDifficulty difficulty) => Array.Find(list, group => group.modelDiff.isEquals(difficulty));
    public MetaArcadeGroupSongProgress getFromNormalDiff() => metaArcadeNormal;

    /// <summary>
    /// A current difficulty that has no group gives the NULL entry, just as an unknown song does.
    /// </summary>
    public MetaArcadeSongProgress getSongFromCurrentDifficulty(ModelStoryCheckpoint row) =>
        getFromDiff(MetaGameProgress.instance.modelGameDifficulty)?.getSongProgressFromOnModel(row) ?? MetaArcadeSongProgress.NULL;

    /// <summary>
    /// Counts a song once per difficulty: one that has the rank at all three adds 3.
    /// </summary>
    public int getNumRankEqualOrHigher(ModelRank rank) => list.Sum(group => group.getNumRankEqualOrHigher(rank));
    public int getNumRankEqualOrHigherByDiff(ModelRank rank, ModelGameDifficulty difficulty) => getFromDiff(difficulty)?.getNumRankEqualOrHigher(rank) ?? 0;

    /// <summary>
    /// Searches from the end: a song with ranks at NORMAL and EXPERT gives EXPERT, even when HARD
    /// has none. Without any rank the result is the NULL difficulty.
    /// </summary>
    public ModelGameDifficulty getHighestDiffCompletedForSong(ModelStoryCheckpoint row) =>
        Array.FindLast(list, group => group.getSongProgressFromOnModel(row).isCompleted())?.modelDiff ?? ModelGameDifficultyEnum.NULL;

    public void clear() => Array.ForEach(list, group => group.clear());

    /// <summary>
    /// These names are the keys that decode asks for; changing one here alone would cut off the
    /// ranks of that difficulty.
    /// </summary>
    public Dictionary<string, object?> encode() => new()
    {
        ["metaArcadeNormal"] = metaArcadeNormal.encode(),
        ["metaArcadeHard"] = metaArcadeHard.encode(),
        ["metaArcadeExpert"] = metaArcadeExpert.encode(),
    };

    public void decode(Dictionary<string, object?>? table)
    {
        if (table == null) return;
        metaArcadeNormal.decode(table.node("metaArcadeNormal"));
        metaArcadeHard.decode(table.node("metaArcadeHard"));
        metaArcadeExpert.decode(table.node("metaArcadeExpert"));
    }

    /// <summary>
    /// Goes through complete, so the usual rule holds and a rank is never lowered.
    /// </summary>
    public void DEBUG_rankS_All()
    {
        foreach (var group in list)
            foreach (var entry in group.songProgress)
                entry.complete(ModelRankEnum.RANK_S);
    }
}
