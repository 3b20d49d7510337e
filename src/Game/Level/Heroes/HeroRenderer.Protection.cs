/*
 * Shows what protects the hero, as heroCooldown tells it. updateInvincibility is called from
 * update and picks one of three cases: the countdown after a respawn, the shield, or neither. The
 * clips may be missing, and then the calls do nothing.
 */
namespace Qvx.Game;

public partial class HeroRenderer
{
    const int SHIELD_FADES_AT = 10, BLINK = 6;

    /// <summary>A countdown after a hit or a revival, a shield in a dash.</summary>
    public void updateInvincibility()
    {
        var cooldown = hero!.heroCooldown;
        // Asked first, so this countdown wins over the shield when both would apply.
        if (cooldown.isInvincibleFromRespawn())
        {
            hideShield();
            showCooldown();
            setCooldown(1 - cooldown.getInvincibleCooldownLeftPrct());
        }
        else if (cooldown.isInvincible())
        {
            showShield();
            var left = (int)cooldown.timerInvincibilityFromDash.wait;
            // The last ten steps fade out: 7 left gives 0.7, 0 left gives 0.
            setShieldAlpha(left < SHIELD_FADES_AT ? left * 0.1f : 1);
        }
        else
        {
            hideShield();
            hideCooldown();
        }
    }

    /// <summary>After a hit only the edge is left, in the colour of the player.</summary>
    bool isHollow()
    {
        // Clears the hit as soon as the protection is over, so that a later one does not blink by
        // itself.
        isHit &= hero!.heroCooldown.isInvincibleFromRespawn();
        // Changes every six steps: a wait of 13 gives 2 and is full, 8 gives 1 and is hollow.
        // Photosensitive mode stays hollow without blinking.
        return isHit && (MetaGameProgress.instance.metaOptions.metaOptionsSettings.photosensitiveMode
            || (int)hero.heroCooldown.timerInvincibilityFromRespawn.wait / BLINK % 2 == 1);
    }

    public void showShield()
    {
        if (heroShieldMc is not { } shield) return;
        shield.visible = true;
        shield.gotoAndStop(shape.frame);
    }

    public void hideShield()
    {
        if (heroShieldMc is { } shield) shield.visible = false;
    }

    public void setShieldAlpha(float n)
    {
        if (heroShieldMc is { } shield) shield.alpha = n;
    }

    public void showCooldown()
    {
        // Called again on each step of the countdown, so a clip already there is kept.
        if (cooldownRenderer.animView.hasAnim()) return;
        cooldownRenderer.setAnim(ModelFlashAnimationEnum.HERO_COOLDOWN_ANIM);
        cooldownRenderer.animView.sendToBack();
        if (cooldownRenderer.animView.anim is { } clip) clip.alpha = 0.75f;
    }

    public void hideCooldown() => cooldownRenderer.setAnim(ModelFlashAnimationEnum.NULL);

    public void setCooldown(float prct)
    {
        if (cooldownMc is { } clip) clip.gotoAndStop(frameAt(clip, prct));
    }
}
