/*
 * Fills a table of pages for free effects, for components that end their actor, for following and
 * the camera, and for collisions. The pages act on shared state: the main camera, the front
 * effects container and the list Hero.allCollisionEnemy. In the collision pages target comes
 * first; it makes the piece hittable and puts its circle into that list, which the attackers then
 * use or are checked against. GalleryMap stands in for a walked map where the camera spot asks for
 * one.
 */
namespace Qvx.Studio;

/// <summary>Effects of their own, ends of life, the camera, and what hits.</summary>
static class GalleryScene
{
    /// <summary>
    /// Looked up at each use, so the table can be built before a camera exists and follows a later
    /// change of camera.
    /// </summary>
    static CameraFlash camera => CameraFlash.mainCamera;
    static DisplayObjectContainer front => CameraFlashContainers.instance.foreFxVisual;

    public static readonly GalleryPage[] ALL =
    [
        new("GameEffect", "a burst of a player's shape", 5, on => GameEffect.explosion(0, 0, ModelPlayerShapeEnum.SHAPE_CROSS, 30)),
        new("GameEffectPlayOnce", "a particle that ends with its clip, five a step", 3, on =>
            on.everyStep(() =>
            {
                // Spreads the particles around the origin, up to 500 to each side and 150 up and
                // down.
                for (var i = 0; i < 5; i++) GameEffectPlayOnce.createStaticFx(front, ModelFlashAnimationEnum.ENEMY_APPEAR_ANIM, random(1000), random(300));
            })),
        new("FxText", "a word that ends with its clip", 5, on => new FxText("BOOM!").setPos(0, -100)),
        new("LogicCreateParticleTrail", "a puff every second step", 6, on =>
        {
            // The trail needs a moving source; on a still piece the puffs would pile up in one
            // spot.
            EffectRotate.addToActorAdvanced(on.piece, 400, 150, 4, 4);
            on.piece.addComponent(new LogicCreateParticleTrail { scale = 2 });
        }),

        new("LogicDestroyOnReachY", "ends below the line", 6, on =>
        {
            // This line is only drawn. The component gets no limit here and uses its own, so a
            // change of that limit has to be made here by hand.
            on.line(-300, 200, 300, 200);
            on.push(on.piece, 0, 8);
            on.piece.addComponent(new LogicDestroyOnReachY());
        }),
        new("LogicDestroyOutsideOfBounds", "fades away outside the frame", 8, on =>
        {
            // The frame repeats the numbers of the Rectangle below; keep them equal, or the
            // picture shows a wrong border.
            on.frame(-300, -100, 600, 200);
            on.push(on.piece, 8, 0);
            LogicDestroyOutsideOfBounds.addToActor(on.piece, new Rectangle(-300, -100, 600, 200), true, 0.05f);
        }),
        new("LogicDestroyOutsideOfCamBounds", "ends 100 outside the view, and a new one starts", 12, on =>
        {
            // Starts the chain. Each actor starts the next one from its callback when it leaves,
            // so they come one after another and not all at once.
            send();

            void send()
            {
                var next = on.add(GalleryArt.SPIKES, 0, 100);
                on.push(next, 16, 0);
                LogicDestroyOutsideOfCamBounds.addToActor(next).callbackOnOutsideOfScreen = new Callback(send);
            }
        }),
        new("LogicFadeInAlphaToDestroy", "waits 60 steps, fades out and ends", 10, on => LogicFadeInAlphaToDestroy.addToActor(on.piece)),
        new("LogicFadeInAlpha", "waits 60 steps and fades out", 10, on => LogicFadeInAlpha.addToActor(on.piece)),
        new("LogicSlowDownFadeOut", "slows down", 8, on =>
        {
            on.push(on.piece, 25, 0);
            LogicSlowDownFadeOut.addToActor(on.piece);
        }),

        new("FollowActorComponent", "follows with an ease, here not beyond the line", 12, on =>
        {
            on.line(200, -200, 200, 200);
            var leader = on.add(GalleryArt.SPIKES, 0, 100);
            on.push(leader, 5, 0);
            // Only the right side is limited. The leader makes 5 a step and passes 200 after 40
            // steps, and from then on the piece is held at the line.
            FollowActorComponent.addToActor(on.piece, leader).maxX = 200;
        }),
        new("FollowActorComponentWithBounds", "follows and stays in the frame", 12, on =>
        {
            on.frame(-200, -100, 400, 200);
            var leader = on.add(GalleryArt.SPIKES, 0, 0);
            // The orbit reaches twice as far as the frame on both axes, so the follower is pressed
            // against its sides.
            EffectRotate.addToActorAdvanced(leader, 400, 200, 4, 4);
            FollowActorComponentWithBounds.addToActor(on.piece, leader).bounds = new Rectangle(-200, -100, 400, 200);
        }),
        new("LogicCamStatic", "the camera goes to the spot while the hero is inside", 16, on =>
        {
            var map = new GalleryMap(on.piece);
            // The camera must get the very component that the map holds, since LogicCamStatic is
            // given the map and reaches the camera's following through it.
            camera.addComponent(map.follow);
            on.push(on.piece, 6, 0);
            // An empty actor carries the logic, and the clip of the MAP art gives the spot. That
            // clip has to be there as soon as on.add returns.
            LogicCamStatic.addToActor(on.add(ModelFlashAnimationEnum.EMPTY, 0, 0), map, on.add(GalleryArt.MAP, 0, 0).renderComponent!.animView.anim!);
        }),
        new("LogicCamFollowMovieClip", "the camera follows a clip and zooms with it", 10, on =>
        {
            on.piece.addComponent(new LogicCamFollowMovieClip(on.clip) { lerpFactor = 0.1f });
            on.everyStep(() =>
            {
                on.piece.px += 4;
                // Shrinks by 0.01 a step and stops at 0.5. From a scale of 1 that takes 50 of the
                // 90 steps, so the last pictures show a steady zoom.
                on.piece.renderComponent!.animView.setScale(MathF.Max(0.5f, on.piece.renderComponent.animView.scaleX - 0.01f));
            });
        }),
        new("LogicFollowMovieClip", "stays on a clip", 10, on =>
        {
            var leader = on.add(GalleryArt.SPIKES, 0, 0);
            EffectRotate.addToActorAdvanced(leader, 400, 200, 4, 4);
            // Follows the leader's clip and not its actor, so the leader needs its art before this
            // line.
            on.piece.addComponent(new LogicFollowMovieClip(leader.renderComponent!.animView.anim!));
        }),
        new("LogicStickToCam", "stays in its place of the view while the camera moves and shakes", 8, on =>
        {
            on.piece.addComponent(new LogicStickToCam()).pos.x = -300;
            shakeCamera(on);
        }),
        new("LogicLockToCamBounds", "stays 20 inside the view while the camera moves and shakes", 8, on =>
        {
            // Starts far to the left, because the camera moves to the right and its left edge
            // comes towards the piece.
            on.piece.px = -500;
            LogicLockToCamBounds.addToActor(on.piece);
            shakeCamera(on);
        }),

        new("CollisionCircleComponent", "a circle hits; its target flashes", 5, on =>
        {
            target(on);
            var hazard = on.add(GalleryArt.SPIKES, -300, 0);
            on.push(hazard, 12, 0);
            var circle = CollisionCircleComponent.addToActor(hazard);
            // With the target's radius of 40 the circles touch when their middles are 88 apart.
            // From 300 away at 12 a step, that is after about 18 of the 45 steps.
            circle.circleCol.radius = 48;
            circle.setTargets(Hero.allCollisionEnemy);
        }),
        new("CollisionRectangleComponent", "a rectangle hits", 6, on =>
        {
            target(on);
            var beam = CollisionRectangleComponent.addToActor(on.add(ModelFlashAnimationEnum.EMPTY, -300, 0));
            beam.targets = Hero.allCollisionEnemy;
            var x = -300;
            // The beam has no motion of its own; each step attacks at a new place. The addition
            // comes before the call, so the first attack is at -290.
            on.everyStep(() => beam.attack(x += 10, 0, 1, 6, 20));
        }),
        new("VisualLinkCollision", "a line between two clips of the art hits", 6, on =>
        {
            target(on);
            var art = GameEffect.createFx(front, GalleryArt.LINKS, 0, -250);
            // Falls from -250 at 8 a step and crosses the height of 0 after about 31 steps, well
            // inside the 54 of the page.
            on.push(art, 0, 8);
            art.CheckNewCollisions(art.renderComponent!.animView.anim!);
        }),
    ];

