using System.Globalization;

namespace Qvx.Studio;

/// <summary>A level played twice: once to learn when something strikes, and again with pictures of just these moments.</summary>
sealed class SightRecord
{
    const int LATER = 8, BEFORE = 30, PAUSE = 12;
    /// <summary>Pictures take time: what strikes at nearly the same moment shares one.</summary>
    const int EVERY = 6;
    const float GROWN = 20, FROM_EDGE = 90;
    const int SMALL = 20, LARGE = 1000, MOST_OPEN = 60;
    const float LEAST_SOLID = 0.45f, LEAST_HATCHED = 0.05f, LEAST_KNOWN = 0.2f;

    readonly StageRecord stage;
    readonly Dictionary<string, int> saved = [];
    readonly string? shots;

    public List<Strike> Strikes { get; } = [];
    public List<(int Step, int Size)> Harmless { get; } = [];
    public int Pictures { get; private set; }

    public SightRecord(ModelStoryCheckpoint level, bool isHard, string? shots)
    {
        this.shots = shots;
        EffectShakeConstant.areOff = true;
        stage = StageRecord.Play(level, isHard);
        findStrikes();
        var moments = Strikes.SelectMany(strike => new[] { (strike.Looked, strike), (strike.Marked, strike) }).Where(moment => moment.Item1 >= 0)
            .ToLookup(moment => moment.Item1, moment => moment.strike);
        StageRecord.Play(level, isHard, look: (host, record) =>
        {
            var step = record.Steps - 1;
            if (!moments.Contains(step)) return;
            Pictures++;
            var picture = DangerPicture.Take(host, record.View);
            foreach (var strike in moments[step])
                if (step == strike.Looked) lookAt(strike, picture);
                else lookBefore(strike, picture);
            lookForHarmless(step, picture);
        });
        EffectShakeConstant.areOff = false;
    }

    void lookAt(Strike strike, DangerPicture picture)
    {
        var open = strike.Area.Open(picture);
        (strike.Solid, strike.Open) = (strike.Area.PartOf(picture.IsSolid), open.Length);
        if (IsUnseen(strike)) show(strike, picture, open, "unseen");
        else if (IsOpen(strike)) show(strike, picture, open, "open");
    }

    void lookForHarmless(int step, DangerPicture picture)
    {
        const int around = 5;
        var shapes = new List<HurtingShape>();
        for (var at = Math.Max(0, step - around); at <= step + around && at < stage.Steps; at++) shapes.AddRange(stage.At(at));
        var found = new HarmlessCrimson(picture, shapes).Largest;
        if (found.Count == 0) return;
        Harmless.Add((step, found.Count));
        show(step, "crimson", picture, shapes, found, "harmless");
    }

    void lookBefore(Strike strike, DangerPicture picture)
    {
        var area = new HurtingArea(strike.Shapes, GROWN);
        (strike.Hatched, strike.Known) = (area.PartOf(picture.IsHatched), area.PartOf(picture.IsSolid));
        if (IsUnmarked(strike)) show(strike, picture, [], "unmarked");
    }

    public static bool IsUnseen(Strike strike) => strike.Solid < LEAST_SOLID;
    public static bool IsOpen(Strike strike) => strike.Open > MOST_OPEN;
    public static bool IsUnmarked(Strike strike) =>
        strike.Hatched < LEAST_HATCHED && strike.Known < LEAST_KNOWN;

    /// <summary>A sentence for each kind of fault, with the first and worst.</summary>
    public IEnumerable<string> Problems()
    {
        foreach (var kind in Strikes.GroupBy(strike => strike.Kind))
        {
            if (kind.Where(IsUnseen).ToArray() is { Length: > 0 } unseen)
                yield return $"{kind.Key} hits, and is not seen: {times(unseen, strike => $"{strike.Solid:0%}")}";
            if (kind.Where(strike => !IsUnseen(strike) && IsOpen(strike)).ToArray() is { Length: > 0 } open)
                yield return $"{kind.Key} hits beside what is drawn: {times(open, strike => $"{strike.Open * DangerPicture.PART * DangerPicture.PART:0} dots")}";
            if (kind.Where(IsUnmarked).ToArray() is { Length: > 0 } unmarked)
                yield return $"{kind.Key} strikes without a mark: {times(unmarked, strike => $"{strike.Hatched:0%}")}";
        }
    }

