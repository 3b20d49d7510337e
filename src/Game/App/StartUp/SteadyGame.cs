namespace Qvx.Game;

/// <summary>
/// The program as people start it, without anybody before it: no sound, steps as fast as the machine can, every run the same,
/// and a save folder of its own. Headless runs, the studio and the tests play this one.
/// </summary>
public sealed class SteadyGame : IDisposable
{
    const int LONGEST_START = 600;

    readonly Host host;
    readonly QVX_Init program;
    readonly Storage usual = Storage.Player;
    readonly string? ownFolder;

    /// <summary>Everything begins anew, as in a new process. A storage that is handed in outlives the game; its own does not.</summary>
    public SteadyGame(Host host, StartVariant variant, Storage? storage = null)
    {
        this.host = host;
        GameStatics.reset();
        AssetManager.isSteady = true;
        // a folder comes into being with the first file in it
        if (storage == null) ownFolder = Path.Combine(Path.GetTempPath(), "qvx" + Path.GetRandomFileName());
        Storage.Player = storage ?? new Storage(ownFolder!);
        Preferences.Reset();
        program = new QVX_Init(host, variant);
        // with and without pictures the game sees the same
        MetaScreenInfo.window = null;
    }

    /// <summary>Until all is loaded and the first screen is open.</summary>
    public SteadyGame startUp()
    {
        for (var i = 0; i < LONGEST_START && !program.m_Init; i++) host.RunSteps(1);
        return program.m_Init ? this : throw new InvalidOperationException("The game does not start");
    }

    public void Dispose()
    {
        // what was not saved by now is lost, as it is when a window has closed
        VersionInfo.useSave = false;
        // whoever listens beyond the scene leaves with it
        MainGame.instance?.gameSceneManager.destroyScene();
        GameStatics.reset();
        // what was written last may still be on its way into that folder
        SpinWait.SpinUntil(() => Storage.IsIdle);
        Storage.Player = usual;
        Preferences.Reset();
        if (Directory.Exists(ownFolder)) Directory.Delete(ownFolder, recursive: true);
    }
}
