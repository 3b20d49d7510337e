/*
 * Spiked balls that ease towards gotoPoint while they grow, and end in boom. The base class owns
 * the motion, the growth and the burst sequence; the subclasses give the radius, the goal, the
 * times and the rings of shots. In start each subclass books startBlink and boom as timed
 * callbacks, and onWarningTimeComplete calls boom as well, so the end may be asked for twice. boom
 * puts the ball on its goal, calls the subclass's burst and then destroys it.
 */
namespace Qvx.Game;

/// <summary>A spiked ball that glides in from an edge, swells and spins faster, and bursts into shots at its goal.</summary>
public abstract class BurstingSpikes : Enemy
{
    const int BLINK = 60, FLASH = 10, SPIN = 5;
    const float GROWTH = 0.05f;

    public readonly Point gotoPoint = new();
    public readonly LogicRotate rotate;

    protected BurstingSpikes(float scale)
    {
        renderComponent!.setAnim(ModelFlashAnimationEnum.ENEMY_EXPLODING_SPIKE_ANIM);
        renderComponent.animView.setScale(scale);
        // Runs the subclass's override before rotate is set and before any constructor body of the
        // subclass, so an override may use gotoPoint but not rotate.
        setRandomPos();
        rotate = LogicRotate.addToActor(this);
        rotate.rotateSpeed = SPIN;
        circleColComponent!.circleCol.radius = 10;
        refresh();
    }

    /// <summary>Of its circle, at scale 1.</summary>
    protected abstract float radius { get; }
    protected abstract void burst();

    protected static bool isCalm => AppearLooks.isCalm;

    protected void placeAtRightEdge()
    {
        var view = CameraFlash.mainCamera.boundsFOV;
        setPos(view.right, view.y + view.height * draw(0));
        // A draw of 0.5 puts the goal 250 to the right of the camera's px. The subclass sets
        // gotoPoint.y afterwards.
        gotoPoint.x = CameraFlash.mainCamera.px + 100 + 300 * draw(1);
    }

    protected void call(Action deed, float ms) => CallbackTimerEffect.addWaitCallFctToActor(this, deed, ms, true);

    public void startBlink()
    {
        EffectBlinking.addToActor(this, BLINK, 0xFFFFFF);
        // Adds to the spin, so one call takes it from 5 to 10.
        rotate.rotateSpeed += SPIN;
    }

    /// <summary>Whichever clock strikes first calls it.</summary>
    public void boom()
    {
        // The callback and the end of the warning both lead here; the later one must not burst
        // again.
        if (destroyed) return;
        // The glide only ever nears its goal, so the last bit is jumped. This has to come before
        // burst, as the shots start from here.
        setPos(gotoPoint.x, gotoPoint.y);
        if (isCalm) GameEffectPlayOnce.createStaticFx(CameraFlashContainers.instance.backFxVisual, ModelFlashAnimationEnum.HERO_DASH_ANIM, px, py);
        burst();
        destroy();
        EffectFlashColor.createWithAlpha(0xFFFFFF, 0.5f, FLASH);
    }

    protected void shootRing(float shots, float velocity, float degrees)
    {
        var weapon = WeaponCircleComponent.addWeaponCircleToActor(this);
        (weapon.ammoNum, weapon.circleVelocity, weapon.rotOffset) = (shots, velocity, degrees);
        weapon.shoot(0, 0);
    }

    public override void update()
    {
        base.update();
        if (destroyed) return;
        var view = renderComponent!.animView;
        // At speed 1 the scale grows by 0.05 a step: from 1 to 4 in 60 steps, when a radius of 8
        // has become 32.
        view.scaleX += GROWTH * GameSpeed.speed;
        view.scaleY += GROWTH * GameSpeed.speed;
        circleColComponent!.circleCol.radius = view.scaleX * radius;
        // Takes a tenth of what is left each step at speed 1: a gap of 300 shrinks to 270, then
        // 243.
        px += (gotoPoint.x - px) * 0.1f * GameSpeed.speed;
        py += (gotoPoint.y - py) * 0.1f * GameSpeed.speed;
    }

    /// <summary>It swells before it bursts.</summary>
    public override int hasAnnounced(Actor newcomer) => newcomer is RedAmmo && isNear(newcomer, 300) ? 60 : 0;
}

