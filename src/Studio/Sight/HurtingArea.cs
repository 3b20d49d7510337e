namespace Qvx.Studio;

/// <summary>The dots of a picture on which an attack hurts, a little less far than it does: nobody sees a few dots.</summary>
sealed class HurtingArea
{
    const int WIDTH = DangerPicture.WIDTH, HEIGHT = DangerPicture.HEIGHT, SMALLER = 3, HERO = 4, EDGE = 10;
    /// <summary>Shapes side by side leave no gap.</summary>
    const float TOGETHER = 2, PART = DangerPicture.PART;

    readonly int left, top, wide, high;
    /// <summary>How many dots from the edge of all that hurts, up to 1 more than counts; 0 is outside.</summary>
    readonly byte[] depths;
    readonly List<int> core = [];

    /// <param name="grown">By so much of the view, for what moves.</param>
    public HurtingArea(IReadOnlyList<HurtingShape> shapes, float grown = 0)
    {
        float right = 0, bottom = 0, minX = Canvas.WIDTH, minY = Canvas.HEIGHT;
        foreach (var shape in shapes)
        {
            var bounds = shape.Bounds;
            (minX, minY) = (MathF.Min(minX, bounds.X - grown), MathF.Min(minY, bounds.Y - grown));
            (right, bottom) = (MathF.Max(right, bounds.Right + grown), MathF.Max(bottom, bounds.Bottom + grown));
        }
        left = Math.Max(0, (int)(minX / PART) - 1);
        top = Math.Max(0, (int)(minY / PART) - 1);
        wide = Math.Max(0, Math.Min(WIDTH, (int)(right / PART) + 2) - left);
        high = Math.Max(0, Math.Min(HEIGHT, (int)(bottom / PART) + 2) - top);
        depths = new byte[wide * high];
        foreach (var shape in shapes) fill(shape, grown);
        for (var i = 0; i < SMALLER; i++) erode((byte)(i + 1));
        for (var dot = 0; dot < depths.Length; dot++)
            if (depths[dot] > SMALLER)
                core.Add(dot);
        // nothing is left of a thin line
        if (core.Count > 0) return;
        for (var dot = 0; dot < depths.Length; dot++)
            if (depths[dot] > 0)
                core.Add(dot);
    }

    public int Size => core.Count;
    public IEnumerable<int> Dots => core.Select(inPicture);

    public float PartOf(Func<int, bool> isSeen) => core.Count == 0 ? 0 : (float)core.Count(dot => isSeen(inPicture(dot))) / core.Count;

    /// <summary>What one reaches from outside without touching anything, as dots of the picture. It counts where a hero has room.</summary>
    public int[] Open(DangerPicture picture)
    {
        var (ways, isKnown) = (new Stack<int>(), new bool[depths.Length]);
        for (var dot = 0; dot < depths.Length; dot++)
            if (depths[dot] == 0)
                enter(dot);
        while (ways.TryPop(out var dot))
        {
            if (dot % wide > 0) enter(dot - 1);
            if (dot % wide < wide - 1) enter(dot + 1);
            if (dot >= wide) enter(dot - wide);
            if (dot < depths.Length - wide) enter(dot + wide);
        }
        return [.. core.Where(dot => isBroad(dot % wide, dot / wide)).Select(inPicture).Where(isInside)];

        bool isBroad(int x, int y)
        {
            for (var j = Math.Max(0, y - HERO); j <= Math.Min(high - 1, y + HERO); j++)
                for (var i = Math.Max(0, x - HERO); i <= Math.Min(wide - 1, x + HERO); i++)
                    if (!isKnown[j * wide + i])
                        return false;
            return true;
        }

        void enter(int dot)
        {
            if (isKnown[dot] || picture.IsThing(inPicture(dot))) return;
            isKnown[dot] = true;
            ways.Push(dot);
        }
    }

    /// <summary>Nobody stands at the very edge.</summary>
    static bool isInside(int dot) => dot % WIDTH is >= EDGE and < WIDTH - EDGE && dot / WIDTH is >= EDGE and < HEIGHT - EDGE;

    int inPicture(int dot) => (top + dot / wide) * WIDTH + left + dot % wide;

    void fill(HurtingShape shape, float grown)
    {
        var bounds = shape.Bounds;
        int fromX = Math.Max(0, (int)((bounds.X - grown) / PART) - left), toX = Math.Min(wide - 1, (int)((bounds.Right + grown) / PART) - left);
        int fromY = Math.Max(0, (int)((bounds.Y - grown) / PART) - top), toY = Math.Min(high - 1, (int)((bounds.Bottom + grown) / PART) - top);
        for (var y = fromY; y <= toY; y++)
            for (var x = fromX; x <= toX; x++)
                if (shape.DepthAt((left + x) * PART, (top + y) * PART) > -grown - TOGETHER)
                    depths[y * wide + x] = SMALLER + 1;
    }

    /// <summary>Takes a dot off all around. The view may go on beyond its edge, and so do attacks.</summary>
    void erode(byte depth)
    {
        for (var y = 0; y < high; y++)
            for (var x = 0; x < wide; x++)
            {
                ref var dot = ref depths[y * wide + x];
                if (dot <= depth) continue;
                if (x > 0 && depths[y * wide + x - 1] < depth || x < wide - 1 && depths[y * wide + x + 1] < depth
                    || y > 0 && depths[(y - 1) * wide + x] < depth || y < high - 1 && depths[(y + 1) * wide + x] < depth) dot = depth;
            }
    }
}
