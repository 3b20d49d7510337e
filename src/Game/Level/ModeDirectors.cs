namespace Qvx.Game;

/// <summary>A challenge played with other computers.</summary>
public class ActorMultiplayerLevelLogic : ActorChallengeLevelLogic
{
    public readonly MetaMultiplayerHeroGroup onlineHeros = new();
    public readonly MultiplayerRoomState roomState = new();
    public bool isInLobby, isOnlinePause;
}

/// <summary>A run at a stand.</summary>
public class ActorPromoEventLevelLogic(ModelStoryCheckpoint pModelSong) : ActorNormalLevelLogic(pModelSong)
{
    public void disconnectAllAndBackToDemo() => PlayerManager.instance.disconnectAll();
}

/// <summary>Lets a song play by itself while nobody is there.</summary>
public class LogicDemoMode : ActorComponent
{
    public static bool isDemoMode;
}
