namespace Qvx.Game;

/// <summary>The front of all that is shown: the documents, and the stage with its walk.</summary>
public class KarvoskFlashManager
{
    static KarvoskFlashManager? instance;

    public readonly KarvoskTextureLoaderDesktop metaFlaGroup;
    public readonly KarvoskFlashStage karvoskStage;

    KarvoskFlashManager(Host host)
    {
        metaFlaGroup = new KarvoskTextureLoaderDesktop(host.Atlases);
        karvoskStage = new KarvoskFlashStage(host);
    }

    public static KarvoskFlashManager getInstance() => instance ?? throw new InvalidOperationException("KarvoskFlashManager.init comes first");

    /// <summary>A second start replaces the first one.</summary>
    public static KarvoskFlashManager init(Host host)
    {
        if (instance != null) Log.Error("ALREADY A FLASH LOADER INSTANCE!");
        return instance = new KarvoskFlashManager(host);
    }

    internal static void reset() => instance = null;

    public void update()
    {
        FlashUtils.lastDeltaTime = EngineTime.STEP;
        FlashUtils.lastDeltaTimeInFrame = 1;
        karvoskStage.update();
    }
}
