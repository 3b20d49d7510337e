/*
 * Lets a player other than the first leave by holding the disconnect input when nothing else
 * offers it. addToActor hangs one instance per such player on an actor. While the input is held,
 * update shows a hero shape with a ring and counts heldFor up to HeroInputDisconnect.HOLD_STEPS,
 * then disconnects the player. Releasing the input earlier removes the sign and sets the count
 * back to zero.
 */
namespace Qvx.Game;

/// <summary>A friend who has no hero, down or on a map, leaves by the same button as with one.</summary>
public class LogicGuestLeaves(ModelPlayer player) : ActorComponent
{
    const float FIRST_X = 60, APART = 100, BOTTOM = 660, PUFF = 0.75f, UPRIGHT = 90;

    readonly MetaPlayer slot = PlayerManager.instance.getFromModel(player)!;
    UIEffect? sign;
    /// <summary>
    /// Made in show together with sign and belongs to it, so it may be used whenever sign is not
    /// null.
    /// </summary>
    RenderComponent? ring;
    int heldFor;

    public static void addToActor(Actor actor)
    {
        foreach (var player in ModelPlayerEnum.ALL)
            if (!player.isFirstPlayer())
                actor.addComponent(new LogicGuestLeaves(player));
    }

    public override void update()
    {
        base.update();
        if (!slot.isDisconnectInput() || hasOtherWay())
        {
            letGo();
            return;
        }
        if (sign == null) show();
        placeSign();
        // The clock runs backwards: a clip of 61 frames stands at 61 when heldFor is 0 and at 31
        // halfway. Frames count from 1, hence the + 1.
        if (ring!.animView.anim?.getChildByName("cooldownMc") is MovieClip clock)
            clock.gotoAndStop((int)((1 - heldFor / (float)HeroInputDisconnect.HOLD_STEPS) * (clock.totalFrames - 1)) + 1);
        if (++heldFor < HeroInputDisconnect.HOLD_STEPS) return;
        // The puffs take their place from the sign, so they come before letGo, which sets it to
        // null.
        foreach (var animation in new[] { ModelFlashAnimationEnum.FX_RIPPLE_ANIM, ModelFlashAnimationEnum.HERO_DASH_ANIM })
            UIEffect.createStaticUiFx(animation, sign!.px, sign.py).renderComponent!.animView.setScale(PUFF);
        letGo();
        PlayerManager.instance.disconnectPlayer(player);
    }

    /// <summary>A hero shows it himself, and so does the panel of a menu. In a room one leaves by the pause key.</summary>
    bool hasOtherWay() => Hero.getHeroFromModelPlayer(player) != null || UIBase.manager.hasInstanceOf<UI_MainMenu_StorySelect>()
        || MetaGameProgress.instance.modelTypeOfGame.isOnline();

    void show()
    {
        sign = UIEffect.createStaticUiFx(ModelFlashAnimationEnum.HERO_SHAPE, 0, 0);
        sign.autoDestroyOnEnd = false;
        sign.renderComponent!.animView.rotation = UPRIGHT;
        sign.renderComponent.animView.gotoAndStop(slot.metaPlayerInfo.GetShape().frame);
        Utils.setColorOknar(sign.renderComponent.animView.anim, player.color);
        ring = RenderComponent.addToActor(sign, UIBase.defaultUIContainer, ModelFlashAnimationEnum.HERO_COOLDOWN_DISCONNECT);
        ring.animView.stop();
    }

    /// <summary>Where the ghost is, or in the corner.</summary>
    void placeSign()
    {
        if (HeroGhost.getHeroFromModelPlayer(player) is { destroyed: false } ghost)
        {
            var (x, y) = CameraFlash.mainCamera.toScreen(ghost.px, ghost.py);
            sign!.setPos(Math.Clamp(x, FIRST_X, Canvas.WIDTH - FIRST_X), y);
        }
        else sign!.setPos(FIRST_X + APART * (player.playerId - 2), BOTTOM);
        sign.refresh();
    }

    void letGo()
    {
        heldFor = 0;
        sign?.destroy();
        sign = null;
    }

    public override void destroy()
    {
        if (destroyed) return;
        base.destroy();
        // The sign is an actor of its own and would stay on the screen otherwise.
        letGo();
    }
}
