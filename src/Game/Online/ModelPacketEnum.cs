/*
 * Ties the text id, the number and the record factory of a packet kind together in one ModelPacket
 * row. create builds the rows and puts them into ALL while the static class is initialised, and
 * the two lookups walk that list through find. The is... methods compare a row with a fixed one,
 * so callers can hold rows instead of numbers. A lookup without a match logs an error and hands
 * back NULL, so its result needs no null check.
 */
namespace Qvx.Game;

/// <summary>One kind of packet. Kinds without a record carry nothing that anybody reads.</summary>
public class ModelPacket(string id, ushort packetId, Func<MetaMultiplayerPacket>? record = null) : ModelBase(id)
{
    public readonly ushort packetId = packetId;
    /// <summary>
    /// A factory and not an instance, so that two packets of one kind do not share a record. It is
    /// null for NULL and GET_CLIENT_ID, so check it before calling.
    /// </summary>
    public readonly Func<MetaMultiplayerPacket>? record = record;

    /// <summary>Only the host decides that.</summary>
    public bool isFromHostAlone { get; internal init; }

    public bool isGetMyClientId() => isEquals(ModelPacketEnum.GET_CLIENT_ID);
    public bool isRoomState() => isEquals(ModelPacketEnum.ROOM_STATE);
    public bool isUpdatePlayers() => isEquals(ModelPacketEnum.UPDATE_PLAYERS);
    public bool isUpdatePlayerSingle() => isEquals(ModelPacketEnum.UPDATE_PLAYER_SINGLE);
}

public static class ModelPacketEnum
{
    /// <summary>
    /// Constants, unlike the rows below, can stand in case labels. The numbers must stay distinct:
    /// find stops at the first row that matches, so a second row with the same number would stay
    /// hidden.
    /// </summary>
    public const ushort
        ID_NULL = 0, ID_ROOM_STATE = 1, ID_GET_CLIENT_ID = 2, ID_UPDATE_PLAYERS = 3, ID_UPDATE_PLAYER_SINGLE = 4, ID_PLAYER_DIED = 5,
        ID_PLAYER_RESURRECT = 6, ID_CHECKPOINT_REACHED = 7, ID_END_LEVEL = 8, ID_VOTE_SEND = 9, ID_VOTE_WINNER_RECEIVE = 10, ID_VOTE_STARTED = 11,
        ID_GET_MUSIC = 12, ID_GAME_START = 13, ID_ROOM_TOPO = 14, ID_RIBBONS_AWARDED = 15, ID_LEVEL_START = 16, ID_LOBBY_UPDATE = 17, ID_REWIND = 18,
        ID_PING = 19, ID_ROOM_DATA = 20, ID_START_BOSS = 21, ID_START_NEW_RUN = 22;

    // two rows share a text id, so this is no catalogue
    public static readonly List<ModelPacket> ALL = [];

    /// <summary>
    /// Static fields are initialised from top to bottom and create adds to ALL, so the rows have to
    /// stay below it; above it they would meet a null list. Order counts for text ids too:
    /// getFromId("LobbyUpdate") returns LOBBY_UPDATE, which comes before REWIND. REWIND is reached
    /// through its number, 18.
    /// </summary>
    public static readonly ModelPacket
        NULL = create("null", ID_NULL),
        ROOM_STATE = create("RoomState", ID_ROOM_STATE, () => new MetaMultiplayerPacketRoomState()),
        GET_CLIENT_ID = create("GetClientId", ID_GET_CLIENT_ID),
        UPDATE_PLAYERS = create("UpdatePlayer", ID_UPDATE_PLAYERS, () => new MetaMultiplayerPacketUpdateGroup()),
        UPDATE_PLAYER_SINGLE = create("UpdatePlayerSingle", ID_UPDATE_PLAYER_SINGLE, () => new MetaMultiplayerPacketUpdate()),
        PLAYER_DIED = create("HeroDied", ID_PLAYER_DIED, () => new MetaMultiplayerPacketKillPlayer()),
        PLAYER_RESURRECT = create("HeroResurrect", ID_PLAYER_RESURRECT, () => new MetaMultiplayerPacketResurrectPlayer()),
        CHECKPOINT_REACHED = create("Checkpoint", ID_CHECKPOINT_REACHED, () => new MetaMultiplayerPacketCheckpoint()),
        END_LEVEL = create("EndLevel", ID_END_LEVEL, () => new MetaMultiplayerPacketEndLevel()),
        VOTE_SEND = create("VoteSend", ID_VOTE_SEND, () => new MetaMultiplayerPacketSendVotes()),
        VOTE_WINNER_RECEIVE = create("VoteWinner", ID_VOTE_WINNER_RECEIVE, () => new MetaMultiplayerPacketVoteWinner(), true),
        VOTE_STARTED = create("VoteStarted", ID_VOTE_STARTED, () => new MetaMultiplayerPacketVoteStarted(), true),
        GET_MUSIC = create("GetMusic", ID_GET_MUSIC, () => new MetaMultiplayerPacketGetMusic()),
        GAME_START = create("GameStart", ID_GAME_START, () => new MetaMultiplayerPacketGameStart(), true),
        ROOM_TOPO = create("RoomTopology", ID_ROOM_TOPO, () => new MetaMultiplayerPacketRoomTopo(), true),
        RIBBONS_AWARDED = create("RibbonsAwarded", ID_RIBBONS_AWARDED, () => new MetaMultiplayerPacketRibbonsAwarded()),
        LEVEL_START = create("LevelStart", ID_LEVEL_START, () => new MetaMultiplayerPacketLevelStart(), true),
        LOBBY_UPDATE = create("LobbyUpdate", ID_LOBBY_UPDATE, () => new MetaMultiplayerPacketLobbyUpdate(), true),
        REWIND = create("LobbyUpdate", ID_REWIND, () => new MetaMultiplayerPacketRewind(), true),
        PING = create("Ping", ID_PING, () => new MetaMultiplayerPacketPing()),
        ROOM_DATA = create("RoomData", ID_ROOM_DATA, () => new MetaMultiplayerPacketRoomData(), true),
        START_BOSS = create("StartBoss", ID_START_BOSS, () => new MetaMultiplayerPacketStartBoss(), true),
        START_NEW_RUN = create("StartNewRun", ID_START_NEW_RUN, () => new MetaMultiplayerPacketStartNewRun(), true);

    public static ModelPacket create(string id, ushort packetId, Func<MetaMultiplayerPacket>? record = null, bool isFromHostAlone = false)
    {
        var row = new ModelPacket(id, packetId, record) { isFromHostAlone = isFromHostAlone };
        ALL.Add(row);
        return row;
    }

    public static ModelPacket getFromPacketId(ushort packetId) => find(row => row.packetId == packetId, packetId);
    public static ModelPacket getFromId(string id) => find(row => row.id == id, id);

    /// <summary>
    /// NULL is itself a row of ALL: number 0 finds it without a log line, while 23 matches nothing,
    /// is logged and gives NULL as well.
    /// </summary>
    static ModelPacket find(Predicate<ModelPacket> isMeant, object what)
    {
        if (ALL.Find(isMeant) is { } row) return row;
        Log.Error("NO PACKET  TYPE " + what);
        return NULL;
    }
}
