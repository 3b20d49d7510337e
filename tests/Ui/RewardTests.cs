/*
 * Plays through what the main menu does on opening when something has been earned: the popup for
 * the finished story, then one popup for each party level in rising order. earn() fills the shared
 * static progress, a test creates UI_MainMenu02, and run moves the game on before the records in
 * rewards are compared. Progress has to be in place before the menu is created, as the first popup
 * comes up within the opening steps.
 */
namespace Qvx.Tests.Ui;

/// <summary>What the main menu shows of its own accord when somebody comes back with something earned.</summary>
public class RewardTests : ScreenStage
{
    const int OPENS = 100, FANFARE = 125, PANEL = 700, NEWS = 400;

    static MetaGameProgress progress => MetaGameProgress.instance;
    static MetaRewardAnimationToShow rewards => progress.metaRewardAnimation;
    static bool isShown<T>() where T : Actor => UIBase.manager.hasInstanceOf<T>();

    /// <summary>The party has begun, and its first two levels are reached.</summary>
    static void earn()
    {
        progress.metaMainMenuProgress.hasUnlockedPartyMainMenu = true;
        progress.metaPlayerProfile.hasCompleted1TrackWithoutDashing = true;
        var songs = progress.metaArcadeProgress.getFromDiff(ModelGameDifficultyEnum.NORMAL)!;
        // Ten songs at RANK_B on NORMAL lift the party to level 2 here. The assertion below guards
        // that, because the first test waits for exactly two levels.
        foreach (var song in ModelStoryCheckpointEnum.ALL_MULTI.toArray().Take(10)) songs.getSongProgressFromOnModel(song).modelRank = ModelRankEnum.RANK_B;
        Assert.Equal(2, progress.metaMainMenuProgress.getPartyLvl());
    }

    [Fact]
    public void The_end_of_the_story_comes_first_and_then_one_level_after_the_other()
    {
        earn();
        GameSpeed.speed = 1;
        var menu = UI_MainMenu02.create();
        run(OPENS);
        Assert.True(isShown<UI_PopupCompleteGame>());
        // too early, and the menu behind it keeps still
        press(Key.Space);
        run(NEWS);
        Assert.True(isShown<UI_PopupCompleteGame>());
        press(Key.Space);
        run(OPENS);
        Assert.Equal((false, true, 0), (isShown<UI_PopupCompleteGame>(), rewards.hasSeenCompleteGameUI, rewards.lastPartyLevel));
        for (var level = 1; level <= 2; level++)
        {
            // PANEL is an upper bound: the loop moves one step at a time and stops once the popup
            // is there. FANFARE then carries it to the point where the level is recorded.
            for (var i = 0; i < PANEL && !isShown<UI_PopupPartyLevelUp>(); i++) run(1);
            run(FANFARE);
            Assert.Equal(level, rewards.lastPartyLevel);
        }
        run(2 * PANEL);
        Assert.Equal((true, false, false), (menu.canInput(), isShown<UI_PopupPartyLevelUp>(), menu.viewUnlock.canStartNewAnim()));
        Assert.Equal(rewards.getMainMenuProgressFrame(), menu.viewMainMenuProgress.logicGoto.visualMc!.currentFrame);
    }

    [Fact]
    public void A_level_counts_even_if_the_menu_is_left_during_its_fanfare()
    {
        earn();
        rewards.hasSeenCompleteGameUI = true;
        GameSpeed.speed = 1;
        var menu = UI_MainMenu02.create();
        run(OPENS);
        Assert.True(isShown<UI_PopupPartyLevelUp>());
        menu.destroy();
        run(FANFARE);
        Assert.Equal((1, false), (rewards.lastPartyLevel, isShown<UI_PopupPartyLevelUp>()));
    }
}
