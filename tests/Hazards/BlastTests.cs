/*
 * Follows explosions from the bomb to the bars that run away from it. A bomb or a group starts
 * lines, and a line places one BombShockwavePart after another until it ends; warnings show
 * beforehand where this will happen. The tests look at the bars through the live list of enemies,
 * so what they see depends on the time reached with step, run or show. The shockwave at the end is
 * a single moving blade.
 */
namespace Qvx.Tests.Hazards;

public class BlastTests : DrawnStage
{
    /// <summary>
    /// Built anew on each use, in the order of the enemy list. Bars that have left the list are
    /// missing, so an index is good only until the next step.
    /// </summary>
    static BombShockwavePart[] bars => [.. scene.enemyManager.actorList.OfType<BombShockwavePart>()];

    [Fact]
    public void A_bomb_falls_where_it_says_and_sends_bars_to_the_left()
    {
        var bomb = create<Bomb>(at(entry(ModelSpawnEnum.BOMB, 2000), 1280, 300));
        // The list holds the same bomb twice, and code that walks it meets the bomb twice.
        Assert.Equal(2, scene.enemyManager.actorList.Count(actor => actor == bomb));
        bomb.physicComponent!.vy = -4;
        // Read before the bomb moves. The landing may differ from this forecast by up to 120.
        var said = bomb.fxWarning!.px;
        Assert.Equal(640 - 10, moved().px);
        var time = 1016f;
        while (!bomb.destroyed) step(time += 16);
        Assert.InRange(bomb.px, said - 120, said + 120);
        Assert.Single(scene.enemyManager.actorList.OfType<ExplosionStar>());

        for (var i = 0; i < 60; i++) step(time += 16);
        var first = bars[0];
        Assert.Equal((bomb.px, bomb.py), (first.px, first.py));
        Assert.Equal((bomb.px - 100, bomb.py - 50), (bars[1].px, bars[1].py));
        // Each bar stands 100 further left and 50 higher than the one before. The row ends only
        // once it is 100 to 200 beyond the left edge at -640.
        Assert.InRange(bars[^1].px, -840, -740);
        Assert.True(bomb.fxWarning.destroyed);

        Bomb moved()
        {
            step(1016);
            return bomb;
        }
    }

    [Fact]
    public void A_bar_hurts_from_its_point_to_its_side_while_it_lasts()
    {
        create<BombShockwavePart>(at(entry(ModelSpawnEnum.BOMB_SHOCKWAVE, 5000), 640, 360));
        // The bar opens downwards from its point at (0, 0): 45 to the side is inside at a depth of
        // 300, while 60 is outside at 200.
        TestHero below = hero(45, 300), above = hero(0, -60), beside = hero(60, 200);
        show(4990);
        Assert.False(below.isHit());
        show(5010);
        Assert.Equal((true, false, false), (below.isHit(), above.isHit(), beside.isHit()));
        show(5840);
        Assert.False(below.isHit());
    }

    [Theory]
    [InlineData("", 0, 100, -50)]
    [InlineData("up", 180, 100, 50)]
    [InlineData("left", 90, 50, 100)]
    [InlineData("right", 270, -50, 100)]
    public void A_group_warns_and_sends_two_lines_apart(string side, float turn, float x, float y)
    {
        var group = create<BombShockwaveGroup>(at(entry(ModelSpawnEnum.BOMB_SHOCKWAVE_GROUP, 5000, (ModelParamEnum.SIDE_CHOICE, side)), 640, 360));
        var warning = group.fxWarning!.renderComponent!.animView;
        step(4000);
        Assert.Equal((turn, 0.5f), (warning.rotation, warning.anim!.alpha));
        step(5000);
        // The group is gone at the strike, but its warning has to stay until the lines are
        // through.
        Assert.Equal((true, false), (group.destroyed, group.fxWarning.destroyed));
        run(5010, 5110, 10);
        Assert.Contains((x, y), bars.Select(bar => (bar.px, bar.py)));
        // The second line mirrors the first across the direction of the group: left and right for
        // up and the default, up and down for the sides.
        Assert.Contains(side is "" or "up" ? (-x, y) : (x, -y), bars.Select(bar => (bar.px, bar.py)));
        Assert.All(bars, bar => Assert.Same(CameraFlashContainers.instance.backFxVisual, bar.renderComponent!.animView.anim!.parent));
        run(5110, 8000, 16);
        Assert.Empty(bars);
        Assert.True(group.fxWarning.destroyed);
    }

