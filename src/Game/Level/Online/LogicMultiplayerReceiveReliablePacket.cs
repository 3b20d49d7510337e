/*
 * Turns the reliable packets of friends into actions here, and repeats to latecomers what they
 * have missed. OnPacketReceived sorts by packet type and role, and the receive methods compare the
 * packet with the local state (lobby, vote, song, boss) before they act; a song that doesn't fit
 * that state ends in ThrowMajorSyncingError. LogicMultiplayerTellAgain is the sending side: it
 * watches the room for clients that have become ready, and the host sends such a client the
 * packets that lead it through these same methods to the present point of the run.
 */
namespace Qvx.Game;

/// <summary>
/// Does what friends have decided. The same may be said twice, and to somebody who is somewhere else by now: each answer asks first
/// what goes on here.
/// </summary>
public class LogicMultiplayerReceiveReliablePacket : ActorComponent
{
    readonly ActorMultiplayerLevelLogic director;

    public LogicMultiplayerReceiveReliablePacket(ActorMultiplayerLevelLogic director)
    {
        this.director = director;
        director.multiplayerRoom.m_Network?.RegisterReceivePacketCallback(OnPacketReceived);
    }

    LogicMultiplayerLobby lobby => director.logicMultiplayerLobby!;
    LogicMultiplayerVote vote => director.logicMultiplayerVote;
    LogicMultiplayerChallengeStartLevel songs => director.logicMultiplayerStartLevel;
    bool isHost => director.IsHost();

    void OnPacketReceived(MetaMultiplayerPacket packet)
    {
        // The network may still call while the level is being taken down.
        if (destroyed || director.destroyed) return;
        // A packet whose condition fails matches no other case and is dropped: votes are for the
        // host, while song, boss, lobby and rewind orders are for guests.
        switch (packet)
        {
            case MetaMultiplayerPacketResurrectPlayer revived: receiveHeroResurrect(revived); break;
            case MetaMultiplayerPacketCheckpoint reached: receiveCheckpoint(reached); break;
            case MetaMultiplayerPacketEndLevel: receiveEndLevel(); break;
            case MetaMultiplayerPacketSendVotes votes when isHost: vote.processVotesOnServer(votes.clientId, votes.votesInId); break;
            case MetaMultiplayerPacketVoteWinner winner when !isHost: receiveVoteWinner(winner.modelSong); break;
            case MetaMultiplayerPacketVoteStarted offer when !isHost: receiveVoteStarted(offer.m_songsForVote); break;
            case MetaMultiplayerPacketGameStart when !isHost: lobby.ExitLobby(null); break;
            case MetaMultiplayerPacketRibbonsAwarded won: receiveRibbonsAwarded(won); break;
            case MetaMultiplayerPacketLevelStart level when !isHost: receiveLevelStart(level); break;
            case MetaMultiplayerPacketLobbyUpdate time when !isHost: lobby.SetWaitTime(time.waitTimeLeft); break;
            case MetaMultiplayerPacketRewind rewind when !isHost && !lobby.InLobby: director.logicMultiplayerRewind.hear(rewind.rewindLeft); break;
            case MetaMultiplayerPacketStartBoss boss when !isHost: receiveStartBoss(boss.bossSong); break;
            case MetaMultiplayerPacketStartNewRun when !isHost && !lobby.InLobby: director.TransitionBackToLobby(); break;
        }
    }

    void receiveHeroResurrect(MetaMultiplayerPacketResurrectPlayer packet)
    {
        var players = director.logicMultiplayerPlayers;
        // With everybody dead here, nobody is revived singly.
        if (lobby.InLobby || players.isAllHeroDead() || players.getOnlinePlayerWithIds(packet.clientId, packet.playerId) is not { } record) return;
        // A second packet about the same rescue finds no living ghost and ends here.
        if (HeroGhost.getHeroFromModelPlayer(record.modelPlayer) is not { destroyed: false } ghost) return;
        players.onCollectGhost(ghost);
        ghost.destroy();
        Log.Debug($"Resurrect from  collectingGhost {packet.clientId}/{packet.playerId}");
    }

    void receiveCheckpoint(MetaMultiplayerPacketCheckpoint packet)
    {
        var checkpoints = director.logicMultiplayerCheckpoint;
        // Kept in the lobby too, and even if the host is behind this machine.
        if (director.multiplayerRoom.roomState?.IsHostClientId(packet.clientId) == true) checkpoints.hostCheckpoint = packet.checkPointPos;
        // Completes the next checkpoint if a friend is at or past it. With the last one here at 40
        // and the next at 60, a packet of 80 completes it, one of 50 doesn't. One packet completes
        // one checkpoint at most.
        if (!lobby.InLobby && packet.checkPointPos > checkpoints.lastCheckPoint && CheckPoint.getCheckPoint() is { destroyed: false } next
            && next.posInMusic <= packet.checkPointPos)
            next.completeCheckPoint(false);
    }

