namespace Qvx.Game;

/// <summary>A challenge played with other computers.</summary>
public class ActorMultiplayerLevelLogic : ActorChallengeLevelLogic
{
    public readonly MetaMultiplayerHeroGroup onlineHeros = new();
    public readonly MultiplayerRoomState roomState = new();
    public bool isInLobby, isOnlinePause;
}
