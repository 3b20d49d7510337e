/*
 * Answers that no screen was created, without calling onClose.
 */
namespace Qvx.Game;

public class UI_SaveError : UIBase
{
    public static bool createIfNeeded(Action onClose) => false;
}
