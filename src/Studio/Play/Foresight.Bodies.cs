namespace Qvx.Studio;

/// <summary>Large bodies hurt by their art. Where one hurt in the last step it will hurt for a while.</summary>
partial class Foresight
{
    const int STAYS = 14, MOST_BODIES = 400;

    sealed class Bodies : IAttackWitness
    {
        public readonly List<Threat> Seen = [];

        void add(Actor attacker, Threat threat)
        {
            // art hurts in the name of the level
            if (attacker is not Spawn && attacker.renderComponent == null && Seen.Count < MOST_BODIES) Seen.Add(threat);
        }

        public void circle(Actor attacker, float x, float y, float radius, float vx, float vy) => add(attacker, new(x, y, 0, 0, radius, 0, 0, STAYS, 0));
        public void rectangle(Actor attacker, float x, float y, float scaleX, float scaleY, float rot) { }

        public void rectangle(Actor attacker, RectangleLines lines)
        {
            Line top = lines.l1, right = lines.l2;
            float ux = top.x2 - top.x1, uy = top.y2 - top.y1, vx = right.x2 - right.x1, vy = right.y2 - right.y1;
            float length = MathF.Sqrt(ux * ux + uy * uy), width = MathF.Sqrt(vx * vx + vy * vy);
            if (length < 1 || width < 1) return;
            if (width > length) (ux, uy, vx, vy, length, width) = (vx, vy, ux, uy, width, length);
            // a band along its longer side
            float middleX = (top.x1 + right.x2) / 2, middleY = (top.y1 + right.y2) / 2;
            add(attacker, new(middleX - ux / 2, middleY - uy / 2, ux / length, uy / length, width / 2, length, 0, STAYS, 0));
        }
    }

    readonly Bodies bodies = new();

    void lookAtBodies()
    {
        // a level that is recorded has another one
        if (CollisionCircleComponent.witness is null or Bodies) CollisionCircleComponent.witness = bodies;
        threats.AddRange(bodies.Seen);
        bodies.Seen.Clear();
    }

    /// <summary>When the play is over.</summary>
    public void LookAway()
    {
        if (CollisionCircleComponent.witness == bodies) CollisionCircleComponent.witness = null;
    }
}