/// <summary>The usual size: one ring of shots.</summary>
public class ExplodingSpikes() : BurstingSpikes(1)
{
    const float BLINKS = 1000, VELOCITY = 15;

    public int numSpikes = 16;
    /// <summary>Turns the ring, in degrees.</summary>
    public float rotExplodeOffset;
    public ModelSide modelSide = ModelSideEnum.ANY;

    public static Spawn create() => new ExplodingSpikes();

    protected override float radius => 8;

    public override void setRandomPos()
    {
        placeAtRightEdge();
        var view = CameraFlash.mainCamera.boundsFOV;
        // Keeps the goal at least 100 from the top and bottom for draws from 0 to 1.
        gotoPoint.y = view.top + 100 + (view.height - 200) * draw(2);
    }

    /// <summary>The place is that of the burst.</summary>
    public override void applyParams(MetaSpawnParamGroup m)
    {
        setRandomPos();
        // The entry's position goes to the goal and not to the ball, and the base method is not
        // called. The random place comes first so that the ball has a start if no side is named.
        m.getPosition()!.setPosToPoint2(gotoPoint, draw(0), draw(-1));
        numSpikes = (int)m.getNumber(ModelParamEnum.NUM_SPIKES);
        rotExplodeOffset = m.getNumber(ModelParamEnum.ROTATION_OFFSET);
        modelSide = m.getSide();
        if (modelSide.hasToPickRandomSide()) return;
        // setToCamEdge works on where the ball stands, so it is put on its goal first; in the
        // other order it would start at the goal.
        setPos(gotoPoint.x, gotoPoint.y);
        modelSide.setToCamEdge(this);
    }

    public override void start()
    {
        base.start();
        var warning = metaSpawn.getTimeline().warningAsNumber();
        // With a warning of 2500 it blinks from 1500 on and bursts at 2500.
        call(startBlink, warning - BLINKS);
        call(boom, warning);
    }

    public override void onWarningTimeComplete() => boom();
    protected override void burst() => shootRing(numSpikes, VELOCITY, rotExplodeOffset);
}

/// <summary>It takes five seconds, and then throws ring after ring, each turned a little further.</summary>
public class ExplodingSpikesBig() : BurstingSpikes(2)
{
    const int SHOTS = 16, RINGS = 10, STEPS_BETWEEN = 5, TURN = 15, PULSE = 10;
    const float VELOCITY = 30;

    /// <summary>
    /// Milliseconds after start. The gaps halve from 500 to 250 at 2750, and blinking takes over at
    /// 4750.
    /// </summary>
    static readonly int[] PULSES = [1750, 2250, 2750, 3000, 3250, 3500, 3750, 4000, 4250, 4500];

    public static Spawn create() => new ExplodingSpikesBig();

    protected override float radius => 10;

    public override void setRandomPos()
    {
        placeAtRightEdge();
        gotoPoint.y = CameraFlash.mainCamera.py;
    }

    public override void start()
    {
        base.start();
        foreach (var ms in PULSES) call(fadeWhite, ms);
        call(startBlink, 4750);
        call(boom, 5000);
    }

    public void fadeWhite()
    {
        if (!isCalm) EffectFadeOut.addToActor(this, PULSE, 0xFFFFFF);
    }

    public override void onWarningTimeComplete() => boom();

    /// <summary>The camera counts for it, which is still there when it is gone.</summary>
    protected override void burst()
    {
        explode(0);
        for (var ring = 1; ring <= RINGS; ring++)
        {
            // A local of its own for each pass, because the callback runs later and would
            // otherwise see the final value of ring. Ring 1 leaves after 5 with turn 0, ring 10
            // after 50 with 135.
            var turn = TURN * (ring - 1);
            CallbackWaitEffect.addWaitCallFctToActor(CameraFlash.mainCamera, () => explode(turn), STEPS_BETWEEN * ring);
        }
    }

    /// <summary>
    /// The later rings call this after boom has destroyed the ball, so it must not depend on the
    /// spawn being alive.
    /// </summary>
    public void explode(float degrees) => shootRing(SHOTS, VELOCITY, degrees);
}
