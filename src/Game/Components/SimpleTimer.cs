/*
 * Counts a wait down in update() and answers whether it is over and what share has passed.
 * SimpleTimer takes 1 off per update, SimpleTimerTimeBased the milliseconds since its last count.
 * Neither removes itself at the end, so reset() can start the same wait again.
 */
namespace Qvx.Game;

/// <summary>Counts updates, whatever the game speed. Owners often update it themselves.</summary>
public class SimpleTimer : ActorComponent
{
    internal const string TOO_SHORT = "SimpleTimer :: wait time cannot be less or equal 0";

    public float wait;
    public float waitMax = 1;

    public static SimpleTimer addToActor(float wait, Actor actor)
    {
        // Only logs: the timer is added all the same, but with waitMax at 0 or less isCompleted()
        // stays false and both shares stay 0.
        if (wait <= 0) Log.Error(TOO_SHORT);
        return actor.addComponent(new SimpleTimer { wait = wait, waitMax = wait });
    }

    public void reset() => wait = waitMax;
    public void complete() => wait = 0;

    public override void update()
    {
        base.update();
        // A wait with a fraction ends below zero: 2.5 stops at -0.5 in the third update, and
        // getPrctCompleted() then gives 1.2.
        if (wait > 0) wait--;
    }

    public bool isCompleted() => waitMax > 0 && wait <= 0;
    public float getPrctCompleted() => waitMax <= 0 ? 0 : 1 - wait / waitMax;
    public float getPrctLeft() => waitMax <= 0 ? 0 : wait / waitMax;
}

/// <summary>Counts milliseconds of the engine's clock.</summary>
public class SimpleTimerTimeBased : ActorComponent
{
    public float waitInMs;
    public float waitMaxInMs = 1;
    public float lastTime = FlashUtils.myGetTime();

    public static SimpleTimerTimeBased addToActor(float waitInMs, Actor actor)
    {
        if (waitInMs <= 0) Log.Error(SimpleTimer.TOO_SHORT);
        var timer = new SimpleTimerTimeBased { waitMaxInMs = waitInMs };
        timer.reset();
        return actor.addComponent(timer);
    }

    public void reset()
    {
        waitInMs = waitMaxInMs;
        // Needed because a finished timer no longer updates lastTime; without this the idle time
        // would come off the new wait at once.
        lastTime = FlashUtils.myGetTime();
    }

    public void complete() => waitInMs = 0;

    public override void update()
    {
        base.update();
        if (waitInMs <= 0) return;
        var time = FlashUtils.myGetTime();
        // May end below zero: 100 ms in steps of 16 stops at -12, a completed share of 1.12.
        waitInMs -= time - lastTime;
        lastTime = time;
    }

    /// <summary>
    /// Stops nothing by itself: the owner leaves out update() meanwhile, and unpause() drops the
    /// gap.
    /// </summary>
    public void pause() { }

    /// <summary>The time since the last count does not count.</summary>
    public void unpause() => lastTime = FlashUtils.myGetTime();

    public bool isCompleted() => waitMaxInMs > 0 && waitInMs <= 0;
    public float getPrctCompleted() => waitMaxInMs <= 0 ? 0 : 1 - waitInMs / waitMaxInMs;
    public float getPrctLeft() => waitMaxInMs <= 0 ? 0 : waitInMs / waitMaxInMs;
}
