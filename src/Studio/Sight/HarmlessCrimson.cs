namespace Qvx.Studio;

/// <summary>The other way round: large crimson in a picture where nothing hurts. Hems, hair and half a head of what does are no fault.</summary>
sealed class HarmlessCrimson
{
    const int WIDTH = DangerPicture.WIDTH, HEIGHT = DangerPicture.HEIGHT;
    const float AROUND = 20;
    const int HEM = 3, LEAST = 700;

    /// <summary>So much of a whole card hurts: then one sees that it is dangerous.</summary>
    const float ENOUGH = 0.25f;

    /// <param name="shapes">All that hurts around this moment.</param>
    public HarmlessCrimson(DangerPicture picture, IReadOnlyList<HurtingShape> shapes)
    {
        bool[] isHurting = new bool[DangerPicture.DOTS], isLeft = new bool[DangerPicture.DOTS], isWhole = new bool[DangerPicture.DOTS];
        foreach (var dot in new HurtingArea(shapes, AROUND).Dots) isHurting[dot] = true;
        // whatever lies near to something else is a hem
        for (var dot = 0; dot < isLeft.Length; dot++) isWhole[dot] = isHurting[dot] || !picture.IsBright(dot);
        DangerPicture.Grow(isWhole, isLeft, HEM);
        for (var dot = 0; dot < isLeft.Length; dot++) (isLeft[dot], isWhole[dot]) = (!isLeft[dot], picture.IsBright(dot));
        for (var dot = 0; dot < isLeft.Length; dot++)
        {
            if (!isLeft[dot]) continue;
            var found = take(isLeft, dot);
            if (found.Count <= Math.Max(Largest.Count, LEAST)) continue;
            var card = take(isWhole, dot);
            if (card.Count(part => isHurting[part]) < card.Count * ENOUGH) Largest = found;
        }
    }

    /// <summary>Its dots; empty if all is well.</summary>
    public List<int> Largest { get; } = [];

    /// <summary>All that is joined to it.</summary>
    static List<int> take(bool[] from, int first)
    {
        List<int> found = [];
        add(first);
        for (var i = 0; i < found.Count; i++)
        {
            var dot = found[i];
            if (dot % WIDTH > 0) add(dot - 1);
            if (dot % WIDTH < WIDTH - 1) add(dot + 1);
            if (dot >= WIDTH) add(dot - WIDTH);
            if (dot < WIDTH * (HEIGHT - 1)) add(dot + WIDTH);
        }
        return found;

        void add(int dot)
        {
            if (!from[dot]) return;
            from[dot] = false;
            found.Add(dot);
        }
    }
}
