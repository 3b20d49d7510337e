using System.Globalization;
using Moment = (double Ms, float X, float Y, float Width, System.Collections.Generic.List<(string Kind, float X, float Y)> Attacks);

namespace Qvx.Studio;

/// <summary>The view and the attacks of the last steps, so that machines can be compared at the very moment at which their songs stood alike.</summary>
sealed class LastMoments : IAttackWitness
{
    const int KEPT = 30, SWARM = 30;
    const double ALIKE_MS = 10, NEAR = 45, NEAR_IN_SWARM = 150;
    /// <summary>What is further away from the view is not remembered.</summary>
    const float OUTSIDE = 300;
    /// <summary>Steps by which something may come or go earlier than elsewhere.</summary>
    const int EARLY = 6;

    readonly Queue<Moment> moments = new();
    readonly ArtOwners artOwners = new();
    /// <summary>What hurts inside of a set that is larger than the view, in places of the world.</summary>
    readonly List<(string Kind, float X, float Y)> walls = [];

    /// <summary>After each step.</summary>
    public void Look()
    {
        CollisionCircleComponent.witness ??= this;
        remember();
        walls.Clear();
    }

    void remember()
    {
        if (Witness.MusicMs <= 0) moments.Clear();
        if (Witness.MusicMs <= 0 || GameScene.instance is not { destroyed: false } scene) return;
        artOwners.Look(0);
        Moment moment = moments.Count == KEPT ? moments.Dequeue() : (0, 0, 0, 0, []);
        var view = CameraFlash.mainCamera.boundsFOV;
        (moment.Ms, moment.X, moment.Y, moment.Width) = (Witness.MusicMs, view.x, view.y, view.width);
        moment.Attacks.Clear();
        foreach (var actor in scene.enemyManager.actorList)
            if (actor is Spawn { destroyed: false } && CameraFlash.mainCamera.IsPosInFieldOfView(actor.px, actor.py, OUTSIDE, OUTSIDE))
                moment.Attacks.Add((actor.GetType().Name, actor.px - view.x, actor.py - view.y));
        foreach (var (kind, x, y) in walls) moment.Attacks.Add((kind, x - view.x, y - view.y));
        moments.Enqueue(moment);
    }

    void IAttackWitness.circle(Actor attacker, float x, float y, float radius, float vx, float vy) => addWall(x, y);
    void IAttackWitness.rectangle(Actor attacker, float x, float y, float scaleX, float scaleY, float rot) => addWall(x, y);
    void IAttackWitness.rectangle(Actor attacker, RectangleLines lines) => addWall((lines.l1.x1 + lines.l2.x2) / 2, (lines.l1.y1 + lines.l2.y2) / 2);

    void addWall(float x, float y)
    {
        if (ArtOwners.IsHurting && artOwners.Current() is CameraStage set) walls.Add(("wall of " + set.GetType().Name, x, y));
    }

    public Moment[] Tell() => [.. moments];

    /// <summary>What one machine shows and another does not; null if there is no such thing.</summary>
    public static string? Compare(IEnumerable<Delegate> tellers)
    {
        var machines = tellers.Select(teller => ((Func<Moment[]?>)teller)()).OfType<Moment[]>().ToArray();
        return machines.Skip(1).Select(machine => compare(machines[0], machine)).FirstOrDefault(difference => difference != null);
    }

    static string? compare(Moment[] one, Moment[] other)
    {
        if (one.Length == 0 || other.Length == 0) return one.Length == other.Length ? null : "One plays a song, another does not";
        // one song throws its music back, and is at the same moment more than once
        if (!isSteady(one) || !isSteady(other)) return null;
        // far enough back to know also what came right afterwards
        var (here, there) = (Math.Max(0, one.Length - 1 - EARLY), Math.Max(0, other.Length - 1 - EARLY));
        // whoever is ahead was there a moment ago
        while (here > 0 && one[here].Ms > other[there].Ms + ALIKE_MS) here--;
        while (there > 0 && other[there].Ms > one[here].Ms + ALIKE_MS) there--;
        Moment a = one[here], b = other[there];
        if (Math.Abs(a.Ms - b.Ms) > ALIKE_MS) return string.Create(CultureInfo.InvariantCulture, $"The songs stand at {one[^1].Ms:0} and {other[^1].Ms:0}");
        if (Math.Abs(a.X - b.X) > NEAR || Math.Abs(a.Y - b.Y) > NEAR || Math.Abs(a.Width - b.Width) > NEAR)
            return string.Create(
                CultureInfo.InvariantCulture, $"At {a.Ms:0} the views are at {a.X:0} {a.Y:0} and {b.X:0} {b.Y:0}, {a.Width:0} and {b.Width:0} wide");
        string[] alone = [.. missing(a, other, there).Select(attack => attack + " here"), .. missing(b, one, here).Select(attack => attack + " there")];
        return alone.Length == 0 ? null : string.Create(CultureInfo.InvariantCulture, $"At {a.Ms:0} there is only {string.Join(", ", alone)}");
    }

    static bool isSteady(Moment[] moments) => moments.Zip(moments.Skip(1)).All(pair => pair.First.Ms < pair.Second.Ms);

    static IEnumerable<string> missing(Moment moment, Moment[] other, int at)
    {
        var around = other[Math.Max(0, at - EARLY)..Math.Min(other.Length, at + EARLY + 1)];
        foreach (var (kind, x, y) in moment.Attacks)
        {
            if (x < 0 || x > moment.Width || y < 0 || y > moment.Width * Canvas.HEIGHT / Canvas.WIDTH) continue;
            // where one flies up in every step, none is quite like that of a step later
            var near = moment.Attacks.Count(attack => attack.Kind == kind) < SWARM ? NEAR : NEAR_IN_SWARM;
            if (!Array.Exists(around, then => then.Attacks.Exists(attack => attack.Kind == kind && isNear(attack.X - x) && isNear(attack.Y - y))))
                yield return string.Create(CultureInfo.InvariantCulture, $"{kind} at {x:0} {y:0}");

            bool isNear(float distance) => Math.Abs(distance) < near;
        }
    }
}
