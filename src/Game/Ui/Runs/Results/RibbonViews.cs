/*
 * Draws the parts of a result card that deal with ribbons, ranks, coins and the player's name.
 * ViewRibbonAnimNew and ViewRibbonRank both own a ViewRibbonBpReward, hand it a value and refresh
 * it, and that refresh turns the value into a heap of coins. The refresh has to come before
 * createAllCoinFlyingTo, which sends off the coins that the last refresh worked out. The order of
 * rank and ribbons is not decided here: the card that owns these views calls showRank,
 * playNextRibbon and playConsume when its frames and timers come due.
 */
namespace Qvx.Game;

/// <summary>What a ribbon is worth: a heap of coins that flies away when the ribbon is cashed in.</summary>
public class ViewRibbonBpReward(Actor pActor, DisplayObject? pVisual) : ViewBase(pActor, pVisual)
{
    const int MAX_OF_A_KIND = 15;
    const float SPREAD = 70;

    public readonly VectorFlash<ViewBeatCoinDynamic> views = new();
    readonly ModelCoinList modelCoinCoupure = new();
    public bool isFromRank;
    public int value;

    public override void refresh()
    {
        base.refresh();
        if (views == null || visual == null || destroyed) return;
        modelCoinCoupure.clear();
        ModelCoinEnum.getInSmallCoupure(value, MAX_OF_A_KIND, modelCoinCoupure);
        while (views.length < modelCoinCoupure.length) views.push(ViewBeatCoinDynamic.create(actor!, visual));
        // Runs over views and not over the coin list, because views only grows. If nine coins were
        // shown before and the new value needs four, coins 4 to 8 get ModelCoinEnum.NULL instead
        // of keeping their old worth.
        for (var i = 0; i < views.length; i++)
        {
            var coin = views[i];
            coin.modelCoin = i < modelCoinCoupure.length ? modelCoinCoupure[i] : ModelCoinEnum.NULL;
            coin.show(true);
            coin.refresh();
            (coin.clip.x, coin.clip.y) = (scatter(), scatter());
            coin.gotoFirstFrame();
        }
        // At most one of the two numbers shows: 7 picks numOneDigitMc, 12 picks numTwoDigitMc, and
        // zero or less hides both.
        foreach (var (name, isShown) in new[] { ("numOneDigitMc", value is > 0 and <= 9), ("numTwoDigitMc", value > 9) })
        {
            if (child(name) is not { } number) continue;
            number.visible = isShown;
            // The replacement turns "numOneDigitMc" into the path "numOneDigitTxtMc>numTxt".
            number.write(name.Replace("Mc", "TxtMc") + ">numTxt", Utils.PutVirgules(value));
        }
    }

    /// <summary>
    /// Centres the spread on the heap's origin: a draw of 0 gives -35 and a draw of 0.5 gives 0.
    /// </summary>
    static float scatter() => MathFlash.random() * SPREAD - SPREAD / 2;

    public void initForAnimFlash()
    {
        foreach (var coin in views) coin.gotoFirstFrame();
    }

    public void createAllCoinFlyingTo(ViewBeatPointsBank bank)
    {
        foreach (var name in new[] { "numOneDigitMc", "numTwoDigitMc" })
            if (child(name) is { } number) EffectShakeRotateUI.addToActor(actor!, number, 15);
        // The flying coins are created at once and only their start is staggered. Four views give
        // waits of 0, 7, 14 and 21 frames; from six views on the step is 3, which keeps a big heap
        // short. The choice goes by views, which can be longer than the present heap.
        var step = views.length < 6 ? 7 : 3;
        for (var i = 0; i < modelCoinCoupure.length; i++)
        {
            // The index holds because refresh has grown views to at least the length of the coin
            // list.
            var coin = FxUIBPCoin.create(views[i].modelCoin, views[i].visualRaw!, bank.visualRaw!);
            coin.viewBank = bank;
            if (isFromRank) coin.setFromRank();
            CallbackWaitEffect.addWaitCallFctToActor(actor!, coin.startAnim, i * step);
        }
    }

    /// <summary>A number without coins says nothing.</summary>
    public void hideValue()
    {
        foreach (var name in new[] { "numOneDigitMc", "numTwoDigitMc" })
            if (child(name) is { } number) number.visible = false;
    }

    public override void destroy()
    {
        if (destroyed) return;
        base.destroy();
        foreach (var coin in views) coin.destroyAndRemoveFromActor();
    }
}

