/*
 * Shows the hexagon stage and, after it, the end stage, and keeps both in step with rewinds.
 * FxDavezezStage turns messages into camera moves and hands those it does not know to its rooms.
 * ToRoom4 switches logicFrameLastRoom on, and that switch decides what a finished rewind does: set
 * up the same rooms again, or create FxDavezezStageEnd, whose constructor removes the first stage.
 * The end stage sits at the camera, turns by the value of its tween, and grows once fadeOut is
 * set.
 */
namespace Qvx.Game;

/// <summary>A field of hexagon rooms through which the camera travels. It stays through rewinds; an older one stays, a newer one goes.</summary>
public class FxDavezezStage : CameraStage
{
    const float FIRST_ROOM = 1440, LAST_ROOM = 4321.8f, LOWER_ROOMS = 1000;

    static readonly Messages<FxDavezezStage> MESSAGES = new()
    {
        { "ToRoom0", stage => stage.sendCamera(FIRST_ROOM, null, 1) },
        { "ToRoom1", stage => stage.sendCamera(FIRST_ROOM, null, 2) },
        { "ToRoom2", stage => stage.sendCamera(null, LOWER_ROOMS, 2) },
        { "ToRoom2Quick", stage => stage.sendCamera(FIRST_ROOM, LOWER_ROOMS, isAtOnce: true) },
        { "ToRoom3", stage => stage.sendCamera(LAST_ROOM, LOWER_ROOMS, 2) },
        { "ToRoom4", stage => stage.toLastRoom() },
    };

    /// <summary>On from the last room on: the stage folds up, and what comes after a rewind is the end stage.</summary>
    public readonly LogicOnOffNextFrame logicFrameLastRoom;
    public readonly LogicDavezezAllRoom logicDavezezAllRoom;

    public FxDavezezStage()
    {
        doNotDestroyFlag = true;
        showStill(isHard ? ModelFlashAnimationEnum.FX_DAVEZEZ_STAGE_ANIM : ModelFlashAnimationEnum.FX_DAVEZEZ_STAGE_EASY_ANIM);
        camera.setPos(camera.startingPos.x, camera.startingPos.y);
        steerCamera();
        logicFrameLastRoom = addComponent(new LogicOnOffNextFrame(clip!));
        logicDavezezAllRoom = addComponent(new LogicDavezezAllRoom(this, clip!));
        // Comes last, when the fields are set. The newer stage gives way, so the older one keeps
        // its rooms and their state.
        if (isSecondOfItsKind(this)) destroy();
    }

    public static Spawn create() => new FxDavezezStage();

    internal static bool isHard => MetaGameProgress.instance.modelGameDifficulty is var difficulty
        && (difficulty.isEquals(ModelGameDifficultyEnum.HARD) || difficulty.isEquals(ModelGameDifficultyEnum.EXPERT));

    /// <summary>
    /// Looks for another actor of the same type in the enemy list. As the constructors ask it about
    /// themselves, the other one is the older.
    /// </summary>
    internal static bool isSecondOfItsKind<T>(T stage) where T : Actor
    {
        foreach (var actor in GameScene.instance.enemyManager.actorList)
            if (actor is T && actor != stage)
                return true;
        return false;
    }

    public override void start()
    {
        base.start();
        listenToLevel(onCheckpoint, onStartRewind, onRewindFinished);
    }

    public override void update()
    {
        base.update();
        if (destroyed) return;
        // Holds the first frame until the last room is reached; from then on logicFrameLastRoom
        // moves the clip.
        if (!logicFrameLastRoom.isOn) view.gotoAndStop(1);
        sleepAtFirst();
        clip!.visible = !timeline.isBeforeWarning();
    }

    void toLastRoom()
    {
        sendCamera(LAST_ROOM, LOWER_ROOMS, isAtOnce: true);
        logicFrameLastRoom.setOnOff(true);
    }

    /// <summary>The camera is left alone while the music runs back.</summary>
    public void onStartRewind() => letGoOfCamera();

