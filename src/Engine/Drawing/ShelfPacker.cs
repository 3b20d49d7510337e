/*
 * Splits a square page into shelves that lie one below the other without holes, and hands out
 * stretches of them from left to right. TryTake picks the lowest shelf with room, cutting it to
 * height first if it is empty; GiveBack returns the stretch and merges empty shelves again. Only
 * free stretches are stored, so the caller must keep x, y and width of what it took.
 */
namespace Qvx.Engine;

/// <summary>Finds room on a square page and takes it back: rows of shelves, each as high as what stands on it.</summary>
sealed class ShelfPacker(int size)
{
    const int STEP = 8;

    sealed class Shelf(int y, int height, int width)
    {
        public readonly int Y = y;
        public int Height = height;
        /// <summary>Free stretches from left to right.</summary>
        public readonly List<(int X, int Width)> Gaps = [(0, width)];
        /// <summary>
        /// A full shelf has no gaps at all, so the count is tested before the first gap is read.
        /// </summary>
        public bool IsEmpty(int width) => Gaps.Count == 1 && Gaps[0].Width == width;
    }

    readonly List<Shelf> shelves = [new(0, size, size)];

    public bool IsEmpty => shelves.Count == 1 && shelves[0].IsEmpty(size);

    public bool TryTake(int width, int height, out int x, out int y)
    {
        x = y = 0;
        // standing on a shelf much higher than itself would waste the room above
        var best = lowest(width, height, height * 2);
        // For a height of 20, a used shelf 48 high is passed over at first, since 48 > 40, and is
        // taken only here.
        if (best < 0) best = lowest(width, height, size);
        if (best < 0) return false;
        var shelf = shelves[best];
        if (shelf.IsEmpty(size)) cut(best, height);
        var gap = shelf.Gaps.FindIndex(gap => gap.Width >= width);
        (x, var free) = shelf.Gaps[gap];
        if (free == width) shelf.Gaps.RemoveAt(gap);
        else shelf.Gaps[gap] = (x + width, free - width);
        y = shelf.Y;
        return true;
    }

    public void GiveBack(int x, int y, int width)
    {
        // The y is enough to find the shelf, because a shelf in use keeps its place.
        var index = shelves.FindIndex(shelf => shelf.Y == y);
        var gaps = shelves[index].Gaps;
        var at = gaps.FindIndex(gap => gap.X > x);
        if (at < 0) at = gaps.Count;
        gaps.Insert(at, (x, width));
        // The right neighbour goes first: joining the left one would remove the entry at this
        // index.
        join(gaps, at);
        join(gaps, at - 1);
        if (shelves[index].IsEmpty(size)) joinShelves(index);
    }

    int lowest(int width, int height, int highest)
    {
        var best = -1;
        for (var i = 0; i < shelves.Count; i++)
        {
            var shelf = shelves[i];
            if (height > shelf.Height || best >= 0 && shelves[best].Height <= shelf.Height) continue;
            // An empty shelf may be of any height, as TryTake cuts it down.
            if (shelf.Height > highest && !shelf.IsEmpty(size)) continue;
            if (shelf.Gaps.Exists(gap => gap.Width >= width)) best = i;
        }
        return best;
    }

    /// <summary>Leaves the rest of an empty shelf as another one below.</summary>
    void cut(int index, int height)
    {
        var shelf = shelves[index];
        // A height of 13 becomes 16, so that pieces a little higher can stand here later.
        height = Math.Min(shelf.Height, (height + STEP - 1) / STEP * STEP);
        if (height < shelf.Height) shelves.Insert(index + 1, new Shelf(shelf.Y + height, shelf.Height - height, size));
        shelf.Height = height;
    }

    static void join(List<(int X, int Width)> gaps, int left)
    {
        if (left < 0 || left + 1 >= gaps.Count || gaps[left].X + gaps[left].Width != gaps[left + 1].X) return;
        gaps[left] = (gaps[left].X, gaps[left].Width + gaps[left + 1].Width);
        gaps.RemoveAt(left + 1);
    }

    void joinShelves(int index)
    {
        // Taking in the shelf below first leaves index valid for the step upwards.
        if (index + 1 < shelves.Count && shelves[index + 1].IsEmpty(size))
        {
            shelves[index].Height += shelves[index + 1].Height;
            shelves.RemoveAt(index + 1);
        }
        if (index == 0 || !shelves[index - 1].IsEmpty(size)) return;
        shelves[index - 1].Height += shelves[index].Height;
        shelves.RemoveAt(index);
    }
}
