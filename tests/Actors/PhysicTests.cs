/*
 * Checks how the motion components move an actor and how a collision component remembers a hit.
 * The constructor puts a PhysicComponent on a fresh actor, tests set its fields, and moved runs
 * one actor update and returns the change in px.
 */
namespace Qvx.Tests.App;

public class PhysicTests
{
    readonly Actor actor = new();
    readonly PhysicComponent physics;

    public PhysicTests()
    {
        GameStatics.reset();
        physics = PhysicComponent.addToActor(actor);
    }

    float moved()
    {
        var before = actor.px;
        actor.update();
        return actor.px - before;
    }

    [Fact]
    public void A_push_back_rules_its_axis_until_it_has_died_down()
    {
        physics.vx = 3;
        physics.vy = 1;
        physics.gravX = 2;
        // The push moves px by its full value although the speed is 0.5, and loses a quarter per
        // step: 4, 3, 2.25. Meanwhile py follows vy as usual, eight steps of 0.5 making 4.
        physics.PushBack(4, 0, 1);
        GameSpeed.speed = 0.5f;
        float[] expected = [4, 3, 2.25f, 1.6875f, 1.265625f, 0.94921875f, 0.7119140625f, 0.533935546875f];
        // Select is lazy, so the comparison itself runs one actor update per expected value.
        Assert.Equal(expected, expected.Select(_ => moved()), (a, b) => MathF.Abs(a - b) < 1e-5f);
        Assert.Equal((0, 4), (physics.vx, actor.py));

        // the pull counts before the move, both at half speed
        Assert.Equal(0.5f, moved(), 1e-5f);
        Assert.Equal(1, physics.vx);

        // The second push replaces the first on both axes, and vy is zeroed on the axis it pushes.
        physics.PushBack(5, 0, 1);
        physics.PushBack(0, 5, 1);
        Assert.Equal((0, 5, 0), (physics.pushBackX, physics.pushBackY, physics.vy));
    }

    [Fact]
    public void Velocities_have_a_direction_and_the_one_they_come_from()
    {
        Assert.False(physics.isMoving());
        physics.normalize(5);
        Assert.Equal((0, 0), (physics.vx, physics.vy));
        physics.vy = 1;
        Assert.Equal((90, -90), (physics.getAngle(), physics.getRotation()));
        physics.vx = 1;
        // The velocity (1, 1) has length √2, so stretching it to √8 doubles both parts.
        physics.normalize(MathF.Sqrt(8));
        Assert.Equal(2, physics.vx, 1e-5f);
    }

    [Fact]
    public void Timed_motion_follows_the_length_of_the_step_alone()
    {
        var timed = PhysicComponentTimed.addToActor(actor);
        timed.vx = 2;
        GameSpeed.speed = 0;
        FlashUtils.lastDeltaTimeInFrame = 1.5f;
        // 2 times the step of 1.5 gives 3, even with GameSpeed.speed at zero.
        Assert.Equal(3, moved());
    }

    [Fact]
    public void Who_was_hit_remembers_it_and_forgets_when_destroyed()
    {
        var calls = 0;
        var collision = actor.addComponent(new CollisionComponent());
        collision.onHitByTarget(actor);
        var callback = collision.callbackOnCollision = new Callback(() => calls++);
        collision.onHitByTarget(actor);
        Assert.Equal((1, actor), (calls, collision.hasCollidedWith));
        collision.destroy();
        // Calling the callback after destroy leaves the count at 1, so destroy has to disarm it
        // too.
        callback.call();
        Assert.Equal((1, null), (calls, collision.hasCollidedWith));
    }
}
