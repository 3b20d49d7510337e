namespace Qvx.Game;

/// <summary>A callback that waits for a frame of a view.</summary>
public class FlashAnimationViewCallback(int frame, Callback callback)
{
    public readonly int frame = frame;
    public readonly Callback callback = callback;
    /// <summary>Kept after it was called.</summary>
    public bool repeat;
    /// <summary>Off: any later frame will do.</summary>
    public bool hasToBeExactFrame = true;

    public bool isCorrectFrame(int current) => hasToBeExactFrame ? current == frame : current >= frame;
}
