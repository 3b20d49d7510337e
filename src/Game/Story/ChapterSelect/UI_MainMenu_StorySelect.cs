/*
 * Runs the chapter screen over its map scene: it loads the scene, binds to the map once that has
 * started, and passes prompts and keys on to it. A confirmed choice goes through onOk, the
 * difficulty popup where one is needed, go, onReach and StartFromSelectedChapter, in that order.
 * Input is shut off and the map held along the way, so that the choice cannot change under the
 * animation. The selected chapter lives in the map and not here, and must be read before the scene
 * is destroyed.
 */
using static Qvx.Game.ModelChapterEnum;

namespace Qvx.Game;

/// <summary>Who has seen the end may begin anywhere. The chapters stand on a small world below this screen.</summary>
public class UI_MainMenu_StorySelect : UIBase
{
    const int BETWEEN = 9, FADE = 30, START_AFTER = 60;
    const float DEAF_MS = 1000;

    readonly ViewMultiplayerJoin viewMultiplayerJoin;
    readonly MapScene mapScene;
    LogicMapStorySelect? logicMap;

    public readonly LogicGotoFrame logicGoto, logicFramePancarte;
    public UI_Story_DiffPopup? m_diffPopup { get; private set; }

    static MetaGameProgress progress => MetaGameProgress.instance;
    /// <summary>
    /// Null until bind has found the map, which getFrame treats like the first group.
    /// </summary>
    ModelChapterGroup? group => logicMap?.modelChapter.modelGroup;

    public UI_MainMenu_StorySelect() : base(ModelFlashAnimationEnum.UI_MAINMENU_STORYSELECT_ANIM)
    {
        var prompts = new ViewButtonTutoMainMenu(this, child("optionsMc"));
        registerPrompt(prompts.backGroupMc, backToMainMenu);
        registerPrompt(prompts.acceptGroupMc, onOk);
        viewMultiplayerJoin = new ViewMultiplayerJoin(this, child("multiplayersMc"));
        viewMultiplayerJoin.callbackOnNewPlayer = new Callback(viewMultiplayerJoin.refresh);
        child("multiplayersSwitchMc")?.visible = false;
        progress.metaStoryProgress.setForStoryChapterSelect();
        mapScene = new MapScene(ModelMapEnum.MAP_STORY_SELECT);
        MainGame.instance.gameSceneManager.loadScene(mapScene);
        foreach (var (trigger, move) in new[] { ("lTriggerMc", (Action)prevChapter), ("rTriggerMc", nextChapter) })
        {
            _ = new ViewButtonTuto(this, child(trigger));
            registerPrompt(child(trigger), move);
        }
        renderComponent!.animView.stop();
        logicGoto = addComponent(new LogicGotoFrame(1, visual) { autoSetVisible = false });
        logicFramePancarte = addComponent(new LogicGotoFrame(1, child("newChapterAnimMc>pancarteMc")) { invisibleOnLastFrame = true });
        // The screen is deaf for its first 1000 ms. As update does not bind while input is off,
        // the map is not taken up before then either.
        enableInput(false);
        CallbackTimerEffect.addWaitCallFctToActor(this, () => enableInput(true), DEAF_MS, true);
    }

    /// <summary>
    /// Gives NULL without a map and also after the map is destroyed, so callers need no check of
    /// their own.
    /// </summary>
    public ModelChapter getModelChapterSelected() => logicMap is { destroyed: false } map ? map.modelChapter : NULL;

    public override void start()
    {
        base.start();
        refresh();
    }

    public override void update()
    {
        base.update();
        if (destroyed) return;
        // The screen cannot outlive its scene: when that is gone, it goes too.
        if (mapScene.destroyed) destroy();
        else if (!isListeningToInput || hasAPopupOrMenuUI()) { }
        else if (logicMap == null) bind();
        else if (InputManager.inputPrevious()) prevChapter();
        else if (InputManager.inputNext()) nextChapter();
        else if (InputManager.inputBack()) backToMainMenu();
    }

    // it comes when its files are there
    void bind()
    {
        // Tried again on each listening update until the scene is enabled and the map's start has
        // made logicGoto. Binding earlier would reach for previews and rows that do not exist yet.
        if (!mapScene.enabled || mapScene.actorGameLogic.fxMap.logicMap is not LogicMapStorySelect { logicGoto: not null } map) return;
        logicMap = map;
        map.InitClicks(this);
        map.callbackOnOk = new Callback(onOk);
        // it need not stand at the first chapter
        refresh();
    }

    void prevChapter()
    {
        logicMap?.prevChapterGroup();
        refresh();
    }

    void nextChapter()
    {
        logicMap?.nextChapterGroup();
        refresh();
    }

    /// <summary>On the first side there is only a way on, on the last one only a way back.</summary>
    public int getFrame() => group == null || group.isFirst() ? 1 : group.isLast() ? visual!.totalFrames : BETWEEN;

