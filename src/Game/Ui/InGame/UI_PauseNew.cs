/*
 * Offers options, resume and two ways out over a paused level. refresh labels the two exit buttons
 * by mode, and onExit and OnBackToTitleScreen choose the question and consequence to match. Both
 * go through ask, which opens a popup, closes the pause after a yes and then runs the consequence.
 * Ways that leave the level first go through destroySceneAndPrepareExit and only then build the
 * next screen; restart keeps the scene.
 */
using Texts = Qvx.Game.TextFactory;

namespace Qvx.Game;

/// <summary>Over a level that stands still: set something, go on, or leave. What leaving means depends on the mode.</summary>
public class UI_PauseNew : OptionsScreen
{
    const int TO_BLACK = 30, FROM_BLACK = 60;
    const float NOT_HERE = 0.4f;

    public readonly ModelStoryCheckpoint modelSong;
    public Callback? callbackOnResume;

    static ActorNormalLevelLogic? director => ActorNormalLevelLogic.getNormalLevelLogic();
    /// <summary>
    /// Falls back to the NULL type when there is no level logic, so the mode can be asked without a
    /// check.
    /// </summary>
    static ModelArcadeGamePlayType type => director?.getTypeOfGameplay() ?? ModelArcadeGamePlayTypeEnum.NULL;

    public UI_PauseNew(ModelStoryCheckpoint pModelSong) : base(ModelFlashAnimationEnum.UI_PAUSENEW_ANIM, "pauseContentMc")
    {
        modelSong = pModelSong;
        new ViewPlaylistSongName(this, child("pauseHeaderMc")) { modelSong = pModelSong.modelSoundTrack }.refresh();
        addPanels();
        add("resumeBtn", ViewOptionContent.PANEL_NONE, goBack);
        add("exitBtn", ViewOptionContent.PANEL_NONE, onExit);
        add("backToTitleBtn", ViewOptionContent.PANEL_NONE, OnBackToTitleScreen);
        // Keeps the selection off backToTitleBtn when refresh has hidden it.
        menu.canSelect = button => button.visible;
        if (child("resumeBtn") is ButtonSelect resume) menu.show(resume);
        refresh();
    }

    public override void start()
    {
        base.start();
        FadeGUI.getInstance().Disable();
    }

    public override void destroy()
    {
        if (destroyed) return;
        base.destroy();
        // Counterpart to the Disable in start; the check above keeps it from running twice.
        FadeGUI.getInstance().Enable();
    }

    protected override void goBack() => closeWithCallbackOnEnd(callbackOnResume);
    protected override bool isClosedByKey() => LogicUIPause.inputPause();
    /// <summary>
    /// Only the settings panel has this button; for another panel, or none, the cast gives null and
    /// nothing happens.
    /// </summary>
    protected override void onPanel(UIOption_Panel? panel) => (panel as UI_Options_Settings)?.DisableResetStoryButton();

    public override void refresh()
    {
        base.refresh();
        if (modelSong == null || child("backToTitleBtn") is not { } title) return;
        // Hidden where exitBtn already leads out of the mode: party, challenge and the tutorial of
        // the story.
        title.visible = !type.isPartyMode() && !type.isChallenge() && !isWithoutMap;
        say("backToTitleBtn", type.isPlaylist() ? Texts.AUTO_LEAVE_PLAYLIST_0 : Texts.AUTO_BACKTOTITLE_0);
        say("exitBtn",
            type.isPlaylist() ? Texts.AUTO_RESTART_TRACK_0
            : type.isPartyMode() ? Texts.AUTO_LEAVE_PARTY_MODE_0
            : type.isChallenge() ? Texts.AUTO_LEAVE_CHALLENGE_0
            : isWithoutMap ? Texts.AUTO_BACKTOTITLE_0
            : Texts.AUTO_BACKTOMAP_0);
        if (modelSong.isTillItsOver() && child("exitBtn>textMc") is { } words) words.alpha = NOT_HERE;
    }

    /// <summary>The story begins with a song.</summary>
    bool isWithoutMap => type.isStoryMode() && modelSong.isTutorial();

