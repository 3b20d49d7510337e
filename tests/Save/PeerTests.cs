/*
 * Checks what a level accepts from other computers and what the group wins by it. The constructor
 * lets two client players join, gives three players their places and starts an online run, whose
 * pending level the tests work on. Ribbons and ranks go in through receive, stories through hear
 * and late changes through correctFromOnline; the tests then read the rows of the players. The
 * statics are reset before and after each test.
 */
using static Qvx.Game.ModelRibbonEnum;

namespace Qvx.Tests.Save;

/// <summary>Player 1 is here, players 2 and 3 sit at two other computers, which may send anything.</summary>
public sealed class PeerTests : IDisposable
{
    /// <summary>
    /// A client id is the player's number times 11, so the player here is 11. The loop in the
    /// constructor and the call of beginStory go by that.
    /// </summary>
    const ulong SECOND = 22, THIRD = 33;

    readonly Host host = new(new HostOptions { HasWindow = false });
    readonly ActorMultiplayerLevelLogic director;
    readonly MetaBeatPointsResultForOneLevel level;

    public PeerTests()
    {
        GameStatics.reset();
        _ = new GameLoop(host);
        MainGame.instance!.gameSceneManager.loadScene(new GameScene());
        var players = PlayerManager.instance;
        players.AddClientPlayer(new MultiplayerClient { clientId = SECOND, numPlayers = 1, playerName = "Second" });
        players.AddClientPlayer(new MultiplayerClient { clientId = THIRD, numPlayers = 1, playerName = "Third" });
        director = new ActorMultiplayerLevelLogic(2, 1, new MultiplayerRoom(new(), SocketMatchmaker.Instance));
        director.logicPlayers = new LogicMultiplayerPlayers(director);
        for (var i = 1; i <= 3; i++) director.onlineHeros.addPlayer(new MultiplayerClient { clientId = (ulong)i * 11 }, 0, ModelPlayerEnum.getFromPlayerId(i));
        var run = MetaGameProgress.instance.metaBeatPointResult;
        run.startRunNew(ModelArcadeGamePlayTypeEnum.CHALLENGE_ONLINE);
        level = run.pendingLvl!;
    }

    public void Dispose()
    {
        host.Dispose();
        GameStatics.reset();
    }

    /// <summary>
    /// Sends ribbons and a rank for one player, as a packet would. The result is true only when
    /// this packet completes the group while the level is already judged here. Rank 2 is RANK_A.
    /// </summary>
    bool receive(ulong sender, byte player, byte[] ribbons, byte rank = 2) =>
        level.injectRibbonsFromOnline(new() { [player] = [.. ribbons] }, new() { [player] = rank }, sender, director);

    [Fact]
    public void The_group_is_judged_once_everybody_was_heard_and_the_song_is_over_here()
    {
        Assert.False(receive(SECOND, 2, [RIBBON_BFF.ribbonId]));
        Assert.False(receive(THIRD, 3, []));
        // Both peers have been heard, yet neither packet ended the waiting, since the song was
        // still on here. Once the flag is set, the question has to be asked again.
        level.isJudgedHere = true;
        Assert.True(level.GotRibbonFromAllPlayers(director));
        Assert.Equal((true, ModelRankEnum.RANK_A), (level.metaPlayer2.hasRibbon(RIBBON_BFF), level.metaPlayer2.modelRank));
    }

    [Fact]
    public void The_last_peer_to_be_heard_ends_the_waiting()
    {
        level.isJudgedHere = true;
        Assert.False(receive(SECOND, 2, []));
        Assert.True(receive(THIRD, 3, []));
        // The first packet of a peer counts: a second one neither ends the waiting again nor adds
        // its ribbon.
        Assert.False(receive(THIRD, 3, [RIBBON_BFF.ribbonId]));
        Assert.False(level.metaPlayer3.hasAnyRibbon());
    }

    /// <summary>
    /// SECOND speaks for the player here, for the third player, for an empty place and for numbers
    /// that no player has. Client 99 is not in the game but names a player who is.
    /// </summary>
    [Theory]
    [InlineData(SECOND, 1)]
    [InlineData(SECOND, 3)]
    [InlineData(SECOND, 4)]
    [InlineData(SECOND, 0)]
    [InlineData(SECOND, 200)]
    [InlineData(99, 2)]
    public void A_peer_speaks_for_its_own_players_only(ulong sender, byte player)
    {
        receive(sender, player, [RIBBON_BFF.ribbonId], 3);
        Assert.Equal(0, level.getMaxNumRibbonsAwardedToOnePlayer());
        Assert.All(level.listAll, row => Assert.Same(ModelRankEnum.RANK_C, row.modelRank));
        // A refused packet must not count as heard either, or the group could be judged before the
        // real one has come.
        Assert.Empty(level.ReceivedPlayerPacket);
    }

    [Fact]
    public void A_story_of_players_who_are_not_there_takes_nothing_from_others()
    {
        level.beginStory(11, isBoss: false);
        SongStory told = new(), invented = new();
        // Players in a story are numbered within the sender's own computer, so 0 from SECOND is
        // player 2.
        told.add(1000, Deed.Returns, 0);
        told.add(9000, Deed.Rescues, 0, THIRD);
        level.hear(SECOND, told);
        // THIRD has one player, so the numbers 1 to 3 are made up, and client 1 is not in the game
        // at all.
        for (var player = 0; player < 4; player++) invented.add(1000, Deed.Returns, player);
        level.hear(THIRD, invented);
        level.hear(1, invented);
        level.CheckRibbonsAmongFriends();
        Assert.True(level.metaPlayer2.hasRibbon(RIBBON_RESCUE_1));
        Assert.Empty(level.metaPlayer3.listRibbons);
    }

