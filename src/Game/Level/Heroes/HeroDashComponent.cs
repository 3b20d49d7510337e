/*
 * Turns the wish in HeroControl.isDashing into a dash. When canDash agrees, startDash raises
 * isDashing, which HeroControl reads for its speed, and schedules stopDash after dashTime.
 * stopDash lowers the flag and starts the cooldown.
 */
namespace Qvx.Game;

/// <summary>The dash: fast, invincible, and a blow to every enemy around.</summary>
public class HeroDashComponent : ActorComponent
{
    /// <summary>
    /// At normal game speed 9 steps of dash and 10 of cooldown make 19, the length of
    /// HeroCooldown.DASH, so the protection spans both.
    /// </summary>
    public const int LASTS = 9, COOLDOWN = 10;
    const int BLOW_RADIUS = 75;

    public bool isDashing;
    public HeroControl heroControl = null!;
    public HeroParticuleComponent heroParticule = null!;
    public HeroCooldown heroCooldown = null!;
    public float dashTime = LASTS;
    public SimpleTimer dashCooldown = null!;
    public CallbackWaitEffect? timerDash;
    public bool isChallengeRun;

    public static HeroDashComponent addToActor(Actor actor, ActorNormalLevelLogic? pLevelLogic) =>
        actor.addComponent(new HeroDashComponent { isChallengeRun = pLevelLogic is ActorChallengeLevelLogic });

    public override void start()
    {
        base.start();
        dashCooldown = SimpleTimer.addToActor(COOLDOWN, actor!);
        heroCooldown = actor!.getComponent<HeroCooldown>()!;
        heroControl = actor.getComponent<HeroControl>()!;
        heroParticule = actor.getComponent<HeroParticuleComponent>()!;
    }

    public override void update()
    {
        base.update();
        if (inputForDash() && canDash()) startDash();
    }

    public bool inputForDash() => heroControl.isDashing;
    /// <summary>
    /// The cooldown starts only in stopDash, so isDashing has to be tested too, or a held input
    /// would start a second dash within the first.
    /// </summary>
    public bool canDash() => !isDashing && dashCooldownReady() && heroControl.enabled;
    public bool dashCooldownReady() => dashCooldown.isCompleted();

    public void startDash()
    {
        var hero = (Hero)actor!;
        RegisterManager.instance.RegisterDash(hero.modelPlayer);
        if (isChallengeRun && hero.metaPlayer.modelPlayerType.isLocal()) MetaGameProgress.instance.addChallengeDash();
        isDashing = true;
        timerDash = CallbackWaitEffect.addWaitCallFctToActorRelatedToGameSpeed(hero, stopDash, dashTime, false);
        // Taken from the hero and not from heroParticule, since switchParticleComponent may have
        // replaced the component after start.
        hero.particuleComponent.createDashParticule();
        heroCooldown.setInvincibleFromDash();
        // Strikes once, around the place where the dash begins, and does not follow the hero.
        CollisionCircleComponent.attackTargets(hero, Enemy.allCollision, hero.px, hero.py, BLOW_RADIUS, 0, 0);
    }

    public void stopDash()
    {
        isDashing = false;
        dashCooldown.reset();
    }
}
