/*
 * Plays the hero's short effects when other code asks for them, by hanging effect components or
 * extra clips on the hero. Only the respawn effect is an actor of its own that follows the hero.
 * They use the hero field, so start has to have run.
 */
namespace Qvx.Game;

public partial class HeroRenderer
{
    static CameraFlashContainers layers => CameraFlashContainers.instance;

    /// <summary>A little settling when the hero stops.</summary>
    public bool canSquashWhenIdle = true;

    public void animIdleSquash()
    {
        if (!canSquashWhenIdle) return;
        if (isFullPower || !squashIdleAnimEnabled) return;
        // A squash still running is removed, so that quick stops do not pile up.
        hero!.destroyAndRemoveAllComponent<EffectSquash>();
        EffectSquash.addToActor(hero).numRevolution = 2;
    }

    /// <summary>The way is closed: the hero bumps against it, and in the end complains.</summary>
    public void animBlocked(ModelSide modelSide)
    {
        // The same component is used again on the next bump, so its ticks can add up.
        var exclamation = hero!.getComponent<LogicHeroExclamation>() ?? hero.addComponent(new LogicHeroExclamation());
        exclamation.tick();
        if (heroContainerMc is { } clip) animBlockedOnMc(clip, modelSide);
        // The shadow is a clip of its own and has to get the same bump to stay with the hero.
        if (animShadowView.anim is { } shadow) animBlockedOnMc(shadow, modelSide);
    }

    public void animBlockedOnMc(DisplayObject d, ModelSide modelSide)
    {
        EffectShakeRotateUI.addToActor(hero!, d, 35);
        var angle = modelSide.getAngle();
        // Angle 0 kicks by (10, 0), angle 90 by (0, 10).
        var bump = EffectKickBackUI.addToActor(hero!, d, MyMath.myCos(angle) * 10, MyMath.mySin(angle) * 10);
        bump.kickbackEase.x = bump.kickbackEase.y = 0.5f;
    }

    /// <summary>For the best of a party.</summary>
    public void animCrown()
    {
        RenderComponent.addToActorAndRemoveOnEnd(hero!, layers.backFxVisual, ModelFlashAnimationEnum.FX_RIPPLE_ANIM);
        var crown = RenderComponent.addToActorAndRemoveOnEnd(hero!, layers.backFxVisual, ModelFlashAnimationEnum.FX_CROWNANIM);
        child(crown.animView.anim, "crownMc")?.gotoAndStop(hero!.modelPlayer.playerId);
    }

    public void respawnAnim()
    {
        var fx = GameEffectPlayOnce.createStaticFx(layers.backFxVisual, shape.respawnAnimId, hero!.px, hero.py);
        var follow = FollowActorComponent.addToActor(fx, hero);
        follow.easeX = follow.easeY = 1;
        // Run once at once, so the effect need not wait for its first regular update to follow.
        follow.update();
    }

    public void playFakeHealAnim() => respawnAnim();
}
