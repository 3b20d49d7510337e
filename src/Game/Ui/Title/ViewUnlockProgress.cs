/*
 * Announces the saved rewards one after the other, through popups, the spider in the picture or a
 * panel. startAnim begins the first one that is due, and its end marks it as seen, saves and looks
 * for more through checkForNextUnlock. For the panel, logicGoto slides the whole clip in and out
 * while logicGotoPanel plays what is written on it. A level up runs from popup to panel, and the
 * panel sets off the sparks and moves the picture. The seen marks must change before the next
 * check, or the same thing would start again.
 */
namespace Qvx.Game;

/// <summary>
/// What the players have earned since they last saw the menu, one thing at a time: the end of the story, an update,
/// somebody with many legs, each party level with its guest, and what the next one asks for.
/// </summary>
public class ViewUnlockProgress : ViewBase
{
    /// <summary>
    /// OPEN is where the clip has slid in. NEXT is where the panel turns from the new unlock to the
    /// next requirement.
    /// </summary>
    const int OPEN = 35, NEXT = 200, SPARKS_AT = 60, SPARKS = 3, WHITE_STEPS = 60;
    const float LONG_MS = 7500, USUAL_MS = 5000, SHORT_MS = 2000, PICTURE_AFTER_MS = 1000;

    /// <summary>Where something joins the party with each level, from the middle of its picture.</summary>
    public static readonly (float X, float Y)[][] GUESTS =
    [
        [(-122, 112)], [(-58, 130)], [(4, 140)], [(-30, -60)], [(-52, 58)], [(-172, 96), (146, 96)],
        [(-30, 96)], [(-170, 124)], [(118, 132)], [(106, -64)], [(-10, -206)],
    ];

    readonly UI_MainMenu02 uiMainMenu;
    public readonly ViewMainMenuProgress viewMainMenu;
    readonly LogicGotoFrame logicGoto, logicGotoPanel;
    ModelRequirement modelNextUnlock = ModelRequirementPartyEnum.NULL, modelNewUnlock = ModelRequirementPartyEnum.NULL;
    /// <summary>
    /// How long the panel stays, in milliseconds. It is read only when the clip has slid in, so it
    /// can be changed until then.
    /// </summary>
    float wait = USUAL_MS;
    CallbackTimerEffect? timerWait;

    static MetaGameProgress progress => MetaGameProgress.instance;
    static MetaRewardAnimationToShow rewards => progress.metaRewardAnimation;

    public ViewUnlockProgress(UI_MainMenu02 menu, DisplayObject? clip, ViewMainMenuProgress picture) : base(menu, clip)
    {
        (uiMainMenu, viewMainMenu) = (menu, picture);
        logicGoto = menu.addComponent(new LogicGotoFrame(1, visualMc) { invisibleOnFirstFrame = true, invisibleOnLastFrame = true });
        logicGotoPanel = menu.addComponent(new LogicGotoFrame(1, child("panel")));
        logicGoto.quickGoto();
        logicGotoPanel.quickGoto();
    }

    /// <summary>The first thing that is due; the next one waits until it has gone.</summary>
    public void startAnim()
    {
        // The order is the priority. Each check starts its own show and returns true, which keeps
        // the later ones from starting over it.
        if (uiMainMenu.destroyed || checkToPlayPartyIntro() || checkToPlayNewUpdate() || checkToPlaySpiderAnim()) return;
        if (!progress.metaMainMenuProgress.canShowUnlockAnim()) return;
        if (rewards.hasNewlyLvlUpParty())
        {
            _ = new UI_PopupPartyLevelUp { callbackOnEnd = new Callback(onEndPartyLvlUpUI) };
            if (rewards.isJustBeforeGuitar()) uiMainMenu.shakeForGuitar();
        }
        else if (!rewards.isSecretPartyLvl()) playNextUnlock(progress.metaMainMenuProgress.getNextRequirement());
    }

