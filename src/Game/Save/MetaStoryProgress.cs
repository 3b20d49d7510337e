namespace Qvx.Game;

/// <summary>How far the story has been played.</summary>
public class MetaStoryProgress
{
    public readonly MetaSongGroupProgress metaSongGroup = new();
    public ModelStoryCheckpoint lastCompletedSong = ModelStoryCheckpointEnum.NULL;
    public ModelStoryCheckpoint lastEnteredSong = ModelStoryCheckpointEnum.NULL;
    public bool hasEverSeenGameOver, hasCompletedStoryMode, hasCompletedYorvPelaxin, hasSeenAssistModePopup, hasSeenNewChapter, hasSeenFeastOpen;
    /// <summary>Behind which of its long scenes the feast goes on; there is no level on that map to tell.</summary>
    public int feastNode;
    public MetaGameResult? metaResultLastGame;
    public MetaSongProgress? metaCurrentLevel;

    public void clear()
    {
        metaSongGroup.clear();
        lastCompletedSong = lastEnteredSong = ModelStoryCheckpointEnum.NULL;
        metaResultLastGame = null;
        feastNode = 0;
        hasEverSeenGameOver = hasCompletedStoryMode = hasCompletedYorvPelaxin = hasSeenAssistModePopup = hasSeenNewChapter = hasSeenFeastOpen = false;
    }

    public void setLastResult(MetaGameResult? result) => metaResultLastGame = result;
    public void resetLastResult() => metaResultLastGame = new MetaGameResult();
    public void clearLastResult() => metaResultLastGame = null;

    public void setForStoryChapterSelect()
    {
        lastCompletedSong = ModelStoryCheckpointEnum.NULL;
        resetLastResult();
    }

    public bool isNewGame() => metaSongGroup.getNumComplete() == 0;

    public bool hasFinishedSong(ModelStoryCheckpoint row) =>
        (row.isYorvPelaxin() ? hasCompletedYorvPelaxin : hasCompletedStoryMode) || metaSongGroup.getMetaLevelFromOnModel(row).isCompleted();

    public bool hasJustCompletedTutorial() => metaResultLastGame is { } result && result.isTutorial();
    public bool isCheckTutoVisible() => isNewGame() && metaCurrentLevel is { } level && !level.modelSong.isTutorial();

    public bool isLastBossKilledButNotGameCompleted() =>
        !hasCompletedStoryMode && metaSongGroup.getMetaLevelFromOnModel(ModelStoryCheckpointEnum.TOWER_BOSS_2).isCompleted();

    /// <summary>From now on the story goes on in front of that level, whether somebody plays it, loses it or closes the game before it.</summary>
    public void standBefore(ModelStoryCheckpoint level)
    {
        metaSongGroup.ClearNewlyCompletedFlags();
        lastEnteredSong = level;
        SaveGameManager.instance.Save();
    }

    /// <summary>
    /// Where the story stands. The way behind the last level of a chapter leads into the next one, and belongs to it; behind the very end waits the last fight.
    /// </summary>
    public ModelChapter getCurrentChapter()
    {
        if (isEndingDue) return ModelChapterEnum.CHAPTER_ENDING_0;
        var next = ModelStoryCheckpointEnum.getIndexOf(lastEnteredSong);
        if (metaSongGroup.getMetaLevelFromOnModel(lastEnteredSong).isCompleted()) next++;
        var i = Math.Max(0, Array.FindLastIndex(CHAPTERS, chapter => startOf(chapter) <= next));
        if (i == CHAPTERS.Length - 1) return CHAPTERS[metaSongGroup.getMetaLevelFromOnModel(CHAPTERS[i].modelSong).isCompleted() ? i - 1 : i];
        return CHAPTERS[startOf(CHAPTERS[i]) < next && isWon(i) ? i + 1 : i];
    }

    /// <summary>The last song is won, and its film was not seen to its end.</summary>
    bool isEndingDue =>
        lastEnteredSong.isEquals(ModelStoryCheckpointEnum.TOWER_BOSS_2) && !MetaGameProgress.instance.metaOptions.metaOptionsSettings.hasSeenEnding
        && metaSongGroup.getMetaLevelFromOnModel(ModelStoryCheckpointEnum.TOWER_BOSS_3).isCompleted();

    /// <summary>Whoever stopped there finds it as it was, unless nothing is left to win: then it begins anew, as all other chapters do.</summary>
    public bool goesOnIn(ModelChapter chapter) =>
        Array.IndexOf(CHAPTERS, chapter) is >= 0 and var i && chapter.isEquals(getCurrentChapter()) && !isWon(i);

    /// <summary>In the order in which the story leads through them.</summary>
    static readonly ModelChapter[] CHAPTERS = [.. ModelChapterEnum.ALL.toArray().Where(chapter => !chapter.modelGroup.isEquals(ModelChapterGroupEnum.ENDING))];

    static int startOf(ModelChapter chapter) => ModelStoryCheckpointEnum.getIndexOf(chapter.modelSong);

