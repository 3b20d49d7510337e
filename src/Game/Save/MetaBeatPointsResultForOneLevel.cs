/*
 * Keeps four rows in step with the seats of PlayerManager and shares out ribbons, ranks and points
 * among them. Seating goes through reseat, which moves what was won to the row where its owner now
 * sits; the local or online method then writes the player into the row. This has to happen before
 * ribbons are given, since a row without a player takes none. Points are the sum of the ribbons in
 * the rows, and credit pays them to the progress while noting in each row how much has been paid.
 */
namespace Qvx.Game;

/// <summary>The result of one level for up to four players. Rows are places in the result, not players.</summary>
public partial class MetaBeatPointsResultForOneLevel
{
    /// <summary>
    /// Known by reference in isNull, so another level with the same difficulty is not null.
    /// </summary>
    public static readonly MetaBeatPointsResultForOneLevel NULL = new(ModelGameDifficultyEnum.NULL);

    public readonly MetaBeatPointsResultPlayer metaPlayer1 = new(), metaPlayer2 = new(), metaPlayer3 = new(), metaPlayer4 = new();
    /// <summary>
    /// The same four objects as metaPlayer1 to metaPlayer4. They never change places; reseat moves
    /// their contents.
    /// </summary>
    public readonly MetaBeatPointsResultPlayer[] listAll;
    public readonly ModelGameDifficulty modelGameDiff;
    /// <summary>
    /// Once set, a late correction pays the difference at once instead of waiting for
    /// applyAllBPToProgress.
    /// </summary>
    public bool hasAppliedToProgress;
    public int numRewindsUsed;
    public bool hasGameOvered;

    static VectorFlash<MetaPlayer> slots => PlayerManager.instance.metaPlayers;

    public MetaBeatPointsResultForOneLevel(ModelGameDifficulty difficulty)
    {
        modelGameDiff = difficulty;
        listAll = [metaPlayer1, metaPlayer2, metaPlayer3, metaPlayer4];
        // Gives each row a rank ribbon of this difficulty, so there is one to bake even if no
        // better rank comes.
        foreach (var row in listAll) row.setRankAndDifficulty(ModelRankEnum.RANK_C, difficulty);
    }

    /// <summary>The next level of a run: the same players, counting on from here.</summary>
    public static MetaBeatPointsResultForOneLevel createFromAfterLevel(ModelGameDifficulty modelGameDiff, MetaBeatPointsResultForOneLevel? currentLvl)
    {
        var next = new MetaBeatPointsResultForOneLevel(modelGameDiff);
        if (currentLvl == null) return next;
        next.copyLocalPlayerBPPointFrom(currentLvl);
        // The copy has kept the order of the rows, so the same index is the same player: a start
        // of 100 and 25 won make 125.
        for (var i = 0; i < next.listAll.Length; i++) next.listAll[i].bpWhenStartedLevel += currentLvl.listAll[i].getBPTotal();
        return next;
    }

    /// <summary>
    /// Takes over who sits where and the starting points, but no ribbons, rank or credited points.
    /// Names and reward types are filled in by the next seating.
    /// </summary>
    public void copyLocalPlayerBPPointFrom(MetaBeatPointsResultForOneLevel other)
    {
        for (var i = 0; i < listAll.Length; i++)
            (listAll[i].bpWhenStartedLevel, listAll[i].modelPlayer, listAll[i].who) =
                (other.listAll[i].bpWhenStartedLevel, other.listAll[i].modelPlayer, other.listAll[i].who);
    }

    public bool isNull() => this == NULL;
    public MetaBeatPointsResultPlayer? getMetaFromPlayer(ModelPlayer player) => Array.Find(listAll, row => row.modelPlayer.isEquals(player));

    public void setModelAccordingToPlayerManager(MetaBeatPointChallengeResult run)
    {
        if (run.modelGamePlay.isOnline()) manageAllDataForPlayersForOnline();
        else manageForPlayersForLocal();
    }

    /// <summary>Empty slots take nothing from the players after them.</summary>
    public void manageForPlayersForLocal()
    {
        var i = 0;
        // Rows are filled without gaps: with seats 1 and 3 taken, the first two rows hold those
        // players. reseat has finished moving the winnings before the first row is assigned.
        foreach (var slot in reseat(slot => !slot.modelPlayerType.isNone()))
            listAll[i++].assign(slot, ModelPlayerRewardTypeEnum.LOCAL_PLAYER_GUEST, slot.modelPlayer.getPlayerNameLocal().getText());
        while (i < listAll.Length) listAll[i++].empty();
    }

