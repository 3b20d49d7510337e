/*
 * Lays a movement or a spin over whatever else the actor does, by adding differences instead of
 * setting values. EffectAddTween keeps in kickbackApplied what it has added so far, and update,
 * checkComplete and destroy rely on that sum. EffectRotateFadeOut turns the view back by the whole
 * sum in start, then adds ever smaller steps until it is used up.
 */
namespace Qvx.Game;

/// <summary>Each step takes back what the last one has added: others may move the actor meanwhile, and the sum is right at the end.</summary>
public class EffectAddTween : ActorComponent
{
    const int LENGTH = 30;

    public readonly Point kickbackForce = new(), kickbackApplied = new();
    public EasingFloat.Function easeFctX = EasingFloat.EaseOutCubic, easeFctY = EasingFloat.EaseOutCubic;
    public readonly SimpleTimer timerEaseX = new() { waitMax = LENGTH, wait = LENGTH }, timerEaseY = new() { waitMax = LENGTH, wait = LENGTH };
    public readonly CallbackGroup onComplete = new();
    public bool autoDestroyOnEnd = true;

    public static EffectAddTween addToActor(Actor actor, float kickBackX, float kickBackY)
    {
        var tween = new EffectAddTween();
        (tween.kickbackForce.x, tween.kickbackForce.y) = (kickBackX, kickBackY);
        return actor.addComponent(tween);
    }

    /// <summary>The actor arrives from that offset at the place where it stands now.</summary>
    public static EffectAddTween addReverse(Actor actor, float kickBackX, float kickBackY)
    {
        // The jump comes first and the tween then undoes it: with 40 the actor moves by 40 at once
        // and by -40 over the tween.
        actor.moveBy(kickBackX, kickBackY);
        return addToActor(actor, -kickBackX, -kickBackY);
    }

    public override void start()
    {
        base.start();
        reset();
    }

    /// <summary>
    /// Clears the sum without moving the actor, so a restart midway keeps the offset reached and
    /// adds the full force from there.
    /// </summary>
    public void reset()
    {
        timerEaseX.reset();
        timerEaseY.reset();
        kickbackApplied.x = kickbackApplied.y = 0;
    }

    public override void update()
    {
        base.update();
        if (isCompleted()) return;
        timerEaseX.update();
        timerEaseY.update();
        // Must come before the new values are stored, since it subtracts the old ones. With a
        // force of 100 and the default curve, the actor is 87.5 further on at half the time, not
        // the total of the steps.
        takeBack();
        kickbackApplied.x = getEaseX() * kickbackForce.x;
        kickbackApplied.y = getEaseY() * kickbackForce.y;
        actor!.moveBy(kickbackApplied.x, kickbackApplied.y);
        checkComplete();
    }

    /// <summary>
    /// Returns the share of the force to apply. An override has to end at 1 if the whole force is
    /// to remain.
    /// </summary>
    public virtual float getEaseX() => timerEaseX.isCompleted() ? 1 : easeFctX(0, 1, timerEaseX.getPrctCompleted());
    public float getEaseY() => timerEaseY.isCompleted() ? 1 : easeFctY(0, 1, timerEaseY.getPrctCompleted());

    /// <summary>
    /// An axis without force counts as done, so its timer cannot delay the end.
    /// </summary>
    public bool isCompleted() =>
        (kickbackForce.x == 0 || timerEaseX.isCompleted()) && (kickbackForce.y == 0 || timerEaseY.isCompleted());

    public void checkComplete()
    {
        if (!isCompleted()) return;
        // Makes the offset permanent: destroy takes back what is stored here, and would otherwise
        // undo the finished move.
        kickbackApplied.x = kickbackApplied.y = 0;
        onComplete.call();
        onComplete.clear();
        if (autoDestroyOnEnd) destroyAndRemoveFromActor();
    }

    public override void destroy()
    {
        base.destroy();
        // Stopped midway, the tween gives back its part if the actor is still set; after a normal
        // end the sum is 0 and nothing moves.
        takeBack();
        kickbackApplied.x = kickbackApplied.y = 0;
    }

    void takeBack() => actor?.moveBy(-kickbackApplied.x, -kickbackApplied.y);
}

/// <summary>Begins as far back as it is going to turn, and so ends where the view stood.</summary>
public class EffectRotateFadeOut : ActorComponent
{
    public float duration = 180, durationMax = 180;
    public float rotationSpeedAtMax = 30;

    FlashAnimationView view => actor!.renderComponent!.animView;

    public override void start()
    {
        base.start();
        duration = durationMax;
        // With the defaults the steps add up to 2685 degrees, which leaves 165 after full turns.
        // Changing the speed or durationMax later would shift the final angle.
        view.rotation -= turnsLeft(durationMax);
    }

    public override void update()
    {
        base.update();
        if (duration <= 0)
        {
            destroyAndRemoveFromActor();
            return;
        }
        // Counted down before use, so the steps run from 179/180 of the speed to 0, the same terms
        // that turnsLeft adds up.
        duration--;
        view.rotation += duration / durationMax * rotationSpeedAtMax;
    }

    public float getPrctLeft() => duration / durationMax;
    /// <summary>
    /// The angle still to come, without full turns, so the final rotation can be worked out at any
    /// moment.
    /// </summary>
    public float getRotateComplete() => duration <= 0 ? 0 : turnsLeft(duration);

    // full turns change nothing, and would cost precision
    float turnsLeft(float steps)
    {
        var sum = 0f;
        for (var d = 0; d < steps; d++) sum += rotationSpeedAtMax * d / durationMax;
        return sum % 360;
    }
}
