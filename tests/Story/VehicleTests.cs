/*
 * Steers the boat and the helicopter on the sandbox map and checks their physics, their collisions
 * and who may get on or off. Most tests begin with sail or takeOff, which put the hero on the
 * right node, press Enter and wait until the vehicle has control. Input.Send holds a key down
 * until it is released, while game.Press is a short press. The boat and helico properties read
 * from the current map, so they hold only while the sandbox is open.
 */
using Map = Qvx.Game.ModelMapEnum;

namespace Qvx.Tests.Story;

/// <summary>The boat and the helicopter, on the map that is there to try them.</summary>
public sealed class VehicleTests : IDisposable
{
    readonly MapGame game = new(Map.MAP_PROMO_SANDBOX);

    static LogicMapPromoEventSandbox sandbox => (LogicMapPromoEventSandbox)MapGame.Map;
    static Boat boat => sandbox.boat;
    static Helico helico => sandbox.helico;

    public void Dispose() => game.Dispose();

    /// <summary>
    /// Placing the hero skips the walk, so the arrival is triggered by hand; the two steps let the
    /// map react before a key is pressed.
    /// </summary>
    void walkTo(string node)
    {
        MapGame.Navigation.quickPlaceHeroOnNode(MapGame.Node(node));
        MapGame.Map.logicEnterNodes.triggerReachNode(MapGame.Node(node));
        game.Run(2);
    }

    void sail()
    {
        walkTo("nodeBoat2");
        game.Press(Key.Enter);
        game.RunUntil(() => boat.isSteered, "it sets sail", 20);
    }

    void takeOff()
    {
        walkTo("nodeHelico1");
        game.Press(Key.Enter);
        game.RunUntil(() => helico.helicoControl.enabled, "it flies", 200);
    }

    [Fact]
    public void The_boat_answers_at_once_slips_and_stops_at_the_shore()
    {
        sail();
        var from = boat.px;
        Input.Send(Key.Right, true);
        game.Run(2);
        Assert.True(boat.px > from);
        game.Run(50);
        // By now the key has been down for 52 steps and the boat is near its top speed of 18.
        Assert.InRange(boat.physicComponent!.vx, 17.5f, 18);
        Input.Send(Key.Right, false);
        game.Run(2);
        // Two steps after the release it has slowed but still slips on; a sudden stop would fail
        // here.
        Assert.InRange(boat.physicComponent.vx, 12, 17);
        Input.Send(Key.Right, true);
        game.Run(60);
        // Full speed would carry the boat far beyond the shore in 60 steps; it may pass the
        // water's end by 3 at most.
        Assert.InRange(boat.px, sandbox.fxWater.getXMax(), sandbox.fxWater.getXMax() + 3);
        // Released, so that the key does not stay down after the test.
        Input.Send(Key.Right, false);
    }

    [Fact]
    public void It_jumps_once_until_it_is_back_in_the_water()
    {
        sail();
        var (jumps, wasUp, highest) = (0, false, boat.py);
        for (var i = 0; i < 90; i++)
        {
            // Space is hammered all the time, yet only the change from not jumping to jumping is
            // counted. Two to four jumps in 90 steps mean that presses in the air start none.
            game.Press(Key.Space, 1);
            if (boat.boatPhysics.isJumping && !wasUp) jumps++;
            wasUp = boat.boatPhysics.isJumping;
            highest = Math.Min(highest, boat.py);
        }
        Assert.InRange(jumps, 2, 4);
        // y grows downwards, so 250 is the least height the jump must reach and 100 the most.
        Assert.InRange(highest, 100, 250);
    }

    [Fact]
    public void A_hit_gives_back_only_what_it_took()
    {
        sail();
        boat.getHitByEnemy(10);
        Assert.Equal((-5, -10), (boat.physicComponent!.vx, boat.physicComponent.vy));
        // The second hit comes from the other side while the boat still reels, and must not change
        // its speed.
        boat.getHitByEnemy(-10);
        Assert.Equal(-5, boat.physicComponent.vx);
        Assert.False(boat.isSteered);
        game.Run(32);
        Assert.True(boat.isSteered);
        // a scene begins while the boat still reels
        boat.getHitByEnemy(10);
        boat.boatControl.enabled = false;
        // Longer than the 32 steps that gave the control back above: the end of the reeling must
        // not return it when the scene has taken it.
        game.Run(40);
        Assert.False(boat.isSteered);
    }

