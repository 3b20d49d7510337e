namespace Qvx.Game;

/// <summary>While nobody holds a device, whoever presses start or A takes part.</summary>
public class LogicCheckForActivateController : ActorComponent
{
    public override void update()
    {
        base.update();
        if (!PlayerManager.instance.IsAnyPlayerUsingControllerOrKeyboard()) PlayerManager.instance.seatWhoeverJoins();
    }
}
