/*
 * Runs the song selection screen, where the player ticks songs, listens to previews and starts a
 * playlist. start first lets waiting beat points and newly unlocked songs play out, and only then
 * turns input on. After that, update scrolls the list and turns keys, wheel and scroll bar into a
 * new selection, and refreshSelectedSong brings the visible parts in line with it. The cursor
 * stands either on a row or on the random switch, so isRandomSelected and the selection of the
 * button group must change together. StartPractice stores the ticked songs and opens the
 * difficulty popup, which calls ToInGame at the end.
 */
namespace Qvx.Game;

/// <summary>The choice of songs: whoever ticks some makes a playlist, in that order or in any.</summary>
public class UI_Practice : UIOpenClose
{
    const int IDLE = 65, CURSORS_AT = 45, VISIBLE_ROWS = 13, NUM_BEFORE_SCROLL = 8, BANK_AFTER = 15;
    const float MIN_Y_LIST = 135, FIRST_ROW = 58, ROW_MIDDLE = 18, CURSOR_X = 12, LIST_EASE = 0.2f, THUMB_EASE = 0.5f;
    const float TRACK_TOP = 143, TRACK_BOTTOM = 628, DEAF_MS = 1000, PREVIEW_AFTER = 100;

    public ModelStoryCheckpoint currentSong { get; private set; } = ModelStoryCheckpointEnum.NULL;
    public ModelStoryCheckpoint currentPlayingPreview { get; private set; } = ModelStoryCheckpointEnum.NULL;
    public readonly ViewPlaylistSongList viewPlaylistSongList;
    public readonly ViewBeatPointsBank viewBank;
    public readonly ViewSongInfo viewSong;
    public UI_Practice_DiffPopup_02? uiDiffPopup { get; private set; }
    /// <summary>The cursor stands on the switch for any order.</summary>
    public bool isRandomSelected { get; private set; }
    readonly ViewUICursorDynamicGroup viewUICursor;
    readonly LogicPracticePreviewEffect logicSpawn;
    readonly LogicListScroll logicListScroll;
    readonly ViewChallengeBankInUI viewChallengeBank;
    readonly LogicGotoFrame logicGoto;
    readonly MovieClip list, random;
    readonly DisplayObject thumb;
    readonly float indexStep;
    /// <summary>
    /// listY and scrollBarGotoY are worked on by scroll, while listGotoY is the target that
    /// refreshSelectedSong sets. waitOpen counts down in milliseconds, and until it is used up the
    /// screen takes no commands from update or move.
    /// </summary>
    float listY = MIN_Y_LIST, listGotoY = MIN_Y_LIST, scrollBarGotoY, waitOpen = DEAF_MS;
    bool scrollBarFollowMouse;
    /// <summary>
    /// Not null while a preview is waiting to begin; StartPreview then restarts the wait instead of
    /// adding a second one.
    /// </summary>
    CallbackTimerEffect? m_timerToStartPreview;

    static MetaGameProgress progress => MetaGameProgress.instance;
    static MetaRewardAnimationToShow rewards => progress.metaRewardAnimation;

    VectorFlash<ViewPlaylistSong> rows => viewPlaylistSongList.views;
    int row => viewPlaylistSongList.btnGroup.getSelectedButtonIndex();
    bool isEmpty => rows.length == 0;

