using System.Collections.Concurrent;
using System.Diagnostics;
using System.Globalization;

namespace Qvx.Studio;

/// <summary>Writes the bundles that the game loads: all of them after any change, and only those whose bytes are other ones.</summary>
static class BuildCommand
{
    const string FOLDER = "AssetBundles";

    public static int run(string[] args)
    {
        if (ContentBooks.Root is not { } root)
        {
            Console.Error.WriteLine("The sources of the content are not here");
            return 1;
        }
        var folder = Path.Combine(root, FOLDER);
        var stamp = Path.Combine(folder, "content.stamp");
        var current = Convert.ToHexString(ContentBooks.HashOf(ContentBooks.SOURCES));
        if (File.Exists(stamp) && File.ReadAllText(stamp) == current) return 0;
        var clock = Stopwatch.StartNew();
        GameStatics.init();
        Directory.CreateDirectory(folder);
        // a build that is cut off leaves nothing to rely on
        File.Delete(stamp);
        int count;
        try
        {
            count = write(folder);
        }
        catch (AggregateException slips) when (slips.InnerExceptions.All(slip => slip is InvalidDataException))
        {
            // in the form that a build shows as an error
            foreach (var slip in slips.InnerExceptions) Console.Error.WriteLine("content : error QVX1 : " + slip.Message);
            return 1;
        }
        File.WriteAllText(stamp, current);
        Console.WriteLine(string.Create(CultureInfo.InvariantCulture, $"Content: {count} new bundles in {clock.Elapsed.TotalSeconds:0.0} s"));
        return 0;
    }

    /// <summary>The number of bundles that are new.</summary>
    static int write(string folder)
    {
        var count = 0;
        // the loader asks in lower case
        var bundles = ContentBooks.All().GroupBy(entry => Path.GetFullPath(Path.Combine(folder, entry.Bundle.ToLowerInvariant()))).ToArray();
        Parallel.ForEach(Partitioner.Create(bundles, EnumerablePartitionerOptions.NoBuffering), entries =>
        {
            var bundle = new AssetBundle();
            foreach (var entry in entries) bundle.Add(entry.Asset, entry.Kind, entry.Bytes());
            if (bundle.Write(entries.Key)) Interlocked.Increment(ref count);
        });
        // what nobody makes any more would go out with the game
        foreach (var file in Directory.EnumerateFiles(folder, "*", SearchOption.AllDirectories).Except(bundles.Select(bundle => bundle.Key)))
            File.Delete(file);
        return count;
    }
}
