/*
 * Moves small rewards across the screen to a goal. The constructor of FlyIn leaves the clip hidden
 * on frame 1 until startAnim plays it to frameToStopOn; then flyIn eases it to gotoPos, and arrive
 * calls onReach before it destroys the effect. Subclasses supply the goal, what happens there and,
 * through isLost, when to give up. What has to outlast the flight is therefore attached to
 * something else in onReach.
 */
using Anims = Qvx.Game.ModelFlashAnimationEnum;

namespace Qvx.Game;

/// <summary>Something that was earned flies to where it counts.</summary>
public abstract class FlyIn : UIEffect
{
    readonly int flightMs;
    protected readonly LogicGotoFrame logicGoto;
    protected LogicGotoEaseInEasing? logicEaseIn;
    public readonly Point gotoPos = new();
    /// <summary>The clip plays so far before the flight begins.</summary>
    public int frameToStopOn = 17;

    protected FlyIn(ModelFlashAnimation anim, float x, float y, int flightMs)
    {
        this.flightMs = flightMs;
        renderComponent = RenderComponent.addToActor(this, DefaultMainGame.UI_CONTAINER_ABOVE, anim);
        logicGoto = addComponent(new LogicGotoFrame(1, null) { invisibleOnFirstFrame = true });
        hold();
        setPos(x, y);
        // Runs before the constructor body of a subclass, so an overridden refresh has to cope
        // with fields that are not set yet.
        refresh();
    }

    /// <summary>Hidden, and behind all others.</summary>
    protected void hold()
    {
        var view = renderComponent!.animView;
        view.gotoAndStop(1);
        view.anim!.visible = false;
        view.sendToBack();
        // The clip is assigned here and not just once, because setFromRank swaps the animation and
        // the goto has to follow the new one.
        logicGoto.visualMc = view.anim;
    }

    /// <summary>True when there is nowhere to go any more.</summary>
    protected virtual bool isLost() => false;
    /// <summary>Called when it has arrived.</summary>
    protected abstract void onReach();

    public virtual void startAnim()
    {
        logicGoto.frame = frameToStopOn;
        logicGoto.callbackOnReach = new Callback(flyIn);
    }

    void flyIn()
    {
        logicEaseIn = LogicGotoEaseInEasing.addToActor(this, gotoPos, flightMs);
        logicEaseIn.callbackOnReach = new Callback(arrive);
    }

    void arrive()
    {
        onReach();
        destroy();
    }

    public override void update()
    {
        // Checked before the base update, so that no step of the flight works on a target that is
        // gone.
        if (isLost()) destroy();
        if (!destroyed) base.update();
    }
}

/// <summary>A coin on its way into a bank.</summary>
public class FxUIBPCoin : FlyIn
{
    const float RADIUS = 37;

    public ModelCoin modelCoin;
    public ViewBeatPointsBank? viewBank;
    public DisplayObject? mcToHideOnStart;
    float scaleFrom = 1, scaleTo = 1;

    public FxUIBPCoin(ModelCoin pModelCoin, Point pGotoPos) : base(Anims.FX_UI_RIBBON_REWARD_COIN_FLYING, 0, 0, 450)
    {
        modelCoin = pModelCoin;
        gotoPos.copyFrom(pGotoPos);
    }

    public static FxUIBPCoin create(ModelCoin modelCoin, DisplayObject from, DisplayObject to, bool hideFromVisual = true)
    {
        // The goal is the origin of the target in global coordinates, taken once; a bank that
        // moves later is not followed.
        var coin = new FxUIBPCoin(modelCoin, to.localToGlobal(new Point())) { mcToHideOnStart = hideFromVisual ? from : null };
        var start = from.localToGlobal(new Point());
        coin.setPos(start.x, start.y);
        (coin.scaleFrom, coin.scaleTo) = (scaleOf(from.parent ?? from), scaleOf(to));
        // the origin of a bank is the edge of its first coin
        coin.gotoPos.x += RADIUS * coin.scaleTo;
        coin.renderComponent!.animView.setScale(coin.scaleFrom);
        return coin;
    }

    /// <summary>As large as it is shown.</summary>
    static float scaleOf(DisplayObject node) => MathF.Max(0.3f, node.transform.getConcatScaleX());

