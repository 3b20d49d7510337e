namespace Qvx.Game;

/// <summary>Moves the progress between memory and the one save slot. All of it happens on the game's own thread.</summary>
public class SaveGameManager
{
    public static SaveGameManager instance { get; private set; } = new();

    public AutoSaveIcon? saveIcon;
    bool m_SaveAgain;
    SaveWarning? warning;

    /// <summary>A write is on its way.</summary>
    public bool m_IsBusy { get; private set; }

    static ISaveData storage => ExternalAPIManager.saveData;

    internal static void reset() => instance = new SaveGameManager();

    public async void Load(Callback? completeCallback, bool createSaveIfNone)
    {
        try
        {
            if (VersionInfo.useSave)
            {
                Clear();
                if (VersionInfo.DEBUG_ForceNewSaveData) await Delete();
                if (storage.Exists()) await read();
                else if (createSaveIfNone) Save();
            }
        }
        // whatever the storage fails with, the game must start
        catch (Exception e)
        {
            Log.Error("The save cannot be read: " + e.Message);
            giveUp();
        }
        completeCallback?.call();
    }

    async Task read()
    {
        var bytes = await storage.Load();
        if (bytes is not { Length: > 0 }) Log.Error("ERROR :: Error loading save file, byte array is null or empty");
        if (isWhole(bytes) && isRead(bytes)) return;
        var older = await storage.LoadOlder();
        Clear();
        if (isWhole(older) && isRead(older))
        {
            Log.Tell("The save before the last one is used");
            await setAsideNewest();
            return;
        }
        storage.KeepAll();
        foreach (var damaged in new[] { bytes, older })
        {
            Clear();
            if (!isRead(damaged)) continue;
            Log.Tell("The save is damaged: what can be read of it is used");
            return;
        }
        giveUp();
    }

    static bool isWhole(byte[]? bytes) => bytes != null && !SaveFile.isDamaged(bytes);

    static async Task setAsideNewest()
    {
        try
        {
            await storage.SetAsideNewest();
        }
        // the older one is good all the same
        catch (Exception e)
        {
            Log.Error("The unreadable save cannot be set aside: " + e.Message);
        }
    }

    bool isRead(byte[]? bytes)
    {
        if (bytes is not { Length: > 0 }) return false;
        try
        {
            return OnGameLoad(bytes);
        }
        // damage that nobody thought of must not cost the save before it
        catch (Exception e)
        {
            Log.Error("The save cannot be understood: " + e.Message);
            return false;
        }
    }

    // nothing is written until the player has decided
    static void giveUp()
    {
        VersionInfo.useSave = false;
        VersionInfo.SaveDataLoadError = true;
    }

    /// <summary>False when some of it could not be read.</summary>
    public bool OnGameLoad(byte[] bytes) => MetaGameProgress.instance.Load(SaveFile.read(bytes));

    /// <summary>Asked for while a write is running, it leads to exactly one more, with the progress as it is then.</summary>
    public void Save()
    {
        if (!VersionInfo.useSave) return;
        if (m_IsBusy) m_SaveAgain = true;
        else write(SaveFile.write(MetaGameProgress.instance.Save()), true);
    }

    async void write(byte[] bytes, bool mayTryAgain)
    {
        if (warning == null)
        {
            if (saveIcon is not { destroyed: false }) saveIcon = new AutoSaveIcon();
            saveIcon.stay();
        }
        m_IsBusy = true;
        var isWritten = false;
        try
        {
            await storage.Save(bytes);
            isWritten = true;
        }
        catch (Exception e)
        {
            Log.Error("The save cannot be written: " + e.Message);
        }
        m_IsBusy = false;
        if (!isWritten && mayTryAgain && !m_SaveAgain)
        {
            write(bytes, false);
            return;
        }
        saveIcon?.SelfDestruct();
        tell(isWritten);
        if (!m_SaveAgain) return;
        m_SaveAgain = false;
        Save();
    }

    void tell(bool isWritten)
    {
        if (!isWritten) warning ??= new SaveWarning();
        else
        {
            warning?.destroy();
            warning = null;
        }
    }

    /// <summary>Whoever regrets it finds the old progress beside the new one. Songs that the story has opened stay open.</summary>
    public void ResetStory()
    {
        storage.KeepLast();
        MetaGameProgress.instance.SetArcadeLevelsUnlockedbyStory();
        MetaGameProgress.instance.metaStoryProgress.clear();
        Save();
    }

    public void Clear() => MetaGameProgress.instance.Clear();

    public Task Delete()
    {
        Clear();
        return storage.Delete();
    }
}
