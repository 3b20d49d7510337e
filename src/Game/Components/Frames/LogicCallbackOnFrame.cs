namespace Qvx.Game;

/// <summary>Calls back when a clip reaches a frame. Made with its constructor it also takes any later frame; the attachers differ, see each.</summary>
public class LogicCallbackOnFrame : ActorComponent
{
    public readonly int frame;
    public Callback? callback;
    public bool repeat;
    public bool hasToTriggerWhenEqual = true;
    public bool hasToTriggerWhenGreater;
    public MovieClip anim;
    /// <summary>Takes any later frame and fires once, even when it repeats.</summary>
    public bool animimationVolcan;

    public LogicCallbackOnFrame(Callback? pCallback, int pFrame, bool pRepeat, MovieClip pAnim, bool animVolcan)
        : this(pCallback, pFrame, pRepeat, pAnim, true, animVolcan) { }

    public LogicCallbackOnFrame(Callback? pCallback, int pFrame, bool pRepeat, MovieClip pAnim, bool pTriggerWhenGreater, bool animVolcan)
    {
        (callback, frame, repeat, anim) = (pCallback, Moment.Within(pAnim, pFrame), pRepeat, pAnim);
        hasToTriggerWhenGreater = animVolcan || pTriggerWhenGreater;
        animimationVolcan = animVolcan;
    }

    public override void update()
    {
        base.update();
        if (!hasArrivedOnFrame()) return;
        callback?.call();
        if (!repeat || animimationVolcan) destroyAndRemoveFromActor();
    }

    public bool hasArrivedOnFrame() =>
        hasToTriggerWhenEqual && anim.currentFrame == frame || hasToTriggerWhenGreater && anim.currentFrame >= frame;

    /// <summary>On the very frame; with the last argument also on any later one.</summary>
    public static LogicCallbackOnFrame addCallbackOnFrameRepeat(
        Actor actor, Callback? callback, int frame, bool repeat, MovieClip anim, bool isVolcanAnim = false) =>
        actor.addComponent(new LogicCallbackOnFrame(callback, frame, repeat, anim, false, isVolcanAnim));

    /// <summary>On the very frame; with the last argument also on any later one.</summary>
    public static LogicCallbackOnFrame addCallbackOnFrame(Actor actor, Callback? callback, int frame, MovieClip anim, bool isVolcanAnim = false) =>
        addCallbackOnFrameRepeat(actor, callback, frame, false, anim, isVolcanAnim);

    public static LogicCallbackOnFrame addCallbackOnFrame(Actor actor, Callback? callback, string frameLabel, MovieClip anim) =>
        addCallbackOnFrame(actor, callback, frameOf(frameLabel, anim), anim);

    /// <summary>One for each frame that bears the label.</summary>
    public static void addCallbacksOnFrames(Actor actor, Callback? callback, string frameLabel, MovieClip anim)
    {
        foreach (var frame in anim.metaMovieClip?.GetFrames(frameLabel) ?? []) addCallbackOnFrame(actor, callback, frame, anim);
    }

    public static LogicCallbackOnFrame addSoundCallback(Actor actor, ModelSound modelSound, int frame, MovieClip anim) =>
        addCallbackOnFrame(actor, new Callback(() => JukeBox.playSound(modelSound)), frame, anim);

    public static LogicCallbackOnFrame addCallbackOnFrameOrGreater(Actor actor, Callback? callback, int frame, MovieClip anim) =>
        actor.addComponent(new LogicCallbackOnFrame(callback, frame, false, anim, false));

    public static LogicCallbackOnFrame addCallbackOnFrameOrGreater(Actor actor, Callback? callback, string frameLabel, MovieClip anim) =>
        addCallbackOnFrameOrGreater(actor, callback, frameOf(frameLabel, anim), anim);

    static int frameOf(string frameLabel, MovieClip anim) => anim.metaMovieClip?.GetFrame(frameLabel) ?? 1;
}

/// <summary>Calls back when a clip reaches its last frame.</summary>
public class LogicCallbackOnFrameEnd : ActorComponent
{
    public readonly CallbackGroup callback = new();
    public readonly MovieClip anim;
    public bool destroyOnTrigger = true;

    public LogicCallbackOnFrameEnd(Callback? pCallback, MovieClip pAnim)
    {
        callback.addCallback(pCallback);
        anim = pAnim;
    }

    /// <summary>An actor has one of these: a second callback waits for the end of the first one's clip.</summary>
    public static LogicCallbackOnFrameEnd addEndCallback(Actor actor, Callback callback, MovieClip anim)
    {
        if (actor.getComponent<LogicCallbackOnFrameEnd>() is not { } present) return actor.addComponent(new LogicCallbackOnFrameEnd(callback, anim));
        present.callback.addCallback(callback);
        return present;
    }

    public bool hasArrivedOnFrame() => anim.currentFrame >= anim.totalFrames;

    public override void update()
    {
        base.update();
        if (!hasArrivedOnFrame()) return;
        callback.call();
        if (destroyOnTrigger) destroyAndRemoveFromActor();
    }
}

/// <summary>Calls back when the actor comes near an x.</summary>
public class LogicCallbackOnReachX(float pX, Callback? pCallback) : ActorComponent
{
    public Callback? callback = pCallback;
    public float x = pX;
    public float threshold = 10;
    public float dx;

    public override void update()
    {
        base.update();
        dx = actor!.px - x;
        if (dx <= -threshold || dx >= threshold) return;
        callback?.call();
        destroyAndRemoveFromActor();
    }
}
