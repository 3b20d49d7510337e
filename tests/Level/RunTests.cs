/*
 * Plays whole runs of practice, party and challenge with two players and checks the order of
 * songs, the ranks and ribbons, and what follows the last song. A test starts a mode on MainGame,
 * goes to a song with NextSong, acts through pads, hits or kills, and ends the song with
 * FinishSong. What came of it is read from the MetaGameProgress singleton and from the director in
 * charge. The static properties look both up anew at each read, so a director kept in a local may
 * be an old one after a restart.
 */
using Level = Qvx.Game.ModelStoryCheckpointEnum;

namespace Qvx.Tests.Levels;

/// <summary>Song after song, with short songs without attacks.</summary>
public sealed class RunTests : IDisposable
{
    readonly LevelGame game = new(players: 2);

    static MetaGameProgress progress => MetaGameProgress.instance;
    static MetaBeatPointChallengeResult run => progress.metaBeatPointResult;
    /// <summary>
    /// A plain cast, made at each read: it throws when the director in charge is of another type,
    /// so read it only once a mode of this kind runs.
    /// </summary>
    static ActorArcadeLevelLogic arcade => (ActorArcadeLevelLogic)LevelGame.Director;
    static ActorChallengeLevelLogic challenge => (ActorChallengeLevelLogic)LevelGame.Director;

    public void Dispose() => game.Dispose();

    [Fact]
    public void A_playlist_plays_its_songs_in_order_with_results_and_comes_back_to_the_list()
    {
        List<ModelStoryCheckpoint> songs = [Level.TUTO_2, Level.VOLCAN_ENTRY_1];
        MainGame.instance.StartPractice(songs, ModelGameDifficultyEnum.HARD);
        foreach (var song in songs)
        {
            Assert.Equal(song, game.NextSong());
            game.FinishSong();
            game.RunUntil(LevelGame.IsShown<UI_ChallengeResultBase>, "the results", 600);
            // Looked up under hard, the difficulty given to StartPractice; a rank stored under
            // another one would not be found here.
            Assert.Equal(ModelRankEnum.RANK_S, progress.metaArcadeProgress.metaArcadeHard.getSongProgressFromOnModel(song).modelRank);
            // Returns only when the results are gone, so the next round cannot take this screen
            // for its own.
            hurry();
        }
        Assert.True(progress.metaPlayerProfile.bp > 0);
        game.RunUntil(LevelGame.IsShown<UI_Practice>, "the list of songs", 1200);
        Assert.Equal(2, songs.Count);
    }

    /// <summary>Whoever presses and presses is soon through.</summary>
    void hurry()
    {
        // Each pass presses both pads and runs 30 steps, so three passes are at least 90 steps.
        // Fewer than three would mean that the results vanish before anyone can read them. The cap
        // of 40 only ends the loop when the screen never closes, and as 40 lies outside the range,
        // that fails too.
        var presses = 0;
        for (; LevelGame.IsShown<UI_ChallengeResultBase>() && presses < 40; presses++)
        {
            game.Press(1, PadButton.South);
            game.Press(2, PadButton.South);
            game.Run(30);
        }
        Assert.InRange(presses, 3, 25);
    }

    [Theory]
    [InlineData(false)]
    [InlineData(true)]
    public void A_song_that_is_restarted_begins_anew_with_all_rewards_open(bool isGhost)
    {
        MainGame.instance.StartPractice([Level.TUTO_2], ModelGameDifficultyEnum.NORMAL);
        game.NextSong();
        game.Run(300);
        if (isGhost) game.Kill(1);
        else game.Hit(1);
        game.Run(60);
        // The player who joins late in a test further down carries this ribbon and ends with
        // RANK_C. The RANK_S expected below therefore shows that the restart threw the pending
        // result away.
        run.pendingLvl!.addRibbonToPlayer(ModelPlayerEnum.PLAYER_2, ModelRibbonEnum.RIBBON_LATE_TO_THE_PARTY);
        arcade.restartSong();
        // The restart rewinds the music first; position and heroes are read only when that is
        // done.
        game.RunUntil(() => !arcade.logicRewindMusic.isRewinding(), "back at the beginning", 600);
        Assert.True(arcade.music!.sfxViewDynamic.position < 1500);
        Assert.Equal(2, arcade.logicPlayers.getNumNotDestroyed());
        game.FinishSong();
        // Only the first two rows are compared, as many as the game has players.
        Assert.All(run.getLast()!.listAll[..2], row => Assert.Equal((ModelRankEnum.RANK_S, 0u), (row.modelRank, row.bpWhenStartedLevel)));
    }

