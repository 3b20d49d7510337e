/*
 * Checks that a stored file survives writes that fail: power cuts, files held open elsewhere, a
 * full disk, contents nobody can read. The failures are injected through two hooks of Storage:
 * BeforeStep, called with the name of a step, and Rename, the delegate that moves a file. Each
 * case works in a folder of its own, because xUnit builds a new instance per case and disposes it
 * afterwards.
 */
using System.Text;

namespace Qvx.Tests.Engine;

public sealed class StorageTests : IDisposable
{
    readonly Storage storage = new(Directory.CreateTempSubdirectory("qvx").FullName);

    public void Dispose() => Directory.Delete(storage.Folder, recursive: true);

    static byte[] bytes(string text) => Encoding.UTF8.GetBytes(text);

    [Theory]
    [InlineData("write", "old")]
    [InlineData("backup", "old")]
    [InlineData("rename", "old")]
    [InlineData("none", "new")]
    public void a_cut_write_leaves_the_old_or_the_new_file_whole(string cutAt, string expected)
    {
        storage.Write("save", bytes("old"));
        // An exception from this hook ends Write at the named step. The hook is cleared before the
        // last Write, which shows that leftovers of the cut do not stand in the way of the next
        // save.
        storage.BeforeStep = step =>
        {
            if (step == cutAt) throw new IOException("power cut");
        };
        if (cutAt == "none") storage.Write("save", bytes("new"));
        else Assert.Throws<IOException>(() => storage.Write("save", bytes("new")));
        storage.BeforeStep = null;
        Assert.Equal(bytes(expected), storage.Read("save"));
        storage.Write("save", bytes("next"));
        Assert.Equal(bytes("next"), storage.Read("save"));
    }

    [Theory]
    [InlineData(3, "new")]
    [InlineData(int.MaxValue, "old")]
    public void a_file_that_is_open_elsewhere_is_tried_again(int failures, string expected)
    {
        storage.Write("save", bytes("old"));
        var rename = storage.Rename;
        storage.Rename = (from, to) =>
        {
            // With 3, three renames fail and the fourth goes through. With int.MaxValue, Write
            // gives up, throws and leaves the old text in place.
            if (failures-- > 0) throw new UnauthorizedAccessException("a scanner looks into it");
            rename(from, to);
        };
        var error = Record.Exception(() => storage.Write("save", bytes("new")));
        Assert.Equal((expected == "old", expected), (error != null, Encoding.UTF8.GetString(storage.Read("save")!)));
    }

    [Fact]
    public void a_full_disk_gets_back_what_a_failed_write_took()
    {
        if (!OperatingSystem.IsLinux()) Assert.Skip("Only Linux has a device that is always full");
        storage.Write("save", bytes("old"));
        // Write puts its bytes under save.new first, so the link leads them to a device that
        // refuses them. Afterwards the link must be gone too.
        File.CreateSymbolicLink(storage.PathOf("save.new"), "/dev/full");
        Assert.Throws<IOException>(() => storage.Write("save", bytes("new")));
        Assert.Equal("save", Path.GetFileName(Assert.Single(Directory.GetFiles(storage.Folder))));
        Assert.Equal(bytes("old"), storage.Read("save"));
    }

    [Fact]
    public void nothing_is_set_aside_where_nothing_was_written() => new Storage(Path.Combine(storage.Folder, "no such folder")).SetAside("save");

    [Fact]
    public void what_cannot_be_read_is_never_overwritten()
    {
        foreach (var text in new[] { "older", "broken" }) storage.Write("save", bytes(text));
        storage.SetAsideNewest("save");
        Assert.Equal(bytes("older"), storage.Read("save"));
        storage.Write("save", bytes("broken too"));
        storage.SetAside("save");
        Assert.False(storage.Exists("save"));
        foreach (var text in new[] { "good", "good too", "best" }) storage.Write("save", bytes(text));
        var kept = Directory.GetFiles(storage.Folder).Select(File.ReadAllText).ToArray();
        // The second set must lie within the first: three more writes later, each text that was
        // set aside is still in some file.
        Assert.Subset(kept.ToHashSet(), new HashSet<string> { "older", "broken", "broken too" });
    }
}
