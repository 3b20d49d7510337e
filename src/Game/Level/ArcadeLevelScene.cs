/*
 * Gives arcade play its entry points for party and practice; neither does anything.
 */
namespace Qvx.Game;

public class ArcadeLevelScene : GameplayScene
{
    public static void StartParty(List<ModelStoryCheckpoint>? pPracticeList, bool isRandom) { }
    public static void StartPractice(List<ModelStoryCheckpoint> pPracticeList, ModelGameDifficulty diff) { }
}
