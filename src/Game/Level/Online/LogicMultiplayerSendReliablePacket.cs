/*
 * Turns the events of an online run into packets, one public method for each, and hands them to
 * the room for reliable sending. Every path ends in the private send, so the choice of channel is
 * made in one place. No state is kept between calls, and whatever the caller passes goes out at
 * once.
 */
namespace Qvx.Game;

/// <summary>Says what must arrive.</summary>
public class LogicMultiplayerSendReliablePacket(ActorMultiplayerLevelLogic director) : ActorComponent
{
    /// <summary>
    /// Read afresh for each packet, so it follows the room's state; 0 goes out while the room has
    /// no state or no client of its own.
    /// </summary>
    ulong mine => director.multiplayerRoom.roomState?.myClient?.clientId ?? 0;

    void send(MetaMultiplayerPacket packet) => director.multiplayerRoom.sendPacketReliable(packet);

    /// <summary>
    /// Takes the client id from the hero's record and not from this machine, so a hero of another
    /// machine can be named as well.
    /// </summary>
    public void sendResurrectPlayer(MetaMultiplayerHero record) =>
        send(new MetaMultiplayerPacketResurrectPlayer { clientId = record.metaClient.clientId, playerId = record.playerID });

    public void sendCheckPoint(int pos) => send(new MetaMultiplayerPacketCheckpoint { checkPointPos = pos });
    public void sendEndLevel() => send(new MetaMultiplayerPacketEndLevel { clientId = mine });

    public void sendVotes(ulong clientId, List<string> votes)
    {
        var packet = new MetaMultiplayerPacketSendVotes { clientId = clientId };
        packet.votesInId.AddRange(votes);
        send(packet);
    }

    public void sendVoteWinner(ModelStoryCheckpoint song) => send(new MetaMultiplayerPacketVoteWinner { modelSong = song });

    public void sendVoteStarted(IEnumerable<ModelStoryCheckpoint> songs) => send(createVoteStarted(songs));

    /// <summary>
    /// Only fills the packet and sends nothing, so it needs neither a director nor a room.
    /// </summary>
    internal static MetaMultiplayerPacketVoteStarted createVoteStarted(IEnumerable<ModelStoryCheckpoint> songs)
    {
        var packet = new MetaMultiplayerPacketVoteStarted();
        packet.m_songsForVote.AddRange(songs);
        return packet;
    }

    public void sendGameStarted() => send(new MetaMultiplayerPacketGameStart { clientId = mine });

    public void sendRibbonsAwarded(Dictionary<byte, List<byte>> ribbons, Dictionary<byte, byte> ranks, SongStory story) =>
        send(new MetaMultiplayerPacketRibbonsAwarded { clientId = mine, awardedRibbons = ribbons, awardedRanks = ranks, story = story });

    /// <summary>
    /// The packet holds the count as a ushort, so rewindLeft must lie within 0 to 65535; sendRewind
    /// passes its int on unchanged.
    /// </summary>
    public void sendLevelStart(ModelStoryCheckpoint song, int rewindLeft) =>
        send(new MetaMultiplayerPacketLevelStart { clientId = mine, songStarted = song.nId, rewindLeft = (ushort)rewindLeft });

    public void sendLobbyUpdate(float seconds) => send(new MetaMultiplayerPacketLobbyUpdate { clientId = mine, waitTimeLeft = seconds });
    public void sendRewind(int rewindLeft) => send(new MetaMultiplayerPacketRewind { clientId = mine, rewindLeft = rewindLeft });
    public void sendStartBoss(ModelStoryCheckpoint song) => send(new MetaMultiplayerPacketStartBoss { clientId = mine, bossSong = song });
    public void sendStartNewRun() => send(new MetaMultiplayerPacketStartNewRun { clientId = mine });
}
