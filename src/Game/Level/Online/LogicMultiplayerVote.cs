/*
 * Runs the vote for the next song. startVote resets the state on every machine, and the host then
 * sends the offer and starts a time limit. registerVotes collects the votes of this machine's
 * heroes and gives them to the host, directly or by packet. The host adds them up in
 * processVotesOnServer and chooses the winner once enough clients have voted, or when time runs
 * out. The counts live only with the host, so a change of host makes the machines tell their votes
 * again.
 */
namespace Qvx.Game;

/// <summary>The host offers the songs and counts; every machine votes once, with all its heroes.</summary>
public class LogicMultiplayerVote : LogicChallengeVote
{
    const float LIMIT = 20_000, NAMES_FOR = 5000;

    readonly ActorMultiplayerLevelLogic actorMultiplayerGame;
    readonly Dictionary<string, int> serverVotes = [];
    readonly List<ulong> votedPlayerList = [];
    CallbackTimerEffect? serverTimeout;
    float voteStartedAt;
    bool hasVoted;

    public LogicMultiplayerVote(ActorMultiplayerLevelLogic director) : base(director)
    {
        actorMultiplayerGame = director;
        room.roomState?.RegisterRoomMemberChangeCallback(OnRoomMemberChange);
    }

    MultiplayerRoom room => actorMultiplayerGame.multiplayerRoom;
    LogicMultiplayerSendReliablePacket sender => actorMultiplayerGame.logicMultiplayerSendEventPackets;
    List<MetaMultiplayerHero> records => actorMultiplayerGame.onlineHeros.metas;

    /// <summary>
    /// The old song is stopped and played songs are taken out before the base begins the vote. The
    /// host sends the offer only after that, since songs must be filled by then.
    /// </summary>
    public override void startVote()
    {
        StopCurrentSong();
        RemovePreviouslyPlayedSongs();
        MainGame.instance.GetMatchMaker().SetLevelIsLoaded(false);
        hasVoted = false;
        votedPlayerList.Clear();
        serverVotes.Clear();
        base.startVote();
        actorMultiplayerGame.logicDisplayHeroNames.Show(NAMES_FOR);
        voteStartedAt = GameSpeed.getTime();
        if (!actorMultiplayerGame.IsHost()) return;
        ActorMultiplayerLevelLogic.circle.forgetStart();
        sender.sendVoteStarted(songs);
        armTimeout(LIMIT);
    }

    /// <summary>
    /// Removes a timer that still runs, so that only one can end the vote.
    /// </summary>
    void armTimeout(float ms)
    {
        serverTimeout?.destroyAndRemoveFromActor();
        serverTimeout = CallbackTimerEffect.addWaitCallFctToActor(actorMultiplayerGame, OnVotingTimeout, ms, true);
    }

    internal void StopCurrentSong()
    {
        actorMultiplayerGame.logicMultiplayerLoadingSync.StopSync();
        actorMultiplayerGame.StopCurrentLevelInstant();
        actorMultiplayerGame.logicMultiplayerStartLevel.forgetSong();
        actorMultiplayerGame.logicEndLevel.isGameOver = false;
    }

    void RemovePreviouslyPlayedSongs()
    {
        foreach (var id in room.roomData.songsPlayedInRun) actorMultiplayerGame.RemoveSongFromSelection(ModelStoryCheckpointEnum.getFromNId(id));
    }

    public override void PickVoteSongs()
    {
        // Guests choose nothing themselves; InjectVoteSongs sets their three songs.
        if (actorMultiplayerGame.IsHost()) base.PickVoteSongs();
    }

    public void InjectVoteSongs(List<ModelStoryCheckpoint> offered)
    {
        // An offer of any other size is only logged, and the songs stay as they were.
        if (offered.Count != MetaMultiplayerPacketVoteStarted.NUM_SONGS) Log.Error("ERROR :: Trying to inject vote songs, but there is not 3");
        else (CurrentSongVote1, CurrentSongVote2, CurrentSongVote3) = (offered[0], offered[1], offered[2]);
    }

    public override int getNumVoteInSpot(ModelStoryCheckpoint song)
    {
        var votes = 0;
        foreach (var record in records)
            if (isHeroInSpot(Hero.getHeroFromModelPlayer(record.modelPlayer), song)) votes++;
        return votes;
    }

    /// <summary>
    /// More than half of all heroes in the room, not only of this machine: 3 of 4, and 3 of 5 as
    /// well. With no heroes it still takes one vote.
    /// </summary>
    public override bool isMajorityInSpot(ModelStoryCheckpoint song) => getNumVoteInSpot(song) >= records.Count / 2 + 1;

