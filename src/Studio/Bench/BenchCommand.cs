using System.Globalization;

namespace Qvx.Studio;

/// <summary>Prints a line "name value unit" for each figure that the project keeps an eye on.</summary>
public static class BenchCommand
{
    public sealed record Figure(string Name, string Unit, Func<double> Measure);

    static readonly Figure[][] ALL =
    [
        AppFigures.ALL,
        DisplayFigures.ALL,
        DrawingFigures.ALL,
        TimelineFigures.ALL,
        SaveFigures.ALL,
        MapFigures.ALL,
        HazardFigures.ALL,
        EffectFigures.ALL,
        BossFigures.ALL,
        SynthFigures.ALL,
        SoundFigures.ALL,
    ];

    /// <summary>Arguments pick the figures whose names begin with them; none means all.</summary>
    public static int run(string[] args)
    {
        foreach (var figure in ALL.SelectMany(figures => figures))
            if (args.Length == 0 || args.Any(figure.Name.StartsWith))
                Console.WriteLine(string.Create(CultureInfo.InvariantCulture, $"{figure.Name} {figure.Measure():0.###} {figure.Unit}"));
        return 0;
    }

    /// <summary>Median time of one call in milliseconds, after a warm-up.</summary>
    public static double MedianMs(Action action, int runs = 200, int warmUp = 50) => Ms(action, runs, warmUp, 0.5);

    /// <summary>Only one call in twenty takes longer.</summary>
    public static double TailMs(Action action, int runs = 200, int warmUp = 50) => Ms(action, runs, warmUp, 0.95);

    static double Ms(Action action, int runs, int warmUp, double share)
    {
        for (var i = 0; i < warmUp; i++) action();
        var times = new double[runs];
        for (var i = 0; i < runs; i++)
        {
            var start = System.Diagnostics.Stopwatch.GetTimestamp();
            action();
            times[i] = System.Diagnostics.Stopwatch.GetElapsedTime(start).TotalMilliseconds;
        }
        Array.Sort(times);
        return times[(int)(runs * share)];
    }

    /// <summary>Bytes allocated by most calls on this thread, after a warm-up.</summary>
    public static double MedianBytes(Action action, int runs = 100, int warmUp = 50)
    {
        for (var i = 0; i < warmUp; i++) action();
        var bytes = new long[runs];
        for (var i = 0; i < runs; i++)
        {
            var before = GC.GetAllocatedBytesForCurrentThread();
            action();
            bytes[i] = GC.GetAllocatedBytesForCurrentThread() - before;
        }
        Array.Sort(bytes);
        return bytes[runs / 2];
    }

    /// <summary>Bytes allocated by one call on this thread, after a warm-up.</summary>
    public static double Bytes(Action action, int runs = 100, int warmUp = 50)
    {
        for (var i = 0; i < warmUp; i++) action();
        var before = GC.GetAllocatedBytesForCurrentThread();
        for (var i = 0; i < runs; i++) action();
        return (double)(GC.GetAllocatedBytesForCurrentThread() - before) / runs;
    }
}
