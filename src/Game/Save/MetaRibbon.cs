/*
 * Pairs a ribbon with the difficulty it was won at and works out from both how much BP it brings.
 */
namespace Qvx.Game;

/// <summary>A ribbon as won at one difficulty. Nothing changes it afterwards, so players may share one.</summary>
public class MetaRibbon(ModelRibbon modelRibbon, ModelGameDifficulty modelDiff)
{
    public static readonly MetaRibbon NULL = new(ModelRibbonEnum.NULL, ModelGameDifficultyEnum.NORMAL);

    public readonly ModelRibbon modelRibbon = modelRibbon;
    public readonly ModelGameDifficulty modelDiff = modelDiff;

    public static MetaRibbon createWithDiff(ModelRibbon ribbon, ModelGameDifficulty difficulty) => new(ribbon, difficulty);
    public static MetaRibbon createRankRibbonWithDiff(ModelRank rank, ModelGameDifficulty difficulty) => new(rank.modelRibbon, difficulty);

    /// <summary>
    /// Rounds up, so that a fraction counts as a whole point: a multiplier of 1.5 on 25 exp makes
    /// 37.5 and gives 38.
    /// </summary>
    public uint getBpRibbon() => (uint)MathF.Ceiling(modelDiff.bpMultiplier * modelRibbon.ribbonExp);
    public bool isTeamBonus() => modelRibbon.isTeamBonus;
    public bool isNull() => modelRibbon.isNull;
}
