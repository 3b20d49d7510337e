namespace Qvx.Game;

public partial class FlashAnimationView
{
    readonly List<Callback> callbackOnEnd = [];
    readonly List<FlashAnimationViewCallback> callbackOnFrame = [];

    /// <summary>Called once, when the last frame is reached.</summary>
    public void addEndCallback(Callback callback) => callbackOnEnd.Add(callback);

    public void addCallbackOnFrame(Callback callback, int frame) => callbackOnFrame.Add(new FlashAnimationViewCallback(frame, callback));
    public void addCallbackOnFrame(Callback callback, string label) => addCallbackOnFrame(callback, anim?.metaMovieClip?.GetFrame(label) ?? 1);

    public FlashAnimationViewCallback addCallbackOnFrameRepeat(Callback callback, int frame, bool repeat)
    {
        var entry = new FlashAnimationViewCallback(frame, callback) { repeat = repeat };
        callbackOnFrame.Add(entry);
        return entry;
    }

    public void addCallbackOnFrameSameFrameOrGreater(Callback callback, int frame) =>
        callbackOnFrame.Add(new FlashAnimationViewCallback(frame, callback) { hasToBeExactFrame = false });

    /// <summary>Plays a sound once, on that frame or the first one after it.</summary>
    public void registerSound(int frame, ModelSound sound) => addCallbackOnFrameSameFrameOrGreater(new Callback<ModelSound>(play, sound), frame);

    static void play(ModelSound sound) => JukeBox.playSound(sound);

    void clearCallbacks()
    {
        callbackOnEnd.Clear();
        callbackOnFrame.Clear();
    }

    // A callback may add others or show another animation. So each pass takes its entries out first, and what is added waits for the next.
    void checkEndCallbacks()
    {
        if (!checkCallback || callbackOnEnd.Count == 0) return;
        var taken = TempList<Callback>.take(callbackOnEnd);
        callbackOnEnd.Clear();
        foreach (var callback in taken) callback.call();
        TempList<Callback>.giveBack(taken);
    }

    /// <summary>Calls what waits for the current frame, newest first.</summary>
    public void checkOnFrameCallbacks()
    {
        if (!checkCallback || callbackOnFrame.Count == 0) return;
        var entries = TempList<FlashAnimationViewCallback>.take(callbackOnFrame);
        for (var i = entries.Count - 1; i >= 0; i--)
        {
            var entry = entries[i];
            if (!entry.isCorrectFrame(currentframeAsInt) || !callbackOnFrame.Contains(entry)) continue;
            if (!entry.repeat) callbackOnFrame.Remove(entry);
            entry.callback.call();
        }
        TempList<FlashAnimationViewCallback>.giveBack(entries);
    }
}
