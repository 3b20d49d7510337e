/*
 * Damages good files at random and feeds them to the readers of saves, preferences, bundles and
 * assets. Each test passes good bytes to breakAll, which has damage spoil them COUNT times, hands
 * each result to the test's own action and watches exceptions, time and memory. The constructor
 * swaps the static Storage.Player for a temporary folder and Dispose puts the old one back. Chance
 * comes from one seeded dice, so the number of a failing file means the same file on the next run.
 */
using System.Diagnostics;
using System.Text;

namespace Qvx.Tests.Save;

/// <summary>
/// Whatever a disk makes of the game's files: no crash, no hang, no gigabytes, and the last good save counts.
/// QVX_BROKEN_FILES says how many of each kind; a release deserves 20000.
/// </summary>
public sealed class BrokenFileTests : IDisposable
{
    const long MOST_BYTES = 100_000_000;
    const int LONGEST_MS = 5000;

    static readonly int COUNT = int.TryParse(Environment.GetEnvironmentVariable("QVX_BROKEN_FILES"), out var count) ? count : 150;

    readonly Storage storage = new(Path.Combine(Path.GetTempPath(), "qvx-" + Guid.NewGuid().ToString("N")));
    /// <summary>
    /// Field initializers run before the constructor's body, so this still holds the storage from
    /// before the swap.
    /// </summary>
    readonly Storage before = Storage.Player;
    readonly Random dice = new(11);

    public BrokenFileTests()
    {
        GameStatics.reset();
        Storage.Player = storage;
        // Comes after the swap, so that preferences are read from the new folder and not kept from
        // the old one.
        Preferences.Reset();
        Directory.CreateDirectory(storage.Folder);
    }

    public void Dispose()
    {
        Storage.Player = before;
        Preferences.Reset();
        GameStatics.reset();
        Directory.Delete(storage.Folder, true);
    }

    static MetaGameProgress progress => MetaGameProgress.instance;

    /// <summary>Cut off, flipped bits, impossible numbers, zeros, pieces that moved: what disks and half copies leave.</summary>
    byte[] damage(byte[] good)
    {
        // An index needs at least one byte to point at, so an empty file becomes a single byte.
        if (good.Length == 0) return [1];
        var bytes = (byte[])good.Clone();
        // Looks at bytes anew on each call, so the index still fits after a cut has made the array
        // shorter.
        int at() => dice.Next(bytes.Length);
        for (var times = dice.Next(1, 4); times > 0; times--)
            switch (dice.Next(6))
            {
                case 0: bytes = bytes[..Math.Max(1, at())]; break;
                case 1: bytes[at()] ^= (byte)(1 << dice.Next(8)); break;
                case 2: bytes[at()] = (byte)dice.Next(256); break;
                case 3:
                    var number = BitConverter.GetBytes(dice.Next(2) == 0 ? int.MaxValue : dice.Next());
                    // The start is pulled back until four bytes fit: of 10 bytes, a start at 9
                    // becomes 6. A file shorter than four bytes is overwritten from 0, as far as
                    // it goes.
                    number.AsSpan(0, Math.Min(4, bytes.Length)).CopyTo(bytes.AsSpan(Math.Min(at(), Math.Max(0, bytes.Length - 4))));
                    break;
                // The pattern always matches; it only gives the drawn start a name, as the length
                // depends on it too.
                case 4: Array.Clear(bytes, at() is var from ? from : 0, Math.Min(64, bytes.Length - from)); break;
                default:
                    int source = at(), to = at();
                    // The later of the two places limits the length: in 100 bytes, from 90 to 10,
                    // ten are copied.
                    Array.Copy(bytes, source, bytes, to, Math.Min(32, bytes.Length - Math.Max(source, to)));
                    break;
            }
        return bytes;
    }

    void breakAll(byte[] good, Action<byte[]> use)
    {
        var clock = new Stopwatch();
        for (var i = 0; i < COUNT; i++)
        {
            var broken = damage(good);
            // Taken after damage has made its copy, so that this copy does not count towards the
            // limit.
            var bytes = GC.GetTotalAllocatedBytes();
            clock.Restart();
            try
            {
                use(broken);
            }
            catch (Exception e) when (e is not Xunit.Sdk.XunitException)
            {
                // Failed assertions inside use get past the filter and keep their own message;
                // other exceptions are reported with the number of the file.
                Assert.Fail($"File {i}: {e}");
            }
            Assert.InRange(clock.ElapsedMilliseconds, 0, LONGEST_MS);
            Assert.InRange(GC.GetTotalAllocatedBytes() - bytes, 0, MOST_BYTES);
        }
    }

