namespace Qvx.Game;

/// <summary>Playlists and parties.</summary>
public class ActorArcadeLevelLogic(ModelStoryCheckpoint pModelSong) : ActorNormalLevelLogic(pModelSong)
{
    public bool isParty;
}

/// <summary>A challenge of three songs.</summary>
public class ActorChallengeLevelLogic(ModelStoryCheckpoint pModelSong) : ActorNormalLevelLogic(pModelSong);

/// <summary>A challenge played with other computers.</summary>
public class ActorMultiplayerLevelLogic(ModelStoryCheckpoint pModelSong) : ActorChallengeLevelLogic(pModelSong)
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
