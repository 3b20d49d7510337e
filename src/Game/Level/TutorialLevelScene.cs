/*
 * Opens the tutorial as a normal level at its story checkpoint.
 */
namespace Qvx.Game;

public class TutorialLevelScene() : NormalLevelScene(ModelStoryCheckpointEnum.TUTORIAL)
{
    public static void startForTutorial() => MainGame.instance.gameSceneManager.loadScene(new TutorialLevelScene());
}
