using static Qvx.Assets.Palette;
using Ease = Qvx.Game.EasingFloat.Ease;

namespace Qvx.Assets;

/// <summary>
/// A puppet of cards on joints, told from back to front. One rim goes around all that lies in one layer.
/// It is as large as its contract says, and hurts on the frames that it names.
/// </summary>
sealed class Figure(Document book, string id, Poses poses)
{
    /// <summary>Code takes what is fully there for something that hurts.</summary>
    const float HARMLESS = 0.99f;
    /// <summary>Nobody sees a way that is off by less.</summary>
    const float CLOSE = 0.35f, CLOSE_SCALE = 0.004f;

    readonly List<List<Limb>> layers = [[]];

    public float RimWidth { get; init; } = 6;
    /// <summary>Friends are thick cards: an edge below in place of the bright rim.</summary>
    public uint Edge { get; init; }
    public float Thickness { get; init; } = 10;
    /// <summary>Every card has a rim of its own, so that code can move it alone.</summary>
    public bool IsLoose { get; init; }
    /// <summary>Below 1 for figures that are never seen as large as they are drawn.</summary>
    public float Detail { get; init; } = 1;

    public Limb Add(string name, string outline, uint colour, float x = 0, float y = 0, string? on = null, float turn = 0) =>
        Add(name, Cuts.Out(outline), colour, x, y, on, turn);

    public Limb Add(string name, VectorPath outline, uint colour, float x = 0, float y = 0, string? on = null, float turn = 0) =>
        Add(name, outline, new Sketch { Detail = Detail }.Fill(outline, colour), x, y, on, turn);

    public Limb Add(string name, VectorPath? outline, Sketch picture, float x = 0, float y = 0, string? on = null, float turn = 0) =>
        Add(new Limb(name, outline, picture, on == null ? null : Get(on), x, y, turn));

    /// <summary>
    /// A card folded on, drawn as it stands up from its hinge. The number under its name says how it is folded: 1 open, 0 edge on, -1 shut over its parent.
    /// </summary>
    public Figure Flap(string name, string on, VectorPath outline, Sketch inside, uint outside, float x, float y, float turn = 0)
    {
        Spot fold(Pose pose, float open) => new(x, y, 1, MathF.Max(0, open), turn + pose[name + ".turn"]);
        Add(name, outline, inside, x, y, on).Placed(pose => fold(pose, pose[name])).Under();
        Add(name + "shut", outline.At(0, 0, 0, 1, -1), outside, x, y, on).Placed(pose => fold(pose, -pose[name])).Over();
        return this;
    }

    public Limb Add(Limb limb)
    {
        layers[^1].Add(limb);
        return limb;
    }

    /// <summary>What follows lies in front, with a rim of its own.</summary>
    public Figure InFront()
    {
        layers.Add([]);
        return this;
    }

    public Limb Get(string name) => layers.SelectMany(layer => layer).Last(limb => limb.Name == name);

    /// <summary>What it does in a symbol that code asks for, and in the symbol's calm twin.</summary>
    public Figure Play(ModelFlashAnimation row, int frames, string movement) => Play(row.id!, frames, movement);

    public Figure Play(string symbol, int frames, string movement)
    {
        foreach (var (name, isCalm) in new[] { (symbol, false), (symbol + "_PS", true), (symbol + "_PM", true) })
            if (!isCalm || Contracts.Of(book.Row, name) != null)
                Play(book.Symbol(name, frames), movement, isCalm);
        return this;
    }

    /// <summary>
    /// Stands and breathes in everything of that name that nobody has drawn yet: bosses where something hurts, friends where nothing does.
    /// </summary>
    public void Waits(string names, string? pose = null, string breath = "breath")
    {
        pose ??= poses.First;
        PlayAll(names, frames => $"1 {pose} {frames / 2 + 1} {breath} {frames + 1} {pose}");
    }

