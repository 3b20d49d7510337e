/*
 * Covers the loading of a map with tips, and holds the helpers that load and unload the main
 * menu's art. The screen starts on its closed frame, opens after a second unless it is closing,
 * and learns of the end from the loader or from its own repeated check; it then runs the callback
 * or gives up with an error notice. After a success it stays until somebody calls close. Meanwhile
 * ViewTipsRotation draws tips from a pool shared by all rotations, and each ViewTip calls for its
 * successor near its end.
 */
namespace Qvx.Game;

/// <summary>Tips to read while a story map loads. A map that is there at once never shows it.</summary>
public class UI_LoadingWithTips : UIBase
{
    const int CLOSED = 1, OPEN = 30, FADE = 15;
    const float OPENS_AFTER_MS = 1000, CHECK_MS = 4000;

    readonly ModelMap? modelMap;
    readonly LogicGotoFrame logicGoto;
    public readonly ViewTipsRotation viewTips;
    LogicLoadAllAssetOfMap? loadingRequest;
    Callback? callbackOnComplete;
    Color color;
    bool hasCompleteLoading, isClosing;

    public UI_LoadingWithTips(ModelMap? modelMap = null, Callback? callbackOnComplete = null) : base(ModelFlashAnimationEnum.UI_LOADING_WITH_TIPS)
    {
        logicGoto = addComponent(new LogicGotoFrame(CLOSED, visual));
        renderComponent!.animView.gotoAndStop(CLOSED);
        renderComponent.animView.syncAnim = false;
        (this.modelMap, this.callbackOnComplete) = (modelMap, callbackOnComplete);
        viewTips = new ViewTipsRotation(this, child("mcTips"));
        CallbackTimerEffect.addWaitCallFctToActor(this, open, OPENS_AFTER_MS, false);
        if (modelMap == null) return;
        loadingRequest = LogicLoadAllAssetOfMap.loadAllBundleAsync(modelMap, new Callback(onCompleteLoadingAllAssetsOfMap));
        waitForCheck();
    }

    void waitForCheck() => CallbackTimerEffect.addWaitCallFctToActor(this, failCheck, CHECK_MS, false);

    /// <summary>In case that nobody told the end. What loads slowly goes on loading.</summary>
    void failCheck()
    {
        if (hasCompleteLoading) return;
        // Asked every 4000 ms until the flag is set; a request is sure to exist here, since the
        // checks start only after the constructor has made one.
        if (loadingRequest!.isAllAssetLoaded()) onCompleteLoadingAllAssetsOfMap();
        else waitForCheck();
    }

    void onCompleteLoadingAllAssetsOfMap()
    {
        // The loader and the check can both get here; only the first counts, and a destroyed
        // screen starts nothing.
        if (hasCompleteLoading || destroyed) return;
        hasCompleteLoading = true;
        // The end of loading is no proof of success, so each document's atlas is tested. A map
        // that lists no documents passes.
        if (Array.TrueForAll(modelMap!.flasToLoad, KarvoskFlashManager.getInstance().metaFlaGroup.isAtlasLoaded)) Callback.callOnce(ref callbackOnComplete);
        else giveUp();
    }

    /// <summary>There is no such map, or its file is broken.</summary>
    void giveUp()
    {
        callbackOnComplete = null;
        Log.Error($"{modelMap!.id} cannot be loaded");
        close(new Callback(UI_MainMenu_Intro.loadAndCreateIntro));
        UI_PopUpNewOkOnly.createQuestionOkOnly(
            TextFactory.ERROR_MSG_GENERIC_ONLINE.getText(), TextFactory.ERROR_MSG_ONLINE_TRY_AGAIN_GENERIC.getText(), "", null);
    }

    void open()
    {
        // The timer may fire after close has begun; opening then would undo it.
        if (isClosing) return;
        logicGoto.frame = OPEN;
        color = FadeGUI.getInstance().getColor();
        FadeGUI.getInstance().FadeToNothing(FADE, null);
    }

    public void close(Callback? callback)
    {
        isClosing = true;
        // Reads the target frame: if open never ran, there is nothing to fade, and the callback
        // comes at once.
        if (logicGoto.frame == CLOSED)
        {
            callAndDestroy(callback);
            return;
        }
        FadeGUI.getInstance().FadeTo(FADE, color, null);
        logicGoto.frame = CLOSED;
        logicGoto.callbackOnReach = new Callback(() => callAndDestroy(callback));
    }

    public void callAndDestroy(Callback? callback)
    {
        callback?.call();
        destroy();
    }

    /// <summary>Without its look a menu would be an empty page for ever.</summary>
    public static void loadMainMenuAssets(Callback callback) => _ = new LogicLoadAllAssetOfMainMenu(new Callback(() =>
    {
        // Looks at the result after the loader has ended; with one atlas missing, callback does
        // not run and the list of files is shown instead.
        var missing = Array.FindAll(ModelFlaEnum.LIST_MAINMENU, row => !KarvoskFlashManager.getInstance().metaFlaGroup.isAtlasLoaded(row));
        if (missing.Length == 0) callback.call();
        else _ = new UI_FilesMissing([.. missing.Select(row => row.getAssetBundlePath())], MainGame.quit);
    }));

    public static void unloadModelFla(ModelFla document) => KarvoskFlashManager.getInstance().metaFlaGroup.unloadFla(document);

