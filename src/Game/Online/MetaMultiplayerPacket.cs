/*
 * Defines the messages of a room and their layout in bytes. toByteArray writes the header, packet
 * id and client id, and then lets the kind add its fields in ToSerialize; fromByteArray reads the
 * same order back through ToDeserialize. The two methods of a kind therefore have to change
 * together, along with the smallest sizes given to readCount. Values out of range mark the reader
 * as broken while reading goes on, and fromByteArray reports that at the end.
 * MetaMultiplayerPacketUpdateGroup nests whole update packets, headers included, inside its own
 * body.
 */
namespace Qvx.Game;

/// <summary>A message between the machines of a room: its kind, for whom it speaks, and what its kind adds.</summary>
public abstract class MetaMultiplayerPacket(ModelPacket kind)
{
    /// <summary>
    /// Bytes before the fields of a kind: 2 for the packet id and 8 for clientId.
    /// </summary>
    public const int HEADER = 10;

    public readonly ModelPacket modelPacket = kind;
    public ulong clientId;

    /// <summary>
    /// A kind that overrides neither method consists of the header alone.
    /// </summary>
    public virtual void ToSerialize(PacketWriter writer) { }
    public virtual void ToDeserialize(PacketReader reader) { }

    public byte[] toByteArray()
    {
        var writer = new PacketWriter();
        write(writer);
        return writer.written.ToArray();
    }

    /// <summary>
    /// Apart from toByteArray so that a group can write its nested packets into a writer that it
    /// uses again.
    /// </summary>
    internal void write(PacketWriter writer)
    {
        writer.writeUInt16(modelPacket.packetId);
        writer.writeUInt64(clientId);
        ToSerialize(writer);
    }

    /// <summary>From the first byte on, whatever was read before; false when it is no sound packet of this kind.</summary>
    public bool fromByteArray(PacketReader reader)
    {
        reader.rewind();
        // A wrong id does not end the reading, it only marks the reader. The fields may have
        // changed even when the result is false, so the record is of use only after true.
        if (reader.readUInt16() != modelPacket.packetId) reader.fail();
        clientId = reader.readUInt64();
        ToDeserialize(reader);
        return !reader.isBroken;
    }

    private protected static ModelStoryCheckpoint readLevel(PacketReader reader) => ModelStoryCheckpointEnum.getFromNId(reader.readUInt16());

    /// <summary>Only what can be played online at all.</summary>
    private protected static ModelStoryCheckpoint readOnlineLevel(PacketReader reader)
    {
        // Two steps: the id is turned into a level, then the level has to be in ALL_MULTI. The
        // level is returned even when it fails, and the broken reader tells the caller.
        var level = readLevel(reader);
        if (!ModelStoryCheckpointEnum.ALL_MULTI.contains(level)) reader.fail();
        return level;
    }

    /// <summary>
    /// Shared by the packet that sends the number as an int and the one that sends it as a ushort.
    /// A number out of range is returned unchanged, with the reader marked.
    /// </summary>
    private protected static int readRewinds(int number, PacketReader reader)
    {
        if (number is < 0 or > LogicStartLevel.INITIAL_REWIND_COUNT) reader.fail();
        return number;
    }
}

public class MetaMultiplayerPacketRoomState() : MetaMultiplayerPacket(ModelPacketEnum.ROOM_STATE)
{
    public MultiplayerRoomState? multiplayerRoomState;
}

public class MetaMultiplayerPacketKillPlayer() : MetaMultiplayerPacket(ModelPacketEnum.PLAYER_DIED)
{
    public int playerId;
}

public class MetaMultiplayerPacketGetMusic() : MetaMultiplayerPacket(ModelPacketEnum.GET_MUSIC)
{
    public static readonly string VOTING = "voting";

    public ModelStoryCheckpoint? modelSong;
    public bool isVoting;
}

