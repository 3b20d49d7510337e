namespace Qvx.Game;

/// <summary>Opens one chapter after the other, for ever: what a map leaves behind shows sooner or later.</summary>
public class DebugMapLoader : ActorComponent
{
    const int CHAPTERS = 6;
    const float NEXT_AFTER = 20_000;

    public readonly List<ModelChapter> mapLoadingSequence =
        [.. Enumerable.Range(0, CHAPTERS).Select(_ => LogicUnitTest.pickRandom(ModelChapterEnum.ALL.toArray()))];
    public int index;

    public override void start()
    {
        base.start();
        // each chapter rewrites the progress in the story
        VersionInfo.useSave = false;
        LoadNextMap();
    }

    public void LoadNextMap()
    {
        if (destroyed) return;
        GC.Collect();
        LogicMap_Music.fadeAllInstanceToDestroy();
        NormalLevelScene.StartFromChapter(mapLoadingSequence[index]);
        index = (index + 1) % mapLoadingSequence.Count;
        CallbackTimerEffect.addWaitCallbackToActor(actor!, new Callback(LoadNextMap), NEXT_AFTER, false);
    }
}
