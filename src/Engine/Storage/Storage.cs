using System.Collections.Concurrent;

namespace Qvx.Engine;

/// <summary>
/// Files that players would miss. A file is written beside the old one, flushed, and renamed over it;
/// the old one stays as a backup. Whenever the program dies, the old or the new file is there, whole.
/// </summary>
public sealed class Storage(string folder)
{
    const string NEW = ".new", BACKUP = ".bak", ASIDE = ".aside", OTHER = ".other";
    const int OTHERS = 4;
    /// <summary>A virus scanner may have a file open for a moment.</summary>
    const int TRIES = 10, BETWEEN_TRIES_MS = 50;

    /// <summary>QVX_DATA overrules the folder of the platform.</summary>
    public static Storage Player { get; set; } = new(Environment.GetEnvironmentVariable("QVX_DATA") is { Length: > 0 } own ? own : playerFolder());

    static Task last = Task.CompletedTask;
    /// <summary>What is still on its way to the disk, by name.</summary>
    readonly ConcurrentDictionary<string, byte[]> waiting = [];

    public string Folder { get; } = folder;

    /// <summary>Called between the steps of a read or write, so that a test can stop it there.</summary>
    public Action<string>? BeforeStep { get; set; }

    /// <summary>Tests make it fail for a while, as some systems do.</summary>
    internal Action<string, string> Rename { get; set; } = (from, to) => File.Move(from, to, overwrite: true);

    static string playerFolder()
    {
        // on Linux the data folder follows XDG_DATA_HOME
        var data = Environment.GetFolderPath(Environment.SpecialFolder.LocalApplicationData, Environment.SpecialFolderOption.DoNotVerify);
        return Path.Combine(data.Length > 0 ? data : Path.GetTempPath(), "QVX");
    }

    /// <summary>Nobody is writing: the program may end.</summary>
    public static bool IsIdle => last.IsCompleted;

    /// <summary>On a thread of its own, one after the other: a disk may take seconds, and the game must not stand still for it.</summary>
    public static Task Soon(Action work) => last = last.ContinueWith(_ => work(), TaskScheduler.Default);

    /// <summary>Whoever reads it gets it at once. Where it cannot be written one can still play.</summary>
    public void WriteSoon(string name, byte[] data)
    {
        waiting[name] = data;
        Soon(() =>
        {
            // a later one has taken its place
            if (waiting.GetValueOrDefault(name) != data) return;
            try
            {
                Write(name, data);
            }
            catch (Exception e) when (e is IOException or UnauthorizedAccessException)
            {
                Log.Tell($"{PathOf(name)} cannot be written: {e.Message}");
            }
            waiting.TryRemove(new(name, data));
        });
    }

    public string PathOf(string name) => Path.Combine(Folder, name);
    public bool Exists(string name) => File.Exists(PathOf(name)) || File.Exists(PathOf(name) + BACKUP);

    /// <summary>The file, or its backup when a write was cut off between the two renames; null when there is neither.</summary>
    public byte[]? Read(string name)
    {
        if (waiting.TryGetValue(name, out var soon)) return soon;
        var path = PathOf(name);
        BeforeStep?.Invoke("read");
        byte[]? data = null;
        patiently(() => data = File.Exists(path) ? File.ReadAllBytes(path) : File.Exists(path + BACKUP) ? File.ReadAllBytes(path + BACKUP) : null);
        return data;
    }

    /// <summary>The file before the last one; null when there is none.</summary>
    public byte[]? ReadOlder(string name) => File.Exists(PathOf(name) + BACKUP) ? File.ReadAllBytes(PathOf(name) + BACKUP) : null;

    /// <param name="name">The file.</param>
    /// <param name="data">What will be in it.</param>
    /// <param name="isOldOther">Somebody else has written the old one: it is kept under a name of its own, and the backup stays as it is.</param>
    public void Write(string name, ReadOnlySpan<byte> data, bool isOldOther = false)
    {
        var path = PathOf(name);
        Directory.CreateDirectory(Folder);
        BeforeStep?.Invoke("write");
        writeNew(path + NEW, data);
        BeforeStep?.Invoke("backup");
        if (isOldOther) keep(File.Exists(path) ? path : path + BACKUP, path + OTHER);
        else if (File.Exists(path)) move(path, path + BACKUP);
        BeforeStep?.Invoke("rename");
        move(path + NEW, path);
        tidyOthers(path);
    }

    /// <summary>Of what others wrote the newest few stay. The next one is the backup, if that is older still.</summary>
    void tidyOthers(string path)
    {
        foreach (var file in Directory.GetFiles(Folder, Path.GetFileName(path) + OTHER + "*").OrderByDescending(File.GetLastWriteTimeUtc).Skip(OTHERS))
            if (File.GetLastWriteTimeUtc(file) > File.GetLastWriteTimeUtc(path + BACKUP)) move(file, path + BACKUP);
            else patiently(() => File.Delete(file));
    }

    static void writeNew(string path, ReadOnlySpan<byte> data)
    {
        var file = new FileStream(path, FileMode.Create, FileAccess.Write, FileShare.None, bufferSize: 0);
        try
        {
            using (file)
            {
                file.Write(data);
                file.Flush(flushToDisk: true);
            }
        }
        // half a file would only fill what is left of a full disk
        catch (IOException)
        {
            File.Delete(path);
            throw;
        }
    }

    void move(string from, string to) => patiently(() => Rename(from, to));

    static void patiently(Action work)
    {
        for (var tries = 1; ; tries++)
            try
            {
                work();
                return;
            }
            catch (Exception e) when (tries < TRIES && e is IOException or UnauthorizedAccessException)
            {
                Thread.Sleep(BETWEEN_TRIES_MS);
            }
    }

    /// <summary>Keeps the file and its backup, whatever is in them, under names of their own that no later write touches.</summary>
    public void SetAside(string name)
    {
        SetAsideNewest(name);
        keep(PathOf(name) + BACKUP, PathOf(name) + ASIDE);
    }

    /// <summary>The one before it counts again. A full disk has room for this, too: nothing is copied.</summary>
    public void SetAsideNewest(string name) => keep(PathOf(name), PathOf(name) + ASIDE);

    void keep(string path, string asName)
    {
        if (!File.Exists(path)) return;
        if (new FileInfo(path).Length == 0) File.Delete(path);
        else move(path, freeName(asName));
    }

    static string freeName(string name)
    {
        for (var i = 1; ; i++)
            if (!File.Exists(name + i))
                return name + i;
    }
}
