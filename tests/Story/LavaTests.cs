/*
 * Plays the real volcano map and checks where the hero lands when he jumps on or off its four
 * moving lids and along a chain of further lids. The constructor stops the music, so that a test
 * moves the lids itself through movePlatform or moveAllPlatform, or starts the song again. Most
 * tests go the same way: bring puts a lid at a place, stand puts the hero on a node, and jump
 * picks a side and waits for the landing. The waits are counted in game steps and fail when their
 * limit is used up.
 */
namespace Qvx.Tests.Story;

/// <summary>Lids on hot wax: where one may jump, and what happens to those who jump anyway.</summary>
public sealed class LavaTests : IDisposable
{
    readonly MapGame game = new(ModelMapEnum.MAP_VOLCAN_PART1);

    /// <summary>
    /// Looked up anew at each use from the map that is open, so the game field must have been built
    /// before; field initializers run ahead of the constructor body, which already needs it.
    /// </summary>
    static LogicMapVolcan_Part1 map => (LogicMapVolcan_Part1)MapGame.Map;
    /// <summary>
    /// In the order of their numbers: the theories count lids from 1 and take lids[lid - 1].
    /// </summary>
    static LogicMapVolcan_Part1_LavaPlatform[] lids => [map.platform1, map.platform2, map.platform3, map.platform4];

    // the tests are the beat
    public LavaTests() => map.logicMusic.currentMusic!.stopMusic();

    public void Dispose() => game.Dispose();

    /// <summary>
    /// Moves the lid at most once. The place is compared while the lid rests; if it is elsewhere, a
    /// single movePlatform must take it there within 30 steps, or the test fails.
    /// </summary>
    void bring(LogicMapVolcan_Part1_LavaPlatform lid, int place)
    {
        game.RunUntil(() => !lid.inTransition, "it rests", 30);
        if (lid.currentPos == place) return;
        lid.movePlatform();
        game.RunUntil(() => lid.currentPos == place && !lid.inTransition, "it swims there", 30);
    }

    /// <summary>
    /// Puts the hero on the node without a walk; the two steps let the game take in the new place
    /// before a jump is asked for.
    /// </summary>
    void stand(string node)
    {
        map.logicNavigateInMap.quickPlaceHeroOnNode(MapGame.Node(node));
        game.Run(2);
    }

    /// <summary>
    /// A jump may end where it began, and then the landing alone would prove nothing. So navigation
    /// must be off after 20 steps, which shows that the hero is under way, before the wait for the
    /// landing starts.
    /// </summary>
    void jump(bool toTheRight, string lands)
    {
        map.logicNavigateInMap.NavigateInStorySelect(toTheRight);
        game.Run(20);
        Assert.False(map.logicNavigateInMap.enabled, "nobody has jumped");
        game.RunUntil(() => MapGame.IsOn(MapGame.Node(lands)) && map.logicNavigateInMap.enabled, "it lands on " + lands, 200);
    }

    /// <summary>
    /// A row whose landing node is its starting node is a jump that fails: with lid 1 at place 0
    /// the hero gets from entryNode18 to lavaPlatform1, with the lid at place 1 he is back on
    /// entryNode18.
    /// </summary>
    [Theory]
    [InlineData(1, "entryNode18", 0, "lavaPlatform1")]
    [InlineData(1, "entryNode18", 1, "entryNode18")]
    [InlineData(2, "nodePart1_1", 0, "lavaPlatform2")]
    [InlineData(2, "nodePart1_1", 1, "lavaPlatform2")]
    [InlineData(3, "nodePart2_1", 0, "lavaPlatform3")]
    [InlineData(3, "nodePart2_1", 1, "nodePart2_1")]
    [InlineData(4, "nodePart3_4", 0, "lavaPlatform4")]
    public void One_gets_on_where_the_lid_is(int lid, string from, int place, string lands)
    {
        bring(lids[lid - 1], place);
        stand(from);
        jump(false, lands);
        // The lid must carry the hero exactly when he landed on it; after a failed jump it must
        // not hold on to him.
        Assert.Equal(lands == $"lavaPlatform{lid}", lids[lid - 1].heroFollowNode);
    }

