namespace Qvx.Game;

public class DebugShortcut : ActorComponent;
