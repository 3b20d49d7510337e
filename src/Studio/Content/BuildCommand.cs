using System.Collections.Concurrent;
using System.Diagnostics;
using System.Globalization;

namespace Qvx.Studio;

/// <summary>Writes the bundles that the game loads. After a change all that may differ are made, and only those that do are written.</summary>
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
        // older versions know this name: whoever builds one of them, and then this one again, gets the content of this one
        var stamp = Path.Combine(folder, "levels.stamp");
        var current = Convert.ToHexString(ContentBooks.HashOf(ContentBooks.SOURCES));
        string[] known = File.Exists(stamp) ? File.ReadAllLines(stamp) : [];
        if (known.FirstOrDefault() == current) return 0;
        var clock = Stopwatch.StartNew();
        GameStatics.init();
        Directory.CreateDirectory(folder);
        // a build that is cut off leaves nothing to rely on
        File.Delete(stamp);
        int count;
        IEnumerable<string> origins;
        try
        {
            count = write(folder, [.. known], out origins);
        }
        catch (AggregateException slips) when (slips.InnerExceptions.All(slip => slip is InvalidDataException))
        {
            // in the form that a build shows as an error
            foreach (var slip in slips.InnerExceptions) Console.Error.WriteLine("content : error QVX1 : " + slip.Message);
            return 1;
        }
        File.WriteAllLines(stamp, [current, .. origins]);
        Console.WriteLine(string.Create(CultureInfo.InvariantCulture, $"Content: {count} new bundles in {clock.Elapsed.TotalSeconds:0.0} s"));
        return 0;
    }

    /// <summary>The number of bundles that are new. An asset whose origin is known already is taken from the old one.</summary>
    static int write(string folder, HashSet<string> known, out IEnumerable<string> origins)
    {
        var made = new ConcurrentBag<string>();
        var count = 0;
        // the loader asks in lower case
        var bundles = ContentBooks.All().GroupBy(entry => Path.GetFullPath(Path.Combine(folder, entry.Bundle.ToLowerInvariant()))).ToArray();
        Parallel.ForEach(Partitioner.Create(bundles, EnumerablePartitionerOptions.NoBuffering), entries =>
        {
            var old = open(entries.Key);
            var bundle = new AssetBundle();
            foreach (var entry in entries)
            {
                var origin = entry.Origin == null ? "" : $"{entry.Bundle}/{entry.Asset} {entry.Origin()}";
                made.Add(origin);
                bundle.Add(entry.Asset, entry.Kind, known.Contains(origin) && old.Contains(entry.Asset) ? old.rawOf(entry.Kind, entry.Asset) : entry.Bytes());
            }
            if (bundle.Write(entries.Key)) Interlocked.Increment(ref count);
        });
        // what nobody makes any more would go out with the game
        foreach (var file in Directory.EnumerateFiles(folder, "*", SearchOption.AllDirectories).Except(bundles.Select(bundle => bundle.Key)))
            File.Delete(file);
        origins = made.Where(origin => origin != "");
        return count;
    }

    static AssetBundle open(string file)
    {
        try
        {
            return File.Exists(file) ? AssetBundle.Read(file) : new AssetBundle();
        }
        catch (Exception damage) when (damage is InvalidDataException or EndOfStreamException)
        {
            return new AssetBundle();
        }
    }
}
