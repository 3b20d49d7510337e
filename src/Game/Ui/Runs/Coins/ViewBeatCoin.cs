/*
 * Draws single coins in three layers. ViewBeatCoin picks the frame for a coin's value,
 * ViewBeatCoinDynamic puts it in a clip that enters and hops, and ViewBeatCoinFromBank slides that
 * clip along a row. Whoever changes modelCoin must call refresh before the picture and the sizes
 * follow.
 */
namespace Qvx.Game;

/// <summary>A coin of any value, or an empty place.</summary>
public class ViewBeatCoin : ViewBase
{
    public ModelCoin modelCoin = ModelCoinEnum.NULL;

    public ViewBeatCoin(Actor actor, DisplayObject? visual) : base(actor, visual) => visualMc?.gotoAndStop(1);

    protected bool isEmpty => modelCoin.coinValue == 0;

    public override void refresh()
    {
        base.refresh();
        if (visualMc is not { } coin) return;
        // The last frame stands for an empty place.
        var frame = isEmpty ? coin.totalFrames : modelCoin.frame;
        if (coin.currentFrame == frame) return;
        coin.gotoAndStop(frame);
        // Builds the children of the new frame right away, because getWidth and getHeight measure
        // the first child straight after a refresh.
        coin.ConstructFrame();
    }

    public float getWidth() => isEmpty ? 0 : visual?.firstChild?.width ?? 0;
    public float getHeight() => isEmpty ? 0 : visual?.firstChild?.height ?? 0;
}

/// <summary>A coin that comes in and hops.</summary>
public class ViewBeatCoinDynamic : ViewBeatCoin
{
    /// <summary>
    /// The frame where the entrance ends and the hop begins.
    /// </summary>
    const int STANDS = 15;

    public readonly FlashAnimationView viewAnim;
    public readonly LogicGotoFrame logicGoto;

    public MovieClip clip => viewAnim.anim!;

    ViewBeatCoinDynamic(Actor actor, FlashAnimationView anim) : base(actor, anim.anim!.getChildByName("coinMc"))
    {
        viewAnim = anim;
        logicGoto = actor.addComponent(new LogicGotoFrame(STANDS, clip));
        gotoFirstFrame();
    }

    /// <summary>
    /// The clip is made first, since the base view needs its coinMc. It is stopped so that only
    /// logicGoto moves it.
    /// </summary>
    public static ViewBeatCoinDynamic create(Actor actor, DisplayObjectContainer container)
    {
        var anim = new FlashAnimationView(container);
        anim.setAnim(ModelFlashAnimationEnum.FX_UI_BP_COIN_WITH_FLASH_ANIM);
        anim.anim!.stop();
        return new ViewBeatCoinDynamic(actor, anim);
    }

    /// <summary>From here it comes in again.</summary>
    public void gotoFirstFrame()
    {
        clip.gotoAndStop(1);
        logicGoto.frame = STANDS;
    }

    /// <summary>
    /// Skips both entrance and hop.
    /// </summary>
    public void quickGoToEnd()
    {
        logicGoto.setFrameToLast();
        logicGoto.quickGoto();
    }

    /// <summary>
    /// Starts from frame 15 wherever the clip stands, so a hop cuts short an entrance or an earlier
    /// hop.
    /// </summary>
    public void animJump()
    {
        if (destroyed) return;
        EffectKickBackUI.addToActor(actor!, clip, 0, -5);
        clip.gotoAndStop(STANDS);
        logicGoto.setFrameToLast();
    }

    public void show(bool b)
    {
        if (visualRaw != null) visualRaw.visible = b;
    }

    /// <summary>
    /// A place counts only when it holds a value and is shown: a hidden coin may still have its
    /// value.
    /// </summary>
    public bool isVisible() => !isEmpty && visualRaw?.visible == true;

    public override void destroy()
    {
        if (destroyed) return;
        base.destroy();
        logicGoto.destroyAndRemoveFromActor();
        // The animation isn't a part of the actor, so it has to be destroyed by hand.
        viewAnim.destroy();
    }
}

/// <summary>A coin in a row: it slides to its place.</summary>
public class ViewBeatCoinFromBank : ActorComponent
{
    const float EASE = 0.1f;

    public readonly ViewBeatCoinDynamic viewCoin;
    public float gotoX;

    public ViewBeatCoinFromBank(Actor actor, DisplayObjectContainer container)
    {
        viewCoin = ViewBeatCoinDynamic.create(actor, container);
        actor.addComponent(this);
    }

    public override void update()
    {
        base.update();
        // Each update covers a tenth of what is left: a gap of 100 becomes 90, then 81.
        viewCoin.clip.x += (gotoX - viewCoin.clip.x) * EASE;
    }

    public override void refresh()
    {
        base.refresh();
        viewCoin.refresh();
    }

    public override void destroy()
    {
        if (destroyed) return;
        base.destroy();
        viewCoin.destroyAndRemoveFromActor();
    }
}
