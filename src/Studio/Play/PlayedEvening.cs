/*
 * Plays a row of songs in one running game and prints, after each song, what its players won. The
 * mode picks a start action, which PlayedLevel calls once the game is up. From then on play
 * advances the game step by step and watches the newest entry of the shared progress: a new entry
 * there means that a song has ended. A last line gives the coins, the steps and the checksum of
 * the whole run.
 */
using System.Globalization;

namespace Qvx.Studio;

/// <summary>Friends who play one song after the other, and what they win.</summary>
static class PlayedEvening
{
    public const string HELP =
        "play --mode challenge|playlist|party [--songs N] [--song NAME] [--players N] [--seed N] [--difficulty NAME] [--idle] [--shots DIR --every MS]";
    const int LONGEST_SONG = 60 * 60 * 15;

    /// <summary>
    /// Asked for anew at each use, so it is the progress of the game that runs now.
    /// </summary>
    static MetaGameProgress progress => MetaGameProgress.instance;

    public static int run(string[] args, string mode, TextWriter output)
    {
        var count = args.number("--songs", MetaBeatPointChallengeResult.SONGS_OF_A_CHALLENGE);
        var difficulty = args.difficulty();
        var only = args.option("--song") is { } name && PlayCommand.find(name) is { } song ? new List<ModelStoryCheckpoint> { song } : null;
        if (only != null) count = 1;
        // Only chosen here, not called: the game that it needs does not exist yet. An unknown mode
        // gives null and ends with the help and 2, before a host is made.
        Action? start = mode switch
        {
            "challenge" => ChallengeLevelScene.startChallenge,
            "playlist" => () => ArcadeLevelScene.StartPractice(only ?? draw(count), difficulty),
            "party" => () => ArcadeLevelScene.StartParty(),
            _ => null,
        };
        if (start == null)
        {
            Console.Error.WriteLine(HELP);
            return 2;
        }
        // all other songs are drawn on the way
        var repertoire = only != null && !args.Contains("--idle") ? new Repertoire(Repertoire.Rehearse(only, difficulty)) : null;
        using var host = PlayCommand.createHost(args);
        // PlayedLevel calls this at the end of its constructor, after start-up and seeding, so
        // draw comes after the seed is set.
        var game = new PlayedLevel(host, () =>
        {
            MathFlash.refill();
            VersionInfo.DEBUG_UnlockAllSongs = true;
            start();
        }, difficulty, args.number("--players", 4), args.number("--seed", 1), args.Contains("--idle"), repertoire);
        var album = args.option("--shots") is { } folder ? new Album(folder) : null;
        var every = args.number("--every", 2000) * Host.STEPS_A_SECOND / 1000;
        play(game, count, output, () =>
        {
            if (album != null && game.Steps % every == 0)
                album.Add(game.Steps.ToString("000000", CultureInfo.InvariantCulture), host.Window!.ReadPixels(host.Canvas));
        });
        album?.Close();
        output.WriteLine($"{(game.IsGameOver ? "game over, " : "")}{progress.metaPlayerProfile.bp} coins in all, {game.Steps} steps, checksum {game.Checksum}");
        return 0;
    }

    static List<ModelStoryCheckpoint> draw(int count)
    {
        // Shuffles a list of its own, not the shared one. The smaller number below keeps the range
        // inside the list: 50 wanted out of 30 gives 30.
        var songs = new MetaPlayList([.. ModelStoryCheckpointEnum.ALL_MULTI]);
        songs.randomizeOrder();
        return songs.modelSongList[..Math.Min(count, songs.getNumSongs())];
    }

    /// <summary>Until the songs are over, or lost.</summary>
    static void play(PlayedLevel game, int count, TextWriter output, Action afterStep)
    {
        // Whatever result is there before the first step counts as known, so only songs that end
        // from here on are told.
        var last = progress.metaBeatPointResult.getLast();
        // The limit is one sum for the whole evening: three songs may take 162000 steps together,
        // however they share them.
        for (int songs = 0, end = LONGEST_SONG * count; !game.IsOver && game.Steps < end;)
        {
            game.Step();
            afterStep();
            if (progress.metaBeatPointResult.getLast() is not { } result || result == last) continue;
            last = result;
            tell(output, ActorNormalLevelLogic.getNormalLevelLogic()!.modelSong, result);
            if (++songs == count) return;
        }
    }

    static void tell(TextWriter output, ModelStoryCheckpoint song, MetaBeatPointsResultForOneLevel result)
    {
        output.WriteLine(song.name);
        foreach (var row in result.listAll)
        {
            if (row.isNull()) continue;
            // Rank ribbons are left out, since the letter in the row already tells the rank.
            var ribbons = row.listRibbons.Where(won => !won.modelRibbon.isRankRibbon()).Select(won => won.modelRibbon.getTitle());
            output.WriteLine(string.Create(CultureInfo.InvariantCulture,
                $"  {row.getPlayerName(),-10} {row.modelRank.getRankLetter()}  {row.getBPTotal(),3} coins  {string.Join(", ", ribbons)}"));
        }
    }
}