    public static void unloadAllMainMenuUI()
    {
        // While one of these screens is in the manager nothing is unloaded, and no later try is
        // made here; call again when it has gone.
        if (manager.hasInstanceOf<UI_MainMenuBase>() || manager.hasInstanceOf<UI_Practice>() || manager.hasInstanceOf<UI_MainMenu_StorySelect>()) return;
        unloadModelFla(ModelFlaEnum.QVX_INTERFACES_MAINMENU);
        unloadModelFla(ModelFlaEnum.QVX_INTERFACES_MAINMENUPROGRESS);
        unloadModelFla(ModelFlaEnum.QVX_INTERFACES_MAINMENUSTORYSELECTCHAPTER);
        unloadModelFla(ModelFlaEnum.QVX_INTERFACES_ALBUMS);
        unloadModelFla(ModelFlaEnum.QVX_INTERFACES_CREDITSPARTY);
    }
}

/// <summary>One tip after the other; none comes again before all have been shown.</summary>
public class ViewTipsRotation : ViewBase
{
    const float FIRST_AFTER_MS = 1000;

    static readonly VectorFlash<ModelTip> allTips = new();

    internal static void reset() => allTips.clear();

    readonly CallbackTimerEffect timer;
    public ViewTip? viewTip { get; private set; }

    public ViewTipsRotation(Actor actor, DisplayObject? visual) : base(actor, visual) =>
        timer = CallbackTimerEffect.addWaitCallFctToActor(actor, nextTip, FIRST_AFTER_MS, true);

    void nextTip()
    {
        if (destroyed || visual == null) return;
        // Refilled only when empty. With 3 tips the fourth draw starts a new round, and may repeat
        // the third.
        if (allTips.length == 0)
            foreach (var tip in ModelTipEnum.ALL) allTips.push(tip);
        closeCurrentTip();
        var next = allTips.pickRandom();
        allTips.remove(next);
        // The constructor runs before modelTip is set, so the timer still has the time of NULL;
        // wait and refresh below bring time and text up to date.
        viewTip = new ViewTip(actor!, visual) { modelTip = next };
        viewTip.wait(new Callback(nextTip));
        viewTip.refresh();
    }

    public void closeCurrentTip() => viewTip?.close();

    public override void destroy()
    {
        if (destroyed) return;
        base.destroy();
        closeCurrentTip();
        timer.destroyAndRemoveFromActor();
    }
}

/// <summary>One tip: it comes, can be read, and goes.</summary>
public class ViewTip : ViewBase
{
    const int HOLD = 20, BEFORE_END = 5, TO_PAD = 25, TO_BUTTON = 15;

    public ModelTip modelTip = ModelTipEnum.NULL;
    readonly FlashAnimationView animView;
    readonly LogicGotoFrame logicGoto;
    readonly SimpleTimerTimeBased timer = new();
    readonly ViewButtonTuto viewBtn;

    MovieClip clip => animView.anim!;
    MovieClip? part(string path) => clip.getChildByPath(path) as MovieClip;

    public ViewTip(Actor actor, DisplayObjectContainer container) : base(actor, container)
    {
        animView = new FlashAnimationView(container);
        animView.setAnim(ModelFlashAnimationEnum.FX_LOADING_TIPS);
        animView.gotoAndStop(1);
        logicGoto = actor.addComponent(new LogicGotoFrame(HOLD, clip));
        viewBtn = new ViewButtonTuto(actor, part("okMc"));
        restart();
    }

    void restart()
    {
        timer.waitMaxInMs = modelTip.getTimeToWait();
        timer.reset();
    }

    /// <summary>Calls back shortly before the tip has gone.</summary>
    public void wait(Callback callback)
    {
        restart();
        // With a clip of 60 frames it calls at 55, so the next tip comes in while this one goes
        // out.
        LogicCallbackOnFrame.addCallbackOnFrameOrGreater(actor!, callback, clip.totalFrames - BEFORE_END, clip);
    }

    public void close()
    {
        timer.complete();
        // Lets the clip run on from its hold at frame 20 to the last, and the tip destroys itself
        // there.
        logicGoto.setFrameToLast();
        logicGoto.callbackOnReach = new Callback(destroyAndRemoveFromActor);
    }

    public override void refresh()
    {
        base.refresh();
        if (destroyed) return;
        clip.write("txtMc>tipTxt", modelTip.getText());
        if (part("lrMc") is { } pad) pad.visible = false;
        if (part("okMc") is { } button) button.visible = modelTip.hasToShowBtn();
    }

    public override void update()
    {
        base.update();
        timer.update();
        // Without the second test close would run again in every update until the clip ends.
        if (timer.isCompleted() && !logicGoto.isSetToLast()) close();
        updateXOfBtn();
    }

    void updateXOfBtn()
    {
        if (destroyed || clip.getChildByPath("txtMc>tipTxt") is not TextField text) return;
        // The width depends on the tip's text, so the place is worked out again in each update:
        // text at 100 and 240 wide puts lrMc at 365 and okMc at 355.
        if (part("lrMc") is { } pad) pad.x = text.x + text.textWidth + TO_PAD;
        if (part("okMc") is { } button) button.x = text.x + text.textWidth + TO_BUTTON;
    }

    public override void destroy()
    {
        if (destroyed) return;
        base.destroy();
        animView.destroy();
        viewBtn.destroyAndRemoveFromActor();
        // Added to the actor as a component of its own, it would outlive the tip otherwise.
        logicGoto.destroyAndRemoveFromActor();
    }
}
