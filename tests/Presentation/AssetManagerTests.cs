/*
 * Runs AssetManager against a temporary folder with one good bundle and one broken file. Requests
 * wait until Update, which the tests call by hand, unless their bundle is already loaded.
 * Callbacks write into log, and told() reads and empties it, so each assertion sees just the
 * replies since the one before. The manager is static and is therefore reset around each test.
 */
using System.Text;

namespace Qvx.Tests.Presentation;

public sealed class AssetManagerTests : IDisposable
{
    readonly string folder = Directory.CreateTempSubdirectory("qvx").FullName;
    readonly List<string> log = [];

    public AssetManagerTests()
    {
        GameStatics.reset();
        AssetManager.baseFolder = folder;
        AssetManager.isSteady = true;
        var bundle = new AssetBundle();
        bundle.Add("hello", "text", Encoding.UTF8.GetBytes("world"));
        // An asset of a kind without a reader, which has to be answered like a missing one.
        bundle.Add("odd", "nobody reads this", []);
        bundle.Write(Path.Combine(folder, "levels", "one"));
        File.WriteAllText(Path.Combine(folder, "broken"), "not a bundle");
    }

    public void Dispose()
    {
        GameStatics.reset();
        Directory.Delete(folder, true);
    }

    Callback note(string text) => new(() => log.Add(text));

    string told()
    {
        var text = string.Join(' ', log);
        log.Clear();
        return text;
    }

    [Fact]
    public void Replies_come_in_the_poll_and_at_once_when_the_bundle_is_there()
    {
        // Three requests in two spellings mean one bundle: case does not count in names, so the
        // list holds a single entry at the end. The request without a callback is allowed and adds
        // no reply.
        AssetManager.LoadAssetBundle("Levels/One", note("a"));
        AssetManager.LoadAssetBundle("levels/one", note("b"));
        AssetManager.LoadAssetBundle("levels/one", null);
        Assert.Equal(("", true), (told(), AssetManager.hasRequestPending()));
        AssetManager.Update();
        Assert.Equal(("a b", false), (told(), AssetManager.hasRequestPending()));
        // The bundle is loaded by now, so the reply comes inside the call and needs no Update.
        AssetManager.LoadAssetBundle("levels/ONE", note("c"));
        Assert.Equal("c", told());
        Assert.Single(AssetManager.GetBundleList());
    }

    /// <summary>
    /// After the good case come a missing asset, a kind that nobody reads, a missing bundle and a
    /// file that is no bundle. Each still has to be answered, with null and a logged error, because
    /// a caller without a reply would wait for ever.
    /// </summary>
    [Theory]
    [InlineData("levels/one", "hello", "world")]
    [InlineData("levels/one", "bye", "nothing")]
    [InlineData("levels/one", "odd", "nothing")]
    [InlineData("levels/two", "hello", "nothing")]
    [InlineData("broken", "hello", "nothing")]
    public void Whoever_waits_gets_an_answer(string bundle, string asset, string expected)
    {
        Log.Clear();
        AssetManager.LoadAssetBundle(bundle, new Callback(() =>
            AssetManager.LoadAssetFromBundleOrResource(bundle, asset, o => log.Add(o as string ?? "nothing"))));
        // The first poll answers for the bundle, and its callback asks for the asset; the second
        // poll gives that new request its turn.
        AssetManager.Update();
        AssetManager.Update();
        Assert.Equal(expected, told());
        Assert.Equal(expected == "nothing", Log.Recent.Any(line => line.Level == LogLevel.Error));
        Assert.Equal(expected, AssetManager.LoadAssetFromBundleOrResourceSync(bundle, asset) ?? "nothing");
    }

    [Fact]
    public void Friends_have_the_same_levels_also_where_the_music_was_measured_otherwise()
    {
        // Writes the same file anew with other contents and takes the sum of the level kind alone.
        // Another music therefore leaves the sum as it was, and another level changes it.
        string sumOf(string level, string music)
        {
            var bundle = new AssetBundle();
            bundle.Add("level", SongFile.KIND, Encoding.UTF8.GetBytes(level));
            bundle.Add("music", ScoreFile.KIND, Encoding.UTF8.GetBytes(music));
            bundle.Write(Path.Combine(folder, "song"));
            return Convert.ToHexString(AssetManager.sumOf("Song", SongFile.KIND));
        }
        var sum = sumOf("a wall", "loud");
        Assert.Equal(sum, sumOf("a wall", "a little louder"));
        Assert.NotEqual(sum, sumOf("a beam", "loud"));
        // Taking a sum leaves no bundle in the list; one kept there could hide the rewritten file
        // from the next sum.
        Assert.Empty(AssetManager.GetBundleList());
    }

    [Fact]
    public void An_unloaded_bundle_answers_nobody_unless_somebody_asks_again()
    {
        AssetManager.LoadAssetBundle("levels/one", note("cancelled"));
        AssetManager.UnloadAssetBundle("levels/one", true);
        AssetManager.Update();
        Assert.Empty(AssetManager.GetBundleList());

        // A new request does not bring the dropped callback back: only the one made after the
        // unload is told.
        AssetManager.LoadAssetBundle("levels/one", note("cancelled"));
        AssetManager.UnloadAssetBundle("levels/one", true);
        AssetManager.LoadAssetBundle("levels/one", note("revived"));
        AssetManager.Update();
        Assert.Equal("revived", told());

        // The bundle is loaded at this point, so it is the waiting request for the asset that the
        // unload drops, and nothing stays pending.
        AssetManager.LoadAssetFromBundleOrResource("levels/one", "hello", _ => log.Add("late"));
        AssetManager.UnloadAssetBundle("levels/one", true);
        AssetManager.Update();
        Assert.Equal(("", false), (told(), AssetManager.hasRequestPending()));
    }
}