    void receiveEndLevel()
    {
        // A friend may finish a little earlier; far from the end, during a vote or in the lobby
        // its word changes nothing.
        if (!lobby.InLobby && !vote.m_IsVoting && director.logicMultiplayerEndLevel.isNearEnd()) director.logicMultiplayerEndLevel.onCompleteLastCheckpoint();
    }

    void receiveVoteWinner(ModelStoryCheckpoint song)
    {
        if (!ModelStoryCheckpointEnum.ALL_MULTI.contains(song)) director.ThrowMajorSyncingError();
        else play(song);
    }

    /// <summary>Wherever this machine is, it should be in that song.</summary>
    void play(ModelStoryCheckpoint song)
    {
        // The same song said twice must not start it again.
        if (songs.m_songToPlay.isEquals(song)) return;
        // The song goes along into InitializeRun, so this machine enters the run with it.
        if (lobby.InLobby) lobby.ExitLobby(song);
        else if (vote.m_IsVoting)
        {
            // the vote may have been that of another part of the room
            director.readRunFromRoom();
            vote.pickWinner(song);
        }
        else director.ThrowMajorSyncingError();
    }

    void receiveVoteStarted(List<ModelStoryCheckpoint> offered)
    {
        // Does nothing outside the lobby. This and the steps up to the vote check come first, so
        // that no older screen stays open over a vote.
        lobby.ExitLobby(null);
        director.logicMultiplayerEndLevel.HideResultsUI();
        songs.closeIntroduction();
        director.logicMultiplayerHostMigration.StopHostMigrationHandling();
        // A repeated offer must not replace the songs of a vote that is going on.
        if (vote.m_IsVoting) return;
        director.readRunFromRoom();
        // The songs have to be in place before the vote opens.
        vote.InjectVoteSongs(offered);
        vote.startVote();
    }

    void receiveRibbonsAwarded(MetaMultiplayerPacketRibbonsAwarded packet)
    {
        if (lobby.InLobby || director.metaChallengeLevelResult is not { } level) return;
        level.hear(packet.clientId, packet.story);
        // Once the level is in the run's results, late ribbons can only correct places already
        // given, and the results screen is told again if some changed. Before that they are simply
        // added to the level.
        if (director.metaBeatChallengeResult.list.Contains(level))
        {
            var places = level.correctFromOnline(packet.awardedRibbons, packet.awardedRanks, packet.clientId);
            if (places.Count > 0) director.logicMultiplayerEndLevel.m_EndResultsUI?.viewBPResults.tellAgain(places);
            return;
        }
        level.manageModelPlayerOnly();
        if (level.injectRibbonsFromOnline(packet.awardedRibbons, packet.awardedRanks, packet.clientId, director)) director.ribbonManager?.CheckGroupRibbons();
    }

    void receiveLevelStart(MetaMultiplayerPacketLevelStart packet)
    {
        var song = ModelStoryCheckpointEnum.getFromNId(packet.songStarted);
        // the boss is announced before it is loaded
        if (!lobby.InLobby && song.isEquals(director.challengeBossSong)) return;
        // Has to come before play, which leaves the lobby and sets up the run. A full count is
        // what a song starts with and needs no override.
        if (lobby.InLobby && packet.rewindLeft != LogicStartLevel.INITIAL_REWIND_COUNT) songs.SetOverrideRewindsLeftValue(packet.rewindLeft);
        play(song);
    }

    void receiveStartBoss(ModelStoryCheckpoint boss)
    {
        if (!ModelStoryCheckpointEnum.ALL_MULTI.contains(boss) || !boss.isBossBattle())
        {
            director.ThrowMajorSyncingError();
            return;
        }
        // Nothing to do if the boss is being played or its warning is on the screen.
        if (songs.m_songToPlay.isEquals(boss) || UIBase.manager.hasInstanceOf<UI_ChallengeBossWarning>()) return;
        if (lobby.InLobby) lobby.ExitLobby(null);
        else director.logicMultiplayerEndLevel.HideResultsUI();
        director.logicMultiplayerHostMigration.StopHostMigrationHandling();
        // friends are done with a song that goes on here
        if (!songs.m_songToPlay.isNull) vote.StopCurrentSong();
        director.readRunFromRoom();
        // receiveLevelStart compares with this, so the level start that follows for the same boss
        // is passed over.
        director.challengeBossSong = boss;
        songs.StartBossAnimation();
    }

