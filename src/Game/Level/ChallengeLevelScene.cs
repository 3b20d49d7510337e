/*
 * Gives challenge play its own scene type; startChallenge does nothing.
 */
namespace Qvx.Game;

public class ChallengeLevelScene : GameplayScene
{
    public static void startChallenge() { }
}
