/*
 * Flies one coin across the screen to a bank. A new coin waits hidden on its first frame;
 * startAnim plays its clip to a stop frame, from there it eases to its goal in 450 milliseconds,
 * and on arrival it gives its value to viewBank and destroys itself. setFromRank swaps the clip
 * and must come before startAnim.
 */
namespace Qvx.Game;

/// <summary>A coin on its way to a bank, which counts it when it lands.</summary>
public class FxUIBPCoin : UIEffect
{
    const int START = 17, START_FROM_RANK = 30, FLIGHT_MS = 450;

    public readonly Point gotoPos;
    public readonly LogicGotoFrame logicGoto;
    public readonly ModelCoin modelCoin;
    LogicGotoEaseInEasing? logicEaseIn;
    public int frameToStopOn = START;
    public DisplayObject? mcToHideOnStart;
    public ViewBeatPointsBank? viewBank;
    ViewBeatCoin? viewCoin;

    MovieClip clip => renderComponent!.animView.anim!;

    public FxUIBPCoin(ModelCoin pModelCoin, Point pGotoPos)
    {
        (modelCoin, gotoPos) = (pModelCoin, pGotoPos);
        // its clip ends while the coin still flies
        autoDestroyOnEnd = false;
        renderComponent = RenderComponent.addToActor(
            this, DefaultMainGame.UI_CONTAINER_ABOVE, ModelFlashAnimationEnum.FX_UI_RIBBON_REWARD_COIN_FLYING);
        logicGoto = addComponent(new LogicGotoFrame(1, clip) { invisibleOnFirstFrame = true });
        hold();
    }

    /// <summary>
    /// Start and goal are taken in global coordinates at this moment, so a source or goal that
    /// moves later isn't followed.
    /// </summary>
    public static FxUIBPCoin create(ModelCoin modelCoin, DisplayObject from, DisplayObject to, bool hideFromVisual = true)
    {
        var coin = new FxUIBPCoin(modelCoin, to.localToGlobal(new Point()));
        var start = from.localToGlobal(new Point());
        coin.setPos(start.x, start.y);
        if (hideFromVisual) coin.mcToHideOnStart = from;
        return coin;
    }

    void hold()
    {
        var view = renderComponent!.animView;
        view.stop();
        view.gotoAndStop(1);
        view.sendToBack();
        clip.visible = false;
        // The coin view is bound to a child of the current clip, so it is made anew when the clip
        // has changed.
        viewCoin?.destroyAndRemoveFromActor();
        viewCoin = new ViewBeatCoin(this, clip.getChildByName("coinMc")) { modelCoin = modelCoin };
        refresh();
    }

    public void setFromRank()
    {
        renderComponent!.animView.setAnim(ModelFlashAnimationEnum.FX_UI_RIBBON_REWARD_COIN_FLYING_FROM_RANK);
        // setAnim has put another clip in place, and the logic must steer that one. Its entrance
        // is longer and stops at frame 30.
        logicGoto.visualMc = clip;
        frameToStopOn = START_FROM_RANK;
        hold();
    }

    public void startAnim()
    {
        if (destroyed) return;
        logicGoto.frame = frameToStopOn;
        logicGoto.callbackOnReach = new Callback(flyIn);
        // The source disappears only when the coin leaves, so a coin that waits its turn still
        // lies in its row.
        if (mcToHideOnStart != null) mcToHideOnStart.visible = false;
    }

    void flyIn()
    {
        logicEaseIn = LogicGotoEaseInEasing.addToActor(this, gotoPos, FLIGHT_MS);
        logicEaseIn.callbackOnReach = new Callback(onReach);
    }

    public override void update()
    {
        base.update();
        if (!destroyed && logicEaseIn != null) checkScale();
    }

    void checkScale()
    {
        // The coin grows or shrinks to the scale of its bank. With a bank at 0.5, a coin halfway
        // there is at 1 - 0.5 * 0.5 = 0.75. Without a bank it keeps its size.
        var landed = viewBank?.visualRaw?.scaleX ?? 1;
        renderComponent!.animView.setScale(1 - logicEaseIn!.getPrctCompleted() * (1 - landed));
    }

    void onReach()
    {
        // If the bank is gone by now, the coin vanishes uncounted.
        if (viewBank is { destroyed: false } bank) bank.land(modelCoin);
        destroy();
    }
}
