/*
 * Walks through the chapter selection as a player would and checks what each chapter opens with.
 * The test shows the screen over a map, turns the small world to a chapter, confirms it and
 * answers the difficulty popup if there is one. It then waits for the screen to leave and compares
 * what is showing, and the difficulty that was kept, with the row of test data.
 */
namespace Qvx.Tests.Story;

/// <summary>Whoever has seen the end picks a chapter on the small world, and begins there.</summary>
public class ChapterScreenTests
{
    static UI_MainMenu_StorySelect? screen => UIBase.manager.getFirst<UI_MainMenu_StorySelect>();
    static MetaGameProgress progress => MetaGameProgress.instance;

    static bool isShown<T>() where T : Actor => UIBase.manager.getFirst<T>() != null;

    [Theory]
    [InlineData("mapTuto_0", true, "level", 0)]
    [InlineData("mapEnding_0", true, "video", 0)]
    [InlineData("mapEnding_1", false, "party", 0)]
    [InlineData("mapTower_3", true, "not over", 0)]
    // the later chapter has no hard way until it has been seen
    [InlineData("mapCavern_0", null, "video", 60)]
    public void Each_chapter_has_a_beginning_of_its_own(string chapter, bool? isHard, string beginning, int later)
    {
        using var game = new MapGame(ModelMapEnum.MAP_TUTORIAL);
        // Starts on hard so that a change shows: a chapter without the popup must still end on
        // normal.
        progress.modelGameDifficulty = ModelGameDifficultyEnum.HARD;
        MainGame.instance.showStorySelect();
        game.RunUntil(() => screen!.takesInput() && !screen.getModelChapterSelected().isNull, "the small world is there");
        var world = (LogicMapStorySelect)((MapScene)GameScene.instance).actorGameLogic.fxMap.logicMap!;
        game.RunUntil(() => world.logicNavigateInMap.enabled, "the hero may walk");
        world.modelChapter = ModelChapterEnum.getFromId(chapter);
        world.refresh();
        game.RunUntil(world.isReady, "it has turned", 200);
        game.Press(Key.Enter);
        // A null isHard means that no popup may appear, so the keys below are skipped too.
        Assert.Equal(isHard != null, isShown<UI_Story_DiffPopup>());
        if (isHard != null)
        {
            game.Run(70);
            // Right chooses hard and left chooses normal; Enter confirms.
            game.Press(isHard.Value ? Key.Right : Key.Left);
            game.Press(Key.Enter);
        }
        game.RunUntil(() => screen == null, "it leaves", 400);
        // The later chapter needs 60 more steps before its video is up.
        game.Run(later + 2);
        Assert.Equal(isHard == true ? ModelGameDifficultyEnum.HARD : ModelGameDifficultyEnum.NORMAL, progress.modelGameDifficulty);
        // The first match wins, so a video or a false ending is named before the scene that lies
        // under it.
        Assert.Equal(beginning,
            isShown<FullScreenVideo>() ? "video"
            : isShown<UI_GameOver_FakeTillItsOver>() ? "not over"
            : GameScene.instance is CreditsPartyScene ? "party"
            : GameScene.instance is NormalLevelScene ? "level" : "");
    }
}