    /// <summary>The same with a movement for that many frames.</summary>
    public void PlayAll(string names, Func<int, string> movement)
    {
        foreach (var (symbol, contract) in Contracts.In(book.Row))
        {
            if (!symbol.StartsWith(names, StringComparison.Ordinal) || book.Has(symbol)) continue;
            if (contract.Width == null || contract.Strike > 1 || contract.Children.Count + contract.Labels.Count > 0) continue;
            if ((contract.Danger & (Danger.Hurts | Danger.Links)) != 0 == (Edge != 0)) continue;
            var frames = contract.Frames > 24 ? contract.Frames : 60;
            var isCalm = symbol.EndsWith("_PS", StringComparison.Ordinal) || symbol.EndsWith("_PM", StringComparison.Ordinal);
            Play(book.Symbol(symbol, frames), movement(frames), isCalm);
        }
    }

    /// <summary>Everything that it does, in one symbol.</summary>
    public Symbol Play(Symbol symbol, string movement, bool isCalm = false)
    {
        var contract = Contracts.Of(book.Row, symbol.Id);
        var size = sizeFor(contract);
        var ways = waysOf(symbol.Frames, movement, size);
        var isRimmed = Edge == 0 && !IsLoose;
        if (isRimmed && !isCalm) putAll(symbol, ways, layers.SelectMany(layer => layer), "_GLOW", glow);
        foreach (var layer in layers)
        {
            for (var drop = Edge == 0 ? 0 : Thickness; drop > 0; drop -= 4) putAll(symbol, ways, layer, "_EDGE", edge, drop * size);
            if (isRimmed) putAll(symbol, ways, layer, "_RIM", rim);
            foreach (var limb in layer.Where(limb => !limb.IsInHole).OrderBy(limb => limb.Depth))
            {
                foreach (var inside in layer.Where(inside => inside.IsInHole && inside.Parent == limb)) put(symbol, ways, inside, "", card => card.Picture);
                put(symbol, ways, limb, "", card => card.Picture);
            }
        }
        if (contract != null) hurt(symbol, ways, contract);
        return symbol;
    }

    /// <summary>Its shadow alone, in one colour: asleep, or far away.</summary>
    public Symbol Rest(Symbol symbol, string movement, uint colour = Palette.Rest)
    {
        putAll(symbol, waysOf(symbol.Frames, movement, 1), layers.SelectMany(layer => layer.OrderBy(limb => limb.Depth)), $"_{colour:X}", limb =>
        {
            var shadow = new Sketch(limb.Outline!, colour);
            foreach (var hole in limb.Holes) shadow.Cut(hole);
            return shadow;
        });
        return symbol;
    }

    /// <summary>As large as code expects it when it rests.</summary>
    float sizeFor(Contract? contract)
    {
        if (contract?.Width is not { } width || contract.Height is not { } height) return 1;
        float left = 0, top = 0, right = 0, bottom = 0;
        foreach (var (limb, way) in waysOf(1, "1 " + poses.First, 1))
        {
            if (limb.Outline == null) continue;
            var box = VectorRaster.Bounds(new Sketch(limb.Outline, Ink).Picture);
            foreach (var (x, y) in new[] { (box.X, box.Y), (box.X + box.Width, box.Y), (box.X, box.Y + box.Height), (box.X + box.Width, box.Y + box.Height) })
            {
                var at = way[0].Then(new Spot(x, y));
                (left, top, right, bottom) = (MathF.Min(left, at.X), MathF.Min(top, at.Y), MathF.Max(right, at.X), MathF.Max(bottom, at.Y));
            }
        }
        return MathF.Min(width / (right - left), height / (bottom - top));
    }

    Dictionary<Limb, Spot[]> waysOf(int frames, string movement, float scale)
    {
        var moves = new Movement(poses, movement);
        var root = new Spot[frames];
        for (var i = 0; i < frames; i++)
        {
            var pose = moves.At(i + 1);
            float size = scale * (1 + pose["size"]), squash = pose["squash"];
            root[i] = new Spot(scale * pose["x"], scale * pose["y"], size * (1 + squash), size * (1 - squash), pose["turn"]);
        }
        var ways = new Dictionary<Limb, Spot[]>();
        foreach (var limb in layers.SelectMany(layer => layer)) ways[limb] = limb.Way(moves, limb.Parent == null ? root : ways[limb.Parent], root);
        return ways;
    }

