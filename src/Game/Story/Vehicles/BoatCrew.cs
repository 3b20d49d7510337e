namespace Qvx.Game;

/// <summary>The players sit in the boat while they steer it. A card over the sail shows what steers and what leaps, until both have been tried.</summary>
public class BoatCrew(Boat boat) : ActorComponent
{
    const float ABOVE = 215;
    const int TRIED = 20;

    MovieClip? card;
    ViewButtonTuto? button;
    int steered;
    bool hasLeapt;

    public override void update()
    {
        base.update();
        var isUnderWay = boat.boatControl.enabled;
        if (boat.boatRenderer.animView.anim?.getChildByName("ridersMc") is { } riders) riders.visible = isUnderWay;
        if (isUnderWay && boat.boatControl.isMoving()) steered++;
        hasLeapt |= boat.boatPhysics.isJumping;
        if (isUnderWay && (steered < TRIED || !hasLeapt)) showCard();
        else hideCard();
    }

    void showCard()
    {
        card ??= createCard();
        (card.x, card.y) = (boat.px, boat.py - ABOVE);
        card.getChildByName("steerMc")?.visible = steered < TRIED;
        card.getChildByName("leapMc")?.visible = !hasLeapt;
        button!.refresh();
    }

    // not in the boat, which rocks and turns round
    MovieClip createCard()
    {
        var clip = new MovieClip();
        clip.LoadFromMeta(ModelFlashAnimationEnum.FX_BOAT_CARD.getMetaDisplayObject()!);
        CameraFlashContainers.instance.foreFxVisual.addChild(clip);
        button = new ViewButtonTuto(boat, clip.getChildByPath("leapMc>buttonMc"));
        return clip;
    }

    void hideCard()
    {
        card?.removeFromParent();
        card = null;
    }

    public override void destroy()
    {
        if (destroyed) return;
        base.destroy();
        hideCard();
    }
}
