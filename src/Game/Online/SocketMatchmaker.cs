using System.Security.Cryptography;
using static Qvx.Game.ModelSteamErrorEnum;

namespace Qvx.Game;

/// <summary>Rooms without a service behind them: friends find each other by a code, or in their own network.</summary>
public sealed class SocketMatchmaker : IMatchMaker
{
    /// <summary>Answers from the same network are there long before.</summary>
    const int SEARCH_STEPS = 30, ASK_AGAIN_EVERY = 10, LAST_SEARCHES = 4;
    /// <summary>The last goodbye takes its time.</summary>
    const int GOODBYE_STEPS = 60;

    public static readonly SocketMatchmaker Instance = new();
    /// <summary>The studio lays lines of its own.</summary>
    public static Func<ILine> openLine = openSocket;
    /// <summary>For this time only; otherwise the name that the player has given once. The account of the machine is nobody's business.</summary>
    public static string? playerName;

    static string ownName => playerName ?? MetaGameProgress.instance.metaPlayerProfile.name;

    RoomCircle? _circle;
    Action<bool, int>? m_ErrorCallback;
    Action<MultiplayerClient>? m_RoomMemberDataUpdateClientCallback, m_RoomMemberJoinedClientCallback;
    Action<ulong>? m_RoomMemberLeftClientCallback, m_HostMigrationCallback;
    TaskCompletionSource? search;
    /// <summary>Each wish for a room, and leaving, makes the one before void.</summary>
    int searchSteps, wish, closesIn;

    static ILine openSocket() => new SocketLine(OnlineStart.isLoopback);

    /// <summary>
    /// Of the songs that friends may meet in. With other levels one would see a wall where the other sees a beam. Their music does not count: each machine
    /// measures for itself how loud it is, and another processor rounds in another way.
    /// </summary>
    public static uint sumOfLevels()
    {
        using var sum = IncrementalHash.CreateHash(HashAlgorithmName.SHA256);
        foreach (var song in ModelStoryCheckpointEnum.ALL_MULTI) sum.AppendData(AssetManager.sumOf(song.GetAssetBundlePath(), SongFile.KIND));
        return BitConverter.ToUInt32(sum.GetHashAndReset());
    }

    /// <summary>Nothing is opened before somebody plays online.</summary>
    public RoomCircle circle
    {
        get
        {
            if (_circle != null) return _circle;
            var last = LastRoom.read();
            finished = last?.finished ?? finished;
            _circle = new RoomCircle(openLine(), last, sumOfLevels())
            {
                onJoined = member => m_RoomMemberJoinedClientCallback?.Invoke(describe(member)),
                onLeft = member => m_RoomMemberLeftClientCallback?.Invoke(member.id),
                onChanged = member => m_RoomMemberDataUpdateClientCallback?.Invoke(describe(member)),
                onHostChanged = member => m_HostMigrationCallback?.Invoke(member.id),
                onLost = code => m_ErrorCallback?.Invoke(true, code),
                onHeard = SocketNetwork.Instance.receive,
                getRun = () => MultiplayerRoom.Instance?.roomData.run ?? 0,
            };
            return _circle;
        }
    }

    /// <summary>Whoever plays online, or is about to, must not stand still when another window is in front.</summary>
    public bool isBusy => _circle is { isIn: true } or { isEntering: true } || search != null;

    /// <summary>Every step, also in menus and while a scene loads.</summary>
    public void update()
    {
        if (_circle == null) return;
        _circle.update();
        keepRoom(_circle);
        if (closesIn > 0 && --closesIn == 0 && !isBusy) close();
        if (search == null) return;
        if (++searchSteps < SEARCH_STEPS)
        {
            if (searchSteps % ASK_AGAIN_EVERY == 0) _circle.searchOn();
            return;
        }
        endSearch();
    }

    /// <summary>Changes with the members, so that the room is written down only then.</summary>
    ulong kept;

    void keepRoom(RoomCircle current)
    {
        ulong all = 0;
        // in any order: who is next may change with every song
        foreach (var member in current.members) all += member.id * 31 + member.outside.Ip;
        if (all == kept) return;
        kept = all;
        if (current.describe() is not { } last) return;
        last.finished = finished;
        last.write();
    }

    /// <summary>Of the run in the room.</summary>
    public FinishedSongs finished { get; private set; } = new();

    public void finish(int seed, ModelStoryCheckpoint song, MetaBeatPointsResultForOneLevel level)
    {
        finished.add(seed, song, level);
        kept = 0;
    }

    /// <summary>The room in which this machine was when its game ended, if somebody is still there.</summary>
    public async Task<(string id, string[] names)?> findLastRoom()
    {
        if (isBusy || LastRoom.read() is not { } last) return null;
        closesIn = 0;
        CircleRoom? open = null;
        for (var i = 0; i < LAST_SEARCHES && open == null; i++)
        {
            circle.searchLast();
            searchSteps = 0;
            await (search ??= new TaskCompletionSource()).Task;
            open = circle.found.Find(room => room.id == last.room.id);
        }
        // nobody has said yet that he wants to play online
        closesIn = GOODBYE_STEPS;
        if (open == null) return null;
        listed = [open];
        return (write(open.id), [.. last.friends.Select(friend => friend.name)]);
    }

