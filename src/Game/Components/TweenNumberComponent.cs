namespace Qvx.Game;

/// <summary>Moves a number to a target by the same amount a step, whatever the game speed. The target may change at any time.</summary>
public class TweenNumberComponent : ActorComponent
{
    public float value;
    public float gotoValue;

    /// <summary>The amount, and the distance from which the number jumps to its target.</summary>
    public float ease = 2;

    /// <summary>Forgotten after its call.</summary>
    public Callback? callbackOnReach;
    public bool hasChanged;

    public static TweenNumberComponent addToActor(Actor actor) => actor.addComponent(new TweenNumberComponent());

    public void gotoQuick() => value = gotoValue;
    public bool isReached() => MathF.Abs(gotoValue - value) <= ease;

    public override void update()
    {
        base.update();
        hasChanged = value != gotoValue;
        if (!hasChanged) return;
        // a number just below its target steps back once before it jumps there
        if (value > gotoValue - ease) value -= ease;
        else if (value < gotoValue + ease) value += ease;
        if (!isReached()) return;
        value = gotoValue;
        Callback.callOnce(ref callbackOnReach);
    }
}

/// <summary>Moves a number to a target by a part of the way that is left.</summary>
public class TweenEaseOutNumberComponent : ActorComponent
{
    public float value;
    public float gotoValue;
    public float ease = 0.01f;
    public float thresholdCallback = 0.01f;

    /// <summary>Forgotten after its call.</summary>
    public Callback? callbackOnReach;

    public static TweenEaseOutNumberComponent addToActor(Actor actor) => actor.addComponent(new TweenEaseOutNumberComponent());

    public void quickGoto() => value = gotoValue;

    public override void update()
    {
        base.update();
        value += (gotoValue - value) * ease;
        if (!(MathF.Abs(gotoValue - value) <= thresholdCallback)) return;
        value = gotoValue;
        Callback.callOnce(ref callbackOnReach);
    }
}

/// <summary>Moves a point to a target, slowly at first.</summary>
public class TweenEaseInNumberComponent : ActorComponent
{
    public float prct;
    public readonly Point gotoPos = new(), deltaPos = new(), startingPos = new(), valuePos = new();
    public float ease = 0.01f;

    /// <summary>Called once; it may start the next way.</summary>
    public Callback? callbackOnReach;

    public void reset()
    {
        prct = 0;
        valuePos.x = startingPos.x;
        valuePos.y = startingPos.y;
        deltaPos.x = gotoPos.x - startingPos.x;
        deltaPos.y = gotoPos.y - startingPos.y;
    }

    public override void update()
    {
        base.update();
        prct += ease;
        if (prct >= 1)
        {
            prct = 1;
            checkCallback();
        }
        valuePos.x = Easing.easeInQuad(prct, startingPos.x, deltaPos.x, 1);
        valuePos.y = Easing.easeInQuad(prct, startingPos.y, deltaPos.y, 1);
    }

    public void checkCallback() => Callback.callOnce(ref callbackOnReach);
}

/// <summary>Hands a number that runs along a curve to its owner, once a step for a whole number of steps, and leaves.</summary>
public class AutoTweenNumberComponent(float startValue, float targetValue, float duration, Action<float> setValueDel, ModelEase ease) : ActorComponent
{
    public Action? onCompleteDel;
    public float frameCount;

    public static AutoTweenNumberComponent addToActor(Actor actor, float startValue, float targetValue, float duration, Action<float> setValueDel) =>
        addToActor(actor, startValue, targetValue, duration, setValueDel, ModelEaseEnum.EASE_LINEAR);

    public static AutoTweenNumberComponent addToActor(
        Actor actor, float startValue, float targetValue, float duration, Action<float> setValueDel, ModelEase ease) =>
        actor.addComponent(new AutoTweenNumberComponent(startValue, targetValue, duration, setValueDel, ease));

    public override void update()
    {
        base.update();
        if (frameCount >= duration)
        {
            setValueDel(targetValue);
            onCompleteDel?.Invoke();
            destroyAndRemoveFromActor();
            return;
        }
        setValueDel(frameCount == 0 ? startValue : ease.easeFct(startValue, targetValue, frameCount / duration));
        frameCount += 1;
    }
}
