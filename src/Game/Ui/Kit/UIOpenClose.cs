namespace Qvx.Game;

/// <summary>Its clip rests between two frames until somebody closes it, and the end of the clip is the end of the screen.</summary>
public class UIOpenClose : UIBase
{
    public readonly int idleFrame, closeStartFrame;
    public Callback? callbackOnClose;

    FlashAnimationView view => renderComponent!.animView;

    public UIOpenClose(ModelFlashAnimation visualId, int idleFrame, int closeStartFrame) : base(visualId)
    {
        (this.idleFrame, this.closeStartFrame) = (idleFrame, closeStartFrame);
        view.addCallbackOnFrameRepeat(new Callback(() => onIdle()), idleFrame, true);
    }

    public virtual void onIdle() => view.gotoAndStop(idleFrame);
    public bool isOnIdleFrame() => view.getCurrentFrame() == idleFrame;

    public virtual void close()
    {
        enableInput(false);
        view.gotoAndPlay(closeStartFrame);
    }

    public void closeWithCallbackOnEnd(Callback? callback)
    {
        close();
        if (callback != null) view.addEndCallback(callback);
    }

    public override void update()
    {
        base.update();
        if (destroyed || view.loops <= 0) return;
        callbackOnClose?.call();
        destroy();
    }
}