    /// <summary>A chapter of scenes alone leads to the first level behind it.</summary>
    bool isWon(int i)
    {
        var end = i + 1 < CHAPTERS.Length ? startOf(CHAPTERS[i + 1]) : ModelStoryCheckpointEnum.getNum();
        var levels = metaSongGroup.metaLevels.Skip(startOf(CHAPTERS[i]))
            .Where(entry => !entry.modelSong.map.isNull && ModelStoryCheckpointEnum.ALL_MULTI.contains(entry.modelSong)).ToList();
        return levels.Count > 0 && levels.TakeWhile((entry, n) => n == 0 || ModelStoryCheckpointEnum.getIndexOf(entry.modelSong) < end)
            .All(entry => entry.isCompleted());
    }

    /// <summary>Completes every row before the given one.</summary>
    public void completeUpToSong(ModelStoryCheckpoint row, bool lastIsNewlyComplete)
    {
        var n = ModelStoryCheckpointEnum.getIndexOf(row);
        for (var i = 0; i < n; i++)
        {
            var entry = metaSongGroup.metaLevels[i];
            if (i == n - 1 && lastIsNewlyComplete) entry.complete(0);
            else entry.completeNoNew(0);
        }
        if (n > 0) lastEnteredSong = metaSongGroup.metaLevels[n - 1].modelSong;
    }

    /// <summary>For the markers of scripted parts. Passing one again changes no deaths that were counted since.</summary>
    public void completeUpToSongAndIncluding(ModelStoryCheckpoint row, bool lastIsNewlyComplete)
    {
        var next = ModelStoryCheckpointEnum.getIndexOf(row) + 1;
        if (next <= 0 || next >= ModelStoryCheckpointEnum.getNum()) return;
        if (metaSongGroup.getMetaLevelFromOnModel(row).isCompleted()) lastEnteredSong = row;
        else completeUpToSong(ModelStoryCheckpointEnum.getFromIndex(next), true);
    }

    public void DEBUG_NewlyComplete(ModelStoryCheckpoint row)
    {
        metaSongGroup.ClearNewlyCompletedFlags();
        var entry = metaSongGroup.getMetaLevelFromOnModel(row);
        entry.complete(1);
        entry.newlyCompleted = true;
        metaResultLastGame = new MetaGameResult { metaLevelProgress = entry };
        lastEnteredSong = row;
        SaveGameManager.instance.Save();
    }

    public Dictionary<string, object?> encode() => new()
    {
        ["metaSongGroup"] = metaSongGroup.encode(),
        ["lastCompletedSong"] = lastCompletedSong.id,
        ["lastEnteredSong"] = lastEnteredSong.id,
        ["hasEverSeenGameOver"] = hasEverSeenGameOver,
        ["hasCompletedStoryMode"] = hasCompletedStoryMode,
        ["hasSeenAssistModePopup"] = hasSeenAssistModePopup,
        ["hasSeenNewChapter"] = hasSeenNewChapter,
        ["hasSeenFeastOpen"] = hasSeenFeastOpen,
        ["feastNode"] = feastNode,
        ["hasCompletedYorvPelaxin"] = hasCompletedYorvPelaxin,
    };

    public void decode(Dictionary<string, object?>? table)
    {
        if (table == null) return;
        metaSongGroup.decode(table.node("metaSongGroup"));
        lastCompletedSong = ModelStoryCheckpointEnum.getFromId(table.text("lastCompletedSong", lastCompletedSong.id!));
        lastEnteredSong = ModelStoryCheckpointEnum.getFromId(table.text("lastEnteredSong", lastEnteredSong.id!));
        // songs outside of the story have no map to go on from
        if (lastEnteredSong.map.isNull) lastEnteredSong = farthest();
        celebrateLast();
        hasEverSeenGameOver = table.flag("hasEverSeenGameOver", hasEverSeenGameOver);
        hasCompletedStoryMode = table.flag("hasCompletedStoryMode", hasCompletedStoryMode);
        hasSeenAssistModePopup = table.flag("hasSeenAssistModePopup", hasSeenAssistModePopup);
        hasSeenNewChapter = table.flag("hasSeenNewChapter", hasSeenNewChapter);
        hasSeenFeastOpen = table.flag("hasSeenFeastOpen", hasSeenFeastOpen);
        feastNode = table.whole("feastNode", feastNode);
        hasCompletedYorvPelaxin = table.flag("hasCompletedYorvPelaxin", hasCompletedYorvPelaxin);
    }

    // a save that does not say where the story stands still says how far it came
    ModelStoryCheckpoint farthest()
    {
        for (var i = metaSongGroup.metaLevels.Length - 1; i >= 0; i--)
            if (metaSongGroup.metaLevels[i] is { modelSong.map.isNull: false } entry && entry.isCompleted())
                return entry.modelSong;
        return ModelStoryCheckpointEnum.NULL;
    }

    // completed, then the game was closed: the map has not seen it yet
    void celebrateLast()
    {
        if (lastEnteredSong.isNull || !lastEnteredSong.isEquals(lastCompletedSong)) return;
        var entry = metaSongGroup.getMetaLevelFromOnModel(lastCompletedSong);
        entry.nbDeaths = Math.Max(entry.nbDeaths, 0);
        entry.newlyCompleted = true;
    }
}
