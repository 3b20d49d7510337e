namespace Qvx.Game;

public class NormalLevelScene : GameplayScene
{
    public static void StartFromChapter(ModelChapter modelChapter) { }
}
