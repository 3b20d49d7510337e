/*
 * Counts wait down in each update and calls the callback once it reaches zero or less. Then it
 * either begins again from waitAtStart or removes itself from its actor.
 */
namespace Qvx.Game;

/// <summary>Calls back after a time in milliseconds of step time, once or in a loop.</summary>
public class CallbackTimerEffect : ActorComponent
{
    public Callback callback = null!;
    public float wait;
    public float waitAtStart;
    public bool isLoop;
    public bool relativeToGameSpeed = true;

    public static CallbackTimerEffect addWaitCallbackToActor(Actor actor, Callback callback, float wait, bool relativeToGameSpeed) =>
        actor.addComponent(new CallbackTimerEffect
        {
            callback = callback,
            wait = wait,
            waitAtStart = wait,
            relativeToGameSpeed = relativeToGameSpeed,
        });

    public static CallbackTimerEffect addWaitCallFctToActor(Actor actor, Action fct, float wait, bool relativeToGameSpeed) =>
        addWaitCallbackToActor(actor, new Callback(fct), wait, relativeToGameSpeed);

    public override void start()
    {
        base.start();
        // Takes over a wait that was set directly, without the helper methods.
        waitAtStart = wait;
    }

    public override void update()
    {
        base.update();
        wait -= GameSpeed.getDeltaTime() * (relativeToGameSpeed ? GameSpeed.forward : 1);
        if (wait > 0) return;
        callback.call();
        // Time beyond zero is not carried over: a wait of 100 in steps of 16 fires after 7 steps,
        // at 112, and begins again at 100.
        if (isLoop) wait = waitAtStart;
        else destroyAndRemoveFromActor();
    }

    public void reset() => wait = waitAtStart;
    /// <summary>
    /// The callback follows in the next update, not here.
    /// </summary>
    public void quickComplete() => wait = 0;
    /// <summary>
    /// With 25 of 100 left this gives 0.75; the clamp covers a wait below zero.
    /// </summary>
    public float getPrctDone() => Math.Clamp(1 - wait / waitAtStart, 0, 1);
}
