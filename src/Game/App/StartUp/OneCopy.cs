namespace Qvx.Game;

/// <summary>Two programs with one save would each write their own progress over that of the other.</summary>
public static class OneCopy
{
    /// <summary>The other one may be closing.</summary>
    static readonly TimeSpan PATIENCE = TimeSpan.FromSeconds(3);

    /// <summary>Held for as long as this one runs. Without a save there may be as many as one likes.</summary>
    public static IDisposable? begin(StartVariant variant, string[] arguments)
    {
        variant.fillBuildRecord();
        if (!VersionInfo.useSave || CommandLine.isWithoutSave(arguments) || DirectStart.isWithoutSave) return null;
        if (FolderClaim.Take(Storage.Player, PATIENCE) is { } claim) return claim;
        learnLanguage();
        throw new CannotStartException(TextFactory.OPEN_ALREADY.getBoxText());
    }

    /// <summary>That of the system, or the one that was chosen. Nothing else has been loaded yet.</summary>
    static void learnLanguage()
    {
        GameStatics.init();
        TextFactory.tryToLoadDataFromBundles();
        SteamManager.start(null, [], LocalUser.Read());
        var save = new LocalSaveData(Storage.Player);
        save.Initialize(QVX_Init.SAVE);
        try
        {
            if (save.peek() is { } bytes) SaveGameManager.instance.OnGameLoad(bytes);
        }
        catch (Exception e)
        {
            Log.Debug("Nobody knows which language was chosen: " + e.Message);
        }
    }
}
