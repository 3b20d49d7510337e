using System.Runtime.InteropServices;
using System.Security.Cryptography;
using System.Text;
using Qvx.Assets;

namespace Qvx.Studio;

/// <summary>Everything that goes into bundles, in groups that are made anew when their definitions change.</summary>
static class ContentBooks
{
    public sealed record Entry(string Bundle, string Asset, string Kind, Func<byte[]> Bytes)
    {
        /// <summary>Changes whenever the bytes may; for what takes long to make.</summary>
        public Func<string>? Origin { get; init; }
    }

    /// <summary>Of source folders, from the root of the project.</summary>
    public sealed record Group(string Name, string[] Sources, Func<IEnumerable<Entry>> Entries);

    public static readonly Group[] GROUPS =
    [
        new("art", ["assets/Art", "src/Game"], art),
        new("texts", ["assets/Texts", "src/Game/Presentation/Text"], texts),
        new("levels", ["assets/Levels", "assets/Music", "assets/Scores", "src/Engine/Synth", "src/Game/Content", "src/Game/Timeline"], LevelBundles.All),
        new("sound", ["assets/Music", "assets/Scores", "assets/Sounds", "src/Engine/Synth", "src/Game/Content", "src/Studio/Listen/Mastering.cs",
            "src/Studio/Listen/SoundBundles.cs"], sound),
    ];

    /// <summary>The folder with the sources; null where there are none.</summary>
    public static string? Root { get; } = findRoot();

    static string? findRoot()
    {
        for (var folder = new DirectoryInfo(AppContext.BaseDirectory); folder != null; folder = folder.Parent)
            if (File.Exists(Path.Combine(folder.FullName, "Qvx.slnx")))
                return folder.FullName;
        return null;
    }

    /// <summary>Changes whenever a source of the group does.</summary>
    public static string StampOf(Group group) => Convert.ToHexString([AssetBundle.VERSION, .. HashOf(group.Sources)]);

    /// <summary>Of files and of all that lies in folders. Comments make no difference.</summary>
    public static byte[] HashOf(string[] sources)
    {
        using var hash = IncrementalHash.CreateHash(HashAlgorithmName.SHA256);
        foreach (var file in sources.Select(source => Path.Combine(Root!, source)).SelectMany(filesIn))
        {
            hash.AppendData(Encoding.UTF8.GetBytes(Path.GetFileName(file)));
            foreach (var line in File.ReadLines(file))
                if (line.AsSpan().TrimStart() is { Length: > 0 } words && !words.StartsWith("//"))
                    hash.AppendData(MemoryMarshal.AsBytes(words));
        }
        return hash.GetHashAndReset();
    }

    static IEnumerable<string> filesIn(string source) => File.Exists(source) ? [source]
        : Directory.EnumerateFiles(source, "*", SearchOption.AllDirectories)
            .Where(file => Path.GetExtension(file) is ".cs" or ".txt" && !isMade(file)).Order(StringComparer.Ordinal);

    static bool isMade(string file) => file.Split('/', '\\').Any(folder => folder is "bin" or "obj");

    static IEnumerable<Entry> texts() =>
        TextBook.Languages.Select(language => new Entry(
            ModelLanguageEnum.languageAssetFolder, language + ".asset", LanguageFile.KIND,
            () => LanguageFile.write(TextBook.Write(language))));
    static IEnumerable<Entry> art() =>
        ArtBook.Documents.Select(row => new Entry(row.getAssetBundlePath(), row.id + ".asset", FlaFile.KIND, () => FlaFile.write(ArtBook.Draw(row, out _))));
    static IEnumerable<Entry> sound() => SoundBundles.ALL.Select(entry => new Entry(entry.Bundle, entry.Asset, ScoreFile.KIND, entry.Bytes));
}