    void say(string button, TextInstance text)
    {
        // A path such as exitBtn>textMc>txt names the nested clips; the text is written to both
        // holders so they stay alike.
        foreach (var holder in new[] { "textMc", "text2Mc" }) write($"{button}>{holder}>txt", text.getText());
    }

    void onExit()
    {
        // there is no way back from the last song
        if (modelSong.isTillItsOver()) EffectShakeUI.addToActor(this, child("exitBtn")!, 25, 25);
        else if (isWithoutMap) ask(UI_PopUpNew.createQuitToTitle, toTitleScreen);
        else if (type.isStoryMode()) ask(UI_PopUpNew.createBackToMap, toMap);
        else if (type.isPlaylist()) ask(UI_PopUpNew.createRestartLevel, restart, isDark: false);
        else if (type.isChallenge()) ask(UI_PopUpNew.createLeaveChallenge, toTitleScreenFromChallenge);
        else if (type.isPartyMode()) ask(UI_PopUpNew.createLeavePartyMode, isChosenParty ? toPlaylist : toTitleScreen);
        else ask(UI_PopUpNew.createLeaveStage, toTitleScreen);
    }

    /// <summary>
    /// Read when the question is put, while the level logic still exists; after the scene is
    /// destroyed the answer would be lost.
    /// </summary>
    static bool isChosenParty => director is ActorArcadeLevelLogic party && !party.isPartyModeFromMainMenu();

    void OnBackToTitleScreen()
    {
        if (type.isPlaylist()) ask(UI_PopUpNew.createLeavePlaylist, toPlaylist);
        else ask(UI_PopUpNew.createQuitToTitle, toTitleScreen);
    }

    void ask(Func<Callback, Callback, UI_PopUpNew> question, Action consequence, bool isDark = true)
    {
        // The pause takes no input under the popup. A no gives it back, while a yes closes the
        // screen.
        enableInput(false);
        // Runs when the pause has closed. With isDark the screen first fades to black over 30 and
        // the consequence follows in the dark; restart runs straight away.
        var onGone = new Callback(isDark ? () => EffectFlashColorFadeIn.create(0, TO_BLACK, new Callback(consequence)) : consequence);
        question(new Callback(() => closeWithCallbackOnEnd(onGone)), new Callback(() => enableInput(true)));
    }

    void restart()
    {
        // An arcade run restarts its own song once unpaused. Another level is unpaused, loses its
        // music and goes the way it goes after a game over.
        var level = director;
        if (level is ActorArcadeLevelLogic run)
        {
            run.logicUIPause.unpause();
            run.restartSong();
            return;
        }
        level?.pause(false);
        JukeBox.destroyAllMusic();
        level?.AfterGameOver();
    }

    void destroySceneAndPrepareExit()
    {
        // The speed is static and outlives the scene, so it is reset here for whatever comes next.
        GameSpeed.speed = 1;
        MainGame.instance.gameSceneManager.destroyScene();
        JukeBox.fadeAllMusicToDestroy(1);
        EffectFlashColor.create(0, FROM_BLACK);
        // Comes after the scene is destroyed, so that the level no longer uses the assets of the
        // song.
        LogicUnloadAllAssetsForModelSong.UnloadAllAssetsSync(modelSong);
    }

    void toTitleScreen()
    {
        destroySceneAndPrepareExit();
        UI_MainMenu02.loadAndCreateSkipIntro();
    }

    void toTitleScreenFromChallenge()
    {
        destroySceneAndPrepareExit();
        UI_MainMenu02_Challenge.loadAndCreateSkipIntro();
    }

    void toPlaylist()
    {
        destroySceneAndPrepareExit();
        _ = new UI_Practice(modelSong);
    }

    /// <summary>The map shows a level that was given up like one that was lost.</summary>
    void toMap()
    {
        destroySceneAndPrepareExit();
        // The result has to be stored before the story mode starts, or the map would open without
        // it.
        MetaGameProgress.instance.metaStoryProgress.setLastResult(MetaGameResult.createGameOver(modelSong, MetaGameProgress.instance));
        MainGame.instance.StartStoryMode();
    }
}