    [Fact]
    public void Whoever_moves_up_reads_at_the_end_what_he_has_done_himself()
    {
        MainGame.instance.StartPractice([Level.TUTO_2, Level.VOLCAN_ENTRY_1], ModelGameDifficultyEnum.NORMAL);
        game.NextSong();
        // Belongs to the player who is about to leave. The final 0 shows that the row now tells of
        // the one who moved up, and not of the seat.
        run.pendingLvl!.metaPlayer1.bpWhenStartedLevel = 500;
        // Seat 1 has 3 checkpoints and a dash, seat 2 has 4 and no dash. If the records did not
        // move along with the player, seat 1 would still own the dash and miss RIBBON_NODASH.
        for (var i = 0; i < 3; i++) RegisterManager.instance.RegisterCheckpoint(ModelPlayerEnum.PLAYER_1, false);
        for (var i = 0; i < 4; i++) RegisterManager.instance.RegisterCheckpoint(ModelPlayerEnum.PLAYER_2, false);
        RegisterManager.instance.RegisterDash(ModelPlayerEnum.PLAYER_1);
        PlayerManager.instance.getFirstPlayer().unassignController(false);
        game.Kill(1);
        game.Kill(2);
        game.RunUntil(() => !arcade.logicRewindMusic.isRewinding(), "the song goes on", 600);
        Assert.Equal(1, arcade.logicPlayers.getNumNotDestroyed());
        game.FinishSong();
        var won = arcade.ribbonManager!.allRibbons.Where(ribbon => ribbon.isCompleted && ribbon.isOwn(ModelPlayerEnum.PLAYER_1));
        // The smaller set comes first: other ribbons may be won as well.
        Assert.Superset(
            new HashSet<ModelRibbon> { ModelRibbonEnum.RIBBON_NODASH, ModelRibbonEnum.RIBBON_FIRST }, won.Select(ribbon => ribbon.ribbonToUnlock).ToHashSet());
        Assert.Equal(0u, run.getLast()!.metaPlayer1.bpWhenStartedLevel);
    }

    [Fact]
    public void In_a_party_the_dead_float_and_come_back_and_every_song_comes_once()
    {
        List<ModelStoryCheckpoint> songs = [Level.TUTO_2, Level.VOLCAN_ENTRY_1, Level.TUTO_3];
        Assert.False(game.PlaysBehind);
        MainGame.instance.StartParty(songs, true);
        List<ModelStoryCheckpoint> played = [game.NextSong()];
        game.Kill(1);
        game.Kill(2);
        // With both down no rewind begins here. The song goes on with two ghosts until the heroes
        // are back.
        Assert.False(arcade.logicRewindMusic.isRewinding());
        Assert.True(game.PlaysBehind);
        Assert.Equal(2, GameScene.instance.itemManager.appendAllInstanceOf<HeroGhost>([]).Count);
        game.RunUntil(() => arcade.logicPlayers.getNumNotDestroyed() == 2, "both are back", 700);
        // The start of the loop finishes the first song, which is already in the list; each pass
        // then adds a song and finishes it. Three songs make three calls of each method.
        for (game.FinishSong(); played.Count < songs.Count; game.FinishSong()) played.Add(game.NextSong());
        // The order is left open. As exactly three were played, equal sets of three also mean that
        // none came twice.
        Assert.Equal(songs.ToHashSet(), played.ToHashSet());
        game.RunUntil(LevelGame.IsShown<UI_Practice>, "the list of songs", 1200);
        Assert.False(game.PlaysBehind);
        Assert.Equal(0u, progress.metaPlayerProfile.bp);
    }

