/*
 * Plays the cavern map step by step and checks its hazards, its cages and the two maps that belong
 * to its later story. The test class opens the map and silences its song, so needles and diamonds
 * move only when beat() hands them a spawn. A test then places the hero or sends it to a node,
 * runs the game for a number of steps or until a condition holds, and reads links, collisions and
 * navigation. Story progress is global, so it is set before the code that reads it runs.
 */
using static Qvx.Game.ModelSpawnEnum;

namespace Qvx.Tests.Story;

/// <summary>What moves with the music of the cavern, and where it throws whoever it stings.</summary>
public sealed class CavernTests : IDisposable
{
    readonly MapGame game = new(ModelMapEnum.MAP_CAVERN);

    /// <summary>
    /// Looked up anew on each use, because MapGame.Map follows whichever map is open. After a
    /// switch to another kind of map this cast fails, which is why the paradise test casts for
    /// itself.
    /// </summary>
    static LogicMapCavern map => (LogicMapCavern)MapGame.Map;
    static LogicMapCavernAmbienceGamePlay props => map.logicAmbienceGameplay;

    // the tests are the beat
    public CavernTests()
    {
        // xUnit builds a new instance of the class for each test, so the song is stopped before
        // any of them sends a beat; a spawn from the song would shift whose turn it is.
        map.logicFadeOut.enabled = false;
        map.logicMusic.logicMusicAmbience.stopMusic();
    }

    public void Dispose() => game.Dispose();

    static void beat(ModelSpawn what) => props.onBeat(new MetaSpawn(what));

    [Theory]
    [InlineData("nodeCavernBottom4", "nodeCavernBottom5", false)]
    [InlineData("nodeCavernBottom8", "nodeCavernBottom9", true)]
    [InlineData("nodeCavernPlatform1", "nodeCavernPlatform2", true)]
    [InlineData("nodeCavernPlatform6", "nodeCavernPlatform7", true)]
    [InlineData("nodeCavernTop3", "nodeCavernTop4", true)]
    [InlineData("nodeCavernTop5", "nodeCavernTop6", true)]
    [InlineData("nodeCavernTop7", "nodeCavernTop8", true)]
    [InlineData("nodeCavernTop10", "nodeCavernTop11", true)]
    [InlineData("nodeCavernTop12", "nodeCavernTop13", true)]
    public void Whoever_is_stung_flies_back_or_forward_where_the_way_has_closed(string from, string to, bool closes)
    {
        var (last, next) = (MapGame.Node(from), MapGame.Node(to));
        map.linkBetween(last, next).isEnabled = true;
        map.logicNavigateInMap.quickPlaceHeroOnNode(last);
        game.Run(2);
        map.logicNavigateInMap.selectNode(next);
        // Where the way closes, this waits until the link is disabled. Where it stays open, the
        // link is enabled from the start, so the hero must also be more than 30 to the right of
        // its first node; otherwise it would be hit while still standing there.
        game.RunUntil(() => map.linkBetween(last, next).isEnabled != closes && (closes || MapGame.Hero.px > last.x + 30), "it is on its way", 60);
        map.logicCol.getHitByEnemy(map.logicCol.allCols[0]);
        game.Run(20);
        game.RunUntil(() => map.logicNavigateInMap.enabled, "it lands", 200);
        // The throw goes to the node that can still be reached: back to the last one over an open
        // link, forward to the next one if the link has closed behind the hero.
        Assert.Same(closes ? next : last, map.logicNavigateInMap.currentNode);
    }

    [Fact]
    public void Needles_come_down_and_go_in_turn_and_sting_only_below()
    {
        var needles = props.listBeamGroup[0].list;
        bool isUp(LogicMapCavernBeam needle) => needle.visual.currentFrame == needle.visual.totalFrames;
        // the song may have begun
        foreach (var early in needles.Where(needle => !isUp(needle))) early.onBeat();
        // Gives needles that were on their way time to reach their last frame, which is what
        // counts as up.
        game.Run(60);
        beat(PREVIEW_BEAT_BIG);
        Assert.All(needles, needle => Assert.True(isUp(needle)));

        beat(PREVIEW_BEAT_SMALL);
        // Single also proves that a small beat moves one needle and no more.
        var first = needles.Single(needle => !isUp(needle));
        map.logicNavigateInMap.quickPlaceHeroOnNode(map.bottom(4));
        map.actorMapLogic.controlFromMap.enabled = false;
        // The needle's x is relative to its group, so the group's own x is added to put the hero
        // right under it.
        MapGame.Hero.setPos(first.visual.x + map.get("beamGroup0").x, map.bottom(4).y);
        // The sting comes between step 40 and step 55 after the beat: a needle that has only begun
        // to move does no harm yet.
        game.Run(40);
        Assert.False(map.logicCol.hit);
        game.Run(15);
        Assert.True(map.logicCol.hit);

        // As many beats as there are needles, on top of the one already sent: the other needles
        // get one turn each and come down, and the first gets its second turn and goes up again.
        foreach (var _ in needles) beat(PREVIEW_BEAT_SMALL);
        game.Run(80);
        Assert.All(needles, needle => Assert.Equal(needle == first, isUp(needle)));
    }

