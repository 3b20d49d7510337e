namespace Qvx.Engine;

/// <summary>
/// Files that players would miss. A file is written beside the old one, flushed, and renamed over it;
/// the old one stays as a backup. Whenever the program dies, the old or the new file is there, whole.
/// </summary>
public sealed class Storage(string folder)
{
    const string NEW = ".new", BACKUP = ".bak", ASIDE = ".unreadable";

    /// <summary>QVX_DATA overrules the folder of the platform.</summary>
    public static Storage Player { get; set; } = new(Environment.GetEnvironmentVariable("QVX_DATA") is { Length: > 0 } own ? own : playerFolder());

    public string Folder { get; } = folder;

    /// <summary>Called between the steps of a write, so that a test can stop it there.</summary>
    public Action<string>? BeforeStep { get; set; }

    static string playerFolder()
    {
        // on Linux the data folder follows XDG_DATA_HOME
        var data = Environment.GetFolderPath(Environment.SpecialFolder.LocalApplicationData, Environment.SpecialFolderOption.DoNotVerify);
        return Path.Combine(data.Length > 0 ? data : Path.GetTempPath(), "QVX");
    }

    public string PathOf(string name) => Path.Combine(Folder, name);
    public bool Exists(string name) => File.Exists(PathOf(name)) || File.Exists(PathOf(name) + BACKUP);

    /// <summary>The file, or its backup when a write was cut off between the two renames; null when there is neither.</summary>
    public byte[]? Read(string name)
    {
        var path = PathOf(name);
        if (File.Exists(path)) return File.ReadAllBytes(path);
        return File.Exists(path + BACKUP) ? File.ReadAllBytes(path + BACKUP) : null;
    }

    /// <summary>Drops a file that nobody can use, so that the one before it counts again; null when there is none.</summary>
    public byte[]? FallBack(string name)
    {
        var path = PathOf(name);
        if (!File.Exists(path + BACKUP)) return null;
        File.Delete(path);
        return File.ReadAllBytes(path + BACKUP);
    }

    public void Write(string name, ReadOnlySpan<byte> data)
    {
        var path = PathOf(name);
        Directory.CreateDirectory(Folder);
        BeforeStep?.Invoke("write");
        using (var file = new FileStream(path + NEW, FileMode.Create, FileAccess.Write, FileShare.None))
        {
            file.Write(data);
            file.Flush(flushToDisk: true);
        }
        BeforeStep?.Invoke("backup");
        if (File.Exists(path)) File.Move(path, path + BACKUP, overwrite: true);
        BeforeStep?.Invoke("rename");
        File.Move(path + NEW, path, overwrite: true);
    }

    public void Delete(string name)
    {
        foreach (var ending in new[] { "", NEW, BACKUP }) File.Delete(PathOf(name) + ending);
    }

    /// <summary>Keeps what cannot be read under a name of its own that no later write touches.</summary>
    public string? SetAside(string name, ReadOnlySpan<byte> data)
    {
        try
        {
            Directory.CreateDirectory(Folder);
            for (var i = 1; ; i++)
            {
                var path = $"{PathOf(name)}{ASIDE}{i}";
                if (File.Exists(path))
                {
                    // the same block again needs no second copy
                    if (File.ReadAllBytes(path).AsSpan().SequenceEqual(data)) return path;
                    continue;
                }
                File.WriteAllBytes(path, data);
                return path;
            }
        }
        catch (Exception e) when (e is IOException or UnauthorizedAccessException)
        {
            Log.Error($"{name} cannot be set aside: {e.Message}");
            return null;
        }
    }
}
