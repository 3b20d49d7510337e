/*
 * Tests effects that need a loaded scene, a camera or the screen cover: flashes, pooled particles,
 * followers, camera spots and trails. The constructor resets the statics, builds a loop without a
 * window and loads a GameScene, since the tests reach these through static instances. Some tests
 * step the whole loop, others update single actors by hand to control the order. The pool tests
 * empty the pool first, so that the object they follow is known.
 */
namespace Qvx.Tests.Components;

public class SceneEffectTests
{
    readonly GameLoop loop;

    public SceneEffectTests()
    {
        GameStatics.reset();
        loop = new GameLoop(new Host(new HostOptions { HasWindow = false }));
        loop.mainGame.gameSceneManager.loadScene(new GameScene());
    }

    /// <summary>
    /// Advances the whole game, whereas the tests that call update on an actor move only that
    /// actor.
    /// </summary>
    void steps(int count)
    {
        for (var i = 0; i < count; i++) loop.step();
    }

    /// <summary>
    /// In this mode a white flash of 10 stays unseen and one of 11 is shown, while black is shown
    /// even at 5. An unseen flash still lives its full time, so whatever waits for its end is not
    /// called early.
    /// </summary>
    [Theory]
    [InlineData(0xFFFFFF, 10, false)]
    [InlineData(0xFFFFFF, 11, true)]
    [InlineData(0, 5, true)]
    public void short_flashes_stay_out_in_photosensitive_mode(int colour, int time, bool isSeen)
    {
        MetaGameProgress.instance.metaOptions.metaOptionsSettings.photosensitiveMode = true;
        var flash = EffectFlashColor.create((uint)colour, time);
        Assert.Equal(isSeen, FadeGUI.getInstance().Cover.Alpha > 0);
        steps(time - 1);
        Assert.False(flash.destroyed);
        steps(2);
        Assert.True(flash.destroyed);
    }

    /// <summary>
    /// Begun a quarter of the way, the white flash has an alpha of 0.25. In photosensitive mode it
    /// is left out, and the black cover that was there before keeps its alpha of 1.
    /// </summary>
    [Theory]
    [InlineData(false, 0.25f)]
    [InlineData(true, 1)]
    public void a_flash_begun_part_way_moves_only_its_own_colour(bool isPhotosensitive, float alpha)
    {
        MetaGameProgress.instance.metaOptions.metaOptionsSettings.photosensitiveMode = isPhotosensitive;
        var fade = FadeGUI.getInstance();
        fade.FadeFromTo(10, new Color(0, 0, 0), new Color(0, 0, 0), null);
        EffectFlashColor.create2(0xFFFFFF, 10, 0.25f);
        Assert.Equal(alpha, fade.getColor().A, 0.06f);
    }

    static GameEffectPlayOnce particle() =>
        GameEffectPlayOnce.createStaticFx(CameraFlashContainers.instance.foreFxVisual, ModelFlashAnimationEnum.EMPTY, 10, 20);

    [Fact]
    public void a_particle_ends_with_its_scene_and_comes_back_new()
    {
        var spare = new List<GameEffectPlayOnce>();
        while (GameEffectPlayOnce.PoolSize() > 0) spare.Add(particle());
        var effect = particle();
        effect.name = "old";
        effect.physicComponent = PhysicComponent.addToActor(effect);
        LogicFadeInAlphaToDestroy.addToActor(effect);
        // Even with this flag set they must return to the pool when the scene is replaced, as the
        // count below includes them.
        foreach (var other in spare) other.doNotDestroyFlag = true;
        loop.mainGame.gameSceneManager.loadScene(new GameScene());
        Assert.Equal(spare.Count + 1, GameEffectPlayOnce.PoolSize());

        GameEffectPlayOnce again;
        // The order in which the pool hands out its objects is not assumed, so particles are taken
        // until the marked one appears.
        do again = particle();
        while (again != effect);
        // Name, physics and the added fade must be gone. Only the render component is left, and
        // the particle belongs to the new scene's manager.
        Assert.Equal((null, "", false), (again.physicComponent, again.name, again.destroyed));
        Assert.Equal([again.renderComponent!], again.components);
        Assert.Contains(again, GameScene.instance.fxManager.actorList);
    }

    /// <summary>
    /// The fade counts steps and not game time, so at speed 0 it still calls back once and leaves
    /// the screen fully covered.
    /// </summary>
    [Fact]
    public void a_fade_to_black_ends_even_when_the_game_stands_still()
    {
        var calls = 0;
        EffectFlashColorFadeIn.create(0, 30, new Callback(() => calls++));
        GameSpeed.speed = 0;
        steps(31);
        Assert.Equal(1, calls);
        Assert.Equal(255, FadeGUI.getInstance().Cover.Alpha);
    }

