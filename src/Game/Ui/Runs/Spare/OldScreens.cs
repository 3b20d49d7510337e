/*
 * Runs two screens, one with the result of a song and one for choosing a chapter. The result
 * screen follows its timeline: frame callbacks start the shake, the triangle and the progress bar,
 * then stop the clip for the ribbons. From there update counts down, calls the owner back and lets
 * the clip play to its end, where the screen destroys itself. The chapter screen builds a
 * ViewChapterList, whose button group holds the selection and whose views are looked up by the
 * selected button's index. Moving changes that selection, and confirming reads the chapter from it
 * behind a fade.
 */
namespace Qvx.Game;

/// <summary>The results of old: no cards, a fixed time, and back skips it.</summary>
public class DEPRECATED_UI_ChallengeResult : UIBase
{
    const int PUNCH = 13, TRIANGLE = 112, BAR = 237, RIBBONS = 455, SHAKE = 50, RIBBONS_SHOWN = 5;
    const float CLOSES_AFTER = 10;

    readonly ActorChallengeLevelLogic actorChallengeLevelLogic;
    readonly ViewChallengeProgression progression;
    readonly TextField? delayTxt;
    Callback? afterResultCallback;
    int showRibbonUnlocked = -1;
    /// <summary>
    /// Two countdowns start from the same ten seconds. delayCloseResult runs on game time and
    /// decides when the screen closes; fakeDelay loses half a second per beat and only feeds the
    /// text. They agree when beats come twice a second and drift apart at other tempos.
    /// </summary>
    float delayBetweenRibbons = 1, delayCloseResult = CLOSES_AFTER, fakeDelay = CLOSES_AFTER;
    bool bShowRibbons;

    FlashAnimationView view => renderComponent!.animView;

    public DEPRECATED_UI_ChallengeResult(ActorChallengeLevelLogic director, Callback callback, ModelFlashAnimation clip) : base(clip)
    {
        (actorChallengeLevelLogic, afterResultCallback) = (director, callback);
        progression = new ViewChallengeProgression(this, visual);
        progression.setMeta(director.metaBeatChallengeResult);
        view.isLooping = false;
        view.addCallbackOnFrameSameFrameOrGreater(new Callback(punch), PUNCH);
        view.addCallbackOnFrameSameFrameOrGreater(new Callback(progression.startTriangleUnlockAnim), TRIANGLE);
        view.addCallbackOnFrameSameFrameOrGreater(new Callback(progression.startProgressAnim), BAR);
        // A clip too short for frame 455 uses its last one instead: with 300 frames the callback
        // is set on 299. Without it bShowRibbons would stay false, and update would never count
        // down or close.
        view.addCallbackOnFrameSameFrameOrGreater(new Callback(onAnimEnd), Math.Min(RIBBONS, view.getNbFrames() - 1));
        view.addEndCallback(new Callback(() => destroy()));
        child("TopChallengeResult")?.gotoAndStop(MetaGameProgress.instance.modelGameDifficulty.difficultyValue);
        if (child("Player_ChallengeResult") is { } players) players.visible = false;
        // Hidden online, because update ignores back there.
        if (child("nextStepDelay>skipMc") is { } skip) skip.visible = !director.isMultiplayerOnline();
        delayTxt = child("nextStepDelay")?.getChildByName("txt_NextStepDelay") as TextField;
        director.logicChallengeMusicLoop.callbackOnBeat = new Callback(onBeat);
        showDelay();
    }

    void punch()
    {
        actorChallengeLevelLogic.logicChallengeMusicLoop.playChallengeLoop();
        EffectShake.addToActor(this, SHAKE, SHAKE);
        EffectShake.addToActor(CameraFlash.mainCamera.actorForTransform, SHAKE, SHAKE);
    }

    void onAnimEnd()
    {
        view.stop();
        bShowRibbons = true;
    }

