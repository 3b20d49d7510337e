using System.Collections.Concurrent;
using System.Diagnostics;
using System.Globalization;

namespace Qvx.Studio;

/// <summary>Writes the bundles that the game loads. What has not changed stays as it is.</summary>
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
        Directory.CreateDirectory(folder);
        foreach (var group in ContentBooks.GROUPS)
        {
            var stamp = Path.Combine(folder, group.Name + ".stamp");
            var current = ContentBooks.StampOf(group);
            string[] known = File.Exists(stamp) ? File.ReadAllLines(stamp) : [];
            if (known.FirstOrDefault() == current) continue;
            var clock = Stopwatch.StartNew();
            GameStatics.init();
            // a build that is cut off leaves nothing to rely on
            File.Delete(stamp);
            int count;
            IEnumerable<string> origins;
            try
            {
                count = write(group, folder, [.. known], out origins);
            }
            catch (AggregateException slips) when (slips.InnerExceptions.All(slip => slip is InvalidDataException))
            {
                // in the form that a build shows as an error
                foreach (var slip in slips.InnerExceptions) Console.Error.WriteLine("content : error QVX1 : " + slip.Message);
                return 1;
            }
            File.WriteAllLines(stamp, [current, .. origins]);
            Console.WriteLine(string.Create(CultureInfo.InvariantCulture, $"Content: {count} bundles of {group.Name} in {clock.Elapsed.TotalSeconds:0.0} s"));
        }
        return 0;
    }

    /// <summary>The number of bundles that are new. An asset whose origin is known already stays as it is.</summary>
    static int write(ContentBooks.Group group, string folder, HashSet<string> known, out IEnumerable<string> origins)
    {
        var made = new ConcurrentBag<string>();
        var count = 0;
        Parallel.ForEach(group.Entries().GroupBy(entry => entry.Bundle), entries =>
        {
            // the loader asks in lower case
            var file = Path.Combine(folder, entries.Key.ToLowerInvariant());
            var bundle = open(file);
            var isNew = false;
            foreach (var entry in entries)
            {
                if (entry.Origin != null)
                {
                    var origin = $"{entry.Bundle}/{entry.Asset} {entry.Origin()}";
                    made.Add(origin);
                    if (known.Contains(origin) && bundle.Contains(entry.Asset)) continue;
                }
                bundle.Replace(entry.Asset, entry.Kind, entry.Bytes());
                isNew = true;
            }
            if (!isNew) return;
            bundle.Write(file);
            Interlocked.Increment(ref count);
        });
        origins = made;
        return count;
    }

    // another group may have its part in it; of another version all groups are written anew
    static AssetBundle open(string file)
    {
        try
        {
            return File.Exists(file) ? AssetBundle.Read(file) : new AssetBundle();
        }
        catch (InvalidDataException)
        {
            return new AssetBundle();
        }
    }
}