    [Fact]
    public void A_lamp_shows_the_way_in_the_dark_once_a_bar()
    {
        // An effect counts while it is not destroyed and stands at exactly the coordinates of the
        // lantern's picture, which tells it from effects elsewhere on the map.
        static int ghosts() => GameScene.instance.fxManager.actorList.OfType<GameEffectPlayOnce>().Count(
            fx => !fx.destroyed && fx.px == map.nodeLantern.visual!.x && fx.py == map.nodeLantern.visual.y);
        // The constructor stopped the song, and this test needs its beat.
        map.logicMusic.currentMusic!.playIfStopped();
        for (var bar = 0; bar < 2; bar++)
        {
            game.RunUntil(() => ghosts() > 0, "somebody is there", 400);
            game.RunUntil(() => ghosts() == 0, "and is gone", 60);
        }
    }

    [Fact]
    public void A_held_arrow_walks_to_the_edge_and_not_over_it()
    {
        // The key stays down for 60 steps after the arrival. IsOn fails while navigation is off or
        // a destination is set, so a hero who walked on or was in the air at the second check
        // would be noticed.
        void hold(string from, string to)
        {
            stand(from);
            Input.Send(Key.Left, true);
            game.RunUntil(() => MapGame.IsOn(MapGame.Node(to)), "it walks on", 300);
            game.Run(60);
            Assert.True(MapGame.IsOn(MapGame.Node(to)));
            Input.Send(Key.Left, false);
            game.Run(2);
        }
        // With the lid at place 1, a jump from entryNode18 would fail, so that node is the edge at
        // which the second walk has to end.
        bring(map.platform1, 1);
        hold("entryNode13", "entryNode16");
        hold("entryNode17", "entryNode18");
    }

    /// <summary>
    /// Here too, landing on one's own lid means that the jump failed. Lid 3 is the one that is left
    /// to the right: at place 1 it leads to nodePart3_0, at place 0 to nodePart2_1.
    /// </summary>
    [Theory]
    [InlineData(1, 1, "nodePart1_0")]
    [InlineData(1, 0, "lavaPlatform1")]
    [InlineData(2, 0, "nodePart2_0")]
    [InlineData(2, 1, "nodePart2_0")]
    [InlineData(3, 1, "nodePart3_0")]
    [InlineData(3, 0, "nodePart2_1")]
    [InlineData(4, 1, "nodePart4_0")]
    [InlineData(4, 0, "lavaPlatform4")]
    public void One_gets_off_where_there_is_land(int lid, int place, string lands)
    {
        var rides = lids[lid - 1];
        bring(rides, place);
        stand($"lavaPlatform{lid}");
        jump(lid == 3, lands);
        Assert.Equal(lands == $"lavaPlatform{lid}", rides.heroFollowNode);
    }

    [Fact]
    public void A_lid_carries_whoever_stands_on_it_and_makes_up_for_a_beat_missed_by_a_bath()
    {
        bring(map.platform1, 0);
        stand("entryNode18");
        jump(false, "lavaPlatform1");
        var x = MapGame.Hero.px;
        // At place 0 there is no land to the left of lid 1, so this jump ends in the lava, and the
        // lid stops meanwhile.
        map.logicNavigateInMap.NavigateInStorySelect(false);
        game.RunUntil(() => map.platform1.stopped, "it holds still", 5);
        game.Run(60);
        // This beat falls into the time when the lid is stopped: its place stays 0 at first. No
        // second beat is given, so reaching place 1 below shows that the missed one was made up
        // for.
        map.moveAllPlatform();
        Assert.Equal(0, map.platform1.currentPos);
        game.RunUntil(() => map.platform1.currentPos == 1, "it swims on", 200);
        game.Run(15);
        // x was taken on the lid at place 0; the hero has to have been carried 260 to 300 to the
        // left without a step of his own.
        Assert.InRange(MapGame.Hero.px, x - 300, x - 260);
    }