    public void manageAllDataForPlayersForOnline()
    {
        var sitting = reseat(isInLevel);
        // Only after reseat, which skips rows without a player and would lose their winnings. Rows
        // that get nobody below stay without a player.
        foreach (var row in listAll) row.modelPlayer = ModelPlayerEnum.NULL;
        var i = 0;
        var hasLocal = false;
        foreach (var slot in sitting)
        {
            var row = listAll[i++];
            // The first local player has the reward type of the slot, and further ones on this
            // machine are guests.
            var isGuest = slot.modelPlayerType.isLocal() && hasLocal;
            row.assign(slot, isGuest ? ModelPlayerRewardTypeEnum.LOCAL_PLAYER_GUEST : slot.modelPlayerType.getRewardType(), slot.playerName);
            // Replaces the start on each call, which is why takeIn saves and restores it. A guest
            // keeps the start that reseat left in the row.
            if (slot.modelPlayerType.isOnline()) row.bpWhenStartedLevel = slot.onlinePlayerBp;
            else if (!hasLocal) row.bpWhenStartedLevel = MetaGameProgress.instance.metaPlayerProfile.bp;
            hasLocal |= slot.modelPlayerType.isLocal();
        }
    }

    static bool isInLevel(MetaPlayer slot) => !slot.modelPlayerType.isNone() && !hasToIgnorePlayerResult(slot);

    /// <summary>Who has a row from now on, in order. What they have won moves along when somebody before them has come or gone.</summary>
    List<MetaPlayer> reseat(Predicate<MetaPlayer> isSitting)
    {
        List<MetaPlayer> sitting = [.. slots.toArray().Where(slot => isSitting(slot))];
        // A full copy, made before the loop overwrites the rows it is read from.
        var won = listAll.Where(row => !row.isNull()).Select(row => (row.who, row.won)).ToArray();
        for (var i = 0; i < sitting.Count; i++)
        {
            var who = whoIn(sitting[i]);
            // With A and B in the rows and A gone, B is found at index 1 of the copy and moves to
            // row 0. If a newcomer sits down before A, row 0 is emptied for him and A's winnings
            // go from the copy to row 1.
            if (Array.FindIndex(won, row => row.who == who) is >= 0 and var at) listAll[i].won = won[at].won;
            // whose row it was sits elsewhere now
            else if (!listAll[i].isNull()) listAll[i].empty();
            listAll[i].who = who;
        }
        return sitting;
    }

    public void exchange(ModelPlayer one, ModelPlayer other)
    {
        // Both are looked up before either moves; otherwise the second search could find the row
        // that has just been moved. If one seat has no row, the other player still moves.
        var (first, second) = (getMetaFromPlayer(one), getMetaFromPlayer(other));
        first?.sitAt(other);
        second?.sitAt(one);
    }

    /// <summary>In a room, whoever has lost the line may come back to another seat.</summary>
    static (ulong, int) whoIn(MetaPlayer slot) => slot.clientId == 0 ? (0, (int)slot.modelPlayer.playerId) : (slot.clientId, slot.onlinePlayerId);

    /// <summary>
    /// Outside a multiplayer level nobody is ignored. Inside one, a player counts if he has a hero
    /// record that is not in the lobby.
    /// </summary>
    static bool hasToIgnorePlayerResult(MetaPlayer slot) =>
        ActorNormalLevelLogic.getNormalLevelLogic() is ActorMultiplayerLevelLogic online
        && online.onlineHeros.getFromModel(slot.modelPlayer) is null or { isInLobby: true };

    /// <summary>Who sits where, without touching what was won.</summary>
    public void manageModelPlayerOnly()
    {
        var i = 0;
        // Both targets below are the same row, as i++ moves on after the second has been located.
        // Reward types and, for those who keep their row, starting points stay as they were.
        foreach (var slot in reseat(isInLevel))
            (listAll[i].modelPlayer, listAll[i++].playerName) = (slot.modelPlayer, slot.playerName);
        while (i < listAll.Length) listAll[i++].modelPlayer = ModelPlayerEnum.NULL;
    }

    public void addRibbonToPlayer(ModelPlayer player, ModelRibbon ribbon)
    {
        // Without a row the ribbon is dropped silently.
        if (getMetaFromPlayer(player) is not { } row) return;
        // A rank ribbon changes the row's rank and enters the list when the level is baked.
        if (ribbon.isRankRibbon()) row.setRankAndDifficulty(ModelRankEnum.getRankFromRibbon(ribbon), modelGameDiff);
        else row.addRibbon(new MetaRibbon(ribbon, modelGameDiff));
    }

