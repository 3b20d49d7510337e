/*
 * Waits on a TimelineComponent instead of counting steps: it notes the clock's time when made, and
 * each update compares what has passed since with the wait. The static methods attach it either to
 * the given actor, with which it ends, or to a new carrier actor that lives until the callback has
 * run. The clock is normally shared with the actor, so the timer only reads it.
 */
namespace Qvx.Game;

/// <summary>Calls back once its actor's clock has run on for a time, so that it keeps to the music through stops and slow motion.</summary>
public class TimerBasedOnMusic : ActorComponent
{
    public Callback? callback;
    public float wait;
    public float timeAtStart;
    public TimelineComponent musicTimeline;
    public bool destroyActorWhenFinished;
    public bool destroyItselfWhenFinished = true;

    public TimerBasedOnMusic(float wait, Actor actor)
    {
        this.wait = wait;
        musicTimeline = actor.getComponent<TimelineComponent>() ?? engineClock();
        reset();
    }

    /// <summary>
    /// A stand-alone clock that follows engine time. It is not attached to the actor and needs no
    /// update, since its time is worked out whenever it is asked for.
    /// </summary>
    static TimelineComponent engineClock()
    {
        Log.Error("Component TimelineComponent required");
        var clock = new TimelineComponent();
        clock.Init();
        clock.basedOnJukebox = false;
        return clock;
    }

    public static TimerBasedOnMusic addWaitCallbackToActor(Actor actor, Callback callback, float wait) =>
        actor.addComponent(new TimerBasedOnMusic(wait, actor) { callback = callback });

    public static TimerBasedOnMusic addWaitCallFctToActor(Actor actor, Action fct, float wait) =>
        addWaitCallbackToActor(actor, new Callback(fct), wait);

    /// <summary>Goes on when the actor is gone.</summary>
    public static TimerBasedOnMusic addWaitCallbackToNewActor(Actor actor, Callback callback, float wait)
    {
        // The carrier gets its clock before the timer is made, because the timer's constructor
        // looks for that clock and reads its time at once.
        var carrier = createActorWithTimelineProperties(actor.getComponent<TimelineComponent>());
        var timer = addWaitCallbackToActor(carrier, callback, wait);
        timer.destroyActorWhenFinished = true;
        return timer;
    }

    static Actor createActorWithTimelineProperties(TimelineComponent? timeLineToClone)
    {
        var carrier = new Actor();
        GameScene.instance.fxManager.add(carrier);
        var clock = TimelineComponent.addToActor(carrier);
        // Matters where no music leads: the carrier then counts from the same start as the actor's
        // clock.
        if (timeLineToClone != null) clock.timeAtStart = timeLineToClone.timeAtStart;
        return carrier;
    }

    /// <summary>A wait of no time is over at once.</summary>
    public float getPrctDone() => wait <= 0 ? 1 : Utils.minMax((musicTimeline.getTimeMs() - timeAtStart) / wait, 0, 1);
    public bool isComplete() => getPrctDone() >= 1;
    public void reset() => timeAtStart = musicTimeline.getTimeMs();

    public override void update()
    {
        base.update();
        if (!isComplete()) return;
        // Called before anything is destroyed, so the callback still finds the timer and its
        // actor. With both flags off the timer stays, and calls again each step until reset or
        // given a longer wait.
        callback?.call();
        if (destroyActorWhenFinished) actor?.destroy();
        else if (destroyItselfWhenFinished) destroyAndRemoveFromActor();
    }
}