    public UI_Practice(ModelStoryCheckpoint? songToSelect = null) : base(ModelFlashAnimationEnum.UI_MAINMENU_PRACTICEMODE, 1, 1)
    {
        GameSpeed.speed = 1;
        renderComponent!.animView.stop();
        logicGoto = addComponent(new LogicGotoFrame(IDLE, visual));
        var prompts = new ViewButtonTutoPractice(this, child("optionsMc"));
        logicSpawn = addComponent(new LogicPracticePreviewEffect(this));
        logicListScroll = addComponent(new LogicListScroll
        {
            selectUpCallback = new Callback(SelectElementUp),
            selectDownCallback = new Callback(SelectElementDown),
        });
        _ = new ViewMultiplayerJoin(this, child("multiplayersMc"));
        if (child("multiplayersSwitchMc") is { } other) other.visible = false;
        (list, random) = (child("contentMc")!, child("contentMc>mcRandom")!);
        viewPlaylistSongList = new ViewPlaylistSongList(this, list, ModelFlashAnimationEnum.FX_SONG_PRACTICE, FIRST_ROW, songToSelect);
        viewPlaylistSongList.tick(progress.metaLocalMulti.ticked);
        viewUICursor = new ViewUICursorDynamicGroup(this, visual!);
        LogicCallbackOnFrame.addCallbackOnFrame(this, new Callback(viewUICursor.animFromOutsideScreen), CURSORS_AT, visual!);
        viewBank = new ViewBeatPointsBank(this, child("bpBankMc"));

        // nine rows and less need no thumb
        thumb = child("scrollBar")!.firstChild!;
        // The thumb shrinks with the share of rows in view: 26 rows give 13 / 26 = 0.5. Short
        // lists stay at 1, and the inner Max covers an empty list.
        thumb.scaleY = Math.Min(1, (float)VISIBLE_ROWS / Math.Max(1, rows.length));
        thumb.visible = rows.length > NUM_BEFORE_SCROLL + 1;
        // The way the thumb moves per scrolled row, so that the last row puts it at the end of the
        // bar. With 29 rows there are 20 steps; 400 of free height gives 20 each. Nine rows would
        // divide by zero, but then the thumb is hidden and the step stays 0.
        if (thumb.visible) indexStep = (child("scrollBar_Base")!.height - thumb.height * thumb.scaleY) / (rows.length - NUM_BEFORE_SCROLL - 1);

        viewSong = new ViewSongInfo(this, child("mcSongInfo"));
        viewChallengeBank = new ViewChallengeBankInUI(this, viewBank, child("bankAnimMc"));
        // Has to come after viewSong, random and the list have been set, because it writes to all
        // of them.
        refresh();
        UI_Background.show();
        // The switch has one button for each state, and both lead to the same toggle.
        foreach (var button in new[] { "btn_RandomEnabled", "btn_RandomDisabled" }) registerClick(random.getChildByName(button), onClickRandomBtn);
        registerPrompt(prompts.okMc, choose);
        registerPrompt(prompts.optionsMc, ShowOptions);
        registerPrompt(prompts.backMc, QuitPractice);
        registerPrompt(prompts.yMc, StartPractice);
        registerClick(child("scrollBarClicker"), OnClickScrollBar);
        progress.modelTypeOfGame = ModelTypeOfGameEnum.NULL;
        QVXRichPresence.UpdatePresence();
    }

    public static void create() => _ = new UI_Practice();
    public static void loadAndCreate() => UI_LoadingWithTips.loadMainMenuAssets(new Callback(create));

    public override void start()
    {
        base.start();
        // Points go first, then new songs, then the player gets control. Without waiting points
        // the chain starts at the songs.
        if (!viewChallengeBank.hasToPlay())
        {
            CheckUnlockNewSong();
            return;
        }
        viewChallengeBank.UpdateValues();
        holdStill();
        // CheckUnlockNewSong is the end callback of the bank, so the songs wait until the coins
        // have landed or been skipped.
        CallbackWaitEffect.addWaitCallFctToActor(this, () => viewChallengeBank.playAnim(new Callback(CheckUnlockNewSong)), BANK_AFTER);
    }

    /// <summary>New songs are shown one at a time.</summary>
    void CheckUnlockNewSong()
    {
        if (destroyed) return;
        // Passes itself as the callback, so it runs again after each song that is shown. When none
        // is left, the call gives false, and input and preview begin.
        if (rewards.CheckNewUnlockedSong(new Callback(CheckUnlockNewSong))) holdStill();
        else
        {
            enableInput(true);
            StartPreview();
        }
    }

    void holdStill()
    {
        enableInput(false);
        StopPreview();
    }

    public override void enableInput(bool b)
    {
        base.enableInput(b);
        // The list scroll has its own switch and has to follow the input of the screen. The null
        // check covers calls that come before the constructor has set the field.
        if (logicListScroll != null) logicListScroll.enabled = b;
    }

    public override void refresh()
    {
        base.refresh();
        // A refresh can arrive before the constructor has built viewSong, or after the screen is
        // gone.
        if (viewSong != null && !destroyed) refreshSelectedSong();
    }

