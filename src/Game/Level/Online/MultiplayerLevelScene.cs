namespace Qvx.Game;

/// <summary>The scene of everybody in a room: the lobby and the run after it.</summary>
public class MultiplayerLevelScene(MultiplayerRoom room, int mode, int diff, bool isAfterLoss = false) : GameplayScene
{
    const int TILES = 500, RESTS = 3 * Host.STEPS_A_SECOND;

    public readonly MultiplayerRoom multiplayerRoom = room;
    public ActorMultiplayerLevelLogic? actorMultiplayerLogic;

    public override bool isBehind => actorMultiplayerLogic is { isBehind: true };
    /// <summary>One machine is one player. In a song, whoever fiddles with a second device disturbs nobody.</summary>
    public override int? handsOverAfter => actorMultiplayerLogic is { modelSong.isNull: false } ? RESTS : 0;

    public static void StartOnlineMultiplayerGame(MultiplayerRoom room, int mode, int diff, bool isAfterLoss = false)
    {
        GameSpeed.speed = 1;
        MetaGameProgress.instance.modelTypeOfGame = ModelTypeOfGameEnum.ONLINE;
        MainGame.instance.gameSceneManager.loadScene(new MultiplayerLevelScene(room, mode, diff, isAfterLoss));
    }

    public override void start()
    {
        base.start();
        actorMultiplayerLogic = new ActorMultiplayerLevelLogic(mode, diff, multiplayerRoom) { isAfterLoss = isAfterLoss };
        AnimationManager.preloadAnimationBunch(ModelFlashAnimationEnum.FX_SQUARE_CONSTRUCTION_ANIM_ANIM, TILES);
    }

    public override void destroy()
    {
        if (destroyed) return;
        base.destroy();
        actorMultiplayerLogic = null;
        MainGame.m_singlePlayerMode = false;
    }

    /// <summary>Every machine would pick another one.</summary>
    public override Actor? getRandomHero() => null;
}
