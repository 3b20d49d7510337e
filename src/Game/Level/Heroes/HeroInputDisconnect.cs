/*
 * Counts the steps for which a player holds the disconnect input and removes the hero when the
 * count is full, or at once when the player is no longer active. Letting go sets the count back to
 * 0, so only an unbroken hold works. Both ways lead through deconnnectAndDie, after which update
 * returns, because the hero is destroyed. At a promo event a second count runs for sending all
 * players back to the demo.
 */
namespace Qvx.Game;

/// <summary>Leaving by holding a button, and leaving because the controller is gone. The first player always stays.</summary>
public class HeroInputDisconnect : ActorComponent
{
    internal const int HOLD_STEPS = 60;

    /// <summary>Called after the player has left by itself.</summary>
    public Callback? callbackOnDisconnect;
    public int disconnectWait;
    public int secretDisconnectWait;
    public readonly Hero hero;
    public readonly RenderComponent heroDisconnect;
    public readonly LogicAlphaOnOff logicDisconnectAlpha;

    public HeroInputDisconnect(Hero h)
    {
        hero = h;
        heroDisconnect = RenderComponent.addToActor(h, CameraFlashContainers.instance.backFxVisual, ModelFlashAnimationEnum.HERO_COOLDOWN_DISCONNECT);
        heroDisconnect.animView.gotoAndStop(1);
        logicDisconnectAlpha = h.addComponent(new LogicAlphaOnOff(heroDisconnect.animView.anim!) { easeSpeed = 0.08f, isOn = false });
    }

    MovieClip? cooldownMc => heroDisconnect.animView.anim?.getChildByName("cooldownMc") as MovieClip;

    public override void update()
    {
        base.update();
        if (shouldDisconnectNow())
        {
            deconnnectAndDie(false);
            return;
        }
        if (canDisconnect() && disconnectInput())
        {
            disconnectWait++;
            logicDisconnectAlpha.setOn();
            // The clip runs backwards as the hold goes on. With 61 frames, 30 steps give 0.5 * 60
            // + 1 = frame 31, and 60 steps give frame 1. Without the cast to float the division
            // would stay 0 until the last step.
            if (cooldownMc is { } clip) clip.gotoAndStop((int)MathF.Floor((1 - disconnectWait / (float)HOLD_STEPS) * (clip.totalFrames - 1) + 1));
            if (disconnectWait >= HOLD_STEPS)
            {
                // canDisconnect has already ruled out the first player, so the flag only decides
                // here whether callbackOnDisconnect is called.
                deconnnectAndDie(VersionInfo.isPromoVersionType());
                return;
            }
        }
        else
        {
            disconnectWait = 0;
            logicDisconnectAlpha.setOff();
        }
        if (MetaGameProgress.instance.modelTypeOfGame.isPromoEvent()) checkForSecretDisconnectAll();
    }

    /// <summary>
    /// A player who is waiting for a pad keeps the hero, and online nobody is removed this way.
    /// </summary>
    public bool shouldDisconnectNow() =>
        !hero.metaPlayer.isActive() && !hero.metaPlayer.waitsForPad && !MetaGameProgress.instance.modelTypeOfGame.isOnline();
    public bool canDisconnect() => !hero.modelPlayer.isFirstPlayer() && !MetaGameProgress.instance.modelTypeOfGame.isOnline();
    public bool disconnectInput() => hero.metaPlayer.isDisconnectInput();

    public void deconnnectAndDie(bool i_ForceDisconnect)
    {
        // Forcing does two things: it lets even the first player go, and it leaves out the
        // callback at the end.
        if (!i_ForceDisconnect && hero.modelPlayer.isFirstPlayer()) return;
        puff(ModelFlashAnimationEnum.FX_RIPPLE_ANIM);
        puff(ModelFlashAnimationEnum.HERO_DASH_ANIM);
        PlayerManager.instance.disconnectPlayer(hero.modelPlayer);
        // the hero takes the callback along
        var callback = callbackOnDisconnect;
        hero.destroy();
        if (!i_ForceDisconnect) callback?.call();
    }

    void puff(ModelFlashAnimation animation) =>
        GameEffectPlayOnce.createStaticFx(CameraFlashContainers.instance.backFxVisual, animation, hero.px, hero.py).renderComponent!.animView.setScale(0.75f);

    /// <summary>Whoever runs a stand holds six buttons to start afresh.</summary>
    public void checkForSecretDisconnectAll()
    {
        if (!InputManager.inputSecretDisconnectAll())
        {
            secretDisconnectWait = 0;
            return;
        }
        // The count goes up before the level is looked at, so it also grows in a level that is no
        // promo event level.
        if (++secretDisconnectWait < HOLD_STEPS || ActorNormalLevelLogic.getNormalLevelLogic() is not ActorPromoEventLevelLogic director) return;
        director.DisconnectAllPlayersAndGoToDemo();
        // From -60 a hold that simply goes on needs 120 more steps to fire again. Letting go
        // brings back the usual 60.
        secretDisconnectWait = -HOLD_STEPS;
    }

    public override void destroy()
    {
        base.destroy();
        callbackOnDisconnect = null;
    }
}
