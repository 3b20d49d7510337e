/*
 * Checks how MetaGameProgress turns saved JSON into state, and what the story, arcade, menu and
 * playlist objects conclude from that state. A case either feeds text to Load or decode, or moves
 * the state with calls such as completeUpToSong and complete, and then compares getters or the
 * encoded result. All of it goes through the one static MetaGameProgress.instance, so the
 * constructor resets the game statics before a case begins. The static shortcuts below look that
 * instance up at every use.
 */
using System.Globalization;
using Level = Qvx.Game.ModelStoryCheckpointEnum;

namespace Qvx.Tests.Save;

/// <summary>How saved values are read, and what follows from them.</summary>
public class ProgressTests
{
    /// <summary>
    /// xUnit builds a new object for every case, inline rows included, so this runs before each of
    /// them. Without it, levels completed in one case would still count in the next.
    /// </summary>
    public ProgressTests() => GameStatics.reset();

    /// <summary>
    /// A property and not a field, so that it follows the instance that is current after a reset.
    /// </summary>
    static MetaGameProgress progress => MetaGameProgress.instance;
    static MetaStoryProgress story => progress.metaStoryProgress;
    static MetaSongProgress entry(ModelStoryCheckpoint row) => story.metaSongGroup.getMetaLevelFromOnModel(row);
    static ModelStoryCheckpoint row(int i) => Level.getFromIndex(i);

    /// <summary>Each node has its own idea of yes, no and numbers; old saves rely on it.</summary>
    [Theory]
    [InlineData("metaOptions", """{"metaOptionsSettings":{"oneHandMode":"TRUE"}}""", "oneHandMode", "True")]
    [InlineData("metaOptions", """{"metaOptionsSettings":{"oneHandMode":"yes"}}""", "oneHandMode", "False")]
    [InlineData("metaStoryProgress", """{"hasSeenNewChapter":1}""", "hasSeenNewChapter", "True")]
    [InlineData("metaPlayerProfile", """{"hasMadePlaylist10Songs":"1"}""", "hasMadePlaylist10Songs", "1")]
    [InlineData("metaPlayerProfile", """{"hasMadePlaylist10Songs":true}""", "hasMadePlaylist10Songs", "0")]
    [InlineData("metaPlayerProfile", """{"numChallengeDash":"many"}""", "numChallengeDash", "-2147483648")]
    [InlineData("metaPlayerProfile", """{"bp":"-3"}""", "bp", "0")]
    [InlineData("metaRewardAnimation", """{"hasSeenCompleteGameUI":true}""", "hasSeenCompleteGameUI", "1")]
    [InlineData("metaRewardAnimation", """{"bpInBank":16777217}""", "bpInBank", "16777217")]
    [InlineData("metaRewardAnimation", """{"bpInBank":"1e12"}""", "bpInBank", "4294967295")]
    [InlineData("metaRewardAnimation", """{"bpInBank":"12.9","lastPartyLevel":"a few"}""", "bpInBank", "12")]
    [InlineData("metaRewardAnimation", """{"allShownUnlockedSong":"extra1[SUS]extra3[SUS]"}""", "allShownUnlockedSong", "extra1[SUS]extra3[SUS]")]
    [InlineData("metaStats", """{"12":4}""", "12", "4")]
    public void Every_node_reads_values_in_its_own_way(string node, string saved, string key, string expected)
    {
        // The two dollar signs make {{node}} a hole and leave single braces as JSON. The extra
        // "unknown" key with a list shows that a key nobody knows does not fail the load.
        Assert.True(progress.Load($$"""{"{{node}}":{{saved}},"unknown":[1,2]}"""));
        // The value is read back from Encode, so a row covers decoding and encoding together. For
        // example bp "-3" comes back as 0, "1e12" stops at 4294967295, the top of uint, and "many"
        // as a number of dashes becomes the lowest int.
        var written = (Dictionary<string, object?>)progress.Encode()[node]!;
        // The options keep their values one level deeper, so the inner dictionary is searched for
        // the key instead.
        if (written.GetValueOrDefault("metaOptionsSettings") is Dictionary<string, object?> settings) written = settings;
        // The text tells a bool from a number: a node that writes a flag as a number gives "1",
        // another gives "True". The invariant culture keeps it the same on every machine.
        Assert.Equal(expected, Convert.ToString(written[key], CultureInfo.InvariantCulture));
    }

