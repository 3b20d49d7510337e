/*
 * Counts a wait down once per update, calls the callback on the step where the wait reaches zero
 * or less, then removes itself from its actor.
 */
namespace Qvx.Game;

/// <summary>Calls back after a number of steps, counted at the game's speed unless told otherwise, and leaves its actor.</summary>
public class CallbackWaitEffect : ActorComponent
{
    public Callback? callback;
    public float wait;
    public float waitAtStart;
    public bool relativeToGameSpeed = true;

    public static CallbackWaitEffect addWaitCallbackToActor(Actor actor, Callback? callback, float wait) =>
        actor.addComponent(new CallbackWaitEffect { callback = callback, wait = wait });

    public static CallbackWaitEffect addWaitCallFctToActor(Actor actor, Action fct, float frame) =>
        addWaitCallbackToActor(actor, new Callback(fct), frame);

    public static CallbackWaitEffect addWaitCallFctToActorRelatedToGameSpeed(Actor actor, Action fct, float frame, bool relativeToGameSpeed)
    {
        // The flag can be set after adding because only update reads it.
        var effect = addWaitCallFctToActor(actor, fct, frame);
        effect.relativeToGameSpeed = relativeToGameSpeed;
        return effect;
    }

    public override void start()
    {
        base.start();
        // Kept as the divisor for getPrctComplete, so the wait has to be set before start runs.
        waitAtStart = wait;
    }

    public override void update()
    {
        base.update();
        wait -= relativeToGameSpeed ? GameSpeed.forward : 1;
        if (wait > 0) return;
        callback?.call();
        actor?.removeComponent(this);
    }

    /// <summary>
    /// With 30 left of 120 it gives 0.75; a last step below zero gives slightly more than 1.
    /// </summary>
    public float getPrctComplete() => 1 - wait / waitAtStart;
}
