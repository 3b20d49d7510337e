using System.Globalization;

namespace Qvx.Studio;

/// <summary>A play seen twice: once to learn when something strikes, and again with pictures of just these moments.</summary>
sealed class SightRecord
{
    const int LATER = 8, BEFORE = 30, PAUSE = 12, SEARCHES = 18;
    /// <summary>Many hurt in every second step only.</summary>
    static readonly int[] AROUND = [-5, -4, 0, 1, 4, 5];
    /// <summary>Pictures take time: what strikes at nearly the same moment shares one.</summary>
    const int EVERY = 6;
    /// <summary>How much a mark may lie beside what turns or moves, and how far something reaches into the view that still comes in.</summary>
    const float MOVES = 20, COMES = 90;
    /// <summary>In dots of the picture. Survey sees whether small attacks come out of nothing.</summary>
    const int SMALL = 20, LARGE = 1000;

    readonly StageRecord stage;
    readonly string? shots;
    readonly bool isFight;
    readonly List<Strike> strikes = [];
    readonly ILookup<int, Strike> looked, marked;
    int lastSearched = -SEARCHES;

    /// <param name="isFight">On a map, where single places are struck.</param>
    public SightRecord(StageRecord stage, bool isFight = false, string? shots = null)
    {
        (this.stage, this.isFight, this.shots) = (stage, isFight, shots);
        findStrikes();
        looked = strikes.ToLookup(strike => strike.Looked);
        marked = strikes.ToLookup(strike => strike.Marked);
    }

    public List<Fault> Faults { get; } = [];

    public static SightRecord OfSong(ModelStoryCheckpoint level, bool isHard, string? shots = null) =>
        of(look => StageRecord.Play(level, isHard, look: look), false, shots);

    public static SightRecord OfFight(string map, string? shots = null) => of(look => StageRecord.PlayFight(map, look), true, shots);

    static SightRecord of(Func<Action<Host, StageRecord>?, StageRecord> play, bool isFight, string? shots)
    {
        EffectShakeConstant.areOff = true;
        var sight = new SightRecord(play(null), isFight, shots);
        play((host, stage) =>
        {
            if (sight.Needs(stage.Steps - 1)) sight.Look(stage.Steps - 1, DangerPicture.Take(host, stage.View));
        });
        EffectShakeConstant.areOff = false;
        return sight;
    }

    public bool Needs(int step) => looked.Contains(step) || marked.Contains(step);

    public void Look(int step, DangerPicture picture)
    {
        foreach (var strike in looked[step]) lookAt(strike, picture);
        foreach (var strike in marked[step]) lookBefore(strike, picture);
        // the sea of a map is crimson, too
        if (!isFight) lookForHarmless(step, picture);
    }

    /// <summary>A sentence for each kind of attack and fault.</summary>
    public IEnumerable<string> Problems() => Faults.Where(fault => !Meant.Is(stage.Track, fault)).GroupBy(fault => (fault.Kind, fault.What)).Select(group =>
    {
        const int most = 8;
        var times = group.OrderBy(fault => fault.Ms).Take(most).Select(fault =>
            string.Create(CultureInfo.InvariantCulture, $"{fault.Ms / 1000:0.0} s ({fault.Measure})"));
        var more = group.Count() > most ? $" and {group.Count() - most} more" : "";
        return $"{stage.Name}: {group.Key.Kind} {Fault.Sentences[group.Key.What]}: {string.Join(", ", times)}{more}";
    });

    void lookAt(Strike strike, DangerPicture picture)
    {
        const int mostOpen = 60;
        // a needle may be thin that strikes a whole place
        var least = isFight ? 0.1f : 0.45f;
        var open = strike.Area.Open(picture);
        var solid = strike.Area.PartOf(picture.IsSolid);
        if (solid >= least && open.Length <= mostOpen) return;
        // whoever stands where something else hurts, too, has been told by that
        var others = new HurtingArea([.. stage.At(strike.Looked).ToArray().Where(shape => shape.Figure != strike.Figure)]).Dots.ToHashSet();
        open = [.. open.Where(dot => !others.Contains(dot))];
        solid = strike.Area.PartOf(dot => picture.IsSolid(dot) || others.Contains(dot));
        if (solid < least) add(strike, Sight.Unseen, $"{solid:0%}", picture, open);
        else if (open.Length > mostOpen && !isFight) add(strike, Sight.Beside, $"{solid:0%}", picture, open);
    }

    void lookBefore(Strike strike, DangerPicture picture)
    {
        const float leastHatched = 0.05f, leastKnown = 0.2f;
        var area = new HurtingArea(strike.Shapes, MOVES);
        var hatched = area.PartOf(picture.IsMarked);
        if (hatched < leastHatched && area.PartOf(picture.IsSolid) < leastKnown) add(strike, Sight.Unmarked, $"{hatched:0%}", picture, []);
    }

