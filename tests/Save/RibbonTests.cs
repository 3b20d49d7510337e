/*
 * Pins the numbers, ids and points of the ribbon and rank tables, because a changed number would
 * give old saves and other players a different ribbon. Lookups are made by number and by id, and
 * both must end at the same row object. Numbers without a row lead to a null row with an empty id
 * and no points. The remaining checks cover the subset for one player, the random choice from it,
 * and the values derived from ranks.
 */
using static Qvx.Game.ModelRibbonEnum;

namespace Qvx.Tests.Save;

/// <summary>Saves and peers know ribbons and ranks by their numbers.</summary>
public class RibbonTests
{
    public RibbonTests() => GameStatics.reset();

    [Theory]
    [InlineData(1, "ribbon_teamBonusStrangers", 10)]
    [InlineData(6, "ribbon_rankC", 1)]
    [InlineData(12, "ribbon_NoDash", 10)]
    [InlineData(14, "ribbon_Dream_Team", 8)]
    [InlineData(24, "ribbon_ResurectAll", 5)]
    [InlineData(31, "ribbon_First", 4)]
    [InlineData(40, "ribbon_Supervisor", 1)]
    [InlineData(47, "ribbon_GameOver", 7)]
    [InlineData(58, "ribbon_Rescue10", 10)]
    [InlineData(0, "", 0)]
    [InlineData(59, "", 0)]
    [InlineData(255, "", 0)]
    public void Ribbons_keep_their_numbers(byte number, string id, uint points)
    {
        var ribbon = getFromRibbonId(number);
        Assert.Equal((id, points), (ribbon.id, ribbon.ribbonExp));
        Assert.Same(ribbon, getFromId(id));
        // Skipped for the null row, which 0, 59 and 255 share and which cannot carry all three
        // numbers.
        if (!ribbon.isNull) Assert.Equal(number, ribbon.ribbonId);
    }

    [Fact]
    public void A_challenge_of_one_asks_only_for_what_one_can_do()
    {
        byte[] alone = [1, 2, 3, 4, 5, 6, 7, 8, 9, 10, 12, 13, 15, 16, 17, 20, 21, 22, 28, 38, 39, 46];
        // Compares the order as well as the content, so moving a row within the list fails too.
        Assert.Equal(alone, SINGLE_PLAYER.toArray().Select(ribbon => ribbon.ribbonId));
        Assert.Equal(58, MULTI_PLAYER.length);
        Assert.Equal([1, 2, 3, 4, 5, 10, 14, 47], ALL.toArray().Where(ribbon => ribbon.isTeamBonus).Select(ribbon => (int)ribbon.ribbonId));
        // The draw depends on the number passed in: the same number gives the same ribbon, as the
        // next line checks.
        for (var played = 0; played < 200; played++) Assert.True(SINGLE_PLAYER.contains(GetRandomRibbon(played)));
        Assert.Same(GetRandomRibbon(3), GetRandomRibbon(3));
    }

    [Theory]
    [InlineData(0, "completeMultipleDeaths", "C", 1, 2, 14)]
    [InlineData(1, "completeOneDeath", "B", 5, 3, 15)]
    [InlineData(2, "completeNoDeath", "A", 10, 4, 16)]
    [InlineData(3, "completeNoDmg", "S", 20, 5, 17)]
    [InlineData(255, "", "", 0, 1, 1)]
    public void Ranks_keep_their_numbers(byte number, string id, string letter, uint points, int frameOfFirst, int frameOfFourth)
    {
        var rank = ModelRankEnum.getFromNId(number);
        Assert.Equal((id, letter, number), (rank.id, rank.getRankLetter(), rank.nId));
        // Expert triples the points, so rank S brings 60 instead of 20. The null difficulty
        // multiplies by zero.
        Assert.Equal(points * 3, MetaRibbon.createRankRibbonWithDiff(rank, ModelGameDifficultyEnum.EXPERT).getBpRibbon());
        Assert.Equal(0u, MetaRibbon.createRankRibbonWithDiff(rank, ModelGameDifficultyEnum.NULL).getBpRibbon());
        // Player 4 lies twelve frames behind player 1, as with 2 and 14 for rank C. The null rank
        // shows frame 1 for both.
        Assert.Equal(
            (frameOfFirst, frameOfFourth),
            (rank.getRankFrameForPlayer(ModelPlayerEnum.PLAYER_1), rank.getRankFrameForPlayer(ModelPlayerEnum.PLAYER_4)));
        // Every real rank is above the null rank, which is not above itself.
        Assert.Equal(!rank.isNull, rank.isHigher(ModelRankEnum.NULL));
    }
}