    [Fact]
    public void Whoever_docks_stands_on_the_port_and_may_walk()
    {
        sail();
        // Put at the port directly; the 20 steps let the boat settle there before Enter.
        boat.px = 1400;
        game.Run(20);
        game.Press(Key.Enter);
        game.Run(5);
        Assert.True(MapGame.IsOn(MapGame.Node("nodeHelico0")));
        Assert.True(MapGame.Hero.heroRenderer.animView.anim!.visible);
        game.Press(Key.Right);
        game.RunUntil(() => MapGame.IsOn(MapGame.Node("nodeHelico1")), "it walks on", 60);
    }

    [Fact]
    public void The_helicopter_takes_everybody_up_and_throws_them_off_again()
    {
        var friends = MapGame.Map.actorMapLogic.friendsManager;
        game.Press(Key.Up);
        for (var i = 0; i < 2; i++)
        {
            // A friend joins with a press on a new pad. Press and release each get two steps, so
            // both are seen.
            var pad = Input.ConnectScriptedPad();
            Input.Send(pad, PadButton.South, true);
            game.Run(2);
            Input.Send(pad, PadButton.South, false);
            game.Run(2);
        }
        Assert.Equal(2, friends.getNumFriends());
        takeOff();
        game.Run(2);
        bool[] hanging() => [.. helico.helicoFlyingPhysics.allFakeHero.toArray().Select(hero => hero.renderComponent!.animView.anim!.visible)];
        // The hero and two friends hang on three of the four places; the fourth stays hidden.
        Assert.Equal([true, true, true, false], hanging());
        // The real friends are switched off while their doubles hang there, or they would be on
        // the map twice.
        Assert.All(friends.friends.toArray(), friend => Assert.False(friend.enabled));
        game.Press(Key.Enter);
        // a wall touched now must not wake it from its throw
        game.Run(5);
        helico.pushBackFromWall(0, 1);
        game.RunUntil(() => MapGame.IsOn(MapGame.Node("nodeHelico1")) && MapGame.Hero.heroRenderer.animView.anim!.visible, "the first stands", 200);
        game.RunUntil(() => friends.friends.toArray().All(friend => friend.enabled), "so do the others", 100);
        // Its resting place is 75 above the node.
        game.RunUntil(() => helico.py == MapGame.Node("nodeHelico1").y - 75, "it lands", 200);
        // Only the size counts; the sign tells which way it faces.
        Assert.Equal(1, Math.Abs(helico.helicoRender.animView.scaleX), 0.3f);
        Assert.Equal([false, false, false, false], hanging());
    }

    /// <summary>
    /// Both shapes use a strict limit: with a reach of 30, a distance of exactly 30 is no hit and
    /// 29.9 is one, which pushes back by 10.
    /// </summary>
    [Theory]
    [InlineData(true, 30, false)]
    [InlineData(true, 29.9f, true)]
    [InlineData(false, 30, false)]
    [InlineData(false, 29.9f, true)]
    public void Walls_are_where_they_are_marked(bool isBox, float distance, bool isHit)
    {
        takeOff();
        var mark = new MovieClip { x = helico.px, y = helico.py };
        HelicoCollision wall = isBox ? new HelicoCollision_AABB_Rectangle(mark) : new HelicoCollision_AABB_Circle(mark);
        // Making the wall hides its mark, which is there for placing and not for the player.
        Assert.False(mark.visible);
        CameraFlashContainers.instance.backgroundVisual.addChild(mark);
        Assert.True(wall.ShouldBeUpdated());
        wall.CheckCollision(helico, helico.px + distance, helico.py, 30);
        Assert.Equal(isHit ? 10 : 0, helico.physicComponent!.pushBackX);
    }

