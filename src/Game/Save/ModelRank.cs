namespace Qvx.Game;

/// <summary>How well a song was played.</summary>
public class ModelRank(string id, int completionValue) : ModelBase(id)
{
    public readonly int completionValue = completionValue;

    public string getRankLetter() =>
        isEquals(ModelRankEnum.RANK_S) ? "S" : isEquals(ModelRankEnum.RANK_A) ? "A" : isEquals(ModelRankEnum.RANK_B) ? "B" : isEquals(ModelRankEnum.RANK_C) ? "C" : "";
}

public static class ModelRankEnum
{
    public static readonly ModelRank
        NULL = new("", -1),
        RANK_C = new("rankC", 0),
        RANK_B = new("rankB", 1),
        RANK_A = new("rankA", 2),
        RANK_S = new("rankS", 3);
}
