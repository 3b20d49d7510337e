/*
 * Runs the result screen after a song, from its entry through the ribbons to its exit. logicGoto
 * moves the screen's clip towards a resting frame, and on the way callbacks set with at start the
 * ribbons and the music. viewBPResults then tells the ribbons while simpleTimer limits the whole,
 * and update closes the screen once that timer is completed. Confirming first hurries the entry,
 * then skips ribbons, then completes the timer. Closing runs afterResultCallback right away, but
 * the screen is destroyed only when its clip reaches the last frame.
 */
namespace Qvx.Game;

/// <summary>
/// What everybody has won in the song that ended. It goes on by itself; confirm makes it hurry, skips the ribbon of whoever presses,
/// and ends it when all is told.
/// </summary>
public abstract class UI_ChallengeResultBase : UIBase
{
    const int HURRY = 8, BRISK = 5;

    public readonly MetaBeatPointChallengeResult metaChallengeResult;
    public readonly LogicGotoFrame logicGoto;
    public readonly ViewBeatPointResults viewBPResults;
    public readonly SimpleTimerTimeBased simpleTimer;
    readonly ViewFakeDelay viewFakeDelay;
    public Callback? afterResultCallback;
    bool isInHurry, hasRibbons;

    /// <summary>The frame on which the music of the run begins.</summary>
    protected virtual int musicAt => 13;

    protected UI_ChallengeResultBase(MetaBeatPointChallengeResult result, ModelFlashAnimation look, int idle, int ribbonsAt, float extraMs) : base(look)
    {
        // Set first, because isLocalMultiplayer reads it further down in this constructor.
        metaChallengeResult = result;
        logicGoto = addComponent(new LogicGotoFrame(idle, visual));
        // From here logicGoto alone moves the clip; if it also played by itself, it would run past
        // the resting frame.
        renderComponent!.animView.stop();
        viewBPResults = new ViewBeatPointResults(this, child("Player_ChallengeResult"), result.getLast() ?? MetaBeatPointsResultForOneLevel.NULL);
        viewBPResults.setBankAsCharge(isLocalMultiplayer());
        viewBPResults.onAnimFinished = new Callback(onAnimRibbonsDone);
        viewBPResults.refresh();
        ChallengeGrounds.choose(this);
        if (child("nextStepDelay>skipMc") is { } skip)
        {
            _ = new ViewButtonTuto(this, skip.getChildByName("backMc"));
            skip.visible = isLocalMultiplayer();
        }
        new ViewChallengeResultHeader(this, child("TopChallengeResult")).refresh();
        viewFakeDelay = new ViewFakeDelay(this, child("nextStepDelay"));
        // With at most four ribbons for one player the estimate is 3000 * 4 + 5000 = 17000 ms, and
        // extraMs comes on top.
        simpleTimer = SimpleTimerTimeBased.addToActor(viewBPResults.getTimeOfAnimApprox() + extraMs, this);
        at(ribbonsAt, showRibbons);
        refreshFakeDelayToReal();
    }

    public static UI_ChallengeResultBase createResult(MetaBeatPointChallengeResult result) => (result.isPlaylist(), result.isAllLevelsComplete()) switch
    {
        (true, true) => new UI_PlaylistResultEnd(result),
        (true, false) => new UI_PlaylistResultNotEnd(result),
        (false, true) => new UI_ChallengeResultEnd(result),
        _ => new UI_ChallengeResultNotEnd(result),
    };

    /// <summary>One screen full of ribbons after the other.</summary>
    public static void DEBUG_createFakeResult()
    {
        var screen = createResult(MetaBeatPointChallengeResult.DEBUG_createEveryRibbon());
        // The next round waits on MainGame.dummyActor, because this screen is on its way out when
        // the callback runs.
        screen.afterResultCallback = new Callback(() => CallbackWaitEffect.addWaitCallFctToActor(MainGame.dummyActor, DEBUG_createFakeResult, 120));
        screen.setChallengeLoopMusicToStartAfterDelay(screen.addComponent(new LogicChallengePreviewEffect()));
    }

    /// <summary>
    /// Asks for the frame or a later one, since update can move the clip several frames at a time
    /// and step over the exact one.
    /// </summary>
    protected void at(int frame, Action deed) => LogicCallbackOnFrame.addCallbackOnFrameOrGreater(this, new Callback(deed), frame, visual!);

    protected void thunderAt(int frame)
    {
        // The difficulty is read when the effect is registered, not when the frame arrives.
        if (!MetaGameProgress.instance.modelGameDifficulty.isHard()) return;
        at(frame, () => UIEffect.createStaticUiFx(ModelFlashAnimationEnum.FX_LIGHTNING_MULTIPLAYER, 0, 0)
            .renderComponent!.animView.registerSound(15, ModelSoundEnum.SFX_YUB_GENERIC_LIGHTNING));
    }

    public void setChallengeLoopMusicToStartAfterDelay(LogicChallengePreviewEffect loop)
    {
        loop.callbackOnBeat = new Callback(onBeat);
        at(musicAt, loop.playChallengeLoop);
    }

    public override void start()
    {
        base.start();
        simpleTimer.reset();
    }

