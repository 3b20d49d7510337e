/*
 * Sends wishes for a room or a list to the matchmaker and turns the answers into the single
 * outcome of MetaExternalRequest. Wishes for a room go through ask, which awaits the matchmaker
 * and checks the token before OnRoomJoined builds the MultiplayerRoom. Lists come back through
 * OnRoomList or OnCommunityRoomList and end in take. Errors that the matchmaker reports by itself
 * arrive in OnMatchmakerError, from construction until clear.
 */
namespace Qvx.Game;

/// <summary>One wish to the matchmaker. A room that comes too late is left again, and nobody hears of it.</summary>
public class MetaExternalRequestMatchMaking : MetaExternalRequest
{
    public IMatchMaker? m_MatchMaker;
    public MultiplayerRoom? joinedRoom;
    public List<BaseRoomData>? m_RoomList;
    public List<CommunityRoomData>? m_CommunityRoomList;
    /// <summary>Of <see cref="ModelSteamErrorEnum"/>.</summary>
    public int lastErrorCode = ModelSteamErrorEnum.NULL.errorCode;
    public MultiplayerModeEnum m_RoomCreationMode;
    Action<bool, int>? m_ErrorCallback;
    /// <summary>Each wish has its own: clearing or stopping makes all earlier ones void.</summary>
    int token;

    public MetaExternalRequestMatchMaking(IMatchMaker? matchMaker = null)
    {
        m_MatchMaker = matchMaker ?? MainGame.instance.GetMatchMaker();
        m_MatchMaker.RegisterErrorCallback(m_ErrorCallback = OnMatchmakerError);
    }

    public override void clear()
    {
        if (m_ErrorCallback != null) m_MatchMaker?.UnregisterErrorCallback(m_ErrorCallback);
        m_ErrorCallback = null;
        // A wish still awaited now finds a token that is not its own. joinedRoom and the lists are
        // left as they are.
        token++;
        base.clear();
    }

    void OnMatchmakerError(bool critical, int code)
    {
        // Set before the error is triggered, since the callbacks in LogicRoom read it.
        lastErrorCode = code;
        triggerError(TextFactory.ERROR_MSG_ONLINE_GENERIC_MATCHMAKING.getText());
    }

    public void joinRandomRoom(ModelGameDifficulty difficulty) =>
        ask(MultiplayerModeEnum.OnlineGlobalMatchmaking, maker => maker.JoinRandomRoom(PlayerManager.instance.getNumLocalPlayers(), difficulty));

    public void createRoom(MultiplayerModeEnum mode, ModelGameDifficulty difficulty, bool isPrivate) =>
        ask(mode, maker => maker.CreateRoom(1, difficulty, isPrivate));

    public void createCommunityRoom(string name, string password, ModelGameDifficulty difficulty) =>
        ask(MultiplayerModeEnum.OnlineWithCommunity, async maker => await maker.CreateCommunityRoom(1, name, password, difficulty));

    public void joinRoom(string roomId, string password = "") => ask(m_RoomCreationMode, maker => maker.JoinRoom(roomId, password));

    async void ask(MultiplayerModeEnum mode, Func<IMatchMaker, Task<BaseRoomData?>> wish)
    {
        if (m_MatchMaker is not { } maker) return;
        // before the next one is entered: leaving means the room in which this machine is
        joinedRoom?.disconnect(false);
        joinedRoom = null;
        m_RoomCreationMode = mode;
        // A wish that takes token 1 and is then cleared finds token 2 when its room arrives, so it
        // leaves that room.
        var mine = ++token;
        BaseRoomData? room = null;
        try
        {
            room = await wish(maker);
        }
        catch (Exception e)
        {
            // room stays null, so a failure with an exception ends like an answer without a room.
            Log.Error("The matchmaker has failed: " + e);
        }
        // Also the quiet end when OnMatchmakerError has reported the failure already: isCompleted
        // is true, and the missing room is not reported a second time.
        if (mine != token || isCompleted)
        {
            // whoever asked is gone
            if (room != null) maker.LeaveRoom();
        }
        else if (room != null) OnRoomJoined(room);
        else triggerError(TextFactory.ERROR_MSG_ONLINE_GENERIC_MATCHMAKING.getText());
    }

    public void OnRoomCreated(BaseRoomData data) => OnRoomJoined(data);

    public void OnRoomJoined(BaseRoomData data)
    {
        if (isCompleted) return;
        var seed = GenerateSeed();
        joinedRoom = new MultiplayerRoom(new() { id = data.roomId, mode = m_RoomCreationMode, seed = seed, diff = data.diff }, m_MatchMaker!);
        // Only the host hands its seed to the room. This and joinedRoom come before
        // triggerSuccess, because the success callback takes the room from there.
        if (joinedRoom.IsHost()) joinedRoom.SetRoomSeed(seed);
        triggerSuccess();
    }

    /// <summary>
    /// Replaces the shared MyMath.roomSeed as well as returning it, on a guest's machine too.
    /// </summary>
    public static int GenerateSeed()
    {
        MyMath.generateNewSeed();
        return MyMath.roomSeed;
    }

    public void GetRoomList() => m_MatchMaker?.GetRoomList(ModelGameDifficultyEnum.NULL, OnRoomList);

    public async void GetCommunityRoomList(string search)
    {
        if (m_MatchMaker != null) OnCommunityRoomList(await m_MatchMaker.GetCommunityRoomList(search));
    }

    /// <summary>
    /// Once the request is completed the list it holds stays, and take has no effect.
    /// </summary>
    public void OnRoomList(List<BaseRoomData>? list) => take(m_RoomList = isCompleted ? m_RoomList : list);
    public void OnCommunityRoomList(List<CommunityRoomData>? list) => take(m_CommunityRoomList = isCompleted ? m_CommunityRoomList : list);

    void take(object? list)
    {
        // Only null is a failure; an empty list is a success without rooms.
        if (list == null) triggerError("Error");
        else triggerSuccess();
    }
}
