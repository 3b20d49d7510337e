/*
 * Moves two kinds of enemy along sine curves and lets one of them throw small bats. CODTrail
 * stands alone: its dist drives both the place on the curve and how wide the curve is.
 * CODSoloBall2 also advances a dist, and makes CODSoloTrail objects through shootAtRot, in timed
 * volleys or on the pulse message. The small ones get their place, angle and speed in the
 * constructor and need nothing from the thrower afterwards.
 */
namespace Qvx.Game;

/// <summary>A bat whose way is drawn around the middle of the world, wider and wider.</summary>
public class CODTrail : Prop
{
    const float STEP = 0.33333337f, WIDENS = 0.5f, FROM = 100, SIZE = 0.04f;
    const int FORCE = 20, WHITE_FOR = 60;

    public readonly Point speed = new(25, 10), distance = new(1, 1);
    public float size = 1;
    /// <summary>How far along its curve.</summary>
    public float dist;
    EffectShake? shake;

    public CODTrail()
    {
        show(layers.enemyVisual, ModelFlashAnimationEnum.ENEMY_DUSK_BAT);
        clip!.alpha = 0;
    }

    public static Spawn create() => new CODTrail();

    public override void applyParams(MetaSpawnParamGroup m)
    {
        base.applyParams(m);
        size = m.getNumber(ModelParamEnum.SIZE) * SIZE;
        speed.setTo(m.getNumberStr("speedX") * 0.01f, m.getNumberStr("speedY") * 0.01f);
        distance.setTo(m.getNumberStr("distanceX"), m.getNumberStr("distanceY"));
        view.setScale(size);
        refresh();
    }

    public override void update()
    {
        // The reach starts at 100 and gains half a unit per unit of dist. At normal game speed 60
        // updates bring dist to 20 and the reach to 110. Both sines are 0 at the start, so the bat
        // sets out from 0, 0.
        var reach = dist * WIDENS + FROM;
        // Has to come before setPos, which writes an absolute place and so wipes out whatever the
        // shake had added.
        shake?.ResetShakeApplied();
        setPos(distance.x * reach * MathFlash.sin(dist * speed.x), distance.y * reach * MathFlash.sin(dist * speed.y));
        dist += STEP * GameSpeed.speed;
        base.update();
        // Fades in over the warning: with a quarter of it left, alpha is 0.75. The base update may
        // have destroyed the bat, hence the check.
        if (!destroyed && isAsleep) clip!.alpha = 1 - timeline.getTimeLeftWarningPrct();
    }

    public override void onWarningTimeComplete()
    {
        base.onWarningTimeComplete();
        shake = EffectShake.addToActor(this, FORCE, FORCE);
        whiten(WHITE_FOR);
    }

    public override void onOutroTimeComplete() => fadeAway();

    public override void foretell(Foretold danger, float from, float to) =>
        danger.disc(px, py, renderComponent!.animView.scaleX * 30 + 30, from, from + Foretold.SURE);
}

/// <summary>One that weaves in front of everybody, and throws small ones which speed up.</summary>
public class CODSoloBall2 : Prop
{
    const float SIZE = 0.04f, HEIGHT = 150, SLOWEST = 0.1f, POP = 1.5f;
    const int VOLLEY = 4, PULSE = 10, WHITE_FOR = 10;

    static readonly Messages<CODSoloBall2> MESSAGES = new() { { "pulse", ball => ball.shootPulse() } };

    public readonly Point speed = new(15, 4);
    /// <summary>How far along its curve.</summary>
    public float dist;
    public float size = 1, ammoSpeed, ballSpeed = 2, rotation, rotSpeed;
    /// <summary>Volleys a second; without any it only weaves.</summary>
    public float ammoPerSec;
    readonly SimpleTimer simpleTimer = new();
    EffectScaleBackTo1? pop;

    public CODSoloBall2() => show(layers.enemyVisual, ModelFlashAnimationEnum.ENEMY_ROUND_SPIKES_3_ANIM);

    public static Spawn create() => new CODSoloBall2();

