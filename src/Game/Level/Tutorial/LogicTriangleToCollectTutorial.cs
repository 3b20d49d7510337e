/*
 * Places the triangles and counts the collected ones, which is also the number of the scene. A
 * touch freezes the hero and asks LogicMusicTutorial for a moment that fits the beat; at that
 * moment onCollectAnimEnded starts the next scene and a timer for the next triangle. A rewind
 * cancels that timer and creates the triangle afterwards instead.
 */
using static Qvx.Game.ModelFlashAnimationEnum;

namespace Qvx.Game;

/// <summary>A triangle at the far end of every scene leads into the next one.</summary>
public class LogicTriangleToCollectTutorial(ActorTutorialLevelLogic pActorGameTutorial) : ActorComponent
{
    const int STUCK_SCENE = 5;
    const float UNTIL_NEXT = 750;

    public TriangleToCollect? triangle1Collect;
    public readonly ActorTutorialLevelLogic actorGameTutorial = pActorGameTutorial;
    /// <summary>The number of the scene, too.</summary>
    public int numTriangleCollected = -1;
    public Hero? _hero;
    public CallbackTimerEffect? createTriangleCallback;

    static CameraFlash camera => CameraFlash.mainCamera;

    /// <summary>
    /// There are nine scene starts, so this is true from number 8 on.
    /// </summary>
    public bool reachLastScene() => numTriangleCollected >= LogicMusicTutorial.LAST_SCENE;
    public bool isStuckedScene() => numTriangleCollected == STUCK_SCENE;
    public bool isStuckedSceneOfAfter() => numTriangleCollected >= STUCK_SCENE;

    public override void start()
    {
        // DEBUG_SKIPTO calls start as well; without this guard the rewind callbacks could be added
        // twice.
        if (started) return;
        base.start();
        createTriangleToCollect();
        // nothing else is to be heard or seen yet
        triangle1Collect?.callForPlayer();
        actorGameTutorial.logicRewindMusic.callbackOnRewind.addCallback(new Callback(cancelNext));
        actorGameTutorial.logicRewindMusic.callbackAfterRewind.addCallback(new Callback(createTriangleToCollect));
    }

    public void createTriangleToCollect()
    {
        createTriangleCallback = null;
        // The last scene gets no new triangle, and the old one can no longer be touched.
        if (reachLastScene())
        {
            if (triangle1Collect?.circleColComponent is { } circle) circle.enabled = false;
        }
        else triangle1Collect = new TriangleToCollect { callbackOnCollect = new Callback(onCollectTriangle1) };
    }

    void cancelNext()
    {
        // Without this, the timer and the callback after the rewind would each create a triangle.
        createTriangleCallback?.destroyAndRemoveFromActor();
        createTriangleCallback = null;
    }

    public void onCollectTriangle1()
    {
        if (triangle1Collect?.circleColComponent?.hasCollidedWith is not Hero hero) return;
        // Kept for onCollectAnimEnded, which runs later and gives this hero control again.
        _hero = hero;
        hero.controlComponent.enabled = false;
        actorGameTutorial.logicPlayers.setColisionEnabled(false);
        hero.physicComponent!.stopMovement();
        var burst = GameEffectPlayOnce.createStaticFx(
            CameraFlashContainers.instance.backFxVisual, FX_TUTORIAL_TRIANGLE_COLLECTED_ANIM, (int)hero.px, (int)hero.py);
        ActorNormalLevelLogic.ColorTriangleCollected(burst.renderComponent!.animView.anim, hero.modelPlayer);
        actorGameTutorial.logicMusicTutorial!.onCollectTriangle(burst, new Callback<GameEffect>(onCollectAnimEnded, burst));
        // Raised at once, while the scene changes only after the wait, so playScene gets the new
        // number: the first triangle turns -1 into 0.
        numTriangleCollected++;
    }

    public void onCollectAnimEnded(GameEffect effect)
    {
        _hero!.controlComponent.enabled = true;
        EffectFlashColor.create2(0xFFFFFF, 25, 0.25f);
        // onCollectTriangle had changed the rate so that the burst meets the beat; from here it
        // runs at a fixed one.
        if (!effect.destroyed) effect.renderComponent!.animView.fps = 30;
        // Read before playScene sets the next background, so the wall has the colour of the scene
        // that is ending.
        var colour = actorGameTutorial.fxBackground.modelBackGround.stageColor;
        var wall = FxConstructionWallAnim.createWallFx(_hero.modelPlayer, _hero.px, _hero.py, colour, actorGameTutorial.onSceneTransitionFinished);
        wall.setPos(camera.boundsFOV.x, camera.boundsFOV.y);
        actorGameTutorial.playScene(numTriangleCollected);
        // Stored so that cancelNext can stop it if a rewind comes within these 750 ms.
        createTriangleCallback = CallbackTimerEffect.addWaitCallFctToActor(actorGameTutorial, createTriangleToCollect, UNTIL_NEXT, true);
    }

    public void DEBUG_SKIPTO(int partId)
    {
        start();
        numTriangleCollected = partId;
        actorGameTutorial.playScene(partId);
    }
}
