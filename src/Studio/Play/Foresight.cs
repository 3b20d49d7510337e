namespace Qvx.Studio;

/// <summary>What a good player sees coming: where each hazard hurts, now and in the next moments.</summary>
partial class Foresight
{
    const float MARGIN = 14;

    readonly Foretold foretold = new();
    List<Threat> threats => foretold.threats;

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
        if (actor is Spawn spawn) spawn.foretell(foretold, stepsOf(spawn.timeline.getTimeLeftWarning()), stepsOf(spawn.timeline.getTimeLeftOutro()));
        else if (actor is AppearingPiece piece) piece.foretell(foretold);
        else if (actor is FxBoneSkeletonBeamLink bone) bone.foretell(foretold);
        else if (actor.physicComponent != null) foretold.flying(actor, 16);
    }

    static float stepsOf(float ms) => ms * EngineTime.STEPS_PER_SECOND / 1000;

    /// <summary>How badly it is to be at a point some steps from now; 0 is safe.</summary>
    public virtual float DangerAt(float x, float y, float steps)
    {
        var danger = 0f;
        foreach (var threat in threats)
        {
            // a little early and a little late count, too
            if (steps < threat.From - 6 || steps > threat.To + 3) continue;
            var distance = threat.distanceTo(x, y, steps);
            if (distance < MARGIN) danger += 1 + (MARGIN - distance) * 0.01f;
            else if (distance < 3 * MARGIN) danger += 0.06f;
        }
        return danger;
    }
}