/// <summary>
/// This kind and the three below add nothing, so their whole message is the 10 bytes of the header.
/// </summary>
public class MetaMultiplayerPacketEndLevel() : MetaMultiplayerPacket(ModelPacketEnum.END_LEVEL);
public class MetaMultiplayerPacketGameStart() : MetaMultiplayerPacket(ModelPacketEnum.GAME_START);
public class MetaMultiplayerPacketPing() : MetaMultiplayerPacket(ModelPacketEnum.PING);
public class MetaMultiplayerPacketStartNewRun() : MetaMultiplayerPacket(ModelPacketEnum.START_NEW_RUN);

public class MetaMultiplayerPacketCheckpoint() : MetaMultiplayerPacket(ModelPacketEnum.CHECKPOINT_REACHED)
{
    /// <summary>Milliseconds of music.</summary>
    public int checkPointPos;

    public override void ToSerialize(PacketWriter writer) => writer.writeInt32(checkPointPos);
    /// <summary>
    /// The range starts at 0, as a position in the music cannot be negative.
    /// </summary>
    public override void ToDeserialize(PacketReader reader) => checkPointPos = reader.readInt32(0, int.MaxValue);
}

public class MetaMultiplayerPacketResurrectPlayer() : MetaMultiplayerPacket(ModelPacketEnum.PLAYER_RESURRECT)
{
    public int playerId;

    public override void ToSerialize(PacketWriter writer) => writer.writeInt32(playerId);
    /// <summary>
    /// Counted from 0: with a limit of 4 players the range is 0 to 3.
    /// </summary>
    public override void ToDeserialize(PacketReader reader) => playerId = reader.readInt32(0, ModelPlayerEnum.getPlayerMaxPerGame() - 1);
}

public class MetaMultiplayerPacketRewind() : MetaMultiplayerPacket(ModelPacketEnum.REWIND)
{
    public int rewindLeft;

    public override void ToSerialize(PacketWriter writer) => writer.writeInt32(rewindLeft);
    /// <summary>
    /// Read without a range here, because readRewinds checks both ends.
    /// </summary>
    public override void ToDeserialize(PacketReader reader) => rewindLeft = readRewinds(reader.readInt32(), reader);
}

public class MetaMultiplayerPacketLevelStart() : MetaMultiplayerPacket(ModelPacketEnum.LEVEL_START)
{
    public ushort songStarted, rewindLeft;

    public override void ToSerialize(PacketWriter writer)
    {
        writer.writeUInt16(songStarted);
        writer.writeUInt16(rewindLeft);
    }

    public override void ToDeserialize(PacketReader reader)
    {
        songStarted = readOnlineLevel(reader).nId;
        // The cast loses nothing: the number was read as a ushort and comes back unchanged.
        rewindLeft = (ushort)readRewinds(reader.readUInt16(), reader);
    }
}

public class MetaMultiplayerPacketLobbyUpdate() : MetaMultiplayerPacket(ModelPacketEnum.LOBBY_UPDATE)
{
    const float LONGEST_WAIT = 60;

    /// <summary>Seconds.</summary>
    public float waitTimeLeft;

    public override void ToSerialize(PacketWriter writer) => writer.writeFloat(waitTimeLeft);
    public override void ToDeserialize(PacketReader reader) => waitTimeLeft = reader.readFloat(LONGEST_WAIT);
}

public class MetaMultiplayerPacketStartBoss() : MetaMultiplayerPacket(ModelPacketEnum.START_BOSS)
{
    public ModelStoryCheckpoint bossSong = ModelStoryCheckpointEnum.NULL;

    public override void ToSerialize(PacketWriter writer) => writer.writeUInt16(bossSong.nId);
    public override void ToDeserialize(PacketReader reader) => bossSong = readLevel(reader);
}

public class MetaMultiplayerPacketVoteWinner() : MetaMultiplayerPacket(ModelPacketEnum.VOTE_WINNER_RECEIVE)
{
    public ModelStoryCheckpoint modelSong = ModelStoryCheckpointEnum.NULL;

    public override void ToSerialize(PacketWriter writer) => writer.writeUInt16(modelSong.nId);
    public override void ToDeserialize(PacketReader reader) => modelSong = readLevel(reader);
}

public class MetaMultiplayerPacketVoteStarted() : MetaMultiplayerPacket(ModelPacketEnum.VOTE_STARTED)
{
    public const int NUM_SONGS = 3;

