/*
 * Throws a hot, turning seal out of the water and lets it bounce between the walls and the surface
 * until the song ends it. The constructor attaches picture, physics and components, setRandomPos
 * puts it on the lower edge of the view, and start gives it its direction and lifts it. From then
 * on the components move it, and the messages mostly switch them: "stop" freezes it, "drop" lets
 * it fall, and the water component destroys it when it has sunk. A third component lets spikes
 * drip from it on its way.
 */
using static Qvx.Game.ModelFlashAnimationEnum;

namespace Qvx.Game;

/// <summary>A seal of hot wax. It rises out of the water, turns and bounces, and when it is told to, stops and drops back in.</summary>
public class BossVolcanRoundAtk : Spawn
{
    const int RADIUS = 60, RISES = 200, FROM_SIDES = 50, FROM_TOP = 100, SWAYS = 10;

    static readonly Messages<BossVolcanRoundAtk> MESSAGES = new() { { "stop", seal => seal.stop() }, { "drop", seal => seal.drop() } };

    public readonly LogicReboundOnWalls logicRebounds;
    public readonly LogicRotate logicRotate;
    public readonly LogicStayOnTopOfWaterBossVolcanAtk logicStayWater;
    public readonly LogicBossVolcanRoundAtkParticle logicParticle;
    public readonly EffectRotate effectRotate;
    public readonly CollisionCircleComponent logicHitHero;
    public float speed = 6;
    public int offset;

    static CameraFlash camera => CameraFlash.mainCamera;
    MovieClip clip => renderComponent!.animView.anim!;

    public BossVolcanRoundAtk()
    {
        GameScene.instance.enemyManager.add(this);
        renderComponent = RenderComponent.addToActor(this, CameraFlashContainers.instance.enemy2Visual, FX_BOSS_VOLCAN_ROTATE_ANIM);
        addComponent(new LogicAlphaOnOff(clip) { easeSpeed = 0.1f });
        clip.alpha = 0;
        physicComponent = PhysicComponent.addToActor(this);
        logicRebounds = addComponent(new LogicReboundOnWalls());
        // Each side moves in by its margin, so the size shrinks by twice that: from x = 0 and
        // width 800 it becomes 50 to 750.
        var walls = logicRebounds.bounds;
        (walls.x, walls.y, walls.width, walls.height) =
            (walls.x + FROM_SIDES, walls.y + FROM_TOP, walls.width - 2 * FROM_SIDES, walls.height - 2 * FROM_TOP);
        logicStayWater = addComponent(new LogicStayOnTopOfWaterBossVolcanAtk());
        logicRotate = LogicRotate.addToActor(this);
        logicHitHero = CollisionCircleComponent.addToActor(this);
        logicHitHero.circleCol.radius = RADIUS;
        logicHitHero.setTargets(Hero.allCollisionEnemy);
        // This list is shared and outlives the seal, so destroy has to take the circle out again.
        Enemy.allCollision.push(logicHitHero);
        logicParticle = addComponent(new LogicBossVolcanRoundAtkParticle { enabled = BossMoves.byDifficulty(false, true, true) });
        effectRotate = EffectRotate.addToActorAdvanced(this, SWAYS, SWAYS, SWAYS, SWAYS);
    }

    public static Spawn create() => new BossVolcanRoundAtk();

    public override void setRandomPos() => setPos(camera.getRandomXInBoundsAwayFromBorder(draw(offset++), 100), camera.boundsFOV.bottom);

