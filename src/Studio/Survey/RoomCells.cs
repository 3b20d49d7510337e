/*
 * Holds a set of places as one 128-bit number a row, bit x being column x, so that sets are
 * joined, cut and grown a whole row at a time. A set starts empty or from Whole, and its
 * operations change it in place. Shapes are widened by the size of a hero and taken apart into
 * discs and boxes; these become a span of pixels for each row, which addRow turns into bits.
 */
using System.Numerics;

namespace Qvx.Studio;

/// <summary>The view as cells of ten pixels, a bit for each: sets of places that grow and shrink quickly.</summary>
sealed class RoomCells
{
    public const int COLUMNS = 128, ROWS = 72, CELL = 10;
    /// <summary>Heroes cannot come closer to the edge.</summary>
    const int BORDER = 2;

    readonly UInt128[] rows = new UInt128[ROWS];

    static readonly UInt128 INNER = bits(BORDER, COLUMNS - 1 - BORDER);

    /// <summary>Where a hero can be.</summary>
    public static RoomCells Whole()
    {
        var cells = new RoomCells();
        for (var y = BORDER; y < ROWS - BORDER; y++) cells.rows[y] = INNER;
        return cells;
    }

    public static int Places => (COLUMNS - 2 * BORDER) * (ROWS - 2 * BORDER);

    /// <summary>
    /// x must be from 0 to 127: the shift takes it modulo 128, so 128 would read column 0 instead
    /// of failing.
    /// </summary>
    public bool this[int x, int y] => (rows[y] >> x & 1) != 0;

    public int Count()
    {
        var count = 0;
        foreach (var row in rows) count += BitOperations.PopCount((ulong)row) + BitOperations.PopCount((ulong)(row >> 64));
        return count;
    }

    public void Clear() => Array.Clear(rows);
    /// <summary>
    /// Sets the border too, unlike Whole.
    /// </summary>
    public void Fill() => Array.Fill(rows, UInt128.MaxValue);
    public void Set(RoomCells other) => other.rows.CopyTo(rows, 0);

    public void Add(RoomCells other)
    {
        for (var y = 0; y < ROWS; y++) rows[y] |= other.rows[y];
    }

    public void Remove(RoomCells other)
    {
        for (var y = 0; y < ROWS; y++) rows[y] &= ~other.rows[y];
    }

    public void Keep(RoomCells other)
    {
        for (var y = 0; y < ROWS; y++) rows[y] &= other.rows[y];
    }

    /// <summary>By one cell: two steps of walking. Diagonals in turn, so that a spot becomes an octagon.</summary>
    public void Grow(bool hasDiagonals)
    {
        // Keeps the old row above, as rows[y - 1] is already grown by then; reading that instead
        // would smear a cell down the whole view.
        UInt128 above = 0;
        for (var y = 0; y < ROWS; y++)
        {
            UInt128 row = rows[y], below = y + 1 < ROWS ? rows[y + 1] : 0, near = above | below;
            rows[y] = row | row << 1 | row >> 1 | near | (hasDiagonals ? near << 1 | near >> 1 : 0);
            above = row;
        }
    }

    /// <summary>By one cell from each side. Beyond the view there is nothing.</summary>
    public void Shrink()
    {
        UInt128 above = 0;
        for (var y = 0; y < ROWS; y++)
        {
            // The sideways shifts work on cells that already have both vertical neighbours, so a
            // cell stays only if all nine around it are set: a block of 3 by 3 leaves its middle.
            UInt128 row = rows[y], column = above & row & (y + 1 < ROWS ? rows[y + 1] : 0);
            rows[y] = column & column << 1 & column >> 1;
            above = row;
        }
    }

    /// <summary>Every place where this shape hits a hero.</summary>
    public void Add(in HurtingShape shape)
    {
        if (shape.IsBox)
        {
            addBox(shape.X, shape.Y, shape.AX, shape.AY, shape.HalfLength + HurtingShape.HERO, shape.HalfWidth + HurtingShape.HERO);
            return;
        }
        float length = MathF.Sqrt(shape.AX * shape.AX + shape.AY * shape.AY), radius = shape.HalfWidth + HurtingShape.HERO;
        if (length < 0.3f)
        {
            // Too short to divide by its length below. The radius is the root of both squares, not
            // their sum: 30 and 40 would give 50.
            addDisc(shape.X, shape.Y, MathF.Sqrt(shape.HalfWidth * shape.HalfWidth + HurtingShape.HERO * HurtingShape.HERO));
            return;
        }
        addDisc(shape.X, shape.Y, radius);
        addDisc(shape.X + shape.AX, shape.Y + shape.AY, radius);
        addBox(shape.X + shape.AX / 2, shape.Y + shape.AY / 2, shape.AX / length, shape.AY / length, length / 2, radius);
    }

    void addDisc(float x, float y, float radius)
    {
        for (var row = rowAt(y - radius); row <= rowAt(y + radius); row++)
        {
            float dy = middle(row) - y, half = radius * radius - dy * dy;
            if (half > 0) addRow(row, x - MathF.Sqrt(half), x + MathF.Sqrt(half));
        }
    }

    void addBox(float x, float y, float ux, float uy, float halfLength, float halfWidth)
    {
        // How far the turned box extends up and down from its middle.
        var reach = MathF.Abs(uy) * halfLength + MathF.Abs(ux) * halfWidth;
        for (var row = rowAt(y - reach); row <= rowAt(y + reach); row++)
        {
            float dy = middle(row) - y, from = float.MinValue, to = float.MaxValue;
            // Each call narrows from and to by one pair of sides. With axis (1, 0) and half length
            // 50, this one leaves -50 to 50.
            clip(dy * uy, ux, halfLength);
            clip(dy * ux, -uy, halfWidth);
            if (from < to) addRow(row, x + from, x + to);

            // |start + slope * dx| <= half
            void clip(float start, float slope, float half)
            {
                if (MathF.Abs(slope) < 0.0001f)
                {
                    // The row runs along these sides, so it is inside them as a whole or not at
                    // all; this makes the span empty.
                    if (MathF.Abs(start) > half) to = float.MinValue;
                    return;
                }
                float a = (-half - start) / slope, b = (half - start) / slope;
                from = MathF.Max(from, MathF.Min(a, b));
                to = MathF.Min(to, MathF.Max(a, b));
            }
        }
    }

    /// <summary>
    /// Rows beyond the view end at its edge, so callers still test whether the shape reaches the
    /// middle of that row.
    /// </summary>
    static int rowAt(float y) => (int)Math.Clamp(y / CELL, 0, ROWS - 1);
    static float middle(int cell) => (cell + 0.5f) * CELL;

    /// <summary>The cells whose middle lies between.</summary>
    void addRow(int row, float from, float to)
    {
        // From 12 to 38 gives columns 1 to 3, with middles at 15, 25 and 35. The limits 128 and -1
        // leave first above last when a span lies wholly beside the view.
        int first = (int)MathF.Ceiling(Math.Clamp(from / CELL - 0.5f, 0, COLUMNS)), last = (int)MathF.Floor(Math.Clamp(to / CELL - 0.5f, -1, COLUMNS - 1));
        if (first <= last) rows[row] |= bits(first, last);
    }

    /// <summary>
    /// Both ends count: 2 to 4 gives binary 11100. A full row needs its own case, as a shift by 128
    /// is one by 0 and would give no bits.
    /// </summary>
    static UInt128 bits(int first, int last) => (last - first == COLUMNS - 1 ? UInt128.MaxValue : (UInt128.One << last - first + 1) - 1) << first;
}
