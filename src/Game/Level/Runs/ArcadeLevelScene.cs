/*
 * Starts a playlist or a party as a scene of its own. The static starters write difficulty and
 * game type into the shared progress and then load the scene, whose start builds the level logic
 * from the constructor's arguments.
 */
namespace Qvx.Game;

/// <summary>Playlists and parties.</summary>
public class ArcadeLevelScene(List<ModelStoryCheckpoint>? practiceList, bool isParty, bool isRandom) : GameplayScene
{
    public ActorArcadeLevelLogic? actorArcadeLevel;

    static MetaGameProgress progress => MetaGameProgress.instance;

    public override void start()
    {
        base.start();
        actorArcadeLevel = new ActorArcadeLevelLogic(practiceList, isParty, isRandom);
    }

    /// <summary>Without a list the party goes on for ever.</summary>
    public static void StartParty(List<ModelStoryCheckpoint>? pPracticeList = null, bool isRandom = true)
    {
        // Set before loadScene, so that whatever the new scene builds already finds the right mode
        // in the shared progress.
        progress.modelGameDifficulty = ModelGameDifficultyEnum.NORMAL;
        progress.modelTypeOfGame = ModelTypeOfGameEnum.PARTY;
        MainGame.instance.gameSceneManager.loadScene(new ArcadeLevelScene(pPracticeList, true, isRandom));
    }

    public static void StartPractice(List<ModelStoryCheckpoint> pPracticeList, ModelGameDifficulty diff)
    {
        progress.modelGameDifficulty = diff;
        progress.modelTypeOfGame = ModelTypeOfGameEnum.PLAYLIST;
        MainGame.instance.gameSceneManager.loadScene(new ArcadeLevelScene(pPracticeList, false, false));
    }
}