    public override void update()
    {
        base.update();
        if (destroyed) return;
        // Runs before the checks for waiting and input, so the list still glides to its place
        // while commands are blocked.
        scroll();
        if (waitOpen > 0)
        {
            waitOpen -= GameSpeed.getDeltaTime();
            return;
        }
        if (!takesInput()) return;
        refreshCursor();
        // One command per update, the first match winning: starting beats ticking when both are
        // pressed.
        if (InputManager.inputAddRemoveSongPlaylist()) StartPractice();
        else if (InputManager.inputOk()) choose();
        else if (InputManager.inputBack()) QuitPractice();
        else if (InputManager.inputOptions()) ShowOptions();
        else if (KeyManager.GetMouseWheel() < 0) SelectElementDown();
        else if (KeyManager.GetMouseWheel() > 0) SelectElementUp();
        else if (scrollBarFollowMouse) followMouse();
    }

    // the art brings the list in from the side; how high it stands is ours
    void scroll()
    {
        // A fifth of the remaining way per update: from 135 towards 85 it goes to 125, then 117.
        // The thumb covers half of its way each time.
        listY += (listGotoY - listY) * LIST_EASE;
        list.y = listY;
        thumb.y += (scrollBarGotoY - thumb.y) * THUMB_EASE;
        // Turns the visible part of the screen into positions inside the list, with one row more
        // at the bottom, so that rows outside it need not be shown.
        foreach (var song in rows) song.showBetween(-listY, TRACK_BOTTOM - listY + ViewPlaylistSongList.DIST_BETWEEN_SONG);
    }

    void refreshSelectedSong()
    {
        // The selection in the list decides; currentSong is only a copy of it. Code that changes
        // the selection therefore has to call this before it starts a preview.
        currentSong = viewPlaylistSongList.getModelSongSelected();
        if (!currentSong.isNull) viewSong.SetSong(currentSong);
        viewSong.refresh();
        viewSong.visual!.visible = !isRandomSelected && !currentSong.isNull;
        viewPlaylistSongList.refreshAllViews();
        // Rows 0 to 8 leave the list at the top. Row 10 gives 2, so the list moves up by two rows
        // and the thumb down by two steps. Without a selected row the list returns to the top.
        var scrolled = Math.Max(0, row - NUM_BEFORE_SCROLL);
        listGotoY = MIN_Y_LIST - ViewPlaylistSongList.DIST_BETWEEN_SONG * scrolled;
        scrollBarGotoY = indexStep * scrolled;
        random.gotoAndStop(isRandom ? 1 : 2);
        foreach (var isOn in new[] { true, false })
        {
            if (random.getChildByName(isOn ? "btn_RandomEnabled" : "btn_RandomDisabled") is not ButtonSelect button) continue;
            // Only the button for the current state is lit, and only while the cursor is on the
            // switch.
            if (isRandomSelected && isOn == isRandom) button.select();
            else button.deselect();
        }
    }

    void refreshCursor()
    {
        // The switch moves only the height of the cursor. A song also sets its x, taken from the
        // button, so the cursor follows the list as it slides in.
        if (isRandomSelected) viewUICursor.gotoY(list.y + random.y);
        else if (viewPlaylistSongList.getViewSelected() is { } song)
        {
            viewUICursor.gotoX(song.btnSong.x + list.x + CURSOR_X);
            viewUICursor.gotoY(viewPlaylistSongList.getYOfSelected() + ROW_MIDDLE);
        }
        else return;
        viewUICursor.setEaseFromSelection();
    }

    // the switch lies above the first song and below the last

    public void SelectElementDown() => move(isRandomSelected ? 0 : row + 1);
    public void SelectElementUp() => move(isRandomSelected ? rows.length - 1 : row - 1);

