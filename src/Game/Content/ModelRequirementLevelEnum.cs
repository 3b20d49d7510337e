/*
 * Table of counter goals, each with a text, a target and an achievement, which may be the null
 * one. The rows all go through create and are of the ValueReach type, and ModelRequirement picks
 * the counter from the text: the rows that share REQUIREMENT_DASH are steps on one counter. They
 * must follow NULL and ALL, as static fields are set in the order they are written, and their own
 * order makes their ids.
 */
using Achievement = Qvx.Game.ModelAchievementEnum;

namespace Qvx.Game;

/// <summary>What unlocks the extra levels. The targets count, not the numbers in the names.</summary>
public static class ModelRequirementLevelEnum
{
    public static readonly ModelRequirement NULL = new("", TextFactory.NULL, 0, Achievement.NULL);
    public static readonly Catalogue<ModelRequirement> ALL = new(NULL);

    /// <summary>
    /// The order isn't one of size: REQUIREMENT_BP_1200 to REQUIREMENT_BP_1800 stand after
    /// REQUIREMENT_BP_15000, and sorting them would change ids. REQUIREMENT_NONE has a target of 0
    /// and a text without a counter, so it is met from the start: 0 &gt;= 0.
    /// </summary>
    public static readonly ModelRequirement
        REQUIREMENT_CHALLENGE_DASH_1000 = create(TextFactory.REQUIREMENT_DASH, 1000, Achievement.ACH_LEVEL_EXTRA_1),
        REQUIREMENT_CHALLENGE_DASH_2500 = create(TextFactory.REQUIREMENT_DASH, 2500, Achievement.ACH_LEVEL_EXTRA_2),
        REQUIREMENT_CHALLENGE_SAVE_50_FRIENDS = create(TextFactory.REQUIREMENT_SAVE_FRIENDS, 10, Achievement.ACH_LEVEL_EXTRA_3),
        REQUIREMENT_CHALLENGE_SAVE_250_FRIENDS = create(TextFactory.REQUIREMENT_SAVE_FRIENDS, 50, Achievement.ACH_LEVEL_EXTRA_4),
        REQUIREMENT_PLAY_CHALLENGE_10 = create(TextFactory.REQUIREMENT_PLAY_CHALLENGES, 5, Achievement.ACH_LEVEL_EXTRA_5),
        REQUIREMENT_PLAY_CHALLENGE_25 = create(TextFactory.REQUIREMENT_PLAY_CHALLENGES, 10, Achievement.ACH_LEVEL_EXTRA_6),
        REQUIREMENT_PLAY_CHALLENGE_50 = create(TextFactory.REQUIREMENT_PLAY_CHALLENGES, 25, Achievement.ACH_LEVEL_EXTRA_7),
        REQUIREMENT_BP_1000 = create(TextFactory.OBTAIN_BP, 1000, Achievement.NULL),
        REQUIREMENT_BP_2000 = create(TextFactory.OBTAIN_BP, 2000, Achievement.ACH_LEVEL_EXTRA_8),
        REQUIREMENT_BP_3500 = create(TextFactory.OBTAIN_BP, 3500, Achievement.NULL),
        REQUIREMENT_BP_5000 = create(TextFactory.OBTAIN_BP, 5000, Achievement.NULL),
        REQUIREMENT_BP_7500 = create(TextFactory.OBTAIN_BP, 7500, Achievement.ACH_LEVEL_EXTRA_9),
        REQUIREMENT_BP_10000 = create(TextFactory.OBTAIN_BP, 10000, Achievement.NULL),
        REQUIREMENT_BP_12500 = create(TextFactory.OBTAIN_BP, 12500, Achievement.NULL),
        REQUIREMENT_BP_15000 = create(TextFactory.OBTAIN_BP, 15000, Achievement.ACH_LEVEL_EXTRA_10),
        REQUIREMENT_BP_1200 = create(TextFactory.OBTAIN_BP, 1200, Achievement.NULL),
        REQUIREMENT_BP_1400 = create(TextFactory.OBTAIN_BP, 1400, Achievement.NULL),
        REQUIREMENT_BP_1600 = create(TextFactory.OBTAIN_BP, 1600, Achievement.NULL),
        REQUIREMENT_BP_1800 = create(TextFactory.OBTAIN_BP, 1800, Achievement.NULL),
        REQUIREMENT_CHALLENGE_DASH_5000 = create(TextFactory.REQUIREMENT_DASH, 5000, Achievement.NULL),
        REQUIREMENT_CHALLENGE_SAVE_350_FRIENDS = create(TextFactory.REQUIREMENT_SAVE_FRIENDS, 100, Achievement.NULL),
        REQUIREMENT_PLAY_CHALLENGE_75 = create(TextFactory.REQUIREMENT_PLAY_CHALLENGES, 50, Achievement.NULL),
        REQUIREMENT_BP_17500 = create(TextFactory.OBTAIN_BP, 17500, Achievement.NULL),
        REQUIREMENT_NONE = create(TextFactory.NULL, 0, Achievement.NULL);

    /// <summary>
    /// The id holds the number of rows before this one: the first is requirementLevel0, and
    /// REQUIREMENT_BP_1200 is requirementLevel15. A row put in or taken out earlier gives the later
    /// goals another id, so new goals belong at the end.
    /// </summary>
    static ModelRequirement create(TextInstance txt, int valueToReach, ModelAchievement modelAch) =>
        ALL.add(new ModelRequirement("requirementLevel" + ALL.length, txt, valueToReach, modelAch));

    public static ModelRequirement getFromId(string? id) => ALL.getFromId(id);
    public static ModelRequirement getFromIndex(int index) => ALL.getFromIndex(index);
    public static int getNum() => ALL.length;
}
