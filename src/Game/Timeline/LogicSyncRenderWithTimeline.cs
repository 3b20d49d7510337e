namespace Qvx.Game;

/// <summary>
/// Keeps a spawn's animation on the frame that belongs to the moment of the music: the warning ends on the frame of the strike,
/// the idle part holds on its last frame, and the outro starts when its time is over.
/// </summary>
public class LogicSyncRenderWithTimeline(int frameToStrike, int frameToIdle, int frameToOutro) : ActorComponent
{
    const float FAR_FROM_BEGINNING = 1000;

    public int frameToStrike = frameToStrike;
    public int frameToIdle = frameToIdle;
    public int frameToOutro = frameToOutro;
    public Spawn actorAsSpawn = null!;
    public bool destroyActorOnEnd = true;

    /// <summary>Ends what a rewind has left far before its time.</summary>
    public bool destroyActorIfFarFromBeginning = true;
    public FlashAnimationView animView = null!;

    public static LogicSyncRenderWithTimeline addToActor(Spawn spawn, AttackFrames frames) =>
        addToActor(spawn, frames.strike, frames.idle, frames.outro);

    /// <summary>With the component that a spawn from a pool had in its last life.</summary>
    public static LogicSyncRenderWithTimeline addToActorAgain(Spawn spawn, LogicSyncRenderWithTimeline? last, AttackFrames frames)
    {
        if (last is not { destroyed: true }) return addToActor(spawn, frames);
        last.setFrames(frames);
        last.started = last.destroyed = false;
        return spawn.addComponent(last);
    }

    public void setFrames(AttackFrames frames) => (frameToStrike, frameToIdle, frameToOutro) = frames;

    public static LogicSyncRenderWithTimeline addToActor(Spawn spawn, int frameToStrike, int frameToIdle, int frameToOutro)
    {
        var sync = new LogicSyncRenderWithTimeline(frameToStrike, frameToIdle, frameToOutro) { actorAsSpawn = spawn };
        return spawn.addComponent(sync);
    }

    public override void start()
    {
        base.start();
        actorAsSpawn = (Spawn)actor!;
        animView = actorAsSpawn.renderComponent!.animView;
        animView.gotoAndPlay(1);
    }

    public override void update()
    {
        base.update();
        refresh();
    }

    public override void refresh()
    {
        base.refresh();
        if (!started || destroyed) return;
        refreshFrame();
        if (isOver()) actor!.destroy();
    }

    void refreshFrame()
    {
        animView.gotoAndStop(getFrameOfAnim(actorAsSpawn.timeline.getTimeMs()));
        animView.checkOnFrameCallbacks();
    }

    // a callback on the frame may have ended the actor
    bool isOver() => actor is { destroyed: false } && (
        (destroyActorOnEnd && animView.isOnLastFrame())
        || (destroyActorIfFarFromBeginning && actorAsSpawn.timeline.getDeltaFromWarning() < -FAR_FROM_BEGINNING));

    public int getFrameOfAnim(float timeInMusic)
    {
        var entry = actorAsSpawn.metaSpawn.getTimeline();
        float strike = entry.time(), warning = entry.warningAsNumber(), end = entry.timeAfterOutro();
        if (timeInMusic < strike - warning) return 1;
        if (timeInMusic < strike) return MathFlash.ceilInt((timeInMusic - (strike - warning)) / warning * (frameToStrike - 1)) + 1;
        if (timeInMusic < end) return Math.Min(frameToIdle, framesSince(strike) + frameToStrike);
        return framesSince(end) + frameToOutro;

        int framesSince(float start) => MathFlash.floorInt((timeInMusic - start) / 1000 * 60);
    }
}
