/*
 * Sends one imagined person through the recorded shapes of a stage and lists the hits. Play goes
 * step by step; at each thought look chooses the figures to follow, and decide tries a few ways
 * and takes the one that costOf finds cheapest. costOf and urgency both ask believed where a
 * figure is expected, which may be wrong. meet rolls how late and how wrongly a new figure is
 * seen. All draws come from one Random, so changing their order changes the outcome for a seed.
 */
namespace Qvx.Studio;

/// <summary>
/// Plays a recorded level as a person does: sees things late, follows only some of them, thinks a few times a second, and errs. It moves by the rules of
/// the game. No real person has confirmed it: the order of songs says more than the figures.
/// </summary>
sealed class ModelPerson(StageMemory memory, PlayerKind kind, int seed)
{
    const float STEP_MS = 1000f / Host.STEPS_A_SECOND, SPEED = HeroControl.SPEED, DASH_SPEED = HeroControl.DASH_SPEED, PUSH = HeroPushedBack.SPEED;
    const int DASH = HeroDashComponent.LASTS, DASH_PAUSE = HeroDashComponent.COOLDOWN, DASH_FREE = HeroCooldown.DASH;
    const int HIT_FREE = HeroCooldown.RESPAWN, STUNNED = HeroCollisionWithEnemy.STUNNED_STEPS;
    const float TOO_NEAR = 9, NEAR = 45;
    const int TWELFTH = 5, STREAM = 120, EARLIEST = 250;

    readonly Random chance = new(seed);
    /// <summary>
    /// By kind of figure. Like known it outlasts Play, so playing again with the same object means
    /// having learned.
    /// </summary>
    readonly Dictionary<string, bool> understands = [];
    /// <summary>
    /// How well each figure is remembered, from 0 towards 1. It grows with each hit by that figure.
    /// </summary>
    readonly float[] known = new float[memory.Stage.Figures.Count];
    /// <summary>
    /// The step from which a figure is seen; negative until meet has set it.
    /// </summary>
    readonly int[] noticed = new int[memory.Stage.Figures.Count];
    readonly bool[] isOverlooked = new bool[memory.Stage.Figures.Count];
    readonly float[] errorX = new float[memory.Stage.Figures.Count], errorMs = new float[memory.Stage.Figures.Count];
    readonly Dictionary<string, int> lastSeen = [];
    readonly List<(float Urgency, int Figure)> sights = [];
    readonly List<int> followed = [];
    /// <summary>
    /// Rolled for each Play. Keys go in eight exact directions; a stick goes anywhere, but misses a
    /// little.
    /// </summary>
    bool hasKeys;
    float x, y, eyesX, eyesY;

    /// <summary>Where in the song somebody was hit, and by what.</summary>
    public List<(int Step, string Kind)> Hits { get; } = [];