    void onBeat()
    {
        // destroy does not take this method off the music loop, so a beat may still come in when
        // the screen is gone.
        if (destroyed) return;
        if (child("lvlCompletedMc>txtMc") is { } title) EffectScaleBackTo1.addToActorWithSpecificMc(this, title, 1.2f, 1.2f);
        EffectFlashColor.createWithAlpha(0xFFFFFF, 0.1f, 5);
        CameraFlash.mainCamera.kickbackIfNoOtherKickback(90, 10);
        // Earlier beats only give the effects above. The shown countdown waits for onAnimEnd, just
        // as the real one in update does.
        if (!bShowRibbons) return;
        fakeDelay = MathF.Max(0, fakeDelay - 0.5f);
        showDelay();
    }

    void showDelay()
    {
        // Rounding up makes 10 and 9.5 both read as 10, and 9 as 9. The text therefore changes on
        // every second beat, and the kick below comes only with a change.
        var seconds = Utils.PutVirgules(MathFlash.ceilInt(fakeDelay));
        if (delayTxt == null || delayTxt.text == seconds) return;
        delayTxt.text = seconds;
        EffectKickBackUI.addToActor(this, delayTxt, 0, -5);
    }

    public override void update()
    {
        base.update();
        // An empty callback means that there is nothing left to close, so the countdown and the
        // closing steps are not run again.
        if (destroyed || !bShowRibbons || afterResultCallback == null) return;
        // Back empties both countdowns, so this same update falls through to the closing steps.
        // The number on screen follows at the next beat.
        if (takesInput() && !actorChallengeLevelLogic.isMultiplayerOnline() && InputManager.inputBack()) delayCloseResult = fakeDelay = 0;
        var seconds = GameSpeed.getDeltaTime() / 1000;
        delayBetweenRibbons -= seconds;
        if (delayBetweenRibbons <= 0 && showRibbonUnlocked < RIBBONS_SHOWN) (delayBetweenRibbons, showRibbonUnlocked) = (1, showRibbonUnlocked + 1);
        delayCloseResult -= seconds;
        if (delayCloseResult > 0) return;
        enableInput(false);
        Callback.callOnce(ref afterResultCallback);
        // onAnimEnd had stopped the clip. Playing on takes it to its end callback, which destroys
        // the screen; without this line it would stay standing.
        view.play();
    }

    public override void destroy()
    {
        if (destroyed) return;
        base.destroy();
        UI_Background.hide();
        UI_Foreground.hide();
        // Dropped without being called: a screen destroyed before its countdown is over does not
        // report back to its owner.
        afterResultCallback = null;
    }
}

/// <summary>A chapter in the list of old. It has no words any more.</summary>
public class DEPRECATED_ViewChapter(Actor actor, DisplayObject? visual) : ViewBase(actor, visual)
{
    public ModelChapter modelChapter = ModelChapterEnum.NULL;
    public bool isSongSelected { get; private set; }

    public ButtonSelect? btnSong => child("btnSong") as ButtonSelect;

    public override void refresh()
    {
        base.refresh();
        foreach (var name in new[] { "nameMc", "artistMc" }) write($"btnSong>{name}>txt", "");
    }

    public void ToggleSelected() => isSongSelected = !isSongSelected;
    public void RefreshSongSelected() { }
}

public class ViewChapterList : ViewBase
{
    const int FIRST_SELECTED = 4;

    public readonly VectorFlash<DEPRECATED_ViewChapter> views = new();
    public readonly ButtonSelectGroup btnGroup = new();

    public ViewChapterList(Actor actor, DisplayObject? pVisual) : base(actor, pVisual)
    {
        // Clips count from chapter0 without gaps, because the loop ends at the first number that
        // has no clip. The same name finds both the clip and its chapter model.
        for (var n = 0; child($"chapter{n}") is { } clip; n++) createSongView(ModelChapterEnum.ALL.getFromId($"chapter{n}"), clip);
        // Index 4 is the fifth button. With four buttons or fewer the group keeps the selection
        // that it starts with.
        if (btnGroup.Length > FIRST_SELECTED) btnGroup.selectButtonFromIndex(FIRST_SELECTED);
    }

