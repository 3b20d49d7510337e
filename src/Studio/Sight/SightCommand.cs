namespace Qvx.Studio;

/// <summary>Holds what hits against what is drawn.</summary>
static class SightCommand
{
    public static int run(string[] args)
    {
        GameStatics.init();
        int part = args.number("--part", 0), parts = args.number("--parts", 1), at = 0, faults = 0;
        foreach (var level in LevelNames.Pick(args.names()).ToArray())
            foreach (var isHard in args.Contains("--hard") ? [true] : args.Contains("--normal") ? [false] : new[] { false, true })
            {
                if (at++ % parts != part) continue;
                var watch = System.Diagnostics.Stopwatch.StartNew();
                var sight = new SightRecord(level, isHard, args.option("--shots"));
                foreach (var problem in sight.Problems())
                {
                    faults++;
                    Console.WriteLine($"{sight.Name}: {problem}");
                }
                if (sight.Harmless.Count > 0) Console.WriteLine($"{sight.Name}: harmless crimson: {sight.HarmlessTimes}");
                if (args.Contains("--all"))
                    foreach (var s in sight.Strikes)
                        Console.WriteLine($"{sight.Name}\t{s.Begins}\t{s.Kind}\t{s.Figure}\t{s.Area.Size}\t{s.Solid:0.00}\t{s.Open}\t"
                            + $"{s.Hatched:0.00}\t{s.Known:0.00}\t{s.Reach:0}");
                Console.Error.WriteLine($"{sight.Name}: {sight.Strikes.Count} strikes, {sight.Pictures} pictures, {watch.ElapsedMilliseconds} ms");
            }
        return faults == 0 ? 0 : 1;
    }
}