    public override void start()
    {
        base.start();
        // before this it has no entry to draw from
        var angle = 200 + 30 * draw(0);
        // A first draw of 0.5 gives 215 degrees, so at speed 6 about -4.9 and -3.4, up and to the
        // left. The second draw mirrors it to the right half the time.
        physicComponent!.vx = MyMath.myCos(angle) * speed * (draw(1) < 0.5f ? -1 : 1);
        physicComponent.vy = MyMath.mySin(angle) * speed;
        clip.visible = true;
        EffectKickBack.addToActor(this, 0, RISES);
        // Goes with the kick above, which takes its 200 back in time. Both must stay equal, or the
        // seal would not climb smoothly from the edge.
        py -= RISES;
        EffectScaleBackTo1.addToActor(this, 0.1f, 0.1f);
        logicStayWater.fakeWaveMedium();
        logicStayWater.animSplash();
        LogicBossVolcanParticle.addToSplash(this);
    }

    public override void receiveMessage(string text) => MESSAGES.receive(this, text);

    void stop()
    {
        EffectShake.addToActor(this, 20, 20);
        EffectShakeRotateUI.addToActor(this, clip, 15);
        EffectScaleBackTo1.addToActor(this, 2, 2);
        BossMoves.blink(this, 5, 0.5f);
        renderComponent!.animView.rotation = 0;
        physicComponent!.stopMovement();
        logicRotate.enabled = logicStayWater.enabled = false;
    }

    /// <summary>
    /// Hops first: from -10 with a pull of 1 it rises for about ten steps. The walls must be off,
    /// because their lower side lies above the water's edge of the view and would throw it back.
    /// </summary>
    void drop()
    {
        logicRotate.enabled = logicStayWater.enabled = logicStayWater.destroyOnHit = true;
        logicRotate.rotateSpeed = 3;
        (physicComponent!.vy, physicComponent.gravY) = (-10, 1);
        logicRebounds.enabled = false;
    }

    public override void destroy()
    {
        if (destroyed) return;
        Enemy.allCollision.remove(logicHitHero);
        base.destroy();
    }
}

/// <summary>Bounces off the surface, or ends in it.</summary>
public class LogicStayOnTopOfWaterBossVolcanAtk : LogicOnVolcanWater
{
    const int RADIUS = 50;

    public bool destroyOnHit;

    public override void update()
    {
        base.update();
        // With the surface at 500 it bounces from a place of 451 on, when its rim touches, but
        // ends only at 551, when it is wholly under.
        if (!hasWater() || actor!.physicComponent is not { vy: >= 0 } physic || !isBelowSurface(destroyOnHit ? -RADIUS : RADIUS)) return;
        fakeWaveSmall();
        if (destroyOnHit)
        {
            animSplash();
            actor.destroy();
            return;
        }
        // Now it moves up, and the test for a speed of at least 0 keeps it from turning again
        // while it is still under.
        physic.vy = -physic.vy;
        LogicBossVolcanParticle.addToSmall((Spawn)actor);
    }
}

/// <summary>Drips on its way.</summary>
public class LogicBossVolcanRoundAtkParticle : ActorComponent
{
    readonly SimpleTimer simpleTimer = new() { waitMax = 3 };
    public int offset;

    public override void update()
    {
        base.update();
        simpleTimer.update();
        if (!simpleTimer.isCompleted()) return;
        simpleTimer.reset();
        drip((Spawn)actor!, actor!.px, actor.py, 60, ref offset).vx = actor.physicComponent!.vx / 2;
    }

    /// <summary>A small spike that falls from somewhere around a place.</summary>
    internal static PhysicComponent drip(Spawn from, float x, float y, float width, ref int key)
    {
        // Each spike takes three draws, for size, x and y. The caller's key moves on with them, so
        // another number or order of draws changes the later spikes, too.
        var size = 10 + 10 * BossMoves.draw(from, key++);
        var spike = RoundSpikes.throwFrom(x + width * (BossMoves.draw(from, key++) - 0.5f), y + 10 * BossMoves.draw(from, key++), size);
        spike.physicComponent!.gravY = 0.5f;
        var burst = spike.createAppearFx().renderComponent!.animView;
        burst.setScale(0.5f);
        if (burst.anim is { } clip) clip.alpha = 0.5f;
        return spike.physicComponent;
    }
}
