/*
 * Throws up water or wax drops as short-lived effects. The splash methods draw a force for each
 * pair and use it once as it is and once negated, which makes the two fans. All of them end in
 * create, which sets position, speed, gravity and shrinking; callers then adjust what differs,
 * such as heavier gravity or an added fade. No state is kept between calls, and each drop removes
 * itself.
 */
namespace Qvx.Game;

/// <summary>What flies up where something falls into the water of a map: drops in two fans, one to each side.</summary>
public static class WaterDrops
{
    const int PAIRS = 10;
    const float SMALL_FADE = 0.01f, SPLASH_GRAVITY = 0.5f, GRAVITY = 0.25f, SHRINK = 0.05f, SPLASH_BELOW = 30;

    static DisplayObjectContainer front => CameraFlashContainers.instance.foreFxVisual;

    public static void splash(ModelFlashAnimation look, float x, float y)
    {
        for (var i = 0; i < PAIRS; i++)
        {
            var force = drawForce();
            createParticuleSplash(look, force, x, y);
            createParticuleSplash(look, -force, x, y);
        }
    }

    public static void splashBig(DisplayObjectContainer layer, ModelFlashAnimation look, float x, float y, int pairs = PAIRS)
    {
        for (var i = 0; i < pairs; i++)
        {
            var force = drawForce();
            createParticuleBig(layer, look, force, x, y);
            createParticuleBig(layer, look, -force, x, y);
        }
    }

    public static void splashBig(ModelFlashAnimation look, float x, float y) => splashBig(front, look, x, y);

    /// <summary>Hot wax is heavier, and flies further.</summary>
    public static void splashHot(DisplayObjectContainer layer, float x, float y, int pairs)
    {
        for (var i = 0; i < pairs; i++)
        {
            // Between 5 and 8, against 3 to 6 for water; the sign given below picks the side.
            var force = 5 + 3 * MathFlash.random();
            foreach (var side in new[] { force, -force })
                create(layer, ModelFlashAnimationEnum.FX_WATER_BOAT_PARTICLE_PINK_ANIM, side, x, y, 2).physicComponent!.gravY = SPLASH_GRAVITY;
        }
    }

    static float drawForce() => 3 + 3 * MathFlash.random();

    /// <summary>A small one that also fades.</summary>
    public static GameEffectPlayOnce createParticule(ModelFlashAnimation look, float force, float x, float y)
    {
        var drop = create(front, look, force, x, y, 1);
        var fade = LogicFadeInAlphaToDestroy.addToActor(drop);
        (fade.wait, fade.alphaFadeSpeed) = (30, SMALL_FADE);
        return drop;
    }

    /// <summary>
    /// create has already set the gravity to 0.25; this replaces it with 0.5 for the small splash
    /// drops.
    /// </summary>
    static void createParticuleSplash(ModelFlashAnimation look, float force, float x, float y) =>
        createParticule(look, force, x, y + SPLASH_BELOW).physicComponent!.gravY = SPLASH_GRAVITY;

    public static void createParticuleBig(DisplayObjectContainer layer, ModelFlashAnimation look, float force, float x, float y) =>
        create(layer, look, force, x, y, 2);

    /// <param name="rise">How much higher than wide it flies.</param>
    static GameEffectPlayOnce create(DisplayObjectContainer layer, ModelFlashAnimation look, float force, float x, float y, float rise)
    {
        static float around(float reach) => 2 * reach * MathFlash.random() - reach;
        var drop = GameEffectPlayOnce.createStaticFx(layer, look, x + around(10), y + around(10));
        drop.renderComponent!.animView.gotoAndStop(1);
        // Widens the spread sideways: together with the 10 above, a drop starts up to 50 from x
        // but at most 10 from y.
        drop.px += around(40);
        var physic = drop.addPhysic();
        // A force of 4 gives 0 to 4 and a force of -4 gives -4 to 0, so a drop does not start
        // towards the other side.
        physic.vx = force / 2 + around(force / 2);
        // Negative is upwards. With force 4 and rise 2 the first part is -8 to -16 and the spread
        // adds up to 2 either way; even at rise 1 the result stays upward.
        physic.vy = -MathF.Abs(force) * rise * (1 + MathFlash.random()) + around(force / 2);
        physic.gravY = GRAVITY;
        var size = 0.75f + 0.25f * MathFlash.random();
        // The drop starts at 0.75 to 1 of its size; with the goals set to 0 it shrinks away, and
        // the end of that destroys the actor.
        var shrink = EffectScaleBackTo1.addToActor(drop, size, size);
        (shrink.scaleGotoX, shrink.scaleGotoY, shrink.ease, shrink.destroyActorOnEnd) = (0, 0, SHRINK, true);
        return drop;
    }
}