    [Fact]
    public void A_party_from_the_menu_begins_again_when_it_has_played_everything()
    {
        MainGame.instance.StartParty();
        game.NextSong();
        // The song that is playing has already left the list, hence the one more.
        Assert.Equal(Level.ALL_MULTI.toArray().Count(song => song.isUnlockedInPlaylist()), arcade.partyList.Count + 1);
        // Spares playing all the others: a song found in the list later can only come from a new
        // filling.
        arcade.partyList.Clear();
        game.FinishSong();
        game.NextSong();
        Assert.NotEmpty(arcade.partyList);
    }

    [Fact]
    public void A_challenge_is_two_voted_songs_and_a_boss_and_then_the_next_run()
    {
        MainGame.instance.StartChallenge();
        game.RunUntil(() => challenge.allChallengesSongs.Count == 8, "a run is drawn", 60);
        // A copy, because the director's own list shrinks during the run and the second song would
        // be sought in what is left.
        var offered = challenge.allChallengesSongs.ToArray();
        var boss = challenge.challengeBossSong;
        for (var i = 1; i <= 3; i++)
        {
            var song = game.NextSong();
            if (i < 3) Assert.Contains(song, offered);
            else Assert.Equal(boss, song);
            // Counted for two players: 86 ribbons in a voted song, 82 with the boss.
            Assert.Equal(2 * (i < 3 ? 43 : 41), challenge.ribbonManager!.allRibbons.Count);
            game.FinishSong();
            Assert.Equal((i, i == 3), (run.list.Count, run.getLast()!.metaPlayer2.hasRibbon(ModelRibbonEnum.RIBBON_COMPLETE_CHALLENGE)));
            // Each vote uses up three songs: 8, then 5, then 2. The boss is kept apart from this
            // list, so the third round is left out.
            if (i < 3) Assert.Equal(8 - 3 * i, challenge.allChallengesSongs.Count);
        }
        Assert.Equal(1, progress.metaPlayerProfile.numChallengeCompleted);
        game.NextSong();
        Assert.Equal((0, 0), (challenge.GetChallengeProgression(), run.list.Count));
        Assert.NotEqual(boss, challenge.challengeBossSong);
    }

    [Fact]
    public void A_lost_challenge_starts_anew_and_is_remembered()
    {
        MainGame.instance.StartChallenge();
        game.NextSong();
        game.FinishSong();
        game.NextSong();
        // Kept in a local, as the property yields the new director after the restart and the two
        // are compared below.
        var lost = challenge;
        // With 1 left, a single wipe is enough to bring the end of the game.
        lost.logicRewindMusic.rewindLeft = 1;
        game.Kill(1);
        game.Kill(2);
        game.RunUntil(LevelGame.IsShown<UI_Challenge_GameOver>, "the game is over", 900);
        game.Run(130);
        game.Press(1, PadButton.South);
        game.NextSong();
        Assert.NotSame(lost, challenge);
        Assert.Equal(0, challenge.GetChallengeProgression());
        // Read from the pending result of the new run: the loss is carried over into its first
        // song.
        Assert.True(run.pendingLvl!.metaPlayer1.hasRibbon(ModelRibbonEnum.RIBBON_GAMEOVER));
    }

