namespace Qvx.Game;

public class TutorialLevelScene : GameplayScene
{
    public static void startForTutorial() { }
}
