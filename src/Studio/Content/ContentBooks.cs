using System.Reflection;
using System.Runtime.InteropServices;
using System.Security.Cryptography;
using Qvx.Assets;

namespace Qvx.Studio;

/// <summary>Everything that goes into bundles, and what it is made from.</summary>
static class ContentBooks
{
    public sealed record Entry(string Bundle, string Asset, string Kind, Func<byte[]> Bytes)
    {
        /// <summary>Changes whenever the bytes may; for what takes long to make.</summary>
        public Func<string>? Origin { get; init; }
    }

    /// <summary>
    /// From the root of the project. Levels ask attacks whom they hit, art asks scenes for their frames, and both measure texts: no folder is left out.
    /// </summary>
    public static readonly string[] SOURCES = ["assets", "src", "Directory.Build.props", "Directory.Build.targets", "Directory.Packages.props"];
    /// <summary>Of these art knows nothing, and a level only its finished score.</summary>
    public static readonly string[] MUSIC = ["assets/Scores", "assets/Sounds"];

    static readonly Lazy<byte[]> withoutMusic = new(() => hashOf(FilesIn(SOURCES).Except(FilesIn(MUSIC))));

    /// <summary>Changes whenever art and levels may, beside the music of a level.</summary>
    public static byte[] HashWithoutMusic => withoutMusic.Value;

    public static IEnumerable<Entry> All() => [.. art(), .. texts(), .. LevelBundles.All(), .. sound()];

    /// <summary>The folder with the sources; null where there are none.</summary>
    public static string? Root { get; } = findRoot();

    static string? findRoot()
    {
        for (var folder = new DirectoryInfo(AppContext.BaseDirectory); folder != null; folder = folder.Parent)
            if (File.Exists(Path.Combine(folder.FullName, "Qvx.slnx")))
                return folder.FullName;
        return null;
    }

    /// <summary>Of files and of all that lies in folders. Comments make no difference.</summary>
    public static byte[] HashOf(params string[] sources) => hashOf(FilesIn(sources));

    static byte[] hashOf(IEnumerable<string> files)
    {
        using var hash = IncrementalHash.CreateHash(HashAlgorithmName.SHA256);
        foreach (var file in files)
        {
            foreach (var line in File.ReadLines(file).Prepend(Path.GetFileName(file)))
                if (!line.AsSpan().TrimStart().StartsWith("//"))
                    hash.AppendData(MemoryMarshal.AsBytes<char>(line + "\n"));
            // saved since the compiler read it: this code is still made from the old text, the next build's is not
            var reader = readerOf(file);
            if (File.GetLastWriteTimeUtc(file) > File.GetLastWriteTimeUtc(reader.Location))
                hash.AppendData(reader.ManifestModule.ModuleVersionId.ToByteArray());
        }
        return hash.GetHashAndReset();
    }

    static Assembly readerOf(string file) => (Path.GetRelativePath(Root!, file).Split('/', '\\') switch
    {
        ["assets", ..] => typeof(ArtBook),
        ["src", "Game", ..] => typeof(MainGame),
        ["src", "Studio", ..] => typeof(ContentBooks),
        // what is for all is read for the engine first
        _ => typeof(Score),
    }).Assembly;

    public static IEnumerable<string> FilesIn(params string[] sources) => sources.Select(source => Path.Combine(Root!, source)).SelectMany(filesIn);

    static IEnumerable<string> filesIn(string source) => File.Exists(source) ? [source]
        : Directory.EnumerateFiles(source, "*", SearchOption.AllDirectories).Where(file => !isMade(file)).Order(StringComparer.Ordinal);

    static bool isMade(string file) => Path.GetRelativePath(Root!, file).Split('/', '\\').Any(folder => folder is "bin" or "obj");

    static IEnumerable<Entry> texts() =>
        TextBook.Languages.Select(language => new Entry(
            ModelLanguageEnum.languageAssetFolder, language + ".asset", LanguageFile.KIND,
            () => LanguageFile.write(TextBook.Write(language))));

    static IEnumerable<Entry> art() =>
        ArtBook.Documents.Select(row => new Entry(row.getAssetBundlePath(), row.id + ".asset", FlaFile.KIND, () => FlaFile.write(ArtBook.Draw(row, out _)))
        {
            Origin = () => Convert.ToHexString(HashWithoutMusic),
        });

    static IEnumerable<Entry> sound() => SoundBundles.ALL.Select(entry => new Entry(entry.Bundle, entry.Asset, ScoreFile.KIND, entry.Bytes));
}
