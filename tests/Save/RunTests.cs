/*
 * Plays runs of several songs without the game around them and checks points, ribbons and the
 * number of songs. A run starts with startRunNew, which provides pendingLvl; ribbons are added to
 * that level, completePendingLvl closes it and applyXpToProgress credits the points to the profile
 * and the bank. The helpers seat and play wrap these steps. Everything hangs on
 * MetaGameProgress.instance and PlayerManager.instance, so players have to be seated before the
 * run starts.
 */
using static Qvx.Game.ModelRibbonEnum;
using PlayType = Qvx.Game.ModelArcadeGamePlayTypeEnum;

namespace Qvx.Tests.Save;

/// <summary>Several songs in a row, and who is credited with what.</summary>
public class RunTests
{
    readonly MetaBeatPointChallengeResult run;

    public RunTests()
    {
        GameStatics.reset();
        // Has to follow the reset, which would otherwise leave the field pointing at the run of a
        // discarded progress.
        run = MetaGameProgress.instance.metaBeatPointResult;
        seat(1, ModelPlayerType.LOCAL);
    }

    static MetaPlayerProfile profile => MetaGameProgress.instance.metaPlayerProfile;
    static uint bank => MetaGameProgress.instance.metaRewardAnimation.bpInBank;
    static ModelPlayer player(int i) => ModelPlayerEnum.getFromPlayerId(i);

    static void seat(int i, ModelPlayerType type)
    {
        var slot = PlayerManager.instance.getFromModel(player(i))!;
        slot.modelPlayerType = type;
        // An online player brings a balance of his own, which must not turn up in the account of
        // this machine.
        if (type.isOnline()) slot.onlinePlayerBp = 1000;
    }

    void play(params (int Player, ModelRibbon Ribbon)[] won)
    {
        foreach (var (i, ribbon) in won) run.pendingLvl!.addRibbonToPlayer(player(i), ribbon);
        // Closing the level comes first, since the rank yields points only from then on and
        // applyXpToProgress would miss them.
        run.completePendingLvl();
        run.applyXpToProgress();
    }

    [Theory]
    [InlineData("challengeLocal", false, 35, 35)]
    [InlineData("playList", false, 35, 35)]
    [InlineData("partyMode", false, 0, 0)]
    [InlineData("challengeOnline", false, 35, 15)]
    [InlineData("challengeOnline", true, 20, 0)]
    public void Beat_points_go_to_the_account_and_those_of_guests_to_the_bank_as_well(string type, bool isSecondElsewhere, uint account, uint banked)
    {
        seat(2, isSecondElsewhere ? ModelPlayerType.ONLINE : ModelPlayerType.LOCAL);
        run.startRunNew(PlayType.getFromId(type));
        // Player 1 gets 10 + 10 points and player 2 gets 10 + 5. Locally all 35 go to both places;
        // online the bank takes the 15 of the guest alone, and a second player elsewhere leaves 20
        // for the account.
        play((1, RIBBON_NODASH), (1, RIBBON_RANK_A), (2, RIBBON_RANK_A), (2, RIBBON_SPEED_KING));
        // The second call must credit nothing, as play has already applied these points.
        run.applyXpToProgress();
        Assert.Equal((account, banked), (profile.bp, bank));
    }

    [Fact]
    public void An_empty_slot_costs_nobody_their_ribbons()
    {
        seat(3, ModelPlayerType.LOCAL);
        run.startRunNew(PlayType.CHALLENGE_LOCAL);
        play((3, RIBBON_BFF), (3, RIBBON_RANK_S));
        var third = run.getLast()!.getMetaFromPlayer(player(3))!;
        Assert.Equal([RIBBON_BFF, RIBBON_RANK_S], third.listRibbons.ConvertAll(won => won.modelRibbon));
        // Slot 2 of the manager is empty, so player 3 is found in the second place of the level.
        Assert.Same(third, run.getLast()!.metaPlayer2);
        // The next level starts with what the first one brought: 20 for rank S and 7 for the other
        // ribbon.
        Assert.Equal(27u, run.pendingLvl!.getMetaFromPlayer(player(3))!.bpWhenStartedLevel);
    }

    [Fact]
    public void Whoever_leaves_wins_nothing_more()
    {
        for (var i = 2; i <= 4; i++) seat(i, ModelPlayerType.LOCAL);
        run.startRunNew(PlayType.CHALLENGE_LOCAL);
        run.pendingLvl!.addRibbonToPlayer(player(4), RIBBON_RANK_S);
        // Players 3 and 4 leave before the song ends, so the rank S of player 4 is lost with him.
        seat(3, ModelPlayerType.NONE);
        seat(4, ModelPlayerType.NONE);
        play();
        Assert.Equal(2, run.getLast()!.getNumPlaying());
        // The two who stayed have rank C by default, one point each.
        Assert.Equal(2u, run.getBpTotalRun());
    }

