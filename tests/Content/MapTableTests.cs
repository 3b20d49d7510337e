/*
 * Checks the tables behind the maps: the documents and songs each map loads, its script, the
 * backgrounds, and the chapters with their groups. Lookups outside a table give null rows, and
 * steps past the first or last group stay where they are, so callers need no range checks of their
 * own.
 */
using Qvx.Game;
using BackGround = Qvx.Game.ModelBackGroundEnum;
using Fla = Qvx.Game.ModelFlaEnum;
using Group = Qvx.Game.ModelChapterGroupEnum;
using Map = Qvx.Game.ModelMapEnum;

namespace Qvx.Tests.Content;

public class MapTableTests
{
    public MapTableTests() => GameStatics.reset();

    [Fact]
    public void Maps_name_what_they_load()
    {
        Assert.Equal(22, Map.getNum());
        Assert.Equal(
            [Fla.QVX_MAPVOLCAN_ENTRY, Fla.QVX_MAPVOLCAN_ENTRY_BG_01, Fla.QVX_MAPVOLCAN_ENTRY_BG_02, Fla.QVX_MAPVOLCAN_ENTRY_BG_05,
                Fla.QVX_MAPFRIENDS, Fla.QVX_MAP_DARKHOLE],
            Map.MAP_VOLCAN_ENTRY.flasToLoad);
        Assert.Equal(6, Map.MAP_VOLCAN_EXIT.flasToLoad.Length);
        Assert.Same(ModelFlashAnimationEnum.FX_OPEN_NODE_CAVERN, Map.MAP_PARADISE_ENTRY_END.openNodeAnim);
        Assert.Empty(Map.MAP_STORY_SELECT.getSongsToLoad());
        Assert.Equal(3, Map.MAP_INDUSTRY_PART3.getSongsToLoad().Count);
        // The same list is returned again, so a caller that changed it would change it for later
        // callers.
        Assert.Same(Map.MAP_INDUSTRY_PART3.getSongsToLoad(), Map.MAP_INDUSTRY_PART3.getSongsToLoad());
    }

    [Fact]
    public void Every_map_makes_a_script_of_its_own()
    {
        // Scripts must be creatable without an argument to work on, so createLogic may store the
        // null but not use it.
        var scripts = Map.ALL.toArray().Select(map => map.createLogic(null!)).ToArray();
        // Two maps sharing a script type would make the distinct count smaller.
        Assert.Equal(scripts.Length, scripts.Select(script => script.GetType()).Distinct().Count());
    }

    [Fact]
    public void Grounds_outside_the_table_are_never_found()
    {
        Assert.True(BackGround.getFromIndex(28).isNull);
        // Even the null map yields a real background.
        Assert.False(Map.NULL.getRandomBackground().isNull);
        Assert.True(BackGround.getFromId("white").isNull);
        Assert.Equal("Background #1385509", BackGround.STANDARD_1.toString());
        // The number in the name is not the index.
        Assert.Same(BackGround.BACK_7, BackGround.getFromIndex(5));
    }

    [Fact]
    public void Chapters_stand_in_groups_that_end_at_both_sides()
    {
        Assert.Same(Group.TUTO, Group.TUTO.getPrev());
        Assert.Same(Group.CAVERN, Group.ENDING.getNext());
        // CAVERN is the last group, although its neighbour before it is called ENDING.
        Assert.Same(Group.CAVERN, Group.CAVERN.getNext());
        Assert.Same(ModelChapterEnum.CHAPTER_ENDING_0, Group.ENDING.getFirstChapterOfGroup());
        Assert.Same(ModelChapterEnum.CHAPTER_CAVERN_5, Group.CAVERN.getLastChapterOfGroup());
        // A null group answers with the null chapter, not with null.
        Assert.Same(ModelChapterEnum.NULL, Group.NULL.getFirstChapterOfGroup());
        Assert.Equal(4, ModelChapterEnum.CHAPTER_PARADISE_0.getFrameOfPreview());
        Assert.Equal("mapParadise_0", ModelChapterEnum.getFromIndex(3).id);
    }
}
