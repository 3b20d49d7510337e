/*
 * Hands out rectangles of a fixed page and merges them again when they come back. TryTake picks
 * the free room with the tightest fit, cuts the piece from its top left corner and returns up to
 * two rests to the list. GiveBack must get the same box that was taken, as neither its position
 * nor its size is checked.
 */
namespace Qvx.Engine;

/// <summary>Finds room on a page and takes it back. What is free is kept as boxes: cut where something moves in, joined when it leaves.</summary>
sealed class RoomPacker(int pageWidth, int pageHeight)
{
    readonly record struct Room(int X, int Y, int Width, int Height);

    readonly List<Room> free = [new(0, 0, pageWidth, pageHeight)];
    int taken;

    public bool IsEmpty => taken == 0;

    public bool TryTake(int width, int height, out int x, out int y)
    {
        x = y = 0;
        var best = tightest(width, height);
        if (best < 0) return false;
        var room = free[best];
        free.RemoveAt(best);
        (x, y) = (room.X, room.Y);
        int right = room.Width - width, below = room.Height - height;
        // the larger rest stays in one piece
        var isAcross = right < below;
        // Taking 30 by 20 from a room of 100 by 50 leaves 70 and 30, so the right rest is 70 by 50
        // and the lower one 30 by 30.
        add(new(x + width, y, right, isAcross ? height : room.Height));
        add(new(x, y + height, isAcross ? room.Width : width, below));
        taken++;
        return true;
    }

    public void GiveBack(int x, int y, int width, int height)
    {
        taken--;
        // With nothing taken the whole page is one room again, whatever cuts the joins could not
        // undo.
        if (IsEmpty)
        {
            free.Clear();
            free.Add(new(0, 0, pageWidth, pageHeight));
            return;
        }
        var room = new Room(x, y, width, height);
        for (var i = 0; i < free.Count; i++)
            if (tryJoin(room, free[i], out var both))
            {
                room = both;
                free.RemoveAt(i);
                // The grown room may now fit one passed earlier, so the search starts over; each
                // join shortens the list, so it ends.
                i = -1;
            }
        free.Add(room);
    }

    /// <summary>Where the least is left along one side.</summary>
    int tightest(int width, int height)
    {
        var (best, least) = (-1, int.MaxValue);
        for (var i = 0; i < free.Count; i++)
        {
            int right = free[i].Width - width, below = free[i].Height - height;
            if (right < 0 || below < 0 || Math.Min(right, below) >= least) continue;
            (best, least) = (i, Math.Min(right, below));
        }
        return best;
    }

    void add(Room room)
    {
        if (room.Width > 0 && room.Height > 0) free.Add(room);
    }

    static bool tryJoin(Room one, Room other, out Room both)
    {
        // Only boxes that share a whole side join, so the result is again a box and covers nothing
        // else.
        var isBeside = one.Y == other.Y && one.Height == other.Height && (one.X + one.Width == other.X || other.X + other.Width == one.X);
        var isAbove = one.X == other.X && one.Width == other.Width && (one.Y + one.Height == other.Y || other.Y + other.Height == one.Y);
        both = new(Math.Min(one.X, other.X), Math.Min(one.Y, other.Y), isBeside ? one.Width + other.Width : one.Width,
            isAbove ? one.Height + other.Height : one.Height);
        return isBeside || isAbove;
    }
}
