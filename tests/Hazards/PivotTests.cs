/*
 * Tests spawns that turn other actors around a point in the middle of the scene, which is 0, 0
 * there and 640, 360 in an entry. A ball without speed of its own is placed first, so that any
 * movement comes from the pivot. One kind of swing follows the music to a fixed end, others
 * advance with each step.
 */
namespace Qvx.Tests.Hazards;

public class PivotTests : HazardStage
{
    static RoundSpikes ball(float x, float y)
    {
        var ball = new RoundSpikes { hasFxOnStart = false };
        ball.physicComponent!.vx = ball.physicComponent.vy = 0;
        ball.setPos(x, y);
        return ball;
    }

    /// <summary>
    /// Values go in as text by key, the way an entry holds them; the pivot begins at 1000 ms.
    /// </summary>
    static MetaSpawn pivot(ModelSpawn type, params (string Key, string Value)[] values)
    {
        var pivot = at(entry(type, 1000), 640, 360);
        foreach (var (key, value) in values) pivot.metaParams.getMetaParamStr(key).setValue(value);
        return pivot;
    }

    /// <summary>
    /// A radius of -1 keeps the ball's own distance of 100, others replace it by the end. Since y
    /// grows downwards, 90 degrees leads from 100, 0 to 0, 100. A turn of -90 shows as 270.
    /// </summary>
    [Theory]
    [InlineData("90", "-1", 0, 100, 90)]
    [InlineData("-90", "50", 0, -50, 270)]
    [InlineData("360", "0", 0, 0, 360)]
    public void A_swing_ends_exactly(string speed, string radius, float x, float y, float turn)
    {
        var target = ball(100, 0);
        target.rotateSpeed = 0;
        var swing = create<RotateSpawnPivot>(pivot(ModelSpawnEnum.PIVOT_ROTATE, ("speed", speed), ("targetRadius", radius), ("speedEasing", "Back Out")));
        // Steps of 33 stop at 1990, so the end needs a step of its own.
        run(1000, 2000, 33);
        step(2000);
        Assert.True(swing.destroyed);
        Assert.Equal((x, y, turn), (MathF.Round(target.px, 2) + 0f, MathF.Round(target.py, 2) + 0f, target.renderComponent!.animView.rotation));
        // Moved after the end, the ball must stay where it is put.
        target.px += 10;
        step(2016);
        Assert.Equal(x + 10, target.px, 2);
    }

    [Fact]
    public void A_swing_by_speed_stands_still_with_the_game()
    {
        var target = ball(100, 0);
        // Here the speed is degrees for each step, so a single step makes the quarter turn.
        create<RotateSpawnPivot>(pivot(ModelSpawnEnum.PIVOT_ROTATE, ("speedAsDegrees", "false"), ("speed", "90"), ("targetSpeed", "90")));
        step(1000);
        Assert.Equal(100, target.py, 2);
        GameSpeed.speed = 0;
        step(1016);
        Assert.Equal(100, target.py, 2);
        // The speed is static and would hold later tests still.
        GameSpeed.speed = 1;
    }

    [Theory]
    [InlineData("true", "1", -100, 0)]
    [InlineData("true", "0", -100, 0)]
    public void Others_run_around_a_point(string isAbsolute, string speedY, float x, float y)
    {
        var target = ball(100, 0);
        create<RotateSpawnPivotPos>(pivot(ModelSpawnEnum.PIVOT_ROTATE_POS, ("speedY", speedY), ("absolute", isAbsolute)));
        // The music stands still, so the orbit counts steps: 180 of them make half a circle, one
        // degree each. A speedY of 0 must give the same path as 1.
        for (var i = 0; i < 180; i++) step(1000);
        Assert.Equal((x, y), (MathF.Round(target.px), MathF.Round(target.py) + 0f));
    }

    [Fact]
    public void Whoever_comes_back_from_a_pool_is_not_dragged_along()
    {
        var square = Square.create();
        square.setPos(100, 0);
        // The orbit has to exist while the square is alive, so that it has met this very instance
        // before the pool hands it out again.
        var orbit = create<RotateSpawnPivotPos>(pivot(ModelSpawnEnum.PIVOT_ROTATE_POS));
        square.destroy();
        var next = Square.create();
        while (next != square) next = Square.create();
        next.setPos(0, 0);
        next.physicComponent!.vx = next.physicComponent.vy = 0;
        step(1016);
        Assert.Equal((0, 0, false), (next.px, next.py, orbit.destroyed));
    }
}
