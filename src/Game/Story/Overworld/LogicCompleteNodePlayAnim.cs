namespace Qvx.Game;

/// <summary>
/// The usual scene after a victory: a triangle flies from the hero to a clip of the map, and the clip plays on, to the frame that belongs to the
/// number of levels won. Then a way may open.
/// </summary>
public class LogicCompleteNodePlayAnim : LogicCompleteNode
{
    const float FLIGHT = 0.01f, FLIGHT_HEIGHT = 100, TURN = 5;
    const int SHAKE = 15, BOSS_PATH = 215;

    public readonly MovieClip anim;
    /// <summary>Where the clip stands with none, one, two levels won, and what happens when it gets there.</summary>
    public readonly VectorFlash<(int Frame, Callback? Action)> frames = new();
    /// <summary>Where the triangle lands on the clip, by the number won before.</summary>
    public readonly VectorFlash<Point> posTriangleLand = new();
    public readonly LogicGotoFrame logicGoto;
    public readonly LogicMap logicMap;
    public MetaMapLink? linkToEnableWhenAllComplete;
    public bool playSound = true;
    /// <summary>The picture tilts instead of shaking.</summary>
    public bool rotateShake;
    Callback? currentAnimCallback;

    static CameraFlashContainers layers => CameraFlashContainers.instance;

    public LogicCompleteNodePlayAnim(MovieClip anim, LogicMap logicMap)
    {
        (this.anim, this.logicMap) = (anim, logicMap);
        addFrameToStop(1, null);
        logicGoto = logicMap.actor!.addComponent(new LogicGotoFrame(1, anim) { invisibleOnFirstFrame = true });
    }

    /// <summary>One level, and the whole clip.</summary>
    public static LogicCompleteNodePlayAnim createSingle(MetaMapNode node, MovieClip anim, LogicMap logicMap)
    {
        var scene = new LogicCompleteNodePlayAnim(anim, logicMap);
        scene.addNode(node);
        scene.addFrameToStop(anim.totalFrames, null);
        return scene;
    }

    public void addFrameToStop(int frame, Action? action) => frames.push((frame, action == null ? null : new Callback(action)));
    public void addPosToLandOn(Point point) => posTriangleLand.push(point);

    /// <summary>The next level won: a triangle lands there, and the clip plays to that frame.</summary>
    public LogicCompleteNodePlayAnim step(float landX, float landY, int frame, Action? action = null)
    {
        addPosToLandOn(new Point(landX, landY));
        addFrameToStop(frame, action);
        return this;
    }

    public void setlinkToEnableWhenAllComplete(MetaMapLink? link) => linkToEnableWhenAllComplete = link;
    public (int Frame, Callback? Action) getCallbackAt(int i) => frames[Math.Clamp(i, 0, frames.length - 1)];
    public Point getPosTriangleLand(int i) => i < 0 || i >= posTriangleLand.length ? new Point() : posTriangleLand[i];

    public override void refresh()
    {
        base.refresh();
        logicGoto.quickGoto(getCallbackAt(getNumCompletedButNotNew()).Frame);
        openLink(isAllNodesCompletedAndNotNew());
    }

    void openLink(bool b)
    {
        if (linkToEnableWhenAllComplete != null) linkToEnableWhenAllComplete.isEnabled = b;
    }

    public override void checkNewlyComplete()
    {
        if (getNewlyCompleted() == null) return;
        logicMap.hold(this);
        createTriangleArc();
    }

    public void createTriangleArc()
    {
        var hero = logicMap.actorMapLogic.heroCursor;
        int x = (int)hero.px, y = (int)hero.py;
        var triangle = GameEffect.createFx(layers.foreFxVisual, ModelFlashAnimationEnum.FX_TRIANGLE_UNLOCK, x, y);
        LogicRotate.addToActor(triangle);
        var land = getPosTriangleLand(getNumCompletedButNotNew());
        var flight = triangle.addComponent(LogicArcMove.create(x, y, anim.x + land.x, anim.y + land.y, FLIGHT_HEIGHT));
        flight.prctEase = FLIGHT;
        flight.callbackOnEnd = new Callback<GameEffect>(playAnim, triangle);
        JukeBox.playSound(ModelSoundEnum.SFX_YUB_TUTO_MAP_TRANSITION_FINISH_HIT);
    }

    public void playAnim(GameEffect triangle)
    {
        if (playSound) playSoundAccordingToProgress();
        triangle.destroy();
        if (rotateShake) EffectShakeRotateUI.addToActor(logicMap.actor!, layers.container!, TURN);
        else EffectShakeUI.addToActor(logicMap.actor!, layers.container!, SHAKE, SHAKE);
        (logicGoto.frame, currentAnimCallback) = getCallbackAt(getNumCompleted());
        LogicCallbackOnFrame.addCallbackOnFrameOrGreater(logicMap.actor!, new Callback(onArrivedToFrame), logicGoto.frame, anim);
        if (anim.totalFrames >= BOSS_PATH) LogicCallbackOnFrame.addCallbackOnFrame(logicMap.actor!, new Callback(playSoundBossPath), BOSS_PATH, anim);
        GameEffectPlayOnce.createStaticFx(layers.foreFxVisual, ModelFlashAnimationEnum.FX_RIPPLE_ANIM, (int)triangle.px, (int)triangle.py);
    }

    public void playSoundAccordingToProgress() => JukeBox.playSound(
        getNumCompletedButNotNew() == 1 ? ModelSoundEnum.SFX_YUB_TUTO_MAP_TRIANGLE_CREATE_SPECIAL : ModelSoundEnum.SFX_YUB_TUTO_MAP_TRIANGLE_ACTIVATE);

    public void playSoundBossPath() => JukeBox.playSound(ModelSoundEnum.SFX_YUB_TUTO_MAP_PATH_BUILD_BOSS);

    public void onArrivedToFrame()
    {
        currentAnimCallback?.call();
        logicMap.release(this);
        openLink(isAllNodesCompleted());
    }
}
