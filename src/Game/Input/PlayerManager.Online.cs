/*
 * Keeps the slots in step with the room: clients come in through AddClientPlayer and go out
 * through RemoveClientPlayers, while UpdateFromMemberList rebuilds the whole table from the room's
 * list. A player is known by the pair of clientId and onlinePlayerId, and lastSeats ties that pair
 * to a slot after it has been emptied. Local players are moved by CopyLocalPlayers, which takes
 * their device along; for online ones only the identity moves.
 */
namespace Qvx.Game;

// The slots of a room: every peer arranges them alike, with its own players local.
public partial class PlayerManager
{
    public MetaPlayer? getFromClientIdAndPlayerId(ulong clientId, int playerId) =>
        find(slot => slot.clientId == clientId && slot.onlinePlayerId == playerId);

    public MetaPlayer? GetPlayerFromClientAndPlayerIds(ulong clientId, int playerId) => getFromClientIdAndPlayerId(clientId, playerId);

    public List<MetaPlayer> GetOnlinePlayersFromClientId(ulong clientId)
    {
        List<MetaPlayer> slots = [];
        foreach (var slot in metaPlayers)
            if (slot.modelPlayerType.isOnline() && slot.clientId == clientId)
                slots.Add(slot);
        return slots;
    }

    public static string GetPlayerNameWithIndex(string baseName, int index) => index < 1 ? baseName : $"{baseName} ({index + 1})";

    public void AddOnlineInfosToLocalPlayers(string playerName, ulong clientId)
    {
        var index = 0;
        foreach (var slot in metaPlayers)
        {
            if (!slot.modelPlayerType.isLocal()) continue;
            slot.clientId = clientId;
            // Counts local slots only: locals in slots 1 and 3 get 0 and 1, and with the base name
            // "Blob" they are called "Blob" and "Blob (2)". AddClientPlayer counts from 0 as well,
            // so the pairs agree between peers.
            slot.onlinePlayerId = index;
            slot.playerName = GetPlayerNameWithIndex(playerName, index++);
        }
    }

    /// <summary>Whoever has lost the line comes back to his seat and his shape, also in the middle of a song.</summary>
    readonly Dictionary<(ulong Client, int Player), MetaPlayer> lastSeats = [];

    /// <summary>
    /// The old slot counts only while it is empty; if somebody else sits there by now,
    /// getFirstUnassignedPlayer decides.
    /// </summary>
    MetaPlayer? seatFor(ulong clientId, int player) =>
        lastSeats.TryGetValue((clientId, player), out var last) && last.modelPlayerType.isNone() ? last : getFirstUnassignedPlayer();

    public void AddClientPlayer(MultiplayerClient client)
    {
        if (client.isMe) return;
        // a peer says how many players it has: there are only four slots
        var number = Math.Clamp(client.numPlayers, 0, ModelPlayerEnum.getPlayerMaxPerGame());
        for (var k = 0; k < number; k++)
        {
            if (getFromClientIdAndPlayerId(client.clientId, k) is { } known)
            {
                // A client may be added again: its known players keep slot and name, and only
                // these two values are refreshed.
                known.onlinePlayerBp = client.bp;
                known.onlineLevelIsLoaded = client.isLevelLoaded;
            }
            else if (seatFor(client.clientId, k) is { } free)
                free.SetOnlinePlayer(GetPlayerNameWithIndex(client.playerName, k), client.clientId, k, client.bp, client.isLevelLoaded);
            else
            {
                Log.Warn($"No slot is left for the players of {client.clientId}");
                return;
            }
        }
    }

    public void RemoveClientPlayers(MultiplayerClient client)
    {
        const int MOST = 100;
        // Checked before the new seats are written, so those of this client survive: with 100
        // entries nothing goes, with 101 all older ones do.
        if (lastSeats.Count > MOST) lastSeats.Clear();
        foreach (var slot in GetOnlinePlayersFromClientId(client.clientId))
        {
            // Comes before ClearPlayer, which sets both halves of the key to 0.
            lastSeats[(slot.clientId, slot.onlinePlayerId)] = slot;
            slot.ClearPlayer();
        }
    }