    [Theory]
    [InlineData("")]
    [InlineData("a level of another time")]
    [InlineData("extra1")]
    public void A_save_that_does_not_say_where_the_story_stands_goes_on_where_it_came(string written)
    {
        // Completing the levels before TUTO_2 also moves lastEnteredSong, which gives the save a
        // real place to lose.
        story.completeUpToSong(Level.TUTO_2, false);
        var (last, text) = (story.lastEnteredSong, progress.Save());
        var saved = text.Replace($"\"lastEnteredSong\":\"{last.id}\"", $"\"lastEnteredSong\":\"{written}\"");
        // Guards the test itself: if the replacement found nothing, the untouched save would load
        // and the check at the end would prove nothing.
        Assert.NotEqual(text, saved);
        // Wipes the memory, so the place found after the load has to come from the rest of the
        // save.
        progress.Clear();
        Assert.True(progress.Load(saved));
        Assert.Same(last, story.lastEnteredSong);
    }

    /// <summary>Each level by its id, and whether it was won.</summary>
    [Theory]
    [InlineData("", false, "mapTuto_0")]
    [InlineData("volcanPart1_1", false, "mapVolcano_0")]
    [InlineData("volcanPart1_1", true, "mapVolcano_1")]
    [InlineData("towerBoss_2", true, "mapTower_3")]
    [InlineData("yorv_pelaxin_1", true, "mapCavern_0")]
    [InlineData("yorv_pelaxin_2", true, "mapCavern_1")]
    [InlineData("yorv_pelaxin_boss", true, "mapCavern_5")]
    // the way to the next chapter is a part of it
    [InlineData("volcanEntryBoss", true, "mapVolcano_0")]
    [InlineData("tuto_boss", true, "mapParadise_0")]
    public void The_story_stands_in_the_chapter_to_which_the_last_level_led(string last, bool isWon, string chapter)
    {
        story.lastEnteredSong = Level.getFromId(last);
        // The argument is the number of deaths, so 0 is a win without any. The win decides the
        // chapter: volcanPart1_1 entered stays in mapVolcano_0, the same level won leads to
        // mapVolcano_1.
        if (isWon) entry(story.lastEnteredSong).complete(0);
        Assert.Equal(chapter, story.getCurrentChapter().id);
    }

    [Theory]
    [InlineData("towerBoss_2", false, "mapEnding_0")]
    [InlineData("towerBoss_2", true, "mapTower_3")]
    // who has gone on without it is not called back
    [InlineData("yorv_pelaxin_2", false, "mapCavern_0")]
    public void The_last_film_is_offered_until_it_was_seen(string last, bool isSeen, string chapter)
    {
        // Has to come before the next line, because completeUpToSong sets lastEnteredSong itself
        // and would overwrite the level of the row.
        story.completeUpToSong(Level.CAVERN_2, false);
        story.lastEnteredSong = Level.getFromId(last);
        // With towerBoss_2 as the last level, the unseen film leads to mapEnding_0 and the seen
        // one to mapTower_3. A player already at yorv_pelaxin_2 stays in mapCavern_0 although the
        // film is unseen.
        progress.metaOptions.metaOptionsSettings.hasSeenEnding = isSeen;
        Assert.Equal(chapter, story.getCurrentChapter().id);
    }

    /// <summary>The last level that was played, how far the story has been won, and whether the chapter goes on.</summary>
    [Theory]
    [InlineData("yorv_pelaxin_1", "yorv_pelaxin_1", true)]
    [InlineData("yorv_pelaxin_1", "yorv_pelaxin_boss", false)]
    [InlineData("towerBoss_1", "towerBoss_1", true)]
    [InlineData("towerBoss_1", "towerBoss_3", false)]
    [InlineData("volcanEntry_4", "volcanEntry_4", true)]
    public void A_chapter_goes_on_as_long_as_there_is_something_to_win(string last, string won, bool goesOn)
    {
        // completeUpToSong stops before the row it is given, so the index is raised by one to
        // include the won level.
        story.completeUpToSong(row(Level.getIndexOf(Level.getFromId(won)) + 1), false);
        story.lastEnteredSong = Level.getFromId(last);
        Assert.Equal(goesOn, story.goesOnIn(story.getCurrentChapter()));
        // Ties the current chapter to all the others: when it does not go on, no chapter may, and
        // when it does, at least one chapter says so.
        Assert.Equal(!goesOn, ModelChapterEnum.ALL.toArray().All(chapter => !story.goesOnIn(chapter)));
    }

