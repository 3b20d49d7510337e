/*
 * Builds the main menu and leads from each button into its mode. An On... handler first checks
 * whether a choice is allowed, then starts an animation or a transition, whose callback opens the
 * mode and destroys the menu. Two clips move independently, the screen's own and that of the
 * buttons, and both must stand still before input counts. The party button is a special case: it
 * opens a panel with a second button, and back closes the panel before it leaves the menu.
 */
using Modes = Qvx.Game.ModelTypeOfGameEnum;

namespace Qvx.Game;

/// <summary>The main menu: story, challenge, playlist, party, and the way out. It moves with the theme.</summary>
public class UI_MainMenu02 : UI_MainMenuBase
{
    public const int IDLE_FRAME = 81;
    const int BOOM_FRAME = 39, CURSOR_AFTER = 90, FADE = 120, BACK_FADE = 60;
    /// <summary>
    /// Summed over both axes: a pointer moved by 10 and 14 is still in the same place, by 10 and 15
    /// it is not.
    /// </summary>
    const float SAME_PLACE = 24;

    public LogicMap_Music logicMusic;
    public readonly ViewMainMenuProgress viewMainMenuProgress;
    public readonly ViewMainMenuButton viewMainMenuBtn;
    public readonly ViewUnlockProgress viewUnlock;
    EffectShakeConstant? effectShakeForGuitar;
    /// <summary>Where a click led here, and whether the pointer has been elsewhere since.</summary>
    (float X, float Y) cameFrom = (Input.MouseX, Input.MouseY);
    bool hasPointed, shouldBoom = true;

    static MetaGameProgress progress => MetaGameProgress.instance;
    static MetaStoryProgress story => progress.metaStoryProgress;

    /// <summary>
    /// Gives null when the clip has no such child or when it is not a ButtonSelect, so callers must
    /// allow for that.
    /// </summary>
    ButtonSelect? button(string name) => child("buttonMc>" + name) as ButtonSelect;

    UI_MainMenu02() : base(ModelFlashAnimationEnum.UI_MAINMENU_02, IDLE_FRAME)
    {
        logicMusic = LogicMap_Music.create(getMusicToPlay(), new Callback(onBeat));
        logicMusic.fadeIn();
        viewMainMenuBtn = new ViewMainMenuButton(this, child("buttonMc"));
        viewMainMenuProgress = new ViewMainMenuProgress(this, child("progressContainerMc"));
        viewUnlock = new ViewUnlockProgress(this, child("unlockMc"), viewMainMenuProgress);
        menu.Add("buttonMc>storyModeBtn", OnStoryMode);
        menu.Add("buttonMc>challengeModeBtn", OnChallengeMode);
        menu.Add("buttonMc>playlistBtn", OnPlaylistMode);
        menu.Add("buttonMc>partyBtn", OnPartyMode);
        menu.Add("buttonMc>startPartyBtn", OnPartyModeStart);
        menu.Add("buttonMc>exitBtn", OnExitGame);
        say(ModelFlashAnimationEnum.FX_EXIT_TEXT, "exitContentMc");
        say(ModelFlashAnimationEnum.FX_EXIT_TEXT, "exitBtn>buttonContentMc");
        say(ModelFlashAnimationEnum.FX_EXIT_TEXT_OVER, "exitBtn>buttonContentOverMc");
        // while the party panel is open only its own button can be chosen
        menu.canSelect = candidate => candidate == button("startPartyBtn") == isPartySelected() && (candidate != button("exitBtn") || isExitMeant());
        UI_Background.show();
        LogicCallbackOnFrame.addCallbackOnFrame(this, new Callback(boom), BOOM_FRAME, visual!);
        // Reads the last mode before the next line resets it. In the other order the row that led
        // into the game would be lost.
        if (button(getRowOf(progress.modelTypeOfGame)) is { } row) buttonGroup.selectButton(row);
        progress.modelTypeOfGame = Modes.NULL;
        _ = new ViewStartText(this, child("startTextMc>startMc"));
        refresh();
        QVXRichPresence.UpdatePresence();
    }

