/*
 * Lets KickBack and KickBackElastic move an actor: the base classes work out each offset and later
 * take it back, and hand both to move(), which does nothing without an actor.
 */
namespace Qvx.Game;

/// <summary>Pushes its actor; the push shrinks away.</summary>
public class EffectKickBack : KickBack
{
    public readonly CallbackGroup onStart = new();

    public static EffectKickBack addToActor(Actor actor, float kickBackX, float kickBackY) =>
        actor.addComponent(new EffectKickBack { kickbackForceX = kickBackX, kickbackForceY = kickBackY });

    protected override void move(float x, float y) => actor?.moveBy(x, y);

    public override void start()
    {
        base.start();
        // Comes after base.start(), so listeners find the full first push already in the actor's
        // position.
        onStart.call();
    }
}

/// <summary>Pushes its actor out to a peak and back.</summary>
public class EffectKickBackElastic : KickBackElastic
{
    /// <summary>
    /// The time is held at 1 or more because start() divides 1 by it.
    /// </summary>
    public static EffectKickBackElastic addToActor(Actor actor, float kickBackX, float kickBackY, float time) =>
        actor.addComponent(new EffectKickBackElastic { kickbackForceX = kickBackX, kickbackForceY = kickBackY, kickbackTime = MathF.Max(1, time) });

    protected override void move(float x, float y) => actor?.moveBy(x, y);
}
