/*
 * Groups the difficulty, the separate settings and the state of the jukebox. The latter two are
 * saved and loaded by handing each its own table; the difficulty is not saved and starts at normal
 * in each new object.
 */
namespace Qvx.Game;

/// <summary>What players set in the options.</summary>
public class MetaOptions
{
    public const int DIFFICULTY_NORMAL = 0, DIFFICULTY_HARD = 1, DIFFICULTY_EXPERT = 2;

    public int difficulty = DIFFICULTY_NORMAL;
    public readonly MetaOptionsSettings metaOptionsSettings = new();

    public bool isDifficultyNormal() => difficulty == DIFFICULTY_NORMAL;
    public bool isDifficultyHard() => difficulty == DIFFICULTY_HARD;
    public bool isDifficultyExpert() => difficulty == DIFFICULTY_EXPERT;
    public bool isDifficultyAllowWarning() => !isDifficultyExpert();
    /// <summary>
    /// Frames count from 1: normal is 1, expert is 3.
    /// </summary>
    public int getDifficultyFrame() => difficulty + 1;

    public Dictionary<string, object?> encode() => new()
    {
        ["jukebox"] = JukeBox.getInstance().encode(),
        ["metaOptionsSettings"] = metaOptionsSettings.encode(),
    };

    public void decode(Dictionary<string, object?>? table)
    {
        // Without a table the settings are not applied either, as that happens in their decode.
        if (table == null) return;
        JukeBox.getInstance().decode(table.node("jukebox"));
        // last: these volumes win
        metaOptionsSettings.decode(table.node("metaOptionsSettings"));
    }
}
