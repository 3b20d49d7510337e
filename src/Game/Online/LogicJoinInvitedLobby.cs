namespace Qvx.Game;

/// <summary>Enters the room of a friend's invitation. It never leads into a locked one: nobody is asked for the password here.</summary>
public class LogicJoinInvitedLobby(string roomId) : LogicRoom(null)
{
    public readonly string m_roomToJoinId = roomId;

    public override float patience => 30_000;
    public override void begin() => ask(request => request.joinRoom(m_roomToJoinId));
    /// <summary>Only the host knows what kind of room it is.</summary>
    public override bool IsReadyToPlay() => base.IsReadyToPlay() && myRoom!.roomData.mode != MultiplayerModeEnum.None;
}
