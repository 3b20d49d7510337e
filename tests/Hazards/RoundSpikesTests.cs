/*
 * Tests how a spiked ball takes its speed, size and spin from an entry or from messages, when it
 * leaves the scene and which layer it is drawn on. Some balls come from an entry through create,
 * others are built directly and have their fields set before the first step.
 */
namespace Qvx.Tests.Hazards;

public class RoundSpikesTests : HazardStage
{
    /// <summary>
    /// The speed is held between 0 and 50, so 80 gives 50 and -3 gives 0. A size of 0 becomes 10.
    /// The picture is scaled by size / 25, so 50 doubles it.
    /// </summary>
    [Theory]
    [InlineData("90", "80", "0", 0, 50, 10)]
    [InlineData("180", "5", "50", -5, 0, 50)]
    [InlineData("0", "-3", "20", 0, 0, 20)]
    public void A_ball_flies_as_its_entry_says(string direction, string speed, string size, float vx, float vy, float expectedSize)
    {
        var ball = create<RoundSpikes>(at(entry(ModelSpawnEnum.ROUND_SPIKES, 0, (ModelParamEnum.DIRECTION, direction),
            (ModelParamEnum.SPEED, speed), (ModelParamEnum.SIZE, size)), 640, 360));
        Assert.Equal((vx, vy), velocityOf(ball));
        Assert.Equal((expectedSize, expectedSize / 25), (ball.size, ball.renderComponent!.animView.scaleX));
    }

    [Fact]
    public void Messages_change_speed_and_spin()
    {
        var ball = create<RoundSpikes>(at(entry(ModelSpawnEnum.ROUND_SPIKES, 0, (ModelParamEnum.DIRECTION, "90")), 640, 360));
        ball.physicComponent!.vx = 3;
        ball.receiveMessage("setSpeed_10");
        ball.receiveMessage("setRotateSpeed_-2.5");
        // Without a number the message changes nothing, so the speed of 10 stays.
        ball.receiveMessage("setSpeed");
        Assert.Equal(((0, 10), -2.5f), (velocityOf(ball), ball.rotateSpeed));
    }

    [Fact]
    public void A_thrown_ball_ends_later_the_larger_it_is()
    {
        var ball = new RoundSpikes { size = 60, outOfBoundsBuffer = 10, hasFxOnStart = false };
        ball.physicComponent!.vx = ball.physicComponent.vy = 0;
        // With this size and margin the limit lies between 769 and 771.
        ball.setPos(769, 0);
        step(0);
        Assert.Empty(scene.fxManager.actorList);
        Assert.False(ball.destroyed);
        ball.px = 771;
        step(0);
        Assert.True(ball.destroyed);
    }

    [Fact]
    public void A_ball_under_the_heroes_comes_without_a_burst()
    {
        var ball = create<RoundSpikes>(entry(ModelSpawnEnum.ROUND_SPIKES_UNDER, 0));
        Assert.Same(CameraFlashContainers.instance.backFxVisual, ball.renderComponent!.animView.anim!.parent);
        Assert.Empty(scene.fxManager.actorList);
    }
}
