namespace Qvx.Game;

/// <summary>What the heroes' full power hits. A shot is used up by what it does not break; a laser and a dash go on.</summary>
public abstract class FullPowerTarget : ActorComponent
{
    const int FLASH = 20;
    const uint ROSE = 0xFF6090, PINK = 0xFF2071;

    public CollisionCircleComponent? circleColComponent { get; private set; }
    /// <summary>Shots taken: the flash changes its colour with each.</summary>
    public int numShot;
    EffectFadeOut? lastFlash;

    protected void listen(Actor carrier, int radius)
    {
        circleColComponent = CollisionCircleComponent.addToActor(carrier);
        circleColComponent.circleCol.radius = radius;
        circleColComponent.callbackOnCollision = new Callback(onCollisionWithAmmo);
        Enemy.allCollision.push(circleColComponent);
    }

    public abstract void onCollisionWithAmmo();

    protected void flash(Actor carrier, DisplayObject? clip, float strength)
    {
        var colour = numShot++ % 2 == 1 ? ROSE : PINK;
        // one at a time, or the press would flicker under fire
        if (AppearLooks.isCalm || lastFlash is { destroyed: false }) return;
        var flash = lastFlash = EffectFadeOut.addToActorWithSpecificMc(carrier, clip, FLASH, colour);
        flash.prct = strength;
        flash.start();
    }

    public override void destroy()
    {
        if (destroyed) return;
        base.destroy();
        if (circleColComponent == null) return;
        Enemy.allCollision.remove(circleColComponent);
        circleColComponent = null;
    }
}

/// <summary>The press itself, and its life. As long as there are rings, it is they that suffer.</summary>
public class LogicCollisionWithFullPower : FullPowerTarget
{
    const int HP = 200, RADIUS = 120, KICK = -5;

    public readonly BossFinal2 boss;
    public readonly LifeComponent life;

    public LogicCollisionWithFullPower(BossFinal2 boss)
    {
        this.boss = boss;
        life = LifeComponent.addToActor(boss, BossFinal2.hpFor(HP));
    }

    public override void start()
    {
        base.start();
        listen(boss, RADIUS);
    }

    public override void onCollisionWithAmmo()
    {
        if (circleColComponent is not { enabled: true } circle) return;
        if (circle.hasCollidedWith is FullPowerAmmo shot)
        {
            shot.destroy();
            kickBackIfNotAlready();
        }
        loseHp(1);
    }

    void kickBackIfNotAlready()
    {
        EffectKickBack.addToActor(boss, 0, KICK);
        flash(boss, boss.renderComponent!.animView.anim, 0.25f);
    }

    public void loseHp(int damage)
    {
        if (boss.phase > 2) life.damage(damage);
        else boss.logicBackground.loseHPOnPart(damage);
    }

    public float getHpPrct() => life.isDead ? 0 : life.hpPrct;
}

/// <summary>One part of a ring.</summary>
public class LogicCollisionWithFullPowerPart(LogicBoss2ForeGroundPart logicPart, Actor actorToAdddCollisionOn) : FullPowerTarget
{
    const int RADIUS = 180, KICK = -10, SHAKE = 5;
    const float RADIUS_AT_FULL_SCALE = 127.5f;

    public readonly LogicBoss2ForeGroundPart logicPart = logicPart;
    public readonly Actor actorToAdddCollisionOn = actorToAdddCollisionOn;

    public override void start()
    {
        base.start();
        listen(actorToAdddCollisionOn, RADIUS);
    }

    public override void update()
    {
        base.update();
        if (circleColComponent is not { destroyed: false } component) return;
        var visual = logicPart.visual;
        (component.circleCol.x, component.circleCol.y) = (visual.x, visual.y);
        component.circleCol.radius = visual.scaleX * RADIUS_AT_FULL_SCALE;
    }

    public override void onCollisionWithAmmo()
    {
        if (!enabled || circleColComponent is not { enabled: true } circle) return;
        logicPart.loseHP(1);
        if (logicPart.isDead() || circle.hasCollidedWith is not FullPowerAmmo shot) return;
        shot.destroy();
        EffectKickBackUI.addToActor(actorToAdddCollisionOn, logicPart.visual, 0, KICK);
        EffectShakeUI.addToActor(actorToAdddCollisionOn, logicPart.visual, SHAKE, SHAKE);
        flash(actorToAdddCollisionOn, logicPart.visual, 0.5f);
    }
}

/// <summary>The song waits for its players: each stretch goes round until they have broken what it is about.</summary>
public class LogicFinalBoss2LoopMusic(BossFinal2 bossFinal2) : ActorComponent
{
    /// <summary>From and to, in milliseconds of the song.</summary>
    public static readonly Point LOOP_1 = new(105_634, 114_357), LOOP_2 = new(124_529, 128_915), LOOP_3 = new(145_743, 163_213);

    /// <summary>Of the song, in milliseconds.</summary>
    const float BAR = 4 * 60_000 / 110.05f;

    public readonly BossFinal2 bossFinal2 = bossFinal2;
    public LogicLoopMusic? loopMusic { get; private set; }
    public Point crntLoop { get; private set; } = LOOP_1;

    public override void update()
    {
        base.update();
        checkToInit();
        if (loopMusic != null) checkToUpdateLoops();
    }

    void checkToInit()
    {
        if (loopMusic == null && ActorNormalLevelLogic.getNormalLevelLogic()?.logicEnemyCreator is { } creator)
            loopMusic = bossFinal2.addComponent(new LogicLoopMusic(creator, beginningOf(crntLoop), crntLoop.y));
    }

    /// <summary>It leaps back by whole bars, so that the beat goes on.</summary>
    public static float beginningOf(Point loop) => loop.y - MathF.Round((loop.y - loop.x) / BAR) * BAR;

    void checkToUpdateLoops()
    {
        var rings = bossFinal2.logicBackground;
        if (crntLoop == LOOP_1 && rings.hasFinishedPhase1()) goOn(LOOP_2);
        if (crntLoop == LOOP_2 && rings.fxForegroundTillItsOverRound is { } round && round.getHpPrct() <= 0) goOn(LOOP_3);
        if (crntLoop == LOOP_3 && bossFinal2.logicCollision!.life.isDead) loopMusic!.enabled = false;
    }

    void goOn(Point loop)
    {
        crntLoop = loop;
        (loopMusic!.startLoop, loopMusic.endLoop) = (beginningOf(loop), loop.y);
    }
}
