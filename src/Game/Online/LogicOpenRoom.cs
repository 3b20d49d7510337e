namespace Qvx.Game;

/// <summary>Opens a room for friends and goes into its lobby.</summary>
public class LogicOpenRoom(ModelGameDifficulty difficulty, Callback errorCallback) : ActorComponent
{
    MetaExternalRequestMatchMaking? request;

    public override void start()
    {
        base.start();
        request = new MetaExternalRequestMatchMaking { successCallback = new Callback(enter), errorCallback = new Callback(giveUp) };
        request.createRoom(MultiplayerModeEnum.OnlineWithFriends, difficulty, true);
    }

    void enter()
    {
        var room = request!.joinedRoom!;
        request.clear();
        PlayerManager.instance.AssignControllerAutomaticallyToFirstLocalPlayer();
        MainGame.m_singlePlayerMode = true;
        room.InitializeConnection(false);
        MultiplayerLevelScene.StartOnlineMultiplayerGame(room, (int)room.roomData.mode, room.roomData.diff);
        destroyAndRemoveFromActor();
    }

    void giveUp()
    {
        request!.clear();
        errorCallback.call();
        destroyAndRemoveFromActor();
    }
}
