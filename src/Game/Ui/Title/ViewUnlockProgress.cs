namespace Qvx.Game;

public class ViewUnlockProgress : ViewBase
{
    public readonly ViewMainMenuProgress progress;

    public ViewUnlockProgress(UI_MainMenu02 menu, DisplayObject? visual, ViewMainMenuProgress progress) : base(menu, visual)
    {
        this.progress = progress;
        visualMc?.gotoAndStop(1);
    }

    public void startAnim() { }
}
