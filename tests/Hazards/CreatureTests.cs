/*
 * Covers hazards that move by themselves, shoot or consist of several actors. The tests let the
 * song run in steps of a sixtieth of a second and then count or locate what the creature has made.
 * Two rules come back throughout: shots and parts appear on the beat and not before, and what a
 * maker owns goes when the maker goes.
 */
namespace Qvx.Tests.Hazards;

/// <summary>What comes alive: burners, bursting balls, triangles, snakes, capsules and bars that dance.</summary>
public class CreatureTests : DrawnStage
{
    /// <summary>
    /// Leaves out actors that are destroyed but still in the list. The result is a copy, so the
    /// scene may step while a test holds it.
    /// </summary>
    static List<T> all<T>() where T : Actor => [.. scene.enemyManager.actorList.OfType<T>().Where(actor => !actor.destroyed)];
    /// <summary>
    /// Turns the flight angles into whole degrees from 0 to 359: -45 becomes 315, and 359.8 rounds
    /// to 360 and so to 0. Repeated headings are kept, which is how a second burst would show.
    /// </summary>
    static IEnumerable<int> headings() =>
        all<RedAmmo>().Select(shot => (int)MathF.Round(shot.physicComponent!.getAngle() + 360) % 360).Order();

    [Theory]
    [InlineData("left", -640, 0f)]
    [InlineData("up", 0, -360f)]
    [InlineData("", 640, null)]
    public void A_ball_bursts_once_where_the_song_says(string side, float x, float? y)
    {
        var ball = create<ExplodingSpikes>(at(entry(ModelSpawnEnum.EXPLODING_SPIKES, 5000, (ModelParamEnum.SIDE_CHOICE, side)), 640, 360));
        // Where y is null the ball picks its own height, and the comparison with itself lets it
        // pass.
        Assert.Equal((x, y ?? ball.py), (ball.px, ball.py));
        run(4000, 4980, 1000 / 60f);
        Assert.Empty(all<RedAmmo>());
        run(5000, 5100, 1000 / 60f);
        Assert.True(ball.destroyed);
        Assert.Equal([0, 45, 90, 135, 180, 225, 270, 315], headings());
    }

    [Fact]
    public void A_big_one_throws_eleven_rings()
    {
        create<ExplodingSpikesBig>(entry(ModelSpawnEnum.EXPLODING_SPIKES_BIG, 6000));
        step(6000);
        Assert.Equal(16, all<RedAmmo>().Count);
        // Shots can vanish while later rings appear, so they are gathered before each step and
        // counted at the end: 11 rings of 16 make 176.
        var rings = new HashSet<RedAmmo>();
        for (var i = 0; i < 60; i++)
        {
            rings.UnionWith(all<RedAmmo>());
            step(6000 + i * 16);
        }
        Assert.Equal(11 * 16, rings.Count);
    }

    [Fact]
    public void A_burner_and_its_jet_go_together()
    {
        var burner = create<FlameThrower>(at(entry(ModelSpawnEnum.FLAME_THROWER, 5000), 640, 360));
        // A copy, so the flames can still be checked after the burner is destroyed.
        RoundSpikes[] flames = [.. burner.flames];
        run(4000, 4500, 1000 / 60f);
        Assert.InRange(MathF.Sqrt(MyMath.distSquared(flames[0].px, flames[0].py, burner.px, burner.py)), 50, 70);
        Assert.True(burner.px < -100);
        burner.destroy();
        Assert.All(flames, flame => Assert.True(flame.destroyed));
    }

    [Fact]
    public void A_triangle_fires_rows_until_its_time_is_over_and_comes_back_new()
    {
        var triangle = create<TriangleShoot>(at(entry(ModelSpawnEnum.TRIANGLE_SHOOT, 5000), 900, 200));
        // it wobbles from the start
        Assert.Equal((640, -160), (MathF.Round(triangle.px - 30 * MyMath.myCos(50)), MathF.Round(triangle.py - 15 * MyMath.mySin(10))));
        run(3000, 4980, 1000 / 60f);
        Assert.Empty(all<RedAmmo>());
        step(5000);
        Assert.Equal(3, all<RedAmmo>().Count);
        Assert.InRange(all<RedAmmo>().Max(shot => shot.py) - all<RedAmmo>().Min(shot => shot.py), 50, 60);
        run(5016, 7000, 1000 / 60f);
        Assert.True(triangle.destroyed);
        var next = create<TriangleShoot>(at(entry(ModelSpawnEnum.TRIANGLE_SHOOT, 9000), 900, 300));
        // A destroyed triangle is handed out again as the same object. Whatever its first life
        // changed must therefore be reset, which the next check reads field by field.
        Assert.Same(triangle, next);
        Assert.Equal((25, false, false, -60), (next.circleColComponent!.circleCol.radius, next.goAway, next.isShooting, next.gotoPoint.y));
    }

