/*
 * Gathers the outlines of attacks as line segments and draws them once a step. Attackers report
 * circles and rectangles into now, and draw paints these, then repeats from before what belongs to
 * attackers that were silent this time. It ends by exchanging the two lists, so it has to run once
 * in each step, after the attacks. The method clear drops both lists.
 */
using System.Numerics;

namespace Qvx.Studio;

/// <summary>Outlines what hurts, whether art or code says so. Many circles attack on every second step only, so they stay for one more.</summary>
sealed class GalleryShapes : IAttackWitness
{
    const int CORNERS = 24;
    const float WIDTH = 4;

    static readonly Tint COLOUR = Tint.Rgb(0xFFFF00);

    List<(Actor By, Vector2 From, Vector2 To)> now = [], before = [];
    readonly HashSet<Actor> attackers = [];

    public void clear()
    {
        now.Clear();
        before.Clear();
    }

    /// <summary>With the way that it makes in this step.</summary>
    public void circle(Actor attacker, float x, float y, float radius, float vx, float vy)
    {
        // Corner 0 and corner 24 lie at the same angle, which closes the ring.
        var last = corner(0);
        for (var i = 1; i <= CORNERS; i++)
        {
            var next = corner(i);
            now.Add((attacker, last, next));
            last = next;
        }

        Vector2 corner(int i)
        {
            // Corners that face the motion are shifted by the whole velocity, the others stay.
            // With radius 40 and velocity (10, 0) the outline reaches from x - 40 to x + 50; at
            // rest it is a plain circle.
            float cos = MyMath.myCos(i * 360f / CORNERS), sin = MyMath.mySin(i * 360f / CORNERS), ahead = cos * vx + sin * vy > 0 ? 1 : 0;
            return new(x + radius * cos + ahead * vx, y + radius * sin + ahead * vy);
        }
    }

    public void rectangle(Actor attacker, float x, float y, float scaleX, float scaleY, float rot)
    {
        // A scale of 1 means a side of 50, so a scale of 6 gives 300.
        const float half = 25;
        float cos = MyMath.myCos(rot), sin = MyMath.mySin(rot);
        Vector2 middle = new(x, y), wide = half * scaleX * new Vector2(cos, sin), high = half * scaleY * new Vector2(-sin, cos);
        ReadOnlySpan<Vector2> corners = [middle - wide - high, middle + wide - high, middle + wide + high, middle - wide + high];
        for (var i = 0; i < corners.Length; i++) now.Add((attacker, corners[i], corners[(i + 1) % corners.Length]));
    }

    public void rectangle(Actor attacker, RectangleLines lines)
    {
        foreach (var line in (ReadOnlySpan<Line>)[lines.l1, lines.l2, lines.l3, lines.l4])
            now.Add((attacker, new(line.x1, line.y1), new(line.x2, line.y2)));
    }

    public void draw(Action<Vector2, Vector2, float, Tint> line)
    {
        attackers.Clear();
        foreach (var (by, from, to) in now)
        {
            attackers.Add(by);
            line(from, to, WIDTH, COLOUR);
        }
        // Needs the finished set from the loop above. Old lines of a destroyed attacker, or of one
        // that has new lines, are left out.
        foreach (var (by, from, to) in before)
            if (!by.destroyed && !attackers.Contains(by))
                line(from, to, WIDTH, COLOUR);
        (now, before) = (before, now);
        // After the exchange this is the older list, so lines of two steps ago go and its storage
        // is used again.
        now.Clear();
    }
}
