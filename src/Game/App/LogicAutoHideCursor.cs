namespace Qvx.Game;

public class LogicAutoHideCursor : ActorComponent;