    public override void refresh()
    {
        base.refresh();
        // Stops a refresh that arrives before the constructor has made logicGoto.
        if (logicGoto == null) return;
        logicGoto.frame = getFrame();
        write("titleTxt", TextFactory.CHAPTER_SELECT.getText());
        // Hides the sign if it was seen on an earlier visit. During the reveal itself the map
        // sends the sign off frame 1 before it sets the flag, so the running animation is not cut
        // short.
        if (progress.metaStoryProgress.hasSeenNewChapter && logicFramePancarte.frame == 1) child("newChapterAnimMc")?.visible = false;
        foreach (var (path, key) in new[] { ("lTriggerMc>qKeyMc>qKeyTxt", Keyboard.Q), ("rTriggerMc>eKeyMc>eKeyTxt", Keyboard.E) })
            if (InputManager.GetKeyForCurrentLayout(key) is { Length: > 0 } label)
                write(path, label);
    }

    void onOk()
    {
        // The map must be at rest, because jumpToCenter refuses to start otherwise and onReach
        // would never be called.
        if (!takesInput() || logicMap is not { } map || !map.isReady()) return;
        enableInput(false);
        map.hold(this);
        // Until hasCompletedYorvPelaxin is set, the CAVERN group is played on NORMAL and the popup
        // is skipped.
        if (group!.isEquals(ModelChapterGroupEnum.CAVERN) && !progress.metaStoryProgress.hasCompletedYorvPelaxin)
        {
            progress.modelGameDifficulty = ModelGameDifficultyEnum.NORMAL;
            go();
            return;
        }
        var popup = m_diffPopup = new UI_Story_DiffPopup(this, true) { callbackOnCancel = new Callback(OnDifficultyCancel) };
        popup.callbackOnSelect = new Callback(() => OnDifficultySelected(popup.isHardSelected()));
        viewMultiplayerJoin.Disable();
        ModelSoundEnum.playUIOkSound();
    }

    void OnDifficultySelected(bool isHard)
    {
        progress.modelGameDifficulty = isHard ? ModelGameDifficultyEnum.HARD : ModelGameDifficultyEnum.NORMAL;
        m_diffPopup = null;
        enableInput(false);
        go();
    }

    void OnDifficultyCancel()
    {
        m_diffPopup = null;
        viewMultiplayerJoin.Enable();
        // Undoes the hold that onOk placed with the same key, so the hero can walk again.
        logicMap?.release(this);
    }

    void go()
    {
        // onReach follows when the hero lands in the middle; the selection effects below play
        // while he is still in the air.
        logicMap!.jumpToCenter(new Callback(onReach));
        logicMap.animSelect();
        JukeBox.playSound(ModelSoundEnum.SFX_YUB_CHALLENGE_RIBBON_TO_COIN);
    }

    void onReach()
    {
        FxConstructionWallAnim.createWallFx(ModelPlayerEnum.PLAYER_1, 640, 360, 0xFFFFFF, null);
        JukeBox.playSound(ModelSoundEnum.SFX_YUB_BIG_TRIANGLE_GET_IN_SOCKET);
        JukeBox.playSound(ModelSoundEnum.SFX_YUB_LEVEL_TRANSITION_OUT);
        Show(false);
        logicMap!.hide();
        // The screen is hidden but not destroyed, since it has to carry this wait and still knows
        // the map.
        CallbackWaitEffect.addWaitCallFctToActor(this, StartFromSelectedChapter, START_AFTER);
    }

    void StartFromSelectedChapter()
    {
        // Read before destroyAndUnload, which takes the scene down; afterwards the answer could be
        // NULL.
        var chapter = getModelChapterSelected();
        destroyAndUnload();
        // The order matters. Chapters with a scene of their own come first, then a story that goes
        // on in the chosen chapter, so the intro video of CHAPTER_CAVERN_0 plays just when there
        // is nothing to continue. CHAPTER_TUTO_0 always starts anew. The video's delay hangs on
        // dummyActor because this screen is already destroyed.
        if (chapter.isEquals(CHAPTER_ENDING_0)) FullScreenVideo.createEndingVideo();
        else if (chapter.isEquals(CHAPTER_ENDING_1)) CreditsPartyScene.createParty();
        else if (chapter.isEquals(CHAPTER_TOWER_3)) _ = new UI_GameOver_FakeTillItsOver();
        else if (!chapter.isEquals(CHAPTER_TUTO_0) && progress.metaStoryProgress.goesOnIn(chapter)) NormalLevelScene.continueMainGame();
        else if (chapter.isEquals(CHAPTER_CAVERN_0))
            CallbackWaitEffect.addWaitCallFctToActor(MainGame.dummyActor, () => FullScreenVideo.createYorvPelaxinIntroVideo(), START_AFTER);
        else NormalLevelScene.StartFromChapter(chapter);
    }

    void backToMainMenu()
    {
        // Prompt and key both lead here; the first call turns input off, so a second one ends at
        // this line.
        if (!isListeningToInput) return;
        enableInput(false);
        logicMap?.hold(this);
        Menu.playBack();
        // Leaving waits for the end of this fade, so the scene is taken down behind the colour.
        EffectFlashColorFadeIn.create(0, FADE, new Callback(toMainMenu));
    }

    void toMainMenu()
    {
        destroyAndUnload();
        EffectFlashColor.create(0, FADE);
        UI_MainMenu02.create().skipToIdle();
    }

    void destroyAndUnload()
    {
        UI_LoadingWithTips.unloadModelFla(ModelFlaEnum.QVX_INTERFACES_MAINMENUSTORYSELECTCHAPTER);
        MainGame.instance.gameSceneManager.destroyScene();
        destroy();
    }
}
