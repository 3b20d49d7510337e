namespace Qvx.Game;

public class ActorMapLogic : Actor
{
    public bool transitionFromOtherMap;
}
