namespace Qvx.Game;

public class HeroControlFromMap : ActorComponent
{
    public bool canMove;
}
