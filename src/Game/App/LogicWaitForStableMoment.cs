/*
 * Checks in each step whether the game can be ended, and then kills it, calls back and removes
 * itself, so this happens once. It waits until no loading screen is up, no asset request is
 * pending and no tile wall is among the scene's effects.
 */
namespace Qvx.Game;

/// <summary>Ends the game in play at a quiet moment.</summary>
public class LogicWaitForStableMoment : ActorComponent
{
    public Callback? onAfterKill;

    public override void update()
    {
        base.update();
        checkForStableMoment();
    }

    public void checkForStableMoment()
    {
        if (!isStableMoment()) return;
        MainGame.instance.hardKillGame();
        onAfterKill?.call();
        destroyAndRemoveFromActor();
    }

    public bool isStableMoment() =>
        !UIBase.manager.hasInstanceOf<UI_LoadingWithTips>() && !AssetManager.hasRequestPending() && !isInTransition();

    /// <summary>
    /// Without a scene there is no transition to wait for.
    /// </summary>
    public bool isInTransition() =>
        MainGame.instance.gameSceneManager.gameScene is { } scene && scene.fxManager.actorList.Exists(effect => effect is ITileWall);
}
