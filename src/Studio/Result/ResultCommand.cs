/*
 * Computes what a challenge would pay, from typed ranks and ribbons instead of played songs. Judge
 * splits the words into songs, then gives each song's ribbons to the pending level of one shared
 * run, judges it, completes it and prints it. Experience and the total follow after the last song.
 * Players, difficulty and rewinds are put into the game's global managers beforehand, as a real
 * run would have them.
 */
namespace Qvx.Studio;

/// <summary>
/// Judges a run from a few words: a rank and ribbons for each player, and "then" between songs, as in "S,NoDash B,Rescue2 then A A".
/// </summary>
public static class ResultCommand
{
    const string NEXT_SONG = "then";

    public static int run(string[] args) => Judge(args, Console.Out);

    /// <summary>
    /// Returns 2 with the help when a song has no player or more than four, 1 at an unknown word,
    /// and 0 otherwise.
    /// </summary>
    public static int Judge(string[] args, TextWriter output)
    {
        var songs = songsOf(args.names());
        if (songs.Exists(players => players.Count is 0 or > 4))
        {
            output.WriteLine($"result RANK[,RIBBON...] for up to four players [{NEXT_SONG} the next song] [--difficulty normal|hard|expert] [--rewinds N]");
            output.WriteLine("ribbons: " + string.Join(' ', ModelRibbonEnum.ALL.toArray().Select(nameOf)));
            return 2;
        }
        // Must come before the settings below, or it would wipe them out again.
        GameStatics.reset();
        // Seats as many as the fullest song needs: "S A then B" seats two.
        for (var i = 0; i < songs.Max(players => players.Count); i++) PlayerManager.instance.assignControllerToNextPlayer(i);
        MetaGameProgress.instance.modelGameDifficulty = args.difficulty();
        RegisterManager.instance.numRewind = args.number("--rewinds", 0);

        var run = new MetaBeatPointChallengeResult();
        run.startRunNew(ModelArcadeGamePlayTypeEnum.CHALLENGE_LOCAL);
        foreach (var players in songs)
        {
            // The whole song is checked before its first ribbon is given, so find cannot be null
            // below. Songs before it are already printed by then.
            if (players.SelectMany(words => words.Split(',')).FirstOrDefault(word => find(word) == null) is { } unknown)
            {
                output.WriteLine($"There is no rank or ribbon \"{unknown}\"");
                return 1;
            }
            // The index starts at 0, player ids at 1.
            for (var i = 0; i < players.Count; i++)
                foreach (var word in players[i].Split(','))
                    run.pendingLvl!.addRibbonToPlayer(ModelPlayerEnum.getFromPlayerId(i + 1), find(word)!);
            // Judged while still pending, and completed before print, which reads the last
            // completed song.
            judge(run, run.pendingLvl!);
            run.completePendingLvl();
            print(run, output);
        }
        run.applyXpToProgress();
        printTotal(run, output);
        return 0;
    }

    /// <summary>
    /// "S A then B" becomes [S, A] and [B]. There is always at least one list, so no words at all,
    /// or a "then" at the end, leave an empty song that Judge turns down.
    /// </summary>
    static List<List<string>> songsOf(string[] words)
    {
        List<List<string>> songs = [[]];
        foreach (var word in words)
            if (word == NEXT_SONG) songs.Add([]);
            else songs[^1].Add(word);
        return songs;
    }

    /// <summary>In the order in which a song ends.</summary>
    static void judge(MetaBeatPointChallengeResult run, MetaBeatPointsResultForOneLevel level)
    {
        level.CheckVoidRibbon();
        level.CheckNoRewindRibbon();
        if (run.getNumCompleted() > 1)
        {
            level.AddRibbonToAllPlayer(ModelRibbonEnum.RIBBON_COMPLETE_CHALLENGE);
            MetaGameProgress.instance.checkForRankAEverywhere(run);
        }
        // Comes last, so that the ribbons given above are there when the group is judged.
        level.judgeGroup(run);
    }

    static void print(MetaBeatPointChallengeResult run, TextWriter output)
    {
        output.WriteLine($"song {run.getNumCompleted()}");
        foreach (var row in run.getLast()!.listAll)
        {
            if (row.isNull()) continue;
            output.WriteLine($"  {row.playerName}: rank {row.modelRank.getRankLetter()}, {row.bpWhenStartedLevel} + {row.getBPTotal()} beat points");
            foreach (var won in row.listRibbons)
                output.WriteLine($"    {won.getBpRibbon(),3}  {titleOf(won.modelRibbon)}{(won.isTeamBonus() ? " (team)" : "")}");
        }
    }

    static void printTotal(MetaBeatPointChallengeResult run, TextWriter output)
    {
        var coins = ModelCoinEnum.getInBigCoupure((int)run.getBpTotalRun(), new ModelCoinList()).toArray();
        output.WriteLine($"together {run.getBpTotalRun()} beat points, in coins: {string.Join(' ', coins.Select(coin => coin.coinValue))}");
        if (MetaGameProgress.instance.metaPlayerProfile.hasFinishedChallengeWithRankA) output.WriteLine("a challenge with rank A or better in every song");
    }

    static string titleOf(ModelRibbon ribbon) =>
        ribbon.isRankRibbon() ? "rank " + ModelRankEnum.getRankFromRibbon(ribbon).getRankLetter() : $"{ribbon.getTitle()}: {ribbon.getDesc()}";

    /// <summary>
    /// An id such as "ribbon_no_dash" becomes "nodash". The help prints this form and find compares
    /// with it, so what is listed can also be typed.
    /// </summary>
    static string nameOf(ModelRibbon ribbon) => ribbon.id!.Replace("ribbon_", "", StringComparison.Ordinal).Replace("_", "", StringComparison.Ordinal);

    /// <summary>
    /// Ranks are tried before ribbons, and upper or lower case does not matter. A rank yields its
    /// own ribbon, so Judge can add both kinds in the same way; null means neither.
    /// </summary>
    static ModelRibbon? find(string word) =>
        Array.Find(ModelRankEnum.ALL.toArray(), rank => rank.getRankLetter().Equals(word, StringComparison.OrdinalIgnoreCase))?.modelRibbon
        ?? Array.Find(ModelRibbonEnum.ALL.toArray(), ribbon => nameOf(ribbon).Equals(word, StringComparison.OrdinalIgnoreCase));
}
