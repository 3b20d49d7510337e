/*
 * Shakes an actor by a triangle-shaped offset: addToActor attaches the component, start fixes the
 * step size from the duration, and update moves progress from 0 to 1 by game speed until the
 * component removes itself.
 */
namespace Qvx.Game;

/// <summary>Pushes its actor out to a peak and back, and takes each offset back before it adds the next, so that several add up.</summary>
public class CameraEffectKickBackElastic : ActorComponent
{
    public float kickbackForceX, kickbackForceY;
    public float kickbackAppliedX, kickbackAppliedY;
    public float kickbackTime = 30;
    public float prct;
    public float prctMod = 1;

    public static CameraEffectKickBackElastic addToActor(Actor actor, float kickBackX, float kickBackY, float time) =>
        actor.addComponent(new CameraEffectKickBackElastic
        {
            kickbackForceX = kickBackX,
            kickbackForceY = kickBackY,
            kickbackTime = MathFlash.max(1f, time),
        });

    public override void start()
    {
        base.start();
        kickbackAppliedX = kickbackAppliedY = 0;
        prctMod = 1 / kickbackTime;
    }

    public override void update()
    {
        base.update();
        // Rises to 1 at half time and falls again: with a time of 30 at speed 1, step 15 gives 1
        // and step 29 gives about 0.07.
        var share = 2 * (prct < 0.5f ? prct : 1 - prct);
        apply(kickbackForceX * share, kickbackForceY * share);
        prct += prctMod * GameSpeed.speed;
        if (prct is >= 1 or < 0) destroyAndRemoveFromActor();
    }

    public override void destroy()
    {
        // Takes back the remainder, since the last update stops short of zero.
        if (!destroyed) apply(0, 0);
        base.destroy();
    }

    void apply(float x, float y)
    {
        actor!.px += x - kickbackAppliedX;
        actor.py += y - kickbackAppliedY;
        kickbackAppliedX = x;
        kickbackAppliedY = y;
    }
}
