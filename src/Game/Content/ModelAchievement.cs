/*
 * Lists the achievements, each with its text id, its number and whether it belongs to the story.
 * The rows register themselves in ALL through create while the static fields are set up. Those
 * fields are initialised from top to bottom, so NULL must stand before ALL, and ALL before the
 * rows.
 */
namespace Qvx.Game;

/// <summary>An achievement by its name, and its number, on the platform.</summary>
public class ModelAchievement(string pId, byte pNumId, bool pIsStoryAchievement) : ModelBase(pId)
{
    /// <summary>
    /// Given by hand and not taken from the place in the table, so moving a row does not change it.
    /// Being a byte, it cannot exceed 255.
    /// </summary>
    public readonly byte numericalId = pNumId;
    public readonly bool isStoryAchievement = pIsStoryAchievement;
}

public static class ModelAchievementEnum
{
    public static readonly ModelAchievement NULL = new("", 0, false);
    public static readonly Catalogue<ModelAchievement> ALL = new(NULL);

    /// <summary>
    /// Numbers run from 1 to 26 without a gap, and 0 belongs to NULL. ACH_STORY_n has n + 1,
    /// ACH_PARTY_LVL_n has n + 7 and ACH_LEVEL_EXTRA_n has n + 16, so ACH_PARTY_LVL_3 is 10.
    /// </summary>
    public static readonly ModelAchievement
        ACH_STORY_0 = create("ACH_STORY_0", 1, true),
        ACH_STORY_1 = create("ACH_STORY_1", 2, true),
        ACH_STORY_2 = create("ACH_STORY_2", 3, true),
        ACH_STORY_3 = create("ACH_STORY_3", 4, true),
        ACH_STORY_4 = create("ACH_STORY_4", 5, true),
        ACH_STORY_5 = create("ACH_STORY_5", 6, true),
        ACH_STORY_6 = create("ACH_STORY_6", 7, true),
        ACH_PARTY_LVL_1 = create("ACH_PARTY_LVL_1", 8, false),
        ACH_PARTY_LVL_2 = create("ACH_PARTY_LVL_2", 9, false),
        ACH_PARTY_LVL_3 = create("ACH_PARTY_LVL_3", 10, false),
        ACH_PARTY_LVL_4 = create("ACH_PARTY_LVL_4", 11, false),
        ACH_PARTY_LVL_5 = create("ACH_PARTY_LVL_5", 12, false),
        ACH_PARTY_LVL_6 = create("ACH_PARTY_LVL_6", 13, false),
        ACH_PARTY_LVL_7 = create("ACH_PARTY_LVL_7", 14, false),
        ACH_PARTY_LVL_8 = create("ACH_PARTY_LVL_8", 15, false),
        ACH_PARTY_LVL_9 = create("ACH_PARTY_LVL_9", 16, false),
        ACH_LEVEL_EXTRA_1 = create("ACH_LEVEL_EXTRA_1", 17, false),
        ACH_LEVEL_EXTRA_2 = create("ACH_LEVEL_EXTRA_2", 18, false),
        ACH_LEVEL_EXTRA_3 = create("ACH_LEVEL_EXTRA_3", 19, false),
        ACH_LEVEL_EXTRA_4 = create("ACH_LEVEL_EXTRA_4", 20, false),
        ACH_LEVEL_EXTRA_5 = create("ACH_LEVEL_EXTRA_5", 21, false),
        ACH_LEVEL_EXTRA_6 = create("ACH_LEVEL_EXTRA_6", 22, false),
        ACH_LEVEL_EXTRA_7 = create("ACH_LEVEL_EXTRA_7", 23, false),
        ACH_LEVEL_EXTRA_8 = create("ACH_LEVEL_EXTRA_8", 24, false),
        ACH_LEVEL_EXTRA_9 = create("ACH_LEVEL_EXTRA_9", 25, false),
        ACH_LEVEL_EXTRA_10 = create("ACH_LEVEL_EXTRA_10", 26, false);

    static ModelAchievement create(string pId, byte pNumId, bool pIsStoryAchievement) =>
        ALL.add(new ModelAchievement(pId, pNumId, pIsStoryAchievement));
}
