namespace Qvx.Studio;

/// <summary>
/// Looks at every picture for light that can hurt: more than three flashes within a second over a quarter of any field, a ninth of the picture.
/// A flash is a change of a tenth of full brightness and back, unless both sides are bright. What merely moves through a field brightens and
/// darkens it in turn, here and there, and is none.
/// </summary>
sealed class FlashMeter
{
    public const int WIDTH = 192, HEIGHT = 108, MOST = 3;
    const int CELL = 4, COLUMNS = WIDTH / CELL, ROWS = HEIGHT / CELL;
    const int FIELD_COLUMNS = COLUMNS / 3, FIELD_ROWS = ROWS / 3, FIELDS = COLUMNS * ROWS;
    /// <summary>Steps that a change may take to count as one.</summary>
    const int TOGETHER = 5;

    readonly float[] extremes = new float[COLUMNS * ROWS];
    readonly int[] ways = new int[COLUMNS * ROWS], turnedAt = new int[COLUMNS * ROWS], fieldWays = new int[FIELDS];
    readonly Queue<int>[] changes = [.. Enumerable.Range(0, FIELDS).Select(_ => new Queue<int>())];
    /// <summary>Up to each cell, how many more have become brighter than darker.</summary>
    readonly int[,] sums = new int[COLUMNS + 1, ROWS + 1];
    int step;

    /// <summary>The most flashes that some field has had within the last second.</summary>
    /// <param name="steps">Since the last picture.</param>
    public int Look(float[] dots, int steps = 1)
    {
        step += steps;
        for (var y = 0; y < ROWS; y++)
            for (var x = 0; x < COLUMNS; x++)
            {
                var cell = y * COLUMNS + x;
                follow(cell, brightnessOf(dots, x * CELL, y * CELL));
                var isNew = turnedAt[cell] > 0 && turnedAt[cell] > step - TOGETHER;
                sums[x + 1, y + 1] = sums[x, y + 1] + sums[x + 1, y] - sums[x, y] + (isNew ? ways[cell] : 0);
            }
        var most = 0;
        for (var y = FIELD_ROWS; y <= ROWS; y++)
            for (var x = FIELD_COLUMNS; x <= COLUMNS; x++) most = Math.Max(most, flashesOf(x, y));
        return most;
    }

    static float brightnessOf(float[] dots, int left, int top)
    {
        var sum = 0f;
        for (var y = top; y < top + CELL; y++)
            for (var x = left; x < left + CELL; x++) sum += dots[y * WIDTH + x];
        return sum / (CELL * CELL);
    }

    void follow(int cell, float now)
    {
        var change = now - extremes[cell];
        // further the same way: the extreme moves along
        if (change * ways[cell] >= 0 && ways[cell] != 0)
        {
            extremes[cell] = now;
            return;
        }
        if (MathF.Abs(change) < Brightness.CHANGE || MathF.Min(now, extremes[cell]) >= Brightness.BRIGHT) return;
        (extremes[cell], ways[cell], turnedAt[cell]) = (now, Math.Sign(change), step);
    }

    /// <summary>Of the field that ends there.</summary>
    int flashesOf(int x, int y)
    {
        var field = (y - 1) * COLUMNS + x - 1;
        var sum = sums[x, y] - sums[x - FIELD_COLUMNS, y] - sums[x, y - FIELD_ROWS] + sums[x - FIELD_COLUMNS, y - FIELD_ROWS];
        var way = 4 * Math.Abs(sum) >= FIELD_COLUMNS * FIELD_ROWS ? Math.Sign(sum) : 0;
        if (way != 0 && way != fieldWays[field])
        {
            fieldWays[field] = way;
            changes[field].Enqueue(step);
        }
        while (changes[field].TryPeek(out var first) && first <= step - Host.STEPS_A_SECOND) changes[field].Dequeue();
        // there and back is one
        return changes[field].Count / 2;
    }
}
