namespace Qvx.Assets;

/// <summary>A land that has lost its corner does not lie flat: one end of it is rolled up like a shaving. When the corner comes home, it rolls out.</summary>
static class CurlArt
{
    const int POINTS = 44, PICTURES = 14, AHEAD = 30;
    /// <summary>How far it is rolled, in degrees, how much of the land, and how much longer it seems there.</summary>
    const float ROLLED = 300, SHARE = 0.54f, LONGER = 3, UNSEEN = 0.001f;

    /// <summary>
    /// On the top of a land, an ellipse around that place; with a negative <paramref name="rx"/> its left end. Once flat, it is as if it had never been.
    /// </summary>
    /// <param name="curls">Flat until then, it rolls up on the way to <paramref name="from"/>. By itself it is rolled up when it comes.</param>
    public static void Draw(Symbol scene, float x, float y, float rx, float ry, int from, int rolls, int flat, uint top, uint below, int curls = -1)
    {
        float half = MathF.Abs(rx), start = half * (1 - SHARE);
        if (curls < 0) curls = from;
        var end = new VectorShape(Outline.Ellipse(half, ry)) { Fill = below, Within = Outline.Bar(start, -ry, half - start, 2 * ry) };
        for (var i = 0; i < PICTURES; i++)
        {
            int curlsAt(int picture) => from - (from - curls) * picture / PICTURES;
            int rollsAt(int picture) => rolls + (flat - rolls) * picture / PICTURES;
            var picture = scene.Put(roll(new Sketch().Add(end), half, ry, i / (float)PICTURES, top)).At(x, y).Scale(MathF.Sign(rx), 1);
            // each is there for a moment only: unseen, it gets its fine pixels before
            picture.During(Math.Max(1, curlsAt(i + 1) - AHEAD), rollsAt(i + 1) - 1).Alpha(UNSEEN).Hold(curlsAt(i + 1)).Alpha(1);
            if (i > 0) picture.Hold(curlsAt(i)).Alpha(UNSEEN).Hold(rollsAt(i)).Alpha(1);
        }
    }

    /// <summary>Seen a little from above: of what stands one sees the edge, and of what has turned over its paper side.</summary>
    static Sketch roll(Sketch sketch, float half, float ry, float way, uint top)
    {
        var start = half * (1 - SHARE);
        var line = new (float X, float Y, float High, float Turn)[POINTS + 1];
        float x = start - 2, y = 0, step = half * SHARE / POINTS;
        for (var i = 0; i <= POINTS; i++)
        {
            var left = i - way * (POINTS + 1);
            float curled = Math.Clamp(left / 6, 0, 1), turn = MathF.Max(0, left) * ROLLED / POINTS, end = MathF.Min(1, (start + i * step) / half);
            var high = ry * MathF.Sqrt(1 - end * end);
            line[i] = (x, y, high + (ry * 0.62f - high) * curled, turn);
            var (sin, cos) = MathF.SinCos(turn * MathF.PI / 180);
            x += cos * step * (1 + (LONGER - 1) * curled);
            y -= sin * step * (1 + (LONGER - 1) * curled);
        }
        // what is higher hides what is lower
        foreach (var (from, to, colour) in new[]
        {
            (262f, 400f, Land.Mix(top, Palette.Ink, 0.3f)), (0, 50, top), (42, 98, Land.Mix(top, Palette.Ink, 0.16f)), (206, 274, Palette.CreamEdge),
            (82, 130, Palette.CreamEdge), (120, 216, Palette.Cream),
        })
        {
            var band = Array.FindAll(line, point => point.Turn >= from && point.Turn <= to);
            if (band.Length < 2) continue;
            var path = new VectorPath().MoveTo(band[0].X, band[0].Y - band[0].High);
            foreach (var point in band.AsSpan(1)) path.LineTo(point.X, point.Y - point.High);
            foreach (var point in band.Reverse()) path.LineTo(point.X, point.Y + point.High);
            sketch.Fill(path.Close(), colour);
        }
        return sketch;
    }
}
