/*
 * Tests the squares: those that fly and are reused through a pool, those that stay in place, and
 * those that shake in a corner and fire. Most are made from an entry with create, which also
 * starts them; a test that must change a field before the start calls createSpawn and starts the
 * scene's new children itself. Reuse is checked by comparing a returned square with a newly built
 * one.
 */
namespace Qvx.Tests.Hazards;

public class SquareTests : HazardStage
{
    static MetaSpawn square(string side, params (ModelParam Row, string Value)[] values) =>
        at(entry(ModelSpawnEnum.SQUARE, 0, [(ModelParamEnum.SIDE_CHOICE, side), .. values]), 640, 360);

    /// <summary>
    /// A speed of -1 is not taken as a speed and gives 5.
    /// </summary>
    [Theory]
    [InlineData("left", "7", -7, 0)]
    [InlineData("down", "-1", 0, 5)]
    public void A_square_flies_to_its_side(string side, string speed, float vx, float vy)
    {
        var flying = create<Square>(square(side, (ModelParamEnum.SPEED, speed)));
        Assert.Equal((vx, vy), velocityOf(flying));
        Assert.Single(scene.fxManager.actorList.OfType<GameEffectPlayOnce>());
    }

    [Theory]
    [InlineData(1, true)]
    [InlineData(0, false)]
    public void A_square_for_any_side_may_aim_at_a_hero(float chance, bool isAimed)
    {
        // The hero is 500 away, so a speed of 5 aimed at him splits into -3 and 4.
        hero(-300, 400);
        var flying = (Square)square("any").createSpawn()!;
        // The direction is chosen at the start, so the chance has to be set before it.
        flying.prctChanceToAim = chance;
        scene.startNewChildren();
        Assert.Equal(isAimed, velocityOf(flying) == (-3, 4));
    }

    [Fact]
    public void A_spare_square_is_as_good_as_new()
    {
        var first = create<Square>(square("left"));
        // Everything a life can change is spoilt here, so that whatever the reset forgets shows up
        // in stateOf. A new field that can change belongs in both places.
        first.name = "last life";
        first.doNotDestroyFlag = true;
        first.speed = first.rotSpeed = first.prctChanceToAim = 99;
        first.showAppearFx = false;
        first.physicComponent!.gravY = 3;
        first.renderComponent!.animView.setScale(4);
        first.renderComponent.animView.gotoAndStop(7);
        first.logicListen.name = "last life";
        // Just past the left limit, so the next step ends the square and returns it to the pool.
        first.setPos(-741, 0);
        step(0);
        Assert.True(first.destroyed);
        Assert.Empty(scene.enemyManager.actorList);

        var again = Square.create();
        Assert.Same(first, again);
        var made = new Square();
        Assert.Equal(stateOf(made), stateOf(again));
        Assert.Equal([again, made], scene.enemyManager.actorList);
        Assert.Same(CameraFlashContainers.instance.foreFxVisual, again.shadowRender.animView.anim!.parent);
        Assert.Same(CameraFlashContainers.instance.enemyVisual, again.shadowRender.animShadowView.anim!.parent);
        // Neither may be hit before its first step.
        Assert.Equal(0, Enemy.allCollision.length);
        step(0);
        Assert.Equal(15, again.renderComponent!.animView.rotation);
    }

    static string stateOf(Square square)
    {
        var view = square.renderComponent!.animView;
        return string.Join(" ", square.name, square.doNotDestroyFlag, square.destroyed, square.started, square.enabled, square.speed, square.rotSpeed,
            square.prctChanceToAim, square.showAppearFx, square.modelSide, square.physicComponent!.gravY, view.scaleX, view.rotation, view.getCurrentFrame(),
            square.logicListen.name, square.metaSpawn.isNull(), square.px, string.Join(",", square.components.Select(c => c.GetType().Name)));
    }

    [Fact]
    public void A_square_leaves_with_its_scene()
    {
        create<Square>(square("left"));
        create<Wall>(entry(ModelSpawnEnum.WALL, 5000));
        game.gameSceneManager.loadScene(new GameScene());
        Assert.Empty(scene.enemyManager.actorList);
    }

    [Fact]
    public void A_square_that_stays_hurts_at_its_place_and_comes_back_to_it()
    {
        var staying = create<SquareAppearStay>(at(entry(ModelSpawnEnum.SQUARE_APPEAR_STAY, 0, (ModelParamEnum.SIZE, "78")), 740, 360));
        // The area that hurts is smaller than the size says: half of 78 from x 100 would reach
        // 139, yet a hero of radius 8 at 134, whose edge is at 126, is not touched.
        TestHero corner = hero(124, 24), beside = hero(134, 0);
        Assert.False(corner.isHit());
        step(10);
        Assert.Equal((true, false), (corner.isHit(), beside.isHit()));
        staying.px = 200;
        step(20);
        // A tenth of the distance to its place is made up in a step: 200 - 0.1 * 100 = 190.
        Assert.Equal(190, staying.px);
    }

    [Fact]
    public void A_corner_square_fires_four_shots_every_third_step_while_it_shakes()
    {
        var corner = create<SquareCorner>(at(entry(ModelSpawnEnum.SQUARE_CORNER_WAVE, 5000, (ModelParamEnum.ROT_SPEED, "10")), 640, 360));
        // Before the beat at 5000 it only turns, one degree a step at a speed of 10.
        for (var i = 0; i < 5; i++) step(4000);
        Assert.Equal((5, 0), (corner.rotation, scene.ammoManager.actorList.Count));
        // Shots leave on the first, fourth and seventh step, so 3 * 4 = 12. By 5500 the shaking is
        // over and no more are added.
        for (var i = 0; i < 7; i++) step(5000);
        Assert.Equal(12, scene.ammoManager.actorList.Count);
        for (var i = 0; i < 7; i++) step(5500);
        Assert.Equal((12, false), (scene.ammoManager.actorList.Count, corner.effectShake.enabled));
    }
}
