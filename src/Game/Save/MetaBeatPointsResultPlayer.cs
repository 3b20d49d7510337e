/*
 * Keeps one player's ribbons, rank and counted points for one level. Ribbons gather in listRibbons
 * while the rank stands apart with its own ribbon until the level is baked. Before the group is
 * judged, rememberWhatWasWonAlone takes a copy, and forgetWhatTheGroupWon goes back to it so that
 * the group can be judged anew. When players change rows, the property won carries all of this
 * over as one value.
 */
namespace Qvx.Game;

/// <summary>What one player won in one level.</summary>
public class MetaBeatPointsResultPlayer
{
    /// <summary>
    /// Applied in keepBestRibbons alone; addRibbon does not check it, so the rank ribbon can come
    /// on top.
    /// </summary>
    public const int MAX_RIBBON = 3;

    public static readonly MetaBeatPointsResultPlayer NULL = new();

    public readonly List<MetaRibbon> listRibbons = [];
    /// <summary>Before the group was judged, which adds ribbons, takes some, and keeps the best. Null until then.</summary>
    internal (MetaRibbon[] Ribbons, ModelRank Rank)? wonAlone;
    public ModelRank modelRank = ModelRankEnum.NULL;
    /// <summary>
    /// Follows modelRank and carries the difficulty the rank was reached in.
    /// </summary>
    public MetaRibbon metaRibbonRank = MetaRibbon.NULL;
    public ModelPlayer modelPlayer = ModelPlayerEnum.NULL;
    /// <summary>The machine, and which of its players; without a room the seat alone.</summary>
    internal (ulong Client, int Player) who;
    public ModelPlayerRewardType modelPlayerRewardType = ModelPlayerRewardTypeEnum.LOCAL_PLAYER_GUEST;
    /// <summary>Where the result screen begins to count.</summary>
    public uint bpWhenStartedLevel;
    public string playerName = "";
    /// <summary>Beat points that have been counted already. Who has less later, because of what a friend says, keeps them.</summary>
    internal uint credited;

    /// <summary>All that goes with the player and not with the place.</summary>
    internal (MetaRibbon[] Ribbons, (MetaRibbon[] Ribbons, ModelRank Rank)? Alone, ModelRank Rank, MetaRibbon RankRibbon, uint Bp, uint Credited) won
    {
        // Copies the list, so the value survives when the row it came from is cleared, even if it
        // is set on that same row.
        get => ([.. listRibbons], wonAlone, modelRank, metaRibbonRank, bpWhenStartedLevel, credited);
        set
        {
            listRibbons.Clear();
            listRibbons.AddRange(value.Ribbons);
            (wonAlone, modelRank, metaRibbonRank, bpWhenStartedLevel, credited) = (value.Alone, value.Rank, value.RankRibbon, value.Bp, value.Credited);
        }
    }

    public bool isNull() => modelPlayer.isNull;
    /// <summary>
    /// Asks for the present seat, while modelPlayerRewardType keeps what was true when the row was
    /// assigned.
    /// </summary>
    public bool isLocalSlot() => PlayerManager.instance.getFromModel(modelPlayer) is { } slot && slot.modelPlayerType.isLocal();
    public bool hasRibbon(ModelRibbon ribbon) => listRibbons.Exists(won => won.modelRibbon.isEquals(ribbon));
    public bool hasAnyRibbon() => listRibbons.Count > 0;
    public int getNumRibbon() => listRibbons.Count;
    /// <summary>
    /// As unsigned numbers negative indexes become huge, so one comparison catches both ends: -1
    /// gives MetaBeatPoint's empty ribbon, MetaRibbon.NULL.
    /// </summary>
    public MetaRibbon getRibbon(int i) => (uint)i < (uint)listRibbons.Count ? listRibbons[i] : MetaRibbon.NULL;
    public bool hasARank() => !modelRank.isNull;
    public byte getRankByte() => modelRank.nId;
    public string getPlayerName() => playerName;
    public uint getBPTotal() => (uint)listRibbons.Sum(won => won.getBpRibbon());

    public void addRibbon(MetaRibbon ribbon)
    {
        // The first ribbon of a kind stays, with its difficulty, so giving it again changes
        // nothing.
        if (!isNull() && !hasRibbon(ribbon.modelRibbon)) listRibbons.Add(ribbon);
    }