    /// <summary>
    /// Even around zero: a width of 300 gives values from -150 to just under 150.
    /// </summary>
    static float random(float width) => (MathFlash.random() - 0.5f) * width;

    /// <summary>
    /// The added spikes stay where they are in the world. Against them one can see that the camera
    /// moves, while the piece keeps its place in the view.
    /// </summary>
    static void shakeCamera(GalleryStand on)
    {
        on.add(GalleryArt.SPIKES, 0, 150);
        on.everyStep(() => camera.px += 4);
        EffectShake.addToActor(camera, 100, 100).speedFadeX = 0.95f;
    }

    /// <summary>
    /// Makes the piece something that can be hit. The callback only starts a blink, so the target
    /// survives and can be hit again.
    /// </summary>
    static void target(GalleryStand on)
    {
        on.showWhatHurts();
        var circle = CollisionCircleComponent.addToActor(on.piece);
        circle.circleCol.radius = 40;
        circle.callbackOnCollision = new Callback(() => EffectBlinking.addToActor(on.piece, 4, 0xFFFFFF));
        Hero.allCollisionEnemy.push(circle);
    }
}

/// <summary>As much of a map as a camera spot needs.</summary>
sealed record GalleryMap(Actor walker) : IWalkedMap
{
    public bool canWalk => true;
    /// <summary>
    /// Made once for each map, so whoever asks gets the same component. A new one at each call
    /// would not be the one on the camera.
    /// </summary>
    public FollowActorComponent follow { get; } = new(walker);
    /// <summary>
    /// The interface asks for it; here it does nothing, so a spot does not change the zoom.
    /// </summary>
    public void zoomAt(float scale) { }
}
