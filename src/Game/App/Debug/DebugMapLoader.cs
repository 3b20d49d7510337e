namespace Qvx.Game;

public class DebugMapLoader : ActorComponent;
