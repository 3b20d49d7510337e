/*
 * Tells one player's result on a card. The card's clip runs to frame TOLD, and callbacks on the
 * way start the dance, show the rank, send its coins to the bank and begin the ribbons. From there
 * checkForNextRibbonIncrement and consumeRibbonToNext call each other through timers until
 * isDoneList is true. The card stops before the first team ribbon and waits for its owner to call
 * playTeamRibbon. The counter telling makes callbacks from an earlier telling harmless when the
 * card starts over.
 */
namespace Qvx.Game;

/// <summary>What one player has won: the rank, then ribbon after ribbon, and each becomes coins in the player's bank.</summary>
public class ViewBeatPointResultPlayer : ViewBase
{
    /// <summary>
    /// DANCE to RIBBONS are frames of the card's clip on the way to TOLD, so their order is the
    /// order of events. HURRY and BRISK are steps per update.
    /// </summary>
    const int TOLD = 355, DANCE = 56, RANK_SOUND = 95, RANK = 130, RANK_COINS = 200, RIBBONS = 320, HURRY = 8, BRISK = 4;
    const float COINS_FLY = 750;

    public readonly ViewBeatPointsBank viewBPBank;
    public readonly LogicGotoFrame logicGoto;
    public readonly ViewRibbonRank viewRankRibbon;
    public readonly ViewRibbonAnimNew viewRibbonAnimNew;
    readonly ViewPlayerName viewPlayerName;
    readonly MovieClip? targetRankMc;
    public MetaBeatPointsResultPlayer metaResult = MetaBeatPointsResultPlayer.NULL;
    readonly List<MetaRibbon> listRibbonsToPlay = [];
    /// <summary>
    /// An indexRibbon of -1 means that the ribbons have not begun, which isDoneList must not
    /// mistake for done.
    /// </summary>
    int indexRibbon = -1, telling;
    public bool stopAtFirstTeamBonus = true;
    public bool hasToPlaySound = true;
    bool isInHurry;

    public ViewBeatPointResultPlayer(UIBase screen, DisplayObject? visual) : base(screen, visual)
    {
        visualMc?.gotoAndStop(1);
        viewBPBank = new ViewBeatPointsBank(screen, child("beatPointsMc"));
        logicGoto = screen.addComponent(new LogicGotoFrame(1, visualMc) { autoSetVisible = false });
        viewRankRibbon = new ViewRibbonRank(screen, child("ribbonRankMc"));
        viewRibbonAnimNew = new ViewRibbonAnimNew(screen, child("ribbonAddAnimMc"));
        viewPlayerName = new ViewPlayerName(screen, child("playerNameMc"));
        targetRankMc = pickRank(this);
        // Has to be last: refresh returns early as long as viewPlayerName is null, and it also
        // needs targetRankMc.
        refresh();
    }

    /// <summary>Hard ranks look harder. The other one is hidden.</summary>
    public static MovieClip? pickRank(ViewBase view)
    {
        var isHard = MetaGameProgress.instance.modelGameDifficulty.isHard();
        // Hides the variant for the other difficulty and returns the matching one, or null if the
        // clip lacks it. ViewRibbonRank uses it for its own clip as well.
        if (view.child(isHard ? "txtRankMc" : "txtRankHardMc") is { } other) other.visible = false;
        return view.child(isHard ? "txtRankHardMc" : "txtRankMc");
    }

    public bool isNull() => metaResult.isNull();

    public override void start()
    {
        base.start();
        viewBPBank.quickSetValue((int)metaResult.bpWhenStartedLevel);
    }

    public override void refresh()
    {
        base.refresh();
        if (viewPlayerName == null || destroyed) return;
        var player = Math.Max(1, (int)metaResult.modelPlayer.playerId);
        foreach (var name in new[] { "playerNameMc", "playerIconMc", "playerCardBackMc", "danceMc>playerIconMc" }) child(name)?.gotoAndStop(player);
        targetRankMc?.gotoAndStop(metaResult.modelRank.getRankFrameForPlayer(metaResult.modelPlayer));
        child("rankBackMc")?.gotoAndStop(metaResult.modelRank.isRankS() ? getRankSFrameByDiff() : player);
        // The rank view reads its frame and its coins from metaResult, so it gets the result
        // before its refresh.
        viewRankRibbon.metaResult = metaResult;
        viewRankRibbon.refresh();
        viewRibbonAnimNew.modelPlayer = viewPlayerName.modelPlayer = metaResult.modelPlayer;
        viewPlayerName.name = metaResult.getPlayerName();
        viewPlayerName.refresh();
    }

    public static int getRankSFrameByDiff() => MetaGameProgress.instance.modelGameDifficulty.isHard() ? 6 : 5;

    public void playAnimIndividualRibbon()
    {
        if (isNull() || destroyed) return;
        // Raised before the callbacks below are registered, so that they carry the new number and
        // older ones no longer match.
        telling++;
        indexRibbon = -1;
        listRibbonsToPlay.Clear();
        // Works on a copy, so that skip can empty the list and leave the result as it is.
        listRibbonsToPlay.AddRange(metaResult.listRibbons);
        logicGoto.frame = TOLD;
        stopAtFirstTeamBonus = true;
        viewRankRibbon.hideRank();
        at(DANCE, startDance);
        at(RANK_SOUND, () => JukeBox.playSound(ModelSoundEnum.SFX_YUB_CHALLENGE_LOOP_REWARD_GRADE));
        at(RANK, viewRankRibbon.showRank);
        at(RANK_COINS, () => viewRankRibbon.showCoinFx(viewBPBank));
        at(RIBBONS, checkForNextRibbonIncrement);
    }

