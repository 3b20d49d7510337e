/*
 * Drives a circle that throws rings of spiked balls when messages tell it to. receiveMessage looks
 * the message up in MESSAGES, and pulse, shoot and chargeBeam build on ripple, swell and
 * shootAmmo. A VivivaChargingBeam runs its course and reports through callbackOnEnd, upon which
 * onEnd throws a ring of VivivaAmmo. Rings and beams draw their random numbers by one counter,
 * offset, and the end of a rewind resets it together with the drift and the beams, so that the
 * same draws come again.
 */
using static Qvx.Game.ModelFlashAnimationEnum;

namespace Qvx.Game;

/// <summary>
/// A spiked circle that wanders, swells on the beat and throws rings of balls. Wheels and rods are drawn to it. It outlives a rewind. The dashed ring
/// around it shows how far it can swell.
/// </summary>
public class VivivaCircle : EffectSpawn
{
    const int WIDE = 300, HIGH = 200, SMALLER_AFTER = 250, FADES_AFTER = 60;
    const float SWELLS = 3.5f, DRAWS = 0.1f;
    /// <summary>Of its spikes when it is largest.</summary>
    public const float REACH = 26 * SWELLS;

    static readonly Messages<VivivaCircle> MESSAGES = new()
    {
        { "move", circle => circle.effectTween.tween.gotoValue = 1 },
        { "moveFast", circle => circle.drift(1.5f, 0.005f) },
        { "stopMove", circle => circle.drift(0, 0.01f) },
        { "pulse", circle => circle.pulse() },
        { "shoot", circle => circle.shoot() },
        { "charge", circle => circle.chargeBeam() },
        { "fadeToDestroy", circle => LogicFadeInAlphaToDestroy.addToActor(circle).wait = FADES_AFTER },
    };

    /// <summary>
    /// Index of the next random number. shootAmmo and chargeBeam both move it on, so a charged ring
    /// takes two: one for the beam and one when it arrives. One more draw anywhere would shift the
    /// later ones in the song.
    /// </summary>
    public int offset;
    public readonly EffectRotateWithTween effectTween;
    readonly List<Actor> pTemp = [];
    readonly List<VivivaChargingBeam> beams = [];
    LogicRewindMusic? rewind;
    Callback? onRewind, afterRewind;

    /// <summary>
    /// A second circle destroys itself in here, so initWithMetaspawn and destroy have to cope with
    /// one that has never started.
    /// </summary>
    public VivivaCircle()
    {
        doNotDestroyFlag = true;
        show(layers.enemyVisual, ENEMY_ROUND_SPIKES_3_ANIM);
        RenderComponent.addToActor(this, layers.backFxVisual, FX_VIVIVA_REACH);
        effectTween = addComponent(new EffectRotateWithTween { xDistance = WIDE, yDistance = HIGH, speedRotX = 0.5f, speedRotY = 1 });
        (effectTween.tween.gotoValue, effectTween.tween.ease) = (0, 0.001f);
        // the first one stays
        if (GameScene.instance.enemyManager.getFirst<VivivaCircle>() != this) destroy();
    }

    public static Spawn create() => new VivivaCircle();

    public override void initWithMetaspawn(MetaSpawn m)
    {
        if (!destroyed) base.initWithMetaspawn(m);
    }

    public override void start()
    {
        base.start();
        rewind = GameScene.instance.logicManager.getFirstComponent<LogicRewindMusic>();
        rewind?.callbackOnRewind.addCallback(onRewind = new Callback(stay));
        rewind?.callbackAfterRewind.addCallback(afterRewind = new Callback(onRewindFinished));
    }

    public override void receiveMessage(string str) => MESSAGES.receive(this, str);

    void drift(float target, float step) => (effectTween.tween.gotoValue, effectTween.tween.ease) = (target, step);

    /// <summary>Nobody has finished the song that it was to leave.</summary>
    void stay()
    {
        // A rewind calls this. It takes off a fade that fadeToDestroy has begun, and puts back the
        // alpha that the fade may have lowered.
        if (destroyed) return;
        destroyAndRemoveAllComponent<LogicFadeInAlphaToDestroy>();
        clip!.alpha = 1;
    }