    public readonly List<ModelStoryCheckpoint> m_songsForVote = [];

    public override void ToSerialize(PacketWriter writer)
    {
        // The count is not sent, as the reader takes exactly NUM_SONGS ids. With 3 songs the body
        // is 6 bytes; with any other number nothing is added and the header stands alone.
        if (m_songsForVote.Count != NUM_SONGS)
        {
            Log.Error("ERROR :: Trying to vote on a different number of songs than 3");
            return;
        }
        foreach (var song in m_songsForVote) writer.writeUInt16(song.nId);
    }

    public override void ToDeserialize(PacketReader reader)
    {
        // Emptied first, so a record that is read into twice still holds three songs and not six.
        m_songsForVote.Clear();
        for (var i = 0; i < NUM_SONGS; i++) m_songsForVote.Add(readOnlineLevel(reader));
    }
}

public class MetaMultiplayerPacketSendVotes() : MetaMultiplayerPacket(ModelPacketEnum.VOTE_SEND)
{
    /// <summary>
    /// Applied on reading only; a longer id is written as it is.
    /// </summary>
    const int LONGEST_ID = 64;

    /// <summary>Whoever stands between two songs votes for both.</summary>
    static int mostVotes => 2 * ModelPlayerEnum.getPlayerMaxPerGame();

    public readonly List<string> votesInId = [];

    public override void ToSerialize(PacketWriter writer)
    {
        writer.writeInt32(votesInId.Count);
        foreach (var id in votesInId) writer.writeText(id);
    }

    public override void ToDeserialize(PacketReader reader)
    {
        votesInId.Clear();
        // The count is read once, when the loop starts. Its arguments are the fewest bytes that an
        // entry can take and the highest count allowed: with 4 players to a game, 8 votes.
        for (var i = reader.readCount(1, mostVotes); i > 0; i--) votesInId.Add(reader.readText(LONGEST_ID));
    }
}

public class MetaMultiplayerPacketRibbonsAwarded() : MetaMultiplayerPacket(ModelPacketEnum.RIBBONS_AWARDED)
{
    /// <summary>
    /// An entry without ribbons: 1 byte for the player and 4 for the count.
    /// </summary>
    const int SMALLEST_LIST = 5;

    public Dictionary<byte, List<byte>> awardedRibbons = [];
    public Dictionary<byte, byte> awardedRanks = [];
    public SongStory story = new();

    public override void ToSerialize(PacketWriter writer)
    {
        // Story, ribbons, ranks: ToDeserialize relies on this order. One player with two ribbons
        // takes 4 + 1 + 4 + 2 = 11 bytes in the ribbon part.
        story.write(writer);
        writer.writeInt32(awardedRibbons.Count);
        foreach (var (player, ribbons) in awardedRibbons)
        {
            writer.writeByte(known(player));
            writer.writeInt32(ribbons.Count);
            foreach (var ribbon in ribbons) writer.writeByte(ribbon);
        }
        writer.writeInt32(awardedRanks.Count);
        foreach (var (player, rank) in awardedRanks)
        {
            writer.writeByte(known(player));
            writer.writeByte(rank);
        }
    }

    public override void ToDeserialize(PacketReader reader)
    {
        // New collections rather than cleared ones, so whoever still holds those of the packet
        // before keeps them unchanged.
        awardedRibbons = [];
        awardedRanks = [];
        story = new();
        story.read(reader);
        for (var i = reader.readCount(SMALLEST_LIST, ModelPlayerEnum.getPlayerMaxPerGame()); i > 0; i--)
        {
            var player = known(reader.readByte());
            var ribbons = new List<byte>();
            for (var k = reader.readCount(1, ModelRibbonEnum.ALL.length); k > 0; k--) ribbons.Add(reader.readByte());
            // Assigned, not added: a player who is listed twice does not throw, and his later list
            // counts.
            awardedRibbons[player] = ribbons;
        }
        // C# evaluates the index before the right side, so the player byte is read first and the
        // rank second, as they were written. An entry takes those 2 bytes.
        for (var i = reader.readCount(2, ModelPlayerEnum.getPlayerMaxPerGame()); i > 0; i--) awardedRanks[known(reader.readByte())] = reader.readByte();
    }

