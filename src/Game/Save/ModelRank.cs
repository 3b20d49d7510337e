/*
 * Orders the ways of finishing a song from C to S and ties each to its ribbon. The place in the
 * table gives nId and completionValue, 0 to 3, and a frame one higher; comparisons use
 * completionValue. getRankFromRibbon goes the other way, from a ribbon to its rank.
 */
namespace Qvx.Game;

/// <summary>How well a song was played. Saves know it by its id, peers by its number.</summary>
public class ModelRank(string id, byte nId, int completionValue, int frame, ModelRibbon modelRibbon) : ModelBase(id)
{
    public readonly byte nId = nId;
    public readonly int completionValue = completionValue;
    /// <summary>
    /// Counted from 1. getRankFrameForPlayer adds 4 * playerId - 3, so playerId 1 has C to S on 2
    /// to 5, and playerId 2 on 6 to 9.
    /// </summary>
    public readonly int frame = frame;
    public readonly ModelRibbon modelRibbon = modelRibbon;

    /// <summary>Badges come in groups of four, one group a player.</summary>
    public int getRankFrameForPlayer(ModelPlayer player) => isNull || player.isNull ? 1 : frame + 4 * player.playerId - 3;
    public bool isHigher(ModelRank other) => completionValue > other.completionValue;
    public bool isHigherOrEqual(ModelRank other) => completionValue >= other.completionValue;
    public bool isRankS() => isEquals(ModelRankEnum.RANK_S);
    /// <summary>
    /// The letters stand in the order of the rows; a fifth rank needs a fifth letter, or the index
    /// runs past the end.
    /// </summary>
    public string getRankLetter() => isNull ? "" : "CBAS"[completionValue].ToString();
}

public static class ModelRankEnum
{
    /// <summary>
    /// Its completionValue of -1 puts it below each real rank in isHigher.
    /// </summary>
    public static readonly ModelRank NULL = new("", 255, -1, 0, ModelRibbonEnum.NULL);
    public static readonly Catalogue<ModelRank> ALL = new(NULL);

    public static readonly ModelRank
        RANK_C = create("completeMultipleDeaths", ModelRibbonEnum.RIBBON_RANK_C),
        RANK_B = create("completeOneDeath", ModelRibbonEnum.RIBBON_RANK_B),
        RANK_A = create("completeNoDeath", ModelRibbonEnum.RIBBON_RANK_A),
        RANK_S = create("completeNoDmg", ModelRibbonEnum.RIBBON_RANK_S);

    static ModelRank create(string id, ModelRibbon ribbon) => ALL.add(new ModelRank(id, (byte)ALL.length, ALL.length, ALL.length + 1, ribbon));

    public static ModelRank getFromId(string? id) => ALL.getFromId(id);
    public static ModelRank getFromNId(byte nId) => ALL.getFromIndex(nId);
    public static ModelRank getFromIndex(int index) => ALL.getFromIndex(index);
    public static int getNum() => ALL.length;
    public static ModelRank getWorst() => RANK_C;

    public static ModelRank getRankFromRibbon(ModelRibbon ribbon)
    {
        foreach (var row in ALL)
            if (row.modelRibbon.isEquals(ribbon))
                return row;
        return NULL;
    }
}
