/*
 * Ties the place of one thing to that of another. The two joints measure the line from p1 to p2,
 * work out where p2 would lie at the wanted distance on that line, and move p2 part of the way
 * there; p1 stays untouched. The third component keeps its own actor a growing distance to the
 * right of another.
 */
namespace Qvx.Game;

/// <summary>A rod: pulls the second actor to its distance from the first, and down a little.</summary>
public class LogicJointBetweenActor(Actor point1, Actor point2) : ActorComponent
{
    const float WEIGHT = 7;

    public Actor p1 = point1, p2 = point2;
    public readonly Point pMove = new();
    public float rotationBetweenPoint;
    public float tension = 0.6f;
    public float dist = 10;

    public static LogicJointBetweenActor create(Actor p1, Actor p2, float dist) => new(p1, p2) { dist = dist };

    public override void update()
    {
        base.update();
        float dx = p2.px - p1.px, dy = p2.py - p1.py;
        // Two actors on the same spot give no direction, so the last rotation is kept.
        if (dx != 0 || dy != 0) rotationBetweenPoint = MyMath.GetRotationFromVelocity(dx, dy);
        var length = MathF.Sqrt(dx * dx + dy * dy);
        // The cast applies to dist alone, so the rod has a whole length. With p2 20 to the right
        // and dist 10 the factor is 0.5 and pMove.x is -10. At length 0 the factor is 0, which
        // avoids a division by zero.
        var factor = length > 0 ? (int)dist / length : 0;
        (pMove.x, pMove.y) = (p1.px + dx * factor - p2.px, p1.py + dy * factor - p2.py);
        // With that example the velocity aims at -6 on x and 7 on y: the weight makes p2 hang
        // below p1.
        p2.physicComponent?.headFor(tension * pMove.x, tension * pMove.y + WEIGHT);
    }
}

/// <summary>A rope between two points: slack while they are near.</summary>
public class LogicJointBetweenPoint(Point? point1, Point? point2) : ActorComponent
{
    public Point? p1 = point1, p2 = point2;
    public readonly Point pMove = new();
    public float rotationBetweenPoint;
    public float tension = 0.9f;
    public float dist = 10;

    public static LogicJointBetweenPoint create(Point p1, Point p2, float dist) => new(p1, p2) { dist = dist };

    public override void update()
    {
        base.update();
        if (p1 == null || p2 == null) return;
        float dx = p2.x - p1.x, dy = p2.y - p1.y;
        if (dx != 0 || dy != 0) rotationBetweenPoint = MyMath.GetRotationFromVelocity(dx, dy);
        var length = MathF.Sqrt(dx * dx + dy * dy);
        // A rope only pulls, so a point nearer than dist is left where it is.
        if (dist != 0 && length < dist) return;
        var factor = length > 0 ? (int)dist / length : 0;
        (pMove.x, pMove.y) = (p1.x + dx * factor - p2.x, p1.y + dy * factor - p2.y);
        // Changes the point that was passed in, so its owner sees the move. At a tension of 0.9 a
        // tenth of the excess is left after each update.
        p2.x += pMove.x * tension;
        p2.y += pMove.y * tension;
    }
}

/// <summary>Keeps ahead of another actor, further and further to the right.</summary>
public class LogicGoAwayFromActor(Actor actorToAvoid) : ActorComponent
{
    const int AHEAD = 200;

    public readonly Actor actorToAvoid = actorToAvoid;
    public int xStart;
    public Callback? onStartMoving;

    public override void start()
    {
        base.start();
        xStart = (int)actor!.px;
    }

    public override void update()
    {
        base.update();
        var travelled = actor!.px - xStart;
        // With the actor at 600 after starting from 0, and the other at 600 too, the lead is 200
        // plus 90 and the target 890; a tenth of the gap, 29, is covered now.
        var share = travelled < 500 ? 0.1f : travelled < 1000 ? 0.15f : 0.2f;
        var target = MathF.Floor(actorToAvoid.px + AHEAD + travelled * share);
        // An actor already beyond the target waits there and is not pulled back to it. The
        // callback fires the first time it is not beyond.
        if (actor.px > target) target = (int)actor.px;
        else Callback.callOnce(ref onStartMoving);
        actor.px += (target - actor.px) * 0.1f;
    }
}
