namespace Qvx.Assets;

/// <summary>Where an outline is solid: a few boxes in it, so that a figure hits where one sees it, and a little less.</summary>
static class Solid
{
    const int BANDS = 4, STEPS = 8;
    const float INSIDE = 0.92f, THIN = 9, ENOUGH = 0.85f;

    /// <summary>Bands across its longer way, each as wide as the outline is all through it; as few as cover nearly as much as many.</summary>
    public static List<Box> In(VectorPath outline)
    {
        var lines = flatten(outline);
        var best = cut(lines, BANDS);
        for (var bands = 1; bands < BANDS; bands++)
            if (cut(lines, bands) is var fewer && area(fewer) > area(best) * ENOUGH)
                return fewer;
        return best;
    }

    /// <summary>Bands that follow the outline closely, for what is large.</summary>
    public static List<Box> Slices(VectorPath outline, int count) => cut(flatten(outline), count);

    /// <summary>The thickest line that stays in the boxes from end to end.</summary>
    public static (float Radius, (float X, float Y) From, (float X, float Y) To) Line(List<Box> boxes)
    {
        Box first = boxes[0], last = boxes[^1];
        var radius = boxes.Min(box => MathF.Min(box.Width, box.Height)) / 2;
        var isTall = boxes.Count > 1 ? last.Y >= first.Y + first.Height - 1 : first.Height > first.Width;
        return isTall
            ? (radius, (first.X + first.Width / 2, first.Y + radius), (last.X + last.Width / 2, last.Y + last.Height - radius))
            : (radius, (first.X + radius, first.Y + first.Height / 2), (last.X + last.Width - radius, last.Y + last.Height / 2));
    }

    static float area(List<Box> boxes) => boxes.Sum(box => box.Width * box.Height);

    static List<Box> cut(List<(float X, float Y, float ToX, float ToY)> lines, int bands)
    {
        float left = lines.Min(line => line.X), right = lines.Max(line => line.X), top = lines.Min(line => line.Y), bottom = lines.Max(line => line.Y);
        var isTall = bottom - top >= right - left;
        var (from, to) = isTall ? (top, bottom) : (left, right);
        var band = (to - from) / bands;
        var boxes = new List<Box>();
        for (var i = 0; i < bands; i++)
        {
            var start = from + i * band;
            float low = float.MinValue, high = float.MaxValue;
            foreach (var part in new[] { 0.12f, 0.5f, 0.88f })
            {
                var (one, other) = widest(lines, start + band * part, isTall);
                (low, high) = (MathF.Max(low, one), MathF.Min(high, other));
            }
            var width = (high - low) * INSIDE;
            if (width < THIN) continue;
            var middle = (low + high) / 2;
            boxes.Add(isTall ? new Box(middle - width / 2, start, width, band) : new Box(start, middle - width / 2, band, width));
        }
        return boxes;
    }

    /// <summary>The longest way within the outline along one line.</summary>
    static (float From, float To) widest(List<(float X, float Y, float ToX, float ToY)> lines, float at, bool isTall)
    {
        // outlines of many pieces overlap, and holes run the other way round
        var crossings = new List<(float Place, int Side)>();
        foreach (var (x, y, toX, toY) in lines)
        {
            var (along, across, toAlong, toAcross) = isTall ? (y, x, toY, toX) : (x, y, toX, toY);
            if (along <= at != toAlong <= at) crossings.Add((across + (toAcross - across) * (at - along) / (toAlong - along), along <= at ? 1 : -1));
        }
        crossings.Sort();
        (float From, float To) best = (0, 0);
        var (depth, from) = (0, 0f);
        foreach (var (place, side) in crossings)
        {
            if (depth == 0) from = place;
            depth += side;
            if (depth == 0 && place - from > best.To - best.From) best = (from, place);
        }
        return best;
    }

    /// <summary>That many points along all its lines, equally far apart.</summary>
    public static List<(float X, float Y)> Along(VectorPath outline, int count)
    {
        var lines = flatten(outline).ConvertAll(line => (Line: line, Length: MathF.Sqrt(MathF.Pow(line.ToX - line.X, 2) + MathF.Pow(line.ToY - line.Y, 2))));
        float step = lines.Sum(line => line.Length) / count, next = 0, passed = 0;
        var points = new List<(float, float)>();
        foreach (var ((x, y, toX, toY), length) in lines)
        {
            for (; next < passed + length && points.Count < count; next += step)
                points.Add((x + (toX - x) * (next - passed) / length, y + (toY - y) * (next - passed) / length));
            passed += length;
        }
        return points;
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