    /// <summary>The whole song, however often it is hit.</summary>
    public void Play()
    {
        var stage = memory.Stage;
        hasKeys = chance.Next(2) == 0;
        Hits.Clear();
        Array.Fill(noticed, -1);
        lastSeen.Clear();
        // These are numbers of steps in the song, not lengths: free is when hits count again,
        // stunned when control returns, thinks when the next thought comes, canDash when the pause
        // is over.
        int free = 0, stunned = 0, thinks = 0, dashing = 0, canDash = 0, dashAt = -1, moves = 0;
        float wayX = 0, wayY = 0, speed = SPEED, pushX = 0, pushY = 0;
        (x, y) = (LogicPlayers.BEGINS_AT, Canvas.HEIGHT / 2);
        for (var step = 0; step < stage.Steps; step++)
        {
            if (step >= thinks)
            {
                // Scaled by the time between thoughts, so thinking more often does not mean
                // wandering more often. A lapse lasts 500 ms, in which the old way simply goes on
                // until its steps run out.
                var isElsewhere = chance.NextDouble() < kind.Wanders / 60 * kind.Thinks / 1000;
                thinks = step + (int)((isElsewhere ? 500 : kind.Thinks) / STEP_MS);
                if (!isElsewhere)
                {
                    look(step);
                    var choice = decide(step, wayX, wayY, step >= canDash);
                    (wayX, wayY, moves) = (choice.X, choice.Y, step + choice.Steps);
                    // The finger comes late by a random time. The dash starts only if the person
                    // can dash and is not stunned at just that step; otherwise it lapses, and a
                    // later choice may replace it.
                    if (choice.IsDash) dashAt = step + (int)MathF.Abs(normal() * kind.Dash / STEP_MS);
                }
            }
            if (step == dashAt && step >= canDash && stunned <= step)
            {
                (dashing, canDash, speed) = (step + DASH, step + DASH + DASH_PAUSE, DASH_SPEED);
                // The longer protection wins, so a dash does not shorten what is left from a hit.
                free = Math.Max(free, step + DASH_FREE);
            }
            if (step < stunned) (x, y) = (x + pushX, y + pushY);
            else if (step < moves || step < dashing)
            {
                // After a dash the speed does not drop at once: each moving step takes away a
                // tenth of what is above SPEED.
                if (step >= dashing) speed += (SPEED - speed) * 0.1f;
                x += wayX * speed;
                y += wayY * speed;
            }
            x = Math.Clamp(x, 12, 1268);
            y = Math.Clamp(y, 12, 708);
            if (step < free) continue;
            foreach (ref readonly var shape in stage.At(step))
            {
                // Below zero means that the point lies within the shape.
                if (shape.DistanceTo(x, y) >= 0) continue;
                Hits.Add((step, stage.Figures[shape.Figure].Kind));
                // Goes 0, 0.3, 0.51: after two hits it is above the 0.5 from which believed reads
                // the true course.
                known[shape.Figure] += (1 - known[shape.Figure]) * 0.3f;
                free = step + HIT_FREE;
                stunned = step + STUNNED;
                // Pushes back against the last way chosen. Without any way it goes right and down,
                // and 0.7 on both axes makes nearly the same length as PUSH.
                var push = MathF.Max(1, MathF.Sqrt(wayX * wayX + wayY * wayY));
                (pushX, pushY) = wayX == 0 && wayY == 0 ? (PUSH * 0.7f, PUSH * 0.7f) : (-wayX / push * PUSH, -wayY / push * PUSH);
                // One hit is enough for a step, as the person is free from here on.
                break;
            }
        }
    }

    /// <summary>
    /// Box-Muller: makes a normally distributed number, mean 0 and deviation 1, from two even ones.
    /// Each call takes two draws.
    /// </summary>
    float normal() => MathF.Sqrt(-2 * MathF.Log(1 - (float)chance.NextDouble())) * MathF.Cos(2 * MathF.PI * (float)chance.NextDouble());

    /// <summary>Notices what is new, and follows what is most urgent.</summary>
    void look(int step)
    {
        sights.Clear();
        foreach (var i in memory.Around(step))
        {
            var figure = memory.Stage.Figures[i];
            // who remembers expects it a little before it shows
            if (step < figure.Shown - 30 * known[i] || step > figure.LastHurt) continue;
            if (noticed[i] < 0) meet(i, step);
            if (step < noticed[i]) continue;
            // What was overlooked is seen at the latest when it begins to hurt.
            if (isOverlooked[i] && step < figure.FirstHurt) continue;
            sights.Add((urgency(i, step), i));
        }
        sights.Sort((a, b) => a.Urgency.CompareTo(b.Urgency));
        followed.Clear();
        var attention = kind.Attention;
        var group = -1;
        foreach (var (_, i) in sights)
        {
            // what comes together is one thing to follow
            if (memory.Stage.Figures[i].Group != group)
            {
                // The budget is asked before it is paid: a new group costs 1 if unknown and nearly
                // half if well known, and any rest above 0 still buys a whole one. It goes on
                // instead of stopping, since later figures of the group paid last are still free.
                if (attention <= 0) continue;
                attention -= 1 - known[i] / 2;
                group = memory.Stage.Figures[i].Group;
            }
            followed.Add(i);
        }
        (eyesX, eyesY) = (x, y);
        if (followed.Count == 0) return;
        // The eyes rest halfway between the person and the most urgent figure, counted at the edge
        // if it is off the screen. meet measures from there.
        var first = memory.First(followed[0])[0];
        (eyesX, eyesY) = ((x + Math.Clamp(first.X, 0, 1280)) / 2, (y + Math.Clamp(first.Y, 0, 720)) / 2);
    }

