namespace Qvx.Game;

public class ViewUnlockProgress(UI_MainMenu02 menu, DisplayObject? visual, ViewMainMenuProgress progress) : ViewBase(menu, visual)
{
    public readonly ViewMainMenuProgress progress = progress;

    public void startAnim() => visualMc?.gotoAndStop(1);
}