    /// <summary>
    /// Before the last room, the clip goes back to its first frame and the rooms replay their
    /// messages. After it, creating the end stage destroys this one, and afterRewind is called by
    /// hand because the new stage was not yet listening when this rewind ended.
    /// </summary>
    public void onRewindFinished()
    {
        if (destroyed) return;
        if (!logicFrameLastRoom.isOn)
        {
            view.gotoAndStop(1);
            logicDavezezAllRoom.standAsInTheSong();
            return;
        }
        ((FxDavezezStageEnd)FxDavezezStageEnd.create()).afterRewind();
        logicFrameLastRoom.setOnOff(false);
    }

    public void onCheckpoint()
    {
        if (level is { logicEndLevel.isGameOver: true }) LogicFadeInAlphaToDestroy.addToActor(this).wait = 1;
    }

    public void shootFromMsg(DavezezRoomMsg msg) => logicDavezezAllRoom.hitRandomRoom2(msg);

    public override void receiveMessage(string str)
    {
        if (destroyed) return;
        // After a rewind has let go of the camera, the next message takes it up again. The goal is
        // first set to where the camera is, so that a message which only turns rooms does not send
        // it travelling.
        if (logicGoto == null)
        {
            steerCamera();
            logicGoto!.pos.setTo(camera.px, camera.py);
        }
        if (!MESSAGES.receive(this, str)) logicDavezezAllRoom.receiveMessage(str);
    }
}

/// <summary>The last rooms: they turn around the middle of the view, and grow until they are gone.</summary>
public class FxDavezezStageEnd : CameraStage
{
    const float SLOWEST = 0.01f, GROWS = 0.01f, GONE = 2.5f;

    static readonly Messages<FxDavezezStageEnd> MESSAGES = new()
    {
        { "rotateAll", stage => stage.logicDavezezAllRoom.rotate() },
        { "rotateSpeed", (stage, speed) => stage.tween.gotoValue = speed },
        { "fadeOut", stage => stage.fadeOut = true },
    };

    public readonly LogicDavezezAllRoom logicDavezezAllRoom;
    /// <summary>Degrees a step.</summary>
    public readonly TweenNumberComponent tween;
    public bool fadeOut;

    public FxDavezezStageEnd()
    {
        doNotDestroyFlag = true;
        showStill(FxDavezezStage.isHard ? ModelFlashAnimationEnum.FX_DAVEZEZ_STAGE_END_ANIM : ModelFlashAnimationEnum.FX_DAVEZEZ_STAGE_END_EASY_2_ANIM);
        // The turning speed eases from its start towards 1 degree a step, until rotateSpeed names
        // another goal.
        tween = addComponent(new TweenNumberComponent { gotoValue = 1, ease = SLOWEST });
        logicDavezezAllRoom = addComponent(new LogicDavezezAllRoom(this, clip!));
        setRandomPos();
        if (FxDavezezStage.isSecondOfItsKind(this)) destroy();
        GameScene.instance.enemyManager.destroyAll<FxDavezezStage>();
    }

    public static Spawn create() => new FxDavezezStageEnd();

    public override void setRandomPos() => setPos(camera.px, camera.py);

    public override void start()
    {
        base.start();
        listenToLevel(onCheckpoint, null, afterRewind);
    }

    public override void update()
    {
        base.update();
        if (destroyed) return;
        sleepAtFirst();
        view.rotation += tween.value;
        if (!fadeOut) return;
        // From a scale of 1 it takes about 150 steps to reach 2.5 and end.
        view.setScale(view.scaleX + GROWS);
        if (view.scaleX >= GONE) destroy();
    }

    public void afterRewind()
    {
        if (destroyed) return;
        view.rotation = 0;
        setRandomPos();
        // The goal is set before gotoQuick, which then brings the value there at once. The stage
        // stands still until the next rotateSpeed.
        tween.gotoValue = 0;
        tween.gotoQuick();
        logicDavezezAllRoom.standAsInTheSong();
    }

    void onCheckpoint()
    {
        if (level is { logicEndLevel.isGameOver: true }) LogicFadeInAlphaToDestroy.addToActor(this).wait = 30;
    }

    public override void receiveMessage(string str)
    {
        if (!destroyed) MESSAGES.receive(this, str);
    }
}
