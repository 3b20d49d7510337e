using System.Text;

namespace Qvx.Game;

/// <summary>Keeps the save in the player's data folder, written by a thread of its own, one write after the other.</summary>
public class LocalSaveData(Storage storage) : ISaveData
{
    readonly Queue<(Task work, TaskCompletionSource done)> open = new();
    string fileName = "saveData";
    /// <summary>What is there could not be read, and may be mended or good.</summary>
    volatile bool isUnknown;
    /// <summary>What this program read or wrote last. Another one may play with the same save.</summary>
    byte[]? known;

    public void Initialize(MetaSaveDataInit metaSaveDataInit) => fileName = $"{metaSaveDataInit.mountName}_{metaSaveDataInit.saveName}";
    public bool Exists() => storage.Exists(fileName);
    /// <summary>For whoever only wants to know something: nothing is changed, and nobody waits.</summary>
    internal byte[]? peek() => storage.Read(fileName);

    public Task Save(byte[] data) => then(() =>
    {
        if (isUnknown) storage.SetAside(fileName);
        isUnknown = false;
        var isOther = storage.Read(fileName) is { } old && !old.AsSpan().SequenceEqual(known);
        storage.Write(fileName, data, isOther);
        known = data;
        if (isOther) Log.Tell($"The progress from before is kept, too, beside {storage.PathOf(fileName)}");
    });

    /// <summary>The game begins anew, and whoever regrets it finds the old progress beside the new one.</summary>
    public Task Delete() => then(() =>
    {
        if (storage.Exists(fileName)) Log.Tell($"The old progress is kept beside {storage.PathOf(fileName)}");
        storage.SetAside(fileName);
    });

    /// <summary>Tells on the game's own thread what has ended.</summary>
    public void Update()
    {
        while (open.TryPeek(out var first) && AssetManager.isDone(first.work))
        {
            open.Dequeue();
            if (first.work.IsFaulted) first.done.SetException(first.work.Exception!.InnerExceptions);
            else first.done.SetResult();
        }
    }

    public Task<byte[]?> Load() => read(storage.Read);
    public Task<byte[]?> LoadOlder() => read(storage.ReadOlder);
    public Task SetAsideNewest() => then(() => storage.SetAsideNewest(fileName));
    public void KeepAll() => isUnknown = true;
    public void KeepLast() => then(() => known = null);

    async Task<byte[]?> read(Func<string, byte[]?> how)
    {
        byte[]? data = null;
        await then(() =>
        {
            isUnknown = true;
            known = data = how(fileName);
            isUnknown = false;
        });
        return data;
    }

    Task then(Action work)
    {
        var done = new TaskCompletionSource();
        open.Enqueue((Storage.Soon(work), done));
        return done.Task;
    }
}

/// <summary>Remembers unlocked achievements in a small file.</summary>
public class LocalAchievement(Storage storage) : IAchievement
{
    const string FILE = "achievements.txt";

    public Task UnlockAchievement(MetaAchievement unlockedAchievement) => change(unlocked => unlocked.Add(unlockedAchievement.m_achievementStrId));
    public Task ClearAchievement(MetaAchievement achievementToClear) => change(unlocked => unlocked.Remove(achievementToClear.m_achievementStrId));

    public bool isUnlocked(string id) => read().Contains(id);

    SortedSet<string> read() =>
        new((storage.Read(FILE) is { } data ? Encoding.UTF8.GetString(data) : "").Split('\n', StringSplitOptions.RemoveEmptyEntries), StringComparer.Ordinal);

    Task change(Func<SortedSet<string>, bool> change)
    {
        try
        {
            var unlocked = read();
            if (change(unlocked)) storage.WriteSoon(FILE, Encoding.UTF8.GetBytes(string.Join('\n', unlocked)));
            return Task.CompletedTask;
        }
        catch (Exception e) when (e is IOException or UnauthorizedAccessException)
        {
            Log.Tell($"Achievements cannot be read: {e.Message}");
            return Task.FromException(e);
        }
    }
}
