/*
 * Measures how often modelled players are hit and prints it beside the rate that is wanted. For
 * each chosen level and difficulty, run records the stage once and wraps it in a StageMemory,
 * which all modelled people then share. Rate plays them in parallel and gives both the hits a
 * minute and the raw list of hits; report and times condense that list into text. With --map it
 * prints another report instead and returns early.
 */
using System.Globalization;

namespace Qvx.Studio;

/// <summary>Lets modelled people play songs, and tells how hard they find them.</summary>
static class PeopleCommand
{
    const int PEOPLE = 48;
    /// <summary>
    /// Length of the window that report slides over the song, and of the fixed parts that times
    /// cuts it into.
    /// </summary>
    const float WORST_SECONDS = 5;

    public static int run(string[] args)
    {
        GameStatics.init();
        var people = args.number("--people", PEOPLE);
        if (args.option("--map") is { } map)
        {
            Log.Threshold = LogLevel.Error;
            Console.WriteLine(MapPeople.Report(map, people));
            return 0;
        }
        Console.WriteLine("hits a minute on the first go             newcomer regular master   wanted  worst five seconds of regulars   what hits them");
        // If both switches are given, --hard wins; with neither, each level is played normal first
        // and then hard.
        foreach (var level in LevelNames.Pick(args.names()))
            foreach (var isHard in args.Contains("--hard") ? [true] : args.Contains("--normal") ? [false] : new[] { false, true })
            {
                var memory = new StageMemory(StageRecord.Play(level, isHard));
                Console.WriteLine(report(memory, isHard, people));
                if (args.Contains("--times"))
                    foreach (var kind in new[] { PlayerKind.NEWCOMER, PlayerKind.REGULAR })
                        Console.WriteLine($"{kind.Name}s  {times(memory, kind, people)}");
            }
        return 0;
    }

    /// <summary>How many of a hundred people are hit in each five seconds, and by what most.</summary>
    static string times(StageMemory memory, PlayerKind kind, int people)
    {
        // The rate is dropped here, only the hits matter. A hit at 12,300 ms gives 12.3 / 5 =
        // 2.46, so part 2, printed as 10. The figure is hits for a hundred people in whole
        // numbers: 5 hits among 48 people print 10, and somebody hit twice in one part counts
        // twice.
        Rate(memory, kind, people, out var hits);
        return string.Join("  ", hits.GroupBy(hit => (int)(memory.Stage.MsAt(hit.Step) / 1000 / WORST_SECONDS)).OrderBy(part => part.Key).Select(part =>
            string.Create(CultureInfo.InvariantCulture, $"{part.Key * WORST_SECONDS}: {100 * part.Count() / people} ")
            + part.GroupBy(hit => hit.Kind).MaxBy(kind => kind.Count())!.Key));
    }

    static string report(StageMemory memory, bool isHard, int people)
    {
        var stage = memory.Stage;
        var text = new System.Text.StringBuilder();
        text.Append(CultureInfo.InvariantCulture, $"{stage.Name,-28} rated {stage.Rating}{(stage.IsBoss ? " boss" : "     ")}  ");
        foreach (var kind in PlayerKind.ALL) text.Append(CultureInfo.InvariantCulture, $"{Rate(memory, kind, people, out _):0.00}    ");
        // The loop above threw its hits away, so the regulars play once more to get theirs.
        Rate(memory, PlayerKind.REGULAR, people, out var hits);
        text.Append(CultureInfo.InvariantCulture, $"   {Wanted(stage, isHard):0.00}   ");
        int most = 0, at = 0;
        // It is enough to start a window at each hit: the fullest window can be moved on to its
        // first hit without losing any. The end is exclusive. Without hits both values stay 0.
        foreach (var (step, _) in hits)
            if (hits.Count(hit => hit.Step >= step && hit.Step < step + WORST_SECONDS * Host.STEPS_A_SECOND) is var count && count > most)
                (most, at) = (count, step);
        if (stage.Steps > 0) text.Append(CultureInfo.InvariantCulture, $"{stage.MsAt(at) / 1000,5:0} s: {100f * most / people,3:0} %   ");
        // Shares are of the hits, not of the people. An empty list has no groups, so the division
        // by its count is never reached.
        text.Append(string.Join(", ", hits.GroupBy(hit => hit.Kind).OrderByDescending(group => group.Count()).Take(3)
            .Select(group => $"{group.Key} {100 * group.Count() / hits.Count} %")));
        return text.ToString();
    }

    /// <summary>Hits a minute on the first go through the whole song.</summary>
    public static float Rate(StageMemory memory, PlayerKind kind, int people, out List<(int Step, string Kind)> hits)
    {
        // A lambda cannot capture an out parameter, so the threads fill this local list, under its
        // lock, and it is handed out once Parallel.For has returned.
        var all = new List<(int, string)>();
        Parallel.For(0, people, i =>
        {
            // The seed depends on the index alone, so person 3 gets 23774 in every run. The order
            // of the hits still depends on which thread ends first.
            var person = new ModelPerson(memory, kind, i * 7919 + 17);
            person.Play();
            lock (all) all.AddRange(person.Hits);
        });
        hits = all;
        // 3600 steps are a minute: 96 hits among 48 people in 7200 steps are 96 / 48 / 2 = 1 hit a
        // minute.
        return all.Count / (float)people / (memory.Stage.Steps / 3600f);
    }

    /// <summary>What a regular player should take: the rating means something, bosses more, and hard is half as hard again.</summary>
    public static float Wanted(StageRecord stage, bool isHard) =>
        (stage.IsBoss ? 2.2f : new[] { 0.5f, 0.5f, 0.8f, 1.1f, 1.4f }[Math.Clamp(stage.Rating, 0, 4)]) * (isHard ? 1.5f : 1);
}