    /// <summary>
    /// The plain next requirement isn't counted. It stays due after its panel has closed, so
    /// counting it here would show it again and again.
    /// </summary>
    public bool canStartNewAnim() => rewards.shouldShowPartyLvlIntro() || rewards.hasNewlyLvlUpParty() || rewards.shouldShowSpiderIntroAnim();

    void checkForNextUnlock()
    {
        if (canStartNewAnim()) startAnim();
    }

    // what can be due

    public bool checkToPlayPartyIntro()
    {
        if (VersionInfo.isDebug || !rewards.shouldShowPartyLvlIntro()) return false;
        _ = new UI_PopupCompleteGame(uiMainMenu) { callback = new Callback(backFromUICompleteGame) };
        return true;
    }

    public bool checkToPlayNewUpdate()
    {
        if (!progress.metaNews.isNewUpdateAnimRequired) return false;
        _ = new UI_PopupNewUpdate(uiMainMenu) { callback = new Callback(backFromUIUpdate) };
        return true;
    }

    public bool checkToPlaySpiderAnim()
    {
        if (!rewards.shouldShowSpiderIntroAnim()) return false;
        viewMainMenu.playSpiderIntro(new Callback(onEndSpiderIntroAnim));
        return true;
    }

    void onEndSpiderIntroAnim()
    {
        // Marked only at the end, so a spider that was cut short plays again next time.
        rewards.hasSeenCompletedYorvPelaxinAnim = true;
        SaveGameManager.instance.Save();
        checkForNextUnlock();
    }

    void backFromUICompleteGame()
    {
        rewards.hasSeenCompleteGameUI = true;
        SaveGameManager.instance.Save();
        playNextUnlock(ModelRequirementPartyEnum.getFromIndex(0));
        // Skips the slide that playNextUnlock has just begun; panel and text appear at once out of
        // the white fade.
        logicGoto.quickGoto();
        showPanel();
        EffectFadeOut.addToActorWithSpecificMc(uiMainMenu, child("panel"), WHITE_STEPS, 0xFFFFFF);
        if (visual != null) EffectShakeRotateUI.addToActor(uiMainMenu, visual, 15);
        // Must follow playNextUnlock, which sets the usual time.
        wait = SHORT_MS;
    }

    /// <summary>Whatever else is due comes right after it.</summary>
    void backFromUIUpdate()
    {
        progress.metaNews.isNewUpdateAnimRequired = false;
        SaveGameManager.instance.Save();
        checkForNextUnlock();
    }

    /// <summary>The level counts even if somebody has left the menu meanwhile.</summary>
    void onEndPartyLvlUpUI()
    {
        // Taken before the new level is added, because it is the index of the requirement just
        // met: 3 means that number 3 is new and number 4 comes next.
        var level = rewards.lastPartyLevel;
        rewards.addPartyLvl();
        SaveGameManager.instance.Save();
        if (!uiMainMenu.destroyed) playNewUnlock(level);
    }

    // the panel

    void showPanel()
    {
        logicGotoPanel.setFrameToLast();
        logicGotoPanel.quickGoto();
    }

    static bool isShown(ModelRequirement requirement) => !requirement.isNull && !requirement.isSecret();

    public void playNextUnlock(ModelRequirement requirement)
    {
        if (!isShown(requirement)) return;
        modelNextUnlock = requirement;
        // Starts behind the part about a new unlock, as there is none to tell.
        logicGotoPanel.quickGoto(NEXT);
        wait = USUAL_MS;
        open();
    }

    public void playNewUnlock(int lastPartyLevel)
    {
        modelNewUnlock = ModelRequirementPartyEnum.getFromIndex(lastPartyLevel);
        modelNextUnlock = ModelRequirementPartyEnum.getFromIndex(lastPartyLevel + 1);
        logicGotoPanel.quickGoto(1);
        // Tied to a frame of the panel and not to a timer, so the sparks stay in step with it.
        if (child("panel") is { } panel) LogicCallbackOnFrame.addCallbackOnFrame(uiMainMenu, new Callback(animMainMenuProgress), SPARKS_AT, panel);
        wait = LONG_MS;
        open();
    }

