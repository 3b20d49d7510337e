/*
 * Keeps the players of an online room, each with its client, its figure in the level and its
 * latest packets. MetaMultiplayerHeroGroup owns the records and finds them by the pair of client
 * id and player index, since players on one machine share the client id. New packets enter a
 * record through decodeUpdatePacket, and getLastPacket reads the newest. Removing a player through
 * the group also destroys his hero and ghost.
 */
namespace Qvx.Game;

/// <summary>The last few packets, the newest first.</summary>
public class MetaMultiplayerPacketList
{
    /// <summary>With this one the oldest leaves.</summary>
    public const int MAX_LENGTH = 10;

    public readonly List<MetaMultiplayerPacket> packetList = new(MAX_LENGTH);

    public void addPacket(MetaMultiplayerPacket packet)
    {
        // The packet itself is stored, not a copy, so whoever fills it again changes this entry
        // too.
        packetList.Insert(0, packet);
        // At most nine remain: the tenth brings Count to 10, and the oldest, at index 9, goes at
        // once.
        if (packetList.Count == MAX_LENGTH) packetList.RemoveAt(MAX_LENGTH - 1);
    }

    public MetaMultiplayerPacket? getLastPacket() => isEmpty() ? null : packetList[0];

    public MetaMultiplayerPacket? getLastPacketFromClient(ulong clientId)
    {
        // The newest come first, so the first match is the latest of that client.
        foreach (var packet in packetList)
            if (packet.clientId == clientId)
                return packet;
        return null;
    }

    public bool isEmpty() => packetList.Count == 0;
    public void clear() => packetList.Clear();
}

/// <summary>One player of the room, wherever it plays.</summary>
public class MetaMultiplayerHero(ModelPlayer modelPlayer, MultiplayerClient client, int playerIndex)
{
    public readonly ModelPlayer modelPlayer = modelPlayer;
    /// <summary>Among the players of its machine.</summary>
    public readonly int playerID = playerIndex;
    public MultiplayerClient metaClient = client;
    public Hero? hero;
    public HeroGhost? ghost;
    public readonly MetaMultiplayerPacketList lastReceivedPacket = new();
    public bool isInLobby;

    public void decodeUpdatePacket(MetaMultiplayerPacketUpdate update) => lastReceivedPacket.addPacket(update);
    /// <summary>
    /// Null before the first packet, and also when the newest is of another kind.
    /// </summary>
    public MetaMultiplayerPacketUpdate? getLastPacket() => lastReceivedPacket.getLastPacket() as MetaMultiplayerPacketUpdate;
    public bool isEqualsIds(ulong clientId, int playerIndex) => metaClient.clientId == clientId && playerID == playerIndex;
    public bool isEquals(MultiplayerClient client, int playerIndex) => isEqualsIds(client.clientId, playerIndex);

    public void UpdateMultiplayerClient(MultiplayerClient client)
    {
        // Swaps in a newer object for the same client; any other client is ignored.
        if (metaClient.isEquals(client)) metaClient = client;
    }

    public void destroy()
    {
        // Either may have been destroyed elsewhere, so each is checked before its turn.
        if (hero is { destroyed: false }) hero.destroy();
        if (ghost is { destroyed: false }) ghost.destroy();
        (hero, ghost) = (null, null);
    }
}

/// <summary>Sorted by client, since machines hear of new players at different times.</summary>
public class MetaMultiplayerHeroGroup
{
    public readonly List<MetaMultiplayerHero> metas = [];

    public MetaMultiplayerHero addPlayer(MultiplayerClient client, int playerIndex, ModelPlayer modelPlayer)
    {
        // The pair of ids stays unique: a known player is returned as he is, and the modelPlayer
        // given is ignored.
        if (getOnlinePlayer(client, playerIndex) is { } known) return known;
        var record = new MetaMultiplayerHero(modelPlayer, client, playerIndex);
        metas.Add(record);
        metas.Sort(sortByClientId);
        return record;
    }

    /// <summary>
    /// By client id, then by player index: (7,1), (3,0), (7,0) becomes (3,0), (7,0), (7,1).
    /// CompareTo is used because the difference of two ulong ids does not fit the int result.
    /// </summary>
    public static int sortByClientId(MetaMultiplayerHero a, MetaMultiplayerHero b) =>
        a.metaClient.clientId != b.metaClient.clientId ? a.metaClient.clientId.CompareTo(b.metaClient.clientId) : a.playerID.CompareTo(b.playerID);

    public MetaMultiplayerHero? getOnlinePlayer(MultiplayerClient client, int playerIndex) => getOnlinePlayerWithIds(client.clientId, playerIndex);

    public MetaMultiplayerHero? getOnlinePlayerWithIds(ulong clientId, int playerIndex)
    {
        foreach (var record in metas)
            if (record.isEqualsIds(clientId, playerIndex))
                return record;
        return null;
    }

    public MetaMultiplayerHero? getFromModel(ModelPlayer modelPlayer)
    {
        foreach (var record in metas)
            if (record.modelPlayer.isEquals(modelPlayer))
                return record;
        return null;
    }

    public int getNumPlayerInLobby() => metas.Count(record => record.isInLobby);
    public int getNumPlayerNotInLobby() => metas.Count - getNumPlayerInLobby();

    public void removePlayer(MetaMultiplayerHero record)
    {
        // Destroys only what was still in the list, so a second call does nothing.
        if (metas.Remove(record)) record.destroy();
    }

    public void removeAllPlayerFromClient(MultiplayerClient client) => remove(record => record.metaClient.isEquals(client));

    /// <summary>True when somebody had to go.</summary>
    public bool removePlayersIfClientNotIn(List<MultiplayerClient> clients) => remove(record => !clients.Exists(record.metaClient.isEquals));

    bool remove(Predicate<MetaMultiplayerHero> hasToGo)
    {
        // Collected into a list of its own first, since removePlayer changes metas. An empty
        // client list in removePlayersIfClientNotIn selects every player.
        var gone = metas.FindAll(hasToGo);
        gone.ForEach(removePlayer);
        return gone.Count > 0;
    }

    /// <summary>
    /// Only empties the list; unlike removePlayer it leaves heroes and ghosts alone.
    /// </summary>
    public void Clear() => metas.Clear();
}
