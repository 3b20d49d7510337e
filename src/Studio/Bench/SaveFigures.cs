/*
 * Measures writing and reading a save in memory, with no file involved. Both set-ups call fill
 * first, which resets the statics and completes all it can, so they work on the same large tree.
 */
namespace Qvx.Studio;

public static class SaveFigures
{
    public static readonly BenchCommand.Figure[] ALL =
    [
        new("save.encode", "ms to encode and scramble a full progress tree", () => BenchCommand.MedianMs(encode())),
        new("save.load", "ms to read it back", () => BenchCommand.MedianMs(load())),
    ];

    static Action encode()
    {
        fill();
        return () => SaveFile.write(MetaGameProgress.instance.Save());
    }

    static Action load()
    {
        fill();
        // Encoded once outside the action, so only reading and loading are timed.
        var bytes = SaveFile.write(MetaGameProgress.instance.Save());
        return () => MetaGameProgress.instance.Load(SaveFile.read(bytes));
    }

    static void fill()
    {
        GameStatics.reset();
        var progress = MetaGameProgress.instance;
        progress.metaArcadeProgress.DEBUG_rankS_All();
        foreach (var entry in progress.metaStoryProgress.metaSongGroup.metaLevels) entry.complete(2);
        progress.DEBUG_markEverythingSeen();
    }
}