    [Fact]
    public void Diamonds_burst_by_fours_and_finish_what_they_began()
    {
        var diamonds = props.logicDiamondGroup.list;
        beat(EXPLODING_SPIKES);
        game.Run(121);
        Assert.True(diamonds[0].isColEnabled());
        Assert.False(diamonds[1].isColEnabled());
        // its turn comes again, too early
        for (var i = 0; i < 4; i++) beat(EXPLODING_SPIKES);
        Assert.True(diamonds[0].isColEnabled());
        // No step passes during the four beats, so diamond 0 is called again in the middle of its
        // burst. It still ends by step 196 after its first beat, so the second call has not begun
        // the burst anew.
        game.Run(75);
        Assert.False(diamonds[0].isColEnabled());
    }

    [Fact]
    public void A_web_holds_whoever_runs_into_it_and_lets_it_walk_back()
    {
        map.logicNavigateInMap.quickPlaceHeroOnNode(map.bottom(13));
        game.Run(2);
        map.logicNavigateInMap.selectNode(map.bottom(15));
        game.RunUntil(() => map.logicColWeb.hit, "it sticks", 60);
        Assert.False(map.logicNavigateInMap.enabled);
        game.RunUntil(() => MapGame.IsOn(map.bottom(13)), "it is back", 120);
    }

    [Fact]
    public void Birds_are_still_while_a_corner_flies_home_and_then_there_is_a_way()
    {
        var wayUp = map.linkBetween(map.middle(12), map.top(0));
        var birds = map.logicMapCavernMiddleCage;
        // The level must be newly complete before checkNewlyComplete() runs, for that is what sets
        // the corner flying.
        LogicMapCavern.levelOf(ModelStoryCheckpointEnum.CAVERN_3).complete(0);
        map.logicMapCavernFirstTriangleSave.checkNewlyComplete();
        game.RunUntil(() => birds.birdHitCageVolume == 0, "they listen", 600);
        // The link is read while the birds are silent, in the middle of the scene; it opens only
        // by the time the hero may walk again.
        Assert.False(wayUp.isEnabled);
        game.RunUntil(() => map.logicNavigateInMap.enabled, "everybody is back");
        Assert.Equal(1, birds.birdHitCageVolume);
        Assert.True(wayUp.isEnabled);
    }

    [Fact]
    public void An_older_cage_is_a_way_after_the_third_push_and_an_older_friend_lifts_the_hero()
    {
        var (way, place) = (map.linkBetween(map.top(4), map.top(5)), new MovieClip());
        map.clip.addChild(place);
        var cage = new LogicMapCavernTopCage01(place, map, way);
        for (var push = 0; push < 3; push++)
        {
            // Read before each push, so the way is proved closed after none, one and two pushes,
            // and open only after the third.
            Assert.False(way.isEnabled);
            cage.HitCage();
            Assert.False(map.logicNavigateInMap.enabled);
            game.RunUntil(() => map.logicNavigateInMap.enabled, "it is still again", 600);
        }
        Assert.True(way.isEnabled);

        LogicMapCavern.levelOf(ModelStoryCheckpointEnum.CAVERN_3).complete(0);
        var friend = new LogicMapCavernFriendHelpYou(place, map, map.top(4), map.top(9));
        friend.TravelUp();
        game.RunUntil(() => MapGame.IsOn(map.top(9)), "it is far above", 900);
    }

    [Theory]
    [InlineData(false)]
    [InlineData(true)]
    public void The_way_to_the_last_corner_is_there_until_the_tree_opens(bool isOpen)
    {
        var story = MetaGameProgress.instance.metaStoryProgress;
        if (isOpen) story.completeUpToSongAndIncluding(ModelStoryCheckpointEnum.PARADISE_ENTRY_1, false);
        // Clears the marks of fresh completion, so the map opens on a tree that was finished
        // earlier.
        story.metaSongGroup.ClearNewlyCompletedFlags();
        story.lastEnteredSong = ModelStoryCheckpointEnum.PARADISE_ENTRY_1;
        UI_Map.current!.SwitchMap(ModelMapEnum.MAP_PARADISE_ENTRY, 0);
        game.RunUntil(() => UI_Map.current?.logicMap is LogicMapParadise_Entry { logicNavigateInMap.enabled: true }, "the map opens");
        var entry = (LogicMapParadise_Entry)MapGame.Map;
        foreach (var name in new[] { "spider0", "lastPathMc", "exitCamSpot" }) Assert.Equal(!isOpen, entry.get(name).visible);
        Assert.Equal(!isOpen, entry.logicSpider.enabled);
    }

    [Fact]
    public void The_older_shaft_has_no_end_in_either_direction()
    {
        var shaft = map.actor!.addComponent(new LogicCavernBossBackground());
        map.actor.addComponent(new LogicCavernBoss());
        shaft.start();
        Assert.Equal([0, -1474], shaft.backList.Select(picture => picture.py));
        // Two pictures 1474 apart are laid around the camera, the first at the nearest multiple of
        // 1474 at or below its y. For 3000 that is 2 * 1474 = 2948, and for -10 it is -1474.
        foreach (var (y, first) in new[] { (-10f, -1474f), (10, 0), (3000, 2948) })
        {
            CameraFlash.mainCamera.setPos(0, y);
            shaft.update();
            Assert.Equal([first, first + 1474], shaft.backList.Select(picture => picture.py));
        }
        // Nothing is asserted after this; the test passes if shaft and boss run 700 steps without
        // throwing.
        game.Run(700);
    }
}