    /// <summary>Also the chapters of scenes alone, which lead to a level that is won.</summary>
    [Fact]
    public void Where_everything_is_won_no_chapter_goes_on_whatever_was_played_last()
    {
        // Wins every row before EXTRA_1. The loop then tries the levels that have a map as the
        // last one played.
        story.completeUpToSong(Level.EXTRA_1, false);
        foreach (var last in story.metaSongGroup.metaLevels.Select(entry => entry.modelSong).Where(level => !level.map.isNull))
        {
            story.lastEnteredSong = last;
            // The id stands on both sides so that a failure names the level at which the loop
            // stopped.
            Assert.Equal((last.id, false), (last.id, story.goesOnIn(story.getCurrentChapter())));
        }
    }

    [Theory]
    [InlineData("""{"metaStoryProgress":3}""")]
    [InlineData("""{"metaArcadeProgress":{"metaArcadeNormal":{"tuto_1":{"unlockedByStory":1}}}}""")]
    [InlineData("""{"metaStoryProgress":{"metaSongGroup":"all of it"}}""")]
    public void A_value_of_the_wrong_kind_ends_the_reading(string saved)
    {
        // Ends in a comma, and saved[1..] drops the opening brace of the row, so the two join into
        // one object. The options come first to show what was read before the bad value.
        var options = """{"metaOptions":{"metaOptionsSettings":{"oneHandMode":true}},""";
        Assert.False(progress.Load(options + saved[1..]));
        // Nothing is rolled back: a node read before the bad value keeps what it got, although
        // Load returns false.
        Assert.True(progress.metaOptions.metaOptionsSettings.oneHandMode);
        // A failed load does not announce news, whereas the empty but valid save in the next test
        // does.
        Assert.False(progress.metaNews.isNewUpdateAnimRequired);
    }

    [Fact]
    public void An_empty_save_changes_nothing_but_shows_the_news()
    {
        var before = progress.Save();
        Assert.True(progress.Load("{}"));
        Assert.Equal(before, progress.Save());
        // A save without a last played version counts as one from before the news.
        Assert.True(progress.metaNews.isNewUpdateAnimRequired);
        Assert.True(progress.IsEmpty());
    }

    [Theory]
    [InlineData("1.5", true)]
    [InlineData("1.6", false)]
    [InlineData("1.6.99", false)]
    [InlineData("2.0", false)]
    [InlineData("0.30b", true)]
    [InlineData("nonsense", true)]
    public void News_are_for_those_who_played_before_them(string version, bool isShown)
    {
        // Four dollar signs are used because the JSON itself ends in three closing braces, which
        // would collide with a shorter hole marker.
        progress.Load($$$$"""{"metaNews":{"metaVersionLastPlayed":{"version":"{{{{version}}}}"}}}""");
        // The border lies at 1.6: 1.5 still gets the news and 1.6.99 does not. Text that is no
        // plain version, such as "0.30b" or "nonsense", counts as old.
        Assert.Equal(isShown, progress.metaNews.isNewUpdateAnimRequired);
        // Loading moves the last played version to the current one whatever was read, so the next
        // save no longer asks for the news.
        Assert.True(progress.metaNews.metaVersionLastPlayed.isEquals(MetaNews.CURRENT_VERSION));
    }

    [Fact]
    public void Old_saves_number_their_levels_and_nothing_else_counts_then()
    {
        var done = new Dictionary<string, object?> { ["nbDeaths"] = 2 };
        // Mixes both ways of naming a level. As soon as numbered keys are there, the entry under
        // the id of row 1 is ignored, so rows 0 and 3 are completed and row 1 is not.
        story.metaSongGroup.decode(new() { ["metaLevel0"] = done, ["metaLevel3"] = done, [row(1).id!] = done });
        Assert.Equal([row(0), row(3)], story.metaSongGroup.GetCompletedTrackList());
    }