    /// <summary>
    /// Treats the switch as the place just outside the list. With 20 rows, down from row 19 gives
    /// 20 and lands on the switch, and down again gives row 0; up from row 0 gives -1, also the
    /// switch, and up again gives row 19.
    /// </summary>
    void move(int to)
    {
        if (waitOpen > 0 || !takesInput() || isEmpty) return;
        ModelSoundEnum.playRandomUIMove();
        PlayerManager.instance.SetNavVibrationToAllPlayers();
        isRandomSelected = to < 0 || to >= rows.length;
        if (isRandomSelected)
        {
            // Deselect comes before the refresh, which reads the selection of the group to hide
            // the song info.
            viewPlaylistSongList.btnGroup.deselect();
            refreshSelectedSong();
            StopPreview();
            return;
        }
        viewPlaylistSongList.select(to);
        refreshSelectedSong();
        // refreshSelectedSong has set currentSong by now, which the preview reads when its wait is
        // over.
        StartPreview();
        viewPlaylistSongList.animDanceSelected();
    }

    void choose()
    {
        if (isRandomSelected) toggleRandom();
        else AddRemoveCurrentSong();
    }

    public void AddRemoveCurrentSong() => viewPlaylistSongList.ToggleCurrentSong();

    public void UnSelectRandom()
    {
        isRandomSelected = false;
        refreshCursor();
        refresh();
    }

    void onClickRandomBtn()
    {
        if (!takesInput()) return;
        viewPlaylistSongList.btnGroup.deselect();
        StopPreview();
        // Must be set before toggleRandom, whose refresh lights the button only when the cursor is
        // on the switch.
        isRandomSelected = true;
        toggleRandom();
        refreshCursor();
    }

    void toggleRandom()
    {
        // The flag lives in the song list, so the views of the songs see the change in the refresh
        // below.
        isRandom = !isRandom;
        JukeBox.playSound(ModelSoundEnum.SFX_YUB_UI_CURSOR_OK);
        EffectKickBackUI.addToActor(this, random, 5, 0);
        viewPlaylistSongList.animRandomActivated();
        refresh();
    }

    /// <summary>
    /// A click on the bar only starts the drag; update then calls followMouse until the button is
    /// released.
    /// </summary>
    public void OnClickScrollBar() => scrollBarFollowMouse = thumb.visible && takesInput();

    void followMouse()
    {
        var way = TRACK_BOTTOM - TRACK_TOP;
        // Divides the track into one step per row. Half the thumb is taken off, so the last row is
        // reached before the very bottom, and Clamp holds it there. With 20 rows and a thumb 85
        // high a step is 442.5 / 20 = 22.125; a mouse at 243 is 100 below the top and gives row 4.
        // A drag needs a visible thumb, so rows is not empty here.
        var step = (way - 0.5f * thumb.height * thumb.scaleY) / rows.length;
        var to = Math.Clamp((int)((Math.Clamp(KeyManager.GetMousePos().y, TRACK_TOP, TRACK_BOTTOM) - TRACK_TOP) / step), 0, rows.length - 1);
        // Only a change of row selects and restarts the wait for the preview; holding the mouse
        // still does neither.
        if (to != row)
        {
            isRandomSelected = false;
            viewPlaylistSongList.select(to);
            refresh();
            StartPreview();
        }
        // Checked after the move, so the position at the moment of release still counts.
        if (!KeyManager.IsMouseDown()) scrollBarFollowMouse = false;
    }

    // a preview begins when the cursor rests

    public void StartPreview()
    {
        // Each new selection starts the wait again, so running quickly through the list does not
        // load every song on the way.
        if (m_timerToStartPreview == null)
            m_timerToStartPreview = CallbackTimerEffect.addWaitCallFctToActor(this, StartPreviewForReal, PREVIEW_AFTER, false);
        else m_timerToStartPreview.reset();
        viewSong.animNew();
    }

    void StartPreviewForReal()
    {
        m_timerToStartPreview = null;
        // A locked song, or none, ends what is playing. The song that already plays is left alone,
        // so coming back to it does not start it over.
        if (currentSong.isNull || !currentSong.isUnlockedInPlaylist()) StopPreview();
        else if (currentSong != currentPlayingPreview) logicSpawn.playWhenRead(currentPlayingPreview = currentSong);
    }

    public void StopPreview()
    {
        // A waiting preview has to be cancelled too, or it would begin after the stop.
        m_timerToStartPreview?.destroyAndRemoveFromActor();
        m_timerToStartPreview = null;
        logicSpawn.stopInstant();
        // Forgetting the song lets StartPreview play the same one again later.
        currentPlayingPreview = ModelStoryCheckpointEnum.NULL;
    }

