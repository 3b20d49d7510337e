using System.Diagnostics;

namespace Qvx.Engine;

/// <summary>
/// A data folder belongs to one program at a time. It holds a file open there, and the system lets go of that however the program ends.
/// </summary>
public sealed class FolderClaim : IDisposable
{
    const string NAME = "open.lock";
    const int BETWEEN_TRIES_MS = 50;
    /// <summary>What systems say when another program holds it: Windows, Linux, macOS.</summary>
    const int LOCK_VIOLATION = unchecked((int)0x80070021), LINUX_WOULD_BLOCK = 11, MAC_WOULD_BLOCK = 35;

    readonly FileStream? file;

    FolderClaim(FileStream? file) => this.file = file;

    /// <summary>Null when another program has the folder, and keeps it for so long.</summary>
    public static FolderClaim? Take(Storage storage, TimeSpan patience)
    {
        for (var since = Stopwatch.GetTimestamp(); ; Thread.Sleep(BETWEEN_TRIES_MS))
            try
            {
                Directory.CreateDirectory(storage.Folder);
                return new(hold(storage.PathOf(NAME)));
            }
            catch (IOException e) when (e.HResult is LOCK_VIOLATION or LINUX_WOULD_BLOCK or MAC_WOULD_BLOCK)
            {
                if (Stopwatch.GetElapsedTime(since) > patience) return null;
            }
            // a folder that nobody can write to, or a network that holds no files: better two programs than none
            catch (Exception e) when (e is IOException or UnauthorizedAccessException)
            {
                Log.Debug($"Another program could open {storage.Folder}, too: {e.Message}");
                return new(null);
            }
    }

    static FileStream hold(string path)
    {
        // there a virus scanner that looks into the file would pass for another program, but for this lock
        if (!OperatingSystem.IsWindows()) return new(path, FileMode.OpenOrCreate, FileAccess.ReadWrite, FileShare.None);
        var file = new FileStream(path, FileMode.OpenOrCreate, FileAccess.ReadWrite, FileShare.ReadWrite | FileShare.Delete);
        try
        {
            file.Lock(0, 1);
            return file;
        }
        catch (IOException)
        {
            file.Dispose();
            throw;
        }
    }

    public void Dispose() => file?.Dispose();
}