    [Fact]
    public void A_snake_swims_on_with_its_body_behind_and_ends_with_it()
    {
        // Without a wiggle the snake keeps to its line, so y stays at 0 and a hero can be placed
        // on its body.
        var snake = create<PyramidSnake>(at(entry(ModelSpawnEnum.PYRAMID_SNAKE, 1000, (ModelParamEnum.WIGGLE_ANGLE, "0")), 200, 360));
        run(1000, 3000, 1000 / 60f);
        Assert.Equal(0, snake.py);
        // Pairs each part with the next one: the difference must be positive, so the later part is
        // behind, and 20 to 60 long.
        Assert.All(snake.snakesParts.Zip(snake.snakesParts.Skip(1)), pair => Assert.InRange(pair.First.px - pair.Second.px, 20, 60));
        var onBody = hero(snake.snakesParts[3].px, 0);
        show(3016);
        show(3033);
        Assert.True(onBody.isHit());
        run(3050, 7000, 1000 / 60f);
        Assert.True(snake.destroyed);
        Assert.Empty(all<PyramidSnakePart>());
    }

    [Theory]
    [InlineData("100", "false", 240)]
    [InlineData("50", "false", 120)]
    [InlineData("100", "true", -240)]
    public void A_capsule_lands_one_tumble_further(string size, string invert, float way)
    {
        // One tumble is 240 at size 100, scales with the size and changes sign when inverted.
        var pill = create<Pills>(at(entry(
            ModelSpawnEnum.PILLS, 1000, (ModelParamEnum.SIZE, size), (ModelParamEnum.INVERT, invert), (ModelParamEnum.AUTO_ROTATE, "false")), 640, 360));
        showAll(1000, 2000);
        Assert.Equal((way, 0), (pill.px, pill.py));
        var onPill = hero(way, 0);
        TestHero ahead = hero(way * 1.5f, 0), start = hero(0, 0);
        showAll(2000, 2100);
        Assert.Equal((true, false, false), (onPill.isHit(), ahead.isHit(), start.isHit()));
        pill.receiveMessage("jump");
        showAll(2100, 2300);
        // A jump changes only the height; 200 ms in, the capsule is 100 up, and later it is back
        // on the same spot.
        Assert.Equal((way, -100), (pill.px, MathF.Round(pill.py)));
        showAll(2300, 3200);
        Assert.Equal((way, 0), (pill.px, MathF.Round(pill.py)));
        pill.receiveMessage("fadeOut");
        showAll(3200, 3700);
        Assert.True(pill.destroyed);
    }

    [Fact]
    public void A_bar_hurts_from_its_strike_until_it_is_gone()
    {
        var bar = create<OnTheRun_Spike>(at(entry(ModelSpawnEnum.SPIKE_BAR, 5000, (ModelParamEnum.SIZE, "50")), 0, 360));
        // The bar starts at the left edge, -640, and runs right. It reaches a hero 380 away but
        // not one 410 away, and one 30 beside it stays unhurt.
        TestHero near = hero(-600, 0), end = hero(-260, 0), beyond = hero(-230, 0), beside = hero(-500, 30);
        showAll(4000, 4990);
        Assert.False(near.isHit());
        show(5000);
        Assert.Equal((true, true, false, false), (near.isHit(), end.isHit(), beyond.isHit(), beside.isHit()));
        showAll(5016, 5400);
        var poses = "";
        for (var i = 0; i < 4; i++)
        {
            bar.receiveMessage("dance");
            poses += bar.logicGoto!.frame + " ";
        }
        // Each message switches to the other of two poses.
        Assert.Equal("90 100 90 100 ", poses);
        showAll(5400, 6200);
        Assert.True(bar.destroyed);
    }

    [Fact]
    public void A_column_of_balls_is_built_once_and_goes_with_its_maker()
    {
        var wall = create<TutorialWallOfSpikes>(at(entry(ModelSpawnEnum.WALL_OF_SPIKES, 1000, (ModelParamEnum.SIZE, "100.7")), 640, 0));
        run(1000, 1100, 1000 / 60f);
        // The fraction of the size is dropped: 100.7 gives a spacing of 100 from the top edge at
        // -360 on.
        Assert.Equal([-360, -260, -160, -60, 40], all<RoundSpikes>().Select(ball => ball.py));
        Assert.All(all<RoundSpikes>(), ball => Assert.Equal((-1.5f, 110), (MathF.Round(ball.physicComponent!.vx, 2), MathF.Round(ball.size))));
        // The balls belong to the wall and must disappear in the same call, without another step.
        wall.destroy();
        Assert.Empty(all<RoundSpikes>());
    }
}
