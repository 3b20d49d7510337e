using static Qvx.Game.ModelFlashAnimationEnum;

namespace Qvx.Game;

/// <summary>The first thing that anybody plays.</summary>
public class TutorialLevelScene() : NormalLevelScene(ModelStoryCheckpointEnum.TUTORIAL)
{
    const int TILES = 1100;

    public ActorTutorialLevelLogic? actorTutorialLevel;

    public static void startForTutorial() => MainGame.instance.gameSceneManager.loadScene(new TutorialLevelScene());

    public static void startStoryMode()
    {
        MetaGameProgress.instance.modelTypeOfGame = ModelTypeOfGameEnum.STORY;
        startForTutorial();
    }

    public override ActorNormalLevelLogic getLevelLogicActor() => actorTutorialLevel = new ActorTutorialLevelLogic();

    /// <summary>Every triangle bursts into a wall of tiles; the first one must not stall.</summary>
    public override void start()
    {
        base.start();
        AnimationManager.preloadAnimationBunch(FX_SQUARE_CONSTRUCTION_ANIM_ANIM, TILES);
    }
}
