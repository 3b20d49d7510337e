/*
 * Counts what happens over a player's games: deaths, rewinds, rescues, levels and ribbons won.
 * Named counters sit in fields and also in one list, while ribbons have an array of their own,
 * reached by ribbon number. Clearing, saving and loading run over both together, so a counter has
 * to be in one of them to be kept.
 */
namespace Qvx.Game;

public class MetaStat(string key)
{
    public readonly string key = key;
    public int value;
}

/// <summary>How often a ribbon was won, saved under its number.</summary>
public class MetaRibbonStat(byte ribbonId) : MetaStat(ribbonId.ToString())
{
    public readonly byte ribbonId = ribbonId;
}

/// <summary>Counters of a player's life.</summary>
public class MetaStatsProgress
{
    public readonly List<MetaStat> allStats = [];
    /// <summary>
    /// Counters are found by ribbon number less one, so the catalogue has to list its ribbons in
    /// order, from 1 and without gaps.
    /// </summary>
    public readonly MetaRibbonStat[] allRibbonStats = [.. ModelRibbonEnum.ALL.toArray().Select(row => new MetaRibbonStat(row.ribbonId))];

    public readonly MetaStat numPlayerDeath, numRewind, numRescue, numLevelPlayed,
        numLevel1Cleared, numLevel2Cleared, numLevel3Cleared, numLevelHiddenArenaCleared, numLevelPaperDollCleared, numLevelSkyRunnerCleared,
        numLevelStartedAt4Players, numLevelStartedAt3Players, numLevelStartedAt2Players, numLevelStartedAt1Player, numRibbonUnlocked;

    public MetaStatsProgress()
    {
        numPlayerDeath = create(nameof(numPlayerDeath));
        numRewind = create(nameof(numRewind));
        numRescue = create(nameof(numRescue));
        numLevelPlayed = create(nameof(numLevelPlayed));
        numLevel1Cleared = create(nameof(numLevel1Cleared));
        numLevel2Cleared = create(nameof(numLevel2Cleared));
        numLevel3Cleared = create(nameof(numLevel3Cleared));
        numLevelHiddenArenaCleared = create(nameof(numLevelHiddenArenaCleared));
        numLevelPaperDollCleared = create(nameof(numLevelPaperDollCleared));
        numLevelSkyRunnerCleared = create(nameof(numLevelSkyRunnerCleared));
        numLevelStartedAt4Players = create(nameof(numLevelStartedAt4Players));
        numLevelStartedAt3Players = create(nameof(numLevelStartedAt3Players));
        numLevelStartedAt2Players = create(nameof(numLevelStartedAt2Players));
        numLevelStartedAt1Player = create(nameof(numLevelStartedAt1Player));
        numRibbonUnlocked = create(nameof(numRibbonUnlocked));
    }

    /// <summary>
    /// Enters the counter in the list as well, which is what gets it saved and cleared. The key is
    /// the field's name, so after renaming a field its count in older saves is no longer found.
    /// </summary>
    MetaStat create(string key)
    {
        var stat = new MetaStat(key);
        allStats.Add(stat);
        return stat;
    }

    IEnumerable<MetaStat> all => allStats.Concat(allRibbonStats);

    /// <summary>
    /// Any number of players counts as a level played, but only 1 to 4 have a counter of their own.
    /// </summary>
    public void addNewGameWithxPlayers(int n)
    {
        numLevelPlayed.value++;
        var stat = n switch
        {
            1 => numLevelStartedAt1Player,
            2 => numLevelStartedAt2Players,
            3 => numLevelStartedAt3Players,
            4 => numLevelStartedAt4Players,
            _ => null
        };
        if (stat != null) stat.value++;
    }

    public void AddRibbon(ModelRibbon ribbon)
    {
        if (ribbon.isNull) return;
        // Ribbon 3 is counted at index 2. The null ribbon has to be turned away before this.
        allRibbonStats[ribbon.ribbonId - 1].value++;
        numRibbonUnlocked.value++;
    }

    public int GetNumRibbon(ModelRibbon ribbon) => ribbon.isNull ? 0 : allRibbonStats[ribbon.ribbonId - 1].value;

    public void clear()
    {
        foreach (var stat in all) stat.value = 0;
    }

    /// <summary>
    /// Two equal keys would throw here, so ribbon numbers must differ from each other. Field names
    /// cannot clash with them.
    /// </summary>
    public Dictionary<string, object?> encode() => all.ToDictionary(stat => stat.key, object? (stat) => stat.value);

    public void decode(Dictionary<string, object?>? table)
    {
        if (table == null) return;
        // A counter missing from the save keeps its present value rather than going back to 0.
        foreach (var stat in all) stat.value = table.whole(stat.key, stat.value);
    }
}
