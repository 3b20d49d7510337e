/*
 * Runs a whole game without a window and checks scenes, update order, pausing, the layers and the
 * camera. The constructor resets the statics, builds the loop and loads a GameScene; tests then
 * advance it with game.update or loop.step. Actors made by add write into one shared log, their
 * name with an exclamation mark when they start and the bare name at each update. Reading it with
 * played gives the order of a step as a single string.
 */
namespace Qvx.Tests.App;

public class SceneTests
{
    readonly GameLoop loop;
    readonly MainGame game;
    readonly List<string> log = [];

    public SceneTests()
    {
        GameStatics.reset();
        loop = new GameLoop(new Host(new HostOptions { HasWindow = false }));
        game = loop.mainGame;
        game.gameSceneManager.loadScene(new GameScene());
    }

    /// <summary>
    /// Read from the static at every use, so that after a change of scene the helpers and tests
    /// reach the new one.
    /// </summary>
    static GameScene scene => GameScene.instance;
    static CameraFlash camera => CameraFlash.mainCamera;

    string played()
    {
        var text = string.Join(' ', log);
        // Emptied on reading, so the next call returns just what has happened since.
        log.Clear();
        return text;
    }

    Actor add(ActorObjectManager manager, string name, Action? onUpdate = null)
    {
        var actor = new Actor { name = name };
        var logic = actor.addComponent(new LogicActorCallback());
        logic.onStart.addCallback(new Callback(() => log.Add(name + "!")));
        logic.onUpdate.addCallback(new Callback(() => log.Add(name)));
        // Added after the logging callback, so a name is in the log before its extra action
        // changes anything.
        if (onUpdate != null) logic.onUpdate.addCallback(new Callback(onUpdate));
        manager.add(actor);
        return actor;
    }

    [Fact]
    public void A_step_goes_from_screens_over_the_camera_through_the_managers()
    {
        add(scene.fxManager, "fx");
        add(scene.logicManager, "logic", () =>
        {
            // The hero manager has had its turn when this runs, which makes the newcomer a late
            // one; the check keeps it to a single actor.
            if (log.Count(name => name == "early!") == 0) add(scene.heroManager, "early");
        });
        add(scene.ammoManager, "ammo");
        add(scene.itemManager, "item");
        add(scene.heroManager, "hero");
        add(scene.enemyManager, "enemy");
        add(UIBase.manager, "screen");
        game.update();
        // what joins a manager after its turn starts at the end of the step
        Assert.Equal("screen! screen enemy! enemy hero! hero item! item ammo! ammo logic! logic fx! fx early!", played());
    }

    [Fact]
    public void A_scene_that_is_replaced_in_its_own_step_ends_and_the_next_one_starts_what_it_has()
    {
        // Kept in a variable because the property will return the new scene after the step.
        var old = scene;
        add(scene.heroManager, "changer", () =>
        {
            // Inside the callback the new scene is already in force, so "next" joins the new hero
            // manager. It starts in this step but gets its first update in the following one,
            // while the old scene's item actor doesn't even start.
            game.gameSceneManager.loadScene(new GameScene());
            add(scene.heroManager, "next");
        });
        add(scene.itemManager, "never");
        game.update();
        Assert.Equal("changer! changer next!", played());
        Assert.True(old.destroyed && !scene.destroyed);
        game.update();
        Assert.Equal("next", played());
    }

    [Fact]
    public void A_scene_that_ends_in_its_own_step_leaves_nothing_to_do()
    {
        add(scene.heroManager, "last", game.gameSceneManager.destroyScene);
        game.update();
        // The second update shows that nothing of the ended scene runs on.
        game.update();
        Assert.Equal("last! last", played());
        Assert.True(scene.destroyed);
        Assert.Equal(5, game.numChildren);
    }

    [Fact]
    public void A_pause_keeps_the_speed_that_was_set()
    {
        GameSpeed.speed = 0.5f;
        add(scene.heroManager, "hero");
        scene.pause(true);
        // Pausing twice must not store the speed of 0 as the one to return to; 0.5 has to come
        // back afterwards.
        scene.pause(true);
        game.update();
        Assert.Equal(("", 0f, true), (played(), GameSpeed.speed, scene.IsPaused));
        Assert.True(CameraFlashContainers.instance.heroVisual.skipEnterFrame);

        scene.pause(false);
        game.update();
        // The hero was added before the pause but starts only when it is lifted.
        Assert.Equal(("hero! hero", 0.5f), (played(), GameSpeed.speed));
        Assert.False(CameraFlashContainers.instance.heroVisual.skipEnterFrame);
    }

    [Fact]
    public void Ending_everything_spares_what_outlives_screens()
    {
        var screen = add(UIBase.manager, "screen");
        var killed = false;
        // The call just registers the wish; the ending and the callback come with the next update.
        MainGame.hardKillGameOnNextStableMoment(new Callback(() => killed = true));
        game.update();
        Assert.True(killed && screen.destroyed && scene.destroyed);
        Assert.False(MainGame.dummyActor.destroyed);
        game.update();
        Assert.Equal([MainGame.dummyActor], UIBase.manager.actorList);
    }

    [Fact]
    public void The_layers_lie_in_the_order_that_everything_counts_on()
    {
        var layers = new List<string>();
        for (var child = game.firstChild; child != null; child = child.nextSibling) layers.Add(child.name);
        // The first child is left out here because it is the parent of the camera's container, as
        // the next check shows.
        Assert.Equal(["UI_CONTAINER_BELOW", "UI_CONTAINER", "UI_CONTAINER_BLUR", "UI_CONTAINER_ABOVE", "UI_CONTAINER_ABOVE_NO_CLICK"], layers[1..]);
        Assert.Same(game.firstChild, camera.gameVisualContainer.container!.parent);
        Assert.Equal("mapBackVisual backgroundVisual fake3dVisual backFxVisual ammoVisual heroVisual enemyVisual enemy2Visual foreFxVisual fore2FxVisual",
            string.Join(' ', camera.gameVisualContainer.allLayerVisual.Select(layer => layer.name)));
    }

