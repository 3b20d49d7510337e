/*
 * Lists debug switches as check boxes that keep no state of their own. Each row pairs a box with a
 * function that reads the real state, and its button with an action that changes it. After an
 * action, refresh asks every function again, because one switch can change what other rows show.
 * The unit tests are components on MainGame.dummyActor, not on this panel, so their rows look
 * there.
 */
namespace Qvx.Game;

/// <summary>Switches for developers. They act at once, and are not saved by themselves.</summary>
public class UI_Options_PanelDebug : OptionRows
{
    const string FPS = "FrameRate", PLAYERS = "PlayerManagerDebugger";

    /// <summary>
    /// FPS is left out, so the switch for all displays does not touch the frame rate.
    /// </summary>
    static readonly string[] DISPLAYS = [PLAYERS, "OnScreenLog", "NetworkDebugger", "AssetBundlesDebugger"];

    readonly List<(ViewOptionCheckBox Box, Func<bool> IsOn)> rows = [];

    static MetaGameProgress progress => MetaGameProgress.instance;
    static MetaStoryProgress story => progress.metaStoryProgress;
    static bool isAllDone => ModelRequirementPartyEnum.REQUIREMENT_BEAT_EVERY_RANK_S_NORMAL.isSatisfied();

    public UI_Options_PanelDebug(ViewOptionContent host) : base(ModelFlashAnimationEnum.UI_OPTIONS_PANELDEBUG, host)
    {
        addRow("livesBtn", TextFactory.AUTO_DEBUG_LIVES, () => VersionInfo.DEBUG_1000HP, () => VersionInfo.DEBUG_1000HP = !VersionInfo.DEBUG_1000HP);
        addRow("completeGameBtn", TextFactory.AUTO_DEBUG_COMPLETE_GAME, () => story.hasCompletedStoryMode, toggleCompleteGame);
        addRow("allAchievementsBtn", TextFactory.AUTO_DEBUG_COMPLETE_ALL, () => isAllDone, toggleCompleteAll);
        addRow("noneBtn", TextFactory.AUTO_DEBUG_UT_NONE, hasNoUnitTest, removeAllUnitTest);
        addUnitTest<LogicUnitTestStoryMode>("storyModeBtn", TextFactory.AUTO_DEBUG_UT_STORY);
        addUnitTest<LogicUnitTestChallengeOnline>("challengeOnlineBtn", TextFactory.AUTO_DEBUG_UT_CHALLENGE);
        addUnitTest<LogicUnitTestPlaylist>("playlistBtn", TextFactory.AUTO_DEBUG_UT_PLAYLIST);
        addUnitTest<LogicUnitTestPartyMode>("partyModeBtn", TextFactory.AUTO_DEBUG_UT_PARTY);
        addUnitTest<LogicUnitTestChallengeLocal>("challengeLocalBtn", TextFactory.AUTO_DEBUG_UT_CHALLENGE_LOCAL);
        addRow("fpsBtn", TextFactory.AUTO_DEBUG_DISPLAY_FPS, () => DebugDisplays.isActive(FPS), () => DebugDisplays.toggle(FPS));
        addRow("allDebugDisplayBtn", TextFactory.AUTO_DEBUG_DISPLAY_ALL, () => DebugDisplays.isActive(PLAYERS), toggleAllDisplay);
        menu.followsPointer = false;
        // Left and right do the same, since a check box has only two states.
        menu.setSides(checkToToggleSettings, checkToToggleSettings);
        refresh();
    }

    void addRow(string button, TextInstance label, Func<bool> isOn, Action toggle)
    {
        rows.Add((new ViewOptionCheckBox(this, child(button)) { labelTextInstance = label }, isOn));
        menu.Add(button, () =>
        {
            toggle();
            refresh();
        });
    }

    /// <summary>
    /// Tests exclude each other, so all are removed before the new one is added. Clicking the test
    /// that already runs replaces it with a fresh one; only the button for none ends it.
    /// </summary>
    void addUnitTest<T>(string button, TextInstance label) where T : ActorComponent, new() =>
        addRow(button, label, hasUnitTest<T>, () =>
        {
            removeAllUnitTest();
            MainGame.dummyActor.addComponent(new T());
        });

    void checkToToggleSettings()
    {
        if (isListeningToInput) triggerClickOn(menu.selected);
    }

    static void toggleCompleteGame()
    {
        // Both flags get the opposite of hasCompletedStoryMode, whatever the second one was: false
        // and true become true and true.
        story.hasCompletedStoryMode = story.hasCompletedYorvPelaxin = !story.hasCompletedStoryMode;
        // The party menu is only ever unlocked here; switching the story back to incomplete does
        // not lock it again.
        if (story.hasCompletedStoryMode) progress.metaMainMenuProgress.hasUnlockedPartyMainMenu = true;
        manager.refresh();
    }

    static void toggleCompleteAll()
    {
        // Switching off clears the progress as a whole, not just what the switch had added.
        if (isAllDone) progress.Clear();
        else progress.DEBUG_CompleteAllAchievement();
    }

    static void toggleAllDisplay()
    {
        // PLAYERS speaks for the whole group. If it is off while another display is on, all are
        // switched on, so the group is in step after one click.
        var isOn = !DebugDisplays.isActive(PLAYERS);
        foreach (var display in DISPLAYS) DebugDisplays.setActive(display, isOn);
    }

    static bool hasUnitTest<T>() where T : ActorComponent => MainGame.dummyActor.getComponent<T>() != null;

    /// <summary>
    /// This list, the one in removeAllUnitTest and the addUnitTest rows must name the same tests. A
    /// test missing from the removal would go on running beside the next one chosen.
    /// </summary>
    static bool hasNoUnitTest() =>
        !hasUnitTest<LogicUnitTestStoryMode>() && !hasUnitTest<LogicUnitTestChallengeOnline>() && !hasUnitTest<LogicUnitTestPlaylist>()
        && !hasUnitTest<LogicUnitTestPartyMode>() && !hasUnitTest<LogicUnitTestChallengeLocal>();

    static void removeAllUnitTest()
    {
        MainGame.dummyActor.destroyAndRemoveAllComponent<LogicUnitTestStoryMode>();
        MainGame.dummyActor.destroyAndRemoveAllComponent<LogicUnitTestChallengeOnline>();
        MainGame.dummyActor.destroyAndRemoveAllComponent<LogicUnitTestPlaylist>();
        MainGame.dummyActor.destroyAndRemoveAllComponent<LogicUnitTestPartyMode>();
        MainGame.dummyActor.destroyAndRemoveAllComponent<LogicUnitTestChallengeLocal>();
    }

    public override void refresh()
    {
        if (rows != null)
            foreach (var (box, isOn) in rows)
                box.isOn = isOn();
        base.refresh();
    }
}