    /// <summary>By boxes that go with each card, or along a line through it.</summary>
    void hurt(Symbol symbol, Dictionary<Limb, Spot[]> ways, Contract contract)
    {
        var isLinked = contract.Danger.HasFlag(Danger.Links);
        if (!isLinked && !contract.Danger.HasFlag(Danger.Hurts)) return;
        var group = 0;
        foreach (var (limb, way) in ways)
        {
            if (limb.Outline == null || limb.IsSoft) continue;
            var boxes = Solid.In(limb.Outline);
            if (boxes.Count == 0) continue;
            group++;
            void goWith(Piece piece, float x, float y, float scaleX, float scaleY) => follow(
                piece.During(contract.Strike, Math.Min(contract.End, symbol.Frames)), Array.ConvertAll(way, at => at.Then(new Spot(x, y, scaleX, scaleY))),
                contract.Strike);
            if (isLinked)
            {
                var (radius, from, to) = Solid.Line(boxes);
                goWith(symbol.Link(1, "a", group), from.X, from.Y, radius / 25, radius / 25);
                goWith(symbol.Link(1, "b", group), to.X, to.Y, radius / 25, radius / 25);
            }
            else
                foreach (var box in boxes) goWith(symbol.HitBox(1, 1), box.X + box.Width / 2, box.Y + box.Height / 2, box.Width / 50, box.Height / 50);
        }
    }

    void putAll(Symbol symbol, Dictionary<Limb, Spot[]> ways, IEnumerable<Limb> limbs, string kind, Func<Limb, Sketch> draw, float drop = 0)
    {
        foreach (var limb in limbs)
            if (limb.Outline != null)
                put(symbol, ways, limb, kind, draw, drop);
    }

    static Sketch glow(Limb limb) => new Sketch { Detail = 0.25f }.Add(new VectorShape(limb.Outline!) { Glow = Alpha(Body, 0.5f), GlowBlur = 16 });
    Sketch edge(Limb limb) => new Sketch { Detail = Detail }.Fill(limb.Outline!, Edge);

    Sketch rim(Limb limb)
    {
        var rim = new Sketch { Detail = Detail }.Fill(limb.Outline!, Rim)
            .Add(new VectorShape(limb.Outline!) { Stroke = Rim, StrokeWidth = 2 * RimWidth, StrokeInside = false, StrokeRound = true });
        foreach (var hole in limb.Holes) rim.Cut(hole);
        return rim;
    }

    /// <summary>Cards are drawn once and shared by all symbols.</summary>
    void put(Symbol symbol, Dictionary<Limb, Spot[]> ways, Limb limb, string kind, Func<Limb, Sketch> draw, float drop = 0)
    {
        var card = book.Once($"{id}_{limb.Name}{kind}", drawn =>
        {
            if (IsLoose && kind == "" && limb.Outline != null) drawn.Put(rim(limb));
            drawn.Put(draw(limb));
        });
        var piece = symbol.Put(card, kind == "" ? limb.Name : limb.Name + kind);
        if (kind != "" || limb.Outline == null) piece.Alpha(HARMLESS);
        follow(piece, drop == 0 ? ways[limb] : Array.ConvertAll(ways[limb], at => at with { Y = at.Y + drop }));
    }

    /// <summary>With as few keys as nobody sees.</summary>
    void follow(Piece piece, Spot[] way, int first = 1)
    {
        for (var i = first - 1; ; piece.To(i + 1, Ease.Linear))
        {
            piece.At(way[i].X, way[i].Y).Scale(way[i].ScaleX, way[i].ScaleY).Turn(way[i].Turn);
            if (i == way.Length - 1) break;
            var to = i + 1;
            while (to + 1 < way.Length && isStraight(way, i, to + 1)) to++;
            i = to;
        }
    }

    static bool isStraight(Spot[] way, int from, int to)
    {
        var (a, b) = (way[from], way[to]);
        for (var i = from + 1; i < to; i++)
        {
            var (share, at) = ((i - from) / (float)(to - from), way[i]);
            float off(float start, float end, float real) => MathF.Abs(start + (end - start) * share - real);
            if (off(a.X, b.X, at.X) > CLOSE || off(a.Y, b.Y, at.Y) > CLOSE || off(a.Turn, b.Turn, at.Turn) > CLOSE) return false;
            if (off(a.ScaleX, b.ScaleX, at.ScaleX) > CLOSE_SCALE || off(a.ScaleY, b.ScaleY, at.ScaleY) > CLOSE_SCALE) return false;
        }
        return true;
    }
}
