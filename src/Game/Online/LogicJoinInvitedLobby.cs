namespace Qvx.Game;

public class LogicJoinInvitedLobby(string roomId, Callback errorCallback) : ActorComponent
{
    public readonly string roomId = roomId;
    public readonly Callback errorCallback = errorCallback;
}
