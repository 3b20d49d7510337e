namespace Qvx.Assets;

/// <summary>Where an outline is solid: a few boxes in it, so that a figure hits where one sees it, and a little less.</summary>
static class Solid
{
    const int BANDS = 4, STEPS = 8;
    const float INSIDE = 0.92f, THIN = 9;

    /// <summary>Bands across its longer way, each as wide as the outline is all through the band.</summary>
    public static IEnumerable<Box> In(VectorPath outline)
    {
        var lines = flatten(outline);
        float left = lines.Min(line => line.X), right = lines.Max(line => line.X), top = lines.Min(line => line.Y), bottom = lines.Max(line => line.Y);
        var isTall = bottom - top >= right - left;
        var (from, to) = isTall ? (top, bottom) : (left, right);
        var band = (to - from) / BANDS;
        for (var i = 0; i < BANDS; i++)
        {
            var start = from + i * band;
            float low = float.MinValue, high = float.MaxValue;
            foreach (var part in new[] { 0.15f, 0.5f, 0.85f })
            {
                var (one, other) = widest(lines, start + band * part, isTall);
                (low, high) = (MathF.Max(low, one), MathF.Min(high, other));
            }
            var width = (high - low) * INSIDE;
            if (width < THIN) continue;
            var middle = (low + high) / 2;
            yield return isTall ? new Box(middle - width / 2, start, width, band) : new Box(start, middle - width / 2, band, width);
        }
    }

    /// <summary>The longest way within the outline along one line.</summary>
    static (float From, float To) widest(List<(float X, float Y, float ToX, float ToY)> lines, float at, bool isTall)
    {
        var crossings = new List<float>();
        foreach (var (x, y, toX, toY) in lines)
        {
            var (along, across, toAlong, toAcross) = isTall ? (y, x, toY, toX) : (x, y, toX, toY);
            if (along <= at != toAlong <= at) crossings.Add(across + (toAcross - across) * (at - along) / (toAlong - along));
        }
        crossings.Sort();
        (float From, float To) best = (0, 0);
        for (var i = 0; i + 1 < crossings.Count; i += 2)
            if (crossings[i + 1] - crossings[i] > best.To - best.From)
                best = (crossings[i], crossings[i + 1]);
        return best;
    }

    static List<(float X, float Y, float ToX, float ToY)> flatten(VectorPath path)
    {
        var lines = new List<(float, float, float, float)>();
        var p = path.Points;
        float x = 0, y = 0, startX = 0, startY = 0;
        var i = 0;
        void line(float toX, float toY)
        {
            lines.Add((x, y, toX, toY));
            (x, y) = (toX, toY);
        }
        foreach (var verb in path.Verbs)
        {
            if (verb == PathVerb.Close) line(startX, startY);
            else if (verb == PathVerb.Move) (x, y, startX, startY) = (p[i], p[i + 1], p[i], p[i + 1]);
            else if (verb == PathVerb.Line) line(p[i], p[i + 1]);
            else
            {
                // a curve with one handle is one with two
                var (fromX, fromY) = (x, y);
                var last = verb == PathVerb.Quad ? i + 2 : i + 4;
                var second = verb == PathVerb.Quad ? i : i + 2;
                for (var step = 1; step <= STEPS; step++)
                {
                    float t = step / (float)STEPS, r = 1 - t;
                    var (a, b, c, d) = verb == PathVerb.Quad ? (r * r, r * t, r * t, t * t) : (r * r * r, 3 * r * r * t, 3 * r * t * t, t * t * t);
                    line(a * fromX + b * p[i] + c * p[second] + d * p[last], a * fromY + b * p[i + 1] + c * p[second + 1] + d * p[last + 1]);
                }
            }
            i += verb switch { PathVerb.Move or PathVerb.Line => 2, PathVerb.Quad => 4, PathVerb.Cubic => 6, _ => 0 };
        }
        return lines;
    }
}
