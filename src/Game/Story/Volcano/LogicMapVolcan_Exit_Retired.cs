namespace Qvx.Game;

// Pieces of older ways out of the mountain. No map uses them now.

/// <summary>The sea turns blue at once, and the mountain calms down after it.</summary>
public class LogicMapVolcan_Exit_BlueLava(LogicMapVolcan_Exit logicMapVolcan_Exit) : ActorComponent
{
    const int CALMS_DOWN = 120;

    public void StartBlueLava()
    {
        logicMapVolcan_Exit.fxWater.activated = true;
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
        music.callbackOnStart = onDone;
        music.playIfStopped();
    }

    public void fadeOut(int nbFrame = FADE) => music.fadeToDestroy(nbFrame);
}

/// <summary>From the sea to the tower, and back to the boat.</summary>
public class LogicMapVolcan_Exit_TowerIntro(LogicMapVolcan_Exit logicMapVolcan_Exit, MovieClip boatIntro) : ActorComponent
{
    static readonly (string Place, float Speed, int Wait)[] TOUR = [("camGotoTower", 0.5f, 300), ("camGotoBoat", 1, 60)];

    readonly Point from = new();
    readonly LogicGotoFrame logicFrame_boatIntro = new(1, boatIntro) { invisibleOnFirstFrame = true };
    int phase = -1;
    float gotoLerp;

    public void StartTowerIntro()
    {
        logicMapVolcan_Exit.fxWater.Finished();
        actor!.addComponent(logicFrame_boatIntro);
        CallbackWaitEffect.addWaitCallFctToActor(actor, StartNextPhase, 30);
    }

    void StartNextPhase()
    {
        (phase, gotoLerp) = (phase + 1, 0);
        from.setTo(CameraFlash.mainCamera.px, CameraFlash.mainCamera.py);
        if (phase < TOUR.Length) return;
        logicFrame_boatIntro.setFrameToLast();
        logicFrame_boatIntro.callbackOnReach = new Callback(() => logicMapVolcan_Exit.leaveFor(ModelMapEnum.MAP_INDUSTRY_ENTRY));
    }

    public override void update()
    {
        base.update();
        if (phase < 0 || phase >= TOUR.Length || gotoLerp >= 1) return;
        var (place, speed, wait) = TOUR[phase];
        var goal = logicMapVolcan_Exit.get(place);
        gotoLerp = MathF.Min(1, gotoLerp + speed * GameSpeed.getDeltaTime() / 1000);
        CameraFlash.mainCamera.setPos(from.x + (goal.x - from.x) * gotoLerp, from.y + (goal.y - from.y) * gotoLerp);
        if (gotoLerp >= 1) CallbackWaitEffect.addWaitCallFctToActor(actor!, StartNextPhase, wait);
    }
}
