/*
 * Checks how ribbons, ranks and points are given to players for one level, and how points are
 * broken into coins. The constructor seats two players in PlayerManager and copies them into the
 * level, since ribbons are addressed by player and land in the slot that player holds. Tests then
 * add ribbons, run one of the clean-up steps of the level (CheckVoidRibbon, SortAllRibbons or
 * CheckLateToPartyRibbon) and read the lists back. The coin tests at the end use no level at all.
 */
using static Qvx.Game.ModelRibbonEnum;

namespace Qvx.Tests.Save;

/// <summary>How a level is judged.</summary>
public class ResultTests
{
    readonly MetaBeatPointChallengeResult run = new() { modelGamePlay = ModelArcadeGamePlayTypeEnum.CHALLENGE_LOCAL };
    readonly MetaBeatPointsResultForOneLevel level = new(ModelGameDifficultyEnum.NORMAL);

    public ResultTests()
    {
        GameStatics.reset();
        // Gives controllers 0 and 1 to the first two players. It must come before the level is set
        // up, which takes its players from the manager.
        for (var i = 0; i < 2; i++) PlayerManager.instance.assignControllerToNextPlayer(i);
        level.setModelAccordingToPlayerManager(run);
    }

    [Fact]
    public void Some_ribbons_make_others_pointless()
    {
        foreach (var ribbon in new[] { RIBBON_NODASH, RIBBON_SLOW_POKE, RIBBON_SOLE_SURVIVOR, RIBBON_TEAM_CARRIER })
            level.addRibbonToPlayer(ModelPlayerEnum.PLAYER_1, ribbon);
        // The rank is added last and changes what the others are worth: slow poke and team carrier
        // disappear. It is missing from the list itself, because a rank is kept in modelRank until
        // the level is over.
        level.addRibbonToPlayer(ModelPlayerEnum.PLAYER_1, RIBBON_RANK_S);
        level.CheckVoidRibbon();
        Assert.Equal([RIBBON_NODASH, RIBBON_SOLE_SURVIVOR], level.metaPlayer1.listRibbons.ConvertAll(won => won.modelRibbon));
    }

    [Fact]
    public void The_best_three_stay_and_those_of_the_team_come_first()
    {
        foreach (var ribbon in new[] { RIBBON_FIRST_BLOOD, RIBBON_DANGERZONE, RIBBON_DEAM_TEAM, RIBBON_NODASH, RIBBON_BFF })
            level.addRibbonToPlayer(ModelPlayerEnum.PLAYER_1, ribbon);
        // Sorting also cuts the list to three. The team ribbon leads even though the no-dash
        // ribbon brings more points, 10 against 8.
        level.SortAllRibbons();
        Assert.Equal([RIBBON_DEAM_TEAM, RIBBON_NODASH, RIBBON_DANGERZONE], level.metaPlayer1.listRibbons.ConvertAll(won => won.modelRibbon));
    }

    [Fact]
    public void A_worse_rank_never_replaces_a_better_one()
    {
        level.addRibbonToPlayer(ModelPlayerEnum.PLAYER_2, RIBBON_RANK_A);
        level.addRibbonToPlayer(ModelPlayerEnum.PLAYER_2, RIBBON_RANK_B);
        Assert.Same(ModelRankEnum.RANK_A, level.getMetaFromPlayer(ModelPlayerEnum.PLAYER_2)!.modelRank);
        // A player who was given no rank stands at C, not at the null rank.
        Assert.Same(ModelRankEnum.RANK_C, level.metaPlayer1.modelRank);
    }

