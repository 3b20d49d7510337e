/*
 * Moves the alpha of a display object by a fixed step per update towards 1 or 0, depending on
 * isOn, which may be switched at any time. At either end the value is set exactly and the callback
 * is run. The group holds one such component per visual, adds them to its own actor in start, and
 * can let them appear one after another.
 */
namespace Qvx.Game;

/// <summary>Fades a display object in while on and out while off.</summary>
public class LogicAlphaOnOff(DisplayObject pVisual) : ActorComponent
{
    public readonly DisplayObject visual = pVisual;
    public bool isOn = true;
    public float easeSpeed = 0.2f;
    public Callback? callbackOnReach;
    public bool autoSetVisible = true;
    public bool autoDestroyOnReach;

    public override void start()
    {
        base.start();
        // Only off forces a value. When on, the fade goes on from the alpha the visual already
        // has.
        if (!isOn) visual.alpha = 0;
    }

    public void setOn() => isOn = true;
    public void setOff() => isOn = false;
    public void quickGoto() => visual.alpha = isOn ? 1 : 0;

    public override void update()
    {
        base.update();
        // At 0.2 a full fade takes about five updates, whatever the game speed.
        visual.alpha += isOn ? easeSpeed : -easeSpeed;
        if (isOn ? visual.alpha >= 1 : visual.alpha <= 0)
        {
            // before the callback, which may switch it round
            quickGoto();
            // At rest this branch is entered on every update, so the callback goes in by reference
            // to be used up by its one call.
            Callback.callOnce(ref callbackOnReach);
            if (autoDestroyOnReach) destroyAndRemoveFromActor();
        }
        if (autoSetVisible) visual.visible = visual.alpha > 0;
    }
}

/// <summary>For a crowd that comes in by and by, in any order.</summary>
public class LogicAlphaOnOffGroup : ActorComponent
{
    public readonly VectorFlash<LogicAlphaOnOff> logics = new();

    public LogicAlphaOnOffGroup(VectorFlash<DisplayObject> pVisuals)
    {
        foreach (var visual in pVisuals) logics.push(new LogicAlphaOnOff(visual));
    }

    public override void start()
    {
        base.start();
        foreach (var logic in logics) actor!.addComponent(logic);
    }

    public override void destroy()
    {
        base.destroy();
        // The components belong to the actor and would go on fading without the group.
        for (var i = logics.length - 1; i >= 0; i--) logics[i].destroyAndRemoveFromActor();
    }

    public void setAllOn(bool b)
    {
        foreach (var logic in logics) logic.isOn = b;
    }

    public void quickGotoAll()
    {
        foreach (var logic in logics) logic.quickGoto();
    }

    public void setAllEnabled(bool b)
    {
        foreach (var logic in logics) logic.enabled = b;
    }

    public void randomlyPutOnWithDelay(int delay)
    {
        // Shuffles the list itself by swapping each place with a random one at or below it, so the
        // new order remains for later calls.
        for (var i = logics.length - 1; i > 0; i--)
        {
            var j = (int)(MathFlash.random() * (i + 1));
            (logics[i], logics[j]) = (logics[j], logics[i]);
        }
        // All must be off and at alpha 0 before the timers start, or visuals still waiting would
        // be seen. With a delay of 50 they come on after 0, 50, 100 and so on.
        setAllOn(false);
        quickGotoAll();
        for (var i = 0; i < logics.length; i++)
        {
            CallbackTimerEffect.addWaitCallFctToActor(actor!, logics[i].setOn, i * delay, true);
            logics[i].visual.rotation = MathFlash.random() * 360;
        }
    }
}
