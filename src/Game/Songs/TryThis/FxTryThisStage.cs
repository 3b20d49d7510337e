/*
 * Shows the stage of a song and steers the camera between its rooms. Strings from the song reach
 * receiveMessage, which looks them up in MESSAGES and calls toRoom, playLastRoomIntro or a fade.
 * Door, holes and last room are handled by components that the constructor builds from children of
 * the clip, so showStill has to run before them. A checkpoint marks stage and holes to be kept,
 * and onRewindFinished then takes back the fade and the strikes. FxTryThisIntro is a separate clip
 * that ends by itself.
 */
namespace Qvx.Game;

/// <summary>Rooms with black holes, through which the camera travels. The newest stage stays; from its first checkpoint on it outlives rewinds.</summary>
public class FxTryThisStage : CameraStage
{
    const int PATCH_COMES = 100;

    /// <summary>
    /// Room entries differ in target, speed or haste. The fade uses ??=, so a repeated fadeOut
    /// message adds no second component while one is held.
    /// </summary>
    static readonly Messages<FxTryThisStage> MESSAGES = new()
    {
        { "ToRoom0", stage => stage.toRoom(stage.room1, 1) },
        { "ToRoom1", stage => stage.toRoom(stage.room1, 3) },
        { "ToRoom2", stage => stage.toRoom(stage.room2, 3.5f) },
        { "ToRoom2Slow", stage => stage.toRoom(stage.room2, 2) },
        { "ToRoom2Fast", stage => stage.toRoom(stage.room2, 5) },
        { "ToRoom2Quick", stage => stage.toRoom(stage.room2, null, true) },
        { "playLastRoomIntro", stage => stage.playLastRoomIntro() },
        { "fadeOut", stage => stage.fadeOut ??= LogicFadeInAlpha.addToActor(stage) },
    };

    public readonly LogicTryThisFirstDoor logicFirstDoor;
    public readonly LogicTryThisBlackHole logicBlackHole;
    public readonly LogicLastRoom logicLastRoom;
    public LogicFadeInAlpha? fadeOut;

    public FxTryThisStage()
    {
        showStill(ModelFlashAnimationEnum.FX_TRY_THIS_STAGE_ANIM);
        camera.setPos(camera.startingPos.x, camera.startingPos.y);
        logicFirstDoor = addComponent(new LogicTryThisFirstDoor(this));
        steerCamera();
        logicBlackHole = addComponent(new LogicTryThisBlackHole(this, clip!));
        logicLastRoom = addComponent(new LogicLastRoom(this));
        if (lastRoomPatch is { } patch) patch.visible = false;
        replaceOlder<FxTryThisStage>();
    }

    public static Spawn create() => new FxTryThisStage();

    /// <summary>
    /// Looked up by name at each call, and null when the child is missing or of another type, so
    /// callers have to cope with null.
    /// </summary>
    public MovieClip? firstDoorMc => clip?.getChildByName("firstDoorMc") as MovieClip;
    public MovieClip? room1 => clip?.getChildByName("room1") as MovieClip;
    public MovieClip? room2 => clip?.getChildByName("room2") as MovieClip;
    public MovieClip? lastRoomIntro => clip?.getChildByName("lastRoomIntro") as MovieClip;
    public DisplayObject? lastRoomPatch => clip?.getChildByName("lastRoomPatch");

    public override void start()
    {
        base.start();
        listenToLevel(onCheckpoint, null, onRewindFinished);
    }

    void onCheckpoint()
    {
        // The holes are spawns of their own, so the stage's flag does not cover them and they are
        // marked separately.
        doNotDestroyFlag = true;
        logicBlackHole.keep();
    }

    void toRoom(MovieClip? room, float? speed, bool isAtOnce = false)
    {
        if (room != null) sendCamera(room.x, room.y, speed, isAtOnce);
    }

    void playLastRoomIntro()
    {
        logicLastRoom.playLastRoomIntro();
        if (lastRoomPatch is not { } patch) return;
        patch.visible = true;
        AutoTweenNumberComponent.addToActor(this, 0, 1, PATCH_COMES, alpha => patch.alpha = alpha);
    }

    public void onRewindFinished()
    {
        if (destroyed) return;
        // The fade goes before alpha is set back to 1, or it could go on lowering it; clearing the
        // field lets the next fadeOut message add a new one.
        removeComponent(fadeOut);
        fadeOut = null;
        logicBlackHole.close();
        clip!.alpha = 1;
    }

    public void strike(TryThisBlackHoleMsg msg) => logicBlackHole.strike(msg);

    public override void receiveMessage(string str)
    {
        if (!destroyed) MESSAGES.receive(this, str);
    }
}

/// <summary>Opens the song, and is gone.</summary>
public class FxTryThisIntro : CameraStage
{
    public FxTryThisIntro()
    {
        show(layers.backgroundVisual, ModelFlashAnimationEnum.FX_TRY_THIS_INTRO_ANIM);
        view.isLooping = false;
        endWithClip();
        camera.setPos(camera.startingPos.x, camera.startingPos.y);
        replaceOlder<FxTryThisIntro>();
    }

    public static Spawn create() => new FxTryThisIntro();
}

/// <summary>The way to the last room: it stands still until the song opens it, and then stays open.</summary>
public class LogicLastRoom(FxTryThisStage pFxStage) : ActorComponent
{
    public readonly FxTryThisStage fxStage = pFxStage;
    public readonly LogicGotoFrame logicGoto = new(1, pFxStage.lastRoomIntro);

    public override void start()
    {
        base.start();
        actor!.addComponent(logicGoto);
    }

    public void playLastRoomIntro()
    {
        // Without the lastRoomIntro clip there is no last frame to go to, so the call does
        // nothing.
        if (logicGoto.visualMc != null) logicGoto.setFrameToLast();
    }
}
