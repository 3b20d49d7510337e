/*
 * Fires rows of shots from the sides of a turning square when a message asks for it. SquareWaveMsg
 * finds its targets while its parameters are applied and calls shootFromMsg on the waves among
 * them. The wave picks a side, whose warnAndShoot blinks and sets timers that switch isShooting on
 * and off. While that is on, the side calls shootAtRot in each update, and the wave's shared timer
 * and timeline decide whether a shot leaves. The wave also owns the rotation and the sweep that
 * all its sides use.
 */
using static Qvx.Game.ModelFlashAnimationEnum;
using static Qvx.Game.ModelSideEnum;

namespace Qvx.Game;

/// <summary>Silent until its song names a side: "left" and the like.</summary>
public class SquareWave : Spawn
{
    const int PAUSE = 3, USUAL_AMMO_SPEED = 5, SWEEP = 17;
    /// <summary>At scale 1.</summary>
    const float HALF_SIDE = 75;

    public float rotation;
    public float rotSpeed;
    public float scale = 1;
    /// <summary>Where the sweep along the sides is, in degrees.</summary>
    public float rotOffset;
    public float speed;
    public float direction;
    public float ammoSpeed = USUAL_AMMO_SPEED;
    /// <summary>Sways while no side fires.</summary>
    public bool wobbleABit = true;
    public EffectRotate? effectRotate;
    public ModelFlashAnimation modelAnim = FX_SQUARE_WAVE_ANIM;
    public readonly WeaponWaveComponent weapon;
    public readonly SimpleTimer simpleTimer;
    public readonly List<LogicSquareWaveShootDirection> list = [];
    /// <summary>
    /// Passed by reference to pick, so that it lasts from one choice of a side to the next.
    /// </summary>
    int offset;

    public SquareWave()
    {
        GameScene.instance.enemyManager.add(this);
        renderComponent = RenderComponent.addToActor(this, CameraFlashContainers.instance.enemyVisual, modelAnim);
        physicComponent = PhysicComponent.addToActor(this);
        LogicSyncRenderWithTimeline.addToActor(this, AttackFrames.SQUARE_CORNER);
        LogicWaitBehind.addToActor(this);
        weapon = WeaponWaveComponent.addToActor(this);
        weapon.angleSpeed = 0;
        weapon.ammoClass = getAmmoClass();
        simpleTimer = SimpleTimer.addToActor(PAUSE, this);
    }

    public static Spawn create() => new SquareWave();

    /// <summary>
    /// The ammo follows the art, so set it again whenever modelAnim changes.
    /// </summary>
    public Type getAmmoClass() => modelAnim == FX_SQUARE_WAVE_ANIM ? typeof(SquareCornerAmmo) : typeof(SquareWave2Ammo);
    /// <summary>
    /// A side with the id left is looked up as leftMc. The result is null if the art has no such
    /// clip.
    /// </summary>
    public MovieClip? getFromSide(ModelSide side) => renderComponent!.animView.anim?.getChildByName(side.id + "Mc") as MovieClip;

    public override void setRandomPos() => setPos(CameraFlash.mainCamera.startingPos.x, CameraFlash.mainCamera.startingPos.y);

    public override void applyParams(MetaSpawnParamGroup m)
    {
        base.applyParams(m);
        rotation = m.getNumber(ModelParamEnum.ROTATION_OFFSET);
        rotSpeed = m.getNumber(ModelParamEnum.ROT_SPEED) * 0.1f;
        scale = m.getNumber(ModelParamEnum.SIZE) * 0.01f;
        // Only a negative size falls back to 1. A size of 150 gives 1.5.
        if (scale < 0) scale = 1;
        wobbleABit = !m.getBool(ModelParamEnum.STATIC);
        direction = m.getNumber(ModelParamEnum.DIRECTION);
        speed = m.getNumber(ModelParamEnum.SPEED);
        // The drift is worked out only here, so a later change of speed or direction does not
        // reach the physics component.
        physicComponent!.vx = MyMath.myCos(direction) * speed;
        physicComponent.vy = MyMath.mySin(direction) * speed;
        ammoSpeed = m.getNumber(ModelParamEnum.AMMO_SPEED);
        if (ammoSpeed <= 0) ammoSpeed = USUAL_AMMO_SPEED;
        modelAnim = m.getFlashAnimStr("visual", FX_SQUARE_WAVE_ANIM);
        // The animation is set before its scale and before the ammo class, which is chosen by
        // modelAnim.
        renderComponent!.setAnim(modelAnim);
        renderComponent.animView.setScale(scale);
        weapon.ammoClass = getAmmoClass();
        refresh();
    }

