namespace Qvx.Studio;

/// <summary>
/// Looks for stripes that can hurt: more than five pairs of light and dark side by side, as broad as each other, for half a second. They may stand or lie,
/// lean or bend, or be rows of equal things. They may fill 40 % of the picture while they stand, and 25 % when they move.
/// </summary>
sealed class StripeMeter
{
    public const int MOST_STANDING = 40, MOST_MOVING = 25, WIDTH = 384, HEIGHT = 216, EVERY = 12;
    const int CELL = 8, COLUMNS = WIDTH / CELL, CELLS = COLUMNS * HEIGHT / CELL;
    const int LEAST_EDGES = 12, HALF_A_SECOND = 3, LEAST_CHANGED = 4;

    readonly float[] before = new float[WIDTH * HEIGHT];
    readonly bool[] isStriped = new bool[WIDTH * HEIGHT];
    readonly int[] striped = new int[CELLS], changed = new int[CELLS], stripedBefore = new int[CELLS];
    readonly int[] edges = new int[WIDTH];
    readonly int[] standing = new int[HALF_A_SECOND], moving = new int[HALF_A_SECOND];
    int looks = HALF_A_SECOND;

    /// <summary>Where stripes are now.</summary>
    public bool IsStriped(int x, int y) => isStriped[y * WIDTH + x];

    /// <summary>Five times a second. How much of the picture was covered all the time in the last half second, in percent.</summary>
    public (int Standing, int Moving) Look(float[] dots)
    {
        Array.Clear(isStriped);
        for (var y = 0; y < HEIGHT; y++) follow(dots, y * WIDTH, 1, WIDTH);
        for (var x = 0; x < WIDTH; x++) follow(dots, x, WIDTH, HEIGHT);
        striped.CopyTo(stripedBefore, 0);
        Array.Clear(striped);
        Array.Clear(changed);
        for (var dot = 0; dot < dots.Length; dot++)
        {
            var cell = dot / WIDTH / CELL * COLUMNS + dot % WIDTH / CELL;
            if (isStriped[dot]) striped[cell]++;
            if (MathF.Abs(dots[dot] - before[dot]) >= Brightness.CHANGE) changed[cell]++;
        }
        dots.CopyTo(before, 0);
        looks++;
        var (all, moved) = (0, 0);
        for (var cell = 0; cell < CELLS; cell++)
        {
            all += striped[cell];
            // what has only just come does not move yet
            if (changed[cell] >= LEAST_CHANGED && stripedBefore[cell] > 0) moved += striped[cell];
        }
        standing[looks % HALF_A_SECOND] = all * 100 / dots.Length;
        moving[looks % HALF_A_SECOND] = moved * 100 / dots.Length;
        return (standing.Min(), moving.Min());
    }

    /// <summary>Along a row or a column: marks what lies between edges that come as regularly as those of a fence.</summary>
    void follow(float[] dots, int first, int stride, int length)
    {
        var (count, way, extreme) = (0, 0, dots[first]);
        for (var at = 1; at < length; at++)
        {
            var now = dots[first + at * stride];
            var change = now - extreme;
            if (change * way > 0) extreme = now;
            else if (MathF.Abs(change) >= Brightness.CHANGE && MathF.Min(now, extreme) < Brightness.BRIGHT)
            {
                (extreme, way) = (now, Math.Sign(change));
                edges[count++] = at;
            }
        }
        for (int start = 0, edge = 3; edge <= count; edge++)
        {
            if (edge < count && isRegular(edge)) continue;
            if (edge - start >= LEAST_EDGES)
                for (var at = edges[start]; at < edges[edge - 1]; at++) isStriped[first + at * stride] = true;
            start = edge - 2;
        }
    }

    /// <summary>This pair is about as broad as the one before.</summary>
    bool isRegular(int edge)
    {
        var (pair, last) = (edges[edge] - edges[edge - 2], edges[edge - 1] - edges[edge - 3]);
        return Math.Abs(pair - last) <= 1 + Math.Min(pair, last) / 5;
    }
}
