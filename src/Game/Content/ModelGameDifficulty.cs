/*
 * Defines the three difficulties and finds them by id, by index or by the number that stands for
 * them. The number and the index are separate things, so a received value goes through
 * getFromDiffValue and not getFromIndex.
 */
namespace Qvx.Game;

/// <summary>How hard the songs are. Lobbies exchange the value; ribbons earn their beat points times the multiplier.</summary>
public class ModelGameDifficulty(string pId, int i_DifficultyValue, float pBpMultiplier) : ModelBase(pId)
{
    public readonly int difficultyValue = i_DifficultyValue;
    public readonly float bpMultiplier = pBpMultiplier;

    public bool isNormal() => isEquals(ModelGameDifficultyEnum.NORMAL);
    public bool isHard() => isEquals(ModelGameDifficultyEnum.HARD);
    public bool isExpert() => isEquals(ModelGameDifficultyEnum.EXPERT);
}

public static class ModelGameDifficultyEnum
{
    /// <summary>
    /// Its multiplier of 0 turns any product into 0.
    /// </summary>
    public static readonly ModelGameDifficulty NULL = new("", 0, 0);
    public static readonly Catalogue<ModelGameDifficulty> ALL = new(NULL);

    public static readonly ModelGameDifficulty
        NORMAL = ALL.add(new ModelGameDifficulty("normalDifficulty", 1, 1)),
        HARD = ALL.add(new ModelGameDifficulty("hardDifficulty", 2, 2)),
        EXPERT = ALL.add(new ModelGameDifficulty("expertDifficulty", 3, 3));

    public static ModelGameDifficulty getFromId(string? id) => ALL.getFromId(id);
    public static ModelGameDifficulty getFromIndex(int index) => ALL.getFromIndex(index);
    public static int getNum() => ALL.length;

    public static ModelGameDifficulty getFromDiffValue(int diffValue)
    {
        // Returns the first match, so values must stay unique: 2 gives HARD, while an unknown 7
        // runs through the loop and ends at NULL.
        foreach (var row in ALL)
            if (row.difficultyValue == diffValue)
                return row;
        return NULL;
    }
}