    /// <summary>As the loader of assets does: whatever a reader fails with is a missing asset.</summary>
    static void read(string kind, byte[] data)
    {
        // An OutOfMemoryException goes through to breakAll and fails the test, since a damaged
        // length must not ask for that much.
        try
        {
            AssetReaders.read(kind, data);
        }
        catch (Exception e) when (e is not OutOfMemoryException)
        {
        }
    }

    [Fact]
    public void Of_a_broken_save_the_one_before_is_left()
    {
        progress.metaPlayerProfile.bp = 100;
        progress.metaStoryProgress.metaSongGroup.getMetaLevelFromOnModel(ModelStoryCheckpointEnum.TUTO_1).complete(3);
        // what follows from that is worked out when it is read
        progress.Load(progress.Save());
        var olderText = progress.Save();
        var older = SaveFile.write(olderText);
        progress.metaPlayerProfile.bp = 200;
        var text = progress.Save();
        var slot = new LocalSaveData(storage);
        slot.Initialize(new MetaSaveDataInit { mountName = "QVXSave", saveName = "SaveData" });
        ExternalAPIManager.saveData = slot;
        var path = storage.PathOf("QVXSave_SaveData");
        breakAll(Encoding.UTF8.GetBytes(text), broken =>
        {
            foreach (var file in Directory.GetFiles(storage.Folder)) File.Delete(file);
            // damage to the text and damage to the file
            var isFile = dice.Next(2) == 0;
            // About half the rounds damage the finished file, and the loader has to fall back on
            // the .bak. The others wrap damaged text in a well-formed file, so that the decoding
            // of the text itself has to cope.
            File.WriteAllBytes(path, isFile ? damage(SaveFile.write(text)) : SaveFile.write(Encoding.UTF8.GetString(broken)));
            File.WriteAllBytes(path + ".bak", older);
            var isDone = false;
            VersionInfo.useSave = true;
            // options stay when the rest is cleared
            progress.Load(text);
            SaveGameManager.instance.Load(new Callback(() => isDone = true), false);
            while (!isDone) slot.Update();
            Assert.False(VersionInfo.SaveDataLoadError);
            Assert.True(VersionInfo.useSave);
            // The newer text may come back too, as damage can leave the bytes as they were, for
            // instance by clearing zeros. Damaged text may decode to other values, so for it only
            // the flags are checked.
            if (isFile) Assert.Contains(progress.Save(), new[] { olderText, text });
        });
    }

    [Fact]
    public void Broken_preferences_are_the_usual_ones()
    {
        Preferences.Set("Window", "1280 720 0 0 0");
        Preferences.Set("Monitor", 1);
        breakAll(storage.Read("preferences.json")!, broken =>
        {
            File.WriteAllBytes(storage.PathOf("preferences.json"), broken);
            Preferences.Reset();
            _ = WindowMemory.Read();
            Preferences.GetInt("Monitor");
            // Now and then a value is set on top of a broken file, so that writing after a bad
            // read is tried too.
            if (dice.Next(50) == 0) Preferences.Set("Monitor", 2);
        });
    }

    [Fact]
    public void A_broken_bundle_is_a_missing_one()
    {
        var bundle = new AssetBundle();
        bundle.Add("a", "text", Encoding.UTF8.GetBytes(new string('a', 3000)));
        bundle.Add("b", "text", [1, 2, 3]);
        var path = Path.Combine(storage.Folder, "bundle");
        bundle.Write(path);
        var good = File.ReadAllBytes(path);
        breakAll(good, broken =>
        {
            File.WriteAllBytes(path, broken);
            var isSame = broken.AsSpan().SequenceEqual(good);
            // Damage can leave the bytes unchanged, so the bundle has to load exactly when it
            // equals the good one.
            Assert.Equal(isSame, Record.Exception(() => AssetBundle.Read(path)) == null);
        });
    }

    // the sum over a bundle keeps damage from the readers; they hold out by themselves, too
    [Theory]
    [InlineData(FlaFile.KIND, "modelfla/qvx_ingamevisuals", "QVX_INGAMEVISUALS.asset")]
    [InlineData(SongFile.KIND, "levels/music_chronos", null)]
    [InlineData(ScoreFile.KIND, "levels/music_chronos", null)]
    [InlineData(LanguageFile.KIND, "language", null)]
    public void Readers_hold_out(string kind, string bundle, string? asset)
    {
        var good = AssetBundle.Read(Path.Combine(AssetManager.GetBaseAssetBundlePath(), bundle)).rawOf(kind, asset);
        // The entry is damaged after it was taken out of the bundle. As read swallows ordinary
        // exceptions, what counts here is time, memory and running out of it.
        breakAll(good, broken => read(kind, broken));
    }
}
