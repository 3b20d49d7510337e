namespace Qvx.Game;

/// <summary>Keys for developers.</summary>
public class DebugShortcut : ActorComponent
{
    public override void update()
    {
        base.update();
        var isCalled = KeyManager.IsKeyPressed(Keyboard.F1) || PlayerManager.instance.getFirstPlayer().isActionDone(ModelControlActionEnum.DEBUG_OPTIONS_PANEL);
        if (isCalled && UIBase.manager.getFirst<UI_OptionsDebug>() == null) _ = new UI_OptionsDebug();
    }
}