    public void ClearOnlineInformation()
    {
        lastSeats.Clear();
        foreach (var slot in metaPlayers)
        {
            slot.clientId = 0;
            slot.onlinePlayerId = 0;
            if (slot.modelPlayerType.isOnline()) slot.ClearPlayer();
        }
    }

    /// <summary>Later slots move up into empty ones; player 1 is always here.</summary>
    public void FillGapsInPlayerList()
    {
        // With local, empty, online, local the third slot moves into the second and leaves a gap,
        // which the next round fills from the fourth, so the order is kept.
        for (var i = 0; i < metaPlayers.length; i++)
        {
            if (!metaPlayers[i].modelPlayerType.isNone()) continue;
            for (var j = i + 1; j < metaPlayers.length; j++)
            {
                var source = metaPlayers[j];
                if (source.modelPlayerType.isNone()) continue;
                if (source.modelPlayerType.isLocal()) CopyLocalPlayers(source, metaPlayers[i]);
                else
                {
                    metaPlayers[i].modelPlayerType = ModelPlayerType.ONLINE;
                    metaPlayers[i].takeOnlineIdentityOf(source);
                }
                // CopyLocalPlayers has already taken the device from a local source, so this does
                // not take it away from its new slot.
                source.ClearPlayer();
                break;
            }
        }
        metaPlayers[0].modelPlayerType = ModelPlayerType.LOCAL;
        TriggerPlayerListChangedEvent();
    }

    public void CopyLocalPlayers(MetaPlayer source, MetaPlayer target)
    {
        if (source.hasAController())
        {
            // Read first, as getControllerId gives -1 once the pad is released. The source lets go
            // before the target takes: the other way round, its release would hand the pad back to
            // SystemPlayer.
            var controllerId = source.getControllerId();
            source.unassignController(false);
            target.setController(controllerId);
        }
        else if (source.hasKeyboard())
        {
            var isUnanswered = source.isUnanswered;
            source.unassignKeyboard();
            target.setKeyboard();
            target.isUnanswered = isUnanswered;
        }
        target.modelPlayerType = ModelPlayerType.LOCAL;
        // Comes after setController, which clears the target's lostPad.
        target.lostPad = source.lostPad;
        target.playerName = source.playerName;
        target.clientId = source.clientId;
        target.onlinePlayerId = source.onlinePlayerId;
    }

    public void UpdateFromMemberList(List<RoomMemberTopoData> memberList, List<MultiplayerClient> clientList)
    {
        // The copies keep the ids and controls that ClearPlayer wipes from the slots; without them
        // no member could be recognised as local.
        var copies = new List<MetaPlayer>(metaPlayers.length);
        foreach (var slot in metaPlayers) copies.Add(new MetaPlayer(slot));
        foreach (var slot in metaPlayers) slot.ClearPlayer();
        foreach (var member in memberList)
        {
            if (getFromModel(ModelPlayerEnum.getFromId(member.modelPlayerId)) is not { } target)
            {
                Log.Warn($"The room names a slot that does not exist: {member.modelPlayerId}");
                continue;
            }
            var copy = copies.Find(slot => slot.clientId == member.clientId && slot.onlinePlayerId == member.onlinePlayerId);
            // A copy that was online goes the other way, so its name and bp come fresh from
            // clientList; a member whose client is not listed leaves the slot empty.
            if (copy?.modelPlayerType.isLocal() == true)
            {
                CopyLocalPlayers(copy, target);
                target.clientId = member.clientId;
                target.onlinePlayerId = member.onlinePlayerId;
            }
            else if (clientList.Find(client => client.clientId == member.clientId) is { } client)
                target.SetOnlinePlayer(
                    GetPlayerNameWithIndex(client.playerName, member.onlinePlayerId), member.clientId, member.onlinePlayerId, client.bp,
                    client.isLevelLoaded);
        }
        // SetOnlinePlayer and the clearing of online slots raise no event, so this one tells of
        // them.
        TriggerPlayerListChangedEvent();
    }
}