    public string HarmlessTimes => string.Join(", ", Harmless.Select(found => $"{stage.MsAt(found.Step) / 1000:0.0} s ({found.Size})"));

    string times(Strike[] strikes, Func<Strike, string> value) => string.Join(", ", strikes.Take(12).Select(strike =>
        string.Create(CultureInfo.InvariantCulture, $"{stage.MsAt(strike.Begins) / 1000:0.0} s ({value(strike)})")))
        + (strikes.Length > 12 ? $" and {strikes.Length - 12} more" : "");

    public string Name => stage.Name;

    void findStrikes()
    {
        var last = new Dictionary<int, int>();
        for (var step = 0; step < stage.Steps; step++)
            foreach (var figure in figuresAt(step))
            {
                if (!last.TryGetValue(figure, out var before) || before < step - PAUSE) add(figure, step);
                last[figure] = step;
            }
    }

    void add(int figure, int step)
    {
        int looked = step, wanted = (step + LATER + EVERY - 1) / EVERY * EVERY;
        for (var later = step; later <= wanted && later < stage.Steps; later++)
            if (figuresAt(later).Contains(figure))
                looked = later;
        HurtingShape[] shapes = [.. stage.At(looked).ToArray().Where(shape => shape.Figure == figure)];
        var strike = new Strike
        {
            Figure = figure, Kind = stage.Figures[figure].Kind, Begins = step, Looked = looked, Marked = (step - BEFORE) / EVERY * EVERY,
            Shapes = shapes, Area = new HurtingArea(shapes),
        };
        if (strike.Area.Size < SMALL) return;
        // survey sees whether small ones come out of nothing, and whoever comes in at the edge is seen coming
        if (strike.Area.Size < LARGE || strike.Reach < FROM_EDGE) strike.Marked = -1;
        Strikes.Add(strike);
    }

    /// <summary>Those that hurt somewhere in the view.</summary>
    HashSet<int> figuresAt(int step)
    {
        const float least = 30;
        var figures = new HashSet<int>();
        foreach (ref readonly var shape in stage.At(step))
            if (shape.Bounds is var box && box.Right > least && box.Bottom > least && box.X < Canvas.WIDTH - least && box.Y < Canvas.HEIGHT - least)
                figures.Add(shape.Figure);
        return figures;
    }

    void show(Strike strike, DangerPicture picture, int[] open, string what) => show(strike.Begins, strike.Kind, picture, strike.Shapes, open, what);

    void show(int step, string kind, DangerPicture picture, IReadOnlyCollection<HurtingShape> shapes, IEnumerable<int> dots, string what)
    {
        const int most = 3;
        if (shots == null || (saved[kind + what] = saved.GetValueOrDefault(kind + what) + 1) > most) return;
        var copy = new PixelImage(DangerPicture.WIDTH, DangerPicture.HEIGHT);
        picture.Picture.CopyTo(copy, 0, 0);
        for (var dot = 0; dot < DangerPicture.DOTS; dot++)
        {
            float x = dot % DangerPicture.WIDTH * DangerPicture.PART, y = dot / DangerPicture.WIDTH * DangerPicture.PART;
            if (shapes.Max(shape => shape.DepthAt(x, y)) is > 0 and < 4) (copy.Pixels[dot * 4], copy.Pixels[dot * 4 + 1]) = (0, 255);
        }
        foreach (var dot in dots) copy.Pixels[dot * 4 + 1] = 255;
        var name = string.Create(CultureInfo.InvariantCulture, $"{stage.Name} {stage.MsAt(step) / 1000:000.0} {kind} {what}.png");
        copy.SavePng(Path.Combine(shots, name));
    }
}