    void open()
    {
        // Rewinds first, so the slide also plays when the clip was left at its end. The models
        // must be set by now, because refresh writes their texts.
        logicGoto.quickGoto(1);
        logicGoto.frame = OPEN;
        logicGoto.callbackOnReach = new Callback(startPanelAnim);
        refresh();
    }

    void startPanelAnim()
    {
        if (isShown(modelNextUnlock))
        {
            // With something to come, the panel plays to its end and a timer closes it. Otherwise
            // it stops at NEXT and closes on arrival, without an empty requirement.
            logicGotoPanel.setFrameToLast();
            timerWait = CallbackTimerEffect.addWaitCallFctToActor(uiMainMenu, close, wait, true);
            return;
        }
        logicGotoPanel.frame = NEXT;
        logicGotoPanel.callbackOnReach = new Callback(close);
    }

    void close()
    {
        // Forgotten here, so the debug key in update can't complete a timer that has already run.
        timerWait = null;
        // The rest of the clip is the way out, and its last frame is invisible. Only then is the
        // next announcement looked for.
        logicGoto.setFrameToLast();
        logicGoto.callbackOnReach = new Callback(checkForNextUnlock);
    }

    public override void update()
    {
        base.update();
        if (VersionInfo.isDebug && KeyManager.IsKeyPressed(Keyboard.F2)) timerWait?.quickComplete();
    }

    public override void refresh()
    {
        base.refresh();
        if (modelNextUnlock == null) return;
        write("panel>nextUnlockMc>requirementTxt", textOf(modelNextUnlock));
        write("panel>nextUnlockMc>progressTxt", modelNextUnlock.isNull ? "" : modelNextUnlock.getProgressTxt());
        write("panel>nextUnlockMc>partyLvlTxt", rewards.getLastPartyLvlStr());
        write("panel>newUnlockMc>requirementTxt", textOf(modelNewUnlock));
    }

    static string textOf(ModelRequirement requirement) => requirement.isNull ? "" : requirement.getRequirementStr();

    // the picture

    void animMainMenuProgress()
    {
        var level = rewards.lastPartyLevel;
        // The table starts with level 1 at index 0. Level 0 has no guest.
        if (level >= 1 && level < GUESTS.Length) animTriangleTo(GUESTS[level - 1]);
        uiMainMenu.viewMainMenuBtn.refresh();
        // Below level 10 the picture waits a second for the sparks. From 10 on it moves at once,
        // and the thunder of levels 10 and 11 is attached before it does.
        if (level < 10)
        {
            CallbackTimerEffect.addWaitCallFctToActor(uiMainMenu, viewMainMenu.animTo, PICTURE_AFTER_MS, true);
            return;
        }
        var toGuitar = new Callback(uiMainMenu.switchMusicToGuitar);
        if (level == 10) viewMainMenu.prepareBossLightningSound(toGuitar);
        else if (level == 11) viewMainMenu.prepareTreeLightningSound(toGuitar);
        viewMainMenu.animTo();
    }

    void animTriangleTo((float X, float Y)[] guests)
    {
        var middle = viewMainMenu.visual!.localToGlobal(new Point());
        for (var i = 0; i < SPARKS; i++)
        {
            // Goes round the guests of the level: with two of them, the three sparks land on the
            // first, the second and the first again.
            var (x, y) = guests[i % guests.Length];
            var spark = new FxUIMainMenuLvlUp(uiMainMenu, new Point(middle.x + x, middle.y + y));
            // Staggered, with waits of 1, 6 and 11.
            CallbackWaitEffect.addWaitCallFctToActor(uiMainMenu, spark.startAnim, 5 * i + 1);
        }
    }
}
