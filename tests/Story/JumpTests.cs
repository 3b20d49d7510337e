/*
 * Checks the ways of moving that are not plain walking: jumps, springs and the wheel. The helper
 * row() sets up three linked nodes and a log of the nodes reached, and lets each test add its
 * jumps before the map starts. The spring and wheel tests set up nodes of their own in the same
 * callback, or use a finished map. The hero is then followed step by step through the condition
 * given to RunUntil, which also records its highest point or checks its path.
 */
using Map = Qvx.Game.ModelMapEnum;

namespace Qvx.Tests.Story;

/// <summary>Ways that are not walked. The picture has a row of nodes, and a wheel of springs.</summary>
public class JumpTests
{
    static readonly string[] NODES = ["nodePart1_0", "nodePart1_1", "nodePart1_2"];

    /// <summary>Three nodes in a row; what happens on them is written down.</summary>
    static (MapGame, List<string>) row(Action<LogicMap, MetaMapNode[]> build)
    {
        // Shared by the nodes and the test: each node writes its name here when it is reached, so
        // the list shows both order and repeats. The caller gets the game as well and has to
        // dispose of it.
        var log = new List<string>();
        var game = new MapGame(Map.MAP_INDUSTRY_ENTRY, map =>
        {
            var nodes = NODES.Select(map.createAndAddNode).ToArray();
            map.createLinksForAllNodesInOrder(new VectorFlash<MetaMapNode>(nodes));
            foreach (var node in nodes)
                map.logicEnterNodes.addLogicEnternode(new LogicEnterNodeGeneric(node, reached: () => log.Add(node.name)));
            map.metaMapGraph.startingNode = nodes[0];
            // Runs last, when nodes and links are there for the jumps to replace.
            build(map, nodes);
        });
        return (game, log);
    }

    [Fact]
    public void A_jump_goes_high_lands_exactly_and_is_told_once()
    {
        MetaMapLink? link = null;
        var (game, log) = row((map, nodes) =>
        {
            link = map.metaMapGraph.getLink(nodes[0], nodes[1])!;
            map.addJumpsRemoveLinkAfter(link);
            // to another node than the one that is meant: it stays silent
            map.addJumpsOneWay(nodes[0], nodes[2]);
        });
        using (game)
        {
            var (from, to) = (MapGame.Node(NODES[0]), MapGame.Node(NODES[1]));
            // The y axis points down, so the highest point of the jump is the smallest y seen.
            var highest = from.y;
            game.Press(Key.Right);
            game.RunUntil(() =>
            {
                highest = Math.Min(highest, MapGame.Hero.py);
                // Checked in every step, so the hero may not swing out past either node, not even
                // for a moment.
                Assert.InRange(MapGame.Hero.px, from.x - 0.1f, to.x + 0.1f);
                return MapGame.IsOn(to);
            }, "it lands", 40);
            Assert.InRange(highest, from.y - 76, from.y - 70);
            Assert.Equal((to.x, to.y), (MapGame.Hero.px, MapGame.Hero.py));
            game.Press(Key.Left, 10);
            // The link was removed by the jump, so Left leads nowhere and the hero stays.
            Assert.True(MapGame.IsOn(to) && !link!.isEnabled);
            Assert.Equal([NODES[1]], log);
        }
    }

    [Fact]
    public void A_scene_that_begins_in_the_air_keeps_the_hero()
    {
        var (game, log) = row((map, nodes) => map.addJumps(nodes[0], nodes[1]));
        using (game)
        {
            game.Press(Key.Right, 10);
            // Taken while the hero is in the air: the jump is still finished and reported, but
            // navigation must stay off afterwards.
            MapGame.Map.hold(game);
            game.RunUntil(() => log.Count > 0, "it lands", 40);
            game.Press(Key.Right, 10);
            Assert.False(MapGame.Navigation.enabled);
            MapGame.Map.release(game);
            // The key pressed during the hold has not been saved up; otherwise the hero would be
            // on its way to the third node.
            Assert.True(MapGame.IsOn(MapGame.Node(NODES[1])));
        }
    }

    [Fact]
    public void A_jump_follows_a_node_that_moves()
    {
        var (game, log) = row((map, nodes) => map.AddJumpsToMovingNode(nodes[0], nodes[1]));
        using (game)
        {
            var to = MapGame.Node(NODES[1]);
            game.Press(Key.Right);
            game.RunUntil(() =>
            {
                // Landing is tested before the node is moved, so the node rests from the step in
                // which the hero arrives and the two heights can be compared.
                if (MapGame.IsOn(to)) return true;
                to.y += 3;
                return false;
            }, "it lands", 40);
            Assert.Equal(to.y, MapGame.Hero.py, 0.01f);
            Assert.Equal([NODES[1]], log);
        }
    }

    [Fact]
    public void A_spring_carries_the_hero_down_and_throws_it_to_a_place_without_a_way_back()
    {
        var log = new List<string>();
        using var game = new MapGame(Map.MAP_INDUSTRY_PART1, map =>
        {
            var (low, high) = (map.createAndAddNode("nodePart1_13"), map.createAndAddNode("nodePart2_0"));
            // The pair is linked like any other; addSpring then makes the way upwards a throw and
            // leaves none back, as the Down key shows later.
            map.metaMapGraph.createAndAddLink2(low, high);
            map.metaMapGraph.startingNode = low;
            var spring = map.addSpring(low, high);
            spring.callbackOnLeaving = new Callback(() => log.Add("leaves"));
            spring.callbackOnStartSpring = new Callback(() => log.Add("up"));
            spring.callbackOnEndSpring = new Callback(() => log.Add("down"));
            map.logicEnterNodes.addLogicEnternode(new LogicEnterNodeGeneric(high, reached: () => log.Add("reached")));
        });
        var (from, to) = (MapGame.Node("nodePart1_13"), MapGame.Node("nodePart2_0"));
        game.Press(Key.Up);
        game.RunUntil(() => MapGame.IsOn(to), "it lands", 80);
        Assert.Equal(to.y, MapGame.Hero.py);
        game.Press(Key.Down, 30);
        Assert.True(MapGame.IsOn(to));
        // The spring reports leaving, then the start and end of its movement, and only after that
        // does the upper node report the hero.
        Assert.Equal(["leaves", "up", "down", "reached"], log);
    }

