/*
 * Runs a rolling spider boss that is steered by text messages, which MESSAGES turns into method
 * calls: spinAtk sets it moving, stop holds it, duplicate lets it roll on with faster shedding,
 * and destroy makes it burst. Its own update only turns it back at the borders of the view. The
 * spawner component joins when the clip of rolling up has ended; until then spiderSpawner is null,
 * and the methods that reach for it allow for that. Little spiders take their start from the
 * boss's current position.
 */
using static Qvx.Game.ModelFlashAnimationEnum;

namespace Qvx.Game;

/// <summary>It rolls itself into a ball, bounces around the view, and sheds little ones.</summary>
public class BossSpiderLaughIn : EffectSpawn
{
    const float SPEED = 8, SPEED_HARDCORE = 10, MARGIN = 100;
    const int SHAKE = 25;

    static readonly Messages<BossSpiderLaughIn> MESSAGES = new()
    {
        { "spinAtk", spider => spider.spinAtk() },
        { "stop", spider => spider.stop() },
        { "duplicate", spider => spider.duplicate() },
        { "destroy", spider => spider.burst() },
    };

    public readonly LogicRotate logicRotate;
    public bool isHardcore;
    public SpiderLittleSpawner? spiderSpawner;

    public BossSpiderLaughIn()
    {
        show(layers.enemyVisual, BOSS_SPIDER_LAUGH_OUT_REVERSE);
        view.isLooping = false;
        BossSpider.destroyOtherBoss1<BossSpiderLaughIn>();
        physicComponent = PhysicComponent.addToActor(this);
        logicRotate = LogicRotate.addToActor(this);
        logicRotate.enabled = false;
    }

    public static Spawn create() => new BossSpiderLaughIn();

    public override void applyParams(MetaSpawnParamGroup m)
    {
        base.applyParams(m);
        if (m.hasParamStr("hardcore")) isHardcore = m.getBoolStr("hardcore");
    }

    public override void receiveMessage(string text) => MESSAGES.receiveWhole(this, text);

    void spinAtk()
    {
        // Both axes get the same speed, so it sets off diagonally to the lower right, at about
        // 11.3 per step for 8 on each axis.
        physicComponent!.vx = physicComponent.vy = isHardcore ? SPEED_HARDCORE : SPEED;
        renderComponent!.setAnim(BOSS_SPIDE_SPIN_ATK_IN);
        view.isLooping = false;
        // It moves at once, but turning and shedding wait for the end of this clip.
        view.addEndCallback(new Callback(() =>
        {
            logicRotate.enabled = true;
            spiderSpawner = addComponent(new SpiderLittleSpawner(this));
        }));
    }

    void setRolling(bool isRolling)
    {
        // Switching the physics off holds it in place without clearing its speed, so it later
        // rolls on in the same direction.
        logicRotate.enabled = physicComponent!.enabled = isRolling;
        if (spiderSpawner != null) spiderSpawner.enabled = isRolling;
    }

    void stop()
    {
        EffectShake.addToActor(this, SHAKE, SHAKE);
        setRolling(false);
        EffectScaleBackTo1.addToActor(this, 1.1f, 1.1f).ease = 0.3f;
        BossMoves.blink(this, 5, 0.5f);
        var ring = GameEffectPlayOnce.createStaticFx(layers.backFxVisual, FX_SPIDER_WARNING_CIRCLE, px, py);
        ring.renderComponent!.animView.setScale(0.75f);
        EffectShake.addToActor(ring, SHAKE, SHAKE);
    }

    void duplicate()
    {
        setRolling(true);
        spiderSpawner?.speedUp();
    }

    void burst()
    {
        spiderSpawner?.explode();
        GameEffectPlayOnce.createStaticFx(layers.backFxVisual, BOSS_HEAD_SPIN_OUT, px, py);
        destroy();
    }

    public override void update()
    {
        base.update();
        if (destroyed) return;
        var bounds = CameraFlash.mainCamera.boundsFOV;
        bounce(ref physicComponent!.vx, px, bounds.x + MARGIN, bounds.right - MARGIN);
        bounce(ref physicComponent.vy, py, bounds.y + MARGIN, bounds.bottom - MARGIN);
    }

    // whoever is outside already turns back once
    static void bounce(ref float velocity, float at, float from, float to)
    {
        // Only the border it is heading for counts. Past the right limit 8 becomes -8, and on the
        // next step just the left limit is tested, so it is not flipped back while still outside.
        // A speed of 0 stays 0.
        if (velocity > 0 ? at > to : at < from && velocity < 0) velocity = -velocity;
    }
}

/// <summary>Sheds little ones around a rolling spider; the clock on the wall sets their pace.</summary>
public class SpiderLittleSpawner(BossSpiderLaughIn boss) : ActorComponent
{
    const int PACE = 200, FAST_PACE = 100, SPEED = 4, FAST = 6, SLIDE = 100;

    public readonly SimpleTimerTimeBased simpleTimer = new() { waitMaxInMs = PACE, waitInMs = PACE };
    /// <summary>Random draws made so far.</summary>
    public int spiderCount;

    public override void update()
    {
        base.update();
        simpleTimer.update();
        if (!simpleTimer.isCompleted()) return;
        simpleTimer.reset();
        spawnLittleSpiderRandom();
        if (boss.isHardcore) spawnLittleSpiderRandom();
    }

    public void spawnLittleSpiderRandom()
    {
        // Only random spiders use up keys; those of explode have fixed angles and leave the count
        // alone.
        var little = spawnLittleSpider(360 * BossMoves.draw(boss, spiderCount++), SPEED);
        var ripple = GameEffectPlayOnce.createStaticFx(CameraFlashContainers.instance.backFxVisual, FX_RIPPLE_SINGLE_PINK_ANIM, little.px, little.py);
        ripple.renderComponent!.animView.setScale(0.25f);
        ripple.renderComponent.animView.anim!.alpha = 0.25f;
    }

    /// <summary>It slides out from under the boss.</summary>
    public SpiderLittle spawnLittleSpider(float rot, float speed)
    {
        float cos = MyMath.myCos(rot), sin = MyMath.mySin(rot);
        var little = new SpiderLittle();
        // The push back is as long as the step out below: at angle 0 it is placed 100 to the right
        // and pushed 100 to the left, and slides out as the push fades.
        EffectKickBack.addToActor(little, -SLIDE * cos, -SLIDE * sin);
        little.setPos(boss.px + SLIDE * cos, boss.py + SLIDE * sin);
        (little.physicComponent!.vx, little.physicComponent.vy) = (speed * cos, speed * sin);
        return little;
    }

    public void explode()
    {
        // Two full rings: 20 slow spiders, 18 degrees apart, and 15 fast ones, 24 degrees apart.
        // They share a direction every 72 degrees.
        for (var rot = 0; rot < 360; rot += 18) spawnLittleSpider(rot, SPEED);
        for (var rot = 0; rot < 360; rot += 24) spawnLittleSpider(rot, FAST);
    }

    public void speedUp() => simpleTimer.waitMaxInMs = FAST_PACE;
}