    /// <summary>
    /// A hop from lid 2 to lid 3 works if the position of the target is not the greater one: 3 to 3
    /// and 3 to 1 land on the next lid, 1 to 2 and 2 to 3 end on the lid one came from.
    /// </summary>
    [Theory]
    [InlineData(3, 3, "Lava_Chain_03_Node")]
    [InlineData(3, 1, "Lava_Chain_03_Node")]
    [InlineData(1, 2, "Lava_Chain_02_Node")]
    [InlineData(2, 3, "Lava_Chain_02_Node")]
    public void In_the_queue_one_hops_level_or_down(int from, int to, string lands)
    {
        var chain = map.lavaChain;
        (chain.allLavaChainNode[2].Position, chain.allLavaChainNode[3].Position) = (from, to);
        // Init comes after the positions are set, so that the chain starts from them.
        chain.Init();
        stand("Lava_Chain_02_Node");
        jump(false, lands);
        // The lid that should carry the hero is found by the digit in the name of the landing
        // node: index 3 for Lava_Chain_03_Node, otherwise 2.
        var lid = chain.allLavaChainNode[lands.Contains('3') ? 3 : 2];
        Assert.True(lid.heroFollowNode && !chain.stopped);
        // and it goes along
        for (var beat = 0; beat < 3; beat++)
        {
            map.moveAllPlatform();
            game.RunUntil(() => !chain.stopped, "all have arrived", 45);
            Assert.Equal(lid.node.y, MapGame.Hero.py, 3f);
        }
    }

    [Fact]
    public void Whoever_steps_back_in_the_queue_is_let_go()
    {
        var chain = map.lavaChain;
        // Both lids at the same position make the hop level in both directions, so that neither
        // jump can fail for its height.
        chain.allLavaChainNode[1].Position = chain.allLavaChainNode[2].Position = 2;
        chain.Init();
        stand("Lava_Chain_01_Node");
        jump(false, "Lava_Chain_02_Node");
        jump(true, "Lava_Chain_01_Node");
        Assert.False(chain.allLavaChainNode[2].heroFollowNode);
        jump(true, "nodePart4_0");
        // If a lid still held the hero after he got to land, it could drag him off within these
        // steps.
        game.Run(30);
        Assert.True(MapGame.IsOn(MapGame.Node("nodePart4_0")));
    }

    /// <summary>So many steps from one press to the next. A fall lasts as long as a bar, so each beat may come while somebody is in the air.</summary>
    [Theory]
    [InlineData(26)]
    [InlineData(30)]
    [InlineData(34)]
    [InlineData(38)]
    [InlineData(42)]
    [InlineData(47)]
    [InlineData(53)]
    [InlineData(60)]
    [InlineData(71)]
    [InlineData(90)]
    public void Whoever_presses_in_a_steady_rhythm_gets_across(int rhythm)
    {
        // Counted in steps: a beat every 115, a key held for 6, and at most 3000 for each stretch.
        // mostFalls is the number of falls allowed at one place.
        const int bar = 115, press = 6, mostFalls = 5, patience = 3000;
        foreach (var (from, to) in new[] { ("entryNode18", "nodePart2_1"), ("nodePart3_4", "nodePart5_0") })
        {
            stand(from);
            var (place, falls, isFalling) = (MapGame.Node(from), 0, false);
            // Both stretches lead to the left, so the hero has arrived once his px is no more than
            // 1 above that of the goal.
            for (var step = 0; MapGame.Hero.px > MapGame.Node(to).x + 1; step++)
            {
                Assert.InRange(step, 0, patience);
                // With a rhythm of 26 the key goes down at steps 0, 26 and 52 and up at 6, 32 and
                // 58.
                if (step % rhythm is 0 or press) Input.Send(Key.Left, step % rhythm == 0);
                if (step % bar == 0) map.moveAllPlatform();
                game.Run(1);
                var wasFalling = isFalling;
                // A fall shows by a live LogicRotate with a negative speed on the hero. It is
                // counted when it begins, not for every step it lasts.
                isFalling = MapGame.Hero.components.Exists(part => part is LogicRotate { destroyed: false, rotateSpeed: < 0 });
                if (isFalling && !wasFalling) Assert.InRange(++falls, 1, mostFalls);
                // A new place starts the count of falls again; landing where one was before does
                // not.
                if (MapGame.Navigation.currentNode is { } here && MapGame.IsOn(here) && here != place) (place, falls) = (here, 0);
            }
            // The loop can end while the key is down, and the next stretch must not begin with it
            // held.
            Input.Send(Key.Left, false);
        }
    }
}