/// <summary>One new ribbon after the other.</summary>
public class ViewRibbonAnimNew : ViewBase
{
    public const int TIME_BETWEEN_RIBBON = 2250, FRAME_IDLE = 20;
    const int TITLE_CHARACTER_LIMIT = 22, DESC_CHARACTER_LOW_LIMIT = 50, DESC_CHARACTER_HIGH_LIMIT = 60;
    const float TITLE_ORIG_SIZE = 35, DESC_ORIG_SIZE = 20;
    const string CONTENT = "newRibbonMc>ribbonContentMc";

    public MetaRibbon metaRibbon = MetaRibbon.NULL;
    public ModelPlayer modelPlayer = ModelPlayerEnum.NULL;
    public readonly LogicGotoFrame logicGoto;
    public readonly ViewRibbonBpReward viewReward;
    CallbackTimerEffect? timerConsume;

    public ViewRibbonAnimNew(UIBase screen, DisplayObject? ribbonAddAnimMc) : base(screen, ribbonAddAnimMc)
    {
        logicGoto = screen.addComponent(new LogicGotoFrame(1, visualMc) { invisibleOnFirstFrame = true, invisibleOnLastFrame = true });
        viewReward = new ViewRibbonBpReward(screen, child(CONTENT + ">bpRewardMc"));
        hideRibbon();
    }

    public void playNextRibbon(MetaRibbon pMetaRibbon, Callback callbackAfterWait)
    {
        metaRibbon = pMetaRibbon;
        // The ribbon is cashed in when this timer ends. It is kept in a field so that skipRibbon
        // can shorten the wait and hideRibbon can drop it.
        timerConsume = CallbackTimerEffect.addWaitCallbackToActor(actor!, callbackAfterWait, TIME_BETWEEN_RIBBON, true);
        visualMc!.gotoAndStop(1);
        // The clip starts over from frame 1 and then comes to rest on FRAME_IDLE until playConsume
        // sends it on.
        logicGoto.frame = FRAME_IDLE;
        refresh();
    }

    public override void refresh()
    {
        base.refresh();
        // viewReward is assigned in the constructor body, so it would still be null in a refresh
        // that runs before that point.
        if (viewReward == null || destroyed) return;
        child("newRibbonMc")?.gotoAndStop(getFrameBack());
        string title = metaRibbon.modelRibbon.getTitle().ToUpperInvariant(), words = metaRibbon.modelRibbon.getDesc();
        // A title of 21 characters keeps size 35, one of 22 drops to 30.
        say("txt_RibbonTitle", title, title.Length < TITLE_CHARACTER_LIMIT ? TITLE_ORIG_SIZE : 30);
        say("txt_RibbonDesc", words, GetDescTextSizeByTextLength(words.Length));
        viewReward.value = (int)metaRibbon.getBpRibbon();
        viewReward.refresh();
    }

    void say(string name, string text, float size)
    {
        if (child(CONTENT)?.getChildByName(name) is TextField field) (field.text, field.size) = (text, size);
    }

    /// <summary>
    /// Up to 49 characters keep size 20, 50 to 59 get 15, and 60 or more get 13.
    /// </summary>
    public static float GetDescTextSizeByTextLength(int textLength) =>
        textLength < DESC_CHARACTER_LOW_LIMIT ? DESC_ORIG_SIZE : textLength < DESC_CHARACTER_HIGH_LIMIT ? 15 : 13;

    /// <summary>
    /// Frame 5 belongs to team ribbons. Otherwise the player's id is the frame, and an id of 0 is
    /// raised to 1 because frames count from 1.
    /// </summary>
    public int getFrameBack() => metaRibbon.isTeamBonus() ? 5 : Math.Max(1, (int)modelPlayer.playerId);

    /// <summary>
    /// Sends the clip from its idle frame to its last one, where logicGoto hides it. The target is
    /// then no longer FRAME_IDLE, so canBeSkipped refuses a second skip of the same ribbon.
    /// </summary>
    public void playConsume()
    {
        logicGoto.setFrameToLast();
        EffectShakeRotateUI.addToActor(actor!, visualRaw!, 5);
        EffectFadeOut.addToActorWithSpecificMc(actor!, visualRaw, 10, 0xFFFFFF);
    }

    public bool canBeSkipped() => !destroyed && logicGoto.frame == FRAME_IDLE && logicGoto.isOnFrame();

    public void skipRibbon()
    {
        // Completes the running timer instead of cashing in directly, so a skipped ribbon takes
        // the same path as one that was waited for.
        if (canBeSkipped() && timerConsume is { destroyed: false }) timerConsume.quickComplete();
    }

    public void hideRibbon()
    {
        // its coins are counted already
        if (timerConsume is { destroyed: false }) timerConsume.destroyAndRemoveFromActor();
        // Jumping to the last frame makes isPlayingAnim false at once. A card counts as done only
        // then, so one without any ribbon would otherwise hold up the rest.
        logicGoto.setFrameToLast();
        logicGoto.quickGoto();
        if (visualRaw != null) visualRaw.visible = false;
    }