    /// <summary>Whoever comes out of a game finds the row that led there.</summary>
    static string getRowOf(ModelTypeOfGame game) =>
        game == Modes.PARTY ? "partyBtn"
        : game == Modes.PLAYLIST ? "playlistBtn"
        : game.isChallengeMode() || game.isOnline() ? "challengeModeBtn"
        : "storyModeBtn";

    void say(ModelFlashAnimation words, string holder)
    {
        if (child("buttonMc>" + holder) is { } clip) RenderComponent.addToActor(this, clip, words);
    }

    /// <summary>There is only one.</summary>
    public static UI_MainMenu02 create() => manager.getFirst<UI_MainMenu02>() ?? new UI_MainMenu02();

    /// <summary>
    /// Works whether or not a menu exists: create returns the living one, with its music and
    /// selection, or builds a new one.
    /// </summary>
    public static void createFromPractice() => create().backFromPractice();

    public static void createSkipIntro()
    {
        if (create().child("startTextMc") is { } text) text.visible = false;
    }

    public static void loadAndCreateSkipIntro() => UI_LoadingWithTips.loadMainMenuAssets(new Callback(createSkipIntro));

    public void backFromPractice() => comeBack("playlistBtn", 190, 245);

    public void backFromChallenge()
    {
        comeBack("challengeModeBtn", 350, 370);
        viewMainMenuBtn.animStartQuicker();
    }

    void comeBack(string name, int from, int to)
    {
        // Selects the row, plays the way back and only then snaps to idle. The theme returns to
        // full volume, as OnPlaylistMode has faded it to 0.
        buttonGroup.selectButton(button(name));
        playFromTo(from, to, skipToIdleForceFrame);
        logicMusic.fadeTo(1, BACK_FADE);
    }

    void skipToIdleForceFrame()
    {
        // The way back ends at a frame such as 245, far from idle, so the clip is put on frame 81
        // with onIdle waiting there to enable input. It calls the base's skipToIdle, not the
        // override here, which would also hurry the buttons and cancel the flash.
        playFromTo(IDLE_FRAME, IDLE_FRAME, onIdle);
        base.skipToIdle();
        visual!.ConstructFrame();
    }

    public override void skipToIdle()
    {
        base.skipToIdle();
        viewMainMenuBtn.animStartQuicker();
        // The flash belongs to frame 39 of the opening, which a jump to frame 81 leaves out.
        shouldBoom = false;
    }

    public override void refresh()
    {
        base.refresh();
        // viewUnlock is null only while the constructor is still at work, so a refresh that comes
        // that early stops here. The constructor calls refresh itself once the views exist.
        if (viewUnlock == null) return;
        var text = getTextOfSotryBtn();
        write("buttonMc>storyModeBtn>txtMc>txt", text);
        write("buttonMc>storyModeBtn>txtMc2>txt", text);
        if (child("buttonMc>playlistBtn>buttonTextMc")?.firstChild is TextField playlist)
            playlist.text = TextFactory.small(TextFactory.RP_PLAYLIST.getText());
        // The mark needs both: chapter select on offer, and a new chapter that has not been looked
        // at.
        if (child("buttonMc>storyModeBtn>notifMc") is { } isNew) isNew.visible = canShowStorySelect() && !story.hasSeenNewChapter;
        if (child("gamertagMc") is { } plate) plate.visible = false;
    }

    static bool canShowStorySelect() => story.hasCompletedStoryMode;

    /// <summary>
    /// A finished story offers chapter select, an untouched one a new game, and a story under way
    /// is continued. Completion is asked first and so wins over the other two.
    /// </summary>
    static string getTextOfSotryBtn() =>
        (canShowStorySelect() ? TextFactory.CHAPTER_SELECT : story.isNewGame() ? TextFactory.NEW_GAME : TextFactory.AUTO_CONTINUE_0).getText();

