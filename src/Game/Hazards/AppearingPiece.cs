/*
 * Plays a pooled hazard off one animation, whose frames decide what happens: before 120 it warns,
 * at 120 it strikes, at 130 it may stand still, and from 150 on it crumbles. A subclass calls
 * appear, which sets the look, registers the frame callbacks and fits the playing speed to the
 * warning. The callbacks then lead from strike to idle, a timer leads on to the outro, and the end
 * of the animation destroys the piece. Destroying hands it to the subclass's pool, and leaving the
 * pool runs Init again.
 */
namespace Qvx.Game;

/// <summary>What appears by its animation alone: it warns, strikes, stays for a while and crumbles. From a pool, so owners keep hold of it by
/// <see cref="Held"/>.</summary>
public abstract class AppearingPiece : Actor
{
    const int STRIKE = 120, IDLE = 130, OUTRO = 150;
    const float USUAL_WARNING = 2000;

    public float size;
    /// <summary>Milliseconds; without any it strikes at once.</summary>
    public float warningTime;
    /// <summary>How long it stays, in milliseconds.</summary>
    public float outroTime;
    public CallbackTimerEffect? timerOutro;
    readonly Callback onEnd, onStrikeFrame, onIdleFrame, onOutro;

    /// <summary>
    /// The callbacks are made once and serve each life from the pool. Init is virtual and runs from
    /// here, so an override runs before the constructor body of its subclass.
    /// </summary>
    protected AppearingPiece()
    {
        onEnd = new Callback(destroy);
        onStrikeFrame = new Callback(onStrike);
        onIdleFrame = new Callback(onWaitIdle);
        onOutro = new Callback(startOutro);
        Init();
    }

    protected FlashAnimationView view => renderComponent!.animView;

    protected virtual void Init()
    {
        GameScene.instance.enemyManager.add(this);
        renderComponent = RenderComponent.addToActorAgain(
            this, CameraFlashContainers.instance.enemyVisual, ModelFlashAnimationEnum.ENEMY_APPEAR_SQUARE_PRE_PARADISE_1_ANIM);
        gotoFrame1();
        outroTime = size = warningTime = px = py = 0;
        // At scale 0 nothing shows until appear has set a size and refreshed.
        view.setScale(0);
    }

    /// <summary>It warns as long as its owner does, and may stay as long.</summary>
    protected void appear(Spawn owner, ModelFlashAnimation look, float x, float y, float newSize, float rotation, bool stays)
    {
        setPos(x, y);
        if (AppearLooks.isCalm) AppearLooks.tryGetCalm(ref look);
        renderComponent!.setAnim(look);
        view.rotation = rotation;
        AddCallbacks();
        size = newSize;
        warningTime = owner.metaSpawn.getTimeline().warningAsNumber();
        outroTime = stays ? owner.metaSpawn.getTimeline().outroAsNumber() : 0;
        // Rewinding comes before refresh, which reads the current frame to decide whether it must
        // jump ahead to the strike.
        gotoFrame1();
        refresh();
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
        // The warning frames are squeezed or stretched into the warning time: 2000 ms play at 60
        // fps, 1000 ms at 120. Without a warning it jumps to frame 119, so the strike callback
        // still lies ahead; a piece already at that frame or later is not set back.
        if (warningTime > 0) view.fps = USUAL_WARNING / warningTime * 60;
        else if (view.getCurrentFrame() < STRIKE - 1) view.gotoAndPlay(STRIKE - 1);
        waitBehind();
    }

    public override void update()
    {
        base.update();
        if (!destroyed) waitBehind();
    }

    void waitBehind() => LogicWaitBehind.place(view, view.getCurrentFrame() is < STRIKE or >= OUTRO);

    /// <summary>
    /// The warning may have played faster or slower, so the strike brings back the normal speed.
    /// </summary>
    protected virtual void onStrike() => view.fps = 60;

    protected virtual void onWaitIdle()
    {
        // With no time to stay, the animation simply runs on from frame 130 into the outro.
        if (outroTime <= 0) return;
        view.stop();
        timerOutro = CallbackTimerEffect.addWaitCallbackToActor(this, onOutro, outroTime, true);
    }

    protected virtual void startOutro() => view.gotoAndPlay(OUTRO);

    public override void destroy()
    {
        // The end of the animation and an owner may both ask for this; without the check the piece
        // would go to the pool twice.
        if (destroyed) return;
        base.destroy();
        px = py = 0;
        timerOutro = null;
        goToPool();
    }

    protected abstract void goToPool();

    public override void OnPool()
    {
        base.OnPool();
        GameScene.letGo(this);
        physicComponent = null;
    }

    public override void OnUnPool()
    {
        base.OnUnPool();
        Init();
    }

    /// <summary>
    /// Frames left divided by frames per second, turned into engine steps: 60 frames left at 120
    /// fps make half a second's worth of steps. Past the strike it is 0.
    /// </summary>
    public float stepsToStrike =>
        MathF.Max(0, AttackFrames.PIECE.strike - renderComponent!.animView.getCurrentFrame()) * EngineTime.STEPS_PER_SECOND / renderComponent.animView.fps;

    /// <summary>Where it will hurt, and from when on.</summary>
    public void foretell(Foretold danger)
    {
        if (view.getCurrentFrame() < OUTRO) danger.disc(px, py, size * 0.6f, stepsToStrike, Foretold.FOREVER);
    }
}
