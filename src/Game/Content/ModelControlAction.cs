/*
 * Describes one thing a player can ask for and gives player one's starting keys for it by
 * comparing itself with the entries of ModelControlActionEnum.
 */
namespace Qvx.Game;

public class ModelControlAction(string id, TextInstance actionTxtId, bool canBeHoldDown) : ModelBase(id)
{
    public readonly TextInstance actionTxtId = actionTxtId;
    /// <summary>Holding the key counts as doing it, on every step.</summary>
    public readonly bool canBeHoldDown = canBeHoldDown;

    public string getActionName() => actionTxtId.getText();

    /// <summary>A list of its own for every caller.</summary>
    public List<int> getDefaultPlayer1Key()
    {
        // Each spread copies the shared KeyManager keys, so editing the result leaves them alone.
        if (this == ModelControlActionEnum.LEFT) return [.. KeyManager.LEFT_AND_A];
        if (this == ModelControlActionEnum.RIGHT) return [.. KeyManager.RIGHT_AND_D];
        if (this == ModelControlActionEnum.UP) return [.. KeyManager.UP_AND_W];
        if (this == ModelControlActionEnum.DOWN) return [.. KeyManager.DOWN_AND_S];
        if (this == ModelControlActionEnum.UI_BACK) return [.. KeyManager.UI_BACK];
        if (this == ModelControlActionEnum.UI_ADD_REMOVE_SONG_PLAYLIST) return [Keyboard.Q];
        // Four actions share the UI_OK keys, so one press can match several of them.
        if (this == ModelControlActionEnum.UI_START || this == ModelControlActionEnum.UI_NEXT ||
            this == ModelControlActionEnum.UI_CONFIRM || this == ModelControlActionEnum.DASH) return [.. KeyManager.UI_OK];
        // Actions not named above, such as UI_PAUSE or LEFT_ALT, start with no key: an empty list,
        // not null.
        return [];
    }
}
