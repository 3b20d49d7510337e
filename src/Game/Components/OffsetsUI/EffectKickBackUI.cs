/*
 * Lets KickBack and KickBackElastic move a display object: the actor only carries the component,
 * while move() passes each offset, and its taking back, to the visual.
 */
namespace Qvx.Game;

/// <summary>Pushes a display object; the push shrinks away.</summary>
public class EffectKickBackUI : KickBack
{
    /// <summary>
    /// Must be set before start(), which pushes it at once, and must stay set until destroy() has
    /// taken the last offset back.
    /// </summary>
    public DisplayObject visual = null!;

    public static EffectKickBackUI addToActor(Actor actor, DisplayObject visual, float kickBackX, float kickBackY) =>
        actor.addComponent(new EffectKickBackUI { visual = visual, kickbackForceX = kickBackX, kickbackForceY = kickBackY });

    protected override void move(float x, float y) => visual.moveBy(x, y);
}

/// <summary>Pushes a display object out to a peak and back.</summary>
public class EffectKickBackElasticUI : KickBackElastic
{
    public DisplayObject visual = null!;

    /// <summary>
    /// A time below 1 becomes 1, which keeps the division in start() finite.
    /// </summary>
    public static EffectKickBackElasticUI addToActor(Actor actor, DisplayObject visual, int kickBackX, int kickBackY, float time) =>
        actor.addComponent(new EffectKickBackElasticUI
        { visual = visual, kickbackForceX = kickBackX, kickbackForceY = kickBackY, kickbackTime = MathF.Max(1, time) });

    protected override void move(float x, float y) => visual.moveBy(x, y);
}
