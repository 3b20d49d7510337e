namespace Qvx.Game;

/// <summary>How a room came about.</summary>
public enum MultiplayerModeEnum { None, OnlineGlobalMatchmaking, OnlineWithFriends, OnlineWithCommunity, LocalWireless }

public enum MultiplayerDiffEnum { None, Normal, Hard }

/// <summary>One peer of a room.</summary>
public class MultiplayerClient
{
    public ulong clientId;
    /// <summary>-1 until known.</summary>
    public int numPlayers = -1;
    public string playerName = "";
    public bool isReady, isMe, isHost;
    public uint bp;
    public bool isLevelLoaded;

    public bool isEquals(MultiplayerClient? other) => other?.clientId == clientId;

    public static MultiplayerClient? getClientFromList(ulong clientId, List<MultiplayerClient> clients)
    {
        foreach (var client in clients)
            if (client.clientId == clientId)
                return client;
        return null;
    }
}

/// <summary>A room that was opened, entered or found.</summary>
public class BaseRoomData
{
    public string roomId = "", roomName = "";
    public int diff;
}

public class CommunityRoomData : BaseRoomData
{
    /// <summary>Of an own room. Others tell only that there is one.</summary>
    public string password = "";
    public bool isLocked;
    public int numPlayers;
    /// <summary>Of the game. Nobody gets in, but whoever looks for a friend knows why.</summary>
    public bool isOtherVersion;

    public bool isFull => numPlayers >= RoomCircle.SEATS;
}

/// <summary>What the host says of the shared game.</summary>
public class MultiplayerRoomData
{
    const int LONGEST_ID = 24, MOST_SONGS = 8;

    public MultiplayerModeEnum mode;
    public string id = "";
    public int seed;
    public int diff;
    public ushort numLevelPlayed;
    public ushort modelSongPlaying = ModelStoryCheckpointEnum.NULL.nId;
    public bool isGameStarted;
    public List<ushort> songsPlayedInRun = [];

    /// <summary>0 in the lobby, otherwise one more than songs are won: where friends have lost each other, this tells who goes to whom.</summary>
    public int run => isGameStarted ? numLevelPlayed + 1 : 0;

    public void CopyFrom(MultiplayerRoomData source)
    {
        (mode, id, seed, diff) = (source.mode, source.id, source.seed, source.diff);
        (numLevelPlayed, modelSongPlaying, isGameStarted) = (source.numLevelPlayed, source.modelSongPlaying, source.isGameStarted);
        if (songsPlayedInRun == source.songsPlayedInRun) return;
        songsPlayedInRun.Clear();
        songsPlayedInRun.AddRange(source.songsPlayedInRun);
    }

    public void Serialize(PacketWriter writer)
    {
        writer.writeUInt16((int)mode);
        writer.writeText(id);
        writer.writeInt32(seed);
        writer.writeInt32(diff);
        writer.writeUInt16(numLevelPlayed);
        writer.writeUInt16(modelSongPlaying);
        writer.writeBool(isGameStarted);
        writer.writeInt32(songsPlayedInRun.Count);
        foreach (var song in songsPlayedInRun) writer.writeUInt16(song);
    }

    public void Deserialize(byte[] bytes) => Deserialize(new PacketReader(bytes));

    public void Deserialize(PacketReader reader)
    {
        mode = (MultiplayerModeEnum)reader.readUInt16();
        id = reader.readText(LONGEST_ID);
        seed = reader.readInt32();
        diff = reader.readInt32(0, (int)MultiplayerDiffEnum.Hard);
        numLevelPlayed = reader.readUInt16();
        modelSongPlaying = reader.readUInt16();
        isGameStarted = reader.readBool();
        songsPlayedInRun.Clear();
        for (var i = reader.readCount(2, MOST_SONGS); i > 0; i--) songsPlayedInRun.Add(reader.readUInt16());
        if (!Enum.IsDefined(mode)) reader.fail();
    }

    public bool Equals(MultiplayerRoomData other) =>
        (mode, id, seed, numLevelPlayed, modelSongPlaying, isGameStarted)
        == (other.mode, other.id, other.seed, other.numLevelPlayed, other.modelSongPlaying, other.isGameStarted)
        && songsPlayedInRun.SequenceEqual(other.songsPlayedInRun);
}
