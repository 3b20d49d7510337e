namespace Qvx.Game;

public class LogicMap_Music : ActorComponent
{
    public static void destroyMusic() => MainGame.dummyActor.destroyAndRemoveAllComponent<LogicMap_Music>();
}