    [Fact]
    public void Unknown_numbers_and_endless_lists_are_dropped()
    {
        // Of the five numbers only RIBBON_FIRST is kept, and only once. There is no rank 77, so
        // RANK_C stays.
        receive(SECOND, 2, [0, 59, 255, RIBBON_FIRST.ribbonId, RIBBON_FIRST.ribbonId], 77);
        Assert.Equal([RIBBON_FIRST], level.metaPlayer2.listRibbons.ConvertAll(won => won.modelRibbon));
        Assert.Same(ModelRankEnum.RANK_C, level.metaPlayer2.modelRank);

        // A list with more entries than there are ribbons is refused as a whole, and its player
        // does not even count as heard.
        receive(THIRD, 3, new byte[ALL.length + 1]);
        Assert.DoesNotContain(ModelPlayerEnum.PLAYER_3, level.ReceivedPlayerPacket);
    }

    [Fact]
    public void Whoever_is_heard_late_changes_what_the_group_has_won()
    {
        var run = MetaGameProgress.instance.metaBeatPointResult;
        // Players 1 and 2 get RANK_A and the same four ribbons, so only player 3 is missing for
        // the ribbon of the group.
        foreach (var row in level.listAll[..2])
        {
            row.setRankAndDifficulty(ModelRankEnum.RANK_A, level.modelGameDiff);
            foreach (var ribbon in new[] { RIBBON_POWER_PLAY, RIBBON_BFF, RIBBON_FIRST, RIBBON_SPEED_KING }) level.addRibbonToPlayer(row.modelPlayer, ribbon);
        }
        level.judgeGroup(run);
        run.completePendingLvl();
        run.applyXpToProgress();
        // Both values are noted after the points have been paid out, so that later corrections can
        // be compared in the profile and in the row.
        var (bp, won) = (MetaGameProgress.instance.metaPlayerProfile.bp, level.metaPlayer1.getBPTotal());
        Assert.False(level.isRibbonAwardedToEveryone(RIBBON_DEAM_TEAM));

        byte[] late = [RIBBON_POWER_PLAY.ribbonId, RIBBON_BFF.ribbonId, RIBBON_FIRST.ribbonId, RIBBON_SPEED_KING.ribbonId];
        // The result names the rows that changed, counted from 0. What player 3 adds changes the
        // rows of players 1 and 2 as well.
        Assert.Equal([0, 1, 2], level.correctFromOnline(new() { [3] = [.. late] }, new() { [3] = ModelRankEnum.RANK_A.nId }, THIRD));
        var rows = level.listAll[..3].Select(row => string.Join(' ', row.listRibbons.Select(ribbon => ribbon.modelRibbon.id))).Distinct();
        // The three rows end up alike: Dream Team has come in, and Power Play and First are no
        // longer listed.
        Assert.Equal("ribbon_Dream_Team ribbon_BFF ribbon_Speed_King ribbon_rankA", Assert.Single(rows));
        // nor does it count again when he takes it back and says it once more
        level.correctFromOnline(new() { [3] = [] }, [], THIRD);
        level.correctFromOnline(new() { [3] = [.. late] }, new() { [3] = ModelRankEnum.RANK_A.nId }, THIRD);
        // The profile has to move by just the difference in the row, although the ribbons were
        // won, taken back and won again.
        Assert.Equal(level.metaPlayer1.getBPTotal() - won, MetaGameProgress.instance.metaPlayerProfile.bp - bp);
        // a rank for half a song is none
        level.correctFromOnline(new() { [3] = [RIBBON_LATE_TO_THE_PARTY.ribbonId] }, new() { [3] = ModelRankEnum.RANK_A.nId }, THIRD);
        Assert.False(level.metaPlayer1.hasRibbon(RIBBON_DEAM_TEAM));
    }

    [Fact]
    public void Whoever_leaves_at_the_results_keeps_the_place_there()
    {
        receive(SECOND, 2, [RIBBON_BFF.ribbonId]);
        receive(THIRD, 3, [RIBBON_FIRST.ribbonId]);
        var run = MetaGameProgress.instance.metaBeatPointResult;
        level.judgeGroup(run);
        run.completePendingLvl();
        var places = level.listAll.Select(row => row.playerName).ToArray();

        PlayerManager.instance.RemoveClientPlayers(new MultiplayerClient { clientId = SECOND });
        // Ribbon and rank are the same as before, so no row is named as changed. The leaving of
        // SECOND must not remove or rename a row either.
        Assert.Empty(level.correctFromOnline(new() { [3] = [RIBBON_FIRST.ribbonId] }, new() { [3] = 2 }, THIRD));
        Assert.Equal(places, level.listAll.Select(row => row.playerName));
    }

    [Fact]
    public void Only_players_of_this_computer_are_told_to_others()
    {
        level.addRibbonToPlayer(ModelPlayerEnum.PLAYER_1, RIBBON_SPEED_KING);
        level.addRibbonToPlayer(ModelPlayerEnum.PLAYER_1, RIBBON_RANK_S);
        level.addRibbonToPlayer(ModelPlayerEnum.PLAYER_2, RIBBON_BFF);
        var (id, ribbons) = Assert.Single(level.getAsDictByteForPacket());
        // The ribbon of player 2 stays out, as that player sits elsewhere. The rank ribbon is not
        // in the list; the rank travels in its own table, as 3.
        Assert.Equal((1, RIBBON_SPEED_KING.ribbonId), (id, Assert.Single(ribbons)));
        Assert.Equal([new(1, 3)], level.getRanksAsDictByteForPacket());
    }
}