    public override void applyParams(MetaSpawnParamGroup m)
    {
        base.applyParams(m);
        renderComponent!.setAnim(m.getFlashAnimStr("visual", ModelFlashAnimationEnum.ENEMY_ROUND_SPIKES_3_ANIM));
        size = m.getNumber(ModelParamEnum.SIZE) * SIZE;
        speed.setTo(m.getNumberStr("speedX") * 0.01f, m.getNumberStr("speedY") * 0.01f);
        ammoSpeed = m.getNumberStr("AmmoSpeed") * 0.1f;
        ammoPerSec = m.getNumberStr("AmmoPerSec");
        // Kept at 0.1 or more because update divides by it.
        ballSpeed = MathF.Max(SLOWEST, m.getNumber(ModelParamEnum.SPEED));
        rotation = m.getNumber(ModelParamEnum.ROTATION_OFFSET);
        rotSpeed = m.getNumber(ModelParamEnum.ROT_SPEED);
        // A rate of 2 waits half a second's worth of steps; a rate of 0 or less leaves the wait at
        // 0 instead of dividing by it.
        simpleTimer.waitMax = ammoPerSec > 0 ? EngineTime.STEPS_PER_SECOND / ammoPerSec : 0;
        simpleTimer.reset();
        view.setScale(size);
        refresh();
    }

    public override void update()
    {
        setPos(dist * MathFlash.sin(dist * speed.x), -HEIGHT * MathFlash.sin(dist * speed.y));
        rotation += rotSpeed;
        view.rotation = rotation;
        // A larger ballSpeed is slower: at normal game speed, 2 adds 1000 / 60, about 16.7, in a
        // second, and 4 adds half of that. As dist is also the sideways reach in setPos, the
        // weaving grows wider with time, while its height stays within 150.
        dist += 1000f / EngineTime.STEPS_PER_SECOND / (ballSpeed * 30) * GameSpeed.speed;
        base.update();
        // The timer is advanced inside shoot, so the warning does not count towards the first
        // volley.
        if (!destroyed && !isAsleep) shoot();
    }

    void shoot()
    {
        simpleTimer.update();
        if (!simpleTimer.isCompleted()) return;
        simpleTimer.reset();
        // The sine of the rotation spreads the volley. At 90 degrees the shots go to 90, 180, 270
        // and 360, a cross; at 30 degrees to 45, 90, 135 and 180; at 0 the four share one
        // direction.
        for (var i = 1; i <= VOLLEY; i++) shootAtRot(i * 90 * MyMath.mySin(rotation));
    }

    void shootAtRot(float angle) => _ = new CODSoloTrail(px, py, angle, ammoSpeed);

    void shootPulse()
    {
        // The former pop goes first, so that two of them do not scale the same view when pulses
        // follow closely. The new one starts at one and a half times the size and is given size as
        // its goal, the scale set in applyParams. The ten shots leave 36 degrees apart.
        pop?.destroyAndRemoveFromActor();
        pop = EffectScaleBackTo1.addToActor(this, size * POP, size * POP);
        pop.scaleGotoX = pop.scaleGotoY = size;
        whiten(WHITE_FOR);
        for (var i = 1; i <= PULSE; i++) shootAtRot(i * 360f / PULSE);
    }

    public override void onOutroTimeComplete() => fadeAway();

    public override void receiveMessage(string str) => MESSAGES.receive(this, str);

    public override void foretell(Foretold danger, float from, float to) =>
        danger.disc(px, py, renderComponent!.animView.scaleX * 30 + 30, from, from + Foretold.SURE);
}

/// <summary>A small one that gets faster and faster.</summary>
public class CODSoloTrail : EffectSpawn
{
    const float SIZE = 0.75f;

    public readonly float rot, ballSpeed;
    /// <summary>How often it has been pushed along its way.</summary>
    public int pushes;

    public CODSoloTrail(float x, float y, float angle, float ballSpeed)
    {
        (rot, this.ballSpeed) = (angle, ballSpeed);
        show(layers.enemyVisual, ModelFlashAnimationEnum.ENEMY_DUSK_BAT);
        view.setScale(SIZE);
        setPos(x, y);
        physicComponent = PhysicComponent.addToActor(this);
        addComponent(new TrailEffect());
        LogicDestroyOutsideOfCamBounds.addToActor(this);
        refresh();
    }

    public override void update()
    {
        // The velocity is set anew from the count, so it grows evenly: with a ballSpeed of 0.2 it
        // is 2 after ten updates and 12 after sixty. Counting first makes the first update move it
        // already.
        pushes++;
        (physicComponent!.vx, physicComponent.vy) = (MyMath.myCos(rot) * pushes * ballSpeed, MyMath.mySin(rot) * pushes * ballSpeed);
        base.update();
    }

    public override void foretell(Foretold danger, float from, float to) => danger.flying(this, 45);
}