    [Fact]
    public void A_level_completed_just_before_the_end_is_celebrated_at_the_next_start()
    {
        // The save names the completed level but holds no entry for it. Load has to carry the win
        // over to the level entry and to the arcade, and must leave VOLCAN_ENTRY_1 locked there.
        progress.Load("""{"metaStoryProgress":{"lastCompletedSong":"tuto_2","lastEnteredSong":"tuto_2"}}""");
        Assert.True(entry(Level.TUTO_2).isNewlyCompleted());
        Assert.True(progress.metaArcadeProgress.getSongFromCurrentDifficulty(Level.TUTO_2).isUnlocked());
        Assert.False(progress.metaArcadeProgress.getSongFromCurrentDifficulty(Level.VOLCAN_ENTRY_1).isUnlocked());
    }

    [Fact]
    public void Only_the_first_completion_is_news()
    {
        entry(Level.TUTO_1).complete(1);
        entry(Level.TUTO_2).complete(0);
        // Takes away the flags of the first wins; otherwise TUTO_1 would still carry its own and
        // the check below could not tell who set it.
        story.metaSongGroup.ClearNewlyCompletedFlags();
        entry(Level.TUTO_1).complete(5);
        // Repeating TUTO_1 replaces its deaths, 1 by 5, but neither raises the flag again nor
        // takes lastCompletedSong away from TUTO_2.
        Assert.Equal((5, false, Level.TUTO_2), (entry(Level.TUTO_1).nbDeaths, entry(Level.TUTO_1).newlyCompleted, story.lastCompletedSong));
    }

    [Theory]
    [InlineData(0, 0)]
    [InlineData(2, 2)]
    public void Levels_before_a_row_are_completed_together(int place, int completed)
    {
        // The named row is left out: place 2 completes rows 0 and 1 and ends at row 1, place 0
        // completes nothing and leaves Level.NULL as the last level entered.
        story.completeUpToSong(row(place), true);
        Assert.Equal(completed, story.metaSongGroup.getNumComplete());
        Assert.Same(completed == 0 ? Level.NULL : row(completed - 1), story.lastEnteredSong);
    }

    [Fact]
    public void Passing_a_marker_again_keeps_the_deaths_counted_since()
    {
        story.completeUpToSongAndIncluding(row(4), true);
        // Including row 4 makes five completed levels, rows 0 to 4.
        Assert.Equal((5, true), (story.metaSongGroup.getNumComplete(), entry(row(4)).isNewlyCompleted()));
        entry(row(1)).complete(8);
        story.lastEnteredSong = row(1);
        // The second pass goes over levels already won. The 8 deaths of row 1 must stay, while
        // lastEnteredSong moves forward again from row 1 to row 4.
        story.completeUpToSongAndIncluding(row(4), true);
        Assert.Equal((8, row(4)), (entry(row(1)).nbDeaths, story.lastEnteredSong));

        story.clear();
        // The last row of the table has none behind it. Here the call is expected to complete
        // nothing, so the story still counts as new.
        story.completeUpToSongAndIncluding(row(Level.getNum() - 1), true);
        Assert.True(story.isNewGame());
    }

    [Fact]
    public void The_best_rank_stays_and_songs_outside_the_list_have_none()
    {
        var arcade = progress.metaArcadeProgress;
        var song = arcade.metaArcadeNormal.getSongProgressFromOnModel(Level.TUTO_1);
        song.complete(ModelRankEnum.RANK_A);
        song.complete(ModelRankEnum.RANK_B);
        arcade.metaArcadeExpert.getSongProgressFromOnModel(Level.TUTO_1).complete(ModelRankEnum.RANK_S);
        // This level has no entry in the arcade list, so the object handed out must swallow both
        // the rank and the unlocking.
        var outside = arcade.metaArcadeNormal.getSongProgressFromOnModel(Level.FAKE_SONG_PARADISE_CREDITS);
        outside.complete(ModelRankEnum.RANK_S);
        outside.setUnlockedByStory();

        Assert.Equal((ModelRankEnum.RANK_A, false, false), (song.modelRank, outside.isCompleted(), outside.unlockedByStory));
        // Counts over the difficulties: A on normal and S on expert make two, and the later B has
        // not replaced the A.
        Assert.Equal(2, arcade.getNumRankEqualOrHigher(ModelRankEnum.RANK_A));
        Assert.Same(ModelGameDifficultyEnum.EXPERT, arcade.getHighestDiffCompletedForSong(Level.TUTO_1));
        Assert.Same(ModelGameDifficultyEnum.NULL, arcade.getHighestDiffCompletedForSong(Level.TUTO_2));
    }

