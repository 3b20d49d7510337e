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
        foreach (var group in ContentBooks.GROUPS)
        {
            var stamp = Path.Combine(folder, group.Name + ".stamp");
            var current = ContentBooks.StampOf(group);
            if (File.Exists(stamp) && File.ReadAllText(stamp) == current) continue;
            var clock = Stopwatch.StartNew();
            GameStatics.init();
            var count = write(group, folder);
            File.WriteAllText(stamp, current);
            Console.WriteLine(string.Create(CultureInfo.InvariantCulture, $"Content: {count} bundles of {group.Name} in {clock.Elapsed.TotalSeconds:0.0} s"));
        }
        return 0;
    }

    static int write(ContentBooks.Group group, string folder)
    {
        var bundles = group.Entries().GroupBy(entry => entry.Bundle).ToArray();
        Parallel.ForEach(bundles, entries =>
        {
            // the loader asks in lower case
            var file = Path.Combine(folder, entries.Key.ToLowerInvariant());
            var bundle = open(file);
            foreach (var entry in entries) bundle.Replace(entry.Asset, entry.Kind, entry.Bytes());
            bundle.Write(file);
        });
        return bundles.Length;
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