    public bool isPlayingAnim() => !logicGoto.isOnLastFrame();
}

/// <summary>The rank of a song, and its coins.</summary>
public class ViewRibbonRank : ViewBase
{
    const int WHITE_STEPS = 30, COINS_GONE = 40;

    public readonly ViewRibbonBpReward viewRibbonBp;
    public MetaBeatPointsResultPlayer metaResult = MetaBeatPointsResultPlayer.NULL;
    readonly MovieClip? mTargetRankMc;

    static bool isHard => MetaGameProgress.instance.modelGameDifficulty.isHard();
    bool isRankS => metaResult.modelRank.isRankS();

    public ViewRibbonRank(Actor pActor, DisplayObject? pVisual) : base(pActor, pVisual)
    {
        visualMc?.gotoAndStop(1);
        viewRibbonBp = new ViewRibbonBpReward(pActor, child("bpRewardMc")) { isFromRank = true };
        // The coins stay hidden until showRank, and while they are hidden getFrame keeps to the
        // player's own frame.
        show(viewRibbonBp.visualRaw, false);
        mTargetRankMc = ViewBeatPointResultPlayer.pickRank(this);
    }

    static void show(DisplayObject? part, bool b)
    {
        if (part != null) part.visible = b;
    }

    public override void refresh()
    {
        base.refresh();
        if (viewRibbonBp == null || destroyed) return;
        mTargetRankMc?.gotoAndStop(metaResult.modelRank.getRankFrameForPlayer(metaResult.modelPlayer));
        viewRibbonBp.value = (int)metaResult.metaRibbonRank.getBpRibbon();
        viewRibbonBp.refresh();
        visualMc?.gotoAndStop(getFrame());
    }

    /// <summary>
    /// Reads as (coins visible and rank S) ? (hard ? 6 : 5) : player frame. Player 3 with rank S
    /// therefore gets 3 before the rank is shown, and 5 or 6 afterwards.
    /// </summary>
    public int getFrame() =>
        viewRibbonBp.visualRaw?.visible == true && isRankS ? isHard ? 6 : 5 : Math.Max(1, (int)metaResult.modelPlayer.playerId);

    public void hideRank()
    {
        show(mTargetRankMc, false);
        viewRibbonBp.initForAnimFlash();
    }

    public void showRank()
    {
        show(mTargetRankMc, true);
        viewRibbonBp.initForAnimFlash();
        // Has to come before getFrame, which looks at this visibility to choose the frame for rank
        // S.
        show(viewRibbonBp.visualRaw, true);
        visualMc?.gotoAndStop(getFrame());
        child("rankSStarBackMc")?.gotoAndStop(visualMc?.currentFrame == 6 ? 2 : 1);
        if (isRankS)
            foreach (var name in new[] { "rankSBackMc", "rankSStarBackMc" }) whiten(child(name));
        whiten(viewRibbonBp.visualRaw);
    }

    void whiten(DisplayObject? part)
    {
        if (part != null) EffectFadeOut.addToActorWithSpecificMc(actor!, part, WHITE_STEPS, 0xFFFFFF);
    }

    public void showCoinFx(ViewBeatPointsBank score)
    {
        viewRibbonBp.createAllCoinFlyingTo(score);
        // The number outlives the start of the coins by 40 frames and then goes, as its coins have
        // left.
        CallbackWaitEffect.addWaitCallFctToActor(actor!, viewRibbonBp.hideValue, COINS_GONE);
        JukeBox.playSound(ModelSoundEnum.SFX_YUB_CHALLENGE_RIBBON_TO_COIN);
    }
}

/// <summary>A name in the colour of its player.</summary>
public class ViewPlayerName(Actor screen, DisplayObject? playerNameMc) : ViewBase(screen, playerNameMc)
{
    public ModelPlayer modelPlayer = ModelPlayerEnum.NULL;
    public string name = "";

    public override void refresh()
    {
        base.refresh();
        if (visualMc is not { } plate || name == null) return;
        plate.gotoAndStop(Math.Max(1, (int)modelPlayer.playerId));
        // Builds the children of the frame just chosen, so that the name field can be looked up in
        // the same call.
        plate.ConstructFrame();
        if ((plate.firstChild as DisplayObjectContainer)?.getChildByName("nameTxt") is not TextField field) return;
        field.setFontPicking(FlashUtils.checkIfStringHasForeignCharacters(name) ? FontPick.FONT_PICK_NOTO : FontPick.FONT_PICK_ACCORDING_TO_LANGUAGE);
        field.text = Utils.showable(name);
    }
}