    public void onRewindFinished()
    {
        drift(0, 0.01f);
        // Jumps to the target just set, so the drift is over at once and does not ease out into
        // the replayed song.
        effectTween.tween.gotoQuick();
        // however long the players have played before: friends may come at any time
        offset = 0;
        effectTween.effectRotate.rotX = effectTween.effectRotate.rotY = 0;
        // These beams do not pass through arrive, so callbackOnEnd is not called and they throw no
        // ring.
        for (var i = beams.Count - 1; i >= 0; i--) beams[i].destroyAndRemoveFromActor();
        beams.Clear();
    }

    public override void update()
    {
        base.update();
        if (destroyed) return;
        // The list is used again at each update. Without the clearing, actors from earlier updates
        // would be pulled again and again.
        pTemp.Clear();
        var manager = GameScene.instance.enemyManager;
        manager.appendAllInstanceOf(typeof(Wheel), pTemp);
        manager.appendAllInstanceOf(typeof(FxLineOfRoundSpikes), pTemp);
        // Covers a tenth of what is left at each update: from 100 away to 90, then to 81, fast at
        // first and then ever slower.
        foreach (var other in pTemp) other.moveBy((px - other.px) * DRAWS, (py - other.py) * DRAWS);
    }

    void ripple(float scale)
    {
        var ring = GameEffectPlayOnce.createStaticFx(layers.enemyVisual, FX_RIPPLE_SINGLE_PINK_ANIM, px, py);
        ring.renderComponent!.animView.setScale(scale);
        ring.renderComponent.animView.anim!.alpha = 0.25f;
    }

    public void pulse()
    {
        ripple(1);
        swell(0.05f);
        CallbackTimerEffect.addWaitCallFctToActor(this, pulseSmaller, SMALLER_AFTER, true);
    }

    public void pulseSmaller() => ripple(0.75f);
    void swell(float ease) => EffectScaleBackTo1.addToActor(this, SWELLS, SWELLS).ease = ease;

    void shoot()
    {
        pulse();
        shootAmmo();
    }

    public void shootAmmo()
    {
        // The weapon serves for one ring and is taken off again below, so shots do not pile up
        // components on the circle.
        var weapon = WeaponCircleComponent.addWeaponCircleToActor(this);
        (weapon.ammoNum, weapon.circleVelocity) = BossMoves.byDifficulty((6, 4), (12, 6), (24, 6));
        weapon.ammoClass = typeof(VivivaAmmo);
        // A draw of 0.25 turns the whole ring by 90 degrees.
        weapon.rotOffset = 360 * draw(offset++);
        weapon.shoot(0, 0);
        weapon.destroyAndRemoveFromActor();
    }

    public void chargeBeam()
    {
        var beam = VivivaChargingBeam.addToActor(this, draw(offset++));
        beam.callbackOnEnd = onEnd;
        beams.Add(beam);
    }

    void onEnd(VivivaChargingBeam beam)
    {
        beams.Remove(beam);
        pulseSmaller();
        swell(0.1f);
        shootAmmo();
        BossMoves.shakeCamera(5);
        const int kick = 15;
        // Kicks the view against beam.v: a v of (0, 1) gives a kick of (0, -15).
        if (clip is { } visual) EffectKickBackUI.addToActor(this, visual, -kick * beam.v.x, -kick * beam.v.y);
    }

    public override void destroy()
    {
        if (destroyed) return;
        base.destroy();
        // onRewindFinished does not ask whether the circle is destroyed, so it must be taken off
        // here. The callbacks are null if the circle never started.
        if (onRewind != null) rewind?.callbackOnRewind.removeCallback(onRewind);
        if (afterRewind != null) rewind?.callbackAfterRewind.removeCallback(afterRewind);
    }

    public override int hasAnnounced(Actor newcomer) => newcomer is VivivaAmmo ? ALWAYS : 0;
}

/// <summary>It jitters on its way, and the circle answers with a ring of balls.</summary>
public class VivivaChargingBeam(float randomNumber) : ChargingBeam(randomNumber)
{
    public const int STEPS = 360;

    const int JITTER = 750, JITTER_SPEED = 5;

    public readonly float scale = 1 + randomNumber;
    public readonly float rotDist = JITTER;
    public Action<VivivaChargingBeam>? callbackOnEnd;
    TweenNumberComponent tweenNumber = null!;
    EffectRotate effectRotate = null!;

