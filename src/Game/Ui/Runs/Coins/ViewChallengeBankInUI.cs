/*
 * Moves the beat points of the last run, held by the reward animation, into a destination bank
 * view as flying coins. start fills both counters, playAnim opens the clip and queues the throw,
 * and update then watches the clip and the coins until it may close. callbackOnEnd is also the
 * running flag: while it is null, update takes no input and closes nothing.
 */
namespace Qvx.Game;

/// <summary>What the last run has earned, until it has rained into the bank of the player. Confirm ends the rain at once.</summary>
public class ViewChallengeBankInUI : ViewBase
{
    const int OPEN = 55;

    public readonly LogicGotoFrame logicGoto;
    public readonly ViewBeatPointsBank viewBank, viewBankDestination;
    public Callback? callbackOnEnd;
    public bool checkRemainingBank;

    static MetaGameProgress progress => MetaGameProgress.instance;
    static int total => (int)progress.metaPlayerProfile.bp;

    public ViewChallengeBankInUI(Actor actor, ViewBeatPointsBank destination, DisplayObject? visual) : base(actor, visual)
    {
        viewBankDestination = destination;
        logicGoto = actor.addComponent(new LogicGotoFrame(1, visualMc) { invisibleOnFirstFrame = true, invisibleOnLastFrame = true });
        logicGoto.quickGoto();
        if (visualMc != null) visualMc.visible = false;
        viewBank = new ViewBeatPointsBank(actor, child("bpBankMc")) { isChargeMode = true, autoSound = true };
    }

    public override void start()
    {
        base.start();
        UpdateValues();
    }

    public void UpdateValues()
    {
        viewBank.quickSetValue((int)progress.metaRewardAnimation.bpInBank);
        // The profile total already contains the waiting points, so they are taken off here: a
        // total of 500 with 120 waiting starts at 380 and ends at 500. Max stops the counter at
        // zero.
        viewBankDestination.quickSetValue(Math.Max(0, total - viewBank.value));
    }

    public bool hasToPlay() => progress.metaRewardAnimation.hasBpInBank();

    public void playAnim(Callback callback)
    {
        callbackOnEnd = callback;
        checkRemainingBank = false;
        // whoever closes the game now has seen them
        progress.metaRewardAnimation.clearBank();
        SaveGameManager.instance.Save();
        logicGoto.frame = OPEN;
        JukeBox.playSound(ModelSoundEnum.ID_SFX_MAP_TRIANGLE_MOVE_2);
        CallbackWaitEffect.addWaitCallFctToActor(actor!, throwCoins, OPEN);
    }

    void throwCoins()
    {
        // A skip during the wait has already emptied the bank and sent the clip to its last frame,
        // so a late call must throw nothing.
        if (logicGoto.frame != OPEN) return;
        viewBank.createAllCoinFlyingTo(viewBankDestination);
        checkRemainingBank = true;
    }

    public override void update()
    {
        base.update();
        if (callbackOnEnd == null) return;
        if (logicGoto.frame == OPEN && InputManager.inputContinue()) skip();
        // The end has to wait for the clip to arrive and for the last coin to land. close and skip
        // only send the clip to its last frame; the callback runs on a later pass, once it stands
        // there.
        if (!logicGoto.isOnFrame() || UIBase.manager.hasInstanceOf<FxUIBPCoin>()) return;
        if (logicGoto.isSetToLast()) Callback.callOnce(ref callbackOnEnd);
        else if (checkRemainingBank || viewBank.value <= 0) close();
    }

    /// <summary>The number jumps to its end: only so many coins fly.</summary>
    void close()
    {
        if (viewBank.value > 0) settle();
        logicGoto.setFrameToLast();
    }

    /// <summary>
    /// Writes the final values instead of adding a difference, so the result is the same whether
    /// none, some or all of the coins have landed.
    /// </summary>
    void settle()
    {
        viewBank.quickSetValue(0);
        viewBankDestination.quickSetValue(total);
        viewBankDestination.animFlash();
    }

    public void skip()
    {
        // Coins go first, so that none lands on a counter that settle has already set to its end.
        destroyFlyingCoins();
        settle();
        logicGoto.setFrameToLast();
    }

    public static void destroyFlyingCoins()
    {
        foreach (var actor in UIBase.manager.actorList)
            if (actor is FxUIBPCoin coin) coin.destroy();
    }
}