    void endSearch()
    {
        var waiting = search;
        search = null;
        waiting?.SetResult();
    }

    Task lookAround()
    {
        closesIn = 0;
        circle.search();
        searchSteps = 0;
        return (search ??= new TaskCompletionSource()).Task;
    }

    public Task<bool> Initialize() => Task.FromResult(true);
    public bool IsInitialized() => true;

    /// <summary>The port closes, unless somebody needs it again at once. Whoever listens stops that for itself.</summary>
    public void Dispose() => closesIn = GOODBYE_STEPS;

    public void close()
    {
        wish++;
        endSearch();
        var old = _circle;
        _circle = null;
        old?.destroy();
    }

    internal void reset()
    {
        m_ErrorCallback = null;
        m_RoomMemberDataUpdateClientCallback = m_RoomMemberJoinedClientCallback = null;
        m_RoomMemberLeftClientCallback = m_HostMigrationCallback = null;
        search = null;
        listed = [];
        finished = new();
        close();
        openLine = openSocket;
        playerName = null;
        SocketNetwork.Instance.Dispose();
    }

    public void RegisterErrorCallback(Action<bool, int> cb) => m_ErrorCallback += cb;
    public void UnregisterErrorCallback(Action<bool, int> cb) => m_ErrorCallback -= cb;
    public void RegisterRoomMemberDataUpdateCallback(Action<MultiplayerClient> cb) => m_RoomMemberDataUpdateClientCallback += cb;
    public void UnregisterRoomMemberDataUpdateCallback(Action<MultiplayerClient> cb) => m_RoomMemberDataUpdateClientCallback -= cb;
    public void RegisterRoomMemberJoinedCallback(Action<MultiplayerClient> cb) => m_RoomMemberJoinedClientCallback += cb;
    public void UnregisterRoomMemberJoinedCallback(Action<MultiplayerClient> cb) => m_RoomMemberJoinedClientCallback -= cb;
    public void RegisterRoomMemberLeftCallback(Action<ulong> cb) => m_RoomMemberLeftClientCallback += cb;
    public void UnregisterRoomMemberLeftCallback(Action<ulong> cb) => m_RoomMemberLeftClientCallback -= cb;
    public void RegisterHostMigrationCallback(Action<ulong> cb) => m_HostMigrationCallback += cb;
    public void UnregisterHostMigrationCallback(Action<ulong> cb) => m_HostMigrationCallback -= cb;

    static CircleMember describeSelf() => new()
    {
        name = CircleMember.clean(ownName), bp = MetaGameProgress.instance.metaPlayerProfile.bp,
        numPlayers = Math.Clamp(PlayerManager.instance.getNumLocalPlayers(), 1, RoomCircle.SEATS),
    };

    static int valueOf(ModelGameDifficulty diff) =>
        (int)(diff.isEquals(ModelGameDifficultyEnum.HARD) ? MultiplayerDiffEnum.Hard : MultiplayerDiffEnum.Normal);

    static string write(ulong id) => id.ToString(System.Globalization.CultureInfo.InvariantCulture);

    public Task<BaseRoomData?> CreateRoom(int numActivePlayers, ModelGameDifficulty diff, bool privateRoom)
    {
        wish++;
        var mode = privateRoom ? MultiplayerModeEnum.OnlineWithFriends : MultiplayerModeEnum.OnlineGlobalMatchmaking;
        return Task.FromResult<BaseRoomData?>(create(new() { mode = mode, name = CircleRoom.nameAfter(ownName) }, "", diff));
    }

    public Task<CommunityRoomData?> CreateCommunityRoom(int numActivePlayers, string roomName, string password, ModelGameDifficulty diff)
    {
        wish++;
        return Task.FromResult(create(new() { mode = MultiplayerModeEnum.OnlineWithCommunity, name = roomName }, password, diff));
    }

    CommunityRoomData? create(CircleRoom room, string password, ModelGameDifficulty diff)
    {
        room.diff = valueOf(diff);
        closesIn = 0;
        if (!circle.open(room, password, describeSelf()))
        {
            m_ErrorCallback?.Invoke(true, ERROR_CODE_ERROR_CREATING_LOBBY);
            return null;
        }
        Log.Tell(circle.code == "" ? "A room is open. There is no network yet" : $"A room is open: {circle.code}");
        return new() { roomId = write(room.id), roomName = room.name, password = password, isLocked = room.isLocked, diff = room.diff, numPlayers = 1 };
    }