    [Fact]
    public void Who_joins_in_the_middle_of_a_song_wins_one_ribbon_and_the_next_time_all()
    {
        MainGame.instance.StartChallenge();
        game.NextSong();
        // Added after the two pads of the game, so it is pressed as number 3. One step runs before
        // the press, with the pad already plugged in.
        game.Pads.Add(Input.ConnectScriptedPad());
        game.Run(1);
        game.Press(3, PadButton.South, 2);
        game.RunUntil(() => Hero.getHeroFromModelPlayer(ModelPlayerEnum.PLAYER_3) != null, "the third hero", 600);
        game.RunUntil(() => !LevelGame.IsShown<UI_NewPlayer>(), "the song picks up its speed", 900);
        game.FinishSong();
        var late = run.getLast()!.metaPlayer3;
        Assert.Equal(ModelRankEnum.RANK_C, late.modelRank);
        // Compares the whole sequence: these two ribbons in this order, and no other beside them.
        Assert.Equal([ModelRibbonEnum.RIBBON_LATE_TO_THE_PARTY, ModelRibbonEnum.RIBBON_RANK_C], late.listRibbons.Select(won => won.modelRibbon));
        game.NextSong();
        game.FinishSong();
        Assert.Equal(ModelRankEnum.RANK_S, run.getLast()!.metaPlayer3.modelRank);
    }

    [Theory]
    [InlineData(30)]
    [InlineData(150)]
    public void A_song_that_is_over_falls_silent_also_when_a_friend_joins(int stepsAfterItsEnd)
    {
        MainGame.instance.StartChallenge();
        game.NextSong();
        // Taken before the end, since it is this very object that must be destroyed, whatever the
        // director plays by then.
        var music = challenge.music!;
        game.PlayToLastCheckpoint();
        game.Run(stepsAfterItsEnd);
        game.Pads.Add(Input.ConnectScriptedPad());
        game.Run(1);
        game.Press(3, PadButton.South, 2);
        game.Run(130);
        Assert.True(music.destroyed);
        Assert.False(LevelGame.IsShown<UI_NewPlayer>());
        Assert.Equal(1, GameSpeed.speed);
        Assert.NotNull(LevelGame.Hero(3));
    }

    [Fact]
    public void Between_the_songs_of_a_run_the_music_begins_at_its_drop()
    {
        MainGame.instance.StartChallenge();
        game.Run(10);
        // A position above 12,000 after only ten steps shows that the music was started there and
        // not at 0.
        Assert.InRange(challenge.logicChallengeMusicLoop.previewSfx!.getPosition(), 12_100, 12_500);
    }

    /// <summary>Draws from a seed of its own, as the computers of a room do.</summary>
    sealed class SeededRun(int seed) : ActorChallengeLevelLogic
    {
        public override int GetInitialChallengeSeed() => seed;
        /// <summary>
        /// Moves on with the songs: seed 7 gives 7, 8, 9 while 0, 1, 2 songs are played.
        /// </summary>
        public override int GetChallengeSeed() => seed + numSongsPlayed;

        /// <summary>
        /// The boss comes first and the eight songs after him, on which the tests rely with [0] and
        /// [1..]. Calling it again on the same object draws a further run.
        /// </summary>
        public string[] Draw()
        {
            InitializeChallenge();
            return [challengeBossSong.id!, .. allChallengesSongs.Select(song => song.id!)];
        }
    }

    [Fact]
    public void The_same_seed_gives_the_same_run()
    {
        var first = new SeededRun(12_345).Draw();
        Assert.Equal(first, new SeededRun(12_345).Draw());
        Assert.NotEqual(first, new SeededRun(12_346).Draw());
        // reckoned by hand: other computers must come to the same
        Assert.Equal(
            "paradise_Boss extraUpdate_1_4_2 extraQZUpdate_1 extra4 extra8 yorv_pelaxin_4 yorv_pelaxin_1 extra9 industryPart1_2", string.Join(" ", first));
        Assert.Equal(9, first.Distinct().Count());
        Assert.Equal(9, new SeededRun(0).Draw().Distinct().Count());
        Assert.All(first[1..], id => Assert.False(Level.getFromId(id).isBossBattle()));
    }

    [Fact]
    public void Every_boss_comes_before_one_comes_again()
    {
        // One director draws all the runs, so it can know which bosses have been. A new one with
        // the same seed would begin with the same boss each time, as the test above shows.
        var director = new SeededRun(7);
        var bosses = Level.ALL_MULTI.toArray().Count(song => song.isBossBattle());
        Assert.Equal(bosses, Enumerable.Range(0, bosses).Select(_ => director.Draw()[0]).Distinct().Count());
    }
}
