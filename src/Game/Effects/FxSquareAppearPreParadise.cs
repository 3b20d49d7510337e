/*
 * A pooled enemy that shows a single piece of art, scaled from its size and turned a little each
 * step. create takes one from the pool or makes a new one, Init brings it to a known state,
 * applyParams chooses size and art, and start hooks it to checkpoints in one song. While the
 * warning lasts and after the idle time it is placed as waiting; in between it is not. Destroying
 * it unhooks it, tells the holder of m_DestroyCallback and hands it back to the pool, so holders
 * should drop their reference then.
 */
namespace Qvx.Game;

/// <summary>A piece that appears alone, in step with the music; from a pool, for it comes by the hundred. It hurts by its art.</summary>
public class FxSquareAppearPreParadise : Enemy
{
    const int SMALLEST = 10, BORDER = 100;
    const float SIZE_OF_ART = 20, TALL = 2;

    static readonly Messages<FxSquareAppearPreParadise> MESSAGES = new()
    {
        { "setRotateSpeed", (square, speed) => square.rotateSpeed = speed },
        { "setSize", (square, size) => square.size = size },
    };

    public float size;
    public LogicSyncRenderWithTimeline logicRenderBasedOnWarning = null!;
    public ModelFlashAnimation modelAnim = ModelFlashAnimationEnum.ENEMY_APPEAR_SQUARE_PRE_PARADISE_1_ANIM;
    /// <summary>Degrees a step.</summary>
    public float rotateSpeed;
    /// <summary>Called once, when it ends.</summary>
    public Callback<FxSquareAppearPreParadise>? m_DestroyCallback;
    Callback? callbackOnCheckpoint;

    public static FxSquareAppearPreParadise create() =>
        (FxSquareAppearPreParadise?)SpawnPoolManager.UnpoolSpawn(typeof(FxSquareAppearPreParadise)) ?? new FxSquareAppearPreParadise();

    protected override bool hurtsByCircle => false;

    protected override RenderComponent createRender() => RenderComponent.addToActorAgain(
        this, CameraFlashContainers.instance.ammoVisual, ModelFlashAnimationEnum.ENEMY_APPEAR_SQUARE_PRE_PARADISE_1_ANIM);

    /// <summary>
    /// Has to undo what an earlier life left behind, as the object may come from the pool. A field
    /// that a message or parameter changes needs its reset here, as rotateSpeed and size have. The
    /// "Again" calls take the actor's components up for the new life.
    /// </summary>
    public override void Init()
    {
        base.Init();
        setPos(0, 0);
        rotateSpeed = 0;
        size = SMALLEST;
        renderComponent!.animView.isLooping = false;
        logicRenderBasedOnWarning = LogicSyncRenderWithTimeline.addToActorAgain(this, logicRenderBasedOnWarning, AttackFrames.PIECE);
        physicComponent = PhysicComponent.addToActorAgain(this);
        setRandomPos();
        refresh();
    }

    public override void setRandomPos() => placeInView(BORDER, BORDER);

    public override void applyParams(MetaSpawnParamGroup m)
    {
        base.applyParams(m);
        size = MathF.Max(SMALLEST, m.getNumber(ModelParamEnum.SIZE));
        rotateSpeed = m.getNumber(ModelParamEnum.ROTATE_SPEED);
        modelAnim = m.getFlashAnimStr("customChoice", ModelFlashAnimationEnum.ENEMY_APPEAR_SQUARE_PRE_PARADISE_1_ANIM);
        // tryGetCalm swaps the art through the reference. Art it does not know is logged, and the
        // square carries on.
        if (AppearLooks.isCalm && !AppearLooks.tryGetCalm(ref modelAnim)) Log.Error("Unhandled photosensitive animation " + modelAnim.id);
        renderComponent!.setAnim(modelAnim);
        refresh();
    }

    public override void refresh()
    {
        if (destroyed) return;
        base.refresh();
        // a rewind may have ended it in there
        if (destroyed) return;
        // The art is 20 wide at scale 1, so size 10 gives 0.5 and size 100 gives 5.
        renderComponent!.animView.setScale(size / SIZE_OF_ART);
        // Parameters arrive before the start, and until then the timeline is not asked.
        if (started) waitBehind();
    }

    void waitBehind() => LogicWaitBehind.place(renderComponent!.animView, !timeline.isWarningTimeComplete() || timeline.isIdleTimeComplete());

    public override void start()
    {
        base.start();
        stayOverCheckpoints();
        refresh();
    }

    /// <summary>One song keeps its squares through a rewind, and clears them away when a lost level starts again.</summary>
    void stayOverCheckpoints()
    {
        if (ActorNormalLevelLogic.getNormalLevelLogic() is not { } level || level.getCurrentModelSong() != ModelSoundTrackEnum.CITY_SKIES) return;
        LogicCloneThisOnRewind.addToActor(this);
        // The callback is kept in a field because destroy needs the same object to remove it.
        level.logicCheckPoint.callbackOnNewCheckpoint.addCallback(callbackOnCheckpoint = new Callback(onCheckpoint));
    }

    void onCheckpoint()
    {
        if (ActorNormalLevelLogic.getNormalLevelLogic() is { logicEndLevel.isGameOver: true }) LogicFadeInAlphaToDestroy.addToActor(this).wait = 1;
    }

    public override void update()
    {
        base.update();
        if (destroyed) return;
        renderComponent!.animView.rotation += rotateSpeed;
        waitBehind();
    }

    public override void receiveMessage(string str) => MESSAGES.receive(this, str);

    public override void destroy()
    {
        // Without this guard a second call would put the same square into the pool twice, and two
        // users could be given it.
        if (destroyed) return;
        base.destroy();
        if (callbackOnCheckpoint != null)
            ActorNormalLevelLogic.getNormalLevelLogic()?.logicCheckPoint?.callbackOnNewCheckpoint.removeCallback(callbackOnCheckpoint);
        callbackOnCheckpoint = null;
        // Cleared before it is called, so it runs once even if the holder calls destroy again, and
        // the next life does not inherit it.
        var onDestroy = m_DestroyCallback;
        m_DestroyCallback = null;
        onDestroy?.invoke(this);
        // Comes last, because from here on the square may be handed out again.
        SpawnPoolManager.PoolSpawn(typeof(FxSquareAppearPreParadise), this);
    }

    public static void foretell(Forecast ahead) => ahead.disc(ahead.size * 0.45f);

    public override void foretell(Foretold danger, float from, float to)
    {
        // Its time is already over, so there is nothing to foretell.
        if (to <= 0) return;
        // Bounds are in units of the art, so dividing by 20 and multiplying by size gives the
        // shown measure. Art of 20 by 60 at size 40 is tall: it passes half its width, 20, and
        // half its height, 60, along 90 degrees. Art of 20 by 40 is not tall and gets a disc of
        // 24.
        var art = renderComponent!.animView.bounds;
        // a tall one leaves room beside it
        if (art.height > art.width * TALL) danger.both(px, py, 90, art.width / SIZE_OF_ART * size / 2, from, to, art.height / SIZE_OF_ART * size / 2);
        else danger.disc(px, py, size * 0.6f, from, to);
    }
}
