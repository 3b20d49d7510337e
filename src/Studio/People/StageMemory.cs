namespace Qvx.Studio;

/// <summary>A recording as people look at it: where each figure hurts at a moment, also before and after now.</summary>
sealed class StageMemory
{
    readonly StageRecord stage;
    /// <summary>For each figure its shapes, and for each step from its first one on where they begin.</summary>
    readonly HurtingShape[][] shapes;
    readonly int[][] starts;
    /// <summary>Figures that can be seen or still hurt, for each tenth of a second.</summary>
    readonly int[][] around;

    const int SLICE = 6;

    public StageMemory(StageRecord stage)
    {
        this.stage = stage;
        var figures = stage.Figures;
        var lists = new List<HurtingShape>[figures.Count];
        starts = new int[figures.Count][];
        for (var i = 0; i < figures.Count; i++)
        {
            lists[i] = [];
            starts[i] = figures[i].LastHurt < 0 ? [] : new int[figures[i].LastHurt - figures[i].FirstHurt + 2];
        }
        for (var step = 0; step < stage.Steps; step++)
            foreach (ref readonly var shape in stage.At(step))
            {
                lists[shape.Figure].Add(shape);
                starts[shape.Figure][step - figures[shape.Figure].FirstHurt + 1] = lists[shape.Figure].Count;
            }
        shapes = [.. lists.Select(list => list.ToArray())];
        foreach (var start in starts)
            for (var i = 1; i < start.Length; i++)
                start[i] = Math.Max(start[i], start[i - 1]);
        var slices = Enumerable.Range(0, stage.Steps / SLICE + 1).Select(_ => new List<int>()).ToArray();
        for (var i = 0; i < figures.Count; i++)
            if (figures[i].LastHurt >= 0)
                for (var slice = figures[i].Shown / SLICE; slice <= Math.Min(slices.Length - 1, figures[i].LastHurt / SLICE); slice++)
                    slices[slice].Add(i);
        around = [.. slices.Select(slice => slice.ToArray())];
    }

    public StageRecord Stage => stage;
    public int[] Around(int step) => around[Math.Min(step / SLICE, around.Length - 1)];

    /// <summary>Some attack every second step only.</summary>
    public ReadOnlySpan<HurtingShape> At(int figure, int step)
    {
        var start = starts[figure];
        var at = step - stage.Figures[figure].FirstHurt;
        if (at < 0 || at > start.Length - 1) return [];
        var first = start[Math.Max(0, at - 1)];
        return shapes[figure].AsSpan(first, start[Math.Min(at + 1, start.Length - 1)] - first);
    }

    public ReadOnlySpan<HurtingShape> First(int figure) => shapes[figure].AsSpan(0, starts[figure][1]);
}
