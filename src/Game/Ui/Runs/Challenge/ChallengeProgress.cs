/*
 * Shows how a challenge run stands: its difficulty, the progress bar with its triangle, the songs
 * that are done, the end of the run and the bank its coins fall into. The views sit on an actor
 * and steer their clips through LogicGotoFrame, which plays towards a target frame or jumps there
 * with quickGoto. Progression and bank read a MetaBeatPointChallengeResult that must be handed
 * over before their animations start. The bank then runs on its own: coins are thrown after a
 * wait, and update corrects the number once the last coin is gone.
 */
namespace Qvx.Game;

/// <summary>Hard runs stand on a darker ground.</summary>
static class ChallengeGrounds
{
    /// <summary>
    /// Works only by hiding, so the screen must come with the parts of both grounds visible. A hard
    /// run loses normalBG, another one loses hardBG and hardcoreLabel. A name the screen lacks is
    /// skipped.
    /// </summary>
    public static void choose(UIBase screen)
    {
        var isHard = MetaGameProgress.instance.modelGameDifficulty.isHard();
        foreach (var name in isHard ? new[] { "normalBG" } : ["hardBG", "hardcoreLabel"])
            if (screen.child(name) is { } part) part.visible = false;
    }
}

public class ViewChallengeResultHeader(Actor actor, DisplayObject? visual) : ViewBase(actor, visual)
{
    public override void refresh()
    {
        base.refresh();
        var isHard = MetaGameProgress.instance.modelGameDifficulty.isHard();
        visualMc?.gotoAndStop(isHard ? 2 : 1);
        if (child("diffTxtMc") is { } hard) hard.visible = isHard;
    }
}

/// <summary>How far the run is: a bar and the triangle at its end.</summary>
public class ViewChallengeProgression : ViewBase
{
    /// <summary>
    /// Frames at which the two clips rest once the first level is done.
    /// </summary>
    const int BAR_AFTER_FIRST = 60, TRIANGLE_AFTER_FIRST = 129;

    public readonly LogicGotoFrame logicProgress, logicProgressTriangle;
    MetaBeatPointChallengeResult? metaChallengeResult;

    public ViewChallengeProgression(Actor actor, DisplayObject? visual) : base(actor, visual)
    {
        logicProgress = actor.addComponent(new LogicGotoFrame(1, child("progressMc")));
        logicProgressTriangle = actor.addComponent(new LogicGotoFrame(1, child("progressTriangleUnlockMc")));
        logicProgress.quickGoto();
        logicProgressTriangle.quickGoto();
        child("progressSmallMc")?.gotoAndStop(1);
    }

    /// <summary>
    /// Puts both clips where the previous animation ended, so it has to run before the start
    /// methods. After the first level alone they stay on frame 1 and later play to 60 and 129.
    /// After more levels they jump to 60 and 130 and later play to their last frame.
    /// </summary>
    public void setMeta(MetaBeatPointChallengeResult result)
    {
        metaChallengeResult = result;
        if (result.isOnlyFirstLvlCompleted()) return;
        logicProgress.quickGoto(BAR_AFTER_FIRST);
        logicProgressTriangle.quickGoto(TRIANGLE_AFTER_FIRST + 1);
        child("progressSmallMc")?.gotoAndStop(2);
    }

    public void startTriangleUnlockAnim() => go(logicProgressTriangle, TRIANGLE_AFTER_FIRST);
    public void startProgressAnim() => go(logicProgress, BAR_AFTER_FIRST);

    void go(LogicGotoFrame part, int afterFirst)
    {
        // Without a result there is no telling which stretch to play, so nothing moves.
        if (metaChallengeResult == null) return;
        if (metaChallengeResult.isOnlyFirstLvlCompleted()) part.frame = afterFirst;
        else part.setFrameToLast();
    }
}

/// <summary>All songs of the run come together, tremble, and burst with joy.</summary>
public class ViewChallengeProgressEnd : ViewBase
{
    /// <summary>
    /// TREMBLES and BURSTS are frames of progressMc, while SPARKS is how long the debris stays on
    /// after the burst.
    /// </summary>
    const int TREMBLES = 5, BURSTS = 85, SPARKS = 150, SHAKE = 50;

    public readonly LogicGotoFrame logicGoto;
    readonly LogicThrowDebrisAllOverChallengeComplete logicDebris;
    readonly LogicShakeAllChild logicShakeChildren;

    public ViewChallengeProgressEnd(UIBase screen, DisplayObject? visual) : base(screen, visual)
    {
        var progress = child("progressMc")!;
        logicGoto = screen.addComponent(new LogicGotoFrame(1, progress));
        logicGoto.quickGoto();
        logicDebris = screen.addComponent(new LogicThrowDebrisAllOverChallengeComplete(child("particleContainerMc")!) { enabled = false });
        logicShakeChildren = screen.addComponent(new LogicShakeAllChild(progress));
        // Both callbacks wait for a frame, and the clip rests on frame 1, so nothing shakes until
        // playAnim sends it on its way.
        LogicCallbackOnFrame.addCallbackOnFrameOrGreater(screen, new Callback(logicShakeChildren.startShake), TREMBLES, progress);
        LogicCallbackOnFrame.addCallbackOnFrameOrGreater(screen, new Callback(burst), BURSTS, progress);
    }

