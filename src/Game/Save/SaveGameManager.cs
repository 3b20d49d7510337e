namespace Qvx.Game;

public class SaveGameManager
{
    public static readonly SaveGameManager instance = new();

    public void Save() { }

    public void Load(bool createSaveIfNone, Callback onEnd) => onEnd.call();
}
