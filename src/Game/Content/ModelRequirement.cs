/*
 * A goal with its text, its target and the test of whether the players' progress meets it. No
 * progress is stored here: getCurrentValue reads the counters of MetaGameProgress.instance at each
 * call, and the progress text, the percentage and the test of ValueReach goals build on it. The
 * constructor used decides m_ReqType, and with it which fields are set. Which counter belongs to a
 * goal follows from its text, its modelRank or, for single feats, from the row itself.
 */
using System.Globalization;
using Party = Qvx.Game.ModelRequirementPartyEnum;

namespace Qvx.Game;

/// <summary>Whether a goal is a counter that reaches a value, or a rank on one level.</summary>
public enum RequirementType { ValueReach, RankPreviousLevel }

/// <summary>A goal that players reach over many runs.</summary>
public class ModelRequirement : ModelBase
{
    public readonly RequirementType m_ReqType;
    public readonly TextInstance txt;
    /// <summary>
    /// Stays 0 for RankPreviousLevel goals, so getProgressTxt is empty for them.
    /// </summary>
    public readonly int valueToReach;
    /// <summary>
    /// Set together with rankToObtain by the second constructor, and null for ValueReach goals, so
    /// m_ReqType has to be tested before either is used.
    /// </summary>
    public readonly ModelStoryCheckpoint? linkedLevel;
    public readonly ModelRank? rankToObtain;
    public readonly ModelAchievement linkedAchievement;

    /// <summary>For goals that count songs: the least rank, and the difficulty unless all count.</summary>
    public ModelRank modelRank { get; init; } = ModelRankEnum.NULL;
    public ModelGameDifficulty modelDiff { get; init; } = ModelGameDifficultyEnum.NULL;

    public ModelRequirement(string pId, TextInstance txt, int valueToReach, ModelAchievement linkedAchievement) : base(pId)
    {
        m_ReqType = RequirementType.ValueReach;
        this.txt = txt;
        this.valueToReach = valueToReach;
        this.linkedAchievement = linkedAchievement;
    }

    public ModelRequirement(
        string pId, TextInstance txt, ModelStoryCheckpoint linkedLevel, ModelRank rankToObtain,
        ModelAchievement linkedAchievement) : base(pId)
    {
        m_ReqType = RequirementType.RankPreviousLevel;
        this.txt = txt;
        this.linkedLevel = linkedLevel;
        this.rankToObtain = rankToObtain;
        this.linkedAchievement = linkedAchievement;
    }

    public string getRequirementStr() => m_ReqType == RequirementType.ValueReach
        ? txt.getText().Replace("[x]", number(valueToReach))
        : txt.getText().Replace("[x]", linkedLevel!.name).Replace("[y]", rankToObtain!.getRankLetter());

    /// <summary>
    /// A goal of one step shows no count; one of 1000 with 250 done shows (250/1000).
    /// </summary>
    public string getProgressTxt() => valueToReach <= 1 ? "" : $"({number(getCurrentValue())}/{number(valueToReach)})";

    static string number(int n) => n.ToString(CultureInfo.InvariantCulture);

    public int getCurrentValue()
    {
        var profile = MetaGameProgress.instance.metaPlayerProfile;
        if (isBP()) return (int)profile.bp;
        if (isRank()) return songsWithRank(MetaGameProgress.instance.metaArcadeProgress);
        if (isPlayChallenge()) return profile.numChallengeCompleted;
        if (isSaveFriends()) return profile.numChallengeFriendsRescued;
        if (isChallengeDash()) return profile.numChallengeDash;
        // Feats count as 1 or 0, which is why their target is 1. A goal that none of the tests
        // knows also ends here, with 0.
        return hasDoneFeat(profile) ? 1 : 0;
    }

    int songsWithRank(MetaArcadeProgress progress) =>
        isDiff() ? progress.getNumRankEqualOrHigherByDiff(modelRank, modelDiff) : progress.getNumRankEqualOrHigher(modelRank);

    bool hasDoneFeat(MetaPlayerProfile profile) =>
        isEquals(Party.REQUIREMENT_NO_DASH) ? profile.hasCompleted1TrackWithoutDashing
        : isEquals(Party.REQUIREMENT_FINISH_WITH_NO_DASH_RANK_S) ? profile.hasFinishedRankSWithoutDash
        : isEquals(Party.REQUIREMENT_OBTAIN_RANK_A_OR_MORE_ON_ALL_CHALLENGE) ? profile.hasFinishedChallengeWithRankA
        : isEquals(Party.REQUIREMENT_PLAYLIST_10) ? profile.hasMadePlaylist10Songs
        : isEquals(Party.REQUIREMENT_PLAYLIST_BOSS_RUN) && profile.hasMadePlaylistBossRun;

    /// <summary>
    /// The null goal counts as met, whatever the progress.
    /// </summary>
    public bool isSatisfied() =>
        isNull || (m_ReqType == RequirementType.ValueReach ? getCurrentValue() >= valueToReach : hasRankOnLinkedLevel());

    /// <summary>
    /// One group of the list with the wanted rank or a better one is enough; ranks are compared by
    /// completionValue.
    /// </summary>
    bool hasRankOnLinkedLevel()
    {
        foreach (var group in MetaGameProgress.instance.metaArcadeProgress.list)
            if (group.getSongProgressFromOnModel(linkedLevel).modelRank.completionValue >= rankToObtain!.completionValue)
                return true;
        return false;
    }

    /// <summary>
    /// The cast comes before the division, which would otherwise drop the fraction, and Floor keeps
    /// 999 of 1000 at 99. The result isn't capped: 1500 of 1000 gives 150.
    /// </summary>
    public float getCompletionPercent() =>
        isNull || m_ReqType == RequirementType.RankPreviousLevel ? 0 : MathF.Floor((float)getCurrentValue() / valueToReach * 100);

    // the goals of one kind share their text
    public bool isBP() => txt == TextFactory.OBTAIN_BP;
    public bool isPlayChallenge() => txt == TextFactory.REQUIREMENT_PLAY_CHALLENGES;
    public bool isSaveFriends() => txt == TextFactory.REQUIREMENT_SAVE_FRIENDS;
    bool isChallengeDash() => txt == TextFactory.REQUIREMENT_DASH;

    public bool isRank() => !modelRank.isNull;
    public bool isDiff() => !modelDiff.isNull;

    /// <summary>The last goals of the party ladder are shown as secrets.</summary>
    public bool isSecret() => isEquals(Party.REQUIREMENT_BEAT_EVERY_RANK_S_NORMAL) || isEquals(Party.REQUIREMENT_BEAT_EVERY_RANK_S_HARD);
}