    /// <summary>Out of a rank it takes longer.</summary>
    public void setFromRank()
    {
        // To be called before startAnim, which reads frameToStopOn; the new clip also has to be
        // hidden again by hold.
        renderComponent!.setAnim(Anims.FX_UI_RIBBON_REWARD_COIN_FLYING_FROM_RANK);
        hold();
        frameToStopOn = 30;
    }

    public override void startAnim()
    {
        base.startAnim();
        // The source disappears only now, so it stays in view while the flying coin waits.
        if (mcToHideOnStart != null) mcToHideOnStart.visible = false;
    }

    public override void refresh()
    {
        base.refresh();
        // modelCoin is still null when the base constructor calls this.
        if (modelCoin != null) (renderComponent!.animView.anim!.getChildByName("coinMc") as MovieClip)?.gotoAndStop(modelCoin.frame);
    }

    public override void update()
    {
        base.update();
        // The base update may have landed the coin or given it up, and then there is nothing left
        // to draw.
        if (destroyed) return;
        refresh();
        // Grows or shrinks along the way: from 1 to 0.5 the scale is 0.75 at half the flight.
        if (logicEaseIn != null) renderComponent!.animView.setScale(scaleFrom + logicEaseIn.getPrctCompleted() * (scaleTo - scaleFrom));
    }

    protected override void onReach()
    {
        // If the bank is gone, the coin ends without being counted there.
        if (viewBank is { destroyed: false }) viewBank.land(modelCoin);
    }
}

/// <summary>A life for a player, out of the sun of the casual mode.</summary>
public class FxUIHeroAssist : FlyIn
{
    readonly Hero h;

    MovieClip? clip => h.heroRenderer.animView.anim;

    public FxUIHeroAssist(DisplayObject from, Hero pHero) : base(Anims.FX_ASSIST_HP_TO_HERO, 0, 0, 800)
    {
        h = pHero;
        var start = from.localToGlobal(new Point());
        setPos(start.x, start.y);
    }

    /// <summary>
    /// Also covers a hero without a clip, which update relies on when it reads the place.
    /// </summary>
    protected override bool isLost() => h.destroyed || clip == null;

    public override void update()
    {
        base.update();
        if (destroyed) return;
        var place = clip!.localToGlobal(new Point());
        (gotoPos.x, gotoPos.y) = (place.x - 17, place.y + 36);
        // The hero moves during the flight, so the running ease gets the new goal with each
        // update.
        if (logicEaseIn != null) (logicEaseIn.gotoPos.x, logicEaseIn.gotoPos.y) = (gotoPos.x, gotoPos.y);
    }

    protected override void onReach()
    {
        var layer = CameraFlashContainers.instance.backFxVisual;
        // Attached to the hero and not to this effect, which is destroyed right after.
        RenderComponent.addToActorAndRemoveOnEnd(h, layer, Anims.FX_RIPPLE_ANIM);
        var twice = RenderComponent.addToActorAndRemoveOnEnd(h, layer, Anims.FX_HP_X2);
        (twice.animView.anim!.getChildByName("hpMc") as MovieClip)?.gotoAndStop(h.modelPlayer.playerId);
        h.heroRenderer.playFakeHealAnim();
        JukeBox.playSound(ModelSoundEnum.SFX_YUB_UI_CASUAL_MODE_ON, 0.75f);
    }
}

/// <summary>A spark for the picture of the party.</summary>
public class FxUIMainMenuLvlUp : FlyIn
{
    const float FROM = 50;

    readonly UIBase uiToShake;
    readonly Point place;

    public FxUIMainMenuLvlUp(UIBase pUiToShake, Point pGotoPos) : base(Anims.FX_PARTY_LVL_UP, FROM, FROM, 800)
    {
        (uiToShake, place) = (pUiToShake, pGotoPos.clone());
        (gotoPos.x, gotoPos.y) = (place.x - 17, place.y + 36);
    }

    protected override bool isLost() => uiToShake.destroyed;

    protected override void onReach()
    {
        UIEffect.createStaticUiFx(Anims.FX_RIPPLE_ANIM, place.x, place.y);
        EffectShake.addToActor(uiToShake, 10, 10);
        JukeBox.playSound(ModelSoundEnum.SFX_YUB_UI_CASUAL_MODE_ON, 0.75f);
    }
}