    void meet(int i, int step)
    {
        var figure = memory.Stage.Figures[i];
        // Rolled when a kind is first met; each further meeting with one not understood has a
        // chance of 2 in 100 to teach it.
        if (!understands.TryGetValue(figure.Kind, out var isUnderstood))
            understands[figure.Kind] = isUnderstood = chance.NextDouble() < kind.Understands;
        else if (!isUnderstood && chance.NextDouble() < 0.02) understands[figure.Kind] = true;
        // Another of the same kind within STREAM steps is expected, so it is noticed after the
        // shortest time, wherever it shows.
        var isStream = lastSeen.TryGetValue(figure.Kind, out var last) && step - last < STREAM;
        lastSeen[figure.Kind] = step;
        var away = 0f;
        if (!isStream)
        {
            away = float.MaxValue;
            foreach (ref readonly var shape in memory.First(i)) away = MathF.Min(away, shape.DistanceTo(eyesX, eyesY));
        }
        // Up to 150 away costs nothing extra; 350 away adds Farther twice, and beyond 1350 it
        // stays at twelve times.
        var late = isStream ? EARLIEST : Math.Max(EARLIEST, kind.Notices + kind.Farther * Math.Clamp((away - 150) / 100, 0, 12));
        // Remembering shortens the delay and also moves it forward: at 0.5 half the delay is left,
        // and 15 steps come off.
        noticed[i] = figure.Shown + (int)(late * (1 - known[i]) / STEP_MS) - (int)(30 * known[i]);
        // Only for kinds not understood, and then with a chance of half of what is not known: 0.5
        // at first, 0.35 after one hit.
        isOverlooked[i] = !understands[figure.Kind] && chance.Next(2) == 0 && chance.NextDouble() > known[i];
        // Both errors stay with the figure until it is met anew. Despite its name errorX is added
        // to the distance, not to a coordinate.
        errorX[i] = normal() * kind.Place * (1 - known[i] / 2);
        errorMs[i] = normal() * kind.Moment * (1 - known[i] / 2);
    }

    /// <summary>
    /// Roughly the fewest steps until it could touch: the way there at SPEED plus the steps ahead,
    /// looked at every 15 steps up to 60. Without any shape it is the greatest float and sorts
    /// last.
    /// </summary>
    float urgency(int i, int step)
    {
        var least = float.MaxValue;
        for (var ahead = 0; ahead <= 60; ahead += 15)
        {
            var shapes = believed(i, step, ahead, out var dx, out var dy);
            foreach (ref readonly var shape in shapes) least = MathF.Min(least, MathF.Max(0, shape.DistanceTo(x - dx, y - dy)) / SPEED + ahead);
        }
        return least;
    }

    /// <summary>Where somebody thinks that this will hurt in some steps; the shapes are moved by dx and dy.</summary>
    ReadOnlySpan<HurtingShape> believed(int i, int step, int ahead, out float dx, out float dy)
    {
        (dx, dy) = (0, 0);
        var figure = memory.Stage.Figures[i];
        // Reads the future from the recording, wrong only by the error in time.
        if (understands[figure.Kind] || known[i] > 0.5f) return memory.At(i, step + ahead + (int)(errorMs[i] / STEP_MS));
        // a mark without a meaning is a place to avoid
        if (step < figure.FirstHurt) return memory.First(i);
        // Otherwise the person draws the recent movement on in a straight line. A first shape that
        // went 20 to the right in 10 steps is expected 60 further in 30 steps, and the others are
        // moved with it.
        int before = (int)(kind.Prolongs / STEP_MS), then = Math.Max(figure.FirstHurt, step - before);
        ReadOnlySpan<HurtingShape> now = memory.At(i, step), old = memory.At(i, then);
        // With step equal to then there is no movement to measure, and the division below would be
        // by zero.
        if (now.Length == 0 || old.Length == 0 || step == then) return now;
        float pace = ahead / (float)(step - then);
        (dx, dy) = ((now[0].X - old[0].X) * pace, (now[0].Y - old[0].Y) * pace);
        return now;
    }

