namespace Qvx.Game;

public class LogicFullPowerWeapon : ActorComponent
{
    public void lazerAtk() { }
}
