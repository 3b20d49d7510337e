/*
 * Keeps four timers: three for invincibility, any one of which is enough, and one that delays
 * collecting. The set methods start a timer with reset and the stop methods end it early.
 * HeroCollisionWithEnemy asks isInvincible before a touch may hurt or push, and update derives the
 * state of the item circle from the collect timer and the hero's control.
 */
namespace Qvx.Game;

/// <summary>For how long nothing hurts a hero, and for how long it may not collect.</summary>
public class HeroCooldown : ActorComponent
{
    /// <summary>Steps. Levels are written and judged by them. A hit protects like a revival.</summary>
    public const int DASH = 19, REWIND = 60, RESPAWN = 120;
    const int RESPAWN_OF_NEWCOMERS = 60, COLLECT = 120;

    public readonly SimpleTimer timerInvincibilityFromDash = ranOut(DASH);
    /// <summary>
    /// The length is settled when the hero is created: 60 steps if progress is empty outside a
    /// promo event, otherwise 120.
    /// </summary>
    public readonly SimpleTimer timerInvincibilityFromRespawn = ranOut(getRespawnTime());
    public readonly SimpleTimer timerInvincibilityFromRewind = ranOut(REWIND);
    public readonly SimpleTimer timerItemCollectCooldown = ranOut(COLLECT);
    public Hero hero = null!;

    public static HeroCooldown addToActor(Actor actor) => actor.addComponent(new HeroCooldown());

    static SimpleTimer ranOut(int length) => new() { waitMax = length };

    static int getRespawnTime()
    {
        var progress = MetaGameProgress.instance;
        return !progress.modelTypeOfGame.isPromoEvent() && progress.IsEmpty() ? RESPAWN_OF_NEWCOMERS : RESPAWN;
    }

    public override void start()
    {
        base.start();
        hero = (Hero)actor!;
        // The timers are attached to the hero and advance as its components; nothing in this class
        // counts them down.
        hero.addComponent(timerInvincibilityFromDash);
        hero.addComponent(timerInvincibilityFromRespawn);
        hero.addComponent(timerInvincibilityFromRewind);
        hero.addComponent(timerItemCollectCooldown);
    }

    public override void update()
    {
        base.update();
        // Worked out anew in each step, so a value written elsewhere lasts only until the next
        // update.
        hero.circleColComponentItem.enabled = hero.controlComponent.enabled && canCollectGhost();
    }

    public void setInvincibleFromDash() => timerInvincibilityFromDash.reset();
    public void setInvincibleFromRespawn() => timerInvincibilityFromRespawn.reset();
    /// <summary>
    /// Shares the timer of the revival, so isInvincibleFromRespawn and
    /// getInvincibleCooldownLeftPrct also answer for a hit.
    /// </summary>
    public void setInvincibleFromHit() => timerInvincibilityFromRespawn.reset();
    public void setInvincibleFromRewind() => timerInvincibilityFromRewind.reset();
    public void setCannotCollectGhostFromRespawn() => timerItemCollectCooldown.reset();
    /// <summary>
    /// Ends the protection after a revival or a hit; that of a dash or a rewind runs on.
    /// </summary>
    public void stopInvincibleTimer() => timerInvincibilityFromRespawn.complete();
    public void stopCannotCollectGhostFromRespawn() => timerItemCollectCooldown.complete();

    public bool isInvincibleFromDash() => timerInvincibilityFromDash.wait > 0;
    public bool isInvincibleFromRespawn() => timerInvincibilityFromRespawn.wait > 0;
    public bool isInvincibleFromRewind() => timerInvincibilityFromRewind.wait > 0;
    public bool isInvincible() => isInvincibleFromDash() || isInvincibleFromRespawn() || isInvincibleFromRewind();
    public bool canCollectGhost() => timerItemCollectCooldown.isCompleted();
    public float getInvincibleCooldownLeftPrct() => timerInvincibilityFromRespawn.getPrctLeft();
}