    (float X, float Y, int Steps, bool IsDash) decide(int step, float wayX, float wayY, bool canDash)
    {
        var best = (X: 0f, Y: 0f, Steps: 0, IsDash: false);
        // Standing still is the first choice, and a way must be truly cheaper to replace it. The
        // old way comes next, so it wins against an equal new one.
        var least = costOf(step, 0, 0, 0, false);
        consider(wayX, wayY, 60, false);
        // part of a way more is now and then a way more
        var ways = (int)(kind.Ways + chance.NextDouble());
        for (var i = 0; i < ways; i++)
        {
            var angle = chance.Next(8) * MathF.PI / 4;
            // Up to 22.5 degrees to either side, so that the eight directions together cover the
            // circle.
            if (!hasKeys) angle += (float)(chance.NextDouble() - 0.5) * MathF.PI / 4;
            var (sin, cos) = MathF.SinCos(angle);
            consider(cos, sin, (int)((0.15f + 0.85f * chance.NextDouble()) * Host.STEPS_A_SECOND), canDash && chance.Next(9) == 0);
        }
        if (best.Steps == 0 || hasKeys) return best;
        // The error comes after the choice: costs were judged for the way that was meant, and the
        // person goes the one turned by it.
        var error = normal() * kind.Stick * MathF.PI / 180;
        var (turnY, turnX) = MathF.SinCos(error);
        return best with { X = best.X * turnX - best.Y * turnY, Y = best.X * turnY + best.Y * turnX };

        void consider(float dx, float dy, int steps, bool isDash)
        {
            if (dx == 0 && dy == 0) return;
            var cost = costOf(step, dx, dy, steps, isDash);
            if (cost < least) (least, best) = (cost, (dx, dy, steps, isDash));
        }
    }

    float costOf(int step, float dx, float dy, int steps, bool isDash)
    {
        var ahead = (int)(kind.Ahead * Host.STEPS_A_SECOND);
        float cost = isDash ? kind.DashCosts : 0, px = x, py = y;
        for (var t = TWELFTH; t <= ahead; t += TWELFTH)
        {
            // A dash carries on for its full length, even if the way itself was to be shorter.
            if (t <= steps || isDash && t <= DASH)
            {
                var speed = isDash && t <= DASH + 1 ? DASH_SPEED : SPEED;
                px = Math.Clamp(px + dx * speed * TWELFTH, 12, 1268);
                py = Math.Clamp(py + dy * speed * TWELFTH, 12, 708);
            }
            // Nothing hurts during the dash, but the place still moves on for the strides after
            // it.
            if (isDash && t < DASH_FREE) continue;
            var worst = 0f;
            foreach (var i in followed)
            {
                var shapes = believed(i, step, t, out var mx, out var my);
                foreach (ref readonly var shape in shapes)
                {
                    var distance = shape.DistanceTo(px - mx, py - my) + errorX[i];
                    // Below 9 is as bad as a hit; from there it falls from 0.1 to 0 at 45, so 27
                    // gives 0.05. Only the worst shape of a stride counts, so a crowd is no worse
                    // than its nearest one.
                    worst = MathF.Max(worst, distance < TOO_NEAR ? 1 : distance < NEAR ? 0.1f * (NEAR - distance) / (NEAR - TOO_NEAR) : 0);
                }
            }
            // what comes soon counts three times as much as what comes late
            cost += worst * (3 - 2f * t / ahead);
        }
        // Small costs that decide between ways of like danger: 0.05 for a second's 60 steps, and
        // up to about 0.23 in a corner, which draws the person to the middle.
        float midX = (px - 640) / 640, midY = (py - 360) / 360;
        return cost + 0.05f * steps / 60 + 0.12f * (midX * midX + midY * midY);
    }
}
