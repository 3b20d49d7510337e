/*
 * Makes the waves and the swimming sound behind a moving thing. The base class holds water, looped
 * sound and timer; a subclass starts the sound in start, then passes its speed to push and
 * setVolume in each update. BoatPushedWater takes speed and water from its boat, while
 * BoatPushedWaterWithMovieClip is given a clip and water and measures how far the clip has moved.
 */
using static Qvx.Game.ModelFlashAnimationEnum;

namespace Qvx.Game;

/// <summary>Presses the water down behind something that swims, and sounds like it.</summary>
public abstract class BoatWake : ActorComponent
{
    const float SLOWEST = 3, LOUDNESS = 0.25f;
    const int EVERY = 3;

    public FxWaterMap? fxWater;
    public JukeboxSfxComponent? sfxLoop;
    public readonly SimpleTimer timer = new() { waitMax = EVERY };

    protected static bool isFast(float vx) => MathF.Abs(vx) > SLOWEST;

    protected void startSound(Actor on)
    {
        sfxLoop = JukeBox.playSoundLoop(ModelSoundEnum.SFX_YUB_GENERIC_BOAT_SWIM_LOOP, on, true);
        setVolume(0, 0);
    }

    /// <summary>
    /// Full volume is reached at a speed of 40 for a VOLUME of 0.1 and at 8 for 0.5; Min holds it
    /// there.
    /// </summary>
    protected void setVolume(float vx, float volume) => sfxLoop?.fadeTo(MathF.Min(1, MathF.Abs(vx * LOUDNESS) * volume), 1);

    /// <summary>At most every third step.</summary>
    protected void push(float x, float vx)
    {
        // Counts even while it is too slow, so the first wave after a slow stretch need not wait.
        timer.update();
        if (fxWater == null || !timer.isCompleted() || !isFast(vx)) return;
        timer.reset();
        fxWater.fakeWaveBoatIndustry(x);
    }

    public override void destroy()
    {
        if (destroyed) return;
        base.destroy();
        sfxLoop?.destroyAndRemoveFromActor();
    }
}

/// <summary>The wake of a boat that somebody steers.</summary>
public class BoatPushedWater(Boat boat) : BoatWake
{
    const float BEHIND = 15, VOLUME = 0.1f;

    public override void start()
    {
        base.start();
        // Read only once: BoatPhysics must have found the water in its own start by now, else push
        // makes no waves.
        fxWater = boat.boatPhysics.fxWater;
        startSound(JukeBox.getInstance());
    }

    public override void update()
    {
        base.update();
        var vx = boat.physicComponent!.vx;
        // A boat that only coasts passes 0 and makes no waves, while its sound still follows the
        // real speed.
        push(boat.px - BEHIND * vx, boat.boatControl.isMoving() ? vx : 0);
        setVolume(vx, VOLUME);
    }
}

/// <summary>The wake of a clip that a scene moves over the water.</summary>
public class BoatPushedWaterWithMovieClip : BoatWake
{
    const float BEHIND = 5, VOLUME = 0.5f;

    public readonly DisplayObject visual;
    public readonly Point v = new(), lastPos = new(), crntPos = new();
    public bool autoPlaySound = true, autoParticle = true;

    public BoatPushedWaterWithMovieClip(DisplayObject pVisual, FxWaterMap? pFxWater) => (visual, fxWater) = (pVisual, pFxWater);

    public override void start()
    {
        base.start();
        // Gives the first update a place to measure from; otherwise the way from 0, 0 would count
        // as speed.
        CameraFlashContainers.instance.placeInWorld(visual, crntPos);
        startSound(actor!);
    }

    public override void update()
    {
        base.update();
        lastPos.setTo(crntPos.x, crntPos.y);
        CameraFlashContainers.instance.placeInWorld(visual, crntPos);
        v.setTo(crntPos.x - lastPos.x, crntPos.y - lastPos.y);
        push(crntPos.x - BEHIND * v.x, v.x);
        setVolume(v.x, autoPlaySound ? VOLUME : 0);
        if (autoParticle && MathFlash.random() <= 0.75f && isFast(v.x))
            BoatParticle.createWake(
                FX_WATER_BOAT_PARTICLE_BLUE_INDUSTRY, crntPos.x, crntPos.y, v.x, -v.x * 0.1f, 4 + 4 * MathFlash.random());
    }
}
