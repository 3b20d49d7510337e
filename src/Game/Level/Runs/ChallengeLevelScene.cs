/*
 * Opens a challenge run: startChallenge sets the game type and loads the scene, whose start builds
 * the director and preloads the square tiles for the wall animation, so they need not be loaded
 * during play.
 */
namespace Qvx.Game;

/// <summary>One run after the other: two songs by vote, and a boss.</summary>
public class ChallengeLevelScene : GameplayScene
{
    const int TILES = 500;

    public ActorChallengeLevelLogic? actorChallengeLevel;

    public static void startChallenge()
    {
        MetaGameProgress.instance.modelTypeOfGame = ModelTypeOfGameEnum.CHALLENGE;
        MainGame.instance.gameSceneManager.loadScene(new ChallengeLevelScene());
    }

    public override void start()
    {
        base.start();
        actorChallengeLevel = new ActorChallengeLevelLogic();
        AnimationManager.preloadAnimationBunch(ModelFlashAnimationEnum.FX_SQUARE_CONSTRUCTION_ANIM_ANIM, TILES);
    }
}