    void showRibbons()
    {
        // Set even when the screen is closing, as it also ends the brisk pace in update.
        hasRibbons = true;
        if (isClosing()) return;
        if (child("hardcoreLabel") is { } label) label.visible = false;
        viewBPResults.playAnim();
        simpleTimer.enabled = true;
        // The timer starts anew here, so that the time spent on the entry is not taken from the
        // ribbons.
        simpleTimer.reset();
    }

    public bool isLocalMultiplayer() => !metaChallengeResult.isOnlineMultiplayer();
    /// <summary>
    /// False while the clip is still moving. checkSkipInput then turns the press into a hurry
    /// instead of a skip.
    /// </summary>
    public bool canSkip() => logicGoto.isOnFrame() && isLocalMultiplayer() && metaChallengeResult.canSkipResult();
    public bool isClosing() => logicGoto.isSetToLast();

    public override void update()
    {
        base.update();
        // base.update can bring the clip to its last frame, and the callback set on closing
        // destroys the screen there.
        if (destroyed) return;
        refreshFakeDelayToReal();
        checkSkipInput();
        if (isInHurry && !logicGoto.isOnFrame())
            for (var i = 1; i < HURRY; i++) logicGoto.update();
        // nobody wants to wait for the ranks
        else if (!hasRibbons)
            for (var i = 1; i < BRISK; i++) logicGoto.update();
        // Comes after checkSkipInput, so a confirm that completes the timer closes the screen in
        // the same update.
        if (simpleTimer.enabled && simpleTimer.isCompleted()) triggerCallbackAndClose();
    }

    void checkSkipInput()
    {
        // Online nobody can hurry or skip, and the screen ends by its timer.
        if (!takesInput() || isClosing() || !isLocalMultiplayer()) return;
        // a click anywhere is the first player's
        var clicking = KeyManager.IsMousePressed() ? PlayerManager.instance.GetFirstLocalPlayer() : null;
        foreach (var slot in PlayerManager.instance.metaPlayers)
        {
            // A slot passes if it is the one that clicked, or if it is active and has pressed
            // confirm. Several players can pass in one update, and each skips only their own
            // ribbon.
            if (slot != clicking && (!slot.isActive() || !slot.isActionDone(ModelControlActionEnum.UI_CONFIRM))) continue;
            if (canSkip()) skip(slot.modelPlayer);
            else isInHurry = true;
        }
    }

    protected virtual void skip(ModelPlayer modelPlayer)
    {
        if (!viewBPResults.hasFinishedAllRibbonAnim) viewBPResults.skipRibbon(modelPlayer);
        else simpleTimer.complete();
    }

    protected virtual void onAnimRibbonsDone()
    {
        checkToSetTimerToX(5000);
        viewBPResults.animCentered();
    }

    /// <summary>It may end earlier, never later.</summary>
    protected void checkToSetTimerToX(float ms)
    {
        // With 12000 ms left and ms at 5000 the wait drops to 5000; with 3000 left it stays.
        // Online it is left alone.
        if (isLocalMultiplayer() && simpleTimer.waitInMs >= ms) simpleTimer.waitInMs = ms;
    }

    void refreshFakeDelayToReal()
    {
        viewFakeDelay.timeInSec = simpleTimer.waitInMs * 0.001f;
        viewFakeDelay.refresh();
    }

    protected virtual void onBeat()
    {
        if (destroyed) return;
        viewBPResults.animBeat();
        // Once the clip rests, a beat moves only the cards. Title, flash and camera react while
        // the screen comes in, and title and camera again while it leaves.
        if (logicGoto.isOnFrame()) return;
        if (child("lvlCompletedMc>txtMc") is { } title) EffectScaleBackTo1.addToActorWithSpecificMc(this, title, 1.2f, 1.2f);
        if (!isClosing()) EffectFlashColor.createWithAlpha(0xFFFFFF, 0.1f, 5);
        CameraFlash.mainCamera?.kickbackIfNoOtherKickback(90, 10);
    }

    public void triggerCallbackAndClose()
    {
        // setFrameToLast below makes isClosing true, so a second call stops here and the callback
        // is not run twice.
        if (destroyed || isClosing()) return;
        simpleTimer.enabled = false;
        enableInput(false);
        // Without this the exit would run at the hurried pace too.
        isInHurry = false;
        logicGoto.setFrameToLast();
        logicGoto.callbackOnReach = new Callback(() => destroy());
        Callback.callOnce(ref afterResultCallback);
    }
}

/// <summary>Whole seconds until something happens. Its owner counts.</summary>
public class ViewFakeDelay(Actor pActor, DisplayObject? pVisual) : ViewBase(pActor, pVisual)
{
    public float timeInSec = 22;
    int secondToShow;

    public override void refresh()
    {
        base.refresh();
        var seconds = MathFlash.ceilInt(timeInSec);
        // Writes and kicks only when the whole second changes: 4.2 and 4.9 both show 5.
        // secondToShow is stored only once the field has been found, so a missing field is looked
        // for again next time.
        if (seconds == secondToShow || visual?.getChildByName("txt_NextStepDelay") is not TextField number) return;
        secondToShow = seconds;
        number.text = Utils.PutVirgules(seconds);
        EffectKickBackUI.addToActor(actor!, number, 0, -5);
    }
}
