namespace Qvx.Game;

public class NormalLevelScene : GameplayScene
{
    public static void startFromModelSong(ModelSoundTrack song) { }
    public static void StartFromCheckpoint(ModelStoryCheckpoint modelCheckpoint, bool withCutscene, bool wasGameOver) { }
    public static void StartFromChapter(ModelChapter modelChapter) { }
}
