namespace Qvx.Game;

public class MapScene : GameScene
{
    public readonly ActorMapLogic actorGameLogic = new();
}
