/*
 * Draws every art document, checks texts, levels, sounds and music, and gathers what each of them
 * reports in one list of problems. The list decides the exit code: 0 when it is empty, otherwise
 * 1. Generated symbols are only counted and do not fail the check.
 */
using Qvx.Assets;

namespace Qvx.Studio;

/// <summary>Fails on content that would break the game, and says how far the art is.</summary>
static class CheckCommand
{
    public static int run(string[] args)
    {
        GameStatics.init();
        var problems = new List<string>();
        int drawn = 0, generated = 0;
        foreach (var row in ArtBook.Documents)
        {
            // The drawing is thrown away; only its report is used here.
            ArtBook.Draw(row, out var report);
            problems.AddRange(report.Problems);
            drawn += report.Drawn;
            generated += report.Generated.Count;
            if (report.Generated.Count == 0) continue;
            var names = args.Contains("--names") ? ": " + string.Join(" ", report.Generated) : "";
            Console.WriteLine($"{row.id}: {report.Drawn} drawn, {report.Generated.Count} generated{names}");
        }
        problems.AddRange(TextBook.Check());
        // The array makes the lazy query run once: its length is asked again below, and each
        // further pass would write all levels anew.
        var slips = LevelRules.Check().ToArray();
        problems.AddRange(slips);
        // what is written wrongly may never end
        if (slips.Length == 0) problems.AddRange(LevelChecks.All());
        // Sounds and levels are held against the books by name, so a missing one is found without
        // rendering anything.
        problems.AddRange(ModelSoundEnum.ALL.toArray().Where(row => !SoundBook.Names.Contains(row.id)).Select(row => $"no sound for {row.id}"));
        problems.AddRange(LevelBundles.Levels().Where(level => !ScoreBook.Names.Contains(level.Track)).Select(level => $"no music for {level.Track}"));
        foreach (var problem in problems) Console.Error.WriteLine(problem);
        Console.WriteLine($"{drawn} symbols drawn, {generated} generated from their contracts");
        Console.WriteLine(problems.Count == 0 ? "The content is sound" : $"{problems.Count} problems");
        return problems.Count == 0 ? 0 : 1;
    }
}
