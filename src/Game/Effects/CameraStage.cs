namespace Qvx.Game;

/// <summary>A set that is larger than the view. Words of the song send the camera from place to place; the art is drawn in places of the world.</summary>
public abstract class CameraStage : EffectSpawn
{
    /// <summary>On the main camera.</summary>
    public LogicGoto? logicGoto;
    int stepsSlept;
    Callback? onCheckpointReached, onRewindBegins, onRewindOver;

    protected static CameraFlash camera => CameraFlash.mainCamera;
    protected static ActorNormalLevelLogic? level => ActorNormalLevelLogic.getNormalLevelLogic();

    protected void showStill(ModelFlashAnimation look)
    {
        show(layers.backgroundVisual, look);
        view.isLooping = false;
        view.gotoAndStop(1);
    }

    /// <summary>Of two that are made at once, the newest stays.</summary>
    protected void replaceOlder<T>() where T : Actor
    {
        if (GameScene.instance.enemyManager.getFirst<T>() is { } older && older != this) older.destroy();
    }

    /// <summary>
    /// For sets that stand there from one moment to the next: dull and harmless at first. Called in each step, because frames that change wake their parts.
    /// </summary>
    protected void sleepAtFirst()
    {
        const int wakesAfter = 60;
        if (stepsSlept > wakesAfter) return;
        setAwake(clip, stepsSlept++ == wakesAfter);
    }

    protected void steerCamera() => logicGoto = camera.addComponent(new LogicGoto());

    protected void letGoOfCamera()
    {
        if (logicGoto != null) camera.removeComponent(logicGoto);
        logicGoto = null;
    }

    /// <summary>An axis without a place stays.</summary>
    protected void sendCamera(float? x, float? y, float? speed = null, bool isAtOnce = false)
    {
        if (logicGoto == null) return;
        logicGoto.speed = speed ?? logicGoto.speed;
        logicGoto.pos.setTo(x ?? logicGoto.pos.x, y ?? logicGoto.pos.y);
        if (isAtOnce) logicGoto.quickGoto();
    }

    protected void listenToLevel(Action onCheckpoint, Action? onStartRewind, Action onRewindFinished)
    {
        level?.logicCheckPoint?.callbackOnNewCheckpoint.addCallback(onCheckpointReached = new Callback(onCheckpoint));
        if (onStartRewind != null) level?.logicRewindMusic?.callbackOnRewind.addCallback(onRewindBegins = new Callback(onStartRewind));
        level?.logicRewindMusic?.callbackAfterRewind.addCallback(onRewindOver = new Callback(onRewindFinished));
    }

    public override void destroy()
    {
        if (destroyed) return;
        base.destroy();
        if (onCheckpointReached != null) level?.logicCheckPoint?.callbackOnNewCheckpoint.removeCallback(onCheckpointReached);
        if (onRewindBegins != null) level?.logicRewindMusic?.callbackOnRewind.removeCallback(onRewindBegins);
        if (onRewindOver != null) level?.logicRewindMusic?.callbackAfterRewind.removeCallback(onRewindOver);
        letGoOfCamera();
    }
}
