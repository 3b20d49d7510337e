namespace Qvx.Game;

/// <summary>The world of a map. It stands still until its files are there.</summary>
public class MapScene : GameScene
{
    public ActorMapLogic actorGameLogic = null!;
    public readonly ModelMap modelMap;

    public override bool isMenu => modelMap.isEquals(ModelMapEnum.MAP_STORY_SELECT);
    /// <summary>Nobody joins here, unless a map has friends, and they walk. Whoever presses while a song loads means the song.</summary>
    public override int? handsOverAfter => actorGameLogic.fxMap.logicMap is { } map && (map.CanPause() || UIBase.hasAPopupOrMenuUI())
        && !(actorGameLogic.friendsManager.enabled && map.logicNavigateInMap.enabled) ? 0 : null;

    public MapScene(ModelMap pModelMap)
    {
        modelMap = pModelMap;
        enabled = false;
    }

    public override void start()
    {
        base.start();
        actorGameLogic = new ActorMapLogic { enabled = false };
        actorGameLogic.fxMap.modelMap = modelMap;
        actorGameLogic.startLoading(modelMap, new Callback(StartMapSceneDelayed));
    }

    public void StartMapSceneDelayed()
    {
        if (destroyed) return;
        enabled = actorGameLogic.enabled = true;
        if (modelMap.isPromoEvent()) actorGameLogic.friendsManager.enabled = false;
    }

    public override void destroy()
    {
        foreach (var document in modelMap.flasToLoad) UI_LoadingWithTips.unloadModelFla(document);
        base.destroy();
    }
}