    /// <summary>
    /// playFromTo sets a new target frame, so this is false until the clip arrives. That holds back
    /// further presses during an animation, even where input stays enabled.
    /// </summary>
    bool isStill() => logicGoto.isOnFrame() && viewMainMenuBtn.isOnFrame();
    public override bool canInput() => isListeningToInput && isStill() && !hasAPopupOrMenuUI();
    /// <summary>
    /// Also false while the screen's clip is moving, so the start button cannot be selected until
    /// both have settled.
    /// </summary>
    public bool isPartySelected() => viewMainMenuBtn.isPartySelected() && logicGoto.isOnFrame();
    /// <summary>
    /// With the party panel open the ordinary modes and the exit are out of reach, and back is the
    /// way to them.
    /// </summary>
    bool canChoose() => canInput() && !isPartySelected();

    public override void update()
    {
        // for what lies in front
        if (KeyManager.IsMousePressed() && hasAPopupOrMenuUI()) (cameFrom, hasPointed) = ((Input.MouseX, Input.MouseY), false);
        // Stays true once the pointer has moved far enough, even if it returns. Only a click while
        // something lies in front starts the measuring again, from the place of that click. Done
        // before base.update, so that whatever is handled there sees the present state.
        hasPointed |= Math.Abs(Input.MouseX - cameFrom.X) + Math.Abs(Input.MouseY - cameFrom.Y) > SAME_PLACE;
        base.update();
    }

    void boom()
    {
        if (shouldBoom) EffectFlashColor.create2(0xFFFFFF, 5, 0.25f);
    }

    void onBeat()
    {
        // The music can outlast the menu, so a beat may still arrive after destroy.
        if (destroyed) return;
        viewMainMenuProgress.animBeat();
        UI_Background.dance();
    }

    /// <summary>
    /// Waits for 90 instead of the base's 30, because this opening runs to frame 81.
    /// </summary>
    protected override void initCursorWait() => CallbackWaitEffect.addWaitCallFctToActor(this, initCursor, CURSOR_AFTER);

    protected override void onIdle()
    {
        base.onIdle();
        menu.selected?.gotoAndPlay("over");
        viewUnlock.startAnim();
    }

    protected override void OnAccept()
    {
        // The accept prompt calls this directly, without passing through canInput, so the check
        // for moving clips is repeated here.
        if (isStill()) base.OnAccept();
    }

    protected override void OnBack()
    {
        // Reached from a key through update and from a click on the prompt; the second way does
        // not ask canInput.
        if (!isStill()) return;
        if (isPartySelected())
        {
            // The panel closes and the cursor goes back to the party button. The menu itself
            // stays.
            viewMainMenuBtn.backToIdleFromParty(new Callback(() => menu.selected?.gotoAndPlay("over")));
            menu.show(button("partyBtn")!);
        }
        else
        {
            // Input goes off first, so that no mode can be chosen while frames 81 to 124 play and
            // the title is on its way.
            enableInput(false);
            playFromTo(IDLE_FRAME, 124, toTitleQuick);
            viewMainMenuBtn.backToIntro();
        }
        Menu.playBack();
    }

    void toTitleQuick()
    {
        destroy();
        // The title is put on its last frame, so nobody has to sit through its opening again.
        UI_MainMenu_Intro.createIntroNoLoading().skipToEnd();
    }

    // story

    void OnStoryMode()
    {
        if (!canChoose()) return;
        animBtnShakeLeft(button("storyModeBtn"));
        progress.modelTypeOfGame = Modes.STORY;
        // From here canChoose is false, and a second press cannot start a second transition.
        enableInput(false);
        _ = new UI_MainMenu_Transition(this, new Callback(toStory), TextFactory.STORY_MODE.getText());
        shakeUI(this);
    }

    void toStory()
    {
        destroy();
        UI_Background.hide();
        // A promo edition starts at the same first chapter for each visitor, whatever the saved
        // progress says.
        if (VersionInfo.isPromoVersionType())
        {
            progress.modelTypeOfGame = Modes.STORY;
            NormalLevelScene.StartFromChapter(ModelChapterEnum.CHAPTER_TUTO_0);
            return;
        }
        progress.modelGameDifficulty = ModelGameDifficultyEnum.NORMAL;
        // The same test that labels the button decides where it leads, so the label and the result
        // agree.
        if (canShowStorySelect()) MainGame.instance.showStorySelect();
        else NormalLevelScene.continueMainGame();
        EffectFlashColor.create(0, 30);
    }