    public void AddRibbonToAllPlayer(ModelRibbon ribbon) => AddRibbonToAllPlayer(new MetaRibbon(ribbon, modelGameDiff));
    public void AddRibbonToAllPlayer(MetaRibbon ribbon) => addRibbon(ribbon, _ => true);
    public void AddRibbonToAllLocalPlayer(ModelRibbon ribbon) => AddRibbonToAllLocalPlayer(new MetaRibbon(ribbon, modelGameDiff));
    public void AddRibbonToAllLocalPlayer(MetaRibbon ribbon) => addRibbon(ribbon, row => !row.modelPlayerRewardType.isOnline());

    public void AddRibbonToAllLocalNotGuestPlayer(MetaRibbon ribbon) =>
        addRibbon(ribbon, row => !row.modelPlayerRewardType.isOnline() && !row.modelPlayerRewardType.isLocalGuest());

    /// <summary>
    /// Empty rows count as local guests and may pass the test, but the row itself refuses the
    /// ribbon.
    /// </summary>
    void addRibbon(MetaRibbon ribbon, Predicate<MetaBeatPointsResultPlayer> isMeant)
    {
        foreach (var row in listAll)
            if (isMeant(row))
                row.addRibbon(ribbon);
    }

    public void addTeamBonus(ModelRibbon ribbon)
    {
        // Counts rows with a player, where the group rules count active seats.
        if (getNumPlaying() > 1) AddRibbonToAllPlayer(ribbon);
    }

    public void RemoveRibbonToAllPlayer(ModelRibbon ribbon) => Array.ForEach(listAll, row => row.removeRibbon(ribbon));
    public void addGameOverRibbon() => AddRibbonToAllLocalPlayer(ModelRibbonEnum.RIBBON_GAMEOVER);

    /// <summary>
    /// Leaves out the starting points, and the rank until it is baked.
    /// </summary>
    public uint getBPTotal() => (uint)listAll.Sum(row => row.getBPTotal());
    public int getNumPlaying() => listAll.Count(row => !row.isNull());
    public int getMaxNumRibbonsAwardedToOnePlayer() => listAll.Max(row => row.getNumRibbon());
    public bool isRibbonAwardedToEveryone(ModelRibbon ribbon) => listAll.All(row => row.isNull() || row.hasRibbon(ribbon));
    public void appendAllRibbons(List<MetaRibbon> output) => Array.ForEach(listAll, row => row.appendAllRibbons(output));

    /// <summary>
    /// With no local row MaxBy gives null, which becomes ModelRankEnum.NULL.
    /// </summary>
    public ModelRank getBestRankLocal() =>
        listAll.Where(row => !row.isNull() && !row.modelPlayerRewardType.isOnline()).Select(row => row.modelRank)
            .MaxBy(rank => rank.completionValue) ?? ModelRankEnum.NULL;

    /// <summary>The best, and whoever is level with them.</summary>
    public List<MetaBeatPointsResultPlayer> getPlayerWithMostBP()
    {
        // Sorted so that those behind the best stand at the end: of 30, 30, 10 and an empty row
        // the last two are removed. The first row equals best and stops the loop.
        var rows = listAll.OrderBy(row => row.isNull()).ThenByDescending(row => row.getBPTotal()).ToList();
        var best = rows[0].getBPTotal();
        while (rows[^1].getBPTotal() < best) rows.RemoveAt(rows.Count - 1);
        return rows;
    }

    /// <summary>Credits the beat points, once.</summary>
    public void applyAllBPToProgress()
    {
        if (hasAppliedToProgress) return;
        hasAppliedToProgress = true;
        foreach (var row in listAll)
            if (!row.isNull())
                credit(row);
    }

    static void credit(MetaBeatPointsResultPlayer row)
    {
        // Guards the unsigned subtraction below, which would wrap. With 40 credited, a total of 55
        // pays 15 more, and a total of 30 pays nothing and takes nothing back.
        if (row.getBPTotal() <= row.credited) return;
        var bp = row.getBPTotal() - row.credited;
        row.credited += bp;
        var progress = MetaGameProgress.instance;
        // A reward type that fits neither case pays nothing, though the points are marked as
        // credited.
        if (row.modelPlayerRewardType.hasToApplyBPToAccountOnly()) progress.addBPToPlayerOnly(bp);
        else if (row.modelPlayerRewardType.hasToApplyBPToBankAndAccount()) progress.addBPToPlayerAndBank(bp);
    }
}
