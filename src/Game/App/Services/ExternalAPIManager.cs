namespace Qvx.Game;

public class MetaSaveDataInit
{
    public string mountName = "", saveName = "";
}

/// <summary>Where the save lives. Tasks end on the game's own thread.</summary>
public interface ISaveData
{
    void Initialize(MetaSaveDataInit metaSaveDataInit);
    bool Exists();
    Task Save(byte[] data);
    /// <summary>No data when there is no save.</summary>
    Task<byte[]?> Load();
    Task Delete();
    /// <summary>The save before the last one; none where only one is kept.</summary>
    Task<byte[]?> LoadOlder() => Task.FromResult<byte[]?>(null);
    /// <summary>Nobody can read the last save: it is kept apart, and the one before it counts again.</summary>
    Task SetAsideNewest() => Task.CompletedTask;
    /// <summary>Nobody can read any save: the next one must not overwrite them.</summary>
    void KeepAll() { }
    /// <summary>The player gives up what the last save holds: it stays beside the next one.</summary>
    void KeepLast() { }
    void Update();
}

public interface IRichPresence
{
    void initialize(string appId, string otherId);
    void setPresence(MetaRichPresence data);
    void update();
}

public interface IAchievement
{
    Task UnlockAchievement(MetaAchievement unlockedAchievement);
    Task ClearAchievement(MetaAchievement achievementToClear);
}

/// <summary>The service that a machine lacks: everything succeeds and nothing happens.</summary>
public class EmptyAPI : ISaveData, IRichPresence, IAchievement
{
    public void Initialize(MetaSaveDataInit metaSaveDataInit) { }
    public bool Exists() => false;
    public Task Save(byte[] data) => Task.CompletedTask;
    public Task<byte[]?> Load() => Task.FromResult<byte[]?>(null);
    public Task Delete() => Task.CompletedTask;
    public void Update() { }
    public void initialize(string appId, string otherId) { }
    public void setPresence(MetaRichPresence data) { }
    public void update() { }
    public Task UnlockAchievement(MetaAchievement unlockedAchievement) => Task.CompletedTask;
    public Task ClearAchievement(MetaAchievement achievementToClear) => Task.CompletedTask;
}

/// <summary>The slots through which the game reaches the services of its platform.</summary>
public static class ExternalAPIManager
{
    public static readonly EmptyAPI emptyApi = new();
    public static ISaveData saveData = emptyApi;
    public static IRichPresence richPresence = emptyApi;
    public static IRichPresence richPresence2 = emptyApi;
    public static IAchievement achievement = emptyApi;

    internal static void reset()
    {
        saveData = emptyApi;
        richPresence = richPresence2 = emptyApi;
        achievement = emptyApi;
    }
}