    public void onBeat()
    {
        if (destroyed) return;
        // While the difficulty popup is open it takes part in the beat.
        if (uiDiffPopup is { destroyed: false } popup) EffectKickBack.addToActor(popup, 0, -5);
        viewSong.animNew();
        UI_Background.dance();
    }

    // what is played, and how

    public bool isRandom { get => viewPlaylistSongList.isRandomized; set => viewPlaylistSongList.isRandomized = value; }
    public bool getIsPartySelected() => uiDiffPopup?.isPartySelected() == true;
    public bool getIsHardSelected() => uiDiffPopup?.isHardSelected() == true;
    /// <summary>
    /// Makes a new list, so that shuffling or storing it leaves the ticked songs and their order as
    /// they are.
    /// </summary>
    public List<ModelStoryCheckpoint> GetAllSelectedSong() => [.. viewPlaylistSongList.selectedSongs.toArray()];
    public List<ModelStoryCheckpoint> getListOfSongs() => isRandom ? GetAllSelectedSongRandom() : GetAllSelectedSong();

    public List<ModelStoryCheckpoint> GetAllSelectedSongRandom()
    {
        var songs = new MetaPlayList(GetAllSelectedSong());
        songs.randomizeOrder();
        return songs.modelSongList;
    }

    public void StartPractice()
    {
        if (!takesInput()) return;
        // An empty playlist cannot start. The list shakes and turns red, and input stays on so
        // that the player can go on choosing.
        if (viewPlaylistSongList.selectedSongs.length == 0)
        {
            EffectShakeUI.addToActor(this, list, 10, 10);
            EffectFadeOut.addToActorWithSpecificMc(this, list, 15, 0xFF0000);
            ModelSoundEnum.playRandomHit();
            return;
        }
        PlayerManager.instance.SetSelectVibrationToAllPlayers();
        // The popup takes over the input; when it is cancelled, its leave turns this screen's
        // input on again.
        enableInput(false);
        remember();
        ModelSoundEnum.playUIOkSound();
        uiDiffPopup = new UI_Practice_DiffPopup_02(this) { callbackOnSelect = new Callback(ToInGame) };
    }

    void remember()
    {
        var ticked = progress.metaLocalMulti.ticked;
        // The order counts as well: the same songs ticked in another order are stored again. An
        // unchanged list does not cause a save.
        if (ticked.SequenceEqual(GetAllSelectedSong())) return;
        ticked.Clear();
        ticked.AddRange(GetAllSelectedSong());
        SaveGameManager.instance.Save();
    }

    /// <summary>This screen is gone by then; what was chosen on it is not.</summary>
    public void ToInGame()
    {
        // Asked for once and kept, because in random mode each call shuffles anew.
        var songs = getListOfSongs();
        // uiDiffPopup is still referenced after it has been destroyed, so its selection can be
        // read here.
        if (getIsPartySelected()) MainGame.instance.StartParty(songs, isRandom);
        else MainGame.instance.StartPractice(songs, getIsHardSelected() ? ModelGameDifficultyEnum.HARD : ModelGameDifficultyEnum.NORMAL);
        LogicMap_Music.destroyMusic();
        destroy();
    }

    public void QuitPractice()
    {
        if (!takesInput()) return;
        // Ticks are stored on the way out too, so a playlist that was not started is there again
        // next time.
        remember();
        holdStill();
        logicGoto.setFrameToLast();
        // The screen stays until its closing frames have played, with input already off through
        // holdStill; only then does the main menu take its place.
        logicGoto.callbackOnReach = new Callback(() =>
        {
            destroy();
            UI_MainMenu02.createFromPractice();
        });
        viewUICursor.animGoOutside();
        Menu.playBack();
    }

    public void ShowOptions()
    {
        if (!takesInput()) return;
        StopPreview();
        PlayerManager.instance.SetSelectVibrationToAllPlayers();
        // The preview stops for the options and begins again through the usual wait when they
        // close.
        _ = new UI_OptionsNew { callbackOnClose = new Callback(StartPreview) };
    }
}
