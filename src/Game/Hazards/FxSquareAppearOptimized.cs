namespace Qvx.Game;

/// <summary>
/// The piece that wheels and lines are made of: it warns, strikes, stays and crumbles by its animation alone. From a pool, so owners keep
/// hold of it by <see cref="Held"/>.
/// </summary>
public class FxSquareAppearOptimized : Actor
{
    const int STRIKE = 120, IDLE = 130, OUTRO = 150;
    const float USUAL_WARNING = 2000;

    static readonly ActorPool<FxSquareAppearOptimized> m_pool = new();

    public float size;
    /// <summary>Milliseconds; without any it strikes at once.</summary>
    public float warningTime;
    /// <summary>How long it stays, in milliseconds.</summary>
    public float outroTime;
    public CallbackTimerEffect? timerOutro;
    readonly Callback onEnd, onStrikeFrame, onIdleFrame, onOutro;

    FxSquareAppearOptimized()
    {
        onEnd = new Callback(destroy);
        onStrikeFrame = new Callback(onStrike);
        onIdleFrame = new Callback(onWaitIdle);
        onOutro = new Callback(startOutro);
        Init();
    }

    public static int PoolSize() => m_pool.Size;
    public static FxSquareAppearOptimized create() => m_pool.Unpool() ?? new FxSquareAppearOptimized();

    /// <summary>A piece of a larger attack. It warns as long as its owner does, and may stay as long.</summary>
    public static FxSquareAppearOptimized create(
        Spawn owner, ModelFlashAnimation look, float x, float y, float size, float rotation = 0, bool stays = true)
    {
        var piece = create();
        piece.setPos(x, y);
        if (AppearLooks.isCalm) AppearLooks.tryGetCalm(ref look);
        piece.renderComponent!.setAnim(look);
        piece.view.rotation = rotation;
        piece.AddCallbacks();
        piece.size = size;
        piece.warningTime = owner.metaSpawn.getTimeline().warningAsNumber();
        piece.outroTime = stays ? owner.metaSpawn.getTimeline().outroAsNumber() : 0;
        piece.gotoFrame1();
        piece.refresh();
        return piece;
    }

    FlashAnimationView view => renderComponent!.animView;

    void Init()
    {
        GameScene.instance.enemyManager.add(this);
        renderComponent = RenderComponent.addToActorAgain(
            this, CameraFlashContainers.instance.enemyVisual, ModelFlashAnimationEnum.ENEMY_APPEAR_SQUARE_PRE_PARADISE_1_ANIM);
        gotoFrame1();
        outroTime = size = warningTime = px = py = 0;
        view.setScale(0);
    }

    /// <summary>After the look was set: it forgets them.</summary>
    public void AddCallbacks()
    {
        view.addEndCallback(onEnd);
        view.addCallbackOnFrameSameFrameOrGreater(onStrikeFrame, STRIKE);
        view.addCallbackOnFrameSameFrameOrGreater(onIdleFrame, IDLE);
    }

    public void gotoFrame1() => view.gotoAndPlay(1);

    public override void refresh()
    {
        if (destroyed) return;
        base.refresh();
        view.setScale(size * 0.05f);
        if (warningTime > 0) view.fps = USUAL_WARNING / warningTime * 60;
        else if (view.getCurrentFrame() < STRIKE - 1) view.gotoAndPlay(STRIKE - 1);
    }

    void onStrike() => view.fps = 60;

    void onWaitIdle()
    {
        if (outroTime <= 0) return;
        view.stop();
        timerOutro = CallbackTimerEffect.addWaitCallbackToActor(this, onOutro, outroTime, true);
    }

    void startOutro() => view.gotoAndPlay(OUTRO);

    public override void destroy()
    {
        if (destroyed) return;
        base.destroy();
        px = py = 0;
        timerOutro = null;
        m_pool.Pool(this);
    }

    public override void OnPool()
    {
        base.OnPool();
        // while scenes change, GameScene.instance is the next one already
        MainGame.instance.gameSceneManager.gameScene?.enemyManager.remove(this);
        physicComponent = null;
        doNotDestroyFlag = false;
        name = "";
    }

    public override void OnUnPool()
    {
        base.OnUnPool();
        Init();
    }
}