    [Fact]
    public void The_party_level_counts_requirements_up_to_the_first_that_is_not_met()
    {
        progress.DEBUG_CompleteAllAchievement();
        var menu = progress.metaMainMenuProgress;
        // With everything achieved the level is 11 and the frame one more, 12.
        Assert.Equal((11, 12, true), (menu.getPartyLvl(), menu.getProgressFrame(), menu.canShowDJ()));
        progress.metaPlayerProfile.Clear();
        progress.metaArcadeProgress.clear();
        // Without profile and arcade results some requirement fails, and the counting stops there.
        // That is why getNextRequirement must return one that is not satisfied.
        var reached = menu.getPartyLvl();
        Assert.InRange(reached, 0, 10);
        Assert.False(menu.getNextRequirement().isSatisfied());
        // The locked menu overrides the count and forces level 0.
        menu.hasUnlockedPartyMainMenu = false;
        Assert.Equal(0, menu.getPartyLvl());
    }

    [Theory]
    [InlineData(0, 1, false, false)]
    [InlineData(1, 105, false, false)]
    [InlineData(9, 820, true, false)]
    [InlineData(11, 1024, false, true)]
    [InlineData(12, 1, false, true)]
    public void The_menu_shows_the_last_party_level(int level, int frame, bool isBeforeGuitar, bool isGuitar)
    {
        var shown = progress.metaRewardAnimation;
        shown.lastPartyLevel = level;
        // Level 12 lies beyond the frames and falls back to frame 1, yet the guitar theme still
        // plays.
        Assert.Equal((frame, isBeforeGuitar, isGuitar), (shown.getMainMenuProgressFrame(), shown.isJustBeforeGuitar(), shown.isGuitarThemePlaying()));
    }

    [Fact]
    public void Unlocked_songs_are_told_once_each()
    {
        // Built for what its constructor sets up; the object itself is not used.
        _ = new GameLoop(new Host(new HostOptions { HasWindow = false }));
        VersionInfo.useSave = false;
        // 2500 dashes are enough for two songs. Each call reports one of them and remembers it in
        // shownUnlockedSong, so the third call finds nothing.
        progress.metaPlayerProfile.numChallengeDash = 2500;
        var shown = progress.metaRewardAnimation;
        Assert.True(shown.CheckNewUnlockedSong(null));
        Assert.True(shown.CheckNewUnlockedSong(null));
        Assert.False(shown.CheckNewUnlockedSong(null));
        Assert.Equal([Level.EXTRA_1.id!, Level.EXTRA_2.id!], shown.shownUnlockedSong);
    }

    [Fact]
    public void A_playlist_goes_round_and_sorts_by_what_players_did()
    {
        var list = new MetaPlayList([Level.TUTO_1, Level.TUTO_2, Level.TUTO_3]);
        // Four steps through three songs go 0, 1, 2, 0, 1 and end at TUTO_2.
        for (var i = 0; i < 4; i++) list.setIndexToNext();
        Assert.Same(Level.TUTO_2, list.getSongOfIndex());
        list.sortByIsSelected(new MetaPlayList([Level.TUTO_3]));
        Assert.Same(Level.TUTO_3, list.getSongAt(0));
        progress.metaArcadeProgress.metaArcadeHard.getSongProgressFromOnModel(Level.TUTO_3).complete(ModelRankEnum.RANK_C);
        // Completed songs go to the end, and one difficulty is enough: TUTO_3 was won on hard
        // alone.
        list.sortByCompletion();
        Assert.Same(Level.TUTO_3, list.getSongAt(2));
        list.toggleSong(Level.TUTO_1);
        // The first toggle removes the song and the second appends it, so it comes back at the end
        // and the count stays three.
        list.toggleSong(Level.TUTO_1);
        Assert.Equal((Level.TUTO_1, 3), (list.getSongAt(2), list.getNumSongs()));

        list.clear();
        // An empty list has nowhere to go: the index stays 0 and the current song is Level.NULL.
        list.setIndexToNext();
        Assert.Equal((0, Level.NULL), (list.indexOfCurrentSong, list.getSongOfIndex()));
    }
}
