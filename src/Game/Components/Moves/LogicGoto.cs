/*
 * Brings an actor to a point with different speed profiles. LogicGoto and its subclass take the
 * vector to the point, shorten it to the speed and add it to the position, while LogicGotoEaseIn
 * does the same with a speed that keeps growing. Two others compute the position from elapsed
 * progress, by a tween component or a timer. BehaviorGoto leaves the position alone and steers the
 * physic component.
 */
namespace Qvx.Game;

/// <summary>Walks to a point, by whole units an update.</summary>
public class LogicGoto : ActorComponent
{
    public readonly Point pos = new();
    public float speed = 5;
    public readonly Point v = new();

    public override void update()
    {
        base.update();
        checkToMove();
    }

    public virtual void checkToMove()
    {
        aim();
        // Only a longer way is shortened, so the last step lands exactly on the point. The cast
        // drops the fraction: a speed of 5.9 moves 5.
        if (v.length > speed) v.normalize((int)speed);
        move();
    }

    protected void aim() => (v.x, v.y) = (pos.x - actor!.px, pos.y - actor.py);

    public void move()
    {
        actor!.px += v.x;
        actor.py += v.y;
    }

    public void quickGoto() => actor!.setPos(pos.x, pos.y);
}

/// <summary>Speeds up far from the point and slows down near it.</summary>
public class LogicGotoEaseInOut : LogicGoto
{
    public float speedMax = 5;
    public float thrust = 0.2f;
    public float distToEaseOut = 100;
    public float easeOutSpeed = 0.9f;

    public override void checkToMove()
    {
        aim();
        var distance = v.length;
        // Beyond distToEaseOut the speed gains 0.2 an update by default, and within it loses 0.15
        // while it is above 1.
        if (distance > distToEaseOut) speed += thrust;
        else if (speed > 1) speed -= 0.75f * thrust;
        if (distance > speed) v.normalize((int)speed);
        speed = Utils.minMax(speed, 0, speedMax);
        move();
    }

    /// <summary>
    /// From 0 the actor stands still at first, since the step is cut to whole units: with a thrust
    /// of 0.2 it takes about five updates to reach 1.
    /// </summary>
    public void resetSpeed() => speed = 0;

    public void speedUp(float spd)
    {
        speedMax *= spd;
        thrust *= spd;
        easeOutSpeed *= spd;
    }

    /// <summary>
    /// Compares squares, which spares the square root.
    /// </summary>
    public bool isDistLowerThan(float d) => Utils.getSquaredDistance(actor!.px, actor.py, pos.x, pos.y) < d * d;
    public bool isInEaseOutDistance() => isDistLowerThan(distToEaseOut);
}

/// <summary>Speeds up all the way to the point, where the actor ends.</summary>
public class LogicGotoEaseIn : ActorComponent
{
    public int thresholdReach = 20;
    public readonly Point gotoPos = new();
    public float speed;
    public float speedV = 0.02f;
    public readonly Point v = new(), d = new();
    public bool destroyOnReach = true;
    public Callback? callbackOnReach;

    public LogicGotoEaseIn()
    {
        // The camera's starting position is only the default target; a caller can set gotoPos
        // afterwards.
        if (CameraFlash.mainCamera is { } camera) gotoPos.copyFrom(camera.startingPos);
    }

    public override void start()
    {
        base.start();
        // Replaces a speed set earlier with a random one from 0.01 to 0.03, so that several actors
        // started together spread out.
        speed = MathFlash.random() * 0.02f + 0.01f;
    }

    public override void update()
    {
        base.update();
        (d.x, d.y) = (gotoPos.x - actor!.px, gotoPos.y - actor.py);
        v.copyFrom(d);
        v.normalize(speed);
        actor.px += v.x;
        actor.py += v.y;
        speed += speedV;
        // Uses the distance from before this step, so the actor is reported as arrived one update
        // after it comes within range.
        if (d.x * d.x + d.y * d.y <= thresholdReach * thresholdReach) onReached();
    }

