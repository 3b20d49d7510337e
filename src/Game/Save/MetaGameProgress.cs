/*
 * Holds the root of the saved state: one object per part of the progress, reached through the
 * shared instance, along with the mode and difficulty of the current run, which do not enter the
 * save. Save collects a table from each part and writes them as one JSON text. Load parses such a
 * text, and Decode hands each part its own table, then derives the arcade unlocks and the party
 * menu from the story. The remaining methods pass points, counters and achievement flags on to the
 * profile and to the bank of rewards still to be shown.
 */
namespace Qvx.Game;

/// <summary>Everything the game remembers, and the choices of the run at hand.</summary>
public class MetaGameProgress
{
    /// <summary>
    /// reset replaces the whole object, so a reference kept from before still points at the old
    /// progress. Read it afresh instead of holding on to it.
    /// </summary>
    public static MetaGameProgress instance { get; private set; } = new();

    public int numPlay;
    public readonly MetaOptions metaOptions = new();
    public readonly MetaStoryProgress metaStoryProgress = new();
    public readonly MetaMainMenuProgress metaMainMenuProgress = new();
    public readonly MetaArcadeProgress metaArcadeProgress = new();
    public readonly MetaPlayerProfile metaPlayerProfile = new();
    public readonly MetaLocalMulti metaLocalMulti = new();
    public readonly MetaStatsProgress metaStats = new();
    public ModelTypeOfGame modelTypeOfGame = ModelTypeOfGameEnum.STORY;
    public ModelGameDifficulty modelGameDifficulty = ModelGameDifficultyEnum.NORMAL;
    public readonly MetaRewardAnimationToShow metaRewardAnimation = new();
    public readonly MetaBeatPointChallengeResult metaBeatPointResult = new();
    public readonly MetaNews metaNews = new();

    internal static void reset() => instance = new MetaGameProgress();

    public string Save() => Json.Write(Encode());

    /// <summary>
    /// Each key must match the one Decode asks for; note that metaLocalMulti goes under "playlist".
    /// What is not listed here, such as numPlay, the mode, the difficulty and metaBeatPointResult,
    /// is lost when the game closes.
    /// </summary>
    public Dictionary<string, object?> Encode() => new()
    {
        ["metaOptions"] = metaOptions.encode(),
        ["metaStoryProgress"] = metaStoryProgress.encode(),
        ["metaArcadeProgress"] = metaArcadeProgress.encode(),
        ["metaPlayerProfile"] = metaPlayerProfile.Encode(),
        ["metaStats"] = metaStats.encode(),
        ["metaRewardAnimation"] = metaRewardAnimation.encode(),
        ["metaNews"] = metaNews.encode(),
        ["metaMainMenuProgress"] = metaMainMenuProgress.encode(),
        ["playlist"] = metaLocalMulti.encode(),
    };

    /// <summary>False when some of it could not be read; what was read before stays.</summary>
    public bool Load(string text)
    {
        // Decode changes the parts in place, so a failure in metaStats, for example, leaves
        // options, story, arcade and profile loaded, the later parts as they were, and the unlocks
        // below it not derived. Only these three kinds of exception become false; others reach the
        // caller.
        try
        {
            // Valid JSON whose root is not an object is refused here, before anything has been
            // changed.
            if (Json.Read(text) is not Dictionary<string, object?> table) return false;
            Decode(table);
            return true;
        }
        catch (Exception e) when (e is InvalidDataException or FormatException or InvalidCastException)
        {
            Log.Warn("CORRUPTED FILE , IGNORED : " + e.Message);
            return false;
        }
    }

    public void Decode(Dictionary<string, object?>? table)
    {
        if (table == null) return;
        metaOptions.decode(table.node("metaOptions"));
        metaStoryProgress.decode(table.node("metaStoryProgress"));
        metaArcadeProgress.decode(table.node("metaArcadeProgress"));
        metaPlayerProfile.Decode(table.node("metaPlayerProfile"));
        metaStats.decode(table.node("metaStats"));
        metaRewardAnimation.decode(table.node("metaRewardAnimation"));
        // Without this key there is no last played version to compare with, so the news is
        // requested outright.
        if (table.ContainsKey("metaNews")) metaNews.decode(table.node("metaNews"));
        else metaNews.isNewUpdateAnimRequired = true;
        metaMainMenuProgress.decode(table.node("metaMainMenuProgress"));
        metaLocalMulti.decode(table.node("playlist"));
        // Needs both the story and the arcade decoded: it reads finished songs from the one and
        // marks entries in the other.
        SetArcadeLevelsUnlockedbyStory();
        SetMainMenuUnlocked();
    }