    [Theory]
    [InlineData("challengeLocal", 3)]
    [InlineData("playList", 5)]
    public void A_run_has_its_number_of_songs(string type, int songs)
    {
        // The playlist gets five songs. A local challenge must ignore them and end after its own
        // three.
        MetaGameProgress.instance.metaLocalMulti.metaPlaylist.feedFrom([.. ModelStoryCheckpointEnum.ALL_MULTI.toArray().Take(5)]);
        run.startRunNew(PlayType.getFromId(type));
        for (var i = 0; i < songs; i++)
        {
            Assert.False(run.isAllLevelsComplete());
            play();
        }
        Assert.True(run.isAllLevelsComplete());
    }

    [Theory]
    [InlineData(0, 0)]
    [InlineData(4, 1)]
    [InlineData(5, 2)]
    [InlineData(6, 0)]
    public void Who_enters_a_run_under_way_has_as_many_songs_behind_it(int played, int completed)
    {
        run.startRunNew(PlayType.CHALLENGE_ONLINE);
        run.updateSongPlayed(played);
        // A run has three songs, so the remainder counts: 4 played means 1 completed, 5 means 2,
        // and 6 begins a new run.
        Assert.Equal(completed, run.getNumCompleted());
    }

    [Theory]
    [InlineData("challengeLocal", true)]
    [InlineData("playList", false)]
    public void A_lost_challenge_is_begun_again_with_a_ribbon(string type, bool isGiven)
    {
        run.startRunNew(PlayType.getFromId(type));
        run.pendingLvl!.hasGameOvered = true;
        // Reads hasGameOvered from the lost level and then sets up a new pendingLvl, which is why
        // the ribbon is looked for there.
        run.startRunCopyLast(PlayType.getFromId(type));
        Assert.Equal(isGiven, run.pendingLvl.metaPlayer1.hasRibbon(RIBBON_GAMEOVER));
        // The second place is empty and must not be given the ribbon.
        Assert.False(run.pendingLvl.metaPlayer2.hasAnyRibbon());
    }

    [Theory]
    [InlineData("S A A", true)]
    [InlineData("S B A", false)]
    [InlineData("A A C", false)]
    public void Rank_A_counts_when_it_was_held_in_every_song(string ranks, bool isHeld)
    {
        run.startRunNew(PlayType.CHALLENGE_LOCAL);
        var ribbons = ranks.Split(' ').Select(letter => ModelRankEnum.ALL.toArray().First(rank => rank.getRankLetter() == letter).modelRibbon).ToArray();
        play((1, ribbons[0]));
        play((1, ribbons[1]));
        // The third level stays pending on purpose: the check has to count it together with the
        // two completed ones. "S A A" passes because S is above A.
        run.pendingLvl!.addRibbonToPlayer(player(1), ribbons[2]);
        MetaGameProgress.instance.checkForRankAEverywhere(run);
        Assert.Equal(isHeld, profile.hasFinishedChallengeWithRankA);
    }

    [Fact]
    public void Playlists_of_ten_and_of_all_bosses_are_noticed()
    {
        var songs = MetaGameProgress.instance.metaLocalMulti.metaPlaylist;
        songs.feedFrom([.. ModelStoryCheckpointEnum.ALL_MULTI.toArray().Where(song => song.isStoryModeBoss())]);
        run.startRunNew(PlayType.PLAYLIST);
        // The number of bosses comes from the level table, so the first value is computed and not
        // written down.
        Assert.Equal((songs.getNumSongs() > 9, true), (run.isPlaylistOf10Songs(), run.isPlaylistOfAllStoryBosses()));
        // Takes one boss away, and the loop then fills up to ten with a level that is no boss. The
        // list is long enough now but no longer holds all bosses.
        songs.remove(songs.getSongAt(0));
        while (songs.getNumSongs() < 10) songs.add(ModelStoryCheckpointEnum.TUTO_1);
        Assert.Equal((true, false), (run.isPlaylistOf10Songs(), run.isPlaylistOfAllStoryBosses()));
        songs.remove(ModelStoryCheckpointEnum.TUTO_1);
        Assert.False(run.isPlaylistOf10Songs());
    }
}
