using System.Globalization;

namespace Qvx.Studio;

/// <summary>
/// Plays songs again with other free numbers and another hero, and compares what hurts: friends on several machines must meet the same fight.
/// </summary>
static class SameCommand
{
    /// <summary>Cells of the view that something may be moved by, and how many more must differ for how long.</summary>
    const int SHAKE = 2, LEAST_CELLS = 4, LEAST_STEPS = 4;

    public static int run(string[] args)
    {
        // here, so that not every process tells it
        _ = LevelNames.Pick(args.names());
        var problems = (args.Contains("--part") ? ofPart(args) : LevelChecks.All("same", args.names())).ToArray();
        foreach (var problem in problems) Console.WriteLine((args.Contains("--part") ? SurveyCommand.PROBLEM : "") + problem);
        if (!args.Contains("--part")) Console.WriteLine(problems.Length == 0 ? "The same attacks on every machine" : $"{problems.Length} songs differ");
        return args.Contains("--part") || problems.Length == 0 ? 0 : 1;
    }

    static IEnumerable<string> ofPart(string[] args)
    {
        GameStatics.init();
        int part = args.number("--part", 0), parts = args.number("--parts", 1), at = 0;
        foreach (var level in LevelNames.Pick(args.names()))
            if (at++ % parts == part && Difference(StageRecord.PlayTwice(level, args.Contains("--hard"))) is { } problem)
                yield return problem;
    }

    /// <summary>Null if both are the same fight.</summary>
    public static string? Difference((StageRecord Here, StageRecord There) plays)
    {
        var (here, there) = plays;
        var kinds = new Dictionary<string, (int Steps, int First)>();
        // who touches the last line first ends the song for all
        var end = here.Checkpoints.LastOrDefault(float.MaxValue) - ModelSpawnEnum.CHECKPOINT.getWarningDefault();
        for (var step = 1; step < Math.Min(here.Steps, there.Steps) - 1 && here.MsAt(step) < end; step++)
        {
            note(here, there, step);
            note(there, here, step);
        }
        var found = kinds.Where(kind => kind.Value.Steps >= LEAST_STEPS).OrderBy(kind => kind.Value.First).ToArray();
        return found.Length == 0 ? null : $"{here.Name}: not the same on every machine: " + string.Join(", ", found.Select(kind =>
            string.Create(CultureInfo.InvariantCulture, $"{kind.Key} from {here.MsAt(kind.Value.First) / 1000:0.0} s on")));

        void note(StageRecord one, StageRecord other, int step)
        {
            foreach (var kind in one.OnlyHere(step, other, step, SHAKE, LEAST_CELLS).Select(figure => one.Figures[figure].Kind).Distinct())
                kinds[kind] = kinds.TryGetValue(kind, out var known) ? (known.Steps + 1, known.First) : (1, step);
        }
    }
}