    [Theory]
    [InlineData("AABB_RECTANGLE_COLLISION_BOUNCE", "wall")]
    [InlineData("AABB_RECTANGLE_COLLISION_BOUNCE2", "wall")]
    [InlineData("AABB_CIRCLE_COLLISION_KILL", "thorn")]
    [InlineData("AABB_CIRCLE_COLLISION_KILL2", "")]
    [InlineData("AABB_RECTANGLE_COLLISION_CHECKPOINT", "checkpoint")]
    public void A_mark_is_known_by_the_name_of_its_symbol(string symbol, string kind)
    {
        // The mark lies two levels deep, so the search has to go down through the children.
        MovieClip map = new(), part = new(), mark = new() { className = symbol, name = "mark" };
        map.addChild(part);
        part.addChild(mark);
        var marks = helico.helicoCollisionsPhysic;
        // The map has collisions of its own; they are counted first and skipped when looking for
        // the new one.
        var others = marks.allCollisions.Count;
        marks.AddCollisions(map, () => { }, _ => { });
        var found = marks.allCollisions.Skip(others).SingleOrDefault();
        // The kind is read from the callback that was set: the kill callback makes a thorn, the
        // checkpoint one a checkpoint, and neither a wall. A symbol that is not known adds nothing
        // and stays visible.
        Assert.Equal(kind, found == null ? "" : found.KillCallback != null ? "thorn" : found.CheckPointCallback != null ? "checkpoint" : "wall");
        Assert.Equal(kind == "", mark.visible);
        marks.RemoveCol(mark);
        // Also holds for the unknown symbol, where there is nothing to remove.
        Assert.Equal(others, marks.allCollisions.Count);
    }

    [Fact]
    public void What_hurts_stuns_once_and_a_scene_keeps_the_stick()
    {
        takeOff();
        helico.pushBackOuch(1, 0);
        Assert.Equal(30, helico.physicComponent!.pushBackX);
        // While it is stunned the same kind of hit is ignored, so the push stays at 30. The
        // variant that cannot be gone through still acts, and sets -10.
        helico.pushBackOuch(-1, 0);
        Assert.Equal(30, helico.physicComponent.pushBackX);
        helico.pushBackOuchCannotGoThrough(-1, 0);
        Assert.Equal(-10, helico.physicComponent.pushBackX);
        // With both off, the controller is not read and the input is not cleared either, so the
        // stick set by hand on the next line stays.
        helico.helicoControl.isListeningToInput = helico.helicoControl.resetInputIfNotListen = false;
        helico.helicoControl.moveInput.setTo(0, -1);
        game.Run(40);
        // The stun is over after 40 steps, but it must not turn the listening on again. The
        // negative speed shows that the scene's stick moves it up.
        Assert.False(helico.helicoControl.isListening);
        Assert.InRange(helico.physicComponent.vy, -18, -15);
        Assert.True(helico.helicoRender.isFlying());
    }

    [Fact]
    public void Nobody_gets_on_while_it_still_comes_down()
    {
        takeOff();
        game.Press(Key.Enter);
        game.RunUntil(() => MapGame.Map.actorMapLogic.controlFromMap.enabled, "the hero stands", 200);
        // The hero already stands but the helicopter still sinks, so this Enter must leave him in
        // control; the same key works once it is parked.
        game.Press(Key.Enter);
        Assert.True(MapGame.Map.actorMapLogic.controlFromMap.enabled);
        game.RunUntil(() => helico.isParked, "it lands", 300);
        game.Press(Key.Enter);
        Assert.True(helico.helicoRender.isTakingOff());
    }

    /// <summary>What a scene moves over the sea makes no wave where it begins, and no sound when it is gone.</summary>
    [Fact]
    public void A_wake_begins_where_its_clip_is_and_ends_with_it()
    {
        var clip = new MovieClip { x = 900, y = 350 };
        CameraFlashContainers.instance.backgroundVisual.addChild(clip);
        var actor = new GameEffect();
        var wake = actor.addComponent(new BoatPushedWaterWithMovieClip(clip, sandbox.fxWater));
        game.Run(3);
        // The first position is only remembered. Measured from 0, 0 it would give a speed of 900,
        // 350 and a huge wave.
        Assert.Equal((0, 0), (wake.v.x, wake.v.y));
        clip.x += 8;
        game.Run(1);
        // The speed is the way moved in one step.
        Assert.Equal(8, wake.v.x);
        // This gives the boat a wake of its own, whose loop must end with the boat as the other
        // does with its actor.
        boat.setForIndustry();
        game.Run(2);
        var loop = boat.getComponent<BoatPushedWater>()!.sfxLoop!;
        actor.destroy();
        boat.destroy();
        Assert.True(wake.sfxLoop!.destroyed && loop.destroyed);
    }
}