    [Fact]
    public void Up_on_a_spring_is_a_bounce_and_the_next_waits_for_the_ground()
    {
        using var game = new MapGame(Map.MAP_INDUSTRY_PART1, map =>
        {
            map.metaMapGraph.startingNode = map.createAndAddNode("nodePart1_13");
            map.logicEnterNodes.addLogicEnternode(new LogicSpringOnPlace(map, map.metaMapGraph.startingNode));
        });
        var node = MapGame.Node("nodePart1_13");
        var (highest, steps) = (node.y, 0);
        game.Press(Key.Up);
        game.RunUntil(() =>
        {
            // Up is pressed again every sixth step while the hero is in the air. A press that
            // counted would lift it above the 201 allowed or delay the landing beyond 80 steps.
            if (++steps % 6 == 0) game.Press(Key.Up, 1);
            highest = Math.Min(highest, MapGame.Hero.py);
            return MapGame.IsOn(node);
        }, "it lands", 80);
        Assert.InRange(highest, node.y - 201, node.y - 190);
    }

    [Theory]
    [InlineData(true)]
    [InlineData(false)]
    public void A_wheel_carries_the_hero_a_quarter_a_beat_to_the_top_and_drops_it_behind(bool getsOff)
    {
        JumpWheel? wheel = null;
        using var game = new MapGame(Map.MAP_INDUSTRY_ENTRY, map =>
        {
            var (entry, next, drop) = (map.createAndAddNode("nodePart1_3"), map.createAndAddNode("nodePart2_0"), map.createAndAddNode("nodePart1_Return_0"));
            map.metaMapGraph.startingNode = entry;
            wheel = new JumpWheel(map, map.getLvlNodeVisual("anim_JumpWheel")!, entry, next, drop, JumpWheel.SIDE.RIGHT);
            // The springs are numbered from 1 without a gap; the loop ends at the first number
            // that has no clip.
            for (var i = 1; wheel.childMc!.getChildByName("jump0" + i) is MovieClip spring; i++) _ = new JumpWheelNode(map, wheel, spring);
        });
        var (top, drop) = (MapGame.Node("nodePart2_0"), MapGame.Node("nodePart1_Return_0"));
        game.Press(Key.Right, 10);
        Assert.True(MapGame.IsOn(MapGame.Node("nodePart1_3")), "a wheel at rest lets nobody on");
        void beat()
        {
            wheel!.onBeat();
            // Waits until the turn is over, with five steps to spare, so positions are read from a
            // wheel at rest.
            game.Run(JumpWheel.TURNED + 5);
        }
        // the hero by the wheel's middle
        (float X, float Y) seat() => (MapGame.Hero.px - wheel!.animJumpWheel.x, MapGame.Hero.py - wheel.animJumpWheel.y);
        // Sets the wheel going; before this beat the same key did not get the hero on.
        beat();
        game.Press(Key.Right);
        // The nodes on the wheel bear the names of their springs, so the prefix shows that the
        // hero has boarded and is not still on its way.
        game.RunUntil(
            () => MapGame.Navigation is { enabled: true, HasDestination: false, currentNode: { } node } && node.name.StartsWith("jump"),
            "it sits on the wheel", 60);
        Assert.InRange(seat().X, -190, -wheel!.distToValidateNode);
        beat();
        // After the first beat on board the hero is still at the left side; the second brings it
        // over the middle, with x near 0 and y above.
        Assert.InRange(seat().X, -190, -wheel.distToValidateNode);
        beat();
        Assert.InRange(seat().X, -8, 8);
        Assert.InRange(seat().Y, -190, -wheel.distToValidateNode);
        // At the top Up leads to the next node, while one more beat carries the hero past it and
        // drops it at the way back.
        if (getsOff) game.Press(Key.Up);
        else beat();
        game.RunUntil(() => MapGame.IsOn(getsOff ? top : drop), "it lands", 80);
    }

    /// <summary>On the wheel that turns in its clip.</summary>
    [Fact]
    public void A_beat_that_is_left_out_does_not_throw_the_hero_back()
    {
        using var game = new MapGame(Map.MAP_PROMO_SANDBOX);
        MapGame.Navigation.quickPlaceHeroOnNode(MapGame.Node("nodeCavern0"));
        game.RunUntil(() =>
        {
            // The wheel may not be ready when the key comes, so Left is pressed again for as long
            // as the hero stands at the entry.
            if (MapGame.IsOn(MapGame.Node("nodeCavern0"))) game.Press(Key.Left);
            return Math.Abs(MapGame.Hero.px + 120) < 10;
        }, "it sits on the wheel", 300);
        var (last, leaps) = (MapGame.Hero.py, 0);
        game.RunUntil(() =>
        {
            // A ride moves the hero a little in each step; more than 60 in height between two
            // steps can only be a jump in its position, and none is allowed.
            if (Math.Abs(MapGame.Hero.py - last) > 60) leaps++;
            last = MapGame.Hero.py;
            return MapGame.IsOn(MapGame.Node("nodeSpring0"));
        }, "it has ridden to the other side", 600);
        Assert.Equal(0, leaps);
    }
}
