/*
 * Describes the story as groups of chapters, where a chapter names the level that play starts
 * from. Groups and chapters each register in their own catalogue, and the order of the tables
 * gives them their index. A group steps to its neighbours by that index and finds its first and
 * last chapter by searching the chapter table. Moving a row therefore changes navigation and
 * preview frames.
 */
using Group = Qvx.Game.ModelChapterGroupEnum;
using Level = Qvx.Game.ModelStoryCheckpointEnum;

namespace Qvx.Game;

/// <summary>A place in the story, for the choice of chapters.</summary>
public class ModelChapterGroup(string id, int frame, int index) : ModelBase(id)
{
    /// <summary>
    /// Distance on the timeline between the starts of two neighbouring groups.
    /// </summary>
    const int FRAMES_A_GROUP = 20;

    public readonly int frame = frame;
    public readonly int index = index;

    /// <summary>
    /// Frames count from 1: TUTO with 0 starts at 1, PARADISE with 1 at 21 and CAVERN with 7 at
    /// 141.
    /// </summary>
    public int getFrame() => frame * FRAMES_A_GROUP + 1;
    public string getPreviewStr() => id + "_preview";
    /// <summary>
    /// The ends are named here and not taken from the table, so a group added before TUTO or after
    /// CAVERN needs a change here as well, or getPrev and getNext stop short of it.
    /// </summary>
    public bool isFirst() => isEquals(Group.TUTO);
    public bool isLast() => isEquals(Group.CAVERN);
    /// <summary>
    /// Stays on the first group instead of wrapping round; getNext does the same at the last.
    /// </summary>
    public ModelChapterGroup getPrev() => isFirst() ? this : Group.getFromIndex(index - 1);
    public ModelChapterGroup getNext() => isLast() ? this : Group.getFromIndex(index + 1);
    public ModelChapter getFirstChapterOfGroup() => ModelChapterEnum.getFirstOfGroup(this);
    public ModelChapter getLastChapterOfGroup() => ModelChapterEnum.getLastOfGroup(this);
}

public static class ModelChapterGroupEnum
{
    public static readonly ModelChapterGroup NULL = new("", -1, -1);
    public static readonly Catalogue<ModelChapterGroup> ALL = new(NULL);

    /// <summary>
    /// The order is that of stepping with getPrev and getNext, so CAVERN comes after ENDING. The
    /// number is the frame, given separately from the index.
    /// </summary>
    public static readonly ModelChapterGroup
        TUTO = create("mapTuto", 0),
        PARADISE = create("mapParadise", 1),
        ISLAND = create("mapIsland", 2),
        VOLCANO = create("mapVolcano", 3),
        INDUSTRY = create("mapIndustry", 4),
        TOWER = create("mapTower", 5),
        ENDING = create("mapEnding", 6),
        CAVERN = create("mapCavern", 7);

    /// <summary>
    /// The length is read before the row is added, so it is the count of rows registered before
    /// this one.
    /// </summary>
    public static ModelChapterGroup create(string id, int frame) => ALL.add(new ModelChapterGroup(id, frame, ALL.length));
    public static ModelChapterGroup getFromId(string? id) => ALL.getFromId(id);
    public static ModelChapterGroup getFromIndex(int index) => ALL.getFromIndex(index);
    public static int getNum() => ALL.length;
}

/// <summary>A part of the story that can be started from, once it has been reached.</summary>
public class ModelChapter(string id, ModelChapterGroup modelGroup, ModelStoryCheckpoint modelSong, int index) : ModelBase(id)
{
    public readonly ModelChapterGroup modelGroup = modelGroup;
    /// <summary>Where play starts.</summary>
    public readonly ModelStoryCheckpoint modelSong = modelSong;
    /// <summary>
    /// Place in the table across the groups, not within one.
    /// </summary>
    public readonly int index = index;

    /// <summary>
    /// Follows the index, so a chapter put in the middle of the table moves the preview frames of
    /// those after it.
    /// </summary>
    public int getFrameOfPreview() => index + 1;
}

public static class ModelChapterEnum
{
    public static readonly ModelChapter NULL = new("", Group.NULL, Level.NULL, -1);
    public static readonly Catalogue<ModelChapter> ALL = new(NULL);