    /// <summary>
    /// Passes the id through ModelPlayerEnum on both sides, so the key is the id of the player
    /// found there.
    /// </summary>
    static byte known(byte player) => ModelPlayerEnum.getFromPlayerId(player).playerId;
}

/// <summary>What a machine tells of one of its players, many times a second.</summary>
public class MetaMultiplayerPacketUpdate() : MetaMultiplayerPacket(ModelPacketEnum.UPDATE_PLAYER_SINGLE)
{
    /// <summary>
    /// Limits for reading. HEALTHIEST also caps life before it is sent, so a hero with more hp does
    /// not make the packet fail at the other end.
    /// </summary>
    const float FARTHEST = 100_000, HEALTHIEST = 6;

    public float px = -1, py = -1;
    public bool hasDashed, isHitted;
    public float life = 3;

    /// <summary>
    /// 14 bytes: three floats of 4 and two bools of 1. NESTED in the group counts on this size.
    /// </summary>
    public override void ToSerialize(PacketWriter writer)
    {
        writer.writeFloat(px);
        writer.writeFloat(py);
        writer.writeBool(hasDashed);
        writer.writeBool(isHitted);
        writer.writeFloat(life);
    }

    public override void ToDeserialize(PacketReader reader)
    {
        (px, py) = (reader.readFloat(FARTHEST), reader.readFloat(FARTHEST));
        (hasDashed, isHitted) = (reader.readBool(), reader.readBool());
        life = reader.readFloat(HEALTHIEST);
        // readFloat is given only the upper limit, so the lower one is checked here.
        if (life < 0) reader.fail();
    }

    public void decodeFromModelPlayer(ModelPlayer modelPlayer)
    {
        // A living hero comes first, then the ghost. With neither, only life is set to 0, and the
        // position stays where it was last.
        if (Hero.getHeroFromModelPlayer(modelPlayer) is { } hero)
        {
            (px, py) = (hero.px, hero.py);
            isHitted = hero.heroPushedBack.isBeingPushedBack();
            // Needs isHitted from the line above: while a hero is pushed back, no dash is
            // reported.
            hasDashed = !isHitted && hero.dashComponent.isDashing;
            // With 8 hp the packet says 6.
            life = Math.Min(hero.lifeComponent.hp, HEALTHIEST);
        }
        else if (HeroGhost.getHeroFromModelPlayer(modelPlayer) is { } ghost) decodeFromGhost(ghost);
        else life = 0;
    }

    public void decodeFromGhost(HeroGhost ghost)
    {
        (px, py) = (ghost.px, ghost.py);
        // A ghost tells only where it is; life 0 marks it as no living hero.
        hasDashed = isHitted = false;
        life = 0;
    }
}

/// <summary>The players of one machine, in order.</summary>
public class MetaMultiplayerPacketUpdateGroup() : MetaMultiplayerPacket(ModelPacketEnum.UPDATE_PLAYERS)
{
    /// <summary>
    /// One whole update packet, 10 + 14 = 24 bytes. With the length in front, an entry takes 28.
    /// </summary>
    const int NESTED = HEADER + 14;

    /// <summary>
    /// One writer for all groups, and what it holds lasts only until the next clear. Two groups
    /// must therefore not be written at the same time.
    /// </summary>
    static readonly PacketWriter nested = new();

    /// <summary>Milliseconds; 0 while the music is wound back, or when there is none.</summary>
    public int musicPos;
    public bool inLobby;
    public readonly List<MetaMultiplayerPacketUpdate> updatePackets = [];
    /// <summary>Filled anew by every packet that this record takes.</summary>
    readonly List<MetaMultiplayerPacketUpdate> own = [];

    /// <summary>
    /// The records in own stay, so that the next packet read can fill them again.
    /// </summary>
    public void clear() => updatePackets.Clear();
    public void addUpdatePacket(MetaMultiplayerPacketUpdate update) => updatePackets.Add(update);