    void lookForHarmless(int step, DangerPicture picture)
    {
        if (step < lastSearched + SEARCHES) return;
        lastSearched = step;
        var shapes = new List<HurtingShape>();
        foreach (var around in AROUND)
            if (step + around >= 0 && step + around < stage.Steps)
                shapes.AddRange(stage.At(step + around));
        var found = new HarmlessCrimson(picture, shapes).Largest;
        if (found.Count == 0) return;
        var x = DangerPicture.PART * found.Average(dot => dot % DangerPicture.WIDTH);
        var y = DangerPicture.PART * found.Average(dot => dot / DangerPicture.WIDTH);
        add(new(stage.MsAt(step), Meant.HARMLESS, Sight.Harmless, $"at {x:0} {y:0}"), picture, shapes, found);
    }

    void add(Strike strike, Sight what, string measure, DangerPicture picture, IEnumerable<int> dots) =>
        add(new(stage.MsAt(strike.Begins), strike.Kind, what, measure), picture, strike.Shapes, dots);

    void add(Fault fault, DangerPicture picture, IReadOnlyCollection<HurtingShape> shapes, IEnumerable<int> dots)
    {
        const int most = 3;
        Faults.Add(fault);
        if (shots == null || Meant.Is(stage.Track, fault) || Faults.Count(other => other.Kind == fault.Kind && other.What == fault.What) > most) return;
        var name = string.Create(CultureInfo.InvariantCulture, $"{stage.Name} {fault.Ms / 1000:000.0} {fault.Kind} {fault.What}.png");
        picture.Outlined(shapes, dots).SavePng(Path.Combine(shots, name));
    }

    void findStrikes()
    {
        var seen = new Dictionary<int, int>();
        // the end of a song takes all away in the middle of a step
        var last = stage.Steps - 1;
        while (last > 0 && stage.At(last).Length == 0) last--;
        last -= 2;
        for (var step = 0; step <= last; step++)
            foreach (var figure in figuresAt(step))
            {
                if (!seen.TryGetValue(figure, out var before) || before < step - PAUSE) addStrike(figure, step, last);
                seen[figure] = step;
            }
    }

    void addStrike(int figure, int step, int last)
    {
        int looked = step, wanted = Math.Min((step + LATER + EVERY - 1) / EVERY * EVERY, last);
        for (var later = step; later <= wanted && later < stage.Steps; later++)
            if (figuresAt(later).Contains(figure))
                looked = later;
        var shapes = shapesOf(figure, looked);
        var area = new HurtingArea(shapes);
        if (area.Size < SMALL) return;
        var isMarked = (isFight || area.Size >= LARGE) && shapes.Max(reach) >= COMES && !flies(shapesOf(figure, step), shapes);
        strikes.Add(new(figure, stage.Figures[figure].Kind, step, looked, isMarked ? (step - BEFORE) / EVERY * EVERY : -1, shapes, area));
    }

    /// <summary>No mark can lie below what flies. Survey sees whether it comes out of nothing.</summary>
    static bool flies(HurtingShape[] before, HurtingShape[] after)
    {
        return isMoved(box => box.X, box => box.Right) || isMoved(box => box.Y, box => box.Bottom);

        // what grows keeps one side where it was
        bool isMoved(Func<Box, float> from, Func<Box, float> to)
        {
            const float far = 20;
            float first = after.Min(shape => from(shape.Bounds)) - before.Min(shape => from(shape.Bounds));
            float last = after.Max(shape => to(shape.Bounds)) - before.Max(shape => to(shape.Bounds));
            return MathF.Min(MathF.Abs(first), MathF.Abs(last)) > far && first > 0 == last > 0;
        }
    }

    HurtingShape[] shapesOf(int figure, int step) => [.. stage.At(step).ToArray().Where(shape => shape.Figure == figure)];

    /// <summary>How far it reaches into the view.</summary>
    static float reach(HurtingShape shape)
    {
        var box = shape.Bounds;
        return MathF.Min(MathF.Min(box.Right, box.Bottom), MathF.Min(Canvas.WIDTH - box.X, Canvas.HEIGHT - box.Y));
    }

    /// <summary>Those that hurt in the view, and not just at its edge.</summary>
    HashSet<int> figuresAt(int step)
    {
        const float least = 30;
        var figures = new HashSet<int>();
        foreach (ref readonly var shape in stage.At(step))
            if (reach(shape) > least)
                figures.Add(shape.Figure);
        return figures;
    }
}
