/*
 * Keeps an amount of beat points and lays it out as a row of coins with a number. refresh splits
 * value into coins, places them and squeezes them until they fit; setting value alone changes
 * nothing on screen. Coins move between banks through FxUIBPCoin: the sender lowers its value as
 * each coin departs, and the receiver raises its own in land. The coin views are reused from one
 * refresh to the next.
 */
namespace Qvx.Game;

/// <summary>Beat points as a row of coins, and their number. Coins fly from one bank to the other.</summary>
public class ViewBeatPointsBank : ViewBase
{
    public const float DIST_SAME_COIN = 30;
    /// <summary>
    /// SIDE_BY_SIDE is a mark, not a distance: equal coins then get their full width.
    /// </summary>
    const float SIDE_BY_SIDE = -1, TIGHTEST = 6, COIN_HEIGHT = 68, BETWEEN = 2;
    /// <summary>From the middle of the last coin to the number.</summary>
    const float BEFORE_NUMBER = 46;
    const int BETWEEN_DEPARTURES = 7;
    /// <summary>Coins that land within this time of each other sound higher and higher, by steps of a scale without wrong notes.</summary>
    const float SAME_RUN_MS = 400;
    /// <summary>
    /// Factors for the pitch. After the eleventh coin of a run the last one is kept.
    /// </summary>
    static readonly float[] SCALE = [1, 9 / 8f, 5 / 4f, 3 / 2f, 5 / 3f, 2, 9 / 4f, 5 / 2f, 3, 10 / 3f, 4];

    public int value;
    public readonly VectorFlash<ViewBeatCoinFromBank> views = new();
    public readonly ModelCoinList modelCoinCoupure = new();
    /// <summary>How far apart equal coins lie.</summary>
    public float distTest = 10;
    public int maxWidth = 470;
    public float width;
    public float scale = 1.1f;
    /// <summary>Small coins, evenly squeezed, instead of as few as possible.</summary>
    public bool isChargeMode;
    /// <summary>Each coin that leaves can be heard.</summary>
    public bool autoSound;
    float lastLanding = float.MinValue;
    int run;

    public ViewBeatPointsBank(Actor pActor, DisplayObject? pVisual) : base(pActor, pVisual) { }

    TextField? numTxt => visual?.getChildByPath("numMc>numTxt") as TextField;

    /// <summary>How far coins may lie from the left: a long number needs more of the row.</summary>
    float room => numTxt is { } number
        ? Math.Min(maxWidth, child("numMc")!.x + number.x + number.textRight - number.textWidth - BEFORE_NUMBER)
        : maxWidth;

    // the actor refreshes its parts before the first value is known, too
    public override void refresh()
    {
        base.refresh();
        if (views == null || visual == null || destroyed) return;
        foreach (var view in views) show(view, ModelCoinEnum.NULL);
        refreshText();
        // Read after the text is written, because the width of the number decides how much room is
        // left.
        var room = this.room;
        modelCoinCoupure.clear();
        // At most 470 / 30 = 15 small coins with the default width.
        if (isChargeMode) ModelCoinEnum.getInSmallCoupure(value, (int)(maxWidth / DIST_SAME_COIN), modelCoinCoupure);
        else ModelCoinEnum.getInBigCoupure(value, modelCoinCoupure);
        distTest = isChargeMode ? DIST_SAME_COIN : SIDE_BY_SIDE;
        setXOfViews(distTest, modelCoinCoupure, room);
        // Big coins are tried side by side, then 30 apart, 29, and so on down to 6. The steps must
        // hit TIGHTEST exactly, or the loop would run past it.
        while (width > room && distTest != TIGHTEST)
        {
            distTest = distTest == SIDE_BY_SIDE ? DIST_SAME_COIN : distTest - 1;
            setXOfViews(distTest, modelCoinCoupure, room);
        }
        // Even the tightest row may be too long, and then the coins beyond the room are hidden.
        foreach (var view in views)
            if (view.gotoX > room) view.viewCoin.show(false);
        if (child("numMc") is { } number) number.visible = value > 0;
    }

    static void show(ViewBeatCoinFromBank view, ModelCoin coin)
    {
        view.viewCoin.modelCoin = coin;
        view.viewCoin.show(coin.coinValue > 0);
        view.refresh();
    }

