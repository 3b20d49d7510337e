namespace Qvx.Game;

/// <summary>Holds the scene in play, if any, and steps it.</summary>
public class GameSceneManager
{
    public GameScene? gameScene;
    public bool hasAScene;

    public void loadScene(GameScene pGameScene)
    {
        destroyScene();
        gameScene = pGameScene;
        pGameScene.start();
        hasAScene = true;
    }

    public void destroyScene()
    {
        if (hasAScene)
        {
            gameScene!.destroy();
            hasAScene = false;
            gameScene = null;
        }
        // clips of the next scene are made for it, not left over from this one
        AnimationManager.clearCache();
    }

    public void update()
    {
        if (!hasAScene) return;
        if (gameScene!.enabled) gameScene.update();
        // the step may have ended the scene, or brought the next one
        if (hasAScene && gameScene.enabled) gameScene.startNewChildren();
    }
}
