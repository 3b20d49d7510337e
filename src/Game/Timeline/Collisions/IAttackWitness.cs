namespace Qvx.Game;

/// <summary>Is told what attacks the heroes, and where. Whoever judges levels listens.</summary>
public interface IAttackWitness
{
    void circle(Actor attacker, float x, float y, float radius, float vx, float vy);
    void rectangle(Actor attacker, float x, float y, float scaleX, float scaleY, float rot);
    void rectangle(Actor attacker, RectangleLines lines);
}