    [Fact]
    public void The_camera_shows_the_world_around_it_at_its_zoom()
    {
        camera.setPos(100, 50);
        game.update();
        // The view is 1280 by 720 around the camera: 100 - 640 is -540 and 50 - 360 is -310. Its
        // lower edge lies at 410, so 409 is still inside, while -541 is one too far left.
        Assert.Equal((-540, -310, 1280), (camera.boundsFOV.x, camera.boundsFOV.y, camera.boundsFOV.width));
        Assert.True(camera.IsPosInFieldOfView(-539, 409, 0, 0) && !camera.IsPosInFieldOfView(-541, 0, 0, 0));

        camera.physicComponent!.vx = 10;
        camera.zoom(2);
        // the zoom moves the camera once more
        Assert.Equal((110, 640, -210), (camera.px, camera.boundsFOV.width, camera.boundsFOV.x));
        var container = camera.gameVisualContainer.container!;
        // The container offset is half the screen minus the camera position times the zoom: 640 -
        // 110 * 2 is 420 and 360 - 50 * 2 is 260.
        Assert.Equal((2, 420, 260), (container.scaleX, container.x, container.y));
        var corner = camera.getCoordInWorldWithoutFX(0, 0);
        Assert.Equal((-210, -130), (corner.x, corner.y));
        // Both conversions return the same shared object, so the second call overwrites the first
        // result: (1280 - 420) / 2 is 430. Whoever needs a point for longer has to clone it.
        Assert.Same(corner, camera.getCoordInWorld(1280, 720));
        Assert.Equal((430, 230), (corner.x, corner.y));
    }

    /// <summary>
    /// Half the view is 640, so a width of 2000 allows 640 to 1360, and a width of 0 sets no
    /// bounds. A width of 1000 is narrower than the view: the near side asks for 640, the far side
    /// for 1000 - 640 = 360, and that one holds.
    /// </summary>
    [Theory]
    [InlineData(-5000, 2000, 640)]
    [InlineData(5000, 2000, 1360)]
    [InlineData(5000, 0, 5000)]
    [InlineData(0, 1000, 360)]
    public void Bounds_hold_the_view_and_their_far_side_wins(float x, float width, float expected)
    {
        camera.boundsMax.width = width;
        camera.px = x;
        camera.updateBounds();
        Assert.Equal(expected, camera.px);
    }

    [Fact]
    public void Kick_backs_add_up_and_leave_nothing_behind()
    {
        var transform = camera.actorForTransform;
        camera.kickback(0, 10);
        // Does nothing, as a kick is already running; otherwise the offsets would exceed the
        // single peak of 10.
        camera.kickbackIfNoOtherKickback(0, 10);
        float[] expected = [0, 2, 4, 6, 8, 10, 8, 6, 4, 2];
        foreach (var offset in expected[..9])
        {
            game.update();
            Assert.Equal(offset, transform.px, 0.001f);
        }
        // The first kick stands at 4 and needs two more steps to reach 0, while the new one climbs
        // to 10 on the other axis in six.
        camera.kickback(90, 10);
        for (var i = 0; i < 6; i++) game.update();
        Assert.Equal((0, 10), (MathF.Round(transform.px, 3), MathF.Round(transform.py, 3)));
        // Cloned because the next conversion writes into the same object.
        var shaken = camera.getCoordInWorld(640, 360).clone();
        Assert.Equal(10, camera.getCoordInWorldWithoutFX(640, 360).y - shaken.y, 0.001f);
        // Removing the effect at its peak has to take its offset back as well.
        transform.destroyAndRemoveAllComponent<CameraEffectKickBackElastic>();
        Assert.Equal(0, transform.py, 0.001f);
    }

    [Fact]
    public void A_video_lasts_its_time_whatever_the_speed_and_then_the_party_begins()
    {
        // its time begins when it is loaded
        AssetManager.isSteady = true;
        FullScreenVideo.createEndingVideo();
        scene.pause(true);
        var steps = 0;
        // The property is read anew in each round, so the loop ends when the scene in force is no
        // longer paused. The steps count as sixtieths of a second and have to make about 116
        // seconds.
        for (; scene.IsPaused; steps++) loop.step();
        Assert.InRange(steps / 60.0, 115.9, 116.1);
        Assert.IsType<CreditsPartyScene>(game.gameSceneManager.gameScene);
        loop.step();
        Assert.False(UIBase.manager.hasInstanceOf<FullScreenVideo>());
    }

    [Fact]
    public void An_end_waits_for_loading_screens_and_tile_walls()
    {
        var loading = new UI_LoadingWithTips();
        UIBase.manager.add(loading);
        var wall = new TileWall();
        scene.fxManager.add(wall);
        MainGame.hardKillGameOnNextStableMoment(null);
        game.update();
        loading.destroy();
        game.update();
        game.update();
        // The loading screen is gone, but the wall alone still holds the end back.
        Assert.False(scene.destroyed);
        wall.destroy();
        game.update();
        game.update();
        Assert.True(scene.destroyed);
    }

    /// <summary>
    /// An empty actor; carrying ITileWall is enough to delay the end.
    /// </summary>
    sealed class TileWall : Actor, ITileWall;
}
