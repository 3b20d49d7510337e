/*
 * Opens the tower map with a scene, or with its last frame for whoever has reached a boss. The
 * choice falls once, in start, and isPlayingIntro carries it on: onEndTransition plays the picture
 * from its beginning, and its end calls AfterAnimation, which gives the hero back. The camera
 * stays at the origin throughout.
 */
using static Qvx.Game.ModelStoryCheckpointEnum;

namespace Qvx.Game;

/// <summary>The foot of the tower. No row names it: the smallest map whose picture plays a scene before the hero may walk.</summary>
public class LogicMapTower : LogicMap
{
    public MetaMapNodeTrail nodeTower = null!;
    public bool isPlayingIntro;

    FlashAnimationView picture => actor!.renderComponent!.animView;
    /// <summary>
    /// Either boss is enough, and a level counts when it was entered last, even without success.
    /// </summary>
    static bool isBossReached => isReached(TOWER_BOSS_2) || isReached(TOWER_BOSS_3);
    static bool isReached(ModelStoryCheckpoint level) => story.lastEnteredSong.isEquals(level) || progressOf(level).isCompleted();

    public override void start()
    {
        base.start();
        buildGraph();
        logicCamStatic.enabled = false;
        isPlayingIntro = !isBossReached;
        metaMapGraph.startingNode = isPlayingIntro ? nodeTower.getFirst() : nodeTower.getAt(1);
        if (isPlayingIntro) picture.gotoAndStop(1);
        else picture.gotoAndStopLastFrame();
        hero.heroRenderer.Show(!isPlayingIntro);
        // Pairs with release(this) in AfterAnimation; a new way out of the scene has to call that
        // too, or the hero stays held and hidden.
        if (isPlayingIntro) hold(this);
        actorMapLogic.cameraLogic.enabled = false;
        holdCamera();
    }

    void buildGraph()
    {
        nodeTower = createTrailOfNodeWithPrefix("towerNode_");
        showVisualOfNode(nodeTower.nodes, false);
        injectSongInNode(nodeTower.getAt(1)!, TOWER_BOSS_2, false);
    }

    static void holdCamera() => CameraFlash.mainCamera.setPos(0, 0);

    public override void update()
    {
        base.update();
        // Comes after the base update, so that whatever moved the camera there is undone in the
        // same frame.
        holdCamera();
    }

    public override void onEndTransition()
    {
        // also for whoever left in the middle of it
        if (isPlayingIntro)
        {
            picture.gotoAndPlay(1);
            picture.addEndCallback(new Callback(AfterAnimation));
        }
        base.onEndTransition();
        actorMapLogic.cameraLogic.follow.actorToFollow = null;
    }

    public void AfterAnimation()
    {
        isPlayingIntro = false;
        picture.gotoAndStopLastFrame();
        hero.heroRenderer.Show(true);
        release(this);
    }
}