    public override void refresh()
    {
        if (destroyed) return;
        renderComponent!.animView.rotation = rotation;
        base.refresh();
    }

    /// <summary>
    /// Each side looks up its clip once, in the animation shown at this moment, so the animation
    /// must be chosen before the start.
    /// </summary>
    public override void start()
    {
        base.start();
        createAndAdd(UP);
        createAndAdd(DOWN);
        createAndAdd(LEFT);
        createAndAdd(RIGHT);
    }

    public void createAndAdd(ModelSide side) => list.Add(addComponent(new LogicSquareWaveShootDirection(this, side)));

    public override void onWarningTimeComplete()
    {
        // There is no swaying before the warning ends, which is why update checks for null.
        effectRotate = EffectRotate.addToActorAdvanced(this, 0, 10, 0, 5);
        effectRotate.enabled = wobbleABit;
    }

    public override void update()
    {
        base.update();
        if (destroyed) return;
        if (effectRotate != null) effectRotate.enabled = wobbleABit && !isShooting();
        checkTimer();
        refresh();
    }

    /// <summary>The timer counts twice a step here, so that there is a shot in every second one.</summary>
    public void checkTimer()
    {
        // Outside the idle time the turning and the sweep stand still, and this method neither
        // advances nor resets the timer.
        if (!timeline.isInIdleTime()) return;
        rotation += rotSpeed;
        rotOffset += SWEEP;
        simpleTimer.update();
        // The reset is done here and not in shootAtRot, so one side's shot does not use up the
        // timer for the others, and several can fire in the same step.
        if (simpleTimer.isCompleted()) simpleTimer.reset();
    }

    public bool isShooting()
    {
        foreach (var side in list)
            if (side.isShooting)
                return true;
        return false;
    }

    /// <summary>
    /// Called in each step by every firing side; most of the pacing lies in the timer check. The
    /// angle is that of the side, relative to the square's rotation.
    /// </summary>
    public void shootAtRot(float angle)
    {
        if (!simpleTimer.isCompleted() || !timeline.isInIdleTime()) return;
        var outwards = rotation + angle;
        float cos = MyMath.myCos(outwards), sin = MyMath.mySin(outwards), half = HALF_SIDE * scale, along = half * MyMath.myCos(rotOffset);
        // The muzzle lies on the side and slides along it. With scale 1 and outwards 0 it is at
        // (75, 75) for a sweep of 0, at (75, 0) for 90 and at (75, -75) for 180.
        weapon.startOffset.x = half * cos - along * sin;
        weapon.startOffset.y = half * sin + along * cos;
        weapon.shoot(cos * ammoSpeed, sin * ammoSpeed);
        EffectShake.addToActor(this, 2, 2);
    }

    /// <summary>Only a wave that is awake listens.</summary>
    public void shootFromMsg(SquareWaveMsg message)
    {
        // Both times are read now, because the message destroys itself right after sending.
        if (getDirection(message.modelSide) is { } side && timeline.isInIdleTime())
            side.warnAndShoot(message.timeline.getTimeLeftWarning(), message.timeline.getTimeLeftOutro());
    }

    /// <summary>
    /// Null when all sides already fire, when the side is unknown, or before the start, while the
    /// list is still empty.
    /// </summary>
    public LogicSquareWaveShootDirection? getDirection(ModelSide side) =>
        side.isAny() ? pickRandomNonShooting() : list.Find(known => known.modelSide.isEquals(side));

    public LogicSquareWaveShootDirection? pickRandomNonShooting() => pick(list, side => !side.isShooting, ref offset);

    public override void foretell(Foretold danger, float from, float to)
    {
        // Nothing is announced once its end has passed. The 105 reaches about as far as the
        // corners, which are 75 times the root of 2, or 106, from the middle.
        if (to <= 0) return;
        danger.disc(px, py, 105 * scale, from, to);
    }
}

/// <summary>One side of the square. Its dancers blink before it fires, and dance faster while it does.</summary>
public class LogicSquareWaveShootDirection : ActorComponent
{
    const uint BLINK = 0xFF8FB8;
    const int FASTER = 4;

