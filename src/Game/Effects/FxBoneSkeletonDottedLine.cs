/*
 * Reuses the beam with one end and no link. While the end flies, LogicCreateDottedLine sets dots
 * behind it at equal distances; after the idle time comeBack draws the end to the newest dot,
 * removes it, and goes on to the one before. When the last dot is eaten the end fades out, and
 * updateParts then destroys the whole.
 */
namespace Qvx.Game;

/// <summary>A single end that lays a trail of dots, and later comes back along it and eats them.</summary>
public class FxBoneSkeletonDottedLine : FxBoneSkeletonBeam
{
    const float SHORTEST = 10;

    public float distBetweenDot = 30;
    public LogicCreateDottedLine logicDot = null!;
    /// <summary>
    /// Holds the last known place of the newest dot, so the end still has a goal if that dot was
    /// destroyed elsewhere.
    /// </summary>
    readonly Point lastDotPos = new();

    public static new Spawn create() => new FxBoneSkeletonDottedLine();

    public override void initWithMetaspawn(MetaSpawn m)
    {
        base.initWithMetaspawn(m);
        distBetweenDot = m.metaParams.getNumberStr("distance");
        // The spacing must be above zero: with zero, the loop that lays dots would add them on one
        // spot without end.
        if (distBetweenDot <= 0) distBetweenDot = SHORTEST;
    }

    protected override void createParts()
    {
        edge1 = createEdge(rot);
        edge1.autoRotateAnimBasedOnPhysic = true;
        logicDot = edge1.addComponent(new LogicCreateDottedLine { modelAnim = linkAnim, distBetweenDot = distBetweenDot });
    }

    protected override void updateParts()
    {
        if (edge1!.destroyed) destroy();
        else if (timeline.isIdleTimeComplete() && !logicDot.hasNoDots()) comeBack(edge1);
    }

    void comeBack(FxBoneSkeletonBeamEdge edge)
    {
        if (logicDot.lastDot is { destroyed: false } dot) lastDotPos.setTo(dot.px, dot.py);
        float dx = lastDotPos.x - edge.px, dy = lastDotPos.y - edge.py, distance = MathF.Sqrt(dx * dx + dy * dy);
        // At first this is only a tug against the end's own flight. With speed 5 and growth 0.5 it
        // rises from 1 to 5 in 8 calls, and only then may dots be eaten.
        speedDestroy += speedDestroyEase;
        // The check avoids dividing by zero when the end sits on the dot.
        if (distance > 0) edge.moveBy(dx / distance * speedDestroy, dy / distance * speedDestroy);
        if (speedDestroy < speed) return;
        edge.autoRotateAnimBasedOnPhysic = false;
        if (distance >= speedDestroy)
        {
            edge.turnTo(MyMath.GetRotationFromVelocity(dx, dy));
            return;
        }
        edge.setPos(lastDotPos.x, lastDotPos.y);
        edge.animSmallBounce();
        // Laying stops before the first dot is taken, or the trail would be filled up again behind
        // the returning end.
        logicDot.enabled = false;
        logicDot.removeLast();
        if (!logicDot.hasNoDots()) return;
        edge.turnTo(0);
        edge.bounceToFadeOut();
    }

    public override void destroy()
    {
        if (destroyed) return;
        base.destroy();
        while (!logicDot.hasNoDots()) logicDot.removeLast();
    }
}

/// <summary>Lays dots behind its actor, each the same way from the last one.</summary>
public class LogicCreateDottedLine : ActorComponent
{
    public ModelFlashAnimation modelAnim = ModelFlashAnimationEnum.FX_BONE_LINK_1_ANIM;
    public float distBetweenDot = 50;
    readonly List<FxBoneSkeletonBeamLinkSingle> listOfDots = [];

    /// <summary>The newest.</summary>
    public FxBoneSkeletonBeamLinkSingle? lastDot => listOfDots.Count > 0 ? listOfDots[^1] : null;
    public bool hasNoDots() => listOfDots.Count == 0;

    public override void start()
    {
        base.start();
        // The seed of the trail: update measures from the newest dot and lays nothing when there
        // is none.
        add(actor!.px, actor.py, 0);
    }

    public override void update()
    {
        base.update();
        while (lastDot is { } last)
        {
            float dx = actor!.px - last.px, dy = actor.py - last.py, distance = MathF.Sqrt(dx * dx + dy * dy);
            if (distance <= distBetweenDot) return;
            var part = distBetweenDot / distance;
            // The new dot becomes the next one to measure from, so a fast actor leaves no gaps:
            // 100 units away with spacing 30, it gets dots at 30, 60 and 90.
            add(last.px + dx * part, last.py + dy * part, MyMath.GetRotationFromVelocity(dx, dy));
        }
    }

    void add(float x, float y, float rotation)
    {
        var dot = new FxBoneSkeletonBeamLinkSingle();
        dot.place(x, y, rotation, modelAnim, isAwake: true);
        listOfDots.Add(dot);
    }

    public void removeLast()
    {
        if (lastDot is not { } last) return;
        last.destroy();
        listOfDots.RemoveAt(listOfDots.Count - 1);
    }
}