    /// <summary>A demo refuses.</summary>
    bool isRefused(string name)
    {
        // True means that the caller must stop. A full game is silently refused while the menu is
        // busy; a demo is refused each time, with a shake and a sound, before canChoose is even
        // asked.
        if (!VersionInfo.isDemo()) return !canChoose();
        animBtnShakeError(button(name));
        return true;
    }

    void OnChallengeMode()
    {
        if (isRefused("challengeModeBtn")) return;
        ModelSoundEnum.playUIOkSoundLoud();
        viewMainMenuBtn.toChallenge(new Callback(toChallengeMode));
        // Moves the screen's clip along with the buttons. Until it reaches frame 300 isStill is
        // false, which refuses another press.
        playFromTo(249, 300);
    }

    void toChallengeMode()
    {
        UI_MainMenu02_Challenge.create();
        destroy();
    }

    void OnPlaylistMode()
    {
        if (isRefused("playlistBtn")) return;
        enableInput(false);
        ModelSoundEnum.playUIOkSoundLoud();
        // The mode opens from the callback, when the buttons have finished, and not together with
        // this call.
        viewMainMenuBtn.toPlaylist(new Callback(gotoPractice));
        playFromTo(126, 170);
        logicMusic.fadeTo(0, FADE);
    }

    void gotoPractice()
    {
        destroy();
        _ = new UI_Practice();
    }

    // the party asks once more before it begins

    void OnPartyMode()
    {
        if (isRefused("partyBtn")) return;
        ModelSoundEnum.playUIOkSoundLoud();
        // The start button is shown only in the callback: canSelect accepts it only once
        // isPartySelected is true.
        viewMainMenuBtn.toPartyMode(new Callback(() => menu.show(button("startPartyBtn")!)));
    }

    void OnPartyModeStart()
    {
        // canChoose would be wrong here, since it demands that the party panel is closed, and this
        // button needs it open.
        if (!canInput() || !isPartySelected()) return;
        animBtnShakeLeft(button("startPartyBtn"));
        enableInput(false);
        _ = new UI_MainMenu_Transition(this, new Callback(gotoParty), TextFactory.AUTO_PARTY_0.getText());
    }

    void gotoParty()
    {
        MainGame.instance.StartParty();
        EffectFlashColor.create(0, 30);
        destroy();
    }

    /// <summary>Whoever comes here by a click may click once more, and does not mean what lies there now.</summary>
    bool isExitMeant() => hasPointed || !KeyManager.lastInputWasMouse;

    void OnExitGame()
    {
        // canChoose is asked again at the click, as canSelect only governs what may be selected.
        if (canChoose()) MainGame.quit();
    }

    // the tenth party level changes the theme

    public void shakeForGuitar()
    {
        // First half of a pair: input and the old theme go, and the shake stays until
        // switchMusicToGuitar removes it. Without that second call the menu would remain shaking
        // and deaf to input.
        enableInput(false);
        logicMusic.fadeToDestroy(FADE);
        JukeBox.playSound(ModelSoundEnum.SFX_YUB_EARTHQUAKE_LOOP);
        effectShakeForGuitar = EffectShakeConstant.addToActorConstant(this, 10, 0);
    }

    public void switchMusicToGuitar()
    {
        // The shake ends in either case. The theme and the input come back only if no transition
        // has begun.
        removeComponent(effectShakeForGuitar);
        // somebody has chosen a mode meanwhile, and its own music comes
        if (manager.hasInstanceOf<UI_MainMenu_Transition>()) return;
        enableInput(true);
        // getMusicToPlay is asked afresh, so the reward's state must have changed before this call
        // for the guitars to be heard.
        logicMusic = LogicMap_Music.create(getMusicToPlay(), new Callback(onBeat));
        logicMusic.playIfStopped();
    }
}