    public static VivivaChargingBeam addToActor(Spawn actor, float randomNumber) => actor.addComponent(new VivivaChargingBeam(randomNumber));

    public override void start()
    {
        base.start();
        spike.modelFlashAnim = ENEMY_ROUND_SPIKES_3_ANIM;
        tweenNumber = TweenNumberComponent.addToActor(spike);
        (tweenNumber.gotoValue, tweenNumber.ease, tweenNumber.callbackOnReach) = (1, 1f / STEPS, new Callback(arrive));
        // stepped from here
        effectRotate = EffectRotate.addToActorAdvanced(spike, rotDist, rotDist, JITTER_SPEED, JITTER_SPEED);
        // refresh calls update by itself, after placeAt has set the place. If the effect also ran
        // on its own, it would be stepped twice.
        effectRotate.enabled = false;
        refresh();
    }

    public override void refresh()
    {
        base.refresh();
        // refresh may come before start has made the tween and the rotation.
        if (!started || destroyed || spike.destroyed) return;
        // What is left of the way, from 1 down to 0. Half way, the jitter has shrunk from 750 to
        // 375, and the spike from 4 times its scale to 2.5 times; at the end it has 1 times its
        // scale.
        var left = 1 - tweenNumber.value;
        placeAt(left);
        effectRotate.update();
        effectRotate.xDistance = effectRotate.yDistance = left * rotDist;
        spike.setScale(scale * (3 * left + 1));
        Utils.setColorOknar(spike.renderComponent!.animView.anim, 1, 1, 1, left);
        renderComponent.animView.rotation = MyMath.GetRotationFromVelocity(spike.px - boss.px, spike.py - boss.py);
    }

    void arrive()
    {
        // The beam is over before the callback runs, and onEnd then takes it off the circle's
        // list.
        destroyAndRemoveFromActor();
        callbackOnEnd?.Invoke(this);
    }
}

/// <summary>It bursts out, and soon is slow and large.</summary>
public class VivivaAmmo : Ammo
{
    const int RADIUS = 10, SWAY = 5, BURST = 10;
    const float SMALL = 0.25f, LARGE = 0.75f, GROWS = 0.02f, SLOWS = 0.2f;

    /// <summary>Its velocity once it has slowed down.</summary>
    public readonly Point startPos = new();
    public bool speedUpOnStart = true, scaleUp = true;
    public float rotateAnimSpeed = 5;
    public readonly EffectRotate effectRotate;

    public VivivaAmmo()
    {
        renderComponent!.setAnim(ENEMY_ROUND_SPIKES_3_ANIM);
        renderComponent.animView.gotoAndPlayRandomFrame();
        renderComponent.animView.setScale(SMALL);
        physicComponent = PhysicComponent.addToActor(this);
        circleColComponent!.circleCol.radius = RADIUS;
        enemyAmmo.push(circleColComponent);
        effectRotate = EffectRotate.addToActorAdvanced(this, SWAY, SWAY, 5, 5);
    }

    public override void start()
    {
        base.start();
        circleColComponent!.setTargets(Hero.allCollisionEnemy);
        var physic = physicComponent!;
        renderComponent!.animView.rotation = physic.getAngle();
        // Without the burst, startPos keeps the value it has, and update still pulls the velocity
        // towards it.
        if (!speedUpOnStart) return;
        // Must be kept before the burst multiplies the velocity, since update slows down to this
        // value.
        startPos.setTo(physic.vx, physic.vy);
        (physic.vx, physic.vy) = (BURST * physic.vx, BURST * physic.vy);
    }

    public override void update()
    {
        base.update();
        if (destroyed) return;
        var view = renderComponent!.animView;
        // From 0.25 to 0.75 by 0.02 takes about 25 updates, and the last one may pass the goal by
        // a little.
        if (scaleUp && view.scaleX < LARGE) view.setScale(view.scaleX + GROWS);
        var physic = physicComponent!;
        // A fifth of the difference goes at each update: a speed of 2 bursts out at 20, then falls
        // to 16.4 and 13.52.
        physic.vx += (startPos.x - physic.vx) * SLOWS;
        physic.vy += (startPos.y - physic.vy) * SLOWS;
        view.rotation += rotateAnimSpeed;
    }
}