    public void tellAgain()
    {
        viewRibbonAnimNew.hideRibbon();
        // Rewinds before the callbacks are set. They fire on their frame or any later one, so a
        // clip still at TOLD would set them all off together.
        visualMc?.gotoAndStop(1);
        viewBPBank.quickSetValue((int)metaResult.bpWhenStartedLevel);
        playAnimIndividualRibbon();
    }

    void at(int frame, Action deed) => LogicCallbackOnFrame.addCallbackOnFrameOrGreater(actor!, new Callback(onlyNow(deed)), frame, visualMc!);

    /// <summary>Not when it has been told anew meanwhile.</summary>
    Action onlyNow(Action deed)
    {
        // A callback made in telling 1 keeps mine = 1. After tellAgain the counter is 2, so that
        // callback comes due and does nothing.
        var mine = telling;
        return () =>
        {
            if (mine == telling) deed();
        };
    }

    void startDance() => child("danceMc")?.gotoAndPlay(1);

    /// <summary>Those of the whole team come last, for everybody at once.</summary>
    public void playTeamRibbon()
    {
        if (isNull() || destroyed) return;
        stopAtFirstTeamBonus = false;
        // Steps back because the next call begins by stepping forward. If the card stopped at team
        // ribbon 2, the index goes to 1 and then to 2 again, and that ribbon is played rather than
        // passed over.
        indexRibbon--;
        checkForNextRibbonIncrement();
    }

    void checkForNextRibbonIncrement()
    {
        // what the rank brought was told with the rank
        do indexRibbon++;
        while (!isDoneList() && getRibbon(indexRibbon).modelRibbon.isRankRibbon());
        // This callback has no onlyNow around it; tellAgain and skip stop it through hideRibbon,
        // which destroys its timer.
        if (!destroyed && !isDoneList()) viewRibbonAnimNew.playNextRibbon(getRibbon(indexRibbon), new Callback(consumeRibbonToNext));
    }

    void consumeRibbonToNext()
    {
        if (destroyed) return;
        if (hasToPlaySound) JukeBox.playSound(ModelSoundEnum.SFX_YUB_CHALLENGE_RIBBON_TO_COIN);
        viewRibbonAnimNew.playConsume();
        viewRibbonAnimNew.viewReward.createAllCoinFlyingTo(viewBPBank);
        CallbackTimerEffect.addWaitCallFctToActor(actor!, onlyNow(checkForNextRibbonIncrement), COINS_FLY, true);
    }

    /// <summary>
    /// The cast turns -1 into a huge number, so one comparison rejects both a negative index and
    /// one past the end.
    /// </summary>
    MetaRibbon getRibbon(int i) => (uint)i < (uint)listRibbonsToPlay.Count ? listRibbonsToPlay[i] : MetaRibbon.NULL;
    /// <summary>
    /// Done means past the end of the list or, as long as team ribbons are held back, standing on
    /// the first of them.
    /// </summary>
    public bool isDoneList() => indexRibbon >= 0 && (getRibbon(indexRibbon).isNull() || stopAtFirstTeamBonus && getRibbon(indexRibbon).isTeamBonus());
    /// <summary>
    /// A card without a player counts as done, or it would hold up the others for ever.
    /// </summary>
    public bool isAnimDone() => isNull() || isDoneList() && !viewRibbonAnimNew.isPlayingAnim();

    /// <summary>Nobody has to look at what they have understood.</summary>
    public void skipRibbon()
    {
        // Before the first ribbon a press speeds up the rank; after that it shortens the ribbon on
        // show.
        isInHurry = indexRibbon < 0;
        viewRibbonAnimNew.skipRibbon();
    }

    public override void update()
    {
        base.update();
        // the rank is what everybody waits for
        var speed = isInHurry ? HURRY : visualMc?.currentFrame < RANK ? BRISK : 1;
        for (var i = 1; i < speed; i++) logicGoto.update();
    }

    public void throwAllCoinInBank(ViewBeatPointsBank bank)
    {
        if (!isNull()) viewBPBank.createAllCoinFlyingTo(bank);
    }

    public void setBankAt0() => viewBPBank.quickSetValue(0);
    public void animCentered() => logicGoto.setFrameToLast();

    /// <summary>As it looks when all has been told.</summary>
    public void skip()
    {
        // With the list empty, a ribbon callback still to come finds nothing to play, and
        // isDoneList turns true.
        listRibbonsToPlay.Clear();
        logicGoto.frame = TOLD;
        logicGoto.quickGoto();
        startDance();
        // Sets the final sum directly, as no coins will bring it: 100 at the start and 40 won give
        // 140.
        viewBPBank.quickSetValue((int)(metaResult.bpWhenStartedLevel + metaResult.getBPTotal()));
        viewRibbonAnimNew.hideRibbon();
    }
}
