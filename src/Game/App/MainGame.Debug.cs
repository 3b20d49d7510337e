/*
 * Starts tests, scenes and story states directly, without the way through the menus. The soak
 * tests hang a component on dummyActor, which then plays along in the modes opened here. The
 * methods that fake a finished song go through record, which writes to the real progress and saves
 * it.
 */
namespace Qvx.Game;

/// <summary>Short ways for developers, and into the soak tests, which play the game by themselves for hours.</summary>
public partial class MainGame
{
    public void DEBUG_startUnitTestPlaylist()
    {
        _ = new UI_Practice(null);
        dummyActor.addComponent(new LogicUnitTestPlaylist());
    }

    public void DEBUG_startUnitTestPartyMode()
    {
        dummyActor.addComponent(new LogicUnitTestPartyMode());
        StartParty(null, true);
    }

    public void DEBUG_startUnitTestChallengeOnline()
    {
        UI_MainMenu02_Challenge.create();
        dummyActor.addComponent(new LogicUnitTestChallengeOnline());
    }

    public void DEBUG_StartMapLoadingSequence() => dummyActor.addComponent(new DebugMapLoader());

    public void DEBUG_testBeatPoints() => _ = new UI_TestBeatPoints();
    public void DEBUG_startTestScene() => gameSceneManager.loadScene(new TestScene());

    /// <summary>Over a scene that somebody may move and shake.</summary>
    public void DEBUG_testDangerZone()
    {
        // The scene is loaded first, and the zone then gets four of its eight possible rectangles.
        DEBUG_startTestScene();
        var zone = new TestShaderDangerZone();
        zone.drawRect(new Box(80, 120, 320, 90));
        zone.drawRect(new Box(330, 160, 70, 420));
        zone.drawRect(new Box(560, 300, 160, 160));
        zone.drawRect(new Box(860, 0, 60, 720));
        // The zone is a component and needs an actor to carry it; DebugDisplays gets that actor
        // under the zone's name.
        var display = new Actor();
        display.addComponent(zone);
        DebugDisplays.add(nameof(TestShaderDangerZone), display);
    }

    public void DEBUG_startUnitTestStoryMode()
    {
        // Changes the player's own progress, and does so before the level starts, so that the
        // level already finds the story completed.
        story.hasCompletedStoryMode = true;
        NormalLevelScene.StartFromChapter(ModelChapterEnum.CHAPTER_INDUSTRY_2);
        dummyActor.addComponent(new LogicUnitTestStoryMode());
    }

    public void DEBUG_startFromChallenge() => UI_MainMenu02_Challenge.create();

    /// <summary>Finds what a song leaves behind for the next one.</summary>
    public void DEBUG_StartPlayListSameSongMultipleTime(ModelStoryCheckpoint a, ModelStoryCheckpoint b) =>
        StartPractice([a, b, a, b, a, b], ModelGameDifficultyEnum.NORMAL);

    public void DEBUG_clearSteamAchievements()
    {
        foreach (var achievement in ModelAchievementEnum.ALL) AchievementManager.ClearAchievement(achievement);
    }

    public void DEBUG_randomTest()
    {
        gameSceneManager.loadScene(new GameScene());
        dummyActor.addComponent(new LogicThrowDebrisTrailer());
    }

    public void DEBUG_CompleteSong(ModelStoryCheckpoint song) => record(song, false);

    public void DEBUG_startFromMapAfterCompleted(ModelStoryCheckpoint song, bool hasGameOver)
    {
        // Comes before the map, so that the map opens with this result as the last game. The next
        // map is asked for after a game over too.
        record(song, hasGameOver);
        StartMap(StoryPath.getMapAfter(song));
    }

    /// <summary>
    /// Makes a result as if the song had just been played. Only a song without game over is marked
    /// complete, and that happens before the result is stored and saved.
    /// </summary>
    static void record(ModelStoryCheckpoint song, bool hasGameOver)
    {
        var result = new MetaGameResult { metaLevelProgress = story.metaSongGroup.getMetaLevelFromOnModel(song), hasGameOver = hasGameOver };
        if (!hasGameOver) result.triggerComplete();
        story.metaResultLastGame = result;
        SaveGameManager.instance.Save();
    }
}
