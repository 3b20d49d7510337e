namespace Qvx.Game;

/// <summary>What the players of other computers have won comes from there.</summary>
public partial class MetaBeatPointsResultForOneLevel
{
    /// <summary>Quick peers send theirs before this computer has judged the song: they stay in the list.</summary>
    public readonly List<ModelPlayer> ReceivedPlayerPacket = [];

    /// <summary>The ribbons of this computer's players are in; the rules of the group may follow.</summary>
    public bool isJudgedHere;

    /// <summary>What happened in the song, as each machine tells it.</summary>
    readonly SortedDictionary<ulong, SongStory> stories = [];
    bool isBossBattle;

    /// <summary>None without a room.</summary>
    public SongStory? ownStory { get; private set; }

    public SongStory beginStory(ulong ownClient, bool isBoss)
    {
        isBossBattle = isBoss;
        return stories[ownClient] = ownStory = new SongStory();
    }

    /// <summary>A friend tells of his own players only.</summary>
    public void hear(ulong sender, SongStory story)
    {
        if (story.all.All(told => isThere(told.What.Player))) stories[sender] = story;

        bool isThere(int player) => PlayerManager.instance.getFromClientIdAndPlayerId(sender, player)?.modelPlayerType.isOnline() == true;
    }

    /// <summary>Who was first, who was left alone: only all stories together tell. Without a room each has heard it already.</summary>
    public void CheckRibbonsAmongFriends()
    {
        if (ownStory == null) return;
        foreach (var (who, ribbon) in StoryJudge.judge(stories, isBossBattle))
            if (Array.Find(listAll, row => row.who == who) is { } row)
                row.addRibbon(new MetaRibbon(ribbon, modelGameDiff));
        CheckVoidRibbon();
    }

    IEnumerable<MetaBeatPointsResultPlayer> rowsToSend => listAll.Where(row => !row.isNull() && !row.modelPlayerRewardType.isOnline());

    // what the group has won each machine judges for itself
    public Dictionary<byte, List<byte>> getAsDictByteForPacket() => rowsToSend.ToDictionary(
        row => row.modelPlayer.playerId, row => (row.wonAlone?.Ribbons ?? [.. row.listRibbons]).Select(won => won.modelRibbon.ribbonId).ToList());

    public Dictionary<byte, byte> getRanksAsDictByteForPacket() =>
        rowsToSend.ToDictionary(row => row.modelPlayer.playerId, row => (row.wonAlone?.Rank ?? row.modelRank).nId);

    public bool GotRibbonFromAllPlayers(ActorMultiplayerLevelLogic director) => director.onlineHeros.metas.TrueForAll(record =>
        record.isInLobby || PlayerManager.instance.getFromModel(record.modelPlayer) is { } slot && slot.modelPlayerType.isLocal()
        || ReceivedPlayerPacket.Exists(player => player.isEquals(record.modelPlayer)));

    /// <summary>Only the sender's own players are taken; true once everybody has been heard and the song is judged here.</summary>
    public bool injectRibbonsFromOnline(
        Dictionary<byte, List<byte>> awardedRibbons, Dictionary<byte, byte> awardedRanks, ulong sender, ActorMultiplayerLevelLogic director)
    {
        if (!isPossible(awardedRibbons, awardedRanks))
        {
            Log.Warn($"Ribbons of {sender} are dropped: too many");
            return false;
        }
        manageModelPlayerOnly();
        if (GotRibbonFromAllPlayers(director)) return false;
        foreach (var (playerId, ribbons) in awardedRibbons)
        {
            if (findRow(playerId, sender) is not { } row) continue;
            foreach (var id in ribbons)
                if (ModelRibbonEnum.getFromRibbonId(id) is { isNull: false } ribbon)
                    addRibbonToPlayer(row.modelPlayer, ribbon);
            if (!ReceivedPlayerPacket.Contains(row.modelPlayer)) ReceivedPlayerPacket.Add(row.modelPlayer);
        }
        foreach (var (playerId, rank) in awardedRanks)
            if (findRow(playerId, sender) is { } row && ModelRankEnum.getFromNId(rank) is { isNull: false } known)
                row.setRankAndDifficulty(known, modelGameDiff);
        return isJudgedHere && GotRibbonFromAllPlayers(director);
    }

