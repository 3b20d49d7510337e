/*
 * Answers that there is no local player, so callers have to handle null.
 */
namespace Qvx.Game;

public class PlayerManager
{
    public static readonly PlayerManager instance = new();

    public MetaPlayer? GetFirstLocalPlayer() => null;
}

public class MetaPlayer
{
    public bool isKeyboard() => false;
}