    public override void destroy()
    {
        if (destroyed) return;
        base.destroy();
        director.multiplayerRoom.m_Network?.UnregisterReceivePacketCallback(OnPacketReceived);
    }
}

/// <summary>
/// Whoever gets ready, comes back or changes the scene has missed what was said meanwhile: the host tells it where the run stands,
/// and everybody what was won.
/// </summary>
public class LogicMultiplayerTellAgain : ActorComponent
{
    /// <summary>Steps. Some hear only later who has come, and what he says before that goes past them: it is said more than once.</summary>
    const int RIBBONS_FOR = 180, RIBBONS_EVERY = 60;

    readonly ActorMultiplayerLevelLogic director;
    /// <summary>
    /// Clients that were ready when last seen. Taking an id out means that client is told again.
    /// </summary>
    readonly HashSet<ulong> told = [];
    int ribbonsFor;

    public LogicMultiplayerTellAgain(ActorMultiplayerLevelLogic director)
    {
        this.director = director;
        room.roomState?.RegisterRoomMemberDataChangeCallback(look);
        room.roomState?.RegisterRoomMemberChangeCallback(lookAgain);
    }

    MultiplayerRoom room => director.multiplayerRoom;

    void lookAgain(RoomMembersChangeEventData change)
    {
        // An id of 0 means that nobody left. The others are forgotten, so that they are told
        // afresh if they return.
        if (change.memberLeft != 0) told.Remove(change.memberLeft);
        // the last host may have gone before it said all
        if (change.isHostMigration) told.Clear();
        lookAtAll();
    }

    void look(ModelPlayer player) => lookAtAll();

    /// <summary>
    /// Add is true just for an id not yet in the set, so a client is told once each time it becomes
    /// ready, however often the room data changes. Every machine starts its ribbon countdown, but
    /// the host alone tells the run.
    /// </summary>
    void lookAtAll()
    {
        foreach (var client in room.roomState!.allClients)
            if (client.isMe) { }
            else if (!client.isReady) told.Remove(client.clientId);
            else if (told.Add(client.clientId))
            {
                ribbonsFor = RIBBONS_FOR;
                if (director.IsHost()) tell(client.clientId);
            }
    }

    public override void update()
    {
        base.update();
        // Counting down from 180, this comes true at 120, 60 and 0, which makes three sends, if
        // the song is over and judged here by then. Another arrival starts the count anew.
        if (ribbonsFor > 0 && --ribbonsFor % RIBBONS_EVERY == 0 && director is { logicEndLevel.isGameOver: true, metaChallengeLevelResult.isJudgedHere: true })
            director.SendRibbonPackets();
    }

    void tell(ulong client)
    {
        // The room data goes first, because the answers to a vote or a boss read the run from the
        // room.
        room.tell(client, new MetaMultiplayerPacketRoomTopo { roomData = room.roomData });
        var start = director.logicMultiplayerStartLevel;
        if (director.isInLobby) room.tell(client, new MetaMultiplayerPacketStartNewRun());
        else if (director.logicMultiplayerVote.m_IsVoting)
            room.tell(client, LogicMultiplayerSendReliablePacket.createVoteStarted(director.logicMultiplayerVote.songs));
        else if (UIBase.manager.hasInstanceOf<UI_ChallengeBossWarning>())
            room.tell(client, new MetaMultiplayerPacketStartBoss { bossSong = director.challengeBossSong });
        else if (!start.m_songToPlay.isNull && !director.logicEndLevel.isGameOver && !director.isRunLost)
        {
            // Kept in range before the cast to ushort, where -1 would turn into 65535.
            var rewinds = Math.Clamp(director.logicRewindMusic.rewindLeft, 0, LogicStartLevel.INITIAL_REWIND_COUNT);
            // where the last rewind went comes right before it, as ever
            room.tell(client, new MetaMultiplayerPacketCheckpoint { checkPointPos = director.logicRewindMusic.lastRewindCheckpoint });
            room.tell(client, new MetaMultiplayerPacketLevelStart { songStarted = start.m_songToPlay.nId, rewindLeft = (ushort)rewinds });
            // A guest takes this only outside the lobby, so it must follow the level start that
            // brings it out.
            room.tell(client, new MetaMultiplayerPacketRewind { rewindLeft = rewinds });
            // Comes after the one of the last rewind, so that the guest's hostCheckpoint ends at
            // the newer place.
            room.tell(client, new MetaMultiplayerPacketCheckpoint { checkPointPos = director.logicCheckPoint.lastCheckPoint });
        }
    }

    public override void destroy()
    {
        if (destroyed) return;
        base.destroy();
        room.roomState?.UnregisterRoomMemberDataChangeCallback(look);
        room.roomState?.UnregisterRoomMemberChangeCallback(lookAgain);
    }
}