    [Fact]
    public void a_component_back_from_the_pool_forgets_its_first_owner()
    {
        var calls = 0;
        while (LogicDestroyOutsideOfCamBounds.PoolSize() > 0) LogicDestroyOutsideOfCamBounds.addToActor(new Actor());
        var first = new Actor { px = 5000 };
        var bounds = LogicDestroyOutsideOfCamBounds.addToActor(first);
        bounds.offset = 300;
        bounds.callbackOnOutsideOfScreen = new Callback(() => calls++);
        first.update();
        Assert.True(first.destroyed);
        var view = CameraFlash.mainCamera.boundsFOV;
        // Exactly 100 outside the view is still allowed by the default offset, and a tenth more is
        // not. With the 300 of the first owner the second actor would survive, and with the old
        // callback the count would become 2.
        var second = new Actor { px = view.left - 100, py = view.top };
        Assert.Same(bounds, LogicDestroyOutsideOfCamBounds.addToActor(second));
        second.update();
        Assert.False(second.destroyed);
        second.px -= 0.1f;
        second.update();
        Assert.Equal((true, 1), (second.destroyed, calls));
    }

    /// <summary>
    /// Each update covers a tenth of the remaining way: 10, then 10 + 9 = 19. With a left boundary
    /// at 0 the centre cannot be nearer than half the view's width, 640.
    /// </summary>
    [Fact]
    public void a_follower_eases_and_keeps_the_view_inside()
    {
        var follower = new Actor();
        var target = new Actor { px = 100 };
        var follow = FollowActorComponent.addToActor(follower, target);
        follower.update();
        Assert.Equal(10, follower.px, 0.001f);
        follower.update();
        Assert.Equal(19, follower.px, 0.001f);
        follow.CamBoundaries = new(0, 0, 1000, 2000);
        follower.update();
        Assert.Equal(640, follower.px);
    }

    [Fact]
    public void what_sticks_to_the_camera_does_not_shake_with_it()
    {
        var camera = CameraFlash.mainCamera;
        camera.setPos(500, 300);
        var label = new Actor();
        label.addComponent(new LogicStickToCam()).pos.x = 20;
        EffectKickBack.addToActor(camera, 90, 0);
        EffectShake.addToActor(camera, 50, 50);
        for (var i = 0; i < 5; i++)
        {
            // The camera is updated before the label, which must follow its place without the
            // offsets of kick and shake: 500 + 20 = 520.
            camera.update();
            label.update();
            Assert.Equal(520, label.px, 0.01f);
        }
    }

    [Fact]
    public void the_camera_rests_on_the_nearest_spot_that_holds_the_hero()
    {
        var map = new Map(new Actor { px = 100 });
        var spots = new Actor();
        var logic = spots.addComponent(new LogicCamStatic(map));
        // The hidden marker lies exactly on the walker and is still passed over. The other two are
        // 3.7 and 3.2 away, yet count as equally near, so the one added first is kept. A scale of
        // 0.5 means a zoom of 1 / 0.5 = 2.
        MovieClip near = new() { x = 103.7f, scaleX = 0.5f }, asNear = new() { x = 103.2f }, hidden = new() { x = 100, visible = false };
        foreach (var marker in new[] { hidden, near, asNear }) logic.addCamSpotFromMc(marker);
        spots.update();
        Assert.Equal((near, 2f), (logic.crntSpot!.visual, logic.crntSpot.zoom));
        Assert.Equal(103.7f, map.follow.actorToFollow!.px);
        // No spot can hold the walker this far away, so the camera goes back to following the
        // walker itself.
        map.walker.px = 2000;
        spots.update();
        Assert.Same(map.walker, map.follow.actorToFollow);
    }

    [Fact]
    public void heroes_stay_inside_the_view_as_it_is_without_the_kick()
    {
        var camera = CameraFlash.mainCamera;
        EffectKickBack.addToActor(camera, 100, 0);
        camera.update();
        var hero = new Actor { px = -5000 };
        LogicLockToCamBounds.addToActor(hero);
        hero.update();
        // The left edge is half the view's width from the centre, with a margin of 20. The place
        // is the same as without the kick.
        Assert.Equal(-640 + 20, hero.px, 0.01f);
    }

    [Fact]
    public void a_trail_goes_on_after_everything_in_the_scene_was_ended()
    {
        var comet = new Actor { name = "comet" };
        GameScene.instance.enemyManager.add(comet);
        var trail = comet.addComponent(new LogicCreateParticleTrail());
        steps(3);
        var puff = trail.lastFx!;
        // Reports the puff as finished by hand, before the manager ends everything. The trail must
        // then make a new particle and neither wait for the old one nor reuse it.
        trail.OnFxComplete(puff);
        GameScene.instance.fxManager.destroy();
        steps(4);
        Assert.False(trail.lastFx!.destroyed);
        Assert.NotSame(puff, trail.lastFx);
    }

    /// <summary>
    /// The least a camera logic needs of a map: it can always be walked, starts out following the
    /// walker and ignores zooming.
    /// </summary>
    sealed record Map(Actor walker) : IWalkedMap
    {
        public bool canWalk => true;
        public FollowActorComponent follow { get; } = new(walker);
        public void zoomAt(float scale) { }
    }
}
