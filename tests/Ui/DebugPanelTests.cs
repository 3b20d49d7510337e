/*
 * Checks the developers' option panel by pressing keys and reading which checkboxes stand ticked.
 * The constructor draws one row with a checkbox for each name in ROWS, builds the panel and turns
 * its input on. The tests then move by counted Downs and compare the result with ticked.
 */
namespace Qvx.Tests.Ui;

/// <summary>Switches for developers, by keys alone.</summary>
public class DebugPanelTests : ScreenStage
{
    /// <summary>
    /// The order counts: go starts at livesBtn, so go(7) lands on partyModeBtn and go(2) on
    /// allAchievementsBtn.
    /// </summary>
    static readonly string[] ROWS =
    [
        "livesBtn", "completeGameBtn", "allAchievementsBtn", "noneBtn", "storyModeBtn", "challengeOnlineBtn", "playlistBtn", "partyModeBtn",
            "challengeLocalBtn",
        "fpsBtn", "allDebugDisplayBtn",
    ];

    readonly UI_Options_PanelDebug panel;

    public DebugPanelTests()
    {
        draw((ModelFlashAnimationEnum.UI_OPTIONS_PANELDEBUG, 1, string.Join(' ', ROWS.Select(row => $"[{row}]>checkboxMc:2"))));
        panel = new UI_Options_PanelDebug(new ViewOptionContent(new UIBase(ModelFlashAnimationEnum.EMPTY), null));
        panel.enableInput(true);
        run(2);
    }

    /// <summary>
    /// Read afresh at each use; frame 2 of checkboxMc is the ticked one.
    /// </summary>
    IEnumerable<string> ticked => ROWS.Where(row => ((MovieClip)panel.child(row)!.getChildByName("checkboxMc")!).currentFrame == 2);

    void go(int rows)
    {
        for (var i = 0; i < rows; i++) press(Key.Down);
    }

    [Fact]
    public void Only_one_soak_test_runs_at_a_time()
    {
        Assert.Equal(["noneBtn"], ticked);
        go(7);
        press(Key.Enter);
        Assert.Equal(["partyModeBtn"], ticked);
        for (var i = 0; i < 3; i++) press(Key.Up);
        press(Key.Right);
        Assert.Equal(["storyModeBtn"], ticked);
        press(Key.Up);
        press(Key.Enter);
        Assert.Equal(["noneBtn"], ticked);
    }

    [Fact]
    public void Everything_is_completed_and_cleared_again()
    {
        go(2);
        press(Key.Enter);
        Assert.Contains("allAchievementsBtn", ticked);
        Assert.True(MetaGameProgress.instance.metaStoryProgress.hasCompletedStoryMode);
        press(Key.Enter);
        Assert.Equal(["noneBtn"], ticked);
    }
}
