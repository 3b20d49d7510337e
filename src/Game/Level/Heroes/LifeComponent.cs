/*
 * Keeps hit points as floats; damage and healing both go through addHp, which caps them at maxHp
 * but sets no floor, so hp may fall below zero.
 */
namespace Qvx.Game;

public class LifeComponent : ActorComponent
{
    public float maxHp = 10;
    public float hp = 10;

    public static LifeComponent addToActor(Actor actor, int maxHp) => actor.addComponent(new LifeComponent { maxHp = maxHp, hp = maxHp });

    public bool isDead => hp <= 0;
    public float hpPrct => maxHp == 0 ? 0 : hp / maxHp;
    public bool IsFullHealth() => hp == maxHp;

    public void addHp(float mod) => hp = MathF.Min(maxHp, hp + mod);
    public void damage(float dmg) => addHp(-dmg);
    /// <summary>
    /// prct is a fraction of maxHp: 0.5 with maxHp 10 adds 5.
    /// </summary>
    public void heal(float prct) => addHp(maxHp * prct);
    public void healToMax() => addHp(maxHp);
}