    /// <summary>
    /// The song is judged, and somebody who was not there tells what he has won. It takes the place of what was thought of him here.
    /// The places where something else is to be read now.
    /// </summary>
    public List<int> correctFromOnline(Dictionary<byte, List<byte>> awardedRibbons, Dictionary<byte, byte> awardedRanks, ulong sender)
    {
        if (!isPossible(awardedRibbons, awardedRanks)) return [];
        string[] before = [.. listAll.Select(describe)];
        // whoever has left since then keeps his place, unless somebody needs one
        if (!PlayerManager.instance.GetOnlinePlayersFromClientId(sender).TrueForAll(slot => getMetaFromPlayer(slot.modelPlayer)?.who == whoIn(slot)))
            takeIn();
        // his seat may have been another one there, but not the order of those who sit at his machine
        foreach (var (i, (playerId, ribbons)) in awardedRibbons.OrderBy(won => won.Key).Index())
        {
            if (PlayerManager.instance.getFromClientIdAndPlayerId(sender, i) is not { } slot || getMetaFromPlayer(slot.modelPlayer) is not { } row) continue;
            row.clearRibbons();
            row.setRankAndDifficulty(ModelRankEnum.getFromNId(awardedRanks.GetValueOrDefault(playerId)), modelGameDiff);
            foreach (var id in ribbons)
                if (ModelRibbonEnum.getFromRibbonId(id) is { isNull: false } ribbon)
                    addRibbonToPlayer(row.modelPlayer, ribbon);
        }
        judgeGroupAgain();
        return [.. Enumerable.Range(0, listAll.Length).Where(i => describe(listAll[i]) != before[i])];
    }

    /// <summary>Where counting began stays.</summary>
    void takeIn()
    {
        var began = listAll.Select(row => (row.who, row.bpWhenStartedLevel)).ToArray();
        manageAllDataForPlayersForOnline();
        foreach (var row in listAll)
            if (Array.FindIndex(began, old => old.who == row.who) is >= 0 and var at) row.bpWhenStartedLevel = began[at].bpWhenStartedLevel;
    }

    /// <summary>What the group wins depends on what each has won alone, so one who is heard late changes it for all.</summary>
    void judgeGroupAgain()
    {
        foreach (var row in listAll)
        {
            row.rememberWhatWasWonAlone();
            row.forgetWhatTheGroupWon(modelGameDiff);
        }
        judgeTogether();
        foreach (var row in listAll)
        {
            row.keepBestRibbons();
            row.addRibbon(row.metaRibbonRank);
            if (hasAppliedToProgress) credit(row);
        }
    }

    static string describe(MetaBeatPointsResultPlayer row) =>
        $"{row.modelPlayer.id} {string.Join(' ', row.listRibbons.Select(won => won.modelRibbon.id).Order())}";

    bool isPossible(Dictionary<byte, List<byte>> awardedRibbons, Dictionary<byte, byte> awardedRanks) =>
        awardedRibbons.Count <= listAll.Length && awardedRanks.Count <= listAll.Length
        && awardedRibbons.Values.All(ribbons => ribbons.Count <= ModelRibbonEnum.ALL.length);

    MetaBeatPointsResultPlayer? findRow(byte playerId, ulong sender)
    {
        var player = ModelPlayerEnum.getFromPlayerId(playerId);
        var row = player.isNull ? null : getMetaFromPlayer(player);
        if (row != null && PlayerManager.instance.getFromModel(player) is { } slot && slot.modelPlayerType.isOnline() && slot.clientId == sender) return row;
        Log.Warn("WHATTTT? " + player.id);
        return null;
    }
}