    /// <summary>
    /// Walks the row and leaves its length in width. With coins 68 wide and high, scale 1.1 and
    /// distSame 30, the first lies at 37.4, an equal one at 70.4, and a different one after it at
    /// 147.4.
    /// </summary>
    void setXOfViews(float distSame, ModelCoinList list, float room)
    {
        width = 0;
        var coinScale = scale;
        var entry = list.length switch { > 15 => 0.9f, > 10 => 0.85f, > 5 => 0.8f, _ => 0.75f };
        for (var i = 0; i < list.length; i++)
        {
            // Views are added when the list outgrows them and are never taken away, so spare ones
            // must be emptied.
            if (i == views.length) views.push(new ViewBeatCoinFromBank(actor!, visual!));
            var view = views[i];
            show(view, list[i]);
            // The first coin sets the scale for the row, bringing its height to 68 times scale. A
            // height of 0 leaves the plain scale.
            if (i == 0) coinScale = scale * (view.viewCoin.getHeight() is > 0 and var height ? COIN_HEIGHT / height : 1);
            width += coinScale * (i == 0 ? view.viewCoin.getWidth() / 2
                : distSame != SIDE_BY_SIDE && list[i].isEqualFast(list[i - 1]) ? distSame
                : views[i - 1].viewCoin.getWidth() + BETWEEN);
            view.gotoX = width;
            // Coins start left of their place and slide right. With 12 coins the factor is 0.85,
            // so one bound for 200 starts at 170.
            view.viewCoin.clip.x = entry * width;
            view.viewCoin.clip.scaleX = view.viewCoin.clip.scaleY = coinScale;
            if (width <= room) continue;
            // The row is already too long, so the rest is emptied and refresh may try a smaller
            // distance.
            for (i++; i < views.length; i++) show(views[i], ModelCoinEnum.NULL);
            return;
        }
    }

    public void quickShow()
    {
        foreach (var view in views) view.viewCoin.quickGoToEnd();
    }

    public void quickSetValue(int bp)
    {
        value = bp;
        refresh();
        quickShow();
    }

    public void refreshText()
    {
        if (numTxt is { } number) number.text = Utils.PutVirgules(value);
    }

    /// <summary>One coin after the other hops.</summary>
    public void animFlash()
    {
        // Long rows hop faster: 40 coins are 1 apart, and above 60 the whole division gives 0, so
        // they hop together.
        var step = modelCoinCoupure.length > 30 ? 60 / modelCoinCoupure.length : 2;
        for (var i = 0; i < views.length && views[i].viewCoin.isVisible(); i++)
            CallbackWaitEffect.addWaitCallFctToActor(actor!, views[i].viewCoin.animJump, i * step);
    }

    public void add(ModelCoin modelCoin)
    {
        value += modelCoin.coinValue;
        refresh();
        quickShow();
        animFlash();
    }

    /// <summary>A coin has come from somewhere else.</summary>
    public void land(ModelCoin modelCoin)
    {
        add(modelCoin);
        var now = FlashUtils.myGetTime();
        // Landings at 0, 300 and 600 milliseconds give runs 0, 1 and 2. A pause of 400 or more
        // starts again at the lowest pitch.
        run = now - lastLanding < SAME_RUN_MS ? run + 1 : 0;
        lastLanding = now;
        var sound = JukeBox.playSoundIfBelow(ModelSoundEnum.rewardCoinSounds.pickRandom(), 5);
        if (sound?.sfxView.sound?.source is { } channel) channel.pitch = SCALE[Math.Min(run, SCALE.Length - 1)];
    }

    /// <summary>The last coin leaves first.</summary>
    public void createAllCoinFlyingTo(ViewBeatPointsBank v)
    {
        // Counts only visible coins, so hidden ones leave no gaps: departures come at 0, 7, 14.
        var sent = 0;
        for (var i = views.length - 1; i >= 0; i--)
            if (views[i].viewCoin.isVisible()) createCoinFlyingTo(views[i].viewCoin, v, BETWEEN_DEPARTURES * sent++);
    }

    void createCoinFlyingTo(ViewBeatCoinDynamic from, ViewBeatPointsBank to, int wait)
    {
        var coin = FxUIBPCoin.create(from.modelCoin, from.visualRaw!, to.visualRaw!);
        coin.viewBank = to;
        // Must come before the start, which is put off by the wait. Until then the flying coin is
        // hidden and the one in the row is seen.
        coin.setFromRank();
        CallbackWaitEffect.addWaitCallFctToActor(actor!, () => startFlying(coin), wait);
    }

    void startFlying(FxUIBPCoin coin)
    {
        if (coin.destroyed) return;
        if (autoSound) JukeBox.playSound(ModelSoundEnum.SFX_YUB_UI_CURSOR_MOVE);
        coin.startAnim();
        // The value falls at departure and not below 0. Only the text is redrawn, since a full
        // refresh would lay out the row anew while other coins still wait to leave it.
        value = Math.Max(0, value - coin.modelCoin.coinValue);
        if (numTxt is { } number) EffectKickBackUI.addToActor(actor!, number, 0, -5);
        refreshText();
    }

    public override void destroy()
    {
        if (destroyed) return;
        base.destroy();
        // The coin views were added to the actor as parts of their own, so they must be taken off
        // it here.
        foreach (var view in views) view.destroyAndRemoveFromActor();
    }
}
