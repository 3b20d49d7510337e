/*
 * Owns the loaded documents and the stage, and publishes itself as the one instance that
 * getInstance hands out. Each update sets the step times before the stage runs, so that whatever
 * the mouse or the walk calls reads the values of this step.
 */
namespace Qvx.Game;

/// <summary>The front of all that is shown: the documents, and the stage with its walk.</summary>
public class KarvoskFlashManager
{
    public static KarvoskFlashManager? instance { get; private set; }

    public readonly KarvoskTextureLoaderDesktop metaFlaGroup;
    public readonly KarvoskFlashStage karvoskStage;

    public KarvoskFlashManager(Host host)
    {
        // A second one is only logged, and still takes the place of the first.
        if (instance != null) Log.Error("ALREADY A FLASH LOADER INSTANCE!");
        instance = this;
        metaFlaGroup = new KarvoskTextureLoaderDesktop(host.Atlases);
        karvoskStage = new KarvoskFlashStage(host);
    }

    public static KarvoskFlashManager getInstance() => instance ?? throw new InvalidOperationException("nothing was made to show things with");

    internal static void reset() => instance = null;

    public void update()
    {
        FlashUtils.lastDeltaTime = EngineTime.STEP;
        FlashUtils.lastDeltaTimeInFrame = 1;
        karvoskStage.update();
    }
}
