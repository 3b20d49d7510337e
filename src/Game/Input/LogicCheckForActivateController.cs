namespace Qvx.Game;

/// <summary>One machine is one player in a room: whoever is first to touch anything.</summary>
public class LogicCheckForActivateController : ActorComponent
{
    public override void update()
    {
        base.update();
        PlayerManager.instance.seatWhoeverBegins();
    }
}
