/*
 * Keeps the main camera on the hero of the map, eases its zoom, and covers the change from one map
 * to another with a fade. CameraLogicOnMap puts a follower on the camera and a zoom tween on the
 * map's actor, and its update hands the tween's value to the camera whenever that has changed. The
 * transition uses the same follower: when the hero leaves towards its target, it stops the
 * follower, holds the map and starts the fade.
 */
namespace Qvx.Game;

/// <summary>The camera follows the hero of the map, and eases to the zoom that somebody asks for.</summary>
public class CameraLogicOnMap : ActorComponent
{
    const float ABOVE_HERO = -100, ZOOM_STEP = 0.0015f;

    public readonly ActorMapLogic actorLogic;
    public readonly FollowActorComponent follow;
    public readonly TweenNumberComponent zoomEase;

    static CameraFlash camera => CameraFlash.mainCamera;

    public CameraLogicOnMap(ActorMapLogic pActorLogic)
    {
        actorLogic = pActorLogic;
        follow = FollowActorComponent.addToActor(camera, actorLogic.heroCursor);
        follow.offsetY = ABOVE_HERO;
        zoomEase = TweenNumberComponent.addToActor(actorLogic);
        (zoomEase.value, zoomEase.gotoValue, zoomEase.ease) = (1, 1, ZOOM_STEP);
        camera.setPos(actorLogic.heroCursor.px, actorLogic.heroCursor.py);
    }

    public override void update()
    {
        base.update();
        if (zoomEase.hasChanged) camera.zoom(zoomEase.value);
    }

    /// <summary>From where the camera is, whoever brought it there.</summary>
    public void zoomAt(float scale)
    {
        // Starting from the camera's real scale avoids a jump if something else zoomed it since
        // the tween last ran.
        zoomEase.value = camera.zoomScale;
        zoomEase.gotoValue = scale;
    }

    public void quickZoom(float scale)
    {
        // Value and goal must both be set, or the tween would ease the camera back towards its
        // older goal.
        zoomEase.value = zoomEase.gotoValue = scale;
        camera.zoom(scale);
    }

    public void followHero() => follow.actorToFollow = actorLogic.heroCursor;

    public void gotoHeroQuick()
    {
        followHero();
        follow.quickGoto();
    }
}

/// <summary>When the hero leaves for a certain node, the picture fades and another map opens.</summary>
public class LogicCamTransitionFadeOutBetweenMap(MetaMapNode pNode, MetaMapNode pTargetNode, ModelMap modelMap, string pNameOfNextNode)
    : LogicEnterNode(pNode)
{
    public readonly MetaMapNode targetNode = pTargetNode;
    public readonly ModelMap modelMapTarget = modelMap;
    public readonly string nameOfNextNode = pNameOfNextNode;
    public Callback? onTransition;
    public float fadeTime = 240;
    public uint color;

    public bool isGoingToTarget() => getLogicMap().logicNavigateInMap.gotoNode == targetNode;

    public override void onExit()
    {
        base.onExit();
        if (!isGoingToTarget()) return;
        getActorMapLogic().cameraLogic.follow.enabled = false;
        getLogicMap().hold(this);
        // Each flash gets half of fadeTime, 120 of the default 240. The map is changed in the
        // callback between them, so the swap is covered.
        EffectFlashColorFadeIn.create(color, (int)(fadeTime * 0.5f), new Callback(onFadeOut));
    }

    void onFadeOut()
    {
        EffectFlashColor.create(color, (int)(fadeTime * 0.5f));
        // Without a current UI_Map no map is changed, but onTransition is still called.
        UI_Map.current?.changeMapFromSpot(modelMapTarget, nameOfNextNode);
        onTransition?.call();
    }
}