    /// <summary>
    /// Within a group the rows stand in story order, which getFirstOfGroup and getLastOfGroup rely
    /// on. Two chapters may start from the same level, as both of ENDING do with EXTRA_1, so a
    /// level does not always point to a single chapter.
    /// </summary>
    public static readonly ModelChapter
        CHAPTER_TUTO_0 = create("mapTuto_0", Group.TUTO, Level.TUTORIAL),
        CHAPTER_TUTO_1 = create("mapTuto_1", Group.TUTO, Level.TUTO_1),
        CHAPTER_TUTO_2 = create("mapTuto_2", Group.TUTO, Level.TUTO_BOSS),
        CHAPTER_PARADISE_0 = create("mapParadise_0", Group.PARADISE, Level.FAKE_SONG_PARADISE_CREDITS),
        CHAPTER_PARADISE_1 = create("mapParadise_1", Group.PARADISE, Level.PARADISE_BOSS),
        CHAPTER_ISLAND_0 = create("mapIsland_0", Group.ISLAND, Level.VOLCAN_ENTRY_1),
        CHAPTER_ISLAND_1 = create("mapIsland_1", Group.ISLAND, Level.VOLCAN_ENTRY_2),
        CHAPTER_ISLAND_2 = create("mapIsland_2", Group.ISLAND, Level.FAKE_SONG_VOLCAN_CHAPTER_BOAT),
        CHAPTER_ISLAND_3 = create("mapIsland_3", Group.ISLAND, Level.FAKE_SONG_VOLCAN_CHAPTER_BARRACUDA),
        CHAPTER_VOLCANO_0 = create("mapVolcano_0", Group.VOLCANO, Level.VOLCAN_PART1_1),
        CHAPTER_VOLCANO_1 = create("mapVolcano_1", Group.VOLCANO, Level.VOLCAN_PART1_2),
        CHAPTER_VOLCANO_2 = create("mapVolcano_2", Group.VOLCANO, Level.FAKE_SONG_VOLCAN_PART_2),
        CHAPTER_VOLCANO_3 = create("mapVolcano_3", Group.VOLCANO, Level.FAKE_SONG_VOLCAN_ELEVATOR),
        CHAPTER_VOLCANO_4 = create("mapVolcano_4", Group.VOLCANO, Level.VOLCAN_PART2_2),
        CHAPTER_VOLCANO_5 = create("mapVolcano_5", Group.VOLCANO, Level.FAKE_SONG_VOLCAN_EXIT_TRIANGLE),
        CHAPTER_INDUSTRY_0 = create("mapIndustry_0", Group.INDUSTRY, Level.INDUSTRY_ENTRY_1),
        CHAPTER_INDUSTRY_1 = create("mapIndustry_1", Group.INDUSTRY, Level.INDUSTRY_PART1_1),
        CHAPTER_INDUSTRY_2 = create("mapIndustry_2", Group.INDUSTRY, Level.FAKE_SONG_INDUSTRY_GAMEPLAY_INTENSE),
        CHAPTER_INDUSTRY_3 = create("mapIndustry_3", Group.INDUSTRY, Level.FAKE_SONG_INDUSTRY_GAMEPLAY_HELICO),
        CHAPTER_INDUSTRY_4 = create("mapIndustry_4", Group.INDUSTRY, Level.INDUSTRY_PART3_2),
        CHAPTER_INDUSTRY_5 = create("mapIndustry_5", Group.INDUSTRY, Level.FAKE_SONG_INDUSTRY_TRIANGLE_ANIM),
        CHAPTER_TOWER_0 = create("mapTower_0", Group.TOWER, Level.INDUSTRY_PART4_1),
        CHAPTER_TOWER_1 = create("mapTower_1", Group.TOWER, Level.TOWER_BOSS_1),
        CHAPTER_TOWER_2 = create("mapTower_2", Group.TOWER, Level.TOWER_BOSS_2),
        CHAPTER_TOWER_3 = create("mapTower_3", Group.TOWER, Level.TOWER_BOSS_3),
        CHAPTER_ENDING_0 = create("mapEnding_0", Group.ENDING, Level.EXTRA_1),
        CHAPTER_ENDING_1 = create("mapEnding_1", Group.ENDING, Level.EXTRA_1),
        CHAPTER_CAVERN_0 = create("mapCavern_0", Group.CAVERN, Level.CAVERN_1),
        CHAPTER_CAVERN_1 = create("mapCavern_1", Group.CAVERN, Level.CAVERN_3),
        CHAPTER_CAVERN_2 = create("mapCavern_2", Group.CAVERN, Level.FAKE_SONG_CAVERN_ELEVATOR_OUT),
        CHAPTER_CAVERN_3 = create("mapCavern_3", Group.CAVERN, Level.PARADISE_ENTRY_1),
        CHAPTER_CAVERN_4 = create("mapCavern_4", Group.CAVERN, Level.PARADISE_ENTRY_BOSS),
        CHAPTER_CAVERN_5 = create("mapCavern_5", Group.CAVERN, Level.PARADISE_ENTRY_END);

    /// <summary>
    /// As with groups, the index is the length before adding. Group and level are read from their
    /// own tables, which must not need this one while they are set up.
    /// </summary>
    public static ModelChapter create(string id, ModelChapterGroup group, ModelStoryCheckpoint level) =>
        ALL.add(new ModelChapter(id, group, level, ALL.length));
    public static ModelChapter getFromId(string? id) => ALL.getFromId(id);
    public static ModelChapter getFromIndex(int index) => ALL.getFromIndex(index);
    public static int getNum() => ALL.length;

    /// <summary>
    /// Searches from the front in table order, so TUTO gives CHAPTER_TUTO_0. A group without
    /// chapters gives NULL, not null.
    /// </summary>
    public static ModelChapter getFirstOfGroup(ModelChapterGroup group) => Array.Find(ALL.toArray(), chapter => chapter.modelGroup.isEquals(group)) ?? NULL;
    /// <summary>
    /// Searches from the back: TUTO gives CHAPTER_TUTO_2, and a chapter appended to a group becomes
    /// its last without further changes.
    /// </summary>
    public static ModelChapter getLastOfGroup(ModelChapterGroup group) => Array.FindLast(ALL.toArray(), chapter => chapter.modelGroup.isEquals(group)) ?? NULL;
}
