/*
 * Holds three components for the way out that do not call each other: one turns the sea blue, one
 * plays a single song, and one leads the camera round. The tour is the largest: StartTowerIntro
 * checks the places and waits, look takes over the camera, and then update and StartNextPhase hand
 * over to each other until the list of stops is through and the map is left. All three count on
 * being attached to an actor for their waits or their end.
 */
namespace Qvx.Game;

// Pieces of older ways out of the mountain. No map uses them now.

/// <summary>The sea turns blue at once, and the mountain calms down after it.</summary>
public class LogicMapVolcan_Exit_BlueLava(LogicMapVolcan_Exit logicMapVolcan_Exit) : ActorComponent
{
    const int CALMS_DOWN = 120;

    public void StartBlueLava()
    {
        logicMapVolcan_Exit.fxWater.activated = true;
        // stopShaking also turns off the debris, so both last 120 frames longer than the red sea.
        CallbackWaitEffect.addWaitCallFctToActor(actor!, logicMapVolcan_Exit.stopShaking, CALMS_DOWN);
    }
}

/// <summary>The song of the way out, by itself.</summary>
public class LogicMusicVolcan_Exit : ActorComponent
{
    const int FADE = 800;

    public readonly LogicMap_Music music = LogicMap_Music.create(ModelStoryCheckpointEnum.MUSIC_STORY_AMBIANCE_RAINBOW_ROAD);

    public void startMusic(Callback? onDone)
    {
        // Set before the song is played, so that it does not miss the start; null is allowed.
        music.callbackOnStart = onDone;
        music.playIfStopped();
    }

    public void fadeOut(int nbFrame = FADE) => music.fadeToDestroy(nbFrame);

    public override void destroy()
    {
        if (destroyed) return;
        base.destroy();
        // After a fadeOut the song may already have destroyed itself, so this asks first.
        if (!music.destroyed) music.destroyAndRemoveFromActor();
    }
}

/// <summary>From the sea to the tower, and back to the boat. Without places to look at it does nothing.</summary>
public class LogicMapVolcan_Exit_TowerIntro(LogicMapVolcan_Exit logicMapVolcan_Exit, MovieClip boatIntro) : ActorComponent
{
    const float SWIMS = 25;

    /// <summary>
    /// Speed is the share of the way covered in a second: 0.5 takes two seconds to the tower, 1
    /// takes one second back to the boat. Wait is how long the camera then rests.
    /// </summary>
    static readonly (string Place, float Speed, float Zoom, float ZoomEase, int Wait)[] TOUR =
        [("camGotoTower", 0.5f, 0.5f, 0.0025f, 300), ("camGotoBoat", 1, 1, 0.01f, 60)];

    readonly Point from = new();
    /// <summary>
    /// An empty effect that serves only as something for the camera to follow.
    /// </summary>
    readonly GameEffect camFollowActor = GameEffect.createFx(CameraFlashContainers.instance.foreFxVisual, ModelFlashAnimationEnum.EMPTY, 0, 0);
    readonly LogicGotoFrame logicFrame_boatIntro = logicMapVolcan_Exit.actor!.addComponent(new LogicGotoFrame(1, boatIntro) { invisibleOnFirstFrame = true });
    /// <summary>
    /// -1 means not yet begun, and TOUR.Length that all stops are done; update moves the camera
    /// only in between.
    /// </summary>
    int phase = -1;
    float gotoLerp;

    public void StartTowerIntro()
    {
        // Asked before anything is changed, so that update can later take the places for granted.
        if (TOUR.Any(step => logicMapVolcan_Exit.getLvlNodeVisual(step.Place) == null)) return;
        logicMapVolcan_Exit.fxWater.Finished();
        CallbackWaitEffect.addWaitCallFctToActor(actor!, look, 30);
    }

    void look()
    {
        // Starts where the camera already is, so that the change of target makes no jump. With
        // both eases at 1 the camera sticks to the effect, and the gentle pace comes from update
        // alone.
        camFollowActor.setPos(CameraFlash.mainCamera.px, CameraFlash.mainCamera.py);
        logicMapVolcan_Exit.lookWith(null);
        logicMapVolcan_Exit.logicCamStatic.enabled = false;
        var follow = logicMapVolcan_Exit.camera.follow;
        (follow.actorToFollow, follow.easeX, follow.easeY) = (camFollowActor, 1, 1);
        StartNextPhase();
    }

    void StartNextPhase()
    {
        (phase, gotoLerp) = (phase + 1, 0);
        // Each stretch starts where the last one ended, and this point stays fixed while the
        // effect moves.
        from.setTo(camFollowActor.px, camFollowActor.py);
        if (phase < TOUR.Length)
        {
            logicMapVolcan_Exit.camera.zoomAt(TOUR[phase].Zoom);
            logicMapVolcan_Exit.camera.zoomEase.ease = TOUR[phase].ZoomEase;
            return;
        }
        logicFrame_boatIntro.setFrameToLast();
        logicFrame_boatIntro.callbackOnReach = new Callback(() => logicMapVolcan_Exit.leaveFor(ModelMapEnum.MAP_INDUSTRY_ENTRY));
    }

    public override void update()
    {
        base.update();
        var sea = logicMapVolcan_Exit.fxWater.getYat(boatIntro.x + (boatIntro.getChildByName("boat")?.x ?? 0));
        // float.MinValue stands for no sea at that place; the clip then keeps its height.
        if (sea != float.MinValue) boatIntro.y = sea + SWIMS;
        // A way that is done must stop here, or each update during the wait would order the next
        // phase again.
        if (phase < 0 || phase >= TOUR.Length || gotoLerp >= 1) return;
        var goal = logicMapVolcan_Exit.getLvlNodeVisual(TOUR[phase].Place)!;
        gotoLerp = MathF.Min(1, gotoLerp + TOUR[phase].Speed * GameSpeed.getDeltaTime() / 1000);
        // A straight line at even pace: from 100 to 500, a quarter of the way is 200.
        camFollowActor.setPos(from.x + (goal.x - from.x) * gotoLerp, from.y + (goal.y - from.y) * gotoLerp);
        if (gotoLerp >= 1) CallbackWaitEffect.addWaitCallFctToActor(actor!, StartNextPhase, TOUR[phase].Wait);
    }

    public override void destroy()
    {
        if (destroyed) return;
        base.destroy();
        // It hangs in the foreground layer and not on this component's actor, so it has to be
        // destroyed by hand.
        camFollowActor.destroy();
    }
}
