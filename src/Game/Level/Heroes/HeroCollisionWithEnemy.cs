/*
 * Reacts to touches on the hero's enemy circle, whose callback is onCollision. Another hero only
 * pushes; an enemy goes through hitByEnemy, which takes one life and then ends either in death or
 * in invincibility, a push and the hit effects. The push in hitByOtherActor takes control away,
 * and restoreControl gives it back 30 steps later.
 */
namespace Qvx.Game;

/// <summary>Decides whether a touch counts, and what follows.</summary>
public class HeroCollisionWithEnemy(Hero pHero) : ActorComponent
{
    const uint HIT_COLOUR = 0xD70153;
    public const int STUNNED_STEPS = 30;
    const int PIECES = 15;

    public readonly Hero hero = pHero;
    public readonly CollisionCircleComponent circleColComponentEnemy = pHero.circleColComponentEnemy;
    public Callback? callbackOnDead;

    static RegisterManager hub => RegisterManager.instance;

    public override void start()
    {
        base.start();
        circleColComponentEnemy.callbackOnCollision = new Callback(onCollision);
    }

    public void onCollision()
    {
        if (VersionInfo.DEBUG_NoHitHero || !circleColComponentEnemy.enabled) return;
        // Has to come before the next test: isInvincible includes the dash, so a touch while
        // dashing would otherwise return uncounted.
        if (hero.heroCooldown.isInvincibleFromDash()) hub.RegisterDashHit(hero.modelPlayer);
        if (hero.heroCooldown.isInvincible()) return;
        // Without level logic, or once isEndDemo is set, the pattern below fails and an enemy's
        // touch does nothing.
        var attacker = circleColComponentEnemy.hasCollidedWith!;
        if (attacker is Hero) hitByOtherActor(attacker);
        else if (hero.actorNormalLevelLogic is { isEndDemo: false }) hitByEnemy(attacker);
    }

    public void hitByEnemy(Actor h)
    {
        var life = hero.lifeComponent;
        // Asked before the damage, after which life is no longer full.
        if (life.IsFullHealth()) hub.RegisterFirstHit(hero.modelPlayer);
        life.damage(1);
        hub.RegisterHit(hero.modelPlayer, life.hp);
        // A deadly hit returns early, without push, invincibility or a scheduled restoreControl.
        if (life.isDead)
        {
            animDie();
            callbackOnDead?.call();
            hub.RegisterDeath(hero.modelPlayer);
            return;
        }
        // a breath of colour: whoever was hit must see the field
        EffectFlashColor.createWithAlpha(HIT_COLOUR, 0.2f, 10).useGameSpeed = false;
        JukeBox.currentMusicComponent?.giveWay();
        // Outlasts the stun: 120 steps less 30 leave 90 in which the hero moves freely and cannot
        // be hurt, or 30 when the timer is 60 long.
        hero.heroCooldown.setInvincibleFromHit();
        hitByOtherActor(h);
        animHit();
    }

    /// <summary>Pushes, and takes no life.</summary>
    public void hitByOtherActor(Actor h)
    {
        // With control off, canDash refuses and HeroCooldown.update disables the item circle, so a
        // stunned hero neither dashes nor collects.
        hero.controlComponent.enabled = false;
        hero.heroRenderer.canUpdateDirection = false;
        hero.heroPushedBack.pushByEnemy(h);
        checkToRumbleOnHit();
        CallbackWaitEffect.addWaitCallFctToActor(hero, restoreControl, STUNNED_STEPS);
    }

    public void restoreControl()
    {
        hero.controlComponent.enabled = true;
        hero.heroRenderer.canUpdateDirection = true;
        hero.heroPushedBack.stopRotate();
    }

    public void animHit()
    {
        explode();
        if (!IsPlayerInPartyMode()) ModelSoundEnum.playRandomHit();
        hero.heroRenderer.isHit = true;
    }

    public void animDie()
    {
        explode();
        var fx = GameEffectPlayOnce.createStaticFx(
            CameraFlashContainers.instance.foreFxVisual, ModelFlashAnimationEnum.HERO_DIE_ANIM, (int)hero.px, (int)hero.py);
        // The wait hangs on the effect and not on the hero, so it does not depend on how long the
        // hero lives.
        CallbackTimerEffect.addWaitCallFctToActor(fx, fx.destroy, 1000, true);
        if (!IsPlayerInPartyMode()) JukeBox.playSound(ModelSoundEnum.ID_SFX_EXPLOSION_5);
    }

    void explode() => GameEffect.explosion((int)hero.px, (int)hero.py, hero.metaPlayer.metaPlayerInfo.GetShape(), PIECES);

    public void checkToRumbleOnHit() => hero.metaPlayer.RumbleController(0.5f, 0.5f);
    public bool IsPlayerInPartyMode() => hero.actorNormalLevelLogic is ActorArcadeLevelLogic { isParty: true };

    public override void destroy()
    {
        base.destroy();
        callbackOnDead = null;
    }
}
