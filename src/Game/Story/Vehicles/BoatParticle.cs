/*
 * Throws the drops of water around a boat. While it floats and sails fast enough, update leaves
 * drops behind it, and the splash methods throw pairs to both sides; BoatPhysics calls two of them
 * for a jump and a landing. Each way chooses a clip, place, force and scale and ends in
 * createDrop, which gives the drop its speed, gravity and end. The static createWake needs no
 * boat, so BoatPushedWaterWithMovieClip uses it too.
 */
using static Qvx.Game.ModelFlashAnimationEnum;

namespace Qvx.Game;

/// <summary>Drops that fly when the boat cruises, jumps and lands.</summary>
public class BoatParticle(Boat boat) : ActorComponent
{
    const float SLOWEST = 1;

    public ModelFlashAnimation modelAnimParticle = FX_WATER_BOAT_PARTICLE_PINK_DARK_ANIM;
    public ModelFlashAnimation modelAnimParticleBig = FX_WATER_BOAT_PARTICLE_PINK_ANIM;
    public bool isTinted = true;

    /// <summary>
    /// A property, so each reading draws anew: two r in one formula are different numbers.
    /// </summary>
    static float r => MathFlash.random();

    public bool isForIndustry() => !isTinted;

    public void setBlue()
    {
        // Splashes turn blue with it, since they read the same two fields. Clearing isTinted sends
        // update to the industry wake.
        modelAnimParticle = modelAnimParticleBig = FX_WATER_BOAT_PARTICLE_BLUE_INDUSTRY;
        isTinted = false;
    }

    public override void update()
    {
        base.update();
        if (boat.boatPhysics.isJumping || !boat.boatPhysics.isLowerThanWater()) return;
        var vx = boat.physicComponent!.vx;
        if (MathF.Abs(vx) < SLOWEST) return;
        // The minus throws drops against the course: vx 10 gives force -3 and a sideways speed
        // between -3 and 0.
        if (isTinted) createParticule(-vx * 0.3f);
        else if (r < 0.75f) createParticuleIndustry(-vx * 0.1f);
    }

    public void splash() => throwDrops(20, 6, createParticuleSplash);
    public void splashSmall() => throwDrops(10, 4, createParticuleSplash);
    public void splashBig() => throwDrops(10, 5, createParticuleBig);

    /// <summary>Where it has just fallen into the water.</summary>
    public static void splashAt(float x, float y) => throwDrops(
        20, 5, force => createDrop(FX_WATER_BOAT_PARTICLE_BLUE_ANIM, around(x) + spread(80), around(y), force, 2 + 2 * r, 0.75f + 0.25f * r, false));

    /// <summary>To both sides.</summary>
    static void throwDrops(int times, float force, Func<float, GameEffect> createDrop)
    {
        for (var i = 0; i < times; i++)
        {
            // One force is drawn for both sides, so 20 passes make 40 drops.
            var f = force + 3 * r;
            createDrop(f);
            createDrop(-f);
        }
    }

    public GameEffect createParticule(float force) =>
        createDrop(modelAnimParticle, around(boat.px) + spread(80), around(boat.py), force, 1 + r, 1 + 0.25f * r, true);

    public GameEffect createParticuleBig(float force) =>
        createDrop(modelAnimParticleBig, around(boat.px) + spread(80), around(boat.py), force, 2 + 2 * r, 0.75f + 0.25f * r, false);

    public GameEffect createParticuleIndustry(float force) =>
        createWake(modelAnimParticle, boat.px, boat.py, boat.physicComponent!.vx, force, 1 + r);

    public GameEffect createParticuleSplash(float force)
    {
        var drop = createParticule(force);
        // Replaces the 0.25 that createDrop has set, so that splashes fall sooner than the trail.
        drop.physicComponent!.gravY = 0.5f;
        drop.py += 30;
        return drop;
    }

    /// <summary>Behind something that moves by vx.</summary>
    public static GameEffect createWake(ModelFlashAnimation anim, float x, float y, float vx, float force, float jumps)
    {
        var behind = 10 + 30 * r;
        var drop = createDrop(anim, x + (vx > 0 ? -behind : behind), y + 10 * r - 10, force, jumps, 0.5f + 0.25f * r, true);
        drop.renderComponent!.animView.sendToBack();
        return drop;
    }

    static float spread(float width) => width * r - width / 2;
    static float around(float place) => place + spread(20);

    static GameEffect createDrop(ModelFlashAnimation anim, float x, float y, float force, float jumps, float scale, bool fades)
    {
        // behind the boat, and before whatever sky a map has
        var drop = GameEffectPlayOnce.createStaticFx(CameraFlashContainers.instance.backFxVisual, anim, x, y);
        drop.renderComponent!.animView.gotoAndStop(1);
        var physic = drop.addPhysic();
        physic.gravY = 0.25f;
        physic.vx = r * force;
        // Up is negative. Force 6 with jumps 1 gives -6 + 6 * r - 3, so between -9 and -3; force
        // -6 gives the same range, and both sides rise alike.
        physic.vy = -MathF.Abs(force) * jumps + r * force - force / 2;
        // The drop shrinks to 0 and is destroyed then, so one that does not fade goes away too.
        var shrink = EffectScaleBackTo1.addToActor(drop, scale, scale);
        (shrink.scaleGotoX, shrink.scaleGotoY, shrink.ease, shrink.destroyActorOnEnd) = (0, 0, 0.05f, true);
        if (!fades) return drop;
        var fade = LogicFadeInAlphaToDestroy.addToActor(drop);
        (fade.wait, fade.alphaFadeSpeed) = (30, 0.01f);
        return drop;
    }
}