    public readonly SquareWave squareWave;
    public readonly ModelSide modelSide;
    public readonly MovieClip? visual;
    /// <summary>
    /// Switched by the timers of warnAndShoot, so it is still false while the side only blinks.
    /// </summary>
    public bool isShooting;

    public LogicSquareWaveShootDirection(SquareWave wave, ModelSide side)
    {
        squareWave = wave;
        modelSide = side;
        visual = wave.getFromSide(side);
        if (shockDanceMc != null) shockDanceMc.updateInternal = false;
        initFirstFrame();
    }

    MovieClip? shockDanceMc => visual?.getChildByName("shockDanceMc") as MovieClip;

    /// <summary>Every dancer begins a little later in its dance.</summary>
    public void initFirstFrame()
    {
        // Without a first child that is a clip there is no length to share out, so the dancers
        // stay as they are.
        if (shockDanceMc is not { firstChild: MovieClip first } dancers) return;
        var i = 0;
        // With 30 frames and 4 dancers they begin at 0, 8, 15 and 23. A child that is not a clip
        // does not advance i, as the argument is then not evaluated.
        for (DisplayObject? dancer = first; dancer != null; dancer = dancer.nextSibling)
            (dancer as MovieClip)?.gotoAndPlay(MathFlash.ceilInt((float)first.totalFrames / dancers.numChildren * i++));
    }

    public void speedDance()
    {
        for (var dancer = shockDanceMc?.firstChild; dancer != null; dancer = dancer.nextSibling)
            if (dancer is MovieClip clip)
                clip.gotoAndPlay((clip.currentFrame - 1 + FASTER) % clip.totalFrames + 1);
    }

    public override void update()
    {
        base.update();
        if (isShooting) shoot();
        updateScale();
    }

    public void shoot()
    {
        speedDance();
        squareWave.shootAtRot(modelSide.getAngle());
    }

    public void updateScale()
    {
        if (shockDanceMc is { } dancers) dancers.scaleY = isShooting ? 1.5f : 1;
    }

    /// <summary>Both in milliseconds from now.</summary>
    public void warnAndShoot(float warning, float shootTime)
    {
        blink(shockDanceMc, warning);
        blink(visual?.getChildByName("baseMc"), warning);
        CallbackTimerEffect.addWaitCallFctToActor(squareWave, () => setIsShooting(true), warning, true);
        // Counted from now and not from the end of the warning: with 500 and 1500 the side fires
        // for 1000 milliseconds. Both timers hang on the wave, so they do not need the message any
        // more.
        CallbackTimerEffect.addWaitCallFctToActor(squareWave, () => setIsShooting(false), shootTime, true);
    }

    void blink(DisplayObject? part, float time) =>
        EffectBlinking.addToActorWithSpecificMc(squareWave, part, MathFlash.floorInt(time / 1000 * 60), BLINK);

    public void setIsShooting(bool b) => isShooting = b;
}

/// <summary>Makes waves fire from one side: all that it addresses, or one of them that does not fire yet. Then it is gone.</summary>
public class SquareWaveMsg : Spawn
{
    public ModelSide modelSide = ModelSideEnum.NULL;
    public bool pickOnlyOneRandom;
    int offset;

    public static Spawn create() => new SquareWaveMsg();

    public override void setRandomPos() { }

    public override void applyParams(MetaSpawnParamGroup m)
    {
        base.applyParams(m);
        pickOnlyOneRandom = m.getBool(ModelParamEnum.PICK_ONLY_ONE_RANDOM);
        // Set before anything is sent, since shootFromMsg reads the side from this message.
        modelSide = m.getSide();
        var listeners = new List<ActorComponent>();
        MetaSpawnTarget.createFromStr(m.getString(ModelParamEnum.TARGET)).appendListOfTarget(listeners);
        if (pickOnlyOneRandom) sendMessageOneRandom(listeners);
        else sendMessageToAll(listeners);
        // All its work is done by now, as the waves hold their own timers.
        destroy();
    }

    public void sendMessageToAll(List<ActorComponent> targets)
    {
        // Targets that are not waves are passed over.
        foreach (var listener in targets) (listener.actor as SquareWave)?.shootFromMsg(this);
    }

    /// <summary>
    /// Only waves with no firing side can be chosen. If there is none, nothing is sent.
    /// </summary>
    public void sendMessageOneRandom(List<ActorComponent> targets) =>
        (pick(targets, listener => listener.actor is SquareWave wave && !wave.isShooting(), ref offset)?.actor as SquareWave)?.shootFromMsg(this);
}
