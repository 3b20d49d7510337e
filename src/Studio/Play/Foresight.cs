namespace Qvx.Studio;

/// <summary>What a good player sees coming: where each hazard hurts, now and in the next moments.</summary>
partial class Foresight
{
    const float MARGIN = 14;

    /// <summary>A band from a point into a direction, or a disc that moves; both hurt from one step to another.</summary>
    readonly record struct Threat(float X, float Y, float DX, float DY, float Radius, float Length, float From, float To, float Grows)
    {
        /// <summary>Of a band, in radians a step.</summary>
        public float Turns { get; init; }
        /// <summary>Everything hurts but the disc.</summary>
        public bool IsOutside { get; init; }
    }

    readonly List<Threat> threats = [];

    public virtual void Look()
    {
        threats.Clear();
        lookAtBodies();
        foreach (var manager in new[] { GameScene.instance.enemyManager, GameScene.instance.ammoManager })
            foreach (var actor in manager.actorList)
                if (!actor.destroyed)
                    add(actor);
    }

    void add(Actor actor)
    {
        if (actor is not Spawn spawn)
        {
            if (actor is AppearingPiece piece) addPiece(piece);
            else if (actor is FxBoneSkeletonBeamLink bone) addBone(bone);
            else if (actor.physicComponent != null) addFlying(actor, 16);
            return;
        }
        var entry = spawn.metaSpawn?.getTimeline();
        float from = stepsOf(spawn.timeline.getTimeLeftWarning()), to = stepsOf(spawn.timeline.getTimeLeftOutro());
        switch (spawn)
        {
            case BeamBase beam when entry != null && !spawn.timeline.isIdleTimeComplete():
                var angle = beam.renderComponent!.animView.rotation * MathF.PI / 180;
                var physic = beam.physicComponent;
                threats.Add(new(
                    beam.px + (physic?.vx ?? 0) * from, beam.py + (physic?.vy ?? 0) * from, MathF.Cos(angle), MathF.Sin(angle),
                    MathF.Abs(beam.radius), (beam as BeamBorderless)?.height ?? 2000, from, to, 0));
                break;
            case BlackHole hole when !spawn.timeline.isIdleTimeComplete():
                threats.Add(new(hole.px, hole.py, 0, 0, hole.renderComponent!.animView.scaleX * 180, 0, from, to, hole.speed * 0.9f));
                break;
            case SquareCorner corner when !spawn.timeline.isIdleTimeComplete():
                threats.Add(new(corner.px, corner.py, 0, 0, 85, 0, from, to, 0));
                break;
            case RoundSpikes ball:
                addFlying(ball, ball.size);
                break;
            case Square square:
                addFlying(square, 16);
                break;
            default:
                if (!addEffect(spawn, from, to) && !addPiece(spawn, from)) addOther(spawn, from, to);
                break;
        }
    }

    void addFlying(Actor actor, float radius) =>
        threats.Add(new(actor.px, actor.py, actor.physicComponent!.vx, actor.physicComponent.vy, radius, 0, 0, float.MaxValue, 0));

    static float stepsOf(float ms) => ms * EngineTime.STEPS_PER_SECOND / 1000;

    /// <summary>How badly it is to be at a point some steps from now; 0 is safe.</summary>
    public virtual float DangerAt(float x, float y, float steps)
    {
        var danger = 0f;
        foreach (var threat in threats)
        {
            // a little early and a little late count, too
            if (steps < threat.From - 6 || steps > threat.To + 3) continue;
            float dx = x - threat.X, dy = y - threat.Y, distance;
            if (threat.Length > 0)
            {
                var (sin, cos) = threat.Turns == 0 ? (0, 1) : MathF.SinCos(threat.Turns * steps);
                float wayX = threat.DX * cos - threat.DY * sin, wayY = threat.DX * sin + threat.DY * cos;
                var along = dx * wayX + dy * wayY;
                if (along < -threat.Radius || along > threat.Length) continue;
                distance = MathF.Abs(dx * wayY - dy * wayX);
            }
            else
            {
                dx -= threat.DX * steps;
                dy -= threat.DY * steps;
                distance = MathF.Sqrt(dx * dx + dy * dy);
            }
            var radius = threat.Radius + threat.Grows * MathF.Max(0, steps - threat.From);
            // as far outside as others are inside
            if (threat.IsOutside) distance = 2 * radius - distance;
            if (distance < radius + MARGIN) danger += 1 + (radius + MARGIN - distance) * 0.01f;
            else if (distance < radius + 3 * MARGIN) danger += 0.06f;
        }
        return danger;
    }
}
