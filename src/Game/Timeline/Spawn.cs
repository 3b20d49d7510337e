namespace Qvx.Game;

public class Spawn : Actor;
