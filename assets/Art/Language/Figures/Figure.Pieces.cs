using static Qvx.Assets.Palette;
using Ease = Qvx.Game.EasingFloat.Ease;

namespace Qvx.Assets;

/// <summary>How a figure comes into its symbols: a piece for each card and its rim, and shapes that hit.</summary>
partial class Figure
{
    /// <summary>Code takes what is fully there for something that hurts.</summary>
    const float HARMLESS = 0.996f;
    const string CALM = "_CALM";
    /// <summary>Nobody sees a way that is off by less.</summary>
    const float CLOSE = 0.35f, CLOSE_SCALE = 0.004f;

    Symbol play(Symbol symbol, string movement, bool isCalm, Contract? contract)
    {
        var size = sizeFor(contract);
        var ways = waysOf(symbol.Frames, movement, size);
        var isRimmed = Edge == 0 && !IsLoose;
        if (isRimmed && !isCalm) putAll(symbol, ways, layers.SelectMany(layer => layer), "_GLOW", glow);
        foreach (var layer in layers)
        {
            for (var drop = Edge == 0 ? 0 : Thickness; drop > 0; drop -= 4) putAll(symbol, ways, layer, "_EDGE", edge, drop * size);
            if (isRimmed && isCalm) putAll(symbol, ways, layer, "_CALMRIM", limb => calm(rim(limb)));
            else if (isRimmed) putAll(symbol, ways, layer, "_RIM", rim);
            foreach (var limb in layer.Where(limb => !limb.IsInHole).OrderBy(limb => limb.Depth))
            {
                foreach (var card in layer.Where(inside => inside.IsInHole && inside.Parent == limb).Append(limb))
                    if (isCalm) put(symbol, ways, card, CALM, limb => calm(limb.Picture));
                    else put(symbol, ways, card, "", limb => limb.Picture);
            }
        }
        if (contract != null) hurt(symbol, ways, contract);
        return symbol;
    }

    Symbol shadow(Symbol symbol, string movement, float size, string kind, Func<Limb, Sketch> draw)
    {
        putAll(symbol, waysOf(symbol.Frames, movement, size), layers.SelectMany(layer => layer.OrderBy(limb => limb.Depth)), kind, limb =>
        {
            var shadow = draw(limb);
            foreach (var hole in limb.Holes) shadow.Cut(hole);
            return shadow;
        });
        return symbol;
    }

    /// <summary>As large as code expects it when it rests.</summary>
    float sizeFor(Contract? contract)
    {
        if (contract == null) return 1;
        if ((contract.Width is { } w && contract.Height is { } h ? (w, h) : Usual) is not var (width, height)) return 1;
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

    /// <summary>By boxes that go with each card, or along a line through each of them.</summary>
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
            void goWith(Piece piece, float x, float y, float scaleX, float scaleY) => follow(
                piece.During(contract.Strike, Math.Min(contract.End, symbol.Frames)), Array.ConvertAll(way, at => at.Then(new Spot(x, y, scaleX, scaleY))),
                contract.Strike);
            foreach (var box in boxes)
            {
                if (!isLinked)
                {
                    goWith(symbol.HitBox(1, 1), box.X + box.Width / 2, box.Y + box.Height / 2, box.Width / 50, box.Height / 50);
                    continue;
                }
                group++;
                var (radius, from, to) = Solid.Line([box]);
                goWith(symbol.Link(1, "a", group), from.X, from.Y, radius / 25, radius / 25);
                goWith(symbol.Link(1, "b", group), to.X, to.Y, radius / 25, radius / 25);
            }
        }
    }

    void putAll(Symbol symbol, Dictionary<Limb, Spot[]> ways, IEnumerable<Limb> limbs, string kind, Func<Limb, Sketch> draw, float drop = 0)
    {
        foreach (var limb in limbs)
            if (limb.Outline != null)
                put(symbol, ways, limb, kind, draw, drop);
    }

    /// <summary>Without its brightest colours.</summary>
    static Sketch calm(Sketch sketch)
    {
        static uint tone(uint colour) => colour switch { Strike => Body, Body => Land.Mix(Body, Shade, 0.5f), Rim => AppearArt.CALM_RIM, _ => colour };
        var quiet = new Sketch { Detail = sketch.Detail };
        foreach (var shape in sketch.Picture.Shapes) quiet.Add(shape with { Fill = tone(shape.Fill), Stroke = tone(shape.Stroke) });
        return quiet;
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
        var isCard = kind is "" or CALM;
        var piece = symbol.Put(card, isCard ? limb.Name : limb.Name + kind);
        if (!isCard || limb.Outline == null) piece.Alpha(HARMLESS);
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
