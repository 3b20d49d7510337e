/*
 * Implements the save, achievement and presence services on top of ISteamClient. Saves and
 * achievements do their work at once on the calling thread and return a task that has already
 * ended, with any exception stored in it instead of thrown. Callers must therefore look at the
 * task to notice a failure.
 */
namespace Qvx.Game;

/// <summary>The save in the platform's cloud. Each beta branch has a save of its own.</summary>
public class SteamSaveData(ISteamClient client) : ISaveData
{
    string m_SaveFileName = "saveData";

    public void Initialize(MetaSaveDataInit metaSaveDataInit) => m_SaveFileName = $"{metaSaveDataInit.mountName}_{metaSaveDataInit.saveName}";

    /// <summary>
    /// On a branch "test", a save "a_b" becomes "test_a_b"; the main branch, or the debug switch,
    /// uses the bare name.
    /// </summary>
    public string GetFileName() =>
        client.BetaBranch == "" || VersionInfo.DEBUG_ForceMainSteamBranchSaveData ? m_SaveFileName : $"{client.BetaBranch}_{m_SaveFileName}";

    public bool Exists() => client.FileExists(GetFileName());

    public Task<byte[]?> Load()
    {
        try
        {
            var name = GetFileName();
            var data = client.FileRead(name);
            // An empty read counts as a failure like null, and is tried once more. The second
            // result is returned as it is, so callers may get null or an empty array.
            if (data is { Length: > 0 }) return Task.FromResult<byte[]?>(data);
            Log.Info("SteamSaveData :: Error loading first time, trying second time... :: fileName = " + name);
            data = client.FileRead(name);
            if (data is not { Length: > 0 }) Log.Info("SteamSaveData :: Error loading second time, file is corrupt or unreadable");
            return Task.FromResult(data);
        }
        catch (Exception e)
        {
            return Task.FromException<byte[]?>(e);
        }
    }

    public Task Save(byte[] data) => run(() =>
    {
        // The client reports a refusal only by its return value; the exception carries it into the
        // task.
        if (!client.FileWrite(GetFileName(), data)) throw new IOException("The platform refused the save");
    });

    /// <summary>
    /// Whether a file was really deleted is not reported: the client's answer is dropped.
    /// </summary>
    public Task Delete() => run(() => client.FileDelete(GetFileName()));
    public void Update() { }

    internal static Task run(Action work)
    {
        try
        {
            work();
            return Task.CompletedTask;
        }
        catch (Exception e)
        {
            return Task.FromException(e);
        }
    }
}

public class SteamAchievement(ISteamClient client) : IAchievement
{
    public Task UnlockAchievement(MetaAchievement unlockedAchievement) => SteamSaveData.run(() =>
    {
        // Stored only after the client has accepted the achievement; a refusal still ends as a
        // completed task.
        if (client.SetAchievement(unlockedAchievement.m_achievementStrId)) client.StoreStats();
    });

    public Task ClearAchievement(MetaAchievement achievementToClear) => SteamSaveData.run(() => client.ClearAchievement(achievementToClear.m_achievementStrId));
}

/// <summary>What friends see; testers of a beta branch stay unseen.</summary>
public class SteamRichPresence(ISteamClient client) : IRichPresence
{
    public void initialize(string appId, string otherId) { }
    public void update() { }

    public void setPresence(MetaRichPresence data)
    {
        if (client.BetaBranch != "") return;
        // With a song this reads "mode - song", without one only the mode, and empty text when
        // there is no mode either.
        client.SetRichPresence("gamestatus", string.IsNullOrEmpty(data.m_state) ? data.m_modeDetails ?? "" : $"{data.m_modeDetails} - {data.m_state}");
        client.SetRichPresence("steam_display", "#MainStatus");
    }
}
