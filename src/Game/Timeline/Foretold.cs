namespace Qvx.Game;

/// <summary>A band from a point into a direction, or a disc that moves; both hurt from one step to another.</summary>
public readonly record struct Threat(float X, float Y, float DX, float DY, float Radius, float Length, float From, float To, float Grows)
{
    /// <summary>Of a band, in radians a step.</summary>
    public float Turns { get; init; }
    /// <summary>Everything hurts but the disc.</summary>
    public bool IsOutside { get; init; }
    /// <summary>Of a band that moves across its own line, in units a step.</summary>
    public float Slides { get; init; }
    /// <summary>Of a band of beads, from one to the next.</summary>
    public float Apart { get; init; }

    /// <summary>From a point to its edge, so many steps from now; below 0 it is hit.</summary>
    public float distanceTo(float x, float y, float steps)
    {
        float dx = x - X, dy = y - Y, distance;
        if (Length > 0)
        {
            var (sin, cos) = Turns == 0 ? (0, 1) : StableMathF.SinCos(Turns * steps);
            float wayX = DX * cos - DY * sin, wayY = DX * sin + DY * cos;
            var along = dx * wayX + dy * wayY;
            if (along < -Radius || along > Length) return float.MaxValue;
            distance = MathF.Abs(dy * wayX - dx * wayY - Slides * steps);
            var toBead = Apart > 0 ? MathF.IEEERemainder(along, Apart) : 0;
            if (toBead != 0) distance = MathF.Sqrt(distance * distance + toBead * toBead);
        }
        else
        {
            dx -= DX * steps;
            dy -= DY * steps;
            distance = MathF.Sqrt(dx * dx + dy * dy);
        }
        var radius = Radius + Grows * MathF.Max(0, steps - From);
        return IsOutside ? radius - distance : distance - radius;
    }
}

/// <summary>Where spawns will hurt, as they say themselves. Steps count from now, angles are degrees.</summary>
public class Foretold
{
    /// <summary>How long to trust what sways or goes round.</summary>
    public const float SURE = 30;
    public const float FOREVER = float.MaxValue;

    public readonly List<Threat> threats = [];

    public void add(Threat threat) => threats.Add(threat);
    public void disc(float x, float y, float radius, float from, float to) => add(new(x, y, 0, 0, radius, 0, from, to, 0));
    public void flying(Actor actor, float radius) =>
        add(new(actor.px, actor.py, actor.physicComponent!.vx, actor.physicComponent.vy, radius, 0, 0, FOREVER, 0));

    public void band(float x, float y, float degrees, float radius, float from, float to, float turns = 0, float length = 2000)
    {
        var (sin, cos) = StableMathF.SinCos(degrees * MathF.PI / 180);
        add(new(x, y, cos, sin, radius, length, from, to, 0) { Turns = turns * MathF.PI / 180 });
    }

    /// <summary>Into both directions.</summary>
    public void both(float x, float y, float degrees, float radius, float from, float to, float length = 2000, float turns = 0)
    {
        band(x, y, degrees, radius, from, to, turns, length);
        band(x, y, degrees + 180, radius, from, to, turns, length);
    }

    /// <summary>Bars 100 apart, each 50 further back than the last.</summary>
    public void steps(float x, float y, float degrees, int first, int last, float from)
    {
        const int between = 3, lasts = 52;
        var (sin, cos) = StableMathF.SinCos(degrees * MathF.PI / 180);
        for (var i = first; i <= last; i++)
        {
            float across = i * 100, back = Math.Abs(i) * -50, start = from + Math.Abs(i) * between;
            band(x + across * sin + back * cos, y - across * cos + back * sin, degrees, 50, start, start + lasts);
        }
    }
}
