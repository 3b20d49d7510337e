/*
 * Keeps the player's progress through the story, one entry for each row of the catalogue. The
 * group creates all entries up front and finds them by place in the array or by the id of their
 * row. An entry counts as completed once its deaths are no longer -1, and a separate flag marks
 * completions that are still new. Entries also look at the running game's story, to tell which
 * song was entered last and to note the one completed last. Saving turns the group into nested
 * tables, and loading fills the existing entries again.
 */
namespace Qvx.Game;

/// <summary>One step of the story: completed or not, how often tried, and whether the map has yet to celebrate it.</summary>
public class MetaSongProgress(ModelStoryCheckpoint modelSong)
{
    const int NOT_COMPLETED = -1;

    /// <summary>
    /// Stands in for rows without an entry and is shared by all who ask for one. It does not count
    /// as completed, whatever its deaths say.
    /// </summary>
    public static readonly MetaSongProgress NULL = new(ModelStoryCheckpointEnum.NULL);

    /// <summary>Deaths of the last completion, -1 before the first.</summary>
    public int nbDeaths = NOT_COMPLETED;
    public int numTries;
    public bool newlyCompleted;
    public readonly ModelStoryCheckpoint modelSong = modelSong;

    static MetaStoryProgress story => MetaGameProgress.instance.metaStoryProgress;

    public bool isNull() => modelSong.isNull;
    public bool isCompleted() => !isNull() && nbDeaths != NOT_COMPLETED;
    public bool isNewlyCompleted() => newlyCompleted && isCompleted();
    public bool isCompletedButNotNew() => !newlyCompleted && isCompleted();
    public bool isLastEntered() => modelSong.isEquals(story.lastEnteredSong);
    public bool isFirstTry() => numTries < 1;
    /// <summary>The story has come back from there without a victory. Elsewhere the song may have been played before.</summary>
    public bool wasLeft() => isLastEntered() && !isFirstTry();
    public bool isSecret() => modelSong.isSecret();
    /// <summary>
    /// Counts completed entries of the whole story, not of one chapter: with one completed a boss
    /// battle is still locked, with two it is open.
    /// </summary>
    public bool isLocked() => modelSong.isBossBattle() && story.metaSongGroup.getNumComplete() < 2;
    public bool isTriedEnoughToShowAssistMode() => true;
    public void removeNewlyCompletedFlag() => newlyCompleted = false;

    public void complete(int numDeath)
    {
        // Has to be asked before the deaths are written below, since they are what makes an entry
        // completed. Playing a completed song again replaces its deaths only, and neither
        // celebrates it nor moves the last completed song.
        if (!isCompleted())
        {
            newlyCompleted = true;
            story.lastCompletedSong = modelSong;
        }
        nbDeaths = numDeath;
    }

    /// <summary>
    /// Unlike complete, leaves the last completed song of the story as it is.
    /// </summary>
    public void completeNoNew(int numDeath)
    {
        newlyCompleted = false;
        nbDeaths = numDeath;
    }

    public void clear()
    {
        nbDeaths = NOT_COMPLETED;
        numTries = 0;
        newlyCompleted = false;
    }

    public Dictionary<string, object?> encode() => new() { ["nbDeaths"] = nbDeaths, ["numTries"] = numTries, ["newlyCompleted"] = newlyCompleted };

    /// <summary>
    /// Values missing from the table stay as they are, and without a table the whole entry does.
    /// </summary>
    public void decode(Dictionary<string, object?>? table)
    {
        if (table == null) return;
        nbDeaths = table.whole("nbDeaths", nbDeaths);
        numTries = table.whole("numTries", numTries);
        newlyCompleted = table.flag("newlyCompleted", newlyCompleted);
    }
}

/// <summary>An entry for every row of the story, in the order of the catalogue.</summary>
public class MetaSongGroupProgress
{
    /// <summary>
    /// Keeps the order of the catalogue, because the story progress uses a row's index there as the
    /// index here.
    /// </summary>
    public readonly MetaSongProgress[] metaLevels = [.. ModelStoryCheckpointEnum.ALL.toArray().Select(row => new MetaSongProgress(row))];
    readonly Dictionary<string, MetaSongProgress> byId = [];

    public MetaSongGroupProgress()
    {
        // If two rows had the same id, the first would be the one found.
        foreach (var entry in metaLevels) byId.TryAdd(entry.modelSong.id!, entry);
    }

    public MetaSongProgress getMetaLevelFromOnModel(ModelStoryCheckpoint? row) =>
        row?.id != null && byId.TryGetValue(row.id, out var entry) ? entry : MetaSongProgress.NULL;

    public int getNumComplete() => metaLevels.Count(entry => entry.isCompleted());
    public List<ModelStoryCheckpoint> GetCompletedTrackList() => [.. metaLevels.Where(entry => entry.isCompleted()).Select(entry => entry.modelSong)];
    /// <summary>
    /// Secret rows may be left open.
    /// </summary>
    public bool isDemoComplete() => metaLevels.All(entry => entry.isCompleted() || entry.isSecret());

    public void clear()
    {
        foreach (var entry in metaLevels) entry.clear();
    }

    public void ClearNewlyCompletedFlags()
    {
        foreach (var entry in metaLevels) entry.removeNewlyCompletedFlag();
    }

    /// <summary>
    /// Marks the given rows completed with 0 deaths. Rows without an entry are skipped, and entries
    /// not in the list keep their state.
    /// </summary>
    public void FromCompletedList(List<ModelStoryCheckpoint> rows)
    {
        foreach (var row in rows)
            if (byId.TryGetValue(row.id!, out var entry))
                entry.completeNoNew(0);
    }

    public void DEBUG_CompleteNewly(ModelStoryCheckpoint row)
    {
        getMetaLevelFromOnModel(row).complete(0);
        SaveGameManager.instance.Save();
    }

    public void DEBUG_CompleteNoNew(ModelStoryCheckpoint row)
    {
        var entry = getMetaLevelFromOnModel(row);
        // Completing first and then taking the flag away still records a first completion as the
        // story's last one, which completeNoNew would not do.
        entry.complete(0);
        entry.removeNewlyCompletedFlag();
        SaveGameManager.instance.Save();
    }

    public Dictionary<string, object?> encode()
    {
        var table = new Dictionary<string, object?>(metaLevels.Length);
        foreach (var entry in metaLevels) table[entry.modelSong.id!] = entry.encode();
        return table;
    }

    /// <summary>Old saves number the entries.</summary>
    public void decode(Dictionary<string, object?>? table)
    {
        if (table == null) return;
        // One key decides for the whole table: the fourth entry is read from "metaLevel3" if
        // "metaLevel0" exists, otherwise from the id of its row. Numbered saves therefore depend
        // on the order of the catalogue.
        var isNumbered = table.ContainsKey("metaLevel0");
        for (var i = 0; i < metaLevels.Length; i++) metaLevels[i].decode(table.node(isNumbered ? "metaLevel" + i : metaLevels[i].modelSong.id!));
    }
}
