namespace Qvx.Studio;

/// <summary>The other way round: large crimson in a picture where nothing hurts. Hems and hair of what does are too small to count.</summary>
sealed class HarmlessCrimson
{
    const int WIDTH = DangerPicture.WIDTH, HEIGHT = DangerPicture.HEIGHT;
    const float AROUND = 20;
    const int HEM = 3, LEAST = 700;

    readonly bool[] isLeft = new bool[DangerPicture.DOTS];

    /// <param name="shapes">All that hurts around this moment.</param>
    public HarmlessCrimson(DangerPicture picture, IReadOnlyList<HurtingShape> shapes)
    {
        var isHarmless = new bool[DangerPicture.DOTS];
        for (var dot = 0; dot < isHarmless.Length; dot++) isHarmless[dot] = !picture.IsCrimson(dot);
        foreach (var dot in new HurtingArea(shapes, AROUND).Dots) isHarmless[dot] = true;
        // whatever lies near to something else is a hem
        DangerPicture.Grow(isHarmless, isLeft, HEM);
        for (var dot = 0; dot < isLeft.Length; dot++) isLeft[dot] = !isLeft[dot];
        Largest = largest();
    }

    /// <summary>Its dots; empty if all is well.</summary>
    public List<int> Largest { get; }

    List<int> largest()
    {
        List<int> best = [];
        for (var first = 0; first < isLeft.Length; first++)
        {
            if (!isLeft[first]) continue;
            isLeft[first] = false;
            List<int> found = [first];
            for (var i = 0; i < found.Count; i++)
            {
                var dot = found[i];
                if (dot % WIDTH > 0) take(dot - 1);
                if (dot % WIDTH < WIDTH - 1) take(dot + 1);
                if (dot >= WIDTH) take(dot - WIDTH);
                if (dot < WIDTH * (HEIGHT - 1)) take(dot + WIDTH);
            }
            if (found.Count > Math.Max(best.Count, LEAST)) best = found;

            void take(int dot)
            {
                if (!isLeft[dot]) return;
                isLeft[dot] = false;
                found.Add(dot);
            }
        }
        return best;
    }
}