    public void onReached()
    {
        // Without destroyOnReach this method runs on each update within range, so the callback
        // must fire only once. It comes before the destroy, and may itself detach the actor.
        Callback.callOnce(ref callbackOnReach);
        if (destroyOnReach) actor?.destroy();
    }
}

/// <summary>Follows a tween that starts slowly.</summary>
public class LogicGotoEaseIn2 : ActorComponent
{
    public readonly TweenEaseInNumberComponent tweenEaseIn = new();

    public override void start()
    {
        base.start();
        // The tween runs as a component of the same actor; update here only copies its value to
        // the position.
        actor!.addComponent(tweenEaseIn);
    }

    public override void update()
    {
        base.update();
        actor!.setPos(tweenEaseIn.valuePos.x, tweenEaseIn.valuePos.y);
    }

    public void startEaseIn(float gotoX, float gotoY) => go(actor!.px, actor.py, gotoX, gotoY);
    /// <summary>
    /// With start and end the same, the tween has no way to go and stays at the point.
    /// </summary>
    public void quickGoto(float gotoX, float gotoY) => go(gotoX, gotoY, gotoX, gotoY);

    void go(float fromX, float fromY, float gotoX, float gotoY)
    {
        (tweenEaseIn.gotoPos.x, tweenEaseIn.gotoPos.y) = (gotoX, gotoY);
        (tweenEaseIn.startingPos.x, tweenEaseIn.startingPos.y) = (fromX, fromY);
        tweenEaseIn.reset();
    }
}

/// <summary>Is at the point after a time, slowly at first.</summary>
public class LogicGotoEaseInEasing : ActorComponent
{
    public readonly SimpleTimerTimeBased simpleTimer = new();
    public readonly Point gotoPos;
    public readonly Point startPos = new();
    public Callback? callbackOnReach;
    public bool autoDestroyOnEnd = true;

    public LogicGotoEaseInEasing(Point pGotoPos, int waintInMs)
    {
        // A copy, so the caller can go on changing its own point without moving the target.
        gotoPos = pGotoPos.clone();
        simpleTimer.waitMaxInMs = waintInMs;
        simpleTimer.reset();
    }

    public static LogicGotoEaseInEasing addToActor(Actor actor, Point gotoPos, int waintInMs) =>
        actor.addComponent(new LogicGotoEaseInEasing(gotoPos, waintInMs));

    public override void start()
    {
        base.start();
        (startPos.x, startPos.y) = (actor!.px, actor.py);
    }

    public override void update()
    {
        base.update();
        simpleTimer.update();
        if (!simpleTimer.isCompleted())
        {
            var p = getPrctCompleted();
            // The cube gives the slow start: at half the time the actor has covered 0.125 of the
            // way.
            p *= p * p;
            actor!.setPos(startPos.x + (gotoPos.x - startPos.x) * p, startPos.y + (gotoPos.y - startPos.y) * p);
            return;
        }
        // Sets the exact point, as the steps before stop short of it. Without autoDestroyOnEnd
        // this repeats and holds the actor there.
        actor!.setPos(gotoPos.x, gotoPos.y);
        triggerCallbackOnce();
        if (autoDestroyOnEnd) destroyAndRemoveFromActor();
    }

    public float getPrctCompleted() => simpleTimer.getPrctCompleted();
    public void triggerCallbackOnce() => Callback.callOnce(ref callbackOnReach);
}

/// <summary>Steers the velocity to a point: a tenth of the way an update, at a top speed.</summary>
public class BehaviorGoto : ActorComponent
{
    public readonly Point gotoPos = new(), delta = new();
    public float speed = 2;
    public bool isNearby;

    public bool isNearbyGoto() => isNearby;

    public override void update()
    {
        base.update();
        (delta.x, delta.y) = (gotoPos.x - actor!.px, gotoPos.y - actor.py);
        var distance = delta.length;
        // From a distance of 20 on, the default top speed of 2 applies; at 10 the step is 1, so
        // the actor slows down as it arrives.
        delta.normalize(MathF.Min(distance * 0.1f, speed));
        actor.physicComponent?.headFor(delta.x, delta.y);
        // Kept up to date even for an actor without a physic component, which does not move.
        isNearby = distance < 100;
    }
}
