namespace Qvx.Game;

public class ActorMapLogic : Actor
{
    public bool transitionFromOtherMap;
    public Actor heroCursor = new();
    public readonly HeroControlFromMap controlFromMap = new();
    public readonly CameraLogicOnMap cameraLogic = new();
}
