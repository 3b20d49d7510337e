/*
 * Works out the party level for the main menu and keeps what was chosen for local multiplayer. The
 * level is not stored: it is counted from the requirements at each call and stays 0 while the
 * party menu is locked. MetaLocalMulti saves the ticked songs as one line of ids, with the last
 * choice beside it; its playlist is not saved.
 */
namespace Qvx.Game;

/// <summary>The party level: how many requirements of the party are met, counted from the first.</summary>
public class MetaMainMenuProgress
{
    public bool hasUnlockedPartyMainMenu;

    public Dictionary<string, object?> encode() => new() { ["hasUnlockedPartyMainMenu"] = hasUnlockedPartyMainMenu };

    public void decode(Dictionary<string, object?>? table)
    {
        if (table != null) hasUnlockedPartyMainMenu = table.flag("hasUnlockedPartyMainMenu", hasUnlockedPartyMainMenu);
    }

    public int getNumRequimentSatisfied()
    {
        // Stops at the first requirement not met: with 0, 1 and 3 satisfied but not 2, the result
        // is 2.
        var count = 0;
        while (count < ModelRequirementPartyEnum.ALL.length && ModelRequirementPartyEnum.ALL[count].isSatisfied()) count++;
        return count;
    }

    public int getPartyLvl() => hasUnlockedPartyMainMenu ? getNumRequimentSatisfied() : 0;
    public bool canShowUnlockAnim() => hasUnlockedPartyMainMenu;
    public ModelRequirement getNextRequirement() => ModelRequirementPartyEnum.getFromIndex(getPartyLvl());
    /// <summary>
    /// Level n means that requirements 0 to n - 1 are met, so n is the next one and n - 1 the
    /// newest. At level 0 the index passed is -1.
    /// </summary>
    public ModelRequirement getNewlyUnlockedRequirement() => ModelRequirementPartyEnum.getFromIndex(getPartyLvl() - 1);
    public bool canShowDJ() => getPartyLvl() >= 5;
    /// <summary>
    /// Counts from 1 and, unlike getPartyLvl, does not look at the lock.
    /// </summary>
    public int getProgressFrame() => getNumRequimentSatisfied() + 1;
    public string getPartyLvlStr() => levelText(getPartyLvl());
    public bool shouldShowAfter() => getPartyLvl() > 0;

    /// <summary>
    /// Levels are shown from 1 on: level 0 puts "1" in place of [x].
    /// </summary>
    internal static string levelText(int level) => TextFactory.AUTO_NEXT_UNLOCK_0.getText().Replace("[x]", (level + 1).ToString());
}

/// <summary>What is played together at one computer.</summary>
public class MetaLocalMulti
{
    public readonly MetaPlayList metaPlaylist = new();
    /// <summary>What was ticked last, and how hard it was to be.</summary>
    public readonly List<ModelStoryCheckpoint> ticked = [];
    public string lastChoice = "normal";

    /// <summary>
    /// The space separates the ids, so an id must not contain one.
    /// </summary>
    public Dictionary<string, object?> encode() => new() { ["songs"] = string.Join(' ', ticked.Select(song => song.id)), ["choice"] = lastChoice };

    public void decode(Dictionary<string, object?>? table)
    {
        if (table == null) return;
        // Once there is a table the ticks are replaced, not added to. Unknown ids and repeats are
        // dropped: "a b a" gives a and b.
        ticked.Clear();
        foreach (var id in table.text("songs", "").Split(' ', StringSplitOptions.RemoveEmptyEntries))
            if (ModelStoryCheckpointEnum.getFromId(id) is { isNull: false } song && !ticked.Contains(song))
                ticked.Add(song);
        lastChoice = table.text("choice", lastChoice);
    }

    public void clearChoice()
    {
        ticked.Clear();
        lastChoice = "normal";
    }

    public void setRandom()
    {
        // feedFrom appends, so without this the old songs would stay in the list. The flag set
        // below does not shuffle yet; initPlaylistForIngame does.
        metaPlaylist.clear();
        metaPlaylist.feedFrom([.. ModelStoryCheckpointEnum.ALL_MULTI.toArray()]);
        metaPlaylist.isRandom = true;
    }
}
