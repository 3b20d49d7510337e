/*
 * Covers hazards that leave a safe area in the middle: a ring, a border from one side and a circle
 * that spares only its inside. Heroes stand in the free part and in the deadly part, and showAll
 * plays a span of the song so that hits add up until isHit is asked.
 */
namespace Qvx.Tests.Hazards;

/// <summary>What closes in from outside.</summary>
public class ClosingTests : DrawnStage
{
    [Fact]
    public void A_ring_is_closed_on_the_beat_and_leaves_its_middle_free()
    {
        var ring = create<RingShrink>(at(entry(ModelSpawnEnum.RING_SHRINK, 5000), 640, 360));
        ring.setPos(0, 0);
        TestHero middle = hero(0, 0), wall = hero(160, 0), outside = hero(300, 0);
        showAll(3000, 3600);
        Assert.Equal((false, false, false), (middle.isHit(), wall.isHit(), outside.isHit()));
        // the blades pass whoever is outside
        showAll(3616, 5300);
        Assert.Equal((false, true, true), (middle.isHit(), wall.isHit(), outside.isHit()));
        // The clip waits on frame 120 while the ring is closed, here 300 ms after the beat.
        Assert.Equal(120, ring.renderComponent!.animView.getCurrentFrame());
        showAll(5350, 5500);
        // Throws away the hits of the closed ring, so the next check sees only the opening.
        wall.isHit();
        show(5516);
        Assert.False(wall.isHit());
        showAll(5532, 6000);
        Assert.True(ring.destroyed);
    }

    [Theory]
    [InlineData("left", -560, 0)]
    [InlineData("right", 560, 0)]
    [InlineData("up", 0, -280)]
    [InlineData("down", 0, 280)]
    public void A_border_hurts_as_far_as_it_has_come(string side, float x, float y)
    {
        var border = create<BorderAppearSlow>(entry(ModelSpawnEnum.BORDER_APPEAR, 5000, (ModelParamEnum.SIDE_CHOICE, side)));
        // The near hero stands 80 inside the edge on each side: 640 - 560 and 360 - 280.
        TestHero near = hero(x, y), middle = hero(0, 0);
        showAll(3500, 3600);
        Assert.False(near.isHit());
        showAll(3600, 5000);
        Assert.Equal((true, false), (near.isHit(), middle.isHit()));
        var reach = border.borderCol!.x;
        Assert.InRange(reach, 100, 300);
        showAll(5016, 6200);
        Assert.True(border.destroyed);
    }

    [Theory]
    [InlineData(218, false)]
    [InlineData(219, true)]
    public void Everything_outside_the_circle_is_hit(float x, bool isHit)
    {
        // The shake is switched off because the two cases are just 1 unit apart and a moving
        // circle would blur them.
        create<CircleFromEdges>(at(entry(ModelSpawnEnum.CIRCLE_FROM_EDGES, 5000, (ModelParamEnum.SHAKE_ON_IDLE, "false")), 640, 360));
        var someone = hero(x, 0);
        show(4990);
        Assert.False(someone.isHit());
        show(5000);
        show(5016);
        Assert.Equal(isHit, someone.isHit());
    }

    [Fact]
    public void A_circle_of_no_size_is_no_way_out()
    {
        var circle = create<CircleFromEdges>(at(entry(ModelSpawnEnum.CIRCLE_FROM_EDGES, 5000, (ModelParamEnum.SIZE, "0")), 640, 360));
        var someone = hero(20, 0);
        show(5000);
        // With size 0 no safe area is left, so even a hero 20 from the centre is hit. The shake
        // runs by default and must be over 350 ms after the strike.
        Assert.Equal((true, true), (someone.isHit(), circle.effectShake != null));
        show(5350);
        Assert.Null(circle.effectShake);
    }
}
