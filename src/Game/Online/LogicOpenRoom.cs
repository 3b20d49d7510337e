namespace Qvx.Game;

/// <summary>Opens a room for friends, or enters any that is open to all, and goes into its lobby.</summary>
public class LogicOpenRoom(ModelGameDifficulty difficulty, bool isPublic, Callback errorCallback) : ActorComponent
{
    MetaExternalRequestMatchMaking? request;
    MultiplayerRoom? room;

    public override void start()
    {
        base.start();
        request = new MetaExternalRequestMatchMaking { successCallback = new Callback(enter), errorCallback = new Callback(giveUp) };
        if (isPublic) request.joinRandomRoom(difficulty);
        else request.createRoom(MultiplayerModeEnum.OnlineWithFriends, difficulty, true);
    }

    void enter()
    {
        room = request!.joinedRoom!;
        request.clear();
        PlayerManager.instance.AssignControllerAutomaticallyToFirstLocalPlayer();
        MainGame.m_singlePlayerMode = true;
        room.InitializeConnection(false);
    }

    /// <summary>A guest waits until the host has said who sits where.</summary>
    public override void update()
    {
        if (destroyed) return;
        base.update();
        room?.m_Network?.PollReceivePackets();
        if (room is not { roomState.hasTopology: true }) return;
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
