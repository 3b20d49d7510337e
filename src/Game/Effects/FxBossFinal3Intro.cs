/*
 * Creates the heroes through the level's player logic, then has the level director call
 * showTillItsOverCredits after 240 steps; needs a normal level running.
 */
namespace Qvx.Game;

/// <summary>The heroes of the last song appear.</summary>
public class FxBossFinal3Intro : GameEffect
{
    public static FxBossFinal3Intro create()
    {
        var director = ActorNormalLevelLogic.getNormalLevelLogic()!;
        director.logicPlayers.createHeroesAccordingToPlayers(false, true, false);
        CallbackWaitEffect.addWaitCallFctToActor(director, director.logicStartLevel.showTillItsOverCredits, 240);
        return new FxBossFinal3Intro();
    }
}