    /// <summary>Options and the choices of the run stay.</summary>
    public void Clear()
    {
        metaStats.clear();
        metaStoryProgress.clear();
        metaArcadeProgress.clear();
        metaPlayerProfile.Clear();
        metaRewardAnimation.clear();
        // Only the ticks and the last choice go; the playlist inside metaLocalMulti is left alone.
        metaLocalMulti.clearChoice();
        numPlay = 0;
    }

    /// <summary>
    /// As numPlay is not saved, after a restart it is the completed story songs in the save that
    /// make this false.
    /// </summary>
    public bool IsEmpty() => metaStoryProgress.metaSongGroup.getNumComplete() < 1 && numPlay < 1;

    /// <summary>For the playlist, which asks for normal only, however hard the story was.</summary>
    public void SetArcadeLevelsUnlockedbyStory()
    {
        // Only adds marks: a song not finished in the story keeps the state it had.
        foreach (var entry in metaArcadeProgress.getFromNormalDiff().songProgress)
            if (metaStoryProgress.hasFinishedSong(entry.modelSong))
                entry.setUnlockedByStory();
    }

    public void SetMainMenuUnlocked()
    {
        // The flag is only raised here, so a true that came from the save survives an unfinished
        // story.
        if (metaStoryProgress.hasCompletedStoryMode) metaMainMenuProgress.hasUnlockedPartyMainMenu = true;
    }

    public void addBPToPlayerOnly(uint bp) => metaPlayerProfile.AddBp(bp);

    public void addBPToPlayerAndBank(uint bp)
    {
        // The same amount goes to the lasting total and to the bank, which holds what the menus
        // have yet to show. With addBPToPlayerOnly the bank stays as it is.
        metaPlayerProfile.AddBp(bp);
        metaRewardAnimation.AddBpInBank(bp);
    }

    public void addRibbon(int n) => metaPlayerProfile.numRibbonAwarded += n;
    public void addChallengeRescueFriend() => metaPlayerProfile.numChallengeFriendsRescued++;
    public void addChallengeDash() => metaPlayerProfile.numChallengeDash++;

    public void checkForRankAEverywhere(MetaBeatPointChallengeResult runResult)
    {
        // Raised but not lowered, so a worse run later does not take the achievement away.
        if (runResult.hasAtLeastOneLocalPlayerCompleteChallengeWithRankAOrMore()) metaPlayerProfile.hasFinishedChallengeWithRankA = true;
    }

    public void checkForPlaylistRequirement(MetaBeatPointChallengeResult runResult)
    {
        // The two tests are independent: one run can earn both.
        if (runResult.isPlaylistOf10Songs()) metaPlayerProfile.hasMadePlaylist10Songs = true;
        if (runResult.isPlaylistOfAllStoryBosses()) metaPlayerProfile.hasMadePlaylistBossRun = true;
    }

    /// <summary>
    /// One play is enough to make IsEmpty false.
    /// </summary>
    public void DEBUGDummyValues() => numPlay = 1;

    public void DEBUG_CompleteAllAchievement()
    {
        var profile = metaPlayerProfile;
        profile.hasMadePlaylistBossRun = profile.hasMadePlaylist10Songs = profile.hasFinishedRankSWithoutDash = true;
        profile.hasCompleted1TrackWithoutDashing = profile.hasFinishedChallengeWithRankA = true;
        profile.numChallengeDash = profile.numChallengeCompleted = profile.numChallengeFriendsRescued = profile.numRibbonAwarded = 10_000;
        profile.bp = 100_000;
        metaStoryProgress.hasCompletedStoryMode = true;
        // Reads the story flag set just above, so it has to come after it.
        SetMainMenuUnlocked();
        metaArcadeProgress.DEBUG_rankS_All();
    }

    public void DEBUG_markEverythingSeen() => metaRewardAnimation.DEBUG_markAllShown();
}
