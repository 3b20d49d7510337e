namespace Qvx.Game;

/// <summary>Wherever one is in the game, a key changes to full screen and back.</summary>
public class LogicFullScreenKey : ActorComponent
{
    public override void update()
    {
        base.update();
        if (!Input.IsFullScreenAsked || MetaScreenInfo.window is not { } window) return;
        window.ToggleFullScreen();
        MetaGameProgress.instance.metaOptions.metaOptionsSettings.metaScreenInfo.copyFromCurrentScreen();
        UIBase.manager.refresh();
    }
}
