using static Qvx.Game.ModelFlashAnimationEnum;

namespace Qvx.Game;

/// <summary>What floats on the water of a song, and stirs it. Without water nothing happens.</summary>
public abstract class LogicOnVolcanWater : ActorComponent
{
    const int SPLASH_BELOW = 200;
    const float SPLASH = 1.5f;

    public FxSubstepWater? fxWater;

    public static FxSubstepWater? findWater() => GameScene.instance.fxManager.getFirst<FxSubstepWater>();

    public override void start()
    {
        base.start();
        fxWater = findWater();
    }

    /// <summary>False in a step that has to look for it.</summary>
    protected bool hasWater()
    {
        if (fxWater is { destroyed: false }) return true;
        fxWater = findWater();
        return false;
    }

    /// <summary>In whole units, like the surface.</summary>
    protected bool isBelowSurface(float depth = 0) => (int)fxWater!.getHeightAt(actor!.px) < (int)(actor.py + depth);

    public void fakeWaveBig() => fxWater?.fakeWaveBig(actor!.px, 1);
    public void fakeWaveMedium() => fxWater?.fakeWaveMedium(actor!.px, 1);
    public void fakeWaveSmall() => fxWater?.fakeWaveSmall(actor!.px, 0.5f);

    public void animSplash()
    {
        if (fxWater != null) splash(actor!.px, actor.py);
    }

    public static void splash(float x, float y)
    {
        var splash = GameEffectPlayOnce.createStaticFx(CameraFlashContainers.instance.backgroundVisual, FX_BOSS_VOLCAN_SPLASH_ANIM, x, y + SPLASH_BELOW);
        splash.renderComponent!.animView.setScale(SPLASH);
        splash.renderComponent.animView.fps = 60;
        splash.refresh();
    }
}

/// <summary>Carries the ladle: it falls onto the water, and no further.</summary>
public class LogicStayOnTopOfWaterBossVolcan : LogicOnVolcanWater
{
    const float PULL = 0.9f;

    public void landInWater()
    {
        fakeWaveBig();
        animSplash();
    }

    public override void update()
    {
        base.update();
        if (!hasWater() || actor!.physicComponent is not { vy: >= 0 } physic || !isBelowSurface()) return;
        actor.py += (int)(fxWater!.getHeightAt(actor.px) - actor.py) * PULL;
        physic.vy = 0;
    }
}

/// <summary>Leaves waves and drops behind it when it is fast enough.</summary>
public class LogicBossVolcanWiggleWaterIfMoving : LogicOnVolcanWater
{
    const float FAST = 3;

    readonly SimpleTimer timer = new() { wait = 15, waitMax = 15 }, timer2 = new() { wait = 5, waitMax = 5 };

    public override void update()
    {
        base.update();
        timer.update();
        timer2.update();
        if (!hasWater()) return;
        var speed = actor!.physicComponent!.vx;
        if (MathF.Abs(speed) < FAST) return;
        if (timer.isCompleted())
        {
            timer.reset();
            fxWater!.fakeWaveBossVolcan(actor.px, speed);
        }
        if (!timer2.isCompleted()) return;
        timer2.reset();
        LogicBossVolcanParticle.addToBossMoving((Spawn)actor);
    }
}

/// <summary>
/// Throws something again and again, every 5 ms of the music, to one side or both. It rides on an actor of its own, and goes on when whoever sent it is gone.
/// </summary>
public abstract class LogicVolcanSpurt : ActorComponent
{
    const int APART = 5;
    const float FALLS = 0.75f;

    public int numParticle = 4;
    public int vxDirection = 1;
    public bool withOppositeSide = true;

    TimelineComponent clock = null!;
    float begin;
    int thrown;

    protected void send()
    {
        var carrier = new Actor();
        GameScene.instance.fxManager.add(carrier);
        clock = TimelineComponent.addToActor(carrier);
        begin = clock.getTimeMs();
        carrier.addComponent(this);
    }

    public override void update()
    {
        base.update();
        for (; thrown < numParticle && clock.getTimeMs() - begin >= APART * thrown; thrown++)
        {
            shootParticle(vxDirection);
            if (withOppositeSide) shootParticle(-vxDirection);
        }
        if (thrown == numParticle) actor!.destroy();
    }

    protected abstract void shootParticle(int direction);

    /// <summary>It falls, and ends below the view.</summary>
    protected static GameEffect createDrop(ModelFlashAnimation look, float x, float y, float vx, float vy)
    {
        var drop = GameEffectPlayOnce.createStaticFx(CameraFlashContainers.instance.backFxVisual, look, x, y);
        var physic = drop.addPhysic().moveFirst();
        (physic.vx, physic.vy, physic.gravY) = (vx, vy, FALLS);
        LogicDestroyOutsideOfCamBounds.addToActor(drop);
        return drop;
    }
}

/// <summary>A burst of wax. It hurts nobody.</summary>
public class LogicBossVolcanParticle : LogicVolcanSpurt
{
    const int BELOW = 50;

    public Spawn actorAsSpawn = null!;
    /// <summary>Drops so far, which is the next draw, too.</summary>
    public int i;
    public int x, y;
    public float scale = 1, vyRandom = 16;

    public static void addToBossMoving(Spawn boss)
    {
        var speed = boss.physicComponent!.vx;
        new LogicBossVolcanParticle { scale = 0.25f, vyRandom = 8, vxDirection = speed > 0 ? -1 : 1, withOppositeSide = false }.send(boss, 4 * speed, 0);
    }

    public static void addToSmall(Spawn boss) => new LogicBossVolcanParticle { scale = 0.5f, vyRandom = 4 }.send(boss, 0, BELOW);
    public static void addToSplash(Spawn boss) => new LogicBossVolcanParticle { numParticle = 8, scale = 0.75f, vyRandom = 8 }.send(boss, 0, BELOW);

    void send(Spawn boss, float x, float y)
    {
        actorAsSpawn = boss;
        (this.x, this.y) = ((int)(boss.px + x), (int)(boss.py + y));
        send();
    }

    protected override void shootParticle(int direction)
    {
        float draw() => BossMoves.draw(actorAsSpawn, i++);
        var offset = (80 * draw() + 20) * direction;
        var vx = (3 * draw() + 2) * direction;
        var drop = createDrop(FX_LAVA_PARTICLE_ANIM, x + offset, y, vx, -vyRandom * draw() - vyRandom);
        drop.renderComponent!.animView.setScale(scale);
    }
}
