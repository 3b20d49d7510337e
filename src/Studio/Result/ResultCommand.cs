namespace Qvx.Studio;

/// <summary>Judges a level from a few words: a rank and ribbons for each player, as "S,NoDash B,Rescue2".</summary>
static class ResultCommand
{
    public static int run(string[] args)
    {
        var players = args.names();
        if (players.Length is 0 or > 4)
        {
            Console.Error.WriteLine("result RANK[,RIBBON...] for up to four players [--difficulty normal|hard|expert] [--rewinds N]");
            Console.Error.WriteLine("ribbons: " + string.Join(' ', ModelRibbonEnum.ALL.toArray().Select(nameOf)));
            return 2;
        }
        GameStatics.reset();
        for (var i = 0; i < players.Length; i++) PlayerManager.instance.assignControllerToNextPlayer(i);
        MetaGameProgress.instance.modelGameDifficulty = args.difficulty();
        RegisterManager.instance.numRewind = args.number("--rewinds", 0);

        var run = new MetaBeatPointChallengeResult();
        run.startRunNew(ModelArcadeGamePlayTypeEnum.CHALLENGE_LOCAL);
        var level = run.pendingLvl!;
        for (var i = 0; i < players.Length; i++)
            foreach (var word in players[i].Split(','))
            {
                if (find(word) is not { } ribbon)
                {
                    Console.Error.WriteLine($"There is no rank or ribbon \"{word}\"");
                    return 1;
                }
                level.addRibbonToPlayer(ModelPlayerEnum.getFromPlayerId(i + 1), ribbon);
            }
        judge(level);
        run.addLevelComplete(level);
        print(level);
        return 0;
    }

    static void judge(MetaBeatPointsResultForOneLevel level)
    {
        level.CheckNoRewindRibbon();
        level.CheckAllRankARibbon();
        level.CheckRankSAndNoDashAchievement();
        level.CheckLateToPartyRibbon();
        level.CheckVoidRibbon();
        level.CheckZeroRibbon();
        level.SortAllRibbons();
    }

    static void print(MetaBeatPointsResultForOneLevel level)
    {
        foreach (var row in level.listAll)
        {
            if (row.isNull()) continue;
            Console.WriteLine($"{row.playerName}: rank {row.modelRank.getRankLetter()}, {row.getBPTotal()} beat points");
            foreach (var won in row.listRibbons) Console.WriteLine($"  {won.getBpRibbon(),3}  {(won.modelRibbon.isRankRibbon() ? "rank " + row.modelRank.getRankLetter() : $"{won.modelRibbon.getTitle()}: {won.modelRibbon.getDesc()}")}{(won.isTeamBonus() ? " (team)" : "")}");
        }
        var coins = ModelCoinEnum.getInBigCoupure((int)level.getBPTotal(), new ModelCoinList()).toArray();
        Console.WriteLine($"together {level.getBPTotal()} beat points, in coins: {string.Join(' ', coins.Select(coin => coin.coinValue))}");
    }

    static string nameOf(ModelRibbon ribbon) => ribbon.id!.Replace("ribbon_", "", StringComparison.Ordinal).Replace("_", "", StringComparison.Ordinal);

    static ModelRibbon? find(string word) =>
        Array.Find(ModelRankEnum.ALL.toArray(), rank => rank.getRankLetter().Equals(word, StringComparison.OrdinalIgnoreCase))?.modelRibbon
        ?? Array.Find(ModelRibbonEnum.ALL.toArray(), ribbon => nameOf(ribbon).Equals(word, StringComparison.OrdinalIgnoreCase));
}
