namespace Qvx.Game;

/// <summary>Plays with anybody: enters a room that is open to all, or opens one.</summary>
public class LogicMatchMaking(Callback? criticalErrorCallback) : LogicRoom(criticalErrorCallback)
{
    static ModelGameDifficulty difficulty => MetaGameProgress.instance.modelGameDifficulty;

    public void joinRandomRoom() => ask(request => request.joinRandomRoom(difficulty));

    /// <summary>Whatever was looked for is forgotten.</summary>
    public void createRoom()
    {
        forgetRequest();
        ask(request => request.createRoom(MultiplayerModeEnum.OnlineGlobalMatchmaking, difficulty, false));
    }
}
