/*
 * Checks what decides whether built content is out of date: which files are counted in, how a file
 * is hashed, and when a bundle is written anew. The first three tests compare the file lists of
 * ContentBooks with what the code really uses, found through debug symbols or through words in the
 * sources, so a new dependency fails here until it is listed. The others work on small files in a
 * folder of their own.
 */
using System.Reflection;
using System.Reflection.Metadata;
using System.Text.RegularExpressions;
using Qvx.Assets;
using Qvx.Studio;

namespace Qvx.Tests.Studio;

public sealed class ContentBooksTests : IDisposable
{
    /// <summary>
    /// xunit makes a new instance for each test, so no test sees the files of another; Dispose
    /// removes the folder with all that is in it.
    /// </summary>
    readonly string folder = Directory.CreateTempSubdirectory("qvx").FullName;

    public void Dispose() => Directory.Delete(folder, true);

    /// <summary>The debugger knows where the code of an assembly lay; what it reads lies beside it.</summary>
    static IEnumerable<string> foldersOf(Assembly assembly)
    {
        using var symbols = MetadataReaderProvider.FromPortablePdbStream(File.OpenRead(Path.ChangeExtension(assembly.Location, ".pdb")));
        var reader = symbols.GetMetadataReader();
        // Relative names are resolved against the root, and folders under obj, where the build
        // puts its own files, are left out. ToArray has to run the query here, while the symbols
        // are still open.
        return reader.Documents.Select(document => reader.GetString(reader.GetDocument(document).Name))
            .Select(file => Path.GetDirectoryName(Path.GetFullPath(file, ContentBooks.Root!))!)
            .Where(folder => !folder.Split('/', '\\').Contains("obj")).Distinct().ToArray();
    }

    [Fact]
    public void Whatever_makes_the_content_calls_for_a_new_one_when_it_changes()
    {
        Assembly[] makers = [typeof(ContentBooks).Assembly, typeof(ArtBook).Assembly, typeof(MainGame).Assembly, typeof(Score).Assembly];
        // a new part of the game has to be here, too
        Assert.Equal(makers.Select(maker => maker.GetName().Name).Order(), makers.SelectMany(maker => maker.GetReferencedAssemblies())
            .Select(part => part.Name!).Where(name => name.StartsWith("Qvx.", StringComparison.Ordinal)).Append("studio").Distinct().Order());
        // Takes all files beside the sources, not only those that were compiled, so that texts
        // such as de.txt count as well.
        var files = makers.SelectMany(foldersOf).SelectMany(Directory.GetFiles).ToArray();
        // Without these two samples an empty list would pass the last check, which only asks that
        // nothing is left over.
        Assert.Contains(files, file => file.EndsWith("BeamBase.cs", StringComparison.Ordinal));
        Assert.Contains(files, file => file.EndsWith("de.txt", StringComparison.Ordinal));
        Assert.Empty(files.Except(ContentBooks.FilesIn(ContentBooks.SOURCES)));
    }

    /// <summary>Files that are named after a word in others.</summary>
    static IEnumerable<string> namedIn(IEnumerable<string> files, IEnumerable<string> others)
    {
        // Any word counts, even in a comment or a string, so a hit is a hint and no proof of use.
        // A file name with a dot inside cannot match, as \w+ stops there.
        var words = others.Where(file => Path.GetExtension(file) == ".cs")
            .SelectMany(file => Regex.Matches(File.ReadAllText(file), @"\w+").Select(word => word.Value)).ToHashSet();
        return files.Where(file => Path.GetExtension(file) == ".cs").Select(file => Path.GetFileNameWithoutExtension(file)).Where(words.Contains).Order();
    }

    [Fact]
    public void What_a_sound_is_measured_with_calls_for_a_new_measure()
    {
        // If a tool takes up another engine file, the name of that file joins the two chance hits,
        // and the test fails.
        var tools = ContentBooks.FilesIn(Levelling.TOOLS).ToArray();
        // here a pad is an instrument, and nobody hears a log
        Assert.Equal(["Log", "Pad"], namedIn(ContentBooks.FilesIn("src/Engine").Except(tools), tools));
    }

    [Fact]
    public void Art_and_levels_know_nothing_of_the_music_but_its_score()
    {
        var music = ContentBooks.FilesIn(ContentBooks.MUSIC).ToArray();
        // words of theirs, too
        Assert.Equal(["Machines", "Tones"], namedIn(music, ContentBooks.FilesIn("assets").Except(music)));
    }

    [Theory]
    [InlineData("one\ntwo", "one\n  // nobody reads this\ntwo", true)]
    [InlineData("one\n  two", "one\ntwo", false)]
    [InlineData("one\ntwo", "onet\nwo", false)]
    public void All_but_comments_counts(string first, string second, bool isSame)
    {
        var file = Path.Combine(folder, "file.txt");
        string[] sums = [.. new[] { first, second }.Select(text =>
        {
            File.WriteAllText(file, text);
            return Convert.ToHexString(ContentBooks.HashOf(file));
        })];
        Assert.Equal(isSame, sums[0] == sums[1]);
    }

    [Fact]
    public void What_is_saved_in_the_middle_of_a_build_is_new_to_the_next()
    {
        var engine = typeof(Score).Assembly.Location;
        var begin = File.GetLastWriteTimeUtc(engine);
        // symbols are written at the end; a copy may know whole seconds only
        Assert.True(begin <= File.GetLastWriteTimeUtc(Path.ChangeExtension(engine, ".pdb")));
        var file = Path.Combine(folder, "file.txt");
        File.WriteAllText(file, "one");
        // The text stays the same and only the time moves, from a second before the engine was
        // written to a second after, so the time alone must change the hash.
        byte[] sumAt(DateTime saved)
        {
            File.SetLastWriteTimeUtc(file, saved);
            return ContentBooks.HashOf(file);
        }
        Assert.NotEqual(sumAt(begin.AddSeconds(-1)), sumAt(begin.AddSeconds(1)));
    }

    [Fact]
    public void A_bundle_that_comes_out_the_same_stays_as_it_is()
    {
        var file = Path.Combine(folder, "bundle");
        // Each call starts from a new bundle, so only the file on disk can tell that nothing
        // changed; that is why damaging it leads to another write.
        bool write(byte content)
        {
            var bundle = new AssetBundle();
            bundle.Add("one", "text", [content]);
            return bundle.Write(file);
        }
        Assert.True(write(1));
        Assert.False(write(1));
        Assert.True(write(2));
        File.WriteAllText(file, "damaged");
        Assert.True(write(2));
    }
}