    public override void ToSerialize(PacketWriter writer)
    {
        writer.writeInt32(musicPos);
        writer.writeBool(inLobby);
        // For two players the body is 4 + 1 + 4 + 2 * 28 = 65 bytes, 75 with the header.
        writer.writeInt32(updatePackets.Count);
        foreach (var update in updatePackets)
        {
            // Written aside first, because the length has to stand before the bytes and is known
            // only afterwards.
            update.write(nested.clear());
            writer.writeInt32(nested.length);
            writer.writeBytes(nested.written);
        }
    }

    public override void ToDeserialize(PacketReader reader)
    {
        musicPos = reader.readInt32(0, int.MaxValue);
        inLobby = reader.readBool();
        clear();
        var count = reader.readCount(4 + NESTED, ModelPlayerEnum.getPlayerMaxPerGame());
        for (var i = 0; i < count; i++)
        {
            // Grows by one record when a packet has more players than any before, and never
            // shrinks. Later packets need no new records.
            if (own.Count == i) own.Add(new MetaMultiplayerPacketUpdate());
            // Limits the reader to the nested packet; outer is what leave needs to return to the
            // rest.
            var outer = reader.enter(reader.readInt32());
            // Skipped when the length itself was bad. Otherwise the nested packet goes through the
            // same check of its id as one that comes alone.
            if (!reader.isBroken) own[i].fromByteArray(reader);
            reader.leave(outer);
            // whatever the inner header says
            own[i].clientId = clientId;
            // The same object as in own: the next packet read into this group overwrites it, so
            // values that are needed longer have to be copied.
            updatePackets.Add(own[i]);
        }
    }
}

public class MetaMultiplayerPacketRoomData() : MetaMultiplayerPacket(ModelPacketEnum.ROOM_DATA)
{
    public MultiplayerRoomData roomData = new();

    public override void ToSerialize(PacketWriter writer) => roomData.Serialize(writer);
    /// <summary>
    /// Reads into the roomData already there instead of making a new one.
    /// </summary>
    public override void ToDeserialize(PacketReader reader) => roomData.Deserialize(reader);
}

/// <summary>Which player of which peer sits in which slot.</summary>
public readonly record struct RoomMemberTopoData(string modelPlayerId, ulong clientId, int onlinePlayerId);

public class MetaMultiplayerPacketRoomTopo() : MetaMultiplayerPacket(ModelPacketEnum.ROOM_TOPO)
{
    /// <summary>
    /// The smallest entry has at least 1 byte for the text, 8 for clientId and 4 for
    /// onlinePlayerId.
    /// </summary>
    const int SMALLEST_ENTRY = 13, LONGEST_ID = 16;

    /// <summary>
    /// Filled by reading only. ToSerialize takes the seats straight from PlayerManager, so adding
    /// members here does not change what is sent.
    /// </summary>
    public readonly List<RoomMemberTopoData> memberList = [];
    public MultiplayerRoomData roomData = new();

    public override void ToSerialize(PacketWriter writer)
    {
        // Has to equal the number of slots that the loop writes, since the reader takes exactly
        // that many entries before it goes on to roomData.
        writer.writeInt32(PlayerManager.instance.getNumActivePlayers());
        foreach (var slot in PlayerManager.instance.metaPlayers)
        {
            // Slots without a player are left out, so a place in the list is not a slot number;
            // modelPlayerId says which player is meant.
            if (slot.modelPlayerType.isNone()) continue;
            writer.writeText(slot.modelPlayer.id!);
            writer.writeUInt64(slot.clientId);
            writer.writeInt32(slot.onlinePlayerId);
        }
        roomData.Serialize(writer);
    }

    public override void ToDeserialize(PacketReader reader)
    {
        memberList.Clear();
        for (var i = reader.readCount(SMALLEST_ENTRY, ModelPlayerEnum.getPlayerMaxPerGame()); i > 0; i--)
            memberList.Add(new(reader.readText(LONGEST_ID), reader.readUInt64(), reader.readInt32(0, ModelPlayerEnum.getPlayerMaxPerGame() - 1)));
        // Follows the last member, with no length or marker between, so it is read correctly only
        // if the count above was right.
        roomData.Deserialize(reader);
    }
}
