namespace Qvx.Game;

public class Hero : Actor;