    public void removeRibbon(ModelRibbon ribbon) => listRibbons.RemoveAll(won => won.modelRibbon.isEquals(ribbon));

    public void clearRibbons()
    {
        listRibbons.Clear();
        // Lets rememberWhatWasWonAlone take a new copy; it keeps one that exists. credited stays,
        // so points already paid are not paid again.
        wonAlone = null;
        // Set directly, because setRankAndDifficulty never lowers a rank.
        modelRank = ModelRankEnum.RANK_C;
        metaRibbonRank = MetaRibbon.createRankRibbonWithDiff(modelRank, metaRibbonRank.modelDiff);
    }

    /// <summary>
    /// A second call keeps the first copy, free of what the group added since. Rank ribbons are
    /// left out as the rank is kept beside them.
    /// </summary>
    internal void rememberWhatWasWonAlone() => wonAlone ??= ([.. listRibbons.Where(won => !won.modelRibbon.isRankRibbon())], modelRank);

    internal void forgetWhatTheGroupWon(ModelGameDifficulty difficulty)
    {
        // Throws if nothing was remembered.
        var (ribbons, rank) = wonAlone!.Value;
        listRibbons.Clear();
        listRibbons.AddRange(ribbons);
        // Cleared so that the remembered rank is taken whatever the present one is.
        modelRank = ModelRankEnum.NULL;
        setRankAndDifficulty(rank, difficulty);
    }

    /// <summary>A better rank stays.</summary>
    public void setRankAndDifficulty(ModelRank rank, ModelGameDifficulty difficulty)
    {
        // An equal rank passes and renews the ribbon with the given difficulty.
        if (modelRank.isHigher(rank)) return;
        modelRank = rank;
        metaRibbonRank = MetaRibbon.createRankRibbonWithDiff(rank, difficulty);
    }

    public void sortRibbons()
    {
        keepBestRibbons();
        // Counts what is left after the cut, and again on each call, so judging the group again
        // uses keepBestRibbons instead.
        MetaGameProgress.instance.addRibbon(listRibbons.Count);
    }

    /// <summary>Those of the team come first.</summary>
    internal void keepBestRibbons()
    {
        // A team ribbon worth 5 beats single ones of 50, 40 and 30, leaving 5, 50 and 40. Equal
        // worth goes by the lower id. The array is made before the list it reads from is cleared.
        var best = listRibbons
            .OrderByDescending(won => won.isTeamBonus())
            .ThenByDescending(won => won.modelRibbon.ribbonExp)
            .ThenBy(won => won.modelRibbon.ribbonId)
            .Take(MAX_RIBBON).ToArray();
        listRibbons.Clear();
        listRibbons.AddRange(best);
    }

    /// <summary>
    /// Leaves who and the winnings alone; reseat has set them.
    /// </summary>
    public void assign(MetaPlayer slot, ModelPlayerRewardType rewardType, string name)
    {
        modelPlayer = slot.modelPlayer;
        modelPlayerRewardType = rewardType;
        playerName = name;
    }

    /// <summary>Without a room.</summary>
    public void sitAt(ModelPlayer place) => (modelPlayer, who) = (place, (0, place.playerId));

    public void empty()
    {
        modelPlayer = ModelPlayerEnum.NULL;
        clearRibbons();
        // Unlike clearRibbons this forgets the paid points too, as the next player in the row has
        // been paid nothing.
        bpWhenStartedLevel = credited = 0;
        modelPlayerRewardType = ModelPlayerRewardTypeEnum.LOCAL_PLAYER_GUEST;
        playerName = "";
    }

    public void appendAllRibbons(List<MetaRibbon> output) => output.AddRange(listRibbons);
    public void appendRibbonTeamBonusOnly(List<MetaRibbon> output) => output.AddRange(listRibbons.Where(won => won.isTeamBonus()));

    public void getRibbonIndividualBonusOnly(List<MetaRibbon> output)
    {
        // Replaces what output held, where the two append methods add to it.
        output.Clear();
        output.AddRange(listRibbons.Where(won => !won.isTeamBonus()));
    }
}
