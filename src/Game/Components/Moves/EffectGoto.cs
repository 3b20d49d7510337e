/*
 * Moves an actor to a point in three ways, each a component that addToActor builds, aims and
 * attaches. The first two write the position themselves, from the gap that is left or from a start
 * point noted in start. The third changes only the velocity, so the actor needs a physic component
 * to move. The first removes itself if it has a positive duration; the other two have no end of
 * their own.
 */
namespace Qvx.Game;

/// <summary>Glides to a point, covering a part of the way that is left.</summary>
public class EffectGotoEaseOut : ActorComponent
{
    public readonly Point gotoPos = new();
    public readonly Point ease = new(0.03f, 0.03f);
    /// <summary>Updates until it lets go; none for 0 or less.</summary>
    public float duration = -1;

    public static EffectGotoEaseOut addToActor(Actor actor, float x, float y)
    {
        var glide = new EffectGotoEaseOut();
        (glide.gotoPos.x, glide.gotoPos.y) = (x, y);
        return actor.addComponent(glide);
    }

    public override void update()
    {
        base.update();
        // A fixed share of the gap makes the steps shrink: with 100 to go and an ease of 0.03 it
        // moves 3, then 2.91.
        actor!.px += (gotoPos.x - actor.px) * ease.x;
        actor.py += (gotoPos.y - actor.py) * ease.y;
        if (duration <= 0) return;
        // Only the lifetime follows the game speed; the step above is the same at any speed.
        duration -= GameSpeed.forward;
        if (duration <= 0) destroyAndRemoveFromActor();
    }
}

/// <summary>Swings to a point and holds the actor there.</summary>
public class EffectGotoElastic : ActorComponent
{
    public readonly Point to = new(), from = new(), delta = new();
    public float prct;
    public float prctMod = 0.05f;

    public static EffectGotoElastic addToActor(Actor actor, float x, float y)
    {
        var swing = new EffectGotoElastic();
        (swing.to.x, swing.to.y) = (x, y);
        return actor.addComponent(swing);
    }

    public override void start()
    {
        base.start();
        startGoto();
    }

    /// <summary>
    /// Notes the start and the way to go. After a change of the target it has to run again, because
    /// update works from the stored delta.
    /// </summary>
    public void startGoto()
    {
        prct = 0;
        (from.x, from.y) = (actor!.px, actor.py);
        (delta.x, delta.y) = (to.x - from.x, to.y - from.y);
    }

    public override void update()
    {
        base.update();
        // At 0.05 an update the swing lasts about 20 updates; after that the target is written
        // again each time, which holds the actor.
        prct += prctMod;
        if (prct >= 1) actor!.setPos(to.x, to.y);
        else actor!.setPos(Easing.easeInOutElastic(prct, from.x, delta.x, 1, 0, 0.75f), Easing.easeInOutElastic(prct, from.y, delta.y, 1, 0, 0));
    }
}

/// <summary>Steers the velocity to a point like a spring that calms down with each crossing.</summary>
public class EffectGotoElastic2 : ActorComponent
{
    public readonly Point gotoPos = new();
    public readonly Point speed = new(5, 5);
    public readonly Point speedModAfterRevolution = new(1.25f, 1.25f);
    public readonly Point direction = new();
    public readonly Point numRevolution = new();
    public readonly Point numRevolutionMax = new(3, 3);
    public bool skipFirstRevolutionX, skipFirstRevolutionY;

    public static EffectGotoElastic2 addToActor(Actor actor, int gotoX, int gotoY)
    {
        if (actor.physicComponent == null) Log.Error("Actor must have a physicComponent");
        var spring = new EffectGotoElastic2();
        (spring.gotoPos.x, spring.gotoPos.y) = (gotoX, gotoY);
        return actor.addComponent(spring);
    }

    public override void start()
    {
        base.start();
        // True if the actor already moves toward the target on x, so that its first pass over the
        // point is not damped.
        skipFirstRevolutionX = actor!.px < gotoPos.x != (actor.physicComponent?.vx < 0);
    }

    public override void update()
    {
        base.update();
        if (actor!.physicComponent is not { } physic) return;
        if (physic.getSpeed() < 0)
        {
            physic.stopMovement();
            return;
        }
        physic.vx += pull(actor.px, gotoPos.x, speed.x);
        physic.vy += pull(actor.py, gotoPos.y, speed.y);
        checkDirectionX();
    }

    static float pull(float position, float target, float speed) => position > target ? -speed : position < target ? speed : 0;

    public void checkDirectionX()
    {
        var physic = actor!.physicComponent!;
        cross(
            actor.px, gotoPos.x, skipFirstRevolutionX, numRevolutionMax.x, ref direction.x, ref numRevolution.x, ref speed.x,
            speedModAfterRevolution.x, ref physic.vx);
        cross(
            actor.py, gotoPos.y, skipFirstRevolutionY, numRevolutionMax.y, ref direction.y, ref numRevolution.y, ref speed.y,
            speedModAfterRevolution.y, ref physic.vy);
    }

    /// <summary>
    /// Counts changes of side on one axis and writes to the caller's values by reference. With
    /// speed 5, factor 1.25 and a limit of 3, the first two crossings raise the pull to 6.25 and
    /// 7.81 and halve the velocity, and the third sets both to 0. With skipFirst the first crossing
    /// is counted but changes neither.
    /// </summary>
    static void cross(
        float position, float target, bool skipFirst, float most, ref float direction, ref float crossings, ref float speed, float factor,
        ref float velocity)
    {
        // The first call only notes the way the actor moves. If that is away from the target, the
        // next call finds the other side and counts a crossing.
        if (direction == 0)
        {
            direction = velocity > 0 ? 1 : -1;
            return;
        }
        var side = target < position ? -1 : 1;
        if (side == direction) return;
        direction = side;
        crossings++;
        if (crossings > 1 || !skipFirst)
        {
            speed *= factor;
            velocity *= 0.5f;
        }
        // A limit of -1 means no limit. Clearing the speed as well keeps the pull from starting
        // the motion again.
        if (most != -1 && most <= crossings) speed = velocity = 0;
    }
}
