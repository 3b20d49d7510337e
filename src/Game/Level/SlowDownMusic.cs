namespace Qvx.Game;

public class SlowDownMusic : ActorComponent;