    [Theory]
    [InlineData("down", 300, 720)]
    [InlineData("up", 640, 0)]
    [InlineData("left", 0, 360)]
    [InlineData("right", 1280, 300)]
    public void Each_step_of_a_mark_stays_until_its_own_bar_strikes(string side, int x, int y)
    {
        var group = create<BombShockwaveGroup>(at(entry(ModelSpawnEnum.BOMB_SHOCKWAVE_GROUP, 5000, (ModelParamEnum.SIDE_CHOICE, side)), x, y));
        var clip = group.fxWarning!.renderComponent!.animView.anim!;
        List<DisplayObject> steps = [.. childrenOf(clip.getChildByName("leftMc")!), .. childrenOf(clip.getChildByName("rightMc")!)];
        // One point serves for all steps, as placeInWorld writes its result into it.
        var place = new Point();
        for (var time = 5000; time <= 5200; time += 50)
        {
            step(time);
            Assert.All(steps, step => Assert.Equal(bars.Any(bar => isAt(bar, step)), !step.visible));
        }
        Assert.Equal(9, steps.Count(step => !step.visible));

        bool isAt(Actor bar, DisplayObject step)
        {
            CameraFlashContainers.instance.placeInWorld(step, place);
            // Neighbouring bars are about 112 apart (100 across, 50 along), so a radius of 50
            // matches a step with one bar of a line at most.
            return MathF.Sqrt(MyMath.distSquared(bar.px, bar.py, place.x, place.y)) < 50;
        }
    }

    static IEnumerable<DisplayObject> childrenOf(DisplayObject wing)
    {
        for (var child = ((DisplayObjectContainer)wing).firstChild; child != null; child = child.nextSibling) yield return child;
    }

    [Fact]
    public void A_line_that_stays_in_view_has_an_end()
    {
        var group = create<BombShockwaveGroup>(at(entry(ModelSpawnEnum.BOMB_SHOCKWAVE_GROUP, 5000), 640, 360));
        // The count before the call is the index at which the new line will stand.
        var before = scene.fxManager.actorList.Count;
        group.shockwaveGroup(1, 0);
        var line = (ShockwaveLine)scene.fxManager.actorList[before];
        for (var time = 3000f; !line.destroyed; time += 50) step(time);
        // At 1 unit per bar the line would take hundreds of bars to leave the view, so it has to
        // stop by itself, here at 25.
        Assert.Equal(25, bars.Max(bar => bar.px));
    }

    [Theory]
    [InlineData("right", 140)]
    [InlineData("left", -140)]
    public void A_shockwave_hurts_where_its_blade_is(string side, float x)
    {
        var wave = create<Shockwave>(entry(ModelSpawnEnum.SHOCKWAVE, 1000));
        wave.setVelocityBasedOnSide(ModelSideEnum.getFromId(side));
        // Direction and place are set by hand, so the test does not depend on where the wave would
        // have started.
        wave.setPos(0, 0);
        TestHero hit = hero(x, 30), behind = hero(-x, 0);
        show(1000);
        Assert.Equal((true, false), (hit.isHit(), behind.isHit()));
        // The art is shifted to the side the wave moves to, and the hero who is hit stands there.
        // The scale stays positive for both sides.
        Assert.Equal(x, wave.renderComponent!.animView.x);
        Assert.Equal(1.2f, wave.renderComponent.animView.scaleX, 3);
    }
}
