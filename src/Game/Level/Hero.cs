namespace Qvx.Game;

public class Hero : Actor
{
    /// <summary>What hazards attack: one component a hero.</summary>
    public static readonly VectorFlash<CollisionCircleComponent> allCollisionEnemy = new();
}
