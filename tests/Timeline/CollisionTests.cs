/*
 * Checks how circles hit circles and turned rectangles, and how hits are reported. The first tests
 * ask a target's circle directly; the later ones give an attacker a list of targets and let update
 * find the hits and run the callbacks. The last two follow circles through shared static lists: an
 * enemy's own, which it must leave when destroyed, and the hero's, which linked clips of the art
 * strike.
 */
using Qvx.Tests.Presentation;

namespace Qvx.Tests.Timeline;

public class CollisionTests : SongStage
{
    static CollisionCircleComponent target(float x, float y, int radius)
    {
        var actor = new Actor();
        actor.setPos(x, y);
        var circle = CollisionCircleComponent.addToActor(actor);
        circle.circleCol.radius = radius;
        return circle;
    }

    /// <summary>
    /// The radii are not simply added: two circles of 10 hit at 14 and miss at 15, which fits 14² =
    /// 196 &lt; 10² + 10² = 200 &lt; 15² = 225. Movement counts along its way: from 35 away, a step
    /// of 30 comes within 5 and hits, one of 16 leaves 19 and misses.
    /// </summary>
    [Theory]
    [InlineData(14, 10, 10, 0, true)]
    [InlineData(15, 10, 10, 0, false)]
    [InlineData(35, 10, 8, 30, true)]
    [InlineData(35, 10, 8, 16, false)]
    [InlineData(17, 10, 8, 0.05f, false)]
    [InlineData(5, 100, 8, 2, true)]
    public void Circles_hit_at_rest_and_on_their_way(float distance, float radius, int other, float vx, bool isHit) =>
        Assert.Equal(isHit, !target(distance, 0, other).isCollidingWithCircle(0, 0, radius, vx, 0).isNull);

    /// <summary>
    /// The rows fit a square with half a side of 25 at scale 1: radius 16 reaches it from 40,
    /// radius 15 does not. Scale applies before rotation, so scaleX 2 at 90 degrees reaches 50
    /// along y. At 30 degrees the long side points to (78, 45) and not to (78, -45), so positive
    /// angles turn x towards y.
    /// </summary>
    [Theory]
    [InlineData(40, 0, 16, 1, 1, 0, true)]
    [InlineData(40, 0, 15, 1, 1, 0, false)]
    [InlineData(0, 49, 1, 2, 1, 90, true)]
    [InlineData(49, 0, 1, 2, 1, 90, false)]
    [InlineData(34, 0, 1, 1, 1, 45, true)]
    [InlineData(78, 45, 1, 4, 1, 30, true)]
    [InlineData(78, -45, 1, 4, 1, 30, false)]
    public void A_rectangle_is_turned(float x, float y, int radius, float scaleX, float scaleY, float rotation, bool isHit) =>
        Assert.Equal(isHit, !target(x, y, radius).isCollidingWithRectangle(0, 0, scaleX, scaleY, rotation).isNull);

    [Fact]
    public void Attackers_and_targets_hear_of_each_hit()
    {
        var heard = "";
        var near = target(0, 0, 10);
        var disabled = target(0, 0, 10);
        disabled.enabled = false;
        var far = target(500, 0, 10);
        var targets = new VectorFlash<CollisionCircleComponent>([near, disabled, far]);
        near.callbackOnCollision = new Callback(() =>
        {
            heard += "hit ";
            near.actor!.destroy();
        });
        // Kept before the hit, because the target's callback destroys this actor before the
        // attacker's callback compares it.
        var hero = near.actor;
        var attacker = target(0, 0, 10);
        attacker.setTargets(targets);
        attacker.callbackOnCollision = new Callback(() => heard += attacker.hasCollidedWith == hero ? "by" : "?");
        attacker.update();
        Assert.Equal("hit by", heard);
        // With the near target destroyed, one disabled and one far away, nothing is hit, and the
        // answer is the shared empty list, not a new one.
        Assert.Same(CollisionCircleComponent.EMPTY_LIST, attacker.attack(0, 0, 10, 0, 0));
    }

    [Fact]
    public void An_attacker_tests_every_second_step_and_rests_while_the_game_does()
    {
        var hits = 0;
        var hero = target(0, 0, 10);
        hero.callbackOnCollision = new Callback(() => hits++);
        var attacker = target(0, 0, 10);
        attacker.setTargets(new VectorFlash<CollisionCircleComponent>([hero]));
        for (var i = 0; i < 5; i++) attacker.update();
        // The first, third and fifth update test for hits.
        Assert.Equal(3, hits);
        GameSpeed.speed = 0;
        for (var i = 0; i < 5; i++) attacker.update();
        Assert.Equal(3, hits);
    }

    [Fact]
    public void An_enemy_leaves_the_list_of_targets_with_its_circle()
    {
        var enemy = new PlainEnemy();
        var circle = enemy.circleColComponent!;
        circle.circleCol.radius = 50;
        Assert.Same(circle, Enemy.allCollision[0]);
        enemy.destroy();
        // Destroying twice must not take anything else from the list or fail.
        enemy.destroy();
        Assert.Equal(0, Enemy.allCollision.length);

        var next = new PlainEnemy();
        // The next enemy starts with one circle of radius 1; the 50 set above must not carry over.
        Assert.Equal((1, 1, 1), (Enemy.allCollision.length, next.circleColComponent!.circleCol.radius, next.circleColComponent.circles.length));
        next.setPos(-741, 0);
        step(0);
        Assert.True(next.destroyed);
    }

    [Fact]
    public void Linked_clips_of_the_art_hurt_along_their_line_before_they_are_first_drawn()
    {
        var clips = new MovieClip();
        string[] names = ["_LinkCol_1_a", "_LinkCol_2", "_LinkCol_x", "_LinkCol_1_b", "_LinkCol_3", "_LinkCol_3_b", "_LinkCol_3_c"];
        foreach (var name in names) clips.addChild(new MovieClip { name = name });
        var actor = new VisualColActor();
        actor.CheckNewCollisions(clips);
        // A second look at the same clips must add no collisions.
        actor.CheckNewCollisions(clips);
        Assert.Equal((2, 2), (actor.allVisualsCollision.Count, actor.components.Count));

        var hits = 0;
        var hero = target(0, 0, 8);
        hero.callbackOnCollision = new Callback(() => hits++);
        Hero.allCollisionEnemy.push(hero);
        // Neither end of the pair touches the hero at 0, but the line between them does. The clips
        // are placed after the collisions were made, so update must read their present positions.
        place("_LinkCol_1_a", -100);
        place("_LinkCol_1_b", 100);
        foreach (var name in names[4..]) place(name, 500);
        actor.update();
        Assert.Equal(1, hits);
        actor.RemoveVisualCollisions();
        actor.update();
        Assert.Equal(1, hits);

        void place(string name, float x) => clips.getChildByName(name)!.x = x;
    }

    class PlainEnemy : Enemy
    {
        public override void setRandomPos() { }
    }
}
