/*
 * Opens the small world from which chapters are chosen and checks its locks, its walking order and
 * its swipes. The class opens the map for each test and disposes of it afterwards. Progress is
 * changed in the global story data, and reopen() then loads the map again so that its locks and
 * links are built from the new state. Key presses and mouse input are followed until
 * world.modelChapter shows where they led.
 */
using static Qvx.Game.ModelStoryCheckpointEnum;
using Map = Qvx.Game.ModelMapEnum;

namespace Qvx.Tests.Story;

/// <summary>The little world of all chapters.</summary>
public sealed class ChapterTests : IDisposable
{
    readonly MapGame game = new(Map.MAP_STORY_SELECT);

    /// <summary>
    /// Read through MapGame.Map each time, since reopen() puts a new map in place of the old one.
    /// </summary>
    static LogicMapStorySelect world => (LogicMapStorySelect)MapGame.Map;
    /// <summary>
    /// The numbers of the locks still to be seen on the later chapter, so a shorter list means that
    /// more of it is open.
    /// </summary>
    static IEnumerable<int> locks =>
        Enumerable.Range(0, 5).Where(i => ((MovieClip)world.clip.getChildByName("mapCavern")!).getChildByName("lock_" + i)!.visible);

    public void Dispose() => game.Dispose();

    void reopen()
    {
        UI_Map.current!.SwitchMap(Map.MAP_STORY_SELECT, 0);
        game.RunUntil(() => UI_Map.current?.logicMap is { logicNavigateInMap.enabled: true }, "the world opens");
    }

    static void reach(ModelStoryCheckpoint level) =>
        MetaGameProgress.instance.metaArcadeProgress.getFromDiff(ModelGameDifficultyEnum.NORMAL)!.getSongProgressFromOnModel(level).setUnlockedByStory();

    [Fact]
    public void The_later_chapter_opens_as_far_as_it_has_been_reached()
    {
        Assert.Equal([0, 1, 2, 3, 4], locks);
        Assert.True(MapGame.Node("mapCavern_0").right.isNull);
        reach(CAVERN_2);
        reopen();
        Assert.Equal([1, 2, 3, 4], locks);
        // The same level that takes away lock 0 also gives the first node its neighbour on the
        // right, which was null before.
        Assert.Same(MapGame.Node("mapCavern_1"), MapGame.Node("mapCavern_0").right);
        MetaGameProgress.instance.metaStoryProgress.hasCompletedYorvPelaxin = true;
        reopen();
        Assert.Empty(locks);
    }

    [Fact]
    public void Past_the_end_of_a_row_the_hero_jumps_and_the_world_turns()
    {
        void go(Key key, string to)
        {
            game.Press(key);
            // The hero can arrive before the world has finished turning, so both are awaited
            // before the next key.
            game.RunUntil(() => world.isReady() && MapGame.IsOn(MapGame.Node(to)), to, 200);
            game.Run(2);
            Assert.Equal(to, world.modelChapter.id);
        }
        go(Key.Right, "mapTuto_1");
        go(Key.Right, "mapTuto_2");
        go(Key.Right, "mapParadise_0");
        Assert.Equal(21, world.clip.currentFrame);
        Assert.InRange(MapGame.Hero.px, 500, 780);
        go(Key.Left, "mapTuto_2");
        // The hero is in the first group again, so there is nothing to turn back to and the world
        // stays ready.
        world.prevChapterGroup();
        Assert.True(world.isReady());
    }

    [Theory]
    [InlineData(true, "mapTuto_1")]
    [InlineData(false, "mapTuto_0")]
    public void A_swipe_drags_the_world_unless_something_lies_over_it(bool isFree, string reached)
    {
        // With a holder on the world the same drag of 200 to the left changes nothing, and the
        // chapter stays mapTuto_0.
        if (!isFree) world.hold(this);
        Input.SendMouse(900, 360);
        game.Run(1);
        Input.Send(MouseButton.Left, true);
        game.Run(2);
        Input.SendMouse(700, 360);
        game.Run(2);
        Input.Send(MouseButton.Left, false);
        game.Run(100);
        Assert.Equal(reached, world.modelChapter.id);
    }
}
