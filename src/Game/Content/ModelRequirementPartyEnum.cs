/*
 * Goals of the party ladder, in the order of its steps. They come in two kinds: counts of songs
 * with at least a given rank, on one difficulty or on all, and single feats with a target of 1.
 * The create methods call one another, filling in a null rank or difficulty on the way, until
 * createRankWithDiff adds the row to ALL. ModelRequirement tests for those null values when it
 * picks the counter.
 */
using Achievement = Qvx.Game.ModelAchievementEnum;
using Difficulty = Qvx.Game.ModelGameDifficultyEnum;
using Rank = Qvx.Game.ModelRankEnum;

namespace Qvx.Game;

/// <summary>The ladder of the party menu: a player's party level is the number of goals reached from the top.</summary>
public static class ModelRequirementPartyEnum
{
    public static readonly ModelRequirement NULL = new("", TextFactory.NULL, 0, Achievement.NULL);
    public static readonly Catalogue<ModelRequirement> ALL = new(NULL);

    public static readonly ModelRequirement
        REQUIREMENT_NO_DASH = create(TextFactory.REQUIREMENT_NO_DASH, 1, Achievement.ACH_PARTY_LVL_1),
        REQUIREMENT_GET_RANK_B_10 = createRank(TextFactory.REQUIREMENT_GET_RANK_B, 10, Rank.RANK_B, Achievement.ACH_PARTY_LVL_2),
        REQUIREMENT_PLAYLIST_10 = create(TextFactory.REQUIREMENT_PLAYLIST_20, 1, Achievement.ACH_PARTY_LVL_3),
        REQUIREMENT_GET_RANK_A_10 = createRank(TextFactory.REQUIREMENT_GET_RANK_A, 10, Rank.RANK_A, Achievement.ACH_PARTY_LVL_4),
        REQUIREMENT_PLAYLIST_BOSS_RUN = create(TextFactory.REQUIREMENT_PLAYLIST_BOSS_RUN, 1, Achievement.ACH_PARTY_LVL_5),
        REQUIREMENT_GET_RANK_A_20 = createRank(TextFactory.REQUIREMENT_GET_RANK_A, 20, Rank.RANK_A, Achievement.ACH_PARTY_LVL_6),
        REQUIREMENT_OBTAIN_RANK_A_OR_MORE_ON_ALL_CHALLENGE = create(TextFactory.REQUIREMENT_BEAT_CHALLENGE_RANK_A, 1, Achievement.ACH_PARTY_LVL_7),
        REQUIREMENT_FINISH_WITH_NO_DASH_RANK_S = create(TextFactory.REQUIREMENT_FINISH_WITH_RANK_S_AND_NO_DASH, 1, Achievement.ACH_PARTY_LVL_8),
        REQUIREMENT_GET_RANK_S_15 = createRank(TextFactory.REQUIREMENT_GET_RANK_S, 15, Rank.RANK_S, Achievement.ACH_PARTY_LVL_9),
        REQUIREMENT_BEAT_EVERY_RANK_S_NORMAL = createRankWithDiff(
            TextFactory.REQUIREMENT_GET_RANK_S_NORMAL, 30, Rank.RANK_S, Difficulty.NORMAL, Achievement.NULL),
        REQUIREMENT_BEAT_EVERY_RANK_S_HARD = createRankWithDiff(TextFactory.REQUIREMENT_GET_RANK_S_HARD, 30, Rank.RANK_S, Difficulty.HARD, Achievement.NULL);

    /// <summary>
    /// With the null rank isRank is false, so the value comes from hasDoneFeat, which knows each
    /// feat by its row. A new feat needs a branch there, or it stays at 0.
    /// </summary>
    static ModelRequirement create(TextInstance txt, int valueToReach, ModelAchievement linkedAchievement) =>
        createRank(txt, valueToReach, Rank.NULL, linkedAchievement);

    /// <summary>
    /// Rows may differ by target alone: with 12 songs at rank A, REQUIREMENT_GET_RANK_A_10 is met
    /// and REQUIREMENT_GET_RANK_A_20 shows (12/20).
    /// </summary>
    static ModelRequirement createRank(TextInstance txt, int valueToReach, ModelRank modelRank, ModelAchievement linkedAchievement) =>
        createRankWithDiff(txt, valueToReach, modelRank, Difficulty.NULL, linkedAchievement);

    /// <summary>
    /// The id holds the place in the ladder from 0, so REQUIREMENT_GET_RANK_B_10 is
    /// requirementParty1. Moving a row changes its step as well as the ids.
    /// </summary>
    static ModelRequirement createRankWithDiff(
        TextInstance txt, int valueToReach, ModelRank modelRank, ModelGameDifficulty diff, ModelAchievement linkedAchievement) =>
        ALL.add(new ModelRequirement("requirementParty" + ALL.length, txt, valueToReach, linkedAchievement) { modelRank = modelRank, modelDiff = diff });

    public static ModelRequirement getFromId(string? id) => ALL.getFromId(id);
    public static ModelRequirement getFromIndex(int index) => ALL.getFromIndex(index);
    public static int getNum() => ALL.length;
}