    int getNumVoteInSpot(ModelStoryCheckpoint song, ulong clientId)
    {
        var votes = 0;
        foreach (var actor in GameScene.instance.heroManager.actorList)
            if (actor is Hero hero && hero.metaPlayer.clientId == clientId && isHeroInSpot(hero, song)) votes++;
        return votes;
    }

    /// <summary>
    /// Names a song once for each hero of that client in its spot: two heroes at A and one at C
    /// give A, A, C.
    /// </summary>
    public List<string> getArrayOfVote(ulong clientId) => [.. songs.SelectMany(song => Enumerable.Repeat(song.id!, getNumVoteInSpot(song, clientId)))];

    public override void registerVotes()
    {
        if (!m_IsVoting || room.roomState?.myClient is not { } me) return;
        votes = getArrayOfVote(me.clientId);
        // Remembered so that OnRoomMemberChange can tell the same votes to a new host.
        hasVoted = true;
        tellVotes(me.clientId);
    }

    void tellVotes(ulong me)
    {
        if (actorMultiplayerGame.IsHost()) processVotesOnServer(me, votes);
        else sender.sendVotes(me, votes);
    }

    public void processVotesOnServer(ulong clientId, List<string> votesInId)
    {
        // Only the first votes of a client count; whatever it sends again in the same vote is
        // ignored.
        if (!m_IsVoting || votedPlayerList.Contains(clientId)) return;
        votedPlayerList.Add(clientId);
        // Two votes at most are taken for each hero the client has here, so one hero gives up to 2
        // and two give up to 4. A client without heroes adds none, but still counts as having
        // voted.
        var most = 2 * records.Count(record => record.metaClient.clientId == clientId);
        // An id that is not on offer is passed over, yet uses up one of the votes allowed.
        foreach (var id in votesInId.Take(most))
            if (Array.Exists(songs, song => song.id == id))
                serverVotes[id] = serverVotes.GetValueOrDefault(id) + 1;
        if (HasEveryoneVoted()) SelectVoteWinnerOnServer();
    }

    public bool HasEveryoneVoted()
    {
        // Waits only for clients that are ready and whose first hero is known and out of the
        // lobby. The room state must exist here.
        var voters = room.roomState!.allClients.Count(client => client.isReady
            && actorMultiplayerGame.onlineHeros.getOnlinePlayer(client, 0) is { isInLobby: false });
        // At least one vote is needed, even when no client meets the conditions above.
        return votedPlayerList.Count >= Math.Max(1, voters);
    }

    void OnVotingTimeout()
    {
        // This timer has just fired, so it is let go here and SelectVoteWinnerOnServer does not
        // remove it again.
        serverTimeout = null;
        if (actorMultiplayerGame.IsHost() && m_IsVoting) SelectVoteWinnerOnServer();
    }

    void SelectVoteWinnerOnServer()
    {
        serverTimeout?.destroyAndRemoveFromActor();
        serverTimeout = null;
        // Needs the counts, so they are cleared only afterwards, and it comes before WinningSong
        // is read for the room data and both packets.
        SelectVoteWinner(serverVotes);
        serverVotes.Clear();
        votedPlayerList.Clear();
        room.SetCurrentSongRoomData(WinningSong);
        sender.sendVoteWinner(WinningSong);
        sender.sendLevelStart(WinningSong, LogicStartLevel.INITIAL_REWIND_COUNT);
    }

    public override void pickWinner(ModelStoryCheckpoint song)
    {
        Hero.HidePlayersNames();
        base.pickWinner(song);
    }

    void OnRoomMemberChange(RoomMembersChangeEventData change)
    {
        if (!m_IsVoting) return;
        if (change.isHostMigration)
        {
            // the offer stays; only the count is lost with the old host
            if (actorMultiplayerGame.IsHost()) armTimeout(Math.Max(1000, LIMIT - (GameSpeed.getTime() - voteStartedAt)));
            // The host may be this very machine now; tellVotes then counts them here instead of
            // sending them.
            if (hasVoted && room.roomState?.myClient is { } me) tellVotes(me.clientId);
        }
        else if (actorMultiplayerGame.IsHost() && votedPlayerList.Count > 0 && HasEveryoneVoted()) SelectVoteWinnerOnServer();
    }

    public override void destroy()
    {
        if (destroyed) return;
        base.destroy();
        room.roomState?.UnregisterRoomMemberChangeCallback(OnRoomMemberChange);
    }
}