    public void playAnim() => logicGoto.setFrameToLast();

    void burst()
    {
        // The children stop shaking one by one before the actor is shaken as a whole.
        logicShakeChildren.stopAllShake();
        EffectShake.addToActor(actor!, SHAKE, SHAKE);
        logicDebris.enabled = true;
        CallbackWaitEffect.addWaitCallFctToActor(actor!, () => logicDebris.enabled = false, SPARKS);
    }
}

/// <summary>The bank of the run, into which everybody's coins fall.</summary>
public class ViewChallengeBank : ViewBase
{
    const int THROW_AFTER = 45, LAST_THROW = 61;

    public readonly LogicGotoFrame logicGoto;
    public readonly ViewBeatPointsBank viewBank;
    readonly ViewBeatPointResults viewResult;
    public MetaBeatPointChallengeResult? metaChallenge;
    bool hasThrown, isSettled;

    /// <summary>
    /// What the bank must hold in the end. The cast drops a fraction, and metaChallenge must be
    /// set.
    /// </summary>
    int total => (int)(metaChallenge!.bpInBankWhenStarted + metaChallenge.getBpTotalRun());

    public ViewChallengeBank(Actor actor, ViewBeatPointResults viewResult, DisplayObject? visual) : base(actor, visual)
    {
        this.viewResult = viewResult;
        logicGoto = actor.addComponent(new LogicGotoFrame(1, visualMc));
        logicGoto.quickGoto();
        viewBank = new ViewBeatPointsBank(actor, child("bpBankMc")) { isChargeMode = true };
    }

    /// <summary>
    /// metaChallenge must be set before the actor starts this view, since the row opens with what
    /// the bank held before the run.
    /// </summary>
    public override void start()
    {
        base.start();
        viewBank.quickSetValue((int)metaChallenge!.bpInBankWhenStarted);
    }

    public void playAnim()
    {
        logicGoto.setFrameToLast();
        CallbackWaitEffect.addWaitCallFctToActor(actor!, throwCoins, THROW_AFTER);
    }

    /// <summary>
    /// Throws nothing after a skip, which sets hasThrown while this call may still be waiting.
    /// </summary>
    void throwCoins()
    {
        if (hasThrown) return;
        viewResult.throwAllCoinInBank(viewBank);
        // Coins leave one after the other, so hasThrown waits 61 counts more. Set at once, it
        // could let hasFinishedAnim say yes in a gap between two coins.
        CallbackWaitEffect.addWaitCallFctToActor(actor!, () => hasThrown = true, LAST_THROW);
    }

    /// <summary>The number jumps to its end: only so many coins fly.</summary>
    public override void update()
    {
        base.update();
        if (isSettled || !hasFinishedAnim()) return;
        isSettled = true;
        if (viewBank.value != total) viewBank.quickSetValue(total);
    }

    /// <summary>
    /// The manager is asked for flying coins of the whole game, so one on its way to another bank
    /// delays the answer too.
    /// </summary>
    public bool hasFinishedAnim() => hasThrown && logicGoto.isOnLastFrame() && !UIBase.manager.hasInstanceOf<FxUIBPCoin>();

    /// <summary>
    /// hasThrown comes first, to stop a throw that still waits. Flying coins go before the total is
    /// set, because a coin that lands adds its value to the bank.
    /// </summary>
    public void skip()
    {
        hasThrown = true;
        logicGoto.setFrameToLast();
        logicGoto.quickGoto();
        ViewChallengeBankInUI.destroyFlyingCoins();
        viewBank.quickSetValue(total);
        viewBank.animFlash();
        viewResult.setAllBankTo0();
    }
}

/// <summary>The songs of the run that are done.</summary>
public class ChallengeAdvancementView : ViewBase
{
    static readonly string[] PLACES = ["SongResultView_01", "SongResultView_02", "SongResultView_Boss"];

    readonly SongResultView[] songs;

    public ChallengeAdvancementView(Actor actor, DisplayObject? visual, ActorChallengeLevelLogic director) : base(actor, visual)
    {
        var progression = director.GetChallengeProgression();
        // The number of songs done is also the frame, and the places are looked up only once the
        // clip stands on it.
        visualMc?.gotoAndStop(progression);
        songs = [.. PLACES.Take(progression).Select(place => new SongResultView(actor, child(place)))];
        // With a progression of 2, songs 0 and 1 are filled and only song 1 is marked as the
        // latest. A ribbon missing from the list becomes NULL.
        for (var i = 0; i < songs.Length; i++)
            songs[i].SetInfos(
                director.ChallengeSongCompleted[i], director.ChallengeRibbonCompleted.ElementAtOrDefault(i) ?? ModelRibbonEnum.NULL,
                i + 1 == progression);
    }

    public override void destroy()
    {
        if (destroyed) return;
        base.destroy();
        foreach (var song in songs) song.destroyAndRemoveFromActor();
    }
}