    public async Task<BaseRoomData?> JoinRoom(string roomId, string password)
    {
        var mine = ++wish;
        closesIn = 0;
        var known = circle.found.Concat(listed).FirstOrDefault(room => write(room.id) == roomId);
        var invitation = RoomCode.Read(roomId);
        var result = known == null && invitation.IsNone ? ERROR_CODE_INVALID_STEAM_LOBBY : await circle.join(known, invitation, password, describeSelf());
        if (mine != wish) return null;
        if (result == 0) return describeCurrent();
        // another copy of the game is that friend; with the next try this one is somebody new
        if (result == ERROR_CODE_ERROR_ALREADY_IN_LOBBY)
        {
            LastRoom.forget();
            closesIn = 1;
        }
        // a refusal is an answer, nothing has broken
        m_ErrorCallback?.Invoke(false, result);
        return null;
    }

    BaseRoomData describeCurrent() => new() { roomId = write(circle.room.id), roomName = circle.room.name, diff = circle.room.diff };

    public async Task<BaseRoomData?> JoinRandomRoom(int numActivePlayers, ModelGameDifficulty diff)
    {
        var mine = ++wish;
        if (!await enterBestPublicRoom(mine, valueOf(diff)) && mine == wish && openPublicRoom(diff) && !await enterBestPublicRoom(mine, valueOf(diff))
            // the other one has closed
            && mine == wish && !circle.isIn) openPublicRoom(diff);
        return mine == wish && circle.isIn ? describeCurrent() : null;
    }

    bool openPublicRoom(ModelGameDifficulty diff) => create(new() { mode = MultiplayerModeEnum.OnlineGlobalMatchmaking }, "", diff) != null;

    /// <summary>Also asked with a room of its own: somebody else may have opened one at the same moment.</summary>
    async Task<bool> enterBestPublicRoom(int mine, int diff)
    {
        await lookAround();
        return mine == wish && circle.members.Count < 2 && bestPublicRoom(diff) is { } open && await circle.join(open, open.address, "", describeSelf()) == 0;
    }

    public async Task<bool> IsSomebodyWaiting()
    {
        await lookAround();
        return circle is { isHost: true, members.Count: 1 } && bestPublicRoom(circle.room.diff) != null;
    }

    /// <summary>The fullest, then the one with the smallest id, and better than the own one: two who are alone must not change places.</summary>
    CircleRoom? bestPublicRoom(int diff)
    {
        var own = circle.isHost ? (-1, circle.room.id) : (0, ulong.MaxValue);
        return circle.found
            .Where(room => room.mode == MultiplayerModeEnum.OnlineGlobalMatchmaking && room.diff == diff && room.numPlayers < RoomCircle.SEATS)
            .Where(room => (-room.numPlayers, room.id).CompareTo(own) < 0)
            .MinBy(room => (-room.numPlayers, room.id));
    }

    public async void GetRoomList(ModelGameDifficulty diff, Action<List<BaseRoomData>?> successCallback)
    {
        await lookAround();
        successCallback([.. circle.found.Where(room => diff.isNull || room.diff == valueOf(diff)).Select(describe)]);
    }

    /// <summary>What the player looks at: a new search begins with nothing.</summary>
    List<CircleRoom> listed = [];

    /// <summary>Also those that friends have opened: in their own network nobody has to type a code. Last come those where nobody gets in.</summary>
    public async Task<List<CommunityRoomData>> GetCommunityRoomList(string searchString)
    {
        await lookAround();
        listed = [.. circle.found.OrderBy(room => room.numPlayers >= RoomCircle.SEATS).Concat(circle.foundOfOtherVersion)
            .Where(room => room.mode is MultiplayerModeEnum.OnlineWithCommunity or MultiplayerModeEnum.OnlineWithFriends or MultiplayerModeEnum.None
                && room.name.Contains(searchString, StringComparison.OrdinalIgnoreCase))];
        return listed.ConvertAll(describe);
    }

    CommunityRoomData describe(CircleRoom room) => new()
    {
        roomId = write(room.id), roomName = room.name, diff = room.diff, isLocked = room.isLocked, numPlayers = room.numPlayers,
        isOtherVersion = circle.foundOfOtherVersion.Contains(room),
    };

    public void LeaveRoom()
    {
        wish++;
        endSearch();
        if (_circle is { isIn: true }) LastRoom.forget();
        _circle?.leave();
    }

    public void GetRoomMembers(Action<List<MultiplayerClient>> callback) => callback([.. circle.members.Select(describe)]);

    MultiplayerClient describe(CircleMember member) => new()
    {
        clientId = member.id, numPlayers = member.numPlayers, playerName = member.name, isReady = member.isReady, isMe = member.id == circle.ownId,
        isHost = member == circle.host, bp = member.bp, isLevelLoaded = member.isLevelLoaded,
    };

    public void SetPlayerBP(uint xp) => _circle?.tell(me => me.bp = xp);
    public void SetLevelIsLoaded(bool isLoaded) => _circle?.tell(me => me.isLevelLoaded = isLoaded);
    public void SetPlayerReady() => _circle?.tell(me => me.isReady = true);

    /// <summary>There is no list of friends: the code can be pasted wherever they talk.</summary>
    public void OpenFriendsInviteUI()
    {
        if (MetaScreenInfo.window != null && _circle is { code: { Length: > 0 } code }) Window.CopyText(code);
    }
}
