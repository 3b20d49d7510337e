namespace Qvx.Game;

/// <summary>Plays with anybody: enters a room that is open to all, or opens one.</summary>
public class LogicMatchMaking(Callback? criticalErrorCallback) : LogicRoom(criticalErrorCallback)
{
    const float PATIENCE_AS_HOST = 15_000;

    bool isHosting;

    static ModelGameDifficulty difficulty => MetaGameProgress.instance.modelGameDifficulty;

    public override void begin() => joinRandomRoom();
    public void joinRandomRoom() => ask(request => request.joinRandomRoom(difficulty));

    /// <summary>Gives up whatever search was on its way.</summary>
    public void createRoom()
    {
        forgetRequest();
        ask(request => request.createRoom(MultiplayerModeEnum.OnlineGlobalMatchmaking, difficulty, false));
    }

    public override float beginOtherwise()
    {
        if (isHosting) return 0;
        isHosting = true;
        createRoom();
        return PATIENCE_AS_HOST;
    }
}
