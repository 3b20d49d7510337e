/*
 * Turns mouse events into jumps to labelled frames, as long as canGoto allows it. gotoDown and
 * downToSelected do not ask canGoto: they start the pressed animation and note in
 * gotoFrameAfterDownAnim where to stop, and onEnterFrame makes that jump once frameOver is
 * reached.
 */
namespace Qvx.Game;

/// <summary>
/// A clip with the labels "up", "over", "out", "down" and "selected".
/// What it plays when pressed runs from "down" to the frame before "over".
/// </summary>
public class Button : MovieClip
{
    const int NONE = -1;

    bool _canGoto = true;
    protected int gotoFrameAfterDownAnim = NONE;
    protected int frameOver = NONE;

    public Button() => buttonMode = useHandCursor = true;

    /// <summary>The mouse may change what it shows.</summary>
    public bool canGoto
    {
        get => _canGoto;
        set => _canGoto = buttonMode = useHandCursor = value;
    }

    public override void LoadFromMeta(MetaDisplayObject record)
    {
        // Must come first, since Init jumps to a label of the new symbol.
        base.LoadFromMeta(record);
        canGoto = true;
        forgetDownAnim();
        Init();
    }

    public void Init()
    {
        mouseChildren = false;
        gotoUp();
    }

    public void gotoUp() => gotoAndPlay("up");
    public void gotoDown() => playDown("up");

    public void downToSelected()
    {
        // Turned off first, so that the mouse cannot break off the way to "selected".
        canGoto = false;
        playDown("selected");
    }

    void playDown(string next)
    {
        gotoAndPlay("down");
        gotoFrameAfterDownAnim = frameOf(next);
        // With "over" on frame 20 the pressed animation ends at 19. If the label is missing,
        // frameOf gives 1 and the limit is 0, so the next onEnterFrame jumps at once.
        frameOver = frameOf("over") - 1;
    }

    int frameOf(string label) => metaMovieClip?.GetFrame(label) ?? 1;
    protected void forgetDownAnim() => gotoFrameAfterDownAnim = frameOver = NONE;

    public override void onEnterFrame(float frames)
    {
        base.onEnterFrame(frames);
        if (gotoFrameAfterDownAnim == NONE || currentFrame < frameOver) return;
        gotoAndStop(gotoFrameAfterDownAnim);
        gotoFrameAfterDownAnim = NONE;
    }

    public void onMouseOver(FlashEvent e) => react("over");
    public void onMouseOut(FlashEvent e) => react("out");
    public void onMouseDown(FlashEvent e) => react("down");
    public void onMouseUp(FlashEvent e) => react("up");

    void react(string label)
    {
        if (canGoto) gotoAndPlay(label);
    }

    public virtual void Destroy() => mouseEnabled = mouseChildren = buttonMode = false;
}
