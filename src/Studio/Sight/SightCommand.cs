/*
 * Runs the sight check in one of two ways. With --part it plays its own share of fights and songs
 * through SightRecord and prints each problem behind a prefix; without it, LevelChecks.All yields
 * the problems, which are counted into the exit code.
 */
namespace Qvx.Studio;

/// <summary>Holds what hits against what is drawn, in songs and in the fights on maps.</summary>
static class SightCommand
{
    static readonly string[] FIGHTS = [nameof(ModelMapEnum.MAP_VOLCAN_ELEVATOR), nameof(ModelMapEnum.MAP_CAVERN_ELEVATOR)];

    public static int run(string[] args)
    {
        string[] options = [.. args.SkipWhile(arg => !arg.StartsWith("--", StringComparison.Ordinal))];
        if (args.Contains("--part"))
        {
            foreach (var problem in ofPart(args)) Console.WriteLine(SurveyCommand.PROBLEM + problem);
            // Zero even after problems: here the printed lines tell of them, not the exit code.
            return 0;
        }
        // here, so that not every process tells it
        _ = songsOf(args.names());
        var faults = 0;
        foreach (var problem in LevelChecks.All("sight", args.names(), options))
        {
            faults++;
            Console.WriteLine(problem);
        }
        Console.WriteLine(faults == 0 ? "What hits is seen, and what is seen hits" : $"{faults} faults");
        return faults == 0 ? 0 : 1;
    }

    static ModelStoryCheckpoint[] songsOf(string[] names)
    {
        string[] songs = [.. names.Except(FIGHTS, StringComparer.OrdinalIgnoreCase)];
        // Naming only fights must not bring in songs: one fight leaves no song but one name, so
        // nothing is picked.
        return songs.Length == 0 && names.Length > 0 ? [] : LevelNames.Pick(songs);
    }

    static IEnumerable<string> ofPart(string[] args)
    {
        GameStatics.init();
        // One counter runs through both loops, so each part needs the same names and difficulties.
        // With 2 parts and no names, part 1 takes the second fight, then the first song on hard.
        int part = args.number("--part", 0), parts = args.number("--parts", 1), at = 0;
        var (names, shots) = (args.names(), args.option("--shots"));
        bool[] difficulties = args.Contains("--hard") ? [true] : args.Contains("--normal") ? [false] : [false, true];
        foreach (var fight in FIGHTS.Where(fight => names.Length == 0 || names.Contains(fight, StringComparer.OrdinalIgnoreCase)))
            if (at++ % parts == part)
                foreach (var problem in SightRecord.OfFight(fight, shots).Problems())
                    yield return problem;
        foreach (var level in songsOf(names))
            foreach (var isHard in difficulties)
                if (at++ % parts == part)
                    foreach (var problem in SightRecord.OfSong(level, isHard, shots).Problems())
                        yield return problem;
    }
}