    void createSongView(ModelChapter chapter, MovieClip clip)
    {
        var view = new DEPRECATED_ViewChapter(actor!, clip) { modelChapter = chapter };
        view.refresh();
        views.push(view);
        if (view.btnSong is not { } button) return;
        btnGroup.addButton(button);
        view.screen?.registerClick(button, view.refresh);
    }

    /// <summary>
    /// The cast turns a negative index into a huge number, -1 into 4294967295, so one comparison
    /// turns away both ends and the caller gets null instead of an exception.
    /// </summary>
    public DEPRECATED_ViewChapter? getViewAt(int i) => (uint)i < (uint)views.length ? views[i] : null;
    public DEPRECATED_ViewChapter? getViewSelected() => getViewAt(btnGroup.getSelectedButtonIndex());
    public DEPRECATED_ViewChapter? getViewFromModel(ModelChapter chapter) => Array.Find(views.toArray(), view => view.modelChapter.isEquals(chapter));
    /// <summary>
    /// CHAPTER_TUTO_0 stands in when the selected index has no view, so StartFromChapter is handed
    /// a chapter in that case too.
    /// </summary>
    public ModelChapter getChapterSelected() => getViewSelected()?.modelChapter ?? ModelChapterEnum.CHAPTER_TUTO_0;
    /// <summary>
    /// The row's y counts within the list, while the cursor is placed in the visual of the whole
    /// screen, so the list's own y has to be added.
    /// </summary>
    public float getYOfSelected() => (btnGroup.selectedButton?.parent?.y ?? 0) + visual!.y;
    public void ToggleCurrentSong() => getViewSelected()?.ToggleSelected();

    public void animDanceSelected()
    {
        if (getViewSelected()?.visualRaw is { } row) EffectKickBackUI.addToActor(actor!, row, -10, 0);
    }
}

/// <summary>The choice of chapters of old.</summary>
public class DEPRECATED_UI_StorySelect : UIOpenClose
{
    const int FADE = 30, CURSOR_X = 12;

    readonly ViewChapterList viewChapterList;
    readonly ViewUICursorDynamicGroup viewUICursor;

    public DEPRECATED_UI_StorySelect(ModelFlashAnimation look) : base(look, 1, 1)
    {
        _ = new ViewButtonTutoMainMenu(this, child("optionsMc"));
        _ = new ViewMultiplayerJoin(this, child("multiplayersMc"));
        viewChapterList = new ViewChapterList(this, child("contentMc"));
        viewUICursor = new ViewUICursorDynamicGroup(this, visual!);
        viewUICursor.animFromOutsideScreen();
        addComponent(new LogicListScroll
        {
            selectUpCallback = new Callback(() => move(-1)),
            selectDownCallback = new Callback(() => move(1)),
        });
    }

    void move(int by)
    {
        if (!takesInput()) return;
        // The selection has to change before the cursor moves, since both of its targets are read
        // from the newly selected row.
        viewChapterList.btnGroup.selectMod(by);
        ModelSoundEnum.playRandomUIMove();
        PlayerManager.instance.SetNavVibrationToAllPlayers();
        viewUICursor.gotoX((viewChapterList.getViewSelected()?.visualRaw?.x ?? 0) + CURSOR_X);
        viewUICursor.gotoY(viewChapterList.getYOfSelected());
    }

    public override void update()
    {
        base.update();
        if (destroyed || !takesInput()) return;
        if (InputManager.inputOk() || InputManager.inputAddRemoveSongPlaylist())
        {
            viewUICursor.animSelect();
            // The chapter is read only when the fade has ended. That is still the confirmed one,
            // because leave turns input off and move then returns at once.
            leave(() => NormalLevelScene.StartFromChapter(viewChapterList.getChapterSelected()));
        }
        else if (InputManager.inputBack()) leave(() => UI_MainMenu02.create());
        else if (InputManager.inputOptions()) _ = new UI_OptionsNew();
    }

    void leave(Action next)
    {
        // Off before the fade begins, so that a second press cannot start another one. The screen
        // is destroyed once the fade calls back, and only then does the next one open.
        enableInput(false);
        EffectFlashColorFadeIn.create(0, FADE, new Callback(() =>
        {
            destroy();
            next();
        }));
    }
}