    [Fact]
    public void Whoever_came_late_wins_nothing_else()
    {
        foreach (var ribbon in new[] { RIBBON_LATE_TO_THE_PARTY, RIBBON_BFF, RIBBON_RANK_S }) level.addRibbonToPlayer(ModelPlayerEnum.PLAYER_2, ribbon);
        // Takes away the ribbons beside the late one and sets the rank back from S to C.
        level.CheckLateToPartyRibbon();
        var late = level.getMetaFromPlayer(ModelPlayerEnum.PLAYER_2)!;
        Assert.Equal([RIBBON_LATE_TO_THE_PARTY], late.listRibbons.ConvertAll(won => won.modelRibbon));
        Assert.Same(ModelRankEnum.RANK_C, late.modelRank);
    }

    [Fact]
    public void What_was_won_follows_its_player_when_somebody_comes_and_goes()
    {
        // players 1 and 3 began, 2 comes late and leaves
        PlayerManager.instance.disconnectPlayer(ModelPlayerEnum.PLAYER_2);
        PlayerManager.instance.metaPlayers[2].setController(7);
        // Player 2 is gone, so player 3 moves up into the second slot of the level, and the
        // ribbons below are stored there.
        level.setModelAccordingToPlayerManager(run);
        foreach (var ribbon in new[] { RIBBON_BFF, RIBBON_RANK_S }) level.addRibbonToPlayer(ModelPlayerEnum.PLAYER_3, ribbon);
        level.getMetaFromPlayer(ModelPlayerEnum.PLAYER_3)!.bpWhenStartedLevel = 30;
        PlayerManager.instance.metaPlayers[1].setController(8);
        // Player 2 is back and takes a slot before player 3, whose ribbons, rank and starting
        // points have to move along with him.
        level.setModelAccordingToPlayerManager(run);
        level.addRibbonToPlayer(ModelPlayerEnum.PLAYER_2, RIBBON_LATE_TO_THE_PARTY);
        PlayerManager.instance.disconnectPlayer(ModelPlayerEnum.PLAYER_2);
        // The slots close up again. The late ribbon of player 2 must not stay behind for player 3,
        // who moves into that place.
        level.setModelAccordingToPlayerManager(run);

        var third = level.getMetaFromPlayer(ModelPlayerEnum.PLAYER_3)!;
        Assert.Equal([RIBBON_BFF], third.listRibbons.ConvertAll(won => won.modelRibbon));
        Assert.Equal((ModelRankEnum.RANK_S, 30u), (third.modelRank, third.bpWhenStartedLevel));
    }

    [Fact]
    public void The_rank_counts_as_a_ribbon_only_once_the_level_is_over()
    {
        level.addRibbonToPlayer(ModelPlayerEnum.PLAYER_1, RIBBON_RANK_S);
        // The rank is known already but brings no points yet; addLevelComplete turns it into a
        // ribbon that does.
        Assert.Equal(0u, level.metaPlayer1.getBPTotal());
        run.addLevelComplete(level);
        Assert.Equal(RIBBON_RANK_S.ribbonExp, level.metaPlayer1.getBPTotal());
    }

    /// <summary>
    /// The largest coin that fits is taken first: 629 gives 500, the remaining 129 gives 125, and
    /// the last 4 become four ones. Zero gives no coins.
    /// </summary>
    [Theory]
    [InlineData(0, "")]
    [InlineData(7, "5 1 1")]
    [InlineData(629, "500 125 1 1 1 1")]
    [InlineData(60_000, "50000 10000")]
    public void Points_become_as_few_coins_as_possible(int points, string coins) =>
        Assert.Equal(coins, string.Join(' ', ModelCoinEnum.getInBigCoupure(points, new ModelCoinList()).toArray().Select(coin => coin.coinValue)));

    [Fact]
    public void Every_coin_breaks_into_smaller_ones_of_the_same_worth()
    {
        foreach (var coin in ModelCoinEnum.ALL)
        {
            var parts = coin.extractInSmallerValue(new ModelCoinList()).toArray();
            Assert.Equal(coin.coinValue, parts.Sum(part => part.coinValue));
            // Some ones have to be among the parts, whatever the size of the coin.
            Assert.Contains(parts, part => part.isCoin1());
        }
    }
}
